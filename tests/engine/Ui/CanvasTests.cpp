/*
 * Draws small pages described in XML and compares single pixels and the topmost object at a point,
 * so drawing and touching are checked side by side. ColourAt reads the picture that Paint gives,
 * while NameAt asks the page itself. Both take canvas units with y counting upwards, and the tests
 * rely on a canvas whose middle is at 540, 1170. Where nothing is drawn, a pixel reads as F0F0F0.
 */
#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Plate.h"
#include "tests/engine/Ui/UiTest.h"

namespace {

/// The colour at a place of the canvas, as "FF0000".
std::string ColourAt(const Pixels& picture, int x, int y) {
    // Rows are stored from the top while y counts from the bottom, so y = 0 reads the last row.
    // Each pixel takes four bytes. With y at Height or above, the subtraction goes negative and
    // the cast makes a huge index of it.
    const std::size_t at = 4 * (static_cast<std::size_t>(picture.Height - 1 - y) * picture.Width + x);
    return fmt::format("{:02X}{:02X}{:02X}", picture.Rgba[at], picture.Rgba[at + 1], picture.Rgba[at + 2]);
}

}  // namespace

class CanvasTest : public UiTest {
protected:
    std::string NameAt(Vec2 point) const {
        const Object* found = Page->FindAt(point);
        return found ? found->Name() : "nothing";
    }
};

TEST_F(CanvasTest, TheLaterOneIsOnTopUnlessALayerLiftsAnother) {
    Object& page = Show(R"(
        <Object stretch="all">
          <Object><Plate name="a" size="200" color="Red" catchesTouches="true"/></Object>
          <Object name="group" size="100"><Plate name="b" size="200" color="Blue"/></Object>
          <Plate name="c" size="200" color="Green"/>
          <Plate name="clear" size="40" color="FFFFFF00"/>
          <Plate name="deaf" size="300" color="FFFFFF00" catchesTouches="false"/>
        </Object>)");
    const Vec2 middle = Page->ScreenSize() / 2;
    const auto seen = [&] { return ColourAt(Paint(), 540, 1170); };
    EXPECT_EQ(seen(), "00FF00");
    EXPECT_EQ(NameAt(middle), "clear") << "what can't be seen catches touches all the same";
    // 50 units from the middle is outside clear, which reaches 20 to each side, but inside c,
    // which reaches 100.
    EXPECT_EQ(NameAt(middle + Vec2{50, 0}), "c");

    SortingLayer& layer = page.FindByName("b")->Add<SortingLayer>();
    layer.SetOrder(5);
    EXPECT_EQ(seen(), "0000FF");
    EXPECT_EQ(NameAt(middle), "b");
    page.FindByName("a")->Add<SortingLayer>().SetOrder(10);
    EXPECT_EQ(seen(), "FF0000");
    EXPECT_EQ(NameAt(middle), "a");
    // A negative order puts b below everything without a layer, so once a is switched off, the
    // green of c shows again.
    layer.SetOrder(-1);
    page.FindByName("a")->SetActive(false);
    EXPECT_EQ(seen(), "00FF00");
    page.FindByName("group")->SetActive(false);
    page.FindByName("c")->Destroy();
    EXPECT_EQ(seen(), "F0F0F0");
}

TEST_F(CanvasTest, GroupsFadeAndDisableWhatIsBelow) {
    Object& page = Show(R"(
        <Plate name="back" stretch="all" color="FFFFFF">
          <Object name="outer" stretch="all" CanvasGroup.alpha="0.5">
            <Plate name="inner" size="200" color="000000" CanvasGroup.alpha="0.5"/>
            <Plate name="own" size="100" y="300" color="000000" CanvasGroup.ignoresParents="true"/>
          </Object>
        </Plate>)");
    Pixels picture = Paint();
    // Alphas of nested groups multiply: 0.5 * 0.5 = 0.25 of black over white leaves 255 * 0.75 =
    // 191, which is BF.
    EXPECT_EQ(ColourAt(picture, 540, 1170), "BFBFBF");
    EXPECT_EQ(ColourAt(picture, 540, 1470), "000000");

    CanvasGroup& outer = *page.FindByName("outer")->Get<CanvasGroup>();
    outer.SetAlpha(0);
    outer.SetCatchesTouches(false);
    outer.SetInteractable(false);
    picture = Paint();
    EXPECT_EQ(ColourAt(picture, 540, 1170), "FFFFFF");
    EXPECT_EQ(ColourAt(picture, 540, 1470), "000000") << "groups above don't count for it";
    EXPECT_EQ(NameAt({540, 1170}), "back");
    EXPECT_EQ(NameAt({540, 1470}), "own");
    EXPECT_FALSE(CanvasGroup::IsInteractable(*page.FindByName("inner")));
    EXPECT_TRUE(CanvasGroup::IsInteractable(*page.FindByName("own")));
    EXPECT_EQ(CanvasGroup::AlphaOf(*page.FindByName("inner")), 0);
}

TEST_F(CanvasTest, MasksCutWhatIsSeenAndTouched) {
    Show(R"(
        <Plate name="back" stretch="all" color="FFFFFF">
          <Object size="400" Mask.radius="200">
            <Object size="400" x="200" Mask.margin="0 0 100 0">
              <Plate name="wide" size="2000" color="Red"/>
            </Object>
            <Plate name="lifted" size="60" x="300" color="Blue" SortingLayer.order="1"/>
          </Object>
        </Plate>)");
    const Pixels picture = Paint();
    // The outer mask is a circle of radius 200 around 540, 1170, and the object of the inner one
    // begins at 740 - 200 = 540. The point 730, 1360 is 190 off both ways, about 269 from the
    // centre: outside the circle, but inside the square of 400 that decides about touches.
    const struct {
        int X, Y;
        const char* Colour;
        const char* Name;
    } cases[] = {{640, 1170, "FF0000", "wide"},  {530, 1170, "FFFFFF", "back"},  // left of the inner mask
                 {545, 1360, "FF0000", "wide"},                                  // both masks are open here
                 {730, 1360, "FFFFFF", "wide"},     // in the round corner, which only cuts what is drawn
                 {750, 1170, "FFFFFF", "back"},     // right of the outer one
                 {840, 1170, "0000FF", "lifted"}};  // masks above a layer don't count
    for (const auto& one : cases) {
        EXPECT_EQ(ColourAt(picture, one.X, one.Y), one.Colour) << one.X << " " << one.Y;
        EXPECT_EQ(NameAt({static_cast<float>(one.X), static_cast<float>(one.Y)}), one.Name) << one.X << " " << one.Y;
    }
}

TEST_F(CanvasTest, PicturesFillTheirFrames) {
    // Red, green and blue from left to right.
    Pixels pixels = Pixels::Blank(60, 20);
    for (std::size_t i = 0; i < pixels.Rgba.size(); i += 4) {
        // Division and remainder run from left to right: pixel 85 is in column 85 % 60 = 25, and
        // 25 / 20 = 1 selects the green byte.
        pixels.Rgba[i + i / 4 % 60 / 20] = 255;
        pixels.Rgba[i + 3] = 255;
    }
    // At 0.2 pixels to a unit, the 60 by 20 pixels are 300 by 100 units large, which SetNativeSize
    // has to find again below.
    const SpriteRef stripes = Sprites::Make("stripes", pixels, 0.2f, Wrap::Repeat);
    Image& image = *Show(R"(<Image size="300 100"/>)").Get<Image>();
    EXPECT_EQ(ColourAt(Paint(), 400, 1170), "FFFFFF") << "without a picture it is a plain colour";
    image.SetSprite(stripes);
    const auto seen = [&](int x, int y) { return ColourAt(Paint(), 540 + x, 1170 + y); };
    EXPECT_EQ(seen(-140, 0), "FF0000");
    EXPECT_EQ(seen(140, 0), "0000FF");

    // Without the red third, green fills the left half from -150 to 0; in the whole picture red
    // reaches to -50.
    image.SetPart({1 / 3.f, 0, 1, 1});
    EXPECT_EQ(seen(-110, 0), "00FF00");
    image.SetPart({0, 0, 1, 1});

    image.SetFill(ImageFill::FromLeft);
    image.SetAmount(0.5f);
    EXPECT_EQ(seen(-140, 0), "FF0000");
    EXPECT_EQ(seen(140, 0), "F0F0F0");
    image.SetFill(ImageFill::None);

    image.Place().SetSize({300, 300});
    image.SetFit(ImageFit::Inside);
    EXPECT_EQ(seen(0, 40), "00FF00");
    EXPECT_EQ(seen(0, 60), "F0F0F0");
    // Inside kept 3 : 1 by drawing 300 by 100. Covering takes 900 by 300, of which the frame shows
    // the middle 300, all green, and nothing past its edge at -150.
    image.SetFit(ImageFit::Cover);
    EXPECT_EQ(seen(-140, 140), "00FF00");
    EXPECT_EQ(seen(-160, 0), "F0F0F0");

    image.SetNativeSize();
    EXPECT_EQ(image.Place().Size(), (Vec2{300, 100}));
    image.GetMaterial() = {Effect::Circle, {1, 0, 0, 0}};
    EXPECT_EQ(seen(0, 0), "F0F0F0");
}

TEST_F(CanvasTest, AMissingPictureHasAStandInAndIsLoggedOnce) {
    Sprites::ForgetAll();
    Object& object = Show(R"(<Image sprite="Icons/nobody"/>)");
    Template::CreateFrom(R"(<Image sprite="Icons/nobody"/>)", "test", &object);
    // The pattern has to match the whole text and has room for one line, so a second message for
    // the second image would fail. The exchange empties Errors as well.
    EXPECT_THAT(std::exchange(Errors, ""), testing::MatchesRegex("[^\n]*Icons/nobody[^\n]*\n"));
    EXPECT_EQ(object.Place().Size(), (Vec2{100, 100}));
    EXPECT_NE(ColourAt(Paint(), 510, 1170), "F0F0F0");
}
