#!/usr/bin/env python3
"""Sounds of the peat cutters' barn, into assets/QLM_3/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, write  # noqa: E402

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

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe)))
