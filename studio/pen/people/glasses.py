"""Glasses. A new pair is one more entry in GLASSES."""
from curves import Corner, moved, outline
from people.head import EYES_Y, turn, turned
from svg import brush, element, shape

# One lens as seen from the front: x is counted from the middle of the face, y from the line of the eyes. Its edge
# begins beside the nose and runs along the top first: the second to the fourth point get the light on the frame.
# "frame" is the width of the frame, "tint" how dark the glass is, "bridge" and "arm" the heights at which these begin.
GLASSES = {
    "round": {"lens": [(20, 2), (28, -24), (50, -38), (74, -42), (98, -37), (118, -22), (126, 2), (118, 26), (98, 42),
                       (74, 47), (50, 42), (28, 27)], "frame": 4.6, "tint": 0.16, "bridge": -8, "arm": -8},
    "square": {"lens": [(22, -22), (30, -33), (72, -37), (116, -33), (126, -22), (124, 12), (114, 30), (74, 36),
                        (36, 31), (25, 14)], "frame": 7, "tint": 0.16, "bridge": -8, "arm": -32},
    "cat": {"lens": [(22, -16), (40, -32), (80, -38), (120, -42), (134, -34), (126, -2), (112, 26), (76, 36), (40, 28),
                     (24, 8)], "frame": 6.5, "tint": 0.16, "bridge": -8, "arm": -44},
    "sun": {"lens": [(20, -20), (30, -34), (72, -39), (116, -36), (128, -24), (124, 10), (108, 36), (76, 44), (42, 36),
                     (24, 10)], "frame": 6, "tint": 0.86, "bridge": -8, "arm": -34},
}
DEPTH = 22  # how far the glasses stand out of the face


def glasses(name):
    lens, width, tint, bridge, arm = (GLASSES[name][part] for part in ("lens", "frame", "tint", "bridge", "arm"))
    svg = "".join(glass(turned(lens, side, DEPTH, EYES_Y), width, tint) for side in (-1, 1))

    inner = min(x for x, y in lens) + 1
    left, right = turn(-inner, EYES_Y + bridge, DEPTH + 2), turn(inner, EYES_Y + bridge, DEPTH + 2)
    svg += brush([left, ((left[0] + right[0]) / 2, left[1] - 9), right], width * 1.1, "{frame}")

    x, y = turn(max(x for x, y in lens), EYES_Y + arm, DEPTH)
    svg += brush([(x - 2, y - 2), (x + 34, y - 9), (650, EYES_Y - 30)], [width * 1.5, width * 1.3, width], "{frame}")
    return svg


def glass(edge, width, tint):
    """One glass in its frame, with light on the frame and a slanted reflection."""
    svg = element("path", d=outline(edge), fill="{glass}", fill_opacity=tint, stroke="{frame}", stroke_width=width)
    svg += brush(moved(edge[1:4], 3, 3), [0, 2.4, 0], "{frame-light}", opacity=0.8)
    left, top = (min(values) for values in zip(*edge))
    right, bottom = (max(values) for values in zip(*edge))
    across = right - left
    svg += shape([Corner(left + across * 0.2, bottom - 14), Corner(left + across * 0.42, top + 12),
                  Corner(left + across * 0.54, top + 10), Corner(left + across * 0.32, bottom - 9)], "#fff",
                 opacity=0.16)
    return svg
