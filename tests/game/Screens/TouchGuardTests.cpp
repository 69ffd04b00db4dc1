/*
 * Tests when a screen refuses touches: while the blocker is held, and for a moment after it has
 * opened or returned.
 */
#include "game/UI/UiBlocker.h"
#include "tests/game/Screens/GameSceneTest.h"

using TouchGuardTest = GameSceneTest;

static constexpr Vec2 Middle{540, 1170};

TEST_F(TouchGuardTest, AQuestionCanBeAnsweredWhileTheBlockerIsHeld) {
    const Ref<TestPopup> shop = &OpenPopup();
    Pass(0.5);
    // The shop was open before this and the question comes after it. So the same tap closes the
    // question but doesn't reach the shop.
    const auto hold = Game::UIBlocker()->Hold();
    const Ref<TestPopup> question = &OpenPopup();
    Pass(0.5);
    Tap(Middle);
    Pass(0.5);
    EXPECT_FALSE(question);
    Tap(Middle);
    Pass(0.5);
    EXPECT_TRUE(shop) << "screens that were open before stay covered";
}

TEST_F(TouchGuardTest, AScreenThatHasJustOpenedOrReturnedTakesNoTouch) {
    WriteScreen("Asking", R"(<TestPage stretch="all"><Button name="Yes" style="Soft" size="200 132"/></TestPage>)");
    int answers = 0;
    BaseScreen& page = Open("Asking");
    page.FindBelow<Button>()->OnClick.Add(&page, [&] { ++answers; });
    // Sends the touch directly, because Tap would first wait until the screen has arrived. The
    // times add up: refused after 0.15 seconds, taken after 0.15 + 0.2 = 0.35.
    const auto tapAfter = [&](double seconds) {
        Pass(seconds);
        Pointers::Main().Down(0, Middle);
        Pointers::Main().Up(0, Middle);
        return answers;
    };
    EXPECT_EQ(tapAfter(0.15), 0);
    EXPECT_EQ(tapAfter(0.2), 1);
    Open("Full").CloseScreen();
    EXPECT_EQ(tapAfter(0.15), 1);
    EXPECT_EQ(tapAfter(0.2), 2);

    page.FindBelow<Button>()->SetPrice("25");
    TestPopup& popup = OpenPopup();
    Pass(1);
    popup.CloseImmediately();
    // With a price the wait is longer: refused after 0.4 seconds, taken after 0.4 + 0.25 = 0.65.
    EXPECT_EQ(tapAfter(0.4), 2) << "a price has to be read first, also on a page that stayed visible";
    EXPECT_EQ(tapAfter(0.25), 3);
}
