"""A hut in the snow at dusk, below high mountains: its windows are lit, and the chimney smokes."""
import math
import random

from curves import Corner, toward
from lights import HEIGHT, WIDTH, glow, haze
from plants import fir
from svg import Fade, brush, circle, ellipse, line, polygon, rect, shape

LIGHT = {"gain": [0.99, 0.93, 0.99], "lift": 0.01, "rim": "#FFD0B0", "veil": "#D9A8C0", "from": "middle",
         "paint": {"sky": ["#7A6AAE", "#34407E"], "glow": ["#FFC9A0", "#E59AA8", "#FFE0BC", "#FFCFAE", "#FFD0B0"],
                   "mountains": ["#7A6AA8", "#A88FBE", "#A596C4", "#C9B0D0"],
                   "trees": ["#3F4A7A", "#6A6A98", "#4A5688", "#2A3064"], "wood": ["#A8644A", "#7A4640", "#9A5A48"]}}
SNOW = "#FFFAF6"
DARK_WOOD = "#4A2A36"


def hut():
    dice = random.Random(21)
    svg = sky(dice)
    svg += mountains([(-40, 1000), (90, 820), (180, 900), (330, 640), (450, 800), (560, 700), (700, 860), (840, 700),
                      (960, 830), (1120, 740)], "#A88FBE", "#FFD9C4", "#C9B0D0")
    svg += haze(800, 1250, "#FFCFAE", 0, 0.6)
    svg += mountains([(-40, 1180), (120, 980), (230, 1080), (420, 860), (540, 1010), (640, 930), (800, 1090),
                      (930, 900), (1120, 1100)], "#7A6AA8", "#FFC4B0", "#A596C4")
    svg += haze(1000, 1420, "#FFD0B0", 0, 0.55)
    svg += snow_and_firs(dice)
    svg += glow(520, 1560, 520, "#FFB060", opacity=0.5, flat=0.5)
    svg += walls()
    svg += roof()
    svg += chimney()
    svg += window(350, 1330, 104)
    svg += window(620, 1330, 104)
    svg += window(500, 1130, 60)
    svg += door()
    svg += footprints()
    svg += firewood()
    svg += fence()
    svg += snowy_fir(-10, 760)
    svg += snowy_fir(1060, 900)
    for _ in range(90):  # falling snow
        svg += circle(dice.uniform(0, WIDTH), dice.uniform(300, HEIGHT), dice.uniform(2.5, 7), "#fff",
                      opacity=round(dice.uniform(0.3, 0.85), 2))
    return svg, LIGHT


def sky(dice):
    svg = rect(0, 0, WIDTH, 1500,
               [(0, "#34407E"), (0.35, "#7A6AAE"), (0.62, "#E59AA8"), (0.8, "#FFC9A0"), (1, "#FFE0BC")])
    for _ in range(40):
        svg += circle(dice.uniform(0, WIDTH), dice.uniform(0, 420), dice.choice((1.8, 2.6)), "#fff",
                      opacity=round(dice.uniform(0.3, 0.8), 2))
    return svg


def mountains(ridge, colour, sunlit_snow, snow):
    svg = polygon([*ridge, (1120, 1700), (-40, 1700)], colour, opacity=1)
    for left, top, right in zip(ridge, ridge[1:], ridge[2:]):
        if top[1] < left[1] and top[1] < right[1]:
            svg += peak(left, top, right, sunlit_snow, snow)
    return svg


def peak(left, top, right, sunlit_snow, snow):
    """The snow on a mountain, down to a jagged edge; left and right are the valleys beside it."""
    height = min(left[1], right[1]) - top[1]
    x1, y1 = toward(top, left, min(0.75, height * 0.54 / (left[1] - top[1])))
    x3, y3 = toward(top, right, min(0.75, height * 0.54 / (right[1] - top[1])))
    x2, y2 = top[0] + (x3 - top[0]) * 0.1, top[1] + height * 0.42
    svg = polygon([top, (x1, y1), ((x1 * 2 + x2) / 3, y1 - height * 0.1), ((x1 + x2 * 2) / 3, y2 + height * 0.1),
                   (x2, y2)], sunlit_snow, opacity=1)
    svg += polygon([top, (x2, y2), ((x2 * 2 + x3) / 3, y2 + height * 0.14), ((x2 + x3 * 2) / 3, y3 - height * 0.1),
                    (x3, y3)], snow, opacity=1)
    return svg


def snow_and_firs(dice):
    svg = ""
    for i in range(30):
        svg += fir(-20 + i * 38, 1330 + dice.uniform(-12, 16), dice.uniform(110, 190), "#6A6A98", opacity=0.85)
    svg += haze(1180, 1420, "#F5C4B4", 0, 0.5)
    svg += shape([Corner(-40, 1330), (200, 1290), (500, 1330), (800, 1290), Corner(1120, 1320), Corner(1120, 2400),
                  Corner(-40, 2400)],
                 Fade(0, 1290, 0, HEIGHT, [(0, "#FFE3D4"), (0.2, "#E4C9DC"), (0.6, "#A9A4D4"), (1, "#5E62A0")]))
    for _ in range(15):
        x = dice.choice((dice.uniform(-30, 240), dice.uniform(860, 1110)))
        svg += fir(x, 1440 + dice.uniform(-40, 60), dice.uniform(220, 340), dice.choice(["#3F4A7A", "#4A5688"]))
    return svg


# --- The hut ---------------------------------------------------------------------------------------------------------

def walls():
    svg = polygon([(300, 1230), (760, 1230), (760, 1580), (300, 1580)],
                  Fade(300, 0, 760, 0, [(0, "#7A4640"), (1, "#A8644A")]))
    for i in range(8):
        svg += rect(300, 1250 + i * 42, 460, 5, DARK_WOOD, opacity=0.6)
        svg += rect(300, 1256 + i * 42, 460, 4, "#D99066", opacity=0.35)
    svg += polygon([(300, 1236), (530, 1010), (760, 1236)], "#9A5A48")
    for share in (0.55, 0.35, 0.15):
        y = 1236 - 226 * share
        svg += line([(300 + 230 * share, y), (760 - 230 * share, y)], 4, DARK_WOOD, opacity=0.5)
    return svg


def roof():
    svg = polygon([(220, 1290), (530, 986), (556, 1012), (256, 1312)], "#E4DCF0")
    svg += polygon([(840, 1290), (530, 986), (504, 1012), (804, 1312)], "#FFF6F0")
    svg += polygon([(256, 1312), (530, 1040), (530, 1010), (236, 1300)], "#5A3A48", opacity=0.35)
    svg += shape([(206, 1296), (380, 1110), (530, 964), (690, 1110), (856, 1294), (836, 1310), (700, 1184), (530, 1020),
                  (360, 1186), (230, 1316)], SNOW)
    svg += brush([(540, 974), (700, 1124), (846, 1290)], [10, 26, 8], "#FFD9C0", opacity=0.8)
    return svg


def chimney():
    svg = rect(640, 1000, 64, 120, "#6A4A54")
    svg += rect(632, 990, 80, 20, SNOW, radius=8)
    svg += brush([(672, 980), (700, 900), (660, 820), (716, 720)], [12, 52, 67.6, 0], "#FFF3EE", opacity=0.55, steps=12)
    svg += brush([(680, 940), (736, 860), (716, 770), (780, 680)], [12, 40, 52, 0], "#FFF3EE", opacity=0.35, steps=12)
    return svg


def window(x, y, size):
    svg = rect(x - 10, y - 10, size + 20, size + 20, DARK_WOOD, radius=4)
    svg += rect(x, y, size, size, [(0, "#FFE9A8"), (1, "#FFB050")])
    svg += rect(x + size / 2 - 4, y, 8, size, DARK_WOOD)
    svg += rect(x, y + size / 2 - 4, size, 8, DARK_WOOD)
    svg += glow(x + size / 2, y + size / 2, 190, "#FFC46B")
    svg += rect(x - 16, y + size + 8, size + 32, 16, SNOW, radius=7)
    return svg


def door():
    """The red door, and the light and the snow in front of it."""
    svg = rect(490, 1370, 106, 210, "#3F2436", radius=4)
    svg += rect(500, 1380, 86, 200, [(0, "#C9604A"), (1, "#8A3A3E")])
    svg += circle(574, 1486, 6, "#F6C46B")
    svg += rect(518, 1400, 50, 60, "#FFD98A", radius=4)
    svg += polygon([(360, 1580), (690, 1580), (900, 2060), (200, 2060)],
                   Fade(0, 1580, 0, 2060, [(0, "#FFC98A", 0.65), (1, "#FFC98A", 0)]))
    svg += shape([(250, 1590), (340, 1560), (470, 1580), (620, 1574), (760, 1560), (830, 1596), (600, 1606),
                  (420, 1604)], "#FFF3EE")
    return svg


# --- In front of the hut ---------------------------------------------------------------------------------------------

def footprints():
    svg = ""
    for i in range(12):
        near = i / 11
        x = 545 + math.sin(near * 5) * 60 * near + (i % 2 - 0.5) * 50 * (0.3 + near)
        svg += ellipse(x, 1640 + near * near * 640, 10 + near * 26, 5 + near * 11, "#8A86C0", opacity=".5")
    return svg


def firewood():
    svg = ""
    for row in range(4):
        for log in range(5 - row):
            x, y = 800 + log * 36 + row * 18, 1570 - row * 32
            svg += circle(x, y, 18, "#B5714E")
            svg += circle(x, y, 11, "#E5B080")
            svg += circle(x, y, 5, "#B5714E")
    return svg + shape([(790, 1462), (860, 1440), (936, 1462), (926, 1478), (800, 1478)], SNOW)


def fence():
    svg = ""
    for x in (60, 210):
        svg += rect(x, 1700, 22, 180, "#5A3E54", radius=4)
        svg += shape([(x - 8, 1704), (x + 11, 1682), (x + 30, 1704)], SNOW)
    svg += rect(-20, 1740, 300, 18, "#7A5468", radius=5)
    svg += rect(-20, 1810, 300, 18, "#7A5468", radius=5)
    svg += rect(-20, 1732, 300, 11, SNOW, radius=5)
    svg += rect(-20, 1802, 300, 11, SNOW, radius=5)
    return svg


def snowy_fir(x, height):
    """A large fir at the lower edge of the view."""
    top = 2350 - height
    svg = fir(x, 2350, height, "#2A3064")
    for i in range(5):
        down = 0.16 + i * 0.17
        reach = height * 0.15 * down
        svg += brush([(x - reach, top + height * down * 0.98), (x, top + height * down * 0.9),
                      (x + reach, top + height * down * 0.98)], [0, height * 0.025, 0], "#E8E4F6", opacity=0.9)
    return svg
