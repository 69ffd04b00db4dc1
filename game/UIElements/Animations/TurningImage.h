#pragma once

#include "engine/Ui/Image.h"

/// A picture that turns steadily, clockwise. It moves only while it is drawn, so one that is hidden, covered or
/// scrolled away lets the frame loop sleep.
///
///     <TurningImage sprite="Art/rays" speed="15" size="2600"/>
class TurningImage : public Image {
    COMPONENT(TurningImage, Image, _speed)

public:
    void SetSpeed(float degreesPerSecond) { _speed = degreesPerSecond; }

    void Draw(Renderer& renderer) override;
    /// All that it reaches on its way round.
    Box Painted() const override;

private:
    float _speed = 15;  ///< degrees per second; counter-clockwise below zero
};
