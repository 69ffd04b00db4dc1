/*
 * Tests what counts as news after an update, how long it stays and where it leads. The fixture
 * itself provides the earlier and the present languages and manifests, and Begin builds a manager
 * that compares them, like another start with the same storage. News is told at a start until it
 * has been registered as shown, then it stays in the profile. The player's preferred gender
 * filters it both when it is stored and when it is read. The last test opens the real popup and
 * follows its rows.
 */
#include "game/ForceGameUpdate/ICharacterManifestProvider.h"
#include "game/Managers/Localization/ILanguageProvider.h"
#include "game/Managers/NewContentNotification/NewContentNotificationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/PopUps/NewContentNotification/NewContentNotificationPopup.h"
#include "game/Screens/MainScreen.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "tests/game/Chat/ChatScreenTest.h"
#include "tests/game/Chat/ChatWorld.h"
#include "tests/game/Managers/Deck/TestDeck.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::IsEmpty;

namespace {

/// The studio's content has Mia, Ben with two chapters, and Twin, who shares Mia's story.
class NewContentTest : public testing::Test,
                       public ChatWorld,
                       public ILanguageProvider,
                       public ICharacterManifestProvider {
protected:
    NewContentTest() {
        Stories = {{"mia", "twin"}, {"ben"}};
        Chapters.resize(2);
        StartGame();
        // The tags decide who passes the preference: Ben is the one male character, and the
        // fixture starts with a player who prefers women.
        for (CharacterInfo* character : People().AllCharInfos())
            character->SexTag = character->Id == "ben" ? "male" : "female";
        Deck.Catalogue = People().AllCharInfos();
        Deck.OnCharactersListChanged();
        Managers().HandOut<SwipesManager>(Deck);
        Managers().HandOut<ScreenManager>(Screens);
        Game::Player()->SetPreferredGender(Gender::Female);
        // A copy, so the present content stays as it was at this point.
        Now = std::make_shared<CharactersManifest>(*People().GetCharactersManifest());
    }
    static CharacterInfoDB& People() { return *Game::GameBalance()->Characters(); }
    /// The content that was on the phone before this start: ids with their number of chapters.
    void Begin(const std::vector<std::pair<std::string, std::uint32_t>>& before) {
        auto manifest = std::make_shared<CharactersManifest>();
        for (const auto& [id, chapters] : before)
            manifest->storiesManifest.charactersForStoriesId.push_back({id, chapters, "any", {id}});
        // No manifest at all stands for a first start, which is not the same as an empty one.
        Before = before.empty() ? nullptr : manifest;
        News =
            &Managers().Build<NewContentNotificationManager>(*Game::Player(), People(), *this, *this, *Game::Storage());
        News->Init();
    }
    // Languages come first, then new characters, then new chapters marked with "+". ElementsAre
    // checks this order too.
    std::vector<std::string> Told() const {
        std::vector<std::string> ids = News->NewLanguageCodes();
        for (const CharacterInfo* character : News->NewCharacters())
            ids.push_back(character->Id);
        for (const CharacterInfo* character : News->NewChapters())
            ids.push_back(character->Id + "+");
        return ids;
    }

    const Languages& PreviousAvailableLanguageCodes() const override { return LanguagesBefore; }
    const Languages& AvailableLanguageCodes() const override { return LanguagesNow; }
    const CharactersManifestRef& PreviousCharactersManifest() const override { return Before; }
    const CharactersManifestRef& CurrentCharactersManifest() const override { return Now; }

    TestDeck Deck;
    ScreenManager Screens;
    // While the earlier languages are empty, none is reported as new; a test that wants language
    // news fills them in.
    Languages LanguagesBefore, LanguagesNow{{"EN", "RU"}};
    CharactersManifestRef Before, Now;
    NewContentNotificationManager* News = nullptr;
};

using NewContentPopupTest = ChatScreenTest;

}  // namespace

TEST_F(NewContentTest, NewContentIsShownOnceAndStaysInTheProfile) {
    Begin({});
    EXPECT_FALSE(News->ShouldShowInProfile()) << "all is new to a new player";
    // Mia grows from one chapter to two, Twin is missing from the old content, and Ben is
    // unchanged.
    Begin({{"mia", 1}, {"ben", 2}});
    EXPECT_TRUE(News->ShouldShowOnStartup());
    EXPECT_THAT(Told(), ElementsAre("twin", "mia+"));
    News->RegisterShowPopupOnStart();
    EXPECT_TRUE(News->ShouldShowInProfile() && !News->ShouldShowOnStartup());
    SaveAndRestart();
    // The first start finds nothing new, the second finds the same two news again. In both cases
    // the stored news remain two, without doubles and without another popup.
    for (const auto& before : std::vector<std::vector<std::pair<std::string, std::uint32_t>>>{
             {{"mia", 2}, {"twin", 2}, {"ben", 2}}, {{"mia", 1}, {"ben", 2}}}) {
        Managers().HandOut<SwipesManager>(Deck);
        Game::Player()->SetPreferredGender(Gender::Everyone);
        Begin(before);
        EXPECT_FALSE(News->ShouldShowOnStartup());
        EXPECT_EQ(News->CountNews(), 2);
    }
}

TEST_F(NewContentTest, OnlyCharactersThatMatchThePreferencesCount) {
    // Ben is the one new character, but he doesn't match the preference.
    Begin({{"mia", 2}, {"twin", 2}});
    EXPECT_FALSE(News->ShouldShowInProfile());
    Game::Player()->SetPreferredGender(Gender::Everyone);
    EXPECT_FALSE(News->ShouldShowInProfile()) << "content that matches no preference is not stored";

    Begin({{"mia", 1}, {"twin", 2}});
    EXPECT_THAT(Told(), ElementsAre("ben", "mia+"));
    News->RegisterShowPopupOnStart();
    // Stored news are filtered again when they are read, so Mia's chapter disappears from the
    // list.
    Game::Player()->SetPreferredGender(Gender::Male);
    EXPECT_THAT(Told(), ElementsAre("ben"));

    LanguagesBefore = {{"EN"}};
    // Without an earlier manifest the languages are still compared. RU replaces Ben, who was
    // stored before and would match the preference.
    Begin({});
    EXPECT_TRUE(News->ShouldShowOnStartup());
    EXPECT_THAT(Told(), ElementsAre("RU"));
}

TEST_F(NewContentTest, AnEmptyListIsNotShown) {
    Begin({{"mia", 2}, {"ben", 2}});
    ASSERT_TRUE(News->ShouldShowOnStartup());
    // The change hides the news without deleting it, as the return to the first preference shows.
    Game::Player()->SetPreferredGender(Gender::Male);
    EXPECT_FALSE(News->ShouldShowOnStartup() || News->ShouldShowInProfile());
    Game::Player()->SetPreferredGender(Gender::Female);
    EXPECT_TRUE(News->ShouldShowInProfile());
}

TEST_F(NewContentTest, ACharacterMatchedOnAnotherPhoneIsNotDealtAgain) {
    Begin({{"twin", 2}, {"ben", 2}});
    // The like makes a match that is still pending. Going to her card must neither end it nor put
    // her back in the queue.
    Deck.LikeCharacter(Who("mia"), "deck");
    ASSERT_TRUE(Deck.IsPendingMatch(Who("mia")));
    News->GoToCard("mia");
    EXPECT_TRUE(Deck.IsPendingMatch(Who("mia")));
    EXPECT_FALSE(Deck.IsCharacterInQueue(Who("mia")));
    News->GoToCard("ben");
    EXPECT_EQ(Deck.GetCurrentCharacter(), "ben");
    // An unknown id is reported as an error and doesn't stop the game.
    News->GoToCard("nobody");
    EXPECT_THAT(Errors, testing::HasSubstr("character not found, characterId = nobody"));
}

TEST_F(NewContentTest, TestersCanKeepNewContentAndShowItAgain) {
    // The comma runs Begin first, as News has to exist before it is asked.
    EXPECT_FALSE((Begin({{"ben", 2}}), News->TryLoadDebugContent())) << "none are kept yet";
    ASSERT_THAT(Told(), ElementsAre("mia", "twin"));
    NewContentNotificationManager::DebugSaveNewContentData(News->News());
    // Ben's second chapter is new here but doesn't match the preference, so Twin alone is told
    // until the kept list replaces this one.
    Begin({{"mia", 2}, {"ben", 1}});
    ASSERT_THAT(Told(), ElementsAre("twin"));
    EXPECT_TRUE(News->TryLoadDebugContent());
    EXPECT_THAT(Told(), ElementsAre("mia", "twin"));
    EXPECT_TRUE(News->ShouldShowOnStartup());
    // Removes the kept list, since a later run of this test expects to find none.
    AppPlayerPrefs::DeleteKey(NewContentNotificationManager::DebugNewContentKey);
}

TEST_F(NewContentPopupTest, ARowLeadsToTheLanguagesOrToTheChat) {
    Meet();
    Game::Player()->FinishTutorial();
    Game::ScreenManager()->CreateScreenAndDestroyOthers<MainScreen>();
    // One language, no new character, and one character with new chapters. The popup gets a row
    // for each of the two.
    NewContentNotificationManager::DebugSaveNewContentData({{"RU"}, {}, {Her->Id}});
    ASSERT_TRUE(Game::NewContentNotificationManager()->TryLoadDebugContent());
    Game::ScreenManager()->CreateScreen<NewContentNotificationPopup>();
    EXPECT_TRUE(Play("pass 0.5\ntap \"More languages\"\npass 0.5\nsee \"Русский\""));
    // Created again, because the first tap has led away to the languages.
    Game::ScreenManager()->CreateScreen<NewContentNotificationPopup>();
    EXPECT_TRUE(Play("pass 0.5\ntap \"Maren\"\nwait ChatScreen"));
    AppPlayerPrefs::DeleteKey(NewContentNotificationManager::DebugNewContentKey);
}
