#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// The sign on a theme's cover, with its animation when the theme is tried on.
class ChatThemeCoverIconAnimation : public Component {
    COMPONENT(ChatThemeCoverIconAnimation, Component, _icon, _shade, _animationPosition)

public:
    void SetSprite(SpriteRef sprite) { _icon->SetSprite(std::move(sprite)); }
    void PlayAnimation();
    /// Plays the way back to rest, also from the middle of the animation.
    void ReverseAnimation();
    void ResetAllAnimations();

private:
    /// Stops the running animation and starts a new one.
    Sequence& BeginSequence();
    void Settle(Sequence& sequence, double at);

    Ref<Image> _icon;
    Ref<Graphic> _shade;  ///< darkens the cover during the animation
    Vec2 _animationPosition;

    SequenceRef _sequence;
};
