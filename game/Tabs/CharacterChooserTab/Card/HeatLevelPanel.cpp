/*
 * Lights as many images as the character's heat level and dims the others.
 */
#include "game/Tabs/CharacterChooserTab/Card/HeatLevelPanel.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(HeatLevelPanel)

void HeatLevelPanel::OnInfoUpdated(CharacterInfo& info) {
    constexpr float UnreachedAlpha = 0.4f;
    // At level 3 the items 0 to 2 are opaque.
    for (int level = 0; const Ref<Image>& item : _items)
        item->SetAlpha(level++ < info.Heatlevel ? 1 : UnreachedAlpha);
}
