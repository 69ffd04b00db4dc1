"""A market square in the sun: two stalls with fruit below old houses, and flowers in front."""
import math
import random

from curves import hanging, number, spread, toward
from lights import HEIGHT, WIDTH, glow, haze
from plants import plant, pot
from svg import Fade, circle, line, path, polygon, rect, shape

LIGHT = {"gain": [1.03, 1.0, 0.95], "lift": 0.01, "rim": "#FFF3D0", "veil": "#FFEBC8",
         "from": "right",
         "paint": {"one": ["#E8936E"], "two": ["#E9B860"], "three": ["#F6C9A4", "#F3DCC4"], "four": ["#E9B8A8"],
                   "roofs": ["#A8504A", "#B5644A", "#D0846A", "#C0707A", "#D9A68A"], "left": ["#E8503E"],
                   "right": ["#2F8F84"], "sky": ["#D9EEE0", "#8FCBE0"]}}
SHADE = "#4A2A3E"


def market():
    svg = sky()
    svg += house(450, 190, 760, "#F3DCC4", "#D9A68A", "#A9C4C4", "#C9D8C0")
    svg += haze(700, 1420, "#FFF0CF", 0.2, 0.85)
    svg += house(250, 210, 640, "#F6C9A4", "#D0846A", "#7FA8AE", "#8FB8A4")
    svg += house(640, 190, 680, "#E9B8A8", "#C0707A", "#7F9CAE", "#FFF0DC")
    svg += haze(900, 1440, "#FFEBC8", 0, 0.6)
    svg += house(-60, 310, 470, "#E8936E", "#A8504A", "#4E7480", "#3F7C78")
    svg += house(830, 300, 520, "#E9B860", "#B5644A", "#4E7480", "#7A4A5E")
    svg += bunting(560, 500, 102)
    svg += bunting(800, 780, 72)
    svg += cobbles()
    svg += stall(40, 340, 1090, 0.86, "#E8503E", ["#FF9E3C", "#E8503E", "#8FBE5E", "#F6C93C", "#B5436A", "#FF7A4E"])
    svg += stall(690, 370, 1060, 0.95, "#2F8F84", ["#8FBE5E", "#F6C93C", "#7A4A8A", "#FF7A4E", "#E8503E", "#A8CC6E"])
    svg += bucket_of_flowers(130, 2010, 1.25, "#6F93A4", "#FF5E7A", "#F6B73C")
    svg += bucket_of_flowers(330, 2080, 1.05, "#D9D0C4", "#FFC93C", "#A8603F")
    svg += bucket_of_flowers(900, 2060, 1.3, "#8FA8A0", "#FFF3E6", "#F6B73C")
    svg += polygon([(600, 200), (900, 200), (700, 2100), (100, 2100)],  # a broad ray of sunlight
                   Fade(700, 200, 400, 2100, [(0, "#FFF6D8", 0), (0.4, "#FFF6D8", 0.28), (1, "#FFF6D8", 0)]))
    return svg, LIGHT


def sky():
    svg = rect(0, 0, WIDTH, 1400, [(0, "#8FCBE0"), (0.6, "#D9EEE0"), (1, "#FFF0CF")])
    for x, y, radius in ((250, 260, 150), (760, 180, 190)):
        svg += shape([(x - radius, y + 20), (x - radius * 0.5, y - radius * 0.22), (x, y - radius * 0.36),
                      (x + radius * 0.6, y - radius * 0.12), (x + radius, y + 20), (x, y + 28)], "#fff", opacity=0.8)
    return svg


def house(x, width, y, colour, roof, panes, shutters):
    """An old house; the windows of its upper floor are round above, and every second one has flowers."""
    svg = rect(x, y, width, 1500 - y, colour)
    svg += polygon([(x - 14, y), (x + width * 0.5, y - width * 0.34), (x + width + 14, y)], roof)
    columns = width // 78
    for floor in range(5):
        top = y + 40 + floor * 118
        if top >= 1200:
            break
        for column in range(columns):
            left = x + (column + 0.5) * width / columns - 18
            svg += rect(left, top, 36, 62, panes, radius=3 if floor else 18)
            svg += rect(left - 13, top, 11, 62, shutters, radius=2)
            svg += rect(left + 38, top, 11, 62, shutters, radius=2)
            if (column + floor) % 2:
                svg += rect(left - 8, top + 64, 52, 10, "#7FB08A", radius=4)
                svg += circle(left + 6, top + 62, 6, "#FF8B7A")
                svg += circle(left + 26, top + 61, 6, "#FFC46B")
    return svg


def bunting(left, right, sag):
    """Little flags on a string across the square, which hangs at these heights."""
    string = hanging((-20, left), (1100, right), sag, 14)
    svg = line(string, 3, "#7A4A4A")
    places = spread(string, 17)
    for i in range(1, 17):
        start, end = places[i], places[i + 1]
        svg += polygon([start, toward(start, end, 0.8), ((start[0] + end[0]) / 2 - 4, (start[1] + end[1]) / 2 + 52)],
                       ["#FF5E7A", "#FFF3E6", "#F6B73C", "#2FA48A", "#7559FF"][i % 5])
    return svg


def cobbles():
    svg = rect(0, 1400, WIDTH, HEIGHT - 1400, [(0, "#F0D3AE"), (0.3, "#D0A78E"), (1, "#7E5A6A")])
    for row in range(17):
        width, height = 26 + row * 8, 5 + row * 2.5
        for column in range(-1, WIDTH // width + 2):
            svg += rect(column * width + row % 2 * width / 2, 1420 + row * row * 3.3, 22 + row * 7, height,
                        "#8A5A6A" if (column * 7 + row * 3) % 5 else "#fff", radius=height * 0.45, opacity=0.16)
    return svg


def stall(x, width, y, size, colour, goods):
    """A stall with a striped awning. The goods are the colours of the fruit in its six crates."""
    svg = glow(x + width / 2, y + 700 * size, width * 0.7, SHADE, opacity=0.5, flat=0.16)
    svg += rect(x + 10, y, 12 * size, 690 * size, "#8A5A4A")
    svg += rect(x + width - 22, y, 12 * size, 690 * size, "#6A4240")
    svg += rect(x + 20, y + 120 * size, width - 40, 250 * size, [(0, "#5A3444", 0.75), (1, "#8A5044", 0.55)])
    for share, kind in ((0.25, "#F6C93C"), (0.5, "#E8503E"), (0.75, "#8FBE5E")):
        middle = x + width * share
        svg += line([(middle, y + 110 * size), (middle, y + 160 * size)], 3, SHADE)
        for aside, below in ((0, 180), (-13, 198), (13, 200), (0, 216)):
            svg += fruit(middle + aside * size, y + below * size, 15 * size, kind)
    svg += awning(x, width, y, size, colour)
    crate_width = (width - 30) / 3
    for i, kind in enumerate(goods):
        svg += crate(x + 15 + i % 3 * crate_width, y + (380 + i // 3 * 150) * size, crate_width, size, kind)
    return svg


def awning(x, width, y, size, colour):
    """Six strips that are narrower above, each with a round flap."""
    svg = ""
    middle = x + width / 2
    for i in range(6):
        left = x - 26 + i * (width + 52) / 6
        right = x - 26 + (i + 1) * (width + 52) / 6
        strip = "#FFF6EC" if i % 2 else colour
        svg += polygon([(middle + (left - middle) * 0.84, y - 70 * size),
                        (middle + (right - middle) * 0.84, y - 70 * size),
                        (right, y + 50 * size), (left, y + 50 * size)], strip)
        half, depth = (right - left) / 2, 46 * size
        flap = (f"M{number(left)} {number(y + 49 * size)}H{number(right)}"
                f"q0 {number(depth)} {number(-half)} {number(depth)}t{number(-half)} {number(-depth)}z")
        svg += path(flap, strip)
        svg += path(flap, SHADE, opacity=0.12)
    return svg


def crate(x, y, width, size, kind):
    """A crate with fruit in three layers."""
    svg = ""
    for layer in (2, 1, 0):
        for i in range(5 - layer):
            svg += fruit(x + width * (0.14 + 0.18 * i) + layer % 2 * width * 0.07, y - (4 + layer * 16) * size,
                         width * 0.105, kind)
    svg += rect(x + 3, y, width - 6, 96 * size, "#D99A5E", radius=5)
    svg += rect(x + 3, y, width - 6, 9 * size, "#F6C48A", radius=4)
    svg += rect(x + 3, y + 42 * size, width - 6, 6 * size, "#8A5038", opacity=0.6)
    return svg


def fruit(x, y, radius, colour):
    svg = circle(x, y, radius, colour)
    svg += circle(x - radius * 0.3, y - radius * 0.35, radius * 0.28, "#fff", opacity=0.45)
    return svg


def bucket_of_flowers(x, y, size, bucket, petals, middle):
    svg = glow(x, y + 180 * size, 120 * size, "#3A2030", opacity=0.5, flat=0.2)
    svg += plant(x, y + 10, 190 * size, ["#4E8A64", "#6FA876", "#3A6E5A"], seed=x, spread=0.95, width=0.16)
    dice = random.Random(x)
    for _ in range(15):
        angle = -math.pi / 2 + dice.uniform(-0.85, 0.85)
        length = dice.uniform(90, 210) * size
        flower_x, flower_y = x + length * math.cos(angle), y + length * math.sin(angle)
        for petal in (0, 1.26, 2.5, 3.77, 5.03):
            svg += circle(flower_x + 11 * size * math.cos(petal), flower_y + 11 * size * math.sin(petal),
                          10 * size, petals)
        svg += circle(flower_x, flower_y, 7 * size, middle)
    svg += pot(x, y, 130 * size, 170 * size, bucket, "#4A5A64")
    return svg
