#pragma once

#include "engine/Assets/Bundle.h"
#include "engine/Core/Event.h"
#include "game/Content/Model/Cutscene/CutsceneManifest.h"
#include "game/Content/Model/Story/StoryChapterManifest.h"

class CharacterInfo;

/// A date, and the chapter that leads to it.
struct CutsceneManifestTuple {
    StoryChapterManifest Chapter;
    CutsceneManifest Cutscene;
};

/// The content that a date needs. The bundles stay in memory while they are referenced.
struct CutsceneContent {
    std::vector<BundleRef> Bundles;
    ::Version Version = ::Version::Default;
};

/// Finds the dates of a character, and loads the content of a date.
class CutsceneContentLoader {
public:
    using Cutscenes = std::vector<CutsceneManifestTuple>;

    /// All dates of the character's story, in their order. Empty when the load fails; the log has the reason.
    static Task<std::optional<Cutscenes>> LoadCutsceneDataIfExists(CharacterInfo& characterInfo,
                                                                   CancellationToken cancellationToken);
    /// Empty when the load fails; the log has the reason.
    static Task<std::optional<CutsceneManifest>> LoadManifest(CharacterInfo& characterInfo, std::string cutsceneId);
    /// Empty when any of it fails to load; a popup has told the player then.
    static Task<std::optional<CutsceneContent>> LoadCutsceneContent(CharacterInfo& characterInfo,
                                                                    std::string cutsceneId);

    /// Raised when the dates of a character were read and there are any.
    static inline Event<CharacterInfo&, const Cutscenes&> OnCutscenesRead;

private:
    using ManifestLoad = Task<std::optional<CutsceneManifest>>;
    static ManifestLoad ReadManifest(std::string groupId, std::string cutsceneId);
    static Task<std::optional<Cutscenes>> LoadCutsceneManifests(CharacterInfo& characterInfo);
    static Task<std::optional<CutsceneContent>> LoadCutsceneBundles(CharacterInfo& characterInfo,
                                                                    std::string cutsceneId);
};
