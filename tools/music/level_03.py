"""Somebody picks at a guitar in the sun and has all morning."""

A = dict(
    chords="D | D | G | D | Bm | Em7 | A | A7sus",
    guitar="0 2 . 3 1 . 4 2 | 0 2 . 3 . 1 2 .",
    clarinet="""D4 F#4 A4 - B4 A4 - - | F#4 - E4 D4 - A3 - . | B3 D4 G4 - A4 - G4 - | F#4 - - - D4 - - . |
                D4 F#4 B4 - A4 - F#4 - | G4 - E4 - B3 - - . | C#4 E4 A4 - - E4 G4 - | F#4 E4 - - - - . .""")

B = dict(
    chords="G | D/F# | Em7 | D | G | A | F#m7 Bm7 | Em7 A7",
    guitar="0 . 2 3 . 4 3 . | 0 . 3 . 2 . 4 .",
    reeds="""B3+D4 - - - | A3+D4 - - - | G3+B3 - - - | A3+D4 - - . |
             B3+D4 - G4 - | C#4+E4 - - - | C#4+E4 - D4+F#4 - | B3+G4 - C#4+G4 -""",
    brush=". . 900 .")

C = dict(
    chords="Bm7 | Em7 | A7 | Dmaj7 | Gmaj7 | Em7 | A7sus | A7",
    pad="*",
    guitar="""0 . F#4 . A4 . B4 . | . . G4 . . . E4 . | 0 . E4 . G4 . A4 . | . . F#4 . . . D4 . |
              0 . D4 . F#4 . A4 . | B4 . . . G4 . E4 . | 0 . D4 . E4 . . . | . . C#4 . E4 . . .""",
    bass="0")

PIECE = dict(
    file="QLM_3/soundBg", bar=3.2, volume=0.4, room=0.25, register="B3",
    band=dict(guitar=(0, -.2), clarinet=(0, .3), reeds=(-2, .35),
              pad=(-6, 0), bass=(-8, 0), brush=(-22, .1), kalimba=(0, .3)),
    form=[A, B,
          A | dict(clarinet="", pad="*",
                   kalimba="""D5 . A4 . B4 A4 . . | F#4 . E4 D4 . . . . | B4 . G4 . A4 . G4 . | F#4 . . . D4 . . . |
                              D5 . B4 . A4 . F#4 . | G4 . E4 . . . . . | C#5 . A4 . . E4 G4 . | F#4 E4 . . . . . ."""),
          C,
          B | dict(reeds="", pad="*", brush="",
                   kalimba="""D5 . B4 . G4 . . . | A4 . . . F#4 . . . | G4 . B4 . E4 . . . | F#4 . . . . . . . |
                              D5 . B4 . G4 . B4 . | C#5 . . . A4 . . . | C#5 . A4 . B4 . F#4 . | G4 . . . E4 . . .""")])
