"""A carriage with two red seats and a table. The train passes fields and a farm, the tram an old town."""
import random

from curves import Corner, mirrored
from lights import HEIGHT, WIDTH, glow
from plants import blot, cloud
from svg import Fade, brush, circle, cropped, path, polygon, rect, shape

LIGHT = {"gain": [1.02, 0.99, 0.95], "lift": 0.01, "rim": "#FFE8C4", "veil": "#F0D9BC", "from": "right",
         "paint": {"sky": ["#FFE0C0", "#8FC4E0", "#FFD0A0"],
                   "fields": ["#A8C47E", "#4E8A6A", "#8FAFA4", "#8FB46A", "#D9C46B"],
                   "seats": ["#D9605A", "#B5433F", "#C9504A", "#EE8A78"], "wall": ["#24525A", "#173A44"]}}
TRAM_LIGHT = {**LIGHT, "paint": {"sky": ["#F6D8BC", "#7FA8C4", "#FFC99A"],
                                 "seats": ["#D9605A", "#B5433F", "#C9504A", "#EE8A78"], "wall": ["#24525A", "#173A44"]}}
WIRE = "#5A4A5A"
TRAM_WIRE = "#3A3448"


def train():
    return carriage(fields), LIGHT


def tram():
    return carriage(town), TRAM_LIGHT


def carriage(view):
    svg = rect(0, 0, WIDTH, HEIGHT, [(0, "#24525A"), (1, "#173A44")])
    svg += window(view())
    svg += luggage()
    svg += rect(0, 1474, WIDTH, 18, "#C98A58")
    svg += rect(0, 1492, WIDTH, 10, "#0F2A34", opacity=0.5)
    svg += seat(is_right=False)
    svg += seat(is_right=True)
    svg += table()
    svg += polygon([(110, 1390), (970, 1390), (1080, 2200), (300, 2200)],
                   Fade(0, 1390, 0, 2200, [(0, "#FFE9C0", 0.3), (1, "#FFE9C0", 0)]))  # light from the window
    return svg


def window(view):
    svg = rect(26, 386, 1028, 1048, "#E8D8C0", radius=90)
    svg += rect(26, 386, 1028, 1048, "#B59A80", radius=90, opacity=0.25)
    svg += rect(48, 408, 984, 1004, "#5A4A50", radius=74)
    reflections = polygon([(130, 1390), (370, 430), (470, 430), (230, 1390)], "#fff", opacity=0.14)
    reflections += polygon([(290, 1390), (530, 430), (560, 430), (320, 1390)], "#fff", opacity=0.12)
    return svg + cropped(70, 430, 940, 960, view + reflections, radius=60)


# --- Outside the train -----------------------------------------------------------------------------------------------

def fields():
    dice = random.Random(7)
    svg = rect(70, 430, 940, 960, [(0, "#8FC4E0"), (0.45, "#FFE0C0"), (0.6, "#FFD0A0")])
    svg += glow(760, 860, 420, "#FFF3D0", opacity=0.9)
    svg += circle(760, 850, 54, "#FFF6E0")
    for x, y, radius in ((240, 600, 120), (330, 580, 90), (700, 560, 100), (880, 620, 120)):
        svg += cloud(x, y, radius, "#fff", opacity=0.7)
    svg += hills()
    for i in range(9):
        svg += polygon([(120 + i * 110, 1078), (150 + i * 110, 1078), (60 + i * 170, 1240), (-20 + i * 170, 1240)],
                       "#D9C46B" if i % 2 else "#8FB46A", opacity=0.8)
    svg += trees_and_farm()
    svg += meadow(dice)
    for x in (150, 610):  # telegraph poles
        svg += rect(x, 700, 9, 560, WIRE, opacity=0.75)
        svg += rect(x - 40, 740, 90, 7, WIRE, opacity=0.75)
    for y in (742, 768):
        svg += brush([(60, y + 20), (150, y), (380, y + 50), (610, y), (1020, y + 46)], 3, WIRE, opacity=0.6, steps=16)
    return svg


def hills():
    svg = shape([Corner(40, 1010), (180, 900), (300, 950), (420, 850), (560, 940), (700, 880), (860, 960), (1040, 890),
                 Corner(1040, 1200), Corner(40, 1200)], "#A9A4C4")
    svg += shape([Corner(40, 1040), (200, 980), (400, 1010), (600, 960), (820, 1020), (1040, 970), Corner(1040, 1200),
                  Corner(40, 1200)], "#8FAFA4")
    svg += rect(70, 900, 940, 200, [(0, "#FFE3C0", 0), (1, "#FFE3C0", 0.7)])
    svg += shape([Corner(40, 1110), (240, 1050), (500, 1090), (760, 1040), (1040, 1080), Corner(1040, 1400),
                  Corner(40, 1400)], "#A8C47E")
    return svg


def trees_and_farm():
    svg = ""
    for i, (x, y, size) in enumerate(((150, 1060, 34), (190, 1058, 26), (560, 1074, 30), (880, 1052, 38),
                                      (930, 1050, 28))):
        svg += blot(x, y, size, "#5E8F6E", seed=i)
        svg += rect(x - 3, y + size * 0.5, 6, 20, "#6A4A4A")
    svg += polygon([(640, 1066), (640, 1026), (680, 996), (720, 1026), (720, 1066)], "#FFF3E6")
    svg += polygon([(630, 1030), (680, 990), (730, 1030), (680, 1006)], "#D9604E")
    svg += rect(670, 1040, 16, 26, "#7A4A4A")
    return svg


def meadow(dice):
    """The grass beside the rails, blurred by the speed."""
    svg = shape([Corner(40, 1230), (300, 1190), (600, 1220), (1040, 1180), Corner(1040, 1400), Corner(40, 1400)],
                "#4E8A6A")
    for i in range(30):
        svg += rect(dice.uniform(60, 900), 1210 + i * 6.5, dice.uniform(120, 420), dice.uniform(3, 7),
                    dice.choice(["#7FB47A", "#3F7460", "#A8CC86"]), radius=3, opacity=0.7)
    return svg


# --- Outside the tram ------------------------------------------------------------------------------------------------

def town():
    svg = rect(70, 430, 940, 960, [(0, "#7FA8C4"), (0.6, "#F6D8BC"), (1, "#FFC99A")])
    svg += glow(700, 760, 420, "#FFF0CC", opacity=0.8)
    for x, y, width, colour in ((40, 760, 150, "#C9A4A8"), (180, 700, 130, "#D9B4A8"), (330, 770, 150, "#BF98A4"),
                                (620, 720, 140, "#CFA8A8"), (760, 780, 130, "#DDB8A4"), (880, 700, 160, "#C09AA4")):
        svg += far_house(x, y, width, colour)
    svg += rect(70, 900, 940, 300, [(0, "#FFD9B4", 0), (1, "#FFD9B4", 0.7)])
    for x, y, width, colour, roof in ((60, 800, 230, "#D9775A", "#7E3A44"), (290, 900, 180, "#F0C48A", "#9A5A4A"),
                                      (610, 880, 190, "#6F9C9C", "#3F5668"), (800, 780, 240, "#E6A868", "#8A4A48")):
        svg += shop(x, y, width, colour, roof)
    svg += rect(470, 820, 12, 600, TRAM_WIRE)  # a street lamp
    svg += rect(448, 770, 56, 56, "#FFF0C0", radius=10)
    svg += glow(476, 798, 150, "#FFE3A0", opacity=0.7)
    svg += rect(70, 1330, 940, 60, "#8A7080")
    for y in (560, 590):
        svg += brush([(60, y), (500, y + 36), (1020, y - 10)], 4, TRAM_WIRE, opacity=0.7, steps=9)
    return svg


def far_house(x, y, width, colour):
    svg = rect(x, y, width, 800, colour)
    svg += polygon([(x - 6, y), (x + width / 2, y - 50), (x + width + 6, y)], "#9A7482")
    for column in range(3):
        for floor in range(4):
            svg += rect(x + 18 + column * 38, y + 30 + floor * 70, 18, 32,
                        "#FFE3A8" if (column + floor) % 2 else "#6E7C94")
    return svg


def shop(x, y, width, colour, roof):
    """A house with an awning above the shop window."""
    svg = rect(x, y, width, 800, colour)
    svg += polygon([(x - 10, y), (x + width / 2, y - 80), (x + width + 10, y)], roof)
    for column in range(3):
        for floor in range(3):
            left = x + 18 + column * (width - 40) / 3
            svg += rect(left + 6, y + 36 + floor * 104, 32, 56,
                        "#4A6078" if (column * 2 + floor) % 3 else "#FFE9B0", radius=4)
            svg += rect(left, y + 94 + floor * 104, 44, 7, "#FFF3E0", radius=2)
    svg += polygon([(x + 6, y + 360), (x + width - 6, y + 360), (x + width + 10, y + 410), (x - 10, y + 410)],
                   "#E0563F" if x % 3 else "#2F8F84")
    svg += rect(x + 14, y + 414, width - 28, 150, "#FFDF9A", radius=4, opacity=0.9)
    return svg


# --- Inside ----------------------------------------------------------------------------------------------------------

def luggage():
    """The rack above the window, with a suitcase, a bag and a box."""
    svg = rect(0, 250, WIDTH, 20, "#C98A58")
    svg += rect(0, 250, WIDTH, 6, "#F0C08A")
    for i in range(13):
        svg += rect(40 + i * 84, 200, 8, 52, "#E0B46E")
    svg += rect(0, 192, WIDTH, 10, "#E0B46E")
    svg += rect(150, 70, 260, 124, "#B5503F", radius=18)
    svg += rect(150, 70, 260, 30, "#D9765A", radius=16)
    svg += rect(200, 100, 14, 94, "#F0C46B")
    svg += rect(346, 100, 14, 94, "#F0C46B")
    svg += rect(560, 110, 190, 84, "#E8C48A", radius=30)
    svg += rect(780, 90, 150, 104, "#4E7FA0", radius=14)
    svg += rect(780, 120, 150, 12, "#FFF3E0")
    return svg


def seat(is_right):
    def placed(points):
        return mirrored(points, WIDTH / 2) if is_right else points

    svg = shape(placed([Corner(-60, 1240), (150, 1250), (214, 1320), (236, 1560), Corner(250, 1900),
                        Corner(-60, 1900)]), "#B5433F")
    svg += shape(placed([Corner(-60, 1240), (110, 1250), (160, 1310), (170, 1560), Corner(176, 1900),
                         Corner(-60, 1900)]), "#D9605A")
    svg += shape(placed([Corner(-60, 1290), (90, 1290), (122, 1330), (116, 1420), Corner(-60, 1430)]), "#FFE8D2")
    for x in (20, 90):  # seams
        svg += brush(placed([(x, 1470), (x + 8, 1700), (x + 12, 1890)]), 5, "#A83A3E", opacity=0.7)
    svg += shape(placed([Corner(-60, 1850), (330, 1850), (380, 1900), (376, 2010), Corner(-60, 2030)]), "#C9504A")
    svg += shape(placed([Corner(-60, 1850), (330, 1850), (372, 1884), Corner(-60, 1900)]), "#EE8A78")
    svg += rect(720 if is_right else -60, 2020, 420, 330, "#102C36")
    return svg


def table():
    """The table under the window, with a cup of coffee and two books."""
    svg = glow(540, 2120, 340, "#0A1E26", flat=0.3)
    svg += rect(516, 1780, 48, 560, "#8A9AA0")
    svg += rect(320, 1742, 440, 30, "#F3E3CC", radius=15)
    svg += rect(320, 1762, 440, 18, "#B59A80", radius=9)
    svg += path("M420 1660h86q-4 82-30 82h-26q-26 0-30-82z", "#FFF6EC")
    svg += brush([(502, 1676), (530, 1690), (500, 1718)], 8, "#FFF6EC")
    svg += rect(420, 1660, 86, 8, "#7A4A3A", radius=4)
    svg += brush([(456, 1640), (474, 1590), (448, 1540)], [3, 14, 0], "#fff", opacity=0.5)  # steam
    svg += polygon([(560, 1742), (700, 1742), (690, 1724), (572, 1724)], "#3F7FA0")
    svg += polygon([(572, 1724), (690, 1724), (684, 1710), (580, 1710)], "#FFF3E0")
    svg += polygon([(580, 1710), (684, 1710), (690, 1694), (574, 1694)], "#F6B73C")
    return svg
