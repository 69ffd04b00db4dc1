"""Smooth lines through a few points.

A point is a tuple (x, y); x grows to the right, y downwards. A line is a list of points. It runs smoothly through all
of them and turns sharply only where the point is a `Corner(x, y)`.
"""
import math
import random
import typing


class Corner(typing.NamedTuple):
    """A point at which a smooth line turns sharply."""
    x: float
    y: float


def number(value):
    """A number as SVG text with one decimal at most. Text stays as it is."""
    if isinstance(value, str):
        return value
    text = f"{value:.1f}".removesuffix(".0")
    return "0" if text == "-0" else text


def distance(one, other):
    return math.hypot(one[0] - other[0], one[1] - other[1])


def direction(start, end):
    """From start to end, one unit long."""
    across, down = end[0] - start[0], end[1] - start[1]
    length = math.hypot(across, down) or 1
    return across / length, down / length


def _handles(before, start, end, after):
    """The two control points of the curve from start to end, a centripetal Catmull-Rom spline.

    At a corner, the neighbour is None.
    """
    def root(one, other):
        return max(1e-6, math.hypot(one[0] - other[0], one[1] - other[1]) ** 0.5)

    def handle(neighbour, near, far):
        aside = root(neighbour, near)
        weight = 2 * aside * aside + 3 * aside * along + along * along
        return tuple((aside * aside * far[i] - along * along * neighbour[i] + weight * near[i])
                     / (3 * aside * (aside + along)) for i in (0, 1))

    along = root(start, end)
    first = handle(before, start, end) if before is not None else None
    second = handle(after, end, start) if after is not None else None
    if first is None and second is None:
        return (tuple(start[i] + (end[i] - start[i]) / 3 for i in (0, 1)),
                tuple(start[i] + (end[i] - start[i]) * 2 / 3 for i in (0, 1)))
    if first is None:
        first = tuple((start[i] + second[i]) / 2 for i in (0, 1))
    elif second is None:
        second = tuple((end[i] + first[i]) / 2 for i in (0, 1))
    return first, second


def curves(points, closed=False):
    """The Bézier curves (start, handle, handle, end) that lead through the points."""
    count = len(points)
    found = []
    for i in range(count if closed else count - 1):
        start, end = points[i], points[(i + 1) % count]
        before = points[i - 1] if closed or i > 0 else None
        after = points[(i + 2) % count] if closed or i + 2 < count else None
        if isinstance(start, Corner):
            before = None
        if isinstance(end, Corner):
            after = None
        found.append((start[:2], *_handles(before, start, end, after), end[:2]))
    return found


def outline(points, closed=True):
    """The smooth line as path data: relative and rounded, so that the drawings stay small."""
    found = curves(points, closed)
    x, y = (round(value, 1) for value in found[0][0])
    data = f"M{number(x)} {number(y)}c"
    for curve in found:
        for point in curve[1:]:
            for value, origin in zip(point, (x, y)):
                step = round(value, 1) - origin
                text = number(step).replace("0.", ".", 1) if abs(step) < 1 else number(step)
                data += text if text[0] == "-" or data[-1] == "c" else " " + text
        x, y = (round(value, 1) for value in curve[-1])
    return data + ("z" if closed else "")


def spread(points, count=24, closed=False):
    """Points at equal distances along the smooth line: its start, and the ends of `count` equal pieces."""
    found = curves(points, closed)
    fine = []
    for start, first, second, end in found:
        for step in range(12):
            t = step / 12
            u = 1 - t
            fine.append(tuple(u * u * u * start[i] + 3 * u * u * t * first[i] + 3 * u * t * t * second[i]
                              + t * t * t * end[i] for i in (0, 1)))
    fine.append(found[-1][3])
    lengths = [0]
    for before, point in zip(fine, fine[1:]):
        lengths.append(lengths[-1] + distance(point, before))
    result = []
    j = 0
    for i in range(count + 1):
        wanted = lengths[-1] * i / count
        while j < len(lengths) - 2 and lengths[j + 1] < wanted:
            j += 1
        piece = lengths[j + 1] - lengths[j]
        result.append(toward(fine[j], fine[j + 1], (wanted - lengths[j]) / piece if piece else 0))
    return result


def toward(start, end, share):
    """The point that lies a share (0 to 1) of the way from start to end."""
    return start[0] + (end[0] - start[0]) * share, start[1] + (end[1] - start[1]) * share


def between(one, other, share, count=8):
    """The line that lies a share (0 to 1) of the way from one line to the other."""
    return [toward(start, end, share) for start, end in zip(spread(one, count), spread(other, count))]


def with_corners(points):
    """The line with a corner at each end, where another line joins it."""
    return [Corner(*points[0]), *points[1:-1], Corner(*points[-1])]


def mapped(points, place):
    """The line with each point where place(x, y) puts it. Corners stay corners."""
    return [Corner(*place(*point)) if isinstance(point, Corner) else place(*point) for point in points]


def moved(points, across, down):
    return mapped(points, lambda x, y: (x + across, y + down))


def mirrored(points, middle):
    """The line on the other side of the vertical axis at x = middle."""
    return mapped(points, lambda x, y: (2 * middle - x, y))


def hanging(start, end, sag, count):
    """A string that hangs between two points, in `count` pieces. In the middle it is `sag` lower."""
    points = []
    for i in range(count + 1):
        share = i / count
        x, y = toward(start, end, share)
        points.append((x, y + sag * 4 * share * (1 - share)))
    return points


def stretch(points, start, end, count=6):
    """The piece of a line from share start to share end."""
    fine = spread(points, 40)
    first = max(0, min(37, int(start * 40)))
    last = min(40, max(first + 3, int(end * 40)))
    return spread(fine[first:last + 1], count)


def swing(points, amount, waves, phase=0, start=0.0, count=None, growth=1.0):
    """The line with waves: `amount` wide, from share `start` on, and wider towards the end."""
    count = count or int(waves * 4 + 6)
    fine = spread(points, count)
    result = []
    for i, (x, y) in enumerate(fine):
        share = i / count
        across, down = direction(fine[max(0, i - 1)], fine[min(count, i + 1)])
        strength = 0 if share < start else ((share - start) / (1 - start)) ** growth
        aside = amount * strength * math.sin(phase + 2 * math.pi * waves * share)
        result.append((x - down * aside, y + across * aside))
    return result


def _width_at(widths, share):
    place = share * (len(widths) - 1)
    i = min(int(place), len(widths) - 2)
    rest = place - i
    return widths[i] + (widths[i + 1] - widths[i]) * (rest * rest * (3 - 2 * rest))


def brush_outline(points, widths, steps=None):
    """The outline of a brush stroke along the line. The widths are spread along it; one number holds all the way."""
    widths = widths if isinstance(widths, (list, tuple)) else [widths, widths]
    steps = steps or max(4, min(9, len(points) * 2))
    line = spread(points, steps)
    left, right = [], []
    for i, (x, y) in enumerate(line):
        across, down = direction(line[max(0, i - 1)], line[min(steps, i + 1)])
        half = _width_at(widths, i / steps) / 2
        left.append((x + down * half, y - across * half))
        right.append((x - down * half, y + across * half))
    left, right = with_corners(left), with_corners(right)
    if widths[0] < 0.3:  # a pointed end needs only one of the two corners
        del right[0]
    if widths[-1] < 0.3:
        del right[-1]
    return outline(left + right[::-1])


def is_inside(points):
    """A function that tells whether x, y lies inside the closed line."""
    line = [point[:2] for point in spread([*points, points[0]], 60)]

    def test(x, y):
        inside = False
        for (x1, y1), (x2, y2) in zip(line, [line[-1], *line]):
            if (y1 > y) != (y2 > y) and x < (x2 - x1) * (y - y1) / (y2 - y1) + x1:
                inside = not inside
        return inside
    return test


def scatter(is_wanted, box, gap, seed):
    """Random points in the box (left, top, right, bottom), at least `gap` apart, where is_wanted(x, y)."""
    dice = random.Random(seed)
    left, top, right, bottom = box
    points = []
    for _ in range(6000):
        x, y = dice.uniform(left, right), dice.uniform(top, bottom)
        if is_wanted(x, y) and all(math.hypot(x - a, y - b) > gap for a, b in points):
            points.append((x, y))
    return points
