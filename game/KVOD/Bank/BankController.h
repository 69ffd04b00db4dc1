#pragma once

#include "engine/Core/Task.h"
#include "game/KVOD/Bank/IBankDelegate.h"
#include "game/KVOD/Bank/IGemSource.h"
#include "game/KVOD/Bank/IStoreItemsProvider.h"
#include "game/KVOD/Bank/NonConsumableController.h"
#include "game/KVOD/Bank/PurchaseData.h"
#include "game/Purchases/IBenefits.h"
#include "game/Purchases/PurchaseSourceInfo.h"

#include <map>
#include <set>

class AndroidRestorationErrorsWorkaroundsController;
class BankProductsLoader;
class KvodBankProxy;
class Storage;
class UiBlocker;

/// Sells every product that costs real money. A feature that sells something must listen to the events for the outcome,
/// because a purchase may also arrive days later, at a start of the game:
///
///     bank.OnPurchaseSuccessReceived.Add(this, &EpicCharactersManager::OnPurchase);     // in the constructor
///     bank.PurchaseProduct(sku, sourceInfo, WriteJson(Payload{character.Id}));
///
/// What the listeners of a success change in the main save is written together with the goods.
class BankController : public Referable, private IBankDelegate {
public:
    using StoreItem = BankStoreItem;
    static constexpr const char* LogChannel = "Bank";
    static constexpr const char* StoreAfterRestart = "store_after_restart";
    static constexpr const char* RequiredStoreKey = "authorization_required_google_play";

    BankController(const ITimeManager& timeManager, Storage& storage, UiBlocker& uiBlocker,
                   std::vector<INonConsumablePurchaseHandler*> nonConsumableHandlers);
    ~BankController() override;

    /// Registers the store items and ends when the store has sent its products.
    Task<> InitOnStart(std::vector<const IStoreItemsProvider*> storeItemProviders);
    bool IsReady() const;

    /// Null, with a line in the log, when the store doesn't have the product.
    const BankProduct* GetProduct(const std::string& sku) const;
    /// "$4.99"; empty when the product can't be bought. Its button must be disabled then.
    std::optional<std::string> GetPriceText(const std::string& sku) const;
    /// In the order of the configuration; only products that the store has.
    std::vector<const BankProduct*> GetAvailableSubscriptions(SubscriptionBenefits subscriptionBenefits) const;

    /// Blocks the input until the store has answered. The payload comes back with the success. If the end of an earlier
    /// order is unknown, or the store didn't answer the last restore, everything that the player owns is restored
    /// first. If that brings a purchase, this order ends; otherwise `isStillWanted` is asked.
    void PurchaseProduct(const std::string& sku, const PurchaseSourceInfo& info, const std::string& payload = "",
                         std::function<bool()> isStillWanted = {});
    /// True when a purchase that would bring the same goods still waits for its payment; a popup says so. Needed only
    /// for goods that several products bring: the store refuses to sell the same product twice.
    bool TellIfPending(const std::function<bool(const PurchaseData&)>& bringsTheSame) const;
    /// The product is ordered and waits for its payment.
    bool IsPending(const std::string& sku) const { return _pendingPurchases.contains(sku); }
    /// Also true while a purchase waits for its payment.
    bool IsAnyPurchaseInProcessing() const { return !_productIdInProcessing.empty(); }
    /// The source of the last purchase that was started.
    const PurchaseSourceInfo& SourceInfo() const { return _sourceInfo; }

    /// Asks the store for everything that the player owns. A call during a restore joins the running one.
    void RestorePurchases();
    Task<> RestorePurchasesAsync();
    bool IsRestoringPurchases() const { return _restoreCompletionSource.has_value(); }
    /// False when the last restore may have missed something: the store couldn't be asked, or a receipt not confirmed.
    bool HasRestoreReachedStore() const { return _hasRestoreReachedStore; }
    void OpenSubscriptionManager();

    /// The first registration of a product counts. Only products that are registered and in the catalogue are sold. A
    /// product that has left the catalogue is still delivered when it was ordered before.
    void RegisterStoreItem(const StoreItem& item);
    void RegisterStoreItemList(const std::vector<StoreItem>& items);
    bool IsStoreItemRegistered(const std::string& sku) const { return _storeItems.contains(sku); }
    /// An item without goods, with a line in the log, when the product isn't registered.
    StoreItem GetStoreItem(const std::string& sku) const;
    /// A source stays registered until it is unregistered or the scene ends.
    void RegisterGemSource(const IGemSource& source) { _gemSources.push_back(&source); }
    void UnregisterGemSource(const IGemSource& source) { std::erase(_gemSources, &source); }
    /// Empty when no source claims the product.
    std::string SelectGemsSource(const std::string& sku) const;
    /// `Store::MakeGood` tells that gems came in place of the goods, so that the thanks don't name those.
    void NoteReplacedGoods() { _areGoodsReplaced = true; }

    Event<> OnAnyPurchaseStarted;
    /// The goods have been added, and the purchase counts for the player.
    Event<const PurchaseData&> OnPurchaseSuccessReceived;
    Event<> OnAnyPurchaseSuccess;
    /// Not raised for purchases that arrive during the start, because no popup is shown for them.
    Event<const PurchaseData&> OnPurchaseSuccessPopupClosed;
    Event<const PurchaseData&> OnSubscriptionPurchaseWithKnownTokenReceived;
    Event<const PurchaseData&> OnPendingPurchaseReceived;
    Event<const BankPurchaseResult&> OnFailedPurchaseReceived;
    Event<const BankPurchaseResult&> OnCanceledPurchaseReceived;
    /// After every outcome except a pending one.
    Event<> OnAnyPurchaseEnded;
    Event<> OnPurchasesRestorationStarted;
    /// Raised while the restore still counts as running.
    Event<> OnPurchasesRestored;

private:
    void OnReceiveCancelledPurchase(const BankPurchaseResult& purchase) override;
    void OnReceiveFailedPurchase(const BankPurchaseResult& purchase) override;
    void OnReceivePendingPurchase(const BankPurchaseResult& purchase) override;
    void OnReceiveProductsError(const BankProductsResponse& response) override;
    void OnReceiveProductsResponse(const BankProductsResponse& response) override;
    void OnReceiveSuccessfulPurchase(const BankPurchaseResult& purchase) override;
    void OnTransactionsRestoreCompleted(bool hasReachedStore) override;

    void TellOfPendingBeforeGreetings(const std::string& sku, const std::string& code);
    Task<> SynchronizeAndPurchase(std::string sku, std::string payload, std::function<bool()> isStillWanted);
    static Task<bool> Synchronize();
    Task<bool> AskWhatIsOwned();
    void RefuseUnregistered(const std::string& sku, const std::string& payload);
    PurchaseData CreatePurchaseData(const BankPurchaseResult& purchase) const;
    bool KnowsWhatItBrings(const PurchaseData& data) const;
    bool IsKnown(const PurchaseData& data) const;
    void HandOver(PurchaseData& data);
    void Deliver(PurchaseData& data);
    void Remember(const PurchaseData& data) const;
    void PurchaseSuccess(PurchaseData& data);
    void PayRewards(PurchaseData& data) const;
    void ShowSuccessPopup(const PurchaseData& data);
    void EndPurchase();

    /// The store is told that the goods have arrived only when the studio holds a save that has them. Until then the
    /// store brings the purchase again, for example after the phone was lost or another phone's save replaced this one.
    void FinishWhenSafe(const PurchaseData& data);
    void FinishWhatIsSafe();
    void Finish(const std::string& transactionId);
    /// Delivers the purchases of a given-up save that this save doesn't have.
    void HandOverOwed();
    static bool IsOwed(const std::string& transactionId);

    const ITimeManager& _timeManager;
    Storage& _storage;
    Ref<UiBlocker> _uiBlocker;
    std::shared_ptr<BankData> _bankData;
    NonConsumableController _nonConsumableController;
    Own<KvodBankProxy> _bank;  ///< null until `InitOnStart`
    Own<BankProductsLoader> _productsLoader;
    Own<AndroidRestorationErrorsWorkaroundsController> _androidWorkarounds;
    std::map<std::string, StoreItem> _storeItems;
    std::vector<const IGemSource*> _gemSources;
    std::string _productIdInProcessing;
    std::set<std::string> _unfinished;  ///< ids of transactions that the store still holds open
    bool _hasAnyArrived = false;        ///< a purchase was delivered since the last `AskWhatIsOwned`
    bool _areGoodsReplaced = false;     ///< by gems, in the last delivery
    /// By product; the restore at the start finds older ones. `IsPending` is false for one that was paid, but that the
    /// studio couldn't confirm in the last restore.
    std::map<std::string, PurchaseData> _pendingPurchases;
    PurchaseSourceInfo _sourceInfo{StoreAfterRestart};
    std::optional<Completion<>> _restoreCompletionSource;
    bool _hasRestoreReachedStore = false;
    bool _mustAskStore = true;  ///< before the next order, for what is owned
};
