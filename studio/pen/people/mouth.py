"""Mouths. A new one is one more entry in MOUTHS; it has a drawing for each look."""
import typing

from curves import outline, with_corners
from people.head import MOUTH_Y, oval, turn
from svg import brush, clip_path, clipped, definitions, path, shape

# "width" is half the width of the mouth, "upper" and "lower" the height of the lips, "bow" the notch in the upper lip.
MOUTHS = {
    "full": {"width": 51, "upper": 16, "lower": 24, "bow": 3.5},
    "bow": {"width": 47, "upper": 16, "lower": 21, "bow": 5},
    "wide": {"width": 56, "upper": 12, "lower": 19, "bow": 2.5},
    "soft": {"width": 50, "upper": 13, "lower": 20, "bow": 2.5},
    "firm": {"width": 52, "upper": 8, "lower": 15, "bow": 2},
    "broad": {"width": 56, "upper": 14, "lower": 22, "bow": 3},
}
# How much wider the mouth is; how far its far corner, its near corner and its middle lie below MOUTH_Y; how far it is
# open; how thick the lips are. The surprised mouth is a drawing of its own.
MOUTH_LOOKS = {
    "neutral": {"wider": 2, "far": -8, "near": -10, "middle": 2, "open": 0, "lips": 1},
    "smile": {"wider": 8, "far": -12, "near": -12, "middle": 1, "open": 14, "lips": 0.84},
    "laugh": {"wider": 9, "far": -14, "near": -15, "middle": -2, "open": 40, "lips": 0.8},
    "shy": {"wider": -6, "far": -9, "near": -10, "middle": 3, "open": 0, "lips": 0.86},
    "sad": {"wider": -3, "far": 8, "near": 8, "middle": -3, "open": 0, "lips": 1},
    "annoyed": {"wider": -1, "far": 6, "near": -1, "middle": -2, "open": 0, "lips": 0.8},
    "flirty": {"wider": 7, "far": -6, "near": -19, "middle": 3, "open": 0, "lips": 1},
}


class Smile(typing.NamedTuple):
    """The line from corner to corner: half its width, and the heights of its ends."""
    width: float
    far: float = 0
    near: float = 0

    def place(self, x, y):
        """Where a point of the mouth lies in the drawing. The far half is shorter, and the corners lie further back."""
        return turn(x * (0.9 if x < 0 else 1), MOUTH_Y + y, 12 - 22 * (x / self.width) ** 2)

    def height(self, x):
        return (self.far if x < 0 else self.near) * abs(x / self.width) ** 1.7

    def line(self, points, bend=1):
        """A line from corner to corner. In its points, x is a share of the width, y counts from the smile."""
        inner = [self.place(x * self.width, self.height(x * self.width) * bend + y) for x, y in points]
        return with_corners([self.place(-self.width, self.far), *inner, self.place(self.width, self.near)])


def mouth(name, look):
    if look == "surprised":
        return surprised_mouth(MOUTHS[name]["width"])
    wider, far, near, middle, gap, lips = (MOUTH_LOOKS[look][part]
                                           for part in ("wider", "far", "near", "middle", "open", "lips"))
    width = MOUTHS[name]["width"] + wider
    upper, lower, bow = (MOUTHS[name][part] * lips for part in ("upper", "lower", "bow"))
    smile = Smile(width, far, near)
    place = smile.place

    above = smile.line([(-0.74, middle - upper * 0.42), (-0.44, middle - upper * 0.8), (-0.17, middle - upper),
                        (0, middle - upper + bow), (0.17, middle - upper), (0.44, middle - upper * 0.8),
                        (0.74, middle - upper * 0.42)])
    between = smile.line([(-0.5, middle + 0.2), (-0.16, middle), (0, middle + 1.8), (0.16, middle),
                          (0.5, middle + 0.2)])
    below_gap = between
    if gap:
        below_gap = smile.line([(-0.74, middle + gap * 0.6), (-0.38, middle + gap * 0.92), (0, middle + gap),
                                (0.38, middle + gap * 0.92), (0.74, middle + gap * 0.6)], bend=0.9)
    below = smile.line([(-0.76, middle + gap * 0.6 + lower * 0.58), (-0.42, middle + gap * 0.92 + lower * 0.9),
                        (0, middle + gap + lower), (0.42, middle + gap * 0.92 + lower * 0.9),
                        (0.76, middle + gap * 0.6 + lower * 0.58)], bend=0.9)
    svg = shape(below + below_gap[-2:0:-1], "{lip}")
    svg += shape(above + between[-2:0:-1], "{lip-shade}")
    if gap:
        svg += gap_and_teeth(outline(between + below_gap[-2:0:-1]), smile, middle, gap)

    bottom = middle + gap + lower
    svg += brush([place(-width * 0.34, bottom - lower * 0.5), place(-width * 0.05, bottom - lower * 0.38),
                  place(width * 0.26, bottom - lower * 0.52)], [0, lower * 0.3, 0], "{lip-light}", opacity=0.65)
    if not gap:
        svg += brush(between, [2.4, 2.2, 2.8, 3.6, 2.8, 2.2, 2.4], "{lip-deep}", steps=9)
    svg += brush([place(-width * 0.4, bottom + 7), place(2, bottom + 10), place(width * 0.44, bottom + 6)], [0, 6, 0],
                 "{skin-shade}", opacity=0.7)
    for side, y in ((-1, far), (1, near)):
        if y < -8 or look == "sad":  # a fold beside the corner
            x = width * side
            svg += brush([place(x + side * 3, y - 7), place(x + side * 7, y + 1), place(x + side * 3, y + 9)],
                         [0, 3, 0], "{skin-deep}", opacity=0.5)
    return svg


def gap_and_teeth(edge, smile, middle, gap):
    width, far, near = smile
    place, height = smile.place, smile.height
    is_laugh = gap > 20
    inside = oval(*place(2, middle + gap + 4), width * 0.55, gap * 0.42, 0, "{lip}", 0.85) if is_laugh else ""  # tongue
    teeth = gap * (0.52 if is_laugh else 1.1)
    inside += shape([place(-width * 0.9, far * 0.8 - 6), place(-width * 0.8, height(-width * 0.8) + teeth * 0.35),
                     place(-width * 0.4, height(-width * 0.4) + middle + teeth * 0.9), place(0, middle + teeth),
                     place(width * 0.4, height(width * 0.4) + middle + teeth * 0.9),
                     place(width * 0.8, height(width * 0.8) + teeth * 0.35), place(width * 0.9, near * 0.8 - 6),
                     place(0, middle - 10)], "{tooth}")
    return definitions(clip_path("m", edge)) + path(edge, "{lip-deep}") + clipped("m", inside)


def surprised_mouth(width):
    """A round open mouth."""
    place = Smile(width - 17).place
    radius = width * 0.5

    def ring(size, top=-0.94):
        return [place(x * radius * size, 12 + y * 25 * size)
                for x, y in ((-1, 0), (-0.74, -0.7), (-0.28, -1.02), (0, top), (0.28, -1.02), (0.74, -0.7), (1, 0),
                             (0.78, 0.78), (0.3, 1.12), (-0.3, 1.12), (-0.78, 0.78))]

    lips, gap = ring(1, top=-0.86), ring(0.6)
    svg = shape(lips, "{lip}")
    svg += shape(lips[:7] + ring(0.62)[6::-1], "{lip-shade}", opacity=0.8)
    svg += shape(gap, "{lip-deep}")
    svg += definitions(clip_path("m", outline(gap)))
    svg += clipped("m", oval(*place(0, -6), radius * 0.5, 25 * 0.28, 0, "{tooth}")
                   + oval(*place(0, 30.75), radius * 0.6, 25 * 0.4, 0, "{lip}", 0.85))
    svg += brush([place(-radius * 0.4, 34), place(0, 36), place(radius * 0.4, 34)], [0, 4, 0], "{lip-light}",
                 opacity=0.6)
    svg += brush([place(-radius * 0.6, 48), place(0, 51), place(radius * 0.6, 48)], [0, 5, 0], "{skin-shade}",
                 opacity=0.7)
    return svg
