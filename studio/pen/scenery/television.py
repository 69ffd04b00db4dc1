"""A small television studio after the late news: a green wall with nothing on it, one lamp, one camera."""
import math

from lights import HEIGHT, WIDTH, glow
from svg import Fade, brush, circle, cropped, ellipse, group, line, polygon, rect, rotated, shape

LIGHT = {"gain": [0.98, 1.0, 0.97], "lift": 0, "rim": "#EAFBD8", "veil": "#3A5A58", "from": "middle",
         "paint": {"wall": ["#5CC47E", "#3FA86A", "#48B070", "#6CCB86", "#2F8A5C"]}}
BLACK = "#10141F"
STEEL = "#323B52"


def television():
    svg = rect(0, 0, WIDTH, HEIGHT, [(0, "#1C2233"), (0.5, "#2C3448"), (1, "#151A28")])
    svg += green_wall()
    svg += polygon([(0, 380), (96, 470), (96, 1556), (0, 1720)], Fade(0, 0, 96, 0, [(0, "#141927"), (1, "#2A3146")]))
    svg += polygon([(WIDTH, 380), (984, 470), (984, 1556), (WIDTH, 1720)],
                   Fade(WIDTH, 0, 984, 0, [(0, "#1A2031"), (1, "#38415A")]))
    svg += grid()
    for x, angle in ((120, -14), (330, -6), (960, 14)):
        svg += rotated(angle, x, 330, dark_lamp(x))
    svg += bright_lamp()
    svg += clock()
    svg += camera()
    svg += screen()
    svg += floor()
    return svg, LIGHT


def green_wall():
    """The wall, and the bend in which it becomes the floor."""
    svg = rect(96, 470, 888, 1090, [(0, "#3FA86A"), (0.45, "#5CC47E"), (1, "#48B070")])
    svg += polygon([(96, 1556), (984, 1556), (1130, 1830), (-50, 1830)],
                   Fade(0, 1556, 0, 1830, [(0, "#48B070"), (0.4, "#6CCB86"), (1, "#2F8A5C")]))
    svg += rect(96, 1470, 888, 150, [(0, "#2F8A5C", 0), (0.55, "#2F8A5C", 0.4), (1, "#2F8A5C", 0)])
    svg += glow(560, 980, 560, "#D6F6C4")
    folds = brush([(200, 1500), (230, 1000), (214, 500)], [0, 14, 5], "#2F8A5C", opacity=0.2)
    folds += brush([(840, 1520), (866, 1060), (858, 480)], [0, 11, 4], "#2F8A5C", opacity=0.18)
    return svg + cropped(96, 470, 888, 1090, folds)


def grid():
    """The bars under the ceiling from which the lamps hang."""
    svg = rect(0, 300, WIDTH, 16, "#3E4862")
    svg += rect(0, 300, WIDTH, 5, "#6C7A9A", opacity=0.7)
    svg += rect(0, 410, WIDTH, 12, STEEL)
    for x in (130, 450, 700, 960):
        svg += rect(x, 180, 10, 240, STEEL)
    return svg


def dark_lamp(x):
    svg = rect(x - 5, 316, 10, 34, BLACK)
    svg += rect(x - 46, 348, 92, 74, BLACK, radius=12)
    svg += rect(x - 54, 418, 108, 12, "#4A5674", radius=5)
    svg += rect(x - 38, 356, 14, 56, "#3E4862", radius=5)
    return svg


def bright_lamp():
    svg = line([(640, 316), (640, 352)], 9, BLACK)
    svg += polygon([(556, 352), (724, 352), (754, 452), (526, 452)], BLACK)
    svg += rect(534, 446, 212, 18, "#FFF8DE", radius=6)
    svg += glow(640, 500, 420, "#FFF3C4", opacity=0.75)
    svg += polygon([(540, 464), (740, 464), (960, 1556), (300, 1556)],
                   Fade(0, 464, 0, 1556, [(0, "#FFF8DC", 0.42), (1, "#FFF8DC", 0)]))
    return svg


def clock():
    svg = circle(904, 560, 56, BLACK)
    svg += circle(904, 560, 46, "#FFF6E6")
    svg += line([(904, 560), (904, 528)], 6, "#2A1B34")
    svg += line([(904, 560), (926, 570)], 7, "#2A1B34")
    svg += circle(904, 560, 6, "#E8503E")
    return svg


def camera():
    """On a stand with three legs; the red lamp is on."""
    svg = line([(150, 1250), (150, 1640)], 24, BLACK)
    svg += line([(145, 1260), (145, 1630)], 5, "#5A6684")
    svg += polygon([(150, 1600), (20, 1730), (44, 1738), (156, 1640), (262, 1738), (288, 1730)], BLACK)
    for x in (34, 150, 274):
        svg += circle(x, 1742, 17, "#0C0F18")

    svg += rect(14, 1020, 262, 184, "#202739", radius=22)
    svg += rect(14, 1020, 262, 44, "#46516E", radius=20, opacity=0.8)
    svg += rect(268, 1058, 84, 108, BLACK, radius=12)  # the lens
    svg += rect(338, 1044, 34, 136, "#2A3348", radius=9)
    svg += ellipse(373, 1112, 13, 58, "#6FA0C8")
    svg += ellipse(370, 1092, 5, 24, "#fff", opacity=".7")
    svg += rect(36, 1084, 110, 84, "#0E1119", radius=8)  # its little screen
    svg += rect(43, 1091, 96, 70, [(0, "#6CCB86"), (1, "#3FA86A")], radius=4)
    svg += circle(232, 1044, 12, "#FF5A4E")
    svg += glow(232, 1044, 70, "#FF5A4E")
    svg += rect(120, 1204, 62, 50, BLACK, radius=8)
    svg += rect(-20, 972, 200, 40, BLACK, radius=12)  # the handle
    svg += line([(60, 1012), (60, 1024)], 16, BLACK)
    return svg


def screen():
    """The screen on which the green wall is a weather map."""
    svg = line([(934, 1336), (934, 1720)], 14, BLACK)
    svg += polygon([(934, 1690), (858, 1752), (1012, 1752)], BLACK)
    svg += rect(800, 1130, 268, 212, BLACK, radius=16)
    svg += rect(816, 1146, 236, 180, [(0, "#9AD0E8"), (1, "#5E9EC8")], radius=6)
    svg += cropped(816, 1146, 236, 180, weather_map())
    svg += polygon([(826, 1146), (880, 1146), (836, 1326), (816, 1326)], "#fff", opacity=0.16)
    return svg


def weather_map():
    """Two islands, a sun and a cloud."""
    svg = shape([(842, 1188), (890, 1162), (950, 1176), (996, 1212), (976, 1262), (1002, 1300), (936, 1316),
                 (880, 1296), (858, 1246)], "#BFD98A")
    svg += shape([(1010, 1180), (1040, 1176), (1036, 1206), (1014, 1204)], "#BFD98A")
    svg += circle(912, 1222, 21, "#FFD24E")
    for i in range(8):
        across, down = math.cos(i * 0.785), math.sin(i * 0.785)
        svg += line([(912 + 28 * across, 1222 + 28 * down), (912 + 38 * across, 1222 + 38 * down)], 5, "#FFD24E")
    svg += shape([(954, 1270), (966, 1254), (986, 1252), (998, 1266), (1006, 1276), (950, 1278)], "#fff")
    return svg


def floor():
    """Two cables, and a cross of tape that shows where to stand."""
    svg = polygon([(-50, 1830), (1130, 1830), (1080, HEIGHT), (0, HEIGHT)],
                  Fade(0, 1830, 0, HEIGHT, [(0, "#3A435C"), (1, "#151A28")]))
    svg += brush([(150, 1740), (260, 1850), (560, 1880), (820, 1960), (1100, 1930)], 9, "#0C0F18")
    svg += brush([(934, 1752), (800, 1850), (420, 1990), (-20, 1950)], 8, "#0C0F18")
    cross = rect(-62, -13, 124, 26, "#FFE08A", radius=4) + rect(-13, -62, 26, 124, "#F6C93C", radius=4)
    return svg + group("translate(560 1770) scale(1 .42)", group("rotate(14)", cross))
