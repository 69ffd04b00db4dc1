/*
 * Keeps the callback of one advert and runs a guard beside it, which polls the service and calls
 * `onLost` when the advert seems lost.
 */
#include "game/Ads/IronSource/AdShowing.h"

#include "services/Ads.h"

void AdShowing::Begin(Callback callback, std::function<void()> onLost) {
    _isOn = true;
    _hasOpened = false;
    _callback = std::move(callback);
    Guard(std::move(onLost)).Forget();
}

AdShowing::Callback AdShowing::End() {
    _isOn = false;
    // Makes a guard that still waits for this advert stop at its next step.
    ++_number;
    const Callback callback = std::exchange(_callback, {});
    return callback ? callback : [](AdvertisementResult) {};
}

Task<> AdShowing::Guard(std::function<void()> onLost) {
    constexpr double step = 0.5;
    const int number = _number;
    double silence = 0;
    for (double waited = 0; silence < PatienceSeconds && (_hasOpened || waited < OpeningSeconds); waited += step) {
        // Delays stop while the game is in the background, so that time isn't counted.
        co_await Tasks::Delay(step);
        if (HasLeft() || number != _number) co_return;
        // Any sign of the advert resets the silence, so it takes six silent steps in a row to
        // reach the 3 seconds.
        silence = Services::Ads().IsShowing() ? 0 : silence + step;
    }
    onLost();
}
