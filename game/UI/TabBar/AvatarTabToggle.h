#pragma once

#include "game/UI/TabBar/TabToggle.h"

/// The way to the player's profile: shows the picture that the player has chosen.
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
    Ref<Graphic> _avatarBorderImage;  ///< around the picture while the tab is chosen
    Color _avatarColorSelected = Color::White;
    Color _avatarColorDeselected = Color::White;
};
