/*
 * Fills the page of one mini game and starts its levels. Init stores the game's id and sets the
 * fixed texts and picture; Refresh then reads the manager's state and updates the timer, the
 * streak panel, the buttons and the cells. Refresh runs again when the tab gains focus, when the
 * benefits change and when the reset timer ends. Playing goes through the manager, either at once
 * or, for a repeat with a film ready, after a rewarded video.
 */
#include "game/Tabs/MiniGamesTab/MiniGamesTabItem.h"

#include "engine/Scene/Template.h"
#include "game/Ads/AdManager.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/PopUps/Vip/VipPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(MiniGamesTabItem)

void MiniGamesTabItem::OnCreate() {
    _infoButton->OnClick.Add(this, &MiniGamesTabItem::OnInfoButtonClick);
    _tutorialButton->OnClick.Add(this, &MiniGamesTabItem::ShowTutorialAboutCurrentGame);
    _launchButton->OnClick.Add(this, &MiniGamesTabItem::LaunchGame);
    _repeatButton->OnClick.Add(this, &MiniGamesTabItem::RepeatGame);
}

void MiniGamesTabItem::OnEnable() {
    // Active VIP benefits change the number of levels and the info button, so the page has to
    // follow them. The listener is removed again in OnDisable, which keeps repeated enabling from
    // adding it twice.
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &MiniGamesTabItem::Refresh);
}

void MiniGamesTabItem::OnDisable() {
    Game::BenefitsManager()->OnBenefitsChanged.RemoveAllOf(this);
}

void MiniGamesTabItem::Init(const std::string& miniGameId) {
    _miniGameId = miniGameId;
    const MiniGameSettings& settings = *Game::MiniGamesManager()->Settings.Get(miniGameId);
    Template::Create(settings.tabPicture, _picture.Get());
    _miniGameNameTextLocalizer->Localize(settings.gameNameLocalizationKey);
    _descriptionTextLocalizer->Localize(settings.descriptionLocalizationKey);
    Refresh();
}

void MiniGamesTabItem::Refresh() {
    MiniGamesManager& games = *Game::MiniGamesManager();
    // The reset comes before everything else, because the level states, the counts and the reset
    // date read below must belong to the current day.
    games.ResetIfNewDay(_miniGameId);
    games.ProcessMiniGameLevelsStates(_miniGameId);
    // The next reset is the midnight after the last one: a reset on Monday at 14:30 gives Tuesday
    // 00:00, and at 20:00 on Monday the timer has four hours left.
    const Date nextDay = games.GetMiniGameData(_miniGameId).lastResetDate.Midnight() + TimeSpan::Days(1);
    // The end time is captured by value, as the local is gone when the timer asks again. At the
    // end Refresh resets the game and launches the timer anew for the following midnight.
    _localizedResetTimer->Launch([nextDay] { return nextDay - Game::TimeManager()->Now(); }, [this] { Refresh(); });
    _streakPanel->Setup(_miniGameId);
    RefreshButtons();
    RefreshAttemptCells();
}

void MiniGamesTabItem::RefreshButtons() {
    MiniGamesManager& games = *Game::MiniGamesManager();
    const int played = games.GetPlayedLevelsCount(_miniGameId);
    const bool isVip = Game::BenefitsManager()->IsAnyVip();
    // The difference between the config's count for the argument true and the count that applies
    // now: 8 against 5 shows "+3". With no difference the text stays empty.
    const int more = games.Configs.Get(_miniGameId)->GetLevelsCount(true) - games.GetLevelsCount(_miniGameId);
    _infoButton->SetInteractable(!isVip);
    _infoButton->SetIcon(isVip ? _vipInfoIcon : _nonVipInfoIcon);
    _infoButton->SetText(more > 0 ? fmt::format("+{}", more) : "");

    // Launching and repeating are independent. With 3 of 5 levels played and one of them failed,
    // both buttons show; with 5 of 5 played and one failed, only the repeat button does.
    const bool canLaunch = played < games.GetLevelsCount(_miniGameId);
    _launchButton->GetObject().SetActive(canLaunch);
    _launchButtonTextLocalizer->Localize(played == 0 ? LaunchButtonPlayLocalizationKey
                                                     : LaunchButtonContinueLocalizationKey);
    const std::optional<int> failed = games.TryGetFirstFailedLevelIndex(_miniGameId);
    _repeatButton->GetObject().SetActive(failed.has_value());
    if (failed) {
        // Level indexes start at 0 but rounds are shown from 1, so index 1 reads as round 2.
        _repeatButtonTextLocalizer->Localize("minigames_again", {{"round", *failed + 1}});
        _repeatButton->SetIcon(IsFilmReady() ? _repeatFilmIcon : _repeatIcon);
    }
    // Shown only when there is neither a level left to launch nor a failed one to repeat.
    _allLevelsCompleted->SetActive(!canLaunch && !failed);
}

void MiniGamesTabItem::RefreshAttemptCells() {
    constexpr float CellsWidth = 740;  // leaves room for the info button
    constexpr float WidestSpacing = 72;
    MiniGamesManager& games = *Game::MiniGamesManager();
    const int count = games.GetLevelsCount(_miniGameId);
    // Cells are added when missing but not destroyed when the count falls; the loop below hides
    // the surplus ones, so they can be used again.
    while (std::ssize(_miniGameAttemptCells) < count)
        _miniGameAttemptCells.emplace_back(&Template::Create<MiniGameAttemptCell>(_cellTemplate, &_cells->GetObject()));
    // Reduce the spacing when there are many cells.
    const float left = CellsWidth - _miniGameAttemptCells.front()->Place().Size().X * static_cast<float>(count);
    // The free width is shared by the gaps between the cells. With cells 100 wide, 5 of them leave
    // 240 for 4 gaps, so 60 each; 3 of them would give 220, which is cut to 72. The max avoids a
    // division by zero for a single cell.
    _cells->SetSpacing(std::min(WidestSpacing, left / static_cast<float>(std::max(count - 1, 1))));
    for (int i = 0; i < std::ssize(_miniGameAttemptCells); ++i) {
        MiniGameAttemptCell& cell = *_miniGameAttemptCells[static_cast<std::size_t>(i)];
        cell.GetObject().SetActive(i < count);
        // A level opens once the one before it has a result, won or lost; the first is open from
        // the start.
        const bool isAvailable = i == 0 || games.GetLevelState(_miniGameId, i - 1) != LevelState::None;
        cell.Setup(i + 1, games.GetLevelState(_miniGameId, i), isAvailable);
    }
}

void MiniGamesTabItem::LaunchGame() {
    MiniGamesManager& games = *Game::MiniGamesManager();
    // The level is looked up at the tap instead of being remembered from the last refresh, so a
    // result that came in between is respected.
    if (const auto level = games.TryGetLevelIndexByState(_miniGameId, LevelState::None)) {
        games.LaunchMiniGame(_miniGameId, *level, true);
    } else {
        Tirvo::LogError(
            fmt::format("Can't find any level with state <None> for mini game with id: <{}> !", _miniGameId),
            LogChannel);
    }
}

const std::string& MiniGamesTabItem::AdPlacementId() const {
    return Game::MiniGamesManager()->Settings.Get(_miniGameId)->adPlacementId;
}

bool MiniGamesTabItem::IsFilmReady() const {
    return Game::AdManager()->IsPlacementReadyAndAvailable(AdPlacementId());
}

void MiniGamesTabItem::RepeatGame() {
    MiniGamesManager& games = *Game::MiniGamesManager();
    const auto level = games.TryGetFirstFailedLevelIndex(_miniGameId);
    if (!level) {
        Tirvo::LogError("No any level is failed! Can't repeat game.", LogChannel);
        return;
    }
    // Without a film the repeat starts at once, so a missing advert doesn't block the player.
    if (!IsFilmReady()) return games.LaunchMiniGame(_miniGameId, *level, true);
    games.SetLastPlayedDate(_miniGameId);
    // Captures copies of the id and the index instead of this page, because the page may be gone
    // when the video ends.
    const auto launch = [id = _miniGameId, index = *level](AdvertisementResult result) {
        // The level also starts when the advert fails.
        const bool mayPlay = result == AdvertisementResult::Success || result == AdvertisementResult::Failure ||
                             result == AdvertisementResult::NotAvailable;
        // The manager is looked up and checked again, since this runs later than the tap. Results
        // other than the three above start no level.
        if (mayPlay && Game::MiniGamesManager()) Game::MiniGamesManager()->LaunchMiniGame(id, index, false);
    };
    Game::AdManager()->ShowRewardedVideo(AdPlacementId(), launch, false);
}

void MiniGamesTabItem::ShowTutorialAboutCurrentGame() {
    Game::MiniGamesManager()->ShowTutorial(_miniGameId);
}

void MiniGamesTabItem::OnInfoButtonClick() {
    if (auto* popup = Game::ScreenManager()->CreateScreen<VipPopup>())
        popup->Setup("minigames_more_rounds", "minigames_more_rounds_desc1");
}
