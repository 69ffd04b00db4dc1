#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"
#include "game/Tabs/StoreTab/StoreData.h"

/// A stretch of a card game. They are numbered 1, 2, 3 …
struct MetaGameLevel {
    int levelNumber = 0;
    int roundsCount = 0;

    RECORD(MetaGameLevel, levelNumber, roundsCount)
};

/// The values that both card games have.
struct MetaGameConfig : ConfigBase, IValidation {
    bool isEnabled = false;
    bool isTokensNeedToBeClearedAfterEvent = false;
    int sessionStartPrice = 0;      ///< in tokens, like every price here
    std::vector<StoreData> offers;  ///< a `Discount` of 0.5 is half as much again
    std::vector<Reward> availableRewards;

    virtual std::vector<const MetaGameLevel*> Levels() const { return {}; }
    /// A record that would give tokens away, or that nobody could play, is refused.
    bool IsValid() const override;

    RECORD_OF(MetaGameConfig, ConfigBase, isEnabled, isTokensNeedToBeClearedAfterEvent, sessionStartPrice, offers,
              availableRewards)

protected:
    /// What is wrong with it, or "".
    virtual std::string FindFault() const;
    static bool IsPrize(const Reward& reward);
    static bool HasNothing(const std::vector<Reward>& rewards);
};
