/*
 * Maps the name of each event to the functions that open its popup and, where there is one, its
 * screen. The `EventManager` methods at the end look up the row and call the function. Whether an
 * event runs now is not checked here; `TryShowEventPopup` does that before it calls
 * `CreateEventPopup`.
 */
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/PopUps/LiveOps/CashbackLiveOpsPopup.h"
#include "game/PopUps/LiveOps/CharactersLiveOpsSalePopup.h"
#include "game/PopUps/LiveOps/FreeBlowKissLiveOpsPopup.h"
#include "game/PopUps/LiveOps/PaidInteractivesLiveOpsPopup.h"
#include "game/PopUps/LiveOps/SuperSaleLiveOpsPopup.h"
#include "game/PopUps/LiveOps/UnlimitedSwipesLiveOpsSalePopup.h"
#include "game/PopUps/MiniGames/MetaGameLiveOpsPopup.h"
#include "game/Screens/LuckyHand/MetaGameLobbyScreen.h"
#include "game/Utils/Tirvo.h"

namespace {

/// The functions that open an event's popup and, for a card game, the page to which its plate leads. They return null
/// when there is nothing to show.
struct EventScreens {
    // Compared by content, so a `std::string` from the schedule or a save matches the constant.
    std::string_view EventName;
    BaseEventPopup* (*CreatePopup)() = nullptr;
    // Stays null in rows that give no screen, and `CreateScreen` then returns null without an
    // error.
    BaseScreen* (*CreateScreen)() = nullptr;
};

// Returns the base type, so that each instance has the same signature and its address fits into
// `AllScreens`.
template <class Popup>
BaseEventPopup* Open() {
    return Game::ScreenManager()->CreateScreen<Popup>();
}

/// Null when no epic character is left to meet.
BaseEventPopup* OpenEpicSale() {
    const bool isAnybodyLeft = Game::EpicCharactersManager()->IsAnyEpicCharacterEligibleForLiveOpsSale();
    return isAnybodyLeft ? Open<EpicCharactersLiveOpsSalePopup>() : nullptr;
}

// Null when no ultimate character is eligible for the sale.
BaseEventPopup* OpenUltimateSale() {
    const bool isAnybodyLeft = Game::EpicCharactersManager()->IsAnyUltimateCharacterEligibleForLiveOpsSale();
    return isAnybodyLeft ? Open<UltimateCharactersLiveOpsSalePopup>() : nullptr;
}

/// The sale may be over before its event.
BaseEventPopup* OpenSuperSale() {
    return Game::SuperSaleManager()->IsEventAvailable() ? Open<SuperSaleLiveOpsPopup>() : nullptr;
}

// The functions in the table take no arguments, so the name is fixed as a template argument. It is
// a reference to the constant, because a string literal can't be a template argument itself.
template <const char* const& EventName>
BaseEventPopup* OpenWheelPopup() {
    return Game::LiveOpsWheelOfFortuneManager()->TryShowingInfoPopupIfNeeded(EventName);
}

// The counterpart of `Open` for the screen column, which needs `BaseScreen*` as the return type.
template <class Lobby>
BaseScreen* OpenCardGame() {
    return Game::ScreenManager()->CreateScreen<Lobby>();
}

// A new event needs a row here: without it `IsKnown` is false, and opening its popup or screen
// logs an error.
constexpr EventScreens AllScreens[] = {
    {GameEventIds::EpicCharactersLiveOpsSale, OpenEpicSale},
    {GameEventIds::UltimateCharactersLiveOpsSale, OpenUltimateSale},
    {GameEventIds::UnlimitedSwipesLiveOpsSale, Open<UnlimitedSwipesLiveOpsSalePopup>},
    {GameEventIds::FreeBlowKissLiveOps, Open<FreeBlowKissLiveOpsPopup>},
    {GameEventIds::PaidInteractivesLiveOpsSale, Open<PaidInteractivesLiveOpsPopup>},
    {GameEventIds::SuperSaleLiveOps, OpenSuperSale},
    {GameEventIds::CashbackLiveOps, Open<CashbackLiveOpsPopup>},
    {GameEventIds::LuckyHandLiveOps, Open<LuckyHandLiveOpsPopup>, OpenCardGame<MetaGameLobbyScreen>},
    {GameEventIds::RiskFreeLuckyHandLiveOps, Open<RiskFreeLuckyHandLiveOpsPopup>,
     OpenCardGame<RiskFreeLuckyHandLobbyScreen>},
    {GameEventIds::WheelOfFortunePhoto, OpenWheelPopup<GameEventIds::WheelOfFortunePhoto>},
    {GameEventIds::WheelOfFortuneVoice, OpenWheelPopup<GameEventIds::WheelOfFortuneVoice>},
};

/// Logs an error and returns null for an unknown name.
const EventScreens* FindScreens(const std::string& eventName) {
    // The table has static storage, so the returned pointer stays valid.
    const auto* found = std::ranges::find(AllScreens, eventName, &EventScreens::EventName);
    if (found != std::end(AllScreens)) return found;
    Tirvo::LogError("Unexpected event with name: [" + eventName + "]. Can't create event popup!",
                    EventManager::LogChannel);
    return nullptr;
}

}  // namespace

// Searches the table directly instead of calling `FindScreens`, so asking about an unknown name
// logs nothing.
bool EventManager::IsKnown(std::string_view eventName) {
    return std::ranges::count(AllScreens, eventName, &EventScreens::EventName) > 0;
}

// Null has several causes: an unknown name, a row without a popup function, or a function that
// found nothing to show. Callers must check the result.
BaseEventPopup* EventManager::CreateEventPopup(const std::string& eventName) const {
    const EventScreens* screens = FindScreens(eventName);
    return screens && screens->CreatePopup ? screens->CreatePopup() : nullptr;
}

// Ignores `isNeedNotifyToday`, so the popup opens even if the player has put it away for today.
BaseEventPopup* EventManager::OpenEventPopup(const std::string& eventName) const {
    BaseEventPopup* popup = CreateEventPopup(eventName);
    if (popup) popup->HideRemindToggle();
    return popup;
}

// Only the rows of the two card games have a screen function.
BaseScreen* EventManager::CreateScreen(const std::string& eventName) const {
    const EventScreens* screens = FindScreens(eventName);
    return screens && screens->CreateScreen ? screens->CreateScreen() : nullptr;
}
