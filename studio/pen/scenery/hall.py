"""The hall of an evening school: paper garlands, a low stage, folding chairs. At the recital, there's a piano."""
import random

from curves import hanging, number
from lights import HEIGHT, WIDTH, glow
from scenery.pianos import upright
from svg import brush, circle, group, line, path, polygon, rect, rotated

LIGHT = {"gain": [1.03, 0.97, 0.91], "lift": 0, "rim": "#FFE9BC", "veil": "#F0D2AC", "from": "middle",
         "paint": {"wall": ["#F3D9B4", "#E0B890", "#EBC49A"],
                   "curtain": ["#B5484A", "#7E2E3E", "#5E1E30", "#D9606A", "#F08A7A"],
                   "wood": ["#A86E4A", "#D9A070", "#8A5440"]}}
RECITAL_LIGHT = {**LIGHT, "paint": {}}
WHITE = "#FFF6E6"
CHAIR = "#4A5A6A"
SEAT = "#3F7A80"
PAPER = ["#E8503E", "#F6C93C", "#3FA08A", "#7559C4", "#F08AA0", "#5E9AD0"]


def hall():
    svg = wall()
    svg += stage()
    svg += accordion()
    svg += decorations()
    svg += floor()
    return svg, LIGHT


def recital():
    svg = wall()
    svg += stage()
    svg += upright(258, 1254, 0.86)
    svg += decorations()
    svg += floor()
    return svg, RECITAL_LIGHT


def wall():
    svg = rect(0, 0, WIDTH, 1500, [(0, "#E0B890"), (0.5, "#F3D9B4"), (1, "#EBC49A")])
    for x in (240, 800):  # beams
        svg += rect(x, 0, 30, 420, "#A86E4A")
        svg += rect(x, 0, 9, 420, "#D9A070")
    svg += rect(0, 120, WIDTH, 34, "#A86E4A")
    svg += rect(0, 120, WIDTH, 10, "#D9A070")
    for x in (60, 890):  # windows
        svg += rect(x - 14, 360, 158, 580, WHITE, radius=70)
        svg += rect(x, 376, 130, 550, [(0, "#5A5A98"), (0.6, "#C98AA0"), (1, "#F6C49A")], radius=60)
        svg += rect(x + 60, 376, 10, 550, WHITE)
        svg += rect(x, 560, 130, 10, WHITE)
        svg += rect(x, 744, 130, 10, WHITE)
    return svg


def stage():
    svg = rect(250, 470, 580, 790, "#7A3A3E", radius=10)
    svg += rect(272, 492, 536, 768, [(0, "#B5484A"), (1, "#7E2E3E")])
    for i in range(10):  # folds of the curtain
        x = 300 + i * 54
        svg += brush([(x, 492), (x - 4, 880), (x + 4, 1260)], [12, 20, 16], "#5E1E30", opacity=0.4, steps=9)
        svg += brush([(x + 22, 492), (x + 19, 880), (x + 24, 1260)], [3, 9, 6], "#F08A7A", opacity=0.35, steps=9)
    for i in range(6):
        svg += path(f"M{272 + i * 89} 492q44 76 89 0z", "#D9606A")
    svg += rect(20, 1250, 1040, 32, "#D9A070", radius=4)
    svg += rect(20, 1250, 1040, 10, "#FFDDB0", radius=4)
    svg += rect(40, 1282, 1000, 110, "#8A5440")
    for i in range(13):
        svg += rect(40 + i * 77, 1282, 4, 110, "#5A3430", opacity=0.6)
    return svg


def accordion():
    """An accordion on a stool."""
    svg = rect(330, 1120, 120, 12, "#6A4638", radius=4)
    svg += line([(346, 1130), (336, 1250)], 9, "#6A4638")
    svg += line([(434, 1130), (444, 1250)], 9, "#6A4638")
    svg += rect(336, 1010, 108, 112, SEAT, radius=10)
    for i in range(7):
        svg += rect(344 + i * 15, 1016, 8, 100, "#8FC4C4", radius=3)
    svg += rect(318, 1004, 30, 124, "#C4403A", radius=8)
    svg += rect(434, 1004, 30, 124, "#C4403A", radius=8)
    for i in range(5):
        svg += circle(327, 1022 + i * 22, 4, "#FFF6E8")
        svg += circle(449, 1022 + i * 22, 4, "#FFF6E8")
    return svg


def decorations():
    """Three garlands, and two paper lanterns."""
    svg = garland(-20, 200, 560, 170, sag=120, flags=15)
    svg += garland(520, 170, 1100, 210, sag=120, flags=15)
    svg += garland(-20, 330, 1100, 330, sag=170, flags=26)
    for x in (150, 930):
        svg += line([(x, 0), (x, 238)], 4, "#6A4A3E")
        svg += glow(x, 300, 280, "#FFF0C0")
        svg += circle(x, 288, 52, "#FFF6DC")
        svg += brush([(x - 40, 268), (x, 256), (x + 40, 268)], [3, 6, 3], "#E8C48A")
    return svg


def garland(x1, y1, x2, y2, sag, flags):
    string = hanging((x1, y1), (x2, y2), sag, flags)
    svg = brush(string, 3, "#7A5240", steps=30)
    for i, ((left, y_left), (right, y_right)) in enumerate(zip(string, string[1:])):
        svg += polygon([(left + 3, y_left), (right - 3, y_right), ((left + right) / 2, (y_left + y_right) / 2 + 46)],
                       PAPER[(i + flags) % 6])
    return svg


def floor():
    """Parquet with confetti on it, and folding chairs along the walls."""
    svg = rect(0, 1390, WIDTH, HEIGHT - 1390, [(0, "#D99E6A"), (0.4, "#B57850"), (1, "#5E3A3E")])
    for row in range(9):
        y = 1400 + row * row * 9 + row * 22
        height = 22 + row * 11
        width = 60 + row * 24
        for column in range(-1, int(WIDTH / width) + 2):
            x = column * width
            svg += polygon([(x, y), (x + width / 2, y + height / 2), (x, y + height), (x - width / 2, y + height / 2)],
                           "#F0BE8A", opacity=0.2 if (column + row) % 2 else 0.08)
    svg += glow(540, 1660, 520, "#FFE6B4", opacity=0.5, flat=0.22)
    svg += folding_chair("translate(70 1470) scale(0.8 0.8)")
    svg += folding_chair("translate(150 1520) scale(0.95 0.95)")
    svg += folding_chair("translate(1010 1470) scale(-0.8 0.8)")
    svg += folding_chair("translate(930 1520) scale(-0.95 0.95)")
    dice = random.Random(5)
    for _ in range(40):
        x, y = dice.uniform(0, WIDTH), dice.uniform(1480, 2300)
        svg += rotated(number(dice.uniform(0, 90)), number(x), number(y),
                       rect(x, y, 18, 10, dice.choice(PAPER), radius=2))
    return svg


def folding_chair(transform):
    svg = line([(-46, 0), (34, 170)], 11, CHAIR)
    svg += line([(40, 0), (-38, 170)], 11, CHAIR)
    svg += rect(-52, -10, 104, 18, SEAT, radius=6)
    svg += line([(-46, 0), (-56, -130)], 11, CHAIR)
    svg += rect(-70, -150, 34, 70, SEAT, radius=6)
    return group(transform, svg)
