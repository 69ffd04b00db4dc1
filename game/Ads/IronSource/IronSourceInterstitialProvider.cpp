/*
 * Shows one interstitial at a time and turns the events of the service into a result for the
 * caller. `ShowInterstitial` starts the advert, the opened event announces it to the owner, and a
 * close, a failure or the guard of `AdShowing` leads to `Finish`, which loads the next
 * interstitial and answers.
 */
#include "game/Ads/IronSource/IronSourceInterstitialProvider.h"

#include "game/Utils/Tirvo.h"
#include "services/KVODDoOnMainThread.h"

#include <fmt/format.h>

IronSourceInterstitialProvider::IronSourceInterstitialProvider(std::function<void()> onAdsStartedDelegate,
                                                               std::function<void()> onAdsEndedDelegate)
    : _onAdsStartedDelegate(std::move(onAdsStartedDelegate)), _onAdsEndedDelegate(std::move(onAdsEndedDelegate)) {
    AdMediation& service = Services::Ads();
    KVODDoOnMainThread::Listen(service.OnInterstitialReady, this, &IronSourceInterstitialProvider::OnReady);
    KVODDoOnMainThread::Listen(service.OnInterstitialLoadFailed, this, &IronSourceInterstitialProvider::OnLoadFailed);
    KVODDoOnMainThread::Listen(service.OnInterstitialOpened, this, &IronSourceInterstitialProvider::OnOpened);
    KVODDoOnMainThread::Listen(service.OnInterstitialClosed, this, &IronSourceInterstitialProvider::OnClosed);
    KVODDoOnMainThread::Listen(service.OnInterstitialShowFailed, this, &IronSourceInterstitialProvider::OnShowFailed);
}

void IronSourceInterstitialProvider::LoadInterstitialIfNeeded() {
    _isLoaded = Services::Ads().IsInterstitialReady();
    if (!_isLoaded) Services::Ads().LoadInterstitial();
}

void IronSourceInterstitialProvider::ShowInterstitial(const std::string& placementId,
                                                      AdShowing::Callback resultCallback) {
    if (IsShowing()) {
        Tirvo::LogError(fmt::format("Trying to show interstitial placement [{}] while already showing placement [{}], "
                                    "check yours logic.",
                                    placementId, _currentShowingPlacementId),
                        LogChannel);
        return resultCallback(AdvertisementResult::AlreadyShowing);
    }
    _currentShowingPlacementId = placementId;
    _hasOpened = false;
    // Begun before the service is asked, so that its events find the advert already on. An advert
    // that is lost after it opened still counts as shown.
    _showing.Begin(std::move(resultCallback),
                   [this] { Finish(_hasOpened ? AdvertisementResult::Success : AdvertisementResult::Failure); });
    Services::Ads().ShowInterstitial(placementId);
}

void IronSourceInterstitialProvider::OnOpened() {
    if (!IsShowing()) return;
    _isLoaded = false;
    // The exchange announces the start once, even if the event is repeated.
    if (!std::exchange(_hasOpened, true)) _onAdsStartedDelegate();
}

void IronSourceInterstitialProvider::Finish(AdvertisementResult result) {
    // Ended first, because the callback may ask for the next interstitial and must not get
    // `AlreadyShowing`. If a second end event arrives with no advert on, `End` gives an empty
    // action, so nobody is answered twice.
    const AdShowing::Callback callback = _showing.End();
    // An advert that never opened wasn't announced, so its end isn't either.
    if (std::exchange(_hasOpened, false)) _onAdsEndedDelegate();
    LoadInterstitialIfNeeded();
    callback(result);
}

void IronSourceInterstitialProvider::ResetState() {
    // The waiting caller gets no result, because its callback is dropped here.
    static_cast<void>(_showing.End());
    _hasOpened = false;
    LoadInterstitialIfNeeded();
}
