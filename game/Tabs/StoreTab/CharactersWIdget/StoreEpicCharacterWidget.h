#pragma once

#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterWidget.h"

/// Makes a strip of people lead to their offers. Who is bought leaves it, and it goes with the last one.
class StoreEpicCharacterWidget : public Component {
    COMPONENT(StoreEpicCharacterWidget, Component, _characterWidget)

public:
    void Init(const std::vector<CharacterInfo*>& characters);

private:
    void RefreshSaleBadges();

    Ref<StoreCharacterWidget> _characterWidget;
};
