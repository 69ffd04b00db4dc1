/*
 * Compiles the chapters under studio/people and plays each of them many times with random answers,
 * to see that the walks end as a chapter should. FindPeople gives one test per folder, and
 * FindChapters sorts the files of that folder by language and number. The test saves the state at
 * the start of a chapter and goes back to it before each walk. Chapters are played alone, with the
 * starting values of their variables.
 */
#include "engine/Core/Files.h"
#include "engine/Story/Story.h"
#include "studio/Compiler/StoryCompiler.h"

#include <filesystem>
#include <gtest/gtest.h>
#include <map>
#include <random>
#include <set>

namespace {

using Path = std::filesystem::path;

#if __has_feature(address_sanitizer)
constexpr int Walks = 50;  // twenty times slower
#else
constexpr int Walks = 1000;
#endif
constexpr int LongestWalk = 5000;  // lines

/// The folders of all people with a story.
std::vector<Path> FindPeople() {
    // The set holds a folder once, however many chapters it has, and sorts the folders, so their
    // order doesn't depend on the disk.
    std::set<Path> people;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(SOURCE_DIR "/studio/people"))
        if (entry.path().extension() == ".story") people.insert(entry.path().parent_path());
    return {people.begin(), people.end()};
}

/// By language, in the order of the chapters.
std::map<std::string, std::vector<Path>> FindChapters(const Path& person) {
    std::map<std::string, std::vector<Path>> chapters;
    // A folder is listed in no fixed order, so it is gone through once per number; numbers from
    // 100 on are not found.
    for (int number = 1; number < 100; number++)
        for (const auto& entry : std::filesystem::directory_iterator(person)) {
            // The dot keeps "chapter-1." from matching chapter-10. The rest of the name is the
            // key: "en.story" for chapter-1.en.story.
            std::string start = "chapter-" + std::to_string(number) + ".", name = entry.path().filename();
            if (name.starts_with(start) && name.ends_with(".story"))
                chapters[name.substr(start.size())].push_back(entry.path());
        }
    return chapters;
}

std::string WithFileNames(const std::vector<StoryMistake>& mistakes) {
    std::string text;
    for (const StoryMistake& mistake : mistakes)
        text += mistake.ToString() + "\n";
    return text;
}

class People : public testing::TestWithParam<Path> {};

}  // namespace

TEST_P(People, ReachTheEndWhateverTheAnswers) {
    // A fixed seed gives the same answers in each run, so a failure can be repeated.
    std::mt19937 dice(1);
    for (const auto& [language, paths] : FindChapters(GetParam()))
        for (const Path& path : paths) {
            CompiledStory compiled = CompileStory(Files::Read(path).value(), path.native());
            ASSERT_EQ(WithFileNames(compiled.Mistakes), "");
            Story story(compiled.Root.dump());
            std::set<std::string> troubles;
            story.AddErrorHandler([&](std::string_view message, StoryErrorType) { troubles.emplace(message); });
            std::string start = story.SaveState();
            for (int walk = 0; walk < Walks && troubles.empty(); walk++) {
                ASSERT_TRUE(story.LoadState(start));
                int lines = 0;
                // The count reaches LongestWalk only while the story can still go on, so a story
                // that runs in circles leaves here and fails the check below.
                while (story.CanContinue() && ++lines < LongestWalk) {
                    story.Continue();
                    if (!story.CurrentChoices().empty()) story.Choose(dice() % story.CurrentChoices().size());
                }
                EXPECT_LT(lines, LongestWalk) << path;
                // These are the tags of the last line read: it must carry this one and no other.
                ASSERT_EQ(story.CurrentTags(), std::vector<std::string>{"statusOffline"}) << path;
            }
            EXPECT_EQ(troubles, std::set<std::string>()) << path;
        }
}

// Without any story the list of people is empty, which GoogleTest would otherwise count as a
// failure.
GTEST_ALLOW_UNINSTANTIATED_PARAMETERIZED_TEST(People);
// The folder's name becomes part of the test's name, so it must be unique and made of letters,
// digits and underscores.
INSTANTIATE_TEST_SUITE_P(Stories, People, testing::ValuesIn(FindPeople()),
                         [](const auto& info) { return info.param.filename().string(); });
