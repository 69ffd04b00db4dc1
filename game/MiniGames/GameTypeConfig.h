#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The values of one mini game: the day's levels with and without VIP, and the prize for winning all of them.
struct GameTypeConfig : ConfigBase, IValidation {
    /// A larger board can only be a mistake.
    static constexpr int MostTilesToASide = 100;

    bool isEnabled = true;

    /// Logs what is wrong on the record's own channel.
    bool IsValid() const override;
    virtual const char* LogChannel() const = 0;
    /// The reason is empty for a valid record.
    virtual bool IsValid(std::string& reason) const = 0;
    /// How many characters' pictures a level needs.
    virtual int GetCharactersCountToLoad(bool isForVip, int levelIndex) const = 0;
    virtual int GetLevelsCount(bool isForVip) const = 0;
    virtual const std::vector<Reward>& GetStreakReward(bool isForVip) const = 0;
    virtual const std::vector<Reward>& GetLevelReward(bool isForVip, int levelIndex) const = 0;

    RECORD_OF(GameTypeConfig, ConfigBase, isEnabled)

protected:
    /// The first currency that the list has twice, or an empty text.
    static std::string FindRepeatedCurrency(const std::vector<Reward>& rewards);
};
