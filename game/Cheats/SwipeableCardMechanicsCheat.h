#pragma once

#include "engine/Scene/Component.h"

/// Puts the card of a feature on top of the deck.
class SwipeableCardMechanicsCheat : public Component {
    COMPONENT(SwipeableCardMechanicsCheat, Component, _buttonsRoot)

protected:
    void OnEnable() override;

private:
    Ref<Object> _buttonsRoot;
};
