"""A path through a park in the morning haze, between two big trees; a lamp and a bench."""
import math
import random

from curves import Corner
from lights import WIDTH, glow, haze
from plants import blot, leaf
from svg import Fade, brush, circle, polygon, rect, shape

LIGHT = {"gain": [1.02, 1.01, 0.95], "lift": 0, "rim": "#FFF1BE", "veil": "#F2EBC0", "from": "right",
         "paint": {"leaves": ["#6BA577", "#4E8C70", "#5A9874", "#3E7C6C", "#8FBE7E"],
                   "far": ["#A9CB9C", "#9CC29A", "#94BD98", "#87B392", "#B3D1A0", "#C6DCA4", "#C3D9A8", "#E6E89A"],
                   "grass": ["#9CC184", "#D2DE9A", "#5E9474", "#2F5F5C", "#3F7A68"], "sky": ["#E4EFCF", "#BFE0D6"]}}
IRON = "#4A4A58"
WOOD = "#8A5A4A"


def park():
    dice = random.Random(8)
    svg = rect(0, 0, WIDTH, 1500, [(0, "#BFE0D6"), (0.5, "#E4EFCF"), (0.8, "#FFF0C4"), (1, "#FFE6AE")])
    svg += glow(700, 820, 760, "#FFF6D2", opacity=0.95)
    for i in range(14):  # the edge of the park
        svg += blot(-40 + i * 90, 1120 + dice.uniform(-40, 40), dice.uniform(90, 150), "#C3D9A8", seed=i, flat=0.9,
                    opacity=0.8)
    svg += haze(900, 1400, "#FFF2C8", 0, 0.8)
    svg += far_tree(60, 1000, 210, "#9CC29A")
    svg += far_tree(250, 1060, 150, "#A9CB9C")
    svg += far_tree(930, 1010, 190, "#94BD98")
    svg += far_tree(1080, 960, 220, "#87B392")
    svg += far_tree(780, 1110, 110, "#B3D1A0")
    svg += haze(1000, 1480, "#FFF2C8", 0.1, 0.75)
    svg += lawn_and_path()
    svg += tree(dice, 60, 1660, 62, 1, "#6C5A58", "#4E8C70", "#6BA577", seed=3)
    svg += tree(dice, 1050, 1830, 74, -1, "#574857", "#3E7C6C", "#5A9874", seed=20)
    svg += sunbeams()
    svg += lamp()
    svg += bench()
    svg += grass_and_flowers(dice)
    return svg, LIGHT


def far_tree(x, y, radius, colour):
    svg = rect(x - 9, y, 18, 420, "#8FA98C")
    svg += blot(x, y, radius, colour, seed=x, points=11, flat=0.9)
    svg += blot(x - radius * 0.2, y - radius * 0.24, radius * 0.6, "#C6DCA4", seed=x + 1, opacity=0.7)
    return svg


def lawn_and_path():
    svg = shape([Corner(-40, 1400), (300, 1370), (700, 1380), Corner(1120, 1390), Corner(1120, 2400),
                 Corner(-40, 2400)],
                Fade(0, 1380, 0, 2340, [(0, "#D2DE9A"), (0.25, "#9CC184"), (0.65, "#5E9474"), (1, "#2F5F5C")]))
    svg += shape([Corner(640, 1388), Corner(676, 1388), (700, 1440), (640, 1520), (520, 1620), (540, 1760),
                  (760, 1960), Corner(960, 2400), Corner(90, 2400), (190, 2040), (270, 1800), (330, 1640),
                  (480, 1520), (620, 1440)],
                 Fade(0, 1380, 0, 2340, [(0, "#FFF0C8"), (0.35, "#F2D3A4"), (1, "#B98C78")]))
    for light in ([(420, 1640), (560, 1668), (640, 1760)],
                  [(300, 1860), (500, 1880), (700, 2020)],
                  [(250, 2080), (440, 2050), (760, 2240)]):
        svg += brush(light, [0, 34, 0], "#FFF3D4", opacity=0.55)
    for shadow in ([(170, 1680), (420, 1710), (640, 1690)],
                   [(90, 1930), (420, 1960), (820, 1910)],
                   [(60, 2190), (460, 2230), (980, 2150)]):
        svg += brush(shadow, [0, 46, 0], "#7C6C7C", opacity=0.3)
    return svg


def tree(dice, x, y, width, way, bark, dark, light, seed):
    """A big tree that stands on x, y. way: 1 if it leans over the path to the right, -1 to the left."""
    svg = shape([Corner(x - width, y + 60), (x - width * 0.5, y - 60), (x - width * 0.42, y - 460),
                 (x - width * 0.6, y - 900), (x + width * 0.5, y - 900), (x + width * 0.42, y - 460),
                 (x + width * 0.6, y - 60), Corner(x + width * 1.2, y + 64)], bark)
    svg += shape([Corner(x - width * 0.8, y + 50), (x - width * 0.44, y - 60), (x - width * 0.36, y - 460),
                  (x - width * 0.5, y - 900), (x - width * 0.2, y - 900), (x - width * 0.12, y - 400),
                  (x - width * 0.2, y - 50), Corner(x - width * 0.3, y + 54)], "#D9A57A", opacity=0.55)
    svg += brush([(x, y - 620), (x + way * 120, y - 800), (x + way * 270, y - 900)], [width * 0.7, width * 0.4, 12],
                 bark)
    for i, (aside, above, radius, colour) in enumerate([
            (-150, 900, 240, light), (170, 980, 260, dark), (0, 1130, 290, light), (way * 300, 900, 190, dark),
            (-60, 1010, 230, dark), (way * 180, 1120, 210, light), (way * 330, 1010, 150, light)]):
        svg += blot(x + aside, y - above, radius, colour, seed=seed + i, points=11, flat=0.82)
    for _ in range(46):
        angle = dice.uniform(0, 6.3)
        away = dice.uniform(60, 330)
        leaf_x = x + way * 90 + away * 1.1 * math.cos(angle)
        leaf_y = y - 1010 + away * 0.75 * math.sin(angle)
        svg += leaf(leaf_x, leaf_y, dice.uniform(26, 44), dice.uniform(0, 3), 15,
                    "#E6E89A" if leaf_y < y - 980 else "#8FBE7E", opacity=0.75)
    return svg


def sunbeams():
    svg = ""
    for x, opacity in ((300, 0.34), (470, 0.28), (620, 0.22)):
        svg += polygon([(x + 260, 100), (x + 350, 100), (x + 40, 1700), (x - 170, 1700)],
                       Fade(x + 300, 100, x - 60, 1700,
                            [(0, "#FFF9DC", 0), (0.4, "#FFF9DC", opacity), (1, "#FFF9DC", 0)]))
    return svg


def lamp():
    svg = rect(826, 1240, 9, 300, IRON)
    svg += glow(830, 1220, 120, "#FFE08A", opacity=0.5)
    svg += rect(812, 1196, 37, 50, "#FFD98A", radius=8)
    svg += rect(806, 1184, 49, 14, IRON, radius=5)
    svg += rect(820, 1244, 21, 10, IRON, radius=3)
    return svg


def bench():
    svg = glow(880, 1660, 190, "#2F5F5C", opacity=0.5, flat=0.16)
    for y in (1500, 1528, 1556):
        svg += rect(760, y, 240, 18, WOOD, radius=6)
        svg += rect(760, y, 240, 6, "#D79B78", radius=3, opacity=0.8)
    svg += rect(744, 1590, 272, 20, WOOD, radius=7)
    svg += rect(744, 1590, 272, 7, "#F0BA90", radius=4)
    svg += rect(774, 1500, 12, 168, IRON)
    svg += rect(976, 1500, 12, 168, IRON)
    return svg


def grass_and_flowers(dice):
    """Close by, on both sides of the path."""
    svg = ""
    for _ in range(70):
        x, y = dice.uniform(-20, 1100), dice.uniform(1900, 2360)
        if 180 < x < 900 and y < 2300:
            continue
        svg += leaf(x, y, dice.uniform(50, 120), -math.pi / 2 + dice.uniform(-0.5, 0.5), 14,
                    dice.choice(["#3F7A68", "#6BA577", "#2C5C58"]))
    for _ in range(26):
        x = dice.choice((dice.uniform(0, 200), dice.uniform(880, 1080)))
        y = dice.uniform(1760, 2260)
        svg += circle(x, y, dice.uniform(6, 12), dice.choice(["#FFF3E0", "#FF9E8E", "#FFD27A"]))
    return svg
