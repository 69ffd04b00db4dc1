/*
 * Runs a linear tween from the full seconds down to zero and shows each value, then fires the
 * expiry and drops its listeners, so they have to be added anew for each countdown.
 */
#include "game/MiniGames/MiniGameTimer.h"

#include "game/Currencies/Amounts.h"
#include "game/Utils/Tirvo.h"

#include <cmath>

REGISTER_COMPONENT(MiniGameTimer)

void MiniGameTimer::Setup(float seconds) {
    _seconds = seconds;
    _progressAnimation->SetActive(false);
    Show(seconds);
}

void MiniGameTimer::Show(float seconds) {
    _progressBar->SetValue(_seconds > 0 ? seconds / _seconds : 0);
    // The number changes once a second, the bar in every frame.
    const int whole = static_cast<int>(std::lround(seconds));
    const bool isRunning = IsLaunched();
    // At rest -1 is stored, so the first value shown after a launch writes the text again and
    // replaces the resting ink.
    if (std::exchange(_shownSeconds, isRunning ? whole : -1) == whole) return;
    _timeText->SetText(Amounts::Write(whole));
    const Color ink = !isRunning ? _restInk : seconds <= HurrySeconds ? _hurryInk : _ink;
    for (const Ref<Graphic>& graphic : _inked)
        graphic->SetColor(ink);
}

void MiniGameTimer::Launch() {
    if (IsLaunched()) {
        Tirvo::LogError("Mini game timer is already launched!", LogChannel);
        return;
    }
    _progressAnimation->SetActive(true);
    // The duration equals the start value, so the tweened number is the seconds left: 12 seconds
    // into 30 it is 18.
    _countdown = Tweens::Value<float>(_seconds, 0, _seconds, [this](float left) { Show(left); });
    _countdown->SetEase(Ease::Curve::Linear)->BindTo(*this)->OnComplete([this] { Expire(); });
}

void MiniGameTimer::Expire() {
    _progressAnimation->SetActive(false);
    // Listeners have to be told before Stop clears them.
    OnExpired();
    Stop();
}

void MiniGameTimer::Stop() {
    if (_countdown) std::exchange(_countdown, nullptr)->Kill();
    OnExpired.Clear();
}
