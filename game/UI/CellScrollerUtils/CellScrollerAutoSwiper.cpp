/*
 * Moves the provider's selection on by one, and lets drags of the list begin and end a drag in the
 * base class.
 */
#include "game/UI/CellScrollerUtils/CellScrollerAutoSwiper.h"

REGISTER_COMPONENT(CellScrollerAutoSwiper)

void CellScrollerAutoSwiper::ShowNext() {
    ISelectableItemsProvider& items = *_selectableItemsProvider;
    // After the last item the first one follows.
    if (items.Count() > 0) items.SelectItem((items.SelectedIndex() + 1) % items.Count());
}

void CellScrollerAutoSwiper::ListenToDrags(bool isListening) {
    if (!_scroller) return;
    // Removed first, so that repeated calls don't add the listeners twice.
    _scroller->OnDragBegan.RemoveAllOf(this);
    _scroller->OnDragEnded.RemoveAllOf(this);
    if (!isListening) return;
    _scroller->OnDragBegan.Add(this, [this](PointerEvent&) { BeginDrag(); });
    _scroller->OnDragEnded.Add(this, [this](PointerEvent&) { EndDrag(); });
}
