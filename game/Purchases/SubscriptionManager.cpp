/*
 * Keeps a saved list of bought subscriptions and answers from it which benefits are active. The
 * bank drives the updates by events: the start of a restore empties a buffer, the subscriptions
 * found meanwhile gather there, and the end of the restore turns them into records. Until then the
 * saved records answer, so a pass counts from the start of the game. A second memory, which isn't
 * saved, holds the benefits seen active in this run and keeps them on after their records expire.
 */
#include "game/Purchases/SubscriptionManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Storage/IStorage.h"
#include "game/Utils/Tirvo.h"

struct SubscriptionManager::PurchasedSubscriptionsData {
    std::vector<PurchasedSubscription> Subscriptions;  ///< one for each product, the latest end first
    /// Of all that were ever recorded as paid. Another phone of the account may use another store, which doesn't know
    /// them: its restore removes their records, and the next one on this phone finds them again.
    std::set<std::string> PaidTokens;

    RECORD(PurchasedSubscriptionsData, Subscriptions, PaidTokens)
    SAVE_ITEM("PurchasedSubscriptionsData")
};

SubscriptionManager::SubscriptionManager(BankController& bank, IStorage& storage, const TimeManager& time,
                                         BenefitsManager& benefits)
    : _bank(bank), _time(time), _data(storage.GetOrNew<PurchasedSubscriptionsData>()) {
    constexpr auto collect = &SubscriptionManager::RefreshActiveSubscriptionsOnAndroidOnPurchaseReceived;
    // Drops what an unfinished restore may have left, so old purchases don't mix with new ones.
    bank.OnPurchasesRestorationStarted.Add(this, [this] { _restoredPurchases.clear(); });
    bank.OnPendingPurchaseReceived.Add(this, collect);
    bank.OnSubscriptionPurchaseWithKnownTokenReceived.Add(this, collect);
    bank.OnPurchasesRestored.Add(this, &SubscriptionManager::OnPurchasesRestored);
    bank.OnPurchaseSuccessReceived.Add(this, [](const PurchaseData& purchase) {
        if (Store::BringsGoldVip(purchase)) Game::Player()->ForgetPremiumAvatar();
    });
    // Comes last, when the records are loaded and the provider can answer.
    benefits.RegisterBenefitsProvider(*this);
}

void SubscriptionManager::InitOnStart() {
    for (const PurchasedSubscription& record : _data->Subscriptions)
        Game::AnalyticsController()->SendEvent("subscription_check",
                                               {{"sku", record.Sku},
                                                {"status", record.IsPending ? "pending" : "active"},
                                                {"expiration_date", record.ExpirationDate}});
    NotifyStatusChanged();
}

const SubscriptionsConfig& SubscriptionManager::SubscriptionsConfig() const {
    return *Game::GameBalance()->SubscriptionsConfig();
}

bool SubscriptionManager::IsRunning(const PurchasedSubscription& record) const {
    // The end itself still counts as running.
    return !record.IsPending && record.ExpirationDate >= _time.UtcNow();
}

bool SubscriptionManager::Grants(const PurchasedSubscription& record, SubscriptionBenefits benefits) const {
    // A product that is no longer in the configuration grants nothing, even while its record runs.
    const SubscriptionData* entry = SubscriptionsConfig().Find(record.Sku);
    return entry && entry->Benefits == benefits;
}

bool SubscriptionManager::HasSubscription(SubscriptionBenefits benefits) {
    // Asking also remembers: a benefit found running here stays true for this run after its record
    // expires. One that nobody asked about while it ran isn't kept.
    for (const PurchasedSubscription& record : _data->Subscriptions)
        if (IsRunning(record) && Grants(record, benefits)) _hasBenefitsDuringSession.insert(benefits);
    return _hasBenefitsDuringSession.contains(benefits);
}

bool SubscriptionManager::HasSubscription(const std::string& sku) const {
    // Leaves the memory of this run aside, so it can be false for a product whose benefit still
    // counts as active.
    return std::ranges::any_of(_data->Subscriptions,
                               [&](const auto& record) { return record.Sku == sku && IsRunning(record); });
}

std::optional<PurchasedSubscription> SubscriptionManager::GetSubscription(SubscriptionBenefits benefits) const {
    // The list has the latest end first, so the first match is the one that runs longest.
    for (const PurchasedSubscription& record : _data->Subscriptions)
        if (IsRunning(record) && Grants(record, benefits)) return record;
    if (!_hasBenefitsDuringSession.contains(benefits)) return {};
    // The benefit is kept on for this run though no record is running, so an expired or pending
    // one is returned to have something to show.
    for (const PurchasedSubscription& record : _data->Subscriptions)
        if (Grants(record, benefits)) return record;
    return {};
}

std::optional<std::string> SubscriptionManager::TryGetSubscriptionPurchaseToken(const std::string& sku) const {
    const auto record = std::ranges::find(_data->Subscriptions, sku, &PurchasedSubscription::Sku);
    // The end date isn't checked: an expired record still gives its token.
    if (record == _data->Subscriptions.end() || record->IsPending || record->PurchaseToken.empty()) return {};
    return record->PurchaseToken;
}

bool SubscriptionManager::WasPaidBefore(const std::string& purchaseToken) const {
    return _data->PaidTokens.contains(purchaseToken);
}

Date SubscriptionManager::CalculateExpirationDate(Date purchaseTime, const SubscriptionData& data) const {
    // Without a positive length the date would not move forward, and the loop below would not end.
    if (data.Duration <= 0) return purchaseTime;
    // Takes the debug shift out again, so the end follows real time. IsRunning compares with the
    // shifted clock, which lets a shift forward make a subscription expire.
    const Date now = _time.UtcNow() - _time.DebugOffset();
    Date expiry = data.Extend(purchaseTime);
    // Steps through the renewals since the purchase: one month bought on January 10 and looked at
    // on March 15 gives February 10, March 10 and then April 10.
    while (expiry < now)
        expiry = data.Extend(expiry);
    return expiry;
}

void SubscriptionManager::AddSubscription(const PurchaseData& data) {
    const SubscriptionData* entry = SubscriptionsConfig().Find(data.ProductID);
    if (!entry) Tirvo::LogError("Not found subscription data for " + data.ProductID, LogChannel);
    // A product without an entry has no known period, so its record ends after five minutes.
    const Date expiry =
        entry ? CalculateExpirationDate(data.PurchaseTime, *entry) : _time.UtcNow() + TimeSpan::Minutes(5);

    auto& records = _data->Subscriptions;
    // Removes the old record first, which keeps one for each product.
    std::erase_if(records, [&](const auto& record) { return record.Sku == data.ProductID; });
    // Finds the first record that ends earlier, to keep the latest end in front: with ends on the
    // 20th and the 10th, a new one on the 15th goes between them.
    const auto place =
        std::ranges::find_if(records, [&](const auto& record) { return record.ExpirationDate < expiry; });
    records.insert(place, {data.ProductID, data.IsPending, expiry, data.Purchase.PurchaseToken});
    NotifyStatusChanged();
}

void SubscriptionManager::RefreshActiveSubscriptionsOnAndroidOnPurchaseReceived(const PurchaseData& data) {
    // Purchases that arrive outside a restore are not collected here.
    if (_bank.IsRestoringPurchases() && data.Type == ProductType::Subscription) _restoredPurchases.push_back(data);
}

void SubscriptionManager::OnPurchasesRestored() {
    // Must run before the list is cleared, or the tokens of the removed records would be lost.
    // Pending ones aren't paid yet and are left out.
    for (const PurchasedSubscription& record : _data->Subscriptions)
        if (!record.IsPending && !record.PurchaseToken.empty()) _data->PaidTokens.insert(record.PurchaseToken);
    // Keep the records when the store couldn't be asked: the subscriptions may still be running.
    if (_bank.HasRestoreReachedStore()) _data->Subscriptions.clear();
    // Takes the buffer over and leaves it empty, so listeners called by AddSubscription can't
    // disturb the loop.
    for (const PurchaseData& purchase : std::exchange(_restoredPurchases, {})) {
        const auto isIt = [&](const auto& entry) { return EqualsIgnoreCase(entry.Sku, purchase.ProductID); };
        if (std::ranges::any_of(SubscriptionsConfig().Subscriptions, isIt)) {
            AddSubscription(purchase);
        } else {
            Tirvo::LogError("Not found subscription data for " + purchase.ProductID, LogChannel);
        }
    }
    // A new purchase has made the player forget the avatar, so VIP hadn't ended.
    if (HasSubscription(SubscriptionBenefits::VipPass)) Game::Player()->ReturnPremiumAvatar();
    // Later restores stop here. The first one goes on to notify even if it found nothing, so that
    // listeners learn of subscriptions that are gone.
    if (std::exchange(_isSubscriptionStatusInitialized, true)) return;
    OnSubscriptionStatusInitialized();
    NotifyStatusChanged();
}

void SubscriptionManager::NotifyStatusChanged() {
    // Tells of every benefit without checking which has changed, so listeners have to ask for the
    // state themselves.
    for (SubscriptionBenefits benefit : AllSubscriptionBenefits)
        OnBenefitsChanged(benefit);
}

void SubscriptionManager::CheatRemoveSubscriptions(SubscriptionBenefits benefits) {
    std::erase_if(_data->Subscriptions, [&](const auto& record) { return Grants(record, benefits); });
    // Without this the memory of this run would keep the benefit active. The paid tokens stay.
    _hasBenefitsDuringSession.erase(benefits);
    OnBenefitsChanged(benefits);
}
