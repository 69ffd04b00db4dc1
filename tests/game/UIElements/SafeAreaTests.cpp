/*
 * Checks layouts that depend on the usable part of the screen. The first test changes the safe
 * area and compares strips, a bar and column paddings with it; the second changes the height of a
 * card's content. Both call Pass(0) after a change, so that the layout is done before it is
 * measured.
 */
#include "game/UIElements/SafeAreaInverted.h"
#include "tests/engine/Ui/LiveTest.h"

/// A notch of 90 and a home bar of 89.5, which is taken away again.
TEST_F(LiveTest, StripsFollowTheSafeArea) {
    ShowAll(R"(<SafeArea name="Safe"/><SafeArea name="Low" top="false"/>
               <SafeAreaInverted name="Head" safeArea="#Safe" mode="Top"/>
               <SafeAreaInverted name="Foot" safeArea="#Safe" mode="Bottom"/>
               <SafeAreaInverted name="None" safeArea="#Low" mode="Top"/>
               <Plate name="Bar" anchor="bottom" size="1080 152" SafeAreaExpander.safeAreaInverted="#Foot"/>
               <Column name="List" padding="0 0 0 20" SafeAreaVerticalLayoutGroup.safeAreaInverted="#Foot"/>
               <Column name="Wide" padding="0 20 0 0" SafeAreaVerticalLayoutGroupExpander.safeAreaInverted="#Foot"/>)");
    // Going to 0 and back shows that sizes are derived from the original ones and don't add up:
    // the bar is 241.5, 152 and again 241.5 high.
    for (const float foot : {89.5f, 0.f, 89.5f}) {
        Page->Fit({1080, 2340}, {{0, foot}, {1080, 2250}});
        Pass(0);
        EXPECT_EQ(Root->FindByName("Safe")->Place().WorldBox(), (Box{{0, foot}, {1080, 2250}}));
        EXPECT_EQ(Root->FindByName("Head")->Place().WorldBox(), (Box{{0, 2250}, {1080, 2340}}));
        EXPECT_EQ(Root->FindByName("Foot")->Place().WorldBox(), (Box{{0, 0}, {1080, foot}}));
        // The area named Low doesn't keep clear of the top, so its strip there has no height.
        EXPECT_EQ(Find<SafeAreaInverted>("None").SafeRect().Height(), 0);
        EXPECT_FLOAT_EQ(Root->FindByName("Bar")->Place().Size().Y, 152 + foot);
        EXPECT_EQ(Find<Column>("List").Padding().Y, std::ceil(foot));
        EXPECT_EQ(Find<Column>("List").Padding().W, 20);
        // Paddings are rounded up to whole numbers, so 89.5 counts as 90 and the result is 20 - 90
        // = -70.
        EXPECT_EQ(Find<Column>("Wide").Padding().Y, 20 - std::ceil(foot));
    }
}

TEST_F(LiveTest, ACardStaysWithinTheScreenHoweverMuchItHolds) {
    ShowAll(R"(<Column name="Card" FitsScreen.above="70"><Object name="Packs" size="900 0"/></Column>)");
    // The limit is 2200: 2000 stays, 3000 is cut, and 500 shows that the card shrinks again.
    for (const float height : {2000.f, 3000.f, 500.f}) {
        Root->FindByName("Packs")->Place().SetSize({900, height});
        Pass(0);
        EXPECT_FLOAT_EQ(Root->FindByName("Card")->Place().WorldBox().Height(), std::min(height, 2200.f));
    }
}
