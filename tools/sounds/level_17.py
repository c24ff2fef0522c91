#!/usr/bin/env python3
"""Sounds of the museum of the moor, into assets/QLM_17/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_17"

EFFECTS = [
    # name, over, room, layers
    ("cloth", +3.5, 0.20, ["0.00  air    500>1800 0.42 0.8",
                           "0.04  paper  900      0.40 0.5",
                           "0.36  cloth  210      0.24 0.9"]),
    ("stone", +5.0, 0.30, ["0.00  creak  95>140   0.50 0.5",
                           "0.00  creak  430>590  0.50 0.6",
                           "0.00  air    450>700  0.52 0.5",
                           "0.00  air    180>320  0.52 0.7",
                           "0.50  plank  90       0.30 1.0"]),
    ("shutter", +4.0, 0.25, ["0.00  metal  1900     0.05 0.7",
                             "0.06  metal  1300     0.07 0.8",
                             "0.10  tone   900>2600 0.60 0.12",
                             "0.16  glass  D6       0.90 0.4"]),
    ("objective", +6.0, 0.40, ["0.00  string D4       0.90 0.7",
                               "0.15  string F#4      0.90 0.7",
                               "0.30  string A4       1.00 0.7",
                               "0.45  string D5       1.30 0.7",
                               "0.45  bell   A5       1.60 0.2"]),
]

# The old picture comes home.
REVEAL = (+7.0, 0.45, ["0.50  glass  D5       1.40 0.5",
                       "0.90  glass  A5       1.40 0.5",
                       "1.30  glass  F#5      1.50 0.5",
                       "1.70  glass  D6       1.60 0.5",
                       "0.30  pad    D3       3.20 0.5",
                       "0.30  pad    A3       3.20 0.4"])

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe)))
    print(write(MODULE, "reveal", effect("reveal", *REVEAL), *soft(2)))
