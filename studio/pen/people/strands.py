"""What hair is made of: clumps, curls and braids, the hair behind the neck, its light, and its shadow on the face."""
import math
import random
import typing

from curves import Corner, between, direction, distance, moved, spread, stretch, swing, toward, with_corners
from svg import brush, circle, clipped, dab, definitions, linear_gradient, shape, url

# A style defines the gradients that it uses: definitions(ROOTS, gloss(480, 170, 760, 860)).
GLOSS = url("h1")  # fills clumps, curls and braids
ROOTS = linear_gradient("ht", 0, 200, 0, 430, [(0, "{hair-shade}", 0), (1, "{hair-shade}", 1)])  # for `even_roots`


def gloss(x1, y1, x2, y2, name="h1"):
    """The gradient from the lit end of the hair to its shade."""
    return linear_gradient(name, x1, y1, x2, y2, [(0, "{hair-light}"), (0.3, "{hair}"), (1, "{hair-shade}")])


def step(point, heading, ahead, aside=0):
    """From the point, so far ahead and so far to the right."""
    across, down = heading
    return point[0] + across * ahead - down * aside, point[1] + down * ahead + across * aside


# --- Behind the neck, light and shadow -------------------------------------------------------------------------------

def back(points, bottom=900):
    """The dark hair behind the neck."""
    svg = definitions(linear_gradient("hb", 0, 300, 0, bottom, [(0, "{hair-shade}"), (1, "{hair-deep}")]))
    return svg + rim_light(points, 0.85) + shape(points, url("hb"))


def rim_light(points, opacity=0.8):
    """Light from behind. The hair comes in front of it, so that only its edge is lit."""
    return shape(points, "{rim}", opacity, "translate(5 -3)")


def rim_line(points, width=9, opacity=0.8):
    """Light from behind on a piece of the edge."""
    return brush(moved(points, 1.5, -1.5), [0, width, width, width * 0.7, 0], "{rim}", opacity, steps=9)


def shadow(points, across, below, opacity=0.5):
    """The shadow that hair of this shape throws on the face. It comes before the hair."""
    return clipped("face", shape(points, "{skin-shade}", opacity, f"translate({across} {below})"))


def hairline_shadow(hairline, across, below):
    """The shadow of hair that is combed back."""
    return shadow([*hairline, (700, 300), (520, 180), (350, 260)], across, below)


def parting(front, crown):
    (x1, y1), (x2, y2) = front, crown
    return brush([front, ((x1 + x2) / 2 - 2, (y1 + y2) / 2), crown], [7.5, 5, 2.5], "{hair-deep}", opacity=0.75)


# --- Smooth hair -----------------------------------------------------------------------------------------------------

class Waves(typing.NamedTuple):
    amount: float  # how far the clumps swing to the side
    count: float
    start: float  # the share of their length from which on they swing
    phase: float
    difference: float  # of the phase, from clump to clump


def clumps(left, right, cuts, seed, tip=14, curl=0, narrow=0.5, is_blunt=False, waves=None, points=9,
           shine=(0.16, 0.5), tones=(0, 0.38, 0.12), gap=2.2, even_roots=False, has_ground=True):
    """Hair between two lines, which run from the roots to the tips.

    - cuts: where one clump ends and the next begins, from 0 (the left line) to 1 (the right line)
    - tip: how far the clumps reach beyond the lines, more or less; curl: how far the tips turn aside
    - narrow: how much the clumps close towards the tip; is_blunt: they are cut straight instead
    - points: of each line; long waves need more
    - shine: where the light lies, as shares of the length
    - tones: how dark the clumps are, in turn; even_roots: only below the crown (needs `ROOTS`)
    - gap: the width of the dark line between two clumps; has_ground: dark hair lies below them
    """
    dice = random.Random(seed)
    svg = ""
    if has_ground:
        svg += shape(with_corners(spread(left, points)) + with_corners(spread(right, points))[::-1], "{hair-deep}")
    last = len(cuts) - 2
    for i in range(last + 1):
        one = between(left, right, cuts[i] - (0.02 if i > 0 else 0), points)
        other = between(left, right, cuts[i + 1] + (0.02 if i < last else 0), points)
        if waves:
            amount = waves.amount * dice.uniform(0.75, 1.2)
            phase = waves.phase + i * waves.difference + dice.uniform(-0.3, 0.3)
            one = swing(one, amount, waves.count, phase, waves.start, points)
            other = swing(other, amount, waves.count, phase - 0.5, waves.start, points)
        edge, divide = _edge_of_clump(one, other, tip, curl, narrow, is_blunt, dice)
        svg += shape(edge, GLOSS)
        tone = tones[i % len(tones)]
        if tone:
            svg += shape(edge, url("ht") if even_roots else "{hair-shade}", tone)
        if not waves or 0 < i < last:
            svg += brush(divide, [0, gap * 1.3, gap, 0], "{hair-deep}", opacity=0.5, steps=7)
        svg += _strands_of_clump(one, other, shine, dice)
    return svg


def _edge_of_clump(one, other, tip, curl, narrow, is_blunt, dice):
    """The whole edge, and its second side."""
    middle = between(one, other, 0.5, len(one) - 1)
    heading = direction(middle[-2], middle[-1])
    reach = tip * dice.uniform(0.5, 1.3)
    aside = dice.uniform(-0.25, 0.25) * distance(one[-1], other[-1]) + curl
    if is_blunt:
        reach = dice.uniform(-1, 1) * tip * 0.4
        sides = [[*side[:-1], Corner(*step(side[-1], heading, reach))] for side in (one, other)]
        end = []
    else:
        sides = [[*side[:-2], toward(side[-2], middle[-2], narrow * 0.3), toward(side[-1], middle[-1], narrow + 0.12)]
                 for side in (one, other)]
        end = [Corner(*step(middle[-1], heading, reach, aside))]
    for side in sides:
        side[0] = Corner(*side[0])
    edge = sides[0] + end + sides[1][::-1]
    if distance(sides[0][0], sides[1][0]) < 2:  # both sides begin at the same root
        del edge[-1]
    return edge, sides[1]


def _strands_of_clump(one, other, shine, dice):
    """Three strands of light and a dark one."""
    width = max(distance(one[i], other[i]) for i in (3, 4, 5))
    start = shine[0] + dice.uniform(-0.05, 0.05)
    end = shine[1] + dice.uniform(-0.08, 0.08)
    svg = ""
    for share, part, opacity in ((0.24, 0.2, 0.6), (0.5, 0.12, 0.48), (0.74, 0.07, 0.42)):
        svg += _strand(between(one, other, share, 12), start + dice.uniform(0, 0.05), end + dice.uniform(-0.1, 0.04),
                       max(2, width * part), "{hair-light}", opacity)
    return svg + _strand(between(one, other, dice.uniform(0.25, 0.75), 12), dice.uniform(0.45, 0.6),
                         dice.uniform(0.86, 0.98), max(2.2, width * 0.06), "{hair-deep}", 0.45)


def _strand(points, start, end, width, fill, opacity):
    return brush(stretch(points, start, end, 7), [0, width * 0.8, width, width * 0.55, 0], fill, opacity, steps=7)


def combed(i, points, width, light, dark, steps=6):
    """One of many strands that are combed back. Every third one is lit. light, dark: their opacities."""
    fill, opacity = ("{hair-light}", light) if i % 3 == 1 else ("{hair-deep}", dark)
    return brush(points, [1, width, 0], fill, opacity, steps)


# --- Curls and braids ------------------------------------------------------------------------------------------------

def scallops(edge, radius, count, fill, seed, end=1, only=(0, 1)):
    """Circles along a closed line, so that curls show at the edge of the hair.

    They are spread from its start to the share `end`; `only` those between two shares are drawn.
    """
    dice = random.Random(seed)
    places = spread([*edge, edge[0]], 120)
    svg = ""
    for i in range(count):
        share = end * (i + dice.uniform(-0.25, 0.25)) / count
        size = radius * dice.uniform(0.65, 1.35)
        if only[0] <= i / count <= only[1]:
            svg += circle(*places[int(max(0, share) * 119)], size, fill)
    return svg


def open_curls(points, radius, middle, light=0.75):
    """Small curls, each a dark hook and a lit one. They are brightest on the side of the light."""
    dice = random.Random(6)
    svg = ""
    for x, y in points:
        across, down = direction(middle, (x, y))
        angle = math.atan2(down, across) + dice.uniform(-0.9, 0.9)
        size = radius * dice.uniform(0.75, 1.2)
        side = dice.choice((1, -1))
        svg += dab(*_arc(x, y, size, angle, side, (-0.3, 1.1, 2.5)), size * 0.36, "{hair-deep}", opacity=0.8)
        toward_light = -0.6 * across - 0.8 * down
        opacity = light * (0.45 + 0.55 * toward_light) if toward_light > -0.5 else 0.12
        svg += dab(*_arc(x, y, size * 0.82, angle, side, (2.3, 3.2, 4.2)), size * 0.3, "{hair-light}",
                   round(opacity, 2))
    return svg


def _arc(x, y, radius, angle, side, turns):
    return [(x + radius * math.cos(angle + side * turn), y + radius * math.sin(angle + side * turn)) for turn in turns]


def ringlet(points, width, turns, phase=0, fill=GLOSS, light=0.8):
    """A corkscrew curl: a swinging ribbon, at each turn with a lit crest and a dark fold."""
    steps = int(turns * 4) + 3
    ribbon = swing(points, width * 0.4, turns, phase, 0, steps * 2, 0.25)
    svg = brush(moved(ribbon, 2, 3), [width * 0.55, width * 1.08, width * 1.02, width * 0.5, 0], "{hair-deep}",
                steps=steps)
    svg += brush(ribbon, [width * 0.5, width * 0.96, width * 0.9, width * 0.42, 0], fill, steps=steps)
    fine = spread(ribbon, 60)
    half = max(2, int(60 * 0.36 / (turns * 2)))
    for i in range(int(turns * 2)):
        share = (i + 0.5 - phase / math.pi) / (turns * 2)
        if not 0.03 < share < 0.95:
            continue
        size = width * (1 - 0.5 * max(0, share - 0.5))
        crest = fine[max(0, int(share * 60) - half):int(share * 60) + half + 1]
        crest = crest[0], crest[len(crest) // 2], crest[-1]
        svg += dab(*moved(crest, size * (0.02 if i % 2 else -0.22), -3), size * 0.26, "{hair-light}", light)
        svg += dab(*moved(crest, size * 0.3, 4), size * 0.2, "{hair-deep}", opacity=0.55)
    return svg


def braid(points, width, count, fill=GLOSS, end=0.75, light=0.8):
    """Two rows of leaves that lean into each other. end: the width of its end, as a share of its width."""
    places = spread(points, count * 2 + 2)
    svg = brush(points, [width * 0.9, width, width * end], "{hair-deep}", steps=8)
    for i in range(count * 2):
        heading, length = direction(places[i], places[i + 2]), distance(places[i], places[i + 2])
        size = width * (1 + (end - 1) * i / (count * 2))
        aside = size if i % 2 else -size
        outer = step(places[i], heading, 0, aside * 0.56)
        inner = step(places[i], heading, length, aside * -0.1)
        middle = step(toward(outer, inner, 0.5), heading, length * 0.25, aside * 0.12)
        svg += dab(outer, middle, inner, size * 0.62, fill)
        svg += dab(toward(outer, inner, 0.1), toward(outer, middle, 0.5), middle, size * 0.15, "{hair-light}", light)
    return svg
