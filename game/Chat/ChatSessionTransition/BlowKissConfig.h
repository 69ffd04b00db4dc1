#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

/// The player's very first kiss is free; or everybody's after their first talks.
enum class FreeBlowKissType { OneCharacter = 0, AllCharacters = 1 };
DESCRIBE_ENUM(FreeBlowKissType, OneCharacter, AllCharacters)

/// How a kiss was come by.
enum class BlowKissPurchaseType { Free = 0, LiveOps = 1, Purchased = 2, GoldenTicket = 3 };

/// In either currency.
struct BlowKissPrice {
    int Gems = 0;
    int Tickets = 0;

    bool IsFree() const { return Gems < 1 && Tickets < 1; }
    bool operator==(const BlowKissPrice&) const = default;
};

/// What it takes to end a wait early.
struct BlowKissConfig : ConfigBase {
    static constexpr const char* Key = "blow_kiss_config";

    FreeBlowKissType freeBlowKissType = FreeBlowKissType::OneCharacter;
    int freeBlowKissMaxSession = 1;
    int blowKissTimerReductionForAdInMinutes = 10;  ///< below 1 no video is offered
    float blowKissGemsCostPerSecond = 0.0333f;
    float blowKissTicketsCostPerSecond = 0.0043f;
    RECORD_OF(BlowKissConfig, ConfigBase, freeBlowKissType, freeBlowKissMaxSession,
              blowKissTimerReductionForAdInMinutes, blowKissGemsCostPerSecond, blowKissTicketsCostPerSecond)

    static const BlowKissConfig& Current();

    /// With so many seconds left to wait; never less than for one second.
    BlowKissPrice PriceFor(float secondsLeft) const;
};
