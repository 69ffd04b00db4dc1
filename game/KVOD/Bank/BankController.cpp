#include "game/KVOD/Bank/BankController.h"

#include "game/Currencies/CurrenciesManager.h"
#include "game/Game.h"
#include "game/Helpers/FacebookHelper.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/AndroidRestorationErrorsWorkaroundsController.h"
#include "game/KVOD/Bank/BankAnalytics.h"
#include "game/KVOD/Bank/BankProductsLoader.h"
#include "game/KVOD/Bank/KvodBankProxy.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/KVOD/Bank/PurchasesPayloadCacheController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"

/// Far more than the store can hold unconfirmed: it refuses a product while the last one of it is open.
static constexpr std::size_t RememberedTransactions = 100;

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
    if (!Game::GameBalance()->ProductsConfig()->GetProduct(item.Sku))
        return Tirvo::LogError(refusal + ", because sku not presented in Game.GameBalance.ProductsConfig", LogChannel);
    _storeItems.emplace(item.Sku, item);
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

void BankController::PurchaseProduct(const std::string& sku, const PurchaseSourceInfo& info,
                                     const std::string& payload) {
    if (TellIfPending([&](const PurchaseData& pending) { return pending.ProductID == sku; })) return;

    _productIdInProcessing = sku;
    OnAnyPurchaseStarted();
    _sourceInfo = info;
    _uiBlocker->Block(*this);
    SynchronizeAndPurchase(sku, payload).Forget();
}

bool BankController::TellIfPending(const std::function<bool(const PurchaseData&)>& bringsTheSame) const {
    if (std::ranges::none_of(_pendingPurchases, [&](const auto& entry) { return bringsTheSame(entry.second); }))
        return false;
    Store::ShowFailedPurchasePopup(Store::PendingCode);
    return true;
}

/// Nothing is sold into a save that another phone has replaced.
Task<> BankController::SynchronizeAndPurchase(std::string sku, std::string payload) {
    bool isSynchronized = true;
    try {
        if (Game::Synchronization())
            isSynchronized = co_await Game::Synchronization()->SendPartialStateImmediatelyAsync();
    } catch (const std::exception& error) {
        Tirvo::LogError(std::string("No synchronisation before a purchase: ") + error.what(), LogChannel);
        isSynchronized = false;
    }
    if (isSynchronized && _bank) {
        BankAnalytics::SendTryPurchase(sku, _sourceInfo);
        co_return _bank->PurchaseProduct(sku, payload);
    }
    EndPurchase();
    UniversalPopUpView::Create(UniversalPopUpView::BankConnectionErrorPopup)
        .ShowErrorPopup(Localize("txt_connection_error"), Localize("btn_continue"), {}, Localize("title_warning"));
}

void BankController::EndPurchase() {
    _uiBlocker->Unblock(*this);
    _productIdInProcessing.clear();
    OnAnyPurchaseEnded();
}

PurchaseData BankController::CreatePurchaseData(const BankPurchaseResult& purchase) const {
    const StoreItem item = GetStoreItem(purchase.ProductIdentifier);
    ProductType type = item.ProductType;
    if (purchase.Product) {
        type = purchase.Product->ProductType;
    } else if (const auto* listed = Game::GameBalance()->ProductsConfig()->GetProduct(item.Sku)) {
        type = listed->Type;
    }
    return {item.Sku, type, false, purchase.PurchaseData.value_or(_timeManager.UtcNow()), purchase, item.Rewards};
}

bool BankController::OnReceiveSuccessfulPurchase(const BankPurchaseResult& purchase) {
    PurchaseData data = CreatePurchaseData(purchase);
    _pendingPurchases.erase(data.ProductID);
    if (IsKnown(data)) {
        // What was refused for its sake must not be put in the place of the next purchase.
        PurchasesPayloadCacheController(*_bankData).CleanUnprocessedCacheForSku(data.ProductID);
        if (data.Type == ProductType::Subscription) OnSubscriptionPurchaseWithKnownTokenReceived(data);
        EndPurchase();
        // Last time the disk may have been full.
        return data.Type != ProductType::Consumable || _storage.SaveTogether([] {});
    }

    bool isSaved = false;
    try {
        isSaved = _storage.SaveTogether([&] { Deliver(data); });
        if (Game::Synchronization()) Game::Synchronization()->RequireSynchronization(true, {});
        _uiBlocker->Unblock(*this);
        if (Game::GameStateHandler()->State() == GameState::OnStartSession) ShowSuccessPopup(data);
    } catch (...) {
        ReportEscaped("a purchase failed");
    }
    EndPurchase();
    return isSaved;
}

bool BankController::IsKnown(const PurchaseData& data) const {
    const BankPurchaseResult& purchase = data.Purchase;
    if (purchase.TransactionIdentifier.empty()) return false;
    if (data.Type == ProductType::Subscription)
        return Game::SubscriptionManager()->TryGetSubscriptionPurchaseToken(data.ProductID) == purchase.PurchaseToken;
    if (data.Type == ProductType::NonConsumable && _nonConsumableController.IsPurchased(data.ProductID)) return true;
    return std::ranges::count(_bankData->CompletedTransactions, purchase.TransactionIdentifier) > 0;
}

void BankController::Deliver(PurchaseData& data) {
    if (data.Type != ProductType::Subscription && !data.Purchase.TransactionIdentifier.empty()) {
        auto& completed = _bankData->CompletedTransactions;
        completed.push_back(data.Purchase.TransactionIdentifier);
        if (completed.size() > RememberedTransactions) completed.erase(completed.begin());
    }
    PurchasesPayloadCacheController payloads(*_bankData);
    if (const auto cached = payloads.TryGetUnprocessedPayloadCache(data)) {
        // The refused wish is for what a restore finds still owned. Any other purchase has paid for its own.
        if (IsRestoringPurchases() || data.Purchase.DeveloperPayload.empty())
            data.Purchase.DeveloperPayload = cached->payload;
        payloads.CleanUnprocessedCacheForSku(data.ProductID);
    }
    PurchaseSuccess(data);
    OnPurchaseSuccessReceived(data);
    OnAnyPurchaseSuccess();
    Game::SubscriptionManager()->RefreshActiveSubscriptionsOnAndroidOnPurchaseReceived(data);
}

void BankController::PurchaseSuccess(PurchaseData& data) {
    const std::string& sku = data.ProductID;
    if (data.Type == ProductType::Subscription) {
        SubscriptionManager& subscriptions = *Game::SubscriptionManager();
        if (!subscriptions.HasSubscription(sku)) BankAnalytics::SendPurchaseSuccess(sku, _sourceInfo, true);
        subscriptions.AddSubscription(data);
    } else {
        if (data.Type == ProductType::NonConsumable) {
            if (_nonConsumableController.IsPurchased(sku)) return;
            _nonConsumableController.SavePurchase(sku);
        }
        PayRewards(data);
        BankAnalytics::SendPurchaseSuccess(sku, _sourceInfo, false);
        FacebookHelper::SendPurchaseAnalytics(data.Purchase);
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
    PurchasesPayloadCacheController(*_bankData).AddPurchasePayloadToCache(purchase);
    BankAnalytics::SendPurchaseError(purchase.ProductIdentifier, _sourceInfo);
    if (!IsRestoringPurchases() || !purchase.HasError(KVODBank::NetworkError, KVODBank::StoreDomain))
        Store::ShowFailedPurchasePopup(std::to_string(purchase.Error ? purchase.Error->Code : 0));
    OnFailedPurchaseReceived(purchase);
    EndPurchase();
}

void BankController::OnReceivePendingPurchase(const BankPurchaseResult& purchase) {
    PurchaseData data = CreatePurchaseData(purchase);
    data.IsPending = true;
    const bool isNews = _pendingPurchases.insert_or_assign(data.ProductID, data).second;
    OnPendingPurchaseReceived(data);
    _uiBlocker->Unblock(*this);
    if (!isNews && IsRestoringPurchases()) return;
    Store::ShowFailedPurchasePopup(purchase.Error ? std::to_string(purchase.Error->Code) : Store::PendingCode);
}

void BankController::OnReceiveCancelledPurchase(const BankPurchaseResult& purchase) {
    _pendingPurchases.erase(purchase.ProductIdentifier);
    BankAnalytics::SendPurchaseCancel(purchase.ProductIdentifier, _sourceInfo);
    _uiBlocker->Unblock(*this);
    OnCanceledPurchaseReceived(purchase);
    EndPurchase();
}

void BankController::RestorePurchases() {
    RestorePurchasesAsync().Forget();
}

Task<> BankController::RestorePurchasesAsync() {
    // Before the store is there, the start's own restore is still to come.
    if (!_bank) co_return;
    if (IsRestoringPurchases()) co_return co_await _restoreCompletionSource->GetTask();
    const Task<> restore = _restoreCompletionSource.emplace().GetTask();
    OnPurchasesRestorationStarted();
    _bank->RestorePurchases().Forget();
    co_await restore;
}

void BankController::OnTransactionsRestoreCompleted(bool hasReachedStore) {
    if (!IsRestoringPurchases()) return;
    _hasRestoreReachedStore = hasReachedStore;
    OnPurchasesRestored();
    _restoreCompletionSource->Complete();
    _restoreCompletionSource.reset();
}

void BankController::OpenSubscriptionManager() {
    if (_bank) _bank->OpenSubscriptionManager();
}
