#include "engine/Draw/Renderer.h"

#include <gmock/gmock.h>

#include <cstdlib>

namespace {

struct Rgba {
    int R, G, B, A;

    friend std::ostream& operator<<(std::ostream& out, Rgba c) {
        return out << c.R << ' ' << c.G << ' ' << c.B << ' ' << c.A;
    }
};

Rgba At(const Pixels& picture, int x, int y) {
    const std::size_t at = (static_cast<std::size_t>(y) * picture.Width + x) * 4;
    return {picture.Rgba[at], picture.Rgba[at + 1], picture.Rgba[at + 2], picture.Rgba[at + 3]};
}

MATCHER_P(Looks, expected, "") {
    const auto near = [](int a, int b) { return std::abs(a - b) <= 2; };
    return near(arg.R, expected.R) && near(arg.G, expected.G) && near(arg.B, expected.B) && near(arg.A, expected.A);
}

constexpr Color Red{1, 0, 0, 1};
constexpr Color Blue{0, 0, 1, 1};
constexpr Rgba White{255, 255, 255, 255};

class RendererTest : public testing::Test {
protected:
    /// A white picture of 40 × 40 pixels and units.
    template <class Draw>
    Pixels Painted(Draw draw) {
        Paint.Begin({40, 40}, {40, 40}, Color::White);
        draw();
        Paint.End();
        return Paint.Screenshot();
    }

    Renderer Paint{nullptr};
};

TEST_F(RendererTest, PaintsInOrderWithTheOriginAtTheBottomLeft) {
    const Pixels picture = Painted([&] {
        Paint.Draw({.Place = {{0, 0}, {20, 10}}, .Fill = Red});
        Paint.Draw({.Place = {{10, 0}, {30, 10}}, .Fill = Blue});
    });
    EXPECT_THAT(At(picture, 5, 35), Looks(Rgba{255, 0, 0, 255}));
    EXPECT_THAT(At(picture, 15, 35), Looks(Rgba{0, 0, 255, 255}));
    EXPECT_THAT(At(picture, 5, 5), Looks(White));
}

}  // namespace
