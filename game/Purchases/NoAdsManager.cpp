/*
 * Decides when the offer to remove interstitials can appear, and keeps in the save whether it was
 * bought and when its popup was last closed. `Initialize` connects it to the bank, whose
 * successful purchases can set the paid flag, and to the store, which it joins as an availability
 * provider. `RegisterNoAdsPopupShown` starts the waiting time that `CanShowNoAdsPopup` checks.
 */
#include "game/Purchases/NoAdsManager.h"

#include "game/Ads/AdManager.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Ads/NoAdsOfferPopup.h"
#include "game/Purchases/StoreManager.h"
#include "game/Storage/IStorage.h"

static const ConfigRecord<NoAdsOfferConfig> noAdsOfferRecord("no_ads_offer_config", "Settings/BalanceConfig",
                                                             "NoAdsOfferConfig");

struct NoAdsManager::NoAdsPurchaseData {
    bool HasNoAdsPaid = false;
    Date NoAdsPopupShownDate;  ///< UTC; when the popup was last closed
    RECORD(NoAdsPurchaseData, HasNoAdsPaid, NoAdsPopupShownDate)
    SAVE_ITEM("NoAdsPurchaseData")
};

NoAdsManager::NoAdsManager(const NoAdsOfferConfig& config, IStorage& storage, const ITimeManager& time)
    : _noAdsOfferConfig(config), _time(time), _noAdsPurchaseData(storage.GetOrNew<NoAdsPurchaseData>()) {}

void NoAdsManager::Initialize(BankController& bank, StoreManager& store) {
    bank.OnPurchaseSuccessReceived.Add(this, &NoAdsManager::OnPurchaseSuccess);
    store.RegisterProductAvailabilityProvider(*this);
}

void NoAdsManager::OnPurchaseSuccess(const PurchaseData& purchase) {
    // The bank reports other products here too, hence the comparison. Nothing in this class clears
    // the flag again.
    if (purchase.ProductID == Sku) _noAdsPurchaseData->HasNoAdsPaid = true;
}

// Ignores the product, since this class owns just one; `Hides` asks `IsResponsible` first.
bool NoAdsManager::IsProductAvailableForPurchase(const std::string&) const {
    return !Game::Player()->HasBoughtSomething() && !HasNoAdsBeenPaid() && Game::AdManager()->IsInterstitialEnabled("");
}

bool NoAdsManager::HasNoAdsBeenPaid() const {
    return _noAdsPurchaseData->HasNoAdsPaid;
}

bool NoAdsManager::TryShowNoAdsPopup() {
    if (!CanShowNoAdsPopup()) return false;
    Game::ScreenManager()->CreateScreen<NoAdsOfferPopup>();
    return true;
}

bool NoAdsManager::CanShowNoAdsPopup() const {
    const Date last = _noAdsPurchaseData->NoAdsPopupShownDate;
    // An empty date means that the popup was never closed, so it is due at once. Afterwards the
    // interval must be exceeded: at 72, exactly 72 hours aren't enough.
    const bool isDue = last == Date() || (_time.UtcNow() - last).TotalHours() > _noAdsOfferConfig.PopoupShownInterval;
    // The date changes only through `RegisterNoAdsPopupShown`, so until then the screen check is
    // what prevents a second popup.
    return isDue && !Game::ScreenManager()->HasScreen<NoAdsOfferPopup>() && IsProductAvailableForPurchase();
}

const char* NoAdsManager::GetNoAdsPopupSource() const {
    // Ask before `RegisterNoAdsPopupShown`, which sets the date and so turns even the first
    // showing into "regular".
    return _noAdsPurchaseData->NoAdsPopupShownDate == Date() ? "after_first_ad_view" : "regular";
}

void NoAdsManager::RegisterNoAdsPopupShown() {
    _noAdsPurchaseData->NoAdsPopupShownDate = _time.UtcNow();
}
