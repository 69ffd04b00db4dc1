/*
 * Checks how a character's data decides its kind, weight and match with the player, and how its
 * texts and pictures are loaded, shared and released. The fixture publishes icons and texts in two
 * languages for one character. The loading tests request them for owners such as `Card` and `Row`,
 * let time pass and switch the network, then look at what is still loaded and how much was
 * fetched.
 */
#include "engine/Assets/Sprites.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/CharacterInfo/CharacterTypeSettings.h"
#include "tests/game/AssetBundles/ContentTest.h"

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

class CharacterInfoTest : public ContentTest {
protected:
    CharacterInfoTest() {
        // The size of 4 by 6 and the pivot given below are read back by the loading test, which
        // shows that the pictures come from this bundle.
        const auto png = Pixels::Blank(4, 6).EncodePng();
        const std::string picture(png.begin(), png.end());
        const std::string icons = "characters/anna/character_icons";
        Publish(icons, BundleWriter(icons).AddIcons("character_icons", picture, picture, {0.5f, 0.8f}).Write());
        PublishText("characters/anna/descriptions/en_character_info", R"({"characterName": "Anna Reed"})");
        PublishText("characters/anna/descriptions/ja_character_info", R"({"characterName": "アンナ"})");
    }

    // The id has a capital letter while the published folders are in lower case, and they must be
    // found nevertheless.
    Own<CharacterInfo> Anna = MakeOwn<CharacterInfo>(CharacterInfoVO{.id = "Anna"}, "anna");
    // Two separate owners: the pictures have to stay as long as one of them still uses them.
    Referable Card;
    Referable Row;
};

}  // namespace

TEST_F(CharacterInfoTest, TheKindsOfCharacters) {
    using enum CharacterType;
    Resources::AddFolder(BINARY_DIR "/assets");
    struct Case {
        ::CharacterType Type;
        const char* Group;
        const char* Tier;
        int Heat;
        std::string Is;
    };
    // Without a group a character is a dummy and counts as common, whatever its type, as the
    // second premium row shows. A price tier turns an epic character into an ultimate one, which
    // is then no longer epic.
    for (const Case& one : {Case{Common, "g", "", 0, "common"},
                            {Common, "", "", 1, "common hot dummy"},
                            {Premium, "g", "", 2, "premium"},
                            {Premium, "", "", 1, "common hot dummy"},
                            {Epic, "g", "", 0, "epic"},
                            {Epic, "g", "price_1", 0, "ultimate"},
                            {Epic, "", "price_1", 0, "common dummy"},
                            {NotCharacter, "g", "", 0, "common"}}) {
        const CharacterInfo info({.heatLevel = one.Heat, .characterType = one.Type, .epicPriceTier = one.Tier},
                                 one.Group);
        std::string is;
        // The names of the kinds that apply are joined into one string, so a kind too many fails
        // just like a missing one.
        for (const auto& [name, does] : {std::pair("common", info.IsCommon()),
                                         {"hot", info.IsHot()},
                                         {"premium", info.IsPremium()},
                                         {"epic", info.IsEpic()},
                                         {"ultimate", info.IsUltimate()},
                                         {"dummy", info.IsDummy()}})
            if (does) is += (is.empty() ? "" : " ") + std::string(name);
        EXPECT_EQ(is, one.Is);
        const SpriteRef badge = CharacterTypeSettings::Instance().TryGetCharacterTypeIcon(info);
        // A character that isn't common has a single word here, which is also the end of its
        // badge's name: "ultimate" gives "Items/badge-ultimate". Common ones, dummies included,
        // have no badge.
        EXPECT_EQ(badge, info.IsCommon() ? nullptr : Sprites::Find("Items/badge-" + is)) << is;
    }

    // Spaces and a plus sign are accepted and a negative weight is kept. Whatever isn't a whole
    // number counts as 1, so "2.5" gives 1 and not 2.
    for (const auto& [rarity, weight] :
         {std::pair("3", 3), {" +3 ", 3}, {"-2", -2}, {"average", 1}, {"", 1}, {"2.5", 1}})
        EXPECT_EQ(CharacterInfo({.rarity = rarity}).ProbabilityWeight, weight) << rarity;
}

TEST_F(CharacterInfoTest, MatchesThePlayersPreference) {
    // The third character has no sex tag and therefore suits just the players who chose everyone.
    const CharacterInfo she({.sexTag = "female"}), he({.sexTag = "male", .isLgbt = true}), somebody(CharacterInfoVO{});
    const auto suits = [&](Gender gender, bool lgbt) {
        return std::vector{she.MatchesPlayerPreference(gender, lgbt), he.MatchesPlayerPreference(gender, lgbt),
                           somebody.MatchesPlayerPreference(gender, lgbt)};
    };
    EXPECT_THAT(suits(Gender::None, true), ElementsAre(false, false, false));
    EXPECT_THAT(suits(Gender::Everyone, true), ElementsAre(true, true, true));
    // The results stand in the order she, he, somebody. He is marked as LGBT and drops out when
    // the player has that turned off, even for everyone.
    EXPECT_THAT(suits(Gender::Everyone, false), ElementsAre(true, false, true));
    EXPECT_THAT(suits(Gender::Female, true), ElementsAre(true, false, false));
    EXPECT_THAT(suits(Gender::Male, true), ElementsAre(false, true, false));
    EXPECT_THAT(suits(Gender::Male, false), ElementsAre(false, false, false));
}

TEST_F(CharacterInfoTest, PicturesStayLoadedWhileTheyAreUsedAndALittleLonger) {
    const auto card = Anna->Load(Card), row = Anna->Load(Row);
    EXPECT_TRUE(Wait(card) && Wait(row));
    // Two users ask at the same time, but the icons and the English texts are fetched once each.
    EXPECT_EQ(Downloads(), 2u);
    EXPECT_EQ(Anna->CharName, "Anna Reed");
    EXPECT_EQ(Anna->TryGetIcon()->Size(), (Vec2{4, 6}));
    EXPECT_TRUE(Anna->TryGetAvatar());
    EXPECT_EQ(Anna->AvatarPivot(), (Vec2{0.5f, 0.8f}));

    // Row still uses the pictures, so 30 seconds after Card has left they are there.
    Anna->Unload(Card);
    Pass(30);
    EXPECT_TRUE(Anna->IsLoaded());
    Anna->Unload(Row);
    Pass(15);
    EXPECT_TRUE(Anna->IsPendingUnload());
    // Loading within the waiting time takes the pictures back into use before they are released.
    EXPECT_TRUE(Wait(Anna->Load(Card)));
    // Row has already left. A second farewell must not count against Card, whose pictures are
    // still loaded 30 seconds later.
    Anna->Unload(Row);
    Pass(30);
    EXPECT_TRUE(Anna->IsLoaded());
    Anna->Unload(Card);
    // The wait after the last user lies between the 15 seconds above, when the release was still
    // pending, and these 21.
    Pass(21);
    EXPECT_FALSE(Anna->IsLoaded() || Anna->TryGetIcon() || Anna->TryGetAvatar());
    // The release concerns the pictures; the name stays.
    EXPECT_EQ(Anna->CharName, "Anna Reed");
    EXPECT_TRUE(Wait(Anna->Load(Card)));
    EXPECT_TRUE(Anna->TryGetIcon());
}

TEST_F(CharacterInfoTest, PicturesAreReleasedForUsersThatLeaveEarlyOrNeverUnload) {
    Switch("slow?seconds=0.2&at=cdn");
    const auto early = Anna->Load(Card);
    // Card leaves while the slow download is still running. The load may finish, but pictures that
    // arrive without a user must go after the usual wait, too.
    Anna->Unload(Card);
    EXPECT_TRUE(Wait(early));
    Pass(21);
    EXPECT_FALSE(Anna->TryGetIcon());
    Switch("up");

    auto gone = std::make_unique<Referable>();
    EXPECT_TRUE(Wait(Anna->Load(*gone)));
    // This user is destroyed without a call to Unload. It must not hold the pictures for good:
    // after the next Unload, here by Card, which has nothing loaded, the loss is logged and the
    // release takes its course.
    gone.reset();
    Anna->Unload(Card);
    Pass(21);
    EXPECT_THAT(Errors, HasSubstr("without unloading"));
    EXPECT_FALSE(Anna->IsInUse() || Anna->IsLoaded());
}

TEST_F(CharacterInfoTest, TextsFollowTheLanguage) {
    EXPECT_TRUE(Wait(Anna->Load(Card)));
    SetLanguage("JA");
    // The texts are already loaded, but in the other language, so this call must fetch them anew.
    EXPECT_TRUE(Wait(Anna->Load(Card)));
    EXPECT_EQ(Anna->CharName, "アンナ");

    // Also while the texts of the other language are still being loaded.
    Own<CharacterInfo> anna = MakeOwn<CharacterInfo>(CharacterInfoVO{.id = "anna"});
    const auto first = anna->LoadLocalization();
    // The Japanese texts are still on their way when English is asked for. Whichever request ends
    // last, the name must be the English one.
    SetLanguage("EN");
    EXPECT_TRUE(Wait(anna->LoadLocalization()) && Wait(first));
    EXPECT_EQ(anna->CharName, "Anna Reed");
}

TEST_F(CharacterInfoTest, TextsOnThePhoneAreEnoughUntilSheIsShown) {
    // With `true`, just the texts stored on the phone are considered. There are none yet, so the
    // call fails without a question to the server.
    EXPECT_FALSE(Wait(Anna->LoadLocalization(true)));
    EXPECT_EQ(Questions(), 0u);
    EXPECT_TRUE(Wait(Anna->LoadLocalization()));
    RestartGame();
    PublishText("characters/anna/descriptions/en_character_info", R"({"characterName": "Anna Reid"})");
    const Own<CharacterInfo> anna = MakeOwn<CharacterInfo>(CharacterInfoVO{.id = "anna"});
    // A newer name has been published, but this call is content with the old one from the phone.
    // The full load further down brings the new one.
    EXPECT_TRUE(Wait(anna->LoadLocalization(true)));
    EXPECT_EQ(anna->CharName, "Anna Reed");
    EXPECT_EQ(Questions(), 1u);
    EXPECT_TRUE(Wait(anna->Load(Card)));
    EXPECT_EQ(anna->CharName, "Anna Reid");
}

TEST_F(CharacterInfoTest, AFailedLoadIsReportedAndCanBeRepeated) {
    int errors = 0;
    Anna->OnError.Add(&Ears, [&] { ++errors; });
    Switch("down");
    EXPECT_FALSE(Wait(Anna->Load(Card)));
    EXPECT_EQ(errors, 2);
    // With `true` a failure comes out as an exception, whereas the Load above answered false.
    EXPECT_ANY_THROW(Wait(Anna->LoadIcons(Card, true)));
    Switch("up");
    EXPECT_TRUE(Wait(Anna->Load(Card)));

    // An empty bundle is not a failure: loading succeeds, and the getters for both pictures return
    // nothing.
    PublishText("characters/bea/character_icons", "");
    const Own<CharacterInfo> bea = MakeOwn<CharacterInfo>(CharacterInfoVO{.id = "bea"});
    EXPECT_TRUE(Wait(bea->LoadIcons(Card))) << "a bundle without pictures";
    EXPECT_FALSE(bea->TryGetIcon() || bea->TryGetAvatar());
}
