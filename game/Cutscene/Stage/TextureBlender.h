#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// Two images, one over the other, that cross-fade from picture to picture. At rest only the lower one is seen;
/// the template switches off those that have no picture.
class TextureBlender : public Component {
    COMPONENT(TextureBlender, Component, _backgroundImage, _foregroundImage, _isBackgroundFadeOutNeed)

public:
    /// One that is under way ends at once. The very first picture is there from the beginning. A tint goes with the old
    /// picture.
    void BlendImages(SpriteRef targetSprite, double duration);
    void SetBackgroundColor(Color targetColor, double duration);
    /// At once, and untinted.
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
