"""A music box among falling leaves: a slow waltz that never quite ends."""

A = dict(
    chords="""G  | Bm | C  | D |
              Em | Bm | Am | D |
              G  | Am | C  | D7""",
    guitar="0 . 3",
    musicbox=""". D5 B4   | F#4 . .  | . E5 C5        | A4 . .  |
                . B4 G4   | D5 . .   | . C5 . A4 . E4 | F#4 . . |
                . G4 B4   | E5 . C5  | . G4 .         | A4 . F#4""")

# Leaves: each takes the way of the one before, a little lower.
B = dict(
    chords="""Cmaj7 | Bm7 | Am7 | Gmaj7 |
              Cmaj7 | Bm7 | Am7 | D7sus""",
    pad="*",
    bass="0",
    harp="""5 4 3 2 1 . | . . . . . . | 5 4 3 2 1 . | . . . . . . |
            5 4 3 2 1 . | . . . . . . | 4 3 2 1 . . | . . . . . .""",
    clarinet=""". . .  | D5 - B4 | . . .  | B4 - G4 |
                . . .  | F#4 - A4 | G4 - E4 | G4 - -""")

# The magpie has been here. What the music box misses, she plays in her tree.
AGAIN = A | dict(
    pad="*",
    musicbox=""". D5 .    | F#4 . .  | . E5 .         | A4 . .  |
                . . G4    | D5 . .   | . C5 . . . E4  | . . .   |
                . G4 .    | . . C5   | . G4 .         | A4 . .""",
    kalimba=""". . B5    | . . .    | . . C6         | . . .   |
               . B5 .    | . . .    | . . . A5 . .   | F#5 . . |
               . . B5    | E6 . .   | . . .          | . . F#5""")

# She looks at what she has.
C = dict(
    chords="""Em | C  | G/B | D   |
              Em | A7 | D7sus | D7""",
    guitar="1 2 3 | 2 3 4",
    bass="0",
    kalimba="""E5 . G5 | . . .  | D5 . G5 | . . .  |
               B5 . G5 | . . .  | A5 . .  | . . .""",
    clarinet=""". . . | G4 - E4 | . . . | F#4 - A4 |
                . . . | E4 - C#5 | C5 - - | - - -""")

PIECE = dict(
    file="QLM_16/soundBg", bar=2.5, volume=0.4, room=0.35, register="D4",
    band=dict(pad=(-7, 0), bass=(-11, 0), guitar=(-6, -.25), musicbox=(-3, .1), harp=(-8, .35),
              clarinet=(-5, -.1), kalimba=(-8, .5)),
    form=[A, B, AGAIN, C])
