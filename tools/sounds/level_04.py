#!/usr/bin/env python3
"""Sounds of the map maker's attic, into assets/QLM_4/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_4"

# name, over, room, layers; as in make_sounds.py
EFFECTS = [
    ("blind", +4.0, 0.10, ["0.00  cloth  420      0.10 0.6",
                           "0.05  air    500>1900 0.45 0.7",
                           "0.05  paper  1300     0.45 0.6",
                           "0.52  plank  260      0.16 0.8"]),
    ("book", +3.5, 0.08, ["0.00  cloth  210      0.12 0.6",
                          "0.07  paper  1700     0.34 0.8",
                          "0.38  cloth  280      0.12 0.7"]),
    # Quill wakes: two surprised notes and a small rattle of his cap
    ("quill", +5.0, 0.15, ["0.00  metal  1300     0.06 0.4",
                           "0.07  metal  1500     0.06 0.4",
                           "0.16  tone   620>940  0.14 0.5",
                           "0.34  tone   880>1320 0.18 0.6"]),
    # ... and draws, until the whole way shines
    ("drawing", +6.0, 0.30, [f"{.45 + .43 * i:.2f}  paper  {1900 + 150 * (i % 3)} 0.22 0.35"
                             for i in range(11)] + [
        f"{.45 + .43 * i:.2f}  string {note}  0.90 0.5"
        for i, note in enumerate("D5 F5 A5 G5 F5 A5 C6 A5 D6 C6 F6".split())] + [
        "5.40  string C5  1.50 0.7", "5.55  string F5  1.40 0.6", "5.70  string A5 1.30 0.6",
        "5.90  bell   F6  1.20 0.3"]),
]

if __name__ == "__main__":
    for name, over, room, layers in EFFECTS:
        print(write(MODULE, name, effect(name, over, room, layers), *soft(0)))
