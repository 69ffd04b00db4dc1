"""The harbour in the morning: fishing boats, a crane, the town on the other side of the water."""
import random

from curves import Corner
from lights import HEIGHT, WIDTH, glow, haze
from plants import cloud
from svg import Fade, brush, line, polygon, rect, shape

LIGHT = {"gain": [1.02, 0.99, 0.96], "lift": 0.01, "rim": "#FFF3D4", "veil": "#E6E6D4",
         "from": "right",
         "paint": {"sky": ["#BFDCD8", "#7FB4C9", "#FFE9C8"], "water": ["#7FB0B4", "#D9E3D0", "#2F6478"],
                   "left": ["#2F7A8A"], "right": ["#C8503E"]}}
RED = "#C8503E"
ROPE = "#4A3A48"
WOOD = "#7A4A3A"
WHITE = "#FFF6E8"


def quay():
    svg = sky()
    svg += town()
    svg += crane()
    svg += water()
    svg += boat(250, 1400, 1.0, "#2F7A8A", "#E0563F")
    svg += boat(900, 1450, 1.12, RED, "#2F5A78")
    svg += planks()
    svg += bollard()
    for x, y, colour in ((860, 1600, "#E0A33C"), (960, 1600, "#5E9C98"), (900, 1520, "#D9765A")):  # crates
        svg += rect(x, y, 130, 82, colour, radius=6)
        svg += rect(x + 10, y + 20, 110, 9, "#fff", radius=3, opacity=0.4)
        svg += rect(x + 10, y + 46, 110, 9, ROPE, radius=3, opacity=0.3)
    for x, y in ((420, 640), (500, 700), (320, 760)):  # gulls
        svg += brush([(x - 34, y - 10), (x - 16, y - 17), (x, y), (x + 16, y - 17), (x + 36, y - 10)],
                     [0, 7, 5, 7, 0], "#FFFDF6", steps=9)
    return svg, LIGHT


def sky():
    svg = rect(0, 0, WIDTH, 1200, [(0, "#7FB4C9"), (0.5, "#BFDCD8"), (1, "#FFE9C8")])
    svg += glow(800, 980, 560, "#FFF6DC", opacity=0.9)
    svg += cloud(260, 340, 190, "#fff", opacity=0.7)
    svg += cloud(820, 240, 150, "#fff", opacity=0.7)
    svg += cloud(560, 560, 120, "#fff", opacity=0.7)
    return svg


def town():
    """Houses in front of a hill."""
    svg = shape([Corner(-40, 1080), (160, 980), (380, 1020), (620, 960), (860, 1030), (1120, 980),
                 Corner(1120, 1200), Corner(-40, 1200)], "#A9C0C0")
    svg += haze(900, 1140, "#FFF0D4", 0, 0.8)
    for house, (x, width, height, colour) in enumerate(((20, 110, 190, "#E0937A"),
                                                        (130, 90, 240, "#F0C896"),
                                                        (220, 110, 180, "#C9808A"),
                                                        (330, 84, 220, "#8FB0B0"),
                                                        (760, 100, 200, "#E9B884"),
                                                        (860, 90, 160, "#D98E7E"),
                                                        (950, 140, 230, "#A8B8A8"))):
        svg += rect(x, 1130 - height, width, height, colour)
        svg += polygon([(x - 4, 1130 - height), (x + width / 2, 1080 - height), (x + width + 4, 1130 - height)],
                       "#8E5A62")
        for column in range(3):
            for floor in range(3):
                svg += rect(x + 14 + column * (width - 34) / 2, 1150 - height + floor * 54, 15, 28,
                            "#FFF3D4" if (column + floor + house) % 3 else "#5A7488")
    return svg


def crane():
    svg = line([(610, 1130), (640, 480)], 18, RED)
    svg += line([(690, 1130), (660, 480)], 18, RED)
    for i in range(6):
        svg += line([(616 + i * 3, 1080 - i * 95), (684 - i * 3, 1030 - i * 95)], 7, RED)
    svg += line([(500, 560), (1010, 400)], 15, RED)
    svg += line([(650, 440), (1000, 402)], 5, "#7A3440")
    svg += line([(980, 410), (980, 700)], 4, ROPE)
    svg += rect(950, 700, 60, 44, "#E0A33C", radius=5)
    svg += rect(620, 490, 70, 70, "#F3DDBA", radius=8)
    return svg


def water():
    """The waves are wider and thicker the nearer they are."""
    dice = random.Random(37)
    svg = rect(0, 1130, WIDTH, 560, [(0, "#D9E3D0"), (0.3, "#7FB0B4"), (1, "#2F6478")])
    for i in range(50):
        y = 1150 + (i / 50) ** 1.3 * 480
        x = dice.uniform(-20, WIDTH)
        width = 40 + (y - 1130) * 0.3
        svg += brush([(x - width, y), (x, y + 3), (x + width, y)], [0, 4 + (y - 1130) * 0.012, 0],
                     "#FFF6E0" if i % 3 else "#24506A", opacity=0.5, steps=4)
    return svg


def boat(x, y, size, colour, roof):
    """A fishing boat; x, y is the middle of its deck."""
    mast = x + 20 * size
    svg = line([(mast, y - 20 * size), (mast, y - 520 * size)], 11 * size, WOOD)
    svg += line([(mast, y - 500 * size), (x + 230 * size, y - 40 * size)], 3 * size, ROPE)
    svg += line([(mast, y - 500 * size), (x - 210 * size, y - 40 * size)], 3 * size, ROPE)
    svg += line([(mast, y - 180 * size), (x + 190 * size, y - 330 * size)], 8 * size, WOOD)

    svg += rect(x - 110 * size, y - 170 * size, 130 * size, 150 * size, WHITE, radius=12 * size)  # the cabin
    svg += rect(x - 96 * size, y - 150 * size, 44 * size, 50 * size, "#4E7488", radius=6 * size)
    svg += rect(x - 42 * size, y - 150 * size, 44 * size, 50 * size, "#4E7488", radius=6 * size)
    svg += rect(x - 122 * size, y - 184 * size, 154 * size, 20 * size, roof, radius=8 * size)

    svg += shape([Corner(x - 250 * size, y - 70 * size), (x, y - 34 * size), Corner(x + 250 * size, y - 90 * size),
                  (x + 190 * size, y + 90 * size), Corner(x + 130 * size, y + 110 * size),
                  Corner(x - 170 * size, y + 110 * size), (x - 226 * size, y + 50 * size)], colour)
    svg += brush([(x - 246 * size, y - 52 * size), (x, y - 16 * size), (x + 244 * size, y - 72 * size)], 15 * size,
                 WHITE)
    svg += brush([(x - 190 * size, y + 118 * size), (x, y + 128 * size), (x + 160 * size, y + 116 * size)],
                 [0, 14 * size, 0], "#FFF6E0", opacity=0.6)  # light on the water
    return svg


def planks():
    svg = polygon([(0, 1690), (WIDTH, 1650), (WIDTH, HEIGHT), (0, HEIGHT)],
                  Fade(0, 1660, 0, HEIGHT, [(0, "#E0BC96"), (0.4, "#A8807A"), (1, "#54405A")]))
    for i in range(9):
        svg += line([(i * 160 - 60, 1690 - i * 5), (i * 230 - 320, HEIGHT)], 5, "#5A3E48", opacity=0.45)
    return svg


def bollard():
    svg = rect(90, 1580, 90, 130, "#3A3448", radius=14)
    svg += rect(70, 1560, 130, 40, "#4A4458", radius=18)
    svg += brush([(60, 1640), (140, 1670), (220, 1630)], 18, "#F0D8A8")
    return svg
