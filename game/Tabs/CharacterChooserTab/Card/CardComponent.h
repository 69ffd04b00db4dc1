#pragma once

#include "engine/Scene/Object.h"

class CardSwiper;
class CharacterInfo;
class ISwipeableObject;

/// A part of a card that shows something of the card's character. While its card is inactive it doesn't follow changes;
/// it catches up when the card becomes active.
class CardComponent : public Component {
    COMPONENT(CardComponent, Component)

protected:
    void OnCreate() override;
    void OnEnable() override { Refresh(); }

    /// The character is loaded, or has changed.
    virtual void OnInfoUpdated(CharacterInfo& /*info*/) {}
    void Refresh();

    Ref<CardSwiper> _cardSwiper;
    Ref<CharacterInfo> _info;

private:
    void Bind(ISwipeableObject& card);
};
