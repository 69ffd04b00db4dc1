/*
 * Draws the streak prize in one of four states and handles its claim. Setup stores the data and
 * calls Show, which sets every element that depends on the state, so it can be called again on the
 * same popup. Claim relies on this to redraw the popup in place instead of opening another.
 */
#include "game/PopUps/MiniGames/MiniGameGiftStreakPopup.h"

#include "engine/Scene/Style.h"
#include "game/Game.h"
#include "game/MiniGames/MiniGamesManager.h"

REGISTER_COMPONENT(MiniGameGiftStreakPopup)

void MiniGameGiftStreakPopup::OnCreate() {
    Super::OnCreate();
    _okButton->OnClick.Add(this, &MiniGameGiftStreakPopup::CloseScreen);
    _claimButton->OnClick.Add(this, &MiniGameGiftStreakPopup::Claim);
}

void MiniGameGiftStreakPopup::Setup(const MiniGameSettings& settings, StreakState state,
                                    const std::vector<Reward>& streakRewards,
                                    const std::vector<Reward>& levelsRewards) {
    // Just the address is kept, so the settings must outlive the popup; the rewards are copied.
    _settings = &settings;
    _streakRewards = streakRewards;
    _levelsRewards = levelsRewards;
    Show(state);
}

void MiniGameGiftStreakPopup::Show(StreakState state) {
    struct StateLook {
        const char* HeaderKey;
        StreakSettings MiniGameSettings::* Pictures;
    };
    // The rows are picked by the numeric value of StreakState, so a change to the order or number
    // of its values must be matched here.
    static constexpr StateLook looks[] = {
        {"minigames_push_title1", &MiniGameSettings::defaultStreakSettings},
        {"minigames_push_title2", &MiniGameSettings::availableStreakSettings},
        {"minigames_push_title3", &MiniGameSettings::blockedStreakSettings},
        {"minigames_push_title4", &MiniGameSettings::availableStreakSettings},
    };
    const StateLook& look = looks[static_cast<std::size_t>(state)];
    const bool isBlocked = state == StreakState::Blocked, isClaimed = state == StreakState::Claimed;
    // Pictures is a pointer to member, so each row names a field and the settings of the current
    // game supply its value.
    const StreakSettings& pictures = _settings->*look.Pictures;
    _streakImage->SetSprite(Sprites::Find(pictures.streakSprite));
    _glowImage->SetColor(Style::FindColor(pictures.glowColor));
    _headerTextLocalizer->Localize(look.HeaderKey);
    _streakTextLocalizer->Localize(isBlocked ? "minigames_push_no_rampup" : "minigames_push_rampup");
    _levelsReward->SetReward(_levelsRewards, !isBlocked && !isClaimed);
    _streakReward->SetReward(_streakRewards, !isBlocked && !isClaimed);
    // Default and Blocked offer the OK button, Available offers the claim button, and Claimed has
    // neither, just the text.
    _okButton->GetObject().SetActive(state == StreakState::Default || isBlocked);
    _claimButton->GetObject().SetActive(state == StreakState::Available);
    _claimedText->SetActive(isClaimed);
}

void MiniGameGiftStreakPopup::Claim() {
    MiniGamesManager& games = *Game::MiniGamesManager();
    const bool isClaimed = games.ClaimMiniGameStreak(_settings->id);
    // If the claim is refused, the state is read again from the manager, as it may have changed
    // since Setup.
    Show(isClaimed ? StreakState::Claimed : games.GetMiniGameStreakState(_settings->id));
}
