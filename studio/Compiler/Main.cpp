// Compiles a story, or plays it in the terminal.
//
//   story-compiler chapter.story [chapter.json]
//   story-compiler --read a chapter.story       as a reader sees it who takes every answer a (b, c, random)
//   story-compiler --walk 1000 chapter.story    plays it 1,000 times with random answers and tells what goes wrong

#include "engine/Story/Story.h"
#include "studio/Compiler/StoryCompiler.h"

#include <fmt/format.h>
#include <fstream>
#include <iostream>
#include <map>
#include <random>
#include <sstream>

namespace {

constexpr int LongestWalk = 20'000;  // lines

std::mt19937 dice(1);

int Pick(std::string_view taste, int count) {
    if (taste == "random") return static_cast<int>(dice() % count);
    return std::min(taste[0] - 'a', count - 1);
}

/// Without the id, the price and the sign in front of the words.
std::string_view Words(std::string_view answer) {
    for (std::string_view mark : {"ID ", "$"}) {
        if (!answer.starts_with(mark)) continue;
        answer.remove_prefix(mark.size());
        answer.remove_prefix(std::min(answer.find(' '), answer.size() - 1) + 1);
    }
    if (answer.starts_with("&")) answer.remove_prefix(1);
    return answer;
}

std::string TagsOf(const Story& story) {
    std::string tags;
    for (const std::string& tag : story.CurrentTags())
        if (!tag.starts_with("id=")) tags += (tags.empty() ? "   #" : " #") + tag;
    return tags;
}

void Read(Story& story, std::string_view taste) {
    while (true) {
        while (story.CanContinue()) {
            std::string_view line = story.Continue();
            if (line.starts_with("NPC: ")) line.remove_prefix(5);
            // Tags without text belong to the answer above.
            std::cout << (line.empty() ? "" : "\n") << line << TagsOf(story);
        }
        const auto& choices = story.CurrentChoices();
        if (choices.empty()) break;
        int choice = Pick(taste, static_cast<int>(choices.size()));
        std::cout << "\n          > " << Words(choices[choice].Text);
        story.Choose(choice);
    }
    std::cout << "\n";
}

/// Returns the number of different things that went wrong.
size_t Walk(const std::string& json, int times) {
    std::map<std::string, int> troubles;
    std::string start = Story(json).SaveState();
    Story story(json);
    story.AddErrorHandler([&](std::string_view message, StoryErrorType) { troubles[std::string(message)]++; });
    for (int i = 0; i < times; i++) {
        story.LoadState(start);
        int lines = 0;
        for (; lines < LongestWalk; lines++) {
            if (story.CanContinue())
                story.Continue();
            else if (story.CurrentChoices().empty())
                break;
            else
                story.Choose(Pick("random", static_cast<int>(story.CurrentChoices().size())));
        }
        if (lines == LongestWalk) troubles["the story has no end"]++;
    }
    std::cout << fmt::format("{} walks, {} troubles\n", times, troubles.size());
    for (const auto& [message, count] : troubles)
        std::cout << fmt::format("{} times: {}\n", count, message);
    return troubles.size();
}

int Run(std::vector<std::string> words) {
    std::string mode, value;
    if (words.size() == 3 && words[0].starts_with("--")) {
        mode = words[0], value = words[1];
        words.erase(words.begin(), words.begin() + 2);
    }
    bool isReading = mode == "--read" && (value == "a" || value == "b" || value == "c" || value == "random");
    bool isWalking =
        mode == "--walk" && !value.empty() && value.size() < 9 && value.find_first_not_of("0123456789") == value.npos;
    if (words.empty() || words.size() > 2 || (!mode.empty() && !isReading && !isWalking)) {
        std::cerr << "story-compiler [--read a|b|c|random] [--walk N] chapter.story [chapter.json]\n";
        return 2;
    }

    std::ifstream file(words[0]);
    std::stringstream source;
    if (!file || !(source << file.rdbuf())) {
        std::cerr << "can't read " << words[0] << "\n";
        return 1;
    }
    CompiledStory compiled = CompileStory(source.str(), words[0]);
    for (const StoryMistake& mistake : compiled.Mistakes)
        std::cerr << mistake.ToString() << "\n";
    if (!compiled.Mistakes.empty()) return 1;

    std::string json = compiled.Root.dump();
    if (isWalking) return Walk(json, std::stoi(value)) ? 1 : 0;
    if (isReading) {
        Story story(json);
        Read(story, value);
        return 0;
    }
    if (words.size() == 1) {
        std::cout << json << "\n";
        return 0;
    }
    std::ofstream out(words[1]);
    if (out << json << std::flush) return 0;
    std::cerr << "can't write " << words[1] << "\n";
    return 1;
}

}  // namespace

int main(int count, char** words) {
    try {
        return Run({words + 1, words + count});
    } catch (const std::exception& error) {
        std::cerr << error.what() << "\n";
        return 1;
    }
}
