#!/usr/bin/env python3
"""How loud the game's sounds are in play, by EBU R128.

    tools/loudness.py               a table of all of them
    tools/loudness.py QLM_7 kit     only these modules

Music is measured as a whole, an effect at its loudest moment; LU is how far an effect is over the
music, `small` what a small speaker without bass takes away. Needs `ffmpeg`.
"""
import math
import re
import subprocess
import sys
from concurrent.futures import ThreadPoolExecutor
from pathlib import Path

# The game's volumes: a level plays its effects at EFFECT (level_framework/level.cpp); the others belong to
# it or to the shell.
VOLUMES = {"soundBg": 0.4, "Mainsound": 0.5, "clap": 1, "coin": 1}
EFFECT = 0.8
MUSIC = -24.0  # LUFS of all music, heard at its volume

ASSETS = Path(__file__).parent.parent / "assets"


def measure(sound, through=""):
    """A sound file's bytes: LUFS as a whole, LUFS at the loudest moment, peak in dB."""
    report = subprocess.run(
        ["ffmpeg", "-nostats", "-hide_banner", "-i", "-", "-af",
         through + "apad=pad_dur=0.5,ebur128=dualmono=true:peak=true", "-f", "null", "-"],
        input=sound, capture_output=True, check=True).stderr.decode()
    whole, peak = (float(re.findall(name + r":\s+(\S+) (?:LUFS|dBFS)", report)[-1])
                   for name in ("I", "Peak"))
    return whole, max(map(float, re.findall(r" M:\s*(-?[\d.]+)", report))), peak


def turned_down(name):
    """What the game's volume does to a sound, in dB."""
    return 20 * math.log10(VOLUMES.get(name, EFFECT))


def over_music(name, sound):
    """How many LU an effect is heard over the music."""
    return measure(sound)[1] + turned_down(name) - MUSIC


def row(file):
    whole, moment, peak = measure(file.read_bytes())
    is_music = file.stem in ("soundBg", "Mainsound")
    heard = (whole if is_music else moment) + turned_down(file.stem)
    small = moment - measure(file.read_bytes(), "highpass=f=300,highpass=f=300,")[1]
    return (f"{file.parts[-3]:7} {file.stem:14} {heard:6.1f} "
            f"{'music' if is_music else f'{heard - MUSIC:+5.1f}'} {peak:6.1f} {small:6.1f}")


def main():
    modules = sys.argv[1:] or sorted(p.name for p in ASSETS.iterdir())
    files = [f for module in modules for f in sorted((ASSETS / module).glob("sounds/*.ogg"))]
    print("module  sound            LUFS    LU   peak  small")
    with ThreadPoolExecutor() as pool:
        print(*pool.map(row, files), sep="\n")


if __name__ == "__main__":
    main()
