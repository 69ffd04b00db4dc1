"""Net Street at four in the morning, seen from a roof: people sit on their roofs, and one lamp is on.

In the second drawing the street is flooded.
"""
import random

from curves import Corner
from lights import HEIGHT, WIDTH, glow
from svg import brush, circle, cropped, ellipse, group, path, polygon, rect, shape

LIGHT = {"gain": [0.93, 0.92, 1.03], "lift": 0, "rim": "#FFE0B0", "veil": "#2A3A6A", "from": "right",
         "paint": {}}
STREET = 1150  # its height in the view
SHADOW = "#241C40"
IRON = "#141030"
STAR = "#FFF6DC"


def roofs():
    dice = random.Random(89)
    svg = sky(dice)
    svg += sea(dice)
    svg += houses()
    svg += street_lamp()
    svg += paving(dice)
    svg += near_roof()
    return svg, LIGHT


def flood():
    dice = random.Random(89)
    svg = sky(dice)
    svg += sea(dice)
    street = houses() + street_lamp()
    svg += street
    svg += water(street, dice)
    svg += near_roof()
    return svg, LIGHT


def sky(dice):
    svg = rect(0, 0, WIDTH, 900, [(0, "#0A1230"), (0.6, "#22346A"), (1, "#4A6290")])
    for _ in range(110):
        svg += circle(dice.uniform(0, WIDTH), dice.uniform(20, 760), dice.uniform(1.4, 3.6), STAR,
                      opacity=round(dice.uniform(0.4, 1), 2))
    svg += glow(190, 260, 260, "#CFE0F4", opacity=0.5)
    svg += path("M186.6 214.1A46 46 0 1 0 226.9 287.4A42 42 0 0 1 186.6 214.1z", "#FFF8E4")  # the moon
    return svg


def sea(dice):
    """The sea behind the houses, with a buoy that's ringing."""
    svg = rect(0, 760, WIDTH, 400, [(0, "#5E7CA4"), (0.12, "#2A4274"), (1, "#182850")])
    for _ in range(26):
        svg += rect(dice.uniform(0, WIDTH), dice.uniform(772, 860), dice.uniform(30, 110), 3, "#A8C4DC", radius=2,
                    opacity=0.5)
    svg += polygon([(238, 812), (262, 812), (256, 770), (244, 770)], "#D9503E")
    svg += rect(230, 810, 40, 9, "#7A2E3A", radius=4)
    svg += circle(250, 764, 6, "#FFE08A")
    svg += glow(250, 764, 60, "#FFD05E", opacity=0.8)
    return svg


# --- The other side of the street ------------------------------------------------------------------------------------

def houses():
    svg = ""
    jackets = ("#5A6AA0", "#A8505E", "#3F7A70", "#C48A4A", "#7A5E9A")
    for i, (x, width, top, colour, door_colour, roof) in enumerate((
            (-30, 218, 880, "#6A5A80", "#3F7A80", "#3A3054"), (306, 170, 850, "#7A6284", "#B5505A", "#443458"),
            (476, 190, 900, "#5E6488", "#D9A04A", "#34345A"), (666, 160, 862, "#806A88", "#4E6AA0", "#463860"),
            (826, 290, 890, "#6E5E82", "#4E8A6A", "#3C325A"))):
        svg += house(x, width, top, colour, roof)
        svg += door(x + width * (0.3 if i % 2 else 0.62), door_colour)
        for seat in range(2 if width < 200 else 3):
            svg += person(x + width * (0.3 + seat * 0.26), top - 74, 1 + seat % 2 * 0.1, jackets[(i + seat * 2) % 5],
                          has_hat=(i + seat) % 4 == 0)
    return svg


def house(x, width, top, colour, roof):
    svg = rect(x, top, width, STREET - top, colour)
    svg += rect(x + width - 16, top, 16, STREET - top, SHADOW, opacity=0.3)
    svg += polygon([(x - 12, top + 4), (x + width * 0.22, top - 74), (x + width * 0.8, top - 74),
                    (x + width + 12, top + 4)], roof)
    svg += polygon([(x + width * 0.22, top - 74), (x + width * 0.8, top - 74), (x + width * 0.82, top - 66),
                    (x + width * 0.2, top - 66)], "#8F86B4", opacity=0.8)
    for share in (0.13, 0.55):  # two windows
        svg += rect(x + width * share, top + 34, width * 0.26, 64, SHADOW, radius=4)
        svg += rect(x + width * (share + 0.12), top + 34, 4, 64, colour)
    return svg


def door(x, colour):
    """A door, its three steps, and the sandbags in front of it."""
    svg = rect(x - 25, STREET - 142, 50, 106, colour, radius=4)
    svg += rect(x - 18, STREET - 134, 36, 40, SHADOW, radius=3, opacity=0.28)
    for step, stone in enumerate(("#C9B8C0", "#B5A4B4", "#A090A8")):
        svg += rect(x - 34 - step * 7, STREET - 36 + step * 12, 68 + step * 14, 12, stone, radius=2)
    for row in range(3):
        for bag in range(5 - row):
            svg += ellipse(x - 44 + bag * 22 + row * 11, STREET - 40 - row * 11, 14, 7.5,
                           ("#C9A880", "#B59470", "#D9BC94")[(bag + row) % 3])
    return svg


def person(x, y, size, jacket, has_hat):
    svg = shape([Corner(x - 24 * size, y + 4), (x - 22 * size, y - 34 * size), (x, y - 50 * size),
                 (x + 22 * size, y - 34 * size), Corner(x + 24 * size, y + 4)], jacket)
    svg += circle(x, y - 60 * size, 12 * size, "#D9A88C")
    if has_hat:
        return svg + shape([(x - 15 * size, y - 64 * size), (x, y - 82 * size), (x + 15 * size, y - 64 * size),
                            (x, y - 68 * size)], "#D9A04A")
    return svg + brush([(x - 12 * size, y - 62 * size), (x, y - 74 * size), (x + 12 * size, y - 62 * size)],
                       [3, 9 * size, 3], "#3A2438")


def street_lamp():
    svg = rect(984, STREET - 190, 12, 190, IRON)
    svg += polygon([(966, STREET - 280), (1014, STREET - 280), (1004, STREET - 194), (976, STREET - 194)], "#FFF3C8")
    svg += polygon([(958, STREET - 278), (1022, STREET - 278), (990, STREET - 310)], IRON)
    svg += rect(970, STREET - 196, 40, 10, IRON, radius=3)
    svg += rect(968, STREET - 12, 44, 12, IRON, radius=4)
    svg += glow(990, STREET - 236, 280, "#FFD48E", opacity=0.75)
    svg += glow(990, STREET - 236, 90, "#FFF6D8", opacity=0.9)
    return svg


# --- The street ------------------------------------------------------------------------------------------------------

def paving(dice):
    svg = rect(0, STREET, WIDTH, 320, [(0, "#7A6A84"), (0.4, "#4E4468"), (1, "#2A2448")])
    for row in range(27):
        for _ in range(5):
            svg += rect(dice.uniform(-40, WIDTH), STREET + 12 + row * 11, dice.uniform(40, 90), 9, "#A898B0", radius=4,
                        opacity=round(dice.uniform(0.12, 0.35), 2))
    return svg + glow(980, STREET + 46, 330, "#FFD48E", opacity=0.7, flat=0.2)


def water(street, dice):
    """The street once more, upside down, with the stars and the lamp in it."""
    top = STREET - 14
    mirror = rect(0, 0, WIDTH, STREET, [(0, "#0A1230"), (1, "#22346A")]) + street
    reflection = group(f"translate(0 {2 * top}) scale(1 -1)", mirror)
    reflection += rect(0, top, WIDTH, 330, "#0E1838", opacity=0.4)
    reflection += glow(990, STREET + 208, 190, "#FFD48E")
    reflection += circle(990, STREET + 208, 20, "#FFF6D8", opacity=0.85)
    for _ in range(26):
        reflection += circle(dice.uniform(0, WIDTH), dice.uniform(STREET + 190, STREET + 310), dice.uniform(1.4, 3),
                             STAR, opacity=0.8)
    svg = cropped(0, top, WIDTH, 330, reflection)
    for i in range(20):  # ripples
        svg += rect(dice.uniform(-40, WIDTH), STREET - 8 + i * 15, dice.uniform(60, 260), 3, "#BFD4EC", radius=2,
                    opacity=round(dice.uniform(0.14, 0.4), 2))
    return svg + rect(0, STREET - 16, WIDTH, 4, "#CFE0F4", radius=2, opacity=0.7)


def near_roof():
    """The roof on which the two sit, with its chimney."""
    svg = rect(0, 1440, WIDTH, HEIGHT - 1440, [(0, "#6E4458"), (0.3, "#4A2E4A"), (1, "#1E1430")])
    for row in range(17):
        y = 1440 + row * 54
        for column in range(-1, 16):
            x = column * 76 + row % 2 * 38
            svg += path(f"M{x} {y}h72v34q-36 34-72 0z", "#8A566A" if (column * 7 + row * 3) % 5 else "#9E6A74",
                        opacity=round(0.85 - row * 0.042, 2))
    svg += rect(0, 1424, WIDTH, 22, "#B58A8C", radius=8)
    svg += rect(0, 1424, WIDTH, 7, "#E8C0B0", radius=4, opacity=0.7)
    svg += rect(40, 1300, 92, 130, "#7A4A54", radius=5)
    svg += rect(30, 1290, 112, 20, "#A8707A", radius=5)
    svg += rect(60, 1262, 22, 32, "#C4605A", radius=4)
    svg += rect(92, 1262, 22, 32, "#C4605A", radius=4)
    return svg
