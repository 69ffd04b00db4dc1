"""The two frames of a body, "f" and "m": neck, shoulders, and how clothes fit them."""
import typing

from curves import Corner, direction, mapped, moved, outline, spread, with_corners
from svg import brush, clip_path, clipped, definitions, linear_gradient, path, shape, url


class Frame(typing.NamedTuple):
    left: list  # from the neck over the shoulder down the arm
    right: list
    pit: tuple  # of the neck
    left_armpit: tuple
    right_armpit: tuple
    size: float  # of clothes, which are drawn for "f"
    below: float  # how much lower they lie


FRAMES = {
    "f": Frame(left=[(458, 640), (454, 716), (448, 778), (416, 818), (340, 850), (236, 880), (170, 930), (140, 1020),
                     (136, 1130), (150, 1250)],
               right=[(664, 500), (634, 640), (624, 700), (626, 760), (658, 810), (740, 843), (826, 878), (880, 938),
                      (904, 1036), (906, 1140), (892, 1250)],
               pit=(506, 866), left_armpit=(244, 1066), right_armpit=(812, 1060), size=1, below=0),
    "m": Frame(left=[(440, 640), (430, 716), (420, 772), (378, 812), (296, 838), (176, 868), (98, 930), (62, 1040),
                     (54, 1150), (66, 1250)],
               right=[(672, 500), (656, 630), (648, 700), (652, 762), (690, 806), (778, 834), (880, 864), (946, 926),
                      (976, 1036), (982, 1150), (970, 1250)],
               pit=(508, 862), left_armpit=(190, 1076), right_armpit=(860, 1070), size=1.2, below=-8),
}


def neck(frame):
    """Neck, shoulders and arms."""
    body = FRAMES[frame]
    edge = outline(with_corners(body.left) + with_corners(body.right[::-1]))
    svg = definitions(clip_path("n", edge),
                      linear_gradient("ng", 250, 850, 560, 950, [(0, "{skin-light}", 0.9), (1, "{skin-light}", 0)]))
    svg += brush(moved(body.right[5:], 2, -2), [0, 12, 12, 8], "{rim}", opacity=0.85, steps=7)
    svg += path(edge, "{skin}")

    inside = path(edge, url("ng"))
    inside += shape([(400, 600), (440, 700), (472, 738), (530, 758), (596, 744), (660, 690), (700, 560), (560, 520)],
                    "{skin-shade}")  # the shadow of the head
    inside += shape([(590, 720), (600, 780), (618, 826), (700, 870), (760, 840), (660, 780), (650, 700),
                     Corner(660, 600)], "{skin-shade}", opacity=0.55)
    inside += collar_bones(*body.pit)
    for (x, y), side in ((body.left_armpit, 1), (body.right_armpit, -1)):
        inside += brush([(x - side * 6, y - 60), (x + side * 4, y + 20), (x + side * 16, 1250)], [0, 7, 14],
                        "{skin-shade}", opacity=0.9)
    inside += shape([(830, 870), (796, 980), (812, 1080), (790, 1260), (1000, 1260), (1000, 900)], "{skin-shade}",
                    opacity=0.4)
    return svg + clipped("n", inside)


def collar_bones(x, y):
    """With the sinew above them; x, y is the pit of the neck."""
    svg = brush([(604, 742), (576, 800), (x + 26, y - 8)], [0, 7, 3], "{skin-shade}", opacity=0.75)
    svg += brush([(x - 22, y + 4), (x - 80, y + 2), (x - 160, y - 8), (x - 250, y + 6)], [8, 7, 5, 0], "{skin-shade}",
                 opacity=0.75)
    svg += brush([(x + 22, y + 4), (x + 84, y - 2), (x + 170, y - 12), (x + 262, y + 2)], [8, 8, 6, 0], "{skin-shade}",
                 opacity=0.85)
    svg += brush([(x - 30, y - 5), (x - 90, y - 8), (x - 170, y - 17)], [0, 5, 0], "{skin-light}", opacity=0.7)
    svg += brush([(x - 14, y - 6), (x, y + 8), (x + 14, y - 6)], [0, 7, 0], "{skin-shade}", opacity=0.7)
    return svg


def fit(frame, x, y):
    """Where a point of clothes lies on this frame. They are drawn for the narrow one, "f"."""
    return 507 + (x - 507) * FRAMES[frame].size, y + FRAMES[frame].below


def fitted(frame, points):
    """A line on this frame."""
    return mapped(points, lambda x, y: fit(frame, x, y))


def sides(frame, top, loose):
    """The outer edges of a garment, left and right, from the neck down.

    top: the height at which it begins on "f"; loose: how far it lies outside the body.
    """
    body = FRAMES[frame]
    top += body.below
    left = _below(top, _beside(body.left, loose))
    right = _below(top - 8, _beside(body.right, -loose))
    return with_corners(left), with_corners(right)


def _beside(points, gap):
    result = []
    for i, (x, y) in enumerate(points):
        across, down = direction(points[max(0, i - 1)], points[min(len(points) - 1, i + 1)])
        result.append((x - down * gap, y + across * gap))
    return result


def _below(top, points):
    start = next(point for point in spread(points, 90) if point[1] >= top)
    return [start] + [point for point in points if point[1] > top + 12]
