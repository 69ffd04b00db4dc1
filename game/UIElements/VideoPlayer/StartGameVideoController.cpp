/*
 * Waits for the game to reach a late enough state, checks the configuration and the count of
 * finished plays, and then creates the video from its template. The end of the video, a failure
 * and the skip button all lead to the same fade-out, after which the object is destroyed. Only the
 * end of the video raises the stored count.
 */
#include "game/UIElements/VideoPlayer/StartGameVideoController.h"

#include "engine/Assets/Resources.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Button.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Player/Player.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/UIElements/VideoPlayer/VideoRunner.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(StartGameVideoController)

struct StartGameVideoConfig : ConfigBase {
    bool isNeedPlayWhenOnboardingCompleted = false;
    // Negative means without limit, and 0 means not at all. With 2, the video starts while the
    // count is 0 or 1.
    int targetPlayCount = 0;
    RECORD_OF(StartGameVideoConfig, ConfigBase, isNeedPlayWhenOnboardingCompleted, targetPlayCount)

    bool IsInfinite() const { return targetPlayCount < 0; }
};

static const ConfigRecord<StartGameVideoConfig> record("start_game_video_config", "Settings/BalanceConfig",
                                                       "StartGameVideoConfig");

static int PlayedCount() {
    return AppPlayerPrefs::GetInt(StartGameVideoController::StartGameVideoPlayedCountKey);
}

void StartGameVideoController::OnEnable() {
    Game::Instance()->HandOut(*this);
    Game::GameStateHandler()->OnCurrentStateChanged.Add(this, &StartGameVideoController::PlayVideoIfNeeded);
}

bool StartGameVideoController::IsNeedPlayVideo() {
    if (!Game::GameBalance() || !Game::Player()) {
        const std::string missing = Game::GameBalance() ? "Game.Player" : "Game.GameBalance";
        Tirvo::LogError(missing + " is null! Can't get video availability.", LogChannel);
        return false;
    }
    const StartGameVideoConfig* config = Game::GameBalance()->StartGameVideoConfig();
    if (!config || (!config->IsInfinite() && PlayedCount() >= config->targetPlayCount)) return false;
    // Without the flag, only players who are still in the onboarding see the video.
    return config->isNeedPlayWhenOnboardingCompleted || !Game::Player()->OnboardingCompleted();
}

void StartGameVideoController::PlayVideoIfNeeded(GameState state) {
    // Runs at each change of state. Later states pass too, and an existing runner keeps the video
    // from being created twice.
    if (state < GameState::OnFirebaseLoaded || _videoRunner || !IsNeedPlayVideo()) return;
    if (!Resources::Has(_videoRunnerResourcesPath))
        return Tirvo::LogError("Can't load video from resources at path: " + _videoRunnerResourcesPath);
    _videoRunner = &Template::Create<VideoRunner>(_videoRunnerResourcesPath, &GetObject());
    _videoRunner->OnVideoLoopPointAchieved.Add(this, &StartGameVideoController::OnVideoFinished);
    _videoRunner->OnVideoFailed.Add(this, &StartGameVideoController::StopVideoImmediate);
    // The skip button is optional in the template.
    if (auto* skip = _videoRunner->FindBelow<Button>())
        skip->OnClick.Add(this, &StartGameVideoController::StopVideoImmediate);
    _videoRunner->Play();
    Game::AnalyticsController()->SendEvent("start_game_video_play_started", {{"video_played_count", PlayedCount()}});
}

void StartGameVideoController::OnVideoFinished() {
    // Saved before the event is sent, so the event has the new count: a first play reports 0 at
    // its start and 1 at its end.
    AppPlayerPrefs::SetInt(StartGameVideoPlayedCountKey, PlayedCount() + 1);
    Game::AnalyticsController()->SendEvent("start_game_video_play_finished", {{"video_played_count", PlayedCount()}});
    StopVideoImmediate();
}

void StartGameVideoController::StopVideoImmediate() {
    // The object must outlive the fade, so it is destroyed in the callback. A tap on skip during
    // the fade changes nothing, because the runner ignores a second Stop.
    if (_videoRunner) _videoRunner->Stop([this] { GetObject().Destroy(); });
}
