"""A concertina somewhere on the water, and the wind that rings the buoy."""

A = dict(
    chords="""C | Am | F  | G |
              C | Am | Dm | G""",
    pad="*",
    bass="""C2 . G2 | A1 . E2 | F2 . C2 | G1 . D2 |
            C2 . G2 | A1 . E2 | D2 . A1 | G1 . D2""",
    harp="""E5 . G5 | C5 . .  | A4 . C5 | D5 . . |
            G5 . E5 | C5 . A4 | F4 . A4 | G4 . .""",
    bell=""". . . | A5 . . | . . . | . . G5 |
            . . . | . E5 . | . . . | D5 . .""")

PIECE = dict(
    file="QLM_15/soundBg", bar=2.5, volume=0.4, room=0.35, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), harp=(0, 0), bell=(-10, 0)),
    form=[A])
