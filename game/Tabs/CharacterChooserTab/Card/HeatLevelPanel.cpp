#include "game/Tabs/CharacterChooserTab/Card/HeatLevelPanel.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(HeatLevelPanel)

void HeatLevelPanel::OnInfoUpdated(CharacterInfo& info) {
    for (int level = 0; const Ref<Image>& item : _items)
        item->SetAlpha(level++ < info.Heatlevel ? 1 : _disabledAlpha);
}
