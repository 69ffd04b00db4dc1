/*
 * Picks the row size from the current width and raises OnChange only when it differs from the last
 * one.
 */
#include "game/Tabs/WallTab/WallTabResizer.h"

REGISTER_COMPONENT(WallTabResizer)

void WallTabResizer::OnSizeChanged() {
    // With cards of 100 and a spacing of 10, three cards need more than 350.
    const std::size_t size = Place().Size().X > 5 * _spacing + 3 * _cardWidth ? 3 : 2;
    if (std::exchange(_characterRowSize, size) != size) OnChange();
}
