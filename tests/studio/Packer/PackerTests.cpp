#include "engine/Assets/Bundle.h"
#include "engine/Core/Error.h"
#include "studio/Packer/Catalogue.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Shelf.h"
#include "tests/TempFolder.h"
#include "tests/studio/Packer/EdgeSet.h"

#include <future>
#include <gmock/gmock.h>
#include <gtest/gtest.h>

namespace fs = std::filesystem;

namespace {

class PackerTests : public testing::Test {
protected:
    void Change(const std::string& file, std::string_view from, std::string_view to) {
        std::string text = Disk::Read(_people / file);
        const std::size_t at = text.find(from);
        ASSERT_NE(at, text.npos) << from;
        Disk::Write(_people / file, text.replace(at, from.size(), to));
    }
    BundleRef Open(const Shelf& shelf, const std::string& id) {
        return Bundle::OpenFile((_folder / shelf.Entries().at(id).file).string());
    }

    const TempFolder _temp;
    const fs::path _folder = _temp.Path();
    const fs::path _people = _folder / "people";
};

Recipe TextRecipe(const std::string& id, const std::string& text) {
    return {id, {{"text", text}}};
}

}  // namespace

TEST_F(PackerTests, WritesAPictureThatTwoThreadsDrawAtOnce) {
    const auto writeOften = [this] {
        for (int i = 0; i < 500; ++i)
            Disk::Write(_folder / "picture", "the same");
    };
    auto other = std::async(std::launch::async, writeOften);
    EXPECT_NO_THROW(writeOften());
    EXPECT_NO_THROW(other.get());
    EXPECT_EQ(Disk::Read(_folder / "picture"), "the same");
}

TEST_F(PackerTests, PaintsAPlaceForOnePhoto) {
    const auto drawn = [](const Json& paint) {
        return TheKit().DrawPlace("cafe", {0, 0, 1080}, 1080, "", false, paint);
    };
    // The awning has one tone. Those of the front follow their first one, and nothing else changes.
    const std::string painted = drawn({{"awning", "#102030"}, {"front", "#2F1B2C"}});
    EXPECT_THAT(drawn({}), testing::HasSubstr("\"#FF5E6E\""));
    EXPECT_THAT(painted, testing::AllOf(testing::HasSubstr("\"#102030\""), testing::HasSubstr("\"#1E1224\""),
                                        testing::Not(testing::HasSubstr("\"#FF5E6E\""))));
    EXPECT_EQ(painted.size(), drawn({}).size());
}

TEST_F(PackerTests, TellsMistakesWithFileAndLine) {
    struct Case {
        const char *File, *From, *To, *Expected;
    };
    const Case cases[] = {
        {"gia/character.json", "Leo", "Lion", "character.json:2: there is no sign \"Lion\""},
        {"gia/character.json", "\"lastChapter\"", "lastChapter", "character.json:3: this is no JSON"},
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
        fs::remove_all(_people);
        WriteSmallSources(_people);
        Mistakes mistakes;
        ReadPeople(_people, TheKit(), mistakes);
        ASSERT_TRUE(mistakes.empty()) << mistakes[0].ToString();

        Change(one.File, one.From, one.To);
        ReadPeople(_people, TheKit(), mistakes);
        std::string told;
        for (const StoryMistake& mistake : mistakes)
            told += mistake.ToString() + "\n";
        EXPECT_THAT(told, testing::HasSubstr(one.Expected));
    }
}

TEST_F(PackerTests, ATranslationHasEveryChapterAndKeepsAnswersAndTags) {
    WriteSmallSources(_people);
    Disk::Write(_people / "gia/about.ru.json", Disk::Read(_people / "gia/about.en.json"));
    Mistakes mistakes;
    ReadPeople(_people, TheKit(), mistakes);
    ASSERT_EQ(mistakes.size(), 1u);
    EXPECT_THAT(mistakes[0].ToString(), testing::EndsWith("chapter-1.ru.story:1: this chapter is missing"));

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
    const auto textOf = [&](const std::string& id) {
        const auto found = std::ranges::find(recipes, id, &Recipe::Id);
        return found == recipes.end() ? "missing" : std::get<std::string>(found->Assets.at(0).What);
    };

    // The person looks to the left, where the café has its lamps; the rooftop's light comes from the other side.
    EXPECT_EQ(
        textOf("stories/gia/manifests/cutscenes/giad1"),
        "{\"cutsceneId\":\"giad1\",\"backgroundIds\":[\"cafe\",\"rooftop_turned\"],\"characterEmotions\":[\"smile\","
        "\"smile_rooftop\"],\"version\":{\"major\":1,\"minor\":0,\"patch\":0},\"languages\":[\"en\"]}");
    const std::string story = textOf("stories/gia/chapters/en/1");
    for (const char* tag : {"changeBG=rooftop_turned", "emotion=smile_rooftop", "changeBG=cafe\""})
        EXPECT_THAT(story, testing::HasSubstr(tag));
    for (const char* id : {"graphics/backgrounds/rooftop_turned", "characters/gia/emotions/smile_rooftop"})
        EXPECT_NE(std::ranges::find(recipes, id, &Recipe::Id), recipes.end()) << id;
}

TEST_F(PackerTests, APersonChangesClothesWhereADateMovesOn) {
    WriteSmallSources(_people);
    Change("gia/figure.json", "\"#7A5230\"}",
           "\"#7A5230\"}, \"date\": {\"at\": {\"rooftop\": {\"parts\": {\"hat\": \"beanie\"}}}}");
    Mistakes mistakes;
    const auto people = ReadPeople(_people, TheKit(), mistakes);
    const auto gia = std::ranges::find(people, "gia", &PersonSource::Id);
    ASSERT_TRUE(mistakes.empty() && gia != people.end());
    EXPECT_EQ(gia->OnDate("rooftop").Parts["hat"].Name, "beanie");
    EXPECT_FALSE(gia->OnDate("cafe").Parts.contains("hat"));
}

TEST_F(PackerTests, OnlyWhatChangedIsPackedAndAlwaysWhole) {
    Shelf(_folder).Publish({TextRecipe("a", "1"), TextRecipe("b", "1"), TextRecipe("c", "1")});

    Shelf shelf(_folder);
    const auto before = shelf.Entries();
    const Shelf::Result result = shelf.Publish({TextRecipe("a", "2"), TextRecipe("b", "1")});
    EXPECT_EQ(result.Baked, 1);
    EXPECT_EQ(result.Kept, 1);
    EXPECT_FALSE(shelf.Has("c"));
    EXPECT_EQ(Open(shelf, "a")->Load<TextAsset>("text")->Text, "2");
    EXPECT_EQ(shelf.Entries().at("a").hash, Disk::Hash(Disk::Read(_folder / shelf.Entries().at("a").file)));
    EXPECT_TRUE(fs::exists(_folder / before.at("a").file)) << "it may be in a download";

    const std::string index = Disk::Read(_folder / "index.json");
    Recipe broken = TextRecipe("b", "3");
    broken.Assets.push_back({"text", "a second one of this name"});
    EXPECT_THROW(shelf.Publish({TextRecipe("a", "3"), broken}), Error);
    EXPECT_EQ(Disk::Read(_folder / "index.json"), index);
    EXPECT_EQ(Open(Shelf(_folder), "a")->Load<TextAsset>("text")->Text, "2");

    shelf.Publish({TextRecipe("a", "4")}, [](const std::string& id) { return id == "b"; });
    EXPECT_TRUE(shelf.Has("b"));
    EXPECT_FALSE(fs::exists(_folder / before.at("a").file));
}

TEST_F(PackerTests, VoicesAreSpokenWithoutAShell) {
    const Speech speech{"Hello; rm -rf \"$HOME\" <b>& `you`. Good night.", "en+f3"};
    const std::string sound = speech.Record();
    const ClipPtr clip = Clip::FromBytes("v", sound);
    EXPECT_FALSE(clip->IsStandIn());
    EXPECT_GT(clip->Seconds(), 1.5);
    EXPECT_THROW((Speech{"Hello.", "no such voice"}.Record()), Error);
}

TEST_F(PackerTests, TheEdgeSetHoldsWhatItSays) {
    PublishEdgeSet(_folder);
    const Shelf shelf(_folder);

    const Json english = ParseJson(Open(shelf, "settings/game_settings")->Load<TextAsset>("characters_en")->Text);
    const Json russian = ParseJson(Open(shelf, "settings/game_settings")->Load<TextAsset>("characters_ru")->Text);
    EXPECT_EQ(english["characters"].size(), 4u);
    EXPECT_EQ(russian["characters"].size(), 2u);
    const Json& group = english["storiesManifest"]["charactersForStoriesId"][1];
    EXPECT_EQ(
        group.dump(),
        "{\"groupId\":\"gia\",\"chaptersAmount\":11,\"targetGender\":\"any\",\"charactersIds\":[\"gia\",\"twin\"]}");
    EXPECT_EQ(russian["storiesManifest"]["charactersForStoriesId"][0]["chaptersAmount"], 10);

    EXPECT_TRUE(Open(shelf, "stories/gia/chapters/en/11")->Has("gia_CH11_EN"));
    EXPECT_TRUE(Open(shelf, "stories/anna/chapters/en/1")->Has("AnNa_CH01_EN"));
    EXPECT_TRUE(Open(shelf, "characters/anna/photos/AnNap1")->Has("AnNap1"));
    EXPECT_TRUE(shelf.Has("characters/gia/styles/winter/photos/photo_manifest"));
    EXPECT_FALSE(shelf.Has("stories/gia/chapters/ru/11"));
    EXPECT_FALSE(shelf.Has("stories/solo/chapters/en/1"));
    EXPECT_TRUE(Open(shelf, "characters/solo/chat_preview_image")->AssetNames().empty());
    EXPECT_THROW(Open(shelf, "characters/solo/photos/solop1"), Error);
}
