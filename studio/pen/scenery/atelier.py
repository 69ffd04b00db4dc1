"""A bright workroom under a glass roof: north light, jars, big sheets of paper."""
import math
import random

from lights import WIDTH
from plants import cloud, leaf
from svg import Fade, brush, line, path, polygon, rect, rotated

LIGHT = {"gain": [1.0, 0.99, 0.98], "lift": 0.01, "rim": "#FFFAE8", "veil": "#EFEDE4",
         "from": "middle",
         "paint": {"sky": ["#E3EFEA", "#A9CDE0", "#FFF3DA"], "wall": ["#F6F0E6", "#D9E2E6"], "ink": ["#3F6C8A"],
                   "frames": ["#4A5660", "#6A747C"]}}
IRON = "#4A5660"


def atelier():
    dice = random.Random(27)
    svg = rect(0, 0, WIDTH, 1600, [(0, "#D9E2E6"), (1, "#F6F0E6")])
    svg += glass_wall()
    svg += drawing(40, 830, 190, 250, "#FFFDF6", -2)
    svg += drawing(250, 850, 120, 160, "#F3DDBA", 3)
    svg += drawing(850, 840, 190, 230, "#FFFDF6", 2)
    svg += hanging_plant(dice, 120, 330)
    svg += hanging_plant(dice, 980, 290)
    svg += rect(0, 1600, WIDTH, 740, [(0, "#D9C4B0"), (1, "#8A7078")])  # the floor
    svg += table()
    svg += jar_of_brushes(60, 84, 110, "#3F7FA0")
    svg += jar_of_brushes(170, 70, 90, "#F0B04A")
    svg += jar_of_brushes(860, 90, 120, "#E8DCC8")
    svg += jar_of_brushes(976, 72, 96, "#D9604A")
    svg += polygon([(100, 0), (760, 0), (1080, 1700), (360, 1700)],
                   Fade(430, 0, 720, 1700, [(0, "#FFFBEA", 0.3), (1, "#FFFBEA", 0)]))  # sunlight
    return svg, LIGHT


def glass_wall():
    svg = rect(0, 0, WIDTH, 760, [(0, "#A9CDE0"), (0.7, "#E3EFEA"), (1, "#FFF3DA")])
    svg += cloud(180, 230, 160, "#fff", opacity=0.75)
    svg += cloud(720, 330, 190, "#fff", opacity=0.75)
    for x, y, width, colour in ((-20, 640, 170, "#C9A9A0"), (140, 580, 120, "#B5989C"), (270, 660, 150, "#D4B8A6"),
                                (640, 630, 130, "#C4A4A4"), (760, 560, 170, "#B090A0"), (920, 640, 180, "#D0B0A0")):
        svg += rect(x, y, width, 760 - y, colour)  # a house
        svg += polygon([(x - 6, y), (x + width / 2, y - 40), (x + width + 6, y)], "#9A6E74")
    for i in range(8):
        svg += rect(i * 154 - 6, 0, 11, 770, IRON)
    for y in (250, 510):
        svg += rect(0, y, WIDTH, 9, IRON)
    svg += rect(0, 756, WIDTH, 24, "#6A747C")
    svg += rect(0, 780, WIDTH, 10, "#B9AFA6", opacity=0.5)
    return svg


def drawing(x, y, width, height, paper, angle):
    """A sheet on the wall, with a face in a few strokes."""
    svg = rect(x + 6, y + 9, width, height, "#A89AA0", radius=2, opacity=0.35)
    svg += rect(x, y, width, height, paper, radius=2)
    svg += brush([(x + width * 0.2, y + height * 0.75), (x + width * 0.3, y + height * 0.3),
                  (x + width * 0.6, y + height * 0.25), (x + width * 0.8, y + height * 0.6),
                  (x + width * 0.5, y + height * 0.8)], [4, 9, 6, 9, 3], "#3F6C8A", opacity=0.85, steps=14)
    svg += brush([(x + width * 0.3, y + height * 0.55), (x + width * 0.5, y + height * 0.5),
                  (x + width * 0.7, y + height * 0.56)], [3, 8, 2], "#E0563F", opacity=0.8)
    svg += rect(x + width / 2 - 14, y - 6, 28, 16, "#F6C46B", radius=2, opacity=0.9)  # the tape
    return rotated(angle, x + width / 2, y, svg)


def hanging_plant(dice, x, y):
    svg = line([(x - 40, 0), (x - 30, y)], 3, "#7A5A4A")
    svg += line([(x + 40, 0), (x + 30, y)], 3, "#7A5A4A")
    svg += path(f"M{x - 56} {y}h112q-4 74-56 74t-56-74z", "#E8795E")
    for _ in range(15):
        angle = math.pi / 2 + dice.uniform(-1.5, 1.5)
        length = dice.uniform(90, 190)
        svg += leaf(x + dice.uniform(-44, 44), y + 4, length, angle, length * 0.16,
                    dice.choice(["#5E9474", "#86B07E", "#3F7460"]))
    return svg


def table():
    svg = rect(0, 1390, WIDTH, 80, [(0, "#FFFAF0"), (1, "#D9C9B8")])
    svg += rect(0, 1470, WIDTH, 20, "#A8907E")
    for x in (60, 960):
        svg += rect(x, 1490, 40, 640, "#C98A58")
    return svg


def jar_of_brushes(x, width, height, colour):
    top = 1390 - height
    svg = ""
    for i in range(6):
        aside = i - 2.5
        angle = -math.pi / 2 + aside * 0.13
        length = 130 + i * 37 % 60
        tip_x = x + width / 2 + length * math.cos(angle)
        tip_y = top + 10 + length * math.sin(angle)
        svg += line([(x + width / 2 + aside * 8, top + 14), (tip_x, tip_y)], 7,
                    ["#C98A58", "#8A4A44", "#E6C48A"][i % 3])
        svg += leaf(tip_x, tip_y + 4, 30, angle, 13, ["#3A3048", "#E0563F", "#2F7A6E"][i % 3])
    svg += rect(x, top, width, height, colour, radius=10)
    svg += rect(x + 8, top + 8, 9, height - 22, "#fff", radius=4, opacity=0.4)
    return svg
