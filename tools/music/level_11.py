"""An old barrel organ dreams of its waltz, far away over the water."""

A = dict(
    chords="""C  | Em | Am | F |
              Dm | G7 | C  | G |
              Am | E  | F  | C |
              D  | G7""",
    pad="*",
    bass="""C2 | E2 | A1 | F2 |
            D2 | G2 | C2 | G2 |
            A1 | E2 | F2 | C2 |
            D2 | G2""",
    harp=""". E4+G4 E4+G4   | . E4+G4 E4+G4   | . E4+A4 E4+A4 | . F4+A4 F4+A4 |
            . F4+A4 F4+A4   | . F4+B4 F4+B4   | . E4+G4 E4+G4 | . D4+G4 . |
            . E4+A4 E4+A4   | . E4+G#4 E4+G#4 | . F4+A4 F4+A4 | . E4+G4 E4+G4 |
            . F#4+A4 F#4+A4 | . F4+B4 .""",
    glass="""G5 . .  | . . B5  | C6 . . | A5 . G5 |
             F5 . .  | . D5 E5 | E5 . . | . |
             E5 . .  | . . B5  | A5 . . | G5 . E5 |
             F#5 . . | D5 . .""")

PIECE = dict(
    file="QLM_11/soundBg", bar=2.7, volume=0.4, room=0.5, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), harp=(0, 0), glass=(-6, 0)),
    form=[A])
