"""Jackets, the coat and the dungarees, each with what is worn under it."""
from curves import Corner, moved, outline
from people.blouses import shirt
from people.body import fit, fitted
from people.cloth import collar, collar_behind, lapels, open_cloth
from people.pullovers import crew, turtle
from svg import brush, circle, clip_path, clipped, definitions, path, shape


def worn_under(garment):
    """Another garment in the second colour, with its own names of clip paths and gradients."""
    return [svg.replace("{cloth", "{cloth2").replace("{id}c", "{id}u").replace("{id}s", "{id}us") for svg in garment]


def blazer(frame):
    return blazer_over(frame, crew(frame, 18))


def suit(frame):
    return blazer_over(frame, shirt(frame))


def smart(frame):
    return blazer_over(frame, turtle(frame))


def blazer_over(frame, garment):
    _, front = worn_under(garment)
    front += open_cloth(frame, 16, [Corner(422, 800), (428, 840), (440, 960), (482, 1090), (500, 1260)],
                        [Corner(646, 792), (650, 830), (618, 960), (560, 1080), (520, 1260)])
    front += lapels(frame,
                    [Corner(424, 786), (398, 836), (352, 900), Corner(338, 934), Corner(392, 948), Corner(372, 984),
                     (430, 1080), Corner(494, 1180), (474, 1060), (452, 950), (446, 870)],
                    [Corner(642, 776), (676, 826), (724, 884), Corner(742, 918), Corner(686, 938), Corner(708, 970),
                     (640, 1070), Corner(548, 1190), (580, 1050), (612, 940), (622, 860)])
    front += brush(fitted(frame, [(338, 934), (392, 948)]), 3, "{cloth-deep}", opacity=0.7)
    front += brush(fitted(frame, [(742, 918), (686, 938)]), 3, "{cloth-deep}", opacity=0.7)
    return collar_behind(frame, 8), front


def denim(frame):
    _, front = worn_under(crew(frame, 18))
    svg = seam(frame, [(404, 900), (400, 1080), (402, 1260)])
    svg += seam(frame, [(670, 900), (660, 1080), (650, 1260)])
    svg += brush(fitted(frame, [(180, 1020), (300, 1004), (418, 1010)]), 4, "{cloth-deep}", opacity=0.7)
    svg += seam(frame, [(180, 1030), (300, 1014), (418, 1020)])
    svg += brush(fitted(frame, [(660, 1006), (760, 1000), (880, 1020)]), 4, "{cloth-deep}", opacity=0.7)
    svg += seam(frame, [(660, 1016), (760, 1010), (880, 1030)])
    for left, right in ((300, 384), (690, 770)):  # pockets
        middle = (left + right) / 2
        flap = fitted(frame, [Corner(left, 1014), Corner(right, 1014), Corner(right, 1062), Corner(middle, 1082),
                              Corner(left, 1062)])
        svg += shape(flap, "{cloth-shade}", opacity=0.8)
        svg += shape(flap, "{cloth-light}", opacity=0.25)
        svg += circle(*fit(frame, middle, 1060), 7, "{metal}")
    front += open_cloth(frame, 15, [Corner(440, 788), (424, 850), (420, 960), (416, 1090), (420, 1260)],
                        [Corner(622, 796), (654, 840), (650, 960), (636, 1090), (630, 1260)], svg)
    for height in (960, 1060, 1160):  # buttons
        x, y = fit(frame, 404, height)
        front += circle(x - 2, y, 8, "{metal}")
        front += circle(x - 4, y - 2, 3, "{metal-light}")
    return collar_behind(frame, 8), front + collar(frame, 16)


def seam(frame, points):
    return brush(fitted(frame, points), 3, "{accent}", opacity=0.75, steps=7)


def leather(frame):
    _, front = worn_under(crew(frame, 18))
    shine = ""
    for points, width in (([(214, 930), (180, 1010), (184, 1120)], 16),
                          ([(300, 900), (250, 950), (232, 1010)], 12),
                          ([(330, 1060), (310, 1130), (340, 1220)], 14),
                          ([(800, 890), (850, 950), (866, 1030)], 9)):
        shine += brush(fitted(frame, points), [0, width, 0], "{cloth-light}", opacity=0.8)
    front += open_cloth(frame, 15, [Corner(417, 796), (428, 850), (430, 960), (440, 1090), (446, 1260)],
                        [(650, 840), (640, 960), (600, 1090), (580, 1260)], shine)
    front += lapels(frame,
                    [Corner(420, 782), (392, 840), (330, 910), Corner(312, 950), (392, 1010), Corner(430, 1130),
                     (446, 1010), (448, 900)],
                    [Corner(646, 772), (684, 826), (744, 892), Corner(764, 932), (690, 1000), Corner(622, 1130),
                     (616, 1000), (620, 880)], light=0.45, shadow=0.8)
    for teeth in ([(448, 900), (446, 1010), (432, 1130), (440, 1260)],
                  [(620, 880), (616, 1000), (622, 1130), (596, 1260)]):  # of the zip
        front += brush(fitted(frame, teeth), 6, "{metal}", steps=9)
        front += brush(fitted(frame, teeth), 2, "{metal-light}", steps=9)
    front += circle(*fit(frame, 372, 934), 7, "{metal}")
    front += circle(*fit(frame, 706, 918), 7, "{metal}")
    return collar_behind(frame, 8), front


def coat(frame):
    """An open coat and a thick scarf."""
    svg = shape(fitted(frame, [(400, 860), (520, 900), (680, 850), (640, 1260), (440, 1260)]), "{cloth-deep}")
    svg += open_cloth(frame, 20, [(430, 860), (440, 1000), (470, 1130), (480, 1260)],
                      [(650, 850), (620, 1000), (560, 1130), (540, 1260)])
    svg += lapels(frame,
                  [Corner(380, 850), (330, 930), Corner(316, 990), Corner(384, 1010), (440, 1130), Corner(484, 1230),
                   (470, 1080), (450, 900)],
                  [Corner(690, 840), (748, 910), Corner(766, 970), Corner(696, 996), (620, 1120), Corner(548, 1230),
                   (580, 1070), (620, 880)], shadow=0.7, shadow_at="2 11")
    return "", svg + scarf(frame) + end_of_scarf(frame)


def scarf(frame):
    edge = outline(fitted(frame, [(392, 792), (400, 742), (450, 748), (520, 770), (600, 756), (650, 726), (684, 748),
                                  (700, 806), (672, 868), (590, 916), (500, 930), (420, 900), (386, 846)]))
    svg = path(edge, "{cloth-deep}", opacity=0.6, transform="translate(3 14)")
    svg += path(edge, "{accent}")
    svg += definitions(clip_path("sc", edge))
    folds = ""
    for points, width in (([(392, 800), (470, 846), (580, 842), (690, 776)], 20),
                          ([(400, 850), (480, 894), (590, 884), (690, 822)], 18),
                          ([(410, 760), (480, 800), (580, 796), (660, 746)], 14)):
        points = fitted(frame, points)
        folds += brush(points, [0, width, width, 0], "{accent-shade}", opacity=0.8, steps=8)
        folds += brush(moved(points, 0, -16), [0, width * 0.4, width * 0.3, 0], "{accent-light}", opacity=0.7, steps=8)
    folds += shape(fitted(frame, [(610, 720), (600, 820), (620, 930), (740, 930), (740, 720)]), "{accent-shade}",
                   opacity=0.5)
    return svg + clipped("sc", folds)


def end_of_scarf(frame):
    """It hangs down in front, with fringes."""
    edge = fitted(frame, [Corner(452, 906), Corner(560, 900), (574, 1010), Corner(570, 1130), Corner(452, 1136),
                          (446, 1010)])
    svg = shape(edge, "{cloth-deep}", opacity=0.5, transform="translate(6 6)")
    svg += shape(edge, "{accent}")
    for x in (478, 510, 542):
        svg += brush(fitted(frame, [(x, 930), (x - 3, 1030), (x, 1130)]), [0, 7, 5], "{accent-shade}", opacity=0.8)
    for i in range(9):
        svg += brush(fitted(frame, [(456 + i * 14, 1130), (455 + i * 14, 1168)]), [8, 5],
                     "{accent}" if i % 2 else "{accent-shade}")
    return svg


def dungarees(frame):
    behind, front = worn_under(crew(frame, 18))
    for strap in ([(366, 828), (372, 910), (396, 1030)], [(702, 820), (676, 910), (628, 1026)]):
        strap = fitted(frame, strap)
        front += brush(moved(strap, 5, 4), 38, "{cloth2-deep}", opacity=0.5)
        front += brush(strap, 38, "{cloth}")
        front += brush(moved(strap, -13, 0), 3, "{accent}", opacity=0.7)
        front += brush(moved(strap, 13, 0), 3, "{accent}", opacity=0.7)
    bib = fitted(frame, [Corner(372, 1010), (500, 1024), Corner(650, 1006), (668, 1120), (720, 1180), Corner(760, 1260),
                         Corner(270, 1260), (310, 1180), (352, 1120)])
    front += shape(bib, "{cloth2-deep}", opacity=0.5, transform="translate(4 -6)")
    front += shape(bib, "{cloth}")
    front += shape(fitted(frame, [(620, 1010), (600, 1100), (640, 1180), (620, 1270), (780, 1270), (660, 1120),
                                  (650, 1006)]), "{cloth-shade}", opacity=0.6)
    front += brush(fitted(frame, [(378, 1026), (500, 1038), (640, 1022)]), 3, "{accent}", opacity=0.8)
    front += shape(fitted(frame, [Corner(430, 1090), Corner(590, 1088), Corner(586, 1200), Corner(436, 1204)]),
                   "{cloth-shade}", opacity=0.7)  # the pocket
    front += brush(fitted(frame, [(434, 1104), (588, 1102)]), 3, "{accent}", opacity=0.8)
    for x, y in fitted(frame, [(398, 1040), (626, 1036)]):  # buttons
        front += circle(x, y, 13, "{metal}")
        front += circle(x - 3, y - 3, 5, "{metal-light}")
    return behind, front
