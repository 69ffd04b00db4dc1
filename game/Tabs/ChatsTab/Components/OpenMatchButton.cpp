/*
 * Fills one match cell from a character and its pending match, and reports a tap together with the
 * character shown at that moment. Setup writes the on and off state of its optional parts, so
 * nothing stays visible from an earlier match.
 */
#include "game/Tabs/ChatsTab/Components/OpenMatchButton.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/TimeManager.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/People/CharacterNameField.h"

REGISTER_COMPONENT(OpenMatchButton)

void OpenMatchButton::OnCreate() {
    _button->OnClick.Add(this, [this] {
        if (_info) OnClick(*_info);
    });
}

void OpenMatchButton::OnDisable() {
    if (_nameField) _nameField->Release();
}

void OpenMatchButton::SetupMatchButton(CharacterInfo& character, const SwipesManager::PendingMatch& pendingMatch) {
    _info = &character;
    _icon->SetupIcon(character);
    _nameField->Init(character);
    _hotIndicator->SetActive(character.IsHot());
    _blindCover->SetActive(Game::SwipesManager()->IsBlindDateByCharId(character.Id));

    _timer->GetObject().SetActive(pendingMatch.isLimited);
    if (!pendingMatch.isLimited) return _timer->Stop();
    // The end date is copied into the lambda, so the countdown doesn't need pendingMatch after
    // this call.
    _timer->Launch([end = pendingMatch.endDate] { return end - Game::TimeManager()->Now(); });
}
