/*
 * Plays the part of an advert service with pages of the game itself. Both kinds of full-screen
 * advert go through `Show`, which keeps the caller's callback, raises the start event and answers
 * when the page reports its result.
 */
#include "game/Ads/Emulator/AdsEmulator.h"

#include "game/Ads/Emulator/FullScreenAdsEmulation.h"
#include "game/Utils/Dice.h"
#include "game/Utils/Tirvo.h"

// Static like the methods that use it, so all emulators share one banner.
static Ref<Object> banner;

bool AdsEmulator::IsRewardedVideoOrInterstitialAvailable() {
    // Rolled anew at each call, so with a factor between 0 and 100 two calls in a row may differ.
    return Dice::Below(100) < _availabilityFactor;
}

void AdsEmulator::ShowRewardedVideo(const std::string&, Callback callback) {
    Show(true, std::move(callback));
}

void AdsEmulator::ShowInterstitial(const std::string&, Callback callback) {
    if (!_isInterstitialLoaded)
        Tirvo::LogError("Try to show interstitial while not initialized, check yours Logic", LogChannel);
    Show(false, std::move(callback));
}

void AdsEmulator::Show(bool isRewarded, Callback callback) {
    // Tested before `_callback` is replaced, so the running advert keeps its own callback and the
    // second request raises no start or end event.
    if (FullScreenAdsEmulation::IsEmulationInProcess())
        return FullScreenAdsEmulation::Emulate({}, std::move(callback));  // logs the second request
    _callback = std::move(callback);
    OnAdsStared();
    FullScreenAdsEmulation::Emulate({isRewarded, EmulationDuration}, [self = Ref(this)](AdvertisementResult result) {
        // `ResetState` may have emptied the callback in the meantime. Then the end of the page is
        // ignored.
        if (!self || !self->_callback) return;
        const Callback answer = std::exchange(self->_callback, {});
        // Raised first, because the callback may start the next advert.
        self->OnAdsEnded();
        answer(result);
    });
}

bool AdsEmulator::IsBannerSimulated() {
    return static_cast<bool>(banner);
}

void AdsEmulator::SetBannerSimulated(bool isShown) {
    if (isShown == IsBannerSimulated()) return;
    if (!isShown) return banner->Destroy();
    banner = &Template::Create("Prefabs/Ads/Banner", &Game::Instance()->GetObject());
}

void AdsEmulator::ShowBanner() {
    if (IsBannerSimulated()) Tirvo::LogError("banner already showed, check yours logic!!!", LogChannel);
    SetBannerSimulated(true);
}

void AdsEmulator::HideBanner() {
    if (!IsBannerSimulated()) Tirvo::LogError("banner already hidden, check yours logic!!!", LogChannel);
    SetBannerSimulated(false);
}
