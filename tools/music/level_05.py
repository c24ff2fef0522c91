"""Still water before sunrise. Somewhere an otter turns over."""

A = dict(
    chords="Ebmaj9 | Cm9 | Abmaj7 | Bb9sus | Ebmaj9 | Gm7 | Abmaj9 | Bb9sus",
    pad="*",
    bass="0",
    vibraphone=""". . G4 . Bb4 . D5 . | . . . . Bb4 . G4 . | . . C5 . . . Eb5 . | C5 . . . . . . . |
                  . . G4 . Bb4 . D5 . | F5 . . . D5 . . . | . . C5 . Bb4 . . . | Bb4 . . . F4 . . .""")

B = dict(
    chords="Cm7 | Gm7/Bb | Abmaj7 | Eb/G | Fm7 | Cm7 | Dbmaj7 | Bb7sus",
    strings="*",
    vibraphone=". . . . 4 . . . | . . 3 . . . . .",
    cello="G3 - - C4 | D4 - - Bb3 | C4 - Eb4 - | Bb3 - - - | Ab3 - C4 - | Eb4 - - D4 | F4 - - Eb4 | F4 - - .")

C = dict(
    chords="Abmaj7 | Bb/Ab | Gm7 | Cm7 | Fm9 | Bb7sus | Ebmaj7 | Ebmaj7",
    pad="*",
    bass="0",
    glass=". . . C6 | . | . Bb5 . . | .",
    marimba=""". . . . C4 Eb4 G4 . | . . . . . . . . | . . . . D4 F4 Bb4 . | G4 . . . . . . . |
               . . . . C4 Eb4 Ab4 . | . . F4 . . . . . | . . . . D4 . Bb3 . | G3 . . . . . . .""")

PIECE = dict(
    file="QLM_5/soundBg", bar=4.4, volume=0.4, room=0.55, register="C4",
    band=dict(pad=(-6, 0), strings=(-9, 0), bass=(-8, 0), vibraphone=(0, -.25),
              cello=(0, .2), clarinet=(-1, .2), glass=(-11, .5), marimba=(0, .3)),
    form=[A, B, C,
          A | dict(vibraphone=". 3 . . 4 . . .",
                   clarinet=""". . G4 - | Bb4 - - G4 | C5 - - - | Bb4 - F4 - |
                               . . G4 - | F4 - D4 - | Eb4 - - - | F4 - - .""")])
