"""Short hair. `hair.py` says how a style is built."""
from curves import Corner, is_inside, moved, scatter, spread, toward
from people.strands import (GLOSS, ROOTS, back, clumps, combed, gloss, open_curls, parting, rim_light, rim_line,
                            scallops, shadow)
from svg import brush, dab, definitions, linear_gradient, radial_gradient, shape, url

DARK_SIDES = linear_gradient("h3", 600, 250, 690, 520, [(0, "{hair-shade}"), (1, "{hair-deep}")])


def nape():
    return back([(650, 560), (690, 560), (716, 470), (700, 380), (620, 420)], bottom=600)


def sides(top=250, is_faded=False):
    """Short hair round the near ear, and the far sideburn. The style defines their gradient "h3"."""
    near = [(534, top - 30), (650, top - 40), (706, top + 20), (720, 360), (716, 470), Corner(692, 560), (692, 510),
            (706, 440), (690, 404), (664, 404), (648, 432), Corner(638, 500), (626, 486), (616, 424), (588, 366),
            (546, 316)]
    svg = rim_line([(650, top - 40), (706, top + 20), (720, 360), (716, 470), (696, 556)])
    if is_faded:
        svg += shape(near, "{skin-shade}")
    svg += shape(near, url("h3"))
    svg += shape([(338, top + 30), (354, 312), (340, 366), Corner(341, 430), (334, 428), (328, 360)], url("h3"))
    return svg


# --- With length on top ----------------------------------------------------------------------------------------------

def pixie():
    """Long on top, swept over the forehead to the far side."""
    behind = back([(660, 560), (700, 500), (720, 400), (700, 300), (600, 240), (560, 400)], bottom=600)
    lower = [(590, 196), (560, 290), (500, 330), (420, 356), (350, 402), (326, 430)]
    upper = [(600, 180), (520, 136), (410, 142), (330, 210), (302, 310), (312, 420)]
    front = shadow(lower + upper[:0:-1], 6, 16, opacity=0.55)
    front += definitions(gloss(560, 170, 360, 400), gloss(600, 170, 720, 520, "h3"))
    front += rim_line([(560, 186), (650, 190), (716, 270), (732, 380), (716, 480), (694, 550)])
    front += shape([(530, 196), (650, 190), (716, 270), (732, 380), (716, 480), Corner(690, 556), (694, 500),
                    (706, 440), (692, 406), (664, 404), (648, 430), Corner(640, 500), (622, 440), (600, 380),
                    (566, 330), (530, 300)], url("h3"))
    for i in range(9):
        x = 590 + i * 14
        front += brush([(x, 220 + i * 9), (x + 18, 310 + i * 8), (x + 26 - i * 1.5, 400 + i * 6 - (i > 3) * 20)],
                       [0, 8, 0], "{hair-light}" if i % 2 else "{hair-deep}", opacity=0.55)
    front += clumps(lower, upper, [0, 0.14, 0.3, 0.48, 0.66, 0.84, 1], seed=6, tip=26, curl=6, narrow=0.45,
                    shine=(0.3, 0.62), tones=(0, 0.3, 0.1))
    return behind, front


def quiff():
    """Brushed up from the forehead."""
    lower = [(594, 330), (560, 296), (504, 278), (446, 274), (388, 284), (342, 322)]
    upper = [(650, 214), (612, 150), (520, 112), (410, 104), (324, 156), (308, 268)]
    front = shadow(lower + upper[::-1], 4, 12)
    front += definitions(gloss(400, 130, 640, 360), DARK_SIDES)
    front += rim_light(lower + upper[::-1])
    front += sides()
    for i in range(8):
        x = 612 + i * 13
        front += brush([(x, 252 + i * 8), (x + 14, 330 + i * 7), (x + 18 - i, 400 + i * 5 - (i > 2) * 16)], [0, 5, 0],
                       "{hair-light}", opacity=0.3)
    front += clumps(lower, upper, [0, 0.14, 0.3, 0.48, 0.66, 0.84, 1], seed=4, tip=24, curl=-10, narrow=0.4,
                    shine=(0.3, 0.66), tones=(0, 0.28, 0.1))
    return nape(), front


def swept():
    """Brushed back with the fingers: low waves, and one lock that won't stay there."""
    lower = [(612, 392), (586, 336), (540, 296), (488, 278), (440, 276), (388, 286), (346, 322)]
    upper = [(716, 372), (696, 246), (630, 156), (530, 120), (430, 118), (348, 164), (316, 268)]
    front = shadow(lower + upper[::-1], 4, 12)
    front += definitions(gloss(400, 130, 640, 360), DARK_SIDES)
    front += rim_light(lower + upper[::-1])
    front += sides()
    front += shape(lower + upper[::-1], "{hair-deep}")
    for i, (start, end) in enumerate(((0, 0.42), (0.3, 0.74), (0.62, 1))):
        first = [toward(a, b, start) for a, b in zip(lower, upper)]
        second = [toward(a, b, end) for a, b in zip(lower, upper)]
        if end < 1:  # waves
            second = [(x + 10, y - 8) if point % 2 else (x - 8, y + 8) for point, (x, y) in enumerate(second)]
        front += clumps(first, second, [0, 0.3, 0.62, 1], seed=12 + i, tip=4, curl=-14,
                        shine=(0.3 + 0.08 * i, 0.62 + 0.08 * i), tones=(0, 0.22, 0.08), has_ground=False)
    front += brush([(430, 240), (392, 262), (372, 300), (384, 344), (404, 362)], [26, 22, 17, 9, 0], GLOSS)
    front += brush([(420, 250), (386, 272), (372, 306), (384, 340)], [0, 5, 4, 0], "{hair-light}", opacity=0.6)
    return nape(), front


def curtain():
    """Parted in the middle, falling to the cheekbones."""
    near = [(486, 138), (606, 130), (696, 190), (728, 310), (722, 440)]
    near_face = [(458, 262), (512, 276), (558, 322), (596, 390), (636, 470)]
    far = [(486, 138), (390, 132), (310, 194), (284, 306), (296, 420)]
    far_face = [(458, 262), (420, 282), (376, 326), (346, 384), (330, 448)]
    front = shadow(near_face + near[::-1], -10, 14)
    front += shadow([*far_face, (296, 420), (284, 306), (390, 132)], 6, 14)
    front += definitions(ROOTS, gloss(480, 140, 640, 470), DARK_SIDES)
    front += rim_line([(486, 138), (606, 130), (696, 190), (728, 310), (718, 430)])
    front += sides(top=240)
    front += shape([(458, 262), (512, 276), (558, 322), (600, 400), (690, 400), (726, 300), (696, 190), (606, 130),
                    (486, 138), (390, 132), (310, 194), (284, 306), (306, 400), (346, 384), (376, 326), (420, 282)],
                   "{hair-deep}")
    front += clumps(near_face, near, [0, 0.3, 0.64, 1], seed=3, tip=30, curl=6, narrow=0.62, shine=(0.2, 0.6),
                    even_roots=True, has_ground=False)
    front += clumps(far, far_face, [0, 0.36, 0.7, 1], seed=5, tip=30, curl=14, narrow=0.55, shine=(0.2, 0.6),
                    even_roots=True, has_ground=False)
    return nape(), front + parting((458, 261), (486, 139))


def curltop():
    """Curls on top, the sides faded."""
    top = [(334, 316), (310, 240), (336, 152), (420, 102), (520, 90), (616, 112), (684, 180), (700, 262), (650, 312),
           (560, 316), (470, 306), (400, 308)]
    front = shadow(top, 3, 22)
    front += definitions(linear_gradient("h3", 600, 250, 690, 520,
                                         [(0, "{hair}", 0.95), (0.6, "{hair}", 0.75), (1, "{hair}", 0.35)]),
                         radial_gradient("h1", 360, 140, 380, [(0, "{hair-glow}"), (0.25, "{hair-light}"),
                                                               (0.6, "{hair}"), (1, "{hair-shade}")]))
    front += scallops(moved(top, 4, -3), 24, 20, "{rim}", seed=3, only=(0.1, 0.55))
    front += sides(is_faded=True)
    front += shape([Corner(330, 380), (322, 300), (420, 250), (560, 250), (660, 300), Corner(640, 440), (616, 424),
                    (588, 356), (540, 326), (446, 322), (372, 328), (346, 356)], "{hair}", opacity=0.85)
    front += scallops(top, 24, 20, GLOSS, seed=3)
    front += shape(top, GLOSS)
    front += open_curls(scatter(is_inside(top), (300, 84, 710, 330), 34, 8), 21, (500, 260))
    return nape(), front


# --- Short all over --------------------------------------------------------------------------------------------------

def crop():
    """Brushed forward, with an uneven fringe."""
    front = shadow([(322, 330), (400, 326), (520, 326), (606, 346), (690, 280), (500, 150), (340, 200)], 2, 14)
    front += definitions(gloss(500, 130, 470, 360),
                         linear_gradient("h3", 600, 250, 690, 520, [(0, "{hair}"), (1, "{hair-shade}")]))
    front += rim_light([(640, 330), (700, 290), (680, 214), (610, 150), (510, 128), (410, 140), (340, 198), (318, 290),
                        (330, 340), (450, 330)])
    front += sides()
    for i in range(7):
        x = 622 + i * 12
        front += brush([(x, 282 + i * 8), (x + 12, 350 + i * 6), (x + 14 - i, 404 + i * 5 - (i > 2) * 14)], [0, 5, 0],
                       "{hair-light}", opacity=0.3)
    front += shape([(600, 134), (480, 124), (350, 190), (312, 300), Corner(330, 330), (450, 316), (560, 324),
                    Corner(640, 352), (704, 290), (690, 200)], "{hair-shade}")
    front += clumps([(600, 134), (500, 150), (410, 200), (350, 274), (322, 352)],
                    [(600, 134), (690, 190), (694, 270), (656, 334), (604, 374)],
                    [0, 0.24, 0.34, 0.58, 0.7, 0.9, 1], seed=21, tip=12, curl=-8, narrow=0.34, shine=(0.4, 0.8),
                    tones=(0, 0.3, 0.1, 0.42), has_ground=False)
    front += clumps([(620, 130), (500, 124), (390, 160), (334, 236), (314, 306)],
                    [(620, 130), (660, 190), (640, 250), (590, 290), (540, 312)],
                    [0, 0.16, 0.34, 0.5, 0.7, 0.86, 1], seed=15, tip=30, curl=-14, narrow=0.6, shine=(0.35, 0.8),
                    tones=(0, 0.25, 0.1), gap=3, has_ground=False)
    return nape(), front


def buzz():
    """A few millimetres, so that the skin shows through."""
    edge = [Corner(336, 366), (330, 310), (362, 236), (430, 194), (514, 176), (596, 186), (670, 226), (704, 310),
            (707, 400), Corner(706, 446), (690, 404), (664, 404), (648, 432), Corner(636, 498), (612, 424), (574, 346),
            (550, 300), (506, 282), (446, 280), (392, 288), (350, 316), (338, 366)]
    front = definitions(linear_gradient("h1", 480, 180, 680, 520,
                                        [(0, "{hair}", 0.82), (0.6, "{hair}", 0.78), (1, "{hair}", 0.35)]))
    front += rim_line([(440, 192), (514, 176), (596, 186), (670, 226), (704, 310), (708, 390),
                       (706, 440)], 8, opacity=0.7)
    front += shape(edge, "{skin-shade}")
    front += shape(edge, GLOSS)
    front += brush([(380, 250), (450, 206), (540, 192)], [0, 16, 0], "{hair-light}", opacity=0.35)
    return "", front


def shaved():
    """A bald crown, and a shadow of hair round the sides."""
    front = definitions(linear_gradient("h1", 0, 290, 0, 440,
                                        [(0, "{hair}", 0), (0.5, "{hair}", 0.45), (1, "{hair}", 0.75)]))
    front += rim_line([(440, 192), (514, 186), (596, 194), (660, 234), (694, 316), (696, 400),
                       (690, 480)], 8, opacity=0.7)
    front += shape([(640, 300), (690, 296), (706, 380), (702, 470), Corner(690, 548), (692, 500), (706, 440),
                    (690, 404), (664, 404), (648, 432), Corner(640, 498), (622, 430), (616, 350)], GLOSS)
    for i in range(8):
        front += dab((628 + i * 9, 350 + i * 3), (640 + i * 8, 380 + i * 3),
                     (646 + i * 7 - (i < 3) * 4, 402 + (i < 2) * 30), 3, "{hair-light}", opacity=0.35)
    return "", front


def slick():
    """Combed back, grey at the temples."""
    hairline = [(340, 350), (354, 304), (392, 280), (446, 274), (506, 276), (550, 298), (588, 356)]
    top = [Corner(336, 352), (320, 290), (344, 206), (420, 152), (520, 138), (624, 156), (706, 226), (724, 330),
           (680, 330), (630, 344), Corner(590, 372), *hairline[::-1][1:-1]]
    front = shadow([*hairline, (690, 280), (500, 180), (350, 250)], 0, 12)
    front += definitions(gloss(420, 150, 700, 420),
                         linear_gradient("h3", 0, 290, 0, 540, [(0, "{hair}"), (0.45, "{grey}"), (1, "{grey}")]))
    front += rim_light(top)
    front += sides()
    for i in range(10):
        x = 596 + i * 12
        front += brush([(x, 318 + i * 3), (x + 20, 352 + i * 6), (x + 34 - i * 1.4, 402 + i * 7 - (i > 3) * 16)],
                       [0, 6, 0], "{hair-shade}" if i % 2 else "{hair-light}", opacity=0.6)
    front += shape(top, GLOSS)
    for i, (x, y) in enumerate(spread(hairline, 22)[1:-1]):
        if i < 9:  # on the crown
            front += brush([(334 + i * 9, 330 - i * 17), (380 + i * 22, 226 - i * 8), (560 + i * 10, 156 + i * 3),
                            (700, 226 + i * 2)], [0, 8, 7, 0], "{hair-light}" if i % 2 else "{hair-deep}",
                           opacity=round(0.5 - i * 0.04, 2), steps=8)
        end_x, end_y = 716 - i * 0.6, 236 + i * 5
        middle = x * 0.55 + end_x * 0.45 - 34 + i * 2.4, (y + end_y) / 2 - 74 + i * 3.4
        front += combed(i, [(x, y), middle, (end_x, end_y)], 9 + i % 3 * 3, light=0.7, dark=0.5, steps=7)
    return nape(), front


def streak():
    """Combed back, with one silver lock from the forehead to the nape."""
    behind, front = slick()
    front += brush([(470, 279), (476, 200), (560, 158), (694, 214)], [20, 50, 50, 12], "{grey}", opacity=1, steps=10)
    front += brush([(456, 272), (466, 196), (556, 146), (690, 208)], [0, 12, 13, 0], "#FFFFFF", opacity=0.75, steps=10)
    front += brush([(474, 278), (492, 206), (574, 166), (694, 218)], [0, 8, 9, 0], "#FFFFFF", opacity=0.5, steps=10)
    front += brush([(488, 278), (506, 214), (586, 178), (690, 224)], [0, 7, 7, 0], "{hair-deep}", opacity=0.4, steps=10)
    return behind, front
