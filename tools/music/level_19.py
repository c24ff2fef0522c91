"""Deep water, far bells: each answers the one before."""

A = dict(
    chords="""Dm     | D7sus    | Fsus2 | Csus2 |
              Bbmaj7 | Gsus2/Bb | C5/G  | F6/A""",
    pad="*",
    bass="""D2  | D2  | F2 | C2 |
            Bb1 | Bb1 | G2 | A1""",
    bell="""D5 . . | . G5 . | C5 . . | . . A4 |
            F5 . . | . D5 . | . . C5 | A4 . .""",
    glass=""". . A6 . | . . . .  | . F6 . D6 | . . . . |
             . . D6 . | . . . C6 | . G6 . .  | . . . .""")

PIECE = dict(
    file="QLM_19/soundBg", bar=3.4, volume=0.4, room=0.55, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), bell=(-10, 0), glass=(-6, 0)),
    form=[A])
