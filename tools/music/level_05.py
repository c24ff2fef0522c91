"""Still water before sunrise. Somewhere an otter turns over."""

A = dict(
    chords="Dmaj9 | Bm9 | Gmaj7 | A9sus | Dmaj9 | F#m7 | Gmaj9 | A9sus",
    pad="*",
    bass="0",
    vibraphone=""". . F#4 . A4 . C#5 . | . . . . A4 . F#4 . | . . B4 . . . D5 . | B4 . . . . . . . |
                  . . F#4 . A4 . C#5 . | E5 . . . C#5 . . . | . . B4 . A4 . . . | A4 . . . E4 . . .""")

B = dict(
    chords="Bm7 | F#m7/A | Gmaj7 | D/F# | Em7 | Bm7 | Cmaj7 | A7sus",
    strings="*",
    vibraphone=". . . . 4 . . . | . . 3 . . . . .",
    cello="F#3 - - B3 | C#4 - - A3 | B3 - D4 - | A3 - - - | G3 - B3 - | D4 - - C#4 | E4 - - D4 | E4 - - .")

C = dict(
    chords="Gmaj7 | A/G | F#m7 | Bm7 | Em9 | A7sus | Dmaj7 | Dmaj7",
    pad="*",
    bass="0",
    glass=". . . B5 | . | . A5 . . | .",
    marimba=""". . . . B3 D4 F#4 . | . . . . . . . . | . . . . C#4 E4 A4 . | F#4 . . . . . . . |
               . . . . B3 D4 G4 . | . . E4 . . . . . | . . . . C#4 . A3 . | F#3 . . . . . . .""")

PIECE = dict(
    file="QLM_5/soundBg", bar=4.4, volume=0.4, room=0.55, register="B3",
    band=dict(pad=(-6, 0), strings=(-9, 0), bass=(-8, 0), vibraphone=(0, -.25),
              cello=(0, .2), clarinet=(-1, .2), glass=(-11, .5), marimba=(0, .3)),
    form=[A, B, C,
          A | dict(vibraphone=". 3 . . 4 . . .",
                   clarinet=""". . F#4 - | A4 - - F#4 | B4 - - - | A4 - E4 - |
                               . . F#4 - | E4 - C#4 - | D4 - - - | E4 - - .""")])
