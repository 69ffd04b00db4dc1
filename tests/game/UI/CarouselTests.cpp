/*
 * Simulated touches and simulated time drive a carousel, a group of page dots and a row of cards
 * that grow when chosen, and the tests check what ends up selected. The carousel fixture builds an
 * empty carousel with a strip, dots and an auto swiper; a test adds its panels, lets time pass so
 * that layout and animation run, and reads the position back from the strip. The target panel
 * changes as soon as a selection is made, while the strip may still be moving, which is why both
 * are checked. The last two tests build their own pages.
 */
#include "engine/Ui/Label.h"
#include "game/UI/Carousel.h"
#include "game/UI/CellScrollerUtils/CellScrollerToggleGroup.h"
#include "game/UIElements/CarouselAutoSwiper.h"
#include "game/UIElements/ResizeOnSelectGroup.h"
#include "tests/game/GameUiTest.h"

class CarouselTest : public GameUiTest {
protected:
    CarouselTest() {
        Show(
            R"(<Object stretch="all"><Carousel name="Carousel" size="1000 600" scrollRect="#Strip" pagination="#Dots" panelsOffset="0"
                          autoSwiper="#Carousel" CarouselAutoSwiper.carousel="#Carousel">
                  <ScrollView name="Strip" horizontal="true" vertical="false" stretch="all" content="#Panels">
                    <Object name="Panels" anchor="left" stretch="height"/></ScrollView>
                  <ToggleGroup name="Dots" anchor="bottom" Row.spacing="0"/></Carousel></Object>)");
        All = &Find<Carousel>("Carousel");
    }
    // The panel is made without a parent, and handing it to the carousel is what puts it on the
    // page.
    Object& Add(const char* name) {
        Object& panel = Template::CreateFrom(fmt::format(R"(<Plate name="{}"/>)", name), "test", nullptr);
        All->Add(panel);
        return panel;
    }
    void AddFour() {
        for (const char* name : {"A", "B", "C", "D"})
            Add(name);
        Pass(0.1);
    }
    /// The visible panel; panels are 1000 wide.
    float Shown() { return -Page->GetObject().FindByName("Panels")->Place().WorldBox().Min.X / 1000 + 0.04f; }
    // Drag leaves the finger down, so Release has to follow before the carousel can settle. The
    // second after that is for the animation.
    void Swipe(float by, double seconds) {
        Drag("Carousel", {by, 0}, seconds);
        Release();
        Pass(1);
    }

    Ref<Carousel> All;
};

TEST_F(CarouselTest, OnePanelAloneStandsStill) {
    Add("A");
    Pass(0.2);
    EXPECT_NEAR(Shown(), 0, 0.001f);
    Swipe(-400, 0.1);
    EXPECT_NEAR(Shown(), 0, 0.001f);
    // A lone panel gives nothing to choose from, so the whole group of dots is switched off.
    EXPECT_FALSE(Page->GetObject().FindByName("Dots")->IsActive());
    // Asking for the next panel when there is none must leave the carousel usable: the second
    // panel added below still has to be reachable.
    All->ShowNextPanel();
    Add("B");
    // 700 is more than half of a panel's 1000, so even a slow swipe turns to the second panel.
    Swipe(-700, 1);
    EXPECT_NEAR(Shown(), 1, 0.001f);
}

TEST_F(CarouselTest, FilledWhileHiddenItSwipesOnceItIsShown) {
    All->GetObject().SetActive(false);
    AddFour();
    All->StartAutoSwipe();
    // Longer than the 5 seconds between automatic swipes, to show that hidden time doesn't count.
    Pass(7);
    All->GetObject().SetActive(true);
    Pass(1);
    EXPECT_NEAR(Shown(), 0, 0.001f);
    // 6.5 seconds after it was shown, the first swipe, due after 5, is over and the second, due
    // after 10, has not begun.
    Pass(5.5);
    EXPECT_NEAR(Shown(), 1, 0.001f);
}

TEST_F(CarouselTest, ADragOrFlickEndsOnTheExpectedPanel) {
    AddFour();
    struct Case {
        const char* How;
        float By;
        double Seconds;
        int Panel;
    };
    for (const auto& [how, by, seconds, panel] :
         {Case{"slowly, less than half", -430, 2, 0}, Case{"slowly, more than half", -600, 2, 1},
          Case{"a short flick", -250, 0.08, 2}, Case{"far and fast: one only", 900, 0.1, 1}, Case{"back", 700, 2, 0},
          Case{"beyond the first", 300, 0.1, 0}}) {
        // The cases build on each other, as the carousel is not reset in between: the target goes
        // 0, 1, 2, 1, 0 and stays at 0. Changing their order changes the expected panels.
        Swipe(by, seconds);
        EXPECT_EQ(All->TargetPanelId(), panel) << how;
        EXPECT_NEAR(Shown(), panel, 0.002f) << how;
    }
}

TEST_F(CarouselTest, SelectingRaisesEventsAndWrapsAround) {
    std::vector<int> told;
    AddFour();
    All->OnItemSelected.Add(Page, [&](int id) { told.push_back(id); });
    // One step back from panel 0 wraps around to 3, the last of four.
    All->ShowPreviousPanel();
    // With true the strip jumps there at once; its position is checked below without any time
    // passing.
    All->MoveToPanel(3, true);
    EXPECT_EQ(told, (std::vector{3, 3, 3})) << "twice for a change, once for the same again";
    EXPECT_NEAR(Shown(), 3, 0.001f);
    All->ShowNextPanel();
    EXPECT_EQ(All->TargetPanelId(), 0);
    Object& dots = *Page->GetObject().FindByName("Dots");
    // The link works both ways: switching a dot on also selects its panel.
    dots.Child(2).Get<Toggle>()->SetOn(true);
    EXPECT_EQ(All->TargetPanelId(), 2);
}

TEST_F(CarouselTest, PanelsComeAndGo) {
    AddFour();
    Object& last = *Page->GetObject().FindByName("D");
    All->MoveToPanel(3, true);
    // The removed panel was the target, so the target falls back to 2, the last one left. The
    // panel itself is switched off but not destroyed, and can be inserted again below.
    All->Remove(last);
    EXPECT_EQ(All->TargetPanelId(), 2);
    EXPECT_FALSE(last.IsActive());
    All->Remove(last);
    EXPECT_THAT(TakeErrors(), testing::HasSubstr("hasn't been added"));
    // Index 99 is far beyond the three panels left, yet the panel is accepted and the count is 4
    // again.
    All->Insert(last, 99);
    Pass(1);
    EXPECT_EQ(All->PanelsCount(), 4);
    EXPECT_FLOAT_EQ(last.Place().Position().X, 0);
    // The target is among the removed panels. Nothing is asserted afterwards; the frames that
    // follow simply have to run with an empty carousel.
    for (const char* name : {"A", "B", "C", "D"})
        All->Remove(*Page->GetObject().FindByName(name));
    Pass(0.1);
}

TEST_F(CarouselTest, MovesOnByItselfButNotUnderAFinger) {
    Add("A");
    All->StartAutoSwipe();
    Pass(6);
    EXPECT_EQ(All->TargetPanelId(), 0);
    Add("B"), Add("C");
    // Starting again begins a new wait of 5 seconds, so 4.9 is just short of the swipe and 0.2
    // more passes it.
    All->StartAutoSwipe();
    Pass(4.9);
    EXPECT_EQ(All->TargetPanelId(), 0);
    Pass(0.2);
    EXPECT_EQ(All->TargetPanelId(), 1);
    Pass(4);
    // The finger goes down about 4 seconds into the next wait and stays down beyond its end.
    // Moving by 100 is too little to turn the panel by hand.
    Drag("Carousel", {-100, 0}, 0.5);
    Pass(6);
    Release();
    EXPECT_EQ(All->TargetPanelId(), 1);
    // The wait starts afresh at the release: again nothing happens after 4.9 seconds, and the
    // swipe comes within the next 0.2.
    Pass(4.9);
    EXPECT_EQ(All->TargetPanelId(), 1);
    Pass(0.2);
    EXPECT_EQ(All->TargetPanelId(), 2);
}

TEST_F(GameUiTest, DotsFollowTheItems) {
    struct : ISelectableItemsProvider {
        int Items = 5, Chosen = 4;
        int SelectedIndex() const override { return Chosen; }
        int Count() const override { return Items; }
        // The index is stored before the event is raised, so that listeners who ask for
        // SelectedIndex() get the new one.
        void SelectItem(int index) override { Chosen = index, OnSelectedIndexChanged(); }
    } items;
    Show(R"(<ToggleGroup name="Dots" Row.spacing="0" CellScrollerToggleGroup.toggleGroup="#Dots"/>)");
    Find<CellScrollerToggleGroup>("Dots").Init(items);
    // One character for each dot: '-' is hidden, 'O' is on and 'o' is off.
    const auto look = [&] {
        std::string dots;
        for (const auto& dot : Page->GetObject().FindByName("Dots")->Children())
            dots += !dot->IsActive() ? '-' : dot->Get<Toggle>()->IsOn() ? 'O' : 'o';
        return dots;
    };
    items.OnItemsChanged();
    EXPECT_EQ(look(), "ooooO");
    // Both values change before the event, because the old choice, 4, would lie outside the three
    // items.
    items.Items = 3, items.Chosen = 0;
    items.OnItemsChanged();
    // Dots that are no longer needed are hidden and kept, so the row still has five children.
    EXPECT_EQ(look(), "Ooo--");
    Page->GetObject().FindByName("Dots")->Child(1).Get<Toggle>()->SetOn(true);
    EXPECT_EQ(items.Chosen, 1);
    EXPECT_EQ(look(), "oOo--");
    items.Items = 1, items.Chosen = 0;
    items.OnItemsChanged();
    EXPECT_EQ(look(), "O----");
}

TEST_F(GameUiTest, TheChosenCardGrows) {
    Show(R"(<ResizeOnSelectGroup name="Group" size="800 600" scrollRect="#Row">
              <ScrollView name="Row" horizontal="true" vertical="false" stretch="all" content="#Cards">
                <Row name="Cards" anchor="left" spacing="20"/></ScrollView></ResizeOnSelectGroup>)");
    auto& group = Find<ResizeOnSelectGroup>("Group");
    std::string told;
    group.OnItemSelected.Add(Page, [&](ResizeOnSelectBase& card) { told += card.GetName(); });
    for (const char* name : {"A", "B", "C", "D", "E"})
        group.Add(*Template::CreateFrom(fmt::format(R"(<ResizeOnSelectBase name="{}"><Plate stretch="all"/>
            <Label text="x" style="Body" ResizeOnSelectText.deselectedSize="40" ResizeOnSelectText.selectedSize="60"/></ResizeOnSelectBase>)",
                                                    name),
                                        "test", &group.InstantiateRoot())
                       .Get<ResizeOnSelectBase>());
    Pass(0.1);
    // Nobody has tapped yet: the first card added is selected by itself, and the event is raised
    // for it.
    EXPECT_EQ(told, "A");
    const auto width = [&](const char* name) { return Find<ResizeOnSelectBase>(name).Place().Size().X; };
    EXPECT_FLOAT_EQ(width("A"), 350);

    Tap("B");
    // Short enough to catch the card on its way from 309, the width at rest, to 350, the width
    // when chosen.
    Pass(0.1);
    EXPECT_GT(width("B"), 309);
    EXPECT_LT(width("B"), 350);
    Tap("A");  // while the first card still grows
    Pass(0.3);
    // Tapping the card that is already chosen raises no event, so the text stays at "ABA".
    Tap("A");
    EXPECT_EQ(told, "ABA");
    EXPECT_FLOAT_EQ(width("A"), 350);
    EXPECT_FLOAT_EQ(width("B"), 309);
    EXPECT_FLOAT_EQ(Find<ResizeOnSelectBase>("A").FindBelow<Label>()->Font().Size, 60);
    EXPECT_FLOAT_EQ(Find<ResizeOnSelectBase>("B").FindBelow<Label>()->Font().Size, 40);

    // There are five cards, so 7 is out of range and is ignored without an event.
    group.Select(7, true);
    group.Select(2, true);
    EXPECT_EQ(told, "ABAC");
    Pass(0.1);
    const Vec2 middle = Find<ResizeOnSelectGroup>("Group").Place().WorldBox().Centre();
    // Two cards of 309, two gaps of 20 and half of 350 put the centre of C at 833 along the row,
    // while the middle of the group is at 400. The row must therefore have scrolled.
    EXPECT_NEAR(Find<ResizeOnSelectBase>("C").Place().WorldBox().Centre().X, middle.X, 0.5f);
}
