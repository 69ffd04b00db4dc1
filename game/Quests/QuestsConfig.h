#pragma once

#include "game/Currencies/Reward.h"
#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

/// The target and the reward of a quest on certain days of the week; 0 is Sunday.
struct QuestCondition {
    std::vector<int> daysOfWeek;
    int actionsCountToComplete = 0;
    Reward reward;
    BoosterUnits boosterUnits = BoosterUnits::Minutes;

    RECORD(QuestCondition, daysOfWeek, actionsCountToComplete, reward, boosterUnits)
};

struct QuestConfig {
    std::string id;
    /// Titles for a target of 1, for one that ends in 2 to 4, and for all others.
    std::string singleTitleLocalizationKey;
    std::string multipleLowTitleLocalizationKey;
    std::string multipleTitleLocalizationKey;
    std::vector<QuestCondition> questConditions;

    /// Null when the quest isn't asked on that day.
    const QuestCondition* GetQuestCondition(int dayOfWeek) const;

    RECORD(QuestConfig, id, singleTitleLocalizationKey, multipleLowTitleLocalizationKey, multipleTitleLocalizationKey,
           questConditions)
};

struct FinalQuestsReward {
    Reward reward{CurrencyType::Gems, 60};
    std::vector<int> daysOfWeek;

    RECORD(FinalQuestsReward, reward, daysOfWeek)
};

/// The quests of each day of the week, and the final reward for completing all quests of a day.
struct QuestsConfig : ConfigBase, IValidation {
    static constexpr const char* Key = "quests_config";
    static constexpr const char* LogChannel = "QuestsConfig";

    Reward defaultFinalReward{CurrencyType::Gems, 60};
    std::vector<FinalQuestsReward> finalRewards;
    std::vector<QuestConfig> quests;  ///< in the order in which they are chosen

    Reward GetFinalReward(int dayOfWeek) const;
    bool IsValid() const override;

    RECORD_OF(QuestsConfig, ConfigBase, defaultFinalReward, finalRewards, quests)
};
