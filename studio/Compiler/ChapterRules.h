#pragma once

#include "studio/Compiler/StoryMistake.h"

#include <set>
#include <string>
#include <string_view>
#include <vector>

/// The person who speaks in a chapter, and everything that the chapter may name.
struct ChapterCast {
    using Names = std::set<std::string, std::less<>>;

    std::string Person;  // as in "marenp1": ids begin with it
    Names Photos;
    Names Voices;
    Names Places;
    Names Looks;
    Names Emoji;
};

struct ChapterSource {
    std::string_view Text;
    std::string FileName;
};

/// Checks a chapter against what the chat and its dates understand: lines, tags, answers, sessions.
std::vector<StoryMistake> CheckChapter(std::string_view source, std::string_view fileName, const ChapterCast& cast);

/// The same for the chapters of one person in one language, in their order, and whether each goes on where the last
/// one ended.
std::vector<StoryMistake> CheckChapters(const std::vector<ChapterSource>& chapters, const ChapterCast& cast);
