"""Plain backdrops for cards and pictures in the chat, and light over everything."""
import math

from curves import Corner
from svg import circle, definitions, linear_gradient, path, polygon, rect, shape, url


def plain():
    svg = definitions(linear_gradient("k0", 0, 0, 0, 1250, [(0, "{backdrop-light}"), (1, "{backdrop}")]))
    svg += rect(-300, -300, 1600, 1900, url("k0"))
    return svg


def disc():
    svg = plain()
    svg += definitions(linear_gradient("k1", 300, 140, 700, 900, [(0, "{backdrop-light}"), (1, "{backdrop-light}", 0)]))
    svg += circle(500, 520, 400, url("k1"))
    return svg


def arch():
    svg = plain()
    svg += definitions(linear_gradient("k1", 0, 60, 0, 1000,
                                       [(0, "{backdrop-shade}", 0.55), (1, "{backdrop-shade}", 0.15)]))
    svg += path("M130 1300V500a370 400 0 0 1 740 0v800z", url("k1"))
    return svg


def hills():
    svg = plain()
    svg += shape([Corner(-300, 720), (-40, 620), (260, 690), (560, 560), (840, 650), Corner(1300, 520),
                  Corner(1300, 1700), Corner(-300, 1700)], "{backdrop-shade}", opacity=0.35)
    svg += shape([Corner(-300, 930), (100, 820), (420, 900), (760, 780), Corner(1300, 860), Corner(1300, 1700),
                  Corner(-300, 1700)], "{backdrop-shade}", opacity=0.5)
    svg += circle(770, 270, 96, "{backdrop-light}")
    return svg


def rays():
    svg = plain()
    for i in range(18):
        angle = i * math.pi / 9
        edges = [(500 + 1300 * math.cos(a), 620 + 1300 * math.sin(a)) for a in (angle, angle + 0.16)]
        svg += polygon([(500, 620), *edges], "{backdrop-shade}", opacity=0.22)
    return svg


def soft():
    svg = definitions(linear_gradient("l0", 0, 100, 800, 900, [(0, "{rim}", 0.24), (0.6, "{rim}", 0)]))
    svg += rect(-300, -300, 1600, 1900, url("l0"))
    return svg


def dusk():
    svg = definitions(linear_gradient("l0", 0, 500, 0, 1250, [(0, "#24142E", 0), (1, "#24142E", 0.62)]))
    svg += rect(-300, 500, 1600, 1100, url("l0"))
    return svg


BACKDROPS = [disc, arch, hills, rays]
LIGHTS = [soft, dusk]
