#pragma once

#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterWidget.h"

/// A strip of epic and ultimate characters that opens their offers. A bought character is removed from it, and the
/// strip with the last one.
class StoreEpicCharacterWidget : public Component {
    COMPONENT(StoreEpicCharacterWidget, Component, _characterWidget)

public:
    void Init(const std::vector<CharacterInfo*>& characters);

private:
    void RefreshSaleBadges();

    Ref<StoreCharacterWidget> _characterWidget;
};
