"""Faces, ears and noses. A new face is one more entry in FACES, a new nose one in NOSES."""
from curves import Corner, outline, spread
from people.head import NOSE_Y, oval, turn, turned
from svg import brush, clip_path, clipped, definitions, linear_gradient, path, radial_gradient, shape, url

# The edge of a face in the drawing: on the far side from the forehead down to the chin, which is the eighth point, then
# on the near side up to the lobe of the ear.
FACES = {
    "oval": [(352, 300), (334, 386), (339, 438), (333, 490), (340, 554), (360, 614), (396, 664), (434, 692), (476, 691),
             (526, 666), (584, 612), (630, 548)],
    "heart": [(350, 300), (332, 386), (338, 438), (331, 488), (340, 550), (364, 612), (404, 664), (438, 694),
              (468, 693), (514, 666), (574, 608), (628, 540)],
    "round": [(350, 300), (334, 386), (338, 438), (329, 494), (331, 560), (352, 624), (394, 668), (436, 688),
              (486, 687), (540, 664), (600, 612), (638, 552)],
    "long": [(354, 300), (338, 386), (343, 438), (337, 492), (344, 560), (362, 628), (396, 682), (434, 710), (478, 709),
             (526, 684), (582, 622), (628, 552)],
    "diamond": [(356, 300), (336, 386), (338, 438), (327, 484), (338, 548), (366, 612), (404, 666), (438, 698),
                (470, 697), (516, 668), (574, 606), (632, 534)],
    "strong": [(350, 300), (330, 388), (338, 440), (331, 492), (337, 562), (350, 630), (382, 686), (422, 712),
               (492, 711), (546, 690), (610, 628), (640, 552)],
    "lean": [(354, 300), (333, 388), (342, 440), (332, 490), (344, 560), (362, 632), (394, 690), (430, 718), (482, 717),
             (530, 694), (594, 628), (636, 546)],
    "broad": [(348, 300), (329, 388), (336, 440), (327, 496), (329, 566), (342, 634), (376, 684), (420, 706),
              (498, 705), (558, 684), (616, 632), (642, 556)],
    "youth": [(352, 300), (332, 388), (339, 440), (332, 492), (339, 558), (356, 622), (392, 678), (430, 704),
              (484, 703), (534, 680), (596, 620), (636, 550)],
}
MEN = "strong", "lean", "broad", "youth"  # less blush, and more shade on the jaw
SKULL = [(662, 470), (690, 400), (690, 316), (654, 238), (582, 198), (500, 188), (420, 210), (372, 252)]
# "below" is how far the nose is longer than usual; "tip", how far its tip stands out of the face.
NOSES = {
    "straight": {"width": 27, "below": 0, "tip": 40, "bridge": 13, "bump": 0},
    "button": {"width": 25, "below": -9, "tip": 36, "bridge": 11, "bump": 0},
    "soft": {"width": 31, "below": -2, "tip": 36, "bridge": 14, "bump": 0},
    "broad": {"width": 37, "below": 0, "tip": 33, "bridge": 17, "bump": 0},
    "long": {"width": 29, "below": 10, "tip": 46, "bridge": 14, "bump": 0},
    "proud": {"width": 30, "below": 6, "tip": 50, "bridge": 17, "bump": 7},
    "strong": {"width": 34, "below": 8, "tip": 44, "bridge": 18, "bump": 0},
}


def face(name):
    edge = FACES[name]
    head = outline(edge + SKULL)
    chin = edge[7][1]
    is_man = name in MEN
    shade = linear_gradient("fs", 0, 250, 0, chin + 8, [(0, "{skin-shade}", 0.35), (0.35, "{skin-shade}", 0.62),
                                                        (0.75, "{skin-shade}", 0.62), (1, "{skin-shade}", 0.15)])
    light = linear_gradient("fg", 330, 300, 560, 560, [(0, "{skin-light}", 0.85), (0.5, "{skin-light}", 0)])
    blush = radial_gradient("fb", 0, 0, 1, [(0, "{blush}", 0.27), (0.45, "{blush}", 0.17), (1, "{blush}", 0)])
    svg = definitions(clip_path("face", head), shade, light, blush)
    svg += path(head, "{skin}")

    inside = path(head, url("fg"))
    inside += oval(560, 526, 96, 54, -24, url("fb"), 0.45 if is_man else 1)
    inside += oval(358, 530, 62, 50, 16, url("fb"), 0.45 if is_man else 1)
    if is_man:
        inside += shape([(650, 250), (616, 330), (600, 400), (612, 452), (590, 506), (556, 560), (548, 610), (528, 660),
                         (492, chin + 8), (560, 760), (720, 640), (740, 400), (700, 250)], url("fs"))
        inside += brush([(352, 574), (368, 600), (374, 640)], [0, 9, 0], "{skin-shade}", opacity=0.2)
    else:
        inside += shape([(650, 250), (620, 340), (612, 410), (618, 456), (602, 520), (570, 580), (546, 628), (514, 668),
                         (480, chin + 10), (560, 740), (720, 640), (740, 400), (700, 250)], url("fs"))
    inside += brush(spread(edge[:10], 60)[6:44], [0, 9, 12, 10, 10, 8, 0], "{rim}", opacity=0.5, steps=18)
    return svg + clipped("face", inside)


def ear():
    svg = shape([(640, 440), (658, 412), (684, 404), (701, 428), (696, 474), (680, 520), (662, 550), (640, 556)],
                "{skin}")
    svg += shape([(660, 436), (678, 424), (691, 440), (685, 474), (671, 504), (660, 518), (665, 490), (673, 464),
                  (664, 450)], "{skin-shade}", opacity=0.8)
    svg += brush([(656, 428), (676, 413), (697, 428), (694, 470), (678, 512)], [0, 3, 4, 3, 0], "{skin-light}",
                 opacity=0.6)
    return svg


def nose(name):
    width, below, tip, bridge, bump = (NOSES[name][part] for part in ("width", "below", "tip", "bridge", "bump"))
    y = NOSE_Y + below
    svg = definitions(linear_gradient("ns", 0, 410, 0, y,
                                      [(0, "{skin-shade}", 0), (0.45, "{skin-shade}", 0.5), (1, "{skin-shade}", 1)]))
    svg += shape([Corner(*turn(bridge - 4, 412, 12)),
                  *turned([(bridge, 452, 12 + bump), (bridge + 1, 494, 24), (bridge + 6, y - 26, 30),
                           (width + 3, y - 14, 8), (width + 1, y, 6), (12, y + 6, 26), (-2, y + 3, tip - 4),
                           (9, y - 8, tip), (8, y - 38, tip - 6), (bridge - 9 - bump * 0.4, 470, 24),
                           (bridge - 8, 435, 16)])], url("ns"))  # the near side, in the shade
    svg += brush(turned([(width + 2, y - 16, 8), (width + 5, y - 4, 4), (width - 3, y + 5, 8)]), [0, 3.2, 0],
                 "{skin-deep}", opacity=0.7)
    svg += brush(turned([(width - 4, y + 4, 10), (width * 0.5, y + 2, 24), (5, y + 7, tip - 8)]), [0, 5, 0],
                 "{skin-deep}")  # the nostrils
    svg += brush(turned([(-width + 3, y - 3, 10), (-width + 6, y + 5, 16), (-width * 0.45, y + 4, 26),
                         (-5, y + 7, tip - 8)]), [0, 2.2, 4, 0], "{skin-deep}", opacity=0.7)
    svg += brush(turned([(-2, 440, 16), (-3 - bump * 0.4, 476, 30), (-4, y - 34, tip), (-6, y - 14, tip + 4)]),
                 [0, 6, 5, 9, 0], "{skin-light}", opacity=0.6, steps=8)
    svg += brush(turned([(-bridge - 3, 404, 6), (-bridge + 1, 436, 8), (-bridge - 1, 462, 10)]), [0, 8, 0],
                 "{skin-shade}", opacity=0.45)
    return svg
