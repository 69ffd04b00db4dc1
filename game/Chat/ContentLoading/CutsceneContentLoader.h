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

/// What a date is played with. The bundles stay in memory for as long as somebody has them.
struct CutsceneContent {
    std::vector<BundleRef> Bundles;
    ::Version Version = ::Version::Default;
};

/// Finds somebody's dates, and brings what one of them needs.
class CutsceneContentLoader {
public:
    using Cutscenes = std::vector<CutsceneManifestTuple>;

    /// All dates of her story, in their order. Nothing when they can't be had; the log knows why.
    static Task<std::optional<Cutscenes>> LoadCutsceneDataIfExists(CharacterInfo& characterInfo,
                                                                   CancellationToken cancellationToken);
    /// Nothing when it can't be had; the log knows why.
    static Task<std::optional<CutsceneManifest>> LoadManifest(CharacterInfo& characterInfo, std::string cutsceneId);
    /// Nothing when any of it can't be had; a popup has told the player then.
    static Task<std::optional<CutsceneContent>> LoadCutsceneContent(CharacterInfo& characterInfo,
                                                                    std::string cutsceneId);

    /// Whenever somebody's dates were read, and she has any.
    static inline Event<CharacterInfo&, const Cutscenes&> OnCutscenesRead;

private:
    using ManifestLoad = Task<std::optional<CutsceneManifest>>;
    static ManifestLoad ReadManifest(std::string groupId, std::string cutsceneId);
    static Task<std::optional<Cutscenes>> LoadCutsceneManifests(CharacterInfo& characterInfo);
    static Task<std::optional<CutsceneContent>> LoadCutsceneBundles(CharacterInfo& characterInfo,
                                                                    std::string cutsceneId);
};
