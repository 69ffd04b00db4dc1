#pragma once

#include "engine/Assets/Bundle.h"
#include "game/Content/Model/Story/StoryChapterManifest.h"

class CharacterInfo;
class UiBlocker;

/// What a chat opens with. The bundles stay in memory for as long as somebody has them.
struct ChatContent {
    std::optional<StoryChapterManifest> Manifest;  ///< of the chapter that was asked for, where there is one
    std::vector<BundleRef> Bundles;
};

/// Brings what a chat needs.
///
///     const auto content = co_await Game::ChatContentLoader()->LoadContent(*character, 1, token);
///     if (!content) co_return;  // the player knows why
///     …                         // and when the chat closes:
///     character->Unload(ChatContentLoader::CharacterUsageReference);
class ChatContentLoader : public Referable {
public:
    static constexpr const char* LogChannel = "ChatContentLoader";
    /// In whose name the character is held, from the load to the end of the chat.
    static inline const Referable CharacterUsageReference;

    explicit ChatContentLoader(UiBlocker& uiBlocker);

    /// The character with her photos, voices and dates, and all chapters of her story, while the screen is blocked.
    /// Nothing when any of it can't be had; a popup has told the player then. Nothing stays in memory after that.
    Task<std::optional<ChatContent>> LoadContent(CharacterInfo& characterInfo, int chapterNumber,
                                                 CancellationToken cancellationToken);

    /// Null when it can't be had, or isn't wanted any more; the popup tells the player why.
    static Task<BundleRef> LoadContent(std::string bundleId, CancellationToken cancellationToken,
                                       bool isHandleErrorWithPopup);

    using ChapterLoad = Task<std::optional<StoryChapterManifest>>;
    /// Nothing when the studio left it empty. Raises what went wrong.
    static ChapterLoad LoadChapterManifest(const CharacterInfo& characterInfo, int chapterNumber);
    /// One running load for each chapter of her story, which share one question to the studio.
    static std::vector<ChapterLoad> LoadChapterManifests(const CharacterInfo& characterInfo);

private:
    using Ahead = Task<std::vector<BundleRef>>;
    /// Asks for the texts and lists of the chat all at once, which on a slow line saves most of the waiting. They stay
    /// in memory as long as the task. What can't be had is reported by the load that follows.
    static Ahead FetchAhead(const CharacterInfo& characterInfo);
    static Task<bool> TryLoadCharacterInfoAssetsWithFailLog(CharacterInfo& characterInfo);
    static Task<std::optional<ChatContent>> LoadBundlesForStoryChapter(CharacterInfo& characterInfo, int chapterNumber,
                                                                       CancellationToken cancellationToken);

    Ref<UiBlocker> _uiBlocker;
};
