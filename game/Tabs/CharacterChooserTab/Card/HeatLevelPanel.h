#pragma once

#include "engine/Ui/Image.h"
#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// A row of flames that shows the character's heat level.
class HeatLevelPanel : public CardComponent {
    COMPONENT(HeatLevelPanel, CardComponent, _items)

protected:
    void OnInfoUpdated(CharacterInfo& info) override;

private:
    std::vector<Ref<Image>> _items;
};
