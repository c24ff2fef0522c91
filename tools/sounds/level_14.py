#!/usr/bin/env python3
"""Sounds of the photographer's houseboat, into assets/QLM_14/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_14"

EFFECTS = [
    # name, over, room, layers
    ("flap", +4.0, 0.10, ["0.00  metal  1300     0.06 0.5",
                          "0.05  cloth  240      0.16 0.8",
                          "0.26  plank  230      0.16 0.9"]),
    ("curtain", +4.0, 0.12, ["0.00  cloth  420      0.20 0.7",
                             "0.06  air    900>2100 0.42 0.7",
                             "0.44  cloth  260      0.18 0.8"]),
    ("drawer", +4.0, 0.14, ["0.00  metal  900      0.08 0.4",
                            "0.05  air    380>720  0.32 0.6",
                            "0.36  plank  180      0.22 1.0"]),
    # The next slide falls into place.
    ("slide", +4.0, 0.10, ["0.00  wood   520      0.06 0.7",
                           "0.10  metal  760      0.10 0.5",
                           "0.24  metal  620      0.12 0.7",
                           "0.27  wood   300      0.14 1.0"]),
    ("shutter", +4.0, 0.08, ["0.00  metal  2100     0.05 0.6",
                             "0.05  wood   900      0.05 0.7",
                             "0.11  metal  1700     0.06 0.5",
                             "0.22  air    700>1500 0.28 0.3"]),
    # The enlarger hums, and something comes out of the white.
    ("print", +6.0, 0.45, ["0.50  metal  1100     0.10 0.4",
                           "0.52  tone   110      2.90 0.16",
                           "1.20  glass  E5       1.20 0.35",
                           "1.70  glass  B5       1.20 0.35",
                           "2.20  glass  F#5      1.40 0.35",
                           "2.80  string B4       1.60 0.5"]),
    # The door opens to the evening, and soft paws come along the landing stage.
    ("evening", +7.0, 0.40, ["0.00  metal  620      0.20 0.5",
                             "0.40  creak  230>350  1.20 0.6",
                             "0.70  wind   420      3.60 0.35",
                             "2.10  wood   330      0.07 0.3",
                             "2.36  wood   350      0.07 0.3",
                             "2.62  wood   330      0.07 0.3",
                             "2.88  wood   350      0.07 0.3",
                             "3.20  string G4       1.80 0.6",
                             "3.36  string D5       1.80 0.6",
                             "3.52  string B5       2.20 0.6"]),
]

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe), *soft(0)))
