/*
 * Counts the cells taken in a row and sizes the tiles that are put into it. For each tile
 * TakeCells has to come before Hold, which derives the width from the last cells taken.
 */
#include "game/Tabs/StoreTab/StoreRow.h"

#include "engine/Ui/Line.h"
#include "game/Tabs/StoreTab/StoreItemRowLink.h"

REGISTER_COMPONENT(StoreRow)

int StoreRow::NeedCells(StoreItemBackroundSize size) {
    if (size == StoreItemBackroundSize::Small) return 1;
    // A value without a name in the enum needs no cells.
    return *NameOf(size) ? 2 : 0;
}

void StoreRow::TakeCells(StoreItemBackroundSize size) {
    if (!CanInsert(size)) throw Error("Can't insert to row");
    _lastTaken = NeedCells(size);
    _takenCells += _lastTaken;
}

void StoreRow::Hold(Object& item) {
    if (item.Parent() != &GetObject()) item.SetParent(&GetObject());
    const float gap = Get<Row>()->Spacing();
    const float cell = (Place().SizeDelta().X + gap) / static_cast<float>(_cells);
    // With a width of 300, a gap of 20 and two cells, `cell` is 160: a small tile gets 140 and a
    // big one 320 - 20 = 300.
    item.Place().SetWidth(cell * static_cast<float>(std::max(_lastTaken, 1)) - gap);
    item.GetOrAdd<StoreItemRowLink>().SetRow(*this);
}
