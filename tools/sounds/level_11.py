#!/usr/bin/env python3
"""Sounds of the theatre in the reeds, into assets/QLM_11/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_11"

# Heavy cloth on brass rings, which runs along its rail and swings out.
SLIDE = ["0.00  metal  1900     0.06 0.25",
         "0.03  air    380>900  0.70 0.8",
         "0.05  cloth  300      0.30 0.6",
         "0.16  metal  2100     0.06 0.16", "0.28  metal  2250     0.06 0.16",
         "0.39  metal  2050     0.06 0.14", "0.50  metal  2300     0.06 0.12",
         "0.66  cloth  200      0.30 0.8"]

WOODEN_BOX = ["0.00  wood   440      0.09 0.7",
              "0.08  creak  420>640  0.30 0.45",
              "0.40  plank  230      0.24 0.9",
              "0.46  glass  D6       0.60 0.12"]

OBJECTIVE = ["0.00  string G4       1.00 0.7", "0.14  string C5       1.00 0.7",
             "0.28  string E5       1.20 0.7", "0.42  string G5       1.40 0.7",
             "0.42  bell   C5       1.80 0.3"]

# The lanterns light up one after the other, and the light of the spring answers them.
FINALE = [f"{i * 0.3:.2f}  glass  {note:8} 1.20 0.30" for i, note in enumerate(
              "C5 E5 G5 B5 C6 E6 D6 G6 B6 C7".split())]
FINALE += ["0.00  pad    C4       3.40 0.5", "0.10  pad    G4       3.30 0.4",
           "1.50  pad    E4       3.00 0.4", "2.80  bell   C5       2.60 0.5",
           "2.80  string C4       2.20 0.6", "2.90  string G4       2.20 0.6",
           "3.00  string E5       2.20 0.6", "3.10  string C6       2.20 0.5"]

if __name__ == "__main__":
    for name, over, room, layers in [("slide", +4.0, 0.15, SLIDE),
                                     ("wooden_box", +5.0, 0.15, WOODEN_BOX),
                                     ("objective", +6.0, 0.40, OBJECTIVE)]:
        print(write(MODULE, name, effect(name, over, room, layers), "-q", "1"))
    print(write(MODULE, "finale", effect("finale", +7.0, 0.45, FINALE),
                *soft(0)))
