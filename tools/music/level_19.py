"""Deep water, far bells: each answers the one before. All of them sing the six notes of the lift."""

A = dict(
    chords="""Dm7 | Dm7  | Fadd9 | C |
              Bb6 | Bb6  | Gm7   | Am7""",
    pad="*",
    bass="0",
    bell="""D5 . . | . G4 . | C5 . .  | . . A4 |
            F4 . . | . D5 . | . . C5  | A4 . .""",
    glass=""". . A5 . | . | . F5 . D5 | . |
             . . D6 . | . | . G5 . .  | . . . C6""")

# The shaft breathes.
B = dict(
    chords="""Dm9    | G/D | Dm9 | G/D |
              Fmaj7  | C/E | Gm7 | Dm7/A""",
    voices="*",
    bass="0",
    drum="55 . . . | . | 55 . . . | . | 55 . . . | . | 55 . . . | 55 . 55 .",
    vibraphone="""D4 . F4 . A4 . | . . G4 . . . | D4 . F4 . C5 . | . . D5 . . . |
                  A4 . . C5 . .  | . . G4 . . . | F4 . G4 . D5 . | . . A4 . . .""")

# A vein of turquoise: light runs along it and comes back.
C = dict(
    chords="""Bbmaj7 | C6 | Dm7 | Fadd9 |
              Gm9    | Bbmaj7 | C6  | A7sus""",
    pad="*",
    bass="0",
    harp="1 2 3 4 . . | . . 4 3 2 1",
    glass=""". . . A5 | . | . . . C6 | . | . . . D6 | . | . . . G5 | .""")

AGAIN = A | dict(
    drum="55 . . | . | . | . | 55 . . | . | . | .",
    vibraphone=""". . . | . . D4 | . . . | . G4 . | . | . G4 . | . | . . C5""",
    glass=". . D6 . | . | . . . A5 | . | . F5 . . | . | . . C6 . | .")

PIECE = dict(
    file="QLM_19/soundBg", bar=3.4, volume=0.4, room=0.7, register="D4",
    band=dict(pad=(-5, 0), voices=(-6, 0), bass=(-11, 0), bell=(-5, -.3), vibraphone=(-5, .2),
              glass=(-12, .4), harp=(-7, .3), drum=(-20, 0)),
    form=[A, B, AGAIN, C])
