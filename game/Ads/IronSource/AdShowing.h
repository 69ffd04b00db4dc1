#pragma once

#include "engine/Core/Task.h"
#include "game/Ads/AdvertisementResult.h"

/// The advert that is on the screen, with the callback for its result. It ends the advert itself if the service doesn't
/// report the end.
class AdShowing : public Referable {
public:
    using Callback = std::function<void(AdvertisementResult)>;
    /// If the service shows and reports nothing for this long, the advert counts as lost.
    static constexpr double PatienceSeconds = 3;
    /// So does an advert that the service only claims to show, if it hasn't opened after this long.
    static constexpr double OpeningSeconds = 15;

    bool IsOn() const { return _isOn; }
    /// The number of this advert, to tell it from the next one.
    int Number() const { return _number; }
    /// `onLost` must end the advert.
    void Begin(Callback callback, std::function<void()> onLost);
    /// The service has reported that the advert is visible. From then on it may take any time.
    void NoteOpened() { _hasOpened = true; }
    /// Returns the callback, so that the caller can start the next advert in it. It does nothing when no advert was on.
    [[nodiscard]] Callback End();

private:
    Task<> Guard(std::function<void()> onLost);

    Callback _callback;
    int _number = 0;
    bool _isOn = false;
    bool _hasOpened = false;
};
