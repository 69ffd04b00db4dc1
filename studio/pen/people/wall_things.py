"""The things from people's stories that hang: on a wall, on hooks or on strings. See things.py."""
import math
import random

from curves import Corner
from lights import glow
from plants import blot, leaf
from svg import brush, circle, cropped, element, ellipse, line, path, polygon, rect, rotated, shape

BLACK = "#2A1B2E"
DARK = "#3A2438"
SHADOW = "#3A1E30"
WOOD = "#8A5A42"


def hook(x, y):
    return circle(x, y, 10, DARK) + circle(x - 3, y - 3, 3, "#E8B45A")


# --- Pictures and boards ---------------------------------------------------------------------------------------------

def thunder():
    """A film poster with lightning."""
    svg = rect(-128, -374, 270, 374, DARK, radius=4, opacity=0.3)
    svg += rect(-140, -390, 280, 380, "#F3E2C4", radius=6)
    svg += rect(-120, -370, 240, 300, "#2E3560")
    sky = blot(-70, -330, 90, "#5A5E92", seed=0, flat=0.6)
    sky += blot(60, -350, 100, "#4A4E82", seed=1, flat=0.6)
    sky += blot(0, -290, 80, "#6E70A4", seed=2, flat=0.6)
    sky += blot(90, -290, 60, "#5A5E92", seed=3, flat=0.6)
    sky += shape([Corner(-140, -120), (-40, -140), (60, -116), Corner(140, -134), Corner(140, -60), Corner(-140, -60)],
                 "#1E2444")  # the hills below
    svg += cropped(-120, -370, 240, 300, sky)
    svg += polygon([(6, -270), (-34, -196), (-4, -196), (-36, -120), (34, -214), (4, -214), (38, -270)], "#FFE68A")
    svg += glow(0, -200, 130, "#FFE68A", opacity=0.5)
    svg += rect(-70, -48, 140, 7, "#8A6A64", radius=3)
    svg += rect(-40, -34, 80, 6, "#8A6A64", radius=3)
    return svg


def ancestor():
    """An old portrait of a man with a ruff and a moustache."""
    svg = rect(-136, -430, 292, 430, SHADOW, radius=6, opacity=0.35)
    svg += rect(-150, -446, 300, 440, "#C98F3A", radius=8)
    svg += rect(-150, -446, 300, 12, "#FFE0A0", radius=6)
    svg += rect(-124, -420, 248, 388, "#3E2A38")
    svg += shape([Corner(-124, -32), (-110, -130), (-50, -170), (50, -170), (110, -130), Corner(124, -32)], "#241824")
    for x in (-70, -42, -14, 14, 42, 70):
        svg += ellipse(x, -166 + abs(x) * 0.16, 24, 18, "#FFF6E8")
    svg += shape([(-44, -210), (-52, -290), (0, -334), (52, -290), (44, -210), (0, -178)], "#F0C4A0")
    hair = "#6A3A2E"
    svg += shape([(-60, -240), (-66, -310), (0, -362), (66, -310), (60, -240), (44, -296), (0, -318), (-44, -296)],
                 hair)
    for x in (-20, 20):
        svg += circle(x, -262, 5, BLACK)
        svg += brush([(x - 12, -278), (x, -284), (x + 12, -278)], [0, 5, 0], hair)
    svg += brush([(-34, -222), (-12, -232), (0, -226), (12, -232), (34, -222)], [0, 9, 6, 9, 0], hair, steps=9)
    svg += brush([(0, -214), (0, -196)], [12, 2], hair)
    svg += brush([(-110, -406), (-60, -300), (-100, -120)], [0, 20, 0], "#FFFFFF", opacity=0.12)
    return svg


def lot():
    """A badly painted horse with two eyes on one side, and its number at the auction."""
    svg = rect(-146, -330, 310, 320, SHADOW, radius=5, opacity=0.3)
    svg += rect(-160, -346, 320, 320, "#D9A03C", radius=8)
    svg += rect(-160, -346, 320, 12, "#FFE3A0", radius=6)
    svg += rect(-134, -320, 268, 268, "#A9D0DC")
    svg += rect(-134, -150, 268, 98, "#7FB06E")
    svg += shape([(-80, -190), (-60, -234), (40, -226), (80, -196), (70, -160), (-70, -156)], "#9A5A42")
    for i, x in enumerate((-66, -40, -6, 30, 56)):  # five legs
        svg += rect(x, -170, 11 + i * 3, 60 + i % 2 * 22, "#7E4636", radius=4)
    svg += shape([(50, -200), (70, -280), (110, -290), (130, -256), (90, -236), (84, -190)], "#9A5A42")
    svg += circle(98, -270, 14, "#FFF")
    svg += circle(102, -268, 6, BLACK)
    svg += circle(76, -276, 9, "#FFF")
    svg += circle(74, -274, 4, BLACK)
    label = line([(100, -80), (110, -40)], 3, "#5A3438")
    label += rect(60, -44, 110, 62, "#FFF6E8", radius=5)
    for x in (84, 104, 112, 126):
        label += rect(x, -30, 8, 34, "#E0563F", radius=3)
    label += rect(128, -30, 22, 8, "#E0563F", radius=3)
    svg += rotated(7, 110, -30, label)
    return svg


def forecast():
    """A weather map: the sun with a face, and a cloud with rain."""
    svg = rect(-180, -420, 380, 410, SHADOW, radius=8, opacity=0.3)
    svg += rect(-190, -430, 380, 410, "#FFF6E8", radius=10)
    svg += rect(-174, -414, 348, 378, "#A9D4E0", radius=5)
    svg += shape([(-120, -80), (-140, -200), (-90, -260), (-100, -350), (0, -390), (70, -340), (110, -250),
                  (90, -150), (130, -80), (20, -56)], "#9CC48A")
    svg += shape([(-60, -90), (-80, -180), (-20, -250), (50, -200), (40, -110)], "#C4DCA0", opacity=0.8)
    for i in range(8):
        across, down = math.cos(i * 0.785), math.sin(i * 0.785)
        svg += brush([(-40 + 54 * across, -290 + 54 * down), (-40 + 84 * across, -290 + 84 * down)], [13, 3], "#F6B73C")
    svg += circle(-40, -290, 46, "#FFD03C")
    svg += brush([(-58, -284), (-40, -270), (-22, -284)], [0, 7, 0], "#C46A2E")
    svg += circle(-54, -302, 5, "#7A3E2E")
    svg += circle(-26, -302, 5, "#7A3E2E")
    svg += shape([(40, -150), (50, -186), (90, -200), (130, -184), (156, -150), (100, -140)], "#FFFFFF")
    for x in (66, 96, 126):
        svg += brush([(x, -132), (x - 8, -104)], [3, 9], "#3F7FB0")
    return svg


def townmap():
    """A town by the sea, with a route in blue and one place in a circle."""
    svg = rect(-176, -436, 370, 430, SHADOW, radius=4, opacity=0.3)
    svg += rect(-190, -450, 380, 430, "#FBF0D8", radius=4)
    svg += shape([Corner(-190, -150), (-90, -170), (0, -120), (110, -140), Corner(190, -90), Corner(190, -20),
                  Corner(-190, -20)], "#A9D0D8")
    dice = random.Random(4)
    for column in range(6):
        for row in range(5):
            x, y = -168 + column * 58 + row % 2 * 8, -430 + row * 52
            if dice.random() < 0.86:
                svg += rotated(dice.uniform(-5, 5), x + 22, y + 18,
                               rect(x, y, dice.uniform(34, 48), dice.uniform(26, 40),
                                    dice.choice(["#E8B89A", "#D9A28A", "#E9CFA0", "#C9B0A8"]), radius=3))
    svg += brush([(-180, -190), (-60, -260), (40, -250), (170, -420)], 11, "#FFFDF6", steps=16)  # two streets
    svg += brush([(-100, -440), (-60, -260), (-20, -150)], 9, "#FFFDF6", steps=12)
    for x, y in ((-120, -226), (-60, -262), (0, -258), (60, -280), (104, -340), (140, -390)):
        svg += circle(x, y, 11, "#2F5FC4")
    svg += element("circle", cx=30, cy=-345, r=32, fill="none", stroke="#2F5FC4", stroke_width=6)
    for x in (-176, 176):
        svg += circle(x, -436, 9, "#E0402F")
    return svg


def blackboard():
    """With the letters Abc and three lines of writing."""
    svg = rect(-190, -380, 400, 360, "#2A1824", radius=6, opacity=0.35)
    svg += rect(-200, -390, 400, 350, "#B5774F", radius=8)
    svg += rect(-200, -390, 400, 10, "#EDB98C", radius=5)
    svg += rect(-180, -370, 360, 306, "#2E5A52", radius=4)
    svg += line([(-150, -220), (-118, -330)], 9, "#FFF6E8")
    svg += line([(-118, -330), (-86, -220)], 9, "#FFF6E8")
    svg += line([(-138, -262), (-98, -262)], 8, "#FFF6E8")
    svg += line([(-40, -330), (-40, -220)], 9, "#FFE08A")
    svg += brush([(-40, -274), (-6, -284), (10, -250), (-8, -222), (-40, -226)], 8, "#FFE08A", steps=14)
    svg += brush([(110, -266), (80, -284), (56, -250), (80, -218), (112, -234)], 9, "#F3B0A0", steps=14)
    for y, end in ((-160, 130), (-126, 90), (-92, 40)):
        svg += brush([(-150, y), (-60, y - 6), (40, y + 4), (end, y - 2)], [3, 6, 4, 6], "#E6F0E4", opacity=0.75,
                     steps=14)
    svg += rect(-210, -44, 420, 18, "#8A5440", radius=5)  # the ledge, with chalk and a sponge
    svg += rect(-60, -56, 44, 12, "#FFF6E8", radius=5)
    svg += rect(0, -56, 34, 12, "#F3B0A0", radius=5)
    svg += rect(90, -66, 70, 22, "#D9604A", radius=5)
    return svg


def four():
    """A clock that shows four."""
    svg = circle(8, -168, 150, SHADOW, opacity=0.3)
    svg += circle(0, -180, 150, "#2F6B70")
    svg += circle(0, -180, 126, "#FFF6E4")
    for hour in range(12):
        across, up = math.sin(hour * math.pi / 6), math.cos(hour * math.pi / 6)
        svg += line([(104 * across, -180 - 104 * up), (118 * across, -180 - 118 * up)], 5 if hour % 3 else 9, DARK)
    svg += brush([(0, -180), (0, -276)], [9, 6], DARK)
    svg += brush([(0, -180), (58, -146)], [13, 9], "#E0563F")
    svg += circle(0, -180, 12, "#E8B45A")
    svg += brush([(-96, -250), (-50, -296), (0, -310)], [0, 12, 0], "#FFFFFF", opacity=0.8)
    return svg


# --- Sport and work --------------------------------------------------------------------------------------------------

def holds():
    """A piece of a climbing wall."""
    svg = rect(-190, -560, 380, 640, "#E9D3B4", radius=14)
    svg += rect(-190, -560, 380, 640, "#A8744E", radius=14, opacity=0.12)
    for column in range(6):
        for row in range(8):
            svg += circle(-150 + column * 60, -520 + row * 72, 4, "#8A5A42", opacity=0.6)
    for x, y, size, colour, seed in ((-110, -460, 46, "#E0563F", 1), (60, -490, 38, "#2F8FA0", 2),
                                     (130, -380, 50, "#F0B04A", 3), (-30, -350, 44, "#7559C4", 4),
                                     (-130, -260, 40, "#2FA47A", 5), (80, -230, 48, "#E0563F", 6),
                                     (-50, -140, 42, "#F0B04A", 7), (130, -90, 40, "#2F8FA0", 8)):
        svg += blot(x + 5, y + 9, size, "#6A3A38", seed, points=8, flat=0.74, opacity=0.3)
        svg += blot(x, y, size, colour, seed, points=8, flat=0.74)
        svg += blot(x - size * 0.2, y - size * 0.2, size * 0.42, "#FFFFFF", seed, points=7, flat=0.6, opacity=0.3)
        svg += circle(x, y + 4, 6, DARK)
    return svg


def medals():
    svg = rect(-170, -330, 340, 16, WOOD, radius=6)
    for x in (-130, -50, 30, 110):
        svg += hook(x, -322)
    for x, end, ribbon, metal in ((-130, -140, "#E0563F", "#F6C46B"), (-50, -100, "#2F8FA0", "#D8D2CC"),
                                  (30, -150, "#7559C4", "#F6C46B"), (110, -110, "#2FA47A", "#D9905A")):
        svg += polygon([(x - 22, -320), (x - 2, -320), (x + 8, end), (x - 8, end)], ribbon)
        svg += polygon([(x + 2, -320), (x + 22, -320), (x + 8, end), (x - 8, end)], ribbon, opacity=0.75)
        svg += circle(x, end + 20, 34, metal)
        svg += circle(x, end + 20, 25, "#FFFFFF", opacity=0.35)
        svg += brush([(x - 9, end + 28), (x, end + 8), (x + 9, end + 28)], 5, "#7A4A3A")
    return svg


def football():
    """A red and white shirt, and a ball below it."""
    svg = rect(-170, -470, 340, 16, WOOD, radius=6)
    svg += path("M-70-440Q0-400 70-440L150-400L126-320L84-336V-190H-84V-336L-126-320L-150-400z", "#D9303E")
    svg += rect(-22, -424, 44, 234, "#FFF6E8")
    svg += path("M-34-432Q0-404 34-432L28-440Q0-420-28-440z", "#FFF6E8")
    svg += rect(-58, -330, 20, 90, "#FFF6E8", radius=4)
    svg += rect(38, -330, 20, 90, "#FFF6E8", radius=4)
    svg += polygon([(60, -436), (70, -440), (150, -400), (126, -320), (84, -336), (84, -190), (60, -190)], "#7E1A3A",
                   opacity=0.3)
    svg += circle(0, -84, 84, "#FFFDF6")
    svg += brush([(50, -20), (84, -84), (50, -148)], [0, 34, 0], "#C9B4C0", opacity=0.6)
    fifth = 1.2566
    svg += polygon([on_ball(30, i * fifth) for i in range(5)], "#2E2A3A")
    for i in range(5):
        angle = i * fifth
        svg += line([on_ball(30, angle), on_ball(60, angle)], 5, "#2E2A3A")
        svg += polygon([on_ball(58, angle - 0.22), on_ball(58, angle + 0.22), on_ball(83, angle + 0.3),
                        on_ball(83, angle - 0.3)], "#2E2A3A")
    return svg


def on_ball(radius, angle):
    return radius * math.sin(angle), -84 - radius * math.cos(angle)


def paddles():
    """Two crossed paddles, a red one and a blue one."""
    return paddle(26, "#E0563F") + paddle(-26, "#2F8FA0") + hook(0, -262)


def paddle(degrees, colour):
    svg = rect(-8, -500, 16, 400, "#D99A5E", radius=8)
    svg += rect(-34, -520, 68, 22, "#B5774F", radius=10)
    svg += shape([Corner(-10, -150), (-46, -110), (-50, -20), (0, 16), (50, -20), (46, -110), Corner(10, -150)], colour)
    svg += brush([(-28, -100), (-34, -40), (-12, -6)], [2, 12, 2], "#FFFFFF", opacity=0.5)
    svg += rect(-46, -70, 92, 18, "#FFF3E0", radius=2, opacity=0.9)
    return rotated(degrees, 0, -260, svg)


def helmet():
    """A firefighter's helmet and red braces."""
    svg = rect(-150, -410, 300, 22, WOOD, radius=6)
    svg += hook(-90, -398)
    svg += hook(70, -398)
    svg += brush([(60, -394), (30, -240), (60, -60)], 20, "#D9402F")
    svg += brush([(80, -394), (110, -240), (90, -60)], 20, "#D9402F")
    svg += rect(40, -250, 80, 18, "#D9402F", radius=4)
    for x in (46, 80):
        svg += rect(x, -70, 24, 34, "#E8B45A", radius=5)
    svg += shape([(-200, -210), (-190, -310), (-130, -376), (-50, -376), (6, -310), (16, -210)], "#F0C43C")
    svg += brush([(-92, -386), (-88, -300), (-92, -210)], [22, 30, 30], "#D99A2E")
    svg += brush([(-174, -230), (-166, -310), (-120, -356)], [4, 18, 4], "#FFF3B0", opacity=0.8)
    svg += ellipse(-92, -206, 128, 24, "#D99A2E")  # the brim
    svg += ellipse(-92, -212, 126, 18, "#F6D45E")
    svg += shape([(-126, -300), (-92, -316), (-58, -300), (-64, -250), (-92, -232), (-120, -250)], "#D9402F")
    svg += brush([(-92, -254), (-104, -272), (-90, -296)], [12, 14, 0], "#FFE68A")
    return svg


def lead():
    """A dog's lead, and a medal with a paw."""
    svg = rect(-120, -430, 240, 26, WOOD, radius=8)
    svg += hook(-60, -418)
    svg += hook(50, -418)
    svg += brush([(-60, -414), (-130, -280), (-100, -80), (-20, -40), (40, -110), (10, -260), (-56, -404)], 16,
                 "#E0402F", steps=30)
    svg += brush([(-64, -400), (-122, -280), (-96, -100)], [2, 5, 2], "#FFB09A", opacity=0.8)
    svg += rect(-36, -60, 30, 46, "#D8D2CC", radius=10)
    svg += polygon([(34, -410), (66, -410), (80, -300), (20, -300)], "#F0B04A")
    svg += circle(50, -262, 56, "#2F6B80")
    svg += circle(50, -262, 45, "#FFF6E4")
    svg += ellipse(50, -250, 19, 16, "#C98A4A")
    for x, y in ((26, -274), (41, -288), (59, -288), (74, -274)):
        svg += ellipse(x, y, 8, 11, "#C98A4A")
    return svg


def nets():
    """A fishing net with floats along its upper edge."""
    svg = rect(-190, -560, 380, 16, WOOD, radius=6)
    svg += rect(-190, -560, 380, 5, "#D9A27A", radius=3)
    for x in (-168, -10, 168):
        svg += hook(x, -548)
    rows = [[knot(x, row / 9) for x in range(-168, 169, 24)] for row in range(10)]
    for upper, lower in zip(rows, rows[1:]):  # the strings that run down to the right, then those to the left
        for i in range(14):
            svg += line([upper[i], lower[i + 1]], 3.5, "#D9B88A", opacity=0.9)
    for upper, lower in zip(rows, rows[1:]):
        for i in range(14):
            svg += line([upper[i + 1], lower[i]], 3.5, "#F0DCC0", opacity=0.9)
    svg += brush(rows[0], 9, "#B5774F", steps=30)
    svg += brush(rows[9], 8, "#B5774F", steps=30)
    for i, (x, y) in enumerate(rows[0][1::3]):
        svg += ellipse(x, y + 4, 21, 16, "#7A3438", opacity=0.35)
        svg += ellipse(x, y, 20, 15, "#F0B04A" if i % 2 else "#E0563F")
        svg += ellipse(x - 6, y - 5, 8, 4, "#FFFFFF", opacity=0.5)
    return svg


def knot(x, below):
    """Where a knot of the net hangs; below: 0 at the upper edge, 1 at the lower one."""
    sag = 70 * math.sin((x + 168) / 168 * math.pi) ** 2 * (1 - below)
    return (x * (1 - 0.3 * below) + 10 * math.sin(x * 0.02 + below * 5),
            -540 + sag + below * (430 + 30 * math.cos(x * 0.012)))


# --- Music and theatre -----------------------------------------------------------------------------------------------

def guitar():
    svg = hook(0, -560)
    svg += rect(-14, -530, 28, 260, "#5A342A", radius=4)
    svg += rect(-24, -560, 48, 64, "#7A4636", radius=8)
    for x in (-32, 32):
        for y in (-548, -530, -512):
            svg += circle(x, y, 6, "#F0DCC0")
    svg += shape([(-4, -300), (-74, -292), (-92, -232), (-66, -178), (-116, -110), (-110, -30), (0, 4), (110, -30),
                  (116, -110), (66, -178), (92, -232), (74, -292), (4, -300)], "#8A4630")
    svg += shape([(-4, -294), (-66, -284), (-82, -232), (-56, -178), (-104, -108), (-98, -36), (0, -6), (98, -36),
                  (104, -108), (56, -178), (82, -232), (66, -284), (4, -294)], "#E8A45A")
    svg += brush([(-70, -270), (-74, -220), (-50, -180), (-92, -110), (-80, -50)], [3, 12, 10, 14, 3], "#FFDCA0",
                 opacity=0.8, steps=14)
    svg += circle(0, -176, 40, "#7A3E30")
    svg += circle(0, -176, 33, "#2A1B24")
    svg += rect(-14, -300, 28, 126, "#5A342A")
    svg += rect(-44, -76, 88, 16, "#5A342A", radius=5)
    for i in range(5):
        svg += rect(-10 + i * 4.6, -520, 1.4, 446, "#FFF6E0")
    return svg


def masks():
    """The two masks of the theatre."""
    svg = brush([(-150, -380), (-190, -240), (-150, -90)], [12, 16, 0], "#E0563F")  # their ribbons
    svg += brush([(150, -300), (200, -180), (160, -40)], [12, 16, 0], "#2F8F84")
    svg += mask(72, -170, 11, "#8FB4C4", "#4E7088", laughs=False)
    svg += mask(-66, -270, -9, "#F6D08A", "#C98A42", laughs=True)
    return svg


def mask(x, y, degrees, colour, shade, laughs):
    svg = shape([(x - 90, y - 90), (x, y - 112), (x + 90, y - 90), (x + 84, y + 20), (x + 44, y + 90), (x, y + 110),
                 (x - 44, y + 90), (x - 84, y + 20)], colour)
    svg += shape([(x + 30, y - 108), (x + 90, y - 90), (x + 84, y + 20), (x + 44, y + 90), (x + 20, y + 104),
                  (x + 60, y + 10)], shade, opacity=0.6)
    up = 1 if laughs else -1
    for eye in (x - 38, x + 38):
        svg += brush([(eye - 24, y - 26), (eye, y - 26 - 14 * up), (eye + 24, y - 26)], [0, 18, 0], BLACK)
        svg += brush([(eye - 28, y - 54 + 6 * up), (eye, y - 66), (eye + 28, y - 54 + 6 * up)], [0, 8, 0], shade)
    if laughs:
        mouth = [Corner(x - 46, y + 26), (x, y + 42), Corner(x + 46, y + 26), (x + 30, y + 66), (x, y + 78),
                 (x - 30, y + 66)]
    else:
        mouth = [Corner(x - 40, y + 72), (x - 26, y + 40), (x, y + 32), (x + 26, y + 40), Corner(x + 40, y + 72),
                 (x, y + 54)]
    return rotated(degrees, x, y, svg + shape(mouth, BLACK))


def goat():
    """A puppet on strings."""
    svg = rect(-150, -560, 300, 18, WOOD, radius=6)
    for top, x, y in ((-120, -92, -180), (-30, -30, -400), (40, 30, -400), (120, 92, -180)):
        svg += line([(top, -546), (x, y)], 3, "#F0E0CC")
    svg += shape([(-94, -150), (-60, -230), (60, -230), (94, -150), (70, -80), (-70, -80)], "#E0563F")
    svg += circle(0, -190, 9, "#F6C46B")
    svg += circle(0, -140, 9, "#F6C46B")
    for side in (-1, 1):  # legs
        svg += brush([(side * 38.5, -90), (side * 42, -40), (side * 38.5, 0)], [26, 20, 24], "#F3E2CC")
        svg += rect(side * 38.5 - 14, -14, 30, 20, "#4A2A2E", radius=5)
    for side in (-1, 1):  # arms
        svg += brush([(side * 72, -200), (side * 99, -170), (side * 103.5, -120)], [26, 22, 20], "#F3E2CC")
    for side in (-1, 1):  # horns
        svg += brush([(side * 25, -380), (side * 55, -440), (side * 75, -420)], [24, 18, 4], "#A8764E")
    svg += leaf(-45, -340, 80, math.pi - 0.3, 30, "#E0C4A4")  # ears
    svg += leaf(45, -340, 80, 0.3, 30, "#E0C4A4")
    svg += shape([(-54, -360), (0, -396), (54, -360), (44, -280), (26, -236), (0, -226), (-26, -236), (-44, -280)],
                 "#F6E9D6")
    for x in (-26, 26):
        svg += circle(x, -332, 13, "#F6B73C")
        svg += rect(x - 9, -335, 18, 6, BLACK, radius=3)
    svg += brush([(-12, -258), (0, -250), (12, -258)], [0, 6, 0], "#7A4A50")
    svg += brush([(0, -232), (6, -204), (-2, -176)], [16, 12, 0], "#C9A27A")  # the beard
    return svg


def plane():
    """A model of a small red plane, on two strings."""
    svg = line([(-30, -230), (-30, -420)], 3, "#5A4A58")
    svg += line([(60, -220), (60, -420)], 3, "#5A4A58")
    svg += shape([(-190, -110), (-150, -160), (-40, -176), (90, -150), (200, -150), (210, -120), (90, -84),
                  (-60, -66), (-160, -76)], "#D9402F")
    svg += brush([(-170, -126), (-60, -156), (90, -136), (190, -138)], [4, 14, 10, 4], "#FF9E84", opacity=0.8)
    svg += brush([(-176, -96), (0, -94), (200, -130)], [12, 14, 8], "#FFF6E8")
    svg += polygon([(160, -146), (206, -230), (226, -226), (212, -134)], "#D9402F")
    svg += polygon([(-60, -170), (-34, -214), (40, -208), (66, -158)], "#BFDCE4")  # the cockpit
    svg += rect(-2, -212, 6, 50, "#D9402F")
    svg += shape([(-110, -232), (-90, -250), (130, -232), (140, -216), (-100, -212)], "#B5303E")  # the wing
    svg += line([(-60, -214), (-80, -110)], 6, "#5A3438")
    svg += line([(70, -216), (30, -110)], 6, "#5A3438")
    svg += line([(-90, -80), (-100, -30)], 9, "#3A3448")
    svg += circle(-100, -24, 24, "#2A2030")
    svg += circle(-100, -24, 10, "#D8D2CC")
    svg += ellipse(-196, -112, 12, 84, "#D8D2CC", opacity=0.5)  # the propeller
    svg += circle(-192, -112, 14, "#F6C46B")
    return svg
