"""A concertina somewhere on the water, and the wind that rings the buoy."""

A = dict(
    chords="""Am  | Em/G | F | C/E |
              Dm7 | Am/C | F | G""",
    guitar="0 2 3 | 0 3 2",
    reeds="""E5 - C5 | B4 - G4 | A4 - C5 | G4 - - |
             F4 - A4 | E5 - D5 | C5 - A4 | B4 - -""",
    wind="450 | . | . | . | 600 | . | . | .")

# The ferryman tells what the lake was like when he was young.
B = dict(
    chords="""F  | C/E | Dm7   | G  |
              F  | C/E | Bm7b5 | E7sus E7 -""",
    pad="*",
    bass="0",
    guitar="1 . 3 | 2 . 3",
    cello="""A3 - C4 | G4 - E4 | F4 - - | D4 - - |
             C4 - F4 | G4 - E4 | D4 - - | B3 - -""",
    bell=". | . | A5 . . | . | . | . | . . F5 | .")

# Nobody says anything for a while: waves, and the buoy.
C = dict(
    chords="""Am9   | Dm9 | G6     | Cmaj7 |
              Fmaj7 | Dm7 | E7sus  | E7""",
    pad="*",
    bass="0",
    guitar="1 2 3 4 3 2",
    bell="E5 . . | . . A5 | . | . . B5 | E5 . . | . | . . A5 | .",
    wind="520 | . | . | 420 | . | . | 560 | .")

AGAIN = A | dict(
    pad="*",
    cello="""C4 - - | B3 - -  | A3 - - | G3 - - |
             A3 - - | C4 - -  | A3 - - | D4 - -""",
    bell=". | . | . | G5 . . | . | . | . | . . D5")

# Far out, the concertina turns the tune over and lets it go.
FAR = A | dict(
    bass="0",
    reeds="""C5 - E5 | G4 - B4 | C5 - A4 | G4 - - |
             A4 - F4 | E4 - A4 | A4 - C5 | D5 - B4""")

PIECE = dict(
    file="QLM_15/soundBg", bar=2.6, volume=0.4, room=0.35, register="D4",
    band=dict(pad=(-6, 0), bass=(-11, 0), guitar=(-5, -.3), reeds=(-5, .2), cello=(-5, -.1),
              bell=(-14, .5), wind=(-13, -.2)),
    form=[A, B, AGAIN, C, FAR])
