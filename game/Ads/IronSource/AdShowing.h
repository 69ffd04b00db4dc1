#pragma once

#include "engine/Core/Task.h"
#include "game/Ads/AdvertisementResult.h"

/// The one advert that is on the screen, and whoever waits for its end. It sees to it that there is an end, also when
/// the service forgets to tell of it.
class AdShowing : public Referable {
public:
    using Callback = std::function<void(AdvertisementResult)>;
    /// For so long the service may show nothing, and say nothing.
    static constexpr double PatienceSeconds = 3;

    bool IsOn() const { return _isOn; }
    /// Tells one showing from the next.
    int Number() const { return _number; }
    /// `onLost` is to end it.
    void Begin(Callback callback, std::function<void()> onLost);
    /// The callback is the caller's now, so that it can ask for the next advert. Does nothing when there was none.
    [[nodiscard]] Callback End();

private:
    Task<> Guard(std::function<void()> onLost);

    Callback _callback;
    int _number = 0;
    bool _isOn = false;
};
