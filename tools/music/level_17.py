"""Footsteps that one takes back, under high ceilings at midnight."""

A = dict(
    chords="""Bm    | F#m/A | Gmaj7 | Dadd9/F# |
              Em7   | Bm/D  | C#m7b5 | F#7sus F#7""",
    voices="*",
    bass="0",
    piano="""F#4 . D5 . . . B4 . | . . . . C#5 . . . | . . D5 . B4 . F#4 . | . . . . A4 . . . |
             . . B4 . G4 . E4 .  | . . . . F#4 . . . | . . E4 . G4 . B4 .  | . . . . A#4 . . .""")

# Moonlight goes from picture to picture.
B = dict(
    chords="Gmaj7 | Dadd9/F# | Em9 | Bm7 | Gmaj7 | Asus2",
    strings="*",
    bass="0",
    glass="""B5 . . . . . . . | . . F#5 . . . . . | . . . . G5 . . . | . . . . . . D5 . |
             . . . . F#5 . . . | . . E5 . . . . .""",
    harp="1 . 2 . 3 . 4 .")

# The statue thinks of something and keeps it to itself.
C = dict(
    chords="D | A/C# | Bm7 | F#m7 | G | Em7 | C#m7b5 | F#7sus F#7",
    voices="*",
    bass="0",
    cello="""F#4 - - - - - E4 - | E4 - - - C#4 - - - | D4 - - - - - F#4 - | A3 - - - - - . . |
             B3 - - - - - D4 -  | G4 - - - E4 - - -  | G3 - - - B3 - - -   | B3 - - - A#3 - - -""")

AGAIN = A | dict(
    voices="",
    strings="*",
    glass=""". . . . . . . . | . . F#5 . . . . . | . | . . . . . . E5 . |
             . | . . D5 . . . . . | . | . . . . . . . .""")

PIECE = dict(
    file="QLM_17/soundBg", bar=3.9, volume=0.4, room=0.65, register="D4",
    band=dict(voices=(-6, 0), strings=(-6, 0), bass=(-11, 0), piano=(-3, -.15), glass=(-11, .35),
              harp=(-8, .25), cello=(-4, -.2)),
    form=[A, B, AGAIN, C])
