/*
 * Looks up the player's sign at each enabling and fills whichever of the label and the image is
 * set.
 */
#include "game/Screens/CharacterSelectionScreen/PlayerDataViewComponents/PlayerZodiacView.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/Zodiacs/ZodiacsSettings.h"

REGISTER_COMPONENT(PlayerZodiacView)

void PlayerZodiacView::OnEnable() {
    const ZodiacConfig* sign = ZodiacsSettings::Instance().GetConfig(Game::Player()->Zodiacs());
    // Without a config the label and the image keep their previous content.
    if (!sign) return;
    if (_targetLabel) _targetLabel->SetText(Localize(sign->LocalizationKey));
    if (_targetImage) _targetImage->SetSprite(sign->Icon());
}
