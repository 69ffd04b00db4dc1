"""Earrings and necklaces, and what else is worn there. The lobe of the near ear is at 658 552."""
from curves import Corner, moved, spread, toward
from svg import brush, circle, element, shape


def hoop():
    svg = element("ellipse", cx=662, cy=590, rx=24, ry=36, fill="none", stroke="{metal-shade}", stroke_width=8)
    svg += element("ellipse", cx=661, cy=589, rx=24, ry=36, fill="none", stroke="{metal}", stroke_width=6)
    svg += brush([(642, 572), (638, 592), (646, 612)], [0, 3.5, 0], "{metal-light}")
    return svg


def stud():
    svg = circle(660, 546, 8, "{metal-shade}")
    svg += circle(659, 545, 7, "{metal}")
    svg += circle(657, 543, 2.6, "{metal-light}")
    return svg


def drop():
    svg = stud()
    svg += brush([(660, 552), (661, 574)], 3, "{metal}")
    svg += shape([Corner(661, 572), (676, 606), (676, 626), (661, 638), (646, 626), (646, 606)], "{accent}")
    svg += shape([Corner(661, 580), (653, 606), (654, 620), (650, 620), (649, 606)], "{accent-light}", opacity=0.9)
    return svg


def bar():
    svg = stud()
    svg += brush([(660, 552), (661, 640)], 6, "{metal}")
    svg += brush([(658.5, 556), (659, 630)], 2, "{metal-light}")
    return svg


def pencil():
    """A pencil behind the near ear, pointing forward."""
    svg = brush(moved(piece_of_pencil(12, 236), 3, 9), [10, 15], "{ink}", opacity=0.28)
    svg += brush(piece_of_pencil(0, 34), [2, 15], "#F2D6AE")
    svg += brush(piece_of_pencil(0, 11), [1, 6], "#2A1B2E")
    svg += brush(piece_of_pencil(32, 206), 16, "{accent}")
    svg += brush(moved(piece_of_pencil(36, 204), 1, -4), 4, "{accent-light}", opacity=0.9)
    svg += brush(piece_of_pencil(204, 222), 17, "{metal}")
    svg += brush(piece_of_pencil(221, 238), [16, 14], "#E88A8E")  # the rubber
    return svg


def piece_of_pencil(start, end):
    """From one distance from the tip to another."""
    return [toward((574, 356), (792, 458), length / 240.7) for length in (start, end)]


def chain():
    points = [(432, 806), (452, 880), (500, 934), (512, 938), (560, 910), (630, 846), (650, 802)]
    svg = brush(moved(points, 2, 5), 3, "{skin-shade}", opacity=0.8, steps=12)
    svg += brush(points, 3.6, "{metal}", steps=12)
    svg += circle(508, 950, 13, "{metal-shade}")
    svg += circle(507, 949, 11.5, "{metal}")
    svg += circle(503, 945, 4, "{metal-light}")
    return svg


def beads():
    svg = ""
    points = [(424, 808), (440, 856), (484, 896), (520, 902), (580, 884), (640, 840), (660, 800)]
    for i, (x, y) in enumerate(spread(points, 19)):
        svg += circle(x + 2, y + 4, 11, "{skin-deep}", opacity=".3")
        svg += circle(x, y, 11, "{accent-shade}" if i % 3 == 1 else "{accent}")
        svg += circle(x - 3, y - 3, 3.6, "{accent-light}")
    return svg


def cord():
    svg = brush([(428, 800), (460, 900), (500, 990), (508, 1000), (540, 960), (612, 860), (652, 796)], 5, "{frame}",
                steps=12)
    svg += shape([Corner(508, 992), (522, 1016), (510, 1050), (496, 1018)], "{accent}")
    svg += brush([(506, 1002), (502, 1020)], [0, 4, 0], "{accent-light}")
    return svg


EARRINGS = [hoop, stud, drop, bar, pencil]
NECKLACES = [chain, beads, cord]
