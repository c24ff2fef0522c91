#!/usr/bin/env python3
"""Sounds of the lock keeper's house, into assets/QLM_5/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_5"

# name, over, room, layers; as in make_sounds.py
EFFECTS = [
    ("slide", +4.0, 0.12, ["0.00  metal  700      0.08 0.4",
                           "0.04  air    420>900  0.38 0.6",
                           "0.05  creak  240>320  0.32 0.3",
                           "0.42  plank  230      0.18 0.8"]),
    # a crank with its pawl, and the basket that comes to rest
    ("rotate", +4.0, 0.15, [f"{.11 * i:.2f}  metal  {880 + 90 * (i % 2)} 0.06 0.5"
                            for i in range(12)] + ["0.00  creak  180>260  1.30 0.4",
                                                   "1.36  plank  190      0.20 0.8"]),
    # the chain runs, the gate sinks, the water comes; and the morning
    ("dooropen", +7.0, 0.30, [f"{.55 + .07 * i:.2f}  metal  {900 + 130 * (i % 3)} 0.06 0.3"
                              for i in range(20)] + [
        "0.50  plank  90       0.50 0.8", "0.60  creak  130>190  1.50 0.5",
        "1.10  wind   500>1500 1.60 0.9", "1.70  air    1400>700 2.20 0.8",
        "3.00  air    800>400  1.50 0.5",
        "3.20  string D4  1.60 0.6", "3.55  string A4  1.60 0.6", "3.90  string D5  1.60 0.6",
        "4.25  string F#5 1.60 0.6", "4.60  string A5  1.60 0.6", "4.95  bell   D6  1.30 0.3"]),
]

if __name__ == "__main__":
    for name, over, room, layers in EFFECTS:
        print(write(MODULE, name, effect(name, over, room, layers), *soft(0)))
