"""Hands and sleeves. A hand is four strokes with round ends and a thumb: nothing more."""
from curves import direction, moved, number, toward
from svg import brush, element, shape


def stroke(points, width, colour, opacity=None):
    """A line with round ends through two or three points."""
    (x1, y1), (x2, y2) = points[0], points[-1]
    way = "L"
    if len(points) == 3:
        x, y = points[1]
        way = f"Q{number(2 * x - (x1 + x2) / 2)} {number(2 * y - (y1 + y2) / 2)} "
    return element("path", d=f"M{number(x1)} {number(y1)}{way}{number(x2)} {number(y2)}", fill="none", stroke=colour,
                   stroke_width=width, stroke_linecap="round", opacity=opacity)


def finger(start, end, width=27, bend=0):
    """A finger or a thumb. bend: how far its middle lies aside, in tenths of its length."""
    (x1, y1), (x2, y2) = start, end
    x, y = (x1 + x2) / 2 + bend * (y2 - y1) * 0.1, (y1 + y2) / 2 - bend * (x2 - x1) * 0.1
    svg = stroke([(x1, y1 + 3), (x, y + 4), (x2, y2 + 4)], width, "{skin-deep}", 0.45)
    svg += stroke([start, (x, y), end], width, "{skin}")

    across, down = direction(start, end)
    x, y = toward(start, end, 0.3)
    svg += stroke([(x - abs(down) * width * 0.12, y - width * 0.22), (x2 - across * 4, y2 - down * 4 - width * 0.22)],
                  width * 0.24, "{skin-light}", 0.85)
    return svg


def sleeve(points, widths):
    """A forearm from the lower edge of the picture to the wrist, with a cuff."""
    across, down = direction(points[0], points[-1])
    svg = brush(points, widths, "{cloth}", steps=7)
    svg += brush([(x - down * width * 0.28, y + across * width * 0.28) for (x, y), width in zip(points, widths)],
                 [width * 0.44 for width in widths], "{cloth-shade}", opacity=0.7, steps=7)
    x, y = points[-1]
    wrist = widths[-1]
    svg += brush([(x - across * 22, y - down * 22), (x + across * 2, y + down * 2)], [wrist * 1.06, wrist * 1.1],
                 "{cloth-light}", opacity=0.55)
    svg += brush([(x - across * 25, y - down * 25), (x - across * 21, y - down * 21)], wrist * 1.06, "{cloth-deep}",
                 opacity=0.6)
    return svg


def two_palms(apart=0):
    """Both sleeves and palms, behind a mug. apart: how much further out each hand is, for a wider thing."""
    svg = sleeve([(250, 1290), (300, 1220), (376 - apart, 1160)], [150, 136, 112])
    svg += sleeve([(770, 1290), (716, 1220), (640 + apart, 1156)], [150, 136, 112])
    left = [(352, 1180), (352, 1110), (392, 1062), (440, 1070), (452, 1150), (430, 1200), (390, 1206)]
    right = [(664, 1176), (664, 1106), (624, 1058), (576, 1066), (564, 1146), (586, 1196), (626, 1202)]
    svg += shape(moved(left, -apart, 0), "{skin-shade}")
    svg += shape(moved(right, apart, 0), "{skin-shade}")
    return svg
