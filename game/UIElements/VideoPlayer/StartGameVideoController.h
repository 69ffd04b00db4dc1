#pragma once

#include "engine/Scene/Object.h"
#include "game/GameState.h"

class VideoRunner;

/// Plays the start-game video, as often as the configuration says, and then removes itself.
class StartGameVideoController : public Component {
    COMPONENT(StartGameVideoController, Component, _videoRunnerResourcesPath)

public:
    static constexpr const char* LogChannel = "StartGameVideoController";
    /// How often the video was played to its end on this device.
    static constexpr const char* StartGameVideoPlayedCountKey = "pp_start_game_video_played_count";

    static bool IsNeedPlayVideo();
    /// Ends the video, which doesn't count as played then.
    void StopVideoImmediate();

protected:
    void OnEnable() override;

private:
    void PlayVideoIfNeeded(GameState state);
    void OnVideoFinished();

    std::string _videoRunnerResourcesPath;

    Ref<VideoRunner> _videoRunner;
};
