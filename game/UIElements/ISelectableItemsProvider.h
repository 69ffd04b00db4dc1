#pragma once

#include "engine/Core/Event.h"

/// A group of items, one of which is selected.
struct ISelectableItemsProvider {
    virtual ~ISelectableItemsProvider() = default;
    Event<> OnItemsChanged;
    Event<> OnSelectedIndexChanged;

    virtual int SelectedIndex() const = 0;
    virtual int Count() const = 0;
    virtual void SelectItem(int index) = 0;
};
