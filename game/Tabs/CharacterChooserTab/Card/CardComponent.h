#pragma once

#include "engine/Scene/Object.h"

class CardSwiper;
class CharacterInfo;
class ISwipeableObject;

/// A part of a card that shows something of the person on it. Deep in the stack it rests, and catches up when its card
/// comes near the top.
class CardComponent : public Component {
    COMPONENT(CardComponent, Component)

protected:
    void OnCreate() override;
    void OnEnable() override { Refresh(); }

    /// She is loaded, or has changed.
    virtual void OnInfoUpdated(CharacterInfo& /*info*/) {}
    void Refresh();

    Ref<CardSwiper> _cardSwiper;
    Ref<CharacterInfo> _info;

private:
    void Bind(ISwipeableObject& card);
};
