/*
 * Turns the calls of the bank's interface into coroutines that ask the studio and report to the
 * delegate. LoadProducts fills _products, which Buy and ManageSubscriptions rely on, so products
 * have to be requested before either can use them. A paid purchase passes through HandOver,
 * whether it comes from Buy, WatchPending or RestoreOwned. HandOver notes its token by order,
 * Finish moves that token to _delivered, and ConsumeDelivered reports it to the store. Unpaid
 * purchases wait in _pending while WatchPending asks about them.
 */
#include "services/LocalBank.h"

#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"

struct LocalBank::Receipt {
    std::string orderId;
    std::string productId;
    std::string purchaseToken;
    std::int64_t purchaseTime = 0;
    int purchaseState = 0;
    bool autoRenewing = false;
    std::string payload;

    // State 0 means paid. Buy and RestoreOwned treat any other value as pending, while HandOver
    // refuses it.
    bool IsPaid() const { return purchaseState == 0; }
    // The transaction carries the whole receipt as JSON, next to the order id that Finish later
    // expects.
    KVODPurchaseResult ToResult() const { return {productId, KVODTransaction{orderId, WriteJson(*this)}, payload, {}}; }

    RECORD(Receipt, orderId, productId, purchaseToken, purchaseTime, purchaseState, autoRenewing, payload)
};

// Tells a missing list apart from an empty one. An empty list means that nothing is owned; a
// missing one raises an error, because WatchPending would otherwise take every pending purchase
// for a withdrawn one.
struct LocalBank::Receipts {
    std::optional<std::vector<Receipt>> receipts;

    const std::vector<Receipt>& All() const {
        if (!receipts) throw KVODError(OutcomeUnknown, "the store doesn't say what is owned", Domain);
        return *receipts;
    }

    RECORD(Receipts, receipts)
};

namespace {

struct Product {
    std::string sku;
    int kind = 0;
    std::string price;
    std::int64_t priceMicros = 0;
    std::string currency;
    std::string description;

    RECORD(Product, sku, kind, price, priceMicros, currency, description)
};

struct Products {
    std::vector<Product> products;

    RECORD(Products, products)
};

struct Account {
    std::string buyer = "player";

    RECORD(Account, buyer)
};

/// The store's own errors have the form "domain:number".
KVODError ReadRefusal(const Json& refusal) {
    // An absent field raises an exception, which Ask then treats like an answer that can't be
    // understood.
    const std::string code = refusal.at("code"), reason = refusal.at("substatus");
    // The last colon separates the number, so a domain may contain colons itself: "a:b:7" gives
    // the domain "a:b" and the code 7.
    const std::size_t colon = code.rfind(':');
    if (colon == std::string::npos) return {KVODBank::ReceiptRefused, reason, KVODBank::Domain};
    return {std::stoi(code.substr(colon + 1)), reason, code.substr(0, colon)};
}

}  // namespace

template <class T>
Task<T> LocalBank::Ask(std::string method, Fields fields) const {
    // The refusal is kept here and thrown after the try block, since the catch below would swallow
    // it.
    std::optional<KVODError> refusal;
    try {
        // Reading the buyer inside the try block turns a broken account file into OutcomeUnknown
        // as well.
        fields["buyer"] = Buyer();
        const Reply reply = co_await Lent.AskStudio(std::move(method), std::move(fields));
        if (reply.Status == 200) co_return ReadJson<T>(reply.Body);
        // Integer division selects 400 to 499: 404 / 100 is 4. A status of 0 or 500 leaves the
        // refusal empty, so the caller gets OutcomeUnknown.
        if (reply.Status / 100 == 4) refusal = ReadRefusal(ParseJson(reply.Body));
    } catch (const std::exception&) {
        // An answer that can't be understood counts as none. Its text may hold a token, so it isn't logged.
    }
    throw refusal.value_or(KVODError(OutcomeUnknown, "the store doesn't answer", Domain));
}

std::string LocalBank::Buyer() const {
    // The file is read again for each request, so an edit takes effect without a restart. A
    // missing file is read as an empty record, which leaves the default buyer.
    return ReadJson<Account>(Files::Read(_file).value_or("{}")).buyer;
}

void LocalBank::SetDelegate(KVODBankDelegate* delegate) {
    // Pending purchases and both flags are reset together, so the next pending purchase starts a
    // new watch. Products, tokens and deliveries not yet reported are kept.
    _delegate = delegate;
    _pending.clear();
    _isWatching = _isManaging = false;
}

void LocalBank::RequestProducts(std::vector<KVODProductRequest> products) {
    std::vector<std::string> skus;
    for (KVODProductRequest& product : products)
        skus.push_back(std::move(product.Sku));
    LoadProducts(std::move(skus)).Forget();
}

Task<> LocalBank::LoadProducts(std::vector<std::string> skus) {
    KVODProductsResponse response;
    try {
        const Products answer = co_await Ask<Products>("products", {{"skus", WriteJson(skus)}});
        // Goes through the requested products, not the answered ones, so each request ends up in
        // one of the two lists and extra products in the answer are ignored.
        for (const std::string& sku : skus) {
            const auto found = std::ranges::find(answer.products, sku, &Product::sku);
            // Only the kinds 0, 1 and 2 are accepted; a product of kind 3 is reported as invalid,
            // just like one that is absent from the answer.
            if (found == answer.products.end() || found->kind < 0 || found->kind > 2) {
                response.InvalidProductsIds.push_back(sku);
                continue;
            }
            _products[sku] = {sku, found->kind, found->price, found->priceMicros, found->currency, found->description};
            response.ValidProducts.push_back(_products[sku]);
        }
    } catch (const KVODError& error) {
        response.RequestError = error;
    }
    // The delegate is checked after the wait, because it may have been removed in the meantime.
    if (!_delegate) co_return;
    response.RequestError ? _delegate->OnReceiveProductsError(response)
                          : _delegate->OnReceiveProductsResponse(response);
}

void LocalBank::Purchase(const std::string& sku, const std::string& payload) {
    Buy(sku, payload).Forget();
}

Task<> LocalBank::Buy(std::string sku, std::string payload) {
    // Prepared in advance, so that a cancelled or failed purchase still names its product and
    // payload.
    KVODPurchaseResult result{sku, {}, payload, {}};
    try {
        if (!_products.contains(sku)) throw KVODError(ItemUnavailable, "there is no such product", StoreDomain);
        const Choice choice = co_await Lent.AskToBuy(_products[sku], payload);
        if (choice == Choice::NotNow) {
            if (_delegate) _delegate->OnReceiveCancelledPurchase(result);
            co_return;
        }
        // The store doesn't sell a product while it counts as undelivered.
        co_await ConsumeDelivered();
        // The receipt decides what happens next, not the player's choice: an unpaid one is
        // watched, a paid one is confirmed by HandOver.
        const Receipt receipt = co_await Ask<Receipt>(
            "buy", {{"sku", sku}, {"payload", payload}, {"answer", choice == Choice::Buy ? "buy" : "later"}});
        if (!receipt.IsPaid()) co_return ReportPending(receipt);
        co_return co_await HandOver(receipt.purchaseToken);
    } catch (const KVODError& error) {
        result.Error = error;
    } catch (const std::exception& error) {
        result.Error = KVODError(OutcomeUnknown, error.what(), Domain);
    }
    if (_delegate) _delegate->OnReceiveFailedPurchase(result);
}

/// Product and payload are taken from the studio's confirmation, not from the phone.
Task<> LocalBank::HandOver(std::string token) {
    // Asks the studio again even if the caller already holds a receipt. The answer must have the
    // same token, an order id and the paid state.
    const Receipt confirmed = co_await Ask<Receipt>("check", {{"purchaseToken", token}});
    if (confirmed.purchaseToken != token || confirmed.orderId.empty() || !confirmed.IsPaid())
        throw KVODError(OutcomeUnknown, "the store confirms something else", Domain);
    _pending.erase(token);
    // Stored before the delegate is told, because the delegate may call Finish at once, and Finish
    // looks the token up by order id.
    _tokens[confirmed.orderId] = token;
    if (_delegate) _delegate->OnReceiveSuccessfulPurchase(confirmed.ToResult());
}

void LocalBank::Finish(const std::string& transactionIdentifier) {
    // Taking the entry out makes a second call with the same identifier do nothing, as does an
    // unknown identifier.
    const auto token = _tokens.extract(transactionIdentifier);
    if (!token) return;
    _delivered.insert(token.mapped());
    ConsumeDelivered().Forget();
}

/// Tells the store which purchases were delivered. It uses up only consumable products; the others stay owned.
Task<> LocalBank::ConsumeDelivered() {
    // Works on a copy, because Finish can add tokens during a wait. A token leaves _delivered only
    // after the store has answered, so after an error it and those behind it remain for another
    // attempt.
    const std::set<std::string> tokens = _delivered;
    try {
        for (const std::string& token : tokens) {
            co_await Ask<Json>("consume", {{"purchaseToken", token}});
            _delivered.erase(token);
        }
    } catch (const KVODError&) {
        // This is repeated before the next purchase, and after the next restore.
    }
}

void LocalBank::ReportPending(const Receipt& receipt) {
    if (!_delegate) return;
    // The entry is added before the watch starts, since the loop in WatchPending ends when the map
    // is empty.
    _pending[receipt.purchaseToken] = receipt.productId;
    // The exchange lets only the first pending purchase start the loop; later ones join the one
    // that is running.
    if (!std::exchange(_isWatching, true)) WatchPending().Forget();
    _delegate->OnReceivePendingPurchase(receipt.ToResult());
}

Task<> LocalBank::WatchPending() {
    while (!_pending.empty()) {
        co_await Tasks::Delay(WatchSeconds);
        // Copied before the request: a purchase that becomes pending during it may be absent from
        // the answer and must not count as withdrawn. The copy also allows HandOver to erase from
        // _pending inside the loop.
        const auto watched = _pending;
        try {
            const Receipts owned = co_await Ask<Receipts>("owned", {});
            for (const auto& [token, sku] : watched) {
                const auto receipt = std::ranges::find(owned.All(), token, &Receipt::purchaseToken);
                if (receipt == owned.All().end()) {
                    // It was withdrawn, or delivered to another phone.
                    if (_pending.erase(token) && _delegate) _delegate->OnReceiveCancelledPurchase({sku, {}, "", {}});
                } else if (receipt->IsPaid()) {
                    co_await HandOver(token);
                }
            }
        } catch (const KVODError&) {
            // The next round tries again.
        }
    }
    _isWatching = false;
}

void LocalBank::Restore() {
    RestoreOwned().Forget();
}

Task<> LocalBank::RestoreOwned() {
    std::vector<Receipt> receipts;
    bool isComplete = true;
    try {
        // If the list can't be fetched, the loop below has nothing to do, and the restore is
        // reported as incomplete.
        const Receipts owned = co_await Ask<Receipts>("owned", {});
        receipts = owned.All();
    } catch (const KVODError&) {
        isComplete = false;
    }
    for (const Receipt& receipt : receipts) {
        try {
            if (receipt.IsPaid()) {
                co_await HandOver(receipt.purchaseToken);
            } else {
                ReportPending(receipt);
            }
        } catch (const KVODError& error) {
            // It was delivered to another phone.
            if (error.Code == ReceiptRefused) continue;
            isComplete = false;
            const KVODError lost(NetworkError, error.Description(), StoreDomain);
            if (_delegate) _delegate->OnReceiveFailedPurchase({receipt.productId, {}, "", lost});
        } catch (...) {
            // The game's start waits for the end of a restore, so that has to be reported after every error.
            isComplete = false;
            ReportEscaped("a restored purchase failed");
        }
    }
    if (_delegate) _delegate->OnTransactionsRestoreCompleted(isComplete);
}

Task<bool> LocalBank::IsAvailable() {
    try {
        co_await Ask<Json>("ping", {});
        co_return true;
    } catch (const KVODError&) {
        co_return false;
    }
}

void LocalBank::OpenSubscriptionManager() {
    if (!std::exchange(_isManaging, true)) ManageSubscriptions().Forget();
}

Task<> LocalBank::ManageSubscriptions() {
    try {
        const Receipts owned = co_await Ask<Receipts>("owned", {});
        std::vector<Receipt> running = owned.All();
        // Leaves only paid, renewing subscriptions whose product has been loaded, since the
        // question needs the product to show.
        std::erase_if(running, [&](const Receipt& one) {
            return !one.autoRenewing || !one.IsPaid() || !_products.contains(one.productId);
        });
        // Becomes true when the player keeps at least one subscription. If all were ended, or
        // there were none, the last call says that nothing renews.
        bool doesAnyRenew = false;
        for (const Receipt& receipt : running) {
            const bool ends = co_await Lent.AskToEnd(_products[receipt.productId]);
            doesAnyRenew |= !ends;
            if (!ends) continue;
            co_await Ask<Json>("end", {{"purchaseToken", receipt.purchaseToken}});
        }
        if (!doesAnyRenew) co_await Lent.AskToEnd(std::nullopt);
    } catch (const KVODError&) {
        Lent.TellSilence();
    }
    // Reached after success and after a KVODError, so that the manager can be opened again.
    _isManaging = false;
}
