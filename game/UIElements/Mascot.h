#pragma once

#include "engine/Motion/Tween.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Pointer.h"

/// Vori, alive: breathes, leans towards a finger, and hops for joy when somebody taps it or does something nice.
/// Left alone, it falls still after a few breaths, so that the phone may rest.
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

    SpriteRef _joy;  ///< the face while it is glad

    Ref<Image> _image;
    SpriteRef _rest;
    Vec2 _home;
    double _breathesUntil = 0;
    TweenRef _hop;
    TweenRef _gladness;
};
