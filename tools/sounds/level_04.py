#!/usr/bin/env python3
"""Sounds and music of the map maker's attic, into assets/QLM_4/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, music, soft, write  # noqa: E402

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
        for i, note in enumerate("D5 F#5 A5 G5 F#5 A5 B5 A5 D6 C#6 E6".split())] + [
        "5.40  string D5  1.50 0.7", "5.55  string F#5 1.40 0.6", "5.70  string A5 1.30 0.6",
        "5.90  bell   D6  1.20 0.3"]),
]

# A drowsy afternoon: a slow waltz for harp, with dust in the sunbeam.
MUSIC = dict(name="soundBg", bar=3.0, rms=0.11, room=0.40, columns=[
    ("pad", 4.6, 0.16), ("bass", 3.0, 0.24), ("string", 2.6, 0.36), ("glass", 2.4, 0.07)], rows=[
    ("A3+D4+F#4", "D2",  ". A4 F#4",  "."),
    ("A3+C#4+E4", "C#2", ". A4 E4",   "E6 . ."),
    ("B3+D4+F#4", "B1",  ". B4 D5",   "."),
    ("A3+D4+F#4", "A1",  ". . C#5",   ". . F#6"),
    ("G3+B3+D4",  "G2",  "B4 . D5",   "."),
    ("A3+D4+F#4", "F#2", ". A4 .",    ". D6 ."),
    ("G3+B3+E4",  "E2",  ". G4 B4",   "."),
    ("A3+C#4+G4", "A1",  "E5 . .",    "."),
    ("A3+D4+F#4", "D2",  ". F#5 E5",  ". . A6"),
    ("B3+D4+F#4", "B1",  "D5 . .",    "."),
    ("G3+B3+E4",  "E2",  ". B4 E5",   "G6 . ."),
    ("A3+D4+E4",  "A1",  "C#5 . A4",  "."),
])


if __name__ == "__main__":
    for name, over, room, layers in EFFECTS:
        print(write(MODULE, name, effect(name, over, room, layers), *soft(0)))
    print(write(MODULE, MUSIC["name"], music(**MUSIC), *soft(0)))
