#pragma once

#include "game/Tabs/StoreTab/StoreRow.h"

/// Removes the row when its last tile is removed.
class StoreItemRowLink : public Component {
    COMPONENT(StoreItemRowLink, Component)

public:
    void SetRow(StoreRow& row) { _row = &row; }

protected:
    void OnDestroy() override;

private:
    Ref<StoreRow> _row;
};
