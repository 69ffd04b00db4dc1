#pragma once

#include "engine/Core/Event.h"
#include "engine/Core/Task.h"
#include "game/Content/Model/Cutscene/CutsceneManifest.h"
#include "game/Cutscene/CutsceneData.h"

class CharacterInfo;
class CutsceneScreen;
class Story;

/// Plays a date outside the chat, on a fresh copy of its chapter. A date that is finished here for the first time gives
/// progress.
class CutsceneRunner : public Referable {
public:
    static constexpr const char* LogChannel = "CutsceneRunner";

    Event<CutsceneFinishResult> OnCutsceneEnded;

    /// The task ends when the date has begun or has failed to load. Ignored while another date is loaded or played.
    Task<> Run(CharacterInfo& characterInfo, CutsceneManifest cutsceneManifest, int chapterNumber, std::string source);

private:
    Task<std::shared_ptr<Story>> LoadStory(int chapterNumber);
    void CutsceneEndedHandler(CutsceneFinishResult result, int points);

    Ref<CharacterInfo> _characterInfo;
    Ref<CutsceneScreen> _player;
    bool _isInProgress = false;
};
