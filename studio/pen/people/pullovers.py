"""T-shirts, pullovers and the hoodie."""
import math
import random

from curves import Corner, moved, outline, spread, toward
from people.body import fit, fitted, sides
from people.cloth import cloth
from svg import brush, circle, clip_path, clipped, definitions, path, shape


def crew(frame, collar, pattern="", loose=7, is_ribbed=False):
    """A round neckline. collar: the width of its band."""
    left, right = (side[0] for side in sides(frame, 806, loose))
    curve = scoop(left, right, 82, -14)
    neckline = [right, *curve, left]
    inside = brush(moved(neckline, 0, 6), collar * 2.4, "{cloth-shade}", opacity=0.7, steps=9)
    inside += brush(moved(neckline, 0, collar + 8), 3.4, "{cloth-deep}", opacity=0.55, steps=9)
    if is_ribbed:
        for x, y in spread(neckline, 30)[1:-1]:
            inside += brush([(x, y), (x + (x - 520) * 0.05, y + collar + 4)], 3, "{cloth-deep}", opacity=0.4, steps=4)
    middle = (left.x + right.x) / 2
    behind = shape([left, (left.x + 10, left.y - 14), (middle, left.y - 34), (right.x - 8, right.y - 14), right,
                    Corner(right.x, right.y + 30), Corner(left.x, left.y + 30)], "{cloth-deep}")
    return behind, cloth(frame, 806, loose, curve, pattern + inside)


def scoop(left, right, depth, lean, count=5):
    """Points on a half ellipse that hangs between the two ends of a neckline, from right to left."""
    points = []
    for i in range(1, count + 1):
        angle = math.pi * i / (count + 1)
        x, y = toward(left, right, (1 + math.cos(angle)) / 2)
        points.append((x + lean * math.sin(angle), y + depth * math.sin(angle)))
    return points


def tee(frame):
    return crew(frame, 20)


def henley(frame):
    """With three buttons below the neckline."""
    svg = brush(fitted(frame, [(504, 880), (502, 1030)]), 36, "{cloth-shade}", opacity=0.6)
    for y in (920, 966, 1010):
        svg += circle(*fit(frame, 503, y), 6, "{cloth-light}")
    return crew(frame, 18, svg)


def stripes(frame):
    svg = ""
    for y in range(896, 1290, 46):
        svg += brush([(30, y + 34), (250, y + 2), (510, y + 14), (780, y - 2), (1010, y + 30)], 17, "{cloth2}", steps=9)
    return crew(frame, 18, svg)


def sweater(frame):
    """Knitted, with four cables."""
    svg = ""
    for x in (380, 420, 600, 640):
        for y in range(900, 1260, 34):
            svg += brush(fitted(frame, [(x - 14, y), (x, y + 18), (x + 14, y + 34)]), [2, 9, 2], "{cloth-shade}",
                         opacity=0.75, steps=5)
            svg += brush(fitted(frame, [(x + 14, y), (x + 4, y + 14)]), [2, 6, 0], "{cloth-light}", opacity=0.5,
                         steps=4)
    for x in (350, 450, 508, 566, 672):
        svg += brush(fitted(frame, [(x, 870), (x - 4, 1060), (x, 1260)]), [0, 4, 4], "{cloth-shade}", opacity=0.6)
    return crew(frame, 30, svg, loose=11, is_ribbed=True)


def boat(frame):
    """A wide neckline that shows the collar bones."""
    left, right = (side[0] for side in sides(frame, 868, 8))
    curve = scoop(left, right, 58, -10, 7)
    neckline = [right, *curve, left]
    svg = brush(moved(neckline, 0, 14), 4, "{cloth-deep}", opacity=0.5, steps=12)
    svg += brush(moved(neckline, 0, 5), 12, "{cloth-light}", opacity=0.5, steps=12)
    return "", cloth(frame, 868, 8, curve, svg)


def turtle(frame):
    """A polo neck. The cloth begins under the roll, or skin would show beside it."""
    svg = cloth(frame, 790, 10, [(600, 810), (540, 820), (470, 810)])
    left, right, top = (438, 640, 736) if frame == "f" else (408, 668, 742)
    middle = (left + right) / 2
    edge = outline([Corner(left + 4, top), (left - 6, top + 40), (left - 8, top + 84), Corner(left - 26, top + 112),
                    (left + 40, top + 138), (middle, top + 144), (right - 40, top + 132), Corner(right + 26, top + 104),
                    (right + 8, top + 74), (right + 4, top + 36), Corner(right - 2, top - 8), (right - 50, top + 22),
                    (middle - 10, top + 28), (left + 46, top + 18)])
    svg += definitions(clip_path("ct", edge))
    svg += path(edge, "{cloth-deep}", opacity=0.5, transform="translate(2 11)")
    svg += path(edge, "{cloth}")

    roll = shape([(right - 74, top - 20), (right - 60, top + 60), (right - 40, top + 150), (right + 60, top + 150),
                  (right + 60, top - 20)], "{cloth-shade}", opacity=0.6)
    roll += brush([(left - 10, top + 52), (left + 60, top + 74), (right - 70, top + 74), (right + 10, top + 44)],
                  [3, 11, 11, 3], "{cloth-shade}", opacity=0.9)
    roll += brush([(left + 2, top + 14), (left + 60, top + 34), (left + 120, top + 36)], [0, 8, 0], "{cloth-light}",
                  opacity=0.7)
    dice = random.Random(3)
    for i in range(13):
        x = left + 8 + (right - left - 10) * i / 12
        roll += brush([(x, top + 80 + dice.uniform(-4, 4)), (x - (6 - i) * 1.3, top + 140)], [0, 3, 3], "{cloth-shade}",
                      opacity=0.6)
    return "", svg + clipped("ct", roll)


def hoodie(frame):
    """The hood lies on the shoulders, and two cords hang from it."""
    hood = fitted(frame, [(330, 866), (352, 790), (404, 716), (470, 690), (560, 682), (630, 694), (700, 760),
                          (744, 852), (600, 900), (420, 900)])
    behind = shape(hood, "{rim}", opacity=0.85, transform="translate(7 -5)")
    behind += shape(hood, "{cloth}")
    behind += shape(fitted(frame, [(396, 840), (420, 760), (480, 722), (560, 714), (624, 728), (670, 780), (690, 846),
                                   (540, 900)]), "{cloth-deep}")
    behind += brush(fitted(frame, [(344, 856), (372, 784), (424, 724)]), [0, 14, 0], "{cloth-light}", opacity=0.7)

    svg = cloth(frame, 826, 13, fitted(frame, [(640, 872), (580, 906), (508, 922), (440, 900), (400, 870),
                                               Corner(388, 820)]))
    left = fitted(frame, [(392, 836), (402, 880), (450, 922), (512, 940)])
    right = fitted(frame, [(694, 826), (676, 872), (600, 922), (512, 940)])
    svg += edge_of_hood(left)
    svg += brush(moved(left, -8, -8), [0, 12, 8, 0], "{cloth-light}", opacity=0.7, steps=8)
    svg += edge_of_hood(right)
    svg += brush(right, [44, 52, 50, 30], "{cloth-shade}", opacity=0.55, steps=8)
    for cord in ([(462, 934), (456, 1010), (466, 1104)], [(566, 932), (574, 1000), (566, 1078)]):
        cord = fitted(frame, cord)
        x, y = cord[-1]
        svg += brush(moved(cord, 4, 3), 7, "{cloth-deep}", opacity=0.5)
        svg += brush(cord, 7, "{cloth2}")
        svg += brush([(x, y), (x, y + 20)], 10, "{cloth2-shade}")
    return behind, svg


def edge_of_hood(points):
    svg = brush(moved(points, 2, 10), [44, 52, 50, 30], "{cloth-deep}", opacity=0.4, steps=8)
    return svg + brush(points, [44, 52, 50, 30], "{cloth}", steps=8)
