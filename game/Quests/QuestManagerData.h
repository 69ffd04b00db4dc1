#pragma once

#include "engine/Core/Date.h"
#include "game/Quests/Quest.h"
#include "game/Storage/IStorage.h"

struct QuestsFinalRewardData {
    bool isClaimed = false;
    Reward reward;

    RECORD(QuestsFinalRewardData, isClaimed, reward)
};

/// The saved quests of one day.
struct QuestManagerData : IStorageOnSaveCallback {
    std::vector<QuestData> questsData;
    Date expirationTimeForDaily;  ///< despite its name, the UTC time at which the day's quests were chosen
    Date day;                     ///< the player's local date at that time, without a time zone
    bool canShowNotifications = false;
    std::optional<QuestsFinalRewardData> finalRewardData;

    /// The quest objects, from which `questsData` is written.
    std::vector<Own<Quest>> regularQuests;

    void OnSave() override {
        questsData.clear();
        for (const Own<Quest>& quest : regularQuests)
            questsData.push_back(quest->Data());
    }

    RECORD(QuestManagerData, questsData, expirationTimeForDaily, day, canShowNotifications, finalRewardData)
    SAVE_ITEM("QuestManagerData")
};
