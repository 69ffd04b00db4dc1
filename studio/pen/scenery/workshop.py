"""A workshop with a bench under a lamp, and tools on the wall: in the morning, and at night with seven radios."""
import random

from curves import Corner
from lights import HEIGHT, WIDTH, darkness, glow
from people.things import radio
from plants import plant, pot
from svg import Fade, brush, circle, ellipse, group, line, polygon, rect, shape

LIGHT = {"gain": [1.02, 0.97, 0.9], "lift": 0, "rim": "#FFE9B8", "veil": "#C9B48A", "from": "right",
         "paint": {"wall": ["#8A8270", "#5E6A66", "#3E4A52", "#2C363E"], "board": ["#CC9C6A", "#B98A5C", "#8A5E40"],
                   "window": ["#FFF2CF", "#FFE0A6", "#CFE8E4", "#A9C9A4", "#86B08E"],
                   "tools": ["#C8503E", "#E87A5E"]}}
RADIOS_LIGHT = {"gain": [1.02, 0.92, 0.85], "lift": 0, "rim": "#FFD898", "veil": "#4A3A4A",
                "from": "middle", "paint": {}}
FRAME = "#2F3840"
RED = "#C8503E"
ORANGE = "#F0A23C"
BLUE = "#3F7C8A"
STEEL = "#9AA6AC"
BLADE = "#E8E2D8"


def workshop():
    svg = wall()
    svg += morning()
    svg += window()
    svg += tools()
    svg += shelf()
    svg += jars()
    svg += lamp()
    svg += polygon([(632, 402), (988, 402), (620, 1700), (-80, 1700)],
                   Fade(800, 400, 250, 1700, [(0, "#FFF3CF", 0.42), (1, "#FFF3CF", 0)]))  # sunlight
    svg += bench()
    svg += toolbox()
    svg += scales_and_shavings()
    svg += glow(450, 1500, 520, "#FFD98A", opacity=0.3, flat=0.3)
    svg += stool()
    return svg, LIGHT


def radios():
    svg = wall()
    svg += night()
    svg += window()
    svg += tools()
    svg += shelf()
    svg += lamp()
    svg += bench()
    svg += darkness(330, 380, 0.9)
    svg += seven_radios()
    svg += biscuit_tin()
    return svg, RADIOS_LIGHT


def wall():
    svg = rect(0, 0, WIDTH, 1650, [(0, "#3E4A52"), (0.5, "#5E6A66"), (1, "#8A8270")])
    for i in range(12):
        svg += rect(i * 92, 0, 3, 1650, "#2C363E", opacity=0.35)
    return svg + rect(610, 380, 400, 620, FRAME, radius=10)


def morning():
    svg = rect(632, 402, 356, 576, [(0, "#CFE8E4"), (0.6, "#FFF2CF"), (1, "#FFE0A6")], radius=4)
    svg += shape([(632, 860), (720, 800), (820, 830), (920, 780), (988, 820), Corner(988, 978), Corner(632, 978)],
                 "#A9C9A4")
    svg += shape([(632, 930), (740, 880), (860, 910), (988, 870), Corner(988, 978), Corner(632, 978)], "#86B08E")
    return svg


def night():
    """The moon above the sea."""
    svg = rect(632, 402, 356, 398, [(0, "#141C44"), (1, "#4E5A92")], radius=4)
    svg += rect(632, 800, 356, 178, [(0, "#3A4A80"), (1, "#1A2450")])
    svg += circle(800, 520, 30, "#FFF3D0")
    for x, y in ((660, 440), (712, 590), (900, 450), (954, 560), (700, 700), (930, 720)):
        svg += circle(x, y, 3, "#FFF3D0", opacity=0.8)
    for i, width in enumerate((90, 60, 76, 40, 54, 28)):
        svg += rect(800 - width / 2, 812 + i * 16, width, 5, "#FFF3D0", radius=2, opacity=0.5)
    return svg


def window():
    """The bars of the window, and two plants on its sill."""
    svg = rect(746, 402, 10, 576, FRAME)
    svg += rect(862, 402, 10, 576, FRAME)
    svg += rect(632, 660, 356, 10, FRAME)
    svg += rect(590, 996, 440, 26, "#C08A58", radius=4)
    svg += rect(590, 996, 440, 8, "#F0C08A", radius=4)
    svg += plant(690, 994, 110, ["#5E8F68", "#7AAE78", "#46745C"], seed=2, leaves=11)
    svg += pot(690, 960, 64, 42, "#D9765A", "#9E4A44")
    svg += pot(930, 950, 70, 50, "#E8D9C4", "#B09C8C")
    svg += plant(930, 952, 90, ["#7AAE78", "#5E8F68"], seed=6, leaves=9)
    return svg


def tools():
    """A board with holes, on which the tools hang."""
    svg = rect(60, 470, 480, 520, "#B98A5C", radius=14)
    svg += rect(60, 470, 480, 520, "#8A5E40", radius=14, opacity=0.25)
    svg += rect(76, 486, 448, 488, "#CC9C6A", radius=8)
    for column in range(14):
        for row in range(15):
            svg += circle(98 + column * 31, 510 + row * 31.5, 2.6, "#8A5E40", opacity=0.6)
    for tool in (saw(), hammer(), screwdrivers(), pliers()):
        shadow = tool
        for colour in (RED, ORANGE, BLUE, STEEL, BLADE):
            shadow = shadow.replace(colour, "#4A2E2A")
        svg += group("translate(9 12)", shadow, opacity=".28") + tool
    return svg


def saw():
    svg = shape([Corner(100, 560), Corner(330, 536), Corner(344, 580), Corner(120, 640)], BLADE)
    svg += shape([(324, 524), (380, 520), (420, 548), (412, 590), (360, 600), (330, 588)], RED)
    svg += ellipse(374, 560, 20, 14, "#CC9C6A")
    return svg


def hammer():
    svg = rect(446, 640, 18, 190, RED, radius=8)
    svg += rect(408, 610, 94, 44, STEEL, radius=8)
    svg += polygon([(408, 612), (380, 632), (408, 652)], STEEL)
    return svg


def screwdrivers():
    svg = ""
    for x, colour in ((112, ORANGE), (158, BLUE), (204, RED), (250, ORANGE)):
        svg += rect(x, 690, 22, 86, colour, radius=9)
        svg += rect(x + 8, 776, 6, 96, STEEL)
    return svg


def pliers():
    svg = brush([(330, 880), (318, 800), (340, 740), (352, 700)], [20, 20, 18, 16], BLUE)
    svg += brush([(372, 880), (384, 800), (360, 740), (346, 700)], [20, 20, 18, 16], BLUE)
    svg += shape([(336, 706), (364, 706), (362, 650), (350, 632), (338, 650)], STEEL)
    return svg


def shelf():
    return rect(40, 1076, 560, 22, "#8A5A3E", radius=3) + rect(40, 1076, 560, 7, "#E0A674", radius=3)


def jars():
    svg = ""
    for x, width, height, colour in ((66, 62, 90, ORANGE), (142, 54, 70, BLADE), (208, 70, 104, "#6FA3A0"),
                                     (292, 48, 64, RED), (352, 64, 88, "#E8D9B8"), (430, 56, 74, "#8FB08A"),
                                     (500, 70, 98, "#D98A5A")):
        svg += rect(x, 1076 - height, width, height, colour, radius=10, opacity=0.9)
        svg += rect(x + 6, 1084 - height, 8, height - 20, "#fff", radius=4, opacity=0.35)
        svg += rect(x - 2, 1066 - height, width + 4, 16, "#4A3A3A", radius=4)
    return svg


def lamp():
    svg = line([(330, 0), (330, 240)], 6, "#2C2A30")
    svg += polygon([(216, 330), (290, 236), (370, 236), (444, 330)], "#E0A33C")
    svg += polygon([(350, 236), (370, 236), (444, 330), (380, 330)], "#A86E34", opacity=0.8)
    svg += glow(330, 360, 470, "#FFD98A")
    svg += ellipse(330, 332, 112, 16, "#FFF3CC")
    return svg


def bench():
    """The floor, and the workbench with its two drawers."""
    svg = rect(0, 1640, WIDTH, 700, [(0, "#5A3E38"), (1, "#2C1E28")])
    for i in range(7):
        svg += polygon([(i * 200 - 60, 1640), (i * 200 - 54, 1640), (i * 290 - 300, HEIGHT), (i * 290 - 314, HEIGHT)],
                       "#2C1E28", opacity=0.4)
    svg += rect(0, 1440, WIDTH, 90, [(0, "#E6B07A"), (1, "#B87A50")])
    svg += rect(0, 1440, WIDTH, 12, "#FFDCA8", opacity=0.8)
    svg += rect(0, 1530, WIDTH, 30, "#7A4A38")
    svg += rect(70, 1560, 130, 560, "#8A5A42")
    svg += rect(860, 1560, 130, 560, "#7A4C3C")
    svg += rect(70, 1560, 34, 560, "#B87A54", opacity=0.8)
    svg += rect(200, 1780, 660, 70, "#6A4236")
    svg += rect(250, 1560, 560, 150, "#9A6548", radius=4)
    svg += rect(250, 1560, 560, 8, "#4A2E2A", opacity=0.5)
    for x in (300, 570):
        svg += rect(x, 1590, 200, 100, "#7E5040", radius=5)
        svg += rect(x + 70, 1630, 60, 12, "#E0A33C", radius=6)
    return svg


def toolbox():
    svg = rect(110, 1366, 190, 76, RED, radius=10)
    svg += rect(110, 1366, 190, 20, "#E87A5E", radius=10)
    svg += brush([(170, 1368), (176, 1342), (234, 1342), (240, 1368)], 9, "#6E2A2E", steps=9)
    svg += rect(190, 1396, 30, 14, "#F0C46B", radius=3)
    return svg


def scales_and_shavings():
    dice = random.Random(4)
    svg = shape([Corner(720, 1442), (716, 1400), (770, 1370), (850, 1376), (880, 1410), Corner(884, 1442)], "#6FA3A0")
    svg += rect(700, 1424, 200, 18, "#3F6C70", radius=6)
    svg += circle(800, 1398, 20, BLADE)
    svg += line([(800, 1398), (812, 1388)], 4, RED)
    svg += shape([Corner(410, 1440), (440, 1400), (520, 1392), (600, 1410), Corner(640, 1440)], "#F0C890")
    for i in range(12):
        svg += brush([(400 + i * 24, 1438), (412 + i * 24, 1418 - dice.uniform(0, 16)), (428 + i * 24, 1436)],
                     [3, 7, 2], "#FFE3B8" if i % 2 else "#D9A066")
    return svg


def stool():
    svg = glow(540, 2200, 270, "#1A1220", opacity=0.7, flat=0.18)
    svg += ellipse(540, 1912, 140, 30, "#6E4432")
    svg += ellipse(540, 1900, 140, 30, "#D99A66")
    for aside in (-1, 0, 1):
        svg += brush([(540 + aside * 90, 1920), (540 + aside * 140, 2200)], [20, 16], "#8A5A42")
    svg += line([(436, 2080), (644, 2080)], 12, "#6E4432")
    return svg


def seven_radios():
    brown = ("#7A3E30", "#C9763F", "#F0B07A")
    green = ("#2F5A60", "#4E8C8A", "#9CCBC0")
    red = ("#6E2A3A", "#B5485A", "#F09A94")
    yellow = ("#8A6A34", "#E0AE54", "#FFE0A0")
    svg = ""
    for x, y, size, tones in ((108, 1076, 0.42, green), (248, 1076, 0.42, yellow), (388, 1076, 0.42, brown),
                              (528, 1076, 0.42, red), (130, 1440, 0.76, brown), (948, 1440, 0.8, green),
                              (948, 1275, 0.5, yellow)):
        painted = radio()
        for tone, other in zip(brown, tones):
            painted = painted.replace(tone, other)
        svg += group(f"translate({x} {y}) scale({size})", painted)
    return svg


def biscuit_tin():
    """A tin with two wires that lead into the radio beside it."""
    svg = line([(322, 1386), (300, 1350), (262, 1392), (228, 1372)], 5, RED)
    svg += line([(350, 1386), (340, 1336), (270, 1340), (224, 1352)], 5, BLUE)
    svg += rect(262, 1356, 150, 84, "#3F6C8A", radius=10)
    svg += rect(262, 1356, 26, 84, "#7FB0C4", radius=10, opacity=0.5)
    svg += rect(254, 1344, 166, 26, "#5E8FB4", radius=8)
    svg += rect(254, 1344, 166, 8, "#BFDCE8", radius=6, opacity=0.7)
    svg += circle(338, 1404, 24, "#F6D9A8")
    svg += circle(338, 1404, 17, "#D99A58")
    for x, y in ((-7, -4), (6, -7), (1, 6), (9, 5)):
        svg += circle(338 + x, 1404 + y, 3, "#7A4A38")
    return svg
