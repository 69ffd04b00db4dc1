#pragma once

#include "engine/Ui/Graphic.h"

/// A shape with a colour: cards, pills, discs, lines, fields.
///
///     <Plate color="White" radius="48" shadow="Rest"/>
///     <Plate gradient="Heart" radius="Pill" shadow="HeartGlow"/>
class Plate : public Graphic {
    COMPONENT(Plate, Graphic, _radius, _gradient, _border, _borderWidth, _shadow)

public:
    void Draw(Renderer& renderer) override;
    Box Painted() const override;

    /// Bottom left, top left, top right, bottom right. Limited to half the plate's size.
    Vec4 Radius() const { return _radius; }
    void SetRadius(Vec4 radius) { _radius = radius; }
    void SetRadius(float radius) { _radius = {radius, radius, radius, radius}; }
    /// Replaces the colour, which then tints it.
    const GradientRef& GetGradient() const { return _gradient; }
    void SetGradient(GradientRef gradient) { _gradient = std::move(gradient); }
    void SetBorder(Color color, float width) { _border = color, _borderWidth = width; }
    void SetShadow(const Shadow& shadow);
    /// 0 for a pressed button, which has no shadow.
    void SetShadowAlpha(float alpha) { _shadowAlpha = alpha; }

private:
    Vec4 _radius;
    GradientRef _gradient;
    Color _border = Color::Clear;
    float _borderWidth = 0;
    Shadow _shadow;
    float _shadowAlpha = 1;
};
