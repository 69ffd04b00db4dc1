/*
 * Tests the life of a popup: its animations, the order of its events, the shade behind it and what
 * analytics hears. The tests write events into Diary in the order they fire, so one comparison
 * checks both which came and when. Time moves only with Pass, directly or through Open and Tap,
 * which lets a test look at a popup halfway through an animation. AnalyticsDiary has to be put in
 * before the events it should record.
 */
#include "game/Screens/PopupShade.h"
#include "tests/game/Screens/GameSceneTest.h"

using testing::ElementsAre;

namespace {

class PopupScreenTest : public GameSceneTest {
protected:
    PopupScreenTest() {
        // OnSound belongs to the class and not to one popup, so this hears the popups of the whole
        // test.
        PopupScreen::OnSound.Add(&_ears, [this](std::string_view sound) { Sounds.emplace_back(sound); });
    }
    /// The part of the page's light that is left behind all popups.
    static float Light() {
        // The shades lie above each other, so what they let through is multiplied: alphas of 0.5
        // and 0.2 leave 0.5 * 0.8 = 0.4.
        float light = 1;
        for (const PopupShade* shade : Game::UILayers()->Popups()->FindAllBelow<PopupShade>(false))
            light *= 1 - shade->DrawnColor().A;
        return light;
    }

    std::vector<std::string> Sounds;
    std::vector<std::string> Diary;

private:
    Referable _ears;
};

class AnalyticsDiary : public AnalyticsService {
public:
    Task<std::string> CheckDependencies() override { co_return "Available"; }
    void LogEvent(std::string_view name, const Parameters& parameters) override {
        std::string line(name);
        // Keeps the names and the sub type, so other parameters don't disturb the comparisons.
        // These values must be strings, or std::get throws.
        for (const auto& [key, value] : parameters)
            if (key.ends_with("name") || key == "sub_type") line += " " + key + "=" + std::get<std::string>(value);
        Events.push_back(line);
    }
    void SetUserProperty(std::string_view, std::string_view) override {}
    std::vector<std::string> Events;
};

}  // namespace

TEST_F(PopupScreenTest, OpensAndClosesWithAnAnimation) {
    Open("Full");
    TestPopup& popup = OpenPopup();
    // Becomes empty when the popup is destroyed, which the plain reference can't tell.
    const Ref<TestPopup> self = &popup;
    const Task<bool> closed = popup.ClosedAsync();
    popup.OnHide.Add(&popup, [&] { Diary.push_back("hidden"); });
    popup.OnPopupClose.Add(&popup, [&] {
        // When this event fires, the task must be done and the page alone must be left. Otherwise
        // the other word gets into the diary and the comparison at the end fails.
        Diary.push_back(closed.IsDone() && Game::ScreenManager()->Screens().size() == 1 ? "closed" : "too early");
    });
    EXPECT_EQ(popup.GetObject().Parent(), Game::UILayers()->Popups());
    Pass(0.25);
    // The popup grows past its full size before it settles at 1, and it counts as shown only then.
    EXPECT_GT(popup.Place().Scale().X, 1);
    EXPECT_EQ(popup.Shown, 0);
    Pass(0.25);
    EXPECT_EQ(popup.Place().Scale(), Vec2(1, 1));
    EXPECT_EQ(popup.Shown, 1);

    // The button lies in the middle of the popup. The point is kept, because the popup shrinks and
    // disappears later.
    const Vec2 closeButton = popup.Place().WorldBox().Centre();
    Tap({100, 100});
    EXPECT_FALSE(popup.IsSleeping());
    Tap(closeButton);
    Pass(0.1);
    EXPECT_LT(popup.Place().Scale().X, 1);
    EXPECT_STREQ(TouchedAt({5, 5})->Name().c_str(), "TouchHandlerBase") << "what is behind it can't be touched yet";
    // Another tap and another call while it is closing must not close it twice: each event is in
    // the diary once at the end.
    Tap(closeButton);
    popup.CloseScreen();
    EXPECT_EQ(Diary, std::vector<std::string>());
    Pass(0.2);
    EXPECT_FALSE(self);
    EXPECT_TRUE(closed.Get());
    EXPECT_THAT(Diary, ElementsAre("hidden", "closed"));
    EXPECT_THAT(Sounds, ElementsAre("PopupAppear", "PopupClose", "PopupClose"));
    EXPECT_FALSE(Game::ScreenManager()->GetTopScreen()->IsSleeping());
}

TEST_F(PopupScreenTest, ClosedAsyncEndsHoweverThePopupEnds) {
    // Creates the popup without a pass, so the action may come before its start; the cases with
    // Pass(0.5) act on an open one. The diary is handed back and emptied in one step for the next
    // case.
    const auto end = [this](auto how) {
        TestPopup& popup = static_cast<TestPopup&>(Game::ScreenManager()->CreateScreen("Popup", ""));
        const Task<bool> closed = popup.ClosedAsync();
        popup.OnHide.Add(&popup, [&] { Diary.push_back("hidden"); });
        popup.OnPopupClose.Add(&popup, [&] { Diary.push_back("closed"); });
        how(popup);
        Pass(0.3);
        EXPECT_EQ(Game::ScreenManager()->Screens().size(), 0U);
        Diary.push_back(closed.Get() ? "yes" : "no");
        return std::exchange(Diary, {});
    };
    // A popup that closes itself ends the task with true, and the hidden event comes only if it
    // wasn't cut short. One that is destroyed or closed by the manager ends it with false and
    // fires neither event.
    EXPECT_THAT(end([](auto& popup) { popup.CloseImmediately(); }), ElementsAre("closed", "yes"));
    EXPECT_THAT(end([](auto& popup) { popup.CloseScreen(); }), ElementsAre("hidden", "closed", "yes"));
    EXPECT_THAT(end([](auto& popup) { popup.GetObject().Destroy(); }), ElementsAre("no"));
    EXPECT_THAT(end([](auto& popup) { Game::ScreenManager()->CloseScreen(popup); }), ElementsAre("no"));
    EXPECT_THAT(end([this](auto& popup) {
                    Pass(0.5);
                    popup.CloseScreen();
                    // Cuts off the closing that has just begun, so the hidden event is missing and
                    // the closed event comes once.
                    popup.CloseImmediately();
                }),
                ElementsAre("closed", "yes"));
    // From here both animations throw. The popup must still reach its full size, and closing must
    // still fire both events.
    TestPopup::IsBroken = true;
    EXPECT_THAT(end([this](auto& popup) {
                    Pass(0.5);
                    EXPECT_EQ(popup.Place().Scale(), Vec2(1, 1));
                    popup.CloseScreen();
                }),
                ElementsAre("hidden", "closed", "yes"));
}

TEST_F(PopupScreenTest, APopupThatIsClosedBeforeItsStartIsNeverSeen) {
    const auto analytics = std::make_shared<AnalyticsDiary>();
    Services::Use<AnalyticsService>(analytics);
    const Ref<BaseScreen> popup = &Game::ScreenManager()->CreateScreen("Popup", "");
    popup->CloseScreen();
    // Runs the start without letting time pass. The closed popup must survive it with scale 0, and
    // it is gone after the next pass.
    Scene::Current().RunStarts();
    ASSERT_TRUE(popup) << "the start of a derived class goes on to use its parts";
    EXPECT_EQ(popup->Place().Scale(), Vec2(0, 0));
    Pass(0.05);
    EXPECT_FALSE(popup);
    EXPECT_THAT(analytics->Events, ElementsAre("create_popup name=TestPopup"));
}

TEST_F(PopupScreenTest, TwoPopupsDarkenThePageNoMoreThanOne) {
    Open("Full");
    OpenPopup();
    Pass(0.5);
    EXPECT_NEAR(Light(), 0.28, 0.01);
    TestPopup& upper = OpenPopup();
    // Twenty steps of 0.03 seconds are 0.6 in all. The upper popup is closed after the eleventh,
    // at 0.33, so the light is measured while it comes and while it goes.
    for (int i = 0; i < 20; ++i) {
        Pass(0.03);
        if (i == 10) upper.CloseScreen();
        EXPECT_NEAR(Light(), 0.28, 0.01) << i;
    }
}

TEST_F(PopupScreenTest, AnalyticsGetsEachScreenOnce) {
    const auto analytics = std::make_shared<AnalyticsDiary>();
    // The start of the scene gets a second to finish, so its events don't reach the new diary.
    Pass(1);
    Services::Use<AnalyticsService>(analytics);
    Open("Full");
    // Created without a pass, because the sub type has to be set before the popup starts and
    // reports itself.
    TestPopup& popup = static_cast<TestPopup&>(Game::ScreenManager()->CreateScreen("Popup", ""));
    popup.SetSubType("GdprPopup");
    Pass(0.5);
    popup.CloseScreen();
    Pass(0.5);
    // The popup reports its creation but no focus. The last entry is the page getting the focus
    // back.
    EXPECT_THAT(
        analytics->Events,
        ElementsAre("screen_open screen_name=TestPage", "screen_focus_enter screen_name=TestPage",
                    "create_popup name=TestPopup sub_type=GdprPopup", "screen_focus_enter screen_name=TestPage"));
}
