#pragma once

#include "studio/Compiler/StoryMistake.h"

#include <set>
#include <string>
#include <string_view>
#include <vector>

/// The person who speaks in a chapter, and all names that the chapter may use.
struct ChapterCast {
    using Names = std::set<std::string, std::less<>>;

    std::string Person;  // as in "marenp1": the beginning of ids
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

/// Checks whether the chat and its dates can play a chapter: lines, tags, answers, sessions.
std::vector<StoryMistake> CheckChapter(std::string_view source, std::string_view fileName, const ChapterCast& cast);

/// The same for all chapters of one person in one language, in their order. Also checks that each chapter continues
/// where the last one ended.
std::vector<StoryMistake> CheckChapters(const std::vector<ChapterSource>& chapters, const ChapterCast& cast);
