/*
 * Checks helpers that work on live interface objects. Most tests put a small page on the screen
 * with Show, look up its objects by name, call one helper and read the resulting places, children
 * or scroll position. Sizes are chosen so that the geometry can be followed by hand. Helpers that
 * take time are given it through Pass.
 */
#include "game/Extensions/ComponentExtensions.h"
#include "game/Extensions/RectTransformExtensions.h"
#include "game/Extensions/ScreenExtensions.h"
#include "game/Extensions/ScrollRectExtensions.h"
#include "game/Extensions/TransformExtensions.h"
#include "game/UIElements/ProgressBarSectional.h"
#include "tests/game/GameUiTest.h"

using testing::HasSubstr;

using UiExtensionsTest = GameUiTest;

TEST_F(UiExtensionsTest, WhetherSomethingCanBeSeenInAContainer) {
    Show(R"(<Object name="View" size="100 100"><Object name="Item" anchor="bottomLeft" size="40 40"/></Object>)");
    Object& view = *Page->GetObject().FindByName("View");
    Object& item = *view.FindByName("Item");
    // The lower left corner, whether one of the two checked corners is inside, and whether the objects touch.
    const std::tuple<Vec2, bool, bool> cases[] = {{{30, 30}, true, true},    {{0, -40}, true, true},
                                                  {{-20, -20}, false, true}, {{80, 80}, false, true},
                                                  {{100, 0}, false, true},   {{101, 0}, false, false}};
    for (const auto& [place, isContained, touches] : cases) {
        item.Place().SetPosition(place);
        EXPECT_EQ(IsContain(item, view), isContained) << place.X << " " << place.Y;
        EXPECT_EQ(ContainsAnyPoint(item, view), touches) << place.X << " " << place.Y;
    }
}

TEST_F(UiExtensionsTest, OnlyMissingItemsAreMade) {
    Show(R"(<Object name="Row"><Label/><Image/><Label/><Label/></Object>)");
    Object& row = *Page->GetObject().FindByName("Row");
    int made = 0;
    const auto count = [&](ProgressBarSection&) { ++made; };
    // Three labels exist, so none is made and just the two requested are returned. Afterwards no
    // child of the row is active, not even the image; the caller has to switch on what it needs.
    EXPECT_EQ(EnsureEnoughItems<Label>(row, 2, "").size(), 2);
    EXPECT_FALSE(HasAnyActiveChild(row));
    EXPECT_EQ(EnsureEnoughItems<ProgressBarSection>(row, 3, "UI/ProgressBarSection", count).size(), 3);
    // Three sections are there from the call before, so two are made, and the callback runs for
    // new ones alone: 3 + 2 = 5. With the four children of the page the row then has 9.
    EXPECT_EQ(EnsureEnoughItems<ProgressBarSection>(row, 5, "UI/ProgressBarSection", count).size(), 5);
    EXPECT_EQ(made, 5);
    EXPECT_EQ(row.ChildCount(), 9);
    EXPECT_FALSE(HasAnyActiveChild(row));
}

TEST_F(UiExtensionsTest, AnItemScrollsToTheMiddle) {
    Show(R"(<ScrollView name="View" size="100 100" horizontal="true" vertical="true" content="#Content">
              <Object name="Content" anchor="topLeft" size="300 50"><Object name="Item" anchor="left" x="130" size="40 40"/></Object></ScrollView>)");
    auto& view = Find<ScrollView>("View");
    const float y = view.NormalizedPosition().Y;
    // The item spans 130 to 170, so its middle is at 150. Bringing that to the middle of a view
    // 100 wide takes an offset of 100, half of the 300 - 100 = 200 that can be scrolled. The
    // content is lower than the view, so the vertical position must stay.
    SmoothFocusOnItem(view, *Page->GetObject().FindByName("Item"));
    Pass(0.4);
    EXPECT_NEAR(view.NormalizedPosition().X, 0.5, 0.01);
    EXPECT_FLOAT_EQ(view.NormalizedPosition().Y, y) << "there is nothing to scroll this way";
}

TEST_F(UiExtensionsTest, APartThatIsLeftOutIsLogged) {
    // An empty reference is reported in the log instead of ending in an exception.
    SetActive(Ref<Label>(), true);
    EXPECT_THAT(TakeErrors(), HasSubstr("SetActive skipped, the component is null"));
}

TEST_F(UiExtensionsTest, AClosingScreenIsWaitedFor) {
    BaseScreen& screen = Object::Create("Screen", &Page->GetObject()).Add<BaseScreen>();
    // The wait has to begin before OnClose, which completes it at once, without another frame.
    const Task<> closed = WaitForClose(screen);
    EXPECT_FALSE(closed.IsDone());
    screen.OnClose();
    EXPECT_TRUE(closed.IsDone());
}
