"""Footsteps that one takes back, under high ceilings at midnight."""

A = dict(
    chords="""D  | F#m | G  | Gsus2 |
              Bm | A   | Em | Asus""",
    pad="*",
    bass="""D2 | F#2 | G2 | G2 |
            B1 | A1  | E2 | A1""",
    glass=""". . A5 . . E5 . .  | . . . . C#6 . . . | . . B5 . . . D5 . | . . . . . . . . |
             . . F#5 . . D6 . . | . . . . E5 . . .  | . . G5 . . B5 . . | . . . . . . A5 .""",
    harp="""D4 . . . . . . . | . . . A4 . . . .  | . . . . . . G4 . | D4 . . . . . . . |
            . . . . B4 . . . | . . C#4 . . . . . | E4 . . . . . . . | . . . . E4 . . .""")

PIECE = dict(
    file="QLM_17/soundBg", bar=4.0, volume=0.4, room=0.55, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), glass=(-6, 0), harp=(0, 0)),
    form=[A])
