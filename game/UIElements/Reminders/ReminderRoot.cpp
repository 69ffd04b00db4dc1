#include "game/UIElements/Reminders/ReminderRoot.h"

#include "engine/Motion/Tween.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/Chat/DialogRewardScreen.h"
#include "game/Screens/MainScreen.h"
#include "game/Screens/MatchScreens/MatchScreen.h"
#include "game/Screens/Offers/ShowcaseScreen.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(ReminderRoot)

/// From a plate's usual place, below the tabs of a page, to the top.
static constexpr float WayUp = 240;

/// At the top, most pages have tabs or a way back. Popups, matches, new levels and the list of chats don't, and where a
/// plate usually lies, they have a headline, faces, or the first chat. The showcase has tabs, but a plate below them
/// would hide the price of its first offer.
static bool BelongsAtTop() {
    const BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    const auto* hub = dynamic_cast<const MainScreen*>(top);
    return ScreenManager::IsScreenPopup(top) || dynamic_cast<const MatchScreen*>(top) ||
           dynamic_cast<const DialogRewardScreen*>(top) || dynamic_cast<const ShowcaseScreen*>(top) ||
           (hub && hub->CurrentState() == MainScreen::State::Chats);
}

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
    _isAtTop = BelongsAtTop();
    Place().SetPosition({0, _isAtTop ? WayUp : 0});
    plate->Show(reminder);
}

void ReminderRoot::OnLateUpdate() {
    // A visible plate would cover the way back of the page that follows a popup or a match.
    if (!_isAtTop || !_shown || !_shown->GetObject().IsActive() || BelongsAtTop()) return;
    _isAtTop = false;
    Tweens::MoveY(GetObject(), 0, Style::FindNumber("ScreenTime"))->SetEase(Ease::Out);
}
