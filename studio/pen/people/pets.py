"""A dog and a cat in front of a person's shoulder. Their fur is the accent colour."""
from curves import Corner, toward
from svg import brush, circle, ellipse, shape


def dog():
    svg = shape([Corner(640, 1290), (650, 1180), (690, 1100), (770, 1080), (860, 1110), (900, 1200),
                 Corner(910, 1290)], "{accent}")
    svg += shape([(820, 1090), (870, 1130), (900, 1200), Corner(910, 1290), Corner(800, 1290), (836, 1190)],
                 "{accent-shade}", opacity=0.7)
    svg += shape([(700, 1130), (760, 1160), (820, 1130), (806, 1240), Corner(760, 1290), (716, 1240)],
                 "{accent-light}", opacity=0.9)
    svg += brush([(676, 1120), (760, 1150), (846, 1116)], 22, "#E0504E")  # the collar
    svg += circle(764, 1164, 17, "{metal}")
    svg += circle(759, 1159, 6, "{metal-light}")
    svg += dog_head()
    svg += dog_face()
    return svg


def dog_head():
    svg = shape([(660, 930), (690, 880), (760, 862), (830, 880), (862, 934), (858, 1000), (826, 1070), (760, 1104),
                 (696, 1074), (664, 1004)], "{accent}")
    svg += shape([(800, 868), (850, 910), (862, 960), (852, 1020), (820, 1076), (776, 1100), (812, 1000)],
                 "{accent-shade}", opacity=0.5)
    svg += shape([(738, 868), (760, 862), (784, 868), (780, 940), (812, 990), (826, 1046), (762, 1096), (698, 1046),
                  (710, 990), (742, 940)], "#FFF3E4")  # the white fur between the eyes and round the mouth
    svg += shape([(680, 892), (640, 862), (598, 890), (592, 960), (612, 1032), (644, 1040), (664, 980), (676, 930)],
                 "{accent-shade}")  # the ears
    svg += shape([(842, 890), (880, 862), (922, 890), (930, 960), (912, 1034), (880, 1042), (860, 980), (848, 930)],
                 "{accent-shade}")
    svg += brush([(640, 880), (612, 930), (622, 1000)], [0, 14, 0], "{accent}", opacity=0.8)
    return svg


def dog_face():
    svg = ""
    for x in (714, 808):
        svg += ellipse(x, 956, 15, 17, "{ink}")
        svg += circle(x - 5, 950, 5, "#fff")
        svg += brush([(x - 18, 926), (x, 918), (x + 18, 926)], [0, 6, 0], "{accent-shade}")
    svg += shape([(730, 1004), (761, 994), (794, 1004), (784, 1026), (762, 1036), (740, 1026)], "{ink}")  # the nose
    svg += brush([(746, 1004), (758, 1000), (770, 1004)], [0, 5, 0], "#fff", opacity=0.6)
    svg += shape([(738, 1052), (762, 1058), (788, 1052), (782, 1098), (764, 1112), (744, 1098)],
                 "#F0747E")  # the tongue
    svg += brush([(762, 1058), (763, 1096)], [3, 1], "#C4505E")
    svg += brush([(716, 1042), (740, 1058), (762, 1040), (786, 1058), (812, 1042)], [0, 6, 6, 6, 0], "{ink}", steps=12)
    return svg


def cat():
    svg = shape([Corner(626, 1290), (636, 1150), (680, 1060), (770, 1030), (864, 1060), (908, 1160),
                 Corner(920, 1290)], "{accent}")
    svg += shape([(830, 1050), (882, 1090), (908, 1160), Corner(920, 1290), Corner(810, 1290), (846, 1190)],
                 "{accent-shade}", opacity=0.7)
    svg += shape([(700, 1066), (760, 1090), (820, 1066), (808, 1200), Corner(760, 1290), (714, 1210)], "#FFF3E4",
                 opacity=0.9)
    for x, y, aside in ((660, 1150, -8), (642, 1210, -6), (866, 1150, 8), (884, 1210, 6)):  # stripes
        svg += brush([(x, y), (x + aside, y + 20), (x + aside * 1.2, y + 46)], [0, 12, 0], "{accent-shade}",
                     opacity=0.8)
    svg += cat_head()
    svg += cat_face()
    for x in (704, 818):  # the paws
        svg += shape([Corner(x - 34, 1290), (x - 36, 1226), (x, 1206), (x + 36, 1226), Corner(x + 34, 1290)], "#FFF3E4")
        for aside in (-11, 11):
            svg += brush([(x + aside, 1222), (x + aside, 1246)], [4, 2], "{accent-shade}", opacity=0.8)
    return svg


def cat_head():
    svg = ""
    for left, tip, right, inside in (((662, 950), (646, 836), (742, 894), (676, 866)),
                                     ((780, 894), (876, 836), (860, 950), (846, 866))):  # the ears
        svg += shape([Corner(*left), Corner(*tip), Corner(*right)], "{accent}")
        svg += shape([Corner(*toward(left, inside, 0.5)), Corner(*inside), Corner(*toward(right, inside, 0.5))],
                     "#E8A09A", opacity=0.8)
    svg += shape([(650, 966), (668, 912), (714, 886), (761, 892), (808, 886), (854, 912), (872, 966), (854, 1028),
                  (812, 1070), (761, 1084), (710, 1070), (668, 1028)], "{accent}")
    svg += shape([(812, 888), (854, 912), (872, 966), (854, 1028), (812, 1070), (784, 1080), (830, 1000)],
                 "{accent-shade}", opacity=0.5)
    for x in (728, 761, 794):  # stripes on the forehead, then on the cheeks
        svg += brush([(x, 896), (761 + (x - 761) * 0.8, 922), (761 + (x - 761) * 0.7, 944)], [9, 10, 0],
                     "{accent-shade}", opacity=0.9)
    for side in (-1, 1):
        for y in (986, 1012):
            svg += brush([(761 + side * 104, y), (761 + side * 80, y + 4), (761 + side * 62, y + 2)], [9, 8, 0],
                         "{accent-shade}", opacity=0.8)
    return svg


def cat_face():
    """Closed eyes, a nose, and a mouth in white fur with whiskers."""
    svg = ""
    for x in (738, 784):
        svg += ellipse(x, 1030, 30, 23, "#FFF3E4")
    svg += ellipse(761, 1050, 22, 16, "#FFF3E4")
    for x in (712, 810):
        svg += brush([(x - 24, 966), (x, 984), (x + 24, 966)], [2, 8, 2], "{ink}", steps=12)
    svg += shape([(746, 1006), (761, 1003), (776, 1006), (761, 1022)], "#D9707A")
    svg += brush([(732, 1036), (748, 1044), (761, 1026), (774, 1044), (790, 1036)], [0, 5, 5, 5, 0], "{ink}", steps=12)
    for side in (-1, 1):
        for hair in (-1, 0, 1):
            svg += brush([(761 + side * 34, 1028 + hair * 4), (761 + side * 80, 1022 + hair * 9),
                          (761 + side * 124, 1026 + hair * 18)], [3, 3, 0], "#fff", opacity=0.9)
    return svg
