"""A classroom above the swimming baths: a glass roof with snow above it, warm steam, little tables for grown-ups."""
import random

from curves import number
from lights import HEIGHT, WIDTH, glow
from plants import plant, pot
from svg import brush, circle, line, polygon, rect, rotated

LIGHT = {"gain": [1.02, 0.99, 0.94], "lift": 0, "rim": "#FFF3D4", "veil": "#F3E6CC", "from": "middle",
         "paint": {}}
WHITE = "#FFFDF4"
CHALK = "#FFF6E8"
YELLOW_CHALK = "#F6C46B"
WOOD = "#7A5240"
# Letters that most alphabets share. Each is a list of lines, round the middle of the letter.
LETTERS = {
    "A": [[(-18, 24), (0, -22), (18, 24)], [(-10, 8), (10, 8)]],
    "B": [[(-14, 24), (-14, -22), (12, -14), (-8, 0), (16, 12), (-14, 24)]],
    "C": [[(16, -14), (-4, -22), (-18, 0), (-4, 24), (16, 14)]],
    "E": [[(16, -22), (-14, -22), (-14, 24), (16, 24)], [(-14, 0), (10, 0)]],
    "H": [[(-16, -22), (-16, 24)], [(16, -22), (16, 24)], [(-16, 0), (16, 0)]],
    "K": [[(16, -22), (-12, 2), (16, 24)], [(-14, -22), (-14, 24)]],
    "M": [[(-20, 24), (-16, -22), (0, 8), (16, -22), (20, 24)]],
    "O": [[(0, -22), (18, 0), (0, 24), (-18, 0), (0, -22)]],
    "T": [[(-18, -22), (18, -22)], [(0, -22), (0, 24)]],
}


def classroom():
    dice = random.Random(71)
    svg = rect(0, 0, WIDTH, 1500, [(0, "#E8DCC0"), (0.5, "#F6ECD4"), (1, "#F0DCC0")])
    svg += glass_roof(dice)
    svg += alphabet(dice)
    svg += blackboard()
    svg += towels()
    svg += sill()
    for x, y, radius in ((100, 1320, 260), (520, 1290, 300), (930, 1330, 280)):  # steam from the baths
        svg += glow(x, y, radius, "#FFFFFF", opacity=0.55, flat=0.4)
    svg += rect(0, 1420, WIDTH, HEIGHT - 1420, [(0, "#D9B898"), (0.4, "#B58A78"), (1, "#6A4A58")])  # the floor
    svg += rect(0, 1404, WIDTH, 20, WHITE)
    svg += table(190, 1560, 1)
    svg += table(860, 1560, 1)
    svg += table(530, 1800, 1.35)
    return svg, LIGHT


def glass_roof(dice):
    svg = rect(0, 0, WIDTH, 430, [(0, "#5E7FA8"), (1, "#BCD3DC")])
    for _ in range(60):  # snow
        svg += circle(dice.uniform(0, WIDTH), dice.uniform(0, 420), dice.uniform(3, 9), "#fff",
                      opacity=round(dice.uniform(0.25, 0.6), 2))
    for x in range(-60, 1200, 190):
        top = 540 + (x - 540) * 0.55
        svg += polygon([(top - 6, 0), (top + 6, 0), (x + 8, 440), (x - 8, 440)], WHITE)
    svg += rect(0, 206, WIDTH, 10, WHITE, opacity=0.9)
    svg += rect(0, 424, WIDTH, 24, WHITE)
    svg += rect(0, 446, WIDTH, 20, "#B59A80", opacity=0.3)
    return svg


def alphabet(dice):
    """Letters on small cards, which are pegged to a string."""
    svg = brush([(-10, 520), (270, 560), (540, 540), (810, 562), (1090, 516)], 4, "#8A6A5A", steps=20)
    colours = ["#E8795E", "#F0B84A", "#5E9A94", "#8A6AA8"]
    places = [(60, 536), (170, 552), (284, 562), (400, 556), (520, 548), (640, 550), (756, 560), (872, 552), (986, 534)]
    for i, (letter, (x, y)) in enumerate(zip(LETTERS, places)):
        card = rect(x - 36, y, 72, 88, "#FFFDF6", radius=6)
        card += rect(x - 8, y - 10, 16, 22, "#C98F5A", radius=3)
        for points in LETTERS[letter]:
            for (x1, y1), (x2, y2) in zip(points, points[1:]):
                card += line([(x + x1, y + 46 + y1), (x + x2, y + 46 + y2)], 8, colours[i % 4])
        svg += rotated(number(dice.uniform(-5, 5)), x, y, card)
    return svg


def blackboard():
    """An M, and a bridge over water."""
    svg = rect(150, 730, 640, 420, WOOD, radius=10, opacity=0.3)
    svg += rect(138, 716, 640, 420, "#B5774F", radius=12)
    svg += rect(138, 716, 640, 10, "#EDB98C", radius=6)
    svg += rect(158, 738, 600, 376, "#2E5A52", radius=5)
    svg += brush([(200, 1060), (420, 1010), (720, 1050)], [0, 70, 0], "#5E8A7E", opacity=0.25)  # wiped chalk
    for start, end in (((250, 990), (250, 850)), ((250, 850), (300, 940)), ((300, 940), (350, 850)),
                       ((350, 850), (350, 990))):
        svg += line([start, end], 13, CHALK)
    for x in (450, 566):
        svg += brush([(x, 990), (x + 6, 930), (x + 55, 896), (x + 104, 930), (x + 110, 990)], 9, YELLOW_CHALK, steps=20)
    svg += line([(430, 880), (700, 880)], 9, YELLOW_CHALK)
    for x in (470, 530, 600, 650):
        svg += brush([(x, 1002), (x + 22, 994), (x + 44, 1002)], [0, 7, 0], "#A9D0D8")
    svg += rect(230, 1030, 430, 6, YELLOW_CHALK, radius=3)
    svg += rect(126, 1130, 664, 20, "#8A5440", radius=6)
    svg += rect(300, 1116, 52, 14, CHALK, radius=6)  # chalk and a sponge
    svg += rect(380, 1116, 36, 14, "#F3B0A0", radius=6)
    svg += rect(470, 1108, 90, 24, "#D9604A", radius=6)
    return svg


def towels():
    svg = line([(806, 754), (1066, 754)], 11, WOOD)
    for x, colour in ((856, "#5E9AC0"), (934, "#F6D08A"), (1012, "#E88A7A")):
        svg += rect(x - 34, 752, 68, 250, colour, radius=5)
        svg += rect(x - 34, 940, 68, 15, "#FFFFFF", opacity=0.6)
        svg += brush([(x + 8, 766), (x + 15, 880), (x + 11, 996)], [0, 11, 6], "#3A2458", opacity=0.16)
        svg += brush([(x - 14, 764), (x - 19, 850), (x - 15, 930)], [0, 7, 0], "#3A2458", opacity=0.12)
    return svg


def sill():
    """A biscuit tin and a plant."""
    svg = rect(820, 1128, 280, 18, "#B5774F", radius=4)
    svg += rect(862, 1056, 130, 72, "#C4504A", radius=10)
    svg += rect(862, 1056, 130, 20, "#F0C05A", radius=8)
    svg += rect(880, 1088, 92, 24, "#FFF0D8", radius=5)
    svg += plant(1044, 1120, 90, ["#7FA878", "#A8C98A"], seed=7, leaves=11)
    svg += pot(1044, 1100, 56, 32, "#E8795E", "#9E4A44")
    return svg


def table(x, y, size):
    """A table with a book and a pencil; x, y is the middle of its top."""
    svg = glow(x, y + 190 * size, 200 * size, "#4A3040", opacity=0.4, flat=0.16)
    for leg in (-130, 130):
        svg += line([(x + leg * size, y), (x + leg * size * 1.1, y + 190 * size)], 13 * size, WOOD)
    svg += rect(x - 160 * size, y - 14 * size, 320 * size, 26 * size, "#F0C08E", radius=7)
    svg += rect(x - 160 * size, y - 14 * size, 320 * size, 8 * size, "#FFE3BC", radius=5)
    svg += rect(x - 80 * size, y - 28 * size, 110 * size, 14 * size, "#F2C13A", radius=4)
    svg += rect(x - 76 * size, y - 34 * size, 104 * size, 8 * size, CHALK, radius=3)
    svg += line([(x + 50 * size, y - 18 * size), (x + 120 * size, y - 24 * size)], 7 * size, "#5E9A94")
    return svg
