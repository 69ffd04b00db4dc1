#pragma once

#include "engine/Assets/Bundle.h"
#include "game/Content/Model/Story/StoryChapterManifest.h"

class CharacterInfo;

/// Brings what a chat needs.
class ChatContentLoader : public Referable {
public:
    /// Null when it can't be had, or isn't wanted any more; the popup tells the player why.
    static Task<BundleRef> LoadContent(std::string bundleId, CancellationToken cancellationToken,
                                       bool isHandleErrorWithPopup);
    /// Nothing when the studio left it empty. Raises what went wrong.
    static Task<std::optional<StoryChapterManifest>> LoadChapterManifest(const CharacterInfo& characterInfo,
                                                                         int chapterNumber);
};
