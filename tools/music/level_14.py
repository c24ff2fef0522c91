"""Water under the floor, a clock that nobody minds, and a tune that looks back."""

A = dict(
    chords="""Em | C  | G    | B |
              Em | Am | Em/B | B7""",
    pad="*",
    bass="""E2 . . . | C2 . . . | G2 . . . | B1 . . . |
            E2 . . . | A1 . . . | B1 . . . | B1 . . .""",
    harp=""". . B4 . G4 . . . | . . . . E4 . F#4 . | G4 . . . D4 . . . | . . F#4 . . . D#4 . |
            E4 . . . B4 . . . | . . C5 . . . A4 .  | . . B4 . . G4 . . | F#4 . . . . . . .""",
    wood="""700 . 620 . | 700 . 620 . | 700 . 620 . | 700 . 620 . |
            700 . 620 . | 700 . 620 . | 700 . 620 . | 700 . . .""")

PIECE = dict(
    file="QLM_14/soundBg", bar=3.4, volume=0.4, room=0.4, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), harp=(0, 0), wood=(-22, 0)),
    form=[A])
