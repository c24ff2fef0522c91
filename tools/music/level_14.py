"""Water under the floor, a clock that nobody minds, and a tune that looks back."""

# From the middle on, the tune and its harmony walk home backwards.
A = dict(
    chords="""Em9 | Cmaj7 | G/B   | Am7 |
              Am7 | G/B   | Cmaj7 | Em9""",
    pad="*",
    bass="0",
    piano="""B4 - - G4 - -  | E4 - F#4 G4 - - | D5 - - B4 - - | C5 - - A4 - - |
             A4 - - C5 - -  | B4 - - D5 - -   | G4 - F#4 E4 - - | G4 - - B4 - -""",
    wood="700 . 620 .")

# Red light: a picture comes out of the white, slowly.
B = dict(
    chords="""Cmaj7  | G/B | Am7 | Em/G |
              F#m7b5 | B7  | Em  | B7sus B7""",
    pad="*",
    bass="0",
    harp="1 . 2 . 4 . | . 3 . 2 . .",
    cello="""E4 - - - - D4   | D4 - - B3 - -  | C4 - - - - B3    | B3 - - G3 - - |
             A3 - - - C4 -   | B3 - - D#4 - - | E4 - - - - -     | F#4 - - D#4 - -""")

# Outside it is still evening.
C = dict(
    chords="""E    | C#m7 | Amaj7 | B7sus |
              G#m7 | C#m7 | A     | Am6""",
    pad="*",
    bass="0",
    vibraphone="""G#4 . . B4 . . | E5 . . . . . | C#5 . . E5 . . | B4 . . . . . |
                  D#5 . . B4 . . | G#4 . . . . . | A4 . . C#5 . . | C5 . . . . .""",
    harp=". . . 3 . 2")

# The same again, and the fox looks back from the other shore.
AGAIN = A | dict(
    cello="""E4 - - - - - | - - - - - -  | D4 - - - - -  | C4 - - - - - |
             E4 - - - - - | D4 - - - - - | E4 - - - - -  | - - - - - -""",
    vibraphone=""". . . . . B5 | . | . . . . . D5 | . | . | D5 . . . . . | . | B5 . . . . .""")

PIECE = dict(
    file="QLM_14/soundBg", bar=3.3, volume=0.4, room=0.4, register="D4",
    band=dict(pad=(-7, 0), bass=(-12, 0), piano=(-2, -.1), harp=(-10, .35), cello=(-5, -.3),
              vibraphone=(-6, .25), wood=(-29, .5)),
    form=[A, B, AGAIN, C])
