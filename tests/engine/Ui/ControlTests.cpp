/*
 * Taps, drags and types on real controls and compares their state and the events they report. Time
 * moves only when a test lets frames pass, so waits and animations end at known moments. Where the
 * order of events matters, handlers append a line to _heard, and a local heard() takes the lines
 * out and leaves the list empty, so a check sees only what happened since the last one.
 */
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Keyboard.h"
#include "engine/Ui/Plate.h"
#include "engine/Ui/Slider.h"
#include "engine/Ui/TextInput.h"
#include "engine/Ui/Toggle.h"
#include "tests/engine/Ui/LiveTest.h"

using testing::ElementsAre;
using testing::IsEmpty;

class ControlTest : public LiveTest {
protected:
    std::vector<std::string> _heard;
};

TEST_F(ControlTest, AButtonIsClickedOnlyWhileItCanBe) {
    ShowAll(
        R"(<Object name="popup" size="500" CanvasGroup.alpha="1"><Button name="b" size="300 132" Plate.color="FFFFFF"/></Object>)");
    Button& button = Find<Button>("b");
    int clicks = 0;
    button.OnClick.Add(&button, [&] { ++clicks; });
    Tap("b");
    EXPECT_EQ(clicks, 1);

    Find<CanvasGroup>("popup").SetInteractable(false);
    Pass(0.02);
    EXPECT_EQ(button.State(), SelectState::Disabled) << "a group above can disable it";
    Tap("b");
    // Each of the three taps is blocked by one cause alone: the group, the button's own switch,
    // then loading. The cause before is lifted first, so the count of 1 speaks for all three.
    Find<CanvasGroup>("popup").SetInteractable(true);
    button.SetInteractable(false);
    Tap("b");
    button.SetInteractable(true);
    button.SetLoading(true);
    Tap("b");
    EXPECT_EQ(clicks, 1);
    button.SetLoading(false);
    Tap("b");
    EXPECT_EQ(clicks, 2);
    button.SetPrice("150");
    Tap("b");
    EXPECT_EQ(clicks, 2) << "a new price has to be read first";
    Pass(Arrival::SecondsWithPrice);
    // Going from one price to another starts no new wait, unlike going from no price to 150, so
    // this tap counts at once.
    button.SetPrice("200");
    Tap("b");
    EXPECT_EQ(clicks, 3);
    button.GetObject().SetActive(false);
    button.GetObject().SetActive(true);
    Tap("b");
    EXPECT_EQ(clicks, 3) << "it has only just appeared";
    // Clearing the price first makes 150 a new one that starts a wait, and the last call has to
    // end that wait.
    button.SetPrice("");
    button.SetPrice("150");
    button.SetPrice("");
    Tap("b");
    EXPECT_EQ(clicks, 4) << "it is free again, so there is nothing to read";
}

TEST_F(ControlTest, AButtonGrowsWithItsWords) {
    ShowAll(R"(<Button name="free" style="Loud" text="OK" y="-300"/>
               <Button name="one" style="Loud" text="Say hello" width="480"/>
               <Button name="two" style="Loud" text="Unterhaltung fortsetzen" width="480" y="300"/>)");
    const auto size = [this](const char* name) { return Find<Button>(name).Place().Size(); };
    // 112 is what a button without a width adds to the width its label would like. A given width
    // stays, and a text too long for it raises the height from 132 to 176 instead.
    EXPECT_EQ(size("free"), (Vec2{112 + Find<Button>("free").FindBelow<Label>()->PreferredWidth(), 132}));
    EXPECT_EQ(size("one"), (Vec2{480, 132}));
    EXPECT_EQ(size("two"), (Vec2{480, 176}));
}

TEST_F(ControlTest, APressIsShownUntilItEnds) {
    ShowAll(R"(<Button name="b" size="300 132" scale="2 2" Plate.color="FFFFFF"/>)");
    Button& button = Find<Button>("b");
    const Plate& plate = Find<Plate>("b");
    Pointers::Main().Down(0, {540, 1170});
    Pass(0.2);
    EXPECT_EQ(button.State(), SelectState::Pressed);
    // The press shrinks the button relative to its own scale, to 2 * 0.97 = 1.94, rather than
    // setting 0.97.
    EXPECT_NEAR(button.Place().Scale().X, 2 * 0.97f, 1e-5);
    EXPECT_NEAR(plate.GetShade().R, 0.92f, 1e-5);
    // No frame passes between here and the lift, so the state has to follow the finger at once.
    Pointers::Main().Move(0, {20, 20});
    EXPECT_EQ(button.State(), SelectState::Normal) << "the finger has slid off";
    Pointers::Main().Move(0, {540, 1170});
    EXPECT_EQ(button.State(), SelectState::Pressed);
    Pointers::Main().Up(0, {540, 1170});
    Pass(0.3);
    EXPECT_EQ(button.State(), SelectState::Normal);
    // Compared exactly, so the way back has to end on the starting values and not just near them.
    EXPECT_EQ(button.Place().Scale().X, 2);
    EXPECT_EQ(plate.GetShade(), Color::White);
}

TEST_F(ControlTest, OneToggleOfAGroupIsOn) {
    ShowAll(R"(<ToggleGroup name="g" size="900 100">
              <Toggle name="a" group="#g" Plate.radius="0" x="-300"/>
              <Toggle name="b" group="#g" Plate.radius="0"/>
              <Toggle name="c" group="#g" Plate.radius="0" x="300"/>
            </ToggleGroup>
            <Toggle name="free" Plate.radius="0" y="300"/>)");
    ToggleGroup& group = Find<ToggleGroup>("g");
    for (const char* name : {"a", "b", "c", "free"})
        Find<Toggle>(name).OnChanged.Add(
            &group, [this, name](bool isOn) { _heard.push_back(std::string(name) + (isOn ? " on" : " off")); });
    const auto heard = [&] { return std::exchange(_heard, {}); };

    EXPECT_EQ(group.Chosen(), nullptr) << "none is on yet";
    Tap("a");
    EXPECT_THAT(heard(), ElementsAre("a on"));
    Tap("a");
    Find<Toggle>("a").SetOn(false);
    EXPECT_THAT(heard(), IsEmpty()) << "a tap on the active toggle leaves it on";
    Tap("b");
    EXPECT_THAT(heard(), ElementsAre("a off", "b on"));

    // Silent skips the events but not the rule of the group: c becomes the choice and b goes off.
    Find<Toggle>("c").SetOnSilently(true);
    EXPECT_THAT(heard(), IsEmpty());
    EXPECT_EQ(group.Chosen(), &Find<Toggle>("c"));
    EXPECT_FALSE(Find<Toggle>("b").IsOn());
    Find<Toggle>("c").SetOnSilently(false);
    EXPECT_EQ(group.Chosen(), nullptr) << "code may clear the choice";

    group.SetMayBeEmpty(true);
    Tap("b");
    Tap("b");
    EXPECT_THAT(heard(), ElementsAre("b on", "b off"));
    Tap("free");
    Tap("free");
    EXPECT_THAT(heard(), ElementsAre("free on", "free off"));
}

TEST_F(ControlTest, ASliderFollowsTheFinger) {
    ShowAll(R"(<Slider name="s" size="1000 96" min="-10" max="10" whole="true" Plate.radius="0" knob="#k">
              <Plate name="k" size="64" anchors="0 0.5 0 0.5" pivot="0.5 0.5"/>
            </Slider>)");
    Slider& slider = Find<Slider>("s");
    EXPECT_EQ(slider.Value(), 0);
    const Vec2 knob = Find<Plate>("k").Place().WorldPosition();
    EXPECT_NEAR(knob.X, 540, 0.01);
    // The track runs from 40 to 1040, so each of the 20 steps of value is 50 units long. The
    // finger takes the knob 20 to the right of its middle; at 270 the knob has moved 270 - 20 =
    // 250, which makes 250 / 50 = 5.
    Pointers::Main().Down(0, knob + Vec2{20, 0});
    Pointers::Main().Move(0, knob + Vec2{270, 30});
    EXPECT_EQ(slider.Value(), 5) << "the knob keeps its distance to the finger";
    Pointers::Main().Up(0, knob + Vec2{5000, 0});
    EXPECT_EQ(slider.Value(), 10);
    // A press beside the knob brings it there: (140 - 40) / 50 = 2 steps above -10 is -8.
    Pointers::Main().Down(0, {140, 1170});
    Pointers::Main().Up(0, {140, 1170});
    EXPECT_EQ(slider.Value(), -8);
}

TEST_F(ControlTest, ATextFieldTakesInput) {
    ShowAll(R"(<TextInput name="f" limit="5" size="600 132" Plate.radius="0"/><Plate name="other" y="500"/>)");
    TextInput& field = Find<TextInput>("f");
    field.OnSelected.Add(&field, [&] { _heard.push_back("selected"); });
    field.OnChanged.Add(&field, [&](const std::string& text) { _heard.push_back(text); });
    field.OnEnded.Add(&field, [&](const std::string& text) { _heard.push_back("ended " + text); });
    const auto heard = [&] { return std::exchange(_heard, {}); };

    EXPECT_FALSE(Keyboard::IsWanted());
    Tap("f");
    EXPECT_TRUE(Keyboard::IsWanted());
    EXPECT_EQ(TextInput::Current(), &field);
    field.Type("Zoë\n");
    field.Key(EditKey::Left);
    field.Key(EditKey::Backspace);
    field.Type("оё");
    EXPECT_THAT(heard(), ElementsAre("selected", "Zoë", "Zë", "Zоёë"));
    field.Key(EditKey::End);
    field.Type("12");
    EXPECT_THAT(heard(), ElementsAre("Zоёë1")) << "five letters, however many bytes";
    field.Type("3");
    EXPECT_THAT(heard(), IsEmpty());
    field.Key(EditKey::Home);
    // With true, the step to the right selects the letter it passes, so A replaces Z.
    field.Key(EditKey::Right, true);
    field.Type("A");
    EXPECT_THAT(heard(), ElementsAre("Aоёë1"));
    field.Key(EditKey::SelectAll);
    field.Key(EditKey::Delete);
    EXPECT_THAT(heard(), ElementsAre(""));
    field.Type(std::string(30'000, 'x'));  // would take minutes, letter by letter
    EXPECT_THAT(heard(), ElementsAre("xxxxx"));
    field.SetText("\u0301");  // joins the letter before it
    field.Key(EditKey::Home);
    // Five of the six fit, since the accent joins the fifth and takes no place of its own. SetText
    // reports nothing, so only this change is heard.
    field.Type("€€€€€€");
    EXPECT_THAT(heard(), ElementsAre("€€€€€\u0301")) << "no letter is cut apart";
    field.Key(EditKey::SelectAll);

    field.Compose("Mi");
    const Pixels composed = Paint();
    // Emptying the text changes nothing in the picture, as the selected text was already hidden by
    // the composed letters.
    field.SetText("");
    EXPECT_EQ(Paint().Rgba, composed.Rgba) << "it is shown in place of what is selected";
    field.Type("Mia");
    Tap("other");
    EXPECT_THAT(heard(), ElementsAre("Mia", "ended Mia"));
    EXPECT_FALSE(Keyboard::IsVisible());
    field.Focus();
    // The field is destroyed while it has the focus, and Current must not keep pointing to it.
    field.GetObject().Destroy();
    Pass(0.02);
    EXPECT_EQ(TextInput::Current(), nullptr);
}
