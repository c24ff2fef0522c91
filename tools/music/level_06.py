"""Night in the depot: rain on the roof, thunder far away, and a tram that dreams of its line."""

A = dict(
    chords="Am9 | D9 | Am9 | D9 | Fmaj7 | E7sus E7 | Am9 | E7sus",
    rain="1500",
    pad="*",
    bass="0 . . . . . 0 . | 0",
    drum="55 . . . | . | . | .",
    vibraphone=""". . E4 . C5 . . B4 | . . . . A4 . . . | . . E4 . C5 . . D5 | . . . . E5 . . . |
                  . . C5 . A4 . . . | B4 . . . G#4 . . . | . . C5 . B4 . . . | . . . . . . . .""")

B = dict(
    chords="Dm9 | G9 | Cmaj7 | Fmaj7 | Bm7b5 | E7b9 | Am9 | Am9",
    rain="1500",
    bass="0 . . . 0 . . . | 0 . . . . . 0 .",
    vibraphone=". . 2+3 . . . . . | . . . . 2+4 . . .",
    brush=". . 1100 . . . 1100 .",
    clarinet=""". . F4 - A4 - C5 - | B4 - - - - - A4 - | . . E4 - G4 - B4 - | A4 - - - - - G4 - |
                . . D4 - F4 - A4 - | G#4 - - - F4 - E4 - | C5 - - - B4 - A4 - | E4 - - - - - . .""")

C = dict(
    chords="Fmaj7#11 | Em7 | Fmaj7#11 | Em7 | Dm9 | Em7 | Fmaj7 | E7sus",
    rain="1500",
    pad="*",
    bass="0",
    drum=". | . | . . 50 . | .",
    wood="330 . 300 . . . . . | . | . | .",
    musicbox=""". . . . . . A4 B4 | E5 . . . . . . . | . . . . . . A4 B4 | G5 . . . . . D5 . |
                . . . . . . F4 A4 | E5 . . . . . . . | . . . . . . A4 C5 | B4 . . . . . . .""")

PIECE = dict(
    file="QLM_6/soundBg", bar=3.6, volume=0.4, room=0.45, register="C4",
    band=dict(rain=(-14, 0), pad=(-6, 0), bass=(-8, 0), drum=(-14, 0), brush=(-22, .2),
              vibraphone=(0, -.3), clarinet=(0, .25), wood=(-22, .6),
              musicbox=(-2, .35)),
    form=[A, B,
          A | dict(clarinet=""". . . . . . E4 - | F#4 - - - - - - . | . . . . . . A4 - | F#4 - - - E4 - - . |
                               . | . | . . . . . . C5 - | B4 - - - - - - ."""),
          C])
