#pragma once

#include "engine/Assets/Sprites.h"
#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Assets/MiniGames/MiniGameSettings.h"
#include "game/MiniGames/GameTypeConfig.h"
#include "game/MiniGames/GeneralMiniGamesData.h"
#include "game/MiniGames/MiniGameImagesManager.h"
#include "game/Utils/GameMechanicsGroup/GameMechanicsGroupComponents.h"

#include <set>

class Game;
class MiniGameTutorialPopup;

struct MiniGamesIds {
    static constexpr const char* MatchingPairs = "matching_pairs";
    static constexpr const char* SlidePuzzle = "slide_puzzle";
};

/// The level games of the activities. Each has a few rounds a day, which are played in their order and pay when they
/// are won, and a prize for who wins them all. Days are by the player's clock.
///
/// A round goes: `LaunchMiniGame`; its screen says `NotifyMiniGameStarted` with the first touch, and once, at the end,
/// `NotifyMiniGameEnded`. What it pays was decided at the launch, even if VIP begins or ends meanwhile.
class MiniGamesManager : public GameMechanicsGroup {
public:
    static constexpr const char* LogChannel = "MiniGamesManager";
    static constexpr const char* MiniGamesSettingsPath = "MiniGamesSettings";
    using Rewards = std::vector<Reward>;

    MiniGamesManager(CharacterInfoDB& characterInfoDB, CancellationToken cancellationToken);
    /// The game's step that makes it.
    static Task<> Build(Game& game);

    /// A round was won.
    Event<> OnAnyMiniGameWon;
    /// With its id. What it brought is saved by then.
    Event<const std::string&, MiniGameState> OnMiniGameEnded;
    Event<const std::string&> OnMiniGameStreakClaimed;

    bool IsMiniGamesAvailable() const { return !_enabledMiniGames.empty(); }
    /// Those that can be played.
    const std::vector<std::string>& MiniGamesList() const { return _enabledMiniGames; }
    /// Changes are saved with the next save of any kind.
    MiniGameData& GetMiniGameData(const std::string& gameId);
    static bool HasVipSubscription();

    // The rounds of today, of as many as the player has now.
    int GetLevelsCount(std::string_view gameId) const;
    int GetPlayedLevelsCount(const std::string& gameId);
    bool CanRepeatLevel(const std::string& gameId, int levelIndex);
    std::optional<int> TryGetLevelIndexByState(const std::string& gameId, LevelState state);
    std::optional<int> TryGetFirstFailedLevelIndex(const std::string& gameId) {
        return TryGetLevelIndexByState(gameId, LevelState::Failed);
    }
    LevelState GetLevelState(const std::string& gameId, int levelIndex);
    /// A round that nobody has finished is lost.
    void ProcessMiniGameLevelsStates(const std::string& gameId);
    /// Begins a new day for the game, if there is one.
    void ResetIfNewDay(const std::string& gameId);
    void SetLastPlayedDate(const std::string& gameId);

    // Rewards, after swipes have become gems for who needs none.
    /// Of a round as it was launched.
    Rewards GetProcessedLevelReward(const std::string& gameId, int levelIndex) const;
    Rewards GetProcessedStreakReward(const std::string& gameId) const;
    /// Of all rounds of a day together.
    Rewards GetProcessedLevelsReward(const std::string& gameId) const;
    /// Lets what has been granted fly to its counters. False when there is nothing to fly: then nobody calls back.
    static bool AnimateReward(const Rewards& rewards, std::function<void()> onAnimationCompleted = {});

    /// Null while another screen keeps it back.
    static MiniGameTutorialPopup* ShowTutorial(const MiniGameSettings& settings);
    MiniGameTutorialPopup* ShowTutorial(std::string_view gameId) { return ShowTutorial(*Settings.Get(gameId)); }

    /// Loads the pictures and opens the board; before the very first round it explains the game.
    void LaunchMiniGame(const std::string& gameId, int levelIndex, bool updateLastPlayedDate);
    /// Whether the round that was launched last has the levels and prizes of VIPs.
    bool IsLaunchedForVip() const { return _isLaunchedForVip; }
    /// Games for which a film has been watched, and whose round has not begun yet: the next try needs none.
    std::set<std::string, std::less<>> WatchedFilms;
    void NotifyMiniGameStarted(const std::string& gameId, int levelIndex);
    void NotifyMiniGameEnded(const std::string& gameId, int levelIndex, MiniGameState gameState, bool showEndScreen,
                             bool unloadCharacters);
    void ShowEndGameScreen(const std::string& gameId, int levelIndex, MiniGameState gameState);
    /// Lets the pictures of the round go.
    void UnloadCharacters();

    StreakState GetMiniGameStreakState(const std::string& gameId);
    /// Once a day; false when there is nothing to claim. A prize of yesterday that is still on the screen is paid, too,
    /// and leaves the new day free.
    bool ClaimMiniGameStreak(const std::string& gameId);

    const GameMechanicsGroupResourcesConfigs<MiniGameSettings> Settings;
    const GameMechanicsGroupSimpleCollection<const GameTypeConfig*> Configs;

private:
    Task<> Launch(std::string gameId, int levelIndex);
    Task<bool> TryLaunch(const std::string& gameId, int levelIndex);
    Task<std::vector<SpriteRef>> LoadRequiredCharacters(const std::string& gameId, int levelIndex);
    std::vector<MiniGameLevelData>& GetLevels(const std::string& gameId) {
        return GetMiniGameData(gameId).levelsDataList;
    }
    MiniGameLevelData& GetOrAddLevel(const std::string& gameId, int levelIndex);
    bool& StreakFlag(const std::string& gameId);

    const GameMechanicsGroupScreens _screens;
    const CancellationToken _cancellationToken;
    MiniGameImagesManager _imagesManager;
    std::vector<std::string> _enabledMiniGames;
    const std::shared_ptr<GeneralMiniGamesData> _data;

    std::vector<Ref<CharacterInfo>> _charactersInfoList;    ///< whose pictures are in use
    std::set<std::string, std::less<>> _prizesOfYesterday;  ///< earned, and perhaps still on the screen at midnight
    bool _isMiniGameInProgress = false;
    bool _isLaunchedForVip = false;
};
