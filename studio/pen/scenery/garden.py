"""An allotment in the evening sun: beans on poles, a shed, sunflowers, a washing line."""
import math
import random

from lights import HEIGHT, WIDTH, glow, haze
from plants import blot, cloud, leaf, plant
from svg import brush, circle, line, polygon, rect, shape

LIGHT = {"gain": [1.03, 1.0, 0.93], "lift": 0, "rim": "#FFF0BE", "veil": "#F3EFC8", "from": "left",
         "paint": {"sky": ["#DCEBD6", "#8FC9DC", "#FFEDC0"], "shed": ["#C4604A", "#8A3A3A", "#A84A42"],
                   "roof": ["#7A3E46"], "fence": ["#E8D8C0", "#D9C0A8"], "trees": ["#A9CBA0"]}}
WHITE = "#FFF6E8"
STALK = "#4E8A5A"


def garden():
    dice = random.Random(47)
    svg = rect(0, 0, WIDTH, 1400, [(0, "#8FC9DC"), (0.6, "#DCEBD6"), (1, "#FFEDC0")])
    svg += glow(300, 900, 680, "#FFF3C8", opacity=0.9)
    svg += cloud(260, 300, 170, "#fff", opacity=0.8)
    svg += cloud(820, 220, 150, "#fff", opacity=0.8)
    for i in range(13):  # treetops
        svg += blot(-30 + i * 95, 1090 + dice.uniform(-30, 30), dice.uniform(80, 130), "#A9CBA0", seed=i, flat=0.9,
                    opacity=0.85)
    svg += haze(880, 1300, "#FFF0C8", 0, 0.7)
    svg += fence()
    svg += shed()
    svg += washing_line()
    svg += rect(0, 1340, WIDTH, HEIGHT - 1340, [(0, "#B8CC7E"), (0.3, "#86AC6A"), (1, "#3F6A54")])  # the grass
    svg += bed(1420, 0.7)
    svg += bed(1560, 1)
    svg += bed(1760, 1.4)
    svg += beans(dice)
    svg += sunflower(960, 1180, 70)
    svg += sunflower(1050, 1060, 60)
    svg += sunflower(880, 1290, 52)
    return svg, LIGHT


def fence():
    svg = ""
    for i in range(19):
        svg += rect(i * 62 - 8, 1090 + i % 2 * 6, 46, 260, "#E8D8C0", radius=8)
        svg += rect(i * 62 + 22, 1090 + i % 2 * 6, 16, 260, "#C4A898", radius=6, opacity=0.5)
    svg += rect(0, 1160, WIDTH, 20, "#D9C0A8")
    return svg


def shed():
    """A red shed with a window, flowers on the sill, and a door."""
    svg = rect(640, 800, 400, 560, "#C4604A")
    for i in range(9):
        svg += rect(640 + i * 50, 800, 5, 560, "#8A3A3A", opacity=0.5)
    svg += polygon([(600, 820), (840, 620), (1090, 820)], "#7A3E46")
    svg += polygon([(600, 820), (840, 620), (846, 644), (636, 826)], "#F0A07A", opacity=0.7)
    svg += rect(700, 900, 130, 150, WHITE, radius=6)
    svg += rect(714, 914, 102, 122, [(0, "#5A7A8A"), (1, "#A8C4C0")])
    svg += rect(760, 914, 9, 122, WHITE)
    svg += rect(690, 1050, 150, 18, WHITE, radius=4)
    for i in range(7):
        svg += circle(704 + i * 20, 1044, 11, ["#FF8B7A", "#FFD05E", "#FFFFFF"][i % 3])
    svg += rect(880, 940, 110, 420, "#8A3A3A", radius=5)
    svg += rect(890, 950, 90, 400, "#A84A42", radius=4)
    svg += circle(960, 1160, 7, "#F6C46B")
    return svg


def washing_line():
    svg = line([(60, 560), (60, 1300)], 12, "#8A6A54")
    svg += brush([(60, 600), (300, 660), (640, 690)], 4, "#6A5A5A")
    for x, y, width, height, colour in ((120, 622, 70, 120, "#F08A8A"), (210, 644, 90, 90, "#FFFDF6"),
                                        (320, 664, 60, 130, "#5E8FC4"), (400, 674, 110, 100, "#F6D07A"),
                                        (530, 684, 60, 110, "#FFFDF6")):
        right, bottom = x + width, y + height
        svg += polygon([(x, y), (right, y + 8), (right + 8, bottom), (x - 6, bottom - 8)], colour)
        svg += polygon([(x + width * 0.6, y + 5), (right, y + 8), (right + 8, bottom), (x + width * 0.6, bottom - 3)],
                       "#5A4A7A", opacity=0.14)
        svg += rect(x + 4, y - 8, 7, 18, "#C98F5A", radius=2)  # the pegs
        svg += rect(right - 10, y - 2, 7, 18, "#C98F5A", radius=2)
    return svg


def bed(y, size):
    """A row of lettuce, with a tomato here and there."""
    svg = shape([(-20, y), (300, y - 20 * size), (800, y - 16 * size), (1100, y), (1100, y + 60 * size),
                 (-20, y + 60 * size)], "#7A5248")
    for i in range(int(15 / size)):
        x = i * 78 * size + 20
        svg += plant(x, y + 10, 90 * size, ["#8FC46A", "#6AA85E", "#B8D87A"], seed=i + y, leaves=8, spread=1.2,
                     width=0.4)
        if i % 3 == 0:
            svg += circle(x, y - 14 * size, 15 * size, "#E0503E")
    return svg


def beans(dice):
    """Three poles that meet above, with leaves and red flowers."""
    svg = ""
    for x in (30, 130, 230):
        svg += line([(x, 1500), (150 + (x - 130) * 0.15, 760)], 11, "#A8744E")
    for i in range(46):
        height = dice.random()
        x = 130 + dice.uniform(-110, 110) * (1 - height * 0.8)
        y = 1480 - height * 680
        svg += leaf(x, y, dice.uniform(40, 70), dice.uniform(0, 6.3), 26, dice.choice([STALK, "#6FAE6A", "#3A7050"]))
        if i % 4 == 0:
            svg += circle(x, y, 8, "#F0604E")
    return svg


def sunflower(x, y, radius):
    svg = brush([(x, y), (x + 14, y + 200), (x, y + 420)], [14, 16, 18], STALK)
    svg += leaf(x + 10, y + 190, 110, 0.4, 46, "#5E9E64")
    svg += leaf(x + 10, y + 240, 110, 2.7, 46, STALK)
    for i in range(16):
        angle = i * 0.393
        svg += leaf(x + radius * 0.4 * math.cos(angle), y + radius * 0.4 * math.sin(angle), radius * 0.75, angle,
                    radius * 0.3, "#F6B72C" if i % 2 else "#FFD24E")
    svg += circle(x, y, radius * 0.5, "#6A3E34")
    svg += circle(x - 4, y - 4, radius * 0.3, "#8A5640")
    return svg
