/*
 * Decides what the two sides of the usual counter do and when they may do it. The manager's
 * interactivity flags block the store and the currencies panel separately, and without a manager
 * neither is available. The plus sign and the arrow are switched by the same checks.
 */
#include "game/UIElements/Currency/DefaultCurrencyCounter.h"

#include "game/Currencies/CurrencyCounterManager.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/CurrencyCountersPanel.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Tabs/StoreTab/StorePopupItemsConfig.h"

REGISTER_COMPONENT(DefaultCurrencyCounter)

bool DefaultCurrencyCounter::LeftActionIsAvailable() const {
    return Manager() && !HasFlag(Manager()->Interactivity(), CounterInteractivity::BlockScreenChanges);
}

bool DefaultCurrencyCounter::RightActionIsAvailable() const {
    return Manager() && (IsGlobal() || _forceShowArrow) &&
           !HasFlag(Manager()->Interactivity(), CounterInteractivity::BlockCountersPanel);
}

void DefaultCurrencyCounter::UpdateCounterElements() {
    _storePlusSign->SetActive(LeftActionIsAvailable());
    _currenciesPanelButtonContainer->SetActive(RightActionIsAvailable());
}

void DefaultCurrencyCounter::LeftSideClickAction() {
    StoreScreen::OpenStore(Game::GameBalance()->StorePopupConfig()->GetPopupSettings(GetCurrencyType()).Tab);
}

void DefaultCurrencyCounter::RightSideClickAction() {
    // Repeated taps must not stack a second panel on the first.
    if (Game::ScreenManager()->HasScreen<CurrencyCountersPanel>()) return;
    // Fetched before the panel is created, so the request goes to the manager that the counter had
    // at the tap.
    const Ref manager = Manager();
    if (auto* panel = Game::ScreenManager()->CreateScreen<CurrencyCountersPanel>())
        manager->RequestGlobalCounter(*panel, true);
}
