#!/usr/bin/env python3
"""Makes the shared sounds and those of levels 1, 9 and 12 from the recipes below. Those of the other
levels have their recipes in sounds/; make_music.py makes the music.

    tools/make_sounds.py               all of these, into assets/<module>/sounds/
    tools/make_sounds.py coin scroll   only these

Needs `oggenc` (vorbis-tools) and `ffmpeg`. The same recipe always gives the same sound.
"""
import io
import math
import random
import subprocess
import sys
import wave
from array import array
from multiprocessing import Pool
from pathlib import Path

from loudness import over_music

# --- Effects ------------------------------------------------------------------------------------
# A layer reads: start in seconds, instrument, pitch (note, Hz or glide a>b), seconds, loudness.
# Struck instruments (MATERIALS) ring out over their seconds; the others are listed in INSTRUMENTS.
# `over` is how many LU the sound is heard over the music: 3 what is heard all the time, 4 to 6 what
# moves, 6 to 8 the great moments. `room` is how much echo it gets.

EFFECTS = [
    # name, module, over, room, layers

    # buttons, hints and the bag
    ("clicknew1", "kit", +3.5, 0.05, ["0.000 wood   A5       0.09 1.0",
                                      "0.012 wood   E6       0.06 0.4"]),
    ("numcick", "kit", +3.5, 0.05, ["0.000 metal  1500     0.05 0.6",
                                    "0.000 wood   620      0.06 0.8",
                                    "0.035 wood   940      0.05 0.5"]),
    ("hintsnd", "kit", +4.0, 0.35, ["0.00  glass  A5       0.70 0.6",
                                    "0.10  glass  D6       0.90 0.5",
                                    "0.00  air    900>2600 0.35 0.1"]),
    ("collect", "kit", +5.0, 0.25, ["0.00  string D5       0.50 0.8",
                                    "0.07  string A5       0.55 0.8",
                                    "0.14  string D6       0.80 0.8",
                                    "0.14  glass  D7       0.60 0.15"]),
    ("objmove", "kit", +3.5, 0.10, ["0.00  air    500>1500 0.30 1.0",
                                    "0.26  cloth  260      0.16 0.9"]),
    ("Objective_snd", "kit", +6.0, 0.40, ["0.00  string D4       1.20 0.8",
                                          "0.16  string A4       1.20 0.7",
                                          "0.32  string D5       1.40 0.7",
                                          "0.32  bell   D5       2.20 0.3"]),
    ("objcom", "kit", +6.0, 0.40, ["0.00  string A4       1.00 0.7",
                                   "0.13  string D5       1.00 0.7",
                                   "0.26  string F#5      1.20 0.7",
                                   "0.39  string A5       1.60 0.7",
                                   "0.39  bell   D5       2.40 0.3"]),

    # rewards
    ("coin", "kit", +5.0, 0.15, ["0.00  coin   A5       0.40 0.7",
                                 "0.08  coin   D6       0.60 0.8",
                                 "0.19  coin   G6       0.50 0.35",
                                 "0.27  coin   A6       0.60 0.3"]),
    ("clap", "kit", +7.0, 0.25, ["0.00  hands  1150     3.40 1.0",
                                 "0.00  string D4       1.60 0.8",
                                 "0.12  string A4       1.60 0.8",
                                 "0.24  string D5       1.60 0.8",
                                 "0.36  string F#5      2.20 0.8",
                                 "0.48  string A5       2.20 0.7",
                                 "0.48  glass  D6       1.80 0.3"]),

    # things that open, turn and fall into place
    ("box", "kit", +4.0, 0.12, ["0.00  wood   330      0.12 0.6",
                                "0.05  creak  420>560  0.24 0.4",
                                "0.30  plank  210      0.22 1.0"]),
    ("boxopen", "kit", +5.0, 0.18, ["0.00  metal  1250     0.12 0.5",
                                    "0.06  metal  940      0.16 0.5",
                                    "0.14  creak  380>620  0.40 0.4",
                                    "0.52  plank  180      0.28 1.0"]),
    ("boxhit", "kit", +4.0, 0.08, ["0.00  cloth  190      0.12 0.8",
                                   "0.01  plank  260      0.16 0.9",
                                   "0.06  metal  1100     0.10 0.3"]),
    ("cupboard", "kit", +5.0, 0.18, ["0.00  metal  1500     0.07 0.4",
                                     "0.09  metal  1150     0.12 0.5",
                                     "0.22  creak  300>460  0.62 0.6",
                                     "0.80  plank  150      0.30 0.8"]),
    ("door", "kit", +6.0, 0.35, ["0.00  metal  620      0.22 0.5",
                                 "0.12  plank  120      0.30 0.9",
                                 "0.28  creak  210>330  1.05 0.5",
                                 "0.28  creak  440>690  1.05 0.5",
                                 "0.30  air    160>260  1.10 0.4",
                                 "1.32  plank  85       0.50 1.0"]),
    ("lever", "kit", +5.0, 0.12, ["0.00  metal  760      0.08 0.4",
                                  "0.06  metal  820      0.08 0.4",
                                  "0.12  metal  880      0.08 0.4",
                                  "0.21  plank  190      0.22 1.0",
                                  "0.21  metal  430      0.30 0.4"]),
    ("screw", "kit", +4.0, 0.08, ["0.00  creak  900>1250 0.22 0.7",
                                  "0.26  creak  950>1350 0.20 0.6",
                                  "0.47  metal  1400     0.10 0.25"]),
    ("scan", "kit", +4.0, 0.15, ["0.00  tone   520>1040 0.34 0.7",
                                 "0.40  tone   A5       0.10 0.8",
                                 "0.52  tone   E6       0.22 0.8"]),
    ("puz2", "kit", +3.5, 0.08, ["0.00  cloth  320      0.07 0.7",
                                 "0.03  wood   520      0.10 0.9",
                                 "0.08  metal  1650     0.12 0.3"]),

    # one level's own
    ("scroll", "QLM_1", +3.5, 0.08, ["0.00  paper  1500     0.62 1.0",
                                     "0.00  air    700>1700 0.60 0.5"]),
    ("wood", "QLM_1", +5.0, 0.18, ["0.00  creak  340>260  0.18 0.4",
                                   "0.16  plank  240      0.20 1.0",
                                   "0.29  plank  175      0.26 0.8",
                                   "0.38  plank  205      0.20 0.4"]),
    ("book", "QLM_9", +3.5, 0.08, ["0.00  cloth  230      0.12 0.6",
                                   "0.06  air    700>2100 0.30 0.6",
                                   "0.08  paper  1900     0.28 0.6",
                                   "0.36  cloth  300      0.12 0.7"]),
    ("woodbox", "QLM_12", +5.0, 0.18, ["0.00  wood   410      0.08 0.6",
                                       "0.09  wood   350      0.08 0.6",
                                       "0.18  wood   300      0.10 0.7",
                                       "0.26  creak  330>500  0.34 0.5",
                                       "0.60  plank  170      0.28 1.0"]),
    ("mailbox", "QLM_12", +4.0, 0.15, ["0.00  metal  540      0.12 0.5",
                                       "0.06  creak  720>1020 0.30 0.5",
                                       "0.38  metal  330      0.40 0.8",
                                       "0.46  metal  350      0.30 0.3"]),
]

# --- Instruments --------------------------------------------------------------------------------
# What is struck or plucked is a handful of partials: (multiple of the pitch, loudness, ring).

MATERIALS = {
    "wood": [(1, 1, 1), (2.57, .45, .5), (4.6, .22, .3), (7.1, .08, .2)],
    "metal": [(1, .8, 1), (1.52, .5, .9), (2.34, .4, .7), (3.17, .2, .5), (4.4, .1, .4)],
    "glass": [(1, 1, 1), (2.76, .18, .5), (5.4, .05, .25)],
    "coin": [(1, .8, 1), (1.003, .3, .9), (2.41, .35, .6), (3.9, .12, .4)],
    "bell": [(.5, .35, 1), (1, 1, .8), (1.19, .45, .7), (1.5, .2, .6), (2, .45, .5),
             (2.74, .2, .35), (4.1, .06, .2)],
    "plank": [(1, .7, 1), (2.57, 1, .8), (4.6, .6, .5), (7.1, .15, .3)],  # wood with a loud knock
    "string": [(k * (1 + .0002 * k * k), math.sin(k * 1.1) / k ** 1.4, k ** -.7)
               for k in range(1, 10)],
    "bass": [(1, 1, 1), (2, .5, .7), (3, .2, .45), (4, .08, .3)],
}

RATE = 32000
LEAD = 0.01  # seconds before the first attack: the encoder blurs one that starts a file
SEMITONES = {"C": -9, "D": -7, "E": -5, "F": -4, "G": -2, "A": 0, "B": 2}


def hertz(pitch):
    """'A4', 'Bb3' or '440' to Hz."""
    if pitch[0] not in SEMITONES:
        return float(pitch)
    steps = SEMITONES[pitch[0]] + pitch.count("#") - pitch.count("b") + 12 * (int(pitch[-1]) - 4)
    return 440 * 2 ** (steps / 12)


def swell(count, attack, release):
    """Rises over `attack` and falls over `release` samples, both rounded."""
    attack, release = max(1, min(attack, count // 2)), max(1, min(release, count // 2))
    rise = [.5 - .5 * math.cos(math.pi * i / attack) for i in range(attack)]
    fall = [.5 + .5 * math.cos(math.pi * i / release) for i in range(release)]
    return rise + [1.0] * (count - attack - release) + fall


def struck(partials, start, seconds):
    """Decaying partials, each a two-line resonator: far cheaper than calling sin()."""
    count = int(seconds * RATE)
    out = [0.0] * count
    for multiple, loudness, ring in partials:
        turn = 2 * math.pi * start * multiple / RATE
        if turn > 2.6:
            continue
        length = int(count * ring)
        decay = 10 ** (-3 / length)  # down by 60 dB when it ends
        a, b = 2 * decay * math.cos(turn), decay * decay
        last, now = 0.0, loudness * math.sin(turn)
        for i in range(length):
            out[i] += last
            last, now = now, a * now - b * last
    soft = swell(count, RATE // 500, RATE // 50)
    return [x * s for x, s in zip(out, soft)]


def noise_band(start, end, seconds, rng, narrow):
    """Noise around a gliding pitch (a state variable filter)."""
    count = int(seconds * RATE)
    low = band = 0.0
    out = []
    for i in range(count):
        if i % 64 == 0:
            centre = start * (end / start) ** (i / count)
            f = 2 * math.sin(math.pi * centre / RATE)
        low += f * band
        band += f * (rng.random() - .5 - low - narrow * band)
        out.append(band)
    return out


def air(start, end, seconds, rng):
    band = noise_band(start, end, seconds, rng, .8)
    return [2 * x * s for x, s in zip(band, swell(len(band), len(band) // 3, len(band)))]


def wind(start, end, seconds, rng):
    """One slow gust, dulled by distance."""
    band = noise_band(start, start * 1.3, seconds, rng, .35)
    dull, out = 0.0, []
    for x, s in zip(band, swell(len(band), len(band), len(band))):
        dull += .1 * (x - dull)
        out.append(1.3 * dull * s)
    return out


def cloth(start, end, seconds, rng):
    """A dull, soft thud."""
    band = noise_band(start * 1.6, start, seconds, rng, .6)
    fall = 10 ** (-2.5 / len(band))
    return [3 * x * s * fall ** i
            for i, (x, s) in enumerate(zip(band, swell(len(band), RATE // 250, RATE // 50)))]


def tone(start, end, seconds, rng):
    """A round electronic note."""
    count = int(seconds * RATE)
    phase, out = 0.0, []
    for i, s in enumerate(swell(count, RATE // 100, count * 2 // 3)):
        phase += 2 * math.pi * start * (end / start) ** (i / count) / RATE
        out.append(s * (math.sin(phase) + .15 * math.sin(2 * phase)))
    return out


def pad(start, end, seconds, rng):
    """Three slightly detuned voices that open and close like a slow breath."""
    size = 4096
    cycle = [sum(math.sin(2 * math.pi * k * i / size) / k ** 1.9 for k in range(1, 7))
             for i in range(size)]
    count = int(seconds * RATE)
    out = [0.0] * count
    for detune in (.9975, 1, 1.003):
        step, offset = start * detune * size / RATE, rng.random() * size
        out = [x + cycle[int(offset + i * step) % size] for i, x in enumerate(out)]
    return [x * s / 3 for x, s in zip(out, swell(count, count // 3, count // 2))]


def scatter(seconds, grain, moments):
    """Many short sounds laid over each other; `moments` gives (second, loudness)."""
    out = [0.0] * int(seconds * RATE)
    for second, loudness in moments:
        lay(out, grain(), int(second * RATE), loudness)
    return out


def creak(start, end, seconds, rng):
    """A hinge sticks and slips: small knocks, quickest in the middle."""
    moments, at = [], 0.0
    while at < seconds - .05:
        middle = math.sin(math.pi * at / seconds)
        moments.append((at, (.25 + middle) * rng.uniform(.6, 1)))
        at += rng.uniform(.8, 1.2) / (35 + 60 * middle)
    pitches = iter([start * (end / start) ** (at / seconds) for at, _ in moments])
    wood = [(1, .7, 1), (2.1, .4, .7), (3.3, .2, .5)]
    return scatter(seconds, lambda: struck(wood, next(pitches), .045), moments)


def paper(start, end, seconds, rng):
    """A dry rustle of tiny crackles."""
    def crackle():
        return cloth(start * rng.uniform(.6, 1.7), 0, rng.uniform(.008, .03), rng)
    moments = [(at, math.sin(math.pi * at / seconds) * rng.random() ** 2)
               for at in (rng.uniform(0, seconds - .03) for _ in range(int(130 * seconds)))]
    return scatter(seconds, crackle, moments)


def hands(start, end, seconds, rng):
    """A small, friendly audience: everyone claps at a pace of their own."""
    moments = []
    for _ in range(16):
        pace, loudness = rng.uniform(.19, .27), rng.uniform(.3, 1)
        at = rng.uniform(0, .3)
        stop = seconds * rng.uniform(.7, .97)
        while at < stop:
            moments.append((at, loudness * min(1, (seconds - at) / seconds * 1.6)))
            at += pace * rng.uniform(.93, 1.07)
    return scatter(seconds, lambda: cloth(start * rng.uniform(.6, 1.4), 0, .05, rng), moments)


INSTRUMENTS = dict(air=air, wind=wind, cloth=cloth, tone=tone, pad=pad, creak=creak, paper=paper,
                   hands=hands)


def play(instrument, pitch, seconds, rng):
    start, _, end = pitch.partition(">")
    start, end = hertz(start), hertz(end or start)
    if instrument in MATERIALS:
        return struck(MATERIALS[instrument], start, seconds)
    return INSTRUMENTS[instrument](start, end, seconds, rng)


# --- Mixing -------------------------------------------------------------------------------------

def lay(track, sound, at, loudness):
    """Adds a sound to a track; what would pass the track's end is dropped."""
    end = min(len(track), at + len(sound))
    track[at:end] = [t + loudness * s for t, s in zip(track[at:end], sound)]


def echoes(dry, delay, feedback):
    """One comb: the signal comes back every `delay` samples, a little duller each time."""
    out = [0.0] * (delay + 1)
    for at in range(0, len(dry), delay):
        back = out[-delay - 1:]
        out += [d + feedback * .5 * (a + b)
                for d, a, b in zip(dry[at:at + delay], back, back[1:])]
    return out[delay + 1:]


def diffused(signal, delay):
    """One all-pass: smears single echoes into a haze."""
    held, out = [0.0] * delay, []
    for at in range(0, len(signal), delay):
        fed = [s + .6 * h for s, h in zip(signal[at:at + delay], held)]
        out += [h - .6 * f for f, h in zip(fed, held)]
        held = fed
    return out


CHAMBER = (347, 409, 479, 557, 641, 733)


def in_room(dry, amount):
    wet = [0.0] * len(dry)
    for delay in CHAMBER:
        wet = [w + e for w, e in zip(wet, echoes(dry, delay, .90))]
    for delay in (401, 211, 83):
        wet = diffused(wet, delay)
    return [d + amount * .2 * w for d, w in zip(dry, wet)]


def without_rumble(signal):
    """Takes away what lies below hearing and only costs headroom."""
    slow, out = 0.0, []
    for x in signal:
        slow += .004 * (x - slow)
        out.append(x - slow)
    return out


def effect(name, over, room, layers):
    rng = random.Random(name)
    parsed = [layer.split() for layer in layers]
    length = max(float(at) + float(seconds) for at, _, _, seconds, _ in parsed)
    track = [0.0] * int((LEAD + length + 2.5 * room) * RATE)
    for at, instrument, pitch, seconds, loudness in parsed:
        sound = play(instrument, pitch, float(seconds), rng)
        lay(track, sound, int((LEAD + float(at)) * RATE), float(loudness))
    track = in_room(without_rumble(track), room)
    fade = swell(len(track), 1, RATE * 2 // 5 if room > .2 else RATE // 20)
    scale = .5 / max(map(abs, track))
    track = [x * scale * f for x, f in zip(track, fade)]
    finished = track
    for _ in range(3):  # rounded peaks take a little loudness away
        scale = 10 ** ((over - over_music(name, wav(finished))) / 20)
        track = [x * scale for x in track]
        finished = [rounded(x) for x in track]
    return finished


def rounded(x, knee=.6, top=.9):
    """Keeps short, hard attacks under `top`."""
    if abs(x) <= knee:
        return x
    return math.copysign(knee + (top - knee) * math.tanh((abs(x) - knee) / (top - knee)), x)


def soft(quality):
    """Encoder options for `write`: half the rate is enough for soft sounds."""
    return "--resample", "16000", "-q", str(quality)


def wav(samples):
    pcm = array("h", (round(x * 32767) for x in samples))
    if sys.byteorder == "big":
        pcm.byteswap()
    sound = io.BytesIO()
    with wave.open(sound, "wb") as out:
        out.setparams((1, 2, RATE, 0, "NONE", ""))
        out.writeframes(pcm.tobytes())
    return sound.getvalue()


def encode(module, name, sound, *options):
    """Writes a WAV file's bytes as a module's sound and tells its size. `options` go to the encoder."""
    path = Path(__file__).parent.parent / "assets" / module / "sounds" / f"{name}.ogg"
    path.parent.mkdir(parents=True, exist_ok=True)
    subprocess.run(["oggenc", "-Q", "-q", "3", "--serial", "1", *options, "-o", path, "-"],
                   input=sound, check=True)
    return f"{path.stat().st_size // 1024 + 1} KB"


def write(module, name, samples, *options):
    loudest = max(map(abs, samples))
    if loudest > .95:
        sys.exit(f"{name} would clip (peak {loudest:.2f}): make it quieter")
    size = encode(module, name, wav(samples), *options)
    return f"{module}/{name}: {len(samples) / RATE:.1f} s, {size}"


def make(recipe):
    name, module, over, room, layers = recipe
    return write(module, name, effect(name, over, room, layers))


def main():
    recipes = {r[0]: r for r in EFFECTS}
    wanted = sys.argv[1:] or list(recipes)
    unknown = [name for name in wanted if name not in recipes]
    if unknown:
        sys.exit("no recipe for " + ", ".join(unknown))
    with Pool() as pool:
        for line in pool.imap(make, [recipes[name] for name in wanted], chunksize=1):
            print(line)


if __name__ == "__main__":
    main()
