"""How a head is built: its parts are drawn as seen from the front, and then turned 18° to the left.

The head is a cylinder. `turn` and `turned` move a point on it, so the far eye, the far brow and the far half of the
mouth shrink in the same way, and all parts fit together. In a point (x, y) or (x, y, depth) x is counted from the
middle of the face: the pupils are at -72 (far) and 72 (near). Depth is how far the point stands out of the cylinder,
such as the tip of the nose.

Only what lies on the face is drawn in this way. Hair, hats and clothes are drawn as they are seen, in 1000 x 1250.
"""
import math

from curves import mapped, number
from svg import element

MIDDLE, RADIUS, TURN = 505, 190, math.radians(18)
EYES_Y = 452
MOUTH_Y = 603  # the line between the lips
NOSE_Y = 546  # the underside of the nose
# Eyes, brows and mouths have a drawing for each.
LOOKS = ["neutral", "smile", "laugh", "shy", "sad", "surprised", "annoyed", "flirty"]


def turn(x, y, depth=0):
    """Where a point of the face lies in the drawing."""
    angle = math.asin(max(-0.985, min(0.985, x / RADIUS)))
    return MIDDLE + (RADIUS + depth) * math.sin(angle - TURN), y


def turned(points, side=1, depth=0, below=0):
    """A line on the face. side: -1 mirrors it to the far half; below: the height from which y is counted, as EYES_Y."""
    return mapped(points, lambda x, y, depth=depth: turn(x * side, y + below, depth))


def oval(x, y, radius_x, radius_y, degrees, fill, opacity=None):
    """A turned ellipse, for soft colour on the skin."""
    transform = f"translate({number(x)} {number(y)}) rotate({degrees}) scale({radius_x} {radius_y})"
    return element("circle", r=1, transform=transform, fill=fill, opacity=opacity)
