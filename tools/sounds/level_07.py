#!/usr/bin/env python3
"""Sounds of the glass house, into assets/QLM_7/sounds/."""
import random
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_7"


def drops(seconds, count):
    """Rain on big leaves: each drop has a pitch of its own."""
    rng = random.Random("drops")
    return [f"{rng.uniform(.25, seconds):.2f} wood {rng.uniform(700, 2300):.0f} 0.06 "
            f"{rng.uniform(.1, .4):.2f}" for _ in range(count)]


EFFECTS = [
    # name, over, room, layers
    ("doorsound", +5.0, 0.25, ["0.00  metal  980      0.12 0.4",
                               "0.08  creak  420>640  0.70 0.5",
                               "0.10  air    240>420  0.80 0.5",
                               "0.84  glass  A5       0.40 0.2",
                               "0.84  plank  170      0.26 0.8"]),
    ("slide", +4.0, 0.12, ["0.00  wood   380      0.10 0.5",
                           "0.06  creak  300>520  0.80 0.5",
                           "0.08  air    300>700  0.80 0.5",
                           "0.90  plank  210      0.24 1.0"]),
    ("pull", +5.0, 0.15, ["0.00  creak  520>380  0.18 0.5",
                          "0.20  bell   E5       0.60 0.5",
                          "0.26  tone   180>420  0.16 0.5",
                          "0.42  tone   240>620  0.14 0.4",
                          "0.55  tone   320>820  0.12 0.3"]),
    ("yawn", +4.0, 0.15, ["0.00  tone   170>330  0.42 0.7",
                          "0.36  tone   330>140  0.50 0.6",
                          "0.00  tone   510>990  0.42 0.3",
                          "0.36  tone   990>420  0.50 0.3",
                          "0.02  air    300>800  0.70 0.4"]),
    ("chomp", +5.0, 0.10, ["0.00  metal  1300     0.08 0.4",
                           "0.26  cloth  210      0.12 0.9",
                           "0.27  plank  240      0.16 1.0",
                           "0.46  tone   220>160  0.14 0.4"]),
    ("objcomplete", +6.0, 0.40, ["0.00  wood   D5       0.40 0.8",
                                 "0.12  wood   F#5      0.40 0.8",
                                 "0.24  wood   A5       0.40 0.8",
                                 "0.36  wood   D6       0.60 0.8",
                                 "0.36  glass  D6       1.40 0.5",
                                 "0.36  string D4       1.40 0.5"]),
]

# The machine coughs, then it rains for as long as the bud needs.
RAIN = (+6.0, 0.20, ["0.00  tone   90>150     0.24 0.6",
                     "0.20  air    1500>2600  2.00 0.7",
                     "1.00  air    2600>1800  3.40 0.8", *drops(4.2, 80)])

# A seed wakes and finds out where the spring is.
SEED = (+6.0, 0.45, ["0.00  glass  A5       0.90 0.4",
                     "0.25  glass  D6       0.90 0.4",
                     "0.50  glass  F#6      1.10 0.4",
                     "2.10  tone   520>880  0.20 0.2",
                     "2.40  glass  A6       1.50 0.3",
                     "0.20  pad    D4       3.40 0.6",
                     "0.20  pad    F#4      3.40 0.5",
                     "2.40  pad    A4       1.60 0.5"])

if __name__ == "__main__":
    for name, *recipe in [*EFFECTS, ("rain", *RAIN), ("seed", *SEED)]:
        print(write(MODULE, name, effect(name, *recipe), *soft(1)))
