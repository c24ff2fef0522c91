#!/usr/bin/env python3
"""Sounds of the goldsmith's wagon, into assets/QLM_16/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, write  # noqa: E402

MODULE = "QLM_16"

EFFECTS = [
    # name, over, room, layers
    ("slide", +4.0, 0.10, ["0.00  creak  260>420  0.34 0.6",
                           "0.00  air    500>900  0.36 0.6",
                           "0.36  plank  240      0.18 1.0"]),
    ("puz1", +3.5, 0.15, ["0.00  glass  B5       0.30 0.7",
                          "0.00  wood   700      0.06 0.6"]),
    ("bell", +4.0, 0.30, ["0.00  bell   A6       0.90 0.8",
                          "0.22  bell   A6       0.90 0.6",
                          "0.44  bell   A6       1.00 0.5"]),
    ("leaves", +3.5, 0.08, ["0.00  paper  1300     0.55 1.0",
                            "0.00  air    600>1500 0.50 0.5"]),
    ("objective1", +6.0, 0.35, ["0.00  string G4       0.90 0.7",
                                "0.13  string B4       0.90 0.7",
                                "0.26  string D5       1.00 0.7",
                                "0.39  glass  G6       1.40 0.4",
                                "0.52  glass  B6       1.40 0.3"]),
]

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe)))
