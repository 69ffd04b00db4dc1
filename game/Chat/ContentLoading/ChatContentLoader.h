#pragma once

#include "engine/Assets/Bundle.h"
#include "game/Content/Model/Story/StoryChapterManifest.h"

class CharacterInfo;
class UiBlocker;

/// The content that a chat needs. The bundles stay in memory while they are referenced.
struct ChatContent {
    std::optional<StoryChapterManifest> Manifest;  ///< of the requested chapter; may be empty
    std::vector<BundleRef> Bundles;
};

/// Loads the content of a chat.
///
///     const auto content = co_await Game::ChatContentLoader()->LoadContent(*character, 1, token);
///     if (!content) co_return;  // a popup has told the player
///     …                         // and when the chat closes:
///     character->Unload(ChatContentLoader::CharacterUsageReference);
class ChatContentLoader : public Referable {
public:
    static constexpr const char* LogChannel = "ChatContentLoader";
    /// A class of its own, so that the testers' menu can show its name.
    struct CharacterUsageRef : Referable {};
    /// The usage reference that keeps the character loaded until the chat closes.
    static inline const CharacterUsageRef CharacterUsageReference;

    explicit ChatContentLoader(UiBlocker& uiBlocker);

    /// Loads the character with photos, voice messages and dates, and all chapters of the story, while touches are
    /// blocked. Empty when any of it fails; a popup has told the player then, and nothing stays in memory.
    Task<std::optional<ChatContent>> LoadContent(CharacterInfo& characterInfo, int chapterNumber,
                                                 CancellationToken cancellationToken);

    /// Null when the load fails or was cancelled. The popup tells the player about a failure.
    static Task<BundleRef> LoadContent(std::string bundleId, CancellationToken cancellationToken,
                                       bool isHandleErrorWithPopup);

    using ChapterLoad = Task<std::optional<StoryChapterManifest>>;
    /// Empty when the studio's file is empty. Raises an error when the load fails.
    static ChapterLoad LoadChapterManifest(const CharacterInfo& characterInfo, int chapterNumber);
    /// Starts one load for each chapter of the story. They share one request to the studio.
    static std::vector<ChapterLoad> LoadChapterManifests(const CharacterInfo& characterInfo);

private:
    using Ahead = Task<std::vector<BundleRef>>;
    /// Requests the texts and lists of the chat all at once, which saves most of the waiting on a slow connection. They
    /// stay in memory as long as the task. Failures are reported by the load that follows.
    static Ahead FetchAhead(const CharacterInfo& characterInfo);
    static Task<bool> TryLoadCharacterInfoAssetsWithFailLog(CharacterInfo& characterInfo);
    static Task<std::optional<ChatContent>> LoadBundlesForStoryChapter(CharacterInfo& characterInfo, int chapterNumber,
                                                                       CancellationToken cancellationToken);

    Ref<UiBlocker> _uiBlocker;
};
