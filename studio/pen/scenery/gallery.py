"""A white gallery under a skylight: a large picture at the end, a golden sculpture on the right."""
from curves import Corner, mirrored
from lights import HEIGHT, WIDTH, glow
from svg import Fade, brush, circle, cropped, polygon, rect, shape

LIGHT = {"gain": [1.0, 0.98, 1.0], "lift": 0.03, "rim": "#FFFFFF", "veil": "#F3E6EA", "from": "middle",
         "paint": {"wall": ["#F3EBEE", "#E6DDE8", "#FBF3EE", "#CFC3D4", "#E9E0EA", "#D9CDDA", "#F1E9EE"],
                   "picture": ["#FF4F79"], "top": ["#FF8B5E"], "hills": ["#7559FF"], "left": ["#2FA48A"],
                   "gold": ["#F6B73C"]}}
FRAME = "#2A1B34"
NIGHT_BLUE = "#2A1B54"
GOLD = "#F6B73C"


def gallery():
    svg = rect(0, 0, WIDTH, 1500, [(0, "#E6DDE8"), (0.5, "#F3EBEE"), (1, "#FBF3EE")])
    svg += skylight()
    svg += polygon([(0, 180), (250, 330), (250, 1380), (0, 1640)],
                   Fade(0, 0, 250, 0, [(0, "#CFC3D4"), (1, "#E9E0EA")]))
    svg += polygon([(WIDTH, 180), (830, 330), (830, 1380), (WIDTH, 1640)],
                   Fade(WIDTH, 0, 830, 0, [(0, "#D9CDDA"), (1, "#F1E9EE")]))
    svg += large_picture()
    svg += pictures_on_the_left()
    svg += picture_on_the_right()
    svg += floor()
    svg += polygon([(380, 230), (700, 230), (960, 1900), (120, 1900)],
                   Fade(0, 230, 0, 1900, [(0, "#FFFBEE", 0.55), (1, "#FFFBEE", 0)]))  # light from above
    svg += sculpture()
    svg += bench()
    return svg, LIGHT


def skylight():
    svg = polygon([(230, 0), (850, 0), (700, 230), (380, 230)], Fade(0, 0, 0, 230, [(0, "#BFD8F0"), (1, "#FFF6E4")]))
    for i in range(5):
        svg += polygon([(230 + i * 155, 0), (236 + i * 155, 0), (384 + i * 80, 230), (380 + i * 80, 230)], "#C9BFD0")
    svg += polygon([(0, 0), (230, 0), (380, 230), (250, 330), (0, 180)], "#D3C8D8")
    svg += polygon([(WIDTH, 0), (850, 0), (700, 230), (830, 330), (WIDTH, 180)], "#DCD2DE")
    return svg


def large_picture():
    """A sun above violet hills."""
    svg = rect(364, 542, 380, 520, "#B8A8BE", radius=4, opacity=0.45)
    svg += rect(340, 510, 400, 540, FRAME, radius=3)
    svg += rect(350, 520, 380, 520, [(0, "#FF8B5E"), (0.5, "#FF4F79"), (1, "#5A2A6E")])
    picture = circle(600, 690, 110, "#FFE3B0")
    picture += shape([Corner(330, 850), (450, 770), (570, 840), (750, 750), Corner(750, 1060), Corner(330, 1060)],
                     "#7559FF")
    picture += shape([Corner(330, 940), (480, 890), (610, 950), (750, 870), Corner(750, 1060), Corner(330, 1060)],
                     NIGHT_BLUE)
    picture += brush([(390, 610), (500, 760), (480, 990)], [0, 34, 8], "#FFF3E6", opacity=0.9)
    return svg + cropped(350, 520, 380, 520, picture)


def pictures_on_the_left():
    svg = on_wall(18, 610, 118, 1090, FRAME)
    svg += on_wall(24, 620, 112, 1080, "#2FA48A")
    svg += on_wall(32.8, 666, 103.2, 827, "#FFF3E6")
    svg += on_wall(41.6, 873, 94.4, 1043.2, GOLD)
    svg += on_wall(146, 630, 226, 1070, FRAME)
    svg += on_wall(152, 640, 220, 1060, GOLD)
    svg += on_wall(165.6, 682, 186, 1018, NIGHT_BLUE)
    svg += on_wall(189.4, 766, 209.8, 1018, "#FF5E7A")
    return svg


def picture_on_the_right():
    svg = on_wall(24, 590, 212, 1070, FRAME, is_right=True)
    svg += on_wall(30, 600, 206, 1060, "#FFF3E6", is_right=True)
    svg += on_wall(44.08, 636.8, 110.96, 830, "#7559FF", is_right=True)
    svg += on_wall(125.04, 636.8, 191.92, 738, "#FF8B5E", is_right=True)
    svg += on_wall(125.04, 774.8, 191.92, 1023.2, NIGHT_BLUE, is_right=True)
    svg += on_wall(44.08, 866.8, 110.96, 1023.2, "#2FC79A", is_right=True)
    return svg


def on_wall(left, top, right, bottom, colour, is_right=False):
    """A rectangle on a side wall, in perspective. Left and right are counted from the edge of the view."""
    corners = [(x, y + (860 - y) * x / 250 * 0.3)
               for x, y in ((left, top), (right, top), (right, bottom), (left, bottom))]
    return polygon(mirrored(corners, WIDTH / 2) if is_right else corners, colour)


def floor():
    """Tiles, with the colours of the large picture in them."""
    svg = polygon([(250, 1380), (830, 1380), (WIDTH, 1640), (WIDTH, HEIGHT), (0, HEIGHT), (0, 1640)],
                  Fade(0, 1380, 0, HEIGHT, [(0, "#F0E0D8"), (0.3, "#DDC6C4"), (1, "#A98CA0")]))
    svg += polygon([(360, 1380), (720, 1380), (780, 1900), (300, 1900)],
                   Fade(0, 1380, 0, 1900, [(0, "#FF7A72", 0.38), (1, "#FF7A72", 0)]))
    for i in range(-4, 5):
        svg += polygon([(540 + i * 72, 1380), (542 + i * 72, 1380), (544 + i * 230, HEIGHT), (536 + i * 230, HEIGHT)],
                       "#B89AA8", opacity=0.35)
    for y in (1440, 1540, 1700, 1960):
        svg += rect(0, y, WIDTH, 3, "#B89AA8", opacity=0.3)
    svg += rect(250, 1366, 580, 16, "#D3C4CE")  # skirting boards
    svg += polygon([(0, 1620), (250, 1366), (250, 1382), (0, 1644)], "#C4B3C4")
    svg += polygon([(WIDTH, 1620), (830, 1366), (830, 1382), (WIDTH, 1644)], "#CDBCC8")
    return svg


def sculpture():
    svg = glow(880, 1990, 220, "#5A3A5E", opacity=0.45, flat=0.2)
    svg += rect(800, 1560, 170, 420, "#FFFBF6")
    svg += rect(910, 1560, 60, 420, "#D9C8D2")
    svg += rect(790, 1546, 190, 22, "#FFFDFA")
    svg += rect(910, 1546, 70, 22, "#E4D4DC")
    svg += brush([(880, 1546), (830, 1440), (900, 1340), (960, 1270), (910, 1180), (850, 1230), (880, 1320),
                  (930, 1420), (884, 1546)], [34, 46, 40, 34, 30, 34, 40, 46, 34], GOLD, steps=22)
    svg += brush([(868, 1530), (818, 1440), (886, 1336), (946, 1266)], [4, 12, 10, 0], "#FFE6A8", opacity=0.9, steps=12)
    svg += brush([(900, 1330), (944, 1420), (900, 1540)], [0, 14, 6], "#B5743A", opacity=0.6)
    return svg


def bench():
    svg = glow(380, 2190, 360, "#5A3A5E", opacity=0.45, flat=0.16)
    svg += polygon([(130, 2020), (600, 2020), (660, 2080), (90, 2080)], "#C98A62")
    svg += rect(90, 2080, 570, 34, "#8A5A50")
    svg += rect(120, 2114, 18, 90, FRAME)
    svg += rect(612, 2114, 18, 90, FRAME)
    return svg
