#!/usr/bin/env python3
"""Sounds of the pumping station, into assets/QLM_13/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_13"

EFFECTS = [
    # name, over, room, layers
    ("flap", +4.0, 0.12, ["0.00  creak  520>760  0.22 0.5",
                          "0.24  metal  900      0.16 0.7"]),
    ("drawer", +4.0, 0.12, ["0.00  metal  700      0.08 0.4",
                            "0.04  air    380>760  0.40 0.7",
                            "0.42  plank  170      0.24 1.0"]),
    ("valve", +4.0, 0.20, ["0.00  creak  340>430  0.26 0.7",
                           "0.30  creak  360>470  0.26 0.7",
                           "0.60  air    900>2400 0.60 0.5"]),
    ("steam", +5.0, 0.30, ["0.00  creak  420>520  0.20 0.5",
                           "0.16  air    1800>900 1.30 1.0",
                           "0.50  air    2600>1500 0.90 0.4"]),
    # The great pump: thump, thump, thump, and a hiccup.
    ("pump", +7.0, 0.30, ["0.00  metal  300      0.40 0.5",
                          "0.50  plank  90       0.34 1.0",
                          "0.52  air    300>180  0.40 0.6",
                          "1.10  plank  95       0.34 1.0",
                          "1.12  air    300>180  0.40 0.6",
                          "1.60  plank  100      0.34 1.0",
                          "2.10  tone   360>760  0.12 0.5",
                          "2.12  air    1400>2600 0.24 0.7",
                          "2.50  plank  100      0.34 1.0"]),
    # The flood runs off, the gate swings open.
    ("flood", +7.0, 0.35, ["0.00  air    260>700  2.60 0.9",
                           "0.40  air    900>1700 2.20 0.5",
                           "1.00  glass  E5       0.60 0.2",
                           "1.50  glass  A5       0.60 0.2",
                           "2.00  glass  C#6      0.80 0.2",
                           "3.00  creak  210>320  0.90 0.6",
                           "3.20  string A3       1.80 0.5",
                           "3.32  string E4       1.80 0.5",
                           "3.44  string C#5      2.20 0.5"]),
]

if __name__ == "__main__":
    for name, *recipe in EFFECTS:  # hissing steam is large; at half the rate it is as good
        print(write(MODULE, name, effect(name, *recipe), *soft(0)))
