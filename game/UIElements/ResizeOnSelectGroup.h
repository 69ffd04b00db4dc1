#pragma once

#include "engine/Ui/ScrollView.h"
#include "game/UIElements/ResizeOnSelectBase.h"

/// A row of cards of which exactly one is chosen; at first the first one.
class ResizeOnSelectGroup : public Component {
    COMPONENT(ResizeOnSelectGroup, Component, _scrollRect)

public:
    Event<ResizeOnSelectBase&> OnItemSelected;

    /// Here the cards are created before they are added.
    Object& InstantiateRoot() const { return _scrollRect->Content(); }
    void Add(ResizeOnSelectBase& card);
    /// Without an animation. An index beyond the cards does nothing.
    void Select(int index, bool moveToSelection);

private:
    void OnItemClick(ResizeOnSelectBase& clicked, bool animate);

    Ref<ScrollView> _scrollRect;
    std::vector<Ref<ResizeOnSelectBase>> _items;
};
