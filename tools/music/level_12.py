"""Fog: hardly a tune, so that it can go round for an hour while somebody thinks."""

A = dict(
    chords="""Am  | Asus2   | Fmaj7 | C/F |
              Dm  | Dsus2   | Em    | Esus |
              Am7 | F#dim/A | F     | Cmaj7 |
              Dm  | G       | Esus2 | E7""",
    pad="*",
    bass="""A1 | A1 | F2 | F2 |
            D2 | D2 | E2 | E2 |
            A1 | A1 | F2 | C2 |
            D2 | G2 | E2 | E2""",
    harp="""A4 . . . E5 . . . | . . . . B4 . . .   | . . C5 . . . . .  | G4 . . . . . A4 . |
            . . . . D5 . . .  | A4 . . E5 . . . .  | . . . . G4 . B4 . | . . . . . . . . |
            E4 . . . C5 . . . | . . F#4 . . . E5 . | . . . . A4 . . .  | G4 . . D5 . . . . |
            . . . . F5 . E5 . | . . B4 . . . . .   | . . . . F#4 . . . | B4 . . . . . . .""",
    bell=""".  | E5   | .    | . |
            .  | . A5 | .    | . |
            E5 | .    | .    | . |
            D5 | .    | . B5 | .""",
    wind="""360 | . | 440 | . |
            320 | . | 400 | . |
            350 | . | 460 | . |
            330 | . | 380 | .""")

PIECE = dict(
    file="QLM_12/soundBg", bar=4.0, volume=0.4, room=0.5, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), harp=(0, 0), bell=(-10, 0), wind=(-16, 0)),
    form=[A])
