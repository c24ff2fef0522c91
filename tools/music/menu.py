"""Dusk over the moor: the harp walks, a bell answers from far away."""

A = dict(
    chords="""Dm     | Dsus2 | Bb   | Bbmaj7 |
              Fadd9  | C     | Gm7  | Asus |
              Dm     | F/C   | G/B  | Bb |
              Gmadd9 | Dm/A  | Asus | A""",
    pad="*",
    bass="""D2 | D2 | Bb1 | Bb1 |
            F2 | C2 | G2  | A1 |
            D2 | C2 | B1  | Bb1 |
            G2 | A1 | A1  | A1""",
    harp="""D4 . A4 . E5 . F5 .  | . . A4 . D5 . . .   | Bb3 . F4 . A4 . D5 . | . . F4 . C5 . A4 . |
            F3 . C4 . G4 . A4 .  | C4 . G4 . E5 . D5 . | G3 . D4 . Bb4 . A4 . | A3 . E4 . . . A4 . |
            D4 . F4 A4 E5 . F5 . | C4 . F4 . A4 . G5 . | B3 . D4 G4 B4 . D5 . | Bb3 . F4 . D5 . C5 . |
            G3 . D4 . A4 . Bb4 . | A3 . F4 . A4 . D5 . | A3 . E4 . D5 . . .   | A3 . E4 . C#5 . . .""",
    bell="""D5 | . | .  | . A5 |
            .  | . | G5 | . |
            D5 | . | .  | . F5 |
            .  | . | A5 | .""",
    wind="""420 | . | 330 | . |
            380 | . | 450 | . |
            420 | . | 340 | . |
            400 | . | 360 | .""")

B = dict(
    chords="Bbmaj7 | C | Am7 | Dm7 | Gm9 | C7sus C7 | Fmaj7 | A7sus A7",
    strings="*",
    bass="0",
    harp="0 2 . 3 4 . 3 . | . 2 . 3 . 4 . .",
    cello="""D4 - - F4 | E4 - - C4 | C4 - E4 A4 | F4 - - D4 |
             Bb3 - D4 A4 | G4 - - - | A4 - - E4 | D4 - C#4 -""")

PIECE = dict(
    file="kit/Mainsound", bar=3.2, volume=0.5, room=0.4, register="D4",
    band=dict(pad=(-6, 0), strings=(-9, 0), bass=(-8, 0), harp=(0, -.3),
              bell=(-10, .4), cello=(-1, .25), wind=(-16, 0)),
    form=[A, B])
