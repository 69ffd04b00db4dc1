#pragma once

#include <optional>
#include <string>
#include <string_view>

enum class DialogueLineAuthor { None = 0, Player = 1, Npc = 2, Narrator = 3 };

/// The author of a line and the text.
struct DialogueLineData {
    std::string characterName;
    std::string dialogueLine;
    DialogueLineAuthor author = DialogueLineAuthor::None;

    bool IsEmpty() const { return author == DialogueLineAuthor::None || characterName.empty() || dialogueLine.empty(); }
    bool IsAuthorIdenticalTo(DialogueLineAuthor expectedAuthor) const { return author == expectedAuthor; }
    friend bool operator==(const DialogueLineData&, const DialogueLineData&) = default;
};

/// Reads lines of the form "NPC: Hello".
struct DialogueLineParser {
    static constexpr const char* PlayerName = "Player";
    static constexpr const char* NpcName = "NPC";
    static constexpr const char* NarratorName = "Narrator";

    /// Empty for a line of another form. Any name is accepted, but only three have an author.
    static std::optional<DialogueLineData> TryParse(std::string_view line);
    static std::string ExtractDialogueLine(std::string_view line, std::size_t firstIndexOfColon);
    static DialogueLineAuthor GetDialogueLineAuthor(std::string_view characterName);
};
