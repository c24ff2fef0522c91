"""An old barrel organ dreams of its waltz, far away over the water."""

A = dict(
    chords="""C    | Em/B | Am7 | F |
              Dm7  | G7   | C   | G7sus G7 -""",
    reeds=". * *",
    bass="0",
    clarinet="""G4 - - | - - B4 | C5 - - | A4 - G4 |
                F4 - - | - D4 E4 | E4 - - | . . .""")

# The organ remembers the sad scene ...
B = dict(
    chords="""Am    | E7/G# | C/G | D7/F# |
              Fmaj7 | C/E   | Dm7 | E7sus E7 -""",
    pad="*",
    bass="0",
    harp="1 2 3",
    clarinet="""E5 - - | - D5 B4 | C5 - G4 | A4 - - |
                . . A4 | G4 - E4 | F4 - A4 | B4 - -""")

# ... and the one with the moon on its string.
C = dict(
    chords="""F   | Fm6 | C/E | A7 |
              Dm7 | G7  | C   | C7""",
    pad="*",
    bass="0",
    harp="1 3 2",
    musicbox="""C6 . A5 | Ab5 . . | G5 . E5 | C#5 . . |
                D5 . F5 | A5 . B5 | C6 . .  | . . .""",
    clarinet=""". | . . D4  | E4 - - | . |
                . | . . F4  | E4 - - | G4 - -""")

# The lanterns hum along: the waltz high above, the organ only breathes.
HIGH = A | dict(
    reeds="* - -",
    harp="0 . 3",
    clarinet="",
    musicbox="""G5 . .   | . . B5   | C6 . . | A5 . G5 |
                F5 . E5  | . D5 E5  | E5 . . | . . .""")

END = A | dict(
    musicbox=""". | E6 . . | . | C6 . . |
                . | B5 . . | . | D6 . .""")

PIECE = dict(
    file="QLM_11/soundBg", bar=2.7, volume=0.4, room=0.5, register="E4",
    band=dict(reeds=(-6, -.3), pad=(-7, 0), bass=(-10, 0), harp=(-9, .3), clarinet=(-5, .1),
              musicbox=(-8, -.15)),
    form=[A, B, HIGH, C, END])
