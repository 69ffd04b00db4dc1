#pragma once

#include "engine/Scene/Object.h"
#include "game/Tabs/StoreTab/StoreData.h"

/// Two small tiles side by side, or a big one. Its template says how wide it is.
class StoreRow : public Component {
    COMPONENT(StoreRow, Component, _cells)

public:
    static int NeedCells(StoreItemBackroundSize size);

    int Cells() const { return _cells; }
    bool CanInsert(StoreItemBackroundSize size) const { return _takenCells + NeedCells(size) <= _cells; }
    /// For good. Raises an error when there is no room.
    void TakeCells(StoreItemBackroundSize size);
    /// Makes a tile as wide as the cells that were taken last. The row goes with its last tile.
    void Hold(Object& item);

private:
    int _cells = 2;
    int _takenCells = 0;
    int _lastTaken = 0;
};
