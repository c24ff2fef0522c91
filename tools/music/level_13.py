"""An old machine at its lunch break: a slow thump, and drops that fall into puddles."""

A = dict(
    chords="""A   | A | D  | E |
              F#m | D | Bm | E""",
    pad="*",
    bass="""A1 . . E2   | A1 . . E2 | D2 . . A2  | E2 . . B1 |
            F#1 . . C#2 | D2 . . A1 | B1 . . F#2 | E2 . . .""",
    glass=""". C#6 . . E5 . . . | . . A5 . . . F#5 . | . D6 . . A5 . . . | . . G#5 . B5 . . . |
             . A5 . . C#6 . . . | . . F#5 . . . A5 . | . D6 . B5 . . . . | . . . . B5 . G#5 .""",
    wood="""150 . 300 . | 150 . 300 . | 150 . 300 . | 150 . 300 340 |
            150 . 300 . | 150 . 300 . | 150 . 300 . | 150 . . 340""")

PIECE = dict(
    file="QLM_13/soundBg", bar=2.6, volume=0.4, room=0.35, register="D4",
    band=dict(bass=(-8, 0), glass=(-6, 0), pad=(-6, 0), wood=(-22, 0)),
    form=[A])
