#pragma once

#include <string>
#include <string_view>
#include <vector>

class CharacterInfo;
class ChatHistoryManager;
class MessageMetadata;
class Story;

/// What the game tells every story.
struct ChatInkVariablesKeys {
    static constexpr const char* PlayerName = "player_name";
    static constexpr const char* CharacterName = "character_name";
    static constexpr const char* CharacterNameShort = "character_name_short";
};

/// Moves through a story without showing it, always by its first answer. A story that runs in circles is given up.
struct InkStoryUtil {
    enum class SessionCheatResult { Success = 0, Failure = 1, SessionIdNotFound = 2 };
    static constexpr int MostSkippedLines = 10'000;

    /// The player has typed it, so it must neither open a tag of a label nor spoil the line that it stands in.
    static std::string AsPlainName(std::string_view name);
    /// A player without a name keeps the one that the story has for her.
    static void SetNames(Story& story, const CharacterInfo& character, std::string_view playerName);

    /// When these are the tags of a date's first line, to its last one.
    static void SkipCutscene(Story& story, const MessageMetadata& metadata);
    /// To the first line of this date, or of any for "". One that isn't on the way may have a knot of its own.
    static bool TrySkipTillCutscene(Story& story, std::string_view cutsceneId);
    static bool IsRequiredCutsceneFound(const std::vector<std::string>& tags, std::string_view cutsceneId);
    static bool IsCommandAchieved(const std::vector<std::string>& tags, std::string_view command);

    /// For the debug tools: to the beginning of a session, as if everything before it had been played.
    static SessionCheatResult TrySetSessionId(Story& story, ChatHistoryManager& historyManager, int targetSessionId);
};
