#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"
#include "game/UIElements/CharacterIcons/LoadablePreview.h"

/// Asks before something is done about one person that can't be undone.
///
///     popup->Init(character);
///     popup->OnConfirm.Add(this, [](const std::string& id) { Game::ChatsManager()->Unmatch(id); });
class CharacterConfirmPopupBase : public PopupScreen {
    COMPONENT(CharacterConfirmPopupBase, PopupScreen, _titleField, _characterIcon, _sign, _confirmButton, _cancelButton)

public:
    /// With her id; once at the most.
    Event<const std::string&> OnConfirm;

    void Init(CharacterInfo& characterInfo);

protected:
    void OnCreate() override;
    void OnStart() override;
    /// Also when her texts come late, or in another language.
    virtual void UpdateInfo() {}

    Ref<Label> _titleField;
    Ref<CharacterInfo> _characterInfo;

private:
    void Confirm();

    Ref<LoadablePreview> _characterIcon;
    Ref<Object> _sign;  ///< on her picture, once that is there
    Ref<Button> _confirmButton;
    Ref<Button> _cancelButton;
};
