/*
 * Checks the lock on the keyboard and elements that adjust to the keyboard or to a text. The lock
 * is shared through static members of UIKeyboardLocker, which tell listeners about changes. The
 * other tests build elements from XML, cause a change and compare positions or widths before and
 * after it.
 */
#include "engine/Ui/Keyboard.h"
#include "engine/Ui/Plate.h"
#include "game/UIElements/MoveWhenKeyboardIsVisible.h"
#include "game/UIElements/TextLinksProcessor.h"
#include "game/UIElements/TextWithPoint.h"
#include "game/UIElements/UIKeyboardLocking/UIKeyboardLocker.h"
#include "tests/game/GameUiTest.h"

TEST(KeyboardTest, IsUnlockedByTheLastLocker) {
    // Both lockers return the same Id, yet the first lock of each is reported, so they are told
    // apart as objects.
    struct Locker : IKeyboardLocker {
        std::string Id() const override { return "film"; }
        void LockKeyboard() override { UIKeyboardLocker::LockKeyboard(*this); }
        void UnlockKeyboard() override { UIKeyboardLocker::UnlockKeyboard(*this); }
    };
    Referable listener;
    std::string heard;
    UIKeyboardLocker::OnKeyboardLocked.Add(&listener, [&] { heard += "locked "; });
    UIKeyboardLocker::OnKeyboardUnlocked.Add(&listener, [&] { heard += "unlocked "; });
    Locker first;
    {
        Locker second;
        first.LockKeyboard();
        second.LockKeyboard();
        second.LockKeyboard();
        first.UnlockKeyboard();
        first.UnlockKeyboard();
        EXPECT_TRUE(UIKeyboardLocker::IsKeyboardLocked());
        // Three locks give two reports, because the second locker's repeated one is silent. The
        // first locker's release isn't reported while the other still holds the keyboard.
        EXPECT_EQ(heard, "locked locked ");
    }
    EXPECT_FALSE(UIKeyboardLocker::IsKeyboardLocked()) << "a destroyed locker no longer counts";
    EXPECT_EQ(heard, "locked locked unlocked ");
}

TEST_F(GameUiTest, AnObjectMovesAwayFromTheKeyboardAndBack) {
    Show(R"(<Plate name="Field" y="-300" MoveWhenKeyboardIsVisible.positionWithActiveKeyboard="0 500"/>)");
    const Placement& place = Find<Plate>("Field").Place();
    // The second round shows that the place to return to is still -300 and wasn't replaced by the
    // raised position.
    for (int time = 0; time < 2; ++time) {
        Keyboard::Report(true, 800);
        Pass(0.1);
        EXPECT_EQ(place.Position(), (Vec2{0, 500}));
        Keyboard::Report(false, 0);
        Pass(0.1);
        EXPECT_EQ(place.Position(), (Vec2{0, -300}));
    }
}

TEST_F(GameUiTest, ACountdownKeepsItsWidth) {
    ShowWithGame(R"(<Label name="Timer" style="Count" text="…" TimerWidthSetter.maxTimerSeconds="86400"/>)");
    const auto& timer = Find<Label>("Timer");
    EXPECT_EQ(timer.Text(), "…");
    // 86400 seconds are one day, so this is the text to make room for. The timer must have its
    // width although it shows just a single character.
    Label& widest = *Show(R"(<Label style="Count" text="1 d 0 h 0 min"/>)").Get<Label>();
    EXPECT_FLOAT_EQ(timer.Place().Size().X, widest.PreferredWidth());
}

TEST_F(GameUiTest, APointIsPlacedBeforeItsFirstLetter) {
    Show(R"(<Object name="Line" size="600 200" TextWithPoint.textComponent="#Text" TextWithPoint.point="#Point">
              <Label name="Text" style="Body" width="600" align="top" text="Short"/><Plate name="Point" style="Point"/></Object>)");
    Paint();
    const Vec2 first = Find<Plate>("Point").Place().WorldPosition();
    // A longer text begins further left on the same line, so the point has to move in X and keep
    // its Y.
    Find<Label>("Text").SetText("A somewhat longer text");
    Paint();
    const Vec2 second = Find<Plate>("Point").Place().WorldPosition();
    EXPECT_LT(second.X, first.X - 50) << "it follows the text";
    EXPECT_FLOAT_EQ(second.Y, first.Y);
}
