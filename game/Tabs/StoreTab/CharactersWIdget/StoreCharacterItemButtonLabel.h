#pragma once

#include "engine/Ui/Caption.h"

class StoreCharacterItem;

/// What the button of a premium person's cell says: she can be met at once, or has to be unblocked first.
class StoreCharacterItemButtonLabel : public Component {
    COMPONENT(StoreCharacterItemButtonLabel, Component, _characterItem, _field, _unblockKey, _matchKey)

protected:
    void OnStart() override;

private:
    void Refresh();

    Ref<StoreCharacterItem> _characterItem;
    Ref<Caption> _field;
    std::string _unblockKey;
    std::string _matchKey;
};
