/*
 * Answers requests for rewarded videos and interstitials from the events of the mediation service.
 * A video goes from `ShowRewardedVideo` through the opened, rewarded and closed events to
 * `FinishVideo`, which gives the answer, while interstitials are left to a provider of their own
 * that shares the notifications of start and end. The revenue reported with a ready advert is used
 * twice: it picks the waterfall segment of the player, and it decides whether an interstitial
 * should take the place of a video. `Init` has to read the configuration before it subscribes,
 * because the event handlers depend on it.
 */
#include "game/Ads/IronSource/IronsourceProvider.h"

#include "engine/Core/Clock.h"
#include "game/Ads/AdManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUA.h"
#include "game/KVOD/AppEnvironment.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/TimeManager.h"
#include "game/Player/Player.h"
#include "game/Storage/Storage.h"
#include "game/Utils/Tirvo.h"
#include "services/KVODDoOnMainThread.h"

#include <algorithm>
#include <fmt/format.h>

namespace {

// Saved so that the next start can set a segment before the first video has been reported.
struct IronSourceData {
    float Revenue = 0;  ///< of the last rewarded video, for a thousand views
    RECORD(IronSourceData, Revenue)
    SAVE_ITEM("IronSourceData")
};

/// Without analytics between two scenes, where the service may also raise events.
void Send(const char* name, const AnalyticsController::Parameters& parameters) {
    if (Game::AnalyticsController()) Game::AnalyticsController()->SendEvent(name, parameters);
}

}  // namespace

void IronsourceProvider::Init(bool isUserConsentAccepted) {
    // A second call only logs, so the service is started once.
    if (std::exchange(_isInitialized, true)) return Tirvo::LogError("Try to initialize more than once!", LogChannel);
    GameBalance& balance = *Game::GameBalance();
    _usersWaterfallConfig = *balance.UsersWaterfallConfig();
    _isInterstitialInsteadOfVideoEnabled = balance.Features()->IsEnabled(Feature::InterstitialInsteadOfVideoFeature);
    const float price = Game::Storage()->GetOrNew<IronSourceData>()->Revenue;
    // The price comes from an earlier video. It is 0 in a new record, and then the segment waits
    // for `OnVideoAvailable`.
    if (price > 0 && _usersWaterfallConfig.IsEnabled) SetSegment(price);

    AdMediation& service = Services::Ads();
    const std::string& appKey = AppEnvironment::GetEnvironment().MediationAppKey;
    // Before `Init`: the service may report its first video at once, and must know the consent by then.
    Subscribe();
    service.SetConsent(isUserConsentAccepted);
    service.SetMetaData("Chartboost_Coppa", "false");
    service.SetMetaData("do_not_sell", "False");
    service.SetMetaData("is_child_directed", "False");
    service.Init(appKey);
    service.ShouldTrackNetworkState(true);
    service.InitAdQuality(appKey, isUserConsentAccepted ? Game::Player()->UserId() : "");
    LoadInterstitial();
}

void IronsourceProvider::Subscribe() {
    // Without this, a repeated call would register each handler twice, and one event would be
    // handled two times.
    Unsubscribe();
    AdMediation& service = Services::Ads();
    KVODDoOnMainThread::Listen(service.OnVideoAvailable, this, &IronsourceProvider::OnVideoAvailable);
    KVODDoOnMainThread::Listen(service.OnVideoUnavailable, this, &IronsourceProvider::OnVideoUnavailable);
    KVODDoOnMainThread::Listen(service.OnVideoOpened, this, &IronsourceProvider::OnVideoOpened);
    KVODDoOnMainThread::Listen(service.OnVideoRewarded, this, &IronsourceProvider::OnVideoRewarded);
    KVODDoOnMainThread::Listen(service.OnVideoClosed, this, &IronsourceProvider::OnVideoClosed);
    KVODDoOnMainThread::Listen(service.OnVideoShowFailed, this, &IronsourceProvider::OnVideoShowFailed);
    KVODDoOnMainThread::Listen(service.OnInterstitialReady, this, &IronsourceProvider::OnInterstitialReady);
    KVODDoOnMainThread::Listen(service.OnImpression, this, &IronsourceProvider::OnImpression);
    KVODDoOnMainThread::Listen(service.OnAdQualityInitFailed, this, &IronsourceProvider::OnAdQualityInitFailed);
    _isRewardedVideoAvailable = false;  // may have changed while there were no listeners
}

void IronsourceProvider::Unsubscribe() {
    AdMediation& service = Services::Ads();
    // Must name the same events as `Subscribe`. One left out would keep calling this object, and
    // would gain another handler at each new `Subscribe`. The interstitial provider listens for
    // itself, so its handlers aren't affected.
    const std::initializer_list<EventBase*> events{
        &service.OnVideoAvailable,    &service.OnVideoUnavailable, &service.OnVideoOpened,
        &service.OnVideoRewarded,     &service.OnVideoClosed,      &service.OnVideoShowFailed,
        &service.OnInterstitialReady, &service.OnImpression,       &service.OnAdQualityInitFailed};
    for (EventBase* event : events)
        event->RemoveAllOf(this);
}

void IronsourceProvider::ResetState() {
    const Callback callback = _video.End();
    if (_interstitialProvider) _interstitialProvider->ResetState();
    // A reward that has been reported is still paid, after both adverts have been ended. Without
    // one, the caller gets no answer.
    if (std::exchange(_isRewarded, false)) callback(AdvertisementResult::Success);
}

void IronsourceProvider::OnImpression(MediatedAd ad) {
    AnalyticsForUA::IronSourceEventsOnImpressionDataReadyEvent(ad);
}

void IronsourceProvider::OnAdQualityInitFailed(int code, std::string message) {
    Tirvo::LogError(fmt::format(": adQualitySdkInitFailed {} message: {}", code, message),
                    "IronSourceAdQualityController");
}

// Rewarded videos -----------------------------------------------------------------------------------------------------

bool IronsourceProvider::IsRewardedVideoAvailable() {
    // A known video is believed until an event or a failed show clears the flag. Otherwise the
    // service is asked each time, so a missed event does no lasting harm.
    if (!_isRewardedVideoAvailable) _isRewardedVideoAvailable = Services::Ads().IsRewardedVideoAvailable();
    return _isRewardedVideoAvailable;
}

void IronsourceProvider::ShowRewardedVideo(const std::string& placementId, Callback callback) {
    if (_video.IsOn() || (_interstitialProvider && _interstitialProvider->IsShowing()))
        return callback(AdvertisementResult::AlreadyShowing);
    const bool hasVideo = IsRewardedVideoAvailable();
    // The interstitial takes over if it has the better revenue or if there is no video. This comes
    // before the check for a missing video, which would otherwise refuse a request that an
    // interstitial could serve.
    if (CanInterstitialStandIn() && (_selectedType == AdType::Interstitial || !hasVideo))
        return ShowInterstitialInsteadOfVideo(placementId, std::move(callback));
    if (!hasVideo) return callback(AdvertisementResult::NotAvailable);
    // `Canceled` applies to a lost video only if no reward was reported, since `FinishVideo`
    // prefers the reward.
    _video.Begin(std::move(callback), [this] { FinishVideo(AdvertisementResult::Canceled); });
    Services::Ads().ShowRewardedVideo(placementId);
}

void IronsourceProvider::OnVideoAvailable(MediatedAd ad) {
    _isRewardedVideoAvailable = true;
    // A new video ends the wait that `IsWaitingForVideo` measures.
    _rewardedVideoUnavailableTimeStamp.reset();
    AssignWaterfallSegment(ad);
    TrySetAdsMode(AdType::Video, ad);
}

void IronsourceProvider::OnVideoOpened() {
    if (_video.IsOn()) OnAdsStared();
}

void IronsourceProvider::OnVideoClosed() {
    // Not finished at once, because the reward may be reported after the close.
    if (_video.IsOn()) FinishVideoSoon().Forget();
}

Task<> IronsourceProvider::FinishVideoSoon() {
    const int number = _video.Number();
    const double end = Clock::Awake() + LateRewardSeconds;
    // Waits one frame at least, then until the reward is there or the 0.3 seconds are over.
    do {
        co_await Tasks::NextFrame();
        // The guard or a reset may have ended this video in the meantime. Without the comparison,
        // this task would finish the next one.
        if (HasLeft() || number != _video.Number()) co_return;
    } while (!_isRewarded && Clock::Awake() < end);
    FinishVideo(AdvertisementResult::Canceled);
}

void IronsourceProvider::OnVideoShowFailed() {
    // Makes the next query ask the service again instead of offering the video that has just
    // failed.
    _isRewardedVideoAvailable = false;
    if (_video.IsOn()) FinishVideo(AdvertisementResult::Failure);
}

void IronsourceProvider::FinishVideo(AdvertisementResult otherwise) {
    // The video is ended and the reward flag cleared before the callback runs, so that a video
    // requested inside it can start and doesn't inherit this reward.
    const Callback callback = _video.End();
    const bool isRewarded = std::exchange(_isRewarded, false);
    // If no further video is ready, the wait starts now, during which no interstitial may stand
    // in.
    if (!IsRewardedVideoAvailable() && Game::TimeManager())
        _rewardedVideoUnavailableTimeStamp = Game::TimeManager()->Now();
    OnAdsEnded();
    callback(isRewarded ? AdvertisementResult::Success : otherwise);
}

// The waterfall -------------------------------------------------------------------------------------------------------

void IronsourceProvider::AssignWaterfallSegment(const MediatedAd& ad) {
    if (!_usersWaterfallConfig.IsEnabled || !Game::Storage()) return;
    // The service gives the revenue of one view, and the segments are priced for a thousand: 0.012
    // becomes 12. A missing revenue counts as 0.
    const float price = static_cast<float>(ad.revenue.value_or(0)) * 1000;
    const std::string& name = _usersWaterfallConfig.GetSegmentByPrice(price).Name;
    // A segment without a name leaves the earlier segment and the saved price as they are.
    if (name.empty()) return;
    Game::Storage()->GetOrNew<IronSourceData>()->Revenue = price;
    Send("ironsource_waterfall_tier_assigned", {{"waterfall_tier_id", name}, {"ad_price", price}});
    SetSegment(price);
}

void IronsourceProvider::SetSegment(float price) {
    Services::Ads().SetSegment(_usersWaterfallConfig.GetSegmentByPrice(price).Name,
                               {{"ECpm", fmt::format("{}", price)}});
}

// Interstitials -------------------------------------------------------------------------------------------------------

void IronsourceProvider::LoadInterstitial() {
    // Created at the first call and then kept. Later calls only make sure that an advert is
    // loaded.
    if (!_interstitialProvider)
        _interstitialProvider =
            MakeOwn<IronSourceInterstitialProvider>([this] { OnAdsStared(); }, [this] { OnAdsEnded(); });
    _interstitialProvider->LoadInterstitialIfNeeded();
}

void IronsourceProvider::ShowInterstitial(const std::string& placementId, Callback callback) {
    // Only the video is checked here, as the interstitial provider refuses a second interstitial
    // itself.
    if (_video.IsOn()) return callback(AdvertisementResult::AlreadyShowing);
    if (!_interstitialProvider) {
        Tirvo::LogError("Try to show interstitial while not initialized, check yours Logic", LogChannel);
        // The error isn't fatal: this creates the provider, which the next call needs.
        LoadInterstitial();
    }
    _interstitialProvider->ShowInterstitial(placementId, std::move(callback));
}

bool IronsourceProvider::IsWaitingForVideo() const {
    if (!_rewardedVideoUnavailableTimeStamp) return false;
    const TimeSpan waited = Game::TimeManager()->Now() - *_rewardedVideoUnavailableTimeStamp;
    // With a cooldown of 5 seconds, the answer is still true after 4 seconds and false from 5 on.
    return waited.TotalSeconds() < Game::GameBalance()->AdsConfig()->RewardVideoLoadWaitCooldownSeconds;
}

// Call it only after `CanInterstitialStandIn`, which also ensures that the provider exists.
void IronsourceProvider::ShowInterstitialInsteadOfVideo(const std::string& placementId, Callback callback) {
    if (IsWaitingForVideo()) return callback(AdvertisementResult::NotAvailable);
    // Read now and copied into the callback, so that both events carry the same prices. The
    // provider loads its next advert before it answers, which may change the revenue.
    const EventParameter placement("placement", placementId);
    const EventParameter videoPrice("rewarded_video_price", GetRevenueForAdType(AdType::Video));
    const EventParameter interstitialPrice("interstitial_price", GetRevenueForAdType(AdType::Interstitial));
    Send("show_interstitial_instead_video", {placement, videoPrice, interstitialPrice});
    _interstitialProvider->ShowInterstitial(placementId, [=](AdvertisementResult answer) {
        // Only `Canceled` is turned into a success. A failure reaches the caller unchanged.
        const auto result = answer == AdvertisementResult::Canceled ? AdvertisementResult::Success : answer;
        Send("show_interstitial_instead_video_result",
             {placement, {"initialResult", answer}, {"result", result}, videoPrice, interstitialPrice});
        callback(result);
    });
}

void IronsourceProvider::TrySetAdsMode(AdType type, const MediatedAd& ad) {
    if (!_isInterstitialInsteadOfVideoEnabled) return;
    const AdInfo info{type, ad.revenue.value_or(0), ad.adNetwork};
    // Keeps one entry for each type, and the newest advert replaces the older one.
    const auto known = std::ranges::find(_revenueByType, type, &AdInfo::Type);
    (known == _revenueByType.end() ? _revenueByType.emplace_back() : *known) = info;

    // Chosen after the entry is stored, so the list is never empty in `ChooseBestType`. If an
    // interstitial is reported before any video, it is the only entry and wins.
    const AdType previous = std::exchange(_selectedType, ChooseBestType());
    if (previous == _selectedType) return;
    const auto text = [](AdType one) { return one == AdType::Video ? "video" : "interstitial"; };
    Send("inter_instead_video_switch_mode", {{"type", text(_selectedType)},
                                             {"revenue", GetRevenueForAdType(_selectedType)},
                                             {"previous_type", text(previous)},
                                             {"previous_revenue", GetRevenueForAdType(previous)}});
}

IronsourceProvider::AdType IronsourceProvider::ChooseBestType() const {
    const AdInfo* best = &_revenueByType.front();
    for (const AdInfo& info : _revenueByType) {
        // A video from this source wins with any revenue above 0, even if the interstitial pays
        // more.
        if (info.Type == AdType::Video && info.Source == "facebook" && info.Revenue > 0) return AdType::Video;
        // The margin keeps tiny differences from switching the mode. If the first entry has 0.01,
        // another with 0.0100004 doesn't replace it, but one with 0.010002 does.
        if (info.Revenue - best->Revenue > 1e-6) best = &info;
    }
    return best->Type;
}

double IronsourceProvider::GetRevenueForAdType(AdType type) const {
    const auto found = std::ranges::find(_revenueByType, type, &AdInfo::Type);
    // 0 also stands for a type that hasn't been reported yet.
    return found == _revenueByType.end() ? 0 : found->Revenue;
}
