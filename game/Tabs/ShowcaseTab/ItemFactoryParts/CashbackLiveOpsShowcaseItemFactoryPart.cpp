/*
 * Asks the event manager's cashback manager whether the plate should show and how long its
 * countdown runs.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/CashbackLiveOpsShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/CashbackLiveOpsManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"

REGISTER_COMPONENT(CashbackLiveOpsShowcaseItemFactoryPart)

bool CashbackLiveOpsShowcaseItemFactoryPart::IsAvailable() const {
    const auto* cashback = Game::EventManager()->CashbackLiveOpsManager();
    // There may be no cashback manager; the plate then counts as unavailable.
    return cashback && cashback->ShouldDisplayPlate();
}

TimeSpan CashbackLiveOpsShowcaseItemFactoryPart::GetTimer() const {
    return Game::EventManager()->CashbackLiveOpsManager()->GetTimer();
}
