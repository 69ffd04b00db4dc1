/*
 * Paints small pictures with Renderer and compares chosen pixels with the colours they should
 * have. Tests mostly go through Painted, which begins a frame on white, runs the given drawing,
 * ends the frame and reads the picture back. They share the static renderer Paint; a test may
 * reset it, as the fixture's constructor makes another when there is none. Drawing counts y upward
 * from the bottom while pixels count downward from the top, so the units from 4 to 5 are found in
 * pixel row 35 of 40.
 */
#include "engine/Draw/Patches.h"
#include "engine/Draw/PictureReader.h"
#include "engine/Draw/Renderer.h"

#include <cstdlib>
#include <gmock/gmock.h>
#include <stdexcept>

namespace {

struct Rgba {
    int R, G, B, A = 255;

    friend std::ostream& operator<<(std::ostream& out, Rgba c) {
        return out << c.R << ' ' << c.G << ' ' << c.B << ' ' << c.A;
    }
};

/// Pixels are counted from the upper left corner.
Rgba At(const Pixels& picture, int x, int y) {
    const std::size_t at = (static_cast<std::size_t>(y) * picture.Width + x) * 4;
    return {picture.Rgba[at], picture.Rgba[at + 1], picture.Rgba[at + 2], picture.Rgba[at + 3]};
}

// Each channel may be off by 3, alpha included. An expected colour written without alpha asks for
// 255.
MATCHER_P(Looks, expected, "") {
    const auto near = [](int a, int b) { return std::abs(a - b) <= 3; };
    return near(arg.R, expected.R) && near(arg.G, expected.G) && near(arg.B, expected.B) && near(arg.A, expected.A);
}

constexpr Color Red{1, 0, 0, 1};
constexpr Color Green{0, 1, 0, 1};
constexpr Color Blue{0, 0, 1, 1};
constexpr Color Black{0, 0, 0, 1};
constexpr Rgba RedPixel{255, 0, 0};
constexpr Rgba GreenPixel{0, 255, 0};
constexpr Rgba BluePixel{0, 0, 255};
constexpr Rgba WhitePixel{255, 255, 255};
constexpr Rgba BlackPixel{0, 0, 0};

std::shared_ptr<Texture> Plain(Color color) {
    // Values must lie between 0 and 1 to fit a byte. Fractions are cut off, so 0.5 gives 127.
    const auto part = [](float value) { return static_cast<std::uint8_t>(value * 255); };
    return std::make_shared<Texture>(Pixels{1, 1, {part(color.R), part(color.G), part(color.B), part(color.A)}});
}

/// Red above blue, two by two pixels.
Pixels RedAboveBlue() {
    return {2, 2, {255, 0, 0, 255, 255, 0, 0, 255, 0, 0, 255, 255, 0, 0, 255, 255}};
}

class RendererTest : public testing::Test {
protected:
    RendererTest() {
        // A renderer left by the test before is used again, so tests must end their frames and
        // undo what they push.
        if (!Paint) Paint = std::make_unique<Renderer>(nullptr);
    }
    // Destroys the renderer at the end of the suite and not among the static objects at the end of
    // the program.
    static void TearDownTestSuite() { Paint.reset(); }

    /// A white picture of 40 × 40 pixels and units.
    template <class Draw>
    Pixels Painted(Draw draw) {
        Paint->Begin({40, 40}, {40, 40}, Color::White);
        draw();
        Paint->End();
        return Paint->Screenshot();
    }

    static inline std::unique_ptr<Renderer> Paint;
};

TEST_F(RendererTest, PaintsInOrderWithTheOriginAtTheBottomLeft) {
    const Pixels picture = Painted([&] {
        Paint->Draw({.Place = {{0, 0}, {20, 10}}, .Fill = Red});
        Mesh mesh;
        // The quad covers half of the red shape and is itself half covered by the green one. Blue
        // at 15 and green at 25 thus show that shapes and meshes keep their common order.
        mesh.AddQuad({{10, 0}, {30, 10}}, {{0, 0}, {1, 1}}, Blue);
        Paint->Draw(mesh, nullptr);
        Paint->Draw({.Place = {{20, 0}, {40, 10}}, .Fill = Green});
    });
    EXPECT_THAT(At(picture, 5, 35), Looks(RedPixel));
    EXPECT_THAT(At(picture, 15, 35), Looks(BluePixel));
    EXPECT_THAT(At(picture, 25, 35), Looks(GreenPixel));
    EXPECT_THAT(At(picture, 5, 5), Looks(WhitePixel));
}

TEST_F(RendererTest, EdgesAreCrispOnPixelsAndSoftBetweenThem) {
    const Pixels picture = Painted([&] {
        // The right edge at 12.5 covers half of pixel column 12, which becomes 128. The left edge
        // lies between two pixels and stays sharp.
        Paint->Draw({.Place = {{4, 4}, {12.5f, 36}}, .Fill = Black});
        // The first radius belongs to the lower left corner, found at pixel row 19, since the
        // shape begins at y = 20.
        Paint->Draw({.Place = {{20, 20}, {36, 36}}, .Radii = {0, 8, 8, 8}, .Fill = Black});
        // The turned square reaches 7.07 units from its middle along the axes. Its former corner
        // at (23, 5) is left empty.
        Paint->Push(Affine::Move({28, 10}) * Affine::Turn(45));
        Paint->Draw({.Place = Box::Around({}, {10, 10}), .Fill = Black});
        Paint->Pop();
    });
    EXPECT_THAT(At(picture, 3, 20), Looks(WhitePixel));
    EXPECT_THAT(At(picture, 4, 20), Looks(BlackPixel));
    EXPECT_THAT(At(picture, 12, 20), Looks(Rgba{128, 128, 128}));
    EXPECT_THAT(At(picture, 13, 20), Looks(WhitePixel));

    EXPECT_THAT(At(picture, 20, 19), Looks(BlackPixel)) << "the one sharp corner";
    EXPECT_THAT(At(picture, 20, 4), Looks(WhitePixel)) << "a round corner";

    EXPECT_THAT(At(picture, 28, 29), Looks(BlackPixel)) << "the middle of the turned square";
    EXPECT_THAT(At(picture, 23, 34), Looks(WhitePixel)) << "where its corner would be without turning";
    // Row 27 lies about 2.5 units above the middle and meets the slanting edge near x = 23.4, so
    // at least one pixel there must be partly covered.
    int soft = 0;
    for (int x = 20; x < 28; ++x)
        soft += At(picture, x, 27).R > 5 && At(picture, x, 27).R < 250;
    EXPECT_GE(soft, 1);
}

TEST_F(RendererTest, GradientsGoClockwiseFromUpward) {
    // Start and End are pixels just inside the ends of the gradient. At angle 90 the first one has
    // its centre at 1.5 of 40 units, where red has fallen to about 245, hence the limit of 235.
    struct {
        float Angle;
        Vec2 Start, End;
    } const cases[] = {
        {90, {1, 20}, {38, 20}}, {0, {20, 38}, {20, 1}}, {180, {20, 1}, {20, 38}}, {135, {1, 1}, {38, 38}}};
    for (const auto& [angle, start, end] : cases) {
        const Gradient colours{{{0, Red}, {1, Blue}}, angle};
        const Pixels picture = Painted([&] { Paint->Draw({.Place = {{0, 0}, {40, 40}}, .Colours = &colours}); });
        const Rgba first = At(picture, static_cast<int>(start.X), static_cast<int>(start.Y));
        const Rgba last = At(picture, static_cast<int>(end.X), static_cast<int>(end.Y));
        EXPECT_GT(first.R, 235) << angle;
        EXPECT_GT(last.B, 235) << angle;
    }
}

TEST_F(RendererTest, MasksCutTogetherAlsoWhenRoundAndTurned) {
    const Pixels picture = Painted([&] {
        // The plain mask keeps the lower half and the round one a circle of radius 20. Each of the
        // two white checks below lies inside one mask and outside the other, so both masks must be
        // at work.
        Paint->PushMask({{0, 0}, {40, 20}});
        Paint->PushMask({{0, 0}, {40, 40}}, {20, 20, 20, 20});
        EXPECT_TRUE(Paint->IsVisible({{10, 10}, {12, 12}}));
        EXPECT_FALSE(Paint->IsVisible({{10, 25}, {12, 30}}));
        Paint->Draw({.Place = {{0, 0}, {40, 40}}, .Fill = Red});
        // Pop undoes the latest push of whatever kind, so each mask, movement or alpha needs a Pop
        // of its own, innermost first.
        Paint->Pop();
        Paint->Pop();

        Paint->Push(Affine::Move({20, 30}) * Affine::Turn(45));
        // The mask follows the current turn. It reaches up to 30 + 7.07, so pixel row 4, at y = 35
        // to 36, is shown, while the corner at (15, 35) is cut off.
        Paint->PushMask(Box::Around({}, {10, 10}));
        Mesh mesh;
        mesh.AddQuad(Box::Around({}, {40, 40}), {{0, 0}, {1, 1}}, Blue);
        Paint->Draw(mesh, nullptr);
        Paint->Pop();
        Paint->Pop();
        Paint->Draw({.Place = {{0, 38}, {2, 40}}, .Fill = Green});
    });
    EXPECT_THAT(At(picture, 20, 30), Looks(RedPixel));
    EXPECT_THAT(At(picture, 1, 38), Looks(WhitePixel)) << "outside the round mask";
    EXPECT_THAT(At(picture, 20, 18), Looks(WhitePixel)) << "outside the plain mask";
    EXPECT_THAT(At(picture, 20, 4), Looks(BluePixel)) << "the corner that the turned mask shows";
    EXPECT_THAT(At(picture, 15, 5), Looks(WhitePixel)) << "a corner without turning";
    EXPECT_THAT(At(picture, 0, 0), Looks(GreenPixel)) << "no mask any more";
}

TEST_F(RendererTest, FadingMultipliesAndHidesTheShadowBehindAShape) {
    const Pixels picture = Painted([&] {
        // The two alphas multiply to 0.25, so black on white gives 255 × 0.75 = 191. After one Pop
        // the next shape is drawn with 0.5.
        Paint->PushAlpha(0.5f);
        Paint->PushAlpha(0.5f);
        Paint->Draw({.Place = {{0, 0}, {10, 40}}, .Fill = Black});
        Paint->Pop();
        // A half transparent white shape on white would turn grey if its black shadow were painted
        // behind it too. The shadow is moved down by 4, so it shows below the shape and hardly
        // above.
        Paint->Draw({.Place = {{15, 10}, {35, 30}}, .Fill = Color::White, .Below = {{0, -4}, 6, Black}});
        Paint->Pop();
    });
    EXPECT_THAT(At(picture, 5, 20), Looks(Rgba{191, 191, 191}));
    EXPECT_THAT(At(picture, 25, 20), Looks(WhitePixel)) << "nothing shines through";
    EXPECT_LT(At(picture, 25, 31).R, 170) << "the shadow below";
    EXPECT_GT(At(picture, 25, 8).R, 240) << "nearly none above";
}

TEST_F(RendererTest, ManyTexturesKeepTheirPlace) {
    const Pixels picture = Painted([&] {
        for (int i = 0; i < 20; ++i) {
            const float shade = static_cast<float>(i) / 20;
            // Neighbouring shades differ by about 13 levels, more than the 3 that Looks allows, so
            // a sprite that took the next one's texture would be noticed.
            const Sprite sprite{"", Plain({shade, 0, 1 - shade, 1}), {{0, 0}, {1, 1}}};
            Paint->DrawSprite(sprite, Box::At({i * 2.f, 0}, {2, 40}));
        }
    });
    for (int i = 0; i < 20; ++i) {
        EXPECT_THAT(At(picture, i * 2, 20), Looks(Rgba{i * 255 / 20, 0, 255 - i * 255 / 20}));
    }
}

TEST_F(RendererTest, TexturesStandUprightAndChangeOnlyWhatComesAfter) {
    const auto texture = std::make_shared<Texture>(RedAboveBlue());
    const Sprite upper{"", texture, {{0, 0}, {2, 1}}};
    const Sprite lower{"", texture, {{0, 1}, {2, 2}}};
    const Pixels picture = Painted([&] {
        Paint->DrawSprite(upper, {{0, 20}, {10, 40}});
        Paint->DrawSprite(lower, {{0, 0}, {10, 20}});
        // Both sprites drawn before this must keep the old red and blue, although the frame has
        // not ended yet. Only the sprite after it shows green.
        texture->Update(0, 0, {2, 1, {0, 255, 0, 255, 0, 255, 0, 255}});
        Paint->DrawSprite({"", texture, {{0, 0}, {2, 2}}}, {{20, 0}, {40, 40}});
    });
    EXPECT_THAT(At(picture, 5, 2), Looks(RedPixel));
    EXPECT_THAT(At(picture, 5, 37), Looks(BluePixel));
    EXPECT_THAT(At(picture, 30, 2), Looks(GreenPixel));
    EXPECT_THAT(At(picture, 30, 37), Looks(BluePixel));
    // Two pixels placed at column 1 do not fit into a width of 2.
    EXPECT_THROW(texture->Update(1, 0, RedAboveBlue()), std::out_of_range);
}

TEST_F(RendererTest, PicturesDrawnMuchSmallerAreAveraged) {
    Pixels stripes = Pixels::Blank(256, 256);
    // Columns alternate between black and white. Drawn ten times smaller, a pixel taken from a
    // single column would be one or the other; only averaging gives 128.
    for (std::size_t i = 0; i < stripes.Rgba.size(); i += 4) {
        const std::uint8_t shade = i / 4 % 2 ? 255 : 0;
        stripes.Rgba[i] = stripes.Rgba[i + 1] = stripes.Rgba[i + 2] = shade;
        stripes.Rgba[i + 3] = 255;
    }
    const Sprite sprite{"", std::make_shared<Texture>(stripes), {{0, 0}, {256, 256}}};
    const Pixels picture = Painted([&] { Paint->DrawSprite(sprite, {{0, 0}, {25.3f, 25.3f}}); });
    for (int x = 2; x < 23; ++x)
        EXPECT_THAT(At(picture, x, 30), Looks(Rgba{128, 128, 128}));
}

TEST_F(RendererTest, EffectsChangeAPicture) {
    const Sprite sprite{"", Plain(Red), {{0, 0}, {1, 1}}};
    const Box all{{0, 0}, {40, 40}};
    // How holds the effect, its numbers and optionally the blending. Where an open circle cuts the
    // sprite away, the white behind it shows; a second number of 1 turns that around. Pure red
    // becomes a grey of 76, about 0.3 of 255 and not a third, as the channels weigh differently.
    // Adding red to white leaves white.
    struct {
        const char* Name;
        Material How;
        Rgba Middle, Corner;
    } const cases[] = {
        {"a closed circle", {Effect::Circle, {0}}, RedPixel, RedPixel},
        {"a half open circle", {Effect::Circle, {0.5f}}, WhitePixel, RedPixel},
        {"a wide open circle", {Effect::Circle, {1}}, WhitePixel, WhitePixel},
        {"the circle itself", {Effect::Circle, {0.5f, 1}}, RedPixel, WhitePixel},
        {"shine before it comes", {Effect::Shine, {0}}, RedPixel, RedPixel},
        {"grey", {Effect::Grey, {1}}, {76, 76, 76}, {76, 76, 76}},
        {"light on white", {Effect::None, {}, Blend::Add}, WhitePixel, WhitePixel},
    };
    for (const auto& [name, how, middle, corner] : cases) {
        const Pixels picture = Painted([&] { Paint->DrawSprite(sprite, all, Color::White, how); });
        EXPECT_THAT(At(picture, 20, 20), Looks(middle)) << name;
        EXPECT_THAT(At(picture, 1, 1), Looks(corner)) << name;
    }
    const Pixels shining = Painted([&] { Paint->DrawSprite(sprite, all, Color::White, {Effect::Shine, {0.5f}}); });
    // Halfway through, the shine lies over the middle and lifts its green, while the left edge is
    // still plain red.
    EXPECT_GT(At(shining, 20, 20).G, 100);
    EXPECT_THAT(At(shining, 1, 20), Looks(RedPixel));
}

TEST_F(RendererTest, DrawsIntoTexturesWhileAFrameIsDrawn) {
    std::shared_ptr<Texture> copy;
    const Pixels picture = Painted([&] {
        // This moves drawing out of the 40 × 40 frame. The texture must have a coordinate system
        // of its own, or it would stay empty.
        Paint->Push(Affine::Move({100, 100}));
        // Eight pixels show four units, so the filled upper half covers pixel rows 0 to 3.
        copy = Paint->DrawToTexture(8, 8, {4, 4},
                                    [&] { Paint->Draw({.Place = {{0, 2}, {4, 4}}, .Fill = Red.WithAlpha(0.5f)}); });
        // An error inside the drawing must put the renderer back to the outer frame, as the Pop
        // and the sprite that follow rely on it.
        EXPECT_THROW(Paint->DrawToTexture(8, 8, {4, 4}, [] { throw std::runtime_error("no"); }), std::runtime_error);
        Paint->Pop();
        Paint->DrawSprite({"", copy, {{0, 0}, {8, 8}}}, {{0, 0}, {40, 40}});
    });
    const Pixels read = copy->Read();
    // The colour comes back as full red beside its alpha of 128, not multiplied by it. Painted on
    // white, it gives 255, 127, 127.
    EXPECT_THAT(At(read, 4, 1), Looks(Rgba{255, 0, 0, 128}));
    EXPECT_EQ(At(read, 4, 6).A, 0);
    EXPECT_THAT(At(picture, 20, 5), Looks(Rgba{255, 127, 127}));
    EXPECT_THAT(At(picture, 20, 35), Looks(WhitePixel));
}

TEST_F(RendererTest, BlurMixesNeighboursAndKeepsTheEdges) {
    const Sprite sprite{"", std::make_shared<Texture>(RedAboveBlue()), {{0, 0}, {2, 2}}};
    // Blurring works outside a frame. The red row and the blue row are stretched over 16 pixels
    // and meet between rows 7 and 8, so row 7 must hold much of both.
    const Pixels blurred = Paint->Blur(sprite, 16, 16, 8)->Read();
    EXPECT_GT(At(blurred, 8, 0).R, 230);
    EXPECT_GT(At(blurred, 8, 15).B, 230);
    const Rgba middle = At(blurred, 8, 7);
    EXPECT_GT(middle.R, 90);
    EXPECT_GT(middle.B, 90);
    // Nothing transparent from beyond the edge may be mixed in, so even the corner stays opaque.
    EXPECT_EQ(At(blurred, 0, 0).A, 255);
}

TEST_F(RendererTest, ArcsBeginAtTheTopAndGoClockwise) {
    const Pixels picture =
        Painted([&] { Paint->Draw(Arc{.Middle = {20, 20}, .Radius = 18, .Width = 6, .Sweep = 90, .Tint = Black}); });
    // The first three pixels are each about 14.8 units from the middle, within a ring from 12 to
    // 18, but in different quarters. Only the upper right one belongs to a sweep of 90 degrees;
    // the fourth lies in the hole.
    EXPECT_THAT(At(picture, 30, 9), Looks(BlackPixel));
    EXPECT_THAT(At(picture, 9, 9), Looks(WhitePixel));
    EXPECT_THAT(At(picture, 30, 30), Looks(WhitePixel));
    EXPECT_THAT(At(picture, 20, 20), Looks(WhitePixel));
}

TEST_F(RendererTest, SnapFindsWholePixels) {
    Paint->Begin({40, 40}, {60, 60}, Color::White);
    Paint->Push(Affine::Move({0.5f, 0}));
    // With the movement, the point is at 10.5 × 1.5 = 15.75 pixels across and goes to 16; upward
    // it is at 15.3 and goes to 15. The result is in moved units again, so the check adds the 0.5
    // once more.
    const Vec2 snapped = Paint->Snap({10, 10.2f});
    EXPECT_NEAR((snapped.X + 0.5f) * 1.5f, 16, 1e-3);
    EXPECT_NEAR(snapped.Y * 1.5f, 15, 1e-3);
    EXPECT_FLOAT_EQ(Paint->Density(), 1.5f);
    Paint->Pop();
    // One Pop too many is an error, but the frame can still be ended.
    EXPECT_THROW(Paint->Pop(), std::logic_error);
    Paint->End();
}

TEST_F(RendererTest, TexturesMayOutliveTheRenderer) {
    const auto texture = Plain(Red);
    Painted([&] { Paint->DrawSprite({"", texture, {{0, 0}, {1, 1}}}, {{0, 0}, {40, 40}}); });
    // The texture has been drawn and so outlives a renderer that really used it. Updating and
    // reading must still work without one.
    Paint.reset();
    EXPECT_EQ(Renderer::Current(), nullptr);
    texture->Update(0, 0, {1, 1, {0, 0, 0, 0}});
    EXPECT_EQ(texture->Read().Width, 1);

    Paint = std::make_unique<Renderer>(nullptr);
    const Pixels picture = Painted([&] { Paint->DrawSprite({"", texture, {{0, 0}, {1, 1}}}, {{0, 0}, {40, 40}}); });
    EXPECT_THAT(At(picture, 20, 20), Looks(WhitePixel)) << "a texture of the former renderer shows nothing";
}

/// A megabyte of pixels in which a shift or a blur would show.
Pixels Checks() {
    Pixels pixels = Pixels::Blank(512, 512);
    // The sum mixes column, row and byte position, so the pattern differs between the channels and
    // is irregular in both directions. Alpha takes part as well and is 90 in places.
    for (std::size_t i = 0; i < pixels.Rgba.size(); ++i)
        pixels.Rgba[i] = (i / 4 % 512 / 7 + i / 2048 / 9 + i) % 3 ? 255 : 90;
    return pixels;
}

TEST_F(RendererTest, APictureWithAFileHoldsOnlyWhatIsSeenAndLooksTheSame) {
    const Pixels pixels = Checks();
    const std::size_t whole = pixels.Rgba.size();
    const auto plain = std::make_shared<Texture>(pixels);
    // This texture also has its PNG file and can therefore let its pixels go and decode them
    // again. The plain one serves as the comparison.
    const auto filed = std::make_shared<Texture>(pixels.EncodePng(), pixels);
    const auto expectTheSame = [&](float side) {
        const auto paint = [&](const std::shared_ptr<Texture>& texture) {
            return Painted([&] { Paint->DrawSprite({"", texture, {{0, 0}, {512, 512}}}, {{0, 0}, {side, side}}); });
        };
        const Pixels expected = paint(plain), found = paint(filed);
        // ASSERT leaves only this lambda, so the test goes on with its later steps after a
        // mismatch.
        for (int i = 0; i < 40 * 40; ++i)
            ASSERT_THAT(At(found, i % 40, i / 40), Looks(At(expected, i % 40, i / 40))) << side;
    };

    expectTheSame(150);
    EXPECT_LT(filed->HeldBytes(), whole / 2) << "drawn small";
    expectTheSame(512);
    // What the last frame has shown is kept in the size that it needed, so nothing may go here.
    // After the smaller frame below, the same call gives up the large pixels.
    Texture::ReleaseUnseen();
    EXPECT_GE(filed->HeldBytes(), whole) << "drawn large, and on the screen";
    expectTheSame(150);
    Texture::ReleaseUnseen();
    EXPECT_LT(filed->HeldBytes(), whole / 2) << "small again";
    expectTheSame(150);

    // An empty frame makes the picture unseen, so all its pixels can go. Read and the next drawing
    // then have to start from the file.
    Painted([] {});
    Texture::ReleaseUnseen();
    EXPECT_EQ(filed->HeldBytes(), 0);
    EXPECT_EQ(filed->Read().Rgba, pixels.Rgba);
    expectTheSame(512);
}

TEST_F(RendererTest, PicturesComeFromTheirFilesInStripsAtEverySize) {
    // Several strips and a short last one; smooth, since a JPEG is shrunk in a way of its own.
    Pixels pixels = Pixels::Blank(800, 608);
    for (int i = 0; i < 800 * 608; ++i) {
        const int x = i % 800, y = i / 800;
        // All four values fit a byte: in the last corner, at x = 799 and y = 607, they are 199,
        // 202, 41 and 104.
        std::ranges::copy(std::array{x / 4, y / 3, 200 - x / 5, 255 - y / 4}, &pixels.Rgba[i * 4]);
    }
    for (const auto& file : {pixels.EncodePng(), pixels.EncodeJpeg(100)}) {
        // The expectation comes from the decoded file and not from pixels, so that what JPEG
        // itself changes is not counted as a difference.
        const auto plain = std::make_shared<Texture>(Pixels::Decode(file));
        // A larger one is seen at its upper or lower end.
        for (const Box place :
             {Box{{0, 0}, {16, 16}}, Box{{0, 0}, {40, 40}}, Box{{0, -200}, {300, 40}}, Box{{0, 0}, {800, 608}}}) {
            const auto paint = [&](const std::shared_ptr<Texture>& texture) {
                return Painted([&] { Paint->DrawSprite({"", texture, {{0, 0}, texture->Size()}}, place); });
            };
            const Pixels expected = paint(plain);
            // The texture is given either what Size returns or the pixels already read, beside the
            // same file. Both ways must look like the plain texture.
            for (const Pixels& given : {PictureReader(file).Size(), PictureReader(file, 1).ReadAll()}) {
                const Pixels found = paint(std::make_shared<Texture>(file, given));
                for (int i = 0; i < 40 * 40; ++i)
                    ASSERT_THAT(At(found, i % 40, i / 40), Looks(At(expected, i % 40, i / 40))) << place.Width();
            }
        }
    }
}

TEST_F(RendererTest, PicturesThatTakeEachOthersPlaceOnTheDeviceShowTheirOwnPixels) {
    std::vector<std::shared_ptr<Texture>> photos;
    for (int i = 0; i < 8; ++i) {
        // Each photo is 1024 × 1024 × 4 bytes, or 4 MB, in a single grey from 0 to 210. Steps of
        // 30 make it plain when one shows another's pixels.
        const auto file = Pixels{1024, 1024, std::vector<std::uint8_t>(4 << 20, i * 30)}.EncodeJpeg();
        photos.push_back(std::make_shared<Texture>(file, PictureReader(file).Size()));
    }
    for (const float side : {1024.f, 600.f}) {
        for (int i = 0; i < 16; ++i) {
            // Going around twice brings each photo back after the seven others have been drawn,
            // when it may have lost its place.
            const Sprite photo{"", photos[i % 8], {{0, 0}, {1024, 1024}}};
            const Pixels found = Painted([&] { Paint->DrawSprite(photo, {{0, 0}, {side, side}}); });
            const int grey = i % 8 * 30;
            ASSERT_THAT(At(found, 20, 20), Looks(Rgba{grey, grey, grey})) << side << " " << i;
        }
    }
    EXPECT_EQ(photos[0]->HeldBytes(), 0);
}

TEST_F(RendererTest, APictureThatProvesDamagedHalfwayIsLeftOut) {
    auto file = Checks().EncodePng();
    // Spoils 20 bytes three quarters into the file. Its beginning stays readable, so the size is
    // found and the damage appears only while the pixels are decoded.
    std::fill_n(&file[file.size() * 3 / 4], 20, 0x55);
    const auto texture = std::make_shared<Texture>(file, PictureReader(file).Size());
    const Pixels found = Painted([&] { Paint->DrawSprite({"", texture, {{0, 0}, {512, 512}}}, {{0, 0}, {40, 40}}); });
    // Compared with an empty frame, so not even the rows before the damage may show.
    EXPECT_EQ(found.Rgba, Painted([] {}).Rgba);
    EXPECT_THROW(PictureReader::Check(file), std::runtime_error);
}

TEST_F(RendererTest, AFrameWaitsForPicturesThatTakeLong) {
    Paint.reset();
    setenv("DRAW_LIKE_A_WINDOW", "1", 1);
    // The variable is needed only while the renderer is constructed. It is removed at once so that
    // later renderers are made as usual.
    Paint = std::make_unique<Renderer>(nullptr);
    unsetenv("DRAW_LIKE_A_WINDOW");
    const Pixels pixels = Checks();
    const auto file = pixels.EncodePng();
    auto damaged = file;
    std::fill_n(&damaged[file.size() * 3 / 4], 20, 0x55);
    const auto load = [](const auto& bytes) { return std::make_shared<Texture>(bytes, PictureReader(bytes).Size()); };
    // The damaged picture is drawn with the others at first, to show that it does not hold up a
    // frame for good.
    const std::shared_ptr<Texture> pictures[] = {load(file), load(file), load(damaged)};
    // Draws the first count pictures over one another and tells whether the frame was taken or the
    // one before stands.
    const auto frame = [&](float side, int count = 3) {
        Paint->Begin({512, 512}, {512, 512}, Color::White);
        for (int i = 0; i < count; ++i)
            Paint->DrawSprite({"", pictures[i], {{0, 0}, {512, 512}}}, {{0, 0}, {side, side}});
        return Paint->EndIfChanged();
    };
    const auto waitForDecoder = [] {
        // Lets decoding on the workers end, then resumes the tasks that wait for it. Both steps
        // are needed before a frame can change.
        Tasks::FinishOnWorkers();
        Tasks::Run();
    };

    EXPECT_TRUE(frame(512, 0));
    EXPECT_FALSE(frame(100)) << "the empty frame stands";
    waitForDecoder();
    EXPECT_TRUE(frame(100));
    EXPECT_FALSE(frame(100)) << "nothing has changed";

    // Textures that are about to grow are shown in their old size meanwhile.
    EXPECT_TRUE(frame(512, 2));
    // The frame was taken with the small pixels, as the large ones are still being decoded.
    EXPECT_LT(pictures[0]->HeldBytes(), pixels.Rgba.size());
    waitForDecoder();
    EXPECT_TRUE(frame(512, 2));
    EXPECT_GE(pictures[0]->HeldBytes(), pixels.Rgba.size());
    // This pixel is 255, 90, 255 with full alpha, so neither the white behind it nor the second
    // picture can alter it.
    EXPECT_THAT(At(Paint->Screenshot(), 300, 200), Looks(At(pixels, 300, 200)));
    // Leaves no renderer behind, so that the next test gets one made without the variable.
    Paint.reset();
}

TEST_F(RendererTest, OfUnseenPicturesTheLatestKeepTheirPixels) {
    const Pixels pixels = Checks();
    const auto file = pixels.EncodePng();
    const auto shown = std::make_shared<Texture>(file, pixels);
    Painted([&] { Paint->DrawSprite({"", shown, {{0, 0}, {512, 512}}}, {{0, 0}, {512, 512}}); });
    std::vector<std::unique_ptr<Texture>> unseen;
    // Each new texture brings a megabyte that no frame has shown. Beyond some amount the oldest
    // unseen ones must give up theirs, while the picture on the screen keeps its pixels.
    for (int i = 0; i < 40; ++i)
        unseen.push_back(std::make_unique<Texture>(file, pixels));
    EXPECT_GT(shown->HeldBytes(), 0);
    EXPECT_EQ(unseen[0]->HeldBytes(), 0);
    EXPECT_GT(unseen[30]->HeldBytes(), 0);

    // One of them is destroyed while it is being prepared.
    const Task<> first = unseen[0]->Prepare(), second = unseen[1]->Prepare();
    unseen[1].reset();
    // The task of the destroyed texture has to finish too, or this loop would not end.
    while (!first.IsDone() || !second.IsDone())
        Tasks::Run();
    EXPECT_EQ(unseen[0]->HeldBytes(), pixels.Rgba.size());
}

TEST_F(RendererTest, GraphicsCardsDrawWhatTheProcessorDraws) {
    const Gradient colours{{{0, Red}, {0.3f, Green}, {1, Blue}}, 105};
    const auto draw = [&] {
        // The texture is made anew for each call, since one that was used by a former renderer
        // would show nothing.
        const Sprite sprite{"", std::make_shared<Texture>(RedAboveBlue()), {{0, 0}, {2, 2}}};
        return Painted([&] {
            Paint->Draw({.Place = {{4, 4}, {36, 20}},
                         .Radii = {2, 4, 6, 8},
                         .Colours = &colours,
                         .BorderWidth = 2,
                         .Border = Black.WithAlpha(0.5f),
                         .Below = {{0, -3}, 8, Black}});
            Paint->Push(Affine::Move({20, 30}) * Affine::Turn(20));
            Paint->PushMask(Box::Around({}, {20, 12}), {6, 6, 6, 6});
            for (const Effect effect : {Effect::None, Effect::Shine, Effect::Wave, Effect::Grey, Effect::Circle}) {
                // The effect's number sets the strip's column, 4 units wide, so that the effects
                // lie side by side under one turned, round mask.
                const float x = static_cast<float>(effect) * 4 - 10;
                Paint->DrawSprite(sprite, Box::At({x, -10}, {4, 20}), Color::White, {effect, {0.5f, 0.2f}});
            }
            Paint->Draw(Arc{.Radius = 5, .Width = 2, .Sweep = 200});
            Paint->Pop();
            Paint->Pop();
        });
    };
    const Pixels byProcessor = draw();
    Paint.reset();
    setenv("DRAW_LIKE_A_CARD", "1", 1);
    Paint = std::make_unique<Renderer>(nullptr);
    const Pixels byCard = draw();
    // Shapes, masks, effects and the arc must all fit into one batch, although they differ in
    // kind.
    EXPECT_EQ(Paint->LastFrame().Batches, 1);
    Paint.reset();
    unsetenv("DRAW_LIKE_A_CARD");

    int most = 0;
    for (std::size_t i = 0; i < byCard.Rgba.size(); ++i) {
        most = std::max(most, std::abs(byCard.Rgba[i] - byProcessor.Rgba[i]));
    }
    // One level per byte is stricter than the 3 of Looks, and it holds for the whole picture and
    // not just for chosen pixels.
    EXPECT_LE(most, 1);
}

TEST(TextureTest, KnowsItsSizeWithoutARenderer) {
    const Texture texture(Pixels::Blank(3, 5));
    EXPECT_EQ(texture.Width(), 3);
    EXPECT_EQ(texture.Height(), 5);
    // Two by two pixels need 16 bytes, and three are given.
    EXPECT_THROW(Texture(Pixels{2, 2, {0, 0, 0}}), std::invalid_argument);
}

}  // namespace
