/*
 * Ties a screen to one character: `Setup` lets go of the previous one, subscribes to the new one
 * and loads it, and `OnDestroy` lets go again.
 */
#include "game/Screens/People/BaseCharacterScreen.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(BaseCharacterScreen)

CharacterInfo* BaseCharacterScreen::Character() const {
    return _info.Get();
}

void BaseCharacterScreen::Setup(CharacterInfo& info) {
    // Setting the same character again neither reloads nor subscribes twice; only `OnSetup` runs.
    if (!(_info == &info)) {
        LetGo();
        _info = &info;
        info.OnUpdated.Add(this, &BaseCharacterScreen::OnInfoUpdated);
        info.Load(*this).Forget();
        OnInfoUpdated();
        OnInfoChanged(info);
    }
    OnSetup();
}

void BaseCharacterScreen::LoadMissing() {
    if (_info && !_info->IsLoaded()) _info->Load(*this).Forget();
}

void BaseCharacterScreen::OnStart() {
    _info ? Super::OnStart() : CloseScreen();
}

void BaseCharacterScreen::OnDestroy() {
    LetGo();
    Super::OnDestroy();
}

void BaseCharacterScreen::LetGo() {
    if (!_info) return;
    _info->OnUpdated.RemoveAllOf(this);
    _info->Unload(*this);
}
