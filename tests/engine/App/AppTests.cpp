/*
 * Checks the app's time, its stage and its alarm against a page that the fixture supplies. The
 * tests of time push a headless `App` forward and note when each waiter is called. The tests of
 * drawing show a layout, draw it through a `Stage` with the fixture's brush, and judge the pixels
 * or whether anything was drawn at all.
 */
#include "engine/App/App.h"
#include "engine/App/Stage.h"
#include "engine/Core/Alarm.h"
#include "engine/Core/Task.h"
#include "engine/Motion/Tween.h"
#include "engine/Ui/Plate.h"
#include "tests/engine/Ui/LiveTest.h"

#include <gmock/gmock.h>
#include <thread>

using AppTest = LiveTest;

static Routine Ring(int& rung) {
    co_await Wait::Seconds(5);
    ++rung;
}

TEST_F(AppTest, WaitsStandStillWhileTheGameIsPutAway) {
    App app({.IsHeadless = true});
    int rung = 0;
    Page->Run(Ring(rung));
    Page->CallAfter(5, [&] { ++rung; });
    // The third waiter. The routine and the callback each add one to `rung`, and `IsDone` adds the
    // last one to the sums below.
    const Task<> delay = Tasks::Delay(5);
    const Date before = Clock::UtcNow();
    app.Pass(3);
    app.SetHidden(true);
    app.Pass(3600, 900);
    app.SetHidden(false);
    // Only visible time counts: 3 + 1.9 = 4.9 seconds, just short of 5, though the clock has moved
    // on by more than an hour. The next 0.2 seconds make 5.1.
    app.Pass(1.9);
    EXPECT_EQ(rung + delay.IsDone(), 0);
    EXPECT_GT((Clock::UtcNow() - before).TotalMinutes(), 60);
    app.Pass(0.2);
    EXPECT_EQ(rung + delay.IsDone(), 3);
}

TEST_F(AppTest, EveryWindowShowsAPhonesColumn) {
    ShowAll(R"(<Plate color="FF0000" stretch="all"/><Plate color="0000FF" anchor="top" y="-112" size="1080 96"/>)");
    const Gradient green{{{0, {0, 1, 0, 1}}, {1, {0, 1, 0, 1}}}};
    struct Case {
        Vec2 Window;
        bool HasNotch;
        float Height, Left, BarTop;  ///< of the canvas; where it and the bar begin, in pixels
    };
    // In each case two canvas units make one pixel. The bar lies 112 units below the canvas's top,
    // so at pixel 56. A notch takes 36 units from the height, which moves the bar by 18 pixels to
    // 74. The column is 540 pixels wide and centred: (720 - 540) / 2 = 90 and (1280 - 540) / 2 =
    // 370.
    for (const Case& one : {Case{{540, 1170}, false, 2340, 0, 56}, Case{{540, 1170}, true, 2304, 0, 74},
                            Case{{720, 960}, false, 1920, 90, 56}, Case{{1280, 960}, true, 1884, 370, 74}}) {
        const Stage stage(one.Window, one.HasNotch);
        stage.Fit(*Page);
        Pass(0);
        EXPECT_EQ(Page->ScreenSize(), (Vec2{1080, one.Height}));
        EXPECT_NEAR(stage.ToCanvas({one.Left / one.Window.X, 1}).Length(), 0, 0.01f);

        stage.Draw(*Brush, Page, Color::White, &green);
        Brush->End();
        const Pixels picture = Brush->Screenshot();
        const auto at = [&](float x, float y) {
            const auto* pixel = &picture.Rgba[static_cast<std::size_t>(y * one.Window.X + x) * 4];
            return pixel[0] > 250 && pixel[1] < 5   ? 'r'
                   : pixel[1] > 250 && pixel[0] < 5 ? 'g'
                   : pixel[0] < 5                   ? 'b'
                                                    : '?';
        };
        for (float y = 0; y < one.BarTop; ++y)
            EXPECT_EQ(at(one.Left + 1, y), 'r') << "the ground reaches the top, row " << y;
        EXPECT_EQ(at(one.Left + 1, one.BarTop + 1), 'b');
        // Beside the column the gradient shows, which is green at both ends. A window as narrow as
        // the column has no such sides.
        EXPECT_EQ(at(0, 500), one.Left > 0 ? 'g' : 'r');
    }
}

TEST_F(AppTest, WhatSlidesUnderANotchIsSeenOnce) {
    // The blue strip lies 12 to 24 units below the canvas's top, close to the notch's area. Were
    // it repeated up there, the colours would read "rbrbr".
    ShowAll(R"(<Plate color="FF0000" stretch="all"/><Plate color="0000FF" anchor="top" y="-12" size="1080 12"/>)");
    const Stage stage({540, 1170}, true);
    stage.Fit(*Page);
    Pass(0);
    stage.Draw(*Brush, Page, Color::White, nullptr);
    Brush->End();
    const Pixels picture = Brush->Screenshot();
    std::string colours;
    for (std::size_t y = 0; y < 100; ++y) {
        const auto* pixel = &picture.Rgba[(y * 540 + 270) * 4];
        const char colour = pixel[1] > 5 ? '?' : pixel[0] > pixel[2] ? 'r' : 'b';
        // Only a change of colour is added, so the text holds the order of the bands and not their
        // heights.
        if (!colours.ends_with(colour)) colours += colour;
    }
    EXPECT_EQ(colours, "rbr");
}

TEST_F(AppTest, OnlyAChangedPictureIsDrawn) {
    ShowAll(R"(<Plate name="Card" color="FFFFFF"/><Label style="Words" text="Still"/>)");
    const auto texture = std::make_shared<Texture>(Pixels::Blank(4, 4));
    const auto isDrawn = [&](float width = 108) {
        Stage({width, 234}, false).Draw(*Brush, Page, Color::White, nullptr);
        // Drawn straight from the texture, so that the picture depends on its content too, and not
        // only on the page.
        Brush->DrawSprite({.Picture = texture, .Part = {{0, 0}, {4, 4}}}, {{0, 0}, {100, 100}});
        return Brush->EndIfChanged();
    };
    EXPECT_TRUE(isDrawn());
    EXPECT_FALSE(isDrawn());
    Find<Plate>("Card").SetAlpha(0.5f);
    EXPECT_TRUE(isDrawn());
    EXPECT_FALSE(isDrawn());
    // The sprite and its place stay the same here; the new pixels alone must count as a change.
    texture->Update(0, 0, Pixels::Blank(1, 1));
    EXPECT_TRUE(isDrawn());
    EXPECT_TRUE(isDrawn(110));
}

/// A loop that sleeps for as long as the alarm allows must be late for nothing, and awake for little else.
TEST_F(AppTest, TheAlarmIsSetForEverythingThatWaits) {
    App app({.IsHeadless = true});
    const double start = Clock::Awake();
    std::vector<double> times;
    const auto note = [&] { times.push_back(Clock::Awake() - start); };
    Page->CallAfter(2, note);
    // The callback is a parameter because a coroutine keeps its parameters but not the captures of
    // its lambda, which is gone after this statement.
    Page->Run([](auto call) -> Routine {
        co_await Wait::Seconds(4);
        call();
    }(note));
    const Task<> delayed = [](auto call) -> Task<> {
        co_await Tasks::Delay(6);
        call();
    }(note);
    Tweens::After(8, note);
    // The scaling runs from 12 to 12.5, and the pause of 1.5 after it ends the sequence at 14.
    Tweens::MakeSequence()
        ->InsertCall(10, note)
        ->Insert(12, Tweens::Scale(Page->GetObject(), 2, 0.5)->OnPlay(note)->OnComplete(note))
        ->AppendPause(1.5)
        ->OnComplete(note);

    int frames = 0;
    // Ends when nothing waits any more and the alarm's time is infinite. The count of frames stops
    // a loop that would never rest.
    for (double rest = 0; std::isfinite(rest) && frames < 1000; ++frames) {
        Clock::Step(rest);
        app.Frame(rest);
        // While something moves, the next frame comes after a sixtieth of a second. Otherwise the
        // loop sleeps a millisecond beyond the alarm, so that the waiter is due on waking.
        rest = Alarm::StaysAwake() ? 1 / 60. : Alarm::SecondsLeft() + 0.001;
    }
    EXPECT_THAT(times, testing::Pointwise(testing::DoubleNear(0.02), {2., 4., 6., 8., 10., 12., 12.5, 14.}));
    // Half a second at 60 frames makes about 30, and each wake-up adds a few.
    EXPECT_THAT(frames, testing::AllOf(testing::Gt(30), testing::Lt(60))) << "half a second moves";
}

TEST_F(AppTest, AnAnswerFromAnotherThreadRings) {
    std::atomic<int> rung = 0;
    Alarm::SetBell([&] { ++rung; });
    std::thread([] { Tasks::Post([] {}); }).join();
    // The bell refers to a local variable, so it must go before the test ends.
    Alarm::SetBell(nullptr);
    EXPECT_EQ(rung, 1);
}
