/*
 * Checks when the popup that proposes another language opens and where its "Yes" leads. The
 * fixture sets up the one situation in which the proposal is due: the player reads Russian,
 * dislikes the last fitting character there, and English has somebody new. Make builds the manager
 * on the two manifests and the deck, and Swipe gives it the news of a swipe. The tests then change
 * one circumstance at a time and look for the popup.
 */
#include "game/Content/IContentStyles.h"
#include "game/Content/Model/Character/CharactersManifest.h"
#include "game/Managers/Localization/LanguageChangeProposalManager.h"
#include "game/PopUps/Notices/LanguageChangeProposalPopup.h"
#include "game/Screens/MainScreen.h"
#include "tests/game/HubTest.h"

namespace {

// Just the Id matters here: with a style applied the manager makes no proposal.
struct TestStyles : IContentStyles {
    std::string Id;
    std::string AppliedStyleId() const override { return Id; }
    std::string AppliedLangCode() const override { return ""; }
    Task<BundleRef> TryApplyStyle(BundleRef) override { co_return nullptr; }
};

/// Dana is the only character in the player's language. English also has Eve, with another story.
class LanguageProposalTest : public HubTest {
protected:
    LanguageProposalTest() {
        Game::LocalizationManager()->SetLanguage("RU");
        Who->SetPreferredGender(Gender::Female);
        // Boris doesn't count as somebody left, because the player wants to meet women. Once Dana
        // is disliked, nobody remains.
        Here.characters = {Person("dana"), Person("boris", "male")};
        Here.storiesManifest.charactersForStoriesId = {Story("lake", {"dana"})};
        English.characters = {Person("dana"), Person("eve")};
        English.storiesManifest.charactersForStoriesId = {Story("lake", {"dana"}), Story("train", {"eve"})};
        Deck.DislikeCharacter(Deck.Add("dana"));
        Deck.AddCharacterToQueue(&Deck.Who("dana"));
    }

    void Swipe(const std::string& id, CharacterState becomes) {
        // The state is written before the notification, because the manager looks it up then. The
        // flag alone would not do: it is false for Disliked and for BlindDateDisliked, and just
        // the first one leads to the popup.
        Deck.Data().charStates[id] = becomes;
        Deck.OnAnyCharacterSwiped(becomes == CharacterState::Matched || becomes == CharacterState::PendingMatch);
    }

    static CharacterInfoVO Person(const char* id, const char* sexTag = "female", bool isLgbt = false) {
        CharacterInfoVO person;
        person.id = id;
        person.sexTag = sexTag;
        person.isLgbt = isLgbt;
        return person;
    }
    static StoryManifestVO Story(const char* groupId, std::vector<std::string> people) {
        StoryManifestVO story;
        story.groupId = groupId;
        story.charactersIds = std::move(people);
        return story;
    }
    LanguageChangeProposalManager& Make() {
        return Game::Instance()->Build<LanguageChangeProposalManager>(
            [this](std::string_view code) { return code == "en" ? &English : &Here; }, *Who, *Game::Storage(), Deck,
            &Styles);
    }
    LanguageChangeProposalPopup* Popup() const {
        return Game::ScreenManager()->FindScreen<LanguageChangeProposalPopup>();
    }

    CharactersManifest Here, English;
    TestStyles Styles;
};

}  // namespace

TEST_F(LanguageProposalTest, OpensOnceAfterTheLastDislike) {
    Make();
    Swipe("dana", CharacterState::Disliked);
    ASSERT_TRUE(Popup());
    // The first popup has to be gone, or the search at the end would find it again.
    Popup()->CloseImmediately();
    Pass();
    Swipe("dana", CharacterState::SecondaryPool);
    EXPECT_FALSE(Popup());
}

TEST_F(LanguageProposalTest, KeepsQuietWhenThereIsNothingToPropose) {
    // Each case spoils one condition and leaves the others as they were. The first three differ in
    // the state the swipe leads to; the rest keep the dislike and change the surroundings. Eve is
    // the last entry of the English characters, so pop_back and back() both mean her, and a match
    // with Gina in "train" uses up the story Eve belongs to.
    const struct {
        const char* Why;
        std::function<void()> Prepare;
        CharacterState Becomes = CharacterState::Disliked;
    } cases[] = {
        {"a like", [] {}, CharacterState::PendingMatch},
        {"a match", [] {}, CharacterState::Matched},
        {"not seen yet", [] {}, CharacterState::BlindDateDisliked},
        {"content with a look of its own", [this] { Styles.Id = "winter"; }},
        {"already in English", [] { Game::LocalizationManager()->SetLanguage("EN"); }},
        {"a character is left here", [this] { Here.characters.push_back(Person("flora")); }},
        {"no new character in English", [this] { English.characters.pop_back(); }},
        {"her story was lived with another", [this] { Deck.Data().firstMatchesData = {{"gina", "train"}}; }},
        {"not whom the player wants to meet", [this] { English.characters.back().isLgbt = true; }},
        {"no preferred gender yet", [this] { Who->SetPreferredGender(Gender::None); }},
    };
    // One manager serves the whole table, so a popup opened by mistake would also disturb the
    // cases after it.
    Make();
    const CharactersManifest here = Here, english = English;
    for (const auto& one : cases) {
        one.Prepare();
        Swipe("dana", one.Becomes);
        EXPECT_FALSE(Popup()) << one.Why;

        // Whatever a case may change is put back here. A new case that touches something else
        // needs its own line, or it will silence the cases that follow.
        Here = here, English = english;
        Styles.Id.clear();
        Deck.Data().firstMatchesData.clear();
        Game::LocalizationManager()->SetLanguage("RU");
        Who->SetPreferredGender(Gender::Female);
    }
    // Without this last swipe a manager that proposes nothing at all would pass the table.
    Swipe("dana", CharacterState::Disliked);
    EXPECT_TRUE(Popup()) << "all is as it was";
}

TEST_F(LanguageProposalTest, YesLeadsToTheLanguages) {
    PrepareProfile();
    auto& manager = Make();
    // The popup is opened directly, so none of the conditions for a proposal have to be met here.
    auto* popup = Game::ScreenManager()->CreateScreen<LanguageChangeProposalPopup>();
    popup->SetType(LanguageChangeProposalPopup::PopupType::Story);
    Pass(1);
    // The toggle takes effect at once, before any button is pressed.
    popup->GetObject().FindByName("Never")->Get<Toggle>()->SetOn(true);
    EXPECT_TRUE(manager.DontShowAgain());
    EXPECT_FALSE(manager.IsPossibleToShowOnCurrentLanguage());

    popup->GetObject().FindByName("Yes")->Get<Button>()->Click();
    Pass(1);
    auto* hub = Game::ScreenManager()->FindScreen<MainScreen>();
    ASSERT_TRUE(hub);
    EXPECT_EQ(Game::ScreenManager()->GetTopScreen(), hub);
    EXPECT_TRUE(hub->GetObject().FindByName("LanguagesPage")->IsActiveInScene());
    EXPECT_FALSE(hub->GetObject().FindByName("TabBar")->IsActiveInScene());
    // The languages page hides the tab bar, so leaving it by another way than its own button must
    // bring the bar back.
    hub->ToSwipe();
    EXPECT_TRUE(hub->GetObject().FindByName("TabBar")->IsActiveInScene()) << "the tabs are visible again";
}
