"""A beach at sunset: a parasol with towel and basket, dune grass, hills on the right."""
import math
import random

from curves import Corner, number
from lights import HEIGHT, WIDTH, glow, haze
from plants import leaf
from svg import Fade, brush, circle, line, path, polygon, rect, shape

LIGHT = {"gain": [1.04, 0.95, 0.93], "lift": 0, "rim": "#FFE0A8", "veil": "#F7B49C", "from": "left",
         "paint": {"sky": ["#B892C8", "#6E7FC4"], "glow": ["#FFC994", "#FFE3B0", "#FFD9A6", "#FFC59A"],
                   "blush": ["#F7A6A4"], "sea": ["#7F79B8", "#D98FA6", "#5E8FB4"], "parasol": ["#FF5E7A"]}}
WHITE = "#FFF3E6"
BASKET = "#B8774E"


def beach():
    dice = random.Random(6)
    svg = sky()
    svg += hills()
    svg += haze(1080, 1250, "#FFD9A6", 0, 0.6)
    svg += water(dice)
    svg += sand_and_surf()
    svg += parasol()
    svg += towel()
    svg += basket()
    for i in range(44):  # dune grass
        x = dice.uniform(-30, 330) * (1 if i % 3 else 0.6)
        length = dice.uniform(170, 380) * (1 - x / 600)
        svg += leaf(x, 2350, length, -math.pi / 2 + dice.uniform(-0.45, 0.6), 11,
                    dice.choice(["#7E6A7E", "#A98878", "#5E5470", "#C9A07C"]))
    for x, y in ((230, 700), (300, 660), (640, 590)):  # gulls
        svg += brush([(x - 26, y - 8), (x - 12, y - 14), (x, y), (x + 12, y - 14), (x + 28, y - 8)], [0, 5, 4, 5, 0],
                     "#6A4A78", opacity=0.7, steps=9)
    return svg, LIGHT


def sky():
    svg = rect(0, 0, WIDTH, 1250,
               [(0, "#6E7FC4"), (0.3, "#B892C8"), (0.6, "#F7A6A4"), (0.85, "#FFC994"), (1, "#FFE3B0")])
    svg += glow(380, 1130, 760, "#FFF0C4", opacity=0.85)
    svg += circle(380, 1110, 92, "#FFF6DC")
    svg += cloud(120, 330, 520, 40, 0.5)
    svg += cloud(520, 470, 600, 46, 0.55)
    svg += cloud(-80, 600, 460, 36, 0.5)
    svg += cloud(420, 700, 420, 26, 0.5)
    svg += cloud(760, 800, 380, 24, 0.55)
    svg += cloud(60, 840, 360, 20, 0.5)
    return svg


def cloud(x, y, width, height, opacity):
    svg = shape([(x, y), (x + width * 0.2, y - height * 0.7), (x + width * 0.45, y - height),
                 (x + width * 0.7, y - height * 0.5), (x + width, y), (x + width * 0.6, y + height * 0.3),
                 (x + width * 0.2, y + height * 0.25)], "#FFE1CF", opacity)
    svg += shape([(x + width * 0.1, y + 2), (x + width * 0.5, y - height * 0.2), (x + width * 0.94, y),
                  (x + width * 0.5, y + height * 0.3)], "#E58FA6", opacity * 0.7)
    return svg


def hills():
    svg = shape([Corner(620, 1250), (680, 1190), (780, 1150), (880, 1100), (980, 1080), (1120, 1050),
                 Corner(1120, 1250)], "#B57AA6", opacity=0.8)
    svg += shape([Corner(800, 1250), (880, 1200), (980, 1160), (1120, 1140), Corner(1120, 1250)], "#8C5F98",
                 opacity=0.85)
    return svg


def water(dice):
    """The sea, with the path of the sun on it, and bluish waves on the right."""
    svg = rect(0, 1240, WIDTH, 420, [(0, "#FFC59A"), (0.2, "#D98FA6"), (0.6, "#7F79B8"), (1, "#5E8FB4")])
    for i in range(46):
        near = (i / 46) ** 1.4
        y = 1252 + near * 330
        width = 40 + near * 300
        x = 380 + dice.uniform(-1, 1) * (30 + near * 170)
        svg += brush([(x - width / 2, y), (x, y + 2), (x + width / 2, y)], [0, 4 + near * 12, 0], "#FFF3D4",
                     opacity=round(0.85 - near * 0.45, 2), steps=4)
    for y in range(1290, 1610, 20):
        x = dice.uniform(600, 1000)
        svg += brush([(x - 90, y), (x, y - 4), (x + 90, y)], [0, 5, 0], "#A9B4DC", opacity=0.5, steps=4)
    return svg


def sand_and_surf():
    svg = shape([Corner(-40, 1560), (200, 1600), (460, 1570), (760, 1640), Corner(1120, 1590), Corner(1120, 2400),
                 Corner(-40, 2400)],
                Fade(0, 1560, 0, HEIGHT, [(0, "#C98F98"), (0.14, "#E8B49A"), (0.5, "#F6CFA4"), (1, "#D99A80")]))
    for y, opacity, width in ((1570, 0.95, 30), (1626, 0.75, 18), (1690, 0.5, 12)):
        svg += brush([(-40, y), (200, y + 40), (460, y + 6), (760, y + 74), (1120, y + 26)],
                     [width, width * 1.3, width * 0.7, width * 1.4, width * 0.8], "#FFF6E8", opacity, steps=14)
    svg += shape([(120, 1720), (300, 1700), (440, 1740), (360, 1800), (200, 1790)], "#FFE9C8", opacity=0.5)
    return svg


def parasol():
    """Seven strips of cloth from the top at 796, 1290 to the rim."""
    svg = glow(800, 2060, 330, "#8A5070", opacity=0.45, flat=0.16)
    svg += line([(800, 1400), (836, 2050)], 13, WHITE)
    for i in range(7):
        (x1, y1), (x2, y2) = rim(i / 7), rim((i + 1) / 7)
        svg += path(f"M796 1290Q{number(x1 + (796 - x1) * 0.28)} {number(y1 - 150)} {number(x1)} {number(y1)}"
                    f"Q{number((x1 + x2) / 2)} {number((y1 + y2) / 2 + 26)} {number(x2)} {number(y2)}"
                    f"Q{number(x2 + (796 - x2) * 0.28)} {number(y2 - 150)} 796 1290z", WHITE if i % 2 else "#FF5E7A")
    svg += path("M796 1290Q960 1330 1080 1460Q1000 1450 930 1480Q900 1360 796 1290z", "#7A2E5E", opacity=0.22)
    svg += circle(796, 1286, 9, WHITE)
    return svg


def rim(share):
    """The point of the parasol's rim at a share of the way from left to right."""
    return 560 + share * 520, 1520 - math.sin(math.pi * share) * 30 - share * 60


def towel():
    svg = polygon([(420, 2070), (760, 2020), (900, 2130), (520, 2200)], "#5E8FB4")
    svg += polygon([(480, 2061), (520, 2055), (640, 2178), (598, 2186)], WHITE)
    svg += polygon([(640, 2038), (680, 2032), (812, 2146), (770, 2153)], WHITE)
    return svg


def basket():
    svg = shape([Corner(880, 2040), Corner(1010, 2040), (994, 2130), (896, 2130)], BASKET)
    svg += brush([(896, 2040), (910, 1970), (980, 1970), (994, 2040)], 8, BASKET, steps=9)
    for i in range(4):
        svg += line([(888 + i, 2060 + i * 20), (1002 - i * 2, 2060 + i * 20)], 4, "#8A4E42", opacity=0.6)
    svg += shape([Corner(900, 2044), (930, 2010), (980, 2016), Corner(1000, 2044)], "#F6B73C")  # a yellow cloth
    return svg
