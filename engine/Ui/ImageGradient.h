#pragma once

#include "engine/Ui/Image.h"

/// Colours an image from one side to the other, on top of its own colour.
///
///     <Image sprite="Chat/pattern" ImageGradient.gradient="Heart"/>
class ImageGradient : public Component, public MeshHook {
    COMPONENT(ImageGradient, Component, _gradient)

public:
    const GradientRef& GetGradient() const { return _gradient; }
    void SetGradient(GradientRef gradient) { _gradient = std::move(gradient); }

    void ChangeMesh(Mesh& mesh, const Image& image) override;

private:
    GradientRef _gradient;
};
