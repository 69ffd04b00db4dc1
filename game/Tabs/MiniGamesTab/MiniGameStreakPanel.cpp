/*
 * Shows the streak of one mini game and lets the player claim its reward or open a popup about it.
 * Setup stores the id and Show draws the state, which a table turns into texts and an icon. Setup
 * has to come first, because the other methods look up everything by the stored id.
 */
#include "game/Tabs/MiniGamesTab/MiniGameStreakPanel.h"

#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/PopUps/MiniGames/MiniGameGiftStreakPopup.h"

REGISTER_COMPONENT(MiniGameStreakPanel)

void MiniGameStreakPanel::OnCreate() {
    _button->OnClick.Add(this, &MiniGameStreakPanel::OpenPopup);
    _claimButton->OnClick.Add(this, &MiniGameStreakPanel::Claim);
}

void MiniGameStreakPanel::Setup(const std::string& miniGameId) {
    _miniGameId = miniGameId;
    Show(Game::MiniGamesManager()->GetMiniGameStreakState(miniGameId));
}

void MiniGameStreakPanel::Show(StreakState state) {
    struct StateLook {
        const char* TextKey;  ///< null to hide the text
        const char* LineKey;
        // Names a field of the settings, not a value, so one constant table serves all mini games.
        std::string MiniGameSettings::* Icon;
    };
    // The state's number is the index, so the rows must keep the order of StreakState, and a new
    // state needs its own row.
    static constexpr StateLook looks[] = {
        {"minigames_streak", "minigames_streak_line", &MiniGameSettings::defaultStreakPanelIcon},
        {nullptr, "minigames_ready_line", &MiniGameSettings::availableStreakPanelIcon},
        {"minigames_blocked", "minigames_blocked_line", &MiniGameSettings::blockedStreakPanelIcon},
        {"minigames_claimed", "minigames_claimed_line", &MiniGameSettings::availableStreakPanelIcon},
    };
    // Kept for the popup, which then opens with the same state as the panel shows.
    _streakState = state;
    const StateLook& look = looks[static_cast<std::size_t>(state)];
    const MiniGamesManager& games = *Game::MiniGamesManager();
    const LocPair count{"count", games.GetLevelsCount(_miniGameId)};
    const bool isAvailable = state == StreakState::Available;
    // The unary * binds tighter than .*, so the settings are dereferenced first and the icon field
    // is then read from them. The id must have settings.
    _iconImage->SetSprite(Sprites::Find(*games.Settings.Get(_miniGameId).*look.Icon));
    // The pointer converts to bool, so a null key hides the text, and the next line leaves it
    // alone.
    _streakTextLocalizer->GetObject().SetActive(look.TextKey);
    if (look.TextKey) _streakTextLocalizer->Localize(look.TextKey, {count});
    _lineTextLocalizer->Localize(look.LineKey);
    _canvasGroup->SetAlpha(state == StreakState::Blocked || state == StreakState::Claimed ? 0.5f : 1);
    _claimButton->GetObject().SetActive(isAvailable);
    _availableVfx->SetActive(isAvailable);
    _lockImage->SetActive(state == StreakState::Blocked);
    _claimedImage->SetActive(state == StreakState::Claimed);
}

void MiniGameStreakPanel::OpenPopup() {
    const MiniGamesManager& games = *Game::MiniGamesManager();
    // Nothing is set up if no popup could be created.
    if (auto* popup = Game::ScreenManager()->CreateScreen<MiniGameGiftStreakPopup>())
        popup->Setup(*games.Settings.Get(_miniGameId), _streakState, games.GetProcessedStreakReward(_miniGameId),
                     games.GetProcessedLevelsReward(_miniGameId));
}

void MiniGameStreakPanel::Claim() {
    const bool isClaimed = Game::MiniGamesManager()->ClaimMiniGameStreak(_miniGameId);
    // After a failed claim the state is read again, so the panel shows what the manager holds and
    // not a claimed streak.
    Show(isClaimed ? StreakState::Claimed : Game::MiniGamesManager()->GetMiniGameStreakState(_miniGameId));
}
