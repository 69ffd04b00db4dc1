/*
 * Ties a store tile to the running super sale: the time left, the purchase payload and the size of
 * the gem bonus come from SuperSaleManager. The end of the countdown is reported to that manager,
 * which finishes the sale for the whole game and not just for this tile.
 */
#include "game/Tabs/StoreTab/SuperSalePurchaseItem.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/SuperSale/SuperSaleManager.h"
#include "game/Tabs/StoreTab/StoreTag.h"
#include "game/Tabs/StoreTab/StoreTagManager.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(SuperSalePurchaseItem)

void SuperSalePurchaseItem::OnStart() {
    // The time is asked from the manager at each call instead of being stored here. Neither lambda
    // captures the tile.
    _timer->Launch([] { return Game::SuperSaleManager()->GetTimer(); },
                   [] { Game::SuperSaleManager()->FinishSuperSale(); });
}

void SuperSalePurchaseItem::ShowInPopup() {
    View().SetStyle(StoreItemStyle::MiniStore);
    _timer->GetObject().SetActive(false);
}

std::string SuperSalePurchaseItem::GetPayload() const {
    return Game::SuperSaleManager()->GetPayload(GetSku());
}

void SuperSalePurchaseItem::RefreshBadge() {
    Super::RefreshBadge();
    // This has to follow the base class's refresh, since it replaces the tag's label. The text can
    // use the discount in two forms, as a written percentage and as the plain number. Without a
    // tag or its configuration the label stays as it was.
    if (const StoreTagConfig* tag = Tag() ? Game::StoreTagManager()->TryFindTagConfig(Data().TagId) : nullptr)
        Tag()->SetLabel(
            Localize(tag->labelText, {{"coefficient", Amounts::WritePercent(static_cast<int>(Data().Discount))},
                                      {"discount", Data().Discount}}));
    // A pack without gems counts as 0 gems when the bonus is computed.
    const int gems = RewardExtensions::TryGetRewardAmount(Data().ActualRewards(), CurrencyType::Gems).value_or(0);
    _bonusCurrencyItem->SetCurrency(CurrencyType::Gems, SuperSaleManager::GetBonus(Data().Discount, gems));
}
