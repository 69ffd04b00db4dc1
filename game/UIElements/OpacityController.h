/*
 * Turns pointer enter and exit into a reduced shade and back to white for a list of objects.
 */
#pragma once

#include "engine/Ui/Pointer.h"

/// Fades other objects while a finger is on this one.
class OpacityController : public Component, public HoverListener {
    COMPONENT(OpacityController, Component, uiItems, _reducedOpacityColor)

public:
    void ReduceOpacity() { Show(_reducedOpacityColor); }
    // Sets white at full alpha, not the shade that an item had before.
    void IncreaseOpacity() { Show(Color::White); }

    void OnPointerEnter(PointerEvent&) override { ReduceOpacity(); }
    void OnPointerExit(PointerEvent&) override { IncreaseOpacity(); }

private:
    void Show(Color shade);

    std::vector<Ref<Object>> uiItems;
    Color _reducedOpacityColor{1, 1, 1, 0.5f};
};
