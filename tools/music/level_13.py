"""An old machine at its lunch break: a slow thump, steam in the sun, and now and then a hiccup."""

A = dict(
    chords="""A   | A6/E | D   | E7 |
              F#m | D    | Bm7 | E7sus""",
    pad="*",
    bass="0 . . 0",
    drum="62 . . .",
    wood="""150 . 300 . | % | % | 150 . 300 340 |
            150 . 300 . | % | % | 150 . . 340""",
    kalimba=""". C#5 . . E4 . . .  | . . A4 . . . F#4 . | . D5 . . A4 . . .  | . . G#4 . B4 . . . |
               . A4 . . C#5 . . .  | . . F#4 . . . A4 . | . D5 . B4 . . . .  | . . . . B4 . A4 .""")

# Steam rises, somebody whistles through a pipe.
B = dict(
    chords="""F#m7 | C#m7 | D    | A/C# |
              Bm7  | E7   | Aadd9 | E7sus""",
    pad="*",
    bass="0",
    marimba="1 . 3 . 2 . 3 .",
    flute="""A4 - C#5 - - - . .  | B4 - G#4 - - - . . | A4 - - F#4 - - . . | E4 - - - - . . . |
             D5 - - C#5 B4 - . . | G#4 - B4 - - - . . | A4 - - - - - . .   | . . . . . . . .""")

# Puddles: drops fall from the roof, each into the ring of the last.
C = dict(
    chords="""D   | Dm6 | A/C# | F#m7 |
              Bm7 | E9  | A    | E7""",
    pad="*",
    bass="0",
    glass="""F#5 . . . D5 . . .  | . . F5 . . . B4 . | E5 . . . . . C#5 . | . . . A4 . . . . |
             D5 . . . F#5 . . . | . . G#5 . . . . .  | E5 . . . C#5 . . .  | . . . . B4 . . .""",
    drum=". | . | . | . | 62 . . . | . | 62 . . . | 62 . 62 .")

# It runs in its sleep, with a hiccup where nobody expects one.
AGAIN = A | dict(
    marimba="1 . . 3 . . 2 .",
    wood="""150 . 300 . | % | 150 . 300 . | 150 . 300 . . 420 340 . |
            150 . 300 . | % | 150 . . 480 300 . . . | 150 . . .""",
    flute=""". . . . . . . . | . | . . . . A4 - F#4 - | E4 - - - - . . . |
             . | . | . . . . D5 - B4 - | B4 - - - - . . .""")

PIECE = dict(
    file="QLM_13/soundBg", bar=2.7, volume=0.4, room=0.35, register="C#4",
    band=dict(pad=(-7, 0), bass=(-9, 0), drum=(-16, 0), wood=(-23, .4), kalimba=(-5, -.2),
              marimba=(-9, .3), flute=(-5, -.1), glass=(-7, .2)),
    form=[A, B, AGAIN, C, A])
