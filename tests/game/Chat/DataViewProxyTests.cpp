/*
 * Checks which views a window on a list creates and releases, and in which order. The list and the
 * window are members of the fixture, and the two callbacks write their calls to a string. Tests
 * move the window or change the list, then compare the string and the window's bounds. Taken
 * empties the string, so an expectation covers the calls since the last look.
 */
#include "game/Chat/ChatScroll/DataViewProxy.h"

#include <gmock/gmock.h>
#include <numeric>

using testing::ElementsAre;
using testing::Pair;

/// Each element is its own number, and its view as well. The calls are recorded: "5>" created behind the others, "<5"
/// created before them, "x5" released.
class DataViewProxyTest : public testing::Test {
protected:
    static std::vector<int> Numbers(int count) {
        std::vector<int> numbers(count);
        std::iota(numbers.begin(), numbers.end(), 0);
        return numbers;
    }
    // Forgets the calls made by loading, so that a test sees what its own steps cause.
    DataViewProxy<int, int>& Show(int first, int last) {
        _window.Load(first, last);
        _steps.clear();
        return _window;
    }
    std::string Taken() { return std::exchange(_steps, {}); }
    // Also fits the empty window, 0 to -1: its length is -1 - 0 + 1 = 0, so no views are expected.
    void ExpectWindow(int first, int last) {
        EXPECT_THAT(std::pair(_window.FirstIndex(), _window.LastIndex()), Pair(first, last));
        std::vector<int> expected(last - first + 1);
        std::iota(expected.begin(), expected.end(), first);
        EXPECT_EQ(_window.Views(), expected);
    }

    std::string _steps;
    // Has to stand before the window, which is built from it: members are initialized in the order
    // of their declaration.
    DataViewProvider<int> _list{Numbers(100)};
    DataViewProxy<int, int> _window{_list,
                                    [this](int data, bool addLast) {
                                        _steps +=
                                            addLast ? std::to_string(data) + "> " : "<" + std::to_string(data) + " ";
                                        return data;
                                    },
                                    [this](int view) { _steps += "x" + std::to_string(view) + " "; }};
};

TEST_F(DataViewProxyTest, SlidesByCreatingAndReleasingViews) {
    _window.Load(5, 9);
    EXPECT_EQ(Taken(), "5> 6> 7> 8> 9> ");
    EXPECT_THAT(_window.Slide(3, 7), Pair(true, true));
    // Views in front are created from the nearest outwards, 4 before 3, so that each can be put
    // directly before the first one.
    EXPECT_EQ(Taken(), "<4 <3 x8 x9 ");
    ExpectWindow(3, 7);
    EXPECT_THAT(_window.Slide(3, 7), Pair(false, false));
    EXPECT_THAT(_window.Slide(8, 9), Pair(true, true));
    EXPECT_EQ(Taken(), "x3 x4 x5 x6 x7 8> 9> ");

    // The slide from 3-7 to 8-9 was possible because 8 follows 7. From 9 to 11 there would be a
    // gap.
    EXPECT_ANY_THROW(_window.Slide(11, 14));  // doesn't touch the window
    EXPECT_ANY_THROW(_window.ModifyLast(100));
    // ModifyLast has created the views up to 99, the last element, before it throws, and they
    // stay.
    ExpectWindow(8, 99);
    EXPECT_EQ(*_window.TryGetElement(8), 8);
    EXPECT_FALSE(_window.TryGetElement(7));
    EXPECT_FALSE(_window.TryGetElement(100));
}

TEST_F(DataViewProxyTest, KeepsOldViewsDuringAFastScroll) {
    // Unlike Slide, this may jump over a gap. The views 40 to 59 stay alive until
    // ReleaseAfterFastScroll, although the window no longer counts them.
    Show(40, 59).PrepareForFastScroll(0, 2);
    EXPECT_EQ(Taken(), "<2 <1 <0 ");
    ExpectWindow(0, 2);
    _window.PrepareForFastScroll(1, 4);  // overlaps
    EXPECT_EQ(Taken(), "3> 4> ");
    _window.PrepareForFastScroll(8, 9);
    EXPECT_EQ(Taken(), "8> 9> ");
    ExpectWindow(8, 9);

    _window.ReleaseAfterFastScroll();
    // Releases what was left behind in the order in which it was left, and keeps 8 and 9, the
    // present window.
    EXPECT_TRUE(Taken().ends_with("x58 x59 x0 x1 x2 x3 x4 "));
    _window.ReleaseAfterFastScroll();
    EXPECT_EQ(Taken(), "");
}

TEST_F(DataViewProxyTest, FollowsTheList) {
    Show(90, 98);
    _list.AddLast(100);
    EXPECT_EQ(Taken(), "");  // the window ended earlier
    // The window now ends with the list, so an appended element belongs to it at once.
    Show(98, 100);
    _list.AddLast(101);
    EXPECT_EQ(Taken(), "101> ");
    EXPECT_TRUE(_list.Remove(101));
    EXPECT_EQ(Taken(), "x101 ");
    ExpectWindow(98, 100);
    EXPECT_TRUE(_list.Remove(3));  // the window isn't shifted
    EXPECT_FALSE(_list.Remove(100));
    ExpectWindow(98, 100);

    _list.Clear();
    EXPECT_EQ(Taken(), "x98 x99 x100 ");
    ExpectWindow(0, -1);
    // After Clear the window ends at -1, so the new element 0 is the next one and gets a view.
    _list.AddLast(0);
    ExpectWindow(0, 0);
}

TEST_F(DataViewProxyTest, ANewWindowShowsOnlyWhatIsLoadedOrAppendedToAnEmptyList) {
    const auto make = [](int data, bool) { return data; };
    DataViewProvider<int> one({0}), none;
    DataViewProxy<int, int> ofOne(one, make, nullptr), ofNone(none, make, nullptr);
    one.AddLast(1);
    none.AddLast(7);
    // The list already had an element that the window hadn't loaded, so the appended one stays
    // outside too.
    EXPECT_TRUE(ofOne.Views().empty());
    EXPECT_THAT(ofNone.Views(), ElementsAre(7));
    EXPECT_EQ(one.FindLastIndex([](int data) { return data < 2; }), 1);
    EXPECT_EQ(one.FindLastIndex([](int data) { return data > 2; }), -1);
}
