/*
 * Destroys a tile's row along with the tile if no child is left in it.
 */
#include "game/Tabs/StoreTab/StoreItemRowLink.h"

REGISTER_COMPONENT(StoreItemRowLink)

void StoreItemRowLink::OnDestroy() {
    if (_row && _row->GetObject().ChildCount() == 0) _row->GetObject().Destroy();
}
