#pragma once

#include "game/Tabs/StoreTab/CharactersWIdget/StoreCharacterWidget.h"

class LocalizedTimer;

/// Makes a strip of people lead to their offers. Who is bought leaves it, and it goes with the last one.
class StoreEpicCharacterWidget : public Component {
    COMPONENT(StoreEpicCharacterWidget, Component, _characterWidget, _saleBadge, _usualNote)

public:
    void Init(const std::vector<CharacterInfo*>& characters);

private:
    void ShowSale();

    Ref<StoreCharacterWidget> _characterWidget;
    Ref<LocalizedTimer> _saleBadge;  ///< while the kind of the chosen one is on sale
    Ref<Object> _usualNote;          ///< in its place
};
