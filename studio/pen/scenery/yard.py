"""A yard at night between old houses, with five doors, a pear tree and a lamp."""
import random

from lights import HEIGHT, WIDTH, glow
from plants import blot
from svg import Fade, brush, circle, group, line, polygon, rect, shape

LIGHT = {"gain": [1.0, 0.92, 0.96], "lift": 0, "rim": "#FFD8A0", "veil": "#7A5070", "from": "right",
         "paint": {}}
BARK = "#3A2438"
IRON = "#1E1634"
ROOF = "#2A1E40"


def yard():
    dice = random.Random(67)
    svg = sky(dice)
    svg += wall_at_the_end(dice)
    svg += houses()
    svg += door(22, 0, "#3F7A80")
    svg += door(188, 0.62, "#C4606A")
    svg += door(1060, 0, "#E0A04A")
    svg += door(960, 0.35, "#5E6AA0", is_ajar=True)
    svg += door(866, 0.75, "#6A9A6E")
    svg += washing_line()
    svg += paving(dice)
    svg += pear_tree()
    svg += group("translate(182 24)", lamp())
    return svg, LIGHT


def sky(dice):
    svg = rect(0, 0, WIDTH, 1300, [(0, "#1A2148"), (0.6, "#4A4A80"), (1, "#A87A94")])
    for _ in range(26):
        svg += circle(dice.uniform(300, 780), dice.uniform(30, 520), dice.uniform(1.4, 3), "#FFF3DC",
                      opacity=round(dice.uniform(0.4, 0.9), 2))
    return svg


def wall_at_the_end(dice):
    """Old bricks, and a strip of newer ones."""
    svg = rect(300, 640, 480, 880, [(0, "#6E4A62"), (1, "#B57A66")])
    for row in range(29):
        for column in range(11):
            if dice.random() < 0.55:
                x = 300 + column * 46 - row % 2 * 23
                svg += rect(max(300, x), 648 + row * 30, min(42, 780 - x), 25,
                            dice.choice(["#8A5A64", "#C98A70", "#5E3E58"]), radius=3,
                            opacity=round(dice.uniform(0.2, 0.5), 2))
    svg += rect(486, 640, 108, 880, "#D9A084", opacity=0.6)
    for row in range(39):
        svg += rect(488 + row % 2 * 52, 646 + row * 22, 52, 19, "#F0BE9A", radius=2, opacity=0.5)
    return svg + polygon([(290, 640), (790, 640), (790, 620), (290, 620)], "#3A2848")


def houses():
    svg = polygon([(0, 250), (300, 560), (300, 1530), (0, 1800)],
                  Fade(0, 0, 300, 0, [(0, "#3F2E58"), (1, "#8A5A70")]))
    svg += polygon([(WIDTH, 210), (780, 560), (780, 1530), (WIDTH, 1800)],
                   Fade(WIDTH, 0, 780, 0, [(0, "#4A3258"), (1, "#A06A70")]))
    svg += polygon([(-10, 230), (310, 556), (300, 590), (-10, 290)], ROOF)
    svg += polygon([(1090, 190), (770, 556), (780, 590), (1090, 250)], ROOF)
    return svg


def on_house(x, height):
    """A point on one of the two houses, which narrow towards the end of the yard."""
    depth = min(x, WIDTH - x) / 300
    return x, 1800 - 270 * depth - height * (1 - 0.36 * depth)


def board(left, right, bottom, top):
    """The corners of a rectangle on one of the two houses; bottom and top are heights above the ground."""
    return [on_house(left, top), on_house(right, top), on_house(right, bottom), on_house(left, bottom)]


def door(x, depth, colour, is_ajar=False):
    """A door with a lit window above it, or one that is ajar. x: its nearer edge; depth: from 0 to 1, at the end."""
    width = 84 * (1 - 0.42 * depth)
    is_left = x < WIDTH / 2
    left, right = (x, x + width) if is_left else (x - width, x)
    middle = (left + right) / 2
    svg = polygon(board(left - 8, right + 8, 0, 470), "#F0C49A", opacity=0.85)
    svg += polygon(board(left, right, 0, 454), colour)
    svg += polygon(board(left + width * 0.16, right - width * 0.16, 40, 200), "#1E1430", opacity=0.22)
    svg += polygon(board(left + width * 0.16, right - width * 0.16, 236, 410), "#1E1430", opacity=0.22)
    if is_ajar:
        svg += polygon(board(left, left + 9, 0, 452), "#FFE2A0")
        svg += glow(*on_house(left, 200), 150, "#FFD48E")
    knob = right - width * 0.14 if is_left else left + width * 0.14
    svg += circle(knob, on_house(middle, 222)[1], 5, "#FFE0A0")
    svg += polygon(board(left - 14, right + 14, -14, 4), "#D9B89A", opacity=0.9)
    if not is_ajar:
        svg += polygon(board(left + 2, right - 2, 620, 790), "#FFF0D8", opacity=0.9)
        svg += polygon(board(left + 9, right - 9, 632, 778), "#FFC86E")
        svg += polygon(board(middle - 3, middle + 3, 632, 778), "#FFF0D8", opacity=0.9)
        svg += glow(*on_house(middle, 700), 130, "#FFC878", opacity=0.45)
    return svg


def washing_line():
    svg = brush([(90, 600), (540, 760), (990, 580)], 4, "#F3D9C0")
    for x, y, width, height, colour in ((250, 672, 84, 150, "#FFF3E4"),
                                        (352, 706, 60, 104, "#F08A7A"),
                                        (430, 728, 96, 128, "#8FB8C8"),
                                        (640, 724, 70, 150, "#F6D08A"),
                                        (728, 694, 96, 108, "#FFF3E4"),
                                        (842, 650, 52, 92, "#B58AC0")):
        right, bottom = x + width, y + height
        corner = (right, y + (6 if x < 500 else -10))
        svg += polygon([(x, y), corner, (right + 6, bottom), (x - 5, bottom - 6)], colour)
        svg += polygon([(x + width * 0.62, y + 2), corner, (right + 6, bottom), (x + width * 0.62, bottom - 3)],
                       "#3A2458", opacity=0.2)
    return svg


def paving(dice):
    """Rows of stones that shine in the light of the lamp, larger the nearer they are."""
    svg = polygon([(300, 1530), (780, 1530), (1180, 1880), (1180, HEIGHT), (-100, HEIGHT), (-100, 1880)],
                  Fade(0, 1530, 0, HEIGHT, [(0, "#D09A7C"), (0.3, "#7E5A74"), (1, "#2A1E40")]))
    y, height = 1544, 15
    while y < HEIGHT:
        nearness = (y - 1530) / 350
        x = 300 - nearness * 400
        while x < 780 + nearness * 400:
            width = height * dice.uniform(2, 2.9)
            svg += rect(x, y, width - height * 0.2, height * 0.84, dice.choice(["#F3C49A", "#4A3458", "#B5846E"]),
                        radius=height * 0.3, opacity=round(dice.uniform(0.1, 0.3), 2))
            x += width
        y += height
        height *= 1.12
    return svg


def pear_tree():
    svg = brush([(372, 1540), (366, 1340), (392, 1180)], [32, 24, 14], BARK)
    svg += brush([(368, 1330), (330, 1210), (320, 1120)], [16, 11, 6], BARK)
    for x, y, radius, colour in ((340, 1150, 92, "#3F6A60"), (440, 1140, 96, "#4E7E66"), (390, 1050, 110, "#5A8E6E"),
                                 (350, 1060, 60, "#8AB480"), (440, 1060, 54, "#9AC08A")):
        svg += blot(x, y, radius, colour, seed=x, points=11, flat=0.84, opacity=0.96)
    for x, y in ((330, 1176), (392, 1126), (448, 1176), (420, 1060), (350, 1070), (476, 1110)):
        svg += shape([(x, y - 17), (x + 6, y - 4), (x + 12, y + 10), (x, y + 19), (x - 12, y + 10), (x - 6, y - 4)],
                     "#F0CE6A")
        svg += brush([(x, y - 16), (x + 4, y - 25)], [3, 2], BARK)
    return svg


def lamp():
    """A street lamp, and a moth beside it."""
    svg = glow(664, 1570, 430, "#FFD48E", opacity=0.8, flat=0.26)
    svg += glow(664, 1010, 520, "#FFC878")
    svg += rect(656, 1050, 16, 520, IRON)
    svg += rect(660, 1060, 4, 500, "#E8A868", opacity=0.7)
    svg += polygon([(630, 1570), (698, 1570), (686, 1540), (642, 1540)], IRON)
    svg += rect(624, 1098, 80, 9, IRON, radius=4)
    svg += polygon([(624, 950), (704, 950), (690, 1052), (638, 1052)], "#FFF0C4")
    svg += polygon([(614, 952), (714, 952), (664, 904)], IRON)
    svg += circle(664, 900, 9, IRON)
    svg += line([(664, 952), (664, 1050)], 4, IRON)
    svg += rect(632, 1046, 64, 12, IRON, radius=3)
    svg += glow(664, 1002, 170, "#FFF3C8", opacity=0.9)
    svg += brush([(724, 968), (738, 956), (750, 966)], [0, 8, 0], "#FFF3DC")
    svg += brush([(738, 966), (746, 978), (756, 976)], [0, 6, 0], "#FFF3DC")
    return svg
