/*
 * Lists the levels of each mini game, read anew at every refresh of LiveText, and lets a button
 * open the lucky chance.
 */
#include "game/Cheats/MiniGamesCheats.h"

#include "game/Game.h"
#include "game/Managers/MiniGames/LuckyChanceManager.h"
#include "game/MiniGames/MiniGamesManager.h"

REGISTER_COMPONENT(MiniGamesCheats)

void MiniGamesCheats::OnCreate() {
    _luckyChance->OnClick.Add(this, [] { Game::LuckyChanceManager()->TryShowLuckyChance(true); });
}

std::string MiniGamesCheats::Describe() const {
    std::string text = MiniGamesManager::HasVipSubscription() ? "With the rounds of VIPs" : "Without VIP";
    MiniGamesManager& games = *Game::MiniGamesManager();
    // A game "cards" with 2 of its 5 levels played adds "cards: 2 of 5".
    for (const std::string& id : games.MiniGamesList())
        text += fmt::format("\n{}: {} of {}", id, games.GetPlayedLevelsCount(id), games.GetLevelsCount(id));
    return text;
}
