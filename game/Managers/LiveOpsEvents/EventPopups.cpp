#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/LiveOps/BaseEventPopup.h"
#include "game/Utils/Tirvo.h"

namespace {

/// What an event has to show: its popup, and for some a whole page. Both are null while there is nothing to show. An
/// event without them waits for the feature that brings them.
struct EventScreens {
    std::string_view EventName;
    BaseEventPopup* (*CreatePopup)() = nullptr;
    BaseScreen* (*CreateScreen)() = nullptr;
};

constexpr EventScreens allScreens[] = {
    {GameEventIds::EpicCharactersLiveOpsSale},
    {GameEventIds::UltimateCharactersLiveOpsSale},
    {GameEventIds::UnlimitedSwipesLiveOpsSale},
    {GameEventIds::FreeBlowKissLiveOps},
    {GameEventIds::PaidInteractivesLiveOpsSale},
    {GameEventIds::SuperSaleLiveOps},
    {GameEventIds::CashbackLiveOps},
    {GameEventIds::LuckyHandLiveOps},
    {GameEventIds::RiskFreeLuckyHandLiveOps},
    {GameEventIds::WheelOfFortunePhoto},
    {GameEventIds::WheelOfFortuneVoice},
};

/// Null for a name that isn't known, which the log hears of.
const EventScreens* FindScreens(const std::string& eventName) {
    const auto* found = std::ranges::find(allScreens, eventName, &EventScreens::EventName);
    if (found != std::end(allScreens)) return found;
    Tirvo::LogError("Unexpected event with name: [" + eventName + "]. Can't create event popup!",
                    EventManager::LogChannel);
    return nullptr;
}

}  // namespace

BaseEventPopup* EventManager::CreateEventPopup(const std::string& eventName) const {
    const EventScreens* screens = FindScreens(eventName);
    return screens && screens->CreatePopup ? screens->CreatePopup() : nullptr;
}

BaseScreen* EventManager::CreateScreen(const std::string& eventName) const {
    const EventScreens* screens = FindScreens(eventName);
    return screens && screens->CreateScreen ? screens->CreateScreen() : nullptr;
}
