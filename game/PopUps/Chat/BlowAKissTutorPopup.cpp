/*
 * Creates the popup, fills it from the arguments and records the tutorial as completed when it
 * closes, not when it opens.
 */
#include "game/PopUps/Chat/BlowAKissTutorPopup.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(BlowAKissTutorPopup)

static void CompleteTutorial() {
    Game::AnalyticsController()->SendEvent("Blow_kiss_tutorial_end");
    Game::Player()->SetBlowAKissTutorCompleted(true);
}

// Both icons get the same avatar. If the screen can't be created, nothing is recorded, so the
// tutorial remains uncompleted.
void BlowAKissTutorPopup::Show(SpriteRef avatar, const CharacterInfo& characterInfo) {
    auto* popup = Game::ScreenManager()->CreateScreen<BlowAKissTutorPopup>();
    if (!popup) return;
    popup->_inactiveIcon->SetSprite(avatar);
    popup->_onlineIcon->SetSprite(avatar);
    popup->_headerText->SetText(Localize("popup_went_offline_header", {{"name", characterInfo.CharNameShort}}));
    popup->OnPopupClose.Add(popup, CompleteTutorial);
}
