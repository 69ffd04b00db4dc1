/*
 * Parses the tags of a line into a list in which each name occurs once, and looks them up by
 * exact, case-sensitive name. Both the constructor and Merge check for a name before adding it,
 * which keeps that rule and lets the earlier tag win.
 */
#include "game/Chat/InkTags/MessageMetadata.h"

#include <algorithm>
#include <utility>

MessageMetadata::MessageMetadata(const std::vector<std::string>& tags) {
    for (const std::string& tag : tags) {
        const std::size_t sign = tag.find('=');
        Tag made{tag.substr(0, sign)};
        // A second "=" ends the argument, so "a=b=c" gives "b". "a=" gives an empty argument,
        // unlike "a", which has none.
        if (sign != std::string::npos) made.Argument = tag.substr(sign + 1, tag.find('=', sign + 1) - sign - 1);
        if (!ContainsTag(made.Name)) _tags.push_back(std::move(made));
    }
}

const MessageMetadata::Tag* MessageMetadata::Find(std::string_view name) const {
    for (const Tag& tag : _tags)
        if (tag.Name == name) return &tag;
    return nullptr;
}

std::optional<std::string> MessageMetadata::TryGetArgumentForTag(std::string_view name) const {
    const Tag* tag = Find(name);
    return tag ? std::optional(tag->Argument.value_or("")) : std::nullopt;
}

bool MessageMetadata::IsAvailableCutsceneCommand(std::string_view command) {
    // Views compare by content; plain pointers would compare addresses.
    static constexpr std::string_view commands[] = {
        TYPE,     DURATION,        START_CUTSCENE, CHANGE_BACKGROUND, CHANGE_BACKGROUND_COLOR, EMOTION, ACTION,
        SHOW_NPC, PROGRESS_POINTS, END_CUTSCENE,   CUTSCENE_ID};
    return std::ranges::count(commands, command) > 0;
}

bool MessageMetadata::Merge(const MessageMetadata& other) {
    const std::size_t before = _tags.size();
    for (const Tag& tag : other._tags)
        if (!ContainsTag(tag.Name)) _tags.push_back(tag);
    // Tags are only ever added, so a longer list means that something was new.
    return _tags.size() > before;
}
