#pragma once

#include "engine/Scene/Object.h"
#include "game/Tabs/StoreTab/StoreData.h"

/// A row of the store with two small tiles or a big one. Its template sets its width.
class StoreRow : public Component {
    COMPONENT(StoreRow, Component, _cells)

public:
    static int NeedCells(StoreItemBackroundSize size);

    int Cells() const { return _cells; }
    bool CanInsert(StoreItemBackroundSize size) const { return _takenCells + NeedCells(size) <= _cells; }
    /// Cells can't be given back. Raises an error when there is no room.
    void TakeCells(StoreItemBackroundSize size);
    /// Makes a tile as wide as the cells that were taken last. The row is destroyed with its last tile.
    void Hold(Object& item);

private:
    int _cells = 2;
    int _takenCells = 0;
    int _lastTaken = 0;
};
