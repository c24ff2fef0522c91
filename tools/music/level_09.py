"""Rain at night, a warm lamp, and somebody who is still outside."""

A = dict(
    chords="Gm | Ebmaj7 | Bb/D | F | Gm | Cm7 | D7sus | D7",
    rain="1300",
    bass="0",
    piano="""D4 . G4 . Bb4 . . A4 | . . G4 . D4 . . . | D4 . F4 . Bb4 . . D5 | . . C5 . A4 . . . |
             D4 . G4 . Bb4 . . D5 | . . Eb5 . C5 . . . | A4 . . . G4 . . . | F#4 . . . A4 . . .""",
    pad="*")

B = dict(
    chords="Ebmaj7 | F | Dm7 | Gm7 | Cm9 | F7 | Bbmaj7 | D7",
    rain="1300",
    bass="0 . . 0 | 0",
    piano=". 1 3 4 . 3 1 . | . 2 3 4 . . 2 .",
    cello="G3 - - Bb3 | C4 - - A3 | A3 - - D4 | Bb3 - - G3 | Eb4 - D4 C4 | A3 - C4 - | D4 - - Bb3 | A3 - F#3 -")

C = dict(
    chords="Bb | F/A | Gm7 | Ebmaj7 | Bb/D | Cm7 | F7sus | D7sus D7",
    rain="1300",
    bass="0",
    strings="*",
    flute=". | . | . . . . F5 - D5 - | . | . | . . . . Eb5 - C5 - | . | .",
    piano="""F4 . Bb4 . D5 . . . | C5 . . . A4 . . . | Bb4 . . . . . . . | G4 . Bb4 . D5 . . . |
             F4 . Bb4 . F5 . . . | Eb5 . . . . . . . | C5 . Bb4 . . . . . | A4 . . . F#4 . . .""")

PIECE = dict(
    file="QLM_9/soundBg", bar=3.8, volume=0.4, room=0.4, register="Bb3",
    band=dict(rain=(-14, 0), bass=(-8, 0), piano=(0, -.2), pad=(-6, 0), cello=(0, .25),
              strings=(-9, 0), flute=(-10, .6)),
    form=[A, B,
          A | dict(cello="""G3 - - - | G3 - Bb3 - | Bb3 - - - | A3 - C4 - |
                            Bb3 - - - | C4 - G3 - | G3 - - - | A3 - - ."""),
          C])
