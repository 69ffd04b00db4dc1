/*
 * Finds the story text and the manifest of a chapter among the opened bundles. Names built from
 * the character's group and the chapter number link the three queries: the text is loaded as an
 * asset, while the manifest is read from the bundle whose name is its id. The outdated check looks
 * up the bundle of the text and asks the global bundles manager about it.
 */
#include "game/Chat/InkSave/ChatResourceLoader.h"

#include "game/AssetBundles/BundlesHandler.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"

ChatResourceLoader::ChatResourceLoader(BundlesHandler& bundlesHandler) : _bundlesHandler(&bundlesHandler) {}

std::string ChatResourceLoader::LoadStoryAsset(const CharacterInfo& character, int chapterNumber) const {
    const std::string name = BundlePathConstructor::GetLocalizedStoryChapterName(character.GroupId, chapterNumber);
    const auto asset = _bundlesHandler->LoadAsset<TextAsset>(name);
    if (!asset) throw Error("there is no chapter " + name);
    return asset->Text;
}

StoryChapterManifest ChatResourceLoader::LoadManifest(const CharacterInfo& character, int chapterNumber) const {
    const std::string id = BundlePathConstructor::GetStoryManifestPath(character.GroupId, chapterNumber);
    // Compares whole ids, because the id of chapter 10 contains that of chapter 1.
    for (const BundleRef& bundle : _bundlesHandler->Bundles())
        if (bundle->Name() == id)
            if (auto manifest = AssetBundleReader(bundle).ReadText<StoryChapterManifest>()) return *manifest;
    throw Error("there is no manifest " + id);
}

bool ChatResourceLoader::IsStoryOutdated(const CharacterInfo& character, int chapterNumber) const {
    const BundleRef words = _bundlesHandler->GetBundleByAsset(
        BundlePathConstructor::GetLocalizedStoryChapterName(character.GroupId, chapterNumber));
    // When no opened bundle holds the chapter the result is false, so false doesn't prove that the
    // chapter can be loaded.
    return words && Game::BundlesManager()->IsOutdated(words->Name());
}
