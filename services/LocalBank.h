#pragma once

#include "services/Bank.h"

#include <functional>
#include <map>
#include <set>

/// A store that charges nothing. It keeps no truth of its own: the studio knows who owns what, so a restart and a
/// second phone see the same purchases. Who buys stands in a file that a person can change: `{"buyer": "player"}`.
///
/// Its work belongs to the scene that asked. What is cut off so, or by the end of the program, comes with the next
/// restore.
class LocalBank : public KVODBank {
public:
    using Fields = std::map<std::string, std::string>;
    struct Reply {
        int Status = 0;  ///< 0 when nobody has answered
        std::string Body;
    };
    enum class Choice { Buy, PayLater, NotNow };
    /// The game lends its wire and its window.
    struct Host {
        std::function<Task<Reply>(std::string method, Fields fields)> AskStudio;
        std::function<Task<Choice>(KVODProduct product, std::string payload)> AskToBuy;
        /// Whether to end a subscription; without one it only says that nothing renews.
        std::function<Task<bool>(std::optional<KVODProduct> subscription)> AskToEnd;
        /// The subscriptions can't be shown.
        std::function<void()> TellSilence;
    };
    static inline Host Lent;
    /// How often it looks whether something that was to be paid later is.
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

    /// Raises a `KVODError`: the store's own, or `OutcomeUnknown`.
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
    std::map<std::string, std::string> _tokens;   ///< by transaction; of what the game was handed
    std::set<std::string> _delivered;             ///< tokens of which the store has yet to hear that
    std::map<std::string, std::string> _pending;  ///< the product of each token
    bool _isWatching = false;
    bool _isManaging = false;
};
