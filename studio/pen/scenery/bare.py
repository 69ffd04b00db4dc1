"""A very good flat with nothing in it but the sun."""
from lights import HEIGHT, WIDTH
from svg import Fade, brush, circle, line, polygon, rect

LIGHT = {"gain": [1.0, 0.99, 0.99], "lift": 0.01, "rim": "#FFF6E4", "veil": "#E9ECEE",
         "from": "right",
         "paint": {"wall": ["#EEF0F0", "#DDE3EA", "#F6F2EA", "#C9D1DB", "#DCE1E6"],
                   "floor": ["#BE9478", "#D9BC9C", "#7A5A5A"]}}
GREY = "#8A96A8"


def bare():
    svg = walls()
    svg += doorway()
    svg += sun_on_the_wall(420, 606, 560)
    svg += sun_on_the_wall(632, 818, 526)
    svg += switches_and_socket()
    svg += circle(622, 420, 6, GREY)  # a hook without a picture
    svg += brush([(622, 424), (626, 436), (634, 434)], [4, 4, 3], GREY)
    svg += skirting_boards()
    svg += floor()
    return svg, LIGHT


def walls():
    svg = rect(0, 0, WIDTH, 1500, [(0, "#DDE3EA"), (0.6, "#EEF0F0"), (1, "#F6F2EA")])
    svg += rect(0, 0, WIDTH, 300, [(0, "#B9C4D2", 0.6), (1, "#B9C4D2", 0)])
    svg += polygon([(850, 0), (WIDTH, 0), (WIDTH, 1640), (850, 1480)],
                   Fade(850, 0, WIDTH, 0, [(0, "#C9D1DB"), (1, "#DCE1E6")]))
    svg += rect(0, 236, 850, 10, "#FFFFFF", opacity=0.9)  # a ledge along the ceiling
    svg += rect(0, 246, 850, 26, "#AEB9C8", opacity=0.3)
    return svg


def doorway():
    """The way to the next empty room."""
    svg = rect(86, 690, 250, 790, "#FFFFFF")
    svg += rect(106, 710, 210, 770, [(0, "#B5C0CE"), (1, "#D3D9DF")])
    svg += polygon([(106, 1480), (316, 1480), (316, 1400), (106, 1400)],
                   Fade(0, 1400, 0, 1480, [(0, "#C9A98C"), (1, "#D9BC9C")]))
    svg += rect(214, 810, 102, 330, "#E8EDF2", opacity=0.7)
    return svg


def sun_on_the_wall(left, right, y):
    """What one half of the window throws on the wall, with the shadow of its bar. Its upper edge rises to the right."""
    svg = polygon([(left, y), (right, y - 30), (right, y + 530), (left, y + 560)],
                  Fade(0, 500, 0, 1140, [(0, "#FFF3D0"), (1, "#FFE3AE")]), opacity=0.85)
    svg += polygon([(left, y + 270), (right, y + 240), (right, y + 256), (left, y + 286)], "#E6E6E4", opacity=0.9)
    return svg


def switches_and_socket():
    svg = ""
    for y in (960, 1004, 1048, 1092):
        svg += rect(366, y, 34, 34, "#FFFFFF", radius=6)
        svg += rect(372, y + 6, 22, 22, "#D3DAE2", radius=4)
    svg += rect(700, 1390, 58, 40, "#FFFFFF", radius=8)
    svg += circle(718, 1410, 5, GREY)
    svg += circle(740, 1410, 5, GREY)
    return svg


def skirting_boards():
    svg = rect(0, 1456, 850, 28, "#FFFFFF")
    svg += polygon([(850, 1456), (WIDTH, 1612), (WIDTH, 1644), (850, 1484)], "#F0F2F4")
    svg += rect(0, 1484, 850, 8, [(0, "#7A6A6A"), (1, "#7A6A6A", 0)], opacity=0.5)
    return svg


def floor():
    """Boards, and the sun again."""
    svg = polygon([(0, 1484), (850, 1484), (WIDTH, 1644), (WIDTH, HEIGHT), (0, HEIGHT)],
                  Fade(0, 1484, 0, HEIGHT, [(0, "#D9BC9C"), (0.4, "#BE9478"), (1, "#7A5A5A")]))
    for i in range(13):
        svg += line([(i * 84 - 60, 1486), (i * 190 - 560, HEIGHT)], 3, "#8A6256", opacity=0.4)
    for pane in ([(470, 1520), (660, 1520), (640, 1800), (380, 1800)],
                 [(690, 1520), (850, 1520), (900, 1800), (680, 1800)]):
        svg += polygon(pane, Fade(0, 1520, 0, 1800, [(0, "#FFF0CC", 0.85), (1, "#FFE3AE", 0.4)]))
    return svg
