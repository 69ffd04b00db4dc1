/*
 * Runs one timed membership, paid with gems or granted free, and keeps its state in a save item.
 * Both ways in end in Extend, which moves the end date and reports the benefit when it newly
 * starts. EndSubscriptionIfNeeded closes the membership once the date has passed, first in the
 * constructor and then on the slow updates. The end popup has two routes: while the greetings
 * still run, a flag leaves it to the startup queue, and afterwards it is created directly. The
 * gold VIP silences both routes.
 */
#include "game/Purchases/SilverVipMembershipManager.h"

#include "game/Game.h"
#include "game/Managers/PerpetualSubscriptionOffer/PerpetualSubscriptionOfferManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/StartGameQueue/StartScreensQueueManager.h"
#include "game/Player/Player.h"
#include "game/PopUps/Vip/SilverVipEndPopup.h"
#include "game/PopUps/Vip/VipStatusReceivedPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Screens/DisplayRules/ScreenShowRulesRegistry.h"
#include "game/Storage/Storage.h"

struct SilverVipMembershipManager::SilverVipMembershipData {
    bool isActive = false;
    Date endDate;             ///< UTC
    int totalActiveDays = 0;  ///< whole days since the membership started
    // Set when the reminder is shown and cleared by Extend, so each renewal can bring one new
    // reminder.
    bool hasSeenTimeRunnungOutReminder = false;
    int lastPurchasePrice = 0;

    // Works because Extend adds the same time to both fields: 7 days bought on June 1 end on June
    // 8, and 3 more give June 11 and 10 days, which still leads back to June 1. Exact as long as
    // whole days are added.
    Date GetStartDate() const { return endDate - TimeSpan::Days(totalActiveDays); }

    RECORD(SilverVipMembershipData, isActive, endDate, totalActiveDays, hasSeenTimeRunnungOutReminder,
           lastPurchasePrice)
    SAVE_ITEM("SilverVipMembershipData")
};

namespace {

struct EndPopupRule : IScreenShowRulesHandler {
    bool IsScreenRelevant() override {
        // Fetched anew on each call; without a manager the popup counts as irrelevant.
        const auto silver = Game::SilverVipMembershipManager();
        return silver && silver->IsEndPopupRelevant();
    }
};

}  // namespace

/// False during the start, when the queue of greetings doesn't exist yet.
static bool AreGreetingsOver() {
    return Game::StartScreensQueueManager() && Game::StartScreensQueueManager()->IsQueueEnded();
}

static void Celebrate(bool isRenewed, int days) {
    if (auto* popup = Game::ScreenManager()->CreateScreen<SilverVipStatusReceivedPopup>())
        popup->SetType(isRenewed, days);
}

SilverVipMembershipManager::SilverVipMembershipManager(const SilverVipMembershipConfig& config, Storage& storage,
                                                       const ITimeManager& time, Player& player,
                                                       BenefitsManager& benefitsManager)
    : _config(config),
      _storage(storage),
      _timeManager(time),
      _player(player),
      _benefitsManager(benefitsManager),
      _data(storage.GetOrNew<SilverVipMembershipData>()) {
    // Has to precede the reminder check, which needs an active membership. It may call the
    // perpetual offer's manager, so that one must be built earlier.
    EndSubscriptionIfNeeded();
    if (TimeRunningOutReminderConditionReached()) _showReminderInStartupQueue = true;
    Game::Instance()->OnSlowUpdate.Add(this, &SilverVipMembershipManager::OnSlowUpdate);
    benefitsManager.RegisterBenefitsProvider(*this);
    ScreenShowRulesRegistry::Register("SilverVipEndPopup", std::make_shared<EndPopupRule>());
}

bool SilverVipMembershipManager::TryActivating(const PurchaseConfig& purchaseConfig, const BaseScreen* sourceScreen) {
    PurchaseSourceInfo info;
    info.Type = "silver_vip";
    bool isPaid = false, isRenewed = false;
    // The payment and the extension share one save, so spent gems and gained days belong together.
    // The lambda writes both flags by reference, and they are read right after the call.
    _storage.SaveTogether([&] {
        isPaid = _player.TryPurchaseWithGems(purchaseConfig.price, GemsSpentReason::SilverVip, info, sourceScreen);
        if (!isPaid) return;
        _data->lastPurchasePrice = purchaseConfig.price;
        isRenewed = Extend(TimeSpan::Days(purchaseConfig.days), {"period", purchaseConfig.days});
    });
    if (!isPaid) return false;
    Celebrate(isRenewed, purchaseConfig.days);
    return true;
}

void SilverVipMembershipManager::AddOrRefresh(float hours, bool isAllowedToShowReceivedPopup) {
    const TimeSpan time = TimeSpan::Hours(hours);
    // A gift on top of a running paid membership keeps the price that was paid.
    if (!_data->isActive) _data->lastPurchasePrice = 0;
    // The event gets fractions of a day, the popup whole days: 36 hours are reported as 1.5 and
    // celebrated as 1.
    const bool isRenewed = Extend(time, {"period", hours / 24});
    _storage.Save();
    if (isAllowedToShowReceivedPopup) Celebrate(isRenewed, time.DayPart());
}

bool SilverVipMembershipManager::Extend(TimeSpan time, const EventParameter& period) {
    // Reads the old state and sets the new one in one step; the lines below depend on the old one.
    const bool wasActive = std::exchange(_data->isActive, true);
    // A running membership grows from its end, so no paid time is lost: with 2 days left, 7 more
    // end 9 days from now. A new one counts from now.
    _data->endDate = (wasActive ? _data->endDate : _timeManager.UtcNow()) + time;
    _data->totalActiveDays = (wasActive ? _data->totalActiveDays : 0) + time.DayPart();
    _data->hasSeenTimeRunnungOutReminder = false;
    _showReminderInStartupQueue = false;
    // A renewal leaves the benefit as it was, so only a new start is announced.
    if (!wasActive) OnBenefitsChanged(SubscriptionBenefits::SilverVipPass);
    Game::AnalyticsController()->SendEvent(
        wasActive ? "silver_vip_prolonged" : "silver_vip_started",
        {period, {"started_at", _data->GetStartDate()}, {"valid_till", _data->endDate}});
    return wasActive;
}

bool SilverVipMembershipManager::IsProvidingBenefits(SubscriptionBenefits benefits) {
    return benefits == SubscriptionBenefits::SilverVipPass && _data->isActive;
}

TimeSpan SilverVipMembershipManager::GetTimeLeft() const {
    // The membership stays active until the next slow update after its end date, so the difference
    // can be negative and is cut to zero.
    return _data->isActive ? std::max(_data->endDate - _timeManager.UtcNow(), TimeSpan()) : TimeSpan();
}

Date SilverVipMembershipManager::EndDate() const {
    return _data->endDate;
}

int SilverVipMembershipManager::GetTotalActiveDays() const {
    return _data->totalActiveDays;
}

int SilverVipMembershipManager::GetLastPurchasePrice() const {
    return _data->lastPurchasePrice;
}

bool SilverVipMembershipManager::HasGold() const {
    return _benefitsManager.HasBenefits(SubscriptionBenefits::VipPass);
}

bool SilverVipMembershipManager::IsRunningOut() const {
    const TimeSpan left = GetTimeLeft();
    // With a limit of 2 hours, 1.5 hours left give true, while exactly 2 or 0 give false. A limit
    // of 0 can't be met, which is how it turns the reminder off.
    return left > TimeSpan() && left.TotalHours() < _config.renewReminderHours;
}

bool SilverVipMembershipManager::TimeRunningOutReminderConditionReached() const {
    return !HasGold() && !_data->hasSeenTimeRunnungOutReminder && IsRunningOut();
}

bool SilverVipMembershipManager::IsEndPopupRelevant() const {
    // Holds both before and after the end. A renewal beyond the reminder time makes it false.
    return !HasGold() && (!_data->isActive || IsRunningOut());
}

BaseScreen* SilverVipMembershipManager::ShowReminderInStartupQueueIfNeeded() {
    // The flag is cleared even when the gold VIP suppresses the popup, so the queue gets it at
    // most once for each time it is set.
    if (!std::exchange(_showReminderInStartupQueue, false) || HasGold()) return nullptr;
    // Only a reminder of a coming end is marked as seen; after the end the condition is false.
    if (TimeRunningOutReminderConditionReached()) _data->hasSeenTimeRunnungOutReminder = true;
    return Game::ScreenManager()->CreateScreen<SilverVipEndPopup>();
}

void SilverVipMembershipManager::OnSlowUpdate() {
    // A set flag means that the queue still owes this popup, and a second one must not appear.
    if (AreGreetingsOver() && !_showReminderInStartupQueue && TimeRunningOutReminderConditionReached()) {
        _data->hasSeenTimeRunnungOutReminder = true;
        Game::ScreenManager()->CreateScreen<SilverVipEndPopup>();
    }
    EndSubscriptionIfNeeded();
}

void SilverVipMembershipManager::EndSubscriptionIfNeeded() {
    if (!_data->isActive || _data->endDate >= _timeManager.UtcNow()) return;
    // Sent before the reset below, because the start date is derived from totalActiveDays.
    Game::AnalyticsController()->SendEvent("silver_vip_ended",
                                           {{"period", _data->totalActiveDays}, {"started_at", _data->GetStartDate()}});
    _data->isActive = false;
    _data->totalActiveDays = 0;
    // Comes after isActive is cleared, so listeners that ask IsProvidingBenefits already get
    // false.
    OnBenefitsChanged(SubscriptionBenefits::SilverVipPass);

    const bool hasOfferStarted = Game::PerpetualSubscriptionOfferManager()->TryActivationOnSilverVipEnd();
    if (HasGold()) return;
    if (!AreGreetingsOver()) {
        _showReminderInStartupQueue = true;
    } else if (!Game::ScreenManager()->HasScreen<SilverVipEndPopup>()) {
        TellOfEnd(hasOfferStarted).Forget();
    }
}

Task<> SilverVipMembershipManager::TellOfEnd(bool hasOfferStarted) {
    if (hasOfferStarted) co_await Game::PerpetualSubscriptionOfferManager()->ShowPopup();
    // Asked again after the wait, since the player may have got the gold VIP in the meantime.
    if (!HasGold()) Game::ScreenManager()->CreateScreen<SilverVipEndPopup>();
}
