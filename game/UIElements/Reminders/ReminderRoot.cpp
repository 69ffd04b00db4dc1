#include "game/UIElements/Reminders/ReminderRoot.h"

#include "engine/Scene/Template.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ReminderRoot)

const std::string& ReminderRoot::SelectTemplate(ReminderType type) const {
    static const std::string none;
    switch (type) {
        case ReminderType::CharacterOnline:
        case ReminderType::ChatInterrupted:
            return _chatPlate;
        case ReminderType::QuestCompleted:
            return _questPlate;
        case ReminderType::AchievementCompleted:
            return _achievementPlate;
        case ReminderType::VipSubscription:
            return _subscriptionPlate;
        case ReminderType::CashbackLiveOpsProgress:
            return _cashbackProgressPlate;
        case ReminderType::CashbackLiveOpsCompleted:
            return _cashbackCompletedPlate;
        case ReminderType::DatingPassReward:
            return _datingPassPlate;
    }
    Tirvo::LogError(fmt::format("Unknown type of reminder, reminderType = {}", static_cast<int>(type)), LogChannel);
    return none;
}

void ReminderRoot::ShowReminder(const ReminderData& reminder) {
    Ref<ReminderPlate>& plate = _plateCache[reminder.Type];
    const std::string& path = SelectTemplate(reminder.Type);
    if (!plate && !path.empty()) plate = &Template::Create<ReminderPlate>(path, &GetObject());
    if (!plate) return;
    if (_shown && _shown != plate && _shown->GetObject().IsActive()) _shown->Close();
    _shown = plate;
    plate->Show(reminder);
}
