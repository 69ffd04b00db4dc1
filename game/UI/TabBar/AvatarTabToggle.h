#pragma once

#include "game/UI/TabBar/TabToggle.h"

/// The toggle of the player's profile. It shows the player's avatar.
class AvatarTabToggle : public TabToggle {
    COMPONENT(AvatarTabToggle, TabToggle, _avatarImage, _avatarBorderImage, _avatarColorSelected,
              _avatarColorDeselected)

protected:
    void OnEnable() override;
    void OnDisable() override;
    void SetActiveIcon(bool isActive) override;

private:
    void ShowAvatar();

    Ref<Image> _avatarImage;
    Ref<Graphic> _avatarBorderImage;  ///< the ring around the avatar while the tab is selected
    Color _avatarColorSelected = Color::White;
    Color _avatarColorDeselected = Color::White;
};
