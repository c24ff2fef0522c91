"""Sunset over the mist: a barcarolle for nobody in the keeper's chair. The beacon's bell comes round."""

A = dict(
    chords="Bm | Gmaj7 | D/F# | A | Bm | Em7 | F#sus | F#m",
    harp="0 2 3 4 3 2",
    pad="*",
    bell="F#5 | . | . | .",
    flute="""F#4 - - B4 - C#5 | D5 - - - - B4 | A4 - - D5 - E5 | C#5 - - - - . |
             F#4 - - B4 - C#5 | D5 - - E5 - D5 | B4 - - - - - | A4 - - C#5 - .""")

B = dict(
    chords="Gmaj7 | A | F#m7 | Bm7 | Em9 | A7sus | Dadd9 | F#7sus F#7",
    harp="0 1 3 4 3 1",
    strings="*",
    cello="""B3 - - D4 - F#4 | E4 - - - - C#4 | C#4 - - E4 - A4 | F#4 - - - - D4 |
             G4 - - F#4 - E4 | D4 - - E4 - - | F#4 - - E4 - D4 | C#4 - - - - -""")

C = dict(
    chords="Em9 | Bm/D | Cmaj7#11 | Bm | Em9 | Bm/D | Gmaj9 | F#7sus",
    voices="*",
    bass="0",
    bell="B4 | . | . | .",
    harp=""". . . B4 . E5 | . . . . . . | . . . B4 . F#5 | . . . . . . |
            . . . B4 . E5 | . . D5 . . . | . . . F#4 . B4 | . . C#5 . . .""")

PIECE = dict(
    file="QLM_2/soundBg", bar=3.8, volume=0.4, room=0.5, register="D4",
    band=dict(harp=(0, -.3), pad=(-6, 0), strings=(-9, 0), voices=(-6, 0),
              bass=(-8, 0), bell=(-10, .5), flute=(-1, .25), cello=(0, .2)),
    form=[A, B,
          A | dict(flute=""". . . F#4 - B4 | D5 - - C#5 - B4 | A4 - - F#4 - A4 | E4 - - - - . |
                            . . . F#4 - B4 | G4 - - B4 - D5 | C#5 - - B4 - - | A4 - - F#4 - -"""),
          C])
