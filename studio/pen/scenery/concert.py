"""A stage before the concert: beams of coloured light, drums, a guitar, confetti."""
import math
import random

from curves import number
from lights import HEIGHT, WIDTH, glow, haze
from svg import Fade, circle, element, ellipse, line, path, polygon, rect, rotated, shape

LIGHT = {"gain": [1.0, 0.9, 1.0], "lift": 0, "rim": "#FF9EB4", "veil": "#8A2E7A", "from": "middle",
         "paint": {"sky": ["#8A2E7A", "#3A1A5E", "#D9507E"], "sun": ["#FF8B5E", "#FFB46E"], "violet": ["#7559FF"],
                   "pink": ["#FF5E7A"]}}
STEEL = "#0C0618"
DARK = "#1E0C34"
GOLD = "#F6C46B"


def concert():
    dice = random.Random(31)
    svg = backdrop()
    svg += truss()
    svg += beams()
    for x in (120, 320, 540, 760, 960):
        svg += lamp(x)
    svg += haze(1100, 1640, "#FF8BA0", 0, 0.35)
    svg += rect(0, 1560, WIDTH, 90, [(0, "#B5406E"), (1, "#5A2058")])  # the stage
    svg += rect(0, 1560, WIDTH, 8, "#FFB08A")
    svg += rect(0, 1650, WIDTH, HEIGHT - 1650, [(0, "#2A1040"), (1, "#0E0620")])
    svg += amplifier(30)
    svg += amplifier(860)
    svg += drums()
    svg += cymbal(330, 1290, 110, -8)
    svg += cymbal(770, 1270, 120, 9)
    svg += cymbal(690, 1220, 90, 5)
    svg += microphone()
    svg += guitar()
    svg += footlights()
    svg += confetti(dice)
    return svg, LIGHT


def backdrop():
    svg = rect(0, 0, WIDTH, 1640, [(0, "#120A26"), (0.45, "#3A1A5E"), (0.8, "#8A2E7A"), (1, "#D9507E")])
    svg += glow(540, 1180, 760, "#FF7A8E")
    svg += circle(540, 1040, 300, "#FF8B5E", opacity=0.9)
    svg += circle(540, 1040, 300, "#FF4F79", opacity=0.35)
    svg += circle(540, 1040, 214, "#FFB46E", opacity=0.85)
    svg += circle(540, 1040, 126, "#FFE3A8", opacity=0.95)
    return svg


def truss():
    svg = rect(0, 300, WIDTH, 14, STEEL)
    svg += rect(0, 380, WIDTH, 14, STEEL)
    for x in range(0, WIDTH, 90):
        svg += line([(x, 310), (x + 45, 384), (x + 90, 310)], 7, STEEL)
    return svg


def beams():
    svg = ""
    for x, angle, colour in ((120, -0.34, "#7559FF"), (320, 0.3, "#FF5E7A"), (540, 0, "#FFE3B0"),
                             (760, -0.3, "#2FC7C0"), (960, 0.34, "#7559FF"), (120, 0.34, "#FF8B5E"),
                             (960, -0.34, "#FF5E7A")):
        end = x + math.tan(angle) * 1500
        svg += polygon([(x - 14, 430), (x + 14, 430), (end + 190, 1900), (end - 190, 1900)],
                       Fade(x, 430, end, 1900, [(0, colour, 0.72), (0.5, colour, 0.26), (1, colour, 0)]))
    return svg


def lamp(x):
    svg = rect(x - 30, 392, 60, 56, STEEL, radius=10)
    svg += ellipse(x, 450, 26, 9, "#FFF6E0")
    svg += glow(x, 450, 110, "#FFF0D0", opacity=0.8)
    return svg


def amplifier(x):
    svg = rect(x, 1236, 190, 330, DARK, radius=10)
    svg += rect(x + 12, 1248, 166, 270, "#3A1E52", radius=6)
    for y in (1310, 1414):
        for aside in (53.2, 136.8):
            svg += circle(x + aside, y, 42, DARK)
            svg += circle(x + aside, y, 15, "#5A3474")
    svg += rect(x + 184, 1240, 6, 322, "#FF9E8E", opacity=0.7)
    return svg


def drums():
    """Four drums, and the big one with a heart."""
    svg = ellipse(540, 1560, 300, 26, DARK, opacity=".7")
    for x, y, width, height, colour in ((400, 1330, 120, 90, "#C43A5E"), (560, 1326, 120, 90, "#C43A5E"),
                                        (330, 1420, 120, 110, "#A82E56"), (660, 1410, 130, 120, "#A82E56")):
        svg += rect(x, y, width, height, colour, radius=10)
        svg += rect(x, y, width * 0.25, height, "#FF8B8E", radius=8, opacity=0.55)
        svg += element("ellipse", cx=x + width / 2, cy=y + 3, rx=width / 2, ry=14, fill="#FFF0E0")
        svg += rect(x, y + height - 12, width, 9, GOLD, radius=4)
    svg += circle(545, 1470, 98, GOLD)
    svg += circle(545, 1470, 88, "#FFF3E6")
    svg += circle(545, 1470, 88, "#FF8B5E", opacity=0.25)
    svg += path("M545 1520c-46-32-54-56-54-74a27 27 0 0 1 54-8a27 27 0 0 1 54 8c0 18-8 42-54 74z", "#FF4F79")
    return svg


def cymbal(x, y, radius, angle):
    svg = line([(x, y), (x + angle, 1556)], 6, DARK)
    disc = ellipse(x, y, radius, 13, GOLD)
    disc += element("ellipse", cx=x - radius * 0.2, cy=y - 3, rx=radius * 0.55, ry=5, fill="#FFF0C4")
    return svg + rotated(angle, x, y, disc)


def microphone():
    svg = line([(266, 1250), (266, 1640)], 9, DARK)
    svg += ellipse(266, 1644, 70, 13, DARK)
    svg += line([(266, 1256), (330, 1206)], 8, DARK)
    svg += line([(322, 1212), (352, 1188)], 20, "#3A1E52")
    svg += circle(360, 1180, 21, "#E8DCF0")
    svg += circle(354, 1173, 7, "#fff")
    return svg


def guitar():
    """An electric guitar on its stand."""
    svg = rect(812, 1130, 20, 280, "#7A3A3E", radius=4)
    svg += rect(806, 1096, 32, 52, "#3A1E34", radius=6)
    svg += shape([(822, 1392), (866, 1400), (872, 1440), (858, 1470), (886, 1520), (870, 1580), (822, 1596),
                  (774, 1580), (758, 1520), (786, 1470), (772, 1440), (778, 1400)], "#2FA4A0")
    svg += shape([(786, 1410), (800, 1400), (796, 1440), (806, 1476), (784, 1520), (790, 1570), (770, 1550),
                  (766, 1516), (792, 1470), (780, 1440)], "#A8F0DC", opacity=0.7)
    svg += rect(800, 1520, 44, 12, DARK, radius=4)
    for x in (814, 819, 824, 829):
        svg += rect(x, 1140, 1.6, 384, "#FFF0D0", opacity=0.8)
    return rotated(9, 820, 1560, svg) + line([(780, 1640), (820, 1560), (870, 1640)], 8, DARK)


def footlights():
    """A row of lamps along the edge of the stage, and pools of light behind them."""
    svg = ""
    for x, colour, radius in ((200, "#7559FF", 260), (540, "#FFB46E", 330), (880, "#FF5E7A", 260)):
        svg += glow(x, 1760, radius, colour, opacity=0.55, flat=0.22)
    svg += rect(0, 1700, WIDTH, 26, "#0E0620", opacity=0.6)
    for i in range(9):
        x = 75 + i * 118
        colour = ("#FFE3B0", "#FF8BA0", "#A89AFF")[i % 3]
        svg += rect(x - 35, 1716, 70, 40, STEEL, radius=8)
        svg += ellipse(x, 1718, 28, 8, colour)
        svg += glow(x, 1700, 90, colour)
    return svg


def confetti(dice):
    svg = ""
    for _ in range(120):
        x, y, angle = dice.uniform(0, WIDTH), dice.uniform(460, 2280), dice.uniform(0, 180)
        size = 0.6 + y / 2300
        svg += element("rect", x=number(-7 * size), y=number(-4 * size), width=number(14 * size),
                       height=number(8 * size), rx=2,
                       transform=f"translate({number(x)} {number(y)}) rotate({number(angle)})",
                       fill=dice.choice(["#FF5E7A", "#FFC46B", "#7559FF", "#2FC7C0", "#FFF3E6"]),
                       opacity=number(dice.uniform(0.5, 0.95)))
    return svg
