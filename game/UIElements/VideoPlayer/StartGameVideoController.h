#pragma once

#include "engine/Scene/Object.h"
#include "game/GameState.h"

class VideoRunner;

/// Shows the short film when the game starts, as often as the studio wishes, and then goes.
class StartGameVideoController : public Component {
    COMPONENT(StartGameVideoController, Component, _videoRunnerResourcesPath)

public:
    static constexpr const char* LogChannel = "StartGameVideoController";
    /// How often it has been seen to its end on this device.
    static constexpr const char* StartGameVideoPlayedCountKey = "pp_start_game_video_played_count";

    static bool IsNeedPlayVideo();
    /// It doesn't count as seen.
    void StopVideoImmediate();

protected:
    void OnEnable() override;

private:
    void PlayVideoIfNeeded(GameState state);
    void OnVideoFinished();

    std::string _videoRunnerResourcesPath;

    Ref<VideoRunner> _videoRunner;
};
