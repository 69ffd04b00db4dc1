#pragma once

#include "game/UIElements/Currency/DefaultFlyingTrail.h"

/// The trails of all currencies: the class, the template of the flyer, and the name of the picture in it.
#define CURRENCY_TRAILS(X)                                                             \
    X(GemsTrail, "FlyingGem", "Cash/Coin")                                             \
    X(BoosterTrail, "FlyingBooster", "Cash/Booster")                                   \
    X(SwipesTrail, "FlyingSwipes", "Cash/Swipes")                                      \
    X(BlowAKissTicketsTrail, "FlyingBlowAKissTicketsTickets", "Cash/BlowAKissTickets") \
    X(PhotoTicketsTrail, "FlyingPhotoTickets", "Cash/PhotoTickets")                    \
    X(HotPhotoTicketsTrail, "FlyingHotPhotoTickets", "Cash/HotPhotoTickets")           \
    X(VoiceTicketsTrail, "FlyingVoiceTickets", "Cash/VoiceTickets")                    \
    X(HotVoiceTicketsTrail, "FlyingHotVoiceTickets", "Cash/HotVoiceTickets")           \
    X(LuckyTokenTrail, "FlyingLuckyToken", "Cash/LuckyToken")                          \
    X(RiskFreeTokenTrail, "RiskFreeLuckyToken", "Cash/LuckyToken")                     \
    X(GoldenTicketTier1Trail, "FlyingGoldenTicketTier1", "Cash/Coin")                  \
    X(GoldenTicketTier2Trail, "FlyingGoldenTicketTier2", "Cash/Coin")

// clang-format off
#define DECLARE_TRAIL(Class, flyer, picture)                                                               \
    class Class : public DefaultFlyingTrail {                                                              \
        COMPONENT(Class, DefaultFlyingTrail)                                                               \
        const char* FlyingElementResourceLocation() const override { return "Prefabs/UIElements/" flyer; } \
        const char* MainObjectTransformName() const override { return picture; }                           \
    };
// clang-format on
CURRENCY_TRAILS(DECLARE_TRAIL)
#undef DECLARE_TRAIL
