#!/usr/bin/env python3
"""Sounds and music of the hollow oak, into assets/QLM_18/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, music, soft, write  # noqa: E402

MODULE = "QLM_18"

# Wood that runs in a groove and comes to rest.
SLIDE = ["0.00  wood   300      0.08 0.5",
         "0.04  air    320>620  0.36 0.7",
         "0.06  creak  260>340  0.28 0.3",
         "0.38  plank  180      0.26 1.0"]

# Under the film: a child sings to the dark water, and the water answers. The notes keep time with
# the drops of light in cut_mc.svg.
SONG = ["3.60  tone   D5       0.62 0.5", "4.10  tone   G5       0.62 0.55",
        "4.60  tone   A5       0.62 0.55", "5.10  tone   B5       1.10 0.6",
        "6.00  tone   A5       0.55 0.45", "6.40  tone   G5       1.20 0.45",
        "5.30  glass  D6       1.40 0.12", "6.60  glass  B5       1.40 0.12",
        "7.30  pad    G3       3.40 0.5", "7.40  pad    D4       3.40 0.4",
        "7.60  pad    B4       3.20 0.35", "7.90  bell   G5       2.60 0.25",
        "8.30  string D6       1.80 0.2", "8.60  string G6       1.60 0.2"]

# Before dawn: glass and fireflies, and now and then the first four notes of a song.
MUSIC = dict(name="soundBg", bar=3.6, rms=0.12, room=0.55, columns=[
    ("pad", 5.6, 0.20), ("bass", 4.6, 0.20), ("glass", 3.6, 0.16), ("string", 3.2, 0.26)], rows=[
    ("G3+B3+F#4",   "G2",  "D5 . . B5 . . . .",         "."),
    ("G3+B3+E4",    "E2",  ". . . . F#5 . . .",         ". . . . G4 . . ."),
    ("A3+C4+E4",    "C2",  ". . E5 . . . B5 .",         "."),
    ("F#3+A3+D4",   "D2",  ". . . . A5 . . .",          "D4 . G4 . A4 . B4 ."),
    ("G3+B3+D4",    "G2",  ". . D6 . . . . .",          "."),
    ("B3+D4+F#4",   "B1",  "F#5 . . . . B5 . .",        ". . . . D4 . . ."),
    ("A3+C4+G4",    "C2",  ". . . . E5 . . .",          "."),
    ("A3+D4+E4",    "D2",  ". A5 . . . . . .",          "D4 . G4 . A4 . E5 ."),
])

if __name__ == "__main__":
    print(write(MODULE, "slide", effect("slide", +4.0, 0.10, SLIDE)))
    print(write(MODULE, "song", effect("song", +7.0, 0.50, SONG), *soft(0)))
    print(write(MODULE, "soundBg", music(**MUSIC), *soft(2)))
