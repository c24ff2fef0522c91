"""The instruments of make_music.py.

Each gets a pitch in Hz, the seconds that the note is held and a random generator, and gives the samples.
"""
import numpy as np

RATE = 44100  # what the game mixes at: any other rate is converted while playing and loses the loop's end


def seconds(length):
    return np.arange(int(length * RATE)) / RATE


def swell(count, attack, release):
    """Rises over `attack` and falls over `release` seconds, both rounded."""
    envelope = np.ones(count)
    for length, side in ((attack, slice(None)), (release, slice(None, None, -1))):
        ramp = min(count, max(1, int(length * RATE)))
        envelope[side][:ramp] *= .5 - .5 * np.cos(np.pi * np.arange(ramp) / ramp)
    return envelope


def ringing(pitch, length, partials, attack=.003):
    """Something struck or plucked. Partials: multiple of the pitch, loudness, share of the length."""
    t = seconds(length)
    out = np.zeros(len(t))
    for multiple, loudness, ring in partials:
        if pitch * multiple < 12000:
            out += loudness * np.sin(2 * np.pi * pitch * multiple * t) * np.exp(-6.9 * t / (length * ring))
    return out * swell(len(t), attack, .05 * length)


def held(pitch, hold, rng, loudness, attack, release, vibrato=0, chorus=(1,)):
    """Something blown or bowed. `loudness` lists its harmonics; vibrato (share of the pitch) comes late."""
    t = seconds(hold + release)
    wave = vibrato * np.clip((t - .3) / .6, 0, 1) * np.sin(2 * np.pi * 4.8 * t + 6 * rng.random())
    wobble = np.cumsum(1 + wave)
    out = np.zeros(len(t))
    for detune in chorus:
        phase = 2 * np.pi * (pitch * detune * wobble / RATE + rng.random())
        for number, level in enumerate(loudness, 1):
            if pitch * number < 9000:
                out += level * np.sin(number * phase)
    breath = .75 + .25 * np.sin(np.pi * t / t[-1])
    return out / len(chorus) * breath * swell(len(t), min(attack, hold), release)


def noise(low, high, length, rng):
    """Even noise between two pitches, at a loudness of 1."""
    count = int(length * RATE)
    spectrum = np.fft.rfft(rng.standard_normal(count))
    pitches = np.fft.rfftfreq(count, 1 / RATE)
    spectrum *= 1 / (1 + (low / np.maximum(pitches, 1)) ** 4) / (1 + (pitches / high) ** 4)
    out = np.fft.irfft(spectrum, count)
    return out / np.sqrt(np.mean(out ** 2))


def longer_when_low(pitch, length):
    """The seconds that a string rings: `length` at A4."""
    return length * min(2.2, max(.35, (440 / pitch) ** .6))


def harp(pitch, hold, rng):
    partials = [(k * (1 + .0002 * k * k), np.sin(k * 1.1) / k ** 1.4, k ** -.7) for k in range(1, 12)]
    return ringing(pitch, longer_when_low(pitch, 3.2), partials)


def guitar(pitch, hold, rng):
    """Nylon strings, plucked with the finger."""
    partials = [(k * (1 + .00008 * k * k), np.sin(k * .62) / k ** 1.25, k ** -.55) for k in range(1, 14)]
    return ringing(pitch, longer_when_low(pitch, 2.6), partials, .004)


def piano(pitch, hold, rng):
    """An upright with felt between hammers and strings."""
    length = longer_when_low(pitch, 4.5)
    partials = [(k * (1 + .0003 * k * k) * detune, .5 / k ** (1.5 + pitch / 900), k ** -.6 * ring)
                for k in range(1, 9) for detune, ring in ((1, 1), (1.0012, .55))]
    out = ringing(pitch, length, partials, .007)
    thump = noise(90, 420, .09, rng) * swell(int(.09 * RATE), .004, .08)
    out[:len(thump)] += .035 * thump
    return out


def bass(pitch, hold, rng):
    return ringing(pitch, 3.6, [(1, 1, 1), (2, .5, .7), (3, .22, .45), (4, .1, .3), (5, .05, .2)], .008)


def marimba(pitch, hold, rng):
    return ringing(pitch, longer_when_low(pitch, 1.3), [(1, 1, 1), (3.93, .16, .25), (9.2, .05, .1)], .003)


def vibraphone(pitch, hold, rng):
    out = ringing(pitch, longer_when_low(pitch, 5), [(1, 1, 1), (3.98, .14, .4), (10.1, .03, .12)], .005)
    return out * (1 + .22 * np.sin(2 * np.pi * 3.1 * np.arange(len(out)) / RATE))


def kalimba(pitch, hold, rng):
    return ringing(pitch, longer_when_low(pitch, 1.9), [(1, 1, 1), (2.01, .1, .5), (5.6, .12, .14)], .003)


def musicbox(pitch, hold, rng):
    return ringing(pitch, longer_when_low(pitch, 3), [(1, 1, 1), (2.003, .2, .6), (4.2, .1, .3)], .002)


def glass(pitch, hold, rng):
    return ringing(pitch, 3.5, [(1, 1, 1), (2.76, .12, .45), (5.4, .03, .2)], .012)


def bell(pitch, hold, rng):
    return ringing(pitch, 6, [(.5, .35, 1), (1, 1, .8), (1.19, .4, .7), (1.5, .18, .6), (2, .4, .5),
                              (2.74, .15, .35), (4.1, .04, .2)], .004)


def wood(pitch, hold, rng):
    return ringing(pitch, .35, [(1, 1, 1), (2.57, .4, .5), (4.6, .15, .3)])


def flute(pitch, hold, rng):
    out = held(pitch, hold, rng, (1, .28, .12, .03), .09, .16, .004)
    breath = noise(pitch * .9, pitch * 2.2, (len(out) + .5) / RATE, rng)
    return out + .03 * breath * swell(len(out), .05, .2)


def clarinet(pitch, hold, rng):
    return held(pitch, hold, rng, (1, .04, .38, .05, .16, .03, .06), .07, .12, .0015)


def reeds(pitch, hold, rng):
    """An old harmonium, or a concertina far away."""
    return held(pitch, hold, rng, [.7 / k ** 1.25 for k in range(1, 13)], .14, .22, 0, (.9988, 1, 1.0017))


def strings(pitch, hold, rng):
    """A few players with mutes."""
    brightness = 1.35 + pitch / 1500
    return held(pitch, hold, rng, [.8 / k ** brightness for k in range(1, 14)], .35, .6, .003,
                (.9972, 1, 1.0031))


def cello(pitch, hold, rng):
    return held(pitch, hold, rng, (.8, .6, .42, .26, .2, .1, .08, .05, .03), .16, .35, .0045)


def voices(pitch, hold, rng):
    """People humming with closed lips."""
    return held(pitch, hold, rng, [np.exp(-((k * pitch - 380) / 420) ** 2) + .02 for k in range(1, 8)],
                .4, .7, .005, (.996, 1, 1.0045))


def pad(pitch, hold, rng):
    """Opens and closes like a slow breath."""
    return held(pitch, hold, rng, [k ** -1.9 for k in range(1, 7)], hold * .45, max(1.2, hold * .5), 0,
                (.9975, 1, 1.003))


def wind(pitch, hold, rng):
    """One gust."""
    length = max(3, hold) * 1.6
    return .25 * noise(pitch * .8, pitch * 1.2, length, rng) * swell(int(length * RATE), length / 2, length / 2)


def rain(pitch, hold, rng):
    """Steady rain outside. Its ends overlap with those of the next."""
    length = hold + 1.5
    return .12 * noise(pitch * .5, pitch * 2, length, rng) * swell(int(length * RATE), 1.5, 1.5)


def brush(pitch, hold, rng):
    """A brush on a drum."""
    return .4 * noise(pitch * .7, pitch * 1.8, .22, rng) * swell(int(.22 * RATE), .02, .2)


def drum(pitch, hold, rng):
    """A big one, far away and struck softly."""
    t = seconds(1.4)
    falling = t - .12 * np.exp(-t * 18) / 18
    return np.sin(2 * np.pi * pitch * falling) * np.exp(-t * 5) * swell(len(t), .008, .3)


INSTRUMENTS = {each.__name__: each for each in (
    harp, guitar, piano, bass, marimba, vibraphone, kalimba, musicbox, glass, bell, wood, flute, clarinet,
    reeds, strings, cello, voices, pad, wind, rain, brush, drum)}
