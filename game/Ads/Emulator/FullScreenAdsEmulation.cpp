/*
 * Runs one example advert at a time, from `Emulate` to a single result. `OnUpdate` compares the
 * elapsed time with the advert's length, and the close button or the end of the object can come
 * first. Whichever is first takes the callback in `Answer`, and the others find it empty.
 */
#include "game/Ads/Emulator/FullScreenAdsEmulation.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"
#include "game/Utils/Tirvo.h"

#include <cmath>
#include <fmt/format.h>

REGISTER_COMPONENT(FullScreenAdsEmulation)

static Ref<FullScreenAdsEmulation> current;

bool FullScreenAdsEmulation::IsEmulationInProcess() {
    // The callback, not the page, marks a running advert. A page that has answered doesn't block
    // the next advert.
    return current && current->_endEmulationCallback;
}

void FullScreenAdsEmulation::Emulate(const LocalAds::Advert& advert, Callback onCompleteCallback) {
    if (IsEmulationInProcess()) {
        Tirvo::LogError("try show ads while already showing, check yours logic!!!", LogChannel);
        return onCompleteCallback(AdvertisementResult::AlreadyShowing);
    }
    current = &Open<FullScreenAdsEmulation>("Prefabs/Ads/Advert");
    current->_advert = advert;
    current->_endEmulationCallback = std::move(onCompleteCallback);
    current->_promise->SetActive(advert.IsRewarded);
}

void FullScreenAdsEmulation::OnCreate() {
    Super::OnCreate();
    _startTime = Clock::Awake();
    _closeButton->OnClick.Add(this, [this] { EndEmulation(AdvertisementResult::Canceled); });

    static std::size_t shown = 0;
    // The count outlives the page, so the subjects take turns: with three of them the indices are
    // 0, 1, 2 and then 0 again.
    _subjects.at(shown++ % _subjects.size())->SetActive(true);
}

void FullScreenAdsEmulation::OnUpdate() {
    // This clock stops while the game is in the background, and the advert with it.
    const double elapsed = Clock::Awake() - _startTime;
    // An advert of 10 seconds that closes early is cancelled after 5, before the test for success
    // can apply.
    if (_advert.ClosesEarly && elapsed >= _advert.Seconds / 2) return EndEmulation(AdvertisementResult::Canceled);
    if (elapsed >= _advert.Seconds) return EndEmulation(AdvertisementResult::Success);
    Alarm::StayAwake();
    // Rounded up, so 1.5 seconds start as "2", and "1" appears when one second is left.
    _timerLabel->SetText(fmt::format("{}", std::ceil(_advert.Seconds - elapsed)));
    _progress->SetValue(static_cast<float>(elapsed / _advert.Seconds));
}

void FullScreenAdsEmulation::EndEmulation(AdvertisementResult result) {
    GetObject().Destroy();
    Answer(result);
}

void FullScreenAdsEmulation::Answer(AdvertisementResult result) {
    // Emptied before the call, because the callback may already start another advert.
    if (const Callback callback = std::exchange(_endEmulationCallback, {})) callback(result);
}
