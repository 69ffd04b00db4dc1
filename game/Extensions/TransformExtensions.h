#pragma once

#include "engine/Scene/Template.h"

#include <algorithm>

/// Checks only the children's own switches, not those of the parents.
inline bool HasAnyActiveChild(const Object& container) {
    return std::ranges::any_of(container.Children(), [](const auto& child) { return child->IsActive(); });
}

/// Returns `count` items of a class, and creates the missing ones. All children of the container are switched off; the
/// caller must fill the items and switch them on.
template <class T>
std::vector<T*> EnsureEnoughItems(Object& container, int count, std::string_view templatePath,
                                  const std::function<void(T&)>& onItemCreated = nullptr) {
    std::vector<T*> items;
    for (const auto& child : container.Children()) {
        child->SetActive(false);
        T* item = child->template Get<T>();
        if (item && static_cast<int>(items.size()) < count) items.push_back(item);
    }
    while (static_cast<int>(items.size()) < count) {
        T& item = Template::Create<T>(templatePath, &container);
        item.GetObject().SetActive(false);
        if (onItemCreated) onItemCreated(item);
        items.push_back(&item);
    }
    return items;
}
