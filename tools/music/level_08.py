"""A wide, cold sky. Now and then a signal that might be one; then, through the noise, an old song."""

A = dict(
    chords="Emaj7 | C#m9 | Amaj9 | Badd9 | Emaj7 | G#m7 | Amaj9 | B9sus",
    pad="*",
    bass="0",
    glass="""B4 . . . G#5 . . . | . . . . E5 . . . | B4 . . . C#5 . . . | . . . . . . . . |
             B4 . . . G#5 . . . | . . . . F#5 . D#5 . | C#5 . . . . . E5 . | . . . . . . . .""",
    musicbox=". | . | . . . . . . . . B5 B5 . B5 . . . . | .")

B = dict(
    chords="E | A/E | E | B7sus | C#m | A | F#m7 | B7",
    reeds="""G#4 - - E4 | C#5 - B4 A4 | G#4 - - F#4 | E4 - F#4 - |
             G#4 - - C#5 | C#5 - B4 A4 | A4 - G#4 F#4 | F#4 - - .""",
    strings="*",
    wind="900 | .",
    bass="0")

C = dict(
    chords="F#m9 | G#m7 | Amaj7 | C#m7 | F#m9 | G#m7 | Amaj9 | B9sus",
    voices="*",
    bass="0",
    harp=""". 1 . 3 . 4 . 5 | . . . . . . . . | . 1 . 3 . 4 . 6 | . . . . . . . . |
            . 1 . 3 . 4 . 5 | . . . . . . . . | . 2 . 3 . 4 . 5 | . . . . 3 . . .""")

PIECE = dict(
    file="QLM_8/soundBg", bar=4.6, volume=0.4, room=0.65, register="C#4",
    band=dict(pad=(-6, 0), voices=(-6, 0), strings=(-9, 0), bass=(-8, 0),
              glass=(-2, -.3), musicbox=(-14, .7), reeds=(-2, .3), harp=(0, -.3),
              wind=(-16, 0)),
    form=[A, B,
          A | dict(glass="", harp=""". . . . B3 . G#4 . | . . . . E4 . . . | . . . . B3 . C#4 . | . . . . . . F#4 . |
                                     . . . . B3 . G#4 . | . . . . F#4 . D#4 . | . . . . C#4 . E4 . | . . . . . . . ."""),
          C])
