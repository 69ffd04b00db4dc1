/*
 * Checks the dates in the studio folder in two ways. The first reads their stories without a
 * screen and follows the answers recursively, comparing backgrounds, emotions and line format with
 * the manifest until the end tag is met. The second plays the first date of a character on the
 * screen and expects points and an empty log. Both go through ForEachDate, which finds the
 * characters by their folders and hands over one date after another.
 */
#include "engine/Story/Story.h"
#include "game/AssetBundles/ContentLoader.h"
#include "game/Chat/Extensions/StoryExtensions.h"
#include "game/Chat/InkStoryUtil.h"
#include "game/Chat/Parsing/DialogueLineParser.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "tests/game/Cutscene/DateTest.h"

#include <gmock/gmock.h>

namespace fs = std::filesystem;

/// The dates that the studio publishes.
class EveryDateTest : public DateTest {
protected:
    /// Calls `visit` for each date of each character with a story of its own.
    void ForEachDate(const std::function<void(CharacterInfo&, const CutsceneManifestTuple&)>& visit) {
        // Counted so that a wrong folder, which would yield no dates at all, fails the test
        // instead of passing it.
        int dates = 0;
        for (const auto& folder : fs::directory_iterator(SOURCE_DIR "/studio/people")) {
            if (!fs::exists(folder.path() / "chapter-1.en.story")) continue;
            CharacterInfo* person = ChatsManager::GetInfoById(folder.path().filename().string());
            ASSERT_TRUE(person) << folder;
            const auto all = Await(CutsceneContentLoader::LoadCutsceneDataIfExists(*person, {}));
            for (const CutsceneManifestTuple& date : all.value()) {
                // A failed ASSERT inside `visit` leaves just that function, so the loop has to
                // look for it and stop by itself.
                if (HasFatalFailure()) return;
                SCOPED_TRACE(date.Cutscene.cutsceneId);
                visit(*person, date);
                ++dates;
            }
        }
        EXPECT_GT(dates, 0);
    }

    /// Follows every answer from here, and counts the paths.
    static int Walk(Story& story, const CutsceneManifest& manifest, int answersLeft = 12) {
        // The limit of 500 lines ends a story that runs in a circle without a choice. It then has
        // no answers to offer and is reported below as having no end.
        for (int lines = 0; story.CanContinue() && lines < 500; ++lines) {
            const std::string text = StoryExtensions::ContinueAndTrim(story);
            const MessageMetadata tags(story.CurrentTags());
            if (!tags.IsEmpty() && tags.Tags()[0].Name == MessageMetadata::END_CUTSCENE) return 1;
            if (const auto place = tags.TryGetArgumentForTag(MessageMetadata::CHANGE_BACKGROUND))
                EXPECT_THAT(manifest.backgroundIds, testing::Contains(*place));
            if (const auto look = tags.TryGetArgumentForTag(MessageMetadata::EMOTION))
                EXPECT_THAT(manifest.characterEmotions, testing::Contains(*look));
            // Empty lines and bare commands carry nothing but tags. Other text must parse into a
            // line with content; text that can't be parsed becomes an empty line and fails.
            if (!text.empty() && text != MessageMetadata::CMD)
                EXPECT_FALSE(DialogueLineParser::TryParse(text).value_or(DialogueLineData{}).IsEmpty()) << text;
        }
        const int answers = static_cast<int>(story.CurrentChoices().size());
        // Reached without an end tag. Either the story has stopped or twelve answers in a row have
        // not led to the end, which also keeps the recursion finite when answers lead back to
        // earlier ones.
        if (answers == 0 || answersLeft == 0) {
            ADD_FAILURE() << "no end behind: " << story.CurrentText();
            return 0;
        }
        // The branches share one story object, and walking the first leaves it far behind the
        // fork, so the state is restored before each answer. Two answers that each lead to a fork
        // of three give 2 x 3 = 6 roads.
        const std::string fork = story.SaveState();
        int roads = 0;
        for (int i = 0; i < answers; ++i) {
            EXPECT_TRUE(story.LoadState(fork) && story.Choose(i));
            roads += Walk(story, manifest, answersLeft - 1);
        }
        return roads;
    }
};

TEST_F(EveryDateTest, EndsOnEveryPathInEveryLanguageAndHasItsPictures) {
    Meet();
    int roads = 0;
    for (const char* language : {"EN", "RU"}) {
        Game::LocalizationManager()->SetLanguage(language);
        Window.Pass(1);
        ForEachDate([&](CharacterInfo& person, const CutsceneManifestTuple& date) {
            // A date that isn't published in the current language is passed over, not counted as a
            // fault.
            if (!std::ranges::count(date.Cutscene.languages, BundlePathConstructor::GetLanguageCode())) return;
            const int chapter = date.Chapter.chapterNumber;
            const auto loader = MakeOwn<ContentLoader>();
            const auto text = Await(loader->LoadAssetAsync<TextAsset>(
                BundlePathConstructor::GetLocalizedStoryChapterPath(person.GroupId, chapter),
                BundlePathConstructor::GetLocalizedStoryChapterName(person.GroupId, chapter)));
            ASSERT_TRUE(text);
            Story story(text->Text);
            // The chapter begins with ordinary chat, so the story is first moved on to the start
            // of this date.
            ASSERT_TRUE(InkStoryUtil::TrySkipTillCutscene(story, date.Cutscene.cutsceneId));
            roads += Walk(story, date.Cutscene);
        });
    }
    // Makes sure that the language did change; otherwise the second round would have walked the
    // first one's texts again.
    EXPECT_EQ(BundlePathConstructor::GetLanguageCode(), "ru");
    RecordProperty("roads", roads);
}

TEST_F(EveryDateTest, TheFirstDateOfEachCharacterPlaysWithoutErrors) {
    Meet();
    ASSERT_TRUE(Play("wait StartGameScreen 30"));
    // Enough to pay for whichever answer the rotation below picks.
    SetGems(1'000'000);
    Errors.clear();
    std::size_t turn = 0;
    const CharacterInfo* last = nullptr;
    ForEachDate([&](CharacterInfo& person, const CutsceneManifestTuple& date) {
        // The dates of one character come one after another, so comparing with the previous
        // character lets just the first of them through.
        if (std::exchange(last, &person) == &person) return;
        const auto runner = MakeOwn<CutsceneRunner>();
        Await(runner->Run(person, date.Cutscene, date.Chapter.chapterNumber, CutsceneScreen::FromProfile));
        ASSERT_TRUE(Screen());
        for (int tenths = 0; tenths < 600 && !Screen()->FindBelow<CallScreen>()->IsHidden(); ++tenths)
            Window.Pass(0.1);
        // At most 600 rounds of half a second, so a date that doesn't end stops the loop after
        // five minutes of game time.
        for (int taps = 0; taps < 600 && Screen()->FindBelow<ExitCutsceneScreen>()->IsHidden(); ++taps) {
            Window.Pass(0.5, 0.25);
            const auto answers = Screen()->GetObject().FindAllBelow<ChatOptionButton>(false);
            if (answers.empty()) {
                Screen()->FindBelow<InputHandler>()->OnPointerClickedEvent();
                continue;
            }
            // `turn` runs on across forks and dates, so the choice varies: with three answers,
            // turn 4 takes index 1 and turn 5 index 2.
            ChatOptionButton& answer = *answers[turn++ % answers.size()];
            answer.OnClick(answer);
        }
        // Read before going back, because that is when the points are given.
        const float before = person.CharacterProgressController().ProgressValue();
        ASSERT_TRUE(Play("tap #BackFromDate\npass 2"));
        EXPECT_GT(person.CharacterProgressController().ProgressValue(), before);
        // Empties the list as well, so that messages of this date are not blamed on the next one.
        EXPECT_THAT(std::exchange(Errors, {}), testing::IsEmpty());
    });
}
