/*
 * Looks up what the config asks and pays on a weekday, and checks a config before use. Both
 * lookups share FindForDay. Errors in the default reward or in a quest's fields refuse the whole
 * config, while an id without a QuestKind is only logged.
 */
#include "game/Quests/QuestsConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Quests/DailyQuests/QuestKind.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>

static const ConfigRecord<QuestsConfig> record(QuestsConfig::Key, "Settings/BalanceConfig", "QuestsConfig");

template <class Entry>
static const Entry* FindForDay(const std::vector<Entry>& entries, int dayOfWeek) {
    // The first entry that lists the day wins; later ones for the same day are ignored.
    for (const Entry& entry : entries)
        if (std::ranges::count(entry.daysOfWeek, dayOfWeek)) return &entry;
    return nullptr;
}

// A target or reward below 1 counts as not asked that day, and no later condition is tried. So a
// dealt quest has a target of at least 1 and can't start out completed at 0.
const QuestCondition* QuestConfig::GetQuestCondition(int dayOfWeek) const {
    const QuestCondition* condition = FindForDay(questConditions, dayOfWeek);
    return condition && condition->actionsCountToComplete > 0 && condition->reward.amount > 0 ? condition : nullptr;
}

// Days that no entry lists get the default reward.
Reward QuestsConfig::GetFinalReward(int dayOfWeek) const {
    const FinalQuestsReward* entry = FindForDay(finalRewards, dayOfWeek);
    return entry ? entry->reward : defaultFinalReward;
}

/// Empty when the quest is valid.
static std::string FindMistake(const QuestConfig& quest) {
    // Text made up only of spaces, tabs or line breaks counts as empty. The first bad field ends
    // the check.
    for (const auto& [name, text] : {std::pair{"id", &quest.id},
                                     {"singleTitleLocalizationKey", &quest.singleTitleLocalizationKey},
                                     {"multipleLowTitleLocalizationKey", &quest.multipleLowTitleLocalizationKey},
                                     {"multipleTitleLocalizationKey", &quest.multipleTitleLocalizationKey}})
        if (text->find_first_not_of(" \t\r\n") == std::string::npos)
            return fmt::format("has incorrect {}: can't be null or empty or white space!", name);

    const std::string who = fmt::format("with id [{}] has incorrect ", quest.id);
    if (quest.questConditions.empty()) return who + "dayOfWeekRewards: can't be null or empty!";
    // One bad condition spoils the quest, even if its other days are fine.
    for (const QuestCondition& condition : quest.questConditions) {
        const char* what = condition.daysOfWeek.empty()           ? "daysOfWeek"
                           : condition.actionsCountToComplete < 1 ? "condition actions count to complete"
                           : condition.reward.amount < 1          ? "reward amount"
                                                                  : nullptr;
        if (what) return who + what + ": can't be less than or equal to 0!";
    }
    return "";
}

// A config without quests passes before the default reward is looked at.
bool QuestsConfig::IsValid() const {
    const auto refuse = [](const std::string& message) { return Tirvo::LogError(message, LogChannel), false; };
    if (quests.empty()) return true;
    if (defaultFinalReward.amount < 1) return refuse("Default final reward amount can't be less than or equal to 0!");
    for (std::size_t i = 0; i < quests.size(); ++i)
        if (const std::string mistake = FindMistake(quests[i]); !mistake.empty())
            return refuse(fmt::format("Quest under [{}] index {}", i, mistake));
    // An unknown id doesn't refuse the config, because QuestsManager::Deal skips quests without a
    // kind.
    for (const QuestConfig& quest : quests)
        if (!QuestKind::Find(quest.id)) Tirvo::LogError("There is no quest " + quest.id, LogChannel);
    return true;
}
