/*
 * Buttons and a draggable plate are pressed, held, hidden and dragged, and the tests check that
 * callbacks come as often as they should and that the visible state follows. The cooldown tests
 * share a fixture with one button, whose bar, text and ready mark are read back from the page by
 * name. Simulated time is chosen to stop shortly before and after a limit. Errors that a test
 * provokes on purpose are collected with TakeErrors.
 */
#include "game/UIElements/ButtonScrollTo.h"
#include "game/UIElements/ButtonWithCooldown.h"
#include "game/UIElements/DragHandler.h"
#include "game/UIElements/HoldableButton.h"
#include "tests/game/GameUiTest.h"

using testing::HasSubstr;

TEST_F(GameUiTest, AHoldEndsExactlyOnce) {
    Show(R"(<HoldableButton name="More" style="Primary" text="More"/>)");
    auto& button = Find<HoldableButton>("More");
    std::string heard;
    button.OnStartedHolding.Add(Page, [&] { heard += "started "; });
    button.OnFinishedHolding.Add(Page, [&] { heard += "finished "; });

    // With false the press counts as one of another mouse button, which must not start a hold.
    Pointers::Main().Down(0, button.Place().WorldPosition(), false);
    Release();
    EXPECT_EQ(heard, "") << "another button of the mouse";
    // A drag without distance or duration is just a press that stays down.
    Drag("More", {}, 0);
    EXPECT_TRUE(button.IsHeld());
    button.ForceRelease();
    EXPECT_FALSE(button.IsPressed());
    // The hold has already ended, so neither this second call nor the real release below may
    // report it again.
    button.ForceRelease();
    Release();
    EXPECT_EQ(heard, "started finished ");

    Drag("More", {}, 0);
    // Hiding must end the hold itself, or it would go on without a finger.
    button.GetObject().SetActive(false);
    EXPECT_EQ(heard, "started finished started finished ") << "a hidden button receives no release";
}

class CooldownTest : public GameUiTest {
protected:
    CooldownTest() {
        ShowWithGame(
            R"(<Object name="Page" stretch="all"><Include name="Claim" path="UIElements/ButtonWithCooldown" width="800"/></Object>)");
        Pass(0.1);
        Claim = &Find<ButtonWithCooldown>("Claim");
    }
    // The share of the bar that is filled, 800 being its full width as set in the template.
    float Filled() { return Find<Object>("Bar").Place().Size().X / 800; }
    // Hides the fixture's own Find so that a plain Object can be fetched by name as well; other
    // types are passed on to it.
    template <class T>
    T& Find(const char* name) {
        if constexpr (std::is_same_v<T, Object>) {
            return *Page->GetObject().FindByName(name);
        } else {
            return GameUiTest::Find<T>(name);
        }
    }

    Ref<ButtonWithCooldown> Claim;
};

TEST_F(CooldownTest, TheCooldownIsCountedAndShown) {
    int ended = 0;
    // 10 of 30 seconds are left, so 20 have passed and the bar is filled to 2 / 3.
    Claim->SetTimeLeft(TimeSpan::Seconds(10), TimeSpan::Seconds(30), [&] { ++ended; });
    EXPECT_FALSE(Claim->Button().IsInteractable());
    EXPECT_NEAR(Filled(), 2 / 3.f, 0.01f);
    // No-break spaces keep a number and its unit on the same line.
    EXPECT_EQ(Find<Label>("Left").Text(), "0\u00A0min 10\u00A0s");
    EXPECT_FALSE(Find<Object>("Ready").IsActive());

    // The time also passes while the button is hidden.
    Pass(3);
    Find<Object>("Page").SetActive(false);
    // 3 visible and 5 hidden seconds leave 2 of the 10, so the bar must show 28 / 30 as soon as
    // the page is back.
    Pass(5);
    Find<Object>("Page").SetActive(true);
    EXPECT_NEAR(Filled(), 28 / 30.f, 0.01f);
    // 9.5 seconds in total, just before the end; the next pause takes it to 11.5.
    Pass(1.5);
    EXPECT_EQ(ended, 0);
    Pass(2);
    EXPECT_EQ(ended, 1);
    EXPECT_TRUE(Claim->Button().IsInteractable());
    EXPECT_TRUE(Find<Object>("Ready").IsActive());
    EXPECT_FLOAT_EQ(Filled(), 1);
}

TEST_F(CooldownTest, TheCallbackMayStartTheNextCooldown) {
    std::string heard;
    // With 0 the cooldown is over at once, with 2 it ends later by the timer. Both ways have to
    // allow a new start from within the callback.
    for (const double first : {0., 2.}) {
        heard.clear();
        Claim->SetTimeLeft(TimeSpan::Seconds(first), TimeSpan::Seconds(2), [&] {
            heard += "first ";
            // The cooldown started here must survive the rest of the first one's ending: the
            // button stays locked and the second callback is kept.
            Claim->SetTimeLeft(TimeSpan::Seconds(3), TimeSpan::Seconds(3), [&] { heard += "second "; });
        });
        // In both rounds this is 1.2 seconds into the second cooldown, which lasts 3.
        Pass(first + 1.2);
        EXPECT_EQ(heard, "first ");
        EXPECT_FALSE(Claim->Button().IsInteractable());
        Pass(4);
        EXPECT_EQ(heard, "first second ");
        EXPECT_TRUE(Claim->Button().IsInteractable());
    }
}

TEST_F(CooldownTest, OddTimesAreHarmless) {
    // The total time is zero, so no share can be worked out from it; the bar falls back to its
    // least width of 132.
    Claim->SetTimeLeft(TimeSpan::Seconds(5), {});
    EXPECT_FLOAT_EQ(Filled(), 132 / 800.f) << "never narrower than it is high";
    Claim->SetUnavailable(true);
    EXPECT_TRUE(Find<Object>("Ready").IsActive());
    Claim->SetTimeLeft(TimeSpan::Seconds(5), TimeSpan::Seconds(5));
    EXPECT_FALSE(Find<Object>("Ready").IsActive());

    Find<Object>("Page").SetActive(false);
    // The timer can't start on a hidden page, which is reported as an error. The cooldown is kept
    // all the same and runs out once the page is shown.
    Claim->SetTimeLeft(TimeSpan::Seconds(5), TimeSpan::Seconds(5));
    EXPECT_THAT(TakeErrors(), HasSubstr("Unable to StartTimer"));
    Find<Object>("Page").SetActive(true);
    Pass(6);
    EXPECT_TRUE(Claim->Button().IsInteractable());
}

TEST_F(GameUiTest, AButtonScrollsTheListToItsEnds) {
    // The inactive plates at both ends take no room, so the list's ends are those of First and
    // Last: 1800 units of content in a window of 1000.
    Show(R"(<Object stretch="all">
              <ScrollView name="List" size="400 1000" content="#Items">
                <Column name="Items" anchor="top" stretch="width">
                  <Plate height="600" active="false"/><Plate name="First" height="600"/><Plate height="600"/>
                  <Plate name="Last" height="600"/><Plate height="600" active="false"/>
                </Column></ScrollView>
              <Button name="Up" size="96 96" anchor="topLeft" style="Primary" text="a" ButtonScrollTo.TargetScrollRect="#List"/>
              <Button name="Down" size="96 96" anchor="topRight" style="Primary" text="b" ButtonScrollTo.TargetScrollRect="#List" ButtonScrollTo.scrollTo="ToEnd"/>
              <Button name="Lost" size="96 96" anchor="bottomRight" style="Primary" text="c" ButtonScrollTo.scrollTo="ToEnd"/>
            </Object>)");
    auto& list = Find<ScrollView>("List");
    Tap("Down");
    Pass(0.5);
    // 0 is the lower end of the list.
    EXPECT_NEAR(list.NormalizedPosition().Y, 0, 0.001f);
    Tap("Up");
    Pass(0.1);
    // The finger takes hold 0.1 seconds after the tap, while the list is still scrolling up.
    Drag("List", {0, -200}, 0.1);
    const float held = list.NormalizedPosition().Y;
    Pass(0.5);
    EXPECT_FLOAT_EQ(list.NormalizedPosition().Y, held) << "a drag stops the scrolling";
    Release();
    Tap("Lost");
    EXPECT_THAT(TakeErrors(), HasSubstr("without scroll rect"));

    auto& up = Find<ButtonScrollTo>("Up");
    // When fading out, the button is switched off at the end; when fading in, it has to be
    // switched on at the start, or nothing would be seen.
    up.SetActive(false, 0.2);
    Pass(0.3);
    EXPECT_FALSE(up.GetObject().IsActive());
    up.SetActive(true, 0.2);
    Pass(0.1);
    EXPECT_TRUE(up.GetObject().IsActive()) << "it is seen fading in";
    Pass(0.2);
    EXPECT_FLOAT_EQ(up.Get<CanvasGroup>()->GetAlpha(), 1);
}

TEST_F(GameUiTest, APlateCanBeDraggedAwayInOneDirection) {
    struct Case {
        bool IsUp;
        float By;
        bool IsGone;
        float AfterASecond;
    };
    // The parent is moved and scaled: 150 on the screen are 300 of the plate's own units.
    for (const auto& [isUp, by, isGone, after] :
         {Case{true, 150, true, 2340}, Case{true, 40, false, 0}, Case{true, -150, false, 0},
          Case{false, -150, true, -2340}, Case{false, 150, false, 0}}) {
        Object& parent = Show(fmt::format(R"(<Object x="100" y="-300" scale="0.5"><Plate name="Plate" size="600 200"
            DragHandler.vertical="true" DragHandler.isPositiveDirection="{}"/></Object>)",
                                          isUp));
        auto& plate = Find<DragHandler>("Plate");
        // Called before anything was dragged, too, where it must do no harm.
        plate.Reset();
        std::vector<bool> ends;
        plate.OnDragEnded.Add(Page, [&](bool isPassed) { ends.push_back(isPassed); });
        Drag("Plate", {0, by}, 0.2);
        Release();
        EXPECT_EQ(ends, std::vector{isGone}) << isUp << " " << by;
        // The plate may already be on its way out here. Reset has to stop that and bring it back
        // to its place, and the second drag shows that it works as before.
        Pass(0.1);
        plate.Reset();
        EXPECT_EQ(plate.Place().Position(), Vec2{});
        Drag("Plate", {0, by}, 0.2);
        Release();
        Pass(1.1);
        EXPECT_NEAR(plate.Place().Position().Y, after, 0.1f) << isUp << " " << by;
        // The next case builds a plate of the same name, so this one has to be gone before it is
        // looked up.
        parent.Destroy();
        Pass(0.1);
    }
}
