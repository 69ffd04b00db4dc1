"""What people hold or wear over their clothes. A new one is a function, and its name in PROPS at the end."""
import math
import random

from curves import Corner, moved
from people.hands import finger, sleeve, stroke, two_palms
from people.pets import cat, dog
from svg import brush, circle, dab, element, ellipse, group, path, rect, rotated, shape


# --- In their hands --------------------------------------------------------------------------------------------------

def mug():
    """Both hands round a warm cup."""
    svg = two_palms()
    svg += brush([(480, 1000), (506, 950), (470, 900), (500, 850)], [0, 20, 20, 0], "#FFFFFF", opacity=0.45, steps=9)
    svg += brush([(536, 1004), (560, 960), (530, 918), (552, 880)], [0, 15, 15, 0], "#FFFFFF", opacity=0.35, steps=9)
    svg += path("M418 1016h180l-12 178q-2 22-24 22h-108q-22 0-24-22z", "{accent}")
    svg += path("M540 1016h58l-12 178q-2 22-24 22h-40q22-80 18-200z", "{accent-shade}", opacity=0.7)
    svg += path("M432 1030h22l6 150h-16z", "{accent-light}", opacity=0.7)
    svg += ellipse(508, 1016, 90, 17, "{accent-light}")
    svg += ellipse(508, 1018, 78, 12, "#5A3328")
    for i in range(4):
        svg += finger((384, 1088 + i * 29), (474 - abs(i - 1) * 5, 1082 + i * 28), 28, bend=-1)
        svg += finger((634, 1084 + i * 29), (546 + abs(i - 1) * 5, 1078 + i * 28), 28, bend=1)
    svg += finger((404, 1072), (440, 1034), 26)
    svg += finger((612, 1068), (578, 1030), 26)
    return svg


def honey():
    """A big jar in both hands, with two spoons in it."""
    svg = two_palms(apart=6)
    for x1, x2, y2 in ((470, 420, 846), (546, 606, 866)):
        svg += brush([(x1, 1040), (x2, y2)], [13, 11], "#B9B4BC")
        svg += ellipse(x2, y2, 17, 27, "#D8D3DA")
        svg += ellipse(x2 - 4, y2 - 4, 7, 15, "#FFFFFF", opacity=".7")
    svg += path("M414 950h188q6 0 6 10v16q18 12 18 40v172q0 34-34 34H424q-34 0-34-34v-172q0-28 18-40v-16q0-10 6-10z",
                "#F6D9A0")  # the glass, then the honey
    svg += path("M396 1012q112-16 224 0v172q0 30-30 30H426q-30 0-30-30z", "#E39A2E")
    svg += path("M560 1004q36 2 60 8v172q0 30-30 30h-60q34-90 30-210z", "#B86A1E", opacity=0.6)
    svg += path("M410 1024h20l4 150h-18z", "#FFE7B0", opacity=0.8)
    svg += ellipse(508, 1010, 110, 11, "#F3BC5A")
    svg += path("M412 944h192v16H412z", "#FFF3DC", opacity=0.9)
    svg += rect(452, 1050, 112, 78, "#FFF6E8", radius=8)  # the label
    svg += path("M508 1068l22 12v24l-22 12l-22-12v-24z", "#E39A2E")
    for i in range(4):
        svg += finger((378, 1088 + i * 29), (460 - abs(i - 1) * 5, 1092 + i * 28), 28, bend=-1)
        svg += finger((640, 1084 + i * 29), (558 + abs(i - 1) * 5, 1088 + i * 28), 28, bend=1)
    return svg


def book():
    """An open book, seen from outside, with the fingers on its covers."""
    svg = shape([Corner(268, 1030), Corner(500, 1062), Corner(500, 1250), Corner(250, 1240)], "{ink}", opacity=0.25,
                transform="translate(6 -10)")
    svg += shape([Corner(276, 1016), (390, 1014), Corner(506, 1050), Corner(506, 1064), (380, 1034),
                  Corner(272, 1036)], "#FFF6E8")  # the upper edges of the pages
    svg += shape([Corner(736, 1016), (622, 1014), Corner(506, 1050), Corner(506, 1064), (632, 1034),
                  Corner(740, 1036)], "#F0E0CC")
    back = [Corner(262, 1030), (384, 1032), Corner(498, 1062), Corner(498, 1290), Corner(240, 1290)]
    front = [Corner(750, 1030), (628, 1032), Corner(514, 1062), Corner(514, 1290), Corner(772, 1290)]
    svg += shape(back, "{accent}")
    svg += shape(front, "{accent}")
    svg += shape(front, "{accent-shade}", opacity=0.45)
    svg += path("M496 1060h20v230h-20z", "{accent-shade}")
    svg += path("M300 1070q80-8 160 18v10q-80-26-160-18z", "{accent-light}", opacity=0.8)
    svg += path("M314 1100q60-6 130 14v8q-70-20-130-14z", "{accent-light}", opacity=0.6)
    svg += circle(640, 1140, 46, "{accent-light}", opacity=".8")  # a picture on the cover
    svg += path("M596 1154q22-26 44 0t44 0v18q-20 16-44 16t-44-16z", "{accent-shade}")
    for i, (x, y) in enumerate(((296, 1176), (334, 1150), (374, 1152), (412, 1182))):
        svg += finger((x + 26 - i * 14, 1300), (x, y), 30, bend=0.6 - i * 0.4)
    for i, (x, y) in enumerate(((716, 1176), (678, 1150), (638, 1154), (600, 1186))):
        svg += finger((x - 26 + i * 14, 1300), (x, y), 30, bend=-0.6 + i * 0.4)
    return svg


def bouquet():
    """Flowers in paper, held in one hand."""
    svg = green_of_bouquet()
    red = "{accent}", "{accent-light}", "#F6B73C"
    white = "#FFF6EC", "#FFFFFF", "#F6B73C"
    yellow = "#F6B73C", "#FFD98A", "#A8603F"
    for x, y, radius, colours in ((520, 980, 40, white), (600, 920, 46, red), (700, 910, 42, yellow),
                                  (780, 970, 44, red), (560, 1040, 46, yellow), (650, 1000, 56, red),
                                  (740, 1040, 50, white), (820, 1050, 36, yellow), (480, 1060, 34, red),
                                  (610, 1070, 38, white), (690, 1080, 42, red)):
        svg += flower(x, y, radius, *colours)
    svg += shape([Corner(452, 1064), (540, 1096), (640, 1090), (740, 1100), Corner(846, 1068), (760, 1180),
                  Corner(706, 1300), Corner(590, 1300), (540, 1180)], "#F3E2CC")  # the paper
    svg += shape([Corner(846, 1068), (760, 1180), Corner(706, 1300), Corner(640, 1300), (664, 1180), (740, 1100)],
                 "#D9BFA4", opacity=0.8)
    svg += brush([(452, 1064), (560, 1180), (610, 1300)], [0, 10, 4], "#FFFFFF", opacity=0.8)
    svg += brush([(560, 1210), (640, 1226), (736, 1206)], [20, 22, 20], "{accent}")  # the ribbon
    svg += sleeve([(850, 1330), (824, 1290), (776, 1256)], [140, 130, 106])
    for i in range(4):
        svg += finger((744, 1190 + i * 27), (640 - i * 3, 1196 + i * 27), 28, bend=1)
    return svg


def green_of_bouquet():
    dice = random.Random(5)
    svg = ""
    for i in range(22):
        angle = -math.pi / 2 + dice.uniform(-1.05, 1.05)
        length = dice.uniform(180, 300)
        x, y = 640 + length * math.cos(angle), 1180 + length * math.sin(angle)
        svg += dab((640, 1180), ((640 + x) / 2 + dice.uniform(-14, 14), (1180 + y) / 2), (x, y), 30,
                   ("#4E8A64", "#6FA876", "#3A6E5A")[i % 3])
    return svg


def flower(x, y, radius, petals, disc, middle):
    svg = ""
    for i in range(6):
        angle = i * 1.047
        svg += circle(x + radius * 0.62 * math.cos(angle), y + radius * 0.62 * math.sin(angle), radius * 0.52, petals)
    svg += circle(x, y, radius * 0.62, disc)
    svg += circle(x, y, radius * 0.28, middle)
    return svg


def guitar():
    """Being played, with the neck towards the near side."""
    svg = brush([(380, 808), (424, 930), (530, 1080), (640, 1230)], [30, 34, 34], "{frame}", steps=9)  # the strap
    svg += sleeve([(1010, 1320), (968, 1180), (880, 1010)], [150, 130, 100])
    lying = guitar_body()
    lying += shape([(676, 1150), (690, 1104), (790, 1104), (806, 1150), (780, 1190), (710, 1190)], "{skin-shade}")
    lying += guitar_neck()
    for i in range(4):
        lying += finger((694 + i * 30, 1156), (700 + i * 27, 1108 + i % 2 * 8), 26)
    svg += group("translate(30 30) rotate(-24 500 1120) scale(1.2) translate(-84 -190)", lying)
    return svg


def guitar_body():
    edge = [(140, 1120), (160, 1030), (240, 1010), (320, 1040), (390, 1050), (450, 1030), (500, 1060), (506, 1120),
            (500, 1186), (450, 1216), (390, 1196), (320, 1210), (240, 1240), (160, 1214)]
    svg = shape(edge, "{ink}", opacity=0.3, transform="translate(4 12)")
    svg += shape(edge, "{accent-shade}")
    svg += shape(moved(edge, 0, -8), "{accent}")
    svg += brush([(176, 1050), (240, 1024), (320, 1052)], [0, 14, 0], "{accent-light}", opacity=0.9)
    svg += circle(396, 1114, 45, "{accent-shade}")
    svg += circle(396, 1114, 37, "#3A1E1E")
    svg += rect(222, 1080, 24, 70, "#4A2A26", radius=6)
    return svg


def guitar_neck():
    """The neck with its frets, the head with its pegs, and the strings."""
    svg = rect(430, 1094, 440, 42, "#5A342A")
    svg += rect(430, 1094, 440, 10, "#8A5A44")
    for i in range(10):
        svg += rect(round(500 + i * 40 - i * i * 0.9), 1094, 4, 42, "#D8C8B0")
    svg += shape([Corner(866, 1088), Corner(950, 1076), (970, 1100), Corner(964, 1150), Corner(866, 1142)],
                 "{accent-shade}")
    for i in range(3):
        svg += circle(888 + i * 28, 1070, 9, "#E8DCC8")
        svg += circle(888 + i * 28, 1160, 9, "#E8DCC8")
    for i in range(6):
        svg += rect(240, 1101 + i * 6, 640, 1.6, "#FFF3DC", opacity=".85")
    return svg


def hold():
    """One hand that keeps a dress where it is."""
    svg = brush([(806, 1330), (740, 1220), (640, 1136)], [132, 104, 84], "{skin}", steps=7)
    svg += brush([(842, 1330), (770, 1214), (664, 1160)], [50, 40, 26], "{skin-shade}", opacity=0.7, steps=7)
    svg += shape([(664, 1096), (620, 1074), (556, 1076), (520, 1110), (536, 1164), (600, 1186), (668, 1180)], "{skin}")
    for i in range(4):
        svg += finger((580, 1090 + i * 27), (452 + abs(i - 1) * 9, 1072 + i * 31), 29, bend=-0.5)
    svg += finger((610, 1084), (536, 1036), 28, bend=0.6)
    return svg


# --- Over their clothes ----------------------------------------------------------------------------------------------

def camera():
    svg = brush([(420, 812), (440, 940), (440, 1060)], [16, 16, 14], "{frame}")  # the strap
    svg += brush([(652, 802), (630, 930), (588, 1056)], [16, 16, 14], "{frame}")
    svg += rect(404, 1050, 216, 140, "{ink}", radius=20, opacity=".3")
    svg += rect(398, 1038, 216, 140, "{frame}", radius=20)
    svg += rect(398, 1038, 216, 42, "#D8D2CC", radius=18)
    svg += rect(398, 1066, 216, 14, "#A8A0A4")
    svg += rect(452, 1016, 90, 34, "#D8D2CC", radius=10)
    svg += rect(560, 1026, 34, 16, "{accent}", radius=6)
    for radius, colour in ((58, "#2A2230"), (50, "#A8A0A4"), (43, "#1E1828"), (30, "#3E4A78")):
        svg += circle(502, 1116, radius, colour)
    svg += circle(492, 1104, 10, "#BFD8F0", opacity=".8")
    svg += circle(586, 1062, 7, "#FFD98A")
    return svg


def headphones():
    """Resting on the shoulders."""
    svg = brush([(404, 880), (386, 820), (408, 770), (436, 748)], [16, 20, 20, 14], "{frame}", steps=9)
    svg += brush([(668, 868), (690, 806), (668, 756), (632, 734)], [16, 20, 20, 14], "{frame}", steps=9)
    for x, y, degrees in ((418, 892, 24), (648, 884, -22)):
        cup = rect(x - 34, y - 52, 72, 112, "{ink}", radius=34, opacity=".3")
        cup += rect(x - 38, y - 56, 72, 112, "{frame}", radius=34)
        cup += rect(x - 28, y - 46, 50, 90, "{accent}", radius=24)
        cup += rect(x - 20, y - 38, 12, 62, "{accent-light}", radius=6, opacity=".8")
        svg += rotated(degrees, x, y, cup)
    return svg


def apron():
    svg = brush([(414, 820), (392, 900), (378, 1000)], 18, "{accent-shade}")
    svg += brush([(662, 810), (668, 900), (650, 996)], 18, "{accent-shade}")
    edge = [Corner(360, 990), (500, 1004), Corner(668, 986), (700, 1110), (800, 1170), Corner(830, 1290),
            Corner(210, 1290), (236, 1176), (330, 1116)]
    svg += shape(edge, "{ink}", opacity=0.25, transform="translate(4 -7)")
    svg += shape(edge, "{accent}")
    svg += shape([(610, 994), (590, 1100), (640, 1190), Corner(620, 1290), Corner(830, 1290), (800, 1170),
                  (700, 1110), Corner(668, 986)], "{accent-shade}", opacity=0.6)
    svg += brush([(364, 1008), (500, 1022), (664, 1004)], 4, "{accent-light}", opacity=0.8)
    svg += brush([(430, 1120), (506, 1134), (590, 1118)], 5, "{accent-shade}")  # the pocket
    svg += shape([Corner(426, 1124), (508, 1138), Corner(594, 1122), (590, 1230), (510, 1250), (430, 1232)],
                 "{accent-shade}", opacity=0.45)
    for x, y, radius in ((340, 1180, 12), (380, 1080, 8), (640, 1060, 9), (300, 1240, 15)):  # flour
        svg += circle(x, y, radius, "#FFFFFF", opacity=".5")
    return svg


def backpack():
    """Its two straps, and the belt that joins them."""
    svg = ""
    for strap in ([(330, 846), (322, 930), (300, 1060), (270, 1180)],
                  [(744, 838), (744, 930), (756, 1060), (780, 1180)]):
        svg += brush(moved(strap, 5, 4), [52, 54, 44, 30], "{ink}", opacity=0.25, steps=9)
        svg += brush(strap, [52, 54, 44, 30], "{accent}", steps=9)
        svg += brush(moved(strap, -16, 0), [7, 7, 6, 4], "{accent-light}", opacity=0.7, steps=9)
    for x, y in ((312, 990), (750, 986)):
        svg += rect(x - 34, y - 15, 68, 30, "{frame}", radius=8)
        svg += rect(x - 22, y - 6, 44, 12, "{accent-light}", radius=5)
    svg += brush([(320, 1010), (520, 1026), (750, 1006)], 12, "{frame}")
    svg += rect(494, 1010, 54, 32, "{frame}", radius=8)
    return svg


def braces():
    """Two braces over whatever is worn, with clips."""
    svg = ""
    for brace in ([(322, 836), (330, 930), (356, 1060), (384, 1260)],
                  [(742, 832), (722, 930), (690, 1060), (664, 1260)]):
        svg += brush(moved(brace, 6, 5), 36, "{ink}", opacity=0.22, steps=9)
        svg += brush(brace, 36, "{accent}", steps=9)
        svg += brush(moved(brace, -12, 0), 5, "{accent-light}", opacity=0.7, steps=9)
        svg += brush(moved(brace, 13, 0), 6, "{accent-shade}", opacity=0.8, steps=9)
    for x, y, degrees in ((348, 1030, -12), (698, 1030, 13)):
        svg += group(f"translate({x} {y}) rotate({degrees})",
                     rect(-24, -13, 48, 26, "{metal}", radius=5) + rect(-18, -9, 36, 6, "{metal-light}", radius=3))
    return svg


def turnout():
    """The flap, clasps and bright bands that make a dark high-necked garment a firefighter's coat."""
    svg = brush([(520, 884), (512, 1000), (500, 1130), (494, 1270)], 74, "{ink}", opacity=0.22, steps=9)
    svg += brush([(510, 880), (502, 1000), (490, 1130), (484, 1270)], 70, "{cloth}", steps=9)
    svg += brush([(480, 884), (472, 1000), (460, 1130), (454, 1270)], 5, "{cloth-light}", opacity=0.8, steps=9)
    for band in ([(200, 1072), (340, 1098), (500, 1106), (690, 1094), (852, 1064)],
                 [(58, 1096), (120, 1110), (186, 1100)], [(868, 1092), (924, 1098), (978, 1080)]):
        svg += brush(band, 58, "{accent}", steps=9)
        svg += brush(band, 26, "#E9EDF0", steps=9)
        svg += brush(moved(band, 0, -6), 7, "#FFFFFF", opacity=0.8, steps=9)
    clasp = rect(-42, -12, 84, 24, "{metal}", radius=7)
    clasp += rect(-34, -8, 66, 6, "{metal-light}", radius=3)
    clasp += rect(-7, -12, 8, 24, "{ink}", opacity=".35")
    for x, y in ((506, 930), (499, 1018), (486, 1190)):
        svg += group(f"translate({x} {y}) rotate(4)", clasp)
    return svg


def lifejacket():
    svg = half_of_lifejacket([Corner(430, 800), (352, 838), (300, 930), (286, 1080), Corner(292, 1300),
                              Corner(490, 1300), (494, 1090), (478, 950), (452, 866)])
    svg += brush([(392, 850), (332, 960), (326, 1240)], [0, 24, 10], "{accent-light}", opacity=0.75)
    svg += half_of_lifejacket([Corner(644, 792), (718, 830), (768, 920), (784, 1080), Corner(776, 1300),
                               Corner(532, 1300), (530, 1090), (552, 956), (598, 866)])
    svg += shape([(690, 810), (676, 960), (712, 1100), (690, 1300), (800, 1300), (800, 900)], "{accent-shade}",
                 opacity=0.6)
    for x, width in ((288, 206), (530, 252)):  # the bright bands
        svg += brush([(x + 4, 1010), (x + width * 0.5, 1020), (x + width - 8, 1008)], 40, "#F4F0E6")
        svg += brush([(x + 4, 1020), (x + width * 0.5, 1030), (x + width - 8, 1018)], 9, "#B9B4BC", opacity=0.7)
    svg += brush([(284, 1176), (520, 1192), (782, 1172)], 34, "{ink}", opacity=0.85)  # the belt
    svg += rect(468, 1160, 88, 58, "{ink}", radius=10)
    svg += rect(482, 1174, 60, 30, "#8C8796", radius=7)
    svg += brush([(598, 900), (634, 960), (628, 1060)], 5, "#F4F0E6")  # the whistle on its string
    svg += rect(606, 1052, 46, 26, "#FFF6E8", radius=9)
    svg += circle(648, 1066, 14, "#FFF6E8")
    svg += circle(648, 1066, 5, "{ink}")
    return svg


def half_of_lifejacket(edge):
    return shape(edge, "{ink}", opacity=0.3, transform="translate(5 8)") + shape(edge, "{accent}")


def armplaster():
    return rotated(74, 846, 1016,
                   rect(806, 1000, 86, 34, "{skin-deep}", radius=16, opacity=".4")
                   + rect(804, 996, 86, 34, "#F0C6A0", radius=16)
                   + rect(832, 998, 30, 30, "#FFE6CC", radius=4))


# --- In front of them or beside them ---------------------------------------------------------------------------------

def radio():
    """An old wireless on the table, half taken apart."""
    svg = rect(-100, 1206, 1200, 100, "#A8683F")  # the table
    svg += rect(-100, 1206, 1200, 12, "#E5AE80")
    svg += stroke([(690, 1000), (800, 760)], 7, "#D8D2CC")  # the aerial
    svg += circle(800, 760, 10, "#FFF6E8")
    svg += rect(300, 990, 430, 222, "#6A3A2E", radius=34)
    svg += rect(300, 990, 430, 196, "#C9763F", radius=34)
    svg += rect(300, 990, 430, 40, "#F0B07A", radius=20, opacity=".6")
    svg += rect(330, 1036, 190, 130, "#F3DDBA", radius=16)  # the loudspeaker
    for i in range(11):
        svg += rect(344 + i * 16, 1048, 7, 106, "#B5805A", radius=3)
    svg += rect(544, 1036, 158, 62, "#FFE9B0", radius=12)  # the scale
    svg += rect(610, 1042, 5, 50, "#E0402F")
    for i in range(11):
        svg += rect(556 + i * 13, 1052, 3, 18 if i % 3 else 28, "#8A5A3E")
    for x in (580, 664):  # the knobs
        svg += circle(x, 1138, 28, "#5A3028")
        svg += circle(x, 1136, 25, "#F6E6CC")
        svg += rect(x - 2, 1111, 5, 16, "#8A5A3E")
    svg += stroke([(820, 1206), (880, 1160), (940, 1190)], 8, "#E0402F")  # two wires, a part and a screw
    svg += stroke([(180, 1200), (240, 1150), (300, 1120)], 7, "#2F8F84")
    svg += rect(120, 1176, 76, 36, "#E0A33C", radius=8)
    svg += circle(230, 1198, 14, "#D8D2CC")
    svg += circle(230, 1198, 6, "#7A6A70")
    return svg


def slips():
    """Slips of paper stuck to the wall beside the head, each with a few lines of writing."""
    svg = ""
    for x, y, width, height, degrees, colour, lines in ((800, 250, 150, 104, 5, "#FFF6DC", (92, 60)),
                                                        (846, 392, 128, 92, -7, "#FFE9A8", (74,)),
                                                        (790, 520, 160, 106, 3, "#FFFDF4", (104, 80, 46)),
                                                        (60, 236, 138, 98, -5, "#FFE9A8", (82, 54)),
                                                        (34, 380, 150, 100, 6, "#FFFDF4", (96,))):
        slip = rect(5, 8, width, height, "{ink}", opacity=".16")
        slip += element("rect", width=width, height=height, fill=colour)
        slip += rect(width / 2 - 24, -12, 48, 24, "#E8D3B0", opacity=".85")
        for i, length in enumerate(lines):
            middle = 40 + i * 24 if len(lines) > 1 else height / 2 + 8
            slip += brush([(20 + j * length / 6, middle + (-5 if j % 2 else 5)) for j in range(7)], [2, 5, 5, 2],
                          "#5A4652", opacity=0.9)
        svg += group(f"translate({x} {y}) rotate({degrees})", slip)
    return svg


PROPS = [braces, turnout, slips, mug, book, bouquet, camera, headphones, radio, dog, cat, guitar, apron, backpack, hold,
         lifejacket, armplaster, honey]
