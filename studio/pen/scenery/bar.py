"""A hotel's bar after closing time: one lamp on one table, the harbour outside."""
import random

from curves import Corner
from lights import HEIGHT, WIDTH, glow
from svg import Fade, circle, cropped, ellipse, line, path, polygon, rect, shape

LIGHT = {"gain": [1.02, 0.9, 0.92], "lift": 0, "rim": "#FFC98E", "veil": "#7A2E48", "from": "right",
         "paint": {}}
BLACK = "#1A0E26"
BRASS = "#E6B45E"
DARK_WOOD = "#2B1430"
RED = "#E0536A"


def bar():
    svg = wall()
    svg += window()
    svg += curtain(150, 384, 136, 318)
    svg += curtain(700, 934, 762, 950)
    svg += rect(120, 220, 840, 44, BRASS, radius=20)  # the rail
    svg += rect(120, 246, 840, 18, "#8A5A38", radius=9, opacity=0.7)
    svg += polygon([(0, 0), (WIDTH, 0), (WIDTH, 900), (0, 900)],
                   Fade(0, 0, 0, 900, [(0, "#140A20", 0.75), (1, "#140A20", 0)]))  # it's dark below the ceiling
    svg += floor()
    svg += table_with_chairs_on_it(420, 1576, 0.8)
    svg += table_with_chairs_on_it(610, 1600, 0.9)
    svg += piano()
    svg += pillar()
    svg += table(212, 1430)
    return svg, LIGHT


def wall():
    svg = rect(0, 0, WIDTH, 1560, [(0, "#1C1028"), (0.45, "#43203F"), (1, "#6E2F48")])
    for x in (20, 236, 740, 956):  # panels
        svg += rect(x, 1130, 190, 330, DARK_WOOD, radius=8, opacity=0.45)
        svg += rect(x + 10, 1140, 170, 310, "#7E3A50", radius=6, opacity=0.35)
        svg += rect(x + 22, 1152, 146, 286, "#54263F", radius=5, opacity=0.6)
    svg += rect(0, 1090, WIDTH, 16, "#A8603F", opacity=0.7)
    svg += rect(0, 1106, WIDTH, 8, DARK_WOOD, opacity=0.6)
    svg += rect(0, 1480, WIDTH, 70, DARK_WOOD)
    svg += rect(0, 1480, WIDTH, 8, "#8A4A48", opacity=0.8)
    return svg


def window():
    svg = rect(312, 402, 456, 796, "#8A4A48", radius=12)
    svg += cropped(330, 420, 420, 760, harbour())
    for x in (466, 606):
        svg += rect(x, 420, 8, 760, "#6E3440")
    svg += rect(330, 690, 420, 8, "#6E3440")
    svg += rect(296, 1180, 488, 26, "#A8603F", radius=6)
    svg += rect(296, 1200, 488, 10, "#3A1A30", opacity=0.6)
    return svg


def harbour():
    """A liner under the moon."""
    dice = random.Random(6)
    svg = rect(330, 420, 420, 760, [(0, "#1E2A5A"), (0.55, "#4A4C8A"), (0.78, "#9A6A92"), (1, "#2A2F5C")])
    svg += circle(640, 560, 34, "#FFF1C8")
    svg += glow(640, 560, 150, "#FFE2A0", opacity=0.5)
    for _ in range(16):
        svg += circle(dice.uniform(350, 740), dice.uniform(450, 800), dice.uniform(1.4, 3), "#FFF3E0", opacity=0.7)
    svg += rect(330, 1010, 420, 200, "#27305E")  # the water

    svg += polygon([(346, 900), (750, 906), (750, 1012), (404, 1012)], "#F3E6EA")
    svg += polygon([(366, 944), (750, 950), (750, 1012), (404, 1012)], "#3A3F76")
    svg += rect(372, 940, 380, 7, RED)
    svg += rect(470, 850, 290, 56, "#E4D0DC", radius=6)
    svg += rect(520, 806, 240, 46, "#F3E6EA", radius=6)
    svg += polygon([(610, 806), (622, 730), (676, 730), (680, 806)], RED)  # the funnel
    svg += rect(618, 742, 60, 14, "#FFF3E6")
    for x, y, count in ((486, 868, 9), (536, 822, 7), (452, 922, 10)):  # cabins, most of them lit
        for i in range(count):
            svg += rect(x + i * 31, y, 16, 18, "#FFD48E", radius=4, opacity=0.95 if dice.random() < 0.8 else 0.25)
    for _ in range(22):  # their light on the water
        svg += rect(dice.uniform(340, 700), dice.uniform(1024, 1170), dice.uniform(16, 60), 4, "#FFC98E", radius=2,
                    opacity=dice.uniform(0.25, 0.75))
    return svg


def curtain(left, right, bottom_left, bottom_right):
    """Seven folds of velvet, each with a shadow and a light edge."""
    svg = polygon([(left, 250), (right, 250), (bottom_right, 1504), (bottom_left, 1504)], "#A82A42")
    for fold in range(7):
        for start, end, colour, opacity in ((0.5, 1, "#6E1830", 0.85), (0.12, 0.3, RED, 0.55)):
            x1, x2 = (left + (right - left) * (fold + edge) / 7 for edge in (start, end))
            x3, x4 = (bottom_left + (bottom_right - bottom_left) * (fold + edge) / 7 for edge in (start, end))
            svg += polygon([(x1, 250), (x2, 250), (x4, 1504), (x3, 1504)], colour, opacity)
    return svg


def floor():
    svg = rect(0, 1545, WIDTH, HEIGHT - 1545, [(0, "#7A3A44"), (0.3, "#4A2238"), (1, "#1E1026")])
    for i in range(-4, 5):
        svg += polygon([(540 + i * 150, 1545), (544 + i * 150, 1545), (548 + i * 430, HEIGHT), (540 + i * 430, HEIGHT)],
                       "#1E1026", opacity=0.35)
    return svg


def table_with_chairs_on_it(x, y, size):
    """Two chairs lie upside down on a round table; x, y is the middle of its top."""
    colour = "#241230"
    svg = rect(x - 7 * size, y, 14 * size, 170 * size, colour)
    svg += ellipse(x, y + 172 * size, 60 * size, 12 * size, colour)
    svg += ellipse(x, y, 122 * size, 20 * size, "#5A2A44")
    for chair, side in ((-52, 1), (52, -1)):
        svg += rect(x + (chair - 38) * size, y - 34 * size, 76 * size, 16 * size, colour, radius=6)
        for leg in (-32, 32):
            svg += line([(x + (chair + leg) * size, y - 30 * size), (x + (chair + leg * 1.25) * size, y - 150 * size)],
                        7 * size, colour)
        svg += line([(x + (chair + side * 30) * size, y - 24 * size), (x + (chair + side * 40) * size, y + 60 * size)],
                    9 * size, colour)
    return svg


def piano():
    """A grand piano with its lid shut, and a sheet on the music stand."""
    svg = glow(900, 1880, 330, "#0E0616", opacity=0.7, flat=0.16)
    for x in (740, 1010):
        svg += rect(x, 1690, 20, 190, BLACK)
        svg += circle(x + 10, 1884, 12, BRASS)
    svg += shape([Corner(1120, 1560), (830, 1556), (680, 1580), (656, 1620), Corner(662, 1700), Corner(1120, 1720)],
                 BLACK)
    svg += shape([Corner(1120, 1546), (840, 1540), (684, 1564), (660, 1602), (780, 1616), Corner(1120, 1620)],
                 "#3E2440")
    svg += shape([(1040, 1560), (840, 1552), (714, 1574), (830, 1584)], "#B8667A", opacity=0.35)
    svg += polygon([(850, 1546), (970, 1540), (960, 1474), (866, 1470)], "#2E1A36")
    svg += polygon([(866, 1538), (954, 1534), (948, 1484), (878, 1482)], "#F3E2CC", opacity=0.85)
    return svg


def pillar():
    svg = rect(-30, 0, 130, 1800, Fade(-30, 0, 100, 0, [(0, "#8A5038"), (0.6, "#E9A86A"), (1, "#7A3A44")]))
    svg += rect(-30, 1740, 150, 70, "#8A5038", radius=6)
    svg += rect(-30, 1740, 150, 12, "#F0B478", radius=4, opacity=0.8)
    for x in (-4, 30, 62):
        svg += rect(x, 60, 8, 1670, "#54263F", radius=4, opacity=0.4)
    return svg


def table(x, y):
    """The table with the lamp and a card; x, y is the middle of its top."""
    svg = glow(x, y + 330, 480, "#FFB060", opacity=0.55, flat=0.26)
    svg += glow(x, y + 316, 200, "#140A20", opacity=0.7, flat=0.2)
    svg += rect(x - 9, y, 18, 310, BLACK)
    svg += ellipse(x, y + 314, 90, 18, BLACK)
    svg += ellipse(x, y + 12, 190, 34, BLACK)
    svg += ellipse(x, y, 190, 32, "#8A3A4E")
    svg += ellipse(x, y - 3, 140, 20, "#FFC98E", opacity=".5")

    svg += glow(x, y - 130, 430, "#FFCF86", opacity=0.75)
    svg += rect(x - 6, y - 110, 12, 106, BRASS)
    svg += ellipse(x, y - 4, 44, 9, BRASS)
    svg += path(f"M{x - 86} {y - 104}L{x - 50} {y - 204}h100l36 100z", "#FFE7B0")
    svg += path(f"M{x + 30} {y - 204}h20l36 100h-34z", "#F0B478", opacity=0.6)
    svg += rect(x - 86, y - 110, 172, 10, RED, radius=4)

    svg += polygon([(x - 150, y + 2), (x - 134, y - 46), (x - 74, y - 44), (x - 80, y + 8)], "#FFF6E8")
    svg += polygon([(x - 80, y + 8), (x - 74, y - 44), (x - 60, y + 2)], "#D9BFA4")
    svg += rect(x - 132, y - 24, 44, 5, "#B5483F", radius=2)
    return svg
