/*
 * Sums the spectrum of a source into four loudness values and draws each as a translucent ring
 * around the centre of the box. Refresh and SetValues only set targets and raise maxima; OnUpdate
 * moves the values towards them frame by frame, and Draw reads the result through Amplitude.
 */
#include "game/Chat/ChatObjects/AudioWaveAnimation.h"

#include "engine/Core/Clock.h"
#include "engine/Sound/Source.h"

REGISTER_COMPONENT(AudioWaveAnimation)

namespace {

// Keeps the division in Amplitude defined while a band's maximum is still 0.
constexpr float LeastMax = 0.001f;
constexpr float RingAlpha = 0.14f;
/// Smaller rings are invisible, so the animation may stop.
constexpr float Unseen = 0.01f;

}  // namespace

void AudioWaveAnimation::Refresh(const Source& audioSource) {
    const auto spectrum = audioSource.Spectrum();
    Values sums{};
    // Integer division shares out the bins: of 64, bin 15 gives 15 * 4 / 64 = 0 and bin 16 gives
    // 1.
    for (std::size_t bin = 0; bin < spectrum.size(); ++bin)
        sums[bin * Waves / spectrum.size()] += spectrum[bin];
    SetValues(sums);
}

void AudioWaveAnimation::SetValues(const Values& values) {
    for (std::size_t i = 0; i < Waves; ++i) {
        _bands[i].Target = values[i];
        _bands[i].Max = std::max(_bands[i].Max, values[i]);
    }
}

float AudioWaveAnimation::Amplitude(std::size_t band) const {
    return std::min(_bands[band].Value / std::max(_bands[band].Max, LeastMax), 1.f) * _maxAmplitude;
}

void AudioWaveAnimation::OnUpdate() {
    const auto seconds = static_cast<float>(Clock::FrameSeconds());
    const Values down{_dampTimeDown.X, _dampTimeDown.Y, _dampTimeDown.Z, _dampTimeDown.W};
    for (std::size_t i = 0; i < Waves; ++i) {
        Band& band = _bands[i];
        // The maximum sinks towards 0, so a quiet passage after a loud one gradually gets visible
        // rings again.
        band.Max = band.MaxFollower.Step(band.Max, 0, _maxValuesDropOffTime, seconds);
        band.Value =
            band.ValueFollower.Step(band.Value, band.Target, band.Target > band.Value ? _dampTimeUp : down[i], seconds);
    }
}

Box AudioWaveAnimation::Painted() const {
    const Box box = Place().Local();
    return Box::Around(box.Centre(), box.Size() + Vec2{_reach, _reach} * 2);
}

void AudioWaveAnimation::Draw(Renderer& renderer) {
    const Box box = Place().Local();
    for (std::size_t band = 0; band < Waves; ++band) {
        if (Amplitude(band) < Unseen) continue;
        const float round = box.Width() / 2 + _reach * Amplitude(band);
        renderer.Draw(Shape{.Place = Box::Around(box.Centre(), {round * 2, round * 2}),
                            .Radii = {round, round, round, round},
                            .Fill = DrawnColor().Faded(RingAlpha)});
    }
}
