/*
 * Hands the character to the discount view on each update; that view must exist below this object.
 */
#include "game/Tabs/CharacterChooserTab/Card/EpicCardDiscountController.h"

#include "game/Screens/EpicCharacter/EpicCharacterDiscountView.h"

REGISTER_COMPONENT(EpicCardDiscountController)

void EpicCardDiscountController::OnInfoUpdated(CharacterInfo& info) {
    FindBelow<EpicCharacterDiscountView>()->Init(info);
}
