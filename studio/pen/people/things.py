"""A thing from each person's story, which stands beside them in their photos. What hangs is in wall_things.py.

Each thing is about 300 wide, stands on 0 0 and grows upwards; `shelf` carries what would float. A new thing is a
function, and its name in THINGS.
"""
import math

from curves import Corner, moved
from lights import glow
from people import wall_things as wall
from plants import leaf, plant
from svg import brush, circle, element, ellipse, line, path, polygon, rect, rotated, shape

BLACK = "#2A1B2E"
BRASS = "#E8B45A"
DARK = "#3A2438"
WOOD = "#8A5A42"


def shelf():
    svg = rect(-190, 0, 380, 20, "#B5774F", radius=4)
    svg += rect(-190, 0, 380, 7, "#EDB98C", radius=3)
    svg += rect(-184, 20, 368, 14, DARK, radius=3, opacity=0.22)
    for x in (-140, 120):
        svg += path(f"M{x} 20h16v52q-12-6-16-20z", "#8A5440")
    return svg


# --- Food and the sea ------------------------------------------------------------------------------------------------

def limpets():
    """Four limpets in a jar of water."""
    svg = rect(-90, -150, 180, 150, "#CFE6E4", radius=22, opacity=0.75)
    svg += rect(-90, -70, 180, 70, "#7FB0B0", radius=20, opacity=0.8)
    svg += rect(-78, -138, 12, 116, "#FFFFFF", radius=6, opacity=0.6)
    svg += rect(-98, -160, 196, 18, "#F6F0E6", radius=7)
    for x, y, size, colour in ((-46, -8, 30, "#C98F7A"), (14, -8, 36, "#E8C49A"), (60, -10, 24, "#A8707A"),
                               (-16, -40, 26, "#F0DCC0")):
        svg += path(f"M{x - size} {y}L{x - size * 0.12} {y - size * 0.95}L{x + size * 0.1} {y - size * 0.95}"
                    f"L{x + size} {y}z", colour)
        for aside in (-0.7, 0, 0.7):
            svg += line([(x, y - size * 0.9), (x + aside * size * 0.8, y - 2)], 3, "#7A4A50", opacity=0.5)
    return svg


def ferry():
    svg = shape([Corner(-190, -76), Corner(190, -84), (160, -10), Corner(130, 0), Corner(-140, 0), (-172, -20)],
                "#B5303E")
    svg += brush([(-188, -62), (0, -58), (186, -70)], 14, "#FFF6E8")
    svg += rect(-130, -136, 250, 62, "#FFF6E8", radius=10)  # two decks and the funnel
    svg += rect(-84, -190, 150, 58, "#FFF0D8", radius=10)
    svg += rect(-40, -250, 56, 64, "#2F6B80", radius=5)
    svg += rect(-40, -232, 56, 14, "#F0B04A")
    for i in range(6):
        svg += rect(-112 + i * 38, -120, 22, 24, "#4E7488", radius=5)
    for i in range(4):
        svg += rect(-70 + i * 34, -176, 20, 22, "#4E7488", radius=4)
    svg += line([(100, -130), (100, -240)], 6, "#7A4A3A")  # the flag
    svg += polygon([(102, -238), (150, -224), (102, -208)], "#F0B04A")
    svg += brush([(-10, -260), (10, -300), (-16, -340)], [8, 24, 0], "#FFFFFF", opacity=0.6)
    svg += rect(-150, -8, 290, 10, "#7A4A3A", radius=4)
    return svg


def tins():
    """Six tins in a pile, without labels."""
    svg = ""
    for x, y, colour in ((-110, 0, "#C9CED4"), (0, 0, "#D8DCE0"), (110, 0, "#BFC6CE"), (-56, -124, "#D8DCE0"),
                         (56, -124, "#C9CED4"), (0, -248, "#D8DCE0")):
        svg += rect(x - 48, y - 118, 96, 112, colour, radius=5)
        svg += rect(x + 20, y - 118, 28, 112, "#6A7488", radius=5, opacity=0.35)
        svg += rect(x - 36, y - 112, 11, 100, "#FFFFFF", radius=5, opacity=0.8)
        for i in range(4):
            svg += rect(x - 48, y - 96 + i * 24, 96, 3, "#8A94A4", opacity=0.6)
        svg += ellipse(x, y - 6, 48, 8, "#8A94A4")
        svg += ellipse(x, y - 118, 48, 9, "#EEF1F3")
        svg += ellipse(x, y - 118, 38, 6, "#B5BCC6")
    return svg


def loaves():
    """A loaf of bread beside a paper bag."""
    svg = rect(40, -230, 120, 230, "#D9A878", radius=4)
    svg += polygon([(40, -230), (58, -246), (78, -230), (98, -246), (118, -230), (138, -246), (160, -230)], "#D9A878")
    svg += rect(134, -230, 26, 230, "#A8744E", opacity=0.5)
    for i in range(4):
        svg += rect(60, -170 + i * 24, 66 - i % 2 * 20, 5, "#5A3438", radius=2)
    svg += shape([Corner(-170, 0), (-176, -60), (-130, -112), (-50, -122), (24, -100), (54, -44), Corner(48, 0)],
                 "#C47A3E")
    svg += brush([(-160, -50), (-110, -98), (-40, -108), (20, -80)], [4, 20, 22, 4], "#F0B46E", opacity=0.8)
    for x in (-136, -88, -40):  # cuts in the crust
        svg += brush([(x, -96), (x + 26, -60), (x + 34, -22)], [3, 13, 3], "#FBE3B8")
    for x in (-110, -62, -14):
        svg += brush([(x + 30, -100), (x + 4, -66), (x - 22, -34)], [2, 8, 2], "#FBE3B8", opacity=0.8)
    return svg


def buns():
    """Cinnamon buns, still warm."""
    svg = ellipse(0, -16, 180, 22, "#D9C4B4")
    svg += ellipse(0, -24, 176, 20, "#FFFDF6")
    for x, y, size in ((-100, -62, 56), (4, -66, 60), (104, -60, 54), (-48, -140, 54), (58, -142, 56), (4, -212, 52)):
        svg += ellipse(x, y + 10, size, size * 0.7, "#8A4A2E")
        svg += ellipse(x, y, size, size * 0.74, "#D98F4E")
        svg += brush([(x + size * 0.72, y), (x, y - size * 0.5), (x - size * 0.66, y), (x, y + size * 0.42),
                      (x + size * 0.4, y), (x, y - size * 0.2), (x - size * 0.25, y + 2), (x + 4, y + 8)],
                     [4, 9, 9, 9, 8, 7, 6, 2], "#7A3A24", opacity=0.85, steps=26)
        for aside, below in ((-0.5, -0.3), (0.1, -0.6), (0.5, -0.2), (-0.2, 0.2), (0.3, 0.3)):  # sugar
            svg += circle(x + aside * size, y + below * size, 4, "#FFF9EE")
    svg += brush([(-30, -280), (0, -330), (-26, -390), (6, -440)], [3, 16, 16, 0], "#FFFFFF", opacity=0.5, steps=9)
    return svg


# --- Animals and figures ---------------------------------------------------------------------------------------------

def owl():
    """On a branch."""
    svg = brush([(-190, 10), (-60, -4), (60, 8), (200, -14)], [26, 30, 26, 14], "#7A4A3A")
    svg += brush([(100, 0), (150, -50), (190, -60)], [14, 9, 0], "#7A4A3A")
    svg += leaf(170, -56, 50, -0.8, 20, "#5E8F68")
    svg += leaf(-150, 0, 50, -2, 20, "#5E8F68")
    svg += shape([(-84, -10), (-100, -120), (-88, -220), (0, -262), (88, -220), (100, -120), (84, -10), (0, 14)],
                 "#A8764E")
    svg += polygon([(-86, -210), (-80, -284), (-30, -246)], "#A8764E")
    svg += polygon([(86, -210), (80, -284), (30, -246)], "#A8764E")
    svg += shape([(-54, -10), (-62, -100), (0, -140), (62, -100), (54, -10), (0, 8)], "#F0D8B0")
    for x, y in ((-28, -88), (0, -96), (28, -88), (-34, -56), (-4, -62), (28, -56), (-18, -28), (14, -28)):
        svg += brush([(x - 13, y - 8), (x, y + 6), (x + 13, y - 8)], [0, 8, 0], "#A8764E")
    for x in (-40, 40):
        svg += circle(x, -186, 45, "#F6E6C8")
        svg += circle(x, -186, 29, "#F6B73C")
        svg += circle(x, -186, 18, BLACK)
        svg += circle(x - 7, -194, 6, "#FFF")
    svg += polygon([(-13, -172), (13, -172), (0, -142)], "#E0763F")
    svg += shape([(70, -180), (104, -130), (100, -40), (70, 0), (58, -80)], "#7E5238")  # the wings
    svg += shape([(-70, -180), (-104, -130), (-100, -40), (-70, 0), (-58, -80)], "#8E6042")
    for x in (-40, -24, 16, 32):  # the claws
        svg += rect(x, -6, 12, 26, "#E0A33C", radius=6.0)
    return svg


def bear():
    """A bear carved from wood."""
    fur, dark, light = "#B5713F", "#7E4A30", "#E8AE74"
    svg = rect(-130, -34, 260, 34, "#8A5A3E", radius=8)
    svg += ellipse(0, -34, 130, 16, "#E0A872")
    svg += ellipse(0, -34, 80, 9, "#B5805A", opacity=0.6)
    svg += shape([Corner(-104, -34), (-116, -150), (-78, -250), (0, -276), (78, -250), (116, -150), Corner(104, -34)],
                 fur)
    svg += shape([(40, -264), (78, -250), (116, -150), Corner(104, -34), Corner(50, -34), (74, -140)], dark,
                 opacity=0.7)
    svg += shape([Corner(-56, -36), (-62, -130), (0, -186), (62, -130), Corner(56, -36)], light, opacity=0.55)
    for x in (-66, 66):
        svg += circle(x, -392, 30, fur)
        svg += circle(x, -390, 16, dark)
    svg += shape([(-92, -330), (-70, -398), (0, -416), (70, -398), (92, -330), (60, -268), (0, -252), (-60, -268)], fur)
    svg += ellipse(0, -304, 46, 34, light)
    svg += ellipse(0, -322, 19, 13, BLACK)
    svg += brush([(-20, -292), (0, -282), (20, -292)], [0, 6, 0], BLACK)
    for x in (-34, 34):
        svg += circle(x, -352, 9, BLACK)
        svg += circle(x - 3, -355, 3, "#FFF")
    for x, y in ((-84, -210), (-92, -150), (-70, -110), (-40, -230), (-76, -360), (24, -230), (-20, -400)):
        svg += brush([(x, y), (x + 6, y + 26), (x + 2, y + 52)], [0, 6, 0], dark, opacity=0.7)  # marks of the knife
    for x in (-70, 70):  # the paws
        svg += shape([(x - 24, -150), (x, -166), (x + 24, -150), (x + 26, -96), (x, -80), (x - 26, -96)], fur)
    return svg


def angel():
    """A figure with a bell in its hands."""
    white, shade = "#F3EADF", "#C9B4B8"
    svg = rect(-80, -40, 160, 40, shade, radius=5)
    svg += rect(-80, -40, 160, 12, white, radius=4)
    for side in (-1, 1):  # the wings
        svg += shape([(side * 20, -260), (side * 100, -350), (side * 150, -310), (side * 145, -200),
                      (side * 100, -130), (side * 30, -170)], white)
        for i in range(3):
            svg += brush([(side * 40, -250 + i * 26), (side * 90, -240 + i * 30),
                          (side * (138 - i * 14), -250 + i * 40)], [0, 7, 0], shade)
    svg += shape([Corner(-60, -40), (-50, -160), (-40, -250), (0, -270), (40, -250), (50, -160), Corner(60, -40)],
                 white)
    for x in (-32, 0, 34):
        svg += brush([(x * 0.4, -220), (x, -120), (x * 1.2, -44)], [0, 9, 5], shade)
    svg += circle(0, -306, 42, white)
    svg += shape([(-44, -300), (-46, -340), (0, -362), (46, -340), (44, -300), (24, -330), (-24, -330)], "#E0CCB8")
    svg += brush([(-20, -300), (-13, -295), (-6, -300)], [0, 4, 0], "#7A5A64")
    svg += brush([(6, -300), (13, -295), (20, -300)], [0, 4, 0], "#7A5A64")
    svg += brush([(-10, -282), (0, -277), (10, -282)], [0, 4, 0], "#A8707A")
    svg += element("ellipse", cx=0, cy=-376, rx=44, ry=11, fill="none", stroke="#F0B83C", stroke_width=8)
    svg += path("M-30-170h60q-2 44 16 58h-92q18-14 16-58z", BRASS)  # the bell
    svg += circle(0, -106, 10, "#B5803A")
    return svg


def chess():
    """A board with four pieces on it."""
    svg = ""
    for column in range(8):
        for row in range(4):
            left, right = (-170 + x * 42.5 + (3 - row) * 7 * (1 - x / 4) for x in (column, column + 1))
            bottom = -16 - row * 17
            svg += polygon([(left, bottom), (right, bottom), (right, bottom - 17), (left, bottom - 17)],
                           "#FBE9CC" if (column + row) % 2 else "#8A4A3E")
    svg += rect(-178, -18, 360, 20, "#5A342A", radius=4)
    svg += rect(-178, -18, 360, 6, "#C98A62", radius=3)
    white, black = ("#FFF6E4", "#D9BFA0"), ("#4A2A38", "#241422")
    svg += pawn(-116, -40, 1.1, *white)
    svg += pawn(30, -64, 1, *black)
    svg += king(-40, -34, 1.35, *white)
    svg += bishop(112, -34, 1.35, *black)
    return svg


def pawn(x, y, size, colour, shade):
    return foot_of_piece(x, y, size, colour, shade) + circle(x, y - 98 * size, 16 * size, colour)


def king(x, y, size, colour, shade):
    svg = foot_of_piece(x, y, size, colour, shade)
    svg += path(f"M{x - 17 * size} {y - 84 * size}l{-7 * size} {-44 * size}h{48 * size}l{-7 * size} {44 * size}z",
                colour)
    svg += rect(x - 3 * size, y - 156 * size, 7 * size, 28 * size, colour)
    svg += rect(x - 11 * size, y - 148 * size, 22 * size, 7 * size, colour)
    return svg


def bishop(x, y, size, colour, shade):
    svg = foot_of_piece(x, y, size, colour, shade)
    svg += shape([Corner(x - 16 * size, y - 82 * size), (x - 24 * size, y - 126 * size), (x - 8 * size, y - 152 * size),
                  Corner(x + 10 * size, y - 160 * size), (x + 22 * size, y - 120 * size),
                  Corner(x + 14 * size, y - 82 * size)], colour)
    svg += circle(x - 4 * size, y - 128 * size, 3.5 * size, shade)
    return svg


def foot_of_piece(x, y, size, colour, shade):
    svg = ellipse(x, y, 25 * size, 8 * size, shade)
    svg += path(f"M{x - 20 * size} {y - 2}Q{x - 8 * size} {y - 44 * size} {x - 9 * size} {y - 80 * size}h{18 * size}"
                f"Q{x + 8 * size} {y - 44 * size} {x + 20 * size} {y - 2}z", colour)
    svg += path(f"M{x + 3 * size} {y - 80 * size}h{6 * size}Q{x + 8 * size} {y - 44 * size} {x + 20 * size} {y - 2}"
                f"h{-12 * size}z", shade, opacity=0.7)
    svg += ellipse(x, y - 82 * size, 16 * size, 5 * size, shade)
    return svg


# --- Music and sound -------------------------------------------------------------------------------------------------

def radio():
    svg = line([(96, -200), (150, -390)], 6, "#D8D2CC")  # the aerial
    svg += circle(150, -392, 8, "#FFF6E8")
    svg += rect(-150, -206, 300, 206, "#7A3E30", radius=40)
    svg += rect(-150, -206, 300, 194, "#C9763F", radius=40)
    svg += rect(-134, -198, 268, 22, "#F0B07A", radius=11, opacity=0.7)
    svg += rect(-128, -164, 140, 128, "#F3DDBA", radius=16)  # the loudspeaker
    for i in range(9):
        svg += rect(-118 + i * 15, -154, 6, 108, "#B5805A", radius=3)
    svg += rect(28, -164, 100, 50, "#FFE9A8", radius=9)  # the scale
    svg += rect(74, -160, 4, 42, "#E0402F")
    for i in range(8):
        svg += rect(36 + i * 11, -152, 2.5, 12 if i % 3 else 20, "#8A5A3E")
    for x in (52, 106):
        svg += circle(x, -70, 24, "#5A3028")
        svg += circle(x, -73, 21, "#F6E6CC")
        svg += rect(x - 2, -92, 4, 15, "#8A5A3E")
    return svg


def piano():
    """An upright piano with a sheet of music, and a plant on its lid."""
    svg = rect(-190, -330, 380, 330, "#5A2A2E", radius=10)
    svg += rect(-202, -350, 404, 30, "#7E3E38", radius=8)
    svg += rect(-202, -350, 404, 9, "#D98A6A", radius=5)
    svg += rect(-160, -300, 320, 90, "#7E3E38", radius=6)
    svg += rect(-200, -168, 400, 30, "#3A1A24", radius=5)
    svg += rect(-184, -190, 368, 30, "#FFF9EE", radius=3)  # the keys
    for i in range(19):
        svg += rect(-184 + i * 20.4, -190, 1.6, 30, "#B59A90")
    for i in range(18):
        if i % 7 not in (2, 6):
            svg += rect(-170 + i * 20.4, -190, 11, 18, BLACK, radius=2)
    svg += rect(-180, -138, 30, 138, "#4A2028", radius=5)
    svg += rect(150, -138, 30, 138, "#4A2028", radius=5)
    svg += rect(-60, -290, 120, 84, "#FFF6E4", radius=3)  # the music
    for i in range(5):
        svg += rect(-50, -276 + i * 14, 100, 2, "#5A4A50")
    for x, y in ((-34, -240), (-8, -250), (20, -236), (40, -246)):
        svg += ellipse(x, y, 6, 5, BLACK)
        svg += rect(x + 4, y - 26, 2, 26, BLACK)
    svg += plant(-115, -430, 150, ["#5E9474", "#86B07E", "#3F7460"], seed=4, leaves=11)
    svg += rect(-150, -440, 70, 92, "#F0B04A", radius=9)
    return svg


def microphone():
    """For sounds outdoors: on a tripod, in a fur against the wind."""
    svg = line([(0, 0), (0, -330)], 12, "#3A3448")
    for x in (-90, 90, 10):
        svg += brush([(0, -40), (x, 0)], [12, 8], "#3A3448")
    fur = shape([(-60, -340), (-46, -420), (40, -440), (140, -430), (176, -370), (150, -306), (40, -292), (-40, -300)],
                "#8C8796")
    for x, y, aside in ((-40, -370, -14), (-10, -410, -6), (20, -360, -8), (50, -420, 4), (80, -370, -4),
                        (110, -410, 6), (130, -360, 8), (40, -320, -6), (0, -330, -10), (100, -330, 2)):
        fur += brush([(x, y), (x + aside, y + 26)], [7, 0], "#B9B4C0")
    svg += rotated(-24, 0, -340, fur + rect(-90, -366, 60, 44, "#2E2A3A", radius=12))
    svg += brush([(-40, -330), (-100, -200), (-60, -60), (-120, 0)], 5, "#2E2A3A", steps=12)  # the cable
    return svg


def crooner():
    """An old microphone on a brass stand."""
    svg = line([(0, 0), (0, -330)], 13, BRASS)
    svg += ellipse(0, -4, 100, 18, "#8A5A38")
    svg += ellipse(0, -10, 96, 15, BRASS)
    svg += line([(-4, -20), (-4, -320)], 3, "#FFF3C8")
    svg += rect(-66, -560, 132, 240, "#5A4A5E", radius=62)
    svg += rect(-58, -552, 116, 224, "#E4DEE6", radius=56)
    for i in range(3):
        svg += rect(-50, -520 + i * 26, 100, 12, "#5A4A5E", radius=6)
    svg += rect(-62, -440, 124, 22, BRASS, radius=6)
    for i in range(5):
        svg += rect(-44 + i * 19, -404, 11, 66, "#5A4A5E", radius=5)
    svg += brush([(-44, -420), (-46, -500), (-20, -540)], [2, 12, 2], "#FFFFFF", opacity=0.9)
    return svg


# --- Furniture -------------------------------------------------------------------------------------------------------

def chair():
    """A chair with a padded green back."""
    svg = ""
    for x, aside in ((-100, -14), (100, 14), (-60, 0), (60, 0)):
        svg += brush([(x, -120), (x + aside, 0)], [20, 12], "#7A4636")
    svg += shape([Corner(-116, -170), (-128, -360), (-80, -430), (0, -446), (80, -430), (128, -360),
                  Corner(116, -170)], "#7A4636")
    svg += shape([Corner(-96, -180), (-106, -350), (-64, -408), (0, -420), (64, -408), (106, -350), Corner(96, -180)],
                 "#2F7A70")
    svg += shape([(50, -412), (106, -350), Corner(96, -180), Corner(46, -180), (60, -320)], "#1E5258", opacity=0.6)
    for x, y in ((-50, -340), (0, -360), (50, -340), (-26, -280), (26, -280), (-50, -230), (0, -230), (50, -230)):
        svg += circle(x, y, 9, "#F0C46B")  # a button, and the folds that lead to it
        svg += brush([(x - 32, y - 30), (x - 6, y - 4)], [0, 6], "#1E5258", opacity=0.6)
        svg += brush([(x + 32, y - 30), (x + 6, y - 4)], [0, 6], "#1E5258", opacity=0.6)
    svg += rect(-136, -190, 272, 74, "#3B9486", radius=32)
    svg += rect(-130, -186, 260, 22, "#8FD0BC", radius=11, opacity=0.6)
    svg += rect(-126, -124, 252, 18, "#7A4636", radius=7)
    return svg


def lamp():
    """The ugliest table lamp in town."""
    svg = glow(0, -300, 240, "#FFD98A", opacity=0.75)
    svg += shape([Corner(-50, 0), (-60, -40), (-20, -80), (-60, -130), (-20, -190), (20, -190), (60, -130),
                  (20, -80), (60, -40), Corner(50, 0)], "#5EB0A0")
    svg += brush([(-34, -20), (-40, -44), (-8, -84), (-40, -130), (-14, -176)], [3, 10, 8, 10, 3], "#D4F3E4",
                 opacity=0.8, steps=12)
    svg += shape([Corner(-140, -200), (-120, -290), (-60, -370), (30, -390), (100, -330), Corner(150, -210),
                  (80, -226), (0, -196), (-70, -222)], "#F08A5E")
    for x in (-90, -30, 34, 92):
        svg += brush([(x * 0.5, -376), (x, -300), (x * 1.25, -214)], [3, 16, 9], "#B5305E", opacity=0.75)
    for x in (-132, -70, 0, 76, 144):
        svg += circle(x, -196 + abs(x) * 0.1, 12, "#F6D03C")
    svg += brush([(30, -388), (50, -420), (20, -440), (40, -462)], [12, 14, 12, 4], "#7559C4", steps=9)
    return svg


def standard():
    """The only lamp in a flat: thin, tall, expensive."""
    svg = glow(60, -560, 250, "#FFE9B0", opacity=0.8)
    svg += ellipse(0, -4, 70, 11, "#3A3448")
    svg += brush([(0, -6), (-30, -300), (-10, -560), (60, -640), (110, -600)], 9, "#3A3448", steps=26)
    svg += path("M40 -520q6-96 74-96t74 96z", "#F6F0E6")
    svg += path("M128 -615q56 14 60 95h-44z", "#D9B89A", opacity=0.7)
    svg += ellipse(114, -520, 74, 10, "#FFF8DC")
    return svg


def cards():
    """A card index with one drawer open."""
    svg = rect(-170, -330, 340, 330, "#5A342A", radius=8)
    svg += rect(-170, -330, 340, 12, "#D99A66", radius=6)
    for column in range(3):
        for row in range(4):
            x, y = -158 + column * 107, -308 + row * 76
            svg += rect(x, y, 100, 68, "#B5774F", radius=5)
            svg += rect(x, y, 100, 8, "#E5AE80", radius=4, opacity=0.8)
            svg += rect(x + 24, y + 16, 52, 20, "#FFF6E4", radius=2)
            svg += rect(x + 32, y + 23, 36, 4, "#7A4A50", radius=2)
            svg += circle(x + 50, y + 50, 7, BRASS)
    svg += rect(-54, -260, 108, 34, "#2A1824", radius=3)  # the open drawer, with its cards
    for i in range(5):
        svg += rect(-46 + i * 3, -290 + i * 6, 92 - i * 4, 50, "#FFF6E4" if i % 2 else "#F3DDBA", radius=2)
    svg += rect(-58, -236, 116, 76, "#C98A5E", radius=5)
    svg += rect(-58, -236, 116, 9, "#F0C08A", radius=4)
    svg += rect(-28, -214, 56, 22, "#FFF6E4", radius=2)
    svg += circle(0, -176, 8, BRASS)
    return svg


def easel():
    """With a painting of a hand."""
    svg = line([(-10, -600), (-150, 0)], 15, "#A86A46")
    svg += line([(10, -600), (150, 0)], 15, "#A86A46")
    svg += rect(-8, -640, 16, 560, "#C98A5E", radius=4)
    svg += rect(-160, -200, 320, 20, "#C98A5E", radius=5)
    svg += rect(-134, -560, 280, 362, "#3A1E30", radius=3, opacity=0.3)
    svg += rect(-144, -570, 288, 368, "#FFF9EE", radius=3)
    svg += rect(-130, -556, 260, 340, "#5E8FA8")
    svg += shape([(-130, -340), (-40, -380), (60, -350), (130, -390), Corner(130, -216), Corner(-130, -216)], "#3F6C88")
    svg += brush([(-120, -216), (-70, -300), (-20, -380)], [96, 84, 70], "#E8A878")
    for x, aside, below in ((-48, -16, 24), (-24, -2, 0), (0, 14, 6), (20, 30, 30)):  # the fingers
        svg += brush([(x, -370), (x + aside, -420), (x + aside * 1.3, -470 + below)], [26, 23, 12], "#E8A878", steps=9)
    svg += brush([(0, -350), (40, -360), (66, -390)], [28, 24, 12], "#E8A878")
    svg += brush([(-100, -230), (-44, -330), (-20, -420)], [0, 16, 4], "#FFDCB4", opacity=0.8)
    for x, colour in ((-120, "#2F5FA8"), (-92, "#F0B04A"), (-64, "#D9402F")):  # blots of paint
        svg += circle(x, -186, 9, colour)
    return svg


# --- Outdoors --------------------------------------------------------------------------------------------------------

def slide():
    """A water slide with its ladder and a roof."""
    svg = line([(60, 0), (74, -420)], 12, "#3F6C8A")
    svg += line([(130, 0), (144, -420)], 12, "#3F6C8A")
    for i in range(8):
        svg += rect(66 + i * 1.5, -40 - i * 48, 76, 9, "#F0B04A", radius=4)
    chute = [(110, -410), (40, -340), (-60, -270), (-40, -190), (-90, -110), (-180, -40), (-230, -30)]
    svg += brush(chute, [70, 76, 80, 78, 80, 76, 70], "#B5303E", steps=22)
    svg += brush(moved(chute, 0, -12), [44, 50, 54, 52, 54, 50, 44], "#F0605A", steps=22)
    svg += brush([(96, -424), (30, -366), (-64, -290), (-52, -210), (-100, -132)], [4, 12, 12, 10, 3], "#FFC4B0",
                 opacity=0.8, steps=16)
    svg += rect(50, -426, 120, 16, "#F0B04A", radius=6)
    svg += polygon([(40, -500), (112, -560), (184, -500)], "#2F8F84")
    svg += line([(64, -420), (64, -500)], 8, "#3F6C8A")
    svg += line([(160, -420), (160, -500)], 8, "#3F6C8A")
    return svg


def bicycle():
    """A red bicycle with a box on its handlebar."""
    svg = wheel(-130, -110, 104)
    svg += wheel(150, -110, 104)
    for tube in (((-130, -110), (-60, -270)), ((-60, -270), (20, -110)), ((-130, -110), (20, -110)),
                 ((20, -110), (116, -268)), ((-60, -262), (112, -262)), ((116, -290), (150, -110))):
        svg += line(tube, 13, "#E0563F")
    svg += rect(-104, -300, 84, 18, DARK, radius=9)  # the saddle
    svg += line([(-60, -270), (-62, -290)], 9, DARK)
    svg += brush([(112, -288), (108, -324), (150, -330), (170, -306)], 10, DARK, steps=9)  # the handlebar
    svg += circle(20, -110, 25, BRASS)
    svg += circle(20, -110, 12, DARK)
    svg += rect(60, -400, 130, 84, "#2F8F84", radius=10)
    svg += rect(60, -400, 130, 20, "#5EC0AC", radius=8)
    svg += ellipse(125, -352, 34, 20, "#FFF3E0")
    return svg


def wheel(x, y, radius):
    svg = element("circle", cx=x, cy=y, r=radius, fill="none", stroke="#2E2A3A", stroke_width=13)
    svg += element("circle", cx=x, cy=y, r=radius - 11, fill="none", stroke="#D8D2CC", stroke_width=5)
    for i in range(12):
        angle = i * 0.524
        svg += line([(x, y), (x + (radius - 12) * math.cos(angle), y + (radius - 12) * math.sin(angle))], 2, "#D8D2CC")
    svg += circle(x, y, 9, BRASS)
    return svg


def hive():
    """A beehive of three boxes, and six bees."""
    svg = ""
    for y, colour in ((-96, "#F6D9A0"), (-188, "#BFDCD8"), (-280, "#F3C6A8")):
        svg += rect(-116, y, 232, 92, colour, radius=5)
        svg += rect(70, y, 46, 92, "#7A4A50", radius=5, opacity=0.2)
        svg += rect(-116, y, 232, 9, "#FFFFFF", radius=4, opacity=0.5)
        svg += rect(-34, y + 34, 68, 14, "#7A4A3A", radius=7, opacity=0.7)
    svg += rect(-132, -306, 264, 28, WOOD, radius=6)
    svg += rect(-132, -306, 264, 9, "#D9A27A", radius=4)
    svg += rect(-60, -14, 120, 14, "#4A2A2E", radius=5)
    for x, y in ((-150, -340), (-60, -372), (60, -350), (150, -300), (170, -200), (-170, -220)):
        svg += ellipse(x - 5, y - 10, 11, 7, "#FFFFFF", opacity=0.75)
        svg += ellipse(x, y, 13, 9, "#F6B73C")
        svg += rect(x - 3, y - 9, 5, 18, DARK, radius=2)
    return svg


def stop():
    """The stop of line 12, with its timetable."""
    svg = rect(-7, -560, 14, 560, "#3A3448", radius=5)
    svg += rect(-96, -640, 192, 150, "#F6C43C", radius=16)
    svg += rect(-84, -628, 168, 126, "#2E2A3A", radius=10)
    svg += rect(-46, -606, 18, 84, "#F6C43C", radius=3)  # the 1, then the 2
    svg += polygon([(-60, -590), (-46, -606), (-28, -606), (-28, -590)], "#F6C43C")
    svg += brush([(-2, -584), (14, -606), (42, -598), (42, -570), (4, -530)], 17, "#F6C43C", steps=14)
    svg += rect(-6, -538, 58, 17, "#F6C43C", radius=3)
    svg += rect(-72, -470, 144, 190, "#FFF6E4", radius=6)
    svg += rect(-72, -470, 144, 34, "#E0563F", radius=6)
    for i in range(6):
        svg += rect(-58, -420 + i * 22, 30, 8, "#4A3A50", radius=3)
        svg += rect(-18, -420 + i * 22, 70 - i % 3 * 18, 8, "#A89AA4", radius=3)
    return svg


def meter():
    """A parking meter with a parking ticket."""
    svg = rect(-12, -330, 24, 330, "#6A7480", radius=5)
    svg += rect(-70, -14, 140, 14, "#4A5460", radius=6)
    svg += rect(-84, -560, 168, 250, "#4E6A88", radius=60)
    svg += rect(40, -540, 40, 214, "#2E3E58", radius=30, opacity=0.6)
    svg += rect(-62, -530, 124, 110, "#DCEBEE", radius=46)  # the dial
    svg += brush([(0, -440), (34, -500)], [9, 3], "#E0402F")
    for angle in (0.3, 0.9, 1.57, 2.2, 2.8):
        svg += line([(48 * math.cos(angle), -440 - 62 * math.sin(angle)),
                     (56 * math.cos(angle), -440 - 74 * math.sin(angle))], 5, "#3A3448")
    svg += rect(-24, -396, 48, 12, "#1E2434", radius=6)
    svg += rect(-40, -372, 80, 34, "#F6C43C", radius=5)
    ticket = rect(40, -350, 96, 130, "#FFFDF4", radius=3)
    ticket += rect(40, -350, 96, 28, "#E0402F", radius=3)
    for i in range(4):
        ticket += rect(52, -308 + i * 18, 70 - i % 2 * 20, 6, "#8A7A84", radius=3)
    svg += rotated(8, 60, -330, ticket)
    return svg


# Each drawing is named after its function. A new one comes last: the ids in the drawings depend on this order.
THINGS = [shelf, radio, limpets, loaves, slide, wall.thunder, wall.holds, ferry, owl, wall.guitar, chess, bear, bicycle,
          hive, wall.medals, chair, wall.ancestor, microphone, lamp, standard, wall.goat, wall.plane, wall.lot,
          wall.four, wall.lead, cards, stop, wall.paddles, meter, piano, buns, wall.helmet, crooner, wall.masks,
          wall.forecast, angel, wall.football, easel, wall.blackboard, wall.townmap, tins, wall.nets]
