#pragma once

#include "engine/Core/Ref.h"
#include "game/Content/Model/Story/StoryChapterManifest.h"

class BundlesHandler;
class CharacterInfo;

/// Where the chapters of a story come from. Both raise an error when the chapter isn't there.
class IChatResourceLoader {
public:
    virtual ~IChatResourceLoader() = default;
    virtual std::string LoadStoryAsset(const CharacterInfo& character, int chapterNumber) const = 0;
    virtual StoryChapterManifest LoadManifest(const CharacterInfo& character, int chapterNumber) const = 0;
    /// Its newest words haven't come, though its manifest may have.
    virtual bool IsStoryOutdated(const CharacterInfo& character, int chapterNumber) const = 0;
};

/// Reads them from the bundles with which the chat was opened.
class ChatResourceLoader : public IChatResourceLoader {
public:
    explicit ChatResourceLoader(BundlesHandler& bundlesHandler);

    std::string LoadStoryAsset(const CharacterInfo& character, int chapterNumber) const override;
    StoryChapterManifest LoadManifest(const CharacterInfo& character, int chapterNumber) const override;
    bool IsStoryOutdated(const CharacterInfo& character, int chapterNumber) const override;

private:
    Ref<BundlesHandler> _bundlesHandler;
};
