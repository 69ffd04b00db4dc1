/*
 * Runs the daily mini games: today's level states, the launch of a level, its reward and the prize
 * for the whole day. LaunchMiniGame sets the in-progress flag and starts a coroutine that shows
 * the tutorial, loads the characters and opens the screen. NotifyMiniGameStarted and
 * NotifyMiniGameEnded then report the play, and both need that flag. Ending a game or failing to
 * launch it clears the flag for the next one. Level states are saved under the game's id, while
 * level counts and rewards come from the configuration for the current VIP state.
 */
#include "game/MiniGames/MiniGamesManager.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Currencies/RewardExtensions.h"
#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/TimeManager.h"
#include "game/MiniGames/MatchingPairs/MatchingPairsConfig.h"
#include "game/MiniGames/SlidePuzzle/SlidePuzzleConfig.h"
#include "game/PopUps/MiniGames/MiniGameTutorialPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/MiniGamesScreens/MatchingPairsScreen.h"
#include "game/Screens/MiniGamesScreens/MiniGameEndScreen.h"
#include "game/Screens/MiniGamesScreens/SlidePuzzleScreen.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"

using Rewards = MiniGamesManager::Rewards;

Task<> MiniGamesManager::Build(Game& game) {
    game.Build<MiniGamesManager>(*Game::GameBalance()->Characters(), Game::GetCancellationToken());
    co_return;
}

/// The local time as it is saved.
static Date LocalNow() {
    return WithoutZone(Game::TimeManager()->Now());
}

static void SaveAndSynchronize(const std::function<void()>& change) {
    Game::Storage()->SaveTogether(change);
    Game::Synchronization()->RequireSynchronization(true, {});
}

static const char* UserType(bool isVip) {
    return isVip ? "vip" : "nonvip";
}

/// Keeps the first reward of each currency. A second one is a mistake of the configuration.
static Rewards WithoutRepetitions(const Rewards& rewards, std::string_view use) {
    Rewards unique;
    for (const Reward& reward : rewards) {
        // Amounts aren't added up: 50 and then 20 of one currency gives 50 and a log entry.
        if (std::ranges::find(unique, reward.currency, &Reward::currency) != unique.end()) {
            Tirvo::LogError(
                fmt::format("Same reward currencies: <{}> ! Can't {} reward.", NameOf(reward.currency), use),
                MiniGamesManager::LogChannel);
        } else {
            unique.push_back(reward);
        }
    }
    return unique;
}

static void GiveReward(const std::string& gameId, const Rewards& rewards) {
    Game::CurrenciesManager()->AddRewards(WithoutRepetitions(rewards, "give"), gameId);
}

MiniGamesManager::MiniGamesManager(CharacterInfoDB& characterInfoDB, CancellationToken cancellationToken)
    : Settings(MiniGamesSettingsPath, &MiniGameSettings::id),
      Configs("firebase configs", {{MiniGamesIds::MatchingPairs, Game::GameBalance()->MatchingPairsConfig()},
                                   {MiniGamesIds::SlidePuzzle, Game::GameBalance()->SlidePuzzleConfig()}}),
      _screens({{MiniGamesIds::MatchingPairs, &MatchingPairsScreen::Info()},
                {MiniGamesIds::SlidePuzzle, &SlidePuzzleScreen::Info()}}),
      _cancellationToken(std::move(cancellationToken)),
      _imagesManager(characterInfoDB),
      _data(Game::Storage()->GetOrNew<GeneralMiniGamesData>()) {
    Init({&Settings, &_screens, &Configs});
    for (const auto& [id, config] : Configs.GetDictionary()) {
        // A missing or disabled configuration is skipped without a log entry; only an enabled one
        // with a fault is reported.
        if (!config || !config->isEnabled) continue;
        std::string reason;
        if (config->IsValid(reason)) {
            _enabledMiniGames.push_back(id);
        } else {
            Tirvo::LogError(fmt::format("Mini game config with id <{}> is invalid! Reason: {}", id, reason),
                            LogChannel);
        }
    }
}

MiniGameData& MiniGamesManager::GetMiniGameData(const std::string& gameId) {
    const auto [entry, isNew] = _data->miniGamesData.try_emplace(gameId);
    // A new entry starts its day now, so that ResetIfNewDay doesn't compare against a date that
    // was never set.
    if (isNew) entry->second.lastResetDate = LocalNow();
    return entry->second;
}

bool MiniGamesManager::HasVipSubscription() {
    return Game::BenefitsManager()->IsAnyVip();
}

// Today's levels ------------------------------------------------------------------------------------------------------

int MiniGamesManager::GetLevelsCount(std::string_view gameId) const {
    return Configs.Get(gameId)->GetLevelsCount(HasVipSubscription());
}

// Gives the index of the first level without a state, or the size of the list if there is none:
// Completed, Failed, None gives 2. Failed and started levels count as played.
int MiniGamesManager::GetPlayedLevelsCount(const std::string& gameId) {
    const auto& levels = GetLevels(gameId);
    return static_cast<int>(std::ranges::find(levels, LevelState::None, &MiniGameLevelData::state) - levels.begin());
}

LevelState MiniGamesManager::GetLevelState(const std::string& gameId, int levelIndex) {
    // The saved list can be shorter than the configured one, as it grows only when a level is
    // reported; a level beyond its end counts as None.
    const auto* level = TryGetByIndex(GetLevels(gameId), levelIndex);
    return level ? level->state : LevelState::None;
}

bool MiniGamesManager::CanRepeatLevel(const std::string& gameId, int levelIndex) {
    return GetLevelState(gameId, levelIndex) == LevelState::Failed;
}

std::optional<int> MiniGamesManager::TryGetLevelIndexByState(const std::string& gameId, LevelState state) {
    // Goes by the configured count, so saved levels beyond it are ignored and configured ones not
    // yet saved are found as None.
    for (int i = 0; i < GetLevelsCount(gameId); ++i)
        if (GetLevelState(gameId, i) == state) return i;
    return {};
}

void MiniGamesManager::ProcessMiniGameLevelsStates(const std::string& gameId) {
    // During a game, Started belongs to the level being played and has to stay. Otherwise it is
    // left over from an interrupted level, which can be repeated once it is Failed.
    if (_isMiniGameInProgress) return;
    for (MiniGameLevelData& level : GetLevels(gameId))
        if (level.state == LevelState::Started) level.state = LevelState::Failed;
}

void MiniGamesManager::ResetIfNewDay(const std::string& gameId) {
    MiniGameData& data = GetMiniGameData(gameId);
    if (!IsDayOver(data.lastResetDate, LocalNow())) return;
    // Has to come before Reset, which clears the levels and flags that the streak state is worked
    // out from. ClaimMiniGameStreak looks for the prize kept here.
    if (GetMiniGameStreakState(gameId) == StreakState::Available) _prizesOfYesterday.insert(gameId);
    data.Reset(LocalNow());
}

void MiniGamesManager::SetLastPlayedDate(const std::string& gameId) {
    GetMiniGameData(gameId).lastPlayedDate = LocalNow();
}

// Rewards -------------------------------------------------------------------------------------------------------------

static Rewards Converted(Rewards rewards) {
    RewardExtensions::ProcessConversion(rewards);
    return rewards;
}

Rewards MiniGamesManager::GetProcessedLevelReward(const std::string& gameId, int levelIndex) const {
    return Converted(Configs.Get(gameId)->GetLevelReward(HasVipSubscription(), levelIndex));
}

Rewards MiniGamesManager::GetProcessedStreakReward(const std::string& gameId) const {
    return Converted(Configs.Get(gameId)->GetStreakReward(HasVipSubscription()));
}

// Merges the rewards of all levels into one entry per currency before converting: 50 in one level
// and 70 in another become 120. The sum is formed in 64 bits, so two large amounts can't overflow
// before they are clamped.
Rewards MiniGamesManager::GetProcessedLevelsReward(const std::string& gameId) const {
    Rewards sum;
    for (int i = 0; i < GetLevelsCount(gameId); ++i)
        for (const Reward& reward : Configs.Get(gameId)->GetLevelReward(HasVipSubscription(), i)) {
            const auto known = std::ranges::find(sum, reward.currency, &Reward::currency);
            if (known == sum.end()) {
                sum.push_back(reward);
            } else {
                known->amount = Amounts::Clamp(std::int64_t{known->amount} + reward.amount);
            }
        }
    return Converted(std::move(sum));
}

// Tells whether a trail has started. An empty list or one without positive amounts starts none and
// never uses the callback, so a caller that waits for it has to look at the result.
bool MiniGamesManager::AnimateReward(const Rewards& rewards, std::function<void()> onAnimationCompleted) {
    bool isFlying = false;
    for (const Reward& reward : WithoutRepetitions(rewards, "animate")) {
        if (reward.amount <= 0) continue;
        // Only the first reward that flies gets the callback.
        auto onComplete = isFlying ? std::function<void()>() : onAnimationCompleted;
        // Unlike ||, this still makes the call when isFlying is already true, so the later rewards
        // fly too.
        isFlying |= Game::CountersManager()->AnimateTrail(reward, std::move(onComplete));
    }
    return isFlying;
}

// Playing a level -----------------------------------------------------------------------------------------------------

MiniGameTutorialPopup* MiniGamesManager::ShowTutorial(const MiniGameSettings& settings) {
    // The cast gives null when the custom id belongs to another kind of screen, so callers have to
    // expect null.
    auto* popup = settings.useCustomTutorialPopup
                      ? dynamic_cast<MiniGameTutorialPopup*>(
                            &Game::ScreenManager()->CreateScreen(std::string_view(settings.customTutorialPopupId)))
                      : Game::ScreenManager()->CreateScreen<MiniGameTutorialPopup>();
    if (popup) popup->Setup(settings);
    return popup;
}

void MiniGamesManager::LaunchMiniGame(const std::string& gameId, int levelIndex, bool updateLastPlayedDate) {
    if (_isMiniGameInProgress) {
        Tirvo::LogError(fmt::format("You're trying to launch a minigame while another minigame is in progress. This is "
                                    "not allowed.\ngameId = {}, levelIndex = {}, updateLastPlayedDate = {}",
                                    gameId, levelIndex, updateLastPlayedDate ? "True" : "False"),
                        LogChannel);
        return;
    }
    // Set before the coroutine starts, so a second launch is refused even while the tutorial or
    // the loading is going on.
    _isMiniGameInProgress = true;
    // LoadRequiredCharacters uses this value, so a change of VIP while the tutorial is open
    // doesn't alter the number of pictures.
    _isLaunchedForVip = HasVipSubscription();
    if (updateLastPlayedDate) SetLastPlayedDate(gameId);
    Launch(gameId, levelIndex).Forget();
}

// Takes the id by value, because the caller doesn't wait and its string may be gone when the
// coroutine resumes. TryLaunch can take a reference, as this frame outlives it.
Task<> MiniGamesManager::Launch(std::string gameId, int levelIndex) {
    std::exception_ptr failure;
    try {
        if (co_await TryLaunch(gameId, levelIndex)) co_return;
    } catch (...) {
        // A catch block can't contain co_await, so the exception is kept for the popup below. It
        // stays null when TryLaunch only returned false.
        failure = std::current_exception();
    }
    // The flag and the characters are released even after a cancellation; only the log entry and
    // the popup are left out then.
    _isMiniGameInProgress = false;
    UnloadCharacters();
    if (_cancellationToken.IsCancelled()) co_return;
    Tirvo::LogError(fmt::format("Can't launch mini-game with id: <{}> ! See logs.", gameId), LogChannel);
    co_await ContentLoaderErrorHandler::HandleExceptionPopup(failure, false);
}

/// False when pictures are missing.
Task<bool> MiniGamesManager::TryLaunch(const std::string& gameId, int levelIndex) {
    if (!GetMiniGameData(gameId).isTutorialViewed)
        if (auto* tutorial = ShowTutorial(gameId)) co_await tutorial->ClosedAsync();
    std::vector<SpriteRef> pictures;
    try {
        pictures = co_await LoadRequiredCharacters(gameId, levelIndex);
    } catch (...) {
        if (!_cancellationToken.IsCancelled())
            Tirvo::LogError("Can't load characters info. Reason: " + Describe(std::current_exception()), LogChannel);
        throw;
    }
    // A cancellation can arrive during the waits above, so it is checked before a screen is
    // created.
    if (pictures.empty() || _cancellationToken.IsCancelled()) co_return false;
    BaseScreen& screen = _screens.CreateScreen(gameId);
    dynamic_cast<BaseMiniGameScreen&>(screen).Setup(*Settings.Get(gameId), levelIndex, pictures);
    co_return true;
}

/// Empty when a picture is missing, which is logged.
Task<std::vector<SpriteRef>> MiniGamesManager::LoadRequiredCharacters(const std::string& gameId, int levelIndex) {
    // Lives in the coroutine's frame, so the hold lasts across the waits and ends on every way
    // out.
    const auto hold = Game::UIBlocker()->Hold();
    const int count = Configs.Get(gameId)->GetCharactersCountToLoad(_isLaunchedForVip, levelIndex);
    const auto characters = _imagesManager.GetRandomUniqueCharacters(count);
    // Throwing hands Launch an exception for the popup, whereas a missing picture gives an empty
    // list and no exception.
    if (std::ssize(characters) < count) throw Error("There are too few characters for a mini game.");
    // Stored before the loading starts, so that UnloadCharacters also reaches the characters after
    // a failed load.
    _charactersInfoList.assign(characters.begin(), characters.end());

    std::vector<Task<bool>> loads;
    for (CharacterInfo* character : characters)
        loads.push_back(character->LoadIcons(*this, true));
    co_await Tasks::WhenAll(loads);
    if (!std::ranges::all_of(loads, &Task<bool>::Get)) {
        Tirvo::LogError("Some characters info isn't loaded.", LogChannel);
        co_return std::vector<SpriteRef>();
    }

    const bool usesIcons = Settings.Get(gameId)->usesIcons;
    std::vector<SpriteRef> pictures;
    for (CharacterInfo* character : characters) {
        if (!usesIcons) co_await character->PrepareAvatar();
        pictures.push_back(usesIcons ? character->TryGetIcon() : character->TryGetAvatar());
        if (pictures.back()) continue;
        Tirvo::LogError(fmt::format("Can't get avatar from character with id: <{}>.", character->Id), LogChannel);
        co_return std::vector<SpriteRef>();
    }
    co_return pictures;
}

void MiniGamesManager::UnloadCharacters() {
    // The list is emptied first, so a second call finds nothing to release.
    for (const Ref<CharacterInfo>& character : std::exchange(_charactersInfoList, {}))
        if (character) character->Unload(*this);
}

// Levels skipped on the way get the state None: index 2 in an empty list makes three entries. The
// index mustn't be negative, and later growth of the list can invalidate the reference.
MiniGameLevelData& MiniGamesManager::GetOrAddLevel(const std::string& gameId, int levelIndex) {
    auto& levels = GetLevels(gameId);
    const auto place = static_cast<std::size_t>(levelIndex);
    if (place >= levels.size()) levels.resize(place + 1);
    return levels[place];
}

void MiniGamesManager::NotifyMiniGameStarted(const std::string& gameId, int levelIndex) {
    if (!_isMiniGameInProgress) {
        Tirvo::LogError(
            fmt::format("You're trying to report that a minigame has started, but there's no information in "
                        "manager about a mini game in progress.\ngameId = {}, levelIndex = {}",
                        gameId, levelIndex),
            LogChannel);
        return;
    }
    // Saved at once, so that a level cut off by the end of the app is later found as Started and
    // turned into Failed by ProcessMiniGameLevelsStates.
    GetOrAddLevel(gameId, levelIndex).state = LevelState::Started;
    Game::Storage()->Save();
}

void MiniGamesManager::NotifyMiniGameEnded(const std::string& gameId, int levelIndex, MiniGameState gameState,
                                           bool showEndScreen, bool unloadCharacters) {
    // Clears the flag and ignores a second report, so one win can't be rewarded twice.
    if (!std::exchange(_isMiniGameInProgress, false)) return;
    if (unloadCharacters) UnloadCharacters();
    SaveAndSynchronize([&] {
        MiniGameLevelData& level = GetOrAddLevel(gameId, levelIndex);
        // With None the level keeps its saved state; every other result but Won makes it Failed.
        if (gameState != MiniGameState::None) {
            const bool isWon = gameState == MiniGameState::Won;
            level.state = isWon ? LevelState::Completed : LevelState::Failed;
            if (isWon) {
                OnAnyMiniGameWon();
                GiveReward(gameId, GetProcessedLevelReward(gameId, levelIndex));
            }
        }
        // If the launch set lastPlayedDate, a last level begun at 23:58 and won at 00:03 completes
        // the old day: its prize is claimed at once, and then the new day begins. The level's
        // state has to be set before this, as the streak depends on it.
        MiniGameData& data = GetMiniGameData(gameId);
        if (!IsDayOver(data.lastPlayedDate, LocalNow())) return;
        // After the reset the prize of the level's day can't be claimed any more.
        if (GetMiniGameStreakState(gameId) == StreakState::Available) ClaimMiniGameStreak(gameId);
        data.Reset(LocalNow());
    });
    if (showEndScreen) ShowEndGameScreen(gameId, levelIndex, gameState);
    OnMiniGameEnded(gameId, gameState);
}

void MiniGamesManager::ShowEndGameScreen(const std::string& gameId, int levelIndex, MiniGameState gameState) {
    // A game that ends before its first touch gets neither an end screen nor an analytics event.
    if (gameState == MiniGameState::None) return;
    Game::AnalyticsController()->SendEvent("minigame_session", {{"game_type", gameId},
                                                                {"level_number", levelIndex + 1},
                                                                {"game_result", gameState},
                                                                {"user_type", UserType(HasVipSubscription())}});
    if (auto* screen = Game::ScreenManager()->CreateScreen<MiniGameEndScreen>())
        screen->Show(gameId, levelIndex, gameState == MiniGameState::Won);
}

// The prize for all levels of a day -----------------------------------------------------------------------------------

bool& MiniGamesManager::StreakFlag(const std::string& gameId) {
    MiniGameData& data = GetMiniGameData(gameId);
    // A claim made without VIP doesn't set the flag that is read with VIP, and the other way
    // round.
    return HasVipSubscription() ? data.isVipStreakClaimed : data.isNonVipStreakClaimed;
}

StreakState MiniGamesManager::GetMiniGameStreakState(const std::string& gameId) {
    if (StreakFlag(gameId)) return StreakState::Claimed;
    // Goes by the levels of the current VIP state. Of 3 levels, Completed, Failed, Completed gives
    // Default, because the failed one can still be repeated.
    const bool isOpen =
        TryGetLevelIndexByState(gameId, LevelState::None) || TryGetLevelIndexByState(gameId, LevelState::Failed);
    return isOpen ? StreakState::Default : StreakState::Available;
}

bool MiniGamesManager::ClaimMiniGameStreak(const std::string& gameId) {
    const StreakState state = GetMiniGameStreakState(gameId);
    // The erase runs only in the state Default, so a kept prize isn't used up while today's can be
    // claimed. Its result lets each kept prize be paid just once.
    const bool isOfYesterday = state == StreakState::Default && _prizesOfYesterday.erase(gameId) > 0;
    if (state != StreakState::Available && !isOfYesterday) return false;

    const Rewards rewards = GetProcessedStreakReward(gameId);
    SaveAndSynchronize([&] {
        // For a kept prize the flag stays clear, so that today's own prize can still be claimed.
        if (!isOfYesterday) StreakFlag(gameId) = true;
        GiveReward(gameId, rewards);
    });
    Game::AnalyticsController()->SendEvent("minigame_streak",
                                           {{"game_type", gameId}, {"user_type", UserType(HasVipSubscription())}});
    AnimateReward(rewards);
    OnMiniGameStreakClaimed(gameId);
    return true;
}
