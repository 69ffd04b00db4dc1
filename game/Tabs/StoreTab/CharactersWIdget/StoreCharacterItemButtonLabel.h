#pragma once

#include "engine/Ui/Caption.h"

class StoreCharacterItem;

/// The text on the button of a premium character's cell: "match" for an accessible character, else "unblock".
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
