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

/// Runs the mini games of the activities page. Each has a few levels a day, which are played in order and pay when they
/// are won, and a prize for winning all of them. A day begins at local midnight.
///
/// `LaunchMiniGame` starts a level. Its screen calls `NotifyMiniGameStarted` at the first touch and
/// `NotifyMiniGameEnded` once at the end. The reward follows the VIP status at that moment; the board follows that of
/// the launch.
class MiniGamesManager : public GameMechanicsGroup {
public:
    static constexpr const char* LogChannel = "MiniGamesManager";
    static constexpr const char* MiniGamesSettingsPath = "MiniGamesSettings";
    using Rewards = std::vector<Reward>;

    MiniGamesManager(CharacterInfoDB& characterInfoDB, CancellationToken cancellationToken);
    /// A step of the start.
    static Task<> Build(Game& game);

    /// A level was won.
    Event<> OnAnyMiniGameWon;
    /// With the game's id, after the result and the reward were saved.
    Event<const std::string&, MiniGameState> OnMiniGameEnded;
    Event<const std::string&> OnMiniGameStreakClaimed;

    bool IsMiniGamesAvailable() const { return !_enabledMiniGames.empty(); }
    /// The ids of the games that can be played.
    const std::vector<std::string>& MiniGamesList() const { return _enabledMiniGames; }
    /// Changes are saved with the next save of any kind.
    MiniGameData& GetMiniGameData(const std::string& gameId);
    static bool HasVipSubscription();

    // Today's levels; how many there are depends on VIP.
    int GetLevelsCount(std::string_view gameId) const;
    int GetPlayedLevelsCount(const std::string& gameId);
    bool CanRepeatLevel(const std::string& gameId, int levelIndex);
    std::optional<int> TryGetLevelIndexByState(const std::string& gameId, LevelState state);
    std::optional<int> TryGetFirstFailedLevelIndex(const std::string& gameId) {
        return TryGetLevelIndexByState(gameId, LevelState::Failed);
    }
    LevelState GetLevelState(const std::string& gameId, int levelIndex);
    /// Marks a level that was started but not finished as lost.
    void ProcessMiniGameLevelsStates(const std::string& gameId);
    /// Clears the game's progress when a new day has begun.
    void ResetIfNewDay(const std::string& gameId);
    void SetLastPlayedDate(const std::string& gameId);

    // Rewards. Swipes are converted to gems once unlimited swipes were bought.
    Rewards GetProcessedLevelReward(const std::string& gameId, int levelIndex) const;
    Rewards GetProcessedStreakReward(const std::string& gameId) const;
    /// The sum of all levels of the day.
    Rewards GetProcessedLevelsReward(const std::string& gameId) const;
    /// Plays the animation of rewards that were granted before. False when nothing flies: then there is no callback.
    static bool AnimateReward(const Rewards& rewards, std::function<void()> onAnimationCompleted = {});

    /// Null when the screen manager queues the popup.
    static MiniGameTutorialPopup* ShowTutorial(const MiniGameSettings& settings);
    MiniGameTutorialPopup* ShowTutorial(std::string_view gameId) { return ShowTutorial(*Settings.Get(gameId)); }

    /// Loads the pictures and opens the board. Before a game's very first level its tutorial is shown.
    void LaunchMiniGame(const std::string& gameId, int levelIndex, bool updateLastPlayedDate);
    /// Whether the board of the latest launch is one for VIPs.
    bool IsLaunchedForVip() const { return _isLaunchedForVip; }
    void NotifyMiniGameStarted(const std::string& gameId, int levelIndex);
    void NotifyMiniGameEnded(const std::string& gameId, int levelIndex, MiniGameState gameState, bool showEndScreen,
                             bool unloadCharacters);
    void ShowEndGameScreen(const std::string& gameId, int levelIndex, MiniGameState gameState);
    /// Releases the pictures of the level.
    void UnloadCharacters();

    StreakState GetMiniGameStreakState(const std::string& gameId);
    /// Once a day; false when there is nothing to claim. Yesterday's prize is paid, too, if it is still shown after
    /// midnight, and doesn't count as today's.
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

    std::vector<Ref<CharacterInfo>> _charactersInfoList;    ///< their pictures are in use
    std::set<std::string, std::less<>> _prizesOfYesterday;  ///< games whose prize was not claimed before midnight
    bool _isMiniGameInProgress = false;
    bool _isLaunchedForVip = false;
};
