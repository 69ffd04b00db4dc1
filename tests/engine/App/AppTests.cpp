#include "engine/App/App.h"
#include "engine/App/Stage.h"
#include "engine/Core/Task.h"
#include "engine/Ui/Plate.h"
#include "tests/engine/Ui/LiveTest.h"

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
    const Task<> delay = Tasks::Delay(5);
    const Date before = Clock::UtcNow();
    app.Pass(3);
    app.SetHidden(true);
    app.Pass(3600, 900);
    app.SetHidden(false);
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
        EXPECT_EQ(at(0, 500), one.Left > 0 ? 'g' : 'r');
    }
}

TEST_F(AppTest, WhatSlidesUnderANotchIsSeenOnce) {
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
        if (!colours.ends_with(colour)) colours += colour;
    }
    EXPECT_EQ(colours, "rbr");
}

TEST_F(AppTest, OnlyAChangedPictureIsDrawn) {
    ShowAll(R"(<Plate name="Card" style="Card"/><Label style="Body" text="Still"/>)");
    const auto texture = std::make_shared<Texture>(Pixels::Blank(4, 4));
    const auto isDrawn = [&](float width = 108) {
        Stage({width, 234}, false).Draw(*Brush, Page, Color::White, nullptr);
        Brush->DrawSprite({.Picture = texture, .Part = {{0, 0}, {4, 4}}}, {{0, 0}, {100, 100}});
        return Brush->EndIfChanged();
    };
    EXPECT_TRUE(isDrawn());
    EXPECT_FALSE(isDrawn());
    Find<Plate>("Card").SetAlpha(0.5f);
    EXPECT_TRUE(isDrawn());
    EXPECT_FALSE(isDrawn());
    texture->Update(0, 0, Pixels::Blank(1, 1));
    EXPECT_TRUE(isDrawn());
    EXPECT_TRUE(isDrawn(110));
}
