#pragma once

#include "engine/Motion/Ease.h"
#include "engine/Ui/Graphic.h"

#include <array>

class Source;

/// Four soft rings behind the button of a playing voice message, one for each frequency band. Each grows with the
/// loudness of its band, relative to its recent maximum.
class AudioWaveAnimation : public Graphic {
    COMPONENT(AudioWaveAnimation, Graphic, _maxValuesDropOffTime, _dampTimeUp, _dampTimeDown, _maxAmplitude, _reach)

public:
    static constexpr std::size_t Waves = 4;
    using Values = std::array<float, Waves>;

    void Refresh(const Source& audioSource);
    void ClearAmplitudes() { SetValues({}); }
    void SetValues(const Values& values);
    float Amplitude(std::size_t band) const;

    void Draw(Renderer& renderer) override;
    Box Painted() const override;

protected:
    void OnUpdate() override;

private:
    struct Band {
        float Value = 0;
        float Target = 0;
        float Max = 0;
        Follower ValueFollower;
        Follower MaxFollower;
    };

    float _maxValuesDropOffTime = 10;
    float _dampTimeUp = 0.05f;
    Vec4 _dampTimeDown{0.25f, 0.2f, 0.15f, 0.1f};
    float _maxAmplitude = 0.7f;
    float _reach = 28;  ///< how far a ring grows at an amplitude of 1

    std::array<Band, Waves> _bands;
};
