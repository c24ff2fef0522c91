#!/usr/bin/env python3
"""Sounds of the ferry landing, into assets/QLM_15/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_15"

EFFECTS = [
    # name, over, room, layers
    ("tarpaulin", +4.0, 0.08, ["0.00  cloth  220      0.16 0.8",
                               "0.04  air    420>1700 0.50 0.9",
                               "0.20  cloth  300      0.14 0.7",
                               "0.36  cloth  380      0.12 0.5"]),
    ("winch", +5.0, 0.12, ["0.00  metal  820      0.08 0.4",
                           "0.12  metal  860      0.08 0.4",
                           "0.24  metal  900      0.08 0.4",
                           "0.36  metal  940      0.08 0.4",
                           "0.48  metal  980      0.08 0.4",
                           "0.10  creak  300>520  0.70 0.4",
                           "0.84  cloth  420      0.16 0.9",
                           "0.98  cloth  360      0.14 0.6"]),
    ("objective", +6.0, 0.35, ["0.00  string G4       1.00 0.7",
                               "0.13  string C5       1.00 0.7",
                               "0.26  string E5       1.20 0.7",
                               "0.39  string G5       1.50 0.6",
                               "0.39  bell   C5       2.00 0.3"]),
    # Down, hold fast, up, over the edge, splash: and the ferry says thank you.
    ("crane", +7.0, 0.30, ["0.40  creak  150>210  1.10 0.5",
                           "1.45  metal  420      0.30 0.7",
                           "1.50  metal  460      0.30 0.5",
                           "1.80  creak  190>330  1.20 0.5",
                           "1.80  creak  450>780  1.20 0.4",
                           "3.10  creak  260>200  1.30 0.4",
                           "4.50  creak  230>150  1.00 0.4",
                           "5.45  air    400>1500 0.80 1.0",
                           "5.50  cloth  140      0.40 0.9",
                           "6.40  tone   D3       0.70 0.4",
                           "6.40  tone   G3       0.70 0.4",
                           "6.40  tone   A4       0.70 0.35",
                           "6.40  tone   D5       0.70 0.25"]),
]

if __name__ == "__main__":
    for name, *recipe in EFFECTS:
        print(write(MODULE, name, effect(name, *recipe), *soft(0)))
