/*
 * Runs the small stories of a JSON file as one parameterised test. Each case is wrapped into a
 * complete ink story and played twice, once straight through and once with its state saved and
 * loaded before every step. Both runs must give the listed lines, so whatever a saved state
 * forgets shows up as a difference.
 */
#include "engine/Core/Json.h"
#include "engine/Story/Story.h"

#include <fstream>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace {

/// A small story in Elements.json, with the lines that it must give. Tags follow their line, choices stand in brackets
/// and errors begin with "!". The answers are indices, 0 when none are given.
struct Case {
    std::string Name;
    Json Data;
};
// GoogleTest finds this by the type of its argument, so it must stay in the namespace of that
// type. Failures then show the name of the case.
void PrintTo(const Case& test, std::ostream* out) {
    *out << test.Name;
}

std::vector<Case> ReadCases() {
    std::vector<Case> cases;
    for (Json& data : Json::parse(std::ifstream(SOURCE_DIR "/tests/engine/Story/Elements.json"))) {
        cases.push_back({data["name"], data});
    }
    return cases;
}

// "Hi" with the tags a and b becomes "Hi #a #b".
std::string WithTags(std::string text, const std::vector<std::string>& tags) {
    for (const std::string& tag : tags)
        text += " #" + tag;
    return text;
}

std::vector<std::string> Play(Story& story, const std::vector<int>& answers, bool isSavedOften = false) {
    std::vector<std::string> lines;
    std::vector<std::string> errors;
    // The handler refers to a local list, so the story must not report anything after this
    // function returns. Errors wait there until the line that caused them has been added.
    story.AddErrorHandler(
        [&](std::string_view message, StoryErrorType) { errors.push_back("!" + std::string(message)); });
    // The limit of 100 ends stories that run in circles.
    for (size_t answer = 0; lines.size() < 100;) {
        if (isSavedOften) EXPECT_TRUE(story.LoadState(story.SaveState()));
        if (story.CanContinue()) {
            std::string text = story.Continue();
            lines.push_back(WithTags(text, story.CurrentTags()));
            lines.insert(lines.end(), errors.begin(), errors.end());
            errors.clear();
            continue;
        }
        // With neither a line nor a choice left, the story is over.
        if (story.CurrentChoices().empty()) break;
        std::string choices;
        for (const StoryChoice& choice : story.CurrentChoices()) {
            choices += (choices.empty() ? "[" : " [") + WithTags(choice.Text, choice.Tags) + "]";
        }
        lines.push_back(choices);
        // With the answers {1}, the first question takes 1 and later ones take 0.
        story.Choose(answer < answers.size() ? answers[answer] : 0);
        ++answer;
    }
    return lines;
}

class StoryElementsTest : public testing::TestWithParam<Case> {};

TEST_P(StoryElementsTest, GivesItsLines) {
    const Json& data = GetParam().Data;
    // A container ends with its named parts or null, so the knots come last.
    Json root = {data["start"], data.value("end", Json("done")), data.value("knots", Json())};
    Json json = {{"inkVersion", 21}, {"root", root}, {"listDefs", data.value("lists", Json::object())}};
    const auto answers = data.value("answers", std::vector<int>());
    const auto lines = data["lines"].get<std::vector<std::string>>();
    // Two stories, because playing changes the state.
    Story story(json.dump()), reloaded(json.dump());
    EXPECT_EQ(Play(story, answers), lines);
    EXPECT_EQ(Play(reloaded, answers, true), lines) << "a saved state lacks something";
}

INSTANTIATE_TEST_SUITE_P(All, StoryElementsTest, testing::ValuesIn(ReadCases()));

}  // namespace
