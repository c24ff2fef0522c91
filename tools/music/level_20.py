"""A quiet house by night. The song is in it, too slow to be noticed."""

A = dict(
    chords="""D    | A | Bm | Gmaj7 |
              F#m7 | G | Em | Asus |
              D    | A""",
    pad="*",
    bass="""D2  | A1 | B1 | G2 |
            F#2 | G2 | E2 | A1 |
            D2  | A1""",
    glass="""F#5 . . . | . . A5 . | D6 . . . | . . . B5 |
             C#6 . . . | . . G5 . | E5 . . . | . . A5 . |
             . . . .   | E6 . . .""",
    harp=""". . D4 . | . | . . F#4 . | . |
            . A4 . . | . | . . B4 .  | . |
            D5 . . . | .""")

PIECE = dict(
    file="QLM_20/soundBg", bar=3.4, volume=0.4, room=0.45, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), glass=(-6, 0), harp=(0, 0)),
    form=[A])
