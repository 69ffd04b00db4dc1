/*
 * Fills the space below the gifts by VIP status: an offer of VIP for players without it, a special
 * pack for the others. The content is built at the start and rebuilt in an update after the
 * benefits have changed.
 */
#include "game/PopUps/Gifts/DailyBonusPopup.h"

#include "engine/Scene/Template.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/RewardController.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/Tabs/StoreTab/StorePurchaseItem.h"

REGISTER_COMPONENT(DailyBonusPopup)

static const StoreData* FindSpecialPack() {
    const auto* special = Game::SpecialBonusConfig();
    const auto* store = Game::StoreConfig();
    if (!special || !store || special->Sku.empty()) return nullptr;
    // The result points into the store config's own list and is valid only as long as that list is
    // unchanged. A pack that the store doesn't have gives null, which hides the row.
    const auto found = std::ranges::find(store->Items, special->Sku, &StoreData::Sku);
    return found == store->Items.end() ? nullptr : &*found;
}

void DailyBonusPopup::OnStart() {
    Game::CountersManager()->RequestGlobalCounter(CurrencyType::Gems, *this, true);
    _vipItem->SetSource(Source);
    // Only marks the content as old, so several changes before the next update cost one refresh.
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, [this] { _isContentOld = true; });
    RefreshContent();
    Super::OnStart();
}

/// Refreshes only while the popup is enabled: behind the VIP page, a new tile would not be initialised.
void DailyBonusPopup::OnUpdate() {
    // The mark is cleared first; a change during the refresh is then kept for the next update.
    if (std::exchange(_isContentOld, false)) RefreshContent();
}

void DailyBonusPopup::RefreshContent() {
    // The night gift is used when the daily one has no allowed interval. Both amounts below are
    // for this same gift, without and with VIP.
    const BonusType type = RewardController::GetAllowedInterval(BonusType::Daily) ? BonusType::Daily : BonusType::Night;
    const int plain = RewardController::GetBonusGems(type, false);
    const int more = RewardController::GetBonusGems(type, true);
    _vipItem->GetObject().SetActive(!RewardController::IsVip());
    _vipText->Localize("daily_bonus_vip", {{"more", Amounts::Write(more)}, {"plain", Amounts::Write(plain)}});
    _altRow->SetActive(RewardController::IsVip());
    // The row is shown for VIP first, and hidden again by `RefreshPurchaseItem` if there is no
    // pack.
    if (_altRow->IsActive()) RefreshPurchaseItem();
}

void DailyBonusPopup::RefreshPurchaseItem() {
    const StoreData* pack = FindSpecialPack();
    _altRow->SetActive(pack != nullptr);
    if (!pack) return;
    // Created once and then set up anew, or each refresh would add another tile.
    if (!_purchaseItem) _purchaseItem = &Template::Create<StorePurchaseItem>("Prefabs/Store/GemsBig", _altRow.Get());
    _purchaseItem->Setup(*pack, PurchaseSourceInfo(Source));
    _purchaseItem->Get<StoreItem>()->SetStyle(StoreItemStyle::MiniStore);
}
