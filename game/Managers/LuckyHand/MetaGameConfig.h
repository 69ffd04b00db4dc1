#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/StoreTab/StoreData.h"

/// A level of a card game. Levels are numbered 1, 2, 3 …
struct MetaGameLevel {
    int levelNumber = 0;
    int roundsCount = 0;

    RECORD(MetaGameLevel, levelNumber, roundsCount)
};

/// The values that both card games share.
struct MetaGameConfig : ConfigBase, IValidation {
    bool isEnabled = false;
    bool isTokensNeedToBeClearedAfterEvent = false;
    int sessionStartPrice = 0;      ///< in tokens, like every price here
    std::vector<StoreData> offers;  ///< a `Discount` of 0.5 says that half as much again is in it
    std::vector<Reward> availableRewards;

    virtual std::vector<const MetaGameLevel*> Levels() const { return {}; }
    /// Refuses a record that would give tokens away or can't be played.
    bool IsValid() const override;

    RECORD_OF(MetaGameConfig, ConfigBase, isEnabled, isTokensNeedToBeClearedAfterEvent, sessionStartPrice, offers,
              availableRewards)

protected:
    /// The first fault of the values, or an empty text.
    virtual std::string FindFault() const;
    static bool IsPrize(const Reward& reward);
    static bool HasNothing(const std::vector<Reward>& rewards);
};
