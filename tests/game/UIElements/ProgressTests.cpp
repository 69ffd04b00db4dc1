/*
 * Checks the displays of progress: a filling picture, bars with a least width, a row of sections
 * and a spinner. Most tests build an element from XML, give it values and read back its width,
 * fill or text. The tables of cases include the ends of the range, such as zero, a value above the
 * maximum and a maximum of zero. Sections and the spinner also need Pass, as their changes take
 * time.
 */
#include "engine/Ui/CanvasGroup.h"
#include "game/UIElements/ImageProgressController.h"
#include "game/UIElements/MinFillValueProgressBar.h"
#include "game/UIElements/ProgressBarSectional.h"
#include "game/UIElements/Spinner.h"
#include "tests/game/GameUiTest.h"

using ProgressTest = GameUiTest;

TEST_F(ProgressTest, APictureFillsRelativeToTheMaximum) {
    Show(R"(<ImageProgressController name="Heart" fillableImage="#Fill" progressText="#Text">
              <Image name="Fill"/><Label name="Text"/></ImageProgressController>)");
    auto& heart = Find<ImageProgressController>("Heart");
    // The last argument becomes the current value: 2 of 10 fills 0.2 of the picture and reads 20%.
    heart.Init(10, ImageProgressController::ProgressType::Percent, 1, 2);
    EXPECT_FLOAT_EQ(heart.CurrentValue(), 2);
    EXPECT_FLOAT_EQ(Find<Image>("Fill").Amount(), 0.2f);
    EXPECT_EQ(Find<Label>("Text").Text(), "20%");
    // A maximum of zero must give an empty picture instead of a division by zero.
    heart.Init(0, ImageProgressController::ProgressType::Number);
    EXPECT_FLOAT_EQ(Find<Image>("Fill").Amount(), 0);
}

TEST_F(ProgressTest, AListenerMayReadTheNormalizedValue) {
    ProgressController progress;
    float part = 0;
    int calls = 0;
    // The listener runs inside Init, so the maximum and the value must be stored before it is
    // called; 4 of 10 then reads as 0.4.
    progress.Init(10, 4, 0, [&](float) { part = progress.NormalizedCurrentValue(), ++calls; }, Page);
    EXPECT_FLOAT_EQ(part, 0.4f);
    EXPECT_EQ(calls, 1);
}

TEST_F(ProgressTest, AFillIsNeverNarrowerThanItsLeast) {
    Show(
        R"(<ProgressBar name="Bar" size="400 16" minWidth="16" fills="#Fill"><Plate name="Fill" style="Fill"/></ProgressBar>)");
    auto& bar = Find<ProgressBar>("Bar");
    Object& fill = *bar.GetObject().FindByName("Fill");
    // On a bar of 400, 0.001 would be 0.4 wide and is raised to 16, while 2 is cut to the full
    // 400. A negative value leaves no fill, not even the least one.
    const std::pair<float, float> cases[] = {{0.001f, 16}, {0.5f, 200}, {2, 400}, {-0.5f, 0}};
    for (const auto& [value, width] : cases) {
        bar.SetValue(value);
        EXPECT_FLOAT_EQ(fill.IsActive() ? fill.Place().Size().X : 0, width) << value;
    }
}

TEST_F(ProgressTest, ABarWithNumbersStaysAPill) {
    // The least part is height by width, 40 / 400 = 0.1. StartFromZeroWithMinSize raises 0.03 to
    // it but keeps 0 at 0. StartFromMinSize spreads the values over the rest: 0.1 + 0.9 * 0.5 =
    // 0.55. A width or maximum of zero must not break the division.
    const std::tuple<const char*, const char*, float, float, float> cases[] = {
        {"400 40", "StartFromZeroWithMinSize", 0, 100, 0},     {"400 40", "StartFromZeroWithMinSize", 3, 100, 0.1f},
        {"400 40", "StartFromZeroWithMinSize", 50, 100, 0.5f}, {"400 40", "StartFromMinSize", 0, 100, 0.1f},
        {"400 40", "StartFromMinSize", 50, 100, 0.55f},        {"400 40", "StartFromMinSize", 100, 100, 1},
        {"0 40", "StartFromZeroWithMinSize", 50, 100, 0.5f},   {"400 40", "StartFromZeroWithMinSize", 5, 0, 0}};
    for (const auto& [size, mode, value, max, part] : cases) {
        Object& object =
            Show(fmt::format(R"(<MinFillValueProgressBar mode="{}" size="{}" ProgressBar.value="0" text="#Text">
                                               <Label name="Text"/></MinFillValueProgressBar>)",
                             mode, size));
        object.Get<MinFillValueProgressBar>()->SetValues(value, max);
        EXPECT_FLOAT_EQ(object.Get<ProgressBar>()->Value(), part) << mode << " " << value << "/" << max;
        EXPECT_EQ(object.FindBelow<Label>()->Text(), fmt::format("{}/{}", value, max));
    }
}

TEST_F(ProgressTest, LevelsArePassedOneByOne) {
    Show(R"(<Include name="Bar" path="UI/ProgressBarSectional" width="900"/>)");
    auto& levels = Find<ProgressBarSectional>("Bar");
    // Draws each section as one character, * for the current one, # for a passed one and - for one
    // still to come, followed by the two labels.
    const auto looks = [&] {
        std::string text;
        for (const auto& section : levels.GetObject().FindByName("Sections")->Children())
            text += section->FindChild("Current")->IsActive()  ? '*'
                    : section->FindChild("Passed")->IsActive() ? '#'
                                                               : '-';
        return text + " " + Find<Label>("Level").Text() + Find<Label>("Levels").Text();
    };
    levels.Init({3, 2}, 2);
    Pass(0);
    // Two rounds of 3 and 2 make five sections. A second Init must replace the earlier five, not
    // add to them.
    levels.Init({3, 2}, 0);
    Pass(0.1);
    EXPECT_EQ(looks(), "----- 0/5") << "those of the first time are gone";
    EXPECT_TRUE(levels.IsFirstRound());
    levels.SelectNextSection();
    levels.SelectNextSection();
    EXPECT_EQ(looks(), "#*--- 2/5");
    EXPECT_FALSE(levels.IsLastRound());
    // Seven selections in total for five sections: the two surplus ones must leave the last
    // section current.
    for (int i = 0; i < 5; ++i)
        levels.SelectNextSection();
    EXPECT_EQ(looks(), "####* 5/5");
    EXPECT_TRUE(levels.IsLastRound());
}

TEST_F(ProgressTest, ASpinnerThatIsShownAgainWhileFadingStays) {
    Show(R"(<Object><Spinner name="Spinner" style="Spinner" size="64"/></Object>)");
    auto& spinner = Find<Spinner>("Spinner");
    Pass(0.45);
    EXPECT_NEAR(spinner.Place().Rotation(), -180, 10);
    spinner.Hide();
    Pass(0.05);
    // Showing has to stop the fade that is under way, or the spinner would be switched off during
    // the next 0.3 seconds.
    spinner.Show();
    Pass(0.3);
    EXPECT_TRUE(spinner.GetObject().IsActive());
    EXPECT_FLOAT_EQ(spinner.Image()->GetAlpha(), 1);
    spinner.Hide();
    Pass(0.2);
    EXPECT_FALSE(spinner.GetObject().IsActive());
    EXPECT_FLOAT_EQ(spinner.Place().Rotation(), 0);
}
