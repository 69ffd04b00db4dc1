/*
 * Shows the player's avatar in place of the tab's icon. It listens for a new avatar only while it
 * is enabled, so each enabling also reads the current one, to catch up with changes that were made
 * in between.
 */
#include "game/UI/TabBar/AvatarTabToggle.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"

REGISTER_COMPONENT(AvatarTabToggle)

void AvatarTabToggle::OnEnable() {
    Super::OnEnable();
    ShowAvatar();
    Game::Player()->OnAvatarChanged.Add(this, &AvatarTabToggle::ShowAvatar);
}

void AvatarTabToggle::OnDisable() {
    Game::Player()->OnAvatarChanged.Remove(this, &AvatarTabToggle::ShowAvatar);
    Super::OnDisable();
}

/// Shows the icon for a player without an avatar.
void AvatarTabToggle::ShowAvatar() {
    const auto* avatar =
        Game::GameBalance()->PlayerConfigReader()->GetAvatarDataByAvatarId(Game::Player()->CurrentAvatarId());
    if (avatar) _avatarImage->SetSprite(avatar->Sprite());
    SetActiveIcon(Toggle().IsOn());
}

void AvatarTabToggle::SetActiveIcon(bool isActive) {
    Super::SetActiveIcon(isActive);
    // The image's sprite decides which of the two is visible, so icon and avatar don't appear
    // together. The ring needs both an avatar and a selected tab.
    const bool hasAvatar = _avatarImage->GetSprite() != nullptr;
    if (IconImage()) IconImage()->GetObject().SetActive(!hasAvatar);
    _avatarImage->GetObject().SetActive(hasAvatar);
    _avatarBorderImage->GetObject().SetActive(hasAvatar && isActive);
    FadeTo(*_avatarImage, isActive ? _avatarColorSelected : _avatarColorDeselected);
}
