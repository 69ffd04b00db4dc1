/*
 * Asks the player to confirm a character and passes its id to `OnConfirm`. `Init` must come before
 * the start, because `OnStart` closes a popup that has no character. It also subscribes to changes
 * of the localized info, so that the popup is updated while open.
 */
#include "game/PopUps/CharacterConfirm/CharacterConfirmPopupBase.h"

#include "engine/Ui/Arrival.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(CharacterConfirmPopupBase)

void CharacterConfirmPopupBase::OnCreate() {
    Super::OnCreate();
    _confirmButton->OnClick.Add(this, &CharacterConfirmPopupBase::Confirm);
    _cancelButton->OnClick.Add(this, &CharacterConfirmPopupBase::CloseScreen);
    // The sign stays hidden while the picture is loading.
    _characterIcon->OnLoadStart.Add(this, [this] { _sign->SetActive(false); });
    _characterIcon->OnLoadFinish.Add(this, [this] { _sign->SetActive(true); });
}

void CharacterConfirmPopupBase::Init(CharacterInfo& characterInfo) {
    _characterInfo = &characterInfo;
    characterInfo.OnLocalizedInfoUpdated.Add(this, &CharacterConfirmPopupBase::UpdateInfo);
    _characterIcon->SetupIcon(characterInfo);
    UpdateInfo();
    // It can lie where the button was that has opened this popup.
    Arrival::Begin(_confirmButton->GetObject(), Arrival::SecondsToRead);
}

void CharacterConfirmPopupBase::OnStart() {
    _characterInfo ? Super::OnStart() : CloseImmediately();
}

void CharacterConfirmPopupBase::Confirm() {
    // Removed before closing, so that a second click can't confirm twice.
    _confirmButton->OnClick.RemoveAllOf(this);
    CloseScreen();
    OnConfirm(_characterInfo->Id);
}
