"""An old library in the evening: high shelves on both sides, a ladder, and a table with a green lamp."""
import random

from curves import Corner, mirrored
from lights import HEIGHT, WIDTH, glow
from svg import Fade, ellipse, line, path, polygon, rect, shape

LIGHT = {"gain": [1.0, 0.9, 0.82], "lift": 0, "rim": "#FFDC9A", "veil": "#7A4A4C", "from": "middle",
         "paint": {"window": ["#FFF0C4", "#FFE2A0", "#B8CFA0"],
                   "shelves": ["#5A3438", "#A8683F", "#8A5038", "#F0B478", "#2A1826"], "wall": ["#7A4A4C"],
                   "carpet": ["#D9605A", "#7A2A44"], "red": ["#B5483F", "#8A3A4E", "#A8603F"],
                   "gold": ["#E6C48A", "#D98A4A", "#F0DCC0"], "blue": ["#3F6C70", "#34506E", "#5E8F7E"]}}
WALL = "#7A4A4C"
BOOKS = ["#B5483F", "#D98A4A", "#3F6C70", "#E6C48A", "#6A4A78", "#8A3A4E", "#5E8F7E", "#F0DCC0", "#A8603F", "#34506E"]
FLOOR = 1456  # where it meets the far wall


def library():
    dice = random.Random(12)
    svg = rect(0, 0, WIDTH, HEIGHT, [(0, "#2B1D33"), (0.6, "#4A2E40"), (1, "#2A1A2C")])
    svg += far_wall()
    svg += shelves(dice, is_right=False)
    svg += shelves(dice, is_right=True)
    svg += floor()
    svg += ladder()
    svg += table()
    svg += lamp()
    svg += books_on_the_table()
    return svg, LIGHT


def far_wall():
    svg = rect(360, 300, 360, 1130, WALL)
    svg += path("M430 980V640a110 120 0 0 1 220 0V980z", "#FFF0C4")
    svg += shape([(430, 900), (500, 860), (580, 890), (650, 850), Corner(650, 980), Corner(430, 980)], "#B8CFA0")
    svg += glow(540, 760, 520, "#FFE2A0", opacity=0.85)
    for x in (500, 574):
        svg += rect(x, 520, 7, 460, WALL)
    for y in (640, 750, 860):
        svg += rect(430, y, 220, 6, WALL)
    return svg + rect(410, 980, 260, 20, "#B5774F")


# --- Shelves ---------------------------------------------------------------------------------------------------------

def shelves(dice, is_right):
    svg = on_wall(is_right, 0, -300, 372, 2100, "#5A3438")
    for top in range(-260, 1900, 240):
        bottom = top + 240
        svg += on_wall(is_right, 0, top + 8, 366, bottom - 6, "#2A1826")
        svg += books(dice, is_right, bottom - 14)
        svg += on_wall(is_right, 0, bottom - 16, 372, bottom + 6, "#A8683F")
        svg += on_wall(is_right, 0, bottom - 16, 372, bottom - 10, "#F0B478", opacity=0.8)
    for x in (0, 184, 362):
        svg += on_wall(is_right, x, -300, x + 10, 2100, "#8A5038")
    start, end = (WIDTH, WIDTH - 372) if is_right else (0, 372)
    return svg + on_wall(is_right, 0, -300, 372, 2100,
                         Fade(start, 0, end, 0, [(0, "#1E1228", 0.62), (0.6, "#1E1228", 0.2), (1, "#FFD08A", 0.22)]))


def books(dice, is_right, bottom):
    svg = ""
    x = 2
    while x < 360:
        width = dice.uniform(22, 48) * (1 - x / 560)
        top = bottom - 4 - 214 * dice.uniform(0.62, 0.94)
        colour = dice.choice(BOOKS)
        if dice.random() < 0.07:  # a gap
            x += width * 1.4
            continue
        end = min(x + width, 362)
        svg += on_wall(is_right, x, top, end, bottom, colour)
        svg += on_wall(is_right, x + width * 0.12, top, x + width * 0.3, bottom, "#fff", opacity=0.14)
        if dice.random() < 0.6:
            svg += on_wall(is_right, x, top + 26, end, top + 38, "#F6D08A", opacity=0.7)
        x += width + 1
    return svg


def on_wall(is_right, left, top, right, bottom, fill, opacity=None):
    """A rectangle on a wall of shelves, in perspective. Left and right are counted from the edge of the view."""
    corners = [(x, 900 + (y - 900) * (1 - x / 730))
               for x, y in ((left, top), (right, top), (right, bottom), (left, bottom))]
    return polygon(mirrored(corners, WIDTH / 2) if is_right else corners, fill, opacity)


# --- Between them ----------------------------------------------------------------------------------------------------

def floor():
    """The floor, and a red carpet with two golden stripes."""
    svg = polygon([(372, FLOOR), (708, FLOOR), (1080, 2010), (1080, HEIGHT), (0, HEIGHT), (0, 2010)],
                  Fade(0, FLOOR, 0, HEIGHT, [(0, "#B5774F"), (0.4, "#7A4A42"), (1, "#3A2230")]))
    svg += polygon([(450, FLOOR), (630, FLOOR), (900, HEIGHT), (180, HEIGHT)],
                   Fade(0, FLOOR, 0, HEIGHT, [(0, "#D9605A"), (1, "#7A2A44")]))
    gold = Fade(0, FLOOR, 0, HEIGHT, [(0, "#F6D08A"), (1, "#C98A4A")])
    svg += polygon([(462, FLOOR), (474, FLOOR), (262, HEIGHT), (226, HEIGHT)], gold)
    svg += polygon([(618, FLOOR), (606, FLOOR), (818, HEIGHT), (854, HEIGHT)], gold)
    svg += polygon([(430, FLOOR), (650, FLOOR), (800, 2200), (280, 2200)],
                   Fade(0, FLOOR, 0, 2200, [(0, "#FFF0C4", 0.45), (1, "#FFF0C4", 0)]))  # light from the window
    return svg


def ladder():
    svg = line([(248, 560), (330, 1900)], 15, "#D99A5E")
    svg += line([(330, 540), (424, 1850)], 15, "#D99A5E")
    for i in range(11):
        down = (i + 0.7) / 11.5
        svg += line([(248 + 82 * down, 560 + 1340 * down), (330 + 94 * down, 540 + 1310 * down)], 11, "#B5774F")
    return svg


def table():
    svg = glow(800, 2220, 380, "#140C1C", opacity=0.7, flat=0.16)
    svg += polygon([(560, 1880), (1080, 1840), (1080, 1900), (600, 1946)], "#D99A5E")
    svg += polygon([(600, 1946), (1080, 1900), (1080, 1940), (600, 1990)], "#8A5038")
    svg += rect(630, 1980, 30, 330, "#6A3C34")
    svg += rect(1030, 1936, 30, 360, "#6A3C34")
    return svg


def lamp():
    svg = rect(886, 1740, 12, 130, "#D9A441")
    svg += ellipse(892, 1876, 50, 12, "#D9A441")
    svg += glow(892, 1800, 330, "#FFE7A0", opacity=0.65)
    svg += path("M790 1746q10-72 102-72t102 72z", "#2F7A5E")
    svg += path("M800 1728q20-44 80-48q-44 14-56 50z", "#8FD0A4", opacity=0.8)
    svg += rect(790, 1742, 204, 10, "#FFF3C4", radius=5)
    return svg


def books_on_the_table():
    svg = ""
    for x, y, width, colour in ((660, 1866, 170, "#B5483F"), (666, 1842, 150, "#E6C48A"), (672, 1818, 160, "#3F6C70")):
        svg += rect(x, y, width, 24, colour, radius=4)
        svg += rect(x + width - 24, y + 4, 20, 16, "#FFF3E0", radius=2)
    return svg
