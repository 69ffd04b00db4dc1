#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// Two images, one over the other, that cross-fade from picture to picture. At rest only the lower one is seen;
/// the template switches off those that have no picture.
class TextureBlender : public Component {
    COMPONENT(TextureBlender, Component, _backgroundImage, _foregroundImage, _isBackgroundFadeOutNeed)

public:
    /// A running cross-fade ends at once. The very first picture is shown without one. A tint ends with the old
    /// picture.
    void BlendImages(SpriteRef targetSprite, double duration);
    void SetBackgroundColor(Color targetColor, double duration);
    /// Shows the picture at once, and without a tint.
    void SetBackgroundSprite(SpriteRef sprite);
    int AnimationsInProgressCount() const;

private:
    Task<> BeginWhenPrepared(TweenRef blend, SpriteRef sprite);
    void Finish();
    void Rest(SpriteRef sprite);

    Ref<Image> _backgroundImage;
    Ref<Image> _foregroundImage;
    bool _isBackgroundFadeOutNeed = false;  ///< for pictures that don't cover each other

    TweenRef _blend;
    TweenRef _tint;
};
