/*
 * Holds the story at a locked character until one of two global events ends the wait: a changed
 * status of this character, or changed benefits when the player has VIP. `Show` arms `_isWaiting`
 * and puts the access widget into the bottom menu, whose callback opens the purchase screen. Both
 * events lead to `ContinueChatAfterPremiumAccess`, which tells the owner through
 * `OnPremiumAccessPurchased`.
 */
#include "game/Chat/ChatSessionTransition/PremiumAccessController.h"

#include "game/Chat/ChatBottomControls/ChatBottomMenu.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/People/PremiumCharacterAccessScreen.h"

PremiumAccessController::PremiumAccessController(CharacterInfo& character, ChatBottomMenu& bottomMenu)
    : _characterInfo(character), _chatBottomMenu(bottomMenu) {
    Game::PremiumCharactersManager()->OnPremiumCharacterStatusChanged.Add(
        this, [this](const std::string& characterId, PremiumCharacterMatchSource) {
            // The event is shared by the premium characters, so the id has to be compared.
            if (characterId == _characterInfo.Id) ContinueChatAfterPremiumAccess();
        });
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, [this] {
        if (Game::BenefitsManager()->IsAnyVip()) ContinueChatAfterPremiumAccess();
    });
}

void PremiumAccessController::Show() {
    _isWaiting = true;
    _chatBottomMenu.ShowPremiumCharactersAccessWidget([this] { ShowPremiumCharacterAccessScreen(); });
}

void PremiumAccessController::ShowPremiumCharacterAccessScreen() {
    if (auto* screen = Game::ScreenManager()->CreateScreen<PremiumCharacterAccessScreen>())
        screen->Init(_characterInfo, PremiumCharacterMatchSource::CHAT_SCREEN);
}

void PremiumAccessController::ContinueChatAfterPremiumAccess() {
    // The flag is cleared before the event is raised. If one purchase triggers both events, the
    // story goes on once, and a listener may call `Show` again.
    if (std::exchange(_isWaiting, false)) OnPremiumAccessPurchased();
}
