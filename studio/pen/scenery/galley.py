"""A narrow kitchen: rail with pans, a round-shouldered fridge, a tall window."""
from curves import Corner
from lights import WIDTH, glow
from plants import plant, pot
from svg import brush, circle, cropped, line, polygon, rect, rotated, shape

LIGHT = {"gain": [1.02, 0.96, 0.91], "lift": 0, "rim": "#FFE3B0", "veil": "#D9C9A8", "from": "middle",
         "paint": {"wall": ["#4B7F7C", "#2F5A5E"], "tiles": ["#E9DFC8", "#D3C3A2"], "fridge": ["#FFE9C0", "#E8B87E"],
                   "cupboard": ["#E48A68", "#D9775A", "#CE6E56", "#7E3A44"],
                   "window": ["#FFE9C4", "#9CCBDD", "#FFD3A0"], "kettle": ["#3F7FA0"]}}
FRAME = "#F6EAD6"
KETTLE = "#3F7FA0"


def galley():
    svg = rect(0, 0, WIDTH, 1500, [(0, "#2F5A5E"), (1, "#4B7F7C")])
    svg += tiles()
    svg += window()
    svg += rect(360, 330, 420, 12, "#E6B45E", radius=6)  # the rail
    svg += pan(430, 456, 50, "#D9765A")
    svg += pan(560, 446, 62, "#C98F4A")
    svg += pan(700, 468, 46, "#3A3A48")
    svg += fridge()
    svg += note(900, 470, 88, 110, "#FFFDF6", -5)
    svg += note(1000, 500, 74, 70, "#FF8B7A", 6)
    svg += note(910, 810, 120, 90, "#CFE6E4", 4)
    svg += note(960, 940, 80, 110, "#FFFDF6", -7)
    svg += cupboards()
    svg += kettle()
    svg += glow(560, 360, 620, "#FFD98A", opacity=0.32)
    return svg, LIGHT


def tiles():
    """Upright tiles below a ledge."""
    svg = ""
    for row in range(5):
        for column in range(-1, 20):
            svg += rect(column * 58 + row % 2 * 29 + 2, 860 + row * 112, 54, 108,
                        "#E9DFC8" if (column * 5 + row * 3) % 8 else "#D3C3A2", radius=7)
    svg += rect(0, 842, WIDTH, 20, "#C98F5A", radius=4)
    svg += rect(0, 842, WIDTH, 6, "#F3C48C", radius=3)
    return svg


def window():
    """A tall round window, with a plant and a sunflower on its sill."""
    svg = rect(40, 300, 270, 470, FRAME, radius=130)
    svg += cropped(62, 322, 226, 426, sky_and_roofs(), radius=110, name="w")
    svg += rect(168, 322, 12, 426, FRAME)
    svg += rect(62, 530, 226, 10, FRAME)
    svg += rect(20, 764, 310, 26, "#FFFAF0", radius=6)
    svg += plant(110, 766, 120, ["#7FB08A", "#A8CC8E", "#5E9474"], seed=4, leaves=11)
    svg += pot(110, 748, 70, 46, "#E8795E", "#9E4A44")
    svg += rect(206, 690, 46, 76, "#BFE0E0", radius=10, opacity=0.85)
    svg += line([(228, 760), (236, 610)], 6, "#5E9474")
    svg += circle(238, 596, 28, "#FFC93C")
    svg += circle(238, 596, 11, "#A8603F")
    return svg


def sky_and_roofs():
    svg = rect(62, 322, 226, 426, [(0, "#9CCBDD"), (0.6, "#FFE9C4"), (1, "#FFD3A0")])
    for x, y, width, colour in ((60, 640, 90, "#D99A84"), (140, 600, 80, "#C7807C"), (214, 660, 90, "#E0B08C")):
        svg += rect(x, y, width, 200, colour)
        svg += polygon([(x - 6, y), (x + width / 2, y - 44), (x + width + 6, y)], "#8E5560")
        svg += rect(x + 18, y + 26, 18, 30, "#FFE9B0")
        svg += rect(x + width - 38, y + 26, 18, 30, "#5A6E80")
    return svg


def pan(x, y, radius, colour):
    """A pan that hangs on the rail; x, y is where its handle ends."""
    svg = rect(x - 6, 336, 12, y - 336, "#3A3038", radius=5)
    svg += circle(x, y + radius, radius, colour)
    svg += circle(x, y + radius, radius * 0.78, "#2A2030", opacity=0.28)
    svg += brush([(x - radius * 0.7, y - 10 + radius), (x - radius * 0.3, y + 6 + radius * 0.3),
                  (x + radius * 0.3, y + radius * 0.2)], [0, 8, 0], "#FFF0D0", opacity=0.55)
    return svg


def fridge():
    svg = rect(836, 420, 300, 1000, "#1E3A40", radius=50, opacity=0.35)
    svg += rect(820, 400, 300, 1010, [(0, "#FFE9C0"), (1, "#E8B87E")], radius=54)
    svg += rect(820, 740, 300, 8, "#A8703F", opacity=0.6)
    svg += rect(846, 640, 16, 80, "#8A6A54", radius=8)
    svg += rect(846, 770, 16, 130, "#8A6A54", radius=8)
    svg += rect(840, 430, 20, 180, "#FFFFFF", radius=10, opacity=0.45)
    return svg


def note(x, y, width, height, colour, angle):
    """A written note, held by a red magnet."""
    svg = rect(x, y, width, height, colour, radius=3)
    for i in range((height - 34) // 18):
        svg += rect(x + 12, y + 24 + i * 18, width - 24 - i % 2 * 16, 4, "#8A6A74", radius=2, opacity=0.6)
    svg += circle(x + width / 2, y + 8, 9, "#E0503F")
    return rotated(angle, x + width / 2, y, svg)


def cupboards():
    """The worktop, and three doors below it."""
    svg = rect(0, 1400, WIDTH, 70, [(0, "#F0C48E"), (1, "#B87A50")])
    svg += rect(0, 1400, WIDTH, 10, "#FFE3B4", opacity=0.8)
    svg += rect(0, 1470, WIDTH, 870, [(0, "#D9775A"), (1, "#7E3A44")])
    for x in (20, 376, 732):
        svg += rect(x, 1520, 330, 740, "#E48A68", radius=12)
        svg += rect(x + 24, 1546, 282, 688, "#CE6E56", radius=9)
        svg += rect(x + 120, 1580, 90, 13, "#F6D08A", radius=6)
    return svg


def kettle():
    svg = shape([Corner(70, 1400), (60, 1300), (100, 1230), (190, 1226), (236, 1300), Corner(230, 1400)], KETTLE)
    svg += brush([(100, 1380), (94, 1310), (124, 1256)], [8, 16, 4], "#A9D6E4", opacity=0.8)
    svg += brush([(94, 1236), (110, 1160), (190, 1158), (206, 1234)], 13, "#2E3A4C", steps=9)
    svg += brush([(226, 1320), (276, 1290), (296, 1240)], [34, 24, 18], KETTLE)
    svg += circle(148, 1218, 12, "#2E3A4C")
    for x, opacity in ((300, 0.55), (324, 0.4)):  # steam
        svg += brush([(x, 1226), (x + 22, 1160), (x - 10, 1090), (x + 16, 1010)], [3, 18, 20, 0], "#fff", opacity,
                     steps=9)
    return svg
