"""A white morning: a music box plays a round with its own echo, and somebody walks in fresh snow."""

GROUND = "Ab Eb/G | Fm7 Cm7 | Dbmaj7 Ab/C | Bbm7 Eb7"
FIRST = "C5 . . . Bb4 . . . | Ab4 . . . G4 . . . | F4 . Ab4 . C5 . . . | Bb4 . . . . . . ."
SECOND = ". . Eb5 . . . Db5 . | C5 . . . Eb5 . . . | . . F5 . . . Eb5 . | Db5 . . . Bb4 . . ."
THIRD = "Ab4 . C5 . Eb5 . . . | . . C5 . . . Bb4 . | Ab4 . . . . . C5 . | . . F4 . G4 . . ."
STILL = "Eb5 . . . . . . . | . . . . . . . . | C5 . . . . . . . | . . . . . . . ."


def round_of(leader, follower, **more):
    return dict(chords=GROUND, musicbox=leader, harp=follower, bass="0", **more)


C = dict(
    chords="Fm9 | Dbmaj7 | Abadd9 | Eb | Fm9 | Bbm7 | Dbmaj9 | Eb7sus",
    voices="*",
    bass="0",
    glass=". . . C5 | . . F5 . | . . . Eb5 | . . Bb4 . | . . . C5 | . . Db5 . | . . . Eb5 | .",
    brush="700 . 760 . 690 . 750 . | . | . | .")

PIECE = dict(
    file="QLM_10/soundBg", bar=3.8, volume=0.4, room=0.5, register="C4",
    band=dict(musicbox=(-2, .35), harp=(0, -.4), bass=(-8, 0), strings=(-9, 0),
              pad=(-6, 0), voices=(-6, 0), glass=(-3, .2), brush=(-22, -.1)),
    form=[round_of(FIRST, "", pad="*"), round_of(SECOND, FIRST, pad="*"),
          round_of(THIRD, SECOND, strings="*"), round_of(STILL, THIRD, strings="*"), C,
          round_of(FIRST, STILL, pad="*"), round_of(SECOND, FIRST, strings="*")])
