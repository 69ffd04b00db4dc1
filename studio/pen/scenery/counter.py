"""Inside a café: the machine, cakes under glass, lamps in a row, cups on a shelf."""
from lights import HEIGHT, WIDTH, glow
from plants import plant, pot
from svg import brush, circle, ellipse, line, path, polygon, rect

LIGHT = {"gain": [1.03, 0.96, 0.9], "lift": 0, "rim": "#FFE0A8", "veil": "#D9C8AC", "from": "middle",
         "paint": {"wall": ["#6E8E88", "#3F5A5E"], "tiles": ["#F0E6D2", "#D9C4A0"],
                   "machine": ["#C4403A", "#F07A68"], "lamps": ["#E8B45A", "#A86E34"],
                   "front": ["#9E5A50", "#8A4A44", "#3A1E30"]}}
WHITE = "#FFF6EA"
WOOD = "#B5774F"
STEEL = "#C9CED4"


def counter():
    svg = rect(0, 0, WIDTH, 1560, [(0, "#3F5A5E"), (1, "#6E8E88")])
    svg += tiles()
    svg += blackboard()
    svg += shelves()
    for x in (200, 540, 880):
        svg += lamp(x)
    svg += bar()
    svg += coffee_machine()
    svg += cakes_under_glass()
    return svg, LIGHT


def tiles():
    svg = ""
    for row in range(9):
        for column in range(-1, 19):
            svg += rect(column * 62 + row % 2 * 31 + 2, 830 + row * 62, 58, 58,
                        "#F0E6D2" if (column * 3 + row) % 6 else "#D9C4A0", radius=6, opacity=0.95)
    svg += rect(0, 812, WIDTH, 20, "#C98F5A", radius=3)
    svg += rect(0, 812, WIDTH, 6, "#F3C48C", radius=3)
    return svg


def blackboard():
    """The cakes of the day and their prices."""
    svg = rect(60, 300, 360, 260, WOOD, radius=8)
    svg += rect(74, 314, 332, 232, "#2A3438", radius=4)
    svg += rect(110, 340, 170, 15, "#FFF3E0", radius=7)
    for y, width, colour in ((384, 150, "#F6C46B"), (418, 110, "#FFF3E0"), (452, 150, "#F0A0A0"),
                             (486, 110, "#F6C46B")):
        svg += rect(104, y, width, 8, colour, radius=4)
        svg += rect(330, y, 44, 8, "#FFF3E0", radius=4)
    svg += brush([(300, 340), (350, 330), (380, 352)], [3, 8, 3], "#F6C46B")
    return svg


def shelves():
    """Cups above, jars below them, then a plant and tins."""
    svg = ""
    for y in (420, 600, 770):
        svg += rect(620, y, 480, 18, WOOD, radius=4)
        svg += rect(620, y, 480, 6, "#EDB98C", radius=3)
        svg += rect(626, y + 18, 460, 12, "#1E2A30", opacity=0.25)
    for i in range(8):
        x = 650 + i * 54
        colour = [WHITE, "#E8795E", "#F6C46B", "#7FB0A8"][i % 4]
        svg += path(f"M{x - 19} 384h38q-2 34-19 34t-19-34z", colour)
        svg += brush([(x + 17, 390), (x + 28, 398), (x + 15, 408)], 5, colour)
    for x, height, colour in ((650, 96, "#8A4A3E"), (720, 80, "#E8C48A"), (790, 104, "#5A3A34"), (860, 76, "#C98F5A"),
                              (930, 98, "#F0E0C4"), (1000, 86, "#8A4A3E")):
        svg += rect(x - 26, 600 - height, 52, height, colour, radius=8)
        svg += rect(x - 20, 608 - height, 8, height - 20, "#fff", radius=4, opacity=0.35)
        svg += rect(x - 29, 592 - height, 58, 16, "#E6B45E", radius=4)
    svg += plant(700, 764, 130, ["#7FB08A", "#A8CC8E", "#5E9474"], seed=4)
    svg += pot(700, 736, 80, 44, "#E8795E", "#9E4A44")
    for i in range(6):
        svg += rect(800 + i * 44, 700, 36, 70, ["#D9604A", "#F3E3C8", "#3F7A8A", "#F0B04A"][i % 4], radius=3)
        svg += rect(800 + i * 44, 716, 36, 10, "#fff", opacity=0.4)
    return svg


def lamp(x):
    svg = line([(x, 0), (x, 150)], 5, "#1E2A30")
    svg += glow(x, 230, 330, "#FFDF9A", opacity=0.65)
    svg += path(f"M{x - 74} 222q4-76 74-76t74 76z", "#E8B45A")
    svg += path(f"M{x + 18} 148q54 10 56 74h-46z", "#A86E34", opacity=0.7)
    svg += ellipse(x, 223, 73, 9, "#FFF6D8")
    return svg


def bar():
    svg = rect(0, 1400, WIDTH, 80, [(0, "#FFFAF0"), (1, "#E0C8AC")])
    svg += rect(0, 1480, WIDTH, HEIGHT - 1480, [(0, "#8A4A44"), (1, "#3A1E30")])
    for i in range(9):
        svg += rect(i * 120 + 12, 1510, 96, 760, "#9E5A50", radius=8)
    return svg


def coffee_machine():
    """A red machine with two cups below it, three gauges, and steam."""
    svg = rect(-40, 1120, 400, 280, "#C4403A", radius=26)
    svg += rect(-40, 1120, 400, 50, "#F07A68", radius=22, opacity=0.8)
    svg += rect(-40, 1090, 380, 34, "#D8D8DC", radius=10)
    svg += rect(-30, 1230, 370, 120, "#2A2A34", radius=12)
    for x in (60, 200):
        svg += rect(x, 1230, 50, 34, STEEL, radius=6)
        svg += rect(x + 12, 1262, 26, 20, "#8A94A0", radius=4)
        svg += path(f"M{x + 2} 1318h46q-2 34-23 34t-23-34z", WHITE)
    for x in (90, 140, 260):
        svg += circle(x, 1196, 15, WHITE)
        svg += line([(x, 1196), (x + 7, 1186)], 3, "#C4403A")
    svg += rect(-30, 1368, 370, 22, STEEL, radius=6)
    for x, opacity in ((230, 0.5), (90, 0.4)):
        svg += brush([(x, 1080), (x + 24, 1010), (x - 12, 940), (x + 14, 870)], [4, 20, 22, 0], "#fff", opacity,
                     steps=9)
    return svg


def cakes_under_glass():
    svg = rect(700, 1090, 420, 310, "#E8F2F0", radius=22, opacity=0.45)
    svg += rect(700, 1236, 420, 8, "#FFFFFF", opacity=0.8)
    svg += rect(700, 1090, 420, 12, "#FFFFFF", radius=6, opacity=0.9)
    svg += cake(790, 1236, "#F0A8B0", "#FFF3E6")
    svg += cake(950, 1236, "#8A4A3A", "#F6D8B0")
    svg += cake(790, 1398, "#F6C46B", "#FFF3E6")
    svg += cake(960, 1398, "#F3E6D0", "#E0563F")
    svg += polygon([(730, 1100), (800, 1100), (740, 1390), (710, 1390)], "#fff", opacity=0.3)
    return svg


def cake(x, y, colour, filling):
    """A cake with three cherries, on a plate that stands at x, y."""
    svg = rect(x - 64, y - 74, 128, 66, colour, radius=10)
    svg += rect(x - 64, y - 46, 128, 11, filling, radius=3)
    svg += rect(x - 74, y - 10, 148, 10, "#FFFFFF", radius=5)
    for aside in (-40, 0, 40):
        svg += circle(x + aside, y - 80, 11, "#E0404E")
    return svg
