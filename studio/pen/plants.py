"""Leaves, plants, trees and clouds, and the uneven round shape from which treetops and stones are made."""
import math
import random

from curves import number
from svg import dab, path, polygon, rect, shape


def leaf(x, y, length, angle, width, fill, opacity=None):
    """A leaf or a blade of grass that grows from x, y. An angle of 0 points to the right, -pi / 2 upwards."""
    tip = (x + length * math.cos(angle), y + length * math.sin(angle))
    middle = ((x + tip[0]) / 2 + length * 0.10 * math.sin(angle), (y + tip[1]) / 2 - length * 0.10 * math.cos(angle))
    return dab((x, y), middle, tip, width, fill, opacity)


def plant(x, y, size, colours, seed=1, leaves=13, spread=1.25, width=0.26):
    """Leaves that fan out from x, y. The width is a share of their length."""
    dice = random.Random(seed)
    svg = ""
    for i in range(leaves):
        aside = i / (leaves - 1) - 0.5
        angle = -math.pi / 2 + aside * 2 * spread + dice.uniform(-0.1, 0.1)
        length = size * dice.uniform(0.7, 1.05) * (1 - 0.25 * abs(aside))
        svg += leaf(x, y, length, angle, length * width, colours[i % len(colours)])
    return svg


def pot(x, y, width, height, colour, shade):
    """A flower pot; x is its middle, y its upper edge."""
    svg = polygon([(x - width / 2, y), (x + width / 2, y), (x + width * 0.38, y + height),
                   (x - width * 0.38, y + height)], colour)
    svg += polygon([(x + width * 0.12, y), (x + width / 2, y), (x + width * 0.38, y + height),
                    (x + width * 0.08, y + height)], shade, opacity=0.7)
    svg += rect(x - width * 0.55, y - height * 0.10, width * 1.1, height * 0.2, colour, radius=6)
    return svg


def blot(x, y, radius, fill, seed=1, points=9, flat=0.8, opacity=None):
    """An uneven round shape: a treetop, a bush, a stone. flat: its height as a share of its width."""
    dice = random.Random(seed)
    edge = []
    for i in range(points):
        angle = 2 * math.pi * i / points
        edge.append((x + radius * dice.uniform(0.86, 1.14) * math.cos(angle),
                     y + radius * flat * dice.uniform(0.86, 1.14) * math.sin(angle)))
    return shape(edge, fill, opacity)


def cloud(x, y, radius, fill, opacity):
    """A cloud with a flat lower side."""
    return shape([(x - radius, y + 20), (x - radius * 0.5, y - radius * 0.2), (x, y - radius * 0.34),
                  (x + radius * 0.6, y - radius * 0.1), (x + radius, y + 20), (x, y + 26)], fill, opacity)


def fir(x, y, height, fill, opacity=None, lean=0):
    """A fir that stands on x, y; its top is `lean` aside."""
    data = ""
    for i in range(5):  # branches, from the top down
        down = i / 5
        top = y - height + height * down * 0.82
        width = height * 0.36 * (0.28 + 0.72 * down)
        corners = [(x + lean * (1 - down), top), (x + width * 0.5, top + height * 0.3),
                   (x + width * 0.14, top + height * 0.27), (x, top + height * 0.31),
                   (x - width * 0.16, top + height * 0.27), (x - width * 0.5, top + height * 0.3)]
        data += "M" + "L".join(f"{number(right)} {number(below)}" for right, below in corners) + "z"
    trunk = f"M{number(x - height * 0.02)} {number(y - height * 0.1)}h{number(height * 0.04)}v{number(height * 0.1)}" \
            f"h{number(-height * 0.04)}z"
    return path(data + trunk, fill, opacity)
