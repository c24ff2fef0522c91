"""A wide, cold sky. Now and then a signal that might be one; then, through the noise, an old song."""

A = dict(
    chords="Dmaj7 | Bm9 | Gmaj9 | Aadd9 | Dmaj7 | F#m7 | Gmaj9 | A9sus",
    pad="*",
    bass="0",
    glass="""A4 . . . F#5 . . . | . . . . D5 . . . | A4 . . . B4 . . . | . . . . . . . . |
             A4 . . . F#5 . . . | . . . . E5 . C#5 . | B4 . . . . . D5 . | . . . . . . . .""",
    musicbox=". | . | . . . . . . . . A5 A5 . A5 . . . . | .")

B = dict(
    chords="D | G/D | D | A7sus | Bm | G | Em7 | A7",
    reeds="""F#4 - - D4 | B4 - A4 G4 | F#4 - - E4 | D4 - E4 - |
             F#4 - - B4 | B4 - A4 G4 | G4 - F#4 E4 | E4 - - .""",
    strings="*",
    wind="900 | .",
    bass="0")

C = dict(
    chords="Em9 | F#m7 | Gmaj7 | Bm7 | Em9 | F#m7 | Gmaj9 | A9sus",
    voices="*",
    bass="0",
    harp=""". 1 . 3 . 4 . 5 | . . . . . . . . | . 1 . 3 . 4 . 6 | . . . . . . . . |
            . 1 . 3 . 4 . 5 | . . . . . . . . | . 2 . 3 . 4 . 5 | . . . . 3 . . .""")

PIECE = dict(
    file="QLM_8/soundBg", bar=4.6, volume=0.4, room=0.65, register="B3",
    band=dict(pad=(-6, 0), voices=(-6, 0), strings=(-9, 0), bass=(-8, 0),
              glass=(-2, -.3), musicbox=(-14, .7), reeds=(-2, .3), harp=(0, -.3),
              wind=(-16, 0)),
    form=[A, B,
          A | dict(glass="", harp=""". . . . A3 . F#4 . | . . . . D4 . . . | . . . . A3 . B3 . | . . . . . . E4 . |
                                     . . . . A3 . F#4 . | . . . . E4 . C#4 . | . . . . B3 . D4 . | . . . . . . . ."""),
          C])
