"""Long hair, also what is long but worn up. `hair.py` says how a style is built."""
import random

from curves import Corner, between, is_inside, moved, scatter, spread, stretch
from people.strands import (GLOSS, ROOTS, Waves, back, braid, clumps, combed, gloss, hairline_shadow, open_curls,
                            parting, rim_light, rim_line, ringlet, scallops, shadow)
from svg import brush, circle, definitions, linear_gradient, radial_gradient, shape, url

HAIRLINE = [(340, 372), (354, 318), (392, 288), (446, 280), (506, 282), (550, 304), (578, 356), (610, 420), (644, 474)]


# --- Smooth hair -----------------------------------------------------------------------------------------------------

def bob():
    """To the chin, with a straight fringe."""
    behind = back([(520, 158), (380, 184), (310, 300), (294, 450), (292, 600), Corner(318, 700), (420, 690), (560, 706),
                   Corner(760, 696), (774, 600), (766, 450), (740, 290), (650, 184)], bottom=760)
    front = shadow([(530, 158), (420, 182), (350, 280), Corner(330, 396), (420, 388), (520, 388), Corner(638, 412),
                    (648, 290), (612, 196)], 2, 14, opacity=0.55)
    front += definitions(gloss(520, 170, 720, 760))
    front += clumps([(530, 160), (590, 240), (624, 340), (634, 440), (630, 540), (614, 630), (590, 690)],
                    [(530, 160), (652, 184), (738, 290), (768, 430), (776, 570), (764, 706)],
                    [0, 0.14, 0.34, 0.6, 0.82, 1], seed=2, tip=10, shine=(0.3, 0.55), is_blunt=True)  # the near side
    front += clumps([(500, 160), (370, 184), (304, 300), (286, 440), (284, 580), (302, 706)],
                    [(500, 160), (400, 220), (352, 320), (338, 430), (334, 540), (340, 640), (360, 690)],
                    [0, 0.5, 1], seed=4, tip=10, shine=(0.3, 0.55), is_blunt=True)  # the far side
    front += clumps([(530, 158), (420, 182), (350, 280), (330, 396)],
                    [(530, 158), (612, 196), (648, 290), (638, 412)],
                    [0, 0.13, 0.3, 0.44, 0.6, 0.78, 0.9, 1], seed=9, tip=12, shine=(0.45, 0.8),
                    tones=(0, 0.3, 0.08, 0.4), is_blunt=True, gap=3)  # the fringe
    return behind, front


def lob():
    """To the shoulders, parted in the middle, on the near side tucked behind the ear."""
    behind = back([(500, 156), (370, 176), (300, 300), (286, 460), (276, 620), (276, 770), (330, 836), (440, 800),
                   (600, 800), (740, 836), (800, 780), (786, 620), (766, 470), (744, 300), (650, 176)])
    front = shadow([(446, 276), (506, 286), (560, 326), (606, 384), (652, 418), (700, 420), (700, 300),
                    (560, 190)], -4, 14)
    front += definitions(ROOTS, gloss(470, 170, 740, 800))
    front += clumps([(470, 155), (400, 158), (336, 192), (298, 256), (280, 370), (272, 500), (264, 640), (262, 740),
                     (286, 830)],
                    [(446, 276), (408, 290), (368, 336), (346, 410), (340, 500), (334, 600), (330, 700), (320, 812)],
                    [0, 0.34, 0.66, 1], seed=5, tip=22, shine=(0.14, 0.42), narrow=0.35, even_roots=True)
    front += clumps([(446, 276), (506, 286), (560, 326), (606, 384), (652, 418), (694, 452), (704, 530), (690, 640),
                     (676, 740), (672, 820)],
                    [(470, 156), (592, 152), (694, 206), (746, 320), (770, 450), (784, 580), (794, 700), (780, 836)],
                    [0, 0.2, 0.42, 0.64, 0.84, 1], seed=3, tip=22, shine=(0.12, 0.36), narrow=0.35, even_roots=True)
    return behind, front + parting((446, 275), (470, 157))


def shag():
    """Loose waves to the chin, pushed back."""
    behind = back([(500, 140), (350, 166), (276, 290), (268, 430), (276, 570), (320, 680), (440, 690), (600, 690),
                   (740, 690), (786, 580), (784, 430), (760, 280), (660, 166)], bottom=760)
    front = shadow([(470, 276), (524, 278), (574, 314), (612, 380), (640, 470), (700, 420), (700, 300),
                    (560, 190)], -8, 12)
    front += definitions(ROOTS, gloss(470, 150, 740, 700))
    front += clumps([(540, 146), (400, 130), (300, 206), (264, 330), (252, 450), (256, 570), (286, 670)],
                    [(470, 276), (420, 282), (370, 318), (342, 390), (332, 470), (330, 560), (342, 640)],
                    [0, 0.36, 0.68, 1], seed=5, tip=30, shine=(0.12, 0.42), curl=14,
                    waves=Waves(13, 1.9, start=0.25, phase=0.4, difference=1.2), points=13, even_roots=True)
    front += clumps([(470, 276), (524, 278), (574, 314), (612, 380), (640, 460), (648, 550), (640, 650)],
                    [(540, 142), (640, 138), (730, 206), (782, 320), (800, 440), (796, 570), (756, 690)],
                    [0, 0.18, 0.4, 0.62, 0.82, 1], seed=8, tip=36, shine=(0.1, 0.38), curl=-14,
                    waves=Waves(15, 1.9, start=0.25, phase=0.2, difference=1.1), points=13, even_roots=True)
    return behind, front + parting((470, 275), (540, 145))


def wavy():
    """Long waves over both shoulders."""
    behind = back([(500, 152), (350, 176), (270, 300), (240, 430), (196, 560), (196, 680), (160, 790), (196, 900),
                   (290, 960), (420, 930), (520, 930), (640, 950), (770, 980), (850, 900), (826, 790), (850, 680),
                   (806, 560), (796, 430), (752, 290), (650, 174)])
    front = shadow([(452, 278), (510, 272), (566, 302), (606, 364), (636, 470), (640, 560), (700, 520), (700, 300),
                    (560, 190)], -12, 14)
    front += definitions(ROOTS, gloss(480, 170, 760, 860))
    front += clumps([(496, 151), (420, 148), (346, 176), (286, 244), (250, 350), (226, 470), (196, 590), (176, 700),
                     (172, 810), (210, 910)],
                    [(452, 278), (404, 286), (362, 322), (336, 390), (318, 480), (306, 570), (300, 660), (306, 750),
                     (300, 850)],
                    [0, 0.28, 0.52, 0.76, 1], seed=5, tip=60, shine=(0.12, 0.36), curl=26,
                    waves=Waves(30, 2.6, start=0.22, phase=0.2, difference=0.55), points=18, gap=3.5, even_roots=True,
                    has_ground=False)
    front += shape([Corner(450, 282), (510, 274), (566, 304), (606, 366), (640, 470), (650, 560), (780, 560),
                    (780, 420), (700, 212), (600, 158), Corner(498, 160)], "{hair-shade}")
    front += clumps([(452, 278), (510, 272), (566, 302), (606, 364), (630, 450), (640, 560), (650, 680), (664, 800),
                     (700, 900)],
                    [(496, 152), (600, 146), (708, 200), (770, 320), (800, 450), (820, 600), (842, 720), (848, 850),
                     (800, 970)],
                    [0, 0.14, 0.3, 0.47, 0.64, 0.82, 1], seed=8, tip=64, shine=(0.12, 0.34), curl=-30,
                    waves=Waves(32, 2.8, start=0.26, phase=0.4, difference=0.5), points=19, gap=3.5, even_roots=True,
                    has_ground=False)
    return behind, front + parting((452, 276), (496, 153))


def sidewave():
    """Parted far on the side: one long wave over the far shoulder, the near side tucked behind the ear."""
    behind = back([(560, 150), (380, 168), (276, 270), (236, 420), (196, 560), (180, 700), (160, 830), (210, 950),
                   (330, 990), (450, 950), (520, 900), (600, 820), (690, 760), (752, 640), (776, 470), (760, 300),
                   (690, 190)])
    front = shadow([(578, 292), (520, 304), (452, 336), (392, 372), (344, 424), (320, 520), (260, 480), (300, 250),
                    (480, 180)], 8, 16)
    front += definitions(ROOTS, gloss(480, 170, 760, 860))
    front += clumps([(578, 292), (612, 338), (646, 392), (676, 430), (706, 462), (716, 530), (706, 610), (680, 690)],
                    [(594, 158), (668, 170), (730, 238), (762, 340), (772, 450), (768, 560), (752, 660), (716, 740)],
                    [0, 0.3, 0.62, 1], seed=3, tip=26, shine=(0.12, 0.36), even_roots=True)
    front += clumps([(594, 154), (480, 130), (360, 150), (276, 236), (236, 350), (216, 480), (180, 600), (168, 720),
                     (172, 840), (226, 950)],
                    [(578, 292), (520, 304), (452, 336), (392, 372), (344, 424), (324, 510), (336, 610), (322, 710),
                     (334, 810), (372, 910)],
                    [0, 0.2, 0.4, 0.6, 0.8, 1], seed=5, tip=60, shine=(0.14, 0.36), curl=28,
                    waves=Waves(30, 2.5, start=0.26, phase=0.2, difference=0.55), points=19, gap=3.5, has_ground=False)
    return behind, front + parting((578, 294), (594, 157))


# --- Curls -----------------------------------------------------------------------------------------------------------

def curly():
    """Ringlets to the shoulders."""
    behind = back([(500, 138), (360, 156), (272, 262), (246, 400), (236, 520), (268, 590), (350, 640), (440, 650),
                   (560, 650), (690, 650), (778, 590), (810, 500), (800, 340), (740, 212), (640, 150)], bottom=760)
    for i, x in enumerate((250, 300, 350, 690, 740, 790)):
        behind += ringlet([(x + (520 - x) * 0.2, 420), (x, 560), (x + (x - 520) * 0.04, 730 + i % 2 * 24)], 38, 4, i,
                          "{hair-shade}", light=0.35)
    front = shadow([(430, 300), (520, 286), (590, 340), (620, 420), (640, 520), (700, 520), (700, 300), (560, 190)],
                   -12, 18)
    front += definitions(gloss(430, 150, 760, 760))
    front += shape([(456, 292), (520, 290), (584, 336), (616, 420), (650, 520), (780, 520), (760, 240), (660, 150),
                    (500, 134), (350, 158), (270, 290), (270, 480), (340, 500), (356, 410), (376, 346), (414, 308)],
                   "{hair-shade}")
    front += ringlets([(470, 280), (400, 292), (352, 340), (334, 430), (328, 530), (318, 640), (322, 740)],
                      [(530, 134), (370, 126), (262, 226), (228, 380), (206, 540), (206, 660), (246, 760)],
                      [(1, 1), (0.72, 0.96), (0.44, 0.9), (0.86, 0.88), (0.58, 1), (0.3, 0.94), (0.12, 1), (0, 0.84)],
                      40, 5.2, 5)
    front += ringlets([(470, 280), (530, 286), (586, 336), (620, 420), (640, 530), (648, 640), (662, 740)],
                      [(490, 134), (640, 118), (752, 202), (816, 350), (846, 510), (850, 660), (806, 770)],
                      [(1, 1), (0.82, 0.95), (0.64, 1), (0.46, 0.92), (0.9, 0.86), (0.72, 0.98), (0.54, 0.88),
                       (0.34, 1), (0.2, 0.9), (0.08, 1), (0, 0.8)], 42, 5.4, 7)
    for points, turns in (([(480, 276), (440, 292), (400, 324), (368, 372)], 2.1),
                          ([(486, 268), (540, 294), (570, 340), (588, 396)], 2.3),
                          ([(512, 150), (496, 200), (470, 250), (440, 300)], 2.4),
                          ([(516, 150), (524, 200), (520, 250), (540, 306)], 2.4)):
        front += ringlet(points, 30, turns, 1)
    return behind, front


def ringlets(inner, outer, places, width, turns, phase):
    """Ringlets between two lines. Each place is the share of the way from the inner to the outer line, and a length."""
    svg = ""
    for share, length in places:
        svg += ringlet(stretch(between(inner, outer, share, 20), 0, length, 9), width, turns, share * phase)
    return svg


def afro():
    edge = [(510, 56), (380, 72), (272, 146), (214, 266), (212, 400), (250, 516), (330, 586), (520, 606), (690, 592),
            (790, 516), (832, 396), (822, 256), (752, 138), (640, 72)]
    behind = definitions(linear_gradient("hb", 0, 100, 0, 620, [(0, "{hair-shade}"), (1, "{hair-deep}")]))
    behind += scallops(moved(edge, 4, -3), 19, 46, "{rim}", seed=3)
    behind += shape(edge, url("hb"))
    behind += scallops(edge, 19, 46, url("hb"), seed=3)

    hairline = [(330, 440), (338, 372), (352, 326), (392, 298), (446, 290), (506, 292), (552, 312), (580, 356),
                (606, 410), (630, 480)]
    top = [(760, 520), (806, 500), (832, 396), (822, 256), (752, 138), (640, 72), (510, 56), (380, 72), (272, 146),
           (214, 266), (212, 400), (244, 500), (300, 520)]
    whole = [Corner(630, 480), (690, 404), *top, Corner(330, 440), *hairline[1:-1]]
    front = hairline_shadow(hairline, -2, 16)
    front += definitions(radial_gradient("h1", 340, 170, 560,
                                         [(0, "{hair-glow}"), (0.22, "{hair-light}"), (0.5, "{hair}"),
                                          (0.85, "{hair-shade}"), (1, "{hair-deep}")]))
    front += shape(whole, GLOSS)
    front += scallops(hairline, 13, 13, GLOSS, seed=5, end=0.62)
    dice = random.Random(9)
    for x, y in spread(top[1:-1], 58):
        front += circle(x + dice.uniform(-6, 6), y + dice.uniform(-6, 6), dice.uniform(14, 23), GLOSS)
    inside = is_inside(whole)

    def has_room(x, y):
        return all(inside(x + across, y + down) for across, down in ((15, 0), (-15, 0), (0, 15), (0, -9)))
    return behind, front + open_curls(scatter(has_room, (196, 46, 850, 524), 26, 4), 15, (500, 330), light=0.95)


# --- Braids and locs -------------------------------------------------------------------------------------------------

def braids():
    """Many thin braids over both shoulders."""
    behind = back([(500, 150), (360, 176), (296, 310), (284, 470), (262, 640), (250, 800), (290, 930), (420, 900),
                   (640, 900), (780, 940), (812, 800), (784, 640), (764, 470), (740, 300), (640, 176)])
    for i in range(9):
        x = 290 + i * 58
        behind += braid([(x * 0.6 + 200, 520), (x, 720), (x + (x - 520) * 0.1, 930 + i % 3 * 20)], 24, 14,
                        "{hair-shade}", end=0.7, light=0.4)
    front = hairline_shadow(HAIRLINE, -2, 12)
    front += definitions(gloss(440, 180, 720, 520))
    front += shape([Corner(336, 376), (326, 320), (356, 232), (428, 180), (516, 160), (606, 166), (684, 216),
                    (722, 310), (728, 420), (712, 470), Corner(644, 478), *HAIRLINE[::-1][1:-1]], "{hair-shade}")
    for i, (x, y, end_x, end_y) in enumerate(((712, 300, 800, 900), (700, 262, 764, 950), (670, 232, 728, 930),
                                              (640, 214, 690, 980), (600, 204, 660, 930))):
        front += braid([(500 - i * 6, 196), (x - 20, y), (740 - i * 22, 430), (end_x - 26, 660), (end_x, end_y)],
                       27, 24)
    for i, (x, y, end_x, end_y) in enumerate(((330, 300, 262, 850), (352, 262, 290, 920), (384, 236, 318, 870))):
        front += braid([(480, 196), (x, y), (306 + i * 12, 420), (end_x + 6, 640), (end_x, end_y)], 26, 22)
    return behind, front + cornrows()


def cornrows():
    """Rows of braids from the hairline to the crown."""
    svg = ""
    for x, y, end_x, end_y in ((384, 292, 452, 166), (418, 283, 488, 160), (452, 279, 524, 160), (486, 280, 560, 164),
                               (518, 288, 596, 172), (546, 306, 632, 190), (570, 338, 664, 220), (590, 380, 690, 262),
                               (608, 426, 706, 320)):
        middle = (x + end_x) / 2 - 10 + (x - 460) * 0.1, (y + end_y) / 2 - 16
        svg += brush([(x + 2, y), middle, (end_x, end_y)], [24, 33, 26], "{hair-deep}", steps=6)
        svg += braid([(x, y), middle, (end_x, end_y)], 25, 6, end=0.9)
    return svg


def pony():
    """Long strands at the temples, and one braid over the far shoulder."""
    behind = back([(640, 600), (704, 520), (722, 400), (704, 290), (640, 200), (520, 160), (410, 176), (336, 250),
                   (310, 350), (308, 500), (318, 640), (352, 760), (420, 800), (470, 700)], bottom=800)
    front = shadow([(452, 262), (506, 276), (566, 330), (608, 400), (650, 428), (700, 420), (700, 300),
                    (560, 190)], -4, 12)
    front += definitions(ROOTS, gloss(450, 170, 720, 560), gloss(400, 640, 300, 1040, "h2"))
    front += clumps([(452, 266), (506, 280), (566, 332), (608, 400), (650, 428), (688, 474), (692, 560)],
                    [(486, 154), (600, 150), (690, 206), (734, 310), (738, 420), (722, 510), (694, 586)],
                    [0, 0.2, 0.42, 0.64, 0.84, 1], seed=3, tip=4, shine=(0.12, 0.4), narrow=0.2, even_roots=True)
    front += clumps([(486, 153), (410, 156), (346, 190), (306, 252), (290, 360), (286, 490), (296, 620), (334, 740)],
                    [(452, 266), (410, 292), (366, 340), (342, 410), (334, 500), (340, 610), (368, 700)],
                    [0, 0.36, 0.68, 1], seed=5, tip=10, shine=(0.12, 0.34), even_roots=True)
    front += parting((452, 265), (486, 155))
    for points, width in (([(456, 252), (500, 300), (560, 370), (604, 470), (612, 570)], 20),
                          ([(460, 246), (520, 296), (586, 380), (622, 470)], 16),
                          ([(450, 252), (410, 290), (366, 360), (342, 450), (338, 550)], 18),
                          ([(446, 248), (396, 296), (352, 370), (330, 440)], 12)):
        front += brush(points, [width * 0.5, width, width * 0.9, width * 0.6, 0], GLOSS, steps=9)
        front += brush(moved(points, -2, -2), [0, width * 0.3, width * 0.2, 0], "{hair-light}", opacity=0.7, steps=8)
    front += braid([(352, 716), (318, 790), (300, 880), (308, 980), (330, 1060)], 66, 8, url("h2"), end=0.7)
    for x in (-16, 0, 16):
        front += brush([(336 + x * 0.4, 1070), (342 + x, 1110), (336 + x * 1.5, 1154)], [9, 16, 0], url("h2"))
    front += brush([(316, 1054), (336, 1070), (354, 1056)], [12, 17, 12], "{accent}")  # the hair tie
    return behind, front


def locs():
    """Locs to the jaw, swept to the near side."""
    behind = back([(520, 150), (380, 176), (320, 290), (320, 420), (400, 560), (640, 560), (730, 500), (744, 380),
                   (730, 270), (640, 170)], bottom=640)
    hairline = [(336, 380), (348, 328), (388, 294), (446, 284), (508, 286), (554, 310), (582, 360), (612, 426),
                (640, 490)]
    front = hairline_shadow(hairline, 0, 18)
    front += definitions(gloss(430, 150, 740, 640))
    front += shape([Corner(330, 400), (318, 310), (346, 206), (430, 146), (520, 130), (620, 136), (710, 206),
                    (740, 320), (730, 440), (690, 500), Corner(640, 496), *hairline[::-1][1:-1]], "{hair-deep}")
    for x, end_x, end_y, is_dark in ((740, 812, 560, True), (722, 780, 640, False), (706, 744, 600, True),
                                     (690, 712, 664, False), (672, 680, 590, False)):
        front += loc([(560, 160), (650, 176 + (740 - x) * 0.3), (x + 10, 320), (x + 28 + (end_x - x) * 0.3, 450),
                      (end_x, end_y)], 34, is_dark)
    front += loc([(500, 160), (410, 176), (322, 270), (310, 390), (288, 500)], 32, is_dark=True)
    front += loc([(500, 160), (410, 176), (338, 270), (326, 390), (312, 560)], 32)
    for x, y, end_x, end_y in ((384, 296, 640, 190), (420, 286, 660, 220), (456, 282, 676, 256), (492, 284, 690, 300),
                               (526, 294, 694, 344), (554, 314, 690, 392), (574, 346, 676, 440)):
        front += loc([(x, y), (x * 0.62 + end_x * 0.38, min(y, end_y) - 66 + (x - 384) * 0.18), (end_x, end_y)], 36,
                     is_dark=x // 36 % 2)
    front += loc([(400, 290), (366, 330), (346, 400), (352, 470)], 28)
    return behind, front


def loc(points, width, is_dark=False):
    svg = brush(moved(points, 3, 3), [width * 0.7, width * 1.08, width * 1.08, width * 0.9], "{hair-deep}", steps=8)
    svg += brush(points, [width * 0.6, width, width, width * 0.72], GLOSS, steps=8)
    if is_dark:
        svg += brush(points, [width * 0.6, width, width, width * 0.72], "{hair-shade}", opacity=0.5, steps=8)
    for x, y in spread(points, 10)[1:-1]:
        svg += brush([(x - width * 0.46, y - 4), (x + width * 0.4, y + 6)], [0, width * 0.15, 0], "{hair-deep}",
                     opacity=0.6, steps=4)
    svg += circle(*points[-1], width * 0.37, GLOSS)
    svg += brush(moved(points, -width * 0.2, 0), [0, width * 0.22, width * 0.16, 0], "{hair-light}", opacity=0.7,
                 steps=7)
    return svg


# --- Worn up ---------------------------------------------------------------------------------------------------------

def bun():
    """A loose knot high on the head, soft strands at the temples."""
    behind = back([(640, 560), (700, 500), (716, 400), (700, 300), (640, 210), (520, 176), (420, 190), (352, 260),
                   (336, 350), (400, 500)], bottom=600)
    front = hairline_shadow(HAIRLINE, -2, 10)
    front += definitions(gloss(440, 180, 720, 520), gloss(520, 40, 680, 200, "h2"))
    front += knot()
    front += shape([Corner(336, 376), (330, 320), (360, 238), (430, 186), (516, 166), (604, 172), (680, 222),
                    (716, 310), (716, 400), (700, 420), (676, 402), (652, 424), Corner(644, 478),
                    *HAIRLINE[::-1][1:-1]], GLOSS)
    for i, (x, y) in enumerate(spread(HAIRLINE, 22)[1:-1]):
        end = 500 + i * 6
        middle = x * 0.5 + end * 0.5 + (x - 500) * 0.28, y * 0.52 + 172 * 0.48 - 34 + abs(i - 8) * 2
        front += combed(i, [(x, y), middle, (end, 172)], 5 + i % 3 * 2, light=0.7, dark=0.4)
    front += brush([(566, 322), (604, 392), (616, 480), (600, 570), (612, 640)], [3, 10, 8, 6, 0], GLOSS, steps=9)
    front += brush([(584, 350), (622, 430), (632, 520), (622, 600)], [2, 7, 5, 0], "{hair-light}", opacity=0.8, steps=8)
    front += brush([(372, 300), (342, 370), (328, 460), (334, 560), (322, 620)], [3, 9, 8, 5, 0], GLOSS, steps=9)
    return behind, front


def knot():
    edge = [(470, 150), (452, 96), (486, 44), (556, 22), (630, 40), (668, 92), (656, 150), (600, 186), (520, 186)]
    svg = rim_light(edge, 0.85) + shape(edge, "{hair-deep}")
    for points, width in (([(486, 160), (470, 104), (506, 56), (566, 36)], 44),
                          ([(640, 160), (664, 104), (628, 50), (560, 34)], 46),
                          ([(520, 176), (500, 120), (540, 80), (600, 76)], 40),
                          ([(600, 178), (634, 130), (606, 86), (552, 84)], 38),
                          ([(560, 180), (548, 140), (570, 116), (596, 124)], 30)):
        svg += brush(points, [width * 0.5, width, width * 0.8, width * 0.2], url("h2"), steps=8)
        svg += brush(moved(points, -5, -4), [0, width * 0.2, width * 0.16, 0], "{hair-light}", opacity=0.7, steps=7)
        svg += brush(moved(points, width * 0.3, 6), [0, width * 0.12, width * 0.1, 0], "{hair-deep}", opacity=0.5,
                     steps=7)
    return svg


def manbun():
    """Combed back into a small knot."""
    edge = [(590, 190), (576, 138), (606, 94), (660, 84), (706, 114), (716, 170), (690, 220), (630, 226)]
    behind = definitions(gloss(590, 90, 710, 220, "hk")) + rim_light(edge, 0.85) + shape(edge, url("hk"))
    for points in ([(592, 188), (594, 126), (650, 98), (696, 132)],
                   [(620, 210), (622, 146), (666, 128), (686, 162)],
                   [(660, 220), (696, 186), (692, 128), (646, 104)]):
        behind += brush(points, [2, 9, 0], "{hair-deep}", opacity=0.5, steps=7)
        behind += brush(moved(points, 8, -2), [0, 8, 0], "{hair-light}", opacity=0.7, steps=7)

    hairline = [(340, 366), (354, 314), (392, 286), (446, 278), (506, 280), (550, 300), (576, 350), (610, 424),
                (638, 500)]
    front = hairline_shadow(hairline, -2, 10)
    front += definitions(gloss(440, 170, 720, 520))
    front += rim_line([(430, 186), (520, 164), (606, 166), (684, 214), (718, 310), (716, 420), (698, 520)])
    front += shape([Corner(336, 370), (328, 314), (358, 232), (428, 184), (516, 162), (606, 164), (684, 212),
                    (718, 310), (716, 420), Corner(708, 470), (706, 440), (690, 404), (664, 404), (648, 432),
                    Corner(638, 504), *hairline[::-1][1:-1]], GLOSS)
    for i, (x, y) in enumerate(spread(hairline, 24)[3:-1]):
        end_x, end_y = 664 - i * 0.5, 186 + i * 4
        middle = x * 0.5 + end_x * 0.5 - 24 + i * 2.2, (y + end_y) / 2 - 56 + i * 2.6
        front += combed(i, [(x, y), middle, (end_x, end_y)], 7 + i % 3 * 2, light=0.65, dark=0.45)
    return behind, front
