#pragma once

#include "engine/Scene/Template.h"

#include <algorithm>

/// By their own switches, whatever is above.
inline bool HasAnyActiveChild(const Object& container) {
    return std::ranges::any_of(container.Children(), [](const auto& child) { return child->IsActive(); });
}

/// So many items of a class, of which only the missing ones are made. All children of the container are switched off;
/// the caller fills the items and switches them on.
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
