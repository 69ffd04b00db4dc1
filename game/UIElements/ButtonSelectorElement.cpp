/*
 * Stores the shared avatar data that one choice stands for.
 */
#include "game/UIElements/ButtonSelectorElement.h"

REGISTER_COMPONENT(ButtonSelectorElement)

void ButtonSelectorElement::Init(std::shared_ptr<const PlayerAvatarData> avatarData) {
    _avatarData = std::move(avatarData);
}
