/*
 * Shows a badge with a discount and a countdown while a sale event runs. Subclasses supply the
 * event id and the discount, and the base class does the rest. Refresh switches the object on and
 * off, OnEnable writes the discount each time it comes on, and the countdown switches the object
 * off when the event ends, even if no refresh comes.
 */
#include "game/UIElements/LiveOps/LiveOpsSaleBadge.h"

#include "engine/Ui/Label.h"
#include "game/Currencies/Amounts.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/TimeManager.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(LiveOpsSaleBadgeBase)
REGISTER_COMPONENT(LiveOpsSaleBadge)
REGISTER_COMPONENT(UltimateCharactersLiveOpsSaleBadge)

void LiveOpsSaleBadgeBase::OnCreate() {
    _actionButton->OnClick.Add(this, [this] { Game::EventManager()->OpenEventPopup(EventId()); });
}

void LiveOpsSaleBadgeBase::Refresh() {
    const bool isRunning = Game::EventManager()->IsEventActualNow(EventId());
    // The active state must be read before SetActive changes it. Otherwise the timer would never
    // be launched, or would be launched again at each refresh.
    const bool isNew = isRunning && !GetObject().IsActive();
    GetObject().SetActive(isRunning);
    if (isNew) LaunchTimer();
}

void LiveOpsSaleBadgeBase::LaunchTimer() {
    const Date end = Game::EventManager()->GetEndDate(EventId());
    SetVisibleTimer(true);
    // The end date is captured by value, so a date that moves while the badge is visible takes
    // effect only at the next launch.
    _localizedTimerText->Launch([end] { return end - Game::TimeManager()->Now(); },
                                [this] { GetObject().SetActive(false); });
}

void LiveOpsSaleBadgeBase::SetVisibleTimer(bool isVisible) {
    _timerBadge->SetActive(isVisible);
}

void LiveOpsSaleBadgeBase::SetDiscount() {
    _discountText->SetText(Amounts::WriteDiscount(Discount()));
}

std::string LiveOpsSaleBadge::EventId() const {
    return GameEventIds::EpicCharactersLiveOpsSale;
}

int LiveOpsSaleBadge::Discount() const {
    return Game::GameBalance()->EpicCharactersConfig()->GetSaleDiscount(false);
}

std::string UltimateCharactersLiveOpsSaleBadge::EventId() const {
    return GameEventIds::UltimateCharactersLiveOpsSale;
}

int UltimateCharactersLiveOpsSaleBadge::GetPlayersDiscount() {
    return Game::GameBalance()->EpicCharactersConfig()->SelectDiscountForUltimateCharacter(
        EpicCharactersConfig::DefaultUltimateCharacterPriceTierId, EpicCharactersManager::HasVipDiscount(),
        Game::EventManager()->IsEventActualNow(GameEventIds::UltimateCharactersLiveOpsSale));
}
