#!/usr/bin/env python3
"""Sounds of the spring house, into assets/QLM_20/sounds/."""
import sys
from pathlib import Path

sys.path.insert(0, str(Path(__file__).parent.parent))
from make_sounds import effect, soft, write  # noqa: E402

MODULE = "QLM_20"

# The song on the card: eight notes, as high as they stand in the box.
HEIGHTS = ["D5", "E5", "F#5", "G5", "A5", "B5", "C#6", "D6"]
SONG = [HEIGHTS[height - 1] for height in (3, 5, 8, 6, 7, 4, 2, 5)]

COMPLETE = [f"{at:.2f}  glass  {note}  1.10 {loud}"
            for at, note, loud in zip((0, .14, .28), SONG, (.7, .7, .9))] + [
    "0.28  string D5  1.40 0.6", "0.28  bell   D5  2.20 0.25"]


def spring_song():
    """What is heard while the spring wakes: its pipes one by one, the water, the morning."""
    layers = ["0.00  air    500>900  1.30 0.10"]
    for i, note in enumerate(SONG):
        at = 1.53 + .267 * i  # as they light up
        layers += [f"{at:.2f}  tone   {note}  1.20 0.30", f"{at:.2f}  glass  {note}  1.60 0.55"]
    layers += ["2.40  air    500>2600 3.60 0.45"]
    layers += [f"3.80  {instrument} {note} 4.60 {loud}" for instrument, note, loud in (
        ("pad", "D4", .5), ("pad", "A4", .45), ("pad", "F#4", .45), ("bass", "D2", .7))]
    for i, note in enumerate(SONG):  # the moor answers
        at = 6.30 + .50 * i
        layers += [f"{at:.2f}  string {note}  1.90 0.75", f"{at:.2f}  bell   {note}  2.60 0.16"]
    layers += [f"{at}  pad  {note} 4.00 0.40" for at, chord in (
        ("6.30", ("D4", "F#4", "A4")), ("8.30", ("G4", "B4", "D4")), ("10.40", ("D4", "F#4", "A4")))
               for note in chord]
    layers += ["6.30  bass G2 2.40 0.6", "8.30  bass E2 2.40 0.5", "10.40 bass D2 4.00 0.6"]
    layers += ["12.00 string F#5 1.60 0.5", "12.50 string A5 1.60 0.5", "13.10 string D6 2.60 0.6"]
    return effect("springsong", +8.0, 0.35, layers)


if __name__ == "__main__":
    print(write(MODULE, "objcomplete", effect("objcomplete", +6.0, 0.40, COMPLETE)))
    print(write(MODULE, "springsong", spring_song(), *soft(0)))
