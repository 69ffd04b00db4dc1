"""Eyes and brows. New ones are one more entry in EYES or BROWS; both have a drawing for each look."""
from curves import Corner, moved, number, outline, with_corners
from people.head import EYES_Y, oval, turn, turned
from svg import brush, circle, clip_path, clipped, definitions, element, group, path, radial_gradient, shape, url

# One eye as seen from the front: x is counted from the middle of the face, y from the line of the eyes. The upper lid
# runs from the inner corner to the outer one, the lower lid back. "crease" is the height of the lid above the lashes,
# "wing" the end of the longest lash.
EYES = {
    "almond": {"upper": [(28, 8), (42, -10), (64, -22), (90, -19), (117, -4)], "lower": [(102, 12), (76, 18), (48, 16)],
               "iris": 21.5, "crease": 11, "lashes": 9.5, "wing": (128, -14)},
    "round": {"upper": [(30, 7), (42, -14), (66, -27), (92, -20), (113, 0)], "lower": [(100, 15), (74, 22), (48, 18)],
              "iris": 23, "crease": 10, "lashes": 9, "wing": (123, -8)},
    "cat": {"upper": [(28, 11), (44, -7), (68, -21), (94, -23), (120, -12)], "lower": [(104, 8), (78, 16), (48, 17)],
            "iris": 21, "crease": 10, "lashes": 10, "wing": (134, -25)},
    "hooded": {"upper": [(28, 7), (42, -8), (66, -17), (94, -15), (117, 0)], "lower": [(102, 13), (76, 17), (48, 15)],
               "iris": 20.5, "crease": 5, "lashes": 9, "wing": (126, -7)},
    "deep": {"upper": [(30, 6), (42, -9), (64, -17), (90, -16), (113, -2)], "lower": [(100, 11), (76, 15), (48, 13)],
             "iris": 19.5, "crease": 13, "lashes": 7.5, "wing": None},
    "narrow": {"upper": [(30, 7), (46, -6), (68, -14), (94, -14), (118, -5)], "lower": [(102, 8), (76, 12), (48, 12)],
               "iris": 18.5, "crease": 9, "lashes": 7.5, "wing": None},
    "soft": {"upper": [(30, 5), (43, -11), (66, -21), (91, -15), (114, 4)], "lower": [(100, 15), (76, 18), (48, 15)],
             "iris": 20.5, "crease": 11, "lashes": 7.5, "wing": None},
}
# How far the upper and the lower lid are open, where the eye looks to, and how far its outer corner sinks.
LIDS = {
    "neutral": {"upper": 1, "lower": 1, "gaze": (0, 0), "sinks": 0},
    "smile": {"upper": 0.9, "lower": 0.5, "gaze": (0, -1), "sinks": 0},
    "shy": {"upper": 0.5, "lower": 0.9, "gaze": (-11, 12), "sinks": 3},
    "sad": {"upper": 0.82, "lower": 1, "gaze": (0, 5), "sinks": 8},
    "surprised": {"upper": 1.28, "lower": 1.12, "gaze": (0, -2), "sinks": 0},
    "annoyed": {"upper": 0.6, "lower": 0.8, "gaze": (9, 1), "sinks": 0},
    "flirty": {"upper": 0.86, "lower": 0.6, "gaze": (0, -1), "sinks": -2},
}
# From the inner end to the outer one.
BROWS = {
    "soft": {"line": [(24, -46), (50, -53), (86, -57), (128, -40)], "widths": [5, 12, 12, 9, 0]},
    "arched": {"line": [(26, -45), (56, -56), (92, -63), (130, -40)], "widths": [5, 11, 11, 8, 0]},
    "straight": {"line": [(24, -47), (52, -51), (88, -53), (128, -42)], "widths": [5, 12, 12, 9, 0]},
    "full": {"line": [(22, -44), (50, -52), (88, -57), (132, -38)], "widths": [7, 16, 15, 11, 0]},
    "thin": {"line": [(28, -47), (56, -56), (90, -60), (128, -42)], "widths": [3, 7, 7, 5, 0]},
    "strong": {"line": [(22, -38), (52, -43), (90, -50), (132, -33)], "widths": [8, 17, 17, 13, 0]},
    "level": {"line": [(22, -39), (52, -43), (88, -46), (130, -34)], "widths": [7, 14, 14, 11, 0]},
}
# How far the inner end, the middle and the outer end of a brow sink: first the far brow, then the near one.
BROW_LOOKS = {
    "neutral": ((0, 0, 0), (0, 0, 0)),
    "smile": ((-3, -5, -2), (-3, -5, -2)),
    "laugh": ((-7, -12, -6), (-7, -12, -6)),
    "shy": ((-10, -6, 0), (-10, -6, 0)),
    "sad": ((-20, -6, 9), (-20, -6, 9)),
    "surprised": ((-18, -24, -16), (-18, -24, -16)),
    "annoyed": ((14, 9, 2), (12, 2, -8)),
    "flirty": ((-10, -17, -10), (6, 5, 2)),
}


def eyes(name, look):
    svg = blush() if look == "shy" else ""
    for side in (-1, 1):  # the far eye, the near eye
        if look == "laugh" or (look == "flirty" and side == 1):
            svg += closed_eye(EYES[name], side)
        else:
            svg += open_eye(EYES[name], look, side)
    return svg


def blush():
    svg = definitions(radial_gradient("sh", 0, 0, 1, [(0, "{blush}", 0.5), (0.5, "{blush}", 0.3), (1, "{blush}", 0)]))
    return svg + clipped("face", oval(556, 524, 66, 36, -16, url("sh")) + oval(368, 526, 40, 34, 10, url("sh")))


def closed_eye(eye, side):
    def placed(points):
        return turned(points, side, below=EYES_Y)

    x = [point[0] for point in eye["upper"]]
    lid = placed([(x[0] + 2, 13), (x[1] + 2, 0), (x[2] + 2, -8), (x[3], -4), (x[4], 10)])
    svg = shape(placed([Corner(28, 8), (46, -22), (70, -30), (96, -24), Corner(118, 4)]) + lid[::-1], "{skin-light}",
                opacity=0.32)
    svg += brush(placed([(32, -8), (50, -22), (72, -28), (96, -22), (114, -8)]), [0, 2.4, 3, 2.4, 0], "{skin-deep}",
                 opacity=0.6)
    svg += brush(moved(lid, 0, 8), [0, 6, 7, 5, 0], "{skin-light}", opacity=0.42, steps=8)
    if eye["wing"]:
        svg += brush(lid + placed([(x[4] + 8, 12)]), [1.5, 5, 7.5, 8, 4, 0], "{ink}", steps=9)
        svg += brush(placed([(106, 3), (113.5, 4.5), (121, 2)]), [4, 3, 0], "{ink}")
        svg += brush(placed([(96, -3), (103, -3), (110, -7)]), [4, 3, 0], "{ink}")
    else:
        svg += brush(lid, [1.5, 5, 7.5, 8, 4, 0], "{ink}", steps=9)
    return svg + brush(placed([(46, 24), (74, 28), (104, 20)]), [0, 2.6, 0], "{skin-deep}", opacity=0.4)


def open_eye(eye, look, side):
    upper, lower, crease = (turned(line, side, below=EYES_Y) for line in lines_of_lids(eye, look))
    edge = outline(with_corners(upper) + lower)
    which = "n" if side == 1 else "f"
    svg = definitions(clip_path("e" + which, edge),
                      radial_gradient("i" + which, -0.1, 0.5, 1.15,
                                      [(0, "{iris-light}"), (0.5, "{iris}"), (1, "{iris-shade}")]))
    svg += shape(with_corners(crease) + upper[-2:0:-1], "{skin-shade}", opacity=0.6)
    svg += path(edge, "{eye}")
    svg += iris(eye, look, side, which, upper)
    svg += lashes(eye, look, side, upper)
    svg += brush([upper[-1], *lower], [3, 2.6, 1.4, 0], "{skin-deep}", opacity=0.75, steps=6)
    svg += brush(crease, [0, 2.2, 3.2, 3, 0], "{skin-deep}", opacity=0.75, steps=7)
    if LIDS[look]["lower"] < 0.7:  # the cheek pushes the lid up
        svg += brush(turned([(48, 25), (76, 29), (106, 20)], side, below=EYES_Y), [0, 2.4, 0], "{skin-deep}",
                     opacity=0.35)
    return svg


def iris(eye, look, side, which, lid):
    """The iris with its pupil, the shadow of the lid on it, and two highlights."""
    right, down = LIDS[look]["gaze"]
    x, y = turn(72 * side + right, EYES_Y - 3 + down)
    height = eye["iris"] * (0.9 if look == "surprised" else 1)
    width = height if side == 1 else height * 0.92
    svg = group(f"translate({number(x)} {number(y)}) scale({number(width)} {number(height)})",
                element("circle", r=1, fill=url("i" + which)) + element("circle", r=".45", cy="-.05", fill="{ink}"))
    svg += brush(moved(lid, 0, 3), [8, 13, 13, 12, 8], "{ink}", opacity=0.28, steps=6)
    svg = clipped("e" + which, svg)
    svg += circle(x - 7, max(y - 8, min(point[1] for point in lid) + 9), 5, "#fff")
    svg += circle(x + 7.5, y + 7, 2.2, "#fff", opacity=".5")
    return svg


def lines_of_lids(eye, look):
    """The upper lid, the lower lid and the crease above the lashes, as seen from the front."""
    lids = LIDS[look]
    (x1, y1), (x2, y2) = eye["upper"][0], eye["upper"][-1]

    def opened(x, y, share):
        closed = y1 + (y2 - y1) * (x - x1) / (x2 - x1)
        return closed + (y - closed) * share

    upper = [(x, opened(x, y, lids["upper"]) + lids["sinks"] * i / 4) for i, (x, y) in enumerate(eye["upper"])]
    if look == "annoyed":
        upper = [(x, y + aside) for (x, y), aside in zip(upper, (0, -3, 0, 3, 0))]
    lower = [(x, opened(x, y, lids["lower"]) + lids["sinks"] * share)
             for (x, y), share in zip(eye["lower"], (0.8, 0.5, 0.2))]

    height = eye["crease"]
    crease = [(x + aside, y - height * share)
              for (x, y), aside, share in zip(eye["upper"][1:4], (-1, 0, 2), (0.8, 1.1, 1))]
    crease = [(x1 + 1, 3), *crease, (x2 + 5, y2 - 4)]
    if lids["upper"] > 1:
        crease = moved(crease, 0, -6)
    elif lids["upper"] < 0.7:
        crease = moved(crease, 0, 3)
    return upper, lower, crease


def lashes(eye, look, side, lid):
    """One stroke along the lid, heaviest over the outer third."""
    width = eye["lashes"]
    if not eye["wing"]:
        return brush(lid, [1.5, width * 0.6, width * 0.85, width * 0.95, width * 0.3], "{ink}", steps=8)
    x, y = eye["wing"]
    y += lid[-1][1] - eye["upper"][-1][1] + (1 - LIDS[look]["upper"]) * 8
    return brush([*lid, turn(x * side, y)], [2, width * 0.55, width * 0.85, width, width * 0.8, 0], "{ink}", steps=9)


def brows(name, look):
    return brow(name, look, -1) + brow(name, look, 1)


def brow(name, look, side):
    line, widths = BROWS[name]["line"], BROWS[name]["widths"]
    inner, middle, outer = BROW_LOOKS[look][0 if side == -1 else 1]
    sinks = inner, inner * 0.4 + middle * 0.6, middle * 0.7 + outer * 0.3, outer
    line = [(x, y + down) for (x, y), down in zip(line, sinks)]
    if look == "annoyed":  # the brows come closer to each other
        line[:2] = moved(line[:2], -3, 0)
    return brush(turned(line, side, 2, EYES_Y), widths, "{brow}", steps=8)
