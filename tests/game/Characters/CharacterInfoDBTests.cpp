/*
 * Checks the character catalogue against small published manifests: who is listed, in what order,
 * under which story, and what a change of language does to that. The fixture's constructor
 * publishes people for several languages together with a store order, and a test may publish its
 * own content instead as long as it does so before OpenCatalogue(). After that the tests switch
 * the language with Speak() and compare lists, object addresses and logged errors. Addresses
 * matter because the catalogue updates a person in place across languages, so code that holds a
 * reference keeps working.
 */
#include "tests/game/Characters/CatalogueTest.h"

using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;

namespace {

class CharacterInfoDBTest : public CatalogueTest {
protected:
    CharacterInfoDBTest() {
        // The two readable manifests differ on purpose: Japanese has another order, lacks bea and
        // dora, adds emi, and gives story "a" 7 chapters instead of 5.
        const char* english = R"({"characters": [{"id": "anna"}, {"id": "bea"}, {"id": "cleo"}, {"id": "dora"}],
            "storiesManifest": {"charactersForStoriesId": [
                {"groupId": "a", "chaptersAmount": 5, "charactersIds": ["anna", "cleo"]},
                {"groupId": "b", "chaptersAmount": 1, "charactersIds": ["bea"]}]}})";
        const char* japanese = R"({"characters": [{"id": "cleo"}, {"id": "anna"}, {"id": "emi"}],
            "storiesManifest": {"charactersForStoriesId": [
                {"groupId": "a", "chaptersAmount": 7, "charactersIds": ["anna"]}]}})";
        const char* priorities = R"({"premiumCharacterPriorities": ["anna", "nobody", "cleo"],
                                     "epicCharacterPriorities": ["bea"]})";
        // The ru and de documents are valid JSON but hold no list of characters, so the tests that
        // use this content also show that such languages don't stop the catalogue from opening.
        PublishPeople({{"en", english}, {"ja", japanese}, {"ru", R"({"characters": 5})"}, {"de", "null"}}, priorities);
    }

    std::vector<std::string> Names() {
        std::vector<std::string> names;
        // Keeps the order of the catalogue, and a person without a story ends in a bare colon, as
        // in "dora:".
        for (const CharacterInfo* person : Catalogue().AllCharInfos())
            names.push_back(person->Id + ":" + person->GroupId);
        return names;
    }
    CharacterInfo& Find(const std::string& id) { return *Catalogue().GetCharInfoById(id); }

    Referable Card;
};

}  // namespace

TEST_F(CharacterInfoDBTest, PeopleAndStoriesFollowTheLanguage) {
    OpenCatalogue();
    EXPECT_THAT(Names(), ElementsAre("anna:a", "bea:b", "cleo:a", "dora:"));
    EXPECT_EQ(Catalogue().GetStoryManifest("a")->chaptersAmount, 5u);
    CharacterInfo &anna = Find("anna"), &bea = Find("bea");
    // Bea is loaded before the switch, so that IsInUse() below can show that leaving the catalogue
    // also ends her use.
    Wait(bea.Load(Card));
    std::vector<std::string> diary;
    Catalogue().OnCharactersListChanged.Add(&Ears, [&] { diary.push_back("people"); });
    Catalogue().OnStoriesDataChanged.Add(&Ears, [&] { diary.push_back("stories"); });

    Speak("JA");
    EXPECT_THAT(Names(), ElementsAre("cleo:", "anna:a", "emi:"));
    EXPECT_EQ(&Find("anna"), &anna);
    EXPECT_FALSE(Catalogue().IsCharacterExist("bea") || Catalogue().GetStoryManifest("b") || bea.IsInUse());
    EXPECT_FALSE(Catalogue().GetCharInfoById("") || Catalogue().GetStoryManifest(""));
    // One switch gives one event of each kind, the people before the stories.
    EXPECT_THAT(diary, ElementsAre("people", "stories"));

    // Of all languages.
    EXPECT_EQ(Catalogue().GetChaptersAmountForGoldenTicket("a"), 7u);
    // An unknown story gives 0 rather than an error.
    EXPECT_EQ(Catalogue().GetChaptersAmountForGoldenTicket("z"), 0u);
    EXPECT_EQ(Catalogue().GetBiggestManifestCharacters()->size(), 4u);
    // The English manifest stays readable while Japanese is spoken. Without an argument the
    // current language counts, which has three people.
    EXPECT_EQ(Catalogue().GetCharactersManifest("en")->characters[3].id, "dora");
    EXPECT_EQ(Catalogue().GetCharactersManifest()->characters.size(), 3u);

    EXPECT_TRUE(Catalogue().RemoveCharacterImmediate("emi"));
    EXPECT_FALSE(Catalogue().RemoveCharacterImmediate("emi"));
    EXPECT_THAT(Names(), ElementsAre("cleo:", "anna:a"));
    // The two events of the switch plus one for removing emi. The second removal finds nobody and
    // must stay silent.
    EXPECT_EQ(diary.size(), 3u);
    Speak("EN");
    EXPECT_EQ(&Find("bea"), &bea) << "screens may still show the character";
}

TEST_F(CharacterInfoDBTest, WithoutContentForALanguageTheCatalogueDoesNotChange) {
    // The unreadable Japanese content is reported twice: when the catalogue opens, and again when
    // somebody switches to it. The English list stays in place.
    PublishPeople({{"en", R"({"characters": [{"id": "anna"}]})"}, {"ja", R"({"characters": 5})"}});
    OpenCatalogue();
    EXPECT_THAT(Errors, HasSubstr("Can't read characters_ja"));
    Speak("JA");
    EXPECT_THAT(Errors, HasSubstr("manifest is empty for language: ja"));
    EXPECT_THAT(Names(), ElementsAre("anna:"));
}

TEST_F(CharacterInfoDBTest, DuplicateEntriesCountOnce) {
    // The first entry wins throughout. Anna keeps the sexTag of her first entry, and story "a"
    // ignores its second entry with 9 chapters and falls back to 1, since the first names no
    // amount. Bea is listed in that ignored entry, so she belongs to "b", while anna stays in "a"
    // although "b" names her too.
    PublishPeople({{"en", R"({"characters": [{"id": "anna", "sexTag": "female"}, {"id": "bea"}, {"id": "anna"}],
        "storiesManifest": {"charactersForStoriesId": [{"groupId": "a", "charactersIds": ["anna"]},
            {"groupId": "a", "chaptersAmount": 9, "charactersIds": ["bea"]},
            {"groupId": "b", "charactersIds": ["anna", "bea"]}]}})"}});
    OpenCatalogue();
    EXPECT_THAT(Names(), ElementsAre("anna:a", "bea:b"));
    EXPECT_EQ(Find("anna").SexTag, "female");
    EXPECT_EQ(Catalogue().GetStoryManifest("a")->chaptersAmount, 1u);
}

TEST_F(CharacterInfoDBTest, TheStoreFollowsTheStudiosOrder) {
    // Looks the people up on every call, so it can be used again after the catalogue was opened a
    // second time.
    const auto priorities = [&] {
        return std::vector{Find("anna").priority, Find("bea").priority, Find("cleo").priority, Find("dora").priority};
    };
    OpenCatalogue();
    // A priority is the length of the list minus the index: anna 3 - 0 = 3, cleo 3 - 2 = 1, bea 1
    // - 0 = 1. The unknown "nobody" still takes up a place, and dora is in no list and gets 0.
    EXPECT_THAT(priorities(), ElementsAre(3, 1, 1, 0));

    // Replaces just the epic list: dora gets 2 - 0 = 2 and bea 2 - 1 = 1. The premium numbers of
    // anna and cleo stay as they were.
    Write("remote-config/character_priorities_config.json",
          R"({"priorities": {"epicCharacterPriorities": ["dora", "bea"]}})");
    Services::UseLocal(Folder, "1.4.2");
    Clock::Step(24 * 3600);
    OpenCatalogue();
    EXPECT_THAT(priorities(), ElementsAre(3, 1, 1, 2));
}

TEST_F(CharacterInfoDBTest, AnOrderThatCannotBeReadIsLoggedAndIgnored) {
    PublishPeople({{"en", R"({"characters": [{"id": "anna"}]})"}}, R"({"premiumCharacterPriorities": 5})");
    OpenCatalogue();
    EXPECT_THAT(Errors, HasSubstr("Can't read the order of the characters"));
    EXPECT_EQ(Find("anna").priority, 0);
}

TEST_F(CharacterInfoDBTest, MiniGamesAlsoShowCharactersOfOtherLanguages) {
    OpenCatalogue();
    // A copy, because the manifests may change with the language while the test goes on using it.
    const CharacterInfoVO emi = Catalogue().GetCharactersManifest("ja")->characters[2];
    // Emi isn't in the English catalogue, so she gets a dummy, and asking twice must give the same
    // one. For anna, the catalogue's own object is returned.
    const Ref<CharacterInfo> shown = &Catalogue().GetCharInfoForMiniGames(emi);
    EXPECT_TRUE(shown == &Catalogue().GetCharInfoForMiniGames(emi) && shown->IsDummy());
    EXPECT_EQ(&Catalogue().GetCharInfoForMiniGames({.id = "anna"}), &Find("anna"));
    // Card now holds the dummy. The next switch therefore complains and keeps it alive, and only
    // after Unload() does a further switch destroy it, which empties the Ref.
    Wait(shown->LoadIcons(Card));
    EXPECT_THAT(Catalogue().GetCharactersUsageInfo().first, HasSubstr("En characters:</b>\nemi\n"));
    EXPECT_THAT(Catalogue().GetCharactersUsageInfo().second, HasSubstr("1: "));
    Speak("JA");
    EXPECT_THAT(Errors, HasSubstr("Did you forget to unload it? Id = emi"));
    ASSERT_TRUE(shown);
    shown->Unload(Card);
    Speak("EN");
    EXPECT_FALSE(shown);
}
