/*
 * Stands between the store service and the game's bank delegate. Requests go out with the game's
 * types turned into the service's numbers and records; answers come in through the private
 * callbacks, are converted and handed to the delegate. A purchase carries its goods in the payload
 * as JSON: PurchaseProduct packs them and CreatePurchaseResult unpacks them. The loaded products
 * are kept here, so that a later purchase answer can be given its product.
 */
#include "game/KVOD/Bank/KvodBankProxy.h"

#include "engine/Core/RecordJson.h"
#include "game/Helpers/General.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

namespace {

// The part of the receipt that is used. An empty token or a time of 0 is treated as not given.
struct AndroidPurchaseInfo {
    std::string purchaseToken;
    std::int64_t purchaseTime = 0;

    RECORD(AndroidPurchaseInfo, purchaseToken, purchaseTime)
};

/// Travels with the payment, because the product may bring other goods days later, or may have left the catalogue.
struct Order {
    std::vector<Reward> Goods;
    std::string Payload;

    RECORD(Order, Goods, Payload)
};

constexpr std::int64_t LastPurchaseTime = 32'503'680'000'000;  // the year 3000

ProductType FromKvodProductType(int kind) {
    // The check comes before the cast, which by itself would let other numbers through. 2 becomes
    // Subscription, 3 throws.
    if (kind < 0 || kind > 2) throw Error(fmt::format("Unknown product type {}", kind));
    return static_cast<ProductType>(kind);
}

int ToKvodProductType(ProductType type) {
    // Both sides use the same numbers; the way through FromKvodProductType adds its range check.
    return static_cast<int>(FromKvodProductType(static_cast<int>(type)));
}

std::optional<BankError> Convert(const std::optional<KVODError>& error) {
    if (!error) return {};
    return BankError{error->Code, error->Description(), error->Domain};
}

BankProductsResponse Convert(const KVODProductsResponse& response) {
    BankProductsResponse converted{{}, response.InvalidProductsIds, Convert(response.RequestError)};
    for (const KVODProduct& product : response.ValidProducts)
        converted.ValidProducts.push_back({product.Sku, FromKvodProductType(product.Kind), product.Currency,
                                           product.Price, static_cast<float>(product.PriceMicros),
                                           product.Description});
    return converted;
}

/// A paid purchase counts as paid, also when its receipt can't be read.
void SetPlatformFields(BankPurchaseResult& result, const KVODTransaction& transaction) {
    // The transaction's identifier serves as the token until the receipt gives one;
    // TransactionIdentifier keeps it in either case.
    result.PurchaseToken = result.TransactionIdentifier = transaction.Identifier;
    try {
        const auto info = ReadJson<AndroidPurchaseInfo>(transaction.RawPurchaseData);
        if (!info.purchaseToken.empty()) result.PurchaseToken = info.purchaseToken;
        // A time of 0, or from the year 3000 on, leaves PurchaseData empty.
        if (info.purchaseTime > 0 && info.purchaseTime < LastPurchaseTime)
            result.PurchaseData = Date::FromUnixMilliseconds(info.purchaseTime);
    } catch (const Error&) {
        Tirvo::LogError("Can't read the purchase data of " + result.ProductIdentifier, "Bank");
    }
}

void SetOrder(BankPurchaseResult& result, const std::string& payload) {
    // Set first, so that each early way out leaves the raw payload. An object with an empty Goods
    // list and the Payload "a" gives an empty list and "a"; plain text, or an object without one
    // of the keys, gives no Goods at all.
    result.DeveloperPayload = payload;
    try {
        const Json json = ParseJson(payload);
        if (!json.is_object() || !json.contains("Goods") || !json.contains("Payload")) return;
        // Read in full before anything is moved into the result, so an unreadable order can't
        // leave half of itself there.
        Order order = FromJson<Order>(json);
        result.Goods = std::move(order.Goods);
        result.DeveloperPayload = std::move(order.Payload);
    } catch (const Error&) {
        // The payload isn't in the format of this version. Leave it as it is for its seller.
    }
}

}  // namespace

KvodBankProxy::KvodBankProxy(IBankDelegate& bankDelegate) : _bankDelegate(bankDelegate) {
    Services::Bank().SetDelegate(this);
}

KvodBankProxy::~KvodBankProxy() {
    // The service was given a pointer to this object, so it is withdrawn before the object is
    // gone.
    Services::Bank().SetDelegate(nullptr);
}

void KvodBankProxy::RequestProductsInfo(const BankProductsRequest& productsRequest) {
    std::vector<KVODProductRequest> products;
    // An unknown type throws here, before the store is asked about any product.
    for (const auto& [sku, type] : productsRequest.Products)
        products.push_back({sku, ToKvodProductType(type)});
    Services::Bank().RequestProducts(std::move(products));
}

void KvodBankProxy::PurchaseProduct(const std::string& sku, std::vector<Reward> goods, const std::string& payload) {
    Services::Bank().Purchase(sku, WriteJson(Order{std::move(goods), payload}));
}

void KvodBankProxy::FinishPurchase(const std::string& transactionIdentifier) {
    Services::Bank().Finish(transactionIdentifier);
}

Task<> KvodBankProxy::RestorePurchases() {
    const bool isAvailable = co_await CheckBankAvailable();
    if (isAvailable) co_return Services::Bank().Restore();
    // Without a store nobody else reports the end, so it is reported here, after a pause of about
    // 0.5 to 1.5 seconds.
    co_await Tasks::Delay(General::GetRandomInt(500, 1500) / 1000.);
    _bankDelegate.OnTransactionsRestoreCompleted(false);
}

Task<bool> KvodBankProxy::CheckBankAvailable() {
    return Services::Bank().IsAvailable();
}

// The pointer stays valid while the proxy lives: a std::map doesn't move its entries, and none is
// removed or replaced.
const BankProduct* KvodBankProxy::GetProduct(const std::string& sku) const {
    const auto found = _products.find(sku);
    return found == _products.end() ? nullptr : &found->second;
}

void KvodBankProxy::OpenSubscriptionManager() {
    Services::Bank().OpenSubscriptionManager();
}

void KvodBankProxy::OnReceiveProductsResponse(const KVODProductsResponse& response) {
    const BankProductsResponse converted = Convert(response);
    // Stored before the delegate is told, so GetProduct finds them during that call. An entry that
    // is there already stays as it is.
    for (const BankProduct& product : converted.ValidProducts)
        _products.emplace(product.Sku, product);
    _bankDelegate.OnReceiveProductsResponse(converted);
}

void KvodBankProxy::OnReceiveProductsError(const KVODProductsResponse& response) {
    _bankDelegate.OnReceiveProductsError(Convert(response));
}

void KvodBankProxy::OnReceiveSuccessfulPurchase(const KVODPurchaseResult& result) {
    _bankDelegate.OnReceiveSuccessfulPurchase(CreatePurchaseResult(result));
}

void KvodBankProxy::OnReceiveFailedPurchase(const KVODPurchaseResult& result) {
    _bankDelegate.OnReceiveFailedPurchase(CreatePurchaseResult(result));
}

void KvodBankProxy::OnReceivePendingPurchase(const KVODPurchaseResult& result) {
    _bankDelegate.OnReceivePendingPurchase(CreatePurchaseResult(result));
}

void KvodBankProxy::OnReceiveCancelledPurchase(const KVODPurchaseResult& result) {
    _bankDelegate.OnReceiveCancelledPurchase(CreatePurchaseResult(result));
}

void KvodBankProxy::OnTransactionsRestoreCompleted(bool isComplete) {
    _bankDelegate.OnTransactionsRestoreCompleted(isComplete);
}

BankPurchaseResult KvodBankProxy::CreatePurchaseResult(const KVODPurchaseResult& result) const {
    BankPurchaseResult converted;
    converted.ProductIdentifier = result.ProductIdentifier;
    if (const BankProduct* product = GetProduct(result.ProductIdentifier)) converted.Product = *product;
    converted.Error = Convert(result.Error);
    SetOrder(converted, result.DeveloperPayload);
    // Without a transaction the identifier, token and date stay empty. SetPlatformFields names the
    // product in its log line, so ProductIdentifier has to be set before.
    if (result.Transaction) SetPlatformFields(converted, *result.Transaction);
    return converted;
}
