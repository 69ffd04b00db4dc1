/*
 * Fills one row of the characters' list and tests it against the search text. Init copies the ids
 * and the gender, so later calls don't need the character again.
 */
#include "game/Cheats/CharacterDebugComponent.h"

#include "engine/Core/Ascii.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"

REGISTER_COMPONENT(CharacterDebugComponent)

void CharacterDebugComponent::Init(const CharacterInfo& character) {
    _characterId = character.Id;
    _sexTag = character.SexTag;
    _groupId = character.GroupId;
    const std::string kind = character.IsUltimate() ? "Ultimate" : NameOf(character.CharacterType);
    _label->SetText(fmt::format("{} \n ({} | {})", _characterId, _sexTag, kind));
    _storyPart->SetActive(!character.IsDummy());
    const StoryManifestVO* story = Game::GameBalance()->Characters()->GetStoryManifest(_groupId);
    _groupIdText->SetText(_groupId);
    _chaptersCountText->SetText(fmt::format("chapters: {}", story ? story->chaptersAmount : 0));
}

bool CharacterDebugComponent::Matches(const std::string& query) const {
    const std::string wanted = Ascii::ToLower(query);
    // The gender is compared as a whole, because "female" contains "male". An empty query is found
    // in every id and so matches every row.
    return _characterId.find(wanted) != std::string::npos || _groupId.find(wanted) != std::string::npos ||
           _sexTag == query;
}
