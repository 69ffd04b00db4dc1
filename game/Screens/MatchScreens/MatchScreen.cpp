/*
 * Adds the player's portrait to the match screen, using the current avatar's entry in the player
 * config.
 */
#include "game/Screens/MatchScreens/MatchScreen.h"

#include "engine/Ui/Image.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"

REGISTER_COMPONENT(MatchScreen)
REGISTER_COMPONENT(BlindMatchScreen)

void MatchScreen::OnStart() {
    Super::OnStart();
    const PlayerConfigReader* config = Game::GameBalance()->PlayerConfigReader();
    // Without a config or a matching entry, the portrait keeps the sprite it has.
    if (const auto* avatar = config ? config->GetAvatarDataByAvatarId(Game::Player()->CurrentAvatarId()) : nullptr)
        _playerPortrait->SetSprite(avatar->Sprite());
}
