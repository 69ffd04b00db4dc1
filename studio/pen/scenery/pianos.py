"""A piano, which stands in more than one place."""
from curves import number
from lights import glow
from svg import brush, element, group, line, rect

WOOD = "#6A3A2C"


def upright(x, y, size):
    """A brown piano with the rings of thirty years of teacups; x, y is the middle of its lower edge."""
    svg = glow(0, 8, 330, "#2A1220", opacity=0.5, flat=0.12)
    svg += rect(-250, -470, 500, 470, "#7A4632", radius=14)
    svg += rect(-250, -470, 500, 30, "#B5704A", radius=12)
    svg += rect(-236, -420, 472, 190, "#8E5640", radius=8)
    for left in (-220, 10):
        svg += rect(left, -404, 210, 158, "#9E644A", radius=6)
    for middle in (-115, 115):  # ornaments
        svg += brush([(middle - 40, -330), (middle, -368), (middle + 40, -330), (middle, -292), (middle - 40, -330)], 5,
                     WOOD, steps=16)
    svg += keys()
    for left in (-254, 224):
        svg += rect(left, -184, 30, 184, WOOD, radius=6)
    svg += rect(-210, -170, 420, 150, WOOD, radius=8)
    for left in (-30, 6):  # pedals
        svg += rect(left, -24, 26, 12, "#E8B45A", radius=4)
    for middle in (-200, -150, -104, -50, 10, 60, 120, 180):
        svg += element("ellipse", cx=middle, cy=-455, rx=18, ry=6, fill="none", stroke="#5A3028", stroke_width=3)
    return group(f"translate({number(x)} {number(y)}) scale({size})", svg)


def keys():
    svg = rect(-266, -232, 532, 40, WOOD, radius=8)
    svg += rect(-244, -222, 488, 30, "#FFF9EE", radius=3)
    for i in range(25):
        svg += line([(i * 20 - 240, -222), (i * 20 - 240, -192)], 1.6, "#9A8A80")
    for i in range(1, 24):
        if i % 7 not in (0, 3):
            svg += rect(i * 20 - 247, -222, 11, 18, "#2A1B2E", radius=2)
    return svg + rect(-266, -196, 532, 14, "#5A3028", radius=5)
