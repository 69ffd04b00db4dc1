"""The elements of a drawing.

A drawing is SVG text. Each function returns one element, and `svg += circle(...)` puts it in front of all before it.

- A fill is a colour: "#FFE9B0" in places and things; in the parts of people "{hair}", "{skin-shade}" or another tone
  from ../parts/colours.json. It can also be a `Fade` from one colour to another.
- opacity: from 0 to 1, as a number or as text (".5"); without it, the element covers what is behind it.
- transform: an SVG transform, such as "translate(3 9)".
- An id begins with "{id}", which is replaced when pictures are composed, so that no two figures share an id.
"""
import itertools
import typing

from curves import brush_outline, direction, number, outline

_ids = itertools.count(1)


class Fade(typing.NamedTuple):
    """A fill that changes its colour on the way from x1, y1 to x2, y2.

    The stops are a list of (share of the way, colour) or (share of the way, colour, opacity).
    """
    x1: float
    y1: float
    x2: float
    y2: float
    stops: list


def restart_ids():
    """A new drawing begins, so that its ids don't depend on the others."""
    global _ids
    _ids = itertools.count(1)


def new_id():
    return f"g{next(_ids)}"


def url(name):
    """A fill that is defined by the gradient with this name."""
    return f"url(#{{id}}{name})"


def element(tag, **attributes):
    """Any element, with its attributes written as they are: element("circle", r=9, stroke_width=2)."""
    written = "".join(f' {name.replace("_", "-")}="{value}"' for name, value in attributes.items() if value is not None)
    return f"<{tag}{written}/>"


def _painted(tag, fill, opacity, transform="", **attributes):
    gradient = ""
    if isinstance(fill, Fade):
        name = new_id()
        gradient, fill = linear_gradient(name, *fill), url(name)
    return gradient + element(tag, **attributes, fill=fill, opacity=opacity, transform=transform or None)


# --- Shapes ----------------------------------------------------------------------------------------------------------

def path(data, fill, opacity=None, transform=""):
    """A shape from SVG path data ("M796 1290q10-70 100-70z")."""
    return _painted("path", fill, opacity, transform, d=data)


def shape(points, fill, opacity=None, transform=""):
    """A smooth closed shape through the points, with a corner at each `Corner`."""
    return path(outline(points), fill, opacity, transform)


def polygon(points, fill, opacity=None):
    """A closed shape with straight edges."""
    return path("M" + "L".join(f"{number(x)} {number(y)}" for x, y in points) + "z", fill, opacity)


def rect(x, y, width, height, fill, radius=0, opacity=None):
    """A rectangle. If the fill is a list of stops (see `Fade`), its colour changes from top to bottom."""
    if isinstance(fill, list):
        fill = Fade(0, y, 0, y + height, fill)
    return _painted("rect", fill, opacity, x=number(x), y=number(y), width=number(width), height=number(height),
                    rx=radius or None)


def circle(x, y, radius, fill, opacity=None):
    return _painted("circle", fill, opacity, cx=number(x), cy=number(y), r=number(radius))


def ellipse(x, y, radius_x, radius_y, fill, opacity=None):
    return _painted("ellipse", fill, opacity, cx=number(x), cy=number(y), rx=number(radius_x), ry=number(radius_y))


# --- Strokes ---------------------------------------------------------------------------------------------------------

def brush(points, widths, fill, opacity=None, steps=None):
    """A brush stroke along a smooth line. The widths are spread evenly along it: [0, 9, 0] is pointed at both ends.

    More steps follow a long or winding line more closely.
    """
    return path(brush_outline(points, widths, steps), fill, opacity)


def line(points, width, fill, opacity=None):
    """A smooth line of one width: a strap, a wire, a leg of a table."""
    return brush(points, width, fill, opacity, steps=max(4, len(points) * 3))


def dab(start, middle, end, width, fill, opacity=None):
    """The smallest brush stroke: a leaf from start to end that passes the middle."""
    bend_x, bend_y = 2 * middle[0] - (start[0] + end[0]) / 2, 2 * middle[1] - (start[1] + end[1]) / 2
    across, down = direction(start, end)
    aside_x, aside_y = -down * width, across * width

    def at(x, y):
        return f"{number(round(x, 1))} {number(round(y, 1))}"
    return path(f"M{at(*start[:2])}Q{at(bend_x + aside_x, bend_y + aside_y)} {at(*end[:2])}"
                f"Q{at(bend_x - aside_x, bend_y - aside_y)} {at(*start[:2])}", fill, opacity)


# --- Groups ----------------------------------------------------------------------------------------------------------

def group(transform, svg, opacity=None):
    """A drawing that is moved, turned or scaled as a whole."""
    faint = f' opacity="{opacity}"' if opacity else ""
    return f'<g transform="{transform}"{faint}>{svg}</g>'


def rotated(degrees, x, y, svg):
    """A drawing that is turned clockwise round x, y."""
    return group(f"rotate({degrees} {x} {y})", svg)


def cropped(x, y, width, height, svg, radius=None, name=None):
    """Only what lies inside the rectangle: the view from a window, a picture in its frame."""
    name = name or new_id()
    window = element("rect", x=x, y=y, width=width, height=height, rx=radius)
    return definitions(f'<clipPath id="{{id}}{name}">{window}</clipPath>') + clipped(name, svg)


def clipped(name, svg):
    """Only what lies inside the clip path with this name."""
    return f'<g clip-path="url(#{{id}}{name})">{svg}</g>'


# --- Definitions, which draw nothing but are used by their names -----------------------------------------------------
# Parts that a person can have at the same time need different names.

def definitions(*elements):
    return f'<defs>{"".join(elements)}</defs>'


def clip_path(name, data):
    return f'<clipPath id="{{id}}{name}"><path d="{data}"/></clipPath>'


def linear_gradient(name, x1, y1, x2, y2, stops):
    return (f'<linearGradient id="{{id}}{name}" gradientUnits="userSpaceOnUse" x1="{number(x1)}" y1="{number(y1)}" '
            f'x2="{number(x2)}" y2="{number(y2)}">{_stops(stops)}</linearGradient>')


def radial_gradient(name, x, y, radius, stops):
    return (f'<radialGradient id="{{id}}{name}" gradientUnits="userSpaceOnUse" cx="{number(x)}" cy="{number(y)}" '
            f'r="{number(radius)}">{_stops(stops)}</radialGradient>')


def _stops(stops):
    return "".join(element("stop", offset=share, stop_color=colour, stop_opacity=opacity[0] if opacity else None)
                   for share, colour, *opacity in stops)
