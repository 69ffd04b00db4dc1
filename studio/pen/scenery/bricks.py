"""An old wall behind the fish market, with a strip of newer bricks as wide as a door."""
import random

from curves import number
from lights import HEIGHT, WIDTH
from svg import Fade, circle, cropped, group, polygon, rect, shape

LIGHT = {"gain": [1.02, 0.96, 0.93], "lift": 0, "rim": "#FFE3B4", "veil": "#C98A74", "from": "left",
         "paint": {}}
# The crates, from the back to the front: x, y, width, height, colour of the frame, colour of the boards.
CRATES = [
    (-60, 980, 250, 150, "#C9925E", "#E8BC8A"),
    (-20, 1130, 280, 160, "#B57E50", "#D9A878"),
    (800, 1100, 270, 150, "#B57E50", "#DCAE80"),
    (-70, 1290, 290, 170, "#C9925E", "#E8BC8A"),
    (200, 1310, 260, 150, "#A87248", "#CF9C6C"),
    (760, 1250, 300, 170, "#C9925E", "#E8BC8A"),
    (-40, 1460, 300, 190, "#B57E50", "#D9A878"),
    (250, 1460, 280, 190, "#C9925E", "#E8BC8A"),
    (540, 1470, 260, 180, "#B57E50", "#DCAE80"),
    (790, 1420, 310, 230, "#A87248", "#CF9C6C"),
]


def bricks():
    dice = random.Random(79)
    svg = old_bricks(dice)
    svg += new_bricks()
    svg += drainpipe()
    svg += polygon([(0, 0), (560, 0), (0, 900)],
                   Fade(0, 0, 300, 500, [(0, "#FFE3AE", 0.5), (1, "#FFE3AE", 0)]))  # the morning sun
    for measures in CRATES:
        svg += crate(*measures)
    svg += pavement(dice)
    return svg, LIGHT


def old_bricks(dice):
    svg = rect(0, 0, WIDTH, HEIGHT, [(0, "#8A4E48"), (1, "#6A3E44")])
    for row in range(58):
        for column in range(-1, 17):
            x = column * 70 - row % 2 * 35
            svg += rect(x + 3 + dice.uniform(-2, 2), row * 30 + 2, 64 + dice.uniform(-4, 3), 25,
                        dice.choice(["#B5685A", "#A85C50", "#C47A66", "#9A5450", "#B87060"]), radius=6,
                        opacity=round(dice.uniform(0.75, 1), 2))
    return svg


def new_bricks():
    """Machine-made, and all the same. The first and the last one of a row are cut off."""
    svg = rect(610, 0, 290, 1740, "#E0C0A4")
    for row in range(70):
        for column in range(6):
            brick = rect(612 + column * 62 - row % 2 * 31, row * 25 + 2, 58, 21,
                         "#DB8F6C" if (column + row) % 5 else "#E39C78", radius=2)
            svg += cropped(610, row * 25, 290, 25, brick) if column in (0, 5) else brick
    svg += rect(598, 0, 14, 1740, "#4A2A34", opacity=0.35)
    svg += rect(900, 0, 10, 1740, "#4A2A34", opacity=0.3)
    return svg


def drainpipe():
    svg = rect(964, 0, 40, 1740, "#4E6A74")
    svg += rect(970, 0, 9, 1740, "#A8C4C8", radius=4, opacity=0.7)
    for y in (260, 760, 1260):
        svg += rect(952, y, 64, 22, "#3A525C", radius=5)
    return svg


def crate(x, y, width, height, frame, boards):
    """A crate with a fish on it."""
    svg = rect(x + 8, y + 10, width, height, "#2A1B2E", radius=6, opacity=0.25)
    svg += rect(x, y, width, height, frame, radius=6)
    for i in range(3):
        svg += rect(x + 10, y + 12 + i * (height - 16) / 3, width - 20, (height - 16) / 3 - 9, boards, radius=4)
    svg += rect(x + 10, y, 15, height, frame, radius=3)
    svg += rect(x + width - 25, y, 15, height, frame, radius=3)
    fish = shape([(-40, 0), (-8, -18), (26, 0), (-8, 18)], "#3F6C84")
    fish += polygon([(22, 0), (44, -14), (44, 14)], "#3F6C84")
    fish += circle(-22, -4, 3, "#fff")
    return svg + group(f"translate({number(x + width / 2)} {number(y + height / 2)})", fish)


def pavement(dice):
    svg = rect(0, 1650, WIDTH, HEIGHT - 1650, [(0, "#B59A8C"), (0.3, "#8A7078"), (1, "#4A3A4E")])
    for i in range(48):
        svg += rect(dice.uniform(-40, 1060), 1670 + i * 13, dice.uniform(50, 110), 18, "#E8D0BC", radius=8,
                    opacity=round(dice.uniform(0.08, 0.25), 2))
    return svg
