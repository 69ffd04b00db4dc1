/*
 * Checks elements that depend on the language, on time or on who holds them: localized labels, a
 * countdown, the touch blocker and the language list. The fixture hands the localization manager a
 * fixed set of languages and selects English, so the tests start from the same texts. They build
 * elements from XML with Show, change the language through Texts or let time go by with Pass, and
 * then read what is displayed.
 */
#include "engine/Ui/Caption.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/UI/UiBlocker.h"
#include "game/UIElements/LanguagesDropdown.h"
#include "game/UIElements/LocalizedTimer.h"
#include "game/UIElements/TextLocalizer.h"
#include "tests/game/Screens/GameSceneTest.h"

using testing::ElementsAre;

namespace {

struct People : ILanguageProvider {
    // The language list shows three names for these four codes, so XX is one it must leave out.
    Languages Codes{{"EN", "RU", "ZH", "XX"}};
    const Languages& PreviousAvailableLanguageCodes() const override { return Codes; }
    const Languages& AvailableLanguageCodes() const override { return Codes; }
};

class LocalizedElementsTest : public GameSceneTest {
protected:
    LocalizedElementsTest() {
        Pass(1);
        Wait(
            Texts.Init(_people, *Game::RemoteConfig(), []() -> Task<std::string> { co_return R"({"timestamp": 0})"; }));
        Texts.SetLanguage("EN");
    }
    Object& Show(const std::string& xml) {
        Object& object = Template::CreateFrom(xml, "test", Game::UILayers()->Screens());
        Pass();
        return object;
    }

    LocalizationManager& Texts = *Game::LocalizationManager();

private:
    People _people;
};

}  // namespace

TEST_F(LocalizedElementsTest, TextsFollowTheLanguage) {
    Object& label = Show(R"(<Label TextLocalizer.LocKey="error_retry"/>)");
    Object& button = Show(R"(<Button style="Soft" TextLocalizer.LocKey="error_retry"/>)");
    Object& version =
        Show(R"(<Label text="?" TextLocalizer.LocKey="new_version_content" TextLocalizer.AutoLocalize="false"/>)");
    EXPECT_EQ(version.Get<Label>()->Text(), "?");
    version.Get<TextLocalizer>()->Localize({{"version", "2.0"}});
    // A switched-off label misses the language change and keeps its English text; switching it on
    // must translate it at once.
    label.SetActive(false);
    Texts.SetLanguage("RU");
    EXPECT_EQ(button.Get<Caption>()->Text(), "Ещё раз");
    EXPECT_EQ(label.Get<Label>()->Text(), "Try again");
    label.SetActive(true);
    EXPECT_EQ(label.Get<Label>()->Text(), "Ещё раз");
    EXPECT_THAT(version.Get<Label>()->Text(), testing::HasSubstr("Version 2.0"));

    // Cleared so that the count below covers just the two bad keys, which cause three errors
    // together and leave the text as it was.
    Errors.clear();
    label.Get<TextLocalizer>()->Localize("no_such_text");
    label.Get<TextLocalizer>()->Localize("");
    EXPECT_EQ(label.Get<Label>()->Text(), "Ещё раз");
    EXPECT_EQ(Errors.size(), 3U);
}

TEST_F(LocalizedElementsTest, ACountdownEndsOnceAndMayBeginAgain) {
    auto& timer = *Show(R"(<Label LocalizedTimer.mode="Short"/>)").Get<LocalizedTimer>();
    const std::string& text = timer.Get<Label>()->Text();
    // Fractions are dropped: 62.5 seconds show as 1 min 2 s, and ten seconds later 52.5 show as 52
    // s.
    double end = Clock::SinceStart() + 62.5;
    const auto left = [&] { return TimeSpan::Seconds(std::max(0., end - Clock::SinceStart())); };
    std::vector<std::string> diary;
    timer.Launch(left, [&] {
        diary.push_back("first");
        // Launching again inside the callback must survive the end of the first countdown. The end
        // moves from 62.5 to 67.5; the passes bring the time to 64, where the second countdown
        // still runs, and then to 74, where it is over.
        end += 5;
        timer.Launch(left, [&] { diary.push_back("second"); });
    });
    EXPECT_EQ(text, "1\u00A0min 2\u00A0s");
    Texts.SetLanguage("RU");
    EXPECT_EQ(text, "1\u00A0мин 2\u00A0с");
    timer.GetObject().SetActive(false);
    Pass(10);
    EXPECT_EQ(text, "1\u00A0мин 2\u00A0с");
    timer.GetObject().SetActive(true);
    EXPECT_EQ(text, "0\u00A0мин 52\u00A0с");
    Pass(54);
    EXPECT_THAT(diary, ElementsAre("first"));
    EXPECT_TRUE(timer.IsLaunched());
    Pass(10);
    EXPECT_THAT(diary, ElementsAre("first", "second"));
    EXPECT_FALSE(timer.IsLaunched());
    EXPECT_EQ(text, "0\u00A0мин 0\u00A0с");

    // A countdown with nothing left still runs its callback, and switching the object off and on
    // must not run it again.
    timer.Launch([] { return TimeSpan{}; }, [&] { diary.push_back("third"); });
    Pass(3);
    timer.GetObject().SetActive(false);
    timer.GetObject().SetActive(true);
    EXPECT_THAT(diary, ElementsAre("first", "second", "third"));
}

TEST_F(LocalizedElementsTest, TheBlockerStaysUntilAllHoldersHaveReleasedIt) {
    UiBlocker& blocker = *Game::UIBlocker();
    const auto isBlocked = [&] { return TouchedAt({5, 5})->Name() == "PleaseWait"; };
    const auto alpha = [&] { return blocker.FindBelow<CanvasGroup>()->GetAlpha(); };
    Referable one;
    {
        // This hold ends with the scope, but the blocker must stay because the other holder hasn't
        // released it yet.
        const auto hold = blocker.Hold(0);
        EXPECT_TRUE(isBlocked());
        EXPECT_EQ(alpha(), 0);
        blocker.Block(one);
        blocker.Block(one);
        EXPECT_EQ(alpha(), 0.8F);
    }
    EXPECT_TRUE(isBlocked());
    blocker.Unblock(one);
    blocker.Unblock(one);
    EXPECT_FALSE(isBlocked());

    BaseScreen& page = Open("Full");
    blocker.Block(page);
    const auto darkness = [&] { return blocker.FindBelow<CanvasGroup>()->Get<Graphic>()->GetAlpha(); };
    Pass(0.2);
    EXPECT_EQ(darkness(), 0) << "a short block doesn't darken the screen";
    Pass(0.5);
    EXPECT_EQ(darkness(), 1);
    // The page never calls Unblock; its destruction alone must release the blocker.
    page.CloseScreen();
    Pass(0.1);
    EXPECT_FALSE(isBlocked()) << "its holder was destroyed";
}

TEST_F(LocalizedElementsTest, LanguagesAskBeforeTheyChange) {
    Object& list = Show(
        R"(<LanguagesDropdown stretch="all" content="#List"><Column name="List" width="900" ToggleGroup.mayBeEmpty="false"/></LanguagesDropdown>)");
    std::vector<std::string> names;
    for (const Label* label : list.FindAllBelow<Label>())
        names.push_back(label->Text());
    EXPECT_THAT(names, ElementsAre("中文", "English", "Русский"));

    const auto choose = [&](std::size_t index) {
        list.FindAllBelow<LanguageItem>()[index]->FindBelow<Button>()->Click();
    };
    // The indices follow the names above, so this is English, the current language, and the next
    // is Russian. Neither click may change the language before the question is answered.
    choose(1);
    choose(2);
    Pass(0.5);
    EXPECT_EQ(Texts.CurrentLanguageCode(), "EN");
    auto* question = Game::ScreenManager()->FindScreen<UniversalPopUpView>();
    ASSERT_TRUE(question);
    question->GetObject().FindByName("Long")->Get<Button>()->Click();
    EXPECT_EQ(Texts.CurrentLanguageCode(), "RU");
    Pass(0.5);
    // Going back to English takes effect within the click and leaves no question open.
    choose(1);
    EXPECT_EQ(Texts.CurrentLanguageCode(), "EN");
    EXPECT_FALSE(Game::ScreenManager()->GetTopScreen());
}
