#!/usr/bin/env python3
"""Sounds and music of the peat cutters' barn, into assets/QLM_3/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, music, soft, write  # noqa: E402

MODULE = "QLM_3"

EFFECTS = [
    # name, over, room, layers
    ("slide", +4.0, 0.12, ["0.00  creak  240>340  0.30 0.5",
                           "0.00  air    420>800  0.38 0.6",
                           "0.36  plank  190      0.22 1.0"]),
    ("spanner", +4.0, 0.10, ["0.00  metal  900      0.06 0.4",
                             "0.07  metal  980      0.06 0.5",
                             "0.14  metal  1060     0.06 0.6",
                             "0.22  metal  640      0.18 0.8"]),
    ("woodenbox", +5.0, 0.18, ["0.00  wood   460      0.08 0.6",
                               "0.09  wood   390      0.08 0.6",
                               "0.20  creak  300>460  0.30 0.5",
                               "0.52  plank  160      0.30 1.0"]),
]

# Somebody picks at a string in the sun and has all morning.
MUSIC = dict(name="soundBg", bar=2.4, rms=0.11, room=0.25, columns=[
    ("bass", 2.2, 0.24), ("string", 1.5, 0.34), ("pad", 4.0, 0.10), ("wood", 0.12, 0.05)], rows=[
    ("D2 . A2 .",  "D4 F#4 A4 . B4 A4 . .",   "F#3+A3+D4", ". . 620 ."),
    ("D2 . A2 .",  "F#4 . E4 D4 . A3 . .",    ".",         ". . 620 ."),
    ("G2 . D2 .",  "B3 D4 G4 . A4 . G4 .",    "G3+B3+D4",  ". . 620 ."),
    ("D2 . A2 .",  "F#4 . . . D4 . . .",      "F#3+A3+D4", ". . 620 640"),
    ("B1 . F#2 .", "D4 F#4 B4 . A4 . F#4 .",  "F#3+B3+D4", ". . 620 ."),
    ("G2 . D2 .",  "G4 . E4 . B3 . . .",      "G3+B3+E4",  ". . 620 ."),
    ("A1 . E2 .",  "C#4 E4 A4 . . E4 G4 .",   "E3+A3+C#4", ". . 620 ."),
    ("A1 . E2 .",  "F#4 E4 . . . . . .",      ".",         ". . 620 640"),
    ("D2 . A2 .",  "D4 . A4 . D5 . B4 .",     "F#3+A3+D4", ". . 620 ."),
    ("G2 . D2 .",  "B4 . A4 G4 . . D4 .",     "G3+B3+D4",  ". . 620 ."),
    ("A1 . E2 .",  "E4 . G4 . F#4 E4 . .",    "E3+A3+C#4", ". . 620 ."),
    ("D2 . A2 .",  "D4 . . . . . . .",        "F#3+A3+D4", ". . 620 640"),
])

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe)))
    print(write(MODULE, "soundBg", music(**MUSIC), *soft(2)))
