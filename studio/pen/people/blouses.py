"""Shirts and blouses, and what leaves the shoulders bare."""
import math
import random

from curves import Corner, moved, outline, scatter
from people.body import FRAMES, fit, fitted
from people.cloth import cloth, collar, collar_behind
from svg import brush, circle, clip_path, clipped, definitions, linear_gradient, path, shape, url


def shirt(frame, pattern="", opening=1010):
    """Buttoned up to the height of the opening."""
    svg = brush(fitted(frame, [(512, opening - 6), (508, 1120), (506, 1260)]), [3, 4, 4], "{cloth-deep}", opacity=0.6)
    svg += brush(fitted(frame, [(540, opening - 24), (538, 1120), (536, 1260)]), [0, 3, 3], "{cloth-shade}",
                 opacity=0.7)
    for below in (46, 136):
        x, y = fit(frame, 522, opening + below)
        svg += circle(x, y, 7, "{cloth-deep}", opacity=".7")
        svg += circle(x - 1, y - 1.5, 5, "{cloth-light}")
    neckline = fitted(frame, [Corner(622, 796), (610, 880), (556, 960), Corner(512, opening), (480, 950), (446, 880),
                              Corner(440, 788)])  # both ends lie under the collar
    return collar_behind(frame), cloth(frame, 790, 9, neckline, pattern + svg, "s") + collar(frame)


def leafy(frame):
    """A holiday shirt with pairs of leaves."""
    dice = random.Random(4)
    svg = ""
    for x, y in scatter(lambda x, y: True, (60, 850, 980, 1260), 88, 5):
        angle = dice.uniform(0, 6.28)
        length = dice.uniform(34, 50)
        svg += brush(leaf(x, y, length, angle, 8), [0, 22, 0], "{cloth2}" if dice.random() < 0.6 else "{accent}",
                     opacity=0.9, steps=6)
        svg += brush(leaf(x, y, length * 0.7, angle + 1.1, 6), [0, 15, 0], "{cloth2}", opacity=0.8, steps=6)
    return shirt(frame, svg, 990)


def leaf(x, y, length, angle, bend):
    across, down = math.cos(angle), math.sin(angle)
    tip = (x + length * across, y + length * down)
    return [(x, y), ((x + tip[0]) / 2 + bend * down, (y + tip[1]) / 2 - bend * across), tip]


def linen(frame):
    """A stand-up collar, open at the throat."""
    buttons = brush(fitted(frame, [(508, 1040), (506, 1260)]), 34, "{cloth-shade}", opacity=0.5)
    for y in (1080, 1160):
        buttons += circle(*fit(frame, 507, y), 6, "{cloth-light}")
    neckline = [(606, 850), (560, 930), Corner(520, 1040), Corner(498, 1040), (470, 930), (446, 856)]
    svg = cloth(frame, 790, 9, fitted(frame, neckline), buttons)
    left = fitted(frame, [(432, 768), (432, 812), (456, 872), (500, 1040)])
    right = fitted(frame, [(634, 760), (634, 806), (596, 866), (518, 1040)])
    svg += edge_of_linen(left)
    svg += brush(moved(left, -6, 0), [6, 8, 5, 0], "{cloth-light}", opacity=0.8, steps=8)
    svg += edge_of_linen(right)
    svg += brush(right, [30, 32, 24, 8], "{cloth-shade}", opacity=0.5, steps=9)
    return collar_behind(frame), svg


def edge_of_linen(points):
    svg = brush(moved(points, 3, 6), [30, 32, 24, 8], "{cloth-deep}", opacity=0.4, steps=9)
    return svg + brush(points, [30, 32, 24, 8], "{cloth}", steps=9)


def wrap(frame, pattern=""):
    """A blouse that is crossed over the chest."""
    svg = shape(fitted(frame, [Corner(412, 880), (450, 980), (486, 1060), (560, 1160), Corner(640, 1280),
                               Corner(500, 1280), (440, 1160), (400, 1040)]), "{cloth-shade}", opacity=0.55)
    for fold, width in (([(650, 860), (590, 980), (480, 1090), (380, 1150)], 15),
                        ([(700, 880), (640, 1010), (530, 1130), (430, 1200)], 17),
                        ([(760, 930), (700, 1050), (600, 1170), (520, 1250)], 17),
                        ([(370, 880), (390, 960), (430, 1040)], 13),
                        ([(320, 890), (336, 980), (370, 1070)], 12)):
        svg += brush(fitted(frame, fold), [0, width, width * 0.8, 0], "{cloth-shade}", opacity=0.75, steps=7)
    x, y = FRAMES[frame].left_armpit
    svg += brush([(x - 20, y - 130), (x, y - 20), (x + 4, 1260)], [0, 16, 22], "{cloth-shade}", opacity=0.9)
    x, y = FRAMES[frame].right_armpit
    svg += brush([(x + 18, y - 120), (x, y - 20), (x, 1260)], [0, 14, 20], "{cloth-deep}", opacity=0.5)
    svg += brush(fitted(frame, [(650, 826), (620, 900), (560, 990), (486, 1062), (400, 1130)]), 9, "{cloth-light}",
                 opacity=0.55, steps=8)
    neckline = fitted(frame, [(620, 900), (560, 990), Corner(486, 1060), (450, 980), (412, 890)])
    return "", cloth(frame, 826, 9, neckline, pattern + svg, has_folds=False)


def dots(frame):
    svg = ""
    for row in range(10):
        for column in range(18):
            svg += circle(90 + column * 52 + row % 2 * 26, 850 + row * 44, 9, "{cloth2}")
    return wrap(frame, svg)


def cami(frame):
    """Two straps and a soft, straight neckline. It is the same on both frames."""
    edge = outline([(300, 1000), (350, 1012), (420, 1006), (506, 1022), (600, 1004), (690, 1010), (752, 1000),
                    (772, 1060), (776, 1160), Corner(770, 1260), Corner(290, 1260), (286, 1160), (284, 1060)])
    light = [(0, "{cloth-light}", 0.8), (1, "{cloth-light}", 0)]
    svg = definitions(clip_path("c", edge), linear_gradient("cg", 290, 1000, 520, 1160, light))
    for strap in ([(372, 838), (352, 900), (352, 1012)], [(706, 830), (716, 900), (702, 1010)]):
        svg += brush(moved(strap, 5, 2), 9, "{skin-shade}", opacity=0.8)
        svg += brush(strap, 10, "{cloth}")
    svg += path(edge, "{skin-shade}", opacity=0.8, transform="translate(3 -7)")
    svg += path(edge, "{cloth}")

    inside = path(edge, url("cg"))
    inside += shape([(700, 990), (660, 1080), (690, 1180), (660, 1280), (820, 1280), (820, 990)], "{cloth-shade}",
                    opacity=0.6)
    for fold, width in (([(420, 1010), (440, 1080), (410, 1180)], 15),
                        ([(506, 1024), (520, 1110), (500, 1240)], 17),
                        ([(600, 1006), (580, 1090), (606, 1200)], 16),
                        ([(330, 1016), (350, 1100), (340, 1220)], 12)):
        inside += brush(fold, [0, width, 0], "{cloth-shade}", opacity=0.6)
    return "", svg + clipped("c", inside)


def gown(frame):
    """An evening dress of velvet that leaves the shoulders bare."""
    left = outline(fitted(frame, [Corner(128, 1010), (190, 972), Corner(300, 986), Corner(316, 1090), (220, 1092),
                                  Corner(128, 1110)]))
    right = outline(fitted(frame, [Corner(752, 984), (860, 962), Corner(912, 1000), Corner(914, 1096), (850, 1080),
                                   Corner(746, 1086)]))
    chest = outline(fitted(frame, [Corner(280, 1000), (340, 972), (420, 984), Corner(512, 1046), (594, 978), (690, 964),
                                   Corner(772, 990), (784, 1150), Corner(776, 1290), Corner(276, 1290), (270, 1150)]))
    svg = ""
    for edge in (left, right, chest):
        svg += path(edge, "{skin-shade}", opacity=0.8, transform="translate(3 -8)")
    svg += path(left, "{cloth}")
    svg += path(right, "{cloth-shade}")
    svg += brush(fitted(frame, [(136, 1024), (210, 990), (296, 1002)]), [0, 14, 6], "{cloth-light}", opacity=0.7)
    svg += brush(fitted(frame, [(150, 1080), (220, 1064), (300, 1070)]), [0, 13, 0], "{cloth-deep}", opacity=0.5)
    svg += brush(fitted(frame, [(764, 1050), (840, 1040), (904, 1060)]), [0, 14, 0], "{cloth-deep}", opacity=0.5)
    light = [(0, "{cloth-light}", 0.85), (1, "{cloth-light}", 0)]
    svg += definitions(clip_path("c", chest), linear_gradient("cg", 280, 970, 540, 1180, light))
    svg += path(chest, "{cloth}")
    return "", svg + clipped("c", path(chest, url("cg")) + folds_of_gown(frame))


def folds_of_gown(frame):
    svg = shape(fitted(frame, [(700, 940), (672, 1060), (704, 1170), (664, 1300), (840, 1300), (840, 940)]),
                "{cloth-shade}", opacity=0.75)
    svg += shape(fitted(frame, [(512, 1046), (500, 1150), (520, 1300), (560, 1300), (548, 1150)]), "{cloth-deep}",
                 opacity=0.4)
    for fold, width in (([(360, 1000), (400, 1110), (372, 1260)], 20),
                        ([(430, 1010), (466, 1120), (450, 1280)], 17),
                        ([(600, 1000), (574, 1110), (600, 1270)], 20),
                        ([(660, 1000), (630, 1120), (652, 1260)], 13)):
        svg += brush(fitted(frame, fold), [0, width, 0], "{cloth-shade}", opacity=0.8)
    svg += brush(fitted(frame, [(330, 1000), (352, 1090), (330, 1200)]), [0, 13, 0], "{cloth-light}", opacity=0.6)
    svg += brush(fitted(frame, [(284, 1008), (340, 982), (420, 994), (512, 1054)]), 5, "{cloth-light}", opacity=0.8)
    svg += brush(fitted(frame, [(512, 1054), (594, 988), (690, 974), (770, 1000)]), 5, "{cloth-deep}", opacity=0.5)
    return svg
