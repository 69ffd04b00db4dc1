"""Beards. They lie under the nose and the mouth, and all but the full one are clipped to the face."""
import math
import random

from curves import is_inside, moved, number, scatter, spread
from people.head import MOUTH_Y, turned
from svg import brush, clipped, dab, definitions, element, linear_gradient, shape, url


def stubble():
    svg = ""
    for lower in (-20, -8, 4, 14):
        svg += shape(cheeks(lower), "{skin-deep}", opacity=0.05)
        svg += shape(cheeks(lower), "{hair-deep}", opacity=0.025)

    is_bearded = is_inside(cheeks())

    def is_stubbly(x, y):
        is_mouth = abs(x - 450) < 58 and 590 < y < 636
        return is_bearded(x, y) and not is_mouth
    hairs = ""
    for x, y in scatter(is_stubbly, (330, 520, 660, 720), 7.5, 4):
        hairs += f"M{number(x)} {number(y)}l{number((462 - x) * 0.01)} 3.6"
    svg += element("path", d=hairs, stroke="{hair-deep}", stroke_width=2.2, stroke_linecap="round", fill="none",
                   opacity=".2")
    return clipped("face", svg)


def short():
    svg = shape(cheeks(-7), "{hair-shade}", opacity=0.22)
    svg += shape(cheeks(3), url("bd"))
    svg += short_hairs()
    stops = [(0, "{hair-shade}", 0.45), (0.25, "{hair-shade}", 0.88), (1, "{hair-deep}", 0.95)]
    return (definitions(linear_gradient("bd", 0, 470, 0, 720, stops)) + clipped("face", svg)
            + bare_lips() + moustache_hair("{hair-shade}", 17))


def short_hairs():
    """Two rows of strokes along the jaw, which point to the chin."""
    dice = random.Random(3)
    is_bearded = is_inside(cheeks(16))
    jaw = [(634, 520), (618, 570), (588, 622), (540, 664), (490, 686), (440, 688), (400, 666), (364, 624)]
    svg = ""
    for i, (jaw_x, jaw_y) in enumerate(spread(jaw, 44)):
        for row in (0, 1):
            x = jaw_x + (462 - jaw_x) * 0.12 * row + dice.uniform(-6, 6)
            y = jaw_y - 18 * row + dice.uniform(-10, 8)
            is_mouth = abs(x - 450) < 62 and y < 650
            if is_bearded(x, y) and not is_mouth:
                svg += dab((x, y), (x + (462 - x) * 0.05, y + 10), (x + (462 - x) * 0.13, y + 19), 3.4,
                           "{hair-light}" if (i + row) % 3 else "{hair-deep}", opacity=0.4)
    return svg


def full():
    svg = definitions(linear_gradient("bd", 350, 540, 560, 800,
                                      [(0, "{hair-light}"), (0.35, "{hair}"), (1, "{hair-shade}")]))
    svg += shape([(648, 476), (630, 548), (594, 588), (548, 600), (508, 576), (470, 568), (440, 568), (404, 574),
                  (382, 600), (352, 600), (337, 540), (328, 600), (334, 670), (364, 740), (410, 790), (462, 808),
                  (520, 794), (576, 752), (628, 680), (658, 590), (662, 520)], url("bd"))
    for i in range(26):  # strands that meet below the chin
        share = (i + 0.5) / 26
        x = 346 + share * 296
        top = 616 + math.sin(math.pi * share) * 34 - max(0, share - 0.7) * 190
        if abs(x - 452) < 64:
            top = max(top, 652)  # below the mouth
        bottom = 690 + math.sin(math.pi * share) * 96 - max(0, share - 0.6) * 170
        strand = [(x, top), (x + (462 - x) * 0.1, (top + bottom) / 2), (x + (462 - x) * 0.34, bottom)]
        if i % 3 == 1:
            svg += brush(strand, [0, 8, 0], "{hair-light}", opacity=0.6, steps=6)
        else:
            svg += brush(strand, [0, 8 if i % 3 else 12, 0], "{hair-deep}", opacity=0.4, steps=6)
    return svg + bare_lips() + moustache_hair("{hair}", 22, width=1.08, raised=2)


def moustache():
    shadow = clipped("face", shape(cheeks(-8), "{hair-deep}", opacity=0.1))
    return shadow + moustache_hair("{hair-shade}", 24, width=1.04, raised=2)


def moustache_hair(fill, thickness, width=1, raised=0):
    svg = ""
    for side in (-1, 1):
        points = turned([(3, -23 - raised, 20), (22, -21 - raised, 16), (44 * width, -6, 8), (56 * width, 12, 4)], side,
                        below=MOUTH_Y)
        svg += brush(points, [thickness * 0.75, thickness, thickness * 0.85, 2], fill, steps=8)
        svg += brush(moved(points, 0, -3), [0, 3, 3, 0], "{hair-light}", opacity=0.5, steps=7)
    return svg


def cheeks(lower=0):
    """Where a beard grows: its upper edge from ear to ear, and then round the jaw, outside the face."""
    return [(648, 470), (632, 540 + lower), (596, 580 + lower), (552, 590 + lower), (512, 572), (480, 566), (444, 566),
            (404, 572), (384, 592 + lower), (354, 588 + lower), (330, 540 + lower),
            (300, 640), (360, 760), (500, 780), (640, 720), (690, 560)]


def bare_lips():
    """The skin round the lips, where no hair grows."""
    return shape(turned([(-50, -4, 10), (-30, -14, 12), (0, -14, 14), (30, -14, 12), (50, -4, 10), (40, 20, 12),
                         (20, 29, 14), (0, 30, 14), (-20, 29, 14), (-40, 20, 12)], below=MOUTH_Y), "{skin}")


BEARDS = [stubble, short, full, moustache]
