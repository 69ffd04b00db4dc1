/*
 * Keeps one angle, from which `Show` derives the active side and its scale. `Turn` animates that
 * angle and `SetAngle` sets it directly. Both use `Stop` to end a running turn and call its
 * pending callback.
 */
#include "game/UIElements/Animations/TurningCard.h"

#include "game/UIElements/SoundPlayer.h"

#include <numbers>

REGISTER_COMPONENT(TurningCard)

void TurningCard::OnStart() {
    Show();
}

void TurningCard::Turn(bool isFaceUp, std::function<void()> ended) {
    Stop();
    const float to = isFaceUp ? FaceUp : 0;
    _isFaceUp = isFaceUp;
    _ended = std::move(ended);
    if (_angle == to) return Stop();
    SoundPlayer::Play(_sound);
    const auto turn = [this](float angle) {
        _angle = angle;
        Show();
    };
    // A partial turn takes less time: from 90 to 180 it is half of `_flipDuration`.
    const double seconds = _flipDuration * std::abs(to - _angle) / FaceUp;
    _turn = Tweens::To<float>([this] { return _angle; }, turn, to, seconds);
    _turn->SetEase(Ease::Spring)->BindTo(*this)->OnComplete([this] { Stop(); });
}

void TurningCard::SetAngle(float angle) {
    _angle = angle;
    _isFaceUp = angle > FaceUp / 2;
    Show();
    Stop();
}

void TurningCard::Stop() {
    if (_turn) _turn->Kill();
    // Emptied before the call, so a callback that starts another turn isn't called again by it.
    if (const auto ended = std::exchange(_ended, nullptr)) ended();
}

void TurningCard::Show() {
    const bool isContentSeen = _angle > FaceUp / 2;
    _cover->SetActive(!isContentSeen);
    _content->SetActive(isContentSeen);
    const float radians = _angle * std::numbers::pi_v<float> / 180;
    // At 90 degrees the width is 0, which hides the swap of sides, and the height peaks at 1.08
    // with the default lift.
    const float height = 1 + _lift * std::abs(std::sin(radians));
    (isContentSeen ? _content : _cover)->Place().SetScale({std::abs(std::cos(radians)) * height, height});
}
