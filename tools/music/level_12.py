"""Fog: somebody blows the post horn, and one house after the other answers."""

A = dict(
    chords="""Dadd9 | Gmaj7/D | Dadd9 | Cadd9 |
              Bm7   | Gmaj7   | Em9   | A7sus""",
    pad="*",
    bass="0",
    clarinet="""A3 - D4 - - - . . | . | E4 - D4 - A3 - - . | . |
                . . F#4 - D4 - - . | . | B3 - - - A3 - - . | .""",
    vibraphone=""". | . . D5 . A5 . . . | . | . . G5 . E5 . . . |
                  . | . . F#5 . B4 . . . | . | . . D5 . E5 . . .""",
    wind="320 | . | 400 | . | 350 | . | 430 | .")

# Behind the counter a telegraph talks to itself.
B = dict(
    chords="Gmaj7 | F#m7 | Em7 | Dadd9/F# | Gmaj7 | A7sus",
    pad="*",
    bass="0",
    piano="1 . 3 . 2 . 4 .",
    kalimba=""". . . . . . . . . . . . . . . . | . . . . . . . . C#6 . C#6 C#6 . C#6 . . | . |
               . . . . D6 D6 . D6 . . . . . . . . | . | . . . . . . . . E6 . . E6 E6 . . .""",
    wind=". | 380 | . | . | 330 | .")

# A letter that is long on its way.
C = dict(
    chords="Bm9 | F#m7 | Gmaj7 | Dadd9/F# | Em9 | Gmaj7 | Em7 | A7sus",
    pad="*",
    bass="0",
    piano="1 . . . 3 . . .",
    flute="""D5 - - - C#5 - - - | A4 - - - - - . . | B4 - - - D5 - - - | A4 - - - - - . . |
             G4 - - - F#4 - - - | B4 - - - - - . . | G4 - - - A4 - B4 - | A4 - - - - - . .""")

# The fog lifts a little: the houses begin, the horn replies.
AGAIN = A | dict(
    piano=". . . . 3 . 1 .",
    vibraphone="""A5 . D5 . . . . . | . | E5 . D5 . A4 . . . | . |
                  . . F#5 . D5 . . . | . | B4 . . . A4 . . . | .""",
    clarinet=""". | . . D4 - A3 - - . | . | . . G4 - E4 - - . |
                . | . . F#4 - B3 - - . | . | . . D4 - E4 - - .""")

PIECE = dict(
    file="QLM_12/soundBg", bar=3.9, volume=0.4, room=0.6, register="D4",
    band=dict(pad=(-5, 0), bass=(-13, 0), clarinet=(-4, -.25), vibraphone=(-8, .35), piano=(-7, .1),
              kalimba=(-27, -.5), flute=(-5, .15), wind=(-14, 0)),
    form=[A, B, AGAIN, C])
