/*
 * Ties a view to the progress controller of one character. `Init` moves the subscription to the
 * new character, and the getters ask the controller at each call, or give 0 while no character is
 * set.
 */
#include "game/UIElements/CharacterProgress/CharacterProgressViewBase.h"

#include "game/Characters/CharacterProgressController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(CharacterProgressViewBase)

void CharacterProgressViewBase::Init(CharacterInfo& characterInfo) {
    // Has to come before the assignment, because it removes the listener from the character that
    // is still stored.
    Unsubscribe();
    _characterInfo = &characterInfo;
    characterInfo.CharacterProgressController().OnProgressChanged.Add(this,
                                                                      &CharacterProgressViewBase::OnProgressChanged);
}

void CharacterProgressViewBase::Unsubscribe() {
    // The character itself stays set, so the getters go on working afterwards.
    if (_characterInfo) _characterInfo->CharacterProgressController().OnProgressChanged.RemoveAllOf(this);
}

float CharacterProgressViewBase::ProgressValue() const {
    return _characterInfo ? _characterInfo->CharacterProgressController().ProgressValue() : 0;
}

int CharacterProgressViewBase::Level() const {
    return _characterInfo ? _characterInfo->CharacterProgressController().Level() : 0;
}

float CharacterProgressViewBase::NextLevelProgress() const {
    return _characterInfo ? _characterInfo->CharacterProgressController().NextLevelProgress() : 0;
}
