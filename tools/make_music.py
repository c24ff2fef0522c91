#!/usr/bin/python3
"""Makes all music of the game from the scores in tools/music/.

    tools/make_music.py                     all pieces, into assets/<module>/sounds/
    tools/make_music.py level_07 menu       only these
    tools/make_music.py --chords level_07   writes down what harmony the score comes to

Needs Debian's packages python3-numpy and vorbis-tools. The same score always gives the same music.

# A score
is a Python file whose PIECE says how it sounds and in which order its parts are played:

    A = dict(
        chords="Dm7      | Gm9     | A7sus A7      | Dm",
        pad   ="*",
        bass  ="0 . . . .  5 . . | 0",
        harp  ="1 2 3 4 3 2",
        flute ="A4 - D5 F5 | E5 - - . | . . D5 C#5 | D5 - . .")
    B = dict(chords="Bb | F/A | Gm | C", pad="*", harp="4 . 2 . 3 . 1 .")

    PIECE = dict(file="QLM_7/soundBg", bar=3.6, volume=0.4, room=0.35, register="D4",
                 band=dict(pad=(-6, 0), bass=(-7, 0), harp=(-2, -.4), flute=(0, .3)),
                 form=[A, B, A | dict(flute=""), B, A])

**A part** gives each voice its bars, with | between them. The notes of a bar share it evenly. A voice
with fewer bars than the chords begins again, so an accompaniment is written once; % is the bar before
once more. `A | dict(...)` is A with other voices: that is how it returns varied.

**Notes**: `F#4`, `D4+A4` together, `.` a rest, `-` lets the last note last. Blown and bowed instruments
sound as long as written; struck and plucked ones ring out. Noises (wind, rain...) take a pitch in Hz.

**Chords** are laid out in three or four tones around `register`, each moving as little as it can from the
chord before. Other voices call the tones: 1 is the lowest, 5 the lowest of four an octave higher, `*` is
all of them and 0 the bass, an octave or two below.  Kinds: those in CHORDS, with a bass of its own after /.

**The band** says how loud each voice is heard (LU, beside the others) and how far to the right it sits (-1
to 1). A voice is named after its instrument (instruments.py); a second one is harp2.

`bar` is in seconds, `room` how much it echoes. `volume` is the game's when it plays the piece; all pieces
are heard equally loud (loudness.py).

The piece is a ring: what still sounds at its end sounds on under its beginning, echoes too.
"""
import importlib
import re
import sys
import wave
from functools import lru_cache
from io import BytesIO
from itertools import pairwise, product
from multiprocessing import Pool
from pathlib import Path

import numpy as np

from instruments import INSTRUMENTS, RATE, noise, seconds
from loudness import MUSIC
from make_sounds import encode, hertz

FOLDER = Path(__file__).parent / "music"

# --- Harmony ------------------------------------------------------------------------------------

CHORDS = {
    "": (0, 4, 7), "m": (0, 3, 7), "dim": (0, 3, 6), "aug": (0, 4, 8), "5": (0, 7, 12),
    "sus2": (0, 2, 7), "sus": (0, 5, 7), "add9": (0, 2, 4, 7), "madd9": (0, 2, 3, 7),
    "6": (0, 4, 7, 9), "m6": (0, 3, 7, 9), "69": (2, 4, 7, 9),
    "7": (0, 4, 7, 10), "maj7": (0, 4, 7, 11), "m7": (0, 3, 7, 10), "m7b5": (0, 3, 6, 10), "dim7": (0, 3, 6, 9),
    "7sus": (0, 5, 7, 10), "9": (2, 4, 7, 10), "maj9": (2, 4, 7, 11), "m9": (2, 3, 7, 10), "m11": (3, 5, 7, 10),
    "maj7#11": (4, 6, 7, 11), "9sus": (2, 5, 7, 10), "7b9": (1, 4, 7, 10),
}
NAMES = "C C# D Eb E F F# G Ab A Bb B".split()


def note(name):
    """'A4' as a number of semitones."""
    return round(12 * np.log2(hertz(name) / 440)) + 69


def layout(symbol, before, register):
    """A chord's bass and its tones: near the register, and each near a tone of the chord before."""
    root, kind, below = re.fullmatch(r"([A-G][#b]?)([^/]*)(?:/(.+))?", symbol).groups()
    start = note(root + "4")
    classes = sorted({(start + step) % 12 for step in CHORDS[kind]})
    around = range(register - 8, register + 9)
    choices = [c for c in product(*[[n for n in around if n % 12 == tone] for tone in classes])
               if max(c) - min(c) < 13]

    def effort(choice):
        tones = sorted(choice)
        moves = sum(min(abs(tone - old) for old in before) for tone in tones) if before else 0
        moves += sum(min(abs(tone - old) for tone in tones) for old in before)
        clusters = sum(high - low == 1 for low, high in zip(tones, tones[1:]))
        return moves + .35 * abs(np.mean(tones) - register) + 2 * clusters, tones

    deep = note((below or root) + "2")
    return deep if deep < 47 else deep - 12, sorted(min(choices, key=effort))


def harmony(parts, register):
    """For each part its bars of chords: where in the bar each begins, its bass and its tones."""
    before, laid = (), []
    for part in parts:
        laid.append([])
        for bar in bars(part["chords"], None):
            row = []
            for place, symbol in enumerate(bar):
                if symbol != "-":
                    low, before = layout(symbol, before, register)
                    row.append((place / len(bar), symbol, low, before))
            laid[-1].append(row)
    return laid


# --- Playing ------------------------------------------------------------------------------------

def bars(text, count):
    """The notes of each bar; a text with fewer than `count` bars begins again."""
    rows = []
    for bar in text.split("|"):
        rows.append(rows[-1] if bar.strip() == "%" else bar.split())
    if count is None:
        return rows
    if count % len(rows):
        sys.exit(f"{len(rows)} bars don't fit into {count}: {text}")
    return rows * (count // len(rows))


def pitches(token, low, tones):
    """A note's pitches in Hz, called by name, by Hz or by the chord's tones."""
    for each in token.split("+"):
        if each == "*":
            yield from (440 * 2 ** ((tone - 69) / 12) for tone in tones)
        elif each.isdigit() and len(each) == 1:
            up, number = divmod(int(each) - 1, len(tones))
            yield 440 * 2 ** (((low if each == "0" else tones[number] + 12 * up) - 69) / 12)
        else:
            yield hertz(each)


def notes(part, voice, count):
    """All notes of a voice as written: their start and length in bars, and how they are called."""
    last = None
    for number, bar in enumerate(bars(part[voice], count)):
        for place, token in enumerate(bar):
            if token == "-" and last:
                last[1] += 1 / len(bar)
                continue
            if last:
                yield last
            last = [number + place / len(bar), 1 / len(bar), token] if token not in ".-" else None
    if last:
        yield last


def events(part, voice, chords):
    """All notes of a voice: their start and length in bars, and their pitches. What is called by the
    chord's tones begins anew when the chord changes."""
    laid = [(number + place, low, tones) for number, bar in enumerate(chords) for place, _, low, tones in bar]
    for start, hold, token in notes(part, voice, len(chords)):
        end = start + hold
        goes_along = any(each == "*" or re.fullmatch(r"\d", each) for each in token.split("+"))
        changes = [place for place, _, _ in laid if goes_along and start + 1e-6 < place < end - 1e-6]
        for begin, until in pairwise([start, *changes, end]):
            _, low, tones = [chord for chord in laid if chord[0] <= begin + 1e-6][-1]
            yield begin, until - begin, list(pitches(token, low, tones))


def ring(form, bar, band, room, register):
    """The whole piece, laid on a ring."""
    laid = harmony(form, note(register))
    track = np.zeros((2, round(sum(map(len, laid)) * bar * RATE)))
    for voice, (level, place) in band.items():
        played = np.outer([(1 - place) ** .5, (1 + place) ** .5], alone(voice, form, laid, bar, track.shape[1]))
        track += 10 ** ((level - loudness(played)) / 20) * played
    return evened(in_room(track, room))


def alone(voice, form, laid, bar, length):
    instrument = INSTRUMENTS[voice.rstrip("0123456789")]
    rng = np.random.default_rng(7)
    sound = lru_cache(None)(lambda pitch, hold: instrument(pitch, hold, rng))
    track = np.zeros(length)
    begin = 0
    for part, chords in zip(form, laid):
        for start, hold, together in events(part, voice, chords) if part.get(voice) else ():
            touch = 1 if start % 1 == 0 else rng.uniform(.72, .95)
            for number, pitch in enumerate(together):
                played = touch * sound(pitch, round(hold * bar, 3))
                late = rng.uniform(0, .012) + .012 * number
                at = int(((begin + start) * bar + late) * RATE) % length
                while len(played):  # what passes the end goes on at the beginning
                    piece = played[:length - at]
                    track[at:at + len(piece)] += piece
                    played, at = played[len(piece):], 0
        begin += len(chords)
    return track


def in_room(track, amount):
    """Echoes of a small hall, dull and without rumble, others left than right. They run round the ring, too."""
    rng = np.random.default_rng(11)
    length = track.shape[1]
    t = seconds(2.8)
    pitch = np.fft.rfftfreq(length, 1 / RATE)
    heard = 1 / (1 + (45 / np.maximum(pitch, 1e-3)) ** 4) / np.sqrt(1 + (pitch / 9000) ** 4)
    middle = np.fft.rfft(track.mean(axis=0))
    out = []
    for side in track:
        echo = np.zeros(length)
        for low, high, fade in ((150, 700, 2.6), (700, 2200, 1.9), (2200, 6000, 1.0)):
            echo[:len(t)] += noise(low, high, 2.8, rng)[:len(t)] * np.exp(-6.9 * t / fade) * high ** -.25
        echo[:len(t)] *= np.clip((t - .018) / .03, 0, 1)
        echo *= amount / np.sqrt(np.sum(echo ** 2))
        out.append(np.fft.irfft((np.fft.rfft(side) + middle * np.fft.rfft(echo)) * heard, length))
    return np.array(out)


def power(track):
    """What an ear makes of a track's loudness, sample by sample (the K weighting of ITU-R BS.1770)."""
    length = track.shape[1]
    s = 1j * np.maximum(np.fft.rfftfreq(length, 1 / RATE), 1e-3)
    head = (1.584 * s ** 2 + 2990 * s + 1682 ** 2) / (s ** 2 + 2378 * s + 1682 ** 2)
    weights = head * s ** 2 / (s ** 2 + 76.2 * s + 38.1 ** 2)
    return (np.fft.irfft(np.fft.rfft(track) * weights, length) ** 2).sum(axis=0)


def loudness(track):
    """LUFS."""
    step = RATE // 10
    heard = power(track)
    tenths = heard[:len(heard) // step * step].reshape(-1, step).mean(axis=1)
    blocks = np.convolve(tenths, np.ones(4) / 4, "valid")
    return -.691 + 10 * np.log10(blocks[blocks > .1 * blocks.mean()].mean())


def evened(track):
    """Quiet and loud passages half as far apart as they were."""
    around = np.zeros(track.shape[1])
    around[:12 * RATE] = np.hanning(12 * RATE)
    around = np.roll(around / around.sum(), -6 * RATE)
    passage = np.fft.irfft(np.fft.rfft(power(track)) * np.fft.rfft(around), len(around))
    return track * (passage / passage.mean()) ** -.25


def wav(track):
    """Begins just before the first note: the encoder blurs one that starts a file."""
    samples = np.roll(track, RATE // 50, axis=1).T
    sound = BytesIO()
    with wave.open(sound, "wb") as out:
        out.setparams((2, 2, RATE, 0, "NONE", ""))
        out.writeframes(np.round(samples * 32767).astype("<i2").tobytes())
    return sound.getvalue()


def score(name):
    return importlib.import_module("music." + name).PIECE


def make(name):
    piece = score(name)
    file, volume, quality = piece.pop("file"), piece.pop("volume"), piece.pop("quality", 0)
    track = ring(**piece)
    track *= 10 ** ((MUSIC - loudness(track * volume)) / 20)
    peak = np.abs(track).max()
    if peak > .95:
        sys.exit(f"{name} would clip (peak {peak:.2f}): soften what stands out")
    size = encode(*file.split("/"), wav(track), "-q", str(quality))
    return f"{file}: {track.shape[1] / RATE:.0f} s, peak {peak:.2f}, {size}"


def chords(name):
    piece = score(name)
    for part in harmony(piece["form"], note(piece["register"])):
        print()
        for row in part:
            print("  ".join(f"{symbol:9}" + " ".join(f"{NAMES[n % 12]}{n // 12 - 1}" for n in (low, *tones))
                            for _, symbol, low, tones in row))


def main():
    wanted = [word for word in sys.argv[1:] if word != "--chords"]
    wanted = wanted or sorted(path.stem for path in FOLDER.glob("*.py"))
    if "--chords" in sys.argv:
        return [chords(name) for name in wanted]
    with Pool(4) as pool:
        for line in pool.imap(make, wanted):
            print(line, flush=True)


if __name__ == "__main__":
    main()
