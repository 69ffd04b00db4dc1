/*
 * Plays the questions a new player answers, by clicking and typing on the real start screen, and
 * checks what the player object holds afterwards. Begin opens the screen, AnswerUpTo answers the
 * questions before a given stage, and GoTo does both. Each helper lets some time pass after
 * acting, since the screen changes over time. The later tests cover the profile's pictures and
 * texts, and the character selection animation with its portraits.
 */
#include "engine/Ui/Keyboard.h"
#include "engine/Ui/TextInput.h"
#include "engine/Ui/Toggle.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/StartGameQueue/Greetings.h"
#include "game/Player/InterestToggle.h"
#include "game/Player/PlayerConfigReader.h"
#include "game/Screens/CharacterSelectionScreen/CharacterSelectionScreen.h"
#include "game/Screens/StartGame/StartGameScreen.h"
#include "game/Zodiacs/ZodiacsSettings.h"
#include "tests/game/Onboarding/NewPlayerTest.h"

#include <set>

using testing::ElementsAre;
using testing::IsEmpty;

namespace {

class OnboardingTest : public NewPlayerTest {
protected:
    void Begin() {
        Page = Game::ScreenManager()->CreateScreen<StartGameScreen>();
        Pass(1);
    }
    // Throws with the name when the object or its component is missing, so a renamed object ends
    // the test with a clear message.
    template <class T>
    T& Find(std::string_view name) {
        Object* object = Page->GetObject().FindByName(name);
        if (!object || !object->Get<T>()) throw Error("there is no " + std::string(name));
        return *object->Get<T>();
    }
    void Click(std::string_view name) {
        Find<Button>(name).Click();
        Pass(0.4);
    }
    // Being found isn't enough: the object must also be active in the scene. Without a page
    // nothing is seen.
    bool IsSeen(std::string_view name) {
        const Object* object = Page ? Page->GetObject().FindByName(name) : nullptr;
        return object && object->IsActiveInScene();
    }
    /// The selection animation may still be open above it.
    static bool IsInHub() { return Game::ScreenManager()->Screens().front()->GetName() == "MainScreen"; }
    // Flips the switch, so a second call with the same interest takes the choice back. An unknown
    // interest changes nothing and raises no error. The name hides the type inside this class,
    // which is why the type is written ::Toggle.
    void Toggle(std::string_view interest) {
        for (auto* one : Page->GetObject().FindAllBelow<InterestToggle>())
            if (one->InterestName() == interest) one->Toggle().SetOn(!one->Toggle().IsOn());
        Pass(0.4);
    }
    void WriteName(std::string_view name) {
        auto& field = Find<TextInput>("NameField");
        field.Focus();
        // Selecting everything first makes the new text replace the old name instead of being
        // added to it.
        field.Key(EditKey::SelectAll);
        field.Type(name);
        Pass(0.1);
    }
    void GoTo(int stage) {
        Begin();
        AnswerUpTo(stage);
    }
    /// Answers all questions before this one.
    void AnswerUpTo(int stage) {
        // The commas keep both calls under the one condition. AnswerUpTo(2), for example, chooses
        // Men, enters Jo and stops at the avatars.
        if (stage > 0) Find<::Toggle>("Men").SetOn(true), Click("GenderNext");
        if (stage > 1) WriteName("Jo"), Click("NameNext");
        if (stage > 2) Click("Avatar"), Pass();
        if (stage > 3) Click("Zodiac");
        // Chooses the five interests but doesn't click Done, so stage 5 still shows the last
        // question.
        if (stage > 4)
            for (const char* one : {"books", "food", "art", "pets", "music"})
                Toggle(std::string("interest_") + one);
    }
    void Skip() {
        Click("Skip");
        // The confirmation is a screen of its own on top, so its button can't be looked up through
        // Page.
        auto* question = Game::ScreenManager()->GetTopScreen();
        question->GetObject().FindByName("Yes")->Get<Button>()->Click();
        Pass(0.5);
    }

    Ref<StartGameScreen> Page;
};

}  // namespace

TEST_F(OnboardingTest, EveryQuestionIsAnsweredOnceAndLeadsToTheHub) {
    Begin();
    EXPECT_FALSE(IsSeen("Back") || IsSeen("Skip") || IsSeen("Bubble"));
    Click("GenderNext");
    EXPECT_FALSE(IsSeen("NameField")) << "nothing was chosen";
    Find<::Toggle>("Men").SetOn(true);
    Click("GenderNext");
    EXPECT_EQ(Who->PreferredGender(), Gender::Male);
    EXPECT_EQ(Ear->Count("gender_preferred"), 1);
    EXPECT_TRUE(IsSeen("Back") && IsSeen("Skip") && IsSeen("VoriForMen"));

    // Tabs and the wide ideographic space count as blanks too.
    WriteName(" \t\u3000 ");
    Click("NameNext");
    EXPECT_TRUE(IsSeen("NameField")) << "a name of blanks is none";
    // The no-break space in front and the blank at the end are cut off; the blank between the two
    // names stays.
    WriteName("\u00a0 Anna Lena ");
    Click("NameNext");
    EXPECT_EQ(Who->Name(), "Anna Lena");

    Click("Avatar");
    EXPECT_EQ(Who->CurrentAvatarId(), "avatar_1");
    EXPECT_EQ(Who->LastFreeAvatarId(), "avatar_1");
    Click("Zodiac");
    EXPECT_EQ(Who->Zodiacs(), ZodiacsSettings::Instance().ZodiacConfigItems().front().Id);

    // Four are one too few. The fifth brings up Done, and taking one back hides it again.
    for (const char* one : {"books", "food", "art", "pets"})
        Toggle(std::string("interest_") + one);
    EXPECT_FALSE(IsSeen("Done"));
    Toggle("interest_music");
    EXPECT_TRUE(IsSeen("Done"));
    Toggle("interest_art");
    EXPECT_FALSE(IsSeen("Done"));
    Toggle("interest_art");
    Click("Done");
    // The interests were clicked in the order books, food, art, pets, music, but come back in
    // another one. The order of the clicks doesn't matter, nor does choosing art a second time.
    EXPECT_THAT(Who->Interests(),
                ElementsAre("interest_food", "interest_art", "interest_music", "interest_pets", "interest_books"));
    EXPECT_TRUE(IsInHub());
    // Answering everything leaves this open, whereas skipping marks it as completed.
    EXPECT_FALSE(Who->CardSwipeOnboardingCompleted());
    EXPECT_THAT(Errors, IsEmpty());
}

TEST_F(OnboardingTest, GoingBackShowsAllQuestionsWithTheirAnswers) {
    Begin();
    EXPECT_TRUE(Find<::Toggle>("Lgbt").IsOn());
    Find<::Toggle>("Lgbt").SetOn(false);
    AnswerUpTo(5);
    // From the interests the way back passes the four earlier questions in reverse order.
    for (const char* question : {"Zodiac", "Avatar", "NameField", "GenderNext"}) {
        Click("Back");
        EXPECT_TRUE(IsSeen(question)) << question;
    }
    EXPECT_FALSE(IsSeen("Back"));
    EXPECT_FALSE(Find<::Toggle>("Men").IsOn()) << "the first question is asked anew";
    EXPECT_FALSE(Find<::Toggle>("Lgbt").IsOn()) << "but this answer stays";
    Find<::Toggle>("Men").SetOn(true);
    Click("GenderNext");
    // Nothing is typed this time: the button accepts the name that was kept. In the same way Done
    // is there at once, as the five interests are still chosen.
    Click("NameNext");
    Click("Avatar");
    Click("Zodiac");
    EXPECT_TRUE(IsSeen("Done"));
    EXPECT_EQ(Who->Name(), "Jo");
    EXPECT_EQ(Who->PreferredGender(), Gender::Male);
    EXPECT_FALSE(Who->IsLgbtPreferred());
}

TEST_F(OnboardingTest, TheContinueButtonStaysAboveThePhonesKeyboard) {
    GoTo(1);
    Keyboard::Report(true, 924);
    Pass(0.1);
    // The lower edge sits 48 above the keyboard: 924 + 48 = 972. Without a keyboard the button
    // returns to its own place at 96.
    EXPECT_EQ(Find<Button>("NameNext").Place().WorldBox().Min.Y, 972);
    Keyboard::Report(false, 0);
    Pass(0.1);
    EXPECT_EQ(Find<Button>("NameNext").Place().WorldBox().Min.Y, 96);
}

TEST_F(OnboardingTest, SkippingFillsInTheMissingAnswers) {
    const auto& config = *Game::GameBalance()->PlayerConfigReader();
    for (int stage = 1; stage <= 5; ++stage) {
        SCOPED_TRACE(stage);
        // The same player goes through all five rounds, so answers from the round before must be
        // cleared, or they would hide what skipping fills in.
        Who->SetName("");
        Who->SetInterests({});
        Who->SetCardSwipeOnboardingCompleted(false);
        Game::ScreenManager()->CreateScreenAndDestroyOthers("MainScreen");
        GoTo(stage);
        Skip();
        EXPECT_TRUE(IsInHub());
        // In stage 1 the name hasn't been asked yet, so skipping supplies Alex. From stage 2 on Jo
        // was entered and must not be replaced.
        EXPECT_EQ(Who->Name(), stage > 1 ? "Jo" : "Alex");
        EXPECT_EQ(Who->PreferredGender(), Gender::Male);
        // Stops here if the avatar is unknown, since the next check makes sense only for one that
        // exists.
        ASSERT_TRUE(config.GetAvatarDataByAvatarId(Who->CurrentAvatarId()));
        EXPECT_FALSE(config.IsPremiumAvatar(Who->CurrentAvatarId()));
        // The set drops duplicates, so the interests filled in must be five different ones.
        EXPECT_EQ(std::set<std::string>(Who->Interests().begin(), Who->Interests().end()).size(), 5u);
        EXPECT_TRUE(Who->CardSwipeOnboardingCompleted());
    }
    // The last round was stage 5, where the player had chosen all five: skipping must leave them
    // as they were.
    EXPECT_THAT(Who->Interests(),
                ElementsAre("interest_food", "interest_art", "interest_music", "interest_pets", "interest_books"))
        << "all had been chosen";
}

TEST_F(OnboardingTest, AllPicturesAndNamesOfTheProfileExist) {
    const auto& config = *Game::GameBalance()->PlayerConfigReader();
    EXPECT_EQ(config.GetPlayerInterests().size(), 24u);
    for (const std::string& interest : config.GetPlayerInterests()) {
        EXPECT_TRUE(Sprites::Has("Emoji/" + config.GetEmojiByInterestID(interest))) << interest;
        EXPECT_TRUE(Game::LocalizationManager()->TryGetLocalizedValue(interest)) << interest;
    }
    for (const auto* list : {&config.GetFreeAvatarDataList(), &config.GetPremiumAvatarDataList()})
        for (const PlayerAvatarData& avatar : *list)
            EXPECT_TRUE(Sprites::Has(avatar.Picture)) << avatar.AvatarId;
    for (int sign = 0; sign < 12; ++sign) {
        // Hides the outer config within the loop; the last line of the test uses the outer one
        // again.
        const ZodiacConfig* config = ZodiacsSettings::Instance().GetConfig(static_cast<Zodiacs>(sign));
        ASSERT_TRUE(config) << sign;
        EXPECT_TRUE(Sprites::Has(config->Picture));
        EXPECT_TRUE(Game::LocalizationManager()->TryGetLocalizedValue(config->LocalizationKey));
    }
    // The signs run from 0 to 11, so 12 is the first value past the end and has to give null.
    EXPECT_FALSE(ZodiacsSettings::Instance().GetConfig(static_cast<Zodiacs>(12)));
    EXPECT_FALSE(config.GetAvatarDataByAvatarId(""));
}

TEST_F(OnboardingTest, TheSelectionAnimationIsShownOnce) {
    Who->SetPreferredGender(Gender::Female);
    // The registration outlives a single screen, so the test first sets it to false and begins
    // from a known state.
    CharacterSelectionScreen::RegisterToShowInCurrentSession(false);
    EXPECT_FALSE(CharacterSelectionScreen::IsNeedToShow()) << "it was not registered";
    CharacterSelectionScreen::RegisterToShowInCurrentSession();
    EXPECT_TRUE(CharacterSelectionScreen::IsNeedToShow());

    Game::ScreenManager()->CreateScreenAndDestroyOthers("MainScreen");
    Game::ScreenManager()->CreateScreen<CharacterSelectionScreen>();
    // After 4 seconds the animation is still on top; after 10 in all it has closed by itself and
    // counts as shown.
    Pass(4);
    EXPECT_NE(Top(), "MainScreen");
    Pass(6);
    EXPECT_EQ(Top(), "MainScreen");
    EXPECT_FALSE(CharacterSelectionScreen::IsNeedToShow());
    EXPECT_THAT(Errors, IsEmpty());
}

TEST_F(OnboardingTest, TheSelectionAnimationCountsAsShownWhenItWontComeAnyMore) {
    CharacterSelectionScreen::RegisterToShowInCurrentSession(false);
    const Greeting& greeting = *std::ranges::find(AllGreetings(), "character selection", &Greeting::Name);
    // As long as the welcome gift hasn't been collected, the animation may still come, so it isn't
    // marked as completed.
    EXPECT_FALSE(greeting.ShowIfNeed());
    EXPECT_FALSE(Who->IsCharacterSelectionCompleted()) << "it comes after the welcome gift";
    Who->SetWelcomeBonusCollected(true);
    // Returns false again, but now with an effect: the gift is collected and nothing is
    // registered, so the animation is marked as completed without being shown.
    EXPECT_FALSE(greeting.ShowIfNeed());
    EXPECT_TRUE(Who->IsCharacterSelectionCompleted());
}

TEST_F(OnboardingTest, TheSelectionAnimationNeverShowsAPortraitTwiceAtOnce) {
    Who->SetPreferredGender(Gender::Male);
    auto& show = *Game::ScreenManager()->CreateScreenAndDestroyOthers<CharacterSelectionScreen>();
    const auto frames = show.GetObject().FindAllBelow<CharacterSelectionImage>();
    std::set<std::string> all;
    // 55 steps of 0.1 cover 5.5 seconds of the animation.
    for (int tick = 0; tick < 55; ++tick) {
        Pass(0.1);
        std::set<std::string> shown;
        for (const auto* frame : frames)
            shown.insert(frame->FindBelow<Image>()->GetSprite()->Name);
        // Each frame adds its portrait's name to the set, so a smaller set means that two frames
        // show the same one.
        ASSERT_EQ(shown.size(), frames.size()) << tick;
        // Merging moves names out of shown, so it has to follow the check of its size.
        all.merge(shown);
    }
    EXPECT_EQ(all.size(), 12u);
}

TEST_F(OnboardingTest, TheSelectionAnimationUsesAllPortraitsOfThePreferredGender) {
    // Everyone draws from both groups: 12 + 12 = 24.
    for (const auto& [gender, count] : {std::pair(Gender::Female, 12), {Gender::Male, 12}, {Gender::Everyone, 24}}) {
        Who->SetPreferredGender(gender);
        auto& show = *Game::ScreenManager()->CreateScreenAndDestroyOthers<CharacterSelectionScreen>();
        Pass();
        // The portraits already in the frames are the first draws of the round.
        std::set<std::string> round;
        for (const auto* frame : show.GetObject().FindAllBelow<CharacterSelectionImage>())
            round.insert(frame->FindBelow<Image>()->GetSprite()->Name);
        // Each further draw must be new until the round is full. A repeated portrait ends the
        // test, so the loop can't run on without progress.
        while (round.size() < static_cast<std::size_t>(count))
            ASSERT_TRUE(round.insert(show.GetSprite()->Name).second) << "a portrait came twice in one round";
        EXPECT_TRUE(round.contains(show.GetSprite()->Name)) << "the next round has the same portraits";
        // The portrait maren belongs to the women's group and rafael to the men's; with Everyone
        // both must appear.
        EXPECT_EQ(round.contains("People/maren"), gender != Gender::Male);
        EXPECT_EQ(round.contains("People/rafael"), gender != Gender::Female);
    }
}
