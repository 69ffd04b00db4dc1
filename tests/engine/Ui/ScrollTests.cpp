/*
 * Drives scroll views and recycling lists with a simulated finger, a wheel and passing time, and
 * checks where the content comes to rest. A test shows a page, finds its views by name, sends
 * pointer events and lets time pass before it reads positions, since gliding, springing back,
 * timed jumps and snapping need frames. For the lists the fixture is itself the source of the
 * rows, so a new row count takes effect with the next reload. Vertical content positions are 0 at
 * the top and grow as the view scrolls down.
 */
#include "engine/Assets/Resources.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Plate.h"
#include "engine/Ui/RecyclingList.h"
#include "tests/TempFolder.h"
#include "tests/engine/Ui/LiveTest.h"

#include <filesystem>
#include <fstream>
#include <set>

using testing::ElementsAre;

class ScrollTest : public LiveTest, public ListSource {
protected:
    // The cell templates have to be files in a resource folder, because TakeCell asks for them by
    // path, without the ending.
    ScrollTest() {
        const std::string folder = _temp.Path();
        std::filesystem::create_directories(folder + "/Cells");
        std::ofstream(folder + "/Cells/Row.xml") << "<Plate/>";
        std::ofstream(folder + "/Cells/Title.xml") << "<Plate/>";
        Resources::AddFolder(folder);
    }

    ScrollView& View(const char* name) { return Find<ScrollView>(name); }

    int CellCount() override { return _rows; }
    // Rows 0, 10, 20 and so on are 60 high, the nine between them 100. MakeCell picks the template
    // by the same test, so the two must change together.
    float CellSize(int index) override { return index % 10 == 0 ? 60.f : 100.f; }
    Object& MakeCell(RecyclingList& list, int index) override {
        ++_made;
        return list.TakeCell(index % 10 == 0 ? "Cells/Title" : "Cells/Row");
    }

    const TempFolder _temp;
    int _rows = 1000;
    int _made = 0;
};

// Both views show 1000 of 3000 units, so each can scroll by 2000, the page downwards and the strip
// sideways.
static const char* const page = R"(
    <ScrollView name="page" size="1000 1000" content="#long" Plate.radius="0">
      <Object name="long" size="1000 3000" anchor="top">
        <ScrollView name="strip" size="1000 200" anchor="top" y="-100" horizontal="true" vertical="false"
                    content="#wide" Plate.radius="0"><Object name="wide" size="3000 200" anchor="left"/></ScrollView>
      </Object>
    </ScrollView>)";

TEST_F(ScrollTest, PositionsCountFromTheTopAndTheLeft) {
    ShowAll(page);
    ScrollView& view = View("page");
    EXPECT_EQ(view.NormalizedPosition().Y, 1);
    EXPECT_EQ(View("strip").NormalizedPosition().X, 0);
    view.SetNormalizedPosition({0, 0});
    EXPECT_EQ(view.Content().Place().Position().Y, 2000);
    // The middle of the strip is 200 below the top: as near as the edge allows.
    EXPECT_EQ(view.PositionOf(View("strip").GetObject()).Y, 1);
    // 1500 is the middle of the content. To centre it the view scrolls 1500 - 500 = 1000 of the
    // possible 2000, which is 0.5.
    EXPECT_FLOAT_EQ(view.PositionOf(Vec2{0, 1500}).Y, 0.5f);
}

TEST_F(ScrollTest, TheContentFollowsTheFingerAndGlidesOn) {
    ShowAll(page);
    ScrollView& view = View("page");
    const auto place = [&] { return view.Content().Place().Position().Y; };
    // The first 24 of the 324 units only decide that this is a drag, so the content moves by 300.
    // Ten moves of a sixtieth of a second each give a speed of 324 * 6 = 1944.
    Drag({540, 800}, {0, 324}, 10);
    EXPECT_NEAR(place(), 300, 0.01) << "the threshold isn't lost, only not moved";
    EXPECT_NEAR(view.Velocity().Y, 324 * 6, 20);

    // The content is rebuilt under the finger: the drag goes on from its new place.
    view.SetContentPosition({0, place() + 500});
    // The drag ended at 800 + 324 = 1124, so the finger moves 10 more: 300 + 500 + 10 = 810. A
    // drag measured from its beginning would throw the content back by the 500.
    Pointers::Main().Move(0, {540, 1134});
    EXPECT_NEAR(place(), 810, 0.01);
    Release();
    Pass(3);
    EXPECT_GT(place(), 1200);
    EXPECT_EQ(view.Velocity().Y, 0);

    Pass(1);
    const float rest = place();
    Drag({540, 800}, {0, 200}, 10);
    Pass(0.2);
    Release();
    Pass(1);
    EXPECT_NEAR(place(), rest + 176, 0.01) << "a finger that rests before its release gives no speed";
}

TEST_F(ScrollTest, AFingerThatStopsTheContentTapsNothing) {
    ShowAll(page);
    auto& button = View("strip").GetObject().Add<Button>();
    int clicks = 0;
    button.OnClick.Add(&button, [&] { ++clicks; });
    const Vec2 strip = View("strip").Place().WorldBox().Centre();
    // At 50 units per second a touch is still a tap. At 2000 the same touch stops the page and is
    // used up by that, so the count of clicks stays at 1.
    View("page").SetVelocity({0, 50});
    Pointers::Main().Down(0, strip);
    Release();
    EXPECT_EQ(clicks, 1);
    View("page").SetVelocity({0, 2000});
    Pointers::Main().Down(0, strip);
    EXPECT_EQ(View("page").Velocity().Y, 0);
    Release();
    EXPECT_EQ(clicks, 1);
}

TEST_F(ScrollTest, TheEdgesGiveWayAndComeBack) {
    ShowAll(page);
    ScrollView& view = View("page");
    // Past the threshold of 24 the finger pulls 600 beyond the top edge, but the content gives way
    // by less than half of that.
    Drag({540, 1400}, {0, -624}, 10);
    const float beyond = -view.Content().Place().Position().Y;
    EXPECT_GT(beyond, 100);
    EXPECT_LT(beyond, 300);
    Release();
    Pass(1);
    EXPECT_NEAR(view.Content().Place().Position().Y, 0, 0.01);
    EXPECT_EQ(view.NormalizedPosition().Y, 1);
}

TEST_F(ScrollTest, NestedViewsShareByDirection) {
    ShowAll(page);
    const Vec2 strip = View("strip").Place().WorldBox().Centre();
    // The movement is mostly sideways, 200 against 60, so the strip takes it. The next one is
    // mostly vertical and goes to the page, though it starts on the strip.
    Drag(strip, {-200, 60}, 4);
    EXPECT_TRUE(View("strip").IsDragging());
    EXPECT_FALSE(View("page").IsDragging());
    EXPECT_LT(View("strip").Content().Place().Position().X, -100);
    Release();
    Pass(2);
    const Vec2 before = View("strip").Content().Place().Position();
    Drag(strip, {60, 200}, 4);
    EXPECT_FALSE(View("strip").IsDragging());
    EXPECT_TRUE(View("page").IsDragging());
    EXPECT_EQ(View("strip").Content().Place().Position(), before);
    EXPECT_GT(View("page").Content().Place().Position().Y, 100);
    Release();

    Arrival::Begin(View("strip").GetObject());
    // The centre is read anew, because the page has scrolled since `strip` was taken.
    Drag(View("strip").Place().WorldBox().Centre(), {-200, 0}, 4);
    EXPECT_FALSE(View("strip").IsDragging()) << "it is still arriving";
    EXPECT_TRUE(View("page").IsDragging());
    Release();
}

TEST_F(ScrollTest, TheWheelGoesToTheViewThatScrollsThatWay) {
    ShowAll(page);
    Pointers::Main().Wheel(View("strip").Place().WorldBox().Centre(), {0, -1});
    Pass(3);
    EXPECT_NEAR(View("page").Content().Place().Position().Y, 160, 8);
}

TEST_F(ScrollTest, OnlyRowsInSightExist) {
    ShowAll(R"(<RecyclingList name="list" size="1000 1000" spacing="10" padding="0 40 0 20" Plate.radius="0"/>)");
    auto& list = Find<RecyclingList>("list");
    std::set<const Object*> made;
    int back = 0;
    // The set refuses an address it already holds, so this fails if the event comes for a cell
    // that is used again.
    list.OnNewCell.Add(&list, [&](Object& cell) { EXPECT_TRUE(made.insert(&cell).second); });
    list.OnCellGivenBack.Add(&list, [&](Object&) { ++back; });
    list.SetSource(this);
    // Of the 1000 rows 100 are 60 high and 900 are 100 high, with 999 gaps between them. The
    // padding adds 20 above the first row and 40 below the last.
    EXPECT_EQ(list.Content().Place().Size().Y, 20 + 100 * 60 + 900 * 100 + 999 * 10 + 40);
    EXPECT_EQ(list.FirstVisible(), 0);
    // Row 0 ends at 80 and row 1 starts at 90; from there a row starts every 110. Row 9 starts at
    // 970 and is just in sight, row 10 would start at 1080, below the view.
    EXPECT_EQ(list.LastVisible(), 9);
    const Box first = list.FindCell(0)->Place().WorldBox();
    EXPECT_EQ(first.Max.Y, list.Place().WorldBox().Max.Y - 20);
    EXPECT_EQ(first.Height(), 60);
    EXPECT_EQ(list.FindCell(10), nullptr);
    EXPECT_EQ(list.IndexOf(*list.FindCell(7)), 7);

    // The 200 positions lie about 105050 / 199 = 528 units apart, or some five rows, so nearly the
    // whole thousand passes through at most 14 cells.
    for (int i = 0; i < 200; ++i) {
        list.SetNormalizedPosition({0, 1 - static_cast<float>(i) / 199});
        Pass(0);
    }
    EXPECT_EQ(list.LastVisible(), 999);
    EXPECT_LE(made.size(), 14u) << "rows are used again";
    EXPECT_GT(back, 500);
}

TEST_F(ScrollTest, AListJumpsAndReloads) {
    ShowAll(R"(<RecyclingList name="list" size="1000 1000" spacing="10" Plate.radius="0"/>)");
    auto& list = Find<RecyclingList>("list");
    list.SetSource(this);
    bool isDone = false;
    RecyclingList::Jump jump;
    // Both offsets at one half put the middle of the row on the middle of the view.
    jump.ViewOffset = jump.CellOffset = 0.5f;
    jump.Seconds = 0.3;
    jump.OnDone = [&] { isDone = true; };
    list.JumpTo(501, jump);
    EXPECT_EQ(list.FirstVisible(), 0);
    Pass(0.4);
    EXPECT_TRUE(isDone);
    EXPECT_NEAR(list.FindCell(501)->Place().WorldBox().Centre().Y, list.Place().WorldBox().Centre().Y, 0.1);

    const float part = list.NormalizedPosition().Y;
    _rows = 500;
    // Keep::Position holds the scrolled part and not the row: with half as many rows the same part
    // shows another row.
    list.Reload(RecyclingList::Keep::Position);
    EXPECT_NEAR(list.NormalizedPosition().Y, part, 1e-4);
    EXPECT_EQ(list.CellCount(), 500);
    list.Reload();
    EXPECT_EQ(list.FirstVisible(), 0);
    list.JumpTo(499);
    EXPECT_EQ(list.LastVisible(), 499);
    _rows = 0;
    list.Reload();
    Pass(0);
    EXPECT_EQ(list.FindCell(0), nullptr);
}

TEST_F(ScrollTest, AListThatSnapsRestsAtTheNearestRow) {
    ShowAll(R"(<RecyclingList name="list" size="1000 1000" spacing="10" snaps="true" Plate.radius="0"/>)");
    auto& list = Find<RecyclingList>("list");
    list.SetSource(this);
    int row = -1;
    list.OnSnapped.Add(&list, [&](int snapped) { row = snapped; });
    // The content stops at 300 - 24 = 276. Row 2 starts at 180 and row 3 at 290, so row 3 is the
    // nearest. The pause before the release takes away the speed that would carry the content
    // further.
    Drag({540, 800}, {0, 300}, 10);
    Pass(0.2);
    Release();
    Pass(0.4);
    EXPECT_EQ(row, 3);
    EXPECT_EQ(list.FindCell(3)->Place().WorldBox().Max.Y, list.Place().WorldBox().Max.Y);
}
