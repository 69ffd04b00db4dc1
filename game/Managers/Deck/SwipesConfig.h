#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <optional>
#include <string>
#include <vector>

/// Which cards the deck deals, how often, and how fast it refills. A stub is a character without a story.
struct SwipesConfig : ConfigBase {
    // The number of stubs between two cards with a story. It grows with the player's matches.
    int MinimumStubsCount = 3;
    int MaximumStubsCount = 10;
    int StartCharacterNumber = 6;
    int EndCharacterNumber = 15;

    int MaxCharactersInStack = 3;  ///< free cards fill the deck up to here
    int RestoreTimeMins = 120;
    int SwipeRestoreMaximum = 7;  ///< free cards a day
    int MaxStubsRandom = 1;
    int MinStubsRandom = 1;

    float PremiumCharacterFirstLaunchDropChance = 1;
    float EpicCharacterFirstLaunchDropChance = 1;
    /// By the number of attempts since the last such card.
    std::vector<float> PremiumCharacterDropChances{0, 0, 0.05f, 0.2f, 0.5f, 1};
    std::vector<float> EpicCharacterDropChances{0, 0, 0.05f, 0.2f, 0.5f, 1};
    std::vector<float> LiveOpsEpicCharacterDropChances{0, 0, 0.05f, 0.2f, 0.5f, 1};
    float BlindDateDropChance = 0.3f;
    int OneTimeVipCharacterPassPrice = 350;
    float PreferredGenderDropChance = 0.8f;

    // The chance that a card has the gender that the player prefers.
    float MenPlayableChance = 0.9f;
    float MenDummyChance = 0.9f;
    float WomenPlayableyChance = 0.7f;
    float WomenDummyChance = 0.9f;

    int BlindDateDailyLimit = 3;
    bool isEnabled = true;  ///< whether a declined card can be taken back
    int swipeBackPrice = 17;

    /// The number of stubs between two stories for a player with this many matches.
    int StubsFor(int matchedCharacters) const;

    RECORD_OF(SwipesConfig, ConfigBase, MinimumStubsCount, MaximumStubsCount, StartCharacterNumber, EndCharacterNumber,
              MaxCharactersInStack, RestoreTimeMins, SwipeRestoreMaximum, MaxStubsRandom, MinStubsRandom,
              PremiumCharacterFirstLaunchDropChance, EpicCharacterFirstLaunchDropChance, PremiumCharacterDropChances,
              EpicCharacterDropChances, LiveOpsEpicCharacterDropChances, BlindDateDropChance,
              OneTimeVipCharacterPassPrice, PreferredGenderDropChance, MenPlayableChance, MenDummyChance,
              WomenPlayableyChance, WomenDummyChance, BlindDateDailyLimit, isEnabled, swipeBackPrice)
};

/// The cards of the first deck, by the player's preferred gender.
struct StartCharactersDeck : ConfigBase {
    using Ids = std::optional<std::vector<std::string>>;
    Ids MenStartDeck;
    Ids WomenStartDeck;
    Ids EveryoneStartDeck;

    RECORD_OF(StartCharactersDeck, ConfigBase, MenStartDeck, WomenStartDeck, EveryoneStartDeck)
};
