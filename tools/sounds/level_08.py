#!/usr/bin/env python3
"""Sounds of the listening station, into assets/QLM_8/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_8"

EFFECTS = [
    # name, over, room, layers
    ("draw", +4.0, 0.10, ["0.00  metal  760      0.06 0.3",
                          "0.04  creak  260>390  0.30 0.4",
                          "0.04  air    380>760  0.34 0.6",
                          "0.36  plank  180      0.20 1.0"]),
    ("slide", +4.0, 0.15, ["0.00  metal  520      0.10 0.5",
                           "0.06  creak  620>980  0.55 0.5",
                           "0.06  air    300>900  0.55 0.5",
                           "0.62  metal  390      0.25 0.8"]),
    # The valves warm up, and there is nothing to hear but the sky.
    ("power", +6.0, 0.20, ["0.00  metal  430      0.12 0.7",
                           "0.06  tone   60>240   0.90 0.6",
                           "0.40  air    900>3200 0.90 0.6",
                           "0.90  tone   A5       0.18 0.3"]),
    # Somebody speaks through the noise.
    ("voice", +5.0, 0.30, ["0.00  air    2800>900 0.60 0.5",
                           "0.40  tone   210>260  0.16 0.7",
                           "0.58  tone   250>190  0.20 0.7",
                           "0.86  tone   230>290  0.14 0.7",
                           "1.02  tone   280>240  0.12 0.7",
                           "1.18  tone   240>170  0.30 0.7",
                           "0.40  air    700>900  1.00 0.60"]),
]

# The dish turns, and the spring answers.
FOUND = (+7.0, 0.50, ["0.00  creak  110>160  1.30 0.35",
                      "0.00  air    160>260  1.40 0.30",
                      "1.50  glass  D5       1.40 0.5",
                      "1.85  glass  A5       1.40 0.5",
                      "2.20  glass  F#5      1.50 0.5",
                      "2.55  glass  D6       1.70 0.5",
                      "1.50  pad    D3       2.80 0.5",
                      "1.50  pad    A3       2.80 0.4"])

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe)))
    print(write(MODULE, "found", effect("found", *FOUND), *soft(2)))
