#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Content/Model/Cutscene/CutsceneManifest.h"
#include "game/Cutscene/CutsceneData.h"

class CharacterInfo;
class CutsceneScreen;
class Story;

/// Plays a date outside the chat, on a fresh copy of its chapter. One that is finished here for the first time counts.
class CutsceneRunner : public Referable {
public:
    static constexpr const char* LogChannel = "CutsceneRunner";

    Event<CutsceneFinishResult> OnCutsceneEnded;

    /// Ends when the date has begun, or can't. Ignored while the one before it is on its way or being played.
    Task<> Run(CharacterInfo& characterInfo, CutsceneManifest cutsceneManifest, int chapterNumber, std::string source);

private:
    Task<std::shared_ptr<Story>> LoadStory(int chapterNumber);
    void CutsceneEndedHandler(CutsceneFinishResult result, int points);

    Ref<CharacterInfo> _characterInfo;
    Ref<CutsceneScreen> _player;
    bool _isInProgress = false;
};
