#pragma once

#include "engine/Ui/ScrollView.h"
#include "game/UIElements/ResizeOnSelectBase.h"

/// A row of cards, exactly one of which is selected; at first the first one.
class ResizeOnSelectGroup : public Component {
    COMPONENT(ResizeOnSelectGroup, Component, _scrollRect)

public:
    Event<ResizeOnSelectBase&> OnItemSelected;

    /// New cards are created under this object and then added.
    Object& InstantiateRoot() const { return _scrollRect->Content(); }
    void Add(ResizeOnSelectBase& card);
    /// Selects at once, without an animation. An index out of range does nothing.
    void Select(int index, bool moveToSelection);

private:
    void OnItemClick(ResizeOnSelectBase& clicked, bool animate);

    Ref<ScrollView> _scrollRect;
    std::vector<Ref<ResizeOnSelectBase>> _items;
};
