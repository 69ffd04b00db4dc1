#pragma once

#include "engine/Ui/Graphic.h"

/// A partly filled ring: round progress, and the spinner, which turns.
///
///     <Ring style="Spinner" size="60"/>
///     <Ring gradient="Heart" track="Petal" thickness="10" amount="0.7"/>
class Ring : public Graphic {
    COMPONENT(Ring, Graphic, _amount, _thickness, _gradient, _track, _roundTime)

public:
    void Draw(Renderer& renderer) override;

    float Amount() const { return _amount; }
    void SetAmount(float amount) { _amount = amount; }
    void SetGradient(GradientRef gradient) { _gradient = std::move(gradient); }
    /// The rest of the ring.
    void SetTrack(Color track) { _track = track; }

private:
    void DrawColoured(Renderer& renderer, const Arc& arc) const;

    float _amount = 1;
    float _thickness = 0;  ///< 0: an eighth of its size
    GradientRef _gradient;
    Color _track = Color::Clear;
    float _roundTime = 0;  ///< seconds for one turn; 0: it doesn't turn
};
