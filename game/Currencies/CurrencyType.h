/*
 * Gives each currency a fixed number and describes the values by name.
 */
#pragma once

#include "engine/Core/Record.h"

/// All currencies. The numbers appear in saves and in configurations.
enum class CurrencyType {
    Gems = 0,
    Booster = 1,
    Swipes = 2,
    BlowAKissTickets = 3,
    PhotoTickets = 4,
    HotPhotoTickets = 5,
    VoiceTickets = 6,
    HotVoiceTickets = 7,
    LuckyToken = 8,
    RiskFreeLuckyToken = 9,
    GoldenTicketTier1 = 10,
    GoldenTicketTier2 = 11
};
// Repeats the names of the enum, so a new currency has to be added in both places.
DESCRIBE_ENUM(CurrencyType, Gems, Booster, Swipes, BlowAKissTickets, PhotoTickets, HotPhotoTickets, VoiceTickets,
              HotVoiceTickets, LuckyToken, RiskFreeLuckyToken, GoldenTicketTier1, GoldenTicketTier2)
