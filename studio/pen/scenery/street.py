"""A street that climbs from the harbour; a tram comes down it."""
import random

from lights import HEIGHT, WIDTH, glow, haze
from plants import cloud
from svg import Fade, brush, circle, line, polygon, rect

LIGHT = {"gain": [1.02, 0.96, 0.95], "lift": 0, "rim": "#FFE3BC", "veil": "#E9CDB8", "from": "middle",
         "paint": {"sky": ["#B9C9D8", "#5E86B8", "#FFDDB8", "#FFD0A0"], "one": ["#C9705A"], "two": ["#E0A868"],
                   "three": ["#B5808A"], "four": ["#D9B890"], "five": ["#6F98A0"], "six": ["#E6C08A"],
                   "seven": ["#C47868"], "eight": ["#A8A8B0"], "far": ["#C9A0A0", "#D9B4A4"], "tram": ["#B5303E"]}}
WIRE = "#3A3448"
IRON = "#2E2A40"


def street():
    dice = random.Random(33)
    svg = rect(0, 0, WIDTH, 1300, [(0, "#5E86B8"), (0.5, "#B9C9D8"), (0.85, "#FFDDB8"), (1, "#FFD0A0")])
    svg += glow(540, 1040, 560, "#FFF0CC", opacity=0.9)
    svg += cloud(300, 280, 170, "#FFF6EC", opacity=0.7)
    svg += cloud(800, 210, 140, "#FFF6EC", opacity=0.7)
    svg += far_houses()
    svg += haze(760, 1240, "#FFE0BC", 0.1, 0.9)
    svg += houses(dice, ["#C9705A", "#E0A868", "#B5808A", "#D9B890", "#C9A0A0"], ["#7A4450", "#5A4A64"], is_left=True)
    svg += houses(dice, ["#6F98A0", "#E6C08A", "#C47868", "#A8A8B0", "#D9B4A4"], ["#5A4A64", "#8A4E50"], is_left=False)
    svg += wires()
    svg += tram()
    svg += road()
    for x, size in ((150, 1.3), (930, 1.3), (330, 0.7), (750, 0.7)):
        svg += street_lamp(x, size)
    return svg, LIGHT


def far_houses():
    svg = ""
    for x, y, width, colour in ((380, 860, 90, "#D9B0A8"), (460, 820, 80, "#C9A0A4"), (540, 850, 90, "#E0BCA8"),
                                (620, 810, 90, "#CFA6A6")):
        svg += rect(x, y, width, 500, colour)
        svg += polygon([(x - 5, y), (x + width / 2, y - 40), (x + width + 5, y)], "#A87E88")
    return svg


def houses(dice, colours, roofs, is_left):
    """The houses on one side of the street, from the closest one on."""
    svg = ""
    left = -10
    for i, (width, top) in enumerate([(150, 330), (110, 440), (84, 300), (64, 400), (46, 330)]):
        right = left + width
        svg += front(is_left, [(left, top), (right, top), (right, 1420), (left, 1420)], colours[i])
        svg += front(is_left, [(left - 6, top), (left + width * 0.5, top - 110), (right + 6, top)], roofs[i % 2])
        for y in range(top + 60, 1080, 160):
            for share in (0.16, 0.58):
                x1 = left + width * share
                x2 = x1 + width * 0.24
                svg += front(is_left, [(x1, y), (x2, y), (x2, y + 96), (x1, y + 96)],
                             "#FFE3A0" if dice.random() < 0.35 else "#4E6880")
                x1 -= width * 0.03
                x2 += width * 0.03
                svg += front(is_left, [(x1, y + 98), (x2, y + 98), (x2, y + 110), (x1, y + 110)], "#FFF3E0",
                             opacity=0.8)
        svg += shop(is_left, left, right, ["#E0563F", "#2F8F84", "#F0B04A"][i % 3])
        left = right
    return svg


def shop(is_left, left, right, awning):
    svg = front(is_left, [(left, 1120), (right, 1120), (right, 1420), (left, 1420)], "#4A3448", opacity=0.35)
    svg += front(is_left, [(left + 4, 1110), (right - 4, 1110), (right - 10, 1160), (left - 4, 1160)], awning)
    return svg


def front(is_left, points, fill, opacity=None):
    """A polygon on the houses: x counts from the edge of the picture, and all shrinks towards the end of the street."""
    seen = []
    for x, y in points:
        seen.append((x if is_left else WIDTH - x, 1180 + (y - 1180) * (1 - x / 560)))
    return polygon(seen, fill, opacity)


def wires():
    svg = ""
    for x in (470, 610):
        svg += line([(x, 1000), (540 + (x - 540) * 8, 0)], 3, WIRE, opacity=0.7)
    for y, reach in ((560, 560), (760, 300)):
        svg += brush([(540 - reach, y), (540, y + 30), (540 + reach, y)], 4, WIRE, opacity=0.6)
    return svg


def tram():
    svg = rect(452, 1010, 176, 250, "#B5303E", radius=26)
    svg += rect(452, 1130, 176, 24, "#FFF3E0")
    svg += rect(466, 1040, 148, 86, "#BFDCE0", radius=12)
    svg += rect(536, 1040, 8, 86, "#B5303E")
    svg += rect(496, 1016, 88, 20, "#2A2030", radius=5)
    svg += circle(540, 1190, 17, "#FFF0B8")
    svg += glow(540, 1190, 110, "#FFE9A0", opacity=0.8)
    svg += rect(468, 1240, 144, 24, "#3A2430", radius=6)
    svg += line([(520, 1010), (548, 930)], 5, WIRE)
    return svg


def road():
    """The road with its rails, between two pavements."""
    svg = polygon([(440, 1260), (640, 1260), (1280, 2400), (-200, 2400)],
                  Fade(0, 1260, 0, HEIGHT, [(0, "#F0C8A4"), (0.3, "#B08A90"), (1, "#5A4864")]))
    for pavement in ([(0, 1420), (440, 1250), (440, 1262), (-200, 2400), (-200, 1420)],
                     [(WIDTH, 1420), (640, 1250), (640, 1262), (1280, 2400), (1280, 1420)]):
        svg += polygon(pavement, Fade(0, 1260, 0, HEIGHT, [(0, "#E3C0A8"), (1, "#7A6474")]))
    for far, near in ((490, 250), (590, 830)):
        svg += polygon([(far - 2, 1262), (far + 2, 1262), (near + 12, HEIGHT), (near - 12, HEIGHT)], "#FFF0D8",
                       opacity=0.85)
    return svg


def street_lamp(x, size):
    top = 1180 - 360 * size
    svg = rect(x - 5 * size, top, 10 * size, 520 * size, IRON)
    svg += rect(x - 20 * size, top - 50, 40 * size, 54 * size, "#FFE9B0", radius=8)
    svg += polygon([(x - 28 * size, top - 48), (x, top - 76), (x + 28 * size, top - 48)], IRON)
    svg += glow(x, top - 24, 130 * size, "#FFDF9A")
    return svg
