/*
 * Checks where labels put their text: how it breaks, is cut, shrinks and is aligned, and which
 * character or link is at a place. Most labels come from Make with the font Words, whose lines are
 * 60 high. In the alignment checks, character boxes are measured from the middle of the label.
 */
#include "engine/Ui/Label.h"
#include "tests/engine/Ui/UiTest.h"

class LabelTest : public UiTest {
protected:
    Label& Make(const std::string& attributes) {
        return *Show("<Label font=\"Words\" " + attributes + "/>").Get<Label>();
    }
};

TEST_F(LabelTest, KeepsToItsRoom) {
    const Label& wrapped = Make(R"(width="400" text="Restores old radios and gives every one a name")");
    EXPECT_EQ(wrapped.Laid().LineCount(), 3);
    EXPECT_EQ(wrapped.Place().Size().Y, 180);

    const Label& preview = Make(R"(size="400 60" mostLines="1" text="Restores old radios and gives every one a name")");
    EXPECT_EQ(preview.Laid().LineCount(), 1);
    EXPECT_LE(preview.Laid().Size().X, 400);
    // CharacterCount tells what is laid out, not what was given: the text has 46 characters and is
    // cut to fit.
    EXPECT_LT(preview.CharacterCount(), 30);

    const Label& price = Make(R"(width="40" wraps="false" text="1 240 000 €" align="centre")");
    EXPECT_EQ(price.CharacterCount(), 11);
    EXPECT_NEAR(price.CharacterBox(0).Min.X, -price.CharacterBox(10).Max.X, 1)
        << "it is wider than its place on both sides";

    // A button's text first shrinks, then it breaks into two lines.
    Label& button = *Show(R"(<Label style="Loud" size="300 112" text="Say hello"/>)").Get<Label>();
    const float usual = button.CharacterBox(0).Height();
    button.SetText("Eine Nachricht");
    EXPECT_EQ(button.Laid().LineCount(), 1);
    EXPECT_LT(button.CharacterBox(0).Height(), usual);
    button.SetText("Eine lange Nachricht schreiben");
    EXPECT_EQ(button.Laid().LineCount(), 2);
}

TEST_F(LabelTest, StandsWhereItIsAligned) {
    const struct {
        const char* Align;
        float X, Y;  ///< of the middle of the text, from the middle of the label
    } cases[] = {{"topLeft", -1, 1}, {"centre", 0, 0}, {"right", 1, 0}, {"bottom", 0, -1}};
    // In the second text the last line is the shorter one, so the last character has to be moved
    // further to reach the right edge, while the first one stands on the widest line.
    for (const char* text : {"one", "three&#10;one"}) {
        for (const auto& one : cases) {
            const Label& label = Make(fmt::format(R"(size="600 400" align="{}" text="{}")", one.Align, text));
            const Vec2 size = label.Laid().Size();
            const Vec2 corner = label.Corner();
            const Box last = label.CharacterBox(label.CharacterCount() - 1);
            // Corner is the top left of the text, so this compares its middle. One line of 60 in a
            // height of 400 can move (400 - 60) / 2 = 170 up or down.
            EXPECT_NEAR(corner.Y - size.Y / 2, one.Y * (400 - size.Y) / 2, 0.1) << one.Align;
            const float seen = one.X < 0   ? label.CharacterBox(0).Min.X + 300
                               : one.X > 0 ? last.Max.X - 300
                                           : label.CharacterBox(0).Min.X + size.X / 2;
            EXPECT_NEAR(seen, 0, 0.3) << one.Align << " " << text;
        }
    }
}

TEST_F(LabelTest, KnowsItsLettersAndLinks) {
    Label& label =
        Make(R"(anchor="bottomLeft" x="100" y="200" text="see &lt;link=&quot;terms&quot;&gt;the terms&lt;/link&gt;")");
    EXPECT_EQ(label.CharacterCount(), 13);
    EXPECT_EQ(label.PlainText(), "see the terms");
    const Box t = label.CharacterBox(4);
    // Tags aren't counted, so character 4 is the t after "see ". Its box is local to the label,
    // while LinkAt takes a point on the canvas.
    EXPECT_EQ(label.LinkAt(label.Place().ToWorld() * t.Centre()), "terms");
    EXPECT_EQ(label.LinkAt({105, 230}), "");
    EXPECT_GT(label.PreferredWidth(), 200);

    int drawn = 0;
    label.OnBeforeDraw.Add(&label, [&] { ++drawn; });
    label.SetShown(0);
    const Pixels without = Paint();
    label.SetShown(3);
    EXPECT_NE(Paint().Rgba, without.Rgba);
    // Both paintings count, also the one with no character shown.
    EXPECT_EQ(drawn, 2);
}
