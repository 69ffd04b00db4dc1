"""An empty theatre at night: one lamp on a stand, the curtain half open, the backs of the first rows."""
import math
import random

from curves import Corner
from lights import HEIGHT, WIDTH, glow
from svg import Fade, brush, circle, ellipse, line, path, polygon, rect, shape

LIGHT = {"gain": [1.02, 0.92, 0.9], "lift": 0, "rim": "#FFD08A", "veil": "#5A2A38", "from": "right",
         "paint": {"curtain": ["#A32A42", "#5A1430", "#D2525A", "#B23A4A", "#8E2238", "#C9485A"]}}
BLACK = "#180D1E"
IRON = "#24131F"
GOLD = "#C98F4A"
MASK = "#5A3038"


def stage():
    dice = random.Random(23)
    svg = rect(0, 0, WIDTH, HEIGHT, [(0, "#1C1024"), (0.5, "#3A1E34"), (1, "#150B1C")])
    svg += back_wall(dice)
    svg += ropes_and_lamps()
    svg += boards()
    svg += lamp()
    svg += curtain(0, 1, "#B23A4A")
    svg += curtain(WIDTH, -1, "#D2525A")
    svg += arch()
    svg += rect(0, 1926, WIDTH, 74, [(0, "#6E3C40"), (1, "#2A1424")])  # the edge of the stage
    svg += rect(0, 1926, WIDTH, 7, "#FFC987", opacity=0.75)
    svg += seats(-30, 2010, 150, "#7E2238", "#D9656A")
    svg += seats(-100, 2130, 186, "#5A1730", "#A83C50")
    return svg, LIGHT


def back_wall(dice):
    """Bare bricks, a loading door and pipes."""
    svg = rect(120, 420, 840, 1130, [(0, "#3B2436"), (0.6, "#7A4B4C"), (1, "#8F5A50")])
    for row in range(34):
        for column in range(13):
            if dice.random() < 0.34:
                svg += rect(120 + column * 70 - row % 2 * 35, 430 + row * 33, 64, 27,
                            dice.choice(["#9C6656", "#6A3E44", "#B57A60"]), radius=3,
                            opacity=round(dice.uniform(0.12, 0.34), 2))
    svg += rect(250, 1020, 250, 530, [(0, "#4A3040"), (1, "#5E3E48")], radius=6)
    svg += rect(372, 1020, 6, 530, "#2A1828")
    svg += rect(262, 1250, 226, 10, "#2A1828", opacity=0.6)
    svg += line([(900, 420), (900, 1540)], 12, "#4A2C3A")
    svg += line([(874, 420), (874, 1540)], 7, "#5E3A44")
    return svg


def ropes_and_lamps():
    """Three ropes, and a bar with lamps that are off."""
    svg = ""
    for x in (190, 214, 238):
        svg += line([(x, 380), (x + 2, 1420)], 4, "#C99A6A", opacity=0.4)
    svg += rect(110, 560, 860, 10, BLACK)
    for x in (300, 460, 700, 860):
        svg += line([(x, 566), (x, 600)], 6, BLACK)
        svg += polygon([(x - 26, 600), (x + 26, 600), (x + 34, 660), (x - 34, 660)], BLACK)
        svg += ellipse(x, 661, 30, 7, "#5A3A50")
    return svg


def boards():
    svg = polygon([(120, 1540), (960, 1540), (1180, 1930), (-100, 1930)],
                  Fade(0, 1540, 0, 1930, [(0, "#B9795A"), (0.5, "#8F5548"), (1, "#5A3038")]))
    for i in range(15):
        svg += line([(120 + i * 60, 1540), (-100 + i * 91.4, 1930)], 3, "#3A1E2C", opacity=0.55)
    return svg


def lamp():
    """The lamp that stays on, with the wires of its cage."""
    svg = glow(768, 1640, 560, "#FFD890", opacity=0.85, flat=0.24)
    svg += glow(768, 1130, 640, "#FFCF86")
    svg += glow(768, 1130, 230, "#FFF0C4", opacity=0.9)
    svg += ellipse(768, 1650, 76, 15, IRON)
    svg += line([(768, 1196), (768, 1648)], 10, IRON)
    svg += line([(765, 1210), (765, 1640)], 3, "#E8A868", opacity=0.8)
    svg += rect(750, 1168, 36, 40, IRON, radius=6)
    svg += circle(768, 1130, 38, "#FFF8E0")
    for angle in (-1.2, 0, 1.2):
        aside = math.sin(angle)
        svg += line([(768 + 38 * aside, 1130 - 44 * math.cos(angle)), (768 + 46 * aside, 1134),
                     (768 + 22 * aside, 1176)], 3, "#4A2C34")
    return svg


def curtain(edge, way, light):
    """One half of the curtain, held by a golden cord. edge: 0, way: 1 on the left; WIDTH and -1 on the right."""
    svg = shape([Corner(edge - 40 * way, 300), Corner(edge + 300 * way, 300), (edge + 290 * way, 760),
                 (edge + 232 * way, 1180), (edge + 176 * way, 1500), Corner(edge + 196 * way, 1700),
                 Corner(edge - 40 * way, 1720)],
                Fade(edge - 40 * way, 0, edge + 300 * way, 0, [(0, "#5A1430"), (0.55, "#A32A42"), (1, light)]))
    for i in range(7):
        x = 10 + i * 42
        svg += brush([(edge + x * way, 300), (edge + (x - 2 - i * 2) * way, 800), (edge + (x - 10 - i * 8) * way, 1240),
                      (edge + (x - 8 - i * 13) * way, 1690)], [16, 24, 20, 12], "#3E0E28", opacity=0.5, steps=9)
        x += 20
        svg += brush([(edge + x * way, 300), (edge + (x - 3 - i * 2) * way, 800), (edge + (x - 13 - i * 8) * way, 1240),
                      (edge + (x - 12 - i * 13) * way, 1680)], [4, 10, 9, 3], "#F08A78", opacity=0.42, steps=9)
    svg += brush([(edge - 20 * way, 1290), (edge + 90 * way, 1330), (edge + 214 * way, 1262)], [26, 30, 22], "#E0A850")
    svg += brush([(edge - 20 * way, 1282), (edge + 90 * way, 1322), (edge + 212 * way, 1256)], [5, 8, 4], "#FFE3A0",
                 opacity=0.8)
    return svg


def arch():
    """What frames the stage above: a short red curtain, and a golden mask."""
    svg = rect(0, 0, WIDTH, 330, [(0, "#2A1626"), (1, "#4E2834")])
    svg += rect(0, 318, WIDTH, 20, GOLD)
    svg += rect(0, 318, WIDTH, 5, "#FFDB94", opacity=0.8)
    for i in range(12):
        x = i * 92 - 12
        svg += path(f"M{x} 338q46 104 92 0z", "#8E2238")
        svg += path(f"M{x + 22} 338q22 60 46 0z", "#C9485A", opacity=0.5)
    svg += circle(540, 196, 74, GOLD)
    svg += circle(540, 196, 62, MASK)
    svg += shape([(500, 180), (540, 166), (580, 180), (574, 222), (540, 246), (506, 222)], "#F0C882")
    svg += brush([(518, 196), (528, 191), (536, 197)], [0, 5, 0], MASK)
    svg += brush([(544, 197), (552, 191), (562, 196)], [0, 5, 0], MASK)
    svg += brush([(522, 214), (540, 224), (558, 214)], [0, 7, 0], MASK)
    return svg


def seats(x, y, width, colour, edge):
    """A row of seats from behind."""
    svg = ""
    for left in range(x, x + 9 * (width + 14), width + 14):
        svg += rect(left, y, width, 330, [(0, colour), (1, "#1C0B18")], radius=44)
        svg += brush([(left + 18, y + 20), (left + width / 2, y + 3), (left + width - 18, y + 20)], [0, 8, 0], edge,
                     opacity=0.85)
    return svg
