#pragma once

#include "engine/Ui/Image.h"
#include "game/Tabs/CharacterChooserTab/Card/CardComponent.h"

/// A row of flames, of which as many burn as she is hot.
class HeatLevelPanel : public CardComponent {
    COMPONENT(HeatLevelPanel, CardComponent, _items, _disabledAlpha)

protected:
    void OnInfoUpdated(CharacterInfo& info) override;

private:
    std::vector<Ref<Image>> _items;
    float _disabledAlpha = 0.4f;
};
