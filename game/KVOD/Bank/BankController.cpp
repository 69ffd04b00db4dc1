#include "game/KVOD/Bank/BankController.h"

#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Game.h"
#include "game/Helpers/FacebookHelper.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/AndroidRestorationErrorsWorkaroundsController.h"
#include "game/KVOD/Bank/BankAnalytics.h"
#include "game/KVOD/Bank/BankProductsLoader.h"
#include "game/KVOD/Bank/KvodBankProxy.h"
#include "game/KVOD/Bank/OwedPurchases.h"
#include "game/KVOD/Bank/ProductTitle.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/KVOD/Bank/PurchasesPayloadCacheController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"

namespace {

struct OfferPromise {
    std::string id, sku;
    RECORD(OfferPromise, id, sku)
};

}  // namespace

/// Far more than can be open at the store, which refuses a product while its last purchase is unfinished.
static constexpr std::size_t RememberedPurchases = 100;
/// The player waits for so many seconds, before an order, for a store that doesn't say what is owned.
static constexpr double RestorePatience = 10;
/// A restore ends after so many seconds, also when the store never says so: the start and all orders wait for it.
/// Answers that come later count as new purchases, so this is far more than the studio needs to confirm all receipts.
static constexpr double RestoreLimit = 300;

BankController::BankController(const ITimeManager& timeManager, Storage& storage, UiBlocker& uiBlocker,
                               std::vector<INonConsumablePurchaseHandler*> nonConsumableHandlers)
    : _timeManager(timeManager),
      _storage(storage),
      _uiBlocker(&uiBlocker),
      _bankData(storage.GetOrNew<BankData>()),
      _nonConsumableController(*this, *_bankData, timeManager, nonConsumableHandlers) {
    for (INonConsumablePurchaseHandler* handler : nonConsumableHandlers)
        handler->Initialize(_nonConsumableController);
    _androidWorkarounds = MakeOwn<AndroidRestorationErrorsWorkaroundsController>(*this);
    if (const auto synchronization = Game::Synchronization())
        synchronization->OnStateConfirmed.Add(this, [this] {
            FinishWhatIsSafe();
            if (IsReady() && !IsAnyPurchaseInProcessing()) HandOverOwed();
        });
}

BankController::~BankController() = default;

Task<> BankController::InitOnStart(std::vector<const IStoreItemsProvider*> storeItemProviders) {
    const TimeMarkerHandler marker = Game::TimeMarkerManager()->StartMarker("store_initialized");
    GameBalance& balance = *Game::GameBalance();
    for (const StoreData& item : balance.StoreConfig()->Items)
        RegisterStoreItem({item.Sku, ProductType::Consumable, item.ActualRewards()});
    for (const SubscriptionData& subscription : balance.SubscriptionsConfig()->Subscriptions)
        RegisterStoreItem({subscription.Sku, ProductType::Subscription, {}});
    for (const auto& product : balance.StoreNonConsumablesConfig()->Products)
        RegisterStoreItem({product.Sku, ProductType::NonConsumable, {}});
    for (const IStoreItemsProvider* provider : storeItemProviders)
        RegisterStoreItemList(provider->GetAllStoreItems());

    _bank = MakeOwn<KvodBankProxy>(static_cast<IBankDelegate&>(*this));
    _productsLoader = MakeOwn<BankProductsLoader>(*_bank);
    const bool isLoaded = co_await _productsLoader->TryInitUntilSuccess();
    isLoaded ? marker.Finish() : marker.Cancel();
}

bool BankController::IsReady() const {
    return _productsLoader && _productsLoader->IsReady();
}

void BankController::OnReceiveProductsError(const BankProductsResponse& response) {
    _productsLoader->OnReceiveProductsError(response);
}

void BankController::OnReceiveProductsResponse(const BankProductsResponse& response) {
    _productsLoader->OnReceiveProductsResponse(response);
}

void BankController::RegisterStoreItem(const StoreItem& item) {
    const std::string refusal = "Can't register store item with sku " + item.Sku;
    if (IsStoreItemRegistered(item.Sku))
        return Tirvo::LogError(refusal + ", because it's already registered", LogChannel);
    // Also without a catalogue entry: the product may have been ordered before it left the catalogue.
    _storeItems.emplace(item.Sku, item);
    if (!Game::GameBalance()->ProductsConfig()->GetProduct(item.Sku))
        Tirvo::LogError(refusal + ", because sku not presented in Game.GameBalance.ProductsConfig", LogChannel);
}

void BankController::RegisterStoreItemList(const std::vector<StoreItem>& items) {
    for (const StoreItem& item : items)
        RegisterStoreItem(item);
}

BankController::StoreItem BankController::GetStoreItem(const std::string& sku) const {
    if (const auto found = _storeItems.find(sku); found != _storeItems.end()) return found->second;
    Tirvo::LogError("GetStoreItem: item does't exist " + sku, LogChannel);
    return {sku, ProductType::Consumable, {}};
}

std::string BankController::SelectGemsSource(const std::string& sku) const {
    for (const IGemSource* source : _gemSources)
        if (source->IsSourceForItem(sku)) return source->Name();
    return "";
}

const BankProduct* BankController::GetProduct(const std::string& sku) const {
    const BankProduct* product = _bank ? _bank->GetProduct(sku) : nullptr;
    if (!product) Tirvo::LogError("Product with sku: " + sku + " isn't loaded!", LogChannel);
    return product;
}

std::optional<std::string> BankController::GetPriceText(const std::string& sku) const {
    const BankProduct* product = GetProduct(sku);
    return product ? std::optional(product->Price) : std::nullopt;
}

std::vector<const BankProduct*> BankController::GetAvailableSubscriptions(SubscriptionBenefits benefits) const {
    const SubscriptionsConfig& config = *Game::GameBalance()->SubscriptionsConfig();
    std::vector<const BankProduct*> products;
    for (const std::string& sku : config.Availables) {
        const SubscriptionData* subscription = config.GetSubscription(sku);
        if (!subscription || subscription->Benefits != benefits) continue;
        if (const BankProduct* product = GetProduct(sku)) products.push_back(product);
    }
    return products;
}

void BankController::PurchaseProduct(const std::string& sku, const PurchaseSourceInfo& info, const std::string& payload,
                                     std::function<bool()> isStillWanted) {
    if (TellIfPending([&](const PurchaseData& pending) { return pending.ProductID == sku; })) return;

    _productIdInProcessing = sku;
    OnAnyPurchaseStarted();
    _sourceInfo = info;
    _uiBlocker->Block(*this);
    SynchronizeAndPurchase(sku, payload, std::move(isStillWanted)).Forget();
}

static std::string TitleOf(const PurchaseData& data) {
    return WriteProductTitle(data.ProductID, data.Purchase.DeveloperPayload, data.Rewards);
}

bool BankController::TellIfPending(const std::function<bool(const PurchaseData&)>& bringsTheSame) const {
    const auto isTheSame = [&](const auto& entry) { return bringsTheSame(entry.second); };
    const auto found = std::ranges::find_if(_pendingPurchases, isTheSame);
    if (found == _pendingPurchases.end()) return false;
    Store::ShowFailedPurchasePopup(Store::PendingCode, TitleOf(found->second));
    return true;
}

Task<> BankController::SynchronizeAndPurchase(std::string sku, std::string payload,
                                              std::function<bool()> isStillWanted) {
    const bool isReady = co_await Synchronize();
    if (isReady && _bank && _mustAskStore) {
        if (!co_await AskWhatIsOwned()) {
            EndPurchase();
            co_return Store::ShowSilentStorePopup();
        }
        const auto isSame = [&](const PurchaseData& pending) { return pending.ProductID == sku; };
        // A popup is thanking for the purchase that has come. Under the store's sheet it would seem to thank for this
        // order, even if the player cancels it.
        if (_hasAnyArrived || TellIfPending(isSame) || (isStillWanted && !isStillWanted())) co_return EndPurchase();
        // The restore may have opened a popup about another order, whose payment is pending.
        Store::CloseFailurePopup();
        _productIdInProcessing = sku;
        _uiBlocker->Block(*this);
    }
    if (isReady && _bank) {
        BankAnalytics::SendTryPurchase(sku, _sourceInfo);
        // The goods of an unregistered product are unknown.
        if (!IsStoreItemRegistered(sku)) co_return RefuseUnregistered(sku, payload);
        co_return _bank->PurchaseProduct(sku, GetStoreItem(sku).Rewards, payload);
    }
    EndPurchase();
    if (Game::Synchronization() && co_await Game::Synchronization()->TellIfSignInIsMissing()) co_return;
    UniversalPopUpView::Create(UniversalPopUpView::BankConnectionErrorPopup)
        .ShowErrorPopup(Localize("txt_connection_error"), Localize("btn_continue"), {}, Localize("title_warning"));
}

/// Without this, a purchase could go into a save that another phone has already replaced.
Task<bool> BankController::Synchronize() {
    try {
        if (Game::Synchronization()) co_return co_await Game::Synchronization()->SendPartialStateImmediatelyAsync();
        co_return true;
    } catch (const std::exception& error) {
        Tirvo::LogError(std::string("No synchronisation before a purchase: ") + error.what(), LogChannel);
    }
    co_return false;
}

/// Prevents selling the same goods twice after an order whose end is unknown, or when the store didn't answer the last
/// restore: a payment may be pending then, and a pass may have been renewed.
Task<bool> BankController::AskWhatIsOwned() {
    // Each purchase that the restore brings unblocks the input for the bank itself.
    const auto hold = _uiBlocker->Hold();
    _hasAnyArrived = false;
    const auto firstEnd = co_await Tasks::WhenAny(std::vector{RestorePurchasesAsync(), Tasks::Delay(RestorePatience)});
    co_return firstEnd == 0 && !_mustAskStore;
}

void BankController::RefuseUnregistered(const std::string& sku, const std::string& payload) {
    BankPurchaseResult refusal;
    refusal.ProductIdentifier = sku;
    refusal.DeveloperPayload = payload;
    refusal.Error = BankError{KVODBank::ItemUnavailable, "the product isn't registered", KVODBank::StoreDomain};
    OnReceiveFailedPurchase(refusal);
}

void BankController::EndPurchase() {
    _uiBlocker->Unblock(*this);
    _productIdInProcessing.clear();
    OnAnyPurchaseEnded();
}

PurchaseData BankController::CreatePurchaseData(const BankPurchaseResult& purchase) const {
    const std::string& sku = purchase.ProductIdentifier;
    const auto registered = _storeItems.find(sku);
    const StoreItem item = registered == _storeItems.end() ? StoreItem{sku} : registered->second;
    ProductType type = item.ProductType;
    if (purchase.Product) {
        type = purchase.Product->ProductType;
    } else if (const auto* listed = Game::GameBalance()->ProductsConfig()->GetProduct(sku);
               listed && listed->HasKnownType()) {
        type = listed->Type;
    }
    if (_nonConsumableController.TryGetPurchaseHandler(sku)) type = ProductType::NonConsumable;
    return {sku,      type,
            false,    purchase.PurchaseData.value_or(_timeManager.UtcNow()),
            purchase, purchase.Goods.value_or(item.Rewards)};
}

/// True for an offer's payload that holds all its goods, so that it can be delivered without the offer's manager.
static bool IsPromise(const PurchaseData& data) {
    const auto promise = BankExtensions::TryParsePayload<OfferPromise>(data.Purchase);
    return promise && (!promise->id.empty() || promise->sku == data.ProductID);
}

bool BankController::KnowsWhatItBrings(const PurchaseData& data) const {
    if (IsStoreItemRegistered(data.ProductID)) return true;
    // What is owned for good stays, also when it isn't sold any more.
    if (_nonConsumableController.TryGetPurchaseHandler(data.ProductID)) return true;
    // Any other payload needs its seller, which isn't registered any more.
    return data.Purchase.DeveloperPayload.empty() ? !data.Rewards.empty() : IsPromise(data);
}

void BankController::OnReceiveSuccessfulPurchase(const BankPurchaseResult& purchase) {
    PurchaseData data = CreatePurchaseData(purchase);
    _pendingPurchases.erase(data.ProductID);
    if (IsKnown(data)) {
        // Remove the payload of a refused order, or the next purchase would get it.
        PurchasesPayloadCacheController(*_bankData).CleanUnprocessedCacheForSku(data.ProductID);
        if (data.Type == ProductType::Subscription) OnSubscriptionPurchaseWithKnownTokenReceived(data);
        // The disk may have been full the last time.
        if (data.Type != ProductType::Consumable || _storage.Flush()) FinishWhenSafe(data);
    } else if (KnowsWhatItBrings(data)) {
        HandOver(data);
    } else {
        // The purchase stays open, so the store brings it again at each start until its product is registered.
        Tirvo::LogError("GetStoreItem: item does't exist " + data.ProductID, LogChannel);
    }
    EndPurchase();
}

void BankController::HandOver(PurchaseData& data) {
    try {
        _storage.SaveTogether([&] { Deliver(data); });
        if (_storage.Flush()) FinishWhenSafe(data);
        if (Game::Synchronization()) Game::Synchronization()->RequireSynchronization(true, {});
        _uiBlocker->Unblock(*this);
        if (Game::GameStateHandler()->State() == GameState::OnStartSession) ShowSuccessPopup(data);
    } catch (...) {
        ReportEscaped("a purchase failed");
    }
}

bool BankController::IsKnown(const PurchaseData& data) const {
    const BankPurchaseResult& purchase = data.Purchase;
    if (purchase.TransactionIdentifier.empty()) return false;
    if (data.Type == ProductType::Subscription) {
        const SubscriptionManager& subscriptions = *Game::SubscriptionManager();
        return subscriptions.TryGetSubscriptionPurchaseToken(data.ProductID) == purchase.PurchaseToken ||
               (IsRestoringPurchases() && subscriptions.WasPaidBefore(purchase.PurchaseToken));
    }
    if (data.Type == ProductType::NonConsumable && _nonConsumableController.IsPurchased(data.ProductID)) return true;
    return _bankData->HasCompleted(purchase.TransactionIdentifier);
}

void BankController::Deliver(PurchaseData& data) {
    PurchasesPayloadCacheController payloads(*_bankData);
    const auto cached = payloads.TryGetUnprocessedPayloadCache(data);
    // Needed only when the store has lost the order of this purchase. The cached payload may belong to another order,
    // for another character at the same price.
    if (cached && !data.Purchase.Goods) data.Purchase.DeveloperPayload = cached->payload;
    _hasAnyArrived = true;
    // Written now, because the purchase may raise the level of trust, and with it the bonus of the next one.
    data.Title = TitleOf(data);
    _areGoodsReplaced = false;
    PurchaseSuccess(data);
    if (cached) payloads.CleanUnprocessedCacheForSku(data.ProductID);
    OnPurchaseSuccessReceived(data);
    if (_areGoodsReplaced) data.Title.clear();
    OnAnyPurchaseSuccess();
    Game::SubscriptionManager()->RefreshActiveSubscriptionsOnAndroidOnPurchaseReceived(data);
}

void BankController::Remember(const PurchaseData& data) const {
    const BankPurchaseResult& purchase = data.Purchase;
    if (purchase.TransactionIdentifier.empty()) return;
    auto& completed = _bankData->CompletedPurchases;
    completed.push_back(
        {purchase.TransactionIdentifier, data.ProductID, data.PurchaseTime, purchase.DeveloperPayload, data.Rewards});
    if (completed.size() > RememberedPurchases) completed.erase(completed.begin());
}

void BankController::PurchaseSuccess(PurchaseData& data) {
    const std::string& sku = data.ProductID;
    if (data.Type == ProductType::Subscription) {
        SubscriptionManager& subscriptions = *Game::SubscriptionManager();
        if (!subscriptions.HasSubscription(sku)) BankAnalytics::SendPurchaseSuccess(sku, _sourceInfo, true);
        subscriptions.AddSubscription(data);
    } else {
        const bool isNonConsumable = data.Type == ProductType::NonConsumable;
        if (isNonConsumable && _nonConsumableController.IsPurchased(sku)) return;
        PayRewards(data);
        if (isNonConsumable) _nonConsumableController.SavePurchase(sku);
        // Not earlier, because after a failed delivery the store has to bring the purchase again; and not later, or an
        // error in the reports would let it pay the goods again.
        Remember(data);
        if (!IsOwed(data.Purchase.TransactionIdentifier)) {
            BankAnalytics::SendPurchaseSuccess(sku, _sourceInfo, false);
            FacebookHelper::SendPurchaseAnalytics(data.Purchase);
        }
    }
    Game::Player()->CommitPurchase(static_cast<float>(Game::GameBalance()->ProductsConfig()->GetProductPrice(sku)));
}

void BankController::PayRewards(PurchaseData& data) const {
    std::string source = SelectGemsSource(data.ProductID);
    if (source.empty()) source = _sourceInfo.Source;
    data.Rewards = data.ProcessedRewards();
    for (const Reward& reward : data.Rewards)
        Game::CurrenciesManager()->AddCurrency(reward, source, BoosterUnits::Hours);
}

void BankController::FinishWhenSafe(const PurchaseData& data) {
    const std::string& id = data.Purchase.TransactionIdentifier;
    // Non-consumables and subscriptions come with each restore anyway.
    if (data.Type != ProductType::Consumable || !Game::Synchronization()) return Finish(id);
    _unfinished.insert(id);
    FinishWhatIsSafe();
}

void BankController::FinishWhatIsSafe() {
    if (_unfinished.empty() || !Game::Synchronization()) return;
    const auto confirmed = Game::Synchronization()->FindConfirmed<BankData>();
    for (const std::string& id : std::set(_unfinished))
        if (confirmed && confirmed->HasCompleted(id)) Finish(id);
}

void BankController::Finish(const std::string& transactionId) {
    _unfinished.erase(transactionId);
    _bank->FinishPurchase(transactionId);
    const auto local = Game::LocalStorage();
    if (!local) return;
    const auto isIt = [&](const CompletedPurchase& one) { return one.transactionId == transactionId; };
    if (std::erase_if(local->GetOrNew<OwedPurchases>()->purchases, isIt) > 0) local->Save();
}

/// An owed purchase was already reported and counted in the save that had it first.
bool BankController::IsOwed(const std::string& transactionId) {
    const auto local = Game::LocalStorage();
    return local && std::ranges::count(local->GetOrNew<OwedPurchases>()->purchases, transactionId,
                                       &CompletedPurchase::transactionId) > 0;
}

void BankController::HandOverOwed() {
    const auto local = Game::LocalStorage();
    if (!local) return;
    const auto& completed = _bankData->CompletedPurchases;
    for (const CompletedPurchase& owed : std::vector(local->GetOrNew<OwedPurchases>()->purchases)) {
        // This save may have had the purchase, too, and dropped it from its list.
        const bool isTooOld = completed.size() == RememberedPurchases && owed.time < completed.front().time;
        if (isTooOld) {
            Finish(owed.transactionId);
        } else if (_bankData->HasCompleted(owed.transactionId)) {
            _unfinished.insert(owed.transactionId);
        } else {
            OnReceiveSuccessfulPurchase({.ProductIdentifier = owed.sku,
                                         .Product = {},
                                         .TransactionIdentifier = owed.transactionId,
                                         .PurchaseData = owed.time,
                                         .PurchaseToken = owed.transactionId,
                                         .Error = {},
                                         .DeveloperPayload = owed.payload,
                                         .Goods = owed.goods});
        }
    }
    FinishWhatIsSafe();
}

void BankController::ShowSuccessPopup(const PurchaseData& data) {
    const auto onClose = [bank = Ref(this), data] {
        if (bank) bank->OnPurchaseSuccessPopupClosed(data);
    };
    if (data.Type == ProductType::Subscription) {
        if (const auto* subscription = Game::GameBalance()->SubscriptionsConfig()->GetSubscription(data.ProductID))
            Store::ShowSuccessfulSubscriptionPopup(subscription->Benefits, onClose);
        return;
    }
    auto* handler = _nonConsumableController.TryGetPurchaseHandler(data.ProductID);
    if (auto* own = dynamic_cast<IPurchaseSuccessPopupHandler*>(handler)) return own->ShowSuccessPurchasePopup(onClose);
    Store::ShowSuccessfulPurchasePopup(onClose, data);
}

void BankController::OnReceiveFailedPurchase(const BankPurchaseResult& purchase) {
    if (purchase.HasError(KVODBank::OutcomeUnknown, KVODBank::Domain)) _mustAskStore = true;
    PurchasesPayloadCacheController(*_bankData).AddPurchasePayloadToCache(purchase);
    BankAnalytics::SendPurchaseError(purchase.ProductIdentifier, _sourceInfo);
    if (IsRestoringPurchases() && purchase.HasError(KVODBank::NetworkError, KVODBank::StoreDomain)) {
        // It is paid, but the studio couldn't confirm that.
        _pendingPurchases.insert_or_assign(purchase.ProductIdentifier, CreatePurchaseData(purchase));
    } else {
        _pendingPurchases.erase(purchase.ProductIdentifier);
        Store::ShowFailedPurchasePopup(std::to_string(purchase.Error ? purchase.Error->Code : 0));
    }
    OnFailedPurchaseReceived(purchase);
    EndPurchase();
}

void BankController::OnReceivePendingPurchase(const BankPurchaseResult& purchase) {
    PurchaseData data = CreatePurchaseData(purchase);
    data.IsPending = true;
    const bool isNews = _pendingPurchases.insert_or_assign(data.ProductID, data).second;
    OnPendingPurchaseReceived(data);
    _uiBlocker->Unblock(*this);
    // A restore that repeats a failed one runs in the middle of play, and mostly finds orders of earlier sessions.
    if (_androidWorkarounds->IsRestoring() && (!isNews || !_hasRestoreReachedStore)) return;
    const std::string code = purchase.Error ? std::to_string(purchase.Error->Code) : Store::PendingCode;
    const bool isStarting = IsRestoringPurchases() && Game::GameStateHandler()->State() != GameState::OnStartSession;
    isStarting ? TellOfPendingBeforeGreetings(data.ProductID, code)
               : Store::ShowFailedPurchasePopup(code, TitleOf(data));
}

/// During the start the popup would close together with the loading screen.
void BankController::TellOfPendingBeforeGreetings(const std::string& sku, const std::string& code) {
    const auto queue = Game::WaitForLaunchManager();
    if (!queue) return;
    const auto show = [bank = Ref(this), sku, code](const std::function<void(bool)>& onComplete) {
        if (!bank || !bank->IsPending(sku)) return;
        Store::ShowFailedPurchasePopup(code, TitleOf(bank->_pendingPurchases.at(sku)), [onComplete] {
            if (onComplete) onComplete(true);
        });
    };
    queue->ShowInstantlyOrInLaunchQueue(show, WaitForLaunchManager::WillNotStopQueuePriority);
}

void BankController::OnReceiveCancelledPurchase(const BankPurchaseResult& purchase) {
    _pendingPurchases.erase(purchase.ProductIdentifier);
    BankAnalytics::SendPurchaseCancel(purchase.ProductIdentifier, _sourceInfo);
    _uiBlocker->Unblock(*this);
    OnCanceledPurchaseReceived(purchase);
    EndPurchase();
}

static bool IsUnconfirmed(const std::pair<const std::string, PurchaseData>& waiting) {
    return !waiting.second.IsPending;
}

void BankController::RestorePurchases() {
    RestorePurchasesAsync().Forget();
}

Task<> BankController::RestorePurchasesAsync() {
    // The restore at the start is still to come.
    if (!_bank) co_return;
    if (IsRestoringPurchases()) co_return co_await _restoreCompletionSource->GetTask();
    const Task<> restore = _restoreCompletionSource.emplace().GetTask();
    std::erase_if(_pendingPurchases, IsUnconfirmed);
    OnPurchasesRestorationStarted();
    _bank->RestorePurchases().Forget();
    const auto firstEnd = co_await Tasks::WhenAny(std::vector{restore, Tasks::Delay(RestoreLimit)});
    if (firstEnd != 0 && !HasLeft()) OnTransactionsRestoreCompleted(false);
}

void BankController::OnTransactionsRestoreCompleted(bool hasReachedStore) {
    if (!IsRestoringPurchases()) return;
    _hasRestoreReachedStore = hasReachedStore;
    // A receipt that can't be confirmed comes from a store that has answered, so it doesn't stop other purchases.
    _mustAskStore = !hasReachedStore && std::ranges::none_of(_pendingPurchases, IsUnconfirmed);
    HandOverOwed();
    OnPurchasesRestored();
    _restoreCompletionSource->Complete();
    _restoreCompletionSource.reset();
}

void BankController::OpenSubscriptionManager() {
    if (_bank) _bank->OpenSubscriptionManager();
}
