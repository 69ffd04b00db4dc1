/*
 * Switches each background by its own test of the character's kind. A null character, as passed at
 * creation, hides every background that the template has.
 */
#include "game/UIElements/People/CharacterTypeBackground.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(CharacterTypeBackground)

void CharacterTypeBackground::Show(const CharacterInfo* info) {
    if (_commonBackground) _commonBackground->SetActive(info && info->CharacterType == CharacterType::Common);
    if (_premiumBackground) _premiumBackground->SetActive(info && info->CharacterType == CharacterType::Premium);
    if (_epicBackground) _epicBackground->SetActive(info && info->IsEpic());
    if (_ultimateBackground) _ultimateBackground->SetActive(info && info->IsUltimate());
}
