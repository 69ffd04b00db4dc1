/*
 * Puts tiles into rows: a tile placed by size goes into the last row or, when that has no room,
 * into a new one. Earlier rows aren't tried again, which keeps the tiles in the order of the
 * calls.
 */
#include "game/Tabs/StoreTab/IStoreItemsContainer.h"

#include "engine/Scene/Template.h"
#include "game/Tabs/StoreTab/StoreItem.h"

StoreRow& IStoreItemsContainer::TakeRow(StoreItemBackroundSize size) {
    if (!_lastRow || !_lastRow->CanInsert(size)) _lastRow = &Template::Create<StoreRow>(RowTemplate(), &Content());
    _lastRow->TakeCells(size);
    return *_lastRow;
}

Object& IStoreItemsContainer::PlaceItem(std::string_view itemTemplate, std::optional<StoreItemBackroundSize> size) {
    Object& item = Template::Create(itemTemplate, &Content());
    const StoreItem* view = item.Get<StoreItem>();
    // The tile is created before its row is chosen, because without a given size only its own
    // StoreItem knows how much room it needs.
    TakeRow(size.value_or(view ? view->Size() : StoreItemBackroundSize::Big)).Hold(item);
    return item;
}

Object& IStoreItemsContainer::InsertItem(std::string_view itemTemplate, std::optional<StoreItemBackroundSize> size) {
    Object& item = PlaceItem(itemTemplate, size);
    OnItemInserted(item);
    return item;
}

// The last row isn't consulted or changed here, so the caller answers for the room in the given
// one.
Object& IStoreItemsContainer::InsertItem(std::string_view itemTemplate, StoreRow& row) {
    Object& item = Template::Create(itemTemplate, &row.GetObject());
    row.Hold(item);
    OnItemInserted(item);
    return item;
}
