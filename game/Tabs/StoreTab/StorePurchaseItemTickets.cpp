/*
 * Sells a pack of tickets for gems, without the bank. SetItem fills the tile from the pack's
 * record and connects the click to Buy, which takes the gems, hands out the goods through Pay and
 * then starts the animations. The loyalty bonus is worked out from the same rewards and is kept up
 * to date while the tile is enabled.
 */
#include "game/Tabs/StoreTab/StorePurchaseItemTickets.h"

#include "engine/Scene/Template.h"
#include "engine/Ui/Arrival.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemManager.h"
#include "game/Player/Player.h"
#include "game/Screens/BaseScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreItemLoyaltyView.h"
#include "game/Tabs/StoreTab/StoreTag.h"
#include "game/Tabs/StoreTab/StoreTagManager.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/TextLocalizer.h"

REGISTER_COMPONENT(StorePurchaseItemTickets)

static const char* GetPurchaseType(const std::vector<Reward>& rewards) {
    // The first match wins: a pack with both photo and blow-a-kiss tickets is reported as
    // blow_a_kiss_tickets. Whatever matches neither group counts as voice tickets.
    const auto has = [&](CurrencyType type) { return RewardExtensions::HasReward(rewards, type); };
    if (has(CurrencyType::BlowAKissTickets)) return "blow_a_kiss_tickets";
    return has(CurrencyType::PhotoTickets) || has(CurrencyType::HotPhotoTickets) ? "photo_tickets" : "voice_tickets";
}

void StorePurchaseItemTickets::OnEnable() {
    if (!Game::LoyaltySystemManager()) return;
    Game::LoyaltySystemManager()->OnLoyaltyProgressChanged.Add(this, &StorePurchaseItemTickets::ShowLoyaltyBonus);
    ShowLoyaltyBonus();
}

void StorePurchaseItemTickets::OnDisable() {
    if (Game::LoyaltySystemManager()) Game::LoyaltySystemManager()->OnLoyaltyProgressChanged.RemoveAllOf(this);
}

void StorePurchaseItemTickets::ShowLoyaltyBonus() {
    if (_loyaltyBonusView) _loyaltyBonusView->UpdateBonusIfNeed(_item.rewards);
}

// Call it once for a tile: another call would add the currency items and the click handler a
// second time.
void StorePurchaseItemTickets::SetItem(const StoreTicketItem& item) {
    _item = item;
    StoreItem& view = *Get<StoreItem>();
    view.SetTitle(Localize(item.nameLocalizationKey));
    view.SetIcon(item.iconId);
    view.OnClick.Add(this, &StorePurchaseItemTickets::Buy);
    for (const Reward& reward : item.rewards)
        Template::Create<CurrencyItem>(_currencyTemplate, _currenciesParent.Get()).SetReward(reward);

    _buyButton->SetPrice(Amounts::Write(item.gemsPrice));
    // A former price is shown only if it is higher: 100 beside a price of 80 appears, while 80 or
    // the default 0 stays hidden.
    _crossedOutPriceText->GetObject().SetActive(item.crossedOutGemsPrice > item.gemsPrice);
    _crossedOutPriceText->SetText(fmt::format("<s>{}</s>", item.crossedOutGemsPrice));
    _bonusText->GetObject().SetActive(item.boosterHours > 0);
    _bonusText->Localize({{"hours", item.boosterHours}});

    StoreTag* tag = item.tagId.empty() ? nullptr : Game::StoreTagManager()->TryCreateTag(item.tagId, *_tagContainer);
    // Follows the created tag and not the id, because the creation can yield nothing. With a
    // discount of 0 the tag keeps the label it came with.
    _tagContainer->SetActive(tag != nullptr);
    if (tag && item.discount > 0) tag->SetLabel(Amounts::WriteDiscount(item.discount));
    // OnEnable may have run before the pack was known, with an empty list of rewards.
    ShowLoyaltyBonus();
}

void StorePurchaseItemTickets::Buy() {
    // Otherwise a third quick tap would buy the pack again.
    Arrival::Begin(_buyButton->GetObject(), Arrival::SecondsToRead);
    PurchaseSourceInfo info("main_screen_store_tab");
    info.Type = GetPurchaseType(_item.rewards);
    bool isBought = false;
    // The payment and the goods belong in one SaveTogether call; apart, one could be stored
    // without the other. The function has to run before SaveTogether returns, since it writes to a
    // local variable that is read right after.
    Game::Storage()->SaveTogether([&] {
        isBought = Game::Player()->TryPurchaseWithGems(_item.gemsPrice, GemsSpentReason::Tickets, info,
                                                       FindAbove<BaseScreen>(), {{"pack_id", _item.name}});
        if (isBought) Pay();
    });
    if (!isBought) return;

    CountersManager& counters = *Game::CountersManager();
    for (const Reward& reward : _item.rewards)
        counters.AnimateTrail(reward);
    // The booster hours are a field of their own and not one of the rewards, so they need their
    // own trail.
    if (_item.boosterHours > 0)
        counters.AnimateTrail(CurrencyType::Booster, _item.boosterHours, {}, BoosterUnits::Hours);
}

// Called from Buy only after the gems were taken. A pack with 5 tickets and 2 booster hours adds
// the tickets as rewards and the hours through the booster manager, both under the pack's name.
void StorePurchaseItemTickets::Pay() const {
    Game::CurrenciesManager()->AddRewards(_item.rewards, _item.name);
    if (_item.boosterHours > 0) Game::BoosterManager()->AddBoosterTime(_item.boosterHours, true, _item.name);
    if (Game::LoyaltySystemManager()) Game::LoyaltySystemManager()->SaveLoyaltyBonusIfNeed(_item.rewards);
}
