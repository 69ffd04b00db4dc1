#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/CharacterIcons/LoadablePreview.h"

/// The base of popups that ask before a final change to one character.
///
///     popup->Init(character);
///     popup->OnConfirm.Add(this, [](const std::string& id) { Game::ChatsManager()->Unmatch(id); });
class CharacterConfirmPopupBase : public PopupScreen {
    COMPONENT(CharacterConfirmPopupBase, PopupScreen, _titleField, _characterIcon, _sign, _confirmButton, _cancelButton)

public:
    /// Raised with the character's id, once at most.
    Event<const std::string&> OnConfirm;

    void Init(CharacterInfo& characterInfo);

protected:
    void OnCreate() override;
    void OnStart() override;
    /// Called when the character is set, and whenever the character's texts change.
    virtual void UpdateInfo() {}

    Ref<Label> _titleField;
    Ref<CharacterInfo> _characterInfo;

private:
    void Confirm();

    Ref<LoadablePreview> _characterIcon;
    Ref<Object> _sign;  ///< on the character's picture, once that is loaded
    Ref<Button> _confirmButton;
    Ref<Button> _cancelButton;
};
