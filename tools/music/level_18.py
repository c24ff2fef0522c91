"""Before dawn: fireflies in a hollow oak, and now and then the first notes of a song."""

A = dict(
    chords="""Gmaj7 | Em9 | Cmaj7#11 | Gadd9/D |
              Gadd9 | Bm7 | Cmaj9    | D7sus""",
    pad="*",
    bass="0",
    glass="""D5 . . B5 . . . .  | . . . . F#5 . . . | . . E5 . . . B5 .  | . . . . A5 . . . |
             . . D5 . . . . G5  | F#5 . . . . B5 . . | . . . . E5 . . .  | . A5 . . . . . .""",
    kalimba=""". | . | . | D4 . G4 . A4 . B4 . | . | . | . | D4 . G4 . A4 . E5 .""")

# Her diary: a round hand, and many crossings-out.
B = dict(
    chords="""Em7 | Bm7  | Cmaj7 | G/B |
              Am9 | Em/G | Cmaj7 | D7sus""",
    pad="*",
    bass="0",
    harp="1 2 3 4 . . . . | 4 3 2 . . . . .",
    flute="""B4 - - - G4 - - -  | F#4 - - - - - . . | E4 - - - G4 - - - | D5 - - - - - . . |
             C5 - - - B4 - - -  | G4 - - - - - . .  | E4 - - - G4 - - - | A4 - - - - - . .""")

# How it went on: a child sings to the dark water, and the water answers.
C = dict(
    chords="""G     | G/B   | Cmaj7 | G/D |
              Em7   | Cmaj7 | Am7   | D7""",
    pad="*",
    bass="0",
    kalimba="""D4 . . . G4 . . .  | A4 . . . B4 . . .  | . . . . A4 . G4 . | . |
               . . . . D4 . G4 .  | A4 . . . E5 . . .  | . . D5 . . . C5 . | A4 . . . . . . .""",
    vibraphone=""". | . | E5 . . . . . . . | . . D5 . G5 . . . | . | . | . | . . . . A5 . F#5 .""")

AGAIN = A | dict(
    harp="1 . . 3 . . 2 . | . . . . . . . .",
    glass=""". . . . D6 . . .   | . . B5 . . . . . | . . . . F#5 . . .  | . |
             . . . . . . D6 .   | . . . F#5 . . . . | . . G5 . . . . .  | .""")

PIECE = dict(
    file="QLM_18/soundBg", bar=3.5, volume=0.4, room=0.55, register="D4",
    band=dict(pad=(-4, 0), bass=(-13, 0), glass=(-11, .35), kalimba=(-5, -.1), harp=(-8, .2),
              flute=(-6, -.2), vibraphone=(-10, .3)),
    form=[A, B, AGAIN, C])
