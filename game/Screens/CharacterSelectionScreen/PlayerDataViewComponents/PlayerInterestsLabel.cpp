/*
 * Builds one text of sprite tags from the player's interests at each enabling, and hides its
 * object if none has an emoji.
 */
#include "game/Screens/CharacterSelectionScreen/PlayerDataViewComponents/PlayerInterestsLabel.h"

#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"

#include <fmt/format.h>

REGISTER_COMPONENT(PlayerInterestsLabel)

void PlayerInterestsLabel::OnEnable() {
    std::string pictures;
    for (const std::string& interest : Game::Player()->Interests()) {
        const std::string& emoji = Game::GameBalance()->PlayerConfigReader()->GetEmojiByInterestID(interest);
        // An emoji named "cat" adds "<sprite name=cat> ". Interests without one are skipped, which
        // avoids a tag with no name.
        if (!emoji.empty()) pictures += fmt::format("<sprite name={}> ", emoji);
    }
    _targetLabel->SetText(pictures);
    // Without interests the chip would be empty.
    if (pictures.empty()) GetObject().SetActive(false);
}
