"""A drowsy afternoon, dust in the sunbeam: a waltz for a music box, and a clarinet that remembers the words."""

A = dict(
    chords="""F | C/E | Dm7 | Am7 | Bb | F/A | Gm7 | C7 |
              F | C/E | Dm7 | F7/C | Bbmaj7 | Bbm6 | F/C - C7 | F""",
    harp="0 2 3 | 0 3 2",
    musicbox="""A4 . C5 | G4 . . | F4 . A4 | E4 . . | D4 . F4 | C5 . A4 | Bb4 . A4 | G4 . . |
                A4 . C5 | E5 . . | D5 . C5 | A4 . . | Bb4 . D5 | Db5 . Bb4 | A4 . G4 | F4 . .""")

B = dict(
    chords="""Dm | Dm/C | Bbmaj7 | F/A | Gm | Gm/F | C7/E | C7 |
              Am7 | D7 | Gm7 | C7 | Fmaj7 | Bbmaj7 | Gm7 | C7sus - C7""",
    harp="0 . 3 | . 2 .",
    strings="*",
    clarinet=""". A4 D5 | F5 - E5 | D5 - - | C5 - A4 | . G4 Bb4 | D5 - C5 | Bb4 - - | G4 - . |
                . C5 E5 | D5 - C5 | . Bb4 D5 | C5 - Bb4 | A4 - - | . D5 C5 | Bb4 - A4 | G4 - -""")

C = dict(
    chords="Bbmaj7 | Am7 | Gm7 | Fmaj7 | Bbmaj7 | Am7 | Gm7 | C7sus",
    pad="*",
    bass="0",
    musicbox="D5 . . | . C5 . | Bb4 . . | . A4 . | D5 . F5 | . E5 . | D5 . Bb4 | . G4 .")

PIECE = dict(
    file="QLM_4/soundBg", bar=2.5, volume=0.4, room=0.35, register="A3",
    band=dict(harp=(0, -.3), musicbox=(-2, .3), strings=(-9, 0), pad=(-6, 0),
              bass=(-8, 0), clarinet=(0, .2)),
    form=[A, B,
          A | dict(strings="*", harp="0 1 2 | 3 2 1"),
          C])
