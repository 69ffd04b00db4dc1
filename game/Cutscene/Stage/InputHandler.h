#pragma once

#include "engine/Core/Event.h"
#include "engine/Scene/Object.h"
#include "engine/Ui/Pointer.h"

/// Raises an event for every tap on its object.
class InputHandler : public Component, public ClickListener {
    COMPONENT(InputHandler, Component)

public:
    Event<> OnPointerClickedEvent;

    void OnPointerClick(PointerEvent&) override { OnPointerClickedEvent(); }
};
