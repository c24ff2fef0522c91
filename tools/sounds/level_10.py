#!/usr/bin/env python3
"""Sounds of the ice house, into assets/QLM_10/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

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
    ("objective", +6.0, 0.40, ["0.00  string G4       0.90 0.7",
                               "0.15  string B4       0.90 0.7",
                               "0.30  string D5       1.00 0.7",
                               "0.45  string G5       1.30 0.7",
                               "0.45  glass  D6       1.60 0.25"]),
]

# The frost cracks, the gate swings open, and somebody hops over the ice.
GATE = (+7.0, 0.40, ["0.00  metal  1700     0.06 0.5", "0.10  creak  700>1400 0.30 0.4",
                     "0.20  glass  D6       0.50 0.3", "0.32  glass  G6       0.50 0.3",
                     "0.40  creak  230>330  0.90 0.6", "0.40  air    200>700  1.30 0.6",
                     "0.60  pad    G4       2.90 0.5", "0.60  pad    D5       2.90 0.4",
                     "1.20  string D5       0.60 0.4", "1.63  string G5       0.60 0.4",
                     "2.06  string B5       0.60 0.4", "2.50  string D6       1.00 0.4"])

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe)))
    print(write(MODULE, "gate", effect("gate", *GATE), *soft(2)))
