"""Light in places: glow, haze, darkness, strings of lights.

The table `LIGHT` of a place says how it colours the people in it, and what can be painted for a photo:

- gain, lift: all tones of a person are multiplied by the gain (red, green, blue), then lifted by a share towards white.
- rim: the light on the edge of face and shoulders.
- from: where it comes from, "left", "right" or "middle". People look towards it: for those who look the other way, the
  place is mirrored.
- veil: the air between the place and the person in a photo.
- paint: names of things, each with all tones that it has in the drawing. A photo changes the first one, and the others
  with it: {"wall": "#CFE0EA"}. Whatever else in the place has one of these tones changes, too.
"""
from curves import hanging, number, spread
from svg import circle, element, line, new_id, radial_gradient, rect, url

WIDTH, HEIGHT = 1080, 2340  # of a place


def glow(x, y, radius, colour, opacity=0.6, flat=1):
    """Soft light, or a soft shadow if the colour is dark. flat: its height as a share of its width, on a floor."""
    name = new_id()
    stops = [(0, colour, opacity), (0.35, colour, round(opacity * 0.45, 3)), (1, colour, 0)]
    transform = f"translate({number(x)} {number(y)}) scale({number(radius)} {number(radius * flat)})"
    return radial_gradient(name, 0, 0, 1, stops) + element("circle", r=1, transform=transform, fill=url(name))


def haze(top, bottom, colour, opacity_at_top, opacity_at_bottom):
    """Air between the layers of a view: what is behind it looks further away."""
    return rect(0, top, WIDTH, bottom - top, [(0, colour, opacity_at_top), (1, colour, opacity_at_bottom)])


def darkness(x, y, strength):
    """The night, which comes in from the edges. Only round the lamp at x, y it stays light."""
    name = new_id()
    svg = radial_gradient(name, 540, 760, 1240,
                          [(0, "#3A1E48", 0.16 * strength), (0.3, "#3A1E48", 0.3 * strength),
                           (0.7, "#261840", 0.72 * strength), (1, "#160E2A", 0.88 * strength)])
    svg += rect(0, 0, WIDTH, HEIGHT, url(name))
    svg += glow(x, y, 640, "#FFDC94")
    return svg


def string_of_lights(x1, y1, x2, y2, sag, count, colour, light, wire="#2A1B34", radius=9, strength=0.5):
    """A wire that sags between two points, with `count` glowing bulbs."""
    points = hanging((x1, y1), (x2, y2), sag, 12)
    svg = line(points, 3, wire)
    for x, y in spread(points, count + 1)[1:-1]:
        svg += glow(x, y + 13, radius * 5, light, strength)
        svg += circle(x, y + 13, radius, colour)
    return svg
