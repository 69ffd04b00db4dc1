/*
 * Brings a chat's character, chapters, photos, voice messages and dates into memory, or reports
 * one failure for the lot. `LoadContent` first starts `FetchAhead`, which requests the same files
 * in parallel and ignores errors, and then runs the regular load, whose steps wait for each other
 * and whose errors count. The results meet in one optional, which any failed step empties.
 * Afterwards the order matters: drop the bundles fetched ahead, unblock touches, show the popup,
 * and unload the character if there is no content.
 */
#include "game/Chat/ContentLoading/ChatContentLoader.h"

#include "game/AssetBundles/AssetBundleReader.h"
#include "game/AssetBundles/IBundlesManager.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Chat/ContentLoading/ContentLoaderErrorHandler.h"
#include "game/Chat/ContentLoading/CutsceneContentLoader.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/UI/UiBlocker.h"
#include "services/Services.h"

#include <algorithm>

ChatContentLoader::ChatContentLoader(UiBlocker& uiBlocker) : _uiBlocker(&uiBlocker) {}

Task<std::optional<ChatContent>> ChatContentLoader::LoadContent(CharacterInfo& characterInfo, int chapterNumber,
                                                                CancellationToken cancellationToken) {
    std::optional<ChatContent> content;
    std::exception_ptr problem;
    if (_uiBlocker) _uiBlocker->Block(*this);
    // The task isn't awaited. It is kept in this frame because it owns the bundles fetched ahead,
    // which must stay in memory while the regular load asks for them.
    Ahead ahead = FetchAhead(characterInfo);
    try {
        const bool hasCharacter = co_await TryLoadCharacterInfoAssetsWithFailLog(characterInfo);
        if (hasCharacter)
            content = co_await LoadBundlesForStoryChapter(characterInfo, chapterNumber, cancellationToken);
        // The character's lists are refreshed even if the chat can't be opened now.
        const bool hasPhotos = co_await characterInfo.ProcessPhotoData(true);
        const auto dates = co_await CutsceneContentLoader::LoadCutsceneDataIfExists(characterInfo, cancellationToken);
        // `dates` is an optional list. A story without dates gives an empty list, which is a
        // success; only a missing list drops the content.
        if (!hasPhotos || !dates) content.reset();
    } catch (...) {
        // C++ allows no `co_await` inside a handler, so the exception is kept here and the popup
        // is shown further down.
        problem = std::current_exception();
        content.reset();
    }
    // The content holds its own references by now, so dropping these frees only what the chat
    // doesn't use.
    ahead = {};
    // Has to come before the popup, which waits for the player to close it.
    if (_uiBlocker) _uiBlocker->Unblock(*this);

    // After a cancellation even complete content is dropped, and a failure brings no popup.
    if (cancellationToken.IsCancelled()) {
        content.reset();
    } else {
        co_await ContentLoaderErrorHandler::HandleExceptionPopup(problem, content.has_value());
    }
    // Balances the `Load` in `TryLoadCharacterInfoAssetsWithFailLog`. After a success the caller
    // has to do this when the chat closes.
    if (!content) characterInfo.Unload(CharacterUsageReference);
    co_return content;
}

// The id is taken by value because the callers pass temporaries, which are gone when the coroutine
// resumes.
static Task<BundleRef> LoadQuietly(std::string bundleId) {
    try {
        co_return co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(bundleId);
    } catch (const std::exception&) {
        co_return nullptr;
    }
}

/// Empty for a chapter that can't be read.
static std::vector<std::string> DatesOf(const BundleRef& chapterManifest) {
    try {
        if (!chapterManifest) return {};
        // `value()` throws for an empty file, and the handler below turns that into an empty list
        // too.
        return AssetBundleReader(chapterManifest).ReadText<StoryChapterManifest>().value().cutscenes;
    } catch (const std::exception&) {
        return {};
    }
}

ChatContentLoader::Ahead ChatContentLoader::FetchAhead(const CharacterInfo& characterInfo) {
    using Paths = BundlePathConstructor;
    // A copy, because the group is needed again after the first wait. From there on the coroutine
    // doesn't touch `characterInfo`.
    const std::string group = characterInfo.GroupId;
    const StoryManifestVO* story = Game::GameBalance()->Characters()->GetStoryManifest(group);
    std::vector<BundleRef> bundles;
    // Nothing is raised here; `LoadChapterManifests` throws the error for a missing story during
    // the regular load.
    if (!story) co_return bundles;

    std::vector<Task<BundleRef>> manifests;
    std::vector<Task<BundleRef>> others{LoadQuietly(Paths::GetCharacterPhotoManifestPath(characterInfo.Id)),
                                        LoadQuietly(Paths::GetAudioMessagesManifestPath(group)),
                                        LoadQuietly(Paths::GetCharacterChatPreviewAssetPath(characterInfo.Id))};
    // Every load here starts before the first one is awaited. A story with 3 chapters has 3
    // manifests and 3 + 3 = 6 other files on their way at once.
    for (int number = 1; number <= static_cast<int>(story->chaptersAmount); ++number) {
        manifests.push_back(LoadQuietly(Paths::GetStoryManifestPath(group, number)));
        others.push_back(LoadQuietly(Paths::GetLocalizedStoryChapterPath(group, number)));
    }
    for (const Task<BundleRef>& load : manifests)
        bundles.push_back(co_await load);
    // The dates are named inside the manifests, so their files can only be requested in this
    // second wave. A manifest that failed is null here and adds none.
    for (const BundleRef& manifest : bundles)
        for (const std::string& date : DatesOf(manifest))
            others.push_back(LoadQuietly(Paths::GetCutsceneManifestPath(group, date)));
    for (const Task<BundleRef>& load : others)
        bundles.push_back(co_await load);
    co_return bundles;
}

Task<bool> ChatContentLoader::TryLoadCharacterInfoAssetsWithFailLog(CharacterInfo& characterInfo) {
    const bool isLoaded = co_await characterInfo.Load(CharacterUsageReference);
    if (!isLoaded) Services::Crashes().Log("Error Load CharacterInfo");
    co_return isLoaded;
}

Task<std::optional<ChatContent>> ChatContentLoader::LoadBundlesForStoryChapter(CharacterInfo& characterInfo,
                                                                               int chapterNumber,
                                                                               CancellationToken cancellationToken) {
    using Paths = BundlePathConstructor;
    const std::vector<ChapterLoad> chapters = LoadChapterManifests(characterInfo);
    // Waits for all of them, so that a lost connection is reported once, and not for each chapter.
    co_await Tasks::WhenAll(chapters);
    std::vector<std::string> ids;
    // Keeps the first occurrence of an id. The preview path is added for each chapter but gets
    // into the list once.
    const auto add = [&](std::string id) {
        if (std::ranges::find(ids, id) == ids.end()) ids.push_back(std::move(id));
    };
    ChatContent content;
    // A story without chapters counts as a failure.
    bool hasAll = !chapters.empty();
    bool hasVoices = false;
    for (int number = 1; const ChapterLoad& chapter : chapters) {
        const std::optional<StoryChapterManifest> manifest = co_await chapter;
        if (cancellationToken.IsCancelled()) co_return std::nullopt;
        // One empty manifest fails the whole load, even if another chapter was requested. With
        // chapters 1 to 3 and an empty second one, the loop stops at 2 and the function returns
        // nothing.
        hasAll = manifest.has_value();
        if (!hasAll) break;
        add(Paths::GetStoryManifestPath(characterInfo.GroupId, number));
        add(Paths::GetCharacterChatPreviewAssetPath(characterInfo.Id));
        add(Paths::GetLocalizedStoryChapterPath(characterInfo.GroupId, number));
        for (const std::string& cutscene : manifest->cutscenes)
            add(Paths::GetCutsceneManifestPath(characterInfo.GroupId, cutscene));
        hasVoices |= !manifest->audioMessages.empty();
        // A number outside the story leaves `Manifest` empty without failing the load, for example
        // chapter 4 of a story with 3.
        if (number == chapterNumber) content.Manifest = manifest;
        ++number;
    }
    // Voice messages are required only if some chapter has them, so a character without them can't
    // fail here.
    if (hasVoices) {
        const bool isKnown = co_await characterInfo.ProcessAudioMessagesData(true);
        hasAll &= isKnown;
    }
    // Checked before the bundles are requested, since the token isn't passed to that load.
    // `LoadContent` checks it once more afterwards.
    if (!hasAll || cancellationToken.IsCancelled()) co_return std::nullopt;
    content.Bundles = co_await Game::BundlesManager()->Load(ids);
    co_return content;
}

Task<BundleRef> ChatContentLoader::LoadContent(std::string bundleId, CancellationToken cancellationToken,
                                               bool isHandleErrorWithPopup) {
    BundleRef bundle;
    std::exception_ptr problem;
    try {
        bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(bundleId);
    } catch (...) {
        problem = std::current_exception();
    }
    // A cancelled load gives null without a popup, even if the bundle has arrived.
    if (cancellationToken.IsCancelled()) co_return nullptr;
    if (isHandleErrorWithPopup) co_await ContentLoaderErrorHandler::HandleExceptionPopup(problem, bundle != nullptr);
    co_return bundle;
}

// The character is read only before the first wait, so a suspended load doesn't depend on the
// reference.
ChatContentLoader::ChapterLoad ChatContentLoader::LoadChapterManifest(const CharacterInfo& characterInfo,
                                                                      int chapterNumber) {
    const std::string path = BundlePathConstructor::GetStoryManifestPath(characterInfo.GroupId, chapterNumber);
    const BundleRef bundle = co_await Game::BundlesManager()->LoadAndReturnBundleOrNull(path);
    if (!bundle) co_return std::nullopt;
    co_return AssetBundleReader(bundle).ReadText<StoryChapterManifest>();
}

std::vector<ChatContentLoader::ChapterLoad> ChatContentLoader::LoadChapterManifests(
    const CharacterInfo& characterInfo) {
    const StoryManifestVO* story = Game::GameBalance()->Characters()->GetStoryManifest(characterInfo.GroupId);
    // This function is no coroutine, so the error is thrown at the call itself and not when a
    // chapter is awaited.
    if (!story) throw Error("there is no story " + characterInfo.GroupId);
    std::vector<ChapterLoad> chapters;
    // The order is part of the result: element 0 is chapter 1, and `LoadBundlesForStoryChapter`
    // counts along with it.
    for (unsigned number = 1; number <= story->chaptersAmount; ++number)
        chapters.push_back(LoadChapterManifest(characterInfo, static_cast<int>(number)));
    return chapters;
}
