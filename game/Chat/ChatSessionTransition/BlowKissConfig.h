#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// Which kisses are free: the player's very first one, or those after the first sessions of every character.
enum class FreeBlowKissType { OneCharacter = 0, AllCharacters = 1 };
DESCRIBE_ENUM(FreeBlowKissType, OneCharacter, AllCharacters)

/// How a kiss was obtained.
enum class BlowKissPurchaseType { Free = 0, LiveOps = 1, Purchased = 2, GoldenTicket = 3 };

/// A price in both currencies.
struct BlowKissPrice {
    int Gems = 0;
    int Tickets = 0;

    bool IsFree() const { return Gems < 1 && Tickets < 1; }
    bool operator==(const BlowKissPrice&) const = default;
};

/// The prices of a kiss, and the minutes that a rewarded video takes off a wait.
struct BlowKissConfig : ConfigBase {
    static constexpr const char* Key = "blow_kiss_config";

    FreeBlowKissType freeBlowKissType = FreeBlowKissType::OneCharacter;
    int freeBlowKissMaxSession = 1;
    int blowKissTimerReductionForAdInMinutes = 10;  ///< below 1, no rewarded video is offered
    float blowKissGemsCostPerSecond = 0.0333f;
    float blowKissTicketsCostPerSecond = 0.0043f;
    RECORD_OF(BlowKissConfig, ConfigBase, freeBlowKissType, freeBlowKissMaxSession,
              blowKissTimerReductionForAdInMinutes, blowKissGemsCostPerSecond, blowKissTicketsCostPerSecond)

    static const BlowKissConfig& Current();

    /// The price for this many seconds left, at least that of one second.
    BlowKissPrice PriceFor(float secondsLeft) const;
};
