"""Hats, over the hair."""
from curves import Corner, moved
from svg import brush, clipped, definitions, linear_gradient, shape, url


def beanie():
    svg = definitions(linear_gradient("ha", 360, 110, 700, 380,
                                      [(0, "{accent-light}"), (0.4, "{accent}"), (1, "{accent-shade}")]))
    crown = [(318, 344), (312, 250), (352, 160), (440, 106), (540, 98), (640, 130), (708, 210), (722, 310), (716, 372)]
    svg += shape(crown, "{rim}", opacity=0.8, transform="translate(7 -5)")
    svg += shape(crown, url("ha"))
    for i in range(9):
        x = i * 44 - 160
        svg += brush([(500 + x * 0.3, 112), (500 + x * 1.06, 200), (500 + x * 1.1, 300)], [0, 7, 6], "{accent-shade}",
                     opacity=0.6)

    fold = [Corner(306, 340), (302, 284), (400, 262), (520, 256), (640, 276), Corner(730, 312), Corner(736, 388),
            (640, 350), (520, 330), (400, 332)]
    svg += shape(fold, "{ink}", opacity=0.25, transform="translate(0 10)")
    svg += shape(fold, "{accent}")
    for i in range(17):
        x = 318 + i * 25
        svg += brush([(x, 284 + abs(i - 7) * 1.6), (x - 2, 336 + max(0, i - 6) * 4.4)], 5, "{accent-shade}",
                     opacity=0.7)
    return svg


def headband():
    points = [(322, 330), (350, 262), (420, 222), (500, 214), (580, 232), (648, 290), (684, 380)]
    svg = brush(moved(points, 0, 6), 36, "{ink}", opacity=0.25, steps=12)
    svg += brush(points, 34, "{accent}", steps=12)
    svg += brush(moved(points, -2, -8), [0, 8, 6, 0], "{accent-light}", opacity=0.8, steps=10)
    return svg


def sunhat():
    svg = definitions(linear_gradient("ha", 360, 110, 760, 380,
                                      [(0, "{accent-light}"), (0.5, "{accent}"), (1, "{accent-shade}")]))
    shadow = [(300, 300), (800, 300), (700, 410), (560, 376), (440, 370), (320, 400)]
    svg += clipped("face", shape(shadow, "{ink}", opacity=0.16))
    brim = [(196, 330), (270, 250), (400, 214), (540, 208), (700, 240), (810, 320), (842, 380), (760, 372), (640, 330),
            (500, 310), (380, 318), (270, 352)]
    svg += shape(brim, "{rim}", opacity=0.8, transform="translate(7 -5)")
    svg += shape(brim, "{accent-shade}")
    svg += shape([(334, 270), (346, 170), (420, 110), (520, 98), (620, 116), (684, 190), (700, 292), (600, 268),
                  (480, 256)], url("ha"))  # the crown
    svg += brush([(334, 252), (420, 232), (520, 232), (620, 246), (700, 282)], 34, "{cloth}", steps=9)  # the ribbon
    svg += shape([(196, 330), (270, 250), (340, 230), (400, 262), (520, 256), (640, 276), (704, 290), (760, 276),
                  (810, 320), (842, 380), (740, 318), (620, 286), (500, 276), (380, 284), (270, 316)], url("ha"))
    for i in range(4):
        svg += brush([(356 + i * 10, 250 - i * 34), (480, 226 - i * 36), (690 - i * 14, 262 - i * 36)], [0, 3, 0],
                     "{accent-shade}", opacity=0.6)
    return svg


HATS = [beanie, headband, sunhat]
