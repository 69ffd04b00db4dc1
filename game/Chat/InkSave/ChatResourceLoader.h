#pragma once

#include "engine/Core/Ref.h"
#include "game/Content/Model/Story/StoryChapterManifest.h"

class BundlesHandler;
class CharacterInfo;

/// Loads the chapters of a story. Both loads raise an error when the chapter is missing.
class IChatResourceLoader {
public:
    virtual ~IChatResourceLoader() = default;
    virtual std::string LoadStoryAsset(const CharacterInfo& character, int chapterNumber) const = 0;
    virtual StoryChapterManifest LoadManifest(const CharacterInfo& character, int chapterNumber) const = 0;
    /// True when a newer story of the chapter exists but hasn't been loaded. Its manifest may have been.
    virtual bool IsStoryOutdated(const CharacterInfo& character, int chapterNumber) const = 0;
};

/// Reads chapters from the bundles with which the chat was opened.
class ChatResourceLoader : public IChatResourceLoader {
public:
    explicit ChatResourceLoader(BundlesHandler& bundlesHandler);

    std::string LoadStoryAsset(const CharacterInfo& character, int chapterNumber) const override;
    StoryChapterManifest LoadManifest(const CharacterInfo& character, int chapterNumber) const override;
    bool IsStoryOutdated(const CharacterInfo& character, int chapterNumber) const override;

private:
    Ref<BundlesHandler> _bundlesHandler;
};
