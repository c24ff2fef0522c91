"""Noon, too hot for a tune: wooden bars played half asleep, a drop now and then."""

A = dict(
    chords="Gmaj7 | D | Gmaj7 | A | Bm7 | F#m | Em | A7",
    pad="*",
    bass="0 . . . . . . . 0 . . . | 0",
    marimba="""D5 . . B4 . . F#5 . . . . . | . . . A4 . . E5 . D5 . . . | D5 . . B4 . . F#5 . . A5 . . | . . . E5 . . . . C#5 . . . |
               B4 . . D5 . . F#5 . . . . . | . . . A4 . . C#5 . . A4 . . | G4 . . B4 . . E5 . D5 . . . | . . . . . . A4 . . C#5 . .""")

B = dict(
    chords="Em9 | F#m7 | Gmaj7 | A | Bm7 | E9 | Gmaj7 | A7sus",
    marimba="0 . . 3 . . 4 . . 2 . . | . . . 2 . . 4 . . 3 . .",
    pad="*",
    flute="""B4 - - - D5 - | C#5 - - - A4 - | B4 - - D5 - F#5 | E5 - - - - . |
             D5 - - - F#5 - | E5 - - - B4 - | D5 - - B4 - A4 | B4 - A4 - - .""")

C = dict(
    chords="Cmaj9 | Gmaj9 | Cmaj9 | Gmaj9 | Em9 | Bm7 | Cmaj9 | A7sus",
    voices="*",
    bass="0",
    glass=". . . . D6 . | . | . . B5 . . . | .",
    kalimba="""G4 . . B4 . . D5 . . . . . | . . . . . . A4 . . F#4 . . | G4 . . B4 . . E5 . . . . . | . . . . . . D5 . . B4 . . |
               G4 . . B4 . . F#5 . . . . . | . . . . . . D5 . . A4 . . | G4 . . B4 . . E5 . . . . . | . . . . . . D5 . . . . .""")

PIECE = dict(
    file="QLM_7/soundBg", bar=3.6, volume=0.4, room=0.35, register="C4",
    band=dict(pad=(-6, 0), voices=(-6, 0), bass=(-8, 0), marimba=(0, -.2),
              kalimba=(0, .2), glass=(-12, .5), flute=(-1, .3)),
    form=[A, B,
          A | dict(marimba="0 . . 2 . . 3 . . 2 . .",
                   kalimba="""D5 . . B4 . . F#5 . . . . . | . . . A4 . . . . D5 . . . | D5 . . B4 . . F#5 . . D5 . . | . . . E5 . . . . C#5 . . . |
                              B4 . . D5 . . F#5 . . . . . | . . . A4 . . C#5 . . . . . | G4 . . B4 . . E5 . . . . . | . . . . . . A4 . . . . ."""),
          C])
