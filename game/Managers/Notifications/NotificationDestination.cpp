/*
 * Keeps the type of the last tapped notification until the game can act on it, then opens the
 * matching screen or popup. Choose records the type and the moment of the tap in two file-wide
 * variables, and GoIfReady takes the type out once the start queue has ended and no popup is on
 * top. The moment stays behind, because the event branches compare it with the time at which their
 * popup was last viewed.
 */
#include "game/Managers/Notifications/NotificationDestination.h"

#include "game/Game.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/Notifications/NotificationScheduler.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Screens/ActivitiesScreen.h"
#include "game/Screens/MainScreen.h"

// Empty means that nothing waits. A second tap before the first is acted on replaces it.
static std::string chosenType;
static Date chosenAt;

void NotificationDestination::Choose(std::string type) {
    chosenType = std::move(type);
    chosenAt = Game::TimeManager()->Now();
}

static void OpenQuests() {
    if (auto* activities = Game::ScreenManager()->CreateScreen<ActivitiesScreen>()) activities->OpenQuests();
}

/// Nobody needs it twice. But what was seen before she left was no answer to her tap.
static bool HasBeenGreetedWithIt(Date lastViewed) {
    return lastViewed >= chosenAt;
}

static void OpenEventOf(const std::string& type) {
    EventManager& events = *Game::EventManager();
    for (const EventConfig* event : events.ActualEvents()) {
        if (!std::ranges::count(event->NotificationTypes, type)) continue;
        const EventManager::EventData* data = events.TryGetEventData(event->EventName);
        if (!data || !HasBeenGreetedWithIt(data->popupLastViewedDate)) events.OpenEventPopup(event->EventName);
        // The first event that lists the type settles it, even when its popup has been seen
        // already.
        return;
    }
}

static void OpenRetentionEvent() {
    EpicRetentionEventManager& event = *Game::EpicRetentionEventManager();
    if (event.IsActiveState() && !HasBeenGreetedWithIt(event.Data().popupLastViewedDate))
        event.OpenEventPopup(EpicRetentionEventManager::PopupShowSource::Widget);
}

static void Go(MainScreen& hub, const std::string& type) {
    using namespace NotificationEventType;
    if (type == CharOnline || type == Unmatch || type == BlindDateUnmatch) {
        hub.ToChats();
    } else if (type == SwipesReady) {
        hub.ToSwipe();
    } else if (type == DailyBonusReady || type == NightBonusReady) {
        const RewardController& gifts = *Game::RewardController();
        if (gifts.IsDailyRewardReady() || gifts.IsNightyRewardReady()) hub.OpenShop(StoreTabId::Gems);
    } else if (type == DailyQuests) {
        OpenQuests();
    } else if (type == EpicRetentionEvent) {
        OpenRetentionEvent();
    } else {
        // Types without a branch of their own, such as Booster, do nothing here unless an event
        // lists them.
        OpenEventOf(type);
    }
}

void NotificationDestination::GoIfReady() {
    if (chosenType.empty() || !Game::StartScreensQueueManager()->IsQueueEnded()) return;
    BaseScreen* top = Game::ScreenManager()->GetTopScreen();
    if (ScreenManager::IsScreenPopup(top)) return;
    // Taken out before the check for the hub, so a tap that finds another screen on top is
    // dropped, not kept for a later second.
    const std::string type = std::exchange(chosenType, "");
    if (auto* hub = dynamic_cast<MainScreen*>(top)) Go(*hub, type);
}
