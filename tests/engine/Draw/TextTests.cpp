/*
 * Checks text layout from measuring to drawing: widths, line breaks, reading direction, tags,
 * links, carets, fitting into a box and the pixels that come out. Most tests make a TextLayout and
 * ask it for sizes or character boxes, often comparing two layouts so that few font measures are
 * written down as numbers. The font list is global and is set up anew for each test, while log
 * lines are gathered so that a test can look for complaints. The drawing tests build on the same
 * set-up and count coloured pixels in a screenshot.
 */
#include "engine/Core/Log.h"
#include "engine/Draw/Text.h"
#include "engine/Draw/Text/Markup.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::HasSubstr;

namespace {

const std::string Folder = "/usr/share/fonts/";

// Gives each test the same fonts and a log to look into. A test may add or clear fonts as it
// likes, since the list is emptied both before and after it.
class TextTest : public testing::Test {
protected:
    TextTest() {
        Fonts::Clear();
        Fonts::Add("Manrope", 500, Folder + "truetype/manrope/Manrope-Medium.ttf");
        Fonts::Add("Manrope", 800, Folder + "truetype/manrope/Manrope-ExtraBold.ttf");
        Fonts::Add("Emoji", 400, Folder + "truetype/noto/NotoColorEmoji.ttf", true);
        Fonts::Add("East Asian", 400, Folder + "opentype/noto/NotoSansCJK-Regular.ttc", true);
        _listener = Log::Listen([this](const LogLine& line) { Complaints += line.Text + "\n"; });
    }
    ~TextTest() override {
        // The listener holds a pointer to this fixture and writes to Complaints, so it has to go
        // before the members do.
        Log::Remove(_listener);
        Fonts::Clear();
    }

    /// What stands on each line.
    static std::vector<std::string> Lines(std::string_view text, const TextFit& fit, const TextStyle& style = {}) {
        const TextLayout layout(text, style, fit);
        std::vector<std::string> lines(static_cast<std::size_t>(layout.LineCount()));
        for (int i = 0; i < layout.CharacterCount(); ++i) {
            const auto line = static_cast<std::size_t>(std::lround(-layout.CharacterBox(i).Max.Y / style.LineHeight));
            // The bytes come from the source text, so a tag is returned along with the character
            // it belongs to. For the last character ByteAt is asked for the place one past the
            // end.
            lines.at(line) += text.substr(layout.ByteAt(i), layout.ByteAt(i + 1) - layout.ByteAt(i));
        }
        return lines;
    }

    std::string Complaints;

private:
    int _listener;
};

TEST_F(TextTest, MeasuresWithKerningAndTracking) {
    const TextStyle title{.Weight = 800, .Size = 80, .LineHeight = 88, .Tracking = -0.03f};
    const TextLayout layout("Colour and type", title, {});
    EXPECT_NEAR(layout.Size().X, 591, 1);
    EXPECT_EQ(layout.Size().Y, 88);

    const auto width = [](const char* text, bool isTabular) {
        return TextLayout(text, {.Tabular = isTabular}, {}).Size().X;
    };
    // Digits differ in width unless Tabular is set, which gives them one common width so that
    // columns and counters stand still.
    EXPECT_LT(width("111", false), width("888", false));
    EXPECT_FLOAT_EQ(width("111", true), width("888", true));
    // Kerning draws the pair together, by more than one unit compared with the two letters
    // measured alone.
    EXPECT_LT(width("AV", false), width("A", false) + width("V", false) - 1);
    // Straight apostrophes are measured as the curly ones they are printed as.
    EXPECT_FLOAT_EQ(width("You're o'clock", false), width("You’re o’clock", false));
    Fonts::Add("Devanagari", 400, Folder + "truetype/noto/NotoSansDevanagari-Regular.ttf", true);
    EXPECT_GT(width("त्स्ना", false), width("ना", false) + 5) << "joined consonants are one letter, drawn in parts";
}

TEST_F(TextTest, PrintsTypedQuotesAsABookDoes) {
    for (const auto& [typed, printed] :
         {std::pair{"I'd", "I’d"}, {"You're (\"it's\")", "You’re (“it’s”)"}, {"\"'Us'?\" \"No.\"", "“‘Us’?” “No.”"}})
        for (const float tracking : {0.F, -0.01F}) {
            // The large size makes a wrong quote show up as a clear difference in width. Both
            // trackings are tried, since the replacement has to hold with and without changed
            // letter spacing.
            const TextStyle style{.Weight = 800, .Size = 400, .Tracking = tracking};
            EXPECT_FLOAT_EQ(TextLayout(typed, style, {}).Size().X, TextLayout(printed, style, {}).Size().X) << typed;
        }
}

TEST_F(TextTest, BreaksLinesAsEachScriptDoes) {
    EXPECT_THAT(Lines("Only the radio is still awake.", {.Width = 300}),
                ElementsAre("Only the radio ", "is still awake."));
    EXPECT_THAT(Lines("one\n\ntwo", {.Width = 300}), ElementsAre("one\n", "\n", "two"));
    // The no-break space ties the number to its word. The pair is too wide for one line, so it is
    // cut inside the word and not at that space.
    EXPECT_THAT(Lines("Noch 20\u00A0Minuten", {.Width = 180}), ElementsAre("Noch ", "20\u00A0Minut", "en"));
    EXPECT_THAT(Lines("Kapitänsmütze", {.Width = 200}), ElementsAre("Kapitäns", "mütze"));

    // A picture counts as part of the word it touches, so the price goes to the next line together
    // with its gem.
    EXPECT_THAT(Lines("Costs <sprite name=gem>15", {.Width = 190}), ElementsAre("Costs ", "<sprite name=gem>15"));

    // Six letters fit; neither a comma, a closing bracket nor a small kana may begin a line.
    Fonts::SetLanguage("ja");
    EXPECT_THAT(Lines("昨日のラジオ、聞いた", {.Width = 260}), ElementsAre("昨日のラジ", "オ、聞いた"));
    EXPECT_THAT(Lines("「真夜中の海」って", {.Width = 260}), ElementsAre("「真夜中の", "海」って"));
    // Five letters would fit here, but then the small っ would begin the second line, so か goes
    // down with it.
    EXPECT_THAT(Lines("それがよかったよ", {.Width = 215}), ElementsAre("それがよ", "かったよ"));
    Fonts::SetLanguage("zh");
    // The first line could hold 吗 as well, but the question mark would then begin the next one;
    // both move down.
    EXPECT_THAT(Lines("你昨晚听了电台吗？我听了", {.Width = 340}), ElementsAre("你昨晚听了电台", "吗？我听了"));
}

TEST_F(TextTest, HebrewAndArabicGoFromRightToLeftWithinALine) {
    Fonts::Add("Right to left", 400, Folder + "truetype/dejavu/DejaVuSans.ttf", true);
    // Returns the letters in the order they are seen, by sorting them by their left edges. The
    // i-th character is paired with the i-th code point, so this works just for text in which no
    // two code points join into one character.
    const auto order = [](std::u32string_view text, std::string_view bytes) {
        const TextLayout layout(bytes, {}, {});
        std::vector<std::pair<float, char32_t>> places;
        for (int i = 0; i < layout.CharacterCount(); ++i)
            places.emplace_back(layout.CharacterBox(i).Min.X, text[static_cast<std::size_t>(i)]);
        std::ranges::sort(places);
        std::u32string seen;
        for (const auto& [place, letter] : places)
            seen += letter;
        return seen;
    };
    // The Latin word stays in front, while the two Hebrew words change places and are mirrored as
    // one stretch.
    EXPECT_EQ(order(U"Hi אבג דה!", "Hi אבג דה!"), U"Hi הד גבא!");
    EXPECT_EQ(order(U"אב 12 גד", "אב 12 גד"), U"דג 12 בא") << "numbers keep their direction";

    const TextLayout name("אבג", {}, {});
    // Box 3 is one past the last letter and stands for the caret. In text that runs to the left it
    // lies at the left edge of the last letter, not at the right.
    EXPECT_EQ(name.CharacterBox(3).Min.X, name.CharacterBox(2).Min.X) << "the next letter comes on the left";
    // Letters that are joined take other forms than those that stand alone.
    EXPECT_LT(TextLayout("محمد", {}, {}).Size().X, TextLayout("م ح م د", {}, {}).Size().X * 0.8f);
}

TEST_F(TextTest, CountsWhatAReaderTakesForLetters) {
    // Answers to any name with an empty picture, so that sprite tags in the cases below are taken
    // as pictures.
    Fonts::SetInlinePictures([](std::string_view) { return std::make_shared<Sprite>(); });
    // A tag that can't be understood stays as plain text: "<color=#12>" has 11 characters and the
    // x makes 12. A joined emoji, a flag, a skin tone or a keycap counts once, and so does a
    // broken UTF-8 sequence: E2 82 is one character, not two. The last case is written as two
    // literals because "\x01b" would be read as the single character 0x1B.
    const std::pair<const char*, int> cases[] = {
        {"", 0},
        {"<b>bold</b>", 4},
        {"<sprite name=kiss><sprite name=\"kiss\">!", 3},
        {"3 < 4 > 2", 9},
        {"<3 <b", 5},
        {"<color=#12>x", 12},
        {"<blink>x", 8},
        {"👩‍❤️‍👨🇩🇪👍🏽1️⃣", 4},
        {"e\u0301 x", 3},
        {"ffi", 3},
        {"a\xFF\xE2\x82 b\xF0\x9F", 6},
        {"a\r\n\x01"
         "b",
         3},
    };
    for (const auto& [text, count] : cases) {
        EXPECT_EQ(TextLayout(text, {}, {}).CharacterCount(), count) << text;
        // No size and a box of one by one leave no room for anything, yet one line has to remain,
        // even for empty text.
        EXPECT_EQ(TextLayout(text, {.Size = 0}, {.Width = 1, .Height = 1, .SmallestSize = 1}).LineCount(), 1) << text;
    }
    // With Rich off the tags are letters too: 3 + 4 + 4 = 11.
    EXPECT_EQ(TextLayout("<b>bold</b>", {.Rich = false}, {}).CharacterCount(), 11);
}

TEST_F(TextTest, TagsChangeOnlyWhatTheyEnclose) {
    // Runs start where the look changes, counted in visible characters. The alpha of 80 is 128 /
    // 255, or 0.50, and lasts through the red tint, which names no alpha of its own. The last
    // colour does, and its 40 replaces the FF set before: 64 / 255 is 0.25. Closing the colour
    // gives back the untinted look but leaves the bold around it.
    const StyledText text = StyledText::Read(
        "a<alpha=#80>b<color=#FF0000><b>c</color>d</b><alpha=#FF>e<size=50%><color=\"#00FF0040\">f", {});
    std::vector<std::string> looks;
    for (const StyledText::Run& run : text.Runs) {
        const TextLook& look = run.Look;
        looks.push_back(fmt::format("{}{}{} {:.2f} {}", run.First,
                                    look.HasTint ? look.Tint.R > 0 ? " red" : " green" : "",
                                    look.Weight > 500 ? " bold" : "", look.Alpha, look.Scale));
    }
    EXPECT_THAT(looks, ElementsAre("0 1.00 1", "1 0.50 1", "2 red bold 0.50 1", "3 bold 0.50 1", "4 1.00 1",
                                   "5 green 0.25 0.5"));
}

TEST_F(TextTest, FindsLinksAndCarets) {
    // Tags take no index: the first line is characters 0 to 13, its break is 14 and "and" begins
    // at 15. So 10 lies in "terms" and 20 in "rules".
    const TextLayout layout("Read the <link=\"terms\">terms</link>\nand <link=rules>rules</link>.", {}, {});
    EXPECT_EQ(layout.LinkAt(layout.CharacterBox(10).Centre()), "terms");
    EXPECT_EQ(layout.LinkAt(layout.CharacterBox(20).Centre()), "rules");
    EXPECT_EQ(layout.LinkAt(layout.CharacterBox(2).Centre()), "");

    for (const int i : {0, 5, 14, 15, 20}) {
        const Box box = layout.CharacterBox(i);
        // One unit to the right of the left edge stays in the first half of the character; a point
        // in the other half might mean the caret after it.
        EXPECT_EQ(layout.CharacterAt({box.Min.X + 1, box.Centre().Y}), i);
    }
    // A point below and to the right of everything gives the end of the text.
    EXPECT_EQ(layout.CharacterAt({5000, -5000}), layout.CharacterCount());
    EXPECT_EQ(layout.CharacterAt({5000, -10}), 14) << "before the break that ends the line";

    const TextLayout typed("Hi ", {.Rich = false}, {});
    EXPECT_GT(typed.CharacterBox(3).Min.X, typed.CharacterBox(2).Min.X + 5) << "the caret follows a typed blank";
    // Empty text still has a caret, placed by the alignment: the middle of 100 is 50.
    EXPECT_EQ(TextLayout("", {}, {.Width = 100, .Align = TextAlign::Centre}).CharacterBox(0).Min.X, 50);
}

TEST_F(TextTest, NoWordIsLeftAloneOnTheLastLine) {
    const auto widthOf = [](const char* text, float room = 0) {
        return TextLayout(text, {}, {.Width = room}).Size().X;
    };
    // The extra unit keeps rounding from pushing out "you", while "are." still doesn't fit.
    // Filling the first line would leave "are." alone, so "you" goes down as well and the widest
    // line becomes "You know who".
    const float room = widthOf("You know who you") + 1;
    EXPECT_NEAR(widthOf("You know who you are.", room), widthOf("You know who"), 0.1);
    EXPECT_NEAR(widthOf("You know who you\nare.", room), widthOf("You know who you"), 0.1) << "the writer wants it so";
    EXPECT_NEAR(widthOf("You know who you telephoned", room), widthOf("You know who you"), 0.1) << "long enough";
}

TEST_F(TextTest, NoLineBeginsWithADashOrEndsWithARussianWordOfOneLetter) {
    const auto widthOf = [](const char* text) { return TextLayout(text, {}, {}).Size().X; };
    const struct {
        // Room is the text that would just fit on the first line, and FirstLine is what should be
        // left there. In the second case "нет." would stand alone, and as the dash may not begin a
        // line, "рядом" goes down with it.
        const char *Text, *Room, *FirstLine;
    } cases[] = {{"Двух братьев рядом — ни за что", "Двух братьев рядом", "Двух братьев"},
                 {"Двух старших братьев рядом — нет.", "Двух старших братьев рядом —", "Двух старших братьев"},
                 {"Всех нервных к рампе. Да.", "Всех нервных к", "Всех нервных"}};
    for (const auto& one : cases) {
        const TextLayout text(one.Text, {}, {.Width = widthOf(one.Room) + 1});
        // Counts letters, not bytes, by leaving out UTF-8 continuation bytes, then adds one for
        // the blank. "Двух братьев" has 12 characters, so the second line should begin at
        // character 13.
        const int second = static_cast<int>(std::ranges::count_if(std::string_view(one.FirstLine),
                                                                  [](char byte) { return (byte & 0xC0) != 0x80; })) +
                           1;
        // Equal left edges mean that this character begins a line.
        EXPECT_EQ(text.CharacterBox(second).Min.X, text.CharacterBox(0).Min.X) << one.Text;
    }
}

TEST_F(TextTest, ShrinksThenWrapsThenCuts) {
    const std::string label = "Freundschaftsanfrage senden";
    const TextStyle style{.Weight = 800, .Size = 44, .LineHeight = 56};
    const float whole = TextLayout(label, style, {}).Size().X;
    const auto fitted = [&](float width, float smallest) {
        return TextLayout(label, style, {.Width = width, .SmallestSize = smallest});
    };
    // Nine tenths of 44 is 39.6, still above the smallest size of 36, so shrinking is enough.
    const TextLayout shrunk = fitted(whole * 0.9f, 36);
    EXPECT_EQ(shrunk.LineCount(), 1);
    EXPECT_NEAR(shrunk.Size().X, whole * 0.9f, whole * 0.02f);
    EXPECT_LE(shrunk.Size().X, whole * 0.9f);
    // Three quarters would need size 33, below the limit. The text then wraps, and goes back to
    // its full size: two lines of 56 make 112.
    const TextLayout wrapped = fitted(whole * 0.75f, 36);
    EXPECT_EQ(wrapped.LineCount(), 2);
    EXPECT_EQ(wrapped.Size().Y, 112) << "at its full size";

    const std::string preview = "Guess what my radio picked up last night";
    // Three ways to run out of room: by number of lines, by height, and by a ban on wrapping. The
    // lower bound on the width makes sure that a cut line is still well filled.
    for (const TextFit& fit : {TextFit{.Width = 300, .MostLines = 2}, TextFit{.Width = 300, .Height = 130},
                               TextFit{.Width = 300, .Wrap = false}}) {
        const TextLayout cut(preview, {}, fit);
        EXPECT_EQ(cut.LineCount(), fit.Wrap ? 2 : 1);
        EXPECT_LE(cut.Size().X, 300);
        EXPECT_GT(cut.Size().X, 230);
        EXPECT_LT(cut.CharacterCount(), static_cast<int>(preview.size()));
    }
}

TEST_F(TextTest, SaysWhichFontOrPictureIsMissingAndGoesOn) {
    // The missing picture keeps some room in the line, so the text around it doesn't close up.
    EXPECT_GT(TextLayout("<sprite name=nobody>", {}, {}).Size().X, 20);
    EXPECT_THAT(Complaints, HasSubstr("\"nobody\""));

    Fonts::Clear();
    // More than one line shows that letters have a width even without a font.
    EXPECT_GT(TextLayout("No font at all", {}, {.Width = 100}).LineCount(), 1);
    Fonts::Add("Lost", 500, "/nowhere/Lost.ttf");
    Fonts::Add("Wrong", 500, Folder + "truetype/manrope/Manrope-Medium.ttf", true, 7);
    // Neither of the two added fonts can be used, one for its path and one for the number asked of
    // its file, and the text is still laid out.
    EXPECT_GT(TextLayout("Still here", {.Font = "Lost"}, {}).Size().X, 100);
    EXPECT_THAT(Complaints, HasSubstr("/nowhere/Lost.ttf: can't be read"));
    EXPECT_THAT(Complaints, HasSubstr("holds no such font"));
}

/// Draws on white, 400 × 100.
class TextDrawingTest : public TextTest {
protected:
    // Numbers of pixels by colour. White background fits none of them.
    struct Seen {
        int Dark = 0;
        int Red = 0;
        int Yellow = 0;
    };

    // Draws the layout in a frame of its own and counts what the screenshot shows. A negative
    // count of shown characters stands for the whole text.
    Seen Draw(const TextLayout& layout, Color tint, int shown = -1) {
        Paint.Begin({400, 100}, {400, 100}, Color::White);
        layout.Draw(Paint, {10, 90}, tint, shown);
        Paint.End();
        Seen seen;
        const Pixels picture = Paint.Screenshot();
        for (std::size_t i = 0; i < picture.Rgba.size(); i += 4) {
            // Splits a channel at 128, so soft letter edges fall to one side or the other. Yellow
            // is high red and green with low blue, which picks out the face of the emoji.
            const auto is = [&](int c, bool isHigh) { return (picture.Rgba[i + c] > 128) == isHigh; };
            seen.Dark += is(0, false) && is(1, false) && is(2, false);
            seen.Red += is(0, true) && is(1, false) && is(2, false);
            seen.Yellow += is(0, true) && is(1, true) && is(2, false);
        }
        return seen;
    }

    Renderer Paint{nullptr};
    const Color Black{0, 0, 0, 1};
};

TEST_F(TextDrawingTest, RevealsLettersAndKeepsTheirOwnColours) {
    const TextLayout layout("ab<color=#FF0000>cd</color>😊", {}, {});
    const Seen all = Draw(layout, Black);
    EXPECT_GT(all.Dark, 200);
    EXPECT_GT(all.Red, 200);
    EXPECT_GT(all.Yellow, 500);

    // Three characters are a, b and c, so about half of the red of "cd" is left and the emoji
    // isn't there yet.
    const Seen three = Draw(layout, Black, 3);
    EXPECT_GT(three.Red, 50);
    EXPECT_LT(three.Red, all.Red * 0.7);
    EXPECT_EQ(three.Yellow, 0);
    const Seen none = Draw(layout, Black, 0);
    EXPECT_EQ(none.Dark + none.Red + none.Yellow, 0);
}

TEST_F(TextDrawingTest, OutlivesItsFontsAndAFullAtlas) {
    const TextLayout layout("Still", {}, {});
    const int dark = Draw(layout, Black).Dark;
    // 115 sizes of 26 letters make 2,990 different letter shapes, meant to crowd out those of the
    // first layout.
    for (int size = 20; size < 250; size += 2) {
        Draw(TextLayout("ABCDEFGHIJKLMNOPQRSTUVWXYZ", {.Size = static_cast<float>(size)}, {}), Black);
    }
    // The same number of dark pixels shows that the letters of the old layout were neither lost
    // nor mixed up with others.
    EXPECT_EQ(Draw(layout, Black).Dark, dark);
    Fonts::Clear();
    // A layout made earlier has to draw the same even after the font list has been emptied.
    EXPECT_EQ(Draw(layout, Black).Dark, dark);
}

}  // namespace
