/*
 * Switches the objects of components on or off; a null reference is logged and skipped, so a
 * missing part doesn't stop the rest of a list.
 */
#pragma once

#include "engine/Scene/Object.h"
#include "game/Utils/Tirvo.h"

/// For optional parts of a template.
template <class T>
void SetActive(const Ref<T>& component, bool isActive) {
    if (!component) return Tirvo::LogError("SetActive skipped, the component is null");
    component->GetObject().SetActive(isActive);
}

template <class T>
void SetActiveAll(const std::vector<Ref<T>>& components, bool isActive) {
    for (const auto& component : components)
        SetActive(component, isActive);
}
