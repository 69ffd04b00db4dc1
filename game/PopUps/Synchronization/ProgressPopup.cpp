/*
 * Shows two sets of counts and passes the player's choice on to callbacks. The owner fills in both
 * sets and both callbacks after creation; a press closes the popup and then runs the matching
 * callback, so saving and loading themselves are left to the owner.
 */
#include "game/PopUps/Synchronization/ProgressPopup.h"

#include "game/Currencies/Amounts.h"

REGISTER_COMPONENT(ProgressPopup)

void ProgressPopup::OnCreate() {
    Super::OnCreate();
    _saveButton->OnClick.Add(this, &ProgressPopup::OnSaveProgress);
    _loadButton->OnClick.Add(this, &ProgressPopup::OnLoadProgress);
}

void ProgressPopup::SetSaveProperties(int gemsCount, int chatsCount, int photosCount) {
    _gemsToSaveCount->SetText(Amounts::Write(gemsCount));
    _chatsToSaveCount->SetText(Amounts::Write(chatsCount));
    _photosToSaveCount->SetText(Amounts::Write(photosCount));
}

void ProgressPopup::SetLoadProperties(int gemsCount, int chatsCount, int photosCount) {
    _gemsToLoadCount->SetText(Amounts::Write(gemsCount));
    _chatsToLoadCount->SetText(Amounts::Write(chatsCount));
    _photosToLoadCount->SetText(Amounts::Write(photosCount));
}

// Keeps one callback, so a later call replaces the earlier one. With an empty one, the button just
// closes the popup.
void ProgressPopup::SetSaveProgressButtonClickedCB(std::function<void()> callback) {
    _onSave = std::move(callback);
}

void ProgressPopup::SetLoadProgressButtonClickedCB(std::function<void()> callback) {
    _onLoad = std::move(callback);
}

void ProgressPopup::OnSaveProgress() {
    CloseScreen();
    if (_onSave) _onSave();
}

void ProgressPopup::OnLoadProgress() {
    CloseScreen();
    if (_onLoad) _onLoad();
}
