#pragma once

#include "services/Bank.h"

#include <functional>
#include <map>
#include <set>

/// A store that charges nothing. Purchases are kept by the studio, so a restart and a second phone see the same ones.
/// The buyer is set in a file that can be edited: `{"buyer": "player"}`.
///
/// Its tasks belong to the scene in which they began. A purchase that is interrupted by the end of the scene or the
/// program is reported by the next restore.
class LocalBank : public KVODBank {
public:
    using Fields = std::map<std::string, std::string>;
    struct Reply {
        int Status = 0;  ///< 0 when there was no answer
        std::string Body;
    };
    enum class Choice { Buy, PayLater, NotNow };
    /// Set by the game, which sends the requests and shows the sheets.
    struct Host {
        std::function<Task<Reply>(std::string method, Fields fields)> AskStudio;
        std::function<Task<Choice>(KVODProduct product, std::string payload)> AskToBuy;
        /// Asks whether to end a subscription; without one it only says that nothing renews.
        std::function<Task<bool>(std::optional<KVODProduct> subscription)> AskToEnd;
        /// Tells the player that the subscriptions can't be shown.
        std::function<void()> TellSilence;
    };
    static inline Host Lent;
    /// How often it checks whether a pending purchase was paid.
    static constexpr double WatchSeconds = 10;

    explicit LocalBank(const std::string& folder) : _file(folder + "/bank.json") {}

    void SetDelegate(KVODBankDelegate* delegate) override;
    void RequestProducts(std::vector<KVODProductRequest> products) override;
    void Purchase(const std::string& sku, const std::string& payload) override;
    void Finish(const std::string& transactionIdentifier) override;
    void Restore() override;
    Task<bool> IsAvailable() override;
    void OpenSubscriptionManager() override;

private:
    struct Receipt;
    struct Receipts;

    /// Raises a `KVODError`: one of the store, or `OutcomeUnknown`.
    template <class T>
    Task<T> Ask(std::string method, Fields fields) const;
    std::string Buyer() const;

    Task<> LoadProducts(std::vector<std::string> skus);
    Task<> Buy(std::string sku, std::string payload);
    Task<> RestoreOwned();
    Task<> HandOver(std::string token);
    Task<> ConsumeDelivered();
    void ReportPending(const Receipt& receipt);
    Task<> WatchPending();
    Task<> ManageSubscriptions();

    std::string _file;
    KVODBankDelegate* _delegate = nullptr;
    std::map<std::string, KVODProduct> _products;
    std::map<std::string, std::string> _tokens;   ///< by transaction; of the purchases that the game received
    std::set<std::string> _delivered;             ///< tokens of delivered purchases that the store doesn't know of yet
    std::map<std::string, std::string> _pending;  ///< the product for each token
    bool _isWatching = false;
    bool _isManaging = false;
};
