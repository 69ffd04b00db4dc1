/*
 * Whenever its object changes size, writes the master's height plus padding into the slave's
 * preferred height and keeps the width.
 */
#include "game/UIElements/LayoutElementHeightUpdater.h"

REGISTER_COMPONENT(LayoutElementHeightUpdater)

void LayoutElementHeightUpdater::OnSizeChanged() {
    const float width = _slaveRectLayoutElement->Preferred().X;
    _slaveRectLayoutElement->SetPreferred({width, _masterRect->Place().Size().Y + _verticalPadding});
}
