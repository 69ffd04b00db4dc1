#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"

/// The sign on a theme's cover, which hops up and wobbles when the theme is tried on.
class ChatThemeCoverIconAnimation : public Component {
    COMPONENT(ChatThemeCoverIconAnimation, Component, _icon, _shade, _animationPosition)

public:
    void SetSprite(SpriteRef sprite) { _icon->SetSprite(std::move(sprite)); }
    void PlayAnimation();
    /// Back to rest from wherever it is.
    void ReverseAnimation();
    void ResetAllAnimations();

private:
    /// In place of the one that is running.
    Sequence& BeginSequence();
    void Settle(Sequence& sequence, double at);

    Ref<Image> _icon;
    Ref<Graphic> _shade;  ///< dims the cover meanwhile
    Vec2 _animationPosition;

    SequenceRef _sequence;
};
