#pragma once

#include "game/Tabs/StoreTab/StoreRow.h"

/// Takes the row along when the last tile in it goes.
class StoreItemRowLink : public Component {
    COMPONENT(StoreItemRowLink, Component)

public:
    void SetRow(StoreRow& row) { _row = &row; }

protected:
    void OnDestroy() override;

private:
    Ref<StoreRow> _row;
};
