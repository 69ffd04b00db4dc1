"""A kitchen with a window over the counter: by day, at supper, and late at night with a party's washing-up."""
from curves import Corner
from lights import HEIGHT, WIDTH, darkness, glow
from plants import blot, leaf, plant, pot
from svg import Fade, brush, circle, cropped, ellipse, line, path, polygon, rect, shape

LIGHT = {"gain": [1.03, 0.99, 0.94], "lift": 0, "rim": "#FFF3D0", "veil": "#FBEBD4", "from": "middle",
         "paint": {"wall": ["#FBE9D4", "#F3D9C0"], "tiles": ["#DDEBE2", "#BFD9D0"],
                   "curtain": ["#FFC9B0", "#FFE6D6", "#F5B59C", "#E89A84"],
                   "cupboard": ["#6FB0A4", "#5E9E94", "#35656A", "#A4D8C8", "#67A79C", "#5A978E", "#234A52"],
                   "window": ["#FFF3D0", "#BFE0EA", "#FFE3AE", "#9CC79A", "#82B78E", "#B8D8A0"],
                   "pot": ["#E05A52", "#FF8B7A", "#B5413F"], "lamp": ["#E8795E", "#B5503F"]}}
NIGHT_LIGHT = {"gain": [1.03, 0.93, 0.87], "lift": 0, "rim": "#FFD89A", "veil": "#5A3A50",
               "from": "middle", "paint": {}}
CHINA = "#FFFDF8"
FRAME = "#FFF8EF"
LID = "#A8694C"
CUPS = [CHINA, "#F6C46B", CHINA, "#FF8B7A", CHINA, "#7FB0C4", CHINA]


def kitchen():
    svg = room(is_night=False) + cooking()
    svg += polygon([(352, 272), (748, 272), (1080, 1700), (300, 1700)],
                   Fade(550, 300, 700, 1700, [(0, "#FFF6D0", 0.32), (1, "#FFF6D0", 0)]))  # sunlight
    return svg, LIGHT


def supper():
    return room(is_night=True) + darkness(540, 260, 0.6) + cooking(), NIGHT_LIGHT


def scullery():
    return room(is_night=True) + darkness(540, 260, 1) + washing_up(), NIGHT_LIGHT


def room(is_night):
    svg = rect(0, 0, WIDTH, 1500, [(0, "#F3D9C0"), (1, "#FBE9D4")])
    svg += tiles()
    svg += window(is_night)
    for x, width, colour, seed in ((380, 80, "#E8795E", 1), (480, 60, "#F6B73C", 4), (700, 84, "#5E9E94", 7)):
        svg += plant(x, 780, width * 1.5, ["#5E9E70", "#86BE7E", "#447E64"], seed=seed, leaves=11)
        svg += pot(x, 764, width, 44, colour, "#8A4A4A")
    svg += curtains()
    svg += shelves()
    svg += lamp()
    svg += cupboards()
    return svg


def tiles():
    svg = ""
    for row in range(8):
        for column in range(-1, 10):
            colour = "#DDEBE2" if (column * 3 + row * 5) % 7 else "#BFD9D0"
            svg += rect(column * 124 + row % 2 * 62 + 3, 900 + row * 62, 118, 56, colour, radius=8)
    return svg + rect(0, 890, WIDTH, 12, "#C9A98C", opacity=0.6)


def window(is_night):
    svg = rect(330, 250, 440, 560, FRAME, radius=16)
    if is_night:
        svg += rect(352, 272, 396, 516, [(0, "#1A2048"), (1, "#4A4A84")], radius=8)
        view = circle(676, 352, 26, "#FFF3D0")  # the moon
        view += blot(420, 760, 130, "#2E3C5E", seed=2)
        view += blot(640, 780, 150, "#26325A", seed=3)
    else:
        svg += rect(352, 272, 396, 516, [(0, "#BFE0EA"), (0.7, "#FFF3D0"), (1, "#FFE3AE")], radius=8)
        view = blot(420, 760, 130, "#9CC79A", seed=2)
        view += blot(640, 780, 150, "#82B78E", seed=3)
        view += blot(540, 800, 110, "#B8D8A0", seed=5)
    svg += cropped(352, 272, 396, 516, view)
    svg += rect(352, 788, 396, 40, FRAME)
    svg += rect(544, 272, 14, 516, FRAME)
    svg += rect(352, 500, 396, 12, FRAME)
    svg += rect(300, 806, 500, 30, CHINA, radius=6)  # the sill
    svg += rect(300, 826, 500, 12, "#D9B79A", radius=4, opacity=0.7)
    return svg


def curtains():
    svg = shape([Corner(290, 226), Corner(470, 226), (440, 420), (356, 560), Corner(300, 640), (286, 440)],
                Fade(290, 0, 470, 0, [(0, "#FFC9B0"), (1, "#FFE6D6")]))
    svg += shape([Corner(810, 226), Corner(630, 226), (660, 420), (744, 560), Corner(800, 640), (814, 440)],
                 Fade(630, 0, 810, 0, [(0, "#FFE6D6"), (1, "#F5B59C")]))
    for fold in ([(330, 240), (340, 400), (316, 600)],
                 [(390, 240), (384, 380), (350, 520)],
                 [(770, 240), (760, 400), (786, 600)],
                 [(710, 240), (716, 380), (748, 520)]):
        svg += brush(fold, [0, 12, 0], "#E89A84", opacity=0.45)
    return svg + rect(264, 208, 572, 18, LID, radius=9)  # the rail


def shelves():
    svg = ""
    for x, width in ((20, 236), (846, 220)):
        for y in (430, 620, 800):
            svg += rect(x, y, width, 18, "#B5774F", radius=4)
            svg += rect(x, y, width, 6, "#E5AE80", radius=4)
            svg += rect(x + 6, y + 18, width - 12, 12, "#8A5A4A", opacity=0.25)
    svg += jar(34, 430, 50, 84, "#E9C46A")
    svg += jar(94, 430, 44, 64, "#D9765A")
    svg += jar(148, 430, 56, 92, "#F3E3C8")
    svg += jar(866, 430, 56, 78, "#7FB0A2")
    svg += jar(932, 430, 44, 96, "#E8A24B")
    svg += jar(990, 430, 50, 60, "#F3E3C8")
    for plate in range(5):
        svg += ellipse(86, 612 - plate * 11, 58, 9, CHINA if plate % 2 else "#7FB0C4")
    for x, colour in ((180, "#FF8B7A"), (226, "#F6B73C")):  # mugs
        svg += rect(x - 22, 572, 42, 48, colour, radius=8)
        svg += brush([(x + 18, 584), (x + 34, 594), (x + 18, 608)], 6, colour)
    for x, colour in ((890, "#5E8FB4"), (950, "#FF8B7A"), (1010, CHINA)):  # bowls
        svg += path(f"M{x - 28} 574h56q-2 46-28 46t-28-46z", colour)
        svg += rect(x - 12, 614, 24, 7, colour, radius=3)
    svg += plant(90, 792, 120, ["#5E9E70", "#86BE7E"], seed=8, leaves=11)
    svg += pot(90, 760, 76, 42, CHINA, "#D9C4B4")
    svg += jar(170, 800, 60, 86, "#C9D8A0")
    svg += jar(870, 800, 54, 70, "#E8795E")
    svg += jar(940, 800, 66, 100, "#F0D9B0")
    return svg


def jar(x, bottom, width, height, colour):
    svg = rect(x, bottom - height, width, height, colour, radius=10)
    svg += rect(x + 5, bottom - height + 8, 7, height - 18, "#fff", radius=4, opacity=0.45)
    svg += rect(x - 2, bottom - height - 9, width + 4, 14, LID, radius=4)
    return svg


def lamp():
    svg = line([(540, 0), (540, 130)], 5, "#7A4A42")
    svg += path("M440 190q10-70 100-70t100 70z", "#E8795E")
    svg += path("M560 121q72 8 80 69h-60z", "#B5503F", opacity=0.7)
    svg += glow(540, 230, 420, "#FFE7A8", opacity=0.65)
    svg += ellipse(540, 190, 100, 11, "#FFF6D8")
    return svg


def cupboards():
    """The counter, and three drawers and doors below it."""
    svg = rect(0, 1400, WIDTH, 70, [(0, CHINA), (1, "#E8CDB6")])
    svg += rect(0, 1470, WIDTH, 24, "#C9987A")
    svg += rect(0, 1494, WIDTH, HEIGHT - 1494, [(0, "#5E9E94"), (1, "#35656A")])
    for x in (20, 376, 732):
        svg += rect(x, 1530, 330, 210, "#6FB0A4", radius=10)
        svg += rect(x, 1530, 330, 8, "#A4D8C8", radius=5, opacity=0.6)
        svg += rect(x + 115, 1580, 100, 14, "#F6C46B", radius=7)
        svg += rect(x, 1770, 330, 470, "#67A79C", radius=10)
        svg += rect(x + 24, 1796, 282, 418, "#5A978E", radius=8)
        svg += rect(x + 280, 1900, 12, 90, "#F6C46B", radius=6)
    return svg + rect(0, 2270, WIDTH, 70, "#234A52")


def cooking():
    """What stands on the counter: a steaming pot, tomatoes and an apple on a board, a bowl of lemons."""
    svg = steaming_pot()
    svg += polygon([(400, 1404), (690, 1404), (716, 1380), (430, 1380)], "#C98A58")
    svg += polygon([(400, 1404), (690, 1404), (690, 1416), (400, 1416)], "#9A6040")
    for x, colour, radius in ((470, "#E8503E", 30), (526, "#E8503E", 26), (610, "#8FBE5E", 28)):
        svg += circle(x, 1362, radius, colour)
        svg += circle(x - 9, 1352, radius * 0.3, "#fff", opacity=0.4)
        svg += leaf(x, 1362 - radius, 24, -1.1, 10, "#3F7C52")
    svg += bowl_of_lemons()
    return svg


def steaming_pot():
    svg = rect(70, 1290, 230, 112, "#E05A52", radius=16)
    svg += rect(70, 1290, 60, 112, "#FF8B7A", radius=16, opacity=0.6)
    svg += rect(56, 1276, 258, 22, "#B5413F", radius=10)
    svg += rect(168, 1254, 40, 24, "#4A3238", radius=8)
    svg += rect(40, 1320, 34, 18, "#B5413F", radius=8)
    svg += rect(298, 1320, 34, 18, "#B5413F", radius=8)
    for x, opacity in ((140, 0.5), (190, 0.6), (240, 0.45)):
        svg += brush([(x, 1240), (x + 26, 1170), (x - 14, 1090), (x + 20, 1000)], [4, 20, 24, 0], "#fff",
                     opacity=opacity, steps=9)
    return svg


def bowl_of_lemons():
    svg = path("M790 1310h230q-6 92-84 92h-62q-78 0-84-92z", "#FFF3E0")
    svg += path("M940 1310h80q-6 92-84 92h-30q40-30 34-92z", "#E0BFA8", opacity=0.7)
    for x, y, colour in ((830, 1296, "#F6C93C"), (886, 1280, "#F6C93C"), (946, 1290, "#FFB03C"),
                         (990, 1300, "#F6C93C"), (916, 1262, "#FFD95E")):
        svg += circle(x, y, 34, colour)
        svg += circle(x - 10, y - 10, 9, "#fff", opacity=0.45)
    return svg + path("M790 1310h230l-1 14h-228z", CHINA)


def washing_up():
    """A pyramid of cups on either side, and foam between them."""
    svg = ""
    for row in range(4, -1, -1):
        for column in range(5 - row):
            x = column * 88 + row % 2 * 44 - 28
            y = 1342 - row * 57
            svg += cup(x, y, CUPS[(column * 3 + row * 5) % 7])
            svg += cup(WIDTH - x, y, CUPS[(column * 2 + row * 3 + 1) % 7])
    for x, y, radius in ((420, 1392, 22), (456, 1400, 30), (500, 1390, 24), (548, 1398, 32), (596, 1392, 24),
                         (640, 1400, 28), (676, 1396, 18), (520, 1352, 9), (600, 1336, 7), (470, 1330, 6)):
        svg += circle(x, y, radius, "#EAF4FA", opacity=0.8)
        svg += circle(x - radius * 0.3, y - radius * 0.3, radius * 0.25, "#fff")
    return svg


def cup(x, y, colour):
    svg = brush([(x + 30, y + 12), (x + 48, y + 24), (x + 28, y + 40)], 7, colour)
    svg += path(f"M{x - 34} {y}h68q-3 58-34 58t-34-58z", colour)
    svg += path(f"M{x + 8} {y}h26q-3 58-34 58q22-18 8-58z", "#7A4A5E", opacity=0.22)
    svg += ellipse(x, y, 34, 8, "#8A5A60", opacity=".55")
    return svg
