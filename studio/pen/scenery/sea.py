"""The open sea from the deck of a ship: waves, heavy clouds, an albatross, a lifebuoy on the rail."""
import math
import random

from curves import Corner, with_corners
from lights import HEIGHT, WIDTH, glow, haze
from svg import Fade, brush, circle, line, polygon, rect, shape

LIGHT = {"gain": [0.97, 0.98, 1.0], "lift": 0.01, "rim": "#FFF0D0", "veil": "#C4D6D4",
         "from": "right",
         "paint": {"sky": ["#B9CFCC", "#6F90A6", "#3E5878"],
                   "water": ["#5F93A2", "#2F627C", "#3F7C90", "#1E4A66", "#7DA4B0", "#4E7C92"]}}


def sea():
    dice = random.Random(11)
    svg = sky()
    svg += albatross()
    svg += haze(1000, 1240, "#FBE8C8", 0, 0.7)
    svg += wave(1215, 14, 2.4, 0.4, "#A9C2C4", "#7FA3B0", "#FFF3DC", 5)
    svg += wave(1275, 34, 1.7, 1.5, "#7DA4B0", "#4E7C92", "#F6F2E4", 8)
    for _ in range(22):
        x, y = dice.uniform(0, WIDTH), dice.uniform(1290, 1370)
        svg += brush([(x - 60, y), (x, y - 4), (x + 60, y + 2)], [0, 5, 0], "#DCE9E4", opacity=0.4, steps=4)
    svg += wave(1400, 88, 1.1, 2.6, "#5F93A2", "#2F627C", "#FFFAF0", 15)
    for _ in range(26):
        x, y = dice.uniform(-20, WIDTH), dice.uniform(1440, 1560)
        svg += brush([(x - 90, y), (x - 10, y - 9), (x + 90, y + 6)], [0, 8, 0], "#9FC6C8", opacity=0.35, steps=5)
    svg += wave(1590, 64, 1.5, 5.1, "#3F7C90", "#1E4A66", "#FFFFFF", 20)
    for _ in range(60):  # spray
        svg += circle(dice.uniform(0, WIDTH), 1530 + dice.uniform(-70, 40), dice.uniform(2, 7), "#FFFFFF",
                      opacity=round(dice.uniform(0.4, 0.9), 2))
    svg += deck()
    svg += rail()
    svg += lifebuoy()
    return svg, LIGHT


def sky():
    svg = rect(0, 0, WIDTH, 1300, [(0, "#3E5878"), (0.35, "#6F90A6"), (0.7, "#B9CFCC"), (1, "#F3DDB8")])
    svg += glow(760, 1120, 640, "#FFF0CC", opacity=0.75)
    svg += cloud(-120, 260, 760, 90, "#2F4664", 0.55)
    svg += cloud(420, 180, 820, 110, "#35506E", 0.5)
    svg += cloud(-60, 470, 620, 70, "#54748E", 0.5)
    svg += cloud(500, 520, 700, 80, "#5A7C94", 0.5)
    svg += cloud(80, 720, 520, 48, "#8FB0B8", 0.55)
    svg += cloud(600, 770, 560, 52, "#93B4BA", 0.5)
    svg += cloud(240, 930, 460, 30, "#E9DCC4", 0.5)
    return svg


def cloud(x, y, width, height, colour, opacity):
    return shape([(x, y), (x + width * 0.2, y - height * 0.6), (x + width * 0.5, y - height),
                  (x + width * 0.78, y - height * 0.5), (x + width, y + height * 0.1),
                  (x + width * 0.7, y + height * 0.45), (x + width * 0.3, y + height * 0.35)], colour, opacity)


def albatross():
    svg = brush([(150, 640), (230, 604), (310, 622), (352, 640), (400, 616), (486, 600), (560, 650)],
                [0, 9, 14, 20, 14, 9, 0], "#FFF6EC", steps=18)
    svg += brush([(150, 640), (196, 616), (236, 606)], [0, 7, 4], "#3E4A5E")
    svg += brush([(560, 650), (520, 618), (482, 602)], [0, 7, 4], "#3E4A5E")
    svg += shape([(330, 630), (356, 624), (384, 636), (356, 652)], "#FFF6EC")
    return svg


def wave(y, height, crests, phase, light, dark, foam, foam_width):
    """Water from a wavy upper edge down to the lower end of the picture, with foam on the edge."""
    edge = []
    for x in range(-60, 1161, 60):
        turns = x / 1080 * crests * math.pi
        edge.append((x, y - height * (math.sin(turns + phase) * 0.7 + math.sin(turns * 2.3 + phase * 2) * 0.3)))
    svg = shape([*with_corners(edge), Corner(1160, 2400), Corner(-60, 2400)],
                Fade(0, y - height, 0, y + 520, [(0, light), (0.4, dark), (1, dark)]))
    widths = [foam_width * (0.4 + 0.6 * abs(math.sin(i * 1.7 + phase))) for i in range(len(edge))]
    return svg + brush(edge, widths, foam, opacity=0.9, steps=40)


def deck():
    svg = polygon([(-20, 1830), (1100, 1770), (1100, 2360), (-20, 2360)],
                  Fade(0, 1780, 0, HEIGHT, [(0, "#E9E2D4"), (0.4, "#C9C2BC"), (1, "#8E8C98")]))
    for i in range(9):
        svg += line([(-20 + i * 150, 1826 - i * 8), (-160 + i * 186, 2360)], 4, "#8A8690", opacity=0.45)
    svg += polygon([(-20, 1822), (1100, 1762), (1100, 1786), (-20, 1848)], "#FFFDF6")
    svg += polygon([(-20, 1848), (1100, 1786), (1100, 1800), (-20, 1864)], "#5A6478", opacity=0.6)
    return svg


def rail():
    svg = ""
    for x in (60, 400, 740, 1050):
        svg += line([(x, 1380 - x * 0.05), (x + 6, 1826 - x * 0.053)], 13, "#DCE3E8")
        svg += line([(x - 3, 1390 - x * 0.05), (x + 2, 1818 - x * 0.053)], 4, "#FFFFFF", opacity=0.9)
    for y in (1400, 1570):
        svg += line([(-20, y), (400, y - 12), (740, y - 30), (1100, y - 52)], 6, "#EEF2F2")
    return svg


def lifebuoy():
    svg = circle(880, 1640, 104, "#F2642E")
    svg += circle(880, 1640, 52, "#2F627C")
    for angle in (0.6, 2.2, 3.75, 5.3):
        stripe = [(880 + 78 * math.cos(angle + turn), 1640 + 78 * math.sin(angle + turn)) for turn in (-0.2, 0, 0.2)]
        svg += brush(stripe, 50, "#FFF6EC")
    svg += brush([(806, 1580), (846, 1544), (902, 1540)], [0, 10, 0], "#FFB48E", opacity=0.8)
    return svg
