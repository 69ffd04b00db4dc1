/*
 * Checks the small parsers and price tables behind a chat by feeding them literal input, mostly as
 * tables of input and expected result. Lines, answers and tags are plain text that is split by
 * position and separators. The tests of dates and chapter ids go further and build a compiled
 * story or a bundle in memory. The config tests fix which entry wins when several match.
 */
#include "engine/Core/RecordJson.h"
#include "engine/Story/Story.h"
#include "game/AssetBundles/BundlesHandler.h"
#include "game/Chat/InkSave/ChatResourceLoader.h"
#include "game/Chat/InkStoryUtil.h"
#include "game/Chat/InkTags/CharEmojiData.h"
#include "game/Chat/InkTags/MessageMetadata.h"
#include "game/Chat/InkTags/TagsUtil.h"
#include "game/Chat/Parsing/BaseChoicesParser.h"
#include "game/Chat/Parsing/DialogueLineParser.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/Chat/AudioMessagePricesConfig.h"
#include "game/DataClasses/Chat/PhotoPricesConfig.h"
#include "game/DataClasses/Chat/StoryTimings.h"
#include "studio/Compiler/StoryCompiler.h"

#include <gmock/gmock.h>

TEST(ChatGrammarTest, Lines) {
    // The speaker, the colon and one more character are cut off, whatever that character is, so
    // "NPC:Hello" loses its H. The Cyrillic case shows that a whole character goes and not one
    // byte. A leading & is dropped too, and later colons stay in the text.
    const std::pair<const char*, const char*> spoken[] = {{"NPC: Hello", "Hello"},   {"NPC:Hello", "ello"},
                                                          {"NPC:Привет", "ривет"},   {"NPC:", ""},
                                                          {"Player: &Sure", "Sure"}, {"Mike: At 9:30", "At 9:30"}};
    for (const auto& [line, text] : spoken)
        EXPECT_EQ(DialogueLineParser::TryParse(line).value().dialogueLine, text);
    // CMD rules a line out even in the middle of its text, and so does the star of a choice.
    for (const char* line : {"NPC: about CMD", "* [Yes]: no", "CMD", ""})
        EXPECT_FALSE(DialogueLineParser::TryParse(line)) << line;
}

TEST(ChatGrammarTest, Answers) {
    const struct {
        const char *Text, *Id, *Answer, *Tier;
        // An answer without $ costs nothing and has no tier. A $ with an unknown or empty key
        // falls back to default_price, which is 120. "IDEAL answer text" shows that a first word
        // which merely begins with ID is taken as the marker, so the next word becomes the id.
        int Price;
    } cases[] = {{"ID 7 $price_1 &Tell me more", "7", "Tell me more", "price_1", 69},
                 {"$price_2 Sure", "", "Sure", "price_2", 99},
                 {"$nokey Sure", "", "Sure", "default_price", 120},
                 {"IDEAL answer text", "answer", "text", "", 0},
                 {"Hello there", "", "Hello there", "", 0},
                 {"ID 7", "7", "", "", 0},
                 {"ID 7 $", "7", "", "default_price", 120}};
    for (const auto& one : cases) {
        const InkChoiceVO choice = BaseChoicesParser::Parse(StoryChoice{one.Text});
        EXPECT_THAT(std::tie(choice.id, choice.answer, choice.priceTier, choice.price),
                    testing::FieldsAre(one.Id, one.Answer, one.Tier, one.Price));
    }
}

TEST(ChatGrammarTest, Tags) {
    // The argument ends at the second equals sign, and the first of two equal tags counts, so "a"
    // gives "b" and neither "b=c" nor "d".
    const MessageMetadata tags({"a=b=c", "a=d", "image=p7,p8", "statusOnline"});
    EXPECT_EQ(tags.TryGetArgumentForTag("a"), "b");
    EXPECT_EQ(TagsUtil::GetIdFromMetadata(tags), "p7");
    // Exactly two pairs are needed. The key of a pair decides its points: 10 for the right one and
    // 0 for an unknown one.
    EXPECT_THAT(TagsUtil::TryParseEmoji("(smile,choose_right_emoji)(heart,unknown)").value(),
                testing::FieldsAre("smile", 10, "heart", 0));
    for (const char* broken : {"(smile,)(heart,k2)", "(smile,k1)", "((smile,k1)(heart,k2)", ""})
        EXPECT_FALSE(TagsUtil::TryParseEmoji(broken)) << broken;
    EXPECT_THAT(CharEmojiData(" kiss , emoji_love"), testing::FieldsAre("emoji_love", "kiss", true));
    EXPECT_FALSE(CharEmojiData(",key").isValid);
}

TEST(ChatGrammarTest, ADateIsFoundOnTheWayOrInItsOwnKnot) {
    // S1 leads to date one and then into ROUND, which repeats forever, so the search has to notice
    // the loop. No path leads to TWO; its date can be found only by looking into the knot itself.
    const std::string json = CompileStory(R"(-> S1
=== S1
* [Go]
- CMD # startCutscene # cutscene_id=one
-> ROUND
=== ROUND
+ [Again]
- -> ROUND
=== TWO
CMD # startCutscene # cutscene_id=two
-> END
)",
                                          "test")
                                 .Root.dump();
    for (const auto& [id, isThere] : {std::pair{"One", true}, {"Two", true}, {"three", false}}) {
        // Each search gets a new story, since skipping moves the story forward. Ids match
        // regardless of case, as "One" finds one.
        Story story(json);
        EXPECT_EQ(InkStoryUtil::TrySkipTillCutscene(story, id), isThere) << id;
    }
}

TEST(ChatGrammarTest, ChapterIdsAreComparedAsAWhole) {
    // The path of chapter 1 is a prefix of this one, so a comparison of beginnings would wrongly
    // return chapter 10 when chapter 1 is asked for.
    const std::string bytes = BundleWriter("stories/g/manifests/10").AddText("m", R"({"chapterNumber":10})").Write();
    BundlesHandler bundles;
    bundles.FillBundlesList({Bundle::Open({bytes.begin(), bytes.end()})});
    const CharacterInfo mia({"mia"}, "g");
    EXPECT_EQ(ChatResourceLoader(bundles).LoadManifest(mia, 10).chapterNumber, 10);
    EXPECT_THROW(ChatResourceLoader(bundles).LoadManifest(mia, 1), Error);
}

TEST(ChatConfigTest, TheMostSpecificWaitCounts) {
    auto timings = ReadJson<StoryTimings>(R"({"Time":60,"GroupsScopes":[{"Id":"shared","Ids":["g2"]}],"GroupsTimings":[
        {"Id":"g1","OfflineTimes":[{"Session":2,"Time":0}]},{"Id":"g2","Time":5},{"Id":"shared","Time":45}]})");
    // A wait of 0 for session 2 is a real value and must not fall through to the general 60, which
    // session 3 gets.
    EXPECT_EQ(timings.TryGetCharOfflineTime("g1", 2), 0);
    EXPECT_EQ(timings.TryGetCharOfflineTime("g1", 3), 60);
    // The scope that g2 belongs to beats its own entry: 45 and not 5.
    EXPECT_EQ(timings.TryGetCharOfflineTime("g2", 2), 45);
    // A negative general time means that there is no wait to report, which differs from a wait of
    // 0.
    timings.Time = -1;
    EXPECT_EQ(timings.TryGetCharOfflineTime("g1", 3), std::nullopt);
}

TEST(ChatConfigTest, PricesOfMedia) {
    PhotoPricesConfig photos;
    photos.PricesByIndex = {{3, {1, 1}}, {3, {2, 2}}, {0, {9, 9}}};
    photos.PricesByCharacter = {{{"mia"}, {{"old", {3, 3}}}}, {{"mia"}, {{"p", {0, 0}}}}, {{"mia"}, {}}};
    // A price of 0 set for the character counts as a price and isn't replaced by the one for the
    // index.
    EXPECT_EQ(photos.GetPrice("p", "mia", 2).gems, 0);
    // The later entry for mia that has prices replaces the earlier one, so "old" is no longer
    // known and the index decides. Index 2 reads the entries numbered 3, of which the later one,
    // with 2 gems, wins.
    EXPECT_EQ(photos.GetPrice("old", "mia", 2).gems, 2);
    // Index -1 doesn't pick the entry numbered 0, which would give 9.
    EXPECT_EQ(photos.GetPrice("p", "leo", -1).gems, 100);

    auto voices = AudioMessagePricesConfig::CreateDefault();
    // Reversing the list shows that the lookup doesn't rely on sorted thresholds. A threshold
    // includes its own length: 20 seconds cost 100 and 21 already 150.
    std::ranges::reverse(voices.priceValueForLengthThreshold);
    for (const auto& [seconds, gems] : {std::pair{20, 100}, {21, 150}, {91, 300}})
        EXPECT_EQ(voices.GetPrice(AudioMessageType::Default, seconds).gems, gems);
    EXPECT_EQ(voices.GetPrice(AudioMessageType::Hot, 35), (AudioMessagePrice{375, 20}));
    EXPECT_EQ(voices.GetPrice(AudioMessageType::Hot, 0).gems, 300);
}
