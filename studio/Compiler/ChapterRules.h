#pragma once

#include "studio/Compiler/StoryMistake.h"

#include <set>
#include <string>
#include <string_view>
#include <vector>

/// Who speaks in a chapter, and the ids of what there is to send.
struct ChapterCast {
    std::string Person;  // as in "marenp1": ids begin with it
    std::set<std::string, std::less<>> Photos;
    std::set<std::string, std::less<>> Voices;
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
