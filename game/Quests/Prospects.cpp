/*
 * Answers whether something is left for the player to do, by searching the current chats or
 * characters for one that fits. Nothing is cached, so the answer can change after any unlock or
 * match. The photo and voice checks go through AnyChat, the match checks through CanMatch.
 */
#include "game/Quests/Prospects.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"

#include <algorithm>

// Takes the ChatsManager check as a member pointer and stops at the first chat that passes.
// Without chats the answer is false.
static bool AnyChat(bool (ChatsManager::*has)(CharacterKey) const) {
    const ChatsManager& chats = *Game::ChatsManager();
    return std::ranges::any_of(chats.GetAllChats(), [&](const CharacterInfo* who) { return (chats.*has)(*who); });
}

// The filter runs first, so SwipesManager is asked only about characters that fit it.
static bool CanMatch(const std::function<bool(const CharacterInfo&)>& isMeant) {
    return std::ranges::any_of(Game::GameBalance()->Characters()->AllCharInfos(), [&](const CharacterInfo* who) {
        return isMeant(*who) && Game::SwipesManager()->IsCharCanBeMatched(*who);
    });
}

static bool IsWanted(const CharacterInfo& who) {
    const Player& player = *Game::Player();
    return who.MatchesPlayerPreference(player.PreferredGender(), player.IsLgbtPreferred());
}

bool Prospects::HasBlurredPhoto() {
    return AnyChat(&ChatsManager::HasBlurredPictures);
}

bool Prospects::HasUnboughtVoiceMessage() {
    return AnyChat(&ChatsManager::HasNotBoughtAudioMessages);
}

// Any preference other than Female or Male becomes "any", which lets every character through
// without comparing SexTag.
bool Prospects::CanMatchSomebody() {
    const Gender wanted = Game::Player()->PreferredGender();
    const std::string_view sexTag = wanted == Gender::Female ? "female" : wanted == Gender::Male ? "male" : "any";
    return CanMatch([&](const CharacterInfo& who) { return sexTag == "any" || who.SexTag == sexTag; });
}

bool Prospects::CanMatchWanted() {
    return CanMatch(IsWanted);
}

bool Prospects::CanMatchWantedPremium() {
    return CanMatch([](const CharacterInfo& who) { return who.IsPremium() && IsWanted(who); });
}

bool Prospects::CanMatchPremium() {
    return CanMatch(&CharacterInfo::IsPremium);
}

bool Prospects::CanMatchEpic() {
    return CanMatch(&CharacterInfo::IsEpic);
}

bool Prospects::CanMatchUltimate() {
    return CanMatch(&CharacterInfo::IsUltimate);
}
