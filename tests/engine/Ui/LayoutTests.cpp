/*
 * Builds groups from XML, lets the layout run and compares the resulting boxes in canvas units.
 * Places turns the children of a group into short strings measured from its lower left corner, so
 * a whole arrangement is compared in one step. Curious has a fixed wish and counts how often it is
 * asked for it, which shows how much was calculated again. After a change, sizes are read once
 * Layout::Run or RebuildNow has passed it on.
 */
#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "engine/Ui/LayoutElement.h"
#include "engine/Ui/Line.h"
#include "tests/engine/Ui/UiTest.h"

using testing::ElementsAre;

namespace {

/// Left, bottom, width and height of each child in its parent, in whole units.
std::vector<std::string> Places(const Object& parent) {
    std::vector<std::string> places;
    const Vec2 corner = parent.Place().WorldBox().Min;
    for (const auto& child : parent.Children()) {
        const Box box = child->Place().WorldBox();
        places.push_back(fmt::format("{} {} {} {}", std::lround(box.Min.X - corner.X),
                                     std::lround(box.Min.Y - corner.Y), std::lround(box.Width()),
                                     std::lround(box.Height())));
    }
    return places;
}

/// Counts how often the layout asks it.
class Curious : public Component, public LayoutWish {
    COMPONENT(Curious, Component)

public:
    static inline int Questions = 0;
    Wish GetWish(float) const override {
        ++Questions;
        return {{10, 10}, {100, 50}};
    }
};
REGISTER_COMPONENT(Curious)

}  // namespace

// Padding goes left, bottom, right, top: with 20 below and 40 above, the middle is at 40, so a
// child of 20 begins at 30. In the third case 400 - 50 - 40 - 2 * 10 = 290 remain for the child
// without a length. With expands, the spare 200 is split evenly into 50 + 100 and 150 + 100.
// Flexible shares of 2 and 1 split a spare 200 into 133 and 67, which gives heights of 153 and
// 107.
TEST_F(UiTest, GroupsPlaceTheirChildren) {
    // In the column that is too small, the least heights add up to 60 and the wished ones to 160.
    // Of those 100 between them, 110 - 60 = 50 are there, so the ratio is a half: 20 + 80 / 2 = 60
    // and 40 + 20 / 2 = 50. Three cells fill the first grid exactly, 3 * 100 + 2 * 10 = 320, and
    // the fourth begins a new row. Cells without a width share the room, (320 - 20) / 2 = 150.
    const struct {
        const char* Xml;
        std::vector<std::string> Expected;
    } cases[] = {
        {R"(<Row size="400 100" padding="10 20 30 40" spacing="5" align="left"><Plate size="50 20"/><Plate size="60 40"/></Row>)",
         {"10 30 50 20", "65 20 60 40"}},
        {R"(<Row size="400 100" isReversed="true" align="right"><Plate size="50 20"/><Plate size="60 20"/></Row>)",
         {"350 40 50 20", "290 40 60 20"}},
        // A child without a length takes the remaining room; one that is switched off or stretches behind the others
        // takes none.
        {R"(<Row size="400 100" spacing="10">
              <Plate stretch="all"/><Plate width="50"/><Plate/><Plate active="false" size="70"/><Plate size="40 20"/>
            </Row>)",
         {"0 0 400 100", "0 0 50 100", "60 0 290 100", "165 15 70 70", "360 80 40 20"}},
        {R"(<Row size="400 100" expands="true"><Plate size="50 20"/><Plate size="150 20"/></Row>)",
         {"0 80 150 20", "150 80 250 20"}},
        {R"(<Column size="200 300" spacing="10" fills="true">
              <Plate size="50 20"/><Plate size="50 20" LayoutElement.flexible="0 2"/><Plate height="40" LayoutElement.flexible="-1 1"/>
            </Column>)",
         {"0 280 200 20", "0 117 200 153", "0 0 200 107"}},
        // Too little room: between the least and the wished length all shrink by the same ratio.
        {R"(<Column size="100 110"><Plate LayoutElement.least="0 20" LayoutElement.preferred="30 100"/>
              <Plate LayoutElement.least="0 40" LayoutElement.preferred="30 60"/></Column>)",
         {"0 50 30 60", "0 0 30 50"}},
        {R"(<Grid width="320" cell="100 50" spacing="10 20"><Plate/><Plate/><Plate/><Plate/></Grid>)",
         {"0 70 100 50", "110 70 100 50", "220 70 100 50", "0 0 100 50"}},
        {R"(<Grid width="320" cell="0 50" spacing="20" columns="2"><Plate/><Plate/><Plate/></Grid>)",
         {"0 70 150 50", "170 70 150 50", "0 0 150 50"}},
        {R"(<Flow width="200" spacing="10"><Plate size="90 40"/><Plate size="80 20"/><Plate size="120 30"/></Flow>)",
         {"0 40 90 40", "100 60 80 20", "0 0 120 30"}},
        {R"(<Plate size="300 100"><Plate AspectFit.ratio="2"/><Plate AspectFit.ratio="2" AspectFit.covers="true"/></Plate>)",
         {"50 0 200 100", "0 -25 300 150"}},
    };
    for (const auto& one : cases) {
        Object& group = Show(one.Xml);
        EXPECT_THAT(Places(group), testing::ElementsAreArray(one.Expected)) << one.Xml;
        group.Destroy();
    }
}

TEST_F(UiTest, WhatHasNoSizeFollowsItsContent) {
    const SpriteRef banner = Sprites::Make("banner", Pixels::Blank(472, 104), 1);
    Object& card = Show(R"(
        <Column anchor="bottomLeft" padding="20" spacing="10" align="top">
          <Row name="row" spacing="10"><Image name="mark" height="52"/><Plate size="64 40"/></Row>
          <Plate name="line" height="2"/>
          <Label name="text" font="Words"/>
        </Column>)");
    // The height of 52 is half that of the banner, so the width becomes 472 / 2 = 236.
    card.FindByName("mark")->Get<Image>()->SetSprite(banner);
    Layout::Run();
    EXPECT_EQ(card.FindByName("mark")->Place().Size().Y, 52);
    EXPECT_NEAR(card.FindByName("mark")->Place().Size().X, 236, 1) << "it keeps its shape";
    EXPECT_NEAR(card.Place().Size().X, 20 + 236 + 10 + 64 + 20, 1);
    EXPECT_EQ(card.Place().Size().Y, 20 + 52 + 10 + 2 + 10 + 60 + 20);
    EXPECT_NEAR(card.FindByName("line")->Place().Size().X, 310, 1);

    // The consequences of a change are calculated at once when asked for, else before the next frame is drawn.
    Label& text = *card.FindByName("text")->Get<Label>();
    text.SetText("Restores old radios and gives every one of them a name.");
    EXPECT_NEAR(card.Place().Size().X, 350, 1);
    Layout::RebuildNow(text.GetObject());
    EXPECT_GT(card.Place().Size().X, 1000);
    // Until now the text could be as wide as it liked. A fixed width of 500 leaves it 500 - 2 * 20
    // = 460, and it breaks into three lines.
    card.Place().SetWidth(500);
    Layout::Run();
    EXPECT_EQ(card.Place().Size().X, 500);
    EXPECT_EQ(card.Place().Size().Y, 20 + 52 + 10 + 2 + 10 + 3 * 60 + 20);
    card.FindByName("row")->SetActive(false);
    Layout::Run();
    // The row that is switched off takes its 52 and one spacing of 10 with it.
    EXPECT_EQ(card.Place().Size().Y, 20 + 2 + 10 + 3 * 60 + 20);
    card.FindByName("line")->Place().SetHeight(12);
    Layout::Run();
    EXPECT_EQ(card.Place().Size().Y, 20 + 12 + 10 + 3 * 60 + 20);
}

TEST_F(UiTest, BubblesAreAsWideAsTheirLongestLine) {
    Object& bubble = Show(R"(<Plate style="Balloon"><Label style="Words"/></Plate>)");
    Label& text = *bubble.FindBelow<Label>();
    text.SetText("Hm.");
    Layout::Run();
    const Vec2 small = bubble.Place().Size();
    EXPECT_LT(small.X, 200);
    text.SetText("Please tell me that it is pirates, because I have already bought the hat and the parrot.");
    Layout::Run();
    const Vec2 large = bubble.Place().Size();
    EXPECT_LE(large.X, 784);
    EXPECT_GT(large.X, 600);
    // The text gets 704 at most and the bubble adds 80 around it, hence the limit of 784 above.
    // Within that, the bubble is as narrow as the longest line allows.
    EXPECT_EQ(large.X, text.PreferredSize(704).X + 80);
    EXPECT_EQ(large.Y, small.Y + 2 * 60);
}

TEST_F(UiTest, OnlyWhatDependsOnAChangeIsArrangedAgain) {
    Object& list =
        Show(R"(<Column><Column name="fixed" size="300 200"><Plate name="deep" size="50"/></Column></Column>)");
    for (int i = 0; i < 100; ++i) {
        Object& row = Object::Create("row", &list);
        row.Add<Row>();
        Object::Create("cell", &row).Add<Curious>();
    }
    Layout::Run();
    EXPECT_EQ(list.Place().Size().Y, 200 + 100 * 50);
    Curious::Questions = 0;
    Layout::Run();
    list.FindByName("deep")->Place().SetHeight(70);
    Layout::Run();
    EXPECT_EQ(Curious::Questions, 0) << "changes in a group with a fixed size don't affect the groups above";
    // Marks the cell of one row out of 100, so asking all of them again would far exceed the limit
    // below.
    Layout::Mark(*list.Child(5).Children()[0]);
    Layout::Run();
    EXPECT_LT(Curious::Questions, 10) << "the other rows keep their stored answers";
}

TEST_F(UiTest, TheCanvasFitsEveryPhone) {
    Object& frame =
        Show(R"(<Object SafeArea.top="true"><Plate name="bar" anchor="top" stretch="width" height="96"/></Object>)");
    Page->Fit({1440, 3200}, {{0, 60}, {1440, 3080}});
    Layout::Run();
    // 1440 pixels become 1080 units, a factor of 0.75: 3200 gives 2400, the safe area from 60 to
    // 3080 gives 45 to 2310, and the bar of 96 below that top begins at 2214.
    EXPECT_EQ(Page->ScreenSize(), (Vec2{1080, 2400}));
    EXPECT_EQ(frame.Place().WorldBox(), (Box{{0, 45}, {1080, 2310}}));
    EXPECT_EQ(frame.FindByName("bar")->Place().WorldBox(), (Box{{0, 2214}, {1080, 2310}}));
}
