"""A quiet house by night. The family's song is in it, one note a bar: too slow to be noticed."""

SONG = "F#5 . . . | A5 . . . | D6 . . . | B5 . . . | C#6 . . . | G5 . . . | E5 . . . | A5 . . ."

A = dict(
    chords="""D     | F#m7 | Bm7 | Gmaj7 |
              F#m7  | Em7  | Asus2 | D/A""",
    pad="*",
    bass="0",
    glass=SONG,
    harp=""". . D4 .  | . | . . F#4 . | . |
            . A4 . .  | . | . . B4 .  | .""")

# Water that waits under the floor.
B = dict(
    chords="""Bm7 | G    | D/F# | A    |
              Bm7 | Em7  | Gmaj7 | A7sus""",
    pad="*",
    bass="0",
    piano="1 . 2 . 3 . | 2 . . . . .",
    cello="""D4 - - - - -  | B3 - - - - -  | A3 - - - D4 -  | C#4 - - - - - |
             F#4 - - - - - | E4 - - - G4 - | F#4 - - - D4 - | E4 - - - - -""")

# The strings have understood, and the harp runs ahead to the morning.
AGAIN = A | dict(
    glass="",
    strings="F#4 | A4 | D5 | B4 | C#5 | G4 | E4 | A4",
    harp="1 2 3 . . . | . . . . . .")

# Every colour once.
C = dict(
    chords="""Gmaj7 | A/G  | F#m7 | Bm7 |
              Em9   | A7sus | Dadd9 | A7sus""",
    pad="*",
    bass="0",
    harp="1 . 3 . 2 . 4 .",
    flute="""B4 - - - D5 - - - | C#5 - - - - - . . | A4 - - - C#5 - - - | D5 - - - - - . . |
             G4 - - - B4 - - - | A4 - - - D5 - - - | E5 - - - F#5 - - - | E5 - - - - - . .""",
    glass=". | E6 . . . | . | F#6 . . . | . | . | A5 . . . | .")

PIECE = dict(
    file="QLM_20/soundBg", bar=3.5, volume=0.4, room=0.5, register="D4",
    band=dict(pad=(-5, 0), bass=(-12, 0), glass=(-8, .2), harp=(-7, -.25), piano=(-5, .15),
              cello=(-6, -.15), strings=(-6, 0), flute=(-6, .1)),
    form=[A, B, AGAIN, C])
