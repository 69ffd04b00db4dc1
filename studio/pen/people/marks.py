"""Marks on the skin: freckles, fine lines, a sticking plaster."""
import random

from curves import number
from people.head import EYES_Y, turn, turned
from svg import brush, circle, clipped, ellipse, group, rect


def freckles():
    dice = random.Random(11)
    svg = ""
    for _ in range(64):
        x = dice.gauss(0, 52)
        y = 512 + dice.gauss(0, 17) + abs(x) * 0.06
        if 5 <= abs(x) <= 128:
            svg += circle(*turn(x, y, 8 if abs(x) < 30 else 0), dice.uniform(1.3, 2.7), "{skin-deep}",
                          opacity=number(dice.uniform(0.25, 0.5)))
    return clipped("face", svg)


def mole():
    return circle(*turn(52, 578, 4), 4.4, "{skin-deep}")


def cold():
    """A red nose, and what the pillow has left on the cheek."""
    svg = ellipse(*turn(0, 534, 30), 38, 30, "{lip}", opacity=0.38)
    svg += ellipse(*turn(0, 541, 30), 24, 18, "{lip}", opacity=0.4)
    for left, right in ((56, 96), (64, 108)):
        y = 548 + left * 0.3
        svg += brush(turned([(left, y), ((left + right) / 2, y + 8), (right, y + 4)]), [0, 4, 0], "{lip}", opacity=0.5)
    return clipped("face", svg) + mole()


def lines():
    """The fine lines of the forties."""
    svg = ""
    for points, width in (([(118, -8), (130, -14), (140, -16)], 2.6),  # beside the near eye
                          ([(118, 2), (131, 3), (142, 7)], 2.6),
                          ([(114, 12), (126, 18), (136, 26)], 2.2)):
        svg += brush(turned(points, below=EYES_Y), [0, width, 0], "{skin-deep}", opacity=0.45)
    svg += brush(turned([(38, 556, 8), (54, 574, 6), (62, 596, 2)]), [0, 4, 0], "{skin-deep}", opacity=0.38)  # cheeks
    svg += brush(turned([(-36, 556, 8), (-52, 574, 6), (-60, 596, 2)]), [0, 3.4, 0], "{skin-deep}", opacity=0.34)
    svg += brush(turned([(-50, 348), (0, 342), (60, 350)]), [0, 3.2, 0], "{skin-shade}", opacity=0.75)  # forehead
    for side in (-1, 1):  # below the eyes
        svg += brush(turned([(44, 26), (70, 33), (98, 25)], side, below=EYES_Y), [0, 2.8, 0], "{skin-deep}",
                     opacity=0.3)
    return svg


def plaster():
    """A sticking plaster on the near side of the forehead, over the fine lines."""
    x, y = turn(34, 334, 4)
    svg = rect(-47, -11, 96, 30, "{skin-deep}", radius=14, opacity=".4")
    svg += rect(-48, -16, 96, 30, "#EBC9A6", radius=14)
    svg += rect(-17, -16, 34, 30, "#F8E4CC")
    for hole in (-36, -27, 27, 36):
        svg += circle(hole, -6, 2, "#C99B76")
        svg += circle(hole, 5, 2, "#C99B76")
    return lines() + group(f"translate({number(x)} {number(y)}) rotate(-19)", svg)


MARKS = [freckles, mole, cold, lines, plaster]
