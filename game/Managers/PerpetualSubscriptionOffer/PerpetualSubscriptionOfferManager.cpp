/*
 * Both ways into the offer, a start of the game and the end of silver VIP, ask IsDue() and then go
 * through Trigger(), which restarts their common delay and begins the offer if CanBegin() agrees.
 * SetIsActive() flips the saved flag and tells the listeners and the showcase. A purchase of the
 * discounted product, gold VIP from elsewhere or EndIfOver() on a slow update ends the offer. Both
 * ways of showing the popup pass through Open().
 */
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"

#include "game/Analytics/SolvencyCohortManager.h"
#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/KVOD/Bank/BankProduct.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Offers/PerpetualSubscriptionOfferPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"

static constexpr const char* ConfigKey = "perpetual_subscription_offer_config";
static const ConfigRecord<PerpetualSubscriptionOfferConfig> vipOfferRecord(ConfigKey, "Settings/BalanceConfig",
                                                                           "PerpetualSubscriptionOfferConfig");

struct PerpetualSubscriptionOfferManager::PerpetualSubscriptionOfferData {
    Date previousTriggerTime;  ///< UTC
    // Has a meaning only while offerIsActive is set, since the offer can also end before this
    // time.
    Date activeOfferEndTime;   ///< UTC
    Date dontRemindTodayDate;  ///< local time
    bool offerIsActive = false;

    RECORD(PerpetualSubscriptionOfferData, previousTriggerTime, activeOfferEndTime, dontRemindTodayDate, offerIsActive)
    SAVE_ITEM("PerpetualSubscriptionOfferData")
};

// Delays and the offer's end are counted in UTC, so a change of time zone doesn't move them.
static Date Now() {
    return Game::TimeManager()->UtcNow();
}

// Finds the first broken rule and logs it; a disabled config passes unchecked. The form !(x > 0)
// also rejects NaN, which x <= 0 would let through.
bool PerpetualSubscriptionOfferConfig::IsValid() const {
    const char* fault = !enabled                                 ? nullptr
                        : allowedSolvencyCohorts.empty()         ? "allowedSolvencyCohorts can't be empty"
                        : !(minDaysAfterInstall > 0)             ? "minDaysAfterInstall must be positive"
                        : !(delayForSilverVipTriggerDays > 0)    ? "delayForSilverVipTriggerDays must be positive"
                        : !(delayForSessionStartTriggerDays > 0) ? "delayForSessionStartTriggerDays must be positive"
                        : discountPercent < 1                    ? "discountPercent must be positive"
                        : !(offerDurationHours > 0)              ? "offerDurationHours must be positive"
                                                                 : nullptr;
    if (fault) Tirvo::LogError(fault, "PerpetualSubscriptionOfferConfig.ConfigValidation");
    return !fault;
}

Task<> PerpetualSubscriptionOfferManager::Build(::Game& game) {
    // The manager keeps references to the config and the storage, so both must outlive it.
    auto& offer = game.Build<PerpetualSubscriptionOfferManager>(
        *Game::GameBalance()->GetConfig<PerpetualSubscriptionOfferConfig>(ConfigKey), *Game::Storage());
    Game::ShowcaseManager()->AddTimer(offer);
    co_return;
}

PerpetualSubscriptionOfferManager::PerpetualSubscriptionOfferManager(const PerpetualSubscriptionOfferConfig& config,
                                                                     IStorage& storage)
    : _config(config), _storage(storage), _data(storage.GetOrNew<PerpetualSubscriptionOfferData>()) {
    // After the clock was set back, these dates could lie too far ahead.
    _data->previousTriggerTime = std::min(_data->previousTriggerTime, Now());
    // With a duration of 24 hours, a saved end five days ahead becomes 24 hours from now, while
    // one 3 hours ahead stays.
    _data->activeOfferEndTime =
        std::min(_data->activeOfferEndTime, Now() + TimeSpan::Hours(_config.offerDurationHours));
    // Ends an offer that ran out or was disabled while the game was closed, without waiting for
    // the first slow update.
    EndIfOver();
    Game::Instance()->OnSlowUpdate.Add(this, &PerpetualSubscriptionOfferManager::EndIfOver);
    Game::BankController()->OnPurchaseSuccessReceived.Add(this, [this](const PurchaseData& purchase) {
        if (purchase.ProductID == PerpetualSubscriptionManager::DiscountedSku) SetIsActive(false);
    });
    // An order of any gold VIP counts here, not just the discounted one. Open() shows no popup
    // while it is remembered.
    Game::BankController()->OnPendingPurchaseReceived.Add(this, [this](const PurchaseData& purchase) {
        if (Store::BringsGoldVip(purchase)) _orderedSku = purchase.ProductID;
    });
    // The cancellation of some other product must not release the pending order.
    Game::BankController()->OnCanceledPurchaseReceived.Add(this, [this](const BankPurchaseResult& purchase) {
        if (purchase.ProductIdentifier == _orderedSku) _orderedSku.clear();
    });
    Game::BenefitsManager()->OnBenefitsStarted.Add(this, [this](SubscriptionBenefits benefits) {
        if (benefits == SubscriptionBenefits::VipPass) SetIsActive(false);
    });
    // Only now is it known whether the player has gold VIP.
    SubscriptionManager::OnSubscriptionStatusInitialized.Add(this, [this] {
        // Listens once: a repeated signal in the same session must not trigger again.
        SubscriptionManager::OnSubscriptionStatusInitialized.RemoveAllOf(this);
        if (IsDue(_config.delayForSessionStartTriggerDays)) Trigger();
    });
}

bool PerpetualSubscriptionOfferManager::IsActive() const {
    return _data->offerIsActive;
}

TimeSpan PerpetualSubscriptionOfferManager::GetTimer() const {
    return IsActive() ? _data->activeOfferEndTime - Now() : TimeSpan();
}

const BankProduct* PerpetualSubscriptionOfferManager::GetProduct() const {
    return Game::BankController()->GetProduct(PerpetualSubscriptionManager::DiscountedSku);
}

std::string PerpetualSubscriptionOfferManager::GetDiscountText() const {
    return Amounts::WriteDiscount(_config.discountPercent);
}

// Both triggers measure their delays from the same previousTriggerTime, so either one postpones
// the other. Installed on 1 June with minDaysAfterInstall 2, last triggered on 2 June at noon and
// with a delay of 3 days, the offer is due from 5 June at noon.
bool PerpetualSubscriptionOfferManager::IsDue(float delayDays) const {
    return _config.enabled && Now() >= Game::Player()->InstallDate() + TimeSpan::Days(_config.minDaysAfterInstall) &&
           Now() >= _data->previousTriggerTime + TimeSpan::Days(delayDays);
}

// The cohort must be allowed both now and, by the preliminary reckoning, in the next period. A
// player about to move to a cohort outside the list gets no offer.
bool PerpetualSubscriptionOfferManager::CanBegin() const {
    const auto isAllowed = [this](const std::string& cohort) {
        return std::ranges::count(_config.allowedSolvencyCohorts, cohort) > 0;
    };
    const SolvencyCohortManager& cohorts = *Game::SolvencyCohortManager();
    return !Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass) &&
           isAllowed(cohorts.CurrentSolvencyRateId()) && isAllowed(cohorts.GetPreliminaryIdForNextPeriod());
}

/// Restarts the delay before the next trigger even when the offer doesn't begin.
bool PerpetualSubscriptionOfferManager::Trigger() {
    _data->previousTriggerTime = Now();
    const bool begins = CanBegin();
    if (begins) {
        // Set before SetIsActive(), whose listeners may ask GetTimer() at once.
        _data->activeOfferEndTime = Now() + TimeSpan::Hours(_config.offerDurationHours);
        SetIsActive(true);
    }
    // Needed even when nothing begins, because the trigger time has changed.
    _storage.Save();
    return begins;
}

bool PerpetualSubscriptionOfferManager::TryActivationOnSilverVipEnd() {
    // The order matters: Trigger() restarts the delay, so it may run only after the other two
    // checks have passed.
    return !IsActive() && IsDue(_config.delayForSilverVipTriggerDays) && Trigger();
}

void PerpetualSubscriptionOfferManager::SetIsActive(bool isActive) {
    // Ending an offer that isn't running tells nobody, so several causes may end the same one. A
    // beginning is always announced.
    if (!isActive && !IsActive()) return;
    _data->offerIsActive = isActive;
    OnOfferActiveChanged();
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

void PerpetualSubscriptionOfferManager::EndIfOver() {
    // Time left of exactly zero counts as over, and a disabled config ends a running offer early.
    // The save is reached only when something has ended, not at each update.
    if (!IsActive() || (_config.enabled && GetTimer() > TimeSpan())) return;
    SetIsActive(false);
    _storage.Save();
}

PerpetualSubscriptionOfferPopup* PerpetualSubscriptionOfferManager::Open() const {
    // A pending order blocks the popup, lest the player pay for gold VIP twice.
    if (!IsActive() || !_orderedSku.empty() || !GetProduct()) return nullptr;
    return Game::ScreenManager()->CreateScreen<PerpetualSubscriptionOfferPopup>();
}

BaseScreen* PerpetualSubscriptionOfferManager::ShowOfferPopupOnStartIfNeedeed() const {
    // Compares local midnights, so the player's wish lapses by itself on the next local day and
    // needs no reset.
    const bool isEnough = _data->dontRemindTodayDate == Game::TimeManager()->Now().Midnight();
    return isEnough ? nullptr : Open();
}

Task<> PerpetualSubscriptionOfferManager::ShowPopup() const {
    // Doesn't look at the don't-remind date, and completes at once when there is no popup to show.
    if (auto* popup = Open()) co_await popup->ClosedAsync();
}

void PerpetualSubscriptionOfferManager::SetDontRemindToday(bool isEnough) {
    _data->dontRemindTodayDate = isEnough ? Game::TimeManager()->Now().Midnight() : Date();
}
