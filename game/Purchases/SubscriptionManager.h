#pragma once

#include "game/KVOD/Bank/PurchaseData.h"
#include "game/Purchases/IBenefitsProvider.h"

#include <set>

class BankController;
class BenefitsManager;
class IStorage;
class TimeManager;
struct SubscriptionData;
struct SubscriptionsConfig;

struct PurchasedSubscription {
    std::string Sku;
    bool IsPending = false;
    Date ExpirationDate;        ///< UTC
    std::string PurchaseToken;  ///< never shown or logged

    RECORD(PurchasedSubscription, Sku, IsPending, ExpirationDate, PurchaseToken)
};

/// Keeps the subscriptions that the player has bought, with the end of their paid time. Each restore rebuilds the list.
/// A benefit that was active in this run stays active until the next start.
class SubscriptionManager : public Referable, public IBenefitsProvider {
public:
    static constexpr const char* LogChannel = "Subscriptions";

    SubscriptionManager(BankController& bank, IStorage& storage, const TimeManager& time, BenefitsManager& benefits);
    void InitOnStart();

    const ::SubscriptionsConfig& SubscriptionsConfig() const;
    bool IsProvidingBenefits(SubscriptionBenefits benefits) override { return HasSubscription(benefits); }
    bool HasSubscription(SubscriptionBenefits benefits);
    /// Whether this subscription is paid and hasn't expired.
    bool HasSubscription(const std::string& sku) const;
    /// The subscription to show as the running one.
    std::optional<PurchasedSubscription> GetSubscription(SubscriptionBenefits benefits) const;

    /// For the bank. A pending subscription has no token.
    std::optional<std::string> TryGetSubscriptionPurchaseToken(const std::string& sku) const;
    /// For the bank: a restore may find a subscription that was paid and counted before.
    bool WasPaidBefore(const std::string& purchaseToken) const;
    void AddSubscription(const PurchaseData& data);
    void RefreshActiveSubscriptionsOnAndroidOnPurchaseReceived(const PurchaseData& data);

    /// True from the end of the first restore on.
    bool IsSubscriptionStatusInitialized() const { return _isSubscriptionStatusInitialized; }
    static inline Event<> OnSubscriptionStatusInitialized;

    void CheatRemoveSubscriptions(SubscriptionBenefits benefits);

private:
    struct PurchasedSubscriptionsData;

    Date CalculateExpirationDate(Date purchaseTime, const SubscriptionData& data) const;
    bool IsRunning(const PurchasedSubscription& record) const;
    bool Grants(const PurchasedSubscription& record, SubscriptionBenefits benefits) const;
    void OnPurchasesRestored();
    void NotifyStatusChanged();

    BankController& _bank;
    const TimeManager& _time;
    std::shared_ptr<PurchasedSubscriptionsData> _data;
    std::set<SubscriptionBenefits> _hasBenefitsDuringSession;
    std::vector<PurchaseData> _restoredPurchases;
    bool _isSubscriptionStatusInitialized = false;
};
