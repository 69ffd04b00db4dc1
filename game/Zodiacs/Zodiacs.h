/*
 * Gives each sign a fixed number, so reordering the names is harmless but renumbering would change
 * the meaning of saved data.
 */
#pragma once

#include "engine/Core/Record.h"

/// The zodiac signs. Their numbers are saved.
enum class Zodiacs {
    Aquarius = 0,
    Aries = 1,
    Cancer = 2,
    Capricorn = 3,
    Gemini = 4,
    Leo = 5,
    Libra = 6,
    Pisces = 7,
    Sagittarius = 8,
    Scorpio = 9,
    Taurus = 10,
    Virgo = 11
};
DESCRIBE_ENUM(Zodiacs, Aquarius, Aries, Cancer, Capricorn, Gemini, Leo, Libra, Pisces, Sagittarius, Scorpio, Taurus,
              Virgo)
