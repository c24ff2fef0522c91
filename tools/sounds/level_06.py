#!/usr/bin/env python3
"""Sounds of the tram depot, into assets/QLM_6/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_6"

EFFECTS = [
    # name, over, room, layers
    ("locker", +5.0, 0.20, ["0.00  metal  620      0.10 0.6",
                            "0.08  metal  410      0.14 0.7",
                            "0.20  creak  240>360  0.40 0.6",
                            "0.58  metal  230      0.30 0.5"]),
    ("drawer", +4.0, 0.12, ["0.00  metal  560      0.08 0.5",
                            "0.05  air    300>820  0.40 0.7",
                            "0.43  metal  240      0.26 0.8"]),
    # Glass through a cord, and the cord falls.
    ("cut", +4.0, 0.10, ["0.00  paper  2100     0.22 1.0",
                         "0.20  string 300      0.14 0.6",
                         "0.34  cloth  240      0.16 0.9"]),
    # The depot wakes: relays, then the hum of the lamps.
    ("power", +6.0, 0.30, ["0.10  metal  900      0.07 0.8",
                           "0.24  metal  760      0.07 0.6",
                           "0.55  metal  900      0.07 0.9",
                           "0.20  tone   50>100   1.50 0.4",
                           "0.55  tone   200      1.20 0.25",
                           "0.55  tone   400      1.20 0.35",
                           "0.55  tone   600      1.20 0.20",
                           "1.05  glass  A5       0.80 0.3"]),
    ("charge", +6.0, 0.25, ["0.00  metal  300      0.12 0.7",
                            "0.12  tone   110>330  0.90 0.6",
                            "0.12  tone   330>990  0.90 0.3",
                            "0.30  tone   G4       0.14 0.5",
                            "0.48  tone   C5       0.14 0.5",
                            "0.66  tone   E5       0.20 0.5"]),
    ("thunder", +7.0, 0.45, ["0.00  paper  900      0.30 0.9",
                             "0.02  cloth  90       0.60 1.0",
                             "0.30  wind   90       1.90 0.9",
                             "0.55  cloth  60       0.70 0.7",
                             "1.00  cloth  50       0.80 0.5"]),
    ("tarpaulin", +4.0, 0.20, ["0.00  cloth  300      0.14 0.8",
                               "0.06  air    260>1500 0.70 1.0",
                               "0.10  paper  700      0.50 0.4"]),
    # Ding, ding, and away over the joints of the rails.
    ("tram", +7.0, 0.30, ["0.00  bell   A5       1.00 0.9",
                          "0.34  bell   A5       1.20 0.9",
                          "0.80  tone   90>260   1.60 0.5",
                          "1.20  metal  210      0.10 0.4",
                          "1.34  metal  230      0.10 0.4",
                          "1.90  metal  210      0.10 0.5",
                          "2.04  metal  230      0.10 0.5"]),
]

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe), *soft(0)))
