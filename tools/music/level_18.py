"""Before dawn: glass and fireflies, and now and then the first four notes of a song."""

A = dict(
    chords="""Gmaj7 | Em | Am/C | D |
              G     | Bm | C6   | Dsus2""",
    pad="*",
    bass="""G2 | E2 | C2 | D2 |
            G2 | B1 | C2 | D2""",
    glass="""D5 . . B5 . . . . | . . . . F#5 . . .  | . . E5 . . . B5 . | . . . . A5 . . . |
             . . D6 . . . . .  | F#5 . . . . B5 . . | . . . . E5 . . .  | . A5 . . . . . .""",
    harp=""". | . . . . G4 . . . | . | D4 . G4 . A4 . B4 . |
            . | . . . . D4 . . . | . | D4 . G4 . A4 . E5 .""")

PIECE = dict(
    file="QLM_18/soundBg", bar=3.6, volume=0.4, room=0.55, register="D4",
    band=dict(pad=(-6, 0), bass=(-8, 0), glass=(-6, 0), harp=(0, 0)),
    form=[A])
