"""A flower stall from close by: buckets on steps, a striped roof, prices in chalk."""
import itertools
import math
import random

from lights import HEIGHT, WIDTH, glow
from plants import leaf
from svg import Fade, circle, ellipse, line, path, polygon, rect, rotated

LIGHT = {"gain": [1.02, 0.98, 0.93], "lift": 0, "rim": "#FFE9BC", "veil": "#C9B8A0", "from": "middle",
         "paint": {"wall": ["#8A5A48", "#5E3A3C"], "roof": ["#2F8F84"], "first": ["#FF7A8A"], "second": ["#F6C93C"],
                   "third": ["#B58AE0", "#6A8AE0"], "fourth": ["#FF9A5E", "#F0A8D0"]}}
# The kinds of flowers: their petals and their middle.
KINDS = [("#FF7A8A", "#FFD9DC"), ("#F6C93C", "#A8603F"), ("#FFFFFF", "#F6B73C"), ("#B58AE0", "#FFF0C0"),
         ("#FF9A5E", "#7A3A3E"), ("#F0A8D0", "#FFFFFF"), ("#6A8AE0", "#FFF3C0")]


def flowers():
    dice = random.Random(41)
    svg = rect(0, 0, WIDTH, HEIGHT, [(0, "#4E6A5E"), (0.5, "#6E8A70"), (1, "#3A4A4E")])
    svg += rect(0, 380, WIDTH, 1300, "#8A5A48")
    for i in range(11):
        svg += rect(i * 108, 380, 5, 1300, "#5E3A3C", opacity=0.5)
    svg += roof()
    for x in (110, 300, 800, 980):
        svg += dried_bunch(dice, x)
    svg += lamp()
    svg += board(70, 760, -3)
    svg += board(880, 730, 4)
    kinds = itertools.cycle(KINDS)
    for row, (y, size) in enumerate([(1010, 0.85), (1240, 1.0), (1500, 1.2)]):
        svg += step(y + 70 * size)
        buckets = 6 - row
        for i in range(buckets):
            x = (i + 0.5) * WIDTH / buckets + row % 2 * 14
            svg += bunch(dice, x, y - 14 * size, size, *next(kinds))
            svg += bucket(x, y, size, ["#8FA8B0", "#D9D0C4", "#6F93A4"][(i + row) % 3])
    svg += rect(0, 1680, WIDTH, HEIGHT - 1680, [(0, "#C9A08A"), (1, "#5E465A")])  # the pavement
    return svg, LIGHT


def roof():
    """Strips of cloth with a round flap each, and their shadow."""
    svg = ""
    for i in range(9):
        colour = "#2F8F84" if i % 2 else "#FFF6EA"
        top, bottom = i * 120, i * 130 - 45
        svg += polygon([(top, 120), (top + 120, 120), (bottom + 130, 390), (bottom, 390)], colour)
        svg += path(f"M{bottom} 388h130q0 62-65 62t-65-62z", colour)
    svg += polygon([(0, 120), (WIDTH, 120), (WIDTH, 460), (0, 460)],
                   Fade(0, 120, 0, 460, [(0, "#2A1B34", 0.4), (1, "#2A1B34", 0)]))
    svg += rect(0, 440, WIDTH, 230, [(0, "#2A1B34", 0.45), (1, "#2A1B34", 0)])
    return svg


def dried_bunch(dice, x):
    """Flowers that hang upside down from the roof."""
    svg = line([(x, 420), (x, 520)], 3, "#3A2438")
    for i in range(11):
        angle = math.pi / 2 + (i - 5) * 0.17
        length = dice.uniform(90, 150)
        end_x, end_y = x + length * math.cos(angle), 520 + length * math.sin(angle)
        svg += line([(x, 520), (end_x, end_y)], 4, "#7FA06A")
        svg += circle(end_x, end_y, 14, "#E8C48A" if x % 200 > 100 else "#C9A0D8")
        svg += circle(end_x - 4, end_y - 4, 5, "#FFFFFF", opacity=0.5)
    svg += rect(x - 16, 508, 32, 22, "#F0D8A8", radius=6)
    return svg


def lamp():
    svg = line([(540, 400), (540, 470)], 5, "#2A1B34")
    svg += glow(540, 520, 430, "#FFE2A0", opacity=0.7)
    svg += path("M480 520q8-56 60-56t60 56z", "#E8B45A")
    svg += ellipse(540, 521, 58, 9, "#FFF6D8")
    return svg


def board(x, y, angle):
    """A slate with prices."""
    svg = rect(x, y, 140, 100, "#2E3A40", radius=6)
    svg += rect(x + 14, y + 20, 70, 9, "#FFF3E0", radius=4)
    svg += rect(x + 14, y + 44, 100, 8, "#F6C46B", radius=4)
    svg += circle(x + 108, y + 74, 13, "#F08A9A")
    svg += rect(x + 14, y + 68, 50, 9, "#FFF3E0", radius=4)
    return rotated(angle, x + 70, y, svg)


def step(y):
    svg = rect(0, y, WIDTH, 26, "#C98F62", radius=4)
    svg += rect(0, y, WIDTH, 8, "#F0C08E", radius=3)
    svg += rect(0, y + 26, WIDTH, 40, "#3A2438", opacity=0.3)
    return svg


def bunch(dice, x, y, size, petals, middle):
    svg = ""
    for _ in range(13):
        angle = -math.pi / 2 + dice.uniform(-0.95, 0.95)
        length = dice.uniform(50, 140) * size
        svg += leaf(x, y, length, angle, length * 0.2, dice.choice(["#4E8A64", "#6FA876", "#3A6E5A"]))
    for _ in range(11):
        angle = -math.pi / 2 + dice.uniform(-0.85, 0.85)
        length = dice.uniform(60, 150) * size
        flower_x, flower_y = x + length * math.cos(angle), y + length * math.sin(angle)
        for petal in (0, 1.26, 2.5, 3.77, 5.03):
            svg += circle(flower_x + 12 * size * math.cos(petal), flower_y + 12 * size * math.sin(petal),
                          10 * size, petals)
        svg += circle(flower_x, flower_y, 8 * size, middle)
    return svg


def bucket(x, y, size, colour):
    svg = polygon([(x - 56 * size, y - 20 * size), (x + 56 * size, y - 20 * size), (x + 44 * size, y + 72 * size),
                   (x - 44 * size, y + 72 * size)], colour)
    svg += polygon([(x + 16 * size, y - 20 * size), (x + 56 * size, y - 20 * size), (x + 44 * size, y + 72 * size),
                    (x + 14 * size, y + 72 * size)], "#3A4A5A", opacity=0.25)
    svg += rect(x - 60 * size, y - 26 * size, 120 * size, 12 * size, "#E6ECEE", radius=5)
    return svg
