"""A room full of other people's ancestors, in gold frames."""
import math

from curves import Corner, number
from lights import HEIGHT, WIDTH, glow
from plants import leaf
from svg import brush, circle, cropped, ellipse, group, line, new_id, path, polygon, rect, shape

LIGHT = {"gain": [1.02, 0.93, 0.9], "lift": 0, "rim": "#FFE0A8", "veil": "#6E3444", "from": "middle",
         "paint": {}}
GOLD = "#F0C05A"
WHITE = "#FFF6E8"
SHADE = "#6A3040"  # on skin
SKINS = ["#F0C4A0", "#E0A880", "#F6D8BC", "#C98A64"]
CLOTHES = ["#3F7A68", "#7E8896", "#2A3A5E", "#8A3A5A", "#C9A060", "#4A3A5E"]
BACKGROUNDS = ["#4A3A34", "#3A4A48", "#5A3E44"]
# The rows of portraits: their height, their size, and for each portrait its place, who it is, and the hair.
ROWS = [
    (330, 0.66, [(110, "old", "#D9D0CC"), (322, "long", "#6A3A2E"), (536, "admiral", "#C9C4C8"),
                 (752, "veil", "#3A2438"), (966, "short", "#8A4A2E")]),
    (650, 0.84, [(120, "admiral", "#5A3A34"), (398, "bun", "#E8C070"), (680, "long", "#A8503A"),
                 (960, "old", "#F0ECE8")]),
    (1022, 0.98, [(130, "long", "#E8C070"), (950, "admiral", "#8A8088")]),
    (1010, 0.8, [(404, "short", "#2A1B2E"), (676, "bun", "#C9C4C8")]),
    (1356, 0.8, [(112, "short", "#C98A4A"), (386, "veil", "#6A3A2E"), (694, "old", "#A89890"),
                 (968, "bun", "#3A2438")]),
]


def portraits():
    svg = wall()
    i = 0
    for y, size, row in ROWS:
        for x, kind, hair in row:
            svg += portrait(x, y, size, kind, hair, SKINS[i % 4], CLOTHES[i % 6], BACKGROUNDS[i % 3])
            i += 1
    for x in (220, 540, 860):  # lamps
        svg += glow(x, 240, 430, "#FFE0A0", opacity=0.34)
        svg += rect(x - 70, 120, 140, 16, "#E8B45A", radius=8)
        svg += rect(x - 62, 134, 124, 7, "#FFF6D8", radius=3)
    svg += floor()
    svg += cheese()
    return svg, LIGHT


def wall():
    svg = rect(0, 0, WIDTH, 1560, [(0, "#3E1E38"), (0.5, "#6E2E46"), (1, "#8A4250")])
    for row in range(13):
        for column in range(11):
            x, y = column * 108 + row % 2 * 54, 60 + row * 116
            svg += leaf(x, y, 44, -math.pi / 2, 15, "#A85A60", opacity=0.3)
            svg += leaf(x - 4, y - 4, 30, -2.3, 11, "#A85A60", opacity=0.24)
            svg += leaf(x + 4, y - 4, 30, -0.84, 11, "#A85A60", opacity=0.24)
    svg += rect(0, 172, WIDTH, 12, "#C98F4A")
    svg += rect(0, 172, WIDTH, 4, "#FFDB94", opacity=0.8)
    return svg


def floor():
    svg = rect(0, 1540, WIDTH, 26, "#5A2A34")
    svg += rect(0, 1540, WIDTH, 6, "#E8A878", opacity=0.8)
    svg += rect(0, 1566, WIDTH, HEIGHT - 1566, [(0, "#B5745A"), (0.4, "#7E4A4C"), (1, "#3A2034")])
    for i in range(13):
        svg += line([(i * 90, 1566), (540 + (i * 90 - 540) * 2.1, HEIGHT)], 3, "#4A2630", opacity=0.4)
    svg += glow(540, 1700, 560, "#FFD8A0", opacity=0.4, flat=0.2)
    return svg


def cheese():
    """Cheese on sticks, on a small round table."""
    svg = rect(820, 1800, 12, 400, "#2A1220")
    svg += ellipse(826, 1800, 200, 34, WHITE)
    svg += ellipse(826, 1812, 200, 34, "#D9C0B4", opacity=".6")
    for x, y, colour in ((700, 1790, "#F6C93C"), (762, 1804, "#FFE08A"), (826, 1792, "#F6C93C"), (890, 1806, "#F0B04A"),
                         (946, 1790, "#FFE08A")):
        svg += line([(x, y), (x, y - 50)], 4, "#C98F5A")
        svg += rect(x - 15, y - 24, 30, 26, colour, radius=4)
        svg += circle(x, y - 52, 7, "#E0563F")
    return svg


# --- A portrait, which is drawn round 0, 0 ---------------------------------------------------------------------------

def portrait(x, y, size, kind, hair, skin, clothes, background):
    name = new_id()
    svg = frame()
    svg += cropped(-120, -160, 240, 320, ancestor(kind, hair, skin, clothes, background), name=name)
    svg += brush([(-104, -150), (-60, -60), (-96, 60)], [0, 16, 0], "#fff", opacity=0.12)
    return group(f"translate({number(x)} {number(y)}) scale({size})", svg)


def frame():
    svg = rect(-138, -176, 292, 374, "#2A1220", radius=8, opacity=0.35)
    svg += rect(-150, -190, 300, 380, "#C98F3A", radius=10)
    svg += rect(-150, -190, 300, 14, "#FFE3A0", radius=7)
    svg += rect(-150, -190, 14, 380, "#E8B45A", radius=7)
    svg += rect(-128, -168, 256, 336, "#7A4A24", radius=4)
    return svg


def ancestor(kind, hair, skin, clothes, background):
    svg = rect(-120, -160, 240, 320, background)
    svg += glow(-50, -60, 170, "#FFE3B8", opacity=0.28)
    is_lady = kind in ("long", "bun", "veil")
    if is_lady:
        svg += shape([(-78, 40), (-84, -60), (-50, -122), (4, -134), (58, -118), (86, -54), (78, 44), (40, 70),
                      (-40, 70)], hair)
    if kind == "bun":
        svg += circle(6, -136, 32, hair)
        svg += brush([(-16, -140), (4, -154), (26, -142)], [0, 6, 0], "#fff", opacity=0.3)
    svg += shape([Corner(-120, 160), (-108, 92), (-46, 62), (46, 62), (108, 92), Corner(120, 160)], clothes)
    svg += face(skin, hair)
    svg += mouth()
    if is_lady:
        svg += parted_hair_and_pearls(hair)
    if kind == "veil":
        svg += brush([(-88, 60), (-84, -70), (0, -150), (86, -70), (90, 60)], [10, 12, 14, 12, 10], WHITE,
                     opacity=0.85, steps=20)
    elif kind == "admiral":
        svg += moustache_and_uniform(hair)
    elif kind == "old":  # hair at the temples, and a beard
        svg += shape([(-58, -30), (-62, -74), (-36, -110), (-46, -60)], hair)
        svg += shape([(58, -30), (62, -74), (36, -110), (46, -60)], hair)
        svg += shape([(-30, 38), (0, 48), (30, 38), (20, 92), (0, 112), (-20, 92)], hair)
    elif kind == "short":  # with a bow tie
        svg += shape([(-58, -30), (-62, -90), (-20, -128), (40, -122), (62, -80), (58, -34), (40, -78), (0, -88),
                      (-40, -74)], hair)
        svg += polygon([(-24, 66), (0, 84), (24, 66), (18, 92), (0, 80), (-18, 92)], WHITE)
    return svg


def face(skin, hair):
    svg = shape([(-24, 30), (24, 30), (28, 74), (0, 96), (-28, 74)], skin)
    svg += brush([(-22, 52), (4, 62), (24, 48)], [0, 10, 0], SHADE, opacity=0.25)
    svg += shape([(-50, -14), (-54, -62), (-2, -106), (52, -62), (50, -12), (28, 34), (0, 50), (-28, 34)], skin)
    svg += shape([(18, 46), (40, 10), (50, -30), (50, -12), (28, 34)], SHADE, opacity=0.2)
    svg += circle(-19, -28, 5, "#2A1B2E")
    svg += circle(22, -28, 5, "#2A1B2E")
    svg += brush([(-32, -42), (-20, -47), (-8, -42)], [2, 5, 2], hair)
    svg += brush([(10, -42), (23, -47), (35, -41)], [2, 5, 2], hair)
    svg += brush([(4, -26), (9, -4), (0, -2)], [2, 5, 2], "#8A4A44", opacity=0.5)
    return svg


def mouth():
    """All ancestors have the same."""
    svg = path("M-20 17Q-10 8 -2 12Q3 14 7 11Q15 7 27 12Q18 19 4 19Q-8 20 -20 17z", "#B5404E")
    svg += path("M-20 17Q-8 20 4 19Q18 19 27 12Q20 30 3 30Q-12 29 -20 17z", "#D9606A")
    svg += brush([(27, 12), (31, 8), (32, 4)], [3, 3, 0], "#8A3040")
    svg += brush([(-6, 25), (4, 27), (13, 24)], [0, 4, 0], "#FFD0C8", opacity=0.7)
    return svg


def parted_hair_and_pearls(hair):
    svg = shape([(-58, -20), (-60, -76), (-14, -118), (0, -104), (-34, -74)], hair)
    svg += shape([(58, -20), (60, -76), (20, -118), (0, -104), (36, -74)], hair)
    for x in (-36, -20, 0, 20, 36):
        svg += circle(x, 96 - abs(x) * 0.4, 6, WHITE)
    return svg


def moustache_and_uniform(hair):
    svg = brush([(-46, 14), (-20, 4), (2, 2), (26, 3), (50, 10)], [3, 13, 16, 13, 3], hair, steps=12)
    svg += shape([(-88, -66), (-50, -110), (0, -140), (54, -112), (94, -68), (40, -82), (-38, -82)], "#1E2A48")
    svg += brush([(-84, -68), (0, -92), (90, -70)], [5, 9, 5], GOLD)
    for x in (-40, 40):
        svg += circle(x, 118, 7, GOLD)
    for x in (-106, 72):
        svg += rect(x, 72, 34, 14, GOLD, radius=6)
    return svg
