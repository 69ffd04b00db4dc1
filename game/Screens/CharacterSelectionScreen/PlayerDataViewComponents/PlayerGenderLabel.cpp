/*
 * Writes the localised gender at each enabling, so a change made while the object was inactive
 * shows up next time.
 */
#include "game/Screens/CharacterSelectionScreen/PlayerDataViewComponents/PlayerGenderLabel.h"

#include "game/Game.h"
#include "game/Player/GenderExtensions.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(PlayerGenderLabel)

void PlayerGenderLabel::OnEnable() {
    if (_genderLabel) _genderLabel->SetText(GenderExtensions::Localize(Game::Player()->PreferredGender()));
}
