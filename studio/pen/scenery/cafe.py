"""A café at dusk, seen from the pavement: its awning on the left, a street of lit houses behind it."""
import random

from curves import number, toward
from lights import HEIGHT, WIDTH, glow, haze, string_of_lights
from plants import plant, pot
from svg import Fade, circle, element, line, path, polygon, rect, shape

LIGHT = {"gain": [1.03, 0.93, 0.93], "lift": 0, "rim": "#FFC27E", "veil": "#E88A7E", "from": "left",
         "paint": {"awning": ["#FF5E6E"], "front": ["#5E3558", "#3B2348", "#2E1B3C"],
                   "inside": ["#FFD992", "#FFB45E", "#F58F5A"], "sky": ["#6A3E78", "#2C2350"],
                   "glow": ["#D9707A", "#F7A77C", "#FFD09A", "#F39A8A"],
                   "town": ["#8E4E74", "#B8667A", "#C4707A", "#A75C78", "#6B3D66", "#472B54"]}}
FRONT = "#3B2348"
IRON = "#2E1B3C"
TABLE = "#1E1230"


def cafe():
    dice = random.Random(3)
    svg = sky()
    svg += far_houses(dice)
    svg += haze(900, 1560, "#FFB58A", 0, 0.75)
    svg += house_on_the_right()
    svg += polygon([(0, 1640), (560, 1520), (900, 1540), (1080, 1600), (1080, HEIGHT), (0, HEIGHT)],
                   Fade(0, 1520, 0, HEIGHT, [(0, "#C5747A"), (0.25, "#7B4A70"), (1, "#2E1E42")]))  # the pavement
    svg += front(dice)
    svg += awning()
    svg += glow(300, 1300, 620, "#FFB060", opacity=0.38)
    svg += string_of_lights(-20, 560, 1100, 520, 110, 13, "#FFE9B0", "#FFC46B")
    svg += string_of_lights(-20, 330, 1100, 640, 60, 11, "#FFE9B0", "#FFC46B", radius=7)
    svg += glow(320, 1720, 460, "#FFB060", opacity=0.55, flat=0.28)  # light on the pavement
    svg += glow(860, 1640, 260, "#FFC98E", opacity=0.4, flat=0.22)
    svg += lamp_post()
    svg += plant(640, 1560, 170, ["#4E5A52", "#6C6B52", "#3A4A4C"], seed=4)
    svg += pot(640, 1550, 110, 110, "#A8523E", "#6E3140")
    svg += table(760, 1800, 1)
    svg += table(250, 2030, 1.45)
    return svg, LIGHT


def sky():
    svg = rect(0, 0, WIDTH, 1500,
               [(0, "#2C2350"), (0.35, "#6A3E78"), (0.62, "#D9707A"), (0.8, "#F7A77C"), (1, "#FFD09A")])
    for x, y, width in ((640, 300, 460), (820, 420, 380), (560, 520, 300)):
        svg += shape([(x, y), (x + width * 0.3, y - 16), (x + width * 0.7, y - 8), (x + width, y + 6),
                      (x + width * 0.6, y + 18), (x + width * 0.2, y + 14)], "#F39A8A", opacity=0.3)  # a cloud
    return svg


def far_houses(dice):
    svg = ""
    for x, y, width, colour in ((560, 930, 120, "#B8667A"), (670, 980, 100, "#C4707A"), (760, 900, 130, "#A75C78"),
                                (880, 860, 200, "#8E4E74")):
        svg += rect(x, y, width, 700, colour)
        svg += polygon([(x - 8, y), (x + width / 2, y - 60), (x + width + 8, y)], colour)
        for column in range(3):
            for floor in range(4):
                if dice.random() < 0.6:
                    svg += rect(x + 14 + column * (width - 30) / 3, y + 34 + floor * 86, width * 0.14, 40, "#FFD48E",
                                radius=3, opacity=0.75)
    return svg


def house_on_the_right():
    svg = polygon([(900, 620), (1080, 560), (1080, 1600), (900, 1560)],
                  Fade(900, 0, 1080, 0, [(0, "#6B3D66"), (1, "#472B54")]))
    for floor in range(4):
        top = 760 + floor * 190
        for left, right in ((930, 974), (1010, 1062)):
            bottom = top + 120 - (left - 900) * 0.2
            is_lit = (floor + left // 80) % 3
            svg += polygon([(left, top - (left - 900) * 0.3), (right, top - (right - 900) * 0.3), (right, bottom),
                            (left, bottom)], "#FFCB7E" if is_lit else "#3A234A", opacity=0.9)
    return svg


def front(dice):
    """The wall, and what is seen through the big window."""
    svg = polygon([(0, 500), (620, 690), (620, 1560), (0, 1720)], Fade(0, 0, 620, 0, [(0, FRONT), (1, "#5E3558")]))
    svg += polygon([(0, 800), (560, 880), (560, 1480), (0, 1560)],
                   Fade(0, 800, 560, 1500, [(0, "#FFB45E"), (0.5, "#FFD992"), (1, "#F58F5A")]))
    svg += shelves(dice)
    for x, y in ((110, 930), (290, 950), (450, 965)):
        svg += hanging_lamp(x, y)
    svg += polygon([(0, 1380), (560, 1350), (560, 1480), (0, 1560)], "#8A4636", opacity=0.85)  # the counter
    for x in (0, 186, 372, 552):  # bars of the window
        svg += polygon([(x - 5, 800 + x * 0.143), (x + 8, 802 + x * 0.143), (x + 8, 1558 - x * 0.143),
                        (x - 5, 1560 - x * 0.143)], FRONT)
    svg += polygon([(0, 1556), (560, 1478), (620, 1476), (620, 1560), (0, 1720)], IRON)
    return svg


def shelves(dice):
    svg = polygon([(0, 1000), (560, 1040), (560, 1052), (0, 1014)], "#B4603F", opacity=0.8)
    svg += polygon([(0, 1150), (560, 1160), (560, 1172), (0, 1164)], "#B4603F", opacity=0.8)
    for i in range(26):  # a bottle above, a jar below
        x = 14 + i * 21
        height = dice.uniform(38, 74)
        svg += rect(x, 1000 + x * 0.071 - height, 12, height, dice.choice(["#C4673F", "#8C4A3E", "#E9904E", "#7A4A52"]),
                    radius=4, opacity=0.75)
        height = dice.uniform(30, 60)
        svg += rect(x, 1150 + x * 0.018 - height, 14, height, dice.choice(["#C4673F", "#8C4A3E", "#F3B26A", "#A8583F"]),
                    radius=5, opacity=0.7)
    return svg


def hanging_lamp(x, y):
    svg = line([(x, 830), (x, y)], 3, "#6E3A3A")
    svg += polygon([(x - 34, y + 22), (x - 12, y - 10), (x + 12, y - 10), (x + 34, y + 22)], "#6E3A3A")
    svg += glow(x, y + 40, 130, "#FFF1C4", opacity=0.9)
    svg += circle(x, y + 26, 12, "#FFF7DF")
    return svg


def awning():
    """Nine strips of cloth, each with a round flap at its lower end."""
    svg = ""
    for i in range(9):
        colour = "#FF5E6E" if i % 2 else "#FFEBDD"
        (x1, y1), (x2, y2) = (toward((0, 690), (640, 800), share) for share in (i / 9, (i + 1) / 9))
        x3, y3 = x2 + 44, y2 + 150 - (i + 1) / 9 * 34
        x4, y4 = x1 + 44, y1 + 150 - i / 9 * 34
        svg += polygon([(x1, y1), (x2, y2), (x3, y3), (x4, y4)], colour)
        svg += path(f"M{number(x4)} {number(y4)}L{number(x3)} {number(y3)}"
                    f"Q{number(x3 - 4)} {number(y3 + 44)} {number((x4 + x3) / 2)} {number((y4 + y3) / 2 + 40)}"
                    f"Q{number(x4 + 2)} {number(y4 + 44)} {number(x4)} {number(y4)}z", colour)
    svg += polygon([(0, 690), (640, 800), (684, 916), (0, 870)],
                   Fade(0, 690, 0, 900, [(0, "#3A1E48", 0.55), (1, "#3A1E48", 0.05)]))
    return svg


def lamp_post():
    svg = rect(846, 1010, 12, 590, IRON)
    svg += polygon([(826, 1010), (878, 1010), (868, 930), (836, 930)], "#FFE2A0")
    svg += polygon([(822, 930), (882, 930), (852, 900)], IRON)
    svg += glow(852, 968, 220, "#FFD48E", opacity=0.75)
    return svg


def table(x, y, size):
    """A round table with two cups and a candle; x, y is the middle of its top."""
    svg = glow(x, y + 250 * size, 230 * size, TABLE, flat=0.2)
    svg += rect(x - 8 * size, y, 16 * size, 240 * size, TABLE)
    svg += element("ellipse", cx=x, cy=y + 246 * size, rx=74 * size, ry=15 * size, fill=TABLE)
    svg += element("ellipse", cx=x, cy=y + 12 * size, rx=176 * size, ry=38 * size, fill=TABLE)
    svg += element("ellipse", cx=x, cy=y, rx=176 * size, ry=36 * size, fill="#7A4560")
    svg += element("ellipse", cx=x - 20 * size, cy=y - 4 * size, rx=130 * size, ry=22 * size, fill="#F7A77C",
                   opacity=".45")
    for cup in (-70, 64):
        svg += element("ellipse", cx=x + cup * size, cy=y + 2 * size, rx=44 * size, ry=10 * size, fill="#E4C4C0")
        svg += path(f"M{x + (cup - 26) * size} {y - 36 * size}h{52 * size}q-2 {36 * size} -{18 * size} {36 * size}"
                    f"h-{16 * size}q-{16 * size} 0 -{18 * size} -{36 * size}z", "#FFF3E6")
        svg += element("ellipse", cx=x + cup * size, cy=y - 36 * size, rx=26 * size, ry=6 * size, fill="#6E3A3A")
    svg += circle(x, y - 26 * size, 10 * size, "#FFE9B0")
    svg += rect(x - 12 * size, y - 22 * size, 24 * size, 20 * size, "#FFC46B", radius=4, opacity=0.8)
    svg += glow(x, y - 26 * size, 110 * size, "#FFD48E", opacity=0.8)
    return svg
