/*
 * Writes small source folders and follows them through the packer: ReadPeople collects people and
 * mistakes, Catalogue turns the people into recipes, and Shelf packs recipes into files and keeps
 * the index. Each test has its own folder, with the sources under people. Most tests start from
 * sources without mistakes and change one detail with Change, so what is told or packed
 * differently comes from that detail. Several expectations name a line of the sources, so the line
 * breaks in the written texts are part of the tests.
 */
#include "engine/Assets/Bundle.h"
#include "engine/Core/Error.h"
#include "studio/Packer/Catalogue.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Shelf.h"
#include "tests/TempFolder.h"

#include <fmt/format.h>
#include <future>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace fs = std::filesystem;

namespace {

// Built once for all tests, and only read. The unnamed namespace keeps it apart from the function
// of this name in EdgeSet.cpp.
const Kit& TheKit() {
    static const Kit kit(SOURCE_DIR "/studio");
    return kit;
}

/// The smallest files that can be packed; `more` is added to the facts.
void WritePerson(const fs::path& people, const std::string& id, const std::string& group,
                 std::initializer_list<const char*> languages, const std::string& more) {
    const fs::path folder = people / id;
    Disk::Write(folder / "character.json",
                fmt::format("{{\"sexTag\": \"female\",\n \"zodiac\": \"Leo\",\n \"lastChapter\": 0{}}}\n", more));
    for (const char* language : languages)
        Disk::Write(folder / fmt::format("about.{}.json", language),
                    "{\"name\": \"Gia\",\n \"fullName\": \"Gia Reed\",\n \"age\": 30,\n \"short\": \"s\",\n \"long\": "
                    "\"l\"}\n");
    Disk::Write(folder / "figure.json",
                "{\"parts\": {\"neck\": \"f\",\n \"face\": \"oval\",\n \"eyes\": \"cat\"},\n \"colours\": {\"skin\": "
                "\"#F0BE9C\", \"hair\": \"#2A2128\", \"iris\": \"#7A5230\"}}\n");
    Disk::Write(
        folder / "photos.json",
        fmt::format("[\n {{\"id\": \"{}p1\", \"free\": true, \"hot\": false,\n  \"place\": \"cafe\", \"view\": [0, 0, "
                    "1080], \"size\": [54, 68],\n  \"camera\": \"scale(0.05)\"}}\n]\n",
                    group));
}

/// The smallest chapter that the game can play.
void WriteChapter(const fs::path& person, int number, const char* language, bool hasDate) {
    const std::string id = person.filename().string();
    std::string text = fmt::format(
        "VAR player_name = \"you\"\nVAR character_name = \"Gia\"\nVAR character_name_short = \"Gia\"\n-> S{0}\n\n=== "
        "S{0}\n"
        "CMD # statusOnline\nNPC: Hello.\n* [ID s{0}_c1_a &Yes]\n  NPC: Good.\n* [ID s{0}_c1_b &No]\n  NPC: Good.\n"
        "- NPC: Look.\n",
        number);
    if (number == 1) text += fmt::format("CMD # image={}p1\n", id);
    // The date visits two places with the same emotion, so a difference between cafe and rooftop
    // can only come from the place.
    if (hasDate)
        text += fmt::format(
            "CMD # startCutscene # cutscene_id={}d1 # type=cutscene_date_start\nCMD # changeBG=cafe\n"
            "NPC: You came. # emotion=smile\nCMD # changeBG=rooftop\nNPC: The city. # emotion=smile\n"
            "CMD # endCutscene # type=cutscene_date_end # progressPoints=5\nNPC: Home.\n",
            id);
    Disk::Write(person / fmt::format("chapter-{}.{}.story", number, language), text + "CMD # statusOffline\n-> END\n");
}

/// One person, "gia", with a chapter, a date and a photo.
void WriteSmallSources(const fs::path& people) {
    WritePerson(people, "gia", "gia", {"en"}, "");
    WriteChapter(people / "gia", 1, "en", true);
}

// GoogleTest makes a new fixture for each test, so no test sees the files of another.
class PackerTests : public testing::Test {
protected:
    // Changes the first match only: "emotion=smile" stands twice in a chapter with a date, and the
    // second one stays.
    void Change(const std::string& file, std::string_view from, std::string_view to) {
        std::string text = Disk::Read(_people / file);
        const std::size_t at = text.find(from);
        // This ends Change and not the test that called it. The failure is still counted.
        ASSERT_NE(at, text.npos) << from;
        Disk::Write(_people / file, text.replace(at, from.size(), to));
    }
    // Reads the file that the index names now, so the test sees what is on the disk and not what
    // was handed to Publish.
    BundleRef Open(const Shelf& shelf, const std::string& id) {
        return Bundle::OpenFile((_folder / shelf.Entries().at(id).file).string());
    }

    // The members are made in this order, and each path needs the one before it, so they can't
    // change places.
    const TempFolder _temp;
    const fs::path _folder = _temp.Path();
    const fs::path _people = _folder / "people";
};

// The smallest recipe: one text, under the name "text".
Recipe TextRecipe(const std::string& id, const std::string& text) {
    return {id, {{"text", text}}};
}

}  // namespace

TEST_F(PackerTests, WritesAPictureThatTwoThreadsDrawAtOnce) {
    // Both threads write the same bytes to the same file, so whoever comes last leaves the same
    // picture. What counts is that neither fails while the other is writing.
    const auto writeOften = [this] {
        for (int i = 0; i < 500; ++i)
            Disk::Write(_folder / "picture", "the same");
    };
    // Without launch::async the work might wait for get() and run after the first, not beside it.
    auto other = std::async(std::launch::async, writeOften);
    EXPECT_NO_THROW(writeOften());
    // get() throws again what was thrown in the other thread, so a failure there is seen here.
    EXPECT_NO_THROW(other.get());
    EXPECT_EQ(Disk::Read(_folder / "picture"), "the same");
}

TEST_F(PackerTests, PaintsAPlaceForOnePhoto) {
    // Draws the same view each time, so two drawings differ by their paint alone.
    const auto drawn = [](const Json& paint) {
        return TheKit().DrawPlace("cafe", {0, 0, 1080}, 1080, "", false, paint);
    };
    // The awning has one tone. Those of the front follow their first one, and nothing else changes.
    const std::string painted = drawn({{"awning", "#102030"}, {"front", "#2F1B2C"}});
    EXPECT_THAT(drawn({}), testing::HasSubstr("\"#FF5E6E\""));
    // "#1E1224" wasn't asked for: it is a tone of the front that was worked out from "#2F1B2C".
    EXPECT_THAT(painted, testing::AllOf(testing::HasSubstr("\"#102030\""), testing::HasSubstr("\"#1E1224\""),
                                        testing::Not(testing::HasSubstr("\"#FF5E6E\""))));
    // A colour is written with seven characters whatever its value, so an equal length speaks
    // against added or lost parts.
    EXPECT_EQ(painted.size(), drawn({}).size());
}

TEST_F(PackerTests, TellsMistakesWithFileAndLine) {
    struct Case {
        const char *File, *From, *To, *Expected;
    };
    const Case cases[] = {
        {"gia/character.json", "Leo", "Lion", "character.json:2: there is no sign \"Lion\""},
        {"gia/character.json", "\"lastChapter\"", "lastChapter", "character.json:3: this is no JSON"},
        {"gia/character.json", "lastChapter", "last", "character.json:3: \"last\" is unknown"},
        {"gia/about.en.json", "30", "17", "about.en.json:3: everybody here is a grown-up"},
        {"gia/about.en.json", "\"long\"", "\"lang\"", "about.en.json:1: can't be understood"},
        {"gia/figure.json", "oval", "square", "figure.json:2: there is no part \"face square\""},
        {"gia/figure.json", "#F0BE9C", "url(x)", "figure.json:1: \"url(x)\" is no colour"},
        {"gia/photos.json", "\"cafe\"", "\"moon\"", "photos.json:3: there is no place \"moon\""},
        {"gia/photos.json", "\"size\"", "\"paint\": {\"moon\": \"#F0E0A0\"}, \"size\"",
         "photos.json:2: nothing in \"cafe\" is painted by \"moon\""},
        {"gia/photos.json", "\"size\"", "\"beside\": [[\"moon\", \"\"]], \"size\"",
         "photos.json:3: there is no part \"beside moon\""},
        {"gia/photos.json", "giap1", "../../p1", "photos.json:2: the id \"../../p1\" should look like giap1"},
        {"gia/chapter-1.en.story", "image=giap1", "image=giap7", "chapter-1.en.story:14: "},
        {"gia/chapter-1.en.story", "c1_b", "c1_a", "chapter-1.en.story:11: "},
        {"gia/chapter-1.en.story", "CMD # statusOnline\n", "", "chapter-1.en.story:6: "},
    };
    for (const Case& one : cases) {
        // Each case starts from fresh sources, so the change of the one before can't cause its
        // mistakes.
        fs::remove_all(_people);
        WriteSmallSources(_people);
        Mistakes mistakes;
        ReadPeople(_people, TheKit(), mistakes);
        // The sources must be right before the change, or the mistake found below might not come
        // from it. The message is only built on failure, so an empty list isn't read.
        ASSERT_TRUE(mistakes.empty()) << mistakes[0].ToString();

        Change(one.File, one.From, one.To);
        ReadPeople(_people, TheKit(), mistakes);
        std::string told;
        for (const StoryMistake& mistake : mistakes)
            told += mistake.ToString() + "\n";
        // Looks for a part of the text, since the folder stands before the file name and one
        // change may cause further mistakes.
        EXPECT_THAT(told, testing::HasSubstr(one.Expected));
    }
}

TEST_F(PackerTests, ATranslationHasEveryChapterAndKeepsAnswersAndTags) {
    WriteSmallSources(_people);
    // A second about file is enough to add a language, which then owes all chapters of the story.
    Disk::Write(_people / "gia/about.ru.json", Disk::Read(_people / "gia/about.en.json"));
    Mistakes mistakes;
    ReadPeople(_people, TheKit(), mistakes);
    ASSERT_EQ(mistakes.size(), 1u);
    EXPECT_THAT(mistakes[0].ToString(), testing::EndsWith("chapter-1.ru.story:1: this chapter is missing"));

    // Emptied so that the count below holds the mistakes of the second reading alone.
    mistakes.clear();
    WriteChapter(_people / "gia", 1, "ru", true);
    Change("gia/chapter-1.ru.story", "emotion=smile", "emotion=laugh");
    ReadPeople(_people, TheKit(), mistakes);
    ASSERT_EQ(mistakes.size(), 1u);
    EXPECT_THAT(mistakes[0].ToString(), testing::HasSubstr("chapter-1.ru.story:17: "));
}

TEST_F(PackerTests, ADateIsLitByItsPlaces) {
    WriteSmallSources(_people);
    Mistakes mistakes;
    const auto people = ReadPeople(_people, TheKit(), mistakes);
    const std::vector<Recipe> recipes = Catalogue(TheKit(), people).Write(mistakes);
    ASSERT_TRUE(mistakes.empty());
    // An unknown id gives "missing", so the comparison fails with a readable text. The first asset
    // must be a text, or std::get throws.
    const auto textOf = [&](const std::string& id) {
        const auto found = std::ranges::find(recipes, id, &Recipe::Id);
        return found == recipes.end() ? "missing" : std::get<std::string>(found->Assets.at(0).What);
    };

    // The person looks to the left, where the café has its lamps; the rooftop's light comes from the other side.
    EXPECT_EQ(
        textOf("stories/gia/manifests/cutscenes/giad1"),
        "{\"cutsceneId\":\"giad1\",\"backgroundIds\":[\"cafe\",\"rooftop_turned\"],\"characterEmotions\":[\"smile\","
        "\"smile_rooftop\"],\"version\":{\"major\":1,\"minor\":0,\"patch\":0},\"languages\":[\"en\"]}");
    // The manifest and the chapter must name the same pictures: rooftop is turned and has its own
    // emotion, cafe stays as written. The quote behind cafe shows that nothing was added to the
    // name.
    const std::string story = textOf("stories/gia/chapters/en/1");
    for (const char* tag : {"changeBG=rooftop_turned", "emotion=smile_rooftop", "changeBG=cafe\""})
        EXPECT_THAT(story, testing::HasSubstr(tag));
    // What the chapter names must also be packed, so both pictures need a recipe.
    for (const char* id : {"graphics/backgrounds/rooftop_turned", "characters/gia/emotions/smile_rooftop"})
        EXPECT_NE(std::ranges::find(recipes, id, &Recipe::Id), recipes.end()) << id;
}

TEST_F(PackerTests, APersonChangesClothesWhereADateMovesOn) {
    WriteSmallSources(_people);
    // The added object stands beside "parts" and "colours"; the last bracket of the old text still
    // closes the file.
    Change("gia/figure.json", "\"#7A5230\"}",
           "\"#7A5230\"}, \"date\": {\"at\": {\"rooftop\": {\"parts\": {\"hat\": \"beanie\"}}}}");
    Mistakes mistakes;
    const auto people = ReadPeople(_people, TheKit(), mistakes);
    const auto gia = std::ranges::find(people, "gia", &PersonSource::Id);
    ASSERT_TRUE(mistakes.empty() && gia != people.end());
    // The hat belongs to the rooftop alone: asking for the café gives the same person without it.
    EXPECT_EQ(gia->OnDate("rooftop").Parts["hat"].Name, "beanie");
    EXPECT_FALSE(gia->OnDate("cafe").Parts.contains("hat"));
}

TEST_F(PackerTests, OnlyWhatChangedIsPackedAndAlwaysWhole) {
    // This shelf is gone after the line, so the next one can know the three bundles only from the
    // folder.
    Shelf(_folder).Publish({TextRecipe("a", "1"), TextRecipe("b", "1"), TextRecipe("c", "1")});

    Shelf shelf(_folder);
    // A copy, since the test needs the old file names after the entries have changed.
    const auto before = shelf.Entries();
    // "a" has a new text and is packed, "b" is the same and is kept, "c" isn't in the list and is
    // dropped.
    const Shelf::Result result = shelf.Publish({TextRecipe("a", "2"), TextRecipe("b", "1")});
    EXPECT_EQ(result.Baked, 1);
    EXPECT_EQ(result.Kept, 1);
    EXPECT_FALSE(shelf.Has("c"));
    EXPECT_EQ(Open(shelf, "a")->Load<TextAsset>("text")->Text, "2");
    EXPECT_EQ(shelf.Entries().at("a").hash, Disk::Hash(Disk::Read(_folder / shelf.Entries().at("a").file)));
    // The old file of "a" outlives this Publish and is gone after the next one that succeeds, as
    // the last check shows.
    EXPECT_TRUE(fs::exists(_folder / before.at("a").file)) << "it may be in a download";

    const std::string index = Disk::Read(_folder / "index.json");
    Recipe broken = TextRecipe("b", "3");
    // Two assets of one name can't be packed. The good "a" in the same list must not be published
    // either: the index stays as it was, byte for byte, and a new shelf still reads "2".
    broken.Assets.push_back({"text", "a second one of this name"});
    EXPECT_THROW(shelf.Publish({TextRecipe("a", "3"), broken}), Error);
    EXPECT_EQ(Disk::Read(_folder / "index.json"), index);
    EXPECT_EQ(Open(Shelf(_folder), "a")->Load<TextAsset>("text")->Text, "2");

    // The second argument names bundles to keep though they aren't in the list. Without it "b"
    // would be dropped, as "c" was above.
    shelf.Publish({TextRecipe("a", "4")}, [](const std::string& id) { return id == "b"; });
    EXPECT_TRUE(shelf.Has("b"));
    EXPECT_FALSE(fs::exists(_folder / before.at("a").file));
}

TEST_F(PackerTests, VoicesAreSpokenWithoutAShell) {
    // A shell would act on the semicolon, the quotes, $HOME and the backticks, and a reader of
    // markup on <b> and &. Here all of them are plain words to speak.
    const Speech speech{"Hello; rm -rf \"$HOME\" <b>& `you`. Good night.", "en+f3"};
    const std::string sound = speech.Record();
    const ClipPtr clip = Clip::FromBytes("v", sound);
    EXPECT_FALSE(clip->IsStandIn());
    // More than a second and a half of sound speaks for more than the first word.
    EXPECT_GT(clip->Seconds(), 1.5);
    // An unknown voice is an error; no other voice takes its place.
    EXPECT_THROW((Speech{"Hello.", "no such voice"}.Record()), Error);
}

TEST_F(PackerTests, EachLanguageHasItsOwnPeopleAndChapters) {
    // The counts per language allow Russian to end a chapter earlier, so the absent chapter 11 is
    // no mistake.
    WritePerson(_people, "gia", "gia", {"en", "ru"}, ", \"languages\": {\"en\": 11, \"ru\": 10}");
    for (int chapter = 1; chapter <= 11; ++chapter)
        WriteChapter(_people / "gia", chapter, "en", false);
    for (int chapter = 1; chapter <= 10; ++chapter)
        WriteChapter(_people / "gia", chapter, "ru", false);
    // No chapters are written for twin: she shares those of the group "gia", and the settings list
    // both under one story.
    WritePerson(_people, "twin", "gia", {"en", "ru"}, ", \"group\": \"gia\"");
    WritePerson(_people, "solo", "solo", {"en"}, ", \"languages\": {\"en\": 1}");
    WriteChapter(_people / "solo", 1, "en", false);
    Mistakes mistakes;
    const auto people = ReadPeople(_people, TheKit(), mistakes);
    const std::vector<Recipe> recipes = Catalogue(TheKit(), people).Write(mistakes);
    ASSERT_TRUE(mistakes.empty()) << mistakes[0].ToString();

    const auto settings = std::ranges::find(recipes, "settings/game_settings", &Recipe::Id);
    // The settings hold one asset per language, English first. Solo has no Russian text, so
    // Russian has two people where English has three.
    const Json english = ParseJson(std::get<std::string>(settings->Assets.at(0).What));
    const Json russian = ParseJson(std::get<std::string>(settings->Assets.at(1).What));
    EXPECT_EQ(english["characters"].size(), 3u);
    EXPECT_EQ(russian["characters"].size(), 2u);
    EXPECT_EQ(
        english["storiesManifest"]["charactersForStoriesId"][0].dump(),
        "{\"groupId\":\"gia\",\"chaptersAmount\":11,\"targetGender\":\"any\",\"charactersIds\":[\"gia\",\"twin\"]}");
    EXPECT_EQ(russian["storiesManifest"]["charactersForStoriesId"][0]["chaptersAmount"], 10);
    const auto last = std::ranges::find(recipes, "stories/gia/chapters/en/11", &Recipe::Id);
    ASSERT_NE(last, recipes.end());
    // The name is put together from the group, the chapter and the language in capitals.
    EXPECT_EQ(last->Assets.at(0).Name, "gia_CH11_EN");
}
