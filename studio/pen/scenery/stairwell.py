"""The stairs of an old house, with a piano that would like to go up them."""
from curves import Corner
from lights import HEIGHT, WIDTH
from plants import plant, pot
from scenery.pianos import upright
from svg import Fade, brush, circle, group, line, polygon, rect, shape

LIGHT = {"gain": [1.0, 1.0, 0.93], "lift": 0, "rim": "#FFF6D0", "veil": "#D4DCC4", "from": "middle",
         "paint": {}}
WHITE = "#FFF8EA"
YELLOW = "#F0C05A"
DOOR = "#8A4A3E"
RAIL = "#8A4A34"


def stairwell():
    svg = wall()
    svg += window()
    svg += door()
    svg += broom()
    svg += stairs()
    svg += banister()
    svg += floor()
    svg += upright(196, 1640, 1.05)
    svg += blanket()
    return svg, LIGHT


def wall():
    svg = rect(0, 0, WIDTH, 1560, [(0, "#9AB8A8"), (0.55, "#C4D4BC"), (1, "#B5C4A8")])
    svg += rect(0, 1050, WIDTH, 510, "#5E8A7C")
    svg += rect(0, 1036, WIDTH, 18, "#F0E0BC")
    svg += rect(0, 1036, WIDTH, 6, "#FFF9E6")
    for i in range(6):
        svg += rect(20 + i * 180, 1100, 150, 400, "#6E9A8A", radius=6)
    return svg


def window():
    """A tall window with a plant, and the sunlight that it lets in."""
    svg = rect(380, 180, 260, 560, WHITE, radius=120)
    svg += rect(402, 202, 216, 520, [(0, "#A8D4E4"), (1, "#FFF0CC")], radius=104)
    svg += rect(505, 202, 10, 520, WHITE)
    svg += rect(402, 420, 216, 10, WHITE)
    svg += rect(360, 736, 300, 24, WHITE, radius=6)
    svg += polygon([(402, 300), (618, 300), (420, 1560), (60, 1560)],
                   Fade(500, 300, 240, 1560, [(0, "#FFF6D0", 0.5), (1, "#FFF6D0", 0)]))
    svg += plant(610, 730, 90, ["#5E9474", "#86B07E"], seed=9, leaves=11)
    svg += pot(610, 712, 56, 32, "#E8795E", "#9E4A44")
    return svg


def door():
    svg = rect(40, 640, 270, 900, "#F6EAD0", radius=8)
    svg += rect(62, 664, 226, 876, "#A8604A", radius=4)
    svg += rect(84, 700, 182, 300, DOOR, radius=5)
    svg += rect(84, 1040, 182, 420, DOOR, radius=5)
    svg += rect(94, 710, 162, 280, "#B56E54", radius=4)
    svg += rect(94, 1050, 162, 400, "#B56E54", radius=4)
    svg += circle(266, 1100, 12, YELLOW)
    svg += rect(130, 770, 90, 38, YELLOW, radius=5)  # the name
    svg += rect(142, 784, 66, 7, "#7A4A34", radius=3)
    return svg


def broom():
    svg = line([(338, 1540), (322, 980)], 12, "#D9A878")
    svg += polygon([(306, 1440), (364, 1440), (382, 1550), (292, 1550)], YELLOW)
    for i in range(6):
        svg += line([(316 + i * 10, 1452), (306 + i * 13, 1546)], 3, "#B58A3A")
    return svg


def stairs():
    svg = ""
    for i in range(11):
        x, y = 640 + i * 62, 1500 - i * 88
        svg += polygon([(x, y), (1120, y), (1120, y + 90), (x, y + 90)], "#C9925E" if i % 2 else "#BF8654")
        svg += rect(x - 12, y - 10, 1120 - x, 20, "#F0C494", radius=4)
        svg += rect(x, y + 10, 1120 - x, 9, "#7A4A3A", opacity=0.4)
    return svg


def banister():
    svg = ""
    for i in range(7):
        x, y = 676 + i * 62, 1484 - i * 88
        svg += rect(x - 6, y - 236, 12, 236, WHITE, radius=4)
        svg += circle(x, y - 120, 13, WHITE)
    svg += line([(636, 1310), (1090, 660)], 30, RAIL)
    svg += line([(632, 1302), (1086, 652)], 9, "#D98A60")
    svg += rect(596, 1240, 56, 300, RAIL, radius=8)
    svg += circle(624, 1222, 42, "#A85E40")
    svg += circle(612, 1208, 12, "#F0B08A", opacity=0.7)
    return svg


def floor():
    svg = rect(0, 1560, WIDTH, HEIGHT - 1560, [(0, "#E8D8BC"), (0.5, "#BFA890"), (1, "#6A5A5E")])
    for row in range(7):
        y = 1560 + row * row * 12 + row * 34
        height = 34 + row * 24
        width = 90 + row * 34
        for column in range(-1, int(WIDTH / width) + 2):
            x = column * width - row * 14
            if (column + row) % 2:
                svg += polygon([(x, y), (x + width, y), (x + width - 14, y + height), (x - 14, y + height)], "#5E8A7C",
                               opacity=0.32)
    return svg


def blanket():
    """The blue blanket on the piano."""
    svg = shape([Corner(-14, 1206), (250, 1176), Corner(512, 1204), (528, 1380), Corner(506, 1500), (400, 1460),
                 (300, 1490), (160, 1452), (20, 1488), Corner(-30, 1460)], "#5E6AA8")
    for x in (60, 170, 290, 400, 480):
        svg += brush([(x, 1200), (x + 6, 1340), (x - 6, 1466)], [0, 20, 10], "#3A4480", opacity=0.4)
    for y in (1250, 1400):
        svg += brush([(-20, y), (250, y - 26), (516, y)], 13, YELLOW, opacity=0.9)
    return group("translate(-66 -134) scale(1.05)", svg)
