"""A white morning: a music box plays a round with its own echo, and somebody walks in fresh snow."""

GROUND = "G D/F# | Em7 Bm7 | Cmaj7 G/B | Am7 D7"
FIRST = "B4 . . . A4 . . . | G4 . . . F#4 . . . | E4 . G4 . B4 . . . | A4 . . . . . . ."
SECOND = ". . D5 . . . C5 . | B4 . . . D5 . . . | . . E5 . . . D5 . | C5 . . . A4 . . ."
THIRD = "G4 . B4 . D5 . . . | . . B4 . . . A4 . | G4 . . . . . B4 . | . . E4 . F#4 . . ."
STILL = "D5 . . . . . . . | . . . . . . . . | B4 . . . . . . . | . . . . . . . ."


def round_of(leader, follower, **more):
    return dict(chords=GROUND, musicbox=leader, harp=follower, bass="0", **more)


C = dict(
    chords="Em9 | Cmaj7 | Gadd9 | D | Em9 | Am7 | Cmaj9 | D7sus",
    voices="*",
    bass="0",
    glass=". . . B4 | . . E5 . | . . . D5 | . . A4 . | . . . B4 | . . C5 . | . . . D5 | .",
    brush="700 . 760 . 690 . 750 . | . | . | .")

PIECE = dict(
    file="QLM_10/soundBg", bar=3.8, volume=0.4, room=0.5, register="B3",
    band=dict(musicbox=(-2, .35), harp=(0, -.4), bass=(-8, 0), strings=(-9, 0),
              pad=(-6, 0), voices=(-6, 0), glass=(-3, .2), brush=(-22, -.1)),
    form=[round_of(FIRST, "", pad="*"), round_of(SECOND, FIRST, pad="*"),
          round_of(THIRD, SECOND, strings="*"), round_of(STILL, THIRD, strings="*"), C,
          round_of(FIRST, STILL, pad="*"), round_of(SECOND, FIRST, strings="*")])
