#pragma once

#include "engine/Scene/Object.h"

/// Fades everything below it, and can disable it. It has three switches:
/// `interactable`: off, controls show their disabled state and don't react, but still catch touches;
/// `catchesTouches`: off, touches fall through to what lies behind;
/// `ignoresParents`: the groups above have no effect here.
class CanvasGroup : public Component {
    COMPONENT(CanvasGroup, Component, _alpha, _interactable, _catchesTouches, _ignoresParents)

public:
    float GetAlpha() const { return _alpha; }
    void SetAlpha(float alpha) { _alpha = alpha; }
    bool IsInteractable() const { return _interactable; }
    void SetInteractable(bool interactable) { _interactable = interactable; }
    bool CatchesTouches() const { return _catchesTouches; }
    void SetCatchesTouches(bool catches) { _catchesTouches = catches; }
    bool IgnoresParents() const { return _ignoresParents; }

    /// The combined effect of all groups on and above an object.
    static float AlphaOf(const Object& object);
    static bool IsInteractable(const Object& object);
    static bool CatchesTouches(const Object& object);

private:
    float _alpha = 1;
    bool _interactable = true;
    bool _catchesTouches = true;
    bool _ignoresParents = false;
};
