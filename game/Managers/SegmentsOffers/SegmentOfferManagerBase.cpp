/*
 * Holds the life cycle that the segment offers share, while derived classes supply the rules, the
 * packs and the handling of purchases. RefreshActivation ends or begins an offer, SlowUpdate ends
 * it when its time is up, and DeactivateByPurchase ends it on request; all three switch through
 * SetIsActive. Timers aren't counted down but worked out from saved dates and the configured
 * hours, so they go on while the game is closed.
 */
#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/Helpers/General.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"

/// What is left of a period that began at `beginTicks`. The hours are limited, because a date can't hold any value that
/// the configuration may have.
static TimeSpan LeftOf(double hours, std::int64_t beginTicks) {
    constexpr double mostHours = 10 * 365 * 24;
    const TimeSpan whole = TimeSpan::Hours(std::clamp(hours, 0., mostHours));
    // Limited at both ends: 48 hours begun 10 hours ago leave 38, begun 50 hours ago they leave
    // zero, and a beginning in the future leaves no more than 48.
    return std::clamp(Date{beginTicks} + whole - Game::TimeManager()->UtcNow(), TimeSpan(), whole);
}

SegmentOfferManagerBase::SegmentOfferManagerBase(std::string offerName,
                                                 std::shared_ptr<SegmentOfferManagerDataBase> data,
                                                 const SegmentOfferManagerConfigBase& config, BankController& bank)
    : OfferName(std::move(offerName)), _baseData(std::move(data)), _baseConfig(config) {
    bank.OnPurchaseSuccessReceived.Add(this, &SegmentOfferManagerBase::OnPurchase);
}

// --- Beginning and end -----------------------------------------------------------------------------------------------

void SegmentOfferManagerBase::RefreshActivation() {
    // After the clock was set back, a date in the future would keep the offer running too long.
    const std::int64_t now = Game::TimeManager()->UtcNow().Ticks;
    for (std::int64_t* date : {&_baseData->ActivationDateTicks, &_baseData->LastPromoAutoShowDateTicks})
        *date = std::min(*date, now);

    // An offer that ends here goes on to the checks below, so it can begin again in the same call
    // if its rules allow it.
    if (IsActive() && !CanBeActive()) SetIsActive(false);
    if (IsActive()) return;
    // The choice comes first but its failure is reported last, so that a reason from the rules
    // takes precedence over a missing pack.
    const bool hasCandidate = RefreshActivationCandidate();
    if (!CanBeActive()) return;
    if (!hasCandidate) {
        _notActiveReason = "no complete pack fits this player";
        return;
    }
    _baseData->ActivationDateTicks = now;
    // Zero means not shown yet, so the promo doesn't have to wait after a new activation.
    _baseData->LastPromoAutoShowDateTicks = 0;
    // The pack must be saved before SetIsActive tells the listeners, who may read it.
    Activate();
    SetIsActive(true);
}

bool SegmentOfferManagerBase::CanBeActive() {
    _notActiveReason = TryToFindNotActiveReason();
    // The time counts only for a running offer; an inactive one has a timer of zero and could
    // otherwise never begin.
    if (_notActiveReason.empty() && IsActive() && GetTimer() <= TimeSpan()) _notActiveReason = "deactivated by timer";
    return _notActiveReason.empty();
}

void SegmentOfferManagerBase::SlowUpdate() {
    if (!IsActive() || _openPopup || GetTimer() > TimeSpan()) return;
    _notActiveReason = "deactivated by timer";
    SetIsActive(false);
}

void SegmentOfferManagerBase::DeactivateByPurchase() {
    _notActiveReason = "offer has already bought";
    SetIsActive(false);
}

void SegmentOfferManagerBase::SetIsActive(bool isActive) {
    // Must come before the flag changes, because what is owed may be payable only while the offer
    // is active.
    if (!isActive) PayWhatIsOwed();
    _baseData->IsActive = isActive;
    OnIsActiveChanged();
    Game::ShowcaseManager()->RequestReviewForShowcaseNewContent();
}

TimeSpan SegmentOfferManagerBase::GetTimer() const {
    const SegmentOfferPeriod* period = IsActive() ? GetLastActivated() : nullptr;
    // A pack that the configuration no longer has gives zero, which ends the offer.
    return period ? LeftOf(period->activityTimeHours, _baseData->ActivationDateTicks) : TimeSpan();
}

TimeSpan SegmentOfferManagerBase::GetCooldownTimer() const {
    const SegmentOfferPeriod* period = IsActive() || OfferHasNeverStarted() ? nullptr : GetLastActivated();
    if (!period) return {};
    // With 48 hours of activity and 12 of pause, the total is 60 from the activation. An offer
    // that ended early, after 20 hours, therefore pauses for the remaining 40.
    return LeftOf(period->activityTimeHours + period->cooldownAfterDeactivationHours, _baseData->ActivationDateTicks);
}

std::vector<std::string> SegmentOfferManagerBase::GetCheatMenuAdditionalLines() const {
    if (!CooldownIsInProgress()) return {};
    return {"Cooldown: " + General::GetLocalizedTimer(GetCooldownTimer())};
}

// --- What it sells ---------------------------------------------------------------------------------------------------

float SegmentOfferManagerBase::MaxPayment() {
    return Game::Player()->MaxPayment();
}

int SegmentOfferManagerBase::Gems() const {
    return RewardExtensions::TryGetRewardAmount(GetRewards(), CurrencyType::Gems).value_or(0);
}

int SegmentOfferManagerBase::BoosterTimeHours() const {
    return RewardExtensions::TryGetRewardAmount(GetRewards(), CurrencyType::Booster).value_or(0);
}

void SegmentOfferManagerBase::PurchaseOffer(const PurchaseSourceInfo& sourceInfo) const {
    // A free pack or a missing one has no product, so nothing is ordered.
    if (const std::string sku = Sku(); !sku.empty())
        Game::BankController()->PurchaseProduct(sku, sourceInfo, GetPayload());
}

void SegmentOfferManagerBase::SendAnalyticsEvent(const char* eventName, std::string_view source) const {
    Game::AnalyticsController()->SendEvent(
        eventName, {{"offer", OfferName}, {"id", AnalyticsId()}, {"sku", Sku()}, {"source", std::string(source)}});
}

TimeSpan SegmentOfferManagerBase::GetAutoShowPromoTimer() const {
    const std::int64_t last = _baseData->LastPromoAutoShowDateTicks;
    return last != 0 ? LeftOf(_baseConfig.minIntervalBetweenPromoAutoShowHours, last) : TimeSpan();
}

bool SegmentOfferManagerBase::CanAutoShowPromo() const {
    if (!IsActive() || GetAutoShowPromoTimer() > TimeSpan() || Game::BankController()->IsPending(Sku())) return false;
    // One missing price is enough to hold the popup back; free packs need none.
    return std::ranges::all_of(GetOfferedSkus(), [](const std::string& sku) {
        return sku.empty() || Game::BankController()->GetPriceText(sku);
    });
}

void SegmentOfferManagerBase::RefreshLastPromoAutoShowDate() {
    _baseData->LastPromoAutoShowDateTicks = Game::TimeManager()->UtcNow().Ticks;
}
