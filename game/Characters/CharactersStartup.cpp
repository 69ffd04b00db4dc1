/*
 * Builds the managers of epic and premium characters and passes their status changes on to the
 * deck. The deck, the storage and the other managers passed in must exist before these steps run.
 * FollowSales uses the epic manager, so it has to come after BuildEpicCharacters.
 */
#include "game/Characters/CharactersStartup.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Storage/Storage.h"

// Sources other than DECK and STORE count as the chat screen.
static const char* MatchSourceOf(PremiumCharacterMatchSource source) {
    if (source == PremiumCharacterMatchSource::DECK) return "deck";
    return source == PremiumCharacterMatchSource::STORE ? "store" : "chat_screen";
}

Task<> CharactersStartup::BuildEpicCharacters(Game& game) {
    SwipesManager& deck = *Game::SwipesManager();
    auto& epic = game.Build<EpicCharactersManager>(*Game::Storage(), *Game::BankController(),
                                                   *Game::GameBalance()->EpicCharactersConfig(), deck);
    // Added before InitOnStart, so that a change raised there would reach the deck as well. Every
    // status that isn't pending is treated as a purchase.
    epic.OnEpicCharacterStatusChanged.Add(&deck, [&deck](const EpicCharacterStatusChangedData& data) {
        data.IsPending() ? deck.OnEpicCharacterPending(data.CharacterId)
                         : deck.OnEpicCharacterPurchased(data.CharacterId);
    });
    epic.InitOnStart();
    co_return;
}

Task<> CharactersStartup::FollowSales(Game&) {
    Game::EpicCharactersManager()->FollowSales(*Game::EventManager());
    // One function serves all characters. It looks up the event manager at each call instead of
    // keeping a pointer, and gives an empty name when there is no manager or no event for the
    // character.
    CharacterInfo::FindEventName = [](const std::string& characterId) {
        return Game::EventManager() ? Game::EventManager()->IsActualEventCharacter(characterId).value_or("") : "";
    };
    co_return;
}

Task<> CharactersStartup::BuildPremiumCharacters(Game& game) {
    SwipesManager& deck = *Game::SwipesManager();
    auto& premium = game.Build<PremiumCharactersManager>(*Game::Storage(), *Game::Player(), *Game::ChatsManager(), deck,
                                                         *Game::ScreenManager());
    // The lambda holds a reference to the deck, not a copy, and turns the source into text for it.
    premium.OnPremiumCharacterStatusChanged.Add(&deck,
                                                [&deck](const std::string& id, PremiumCharacterMatchSource from) {
                                                    deck.OnPremiumCharacterUnlocked(id, MatchSourceOf(from));
                                                });
    co_return;
}
