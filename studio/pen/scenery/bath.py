"""A bathroom full of steam: a tub with far too much foam, and a heart drawn on the mirror."""
import random

from lights import HEIGHT, WIDTH, glow
from svg import brush, circle, line, polygon, rect, shape

LIGHT = {"gain": [1.01, 0.99, 0.97], "lift": 0.01, "rim": "#FFF6E8", "veil": "#DCEBE8",
         "from": "right", "paint": {"wall": ["#E8F2EC", "#C4DED8"]}}
WHITE = "#FFF8EC"
TEAL = "#3F7A80"
YELLOW = "#F6C93C"


def bath():
    dice = random.Random(73)
    svg = rect(0, 0, WIDTH, 1500, [(0, "#8FB8BC"), (1, "#B5D0CC")])
    svg += tiles()
    svg += mirror()
    svg += window()
    svg += shelf()
    svg += towels()
    svg += tub(dice)
    svg += tap()
    svg += duck()
    svg += steam()
    svg += rect(0, 1800, WIDTH, HEIGHT - 1800, [(0, "#8AA8A4"), (1, "#3F5A64")])  # the floor
    return svg, LIGHT


def tiles():
    svg = ""
    for row in range(17):
        for column in range(-1, 13):
            svg += rect(column * 90 + row % 2 * 45 + 3, 560 + row * 62, 84, 56,
                        "#E8F2EC" if (column * 5 + row * 3) % 7 else "#C4DED8", radius=7, opacity=0.95)
    svg += rect(0, 540, WIDTH, 20, TEAL)
    svg += rect(0, 540, WIDTH, 6, "#A8D4D0", opacity=0.8)
    return svg


def mirror():
    """A round, steamed mirror with a heart drawn by a finger."""
    svg = circle(310, 500, 196, TEAL)
    svg += circle(310, 500, 180, "#DCEBEA")
    svg += circle(310, 500, 180, "#fff", opacity=0.35)
    svg += brush([(250, 520), (262, 448), (310, 470), (358, 446), (372, 520), (310, 580), (252, 522)], 11, "#8FB4B8",
                 steps=24)
    svg += brush([(190, 440), (230, 370), (300, 340)], [0, 16, 0], "#fff", opacity=0.8)
    return svg


def window():
    """A steamed window with a street lamp behind it."""
    svg = rect(700, 250, 270, 340, WHITE, radius=12)
    svg += rect(720, 270, 230, 300, [(0, "#4A5A8A"), (1, "#C9A0A8")])
    svg += glow(850, 440, 130, "#FFE0A0", opacity=0.9)
    svg += rect(830, 270, 9, 300, WHITE)
    svg += rect(720, 410, 230, 9, WHITE)
    svg += rect(720, 270, 230, 300, "#fff", opacity=0.2)
    svg += rect(686, 586, 298, 20, WHITE, radius=5)
    return svg


def shelf():
    svg = rect(660, 790, 380, 18, "#B5774F", radius=5)
    svg += rect(660, 790, 380, 6, "#EDB98C", radius=3)
    for x, width, height, colour in ((704, 44, 104, "#F08A6A"), (766, 54, 80, "#5E9AA8"), (834, 40, 120, "#F0C060"),
                                     (900, 58, 70, "#B58AC0"), (970, 48, 96, "#7FB08A")):  # bottles
        svg += rect(x - width / 2, 790 - height, width, height, colour, radius=9)
        svg += rect(x - width * 0.2, 776 - height, width * 0.4, 16, "#FFF6E8", radius=4)
        svg += rect(x - width * 0.34, 802 - height, 7, height - 24, "#fff", radius=3, opacity=0.45)
    return svg


def towels():
    svg = line([(60, 830), (520, 830)], 12, "#D9C4A0")
    svg += rect(90, 830, 160, 250, "#F6D08A", radius=8)
    svg += rect(90, 1030, 160, 14, "#FFFDF6")
    svg += rect(280, 830, 180, 210, "#E8795E", radius=8)
    svg += rect(280, 990, 180, 14, "#FFFDF6")
    svg += brush([(230, 840), (240, 960), (232, 1076)], [0, 12, 6], "#5A3A5A", opacity=0.16)
    return svg


def tub(dice):
    svg = rect(-60, 1290, 1200, 520, "#FFFDF8", radius=90)
    svg += rect(-60, 1290, 1200, 46, "#E3ECEA", radius=23)
    svg += rect(-60, 1300, 1200, 14, "#fff", radius=7)
    for i in range(46):  # foam
        x = -20 + i * 25 + dice.uniform(-12, 12)
        radius = dice.uniform(34, 78)
        svg += circle(x, 1290 - dice.uniform(-8, 50), radius, ["#FFFFFF", "#EEF6F6", "#F6F0FA"][i % 3], opacity=0.96)
        svg += brush([(x - radius * 0.5, 1260 - radius * 0.2), (x - radius * 0.2, 1256 - radius * 0.5)], [0, 5], "#fff",
                     opacity=0.9)
    return svg


def tap():
    svg = brush([(930, 1180), (930, 1090), (990, 1070), (1020, 1110)], [22, 22, 20, 16], "#C9CED4", steps=12)
    svg += circle(930, 1186, 26, "#D8DCE0")
    return svg


def duck():
    svg = shape([(96, 1196), (112, 1150), (150, 1140), (176, 1166), (230, 1160), (250, 1140), (254, 1196), (220, 1226),
                 (130, 1226)], YELLOW)
    svg += circle(134, 1134, 34, YELLOW)
    svg += polygon([(100, 1130), (76, 1140), (102, 1148)], "#E8795E")
    svg += circle(126, 1126, 5, "#2A1B2E")
    svg += brush([(166, 1186), (196, 1200), (228, 1180)], [0, 10, 0], "#D9A020")
    return svg


def steam():
    svg = ""
    for x, opacity in ((250, 0.3), (560, 0.25), (860, 0.3)):
        svg += brush([(x, 1250), (x + 40, 1080), (x - 30, 900), (x + 30, 700), (x - 10, 520)], [10, 60, 80, 60, 0],
                     "#fff", opacity, steps=14)
    return svg
