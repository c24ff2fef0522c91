"""A music box among falling leaves: a slow waltz that never quite ends."""

A = dict(
    chords="""G  | Bm | C  | D |
              Em | Bm | Am | D |
              G  | Am | C  | D7""",
    pad="*",
    bass="""G2 | B1 | C2 | D2 |
            E2 | B1 | A1 | D2 |
            G2 | A1 | C2 | D2""",
    glass=""". D6 B5 | F#5 . . | . E6 C6        | A5 . . |
             . B5 G5 | D6 . .  | . C6 . A5 . E5 | F#5 . . |
             . G5 B5 | E6 . C6 | . G5 .         | A5 . F#5""",
    harp="""G4 . . | . . D5 | E4 . . | . F#4 . |
            E4 . . | . . B4 | A4 . . | . D4 . |
            . . G4 | A4 . . | . E4 . | . . D4""")

PIECE = dict(
    file="QLM_16/soundBg", bar=2.4, volume=0.4, room=0.35, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), glass=(-6, 0), harp=(0, 0)),
    form=[A])
