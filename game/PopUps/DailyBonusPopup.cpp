/*
 * Fills the popup before the base starts it, and compares the gems of the current bonus with and
 * without VIP.
 */
#include "game/PopUps/DailyBonusPopup.h"

#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/RewardController.h"

REGISTER_COMPONENT(DailyBonusPopup)

void DailyBonusPopup::OnStart() {
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    _vipRow->OnClick.Add(this, &DailyBonusPopup::OfferVip);
    // BENEFITS
    RefreshContent();
    Super::OnStart();
}

void DailyBonusPopup::RefreshContent() {
    // The night bonus is the fallback when the daily one isn't allowed.
    const BonusType type = RewardController::GetAllowedInterval(BonusType::Daily) ? BonusType::Daily : BonusType::Night;
    const int plain = RewardController::GetBonusGems(type, false);
    const int more = RewardController::GetBonusGems(type, true);
    // With 20 gems plain and 50 with VIP, a player without VIP sees the row. With 20 and 20 it is
    // hidden.
    _vipRow->GetObject().SetActive(!RewardController::IsVip() && more > plain);
    _vipText->Localize("daily_bonus_vip", {{"more", more}, {"plain", plain}});
    _altRow->SetActive(false);
}

void DailyBonusPopup::OfferVip() {
    // OFFER-VIP
}
