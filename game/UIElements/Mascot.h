#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Pointer.h"

/// Animates Vori: breathing, leaning towards a finger, and a happy jump when she is tapped or `Cheer` is called.
/// Without touches the breathing stops after a while, so that the frame loop can rest.
///
///     <Image sprite="Art/vori-calm" size="348" Mascot.joy="Art/vori-joy"/>
class Mascot : public Component, public ClickListener {
    COMPONENT(Mascot, Component, _joy)

public:
    void Cheer();
    void OnPointerClick(PointerEvent&) override { Cheer(); }

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnUpdate() override;
    void OnDisable() override;

private:
    void Stir();

    SpriteRef _joy;  ///< the picture during the happy jump

    Ref<Image> _image;
    SpriteRef _rest;
    Vec2 _home;
    double _breathesUntil = 0;
    TweenRef _hop;
    TweenRef _gladness;
};
