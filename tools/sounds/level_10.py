#!/usr/bin/env python3
"""Sounds and music of the ice house, into assets/QLM_10/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, music, soft, write  # noqa: E402

MODULE = "QLM_10"

EFFECTS = [
    # name, over, room, layers
    ("slide", +4.0, 0.12, ["0.00  air    500>900  0.34 0.8",
                           "0.02  creak  420>560  0.28 0.3",
                           "0.32  metal  700      0.16 0.5",
                           "0.32  plank  240      0.18 0.8"]),
    ("fire", +5.0, 0.20, ["0.00  air    200>1500 0.60 1.0",
                          "0.25  paper  700      1.00 0.9",
                          "0.34  wood   520      0.06 0.3",
                          "0.61  wood   640      0.05 0.3",
                          "0.80  wood   480      0.06 0.25"]),
    ("objective", +6.0, 0.40, ["0.00  string E4       0.90 0.7",
                               "0.15  string G#4      0.90 0.7",
                               "0.30  string B4       1.00 0.7",
                               "0.45  string E5       1.30 0.7",
                               "0.45  glass  B5       1.60 0.25"]),
]

# The frost cracks, the gate swings open, and somebody hops over the ice.
GATE = (+7.0, 0.40, ["0.00  metal  1700     0.06 0.5", "0.10  creak  700>1400 0.30 0.4",
                     "0.20  glass  E6       0.50 0.3", "0.32  glass  B6       0.50 0.3",
                     "0.40  creak  230>330  0.90 0.6", "0.40  air    200>700  1.30 0.6",
                     "0.60  pad    E4       2.90 0.5", "0.60  pad    B4       2.90 0.4",
                     "1.20  string E5       0.60 0.4", "1.63  string G#5      0.60 0.4",
                     "2.06  string B5       0.60 0.4", "2.50  string E6       1.00 0.4"])

# A white morning: single drops of glass over breath, and under them steps in fresh snow.
MUSIC = dict(name="soundBg", bar=3.4, rms=0.11, room=0.55, columns=[
    ("pad", 5.4, 0.18), ("bass", 4.2, 0.18), ("glass", 2.8, 0.20), ("string", 2.6, 0.20)], rows=[
    ("E4+G#4+B4",  "E2",  "B5 . . . E6 . . .",   "."),
    ("E4+A4+C#5",  "A2",  ". . C#6 . . . A5 .",  "E4 . . . A4 . . ."),
    ("E4+G#4+B4",  "E2",  ". . . . G#5 . . .",   "."),
    ("F#4+A4+C#5", "F#2", "A5 . . C#6 . . . .",  "C#4 . . . F#4 . A4 ."),
    ("E4+G#4+C#5", "C#2", ". . E6 . . . . .",    "."),
    ("C#4+E4+A4",  "A2",  "C#6 . . . . B5 . .",  "A3 . E4 . . . C#5 ."),
    ("D#4+F#4+B4", "B1",  ". . F#5 . . . D#6 .", "."),
    ("E4+F#4+B4",  "B1",  ". . . . B5 . . .",    "F#4 . . . D#4 . B3 ."),
])

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe)))
    print(write(MODULE, "gate", effect("gate", *GATE), *soft(2)))
    print(write(MODULE, "soundBg", music(**MUSIC), *soft(2)))
