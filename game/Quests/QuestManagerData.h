#pragma once

#include "engine/Core/Date.h"
#include "game/Quests/Quest.h"
#include "game/Storage/IStorage.h"

struct QuestsFinalRewardData {
    bool isClaimed = false;
    Reward reward;

    RECORD(QuestsFinalRewardData, isClaimed, reward)
};

/// The quests of one day, as they are saved.
struct QuestManagerData : IStorageOnSaveCallback {
    std::vector<QuestData> questsData;
    Date expirationTimeForDaily;  ///< despite its name, the moment at which the day's quests were dealt; UTC
    Date day;                     ///< the player's date then, without a time zone
    bool canShowNotifications = false;
    std::optional<QuestsFinalRewardData> finalRewardData;

    /// The living ones, from which `questsData` is written.
    std::vector<Own<Quest>> regularQuests;

    void OnSave() override {
        questsData.clear();
        for (const Own<Quest>& quest : regularQuests)
            questsData.push_back(quest->Data());
    }

    RECORD(QuestManagerData, questsData, expirationTimeForDaily, day, canShowNotifications, finalRewardData)
    SAVE_ITEM("QuestManagerData")
};
