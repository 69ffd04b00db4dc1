/*
 * Keeps one card of a row selected. Clicks and `Select` both go through `OnItemClick`, which
 * updates all cards before it raises `OnItemSelected`.
 */
#include "game/UIElements/ResizeOnSelectGroup.h"

#include "game/Extensions/CollectionExtensions.h"

REGISTER_COMPONENT(ResizeOnSelectGroup)

void ResizeOnSelectGroup::Add(ResizeOnSelectBase& card) {
    card.OnClick.Add(this, [this](ResizeOnSelectBase& clicked) { OnItemClick(clicked, true); });
    std::erase_if(_items, [](const auto& item) { return !item; });
    _items.emplace_back(&card);
    // Dead cards were removed above, so a size of 1 means the only living card. It is selected
    // within `Add`, and only listeners added before that hear of it.
    if (_items.size() == 1) OnItemClick(card, false);
}

void ResizeOnSelectGroup::OnItemClick(ResizeOnSelectBase& clicked, bool animate) {
    // Read before the loop, which selects the card. The loop runs over a copy, because handlers
    // may change `_items`.
    const bool wasSelected = clicked.IsSelected();
    for (const auto& item : std::vector(_items))
        if (item) item->SetSelected(item == &clicked, animate);
    if (!wasSelected) OnItemSelected(clicked);
}

void ResizeOnSelectGroup::Select(int index, bool moveToSelection) {
    const auto* card = TryGetByIndex(_items, index);
    if (!card || !*card) return;
    // A copy, since `card` points into `_items`, which handlers of the selection may change.
    const Ref<ResizeOnSelectBase> selected = *card;
    if (!selected->IsSelected()) OnItemClick(*selected, false);
    if (!moveToSelection || !selected) return;
    // Selection has changed the card sizes, so the layout must be current before the scroll
    // position is computed.
    Layout::RebuildNow(_scrollRect->Content());
    _scrollRect->SetNormalizedPosition(_scrollRect->PositionOf(selected->GetObject()));
}
