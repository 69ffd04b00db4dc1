/*
 * Joins the items of all parts into one list and keeps it until a part reports a change. The
 * change only marks the list as stale; the next call of Items rebuilds it, however many changes
 * came before.
 */
#include "game/Tabs/WallTab/Model/Providers/WallItemModelProvider.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(WallItemModelProvider)

void WallItemModelProvider::Init() {
    _parts = GetObject().FindAllBelow<IWallItemModelProviderPart>();
    for (IWallItemModelProviderPart* part : _parts) {
        part->Init();
        part->OnChange.Add(this, [this] {
            // Set before OnChange, so that a handler which calls Items at once gets the new list.
            _dirty = true;
            OnChange();
        });
    }
}

const std::vector<WallItemModel>& WallItemModelProvider::Items() {
    if (!std::exchange(_dirty, false)) return _items;
    _items.clear();
    for (IWallItemModelProviderPart* part : _parts)
        part->Fill(_items);
    return _items;
}
