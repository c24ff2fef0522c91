#!/usr/bin/env python3
"""Sounds of the hollow oak, into assets/QLM_18/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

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

if __name__ == "__main__":
    print(write(MODULE, "slide", effect("slide", +4.0, 0.10, SLIDE)))
    print(write(MODULE, "song", effect("song", +7.0, 0.50, SONG), *soft(0)))
