#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The values of one level game: the rounds of a day, for everybody and for VIPs, and what all of them together bring.
struct GameTypeConfig : ConfigBase, IValidation {
    /// More can only be a mistake.
    static constexpr int MostTilesToASide = 100;

    bool isEnabled = true;

    /// Says on the record's own channel what is wrong.
    bool IsValid() const override;
    virtual const char* LogChannel() const = 0;
    /// The reason is "" when nothing is wrong.
    virtual bool IsValid(std::string& reason) const = 0;
    /// So many people are seen in a round.
    virtual int GetCharactersCountToLoad(bool isForVip, int levelIndex) const = 0;
    virtual int GetLevelsCount(bool isForVip) const = 0;
    virtual const std::vector<Reward>& GetStreakReward(bool isForVip) const = 0;
    virtual const std::vector<Reward>& GetLevelReward(bool isForVip, int levelIndex) const = 0;

    RECORD_OF(GameTypeConfig, ConfigBase, isEnabled)

protected:
    /// The first currency that the list has twice, or "".
    static std::string FindRepeatedCurrency(const std::vector<Reward>& rewards);
};
