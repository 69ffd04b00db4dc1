"""A vault of bricks: wood on racks, a window under the ceiling, one bulb."""
import math
import random

from lights import WIDTH, glow
from plants import leaf
from svg import Fade, brush, circle, line, path, polygon, rect

LIGHT = {"gain": [1.02, 0.93, 0.88], "lift": 0, "rim": "#FFDCA0", "veil": "#A8745E", "from": "right",
         "paint": {"wall": ["#8E5546", "#5A3436", "#7A4640", "#A8664E", "#96584A", "#B5745A", "#8A4E46", "#C4866A",
                            "#C98A66"], "wood": ["#E0A66E", "#C98A54", "#F0C48A", "#A8683F"], "clamps": ["#E0563F"]}}
IRON = "#4A2A2E"


def cellar():
    dice = random.Random(19)
    svg = wall(dice)
    svg += window(dice)
    svg += polygon([(680, 420), (940, 420), (560, 1600), (-40, 1600)],
                   Fade(810, 420, 260, 1600, [(0, "#FFF6D0", 0.42), (1, "#FFF6D0", 0)]))  # the light that falls in
    svg += rack(dice)
    svg += clamps()
    svg += bulb()
    svg += rect(0, 1600, WIDTH, 740, [(0, "#4A2C34"), (1, "#1E1224")])  # the floor
    svg += bench(dice)
    return svg, LIGHT


def wall(dice):
    """The bricks, and the vault above them."""
    svg = rect(0, 0, WIDTH, 1600, [(0, "#5A3436"), (0.6, "#8E5546"), (1, "#7A4640")])
    for row in range(36):
        for column in range(-1, 13):
            if dice.random() < 0.72:
                svg += rect(column * 92 + row % 2 * 46 + 3, row * 44 + 3, 86, 38,
                            dice.choice(["#A8664E", "#96584A", "#B5745A", "#8A4E46", "#C4866A"]), radius=6,
                            opacity=round(dice.uniform(0.35, 0.8), 2))
    svg += path("M0 0H1080V520Q1000 210 540 190Q80 210 0 520z", "#3A2230")
    svg += path("M0 520Q80 210 540 190Q1000 210 1080 520L1080 570Q990 262 540 240Q90 262 0 570z", "#C98A66",
                opacity=0.8)
    return svg


def window(dice):
    """A half-moon high up, with grass in front of it."""
    svg = path("M660 640V520a150 150 0 0 1 300 0V640z", "#4A2E34")
    svg += path("M680 622V520a130 130 0 0 1 260 0V622z", "#E9F2DC")
    for x in range(700, 970, 27):
        svg += leaf(x, 622, dice.uniform(40, 90), -math.pi / 2 + dice.uniform(-0.4, 0.4), 12, "#7FA87A")
    svg += rect(804, 392, 10, 230, "#4A2E34")
    svg += rect(650, 622, 320, 24, "#D9A27A", radius=4)
    return svg


def rack(dice):
    """Three shelves with boards."""
    svg = ""
    for y in (640, 830, 1020):
        svg += rect(-20, y, 400, 18, IRON, radius=4)
        for i in range(9):
            dice.uniform(16, 34)  # not used, but the next numbers depend on it
            svg += rect(-20, y - (i % 4 + 1) * 32 + 4, dice.uniform(260, 390), 27,
                        ["#E0A66E", "#C98A54", "#F0C48A", "#A8683F"][(i + y // 10) % 4], radius=4)
        for i in range(4):
            svg += circle(dice.uniform(250, 330), y - 18 - i * 32, 8, "#8A5038", opacity=0.5)
    for x in (20, 350):
        svg += rect(x, 470, 22, 1000, IRON, radius=5)
    return svg


def clamps():
    svg = ""
    for x, length in ((890, 240), (950, 200), (1010, 260)):
        svg += rect(x, 760, 12, length, "#C9C4C8", radius=4)
        svg += rect(x - 22, 770, 56, 20, "#E0563F", radius=6)
        svg += rect(x - 22, 710 + length, 56, 20, "#E0563F", radius=6)
        svg += rect(x + 24, 714 + length, 9, 60, "#8A5A42", radius=4)
    svg += rect(860, 744, 200, 12, IRON, radius=4)
    return svg


def bulb():
    svg = line([(500, 190), (500, 400)], 5, "#1E1224")
    svg += rect(486, 392, 28, 34, "#E6B45E", radius=6)
    svg += glow(500, 456, 460, "#FFD98A", opacity=0.8)
    svg += circle(500, 452, 32, "#FFF6D8")
    return svg


def bench(dice):
    """A workbench with wood shavings."""
    svg = rect(0, 1400, WIDTH, 90, [(0, "#D99E6A"), (1, "#A86A46")])
    svg += rect(0, 1400, WIDTH, 10, "#FFD9A4", opacity=0.8)
    svg += rect(0, 1490, WIDTH, 26, "#6A3C34")
    svg += rect(90, 1516, 120, 600, "#8A5440")
    svg += rect(870, 1516, 120, 600, "#7A4838")
    for i in range(16):
        x = 60 + i * 30
        svg += brush([(x, 1400), (x + 14, 1380 - dice.uniform(0, 22)), (x + 32, 1398)], [3, 8, 2],
                     "#FFE3B8" if i % 2 else "#D9A066")
    return svg
