#include "game/Quests/Prospects.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Cutscene/CutsceneManager.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/FeaturesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"

#include <algorithm>

static bool AnyChat(bool (ChatsManager::*has)(CharacterKey) const) {
    const ChatsManager& chats = *Game::ChatsManager();
    return std::ranges::any_of(chats.GetAllChats(), [&](const CharacterInfo* who) { return (chats.*has)(*who); });
}

static bool CanMatch(const std::function<bool(const CharacterInfo&)>& isMeant) {
    return std::ranges::any_of(Game::GameBalance()->Characters()->AllCharInfos(), [&](const CharacterInfo* who) {
        return isMeant(*who) && Game::SwipesManager()->IsCharCanBeMatched(*who);
    });
}

bool Prospects::HasBlurredPhoto() {
    return AnyChat(&ChatsManager::HasBlurredPictures);
}

bool Prospects::HasUnboughtVoiceMessage() {
    return AnyChat(&ChatsManager::HasNotBoughtAudioMessages);
}

bool Prospects::HasWaitingDate() {
    return std::ranges::any_of(Game::ChatsManager()->GetAllChats(), [](const CharacterInfo* who) {
        return Game::CutsceneManager()->IsOnVergeOfCutscene(who->Id).value_or(true);
    });
}

/// The rare ones are for sale, and a day's gift must not hang on that.
static bool IsWantedForFree(const CharacterInfo& who) {
    const Gender wanted = Game::Player()->PreferredGender();
    const std::string_view sexTag = wanted == Gender::Female ? "female" : wanted == Gender::Male ? "male" : "any";
    return who.IsCommon() && (sexTag == "any" || who.SexTag == sexTag);
}

bool Prospects::HasMatchInDeck() {
    // The first deck is dealt later, and holds nobody else.
    if (Game::Player()->IsFirstSession()) return CanMatchSomebody();
    return CanMatch([](const CharacterInfo& who) {
        return IsWantedForFree(who) && Game::SwipesManager()->IsCharacterInQueue(who);
    });
}

bool Prospects::CanMatchSomebody() {
    return CanMatch(IsWantedForFree);
}

bool Prospects::CanMatchWantedPremium() {
    const Player& player = *Game::Player();
    return CanMatch([&](const CharacterInfo& who) {
        return who.IsPremium() && who.MatchesPlayerPreference(player.PreferredGender(), player.IsLgbtPreferred());
    });
}

bool Prospects::CanGoOnBlindDate() {
    return Game::GameBalance()->Features()->IsEnabled(Feature::BlindDate) && CanMatchSomebody();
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
