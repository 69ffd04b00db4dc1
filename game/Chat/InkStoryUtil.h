#pragma once

#include <string>
#include <string_view>
#include <vector>

class CharacterInfo;
class ChatHistoryManager;
class MessageMetadata;
class Story;

/// The variables that the game sets in every story.
struct ChatInkVariablesKeys {
    static constexpr const char* PlayerName = "player_name";
    static constexpr const char* CharacterName = "character_name";
    static constexpr const char* CharacterNameShort = "character_name_short";
};

/// Moves through a story without showing it, always choosing the first answer. Gives up when the story loops.
struct InkStoryUtil {
    enum class SessionCheatResult { Success = 0, Failure = 1, SessionIdNotFound = 2 };
    static constexpr int MostSkippedLines = 10'000;

    /// Removes characters from a typed name that would open a label's tag or break a line of the story.
    static std::string AsPlainName(std::string_view name);
    /// Without a player's name, the story's own default stays.
    static void SetNames(Story& story, const CharacterInfo& character, std::string_view playerName);

    /// When these are the tags of a date's first line, skips to its last line.
    static void SkipCutscene(Story& story, const MessageMetadata& metadata);
    /// Skips to the first line of this date, or of any date for "". A date that isn't reached that way may have its own
    /// knot.
    static bool TrySkipTillCutscene(Story& story, std::string_view cutsceneId);
    static bool IsRequiredCutsceneFound(const std::vector<std::string>& tags, std::string_view cutsceneId);
    static bool IsCommandAchieved(const std::vector<std::string>& tags, std::string_view command);

    /// For the debug tools: skips to the beginning of a session, as if everything before it had been played.
    static SessionCheatResult TrySetSessionId(Story& story, ChatHistoryManager& historyManager, int targetSessionId);
};
