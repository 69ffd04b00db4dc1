/*
 * Follows the currency counters through their life on screen: which one is seen, on which layer,
 * what may be touched and what number it shows. Screens ask `CountersManager` for a global
 * counter, and the stack of open screens then decides whether that counter, a screen's own one or
 * none is visible. Trails and spends lift a global counter to the front for a while and give it
 * back afterwards. Time moves on through `Pass`, so the seconds in these tests are tied to the
 * lengths of the animations.
 */
#include "game/PopUps/CurrencyCountersPanel.h"
#include "game/UIElements/Currency/CurrencyCounter.h"
#include "game/UIElements/Currency/CurrencyTrails.h"
#include "tests/game/Currencies/EconomyTest.h"

using enum CurrencyType;
using enum CounterInteractivity;

namespace {

struct CountersTest : EconomyTest {
    // Own holds a counter that stays when a global one is shown. The two on Shy lack that
    // attribute and so give way; they stand at different distances from the top right corner,
    // which matters for where the global counter goes.
    CountersTest() {
        WriteScreen("Own", R"(<TestPage stretch="all">
            <Include path="Prefabs/UIElements/CurrencyCounter" hideWhenAnyGlobalCounterIsVisible="false"/></TestPage>)");
        WriteScreen("Shy", R"(<TestPage stretch="all">
            <Include path="Prefabs/UIElements/CurrencyCounter" anchor="topRight" x="-500" y="-300"/>
            <Include path="Prefabs/UIElements/CurrencyCounter" anchor="topRight" x="-160" y="-200"/></TestPage>)");
    }
    static CurrencyCounter& Global(CurrencyType type) {
        Object& scene = Game::Instance()->GetObject();
        return *scene.FindByName(std::string("Global counter for [") + NameOf(type) + "]")->Get<CurrencyCounter>();
    }
    // Visibility is asked first, since a hidden counter still has a parent and would otherwise be
    // reported as front or back.
    static std::string Where(CurrencyType type) {
        if (!Global(type).IsVisible()) return "hidden";
        return Global(type).GetObject().Parent() == Game::UILayers()->CurrencyCountersFront() ? "front" : "back";
    }
    // One child belongs to the layer itself and stays when nothing flies, so it is taken off the
    // count.
    static std::size_t Flyers() { return Game::UILayers()->Animation()->ChildCount() - 1; }

    // `Counters` is a member of the base class and therefore ready before this reference is bound.
    CurrencyCounterManager& OfGems = Counters.GetCounterManager(Gems);
};

}  // namespace

TEST_F(CountersTest, TheStackDecidesWhichCounterIsSeen) {
    Counters.RequestGlobalCounter(Gems, Open("Full"), true);
    EXPECT_EQ(Where(Gems), "back");

    // A popup that asks for nothing leaves the counter of the page below in sight, but it can't be
    // touched.
    TestPopup& popup = OpenPopup();
    EXPECT_EQ(Where(Gems), "back");
    EXPECT_FALSE(Global(Gems).Interactable());
    // The popup's own request replaces that of the page: swipes come to the front, gems vanish,
    // and swipes take the upper place.
    Counters.RequestGlobalCounter(Swipes, popup, true);
    EXPECT_EQ(Where(Swipes), "front");
    EXPECT_EQ(Where(Gems), "hidden");
    EXPECT_EQ(Global(Swipes).Place().Position().Y, -120) << "it has moved up";
    popup.CloseImmediately();
    EXPECT_EQ(Where(Swipes), "hidden");
    EXPECT_EQ(Where(Gems), "back");

    // A page that requests no counter hides the one below it. Closing it brings the counter back
    // without a new request.
    for (const char* page : {"Full", "Glass", "Own"}) {
        BaseScreen& above = Open(page);
        EXPECT_EQ(Where(Gems), "hidden") << page;
        above.CloseScreen();
        EXPECT_EQ(Where(Gems), "back") << page;
    }
}

TEST_F(CountersTest, ALocalCounterWinsUnlessItHidesForGlobalOnes) {
    BaseScreen& own = Open("Own");
    Counters.RequestGlobalCounter(Gems, own, true);
    EXPECT_EQ(Where(Gems), "hidden");
    EXPECT_TRUE(own.FindBelow<CurrencyCounter>()->IsVisible());

    BaseScreen& shy = Open("Shy");
    // With the request, the local counter hides and the global one takes the place of the one
    // nearest to the corner, (-160, -200) and not (-500, -300). Withdrawing it with false brings
    // the local one back.
    for (const bool isOtherShown : {true, false}) {
        Counters.RequestGlobalCounter(Swipes, shy, isOtherShown);
        EXPECT_NE(shy.FindBelow<CurrencyCounter>()->IsVisible(), isOtherShown);
        if (isOtherShown) EXPECT_EQ(Global(Swipes).Place().Position(), (Vec2{-160, -200})) << "nearest to the corner";
    }
}

TEST_F(CountersTest, FlagsAreThoseOfTheTopmostScreenThatDoesNotInherit) {
    BaseScreen& page = Open("Own");
    Counters.RequestInteractivity(Gems, page, BlockScreenChanges);
    EXPECT_FALSE(page.GetObject().FindByName("CounterPlus")->IsActive());
    TestPopup& popup = OpenPopup();
    EXPECT_EQ(OfGems.Interactivity(), Interactable);
    // With `Inherit`, the flags of the page below apply. The other flag passed along with it is
    // dropped, and the mix is reported as one error.
    Counters.RequestInteractivity(Gems, popup, Inherit | BlockCountersPanel);
    EXPECT_EQ(OfGems.Interactivity(), BlockScreenChanges);
    EXPECT_EQ(Errors.size(), 1u);
}

TEST_F(CountersTest, ARewardFliesIsCountedAndOnlyThenCallsBack) {
    std::vector<std::string> heard;
    OfGems.OnAddCurrencyAnimationCompleted.Add(&Listener, [&] { heard.push_back("event"); });
    const CurrencyCounter& local = *Open("Own").FindBelow<CurrencyCounter>();
    // Adding gems leaves the shown number alone; the trail makes it count up. The number stays at
    // 0 while the flyers are on their way and moves once they begin to arrive.
    Who->AddGems(500, "");
    Counters.AnimateTrail(Gems, 500, [&] { heard.push_back("callback"); });
    Pass(0.6);
    EXPECT_EQ(Flyers(), 7u);
    EXPECT_EQ(Shown(Gems), "0");
    EXPECT_EQ(Where(Gems), "front");
    EXPECT_FALSE(local.IsVisible());
    EXPECT_EQ(OfGems.Interactivity(), BlockAll);
    Pass(0.5);
    EXPECT_THAT(std::stoi(Shown(Gems)), testing::AllOf(testing::Gt(0), testing::Lt(500)));

    // The second trail starts 1.1 seconds after the first. When the first is done, the counter
    // must stay in front, because it is still needed, and go back after the second.
    Who->AddGems(1, "");
    Counters.AnimateTrail(Gems, 1);
    Pass(1.5);
    EXPECT_THAT(heard, testing::ElementsAre("event", "callback"));
    EXPECT_EQ(Where(Gems), "front") << "the second trail is still running";
    Pass(1);
    EXPECT_EQ(Shown(Gems), "501");
    EXPECT_EQ(Flyers(), 0u);
    EXPECT_TRUE(local.IsVisible());
    // The layer's permanent child must not catch touches once the flights are over.
    EXPECT_NE(TouchedAt({100, 100}), &Game::UILayers()->Animation()->Child(0));
}

TEST_F(CountersTest, EveryCurrencyHasItsFlyerAndAMissingOneStillCallsBack) {
    // An amount of 1 gives a single flyer, so twelve currencies make twelve.
    for (int type = 0; type < 12; ++type)
        Counters.AnimateTrail(static_cast<CurrencyType>(type), 1);
    EXPECT_EQ(Flyers(), 12u);

    // Its template doesn't exist, so nothing can fly. Both callbacks must still come, in order and
    // at once, or whoever waits for the trail would wait for ever.
    struct Lost : GemsTrail {
        const char* FlyingElementResourceLocation() const override { return "Prefabs/UIElements/Lost"; }
    };
    ClassInfo lost = GemsTrail::Info();
    lost.Create = []() -> Referable* { return new Lost; };
    auto& trail = static_cast<FlyingTrail&>(Global(Gems).GetObject().Add(lost));
    std::string heard;
    trail.Init(Global(Gems).GetObject(), 3);
    trail.OnFirstFlyerDone = [&] { heard += "first "; };
    trail.OnComplete = [&] { heard += "complete"; };
    trail.Fly();
    EXPECT_EQ(heard, "first complete");
}

TEST(Trails, AFlightThroughTheMiddleOfTheScreenIsStraight) {
    // The middle of (400, 900) and (600, 1100) is (500, 1000), the centre of a 1000 by 2000
    // screen, so there is no side to bend to. The upright flight keeps its control point at x =
    // 500, on its own line.
    EXPECT_EQ(FlyingTrail::FindControlPoint({400, 900}, {600, 1100}, {1000, 2000}, 5, 0.5f), (Vec2{500, 1000}));
    const Vec2 upright = FlyingTrail::FindControlPoint({500, 1000}, {500, 1800}, {1000, 2000}, -90, 0.5f);
    EXPECT_EQ(upright, (Vec2{500, 1700}));
}

TEST_F(CountersTest, AfterASpendTheCounterLeavesTheFrontInEveryCase) {
    Open("Full");
    Counters.AnimateSpend(Gems);
    Pass(0.3);
    // An update of the number in the middle of the animation must not end it early.
    Counters.UpdateDisplayValue(Gems);
    EXPECT_EQ(Where(Gems), "front");
    Pass(1.6);
    EXPECT_EQ(Where(Gems), "hidden");

    TestPopup& popup = OpenPopup();
    Counters.AnimateSpend(Gems);
    // Closing the popup during the animation has to hide the counter at once; no time passes
    // before the check.
    popup.CloseImmediately();
    EXPECT_EQ(Where(Gems), "hidden");
}

TEST_F(CountersTest, ModificationsAddUpAndEndWithTheirOwner) {
    Who->AddGems(100, "");
    Counters.ModifyDisplayValue(Gems, -50, Listener);
    {
        // Modifications are kept by owner and add up: 100 - 50 - 20 = 30. The end of this block
        // destroys `other` and with it its -20, so resetting `Listener` alone leads back to 100.
        Referable other;
        Counters.ModifyDisplayValue(Gems, -20, other);
        EXPECT_EQ(Shown(Gems), "30");
    }
    Counters.ResetModifiedDisplayValues(Listener);
    EXPECT_EQ(Shown(Gems), "100");
}

TEST_F(CountersTest, ThePanelClosesAtATouchBesideItAndWhenAnotherScreenOpens) {
    Counters.RequestGlobalCounter(Gems, Open("Full"), true);
    for (const bool isCovered : {false, true}) {
        Pass(0.5);
        Tap(Global(Gems).GetObject().FindByName("CounterArrow")->Place().WorldBox().Centre());
        Pass(0.5);
        // This touch lands on the panel and must leave it open; the one at y = 100 further down is
        // beside it.
        Tap({540, Canvas::Main()->ScreenSize().Y - 150});
        Pass(0.5);
        ASSERT_TRUE(Screens.HasScreen<CurrencyCountersPanel>());
        if (isCovered) {
            OpenPopup();
        } else {
            Tap({540, 100});
            Pass(0.5);
        }
        EXPECT_FALSE(Screens.HasScreen<CurrencyCountersPanel>());
    }
}
