/*
 * Splits a story line at its first colon into a name and the spoken text, and maps the name to an
 * author. Names must match exactly, so "npc" is accepted as a name but has no author.
 */
#include "game/Chat/Parsing/DialogueLineParser.h"

#include "game/Chat/InkTags/MessageMetadata.h"

#include <algorithm>

std::optional<DialogueLineData> DialogueLineParser::TryParse(std::string_view line) {
    const std::size_t colon = line.find(':');
    if (colon == std::string_view::npos || line.find(MessageMetadata::CMD) != std::string_view::npos)
        return std::nullopt;
    // In Ink these characters open a choice or logic, so a colon after them does not mark a
    // speaker.
    if (line.starts_with('*') || line.starts_with('+') || line.starts_with('{')) return std::nullopt;
    const std::string_view name = line.substr(0, colon);
    return DialogueLineData{std::string(name), ExtractDialogueLine(line, colon), GetDialogueLineAuthor(name)};
}

std::string DialogueLineParser::ExtractDialogueLine(std::string_view line, std::size_t firstIndexOfColon) {
    // Also removes the character after the colon, with all its bytes. It should be a blank.
    line.remove_prefix(std::min(line.size(), firstIndexOfColon + 2));
    // Bytes of the form 10xxxxxx continue a UTF-8 character. Of a three-byte blank the step above
    // took the first byte, and this loop takes the other two.
    while (!line.empty() && (line.front() & 0xC0) == 0x80)
        line.remove_prefix(1);
    while (line.ends_with('\n') || line.ends_with('\r'))
        line.remove_suffix(1);
    // Comes after the blank is removed, so "Player: &Hi" gives "Hi". Only one ampersand goes.
    if (line.starts_with('&')) line.remove_prefix(1);
    return std::string(line);
}

DialogueLineAuthor DialogueLineParser::GetDialogueLineAuthor(std::string_view characterName) {
    if (characterName == PlayerName) return DialogueLineAuthor::Player;
    if (characterName == NpcName) return DialogueLineAuthor::Npc;
    return characterName == NarratorName ? DialogueLineAuthor::Narrator : DialogueLineAuthor::None;
}
