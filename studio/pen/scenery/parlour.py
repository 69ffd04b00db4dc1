"""A room to sit in: striped paper, pictures, a standard lamp, books."""
import random

from curves import Corner
from lights import WIDTH, glow
from plants import leaf, plant, pot
from svg import circle, cropped, line, path, rect, shape

LIGHT = {"gain": [1.02, 0.94, 0.9], "lift": 0, "rim": "#FFD9A0", "veil": "#E8B89A", "from": "middle",
         "paint": {"wall": ["#EBB08E", "#D08A74", "#C47A68"], "leaves": ["#FFE0BC"],
                   "sofa": ["#3B7A7A", "#2F6B6E", "#5E9C98"], "cushion": ["#F6B73C"],
                   "window": ["#E8A8A0", "#5A6EA8", "#FFD0A0"]}}
WHITE = "#FFF3E0"
DARK_WOOD = "#5A2E38"
BOOKS = ["#3F6C70", "#E6C48A", "#8A3A4E", "#D98A4A", "#F0DCC0", "#34506E", "#5E8F7E"]


def parlour():
    dice = random.Random(17)
    svg = wallpaper()
    svg += picture(40, 330, 210, 260, "#E6B45E", "#BFDCE0", hills_and_sun())
    svg += picture(280, 400, 140, 170, DARK_WOOD, WHITE, tulip())
    svg += picture(70, 630, 150, 140, DARK_WOOD, "#F6C46B", circle(145, 700, 34, "#8A3A4E"))
    svg += window()
    svg += standard_lamp()
    svg += bookcase(dice)
    svg += rect(0, 1560, WIDTH, 780, [(0, "#8A4A48"), (1, "#3A1E30")])  # the floor
    svg += glow(540, 1640, 640, "#FFC98E", opacity=0.3, flat=0.2)
    svg += sofa()
    return svg, LIGHT


def wallpaper():
    """Stripes, with a column of little leaves between them."""
    svg = rect(0, 0, WIDTH, 1560, [(0, "#D08A74"), (1, "#EBB08E")])
    for column in range(14):
        svg += rect(column * 80 + 6, 0, 34, 1560, "#C47A68", opacity=0.55)
    for row in range(13):
        for column in range(14):
            x, y = column * 80 + 63, 120 + row * 116 + column % 2 * 58
            svg += leaf(x, y, 30, -2.2, 10, "#FFE0BC", opacity=0.55)
            svg += leaf(x, y, 30, -0.9, 10, "#FFE0BC", opacity=0.55)
    return svg


def picture(x, y, width, height, frame, ground, motif):
    svg = rect(x + 9, y + 13, width, height, "#6A3038", radius=4, opacity=0.35)
    svg += rect(x, y, width, height, frame, radius=5)
    svg += rect(x + 14, y + 14, width - 28, height - 28, ground)
    svg += cropped(x + 14, y + 14, width - 28, height - 28, motif)
    return svg


def hills_and_sun():
    svg = shape([Corner(40, 520), (110, 450), (180, 490), (250, 430), Corner(260, 600), Corner(30, 600)], "#5E8F8A")
    svg += circle(190, 400, 26, "#FFF3D0")
    return svg


def tulip():
    svg = shape([(350, 440), (376, 470), (366, 520), (334, 520), (324, 470)], "#E0563F")
    svg += line([(350, 520), (350, 556)], 5, "#3F6E5A")
    return svg


def window():
    """A window with three houses in the blue of the evening."""
    svg = rect(560, 250, 250, 420, WHITE, radius=10)
    svg += rect(578, 268, 214, 384, [(0, "#5A6EA8"), (0.7, "#E8A8A0"), (1, "#FFD0A0")])
    houses = rect(570, 560, 90, 120, "#6A4A78")
    houses += rect(660, 520, 70, 160, "#54406E")
    houses += rect(730, 580, 80, 100, "#6A4A78")
    for x, y in ((590, 584), (626, 610), (678, 546), (700, 590), (750, 604)):
        houses += rect(x, y, 12, 18, "#FFD98A")
    svg += cropped(578, 268, 214, 384, houses)
    svg += rect(679, 268, 12, 384, WHITE)
    svg += rect(578, 440, 214, 10, WHITE)
    svg += rect(540, 664, 290, 20, "#FFFAF0", radius=5)
    return svg


def standard_lamp():
    svg = glow(930, 560, 520, "#FFDF9A", opacity=0.85)
    svg += line([(930, 640), (934, 1560)], 12, DARK_WOOD)
    svg += path("M830 650L876 470h108l46 180z", "#FFE9B8")
    svg += path("M984 470l46 180h-60l-20-180z", "#F3BE78", opacity=0.7)
    svg += rect(826, 644, 208, 12, "#E0563F", radius=5)
    return svg


def bookcase(dice):
    """Two rows of books, and a third on top beside a plant."""
    svg = rect(-20, 980, 430, 26, "#7A4038", radius=4)
    svg += rect(-20, 980, 430, 8, "#C98A62", radius=3)
    svg += rect(-20, 1006, 430, 460, "#5A2E34")
    for y, end in ((980, 230), (1220, 380), (1450, 380)):
        x = -6
        while x < end:
            width, height = dice.uniform(20, 42), dice.uniform(110, 180)
            svg += rect(x, y - height, width, height, dice.choice(BOOKS), radius=3)
            svg += rect(x + 4, y - height, 4, height, "#fff", opacity=0.2)
            svg += rect(x, y - height + 20, width, 8, "#FFE3A8", opacity=0.6)
            x += width + 2
    svg += rect(-20, 1220, 430, 18, "#8A5040")
    svg += rect(-20, 1450, 430, 22, "#8A5040")
    svg += plant(330, 960, 150, ["#3F6E5A", "#5E9474", "#86B07E"], seed=8)
    svg += pot(330, 930, 84, 52, WHITE, "#D9B8A0")
    return svg


def sofa():
    svg = rect(420, 1180, 760, 420, "#2F6B6E", radius=70)
    svg += rect(420, 1180, 760, 70, "#5E9C98", radius=34, opacity=0.7)
    svg += rect(380, 1330, 130, 400, "#3B7A7A", radius=54)
    svg += rect(470, 1440, 700, 260, "#3B7A7A", radius=40)
    svg += rect(900, 1260, 170, 170, "#F6B73C", radius=30)  # two cushions
    svg += rect(520, 1270, 150, 150, "#FFE6D6", radius=28)
    return svg
