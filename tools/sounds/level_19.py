#!/usr/bin/env python3
"""Sounds of the old shaft, into assets/QLM_19/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_19"

EFFECTS = [
    # name, over, room, layers
    ("rotate", +4.0, 0.12, [f"{at:.2f}  metal  {pitch}  0.10 0.6" for at, pitch in
                            ((0, 820), (.09, 860), (.18, 900), (.27, 940))] +
                           ["0.36  metal  430      0.30 0.7"]),
    ("liftup", +6.0, 0.20, ["0.00  air    130>260  3.10 1.0",
                            "0.00  creak  150>240  3.00 0.25",
                            "3.05  metal  300      0.50 0.7",
                            "3.05  plank  110      0.35 0.8"]),
    ("puz1", +3.5, 0.15, ["0.00  glass  D5       0.30 0.7",
                          "0.00  wood   640      0.06 0.6"]),
    ("gems", +5.0, 0.25, ["0.00  glass  A5       0.70 0.6",
                          "0.06  glass  E6       0.80 0.4"]),
]

# What the lift can sing, from the lowest line up
NOTES = ["D4", "F4", "G4", "A4", "C5", "D5"]
EFFECTS += [(f"note{number}", +4.0, 0.25, [f"0.00  bell   {note}  0.90 0.5",
                                           f"0.00  string {note}  0.80 0.6"])
            for number, note in enumerate(NOTES, 1)]

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe), *soft(2)))
