/*
 * Fills the tile of one pack, which is either free and collected through the game's manager, or
 * paid and bought by its SKU through the bank. Init adds click handlers, so it should run once for
 * a tile, with a name for which the manager has a record.
 */
#include "game/Tabs/StoreTab/SimpleMetaGamePurchaseItem.h"

#include "engine/Scene/Style.h"
#include "engine/Ui/Plate.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"

REGISTER_COMPONENT(SimpleMetaGamePurchaseItem)

/// Yellow up to 50%, orange up to 100%, red above.
static void ColorBadge(Caption& badge, float discount) {
    // The discount is a fraction, and each limit belongs to the lower colour: 0.5 still gives
    // Honey, 0.75 and exactly 1 give KissSoft, and 1.2 gives Petal.
    const auto [plate, ink] = discount <= 0.5f ? std::pair("Honey", "Umber")
                              : discount <= 1  ? std::pair("KissSoft", "KissText")
                                               : std::pair("Petal", "Wine");
    badge.Get<Plate>()->SetColor(Style::FindColor(plate));
    badge.SetInk(Style::FindColor(ink));
}

void SimpleMetaGamePurchaseItem::Init(const std::string& name, IMetaGameManager& manager) {
    const StoreData& data = *manager.GetStoreData(name);
    const bool isFree = manager.IsFreeOffer(name);
    _storeItem->SetIcon(data.Name);
    _storeItem->SetTitle(Localize(data.DescriptionKey));
    _currenciesContainer->SetUp(data.ActualRewards(), BoosterUnits::Hours);
    // The cast drops the rest: 0.255 becomes 25, and anything below 0.01 becomes 0, which hides
    // the badge of a paid pack.
    const int more = static_cast<int>(data.Discount * 100);
    _badge->GetObject().SetActive(isFree || more > 0);
    _badge->SetText(isFree ? Localize("luckyhand_present") : Amounts::WritePercent(more));
    _badge->SetIcon(isFree ? nullptr : Sprites::Find("Icons/plus"));
    if (!isFree) ColorBadge(*_badge, data.Discount);
    _collectButton->GetObject().SetActive(isFree);
    _buyButton->GetObject().SetActive(!isFree);
    // The manager is captured by reference, so it must live as long as the tile can be clicked.
    _collectButton->OnClick.Add(this, [this, &manager] { Take(manager); });
    if (isFree) return;
    Store::ShowPrice(*_buyButton, data.Sku);
    // The handler keeps its own copy of the SKU and doesn't depend on the record later.
    _buyButton->OnClick.Add(
        this, [sku = data.Sku] { Game::BankController()->PurchaseProduct(sku, PurchaseSourceInfo("store")); });
}

void SimpleMetaGamePurchaseItem::Take(IMetaGameManager& manager) {
    manager.CollectFreePack();
    // Comes last, since it destroys the object that this method belongs to.
    GetObject().Destroy();
}
