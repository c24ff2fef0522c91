"""First dawn and some wind: a clarinet wakes before the guard does."""

A = dict(
    chords="G | Em7 | Cmaj7 | D7sus | G/B | Am7 | D7sus D7 | G",
    strings="*",
    bass="0",
    piano=". 1 2 3 4 . 3 . | . 2 3 4 . . 2 .",
    clarinet=""". . B4 - - - D5 - | B4 - - - G4 - - - | . . E4 - - G4 B4 - | A4 - - - - - . . |
                . . B4 - - - D5 - | E5 - - - C5 - - - | A4 - G4 - F#4 - - - | G4 - - - - - . .""")

B = dict(
    chords="Em9 | Cmaj9 | Am9 | B7sus B7 | Em7 | A7/C# | Cmaj7 | D7sus",
    strings="*",
    bass="0 . . 0 | 0",
    piano=". . 3 . . 4 . . | . . 4 . . . 2 .",
    cello=". E4 - F#4 | G4 - - E4 | C4 - B3 A3 | B3 - - - | . E4 - F#4 | G4 - A4 - | B4 - - G4 | A4 - - .")

C = dict(
    chords="Cmaj9 | G/B | Am9 | Gmaj7 | Cmaj9 | G/B | Am7 | D9sus",
    pad="*",
    bass="0",
    wind="420 | . | 340 | .",
    piano="""G4 . . . D5 . . . | . . . . B4 . . . | . . E5 . . . B4 . | . . . . . . . . |
             G4 . . . D5 . . . | . . . . G5 . . . | . . E5 . . . C5 . | . . . . A4 . . .""")

PIECE = dict(
    file="QLM_1/soundBg", bar=3.6, volume=0.4, room=0.4, register="B3",
    band=dict(strings=(-9, 0), pad=(-6, 0), bass=(-8, 0), piano=(0, -.3),
              clarinet=(0, .3), cello=(0, .25), wind=(-16, 0)),
    form=[A, B,
          A | dict(clarinet="", wind="380 | . | . | .",
                   piano="""G4 . B4 . D5 . . B4 | . . G4 . B4 . . . | E4 . G4 . B4 . . G4 | . . A4 . . . D4 . |
                            G4 . B4 . D5 . . G5 | . . E5 . C5 . . . | A4 . G4 . F#4 . A4 . | G4 . . . . . . ."""),
          C])
