#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Protocol/PlayerState.h"

/// Shows one of two saves: the player's name and portrait, and the progress.
class ConflictStateView : public Component {
    COMPONENT(ConflictStateView, Component, _selectButton, _avatar, _stateName, _characterName, _lastSaveDate, _gems,
              _chats, _pictures, _defaultAvatarRootSprite, _premiumAvatarRootSprite, _avatarRootImage, _zodiacIcon,
              _crown)

public:
    static constexpr const char* LogChannel = "Conflict state view";

    Event<>& OnSelect() const { return _selectButton->OnClick; }
    /// A value that can't be read keeps the text of the template.
    void SetPlayerState(const SsaRestLongUserState& state, const std::string& stateName);
    /// False when the player's own record can't be read: the game wouldn't start with this save.
    bool IsReadable() const { return _isReadable; }
    void ForbidChoice() { _selectButton->SetInteractable(false); }

private:
    void Show(const SsaPublicPlayerState& state, const std::string& stateName);
    void ShowAvatar(const std::string& id, bool isSubscribed);

    Ref<Button> _selectButton;
    Ref<Image> _avatar;
    Ref<Label> _stateName;
    Ref<Label> _characterName;
    Ref<Label> _lastSaveDate;
    Ref<Label> _gems;
    Ref<Label> _chats;
    Ref<Label> _pictures;
    SpriteRef _defaultAvatarRootSprite;
    SpriteRef _premiumAvatarRootSprite;
    Ref<Image> _avatarRootImage;
    Ref<Image> _zodiacIcon;
    Ref<Object> _crown;
    bool _isReadable = false;
};
