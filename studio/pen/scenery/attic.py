"""A room under the roof: slanted beams, a window in the slope, a bed with too many cushions."""
import random

from curves import Corner
from lights import WIDTH, glow, string_of_lights
from plants import plant, pot
from svg import Fade, brush, circle, cropped, line, path, polygon, rect, rotated, shape

LIGHT = {"gain": [1.03, 0.95, 0.92], "lift": 0, "rim": "#FFE0B4", "veil": "#F0D9C4", "from": "middle",
         "paint": {"wall": ["#F6E6D0", "#E8D0B8", "#F3DCC0", "#D9B89A", "#E6CDB2", "#C9A88E"],
                   "blanket": ["#6A8AB0", "#8FA8C8"], "beams": ["#A87250", "#9A6A4E", "#B57E5A"],
                   "sky": ["#C98AA8", "#3F4A8A", "#F6C4A0"], "cushions": ["#F0B04A", "#F6D0C4"]}}
FRAME = "#FFF8EC"
RACK = "#7A4A3E"


def attic():
    dice = random.Random(53)
    svg = rect(0, 0, WIDTH, 1600, [(0, "#E8D0B8"), (1, "#F6E6D0")])
    svg += slopes()
    svg += window(dice)
    svg += string_of_lights(-20, 300, 560, 300, 34, 11, "#FFF3CC", "#FFD07A", wire="#8A5A44", radius=6, strength=0.6)
    svg += string_of_lights(520, 300, 1100, 300, 34, 11, "#FFF3CC", "#FFD07A", wire="#8A5A44", radius=6, strength=0.6)
    svg += clothes_rack()
    svg += shelf()
    svg += rect(0, 1600, WIDTH, 740, [(0, "#9A6A5A"), (1, "#4A2E40")])  # the floor
    svg += bed()
    svg += cushion(160, 1190, 230, "#FFFFFF", -6)
    svg += cushion(420, 1180, 230, "#F6D0C4", 3)
    svg += cushion(690, 1190, 250, "#FFFFFF", -2)
    svg += cushion(300, 1280, 180, "#F0B04A", 8)
    svg += cushion(620, 1290, 190, "#C4606A", -7)
    return svg, LIGHT


def slopes():
    """The two sides of the roof, and the beams."""
    svg = polygon([(0, 0), (420, 0), (0, 900)], Fade(0, 0, 300, 600, [(0, "#C9A88E"), (1, "#E6CDB2")]))
    svg += polygon([(WIDTH, 0), (660, 0), (WIDTH, 900)], Fade(WIDTH, 0, 760, 600, [(0, "#D9B89A"), (1, "#F3DCC0")]))
    svg += polygon([(420, 0), (450, 0), (0, 964), (0, 900)], "#9A6A4E")
    svg += polygon([(660, 0), (630, 0), (WIDTH, 964), (WIDTH, 900)], "#B57E5A")
    svg += rect(0, 250, WIDTH, 34, "#A87250")
    svg += rect(0, 250, WIDTH, 10, "#E0B088", opacity=0.8)
    return svg


def window(dice):
    svg = rect(390, 350, 300, 380, FRAME, radius=12)
    svg += rect(408, 368, 264, 344, [(0, "#3F4A8A"), (0.7, "#C98AA8"), (1, "#F6C4A0")])
    svg += cropped(408, 368, 264, 344, moon_and_roofs(dice))
    svg += rect(534, 368, 12, 344, FRAME)
    svg += rect(408, 530, 264, 10, FRAME)
    svg += rect(370, 724, 340, 22, "#FFFDF6", radius=5)
    svg += plant(450, 722, 90, ["#5E9474", "#86B07E"], seed=3, leaves=11)
    svg += pot(450, 700, 56, 32, "#E8795E", "#9E4A44")
    return svg


def moon_and_roofs(dice):
    svg = circle(610, 440, 26, "#FFF0D0")
    for _ in range(22):
        svg += circle(dice.uniform(410, 670), dice.uniform(370, 560), 2.4, "#fff", opacity=0.8)
    svg += polygon([(400, 640), (470, 580), (540, 640), (540, 720), (400, 720)], "#5A3E64")
    svg += polygon([(530, 660), (610, 600), (690, 660), (690, 720), (530, 720)], "#4A3458")
    svg += rect(456, 650, 20, 26, "#FFD98A")
    svg += rect(600, 660, 20, 26, "#FFD98A")
    return svg


def clothes_rack():
    svg = line([(50, 760), (330, 760)], 9, RACK)
    svg += line([(70, 760), (70, 1400)], 9, RACK)
    svg += line([(310, 760), (310, 1400)], 9, RACK)
    for x, length, colour in ((110, 330, "#3F6C8A"), (160, 280, "#F0B04A"), (212, 360, "#C4504A"),
                              (262, 300, "#F3E6D6")):
        svg += brush([(x - 6, 770), (x, 752), (x + 8, 760)], 4, "#3A2438")  # the hook
        svg += shape([Corner(x - 12, 776), Corner(x + 12, 776), (x + 34, 820), Corner(x + 30, 776 + length),
                      Corner(x - 30, 776 + length), (x - 34, 820)], colour)
        svg += brush([(x + 6, 810), (x + 14, 776 + length * 0.6), (x + 12, 770 + length)], [0, 12, 6], "#2A1B34",
                     opacity=0.18)  # a fold
    return svg


def shelf():
    """Three books and a lamp."""
    svg = rect(800, 1000, 280, 24, "#9A5E44", radius=4)
    for x, height, colour in ((812, 120, "#8A3A4E"), (846, 100, "#E6C48A"), (880, 130, "#3F6C70")):
        svg += rect(x, 1000 - height, 29, height, colour, radius=3)
        svg += rect(x, 1016 - height, 29, 7, "#FFE3A8", opacity=0.6)
    svg += glow(960, 820, 260, "#FFE0A0", opacity=0.7)
    svg += path("M908 880l18-90h70l18 90z", "#FFF0C4")
    svg += rect(956, 880, 9, 60, "#8A5A44")
    svg += rect(930, 936, 62, 12, "#8A5A44", radius=5)
    return svg


def bed():
    svg = rect(120, 1130, 900, 420, "#8A5240", radius=60)
    svg += rect(120, 1130, 900, 50, "#C98A66", radius=30, opacity=0.7)
    svg += rect(90, 1330, 960, 420, "#FFF9F0", radius=50)
    svg += rect(90, 1480, 960, 320, "#6A8AB0", radius=40)
    for i in range(8):
        svg += rect(90 + i * 120, 1480, 50, 320, "#8FA8C8", opacity=0.6)
    return svg


def cushion(x, y, width, colour, angle):
    svg = rect(x + 8, y + 14, width, 150, "#7A5A64", radius=44, opacity=0.2)
    svg += rect(x, y, width, 150, colour, radius=44)
    svg += brush([(x + 30, y + 120), (x + width / 2, y + 132), (x + width - 30, y + 112)], [0, 10, 0], "#7A5A7A",
                 opacity=0.2)
    return rotated(angle, x + width / 2, y + 80, svg)
