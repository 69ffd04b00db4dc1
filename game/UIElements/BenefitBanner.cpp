/*
 * Connects the button on creation and looks up the main screen at each click, so no reference to a
 * screen is kept here.
 */
#include "game/UIElements/BenefitBanner.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MainScreen.h"
#include "game/Tabs/StoreTab/StoreTabId.h"

REGISTER_COMPONENT(BenefitBanner)

void BenefitBanner::OnCreate() {
    _goToButton->OnClick.Add(this, &BenefitBanner::GoToStore);
}

void BenefitBanner::GoToStore() {
    if (auto* hub = Game::ScreenManager()->FindScreen<MainScreen>()) hub->OpenShop(StoreTabId::Tickets);
}
