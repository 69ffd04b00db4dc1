/*
 * Fills a small character card and makes it clickable only when a handler is given. The frame
 * depends on whether the character is ultimate.
 */
#include "game/Tabs/WallTab/CharacterCards/WallMiniCard.h"

#include "engine/Ui/Button.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Screens/MatchScreens/CharacterText.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"

REGISTER_COMPONENT(WallMiniCard)

void WallMiniCard::Init(CharacterInfo& character, bool isNameShown, std::function<void()> onClick) {
    _loadableIcon->SetupIcon(character);
    _namePlate->SetActive(isNameShown);
    _characterNameText->Show(character);
    Get<Plate>()->SetGradient(character.IsUltimate() ? _ultimateFrame : _epicFrame);

    Button& button = *Get<Button>();
    button.SetEnabled(onClick != nullptr);
    // The card may be filled again; an old handler left here would run on a click together with
    // the new one.
    button.OnClick.RemoveAllOf(this);
    if (onClick) button.OnClick.Add(this, std::move(onClick));
}
