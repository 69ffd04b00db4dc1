"""A football ground at night, from the touchline: the floodlights are off, and there's only the moon."""
import math
import random

from lights import HEIGHT, WIDTH, glow, haze
from plants import leaf
from svg import brush, circle, element, ellipse, line, polygon, rect, rotated, shape

LIGHT = {"gain": [0.92, 0.95, 1.04], "lift": 0, "rim": "#DDEEF8", "veil": "#3A5E84", "from": "right",
         "paint": {"sky": ["#2A4A78", "#0E1A3A", "#5E86A0"], "grass": ["#3F7E6C", "#5E9A84", "#163A3E", "#8FC4A0"]}}
STEEL = "#16243E"
CHALK = "#EAF6EC"
CREAM = "#FFF3E0"
RED = "#D9566A"
BLUE = "#3F78A0"


def stadium():
    dice = random.Random(61)
    svg = sky(dice)
    svg += floodlight(64, -7)
    svg += floodlight(1016, 7)
    svg += far_stand(dice)
    svg += haze(900, 1300, "#7FA4C0", 0, 0.42)
    svg += boards()
    svg += chicken()
    svg += pitch()
    svg += goal()
    svg += bench()
    svg += watering_can()
    for _ in range(60):  # blades of grass
        x, y = dice.uniform(-20, 1100), dice.uniform(1840, 2350)
        svg += leaf(x, y, dice.uniform(24, 50), -math.pi / 2 + dice.uniform(-0.5, 0.5), 8,
                    dice.choice(["#6FAE8A", "#2A5E56", "#A8D4AE"]), opacity=0.6)
    return svg, LIGHT


def sky(dice):
    svg = rect(0, 0, WIDTH, 1300, [(0, "#0E1A3A"), (0.55, "#2A4A78"), (1, "#5E86A0")])
    for _ in range(70):
        svg += circle(dice.uniform(0, WIDTH), dice.uniform(40, 640), dice.uniform(1.4, 3.4), "#FFF6DC",
                      opacity=round(dice.uniform(0.4, 0.95), 2))
    svg += glow(756, 330, 430, "#CFE4F0", opacity=0.7)
    svg += circle(756, 330, 72, "#FFF8E4")  # the moon, with three craters
    svg += circle(736, 312, 12, "#E8E0D0", opacity=0.7)
    svg += circle(776, 352, 17, "#E8E0D0", opacity=0.6)
    svg += circle(774, 304, 7, "#E8E0D0", opacity=0.6)
    return svg


def floodlight(x, degrees):
    svg = line([(x, 470), (x, 1100)], 15, STEEL)
    svg += line([(x - 4, 480), (x - 4, 1090)], 4, "#4A6A90", opacity=0.7)
    lamps = rect(x - 78, 340, 156, 150, STEEL, radius=8)
    for column in range(4):
        for row in range(3):
            lamps += circle(x - 52 + column * 35, 372 + row * 43, 14, "#3A5478")
            lamps += circle(x - 56 + column * 35, 367 + row * 43, 4, "#A8C4D8", opacity=0.8)
    return svg + rotated(degrees, x, 420, lamps)


def far_stand(dice):
    """A roof, and rows of seats that get wider towards the pitch."""
    svg = polygon([(-20, 870), (120, 800), (960, 800), (1100, 870), (1100, 910), (-20, 910)], STEEL)
    svg += polygon([(-20, 870), (120, 800), (960, 800), (1100, 870), (1100, 877), (960, 808), (120, 808), (-20, 877)],
                   "#7FA4BE", opacity=0.8)
    svg += rect(0, 900, WIDTH, 360, [(0, "#1A2C4C"), (1, "#34587E")])
    y, row = 926, 0
    while y < 1236:
        width = 17 + row * 1.7
        height = 10 + row * 1.25
        for seat in range(int(WIDTH / width) + 2):
            x = seat * width
            colour = RED if WIDTH * 0.31 < x < WIDTH * 0.69 else BLUE
            if dice.random() <= 0.06:
                colour = "#6FA0C0"
            svg += rect(x - row % 2 * width / 2 + 1.5, y, width - 4, height, colour, radius=3, opacity=0.85)
        y += height + 9
        row += 1
    for top, bottom in ((250, 170), (540, 540), (830, 910)):  # stairs
        svg += polygon([(top - 7, 912), (top + 7, 912), (bottom + 15, 1250), (bottom - 15, 1250)], "#8FAEC4",
                       opacity=0.75)
    return svg


def boards():
    """The advertisements along the pitch."""
    svg = rect(0, 1246, WIDTH, 70, CREAM)
    svg += rect(0, 1246, WIDTH, 9, "#FFFFFF", opacity=0.7)
    svg += rect(0, 1246, 250, 70, RED)
    svg += rect(470, 1246, 240, 70, "#F0B84A")
    svg += rect(890, 1246, 190, 70, BLUE)
    svg += rect(40, 1272, 130, 14, CREAM, radius=7)
    svg += rect(40, 1292, 80, 9, CREAM, radius=5, opacity=0.8)
    svg += rect(300, 1272, 120, 14, "#2A4A78", radius=7)
    svg += rect(760, 1272, 90, 14, RED, radius=7)
    svg += rect(920, 1272, 110, 14, CREAM, radius=7)
    return svg


def chicken():
    """The picture on the yellow board."""
    svg = shape([(556, 1290), (560, 1270), (576, 1266), (588, 1276), (612, 1262), (622, 1272), (612, 1296), (590, 1304),
                 (568, 1302)], "#FFF8EC")
    svg += circle(566, 1264, 11, "#FFF8EC")
    svg += brush([(560, 1255), (566, 1247), (573, 1255)], [6, 8, 6], RED)
    svg += polygon([(556, 1264), (544, 1268), (557, 1271)], "#E8795E")
    svg += line([(582, 1302), (582, 1312)], 4, "#E8795E")
    svg += line([(596, 1302), (596, 1312)], 4, "#E8795E")
    return svg


def pitch():
    svg = rect(0, 1314, WIDTH, HEIGHT - 1314, [(0, "#5E9A84"), (0.35, "#3F7E6C"), (1, "#163A3E")])
    for i in range(-5, 7, 2):
        svg += polygon([(540 + i * 92, 1314), (540 + (i + 1) * 92, 1314), (540 + (i + 1) * 330, HEIGHT),
                        (540 + i * 330, HEIGHT)], "#8FC4A0", opacity=0.2)
    svg += glow(720, 1560, 520, "#CFEAE0", opacity=0.5, flat=0.24)
    svg += brush([(-10, 1344), (540, 1340), (1090, 1344)], 6, CHALK, opacity=0.85)
    svg += element("ellipse", cx=540, cy=1660, rx=380, ry=104, fill="none", stroke=CHALK, stroke_width=11, opacity=".8")
    svg += line([(540, 1342), (540, 1556)], 7, CHALK, opacity=0.8)
    svg += line([(540, 1764), (540, HEIGHT)], 15, CHALK, opacity=0.75)
    svg += ellipse(540, 1660, 17, 7, CHALK)
    return svg


def goal():
    svg = ""
    for i in range(13):
        svg += line([(150 + i * 15, 1208), (150 + i * 15, 1350)], 1.6, CHALK, opacity=0.55)
    for i in range(8):
        svg += line([(144, 1212 + i * 17), (338, 1212 + i * 17)], 1.6, CHALK, opacity=0.5)
    svg += rect(140, 1196, 204, 9, "#FFFFFF", radius=3)
    svg += rect(140, 1196, 9, 160, "#FFFFFF", radius=3)
    svg += rect(335, 1196, 9, 160, "#FFFFFF", radius=3)
    return svg


def bench():
    svg = glow(900, 1730, 240, "#0E2A30", flat=0.15)
    svg += rect(730, 1560, 380, 26, "#C98F62", radius=6)
    svg += rect(730, 1560, 380, 8, "#F3C494", radius=4)
    svg += rect(744, 1500, 366, 22, "#B5784F", radius=6)
    svg += rect(744, 1500, 366, 7, "#E8B484", radius=4)
    svg += rect(762, 1500, 16, 226, STEEL)
    svg += rect(1030, 1500, 16, 226, STEEL)
    return svg


def watering_can():
    svg = rect(60, 1600, 104, 96, "#7FB0B4", radius=14)
    svg += rect(60, 1600, 34, 96, "#B5D9D8", radius=12, opacity=0.7)
    svg += brush([(160, 1676), (216, 1612), (240, 1574)], [20, 14, 11], "#6A9AA0")
    svg += polygon([(222, 1562), (262, 1582), (254, 1596), (216, 1580)], "#6A9AA0")
    svg += brush([(76, 1602), (112, 1552), (152, 1602)], [10, 11, 10], "#4E7A84")
    svg += glow(114, 1704, 110, "#0E2A30", opacity=0.5, flat=0.16)
    return svg
