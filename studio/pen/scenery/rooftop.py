"""A roof terrace at night: strings of lights, a sofa, two drinks, the lit city behind."""
import random

from lights import HEIGHT, WIDTH, glow, haze, string_of_lights
from plants import plant, pot
from svg import circle, ellipse, path, polygon, rect, shape

LIGHT = {"gain": [0.95, 0.87, 1.0], "lift": 0, "rim": "#FFB98A", "veil": "#6A3A86", "from": "right",
         "paint": {"sky": ["#2F1F5C", "#150E2E"], "dusk": ["#6A3A86"], "glow": ["#F58F7E", "#C65F86", "#E2708A"],
                   "houses": ["#4E2C70", "#8B4A8C", "#2A1A4C", "#A04E86"],
                   "sofa": ["#A24E74", "#7E3C6A", "#C4667E", "#B85A7A", "#E8878A"]}}
DARK = "#1A1030"


def rooftop():
    dice = random.Random(5)
    svg = sky(dice)
    svg += skyline(dice, 1300, "#8B4A8C", (60, 120), (60, 250), "#FFC58E", 0.1)
    svg += haze(1000, 1420, "#F58F7E", 0, 0.55)
    svg += skyline(dice, 1400, "#4E2C70", (80, 150), (100, 360), "#FFD08A", 0.2)
    svg += haze(1150, 1520, "#E2708A", 0, 0.5)
    svg += skyline(dice, 1540, "#2A1A4C", (120, 210), (60, 330), "#FFD98E", 0.25)
    svg += haze(1400, 1640, "#A04E86", 0, 0.35)
    svg += terrace()
    svg += glow(540, 1960, 640, "#FFB060", opacity=0.42, flat=0.42)
    for x in (96, 984):
        svg += rect(x - 6, 760, 12, 880, DARK)
    svg += string_of_lights(96, 770, 984, 770, 150, 12, "#FFF0C4", "#FFC46B", radius=10)
    svg += string_of_lights(-40, 640, 984, 770, 90, 11, "#FFF0C4", "#FFC46B", radius=9)
    svg += string_of_lights(96, 770, 1120, 620, 90, 11, "#FFF0C4", "#FFC46B", radius=9)
    for x, size, colour in ((70, 1.2, "#C4567A"), (230, 0.8, "#7559FF"), (1000, 1.25, "#D0705E")):
        svg += plant(x, 1650, 240 * size, ["#2F5A5E", "#46777A", "#244650"], seed=x, leaves=15)
        svg += pot(x, 1640, 120 * size, 130 * size, colour, "#2A1B44")
    svg += sofa()
    svg += table()
    return svg, LIGHT


def sky(dice):
    """Stars and the moon."""
    svg = rect(0, 0, WIDTH, 1500,
               [(0, "#150E2E"), (0.4, "#2F1F5C"), (0.72, "#6A3A86"), (0.9, "#C65F86"), (1, "#F58F7E")])
    for _ in range(110):
        svg += circle(dice.uniform(0, WIDTH), dice.uniform(0, 900), dice.choice((1.6, 2.2, 3)), "#FFF3E6",
                      opacity=round(dice.uniform(0.25, 0.9), 2))
    svg += glow(800, 470, 330, "#FFE6C8", opacity=0.45)
    svg += circle(800, 470, 74, "#FFF0DA")
    svg += circle(778, 456, 14, "#F2D8C2", opacity=0.7)
    svg += circle(824, 490, 20, "#F2D8C2", opacity=0.6)
    svg += circle(806, 432, 9, "#F2D8C2", opacity=0.6)
    return svg


def skyline(dice, y, colour, widths, heights, light, share_lit):
    """A row of towers, some with a mast, a gable or a box on the roof. Some of the lit windows are blue."""
    svg = ""
    x = -20
    while x < WIDTH + 20:
        width, height = dice.uniform(*widths), dice.uniform(*heights)
        top = y - height
        svg += rect(x, top, width, height + 500, colour, opacity=1)
        kind = dice.random()
        if kind < 0.25:
            svg += rect(x + width * 0.44, top - 60, 5, 60, colour, opacity=1)
        elif kind < 0.45:
            svg += polygon([(x + width * 0.2, top), (x + width * 0.5, top - 44), (x + width * 0.8, top)], colour,
                           opacity=1)
        elif kind < 0.6:
            svg += rect(x + width * 0.25, top - 22, width * 0.4, 22, colour, opacity=1)
        for column in range(int((width - 16) // 18)):
            for floor in range(int(height // 26) + 8):
                if dice.random() < share_lit:
                    svg += rect(x + 10 + column * 18, top + 18 + floor * 26, 9, 13,
                                light if dice.random() < 0.8 else "#9FD6E8", radius=1,
                                opacity=round(dice.uniform(0.45, 0.95), 2))
        x += width + dice.uniform(0, 10)
    return svg


def terrace():
    """The parapet, and the floor with its joints."""
    svg = rect(0, 1610, WIDTH, HEIGHT - 1610, [(0, "#4A2E5E"), (0.3, "#35214C"), (1, DARK)])
    svg += rect(0, 1580, WIDTH, 46, "#6B4478")
    svg += rect(0, 1580, WIDTH, 10, "#F3A08A", opacity=0.8)
    svg += rect(0, 1626, WIDTH, 18, DARK, opacity=0.5)
    for i in range(-4, 5):
        svg += polygon([(540 + i * 150, 1640), (546 + i * 150, 1640), (546 + i * 420, HEIGHT), (530 + i * 420, HEIGHT)],
                       DARK, opacity=0.35)
    for y in (1740, 1880, 2080):
        svg += rect(0, y, WIDTH, 5, DARK, opacity=0.35)
    return svg


def sofa():
    svg = glow(760, 2080, 380, "#100A20", flat=0.2)
    svg += rect(520, 1800, 480, 150, "#A24E74", radius=40)
    svg += rect(520, 1800, 480, 50, "#E8878A", radius=25, opacity=0.55)
    svg += rect(480, 1890, 560, 140, "#7E3C6A", radius=36)
    svg += rect(500, 1880, 250, 70, "#C4667E", radius=26)
    svg += rect(764, 1880, 256, 70, "#B85A7A", radius=26)
    svg += rect(560, 1826, 110, 96, "#F6B73C", radius=20)  # two cushions
    svg += rect(850, 1830, 110, 92, "#FFEBDD", radius=20)
    for x in (520, 1000):
        svg += rect(x - 7, 2026, 14, 40, DARK)
    return svg


def table():
    """A low table with two glasses and a candle."""
    svg = glow(260, 2180, 260, "#100A20", opacity=0.7, flat=0.2)
    svg += ellipse(260, 2050, 170, 38, DARK)
    svg += ellipse(260, 2040, 170, 36, "#8A5570")
    svg += ellipse(240, 2036, 120, 20, "#FFB98A", opacity=".45")
    for x in (170, 350):
        svg += rect(x - 5, 2060, 10, 130, DARK)
    for x in (210, 300):
        svg += path(f"M{x - 20} 1966h40l-8 44h-24z", "#FFEBDD", opacity=0.75)
        svg += path(f"M{x - 17} 1984h34l-5 26h-24z", "#FF6B7E", opacity=0.9)
        svg += rect(x - 2, 2010, 4, 26, "#FFEBDD")
        svg += ellipse(x, 2038, 18, 4, "#FFEBDD")
    svg += rect(246, 1996, 18, 38, "#FFF3E0", radius=3)
    svg += glow(255, 1986, 120, "#FFD48E", opacity=0.9)
    svg += shape([(255, 1968), (262, 1986), (255, 1996), (248, 1986)], "#FFE9B0")
    return svg
