/*
 * Checks collections that map ids to items, and families that combine several such collections.
 * The items come from lists in the code, from JSON files or from screen descriptions that the
 * tests write themselves. Failures show in two ways: a family logs ids that some of its groups
 * lack, while lookups and duplicate ids in files throw.
 */
#include "game/PopUps/People/NewAvatarsPopup.h"
#include "game/Utils/GameMechanicsGroup/GameMechanicsGroupComponents.h"
#include "tests/game/Screens/GameSceneTest.h"

using testing::ElementsAre;
using testing::IsEmpty;
using Texts = GameMechanicsGroupSimpleCollection<std::string>;

namespace {

struct FamilyOfTest : GameMechanicsGroup {
    explicit FamilyOfTest(std::vector<const IGameMechanicsGroupComponents*> groups) { Init(std::move(groups)); }
};

struct SettingsOfTest {
    std::string id;
    int Size = 0;
    RECORD(SettingsOfTest, id, Size)
};
using PackagedSettings = GameMechanicsGroupResourcesConfigs<SettingsOfTest>;

class GameMechanicsGroupTest : public StudioTest {};
class GameMechanicsGroupScreensTest : public GameSceneTest {};

TEST_F(GameMechanicsGroupTest, TheFirstGroupDecidesWhichIdsExistAndMissingOnesAreLogged) {
    const Texts adverts("adverts", {{"b", "Video"}, {"a", "Film"}});
    const Texts sources("sources", {{"b", "B"}, {"c", "C"}});
    const Texts colours("colours", {std::pair{"b", "red"}});
    const FamilyOfTest family({&adverts, &sources, &colours});

    // The ids and their order come from the first group, so c is unknown although another group
    // has it.
    EXPECT_THAT(family.GetIds(), ElementsAre("b", "a"));
    EXPECT_TRUE(family.HasId("a"));
    EXPECT_FALSE(family.HasId("c"));
    // There is one error for each incomplete id, naming the groups that lack it; b is in all three
    // and causes none.
    EXPECT_EQ(Errors.size(), 2U);
    EXPECT_THAT(Errors[0], testing::MatchesRegex("Id a is absent in \\[sources, colours\\] of .*FamilyOfTest"));
    EXPECT_THAT(Errors[1], testing::MatchesRegex("Id c is absent in \\[adverts, colours\\] of .*FamilyOfTest"));
}

TEST_F(GameMechanicsGroupTest, AnItemIsFoundByItsIdAndBack) {
    const Texts sources("sources", {{"a", "Same"}, {"b", "Other"}, {"c", "Same"}});
    EXPECT_EQ(sources.Get("b"), "Other");
    EXPECT_EQ(sources.GetElementId("Other"), "b");
    EXPECT_THROW(sources.Get("d"), Error);
    // Two ids share this item, so the way back is ambiguous and must throw instead of picking one.
    EXPECT_THROW(sources.GetElementId("Same"), Error);
    EXPECT_THROW(sources.GetElementId("None"), Error);
}

TEST_F(GameMechanicsGroupTest, PackagedFilesContainTheirIds) {
    Write("Family/First.json", R"({"id": "a", "Size": 3})");
    // The id is read from the content, not from the file name. A missing Size is no error.
    Write("Family/Second.json", R"({"id": "b"})");
    const PackagedSettings settings("Family", &SettingsOfTest::id);
    EXPECT_THAT(settings.GetIds(), ElementsAre("a", "b"));
    EXPECT_EQ(settings.Get("a")->Size, 3);
    EXPECT_THAT(Errors, IsEmpty());

    Write("Family/Third.json", R"({"id": "a"})");
    // Two files now claim the id a, which the constructor must refuse.
    EXPECT_THROW(PackagedSettings("Family", &SettingsOfTest::id), Error);
}

TEST_F(GameMechanicsGroupScreensTest, TheScreenOfAnIdOpens) {
    WriteScreen("PopUps/NewAvatarsPopup", R"(<TestPage name="Written" stretch="all"/>)");
    const GameMechanicsGroupScreens screens({{"avatars", &NewAvatarsPopup::Info()}});
    // The name comes from the file written above, which proves that the screen was built from it.
    EXPECT_EQ(screens.CreateScreen("avatars").GetName(), "Written");
    EXPECT_THROW(screens.CreateScreen("none"), Error);
}

}  // namespace
