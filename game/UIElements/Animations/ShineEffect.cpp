/*
 * Moves the band frame by frame, each time by a share of the way that is left, so it slows down
 * towards the end.
 */
#include "game/UIElements/Animations/ShineEffect.h"

#include "engine/Core/Clock.h"

REGISTER_COMPONENT(ShineEffect)

Routine ShineEffect::Shine(double delay) {
    co_await Wait::Seconds(delay);
    if (_shineSpeed <= 0) co_return;
    // When looping, `left` stays at 1 and the loop doesn't end by itself.
    for (int left = _loop ? 1 : _shineRepeats; left > 0; left -= _loop ? 0 : 1) {
        // The steps keep shrinking, so the pass ends 0.1 before the maximum.
        while (_shinePositon < _shineMaxValue - 0.1f) {
            const auto seconds = static_cast<float>(Clock::FrameSeconds());
            // At speed 2, a frame of 0.1 s covers a fifth of the rest. The clamp keeps a long
            // frame from overshooting.
            _shinePositon = Mix(_shinePositon, _shineMaxValue, Clamp01(seconds * _shineSpeed));
            ShowAt(_shinePositon);
            co_await Wait::EndOfFrame();
        }
        co_await Wait::Seconds(_shineWaitTime);
        _shinePositon = 0;
    }
}
