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

/// Sells everything that costs real money. Who sells something learns the outcome from the events alone, because a
/// purchase may also arrive days later, at a start of the game:
///
///     bank.OnPurchaseSuccessReceived.Add(this, &EpicCharactersManager::OnPurchase);     // in the constructor
///     bank.PurchaseProduct(sku, sourceInfo, WriteJson(Payload{character.Id}));
///
/// Whatever listeners of a success change in the main save is written together with the goods.
class BankController : public Referable, private IBankDelegate {
public:
    using StoreItem = BankStoreItem;
    static constexpr const char* LogChannel = "Bank";
    static constexpr const char* StoreAfterRestart = "store_after_restart";
    static constexpr const char* RequiredStoreKey = "authorization_required_google_play";

    BankController(const ITimeManager& timeManager, Storage& storage, UiBlocker& uiBlocker,
                   std::vector<INonConsumablePurchaseHandler*> nonConsumableHandlers);
    ~BankController() override;

    /// Registers what can be sold, and is done when the store has told its prices.
    Task<> InitOnStart(std::vector<const IStoreItemsProvider*> storeItemProviders);
    bool IsReady() const;

    /// Null, and a line in the log, when the store doesn't have it.
    const BankProduct* GetProduct(const std::string& sku) const;
    /// "$4.99"; nothing when it can't be bought, and its button is to be switched off.
    std::optional<std::string> GetPriceText(const std::string& sku) const;
    /// In the order in which they are offered; only those that the store has.
    std::vector<const BankProduct*> GetAvailableSubscriptions(SubscriptionBenefits subscriptionBenefits) const;

    /// Blocks the input until the store has answered. The payload comes back with the success. Where the end of an
    /// earlier order isn't known, the store first hands over what it has; then `isStillWanted` is asked.
    void PurchaseProduct(const std::string& sku, const PurchaseSourceInfo& info, const std::string& payload = "",
                         std::function<bool()> isStillWanted = {});
    /// True when a purchase that would bring the same still waits to be paid; the player is told so. For goods that
    /// several products bring: the same product is refused anyway.
    bool TellIfPending(const std::function<bool(const PurchaseData&)>& bringsTheSame) const;
    /// It is ordered, and waits to be paid.
    bool IsPending(const std::string& sku) const { return _pendingPurchases.contains(sku); }
    /// Also while one waits to be paid.
    bool IsAnyPurchaseInProcessing() const { return !_productIdInProcessing.empty(); }
    /// Where the last purchase began.
    const PurchaseSourceInfo& SourceInfo() const { return _sourceInfo; }

    /// Has the store hand over everything that is owned. Who asks during a restore joins it.
    void RestorePurchases();
    Task<> RestorePurchasesAsync();
    bool IsRestoringPurchases() const { return _restoreCompletionSource.has_value(); }
    /// Whether the last restore has seen all that is owned.
    bool HasRestoreReachedStore() const { return _hasRestoreReachedStore; }
    void OpenSubscriptionManager();

    /// The first one for a product counts. Only what is registered is sold, and only what the catalogue has; but what
    /// has left that is still handed over to whoever ordered it before.
    void RegisterStoreItem(const StoreItem& item);
    void RegisterStoreItemList(const std::vector<StoreItem>& items);
    bool IsStoreItemRegistered(const std::string& sku) const { return _storeItems.contains(sku); }
    /// One without goods, and a line in the log, when nobody has registered it.
    StoreItem GetStoreItem(const std::string& sku) const;
    /// A source stays until it is taken back, or the scene ends.
    void RegisterGemSource(const IGemSource& source) { _gemSources.push_back(&source); }
    void UnregisterGemSource(const IGemSource& source) { std::erase(_gemSources, &source); }
    /// "" when no source claims it.
    std::string SelectGemsSource(const std::string& sku) const;

    Event<> OnAnyPurchaseStarted;
    /// The goods are paid, and the player counts as a payer.
    Event<const PurchaseData&> OnPurchaseSuccessReceived;
    Event<> OnAnyPurchaseSuccess;
    /// Never for what arrives while the game starts: there is no popup then.
    Event<const PurchaseData&> OnPurchaseSuccessPopupClosed;
    Event<const PurchaseData&> OnSubscriptionPurchaseWithKnownTokenReceived;
    Event<const PurchaseData&> OnPendingPurchaseReceived;
    Event<const BankPurchaseResult&> OnFailedPurchaseReceived;
    Event<const BankPurchaseResult&> OnCanceledPurchaseReceived;
    /// After every outcome but a pending one.
    Event<> OnAnyPurchaseEnded;
    Event<> OnPurchasesRestorationStarted;
    /// The restore still counts as running.
    Event<> OnPurchasesRestored;

private:
    void OnReceiveCancelledPurchase(const BankPurchaseResult& purchase) override;
    void OnReceiveFailedPurchase(const BankPurchaseResult& purchase) override;
    void OnReceivePendingPurchase(const BankPurchaseResult& purchase) override;
    void OnReceiveProductsError(const BankProductsResponse& response) override;
    void OnReceiveProductsResponse(const BankProductsResponse& response) override;
    void OnReceiveSuccessfulPurchase(const BankPurchaseResult& purchase) override;
    void OnTransactionsRestoreCompleted(bool hasReachedStore) override;

    void TellOfPendingBeforeGreetings();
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

    /// A phone can get lost, and the save of another one can take the place of this one. So goods are safe when the
    /// studio holds a save that has them; until then the store brings them again.
    void FinishWhenSafe(const PurchaseData& data);
    void FinishWhatIsSafe();
    void Finish(const std::string& transactionId);
    /// What another save of the player's had, and this one hasn't.
    void HandOverOwed();
    static bool IsOwed(const std::string& transactionId);

    const ITimeManager& _timeManager;
    Storage& _storage;
    Ref<UiBlocker> _uiBlocker;
    std::shared_ptr<BankData> _bankData;
    NonConsumableController _nonConsumableController;
    Own<KvodBankProxy> _bank;  ///< from the start on
    Own<BankProductsLoader> _productsLoader;
    Own<AndroidRestorationErrorsWorkaroundsController> _androidWorkarounds;
    std::map<std::string, StoreItem> _storeItems;
    std::vector<const IGemSource*> _gemSources;
    std::string _productIdInProcessing;
    std::set<std::string> _unfinished;  ///< transactions
    std::set<std::string> _arrivals;    ///< products that were handed over since somebody began to count
    std::map<std::string, PurchaseData> _pendingPurchases;  ///< by product; the start's restore tells of older ones
    PurchaseSourceInfo _sourceInfo{StoreAfterRestart};
    std::optional<Completion<>> _restoreCompletionSource;
    bool _hasRestoreReachedStore = false;
    bool _isAnyOrderUnknown = false;  ///< whether the store has sold it, until a restore tells
};
