/*
 * Reads a story's dates in two stages, since the chapter manifests name the dates and each date
 * has a manifest of its own. `LoadCutsceneDataIfExists` builds the list for the whole story and
 * announces it, while `LoadCutsceneContent` fetches the bundles of a single date and reports a
 * failure to the player. Both get their manifests through `ReadManifest`, and both turn exceptions
 * into an empty result, so callers check the optional instead of catching.
 */
#include "game/Chat/ContentLoading/CutsceneContentLoader.h"

#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Chat/ContentLoading/ChatContentLoader.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"

Task<std::optional<CutsceneContentLoader::Cutscenes>> CutsceneContentLoader::LoadCutsceneDataIfExists(
    CharacterInfo& characterInfo, CancellationToken cancellationToken) {
    try {
        std::optional<Cutscenes> cutscenes = co_await LoadCutsceneManifests(characterInfo);
        if (cancellationToken.IsCancelled()) co_return std::nullopt;
        // The list is a local variable, so a listener has to copy what it wants to keep.
        if (cutscenes && !cutscenes->empty()) OnCutscenesRead(characterInfo, *cutscenes);
        // An empty list means that the story has no dates, which `ChatContentLoader` accepts; a
        // missing one makes it drop the chat's content.
        co_return cutscenes;
    } catch (...) {
        if (!cancellationToken.IsCancelled()) ContentLoaderErrorHandler::LogException(std::current_exception());
    }
    co_return std::nullopt;
}

Task<std::optional<CutsceneContentLoader::Cutscenes>> CutsceneContentLoader::LoadCutsceneManifests(
    CharacterInfo& characterInfo) {
    const auto chapters = ChatContentLoader::LoadChapterManifests(characterInfo);
    // Waits for all of them, so that a lost connection is reported once, and not for each file.
    co_await Tasks::WhenAll(chapters);
    // Both lists grow together, so `loads[i]` belongs to `cutscenes[i]`. If chapter 1 has two
    // dates and chapter 2 has one, index 2 is the date of chapter 2, paired with a copy of that
    // chapter.
    Cutscenes cutscenes;
    std::vector<ManifestLoad> loads;
    for (const auto& load : chapters) {
        const std::optional<StoryChapterManifest> chapter = co_await load;
        if (!chapter) break;  // the chapter isn't written yet
        for (const std::string& id : chapter->cutscenes) {
            cutscenes.push_back({*chapter, {}});
            loads.push_back(ReadManifest(characterInfo.GroupId, id));
        }
    }
    co_await Tasks::WhenAll(loads);
    for (std::size_t i = 0; i < loads.size(); ++i) {
        const std::optional<CutsceneManifest> manifest = co_await loads[i];
        // One missing manifest makes the whole list missing, so a caller never gets an entry with
        // a blank date.
        if (!manifest) co_return std::nullopt;
        cutscenes[i].Cutscene = *manifest;
    }
    co_return cutscenes;
}

// The strings are taken by value, because the coroutine may outlive the caller's variables. It
// shows no popup, so that a caller loading several files can show a single one at the end.
CutsceneContentLoader::ManifestLoad CutsceneContentLoader::ReadManifest(std::string groupId, std::string cutsceneId) {
    const std::string id = BundlePathConstructor::GetCutsceneManifestPath(groupId, cutsceneId);
    const BundleRef bundle = co_await ChatContentLoader::LoadContent(id, {}, false);
    if (!bundle) co_return std::nullopt;
    co_return AssetBundleReader(bundle).ReadText<CutsceneManifest>();
}

CutsceneContentLoader::ManifestLoad CutsceneContentLoader::LoadManifest(CharacterInfo& characterInfo,
                                                                        std::string cutsceneId) {
    try {
        co_return co_await ReadManifest(characterInfo.GroupId, cutsceneId);
    } catch (...) {
        ContentLoaderErrorHandler::LogException(std::current_exception());
    }
    co_return std::nullopt;
}

Task<std::optional<CutsceneContent>> CutsceneContentLoader::LoadCutsceneContent(CharacterInfo& characterInfo,
                                                                                std::string cutsceneId) {
    std::optional<CutsceneContent> content;
    std::exception_ptr problem;
    try {
        content = co_await LoadCutsceneBundles(characterInfo, cutsceneId);
    } catch (...) {
        problem = std::current_exception();
    }
    // Also runs after a success, when there is neither an exception nor a missing value and no
    // popup appears.
    co_await ContentLoaderErrorHandler::HandleExceptionPopup(problem, content.has_value());
    co_return content;
}

Task<std::optional<CutsceneContent>> CutsceneContentLoader::LoadCutsceneBundles(CharacterInfo& characterInfo,
                                                                                std::string cutsceneId) {
    // Has to be loaded first, because it names the emotions and backgrounds to fetch. With 2
    // emotions and 1 background, 4 bundles are requested, counting the chat preview.
    const std::optional<CutsceneManifest> manifest = co_await ReadManifest(characterInfo.GroupId, cutsceneId);
    if (!manifest) co_return std::nullopt;
    std::vector<std::string> ids{BundlePathConstructor::GetCharacterChatPreviewAssetPath(characterInfo.Id)};
    for (const std::string& emotion : manifest->characterEmotions)
        ids.push_back(BundlePathConstructor::GetCharacterEmotionPath(characterInfo.Id, emotion));
    for (const std::string& background : manifest->backgroundIds)
        ids.push_back(BundlePathConstructor::GetCutsceneBackgroundPath(background));
    CutsceneContent content{.Version = manifest->version};
    content.Bundles = co_await Game::BundlesManager()->Load(ids);
    co_return content;
}
