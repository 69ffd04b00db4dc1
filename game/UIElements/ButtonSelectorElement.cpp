#include "game/UIElements/ButtonSelectorElement.h"

void ButtonSelectorElement::Init(std::shared_ptr<const PlayerAvatarData> avatarData) {
    _avatarData = std::move(avatarData);
}
