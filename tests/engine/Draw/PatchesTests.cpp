/*
 * Checks the meshes that Patches builds from a bordered sprite when it is sliced, tiled or partly
 * filled. The tests build into the fixture's Built, clear it before using it again, and compare
 * single vertices, the bounds or the covered area.
 */
#include "engine/Draw/Patches.h"

#include <gmock/gmock.h>

namespace {

using Patches::Fill;

// Starts from the first vertex, so the mesh must not be empty. Vertices that no triangle uses
// count as well.
Box BoundsOf(const Mesh& mesh) {
    Box bounds{mesh.Vertices.front().Position, mesh.Vertices.front().Position};
    for (const Vertex& vertex : mesh.Vertices) {
        bounds.Min = {std::min(bounds.Min.X, vertex.Position.X), std::min(bounds.Min.Y, vertex.Position.Y)};
        bounds.Max = {std::max(bounds.Max.X, vertex.Position.X), std::max(bounds.Max.Y, vertex.Position.Y)};
    }
    return bounds;
}

float AreaOf(const Mesh& mesh) {
    float area = 0;
    for (std::size_t i = 0; i < mesh.Indices.size(); i += 3) {
        const Vertex* corners[3];
        for (std::size_t k = 0; k < 3; ++k)
            corners[k] = &mesh.Vertices[mesh.Indices[i + k]];
        if (corners[2]->Tint.A == 0) continue;  // the soft edge
        // Half the cross product of two sides is the triangle's area, and abs makes the winding
        // irrelevant. Overlapping triangles count twice.
        const Vec2 a = corners[1]->Position - corners[0]->Position;
        const Vec2 b = corners[2]->Position - corners[0]->Position;
        area += std::abs(a.X * b.Y - a.Y * b.X) / 2;
    }
    return area;
}

class PatchesTest : public testing::Test {
protected:
    Sprite Pill{.Picture = std::make_shared<Texture>(Pixels::Blank(100, 50)),
                .Part = {{20, 10}, {60, 40}},
                .Border = {10, 5, 10, 5},
                .Density = 2};
    Mesh Built;
};

TEST_F(PatchesTest, SlicingKeepsTheBorderUntilThereIsNoRoom) {
    Patches::AddSliced(Built, Pill, {{0, 0}, {200, 100}}, Color::White);
    ASSERT_EQ(Built.Vertices.size(), 9 * 4u);
    const Vertex& inner = Built.Vertices[3];  // lower right corner of the upper left piece
    // At density 2 the border of 10 by 5 pixels is 5 by 2.5 units, and 100 - 2.5 = 97.5. In the
    // texture the corner is at (20 + 10) / 100 and (10 + 5) / 50, both 0.3.
    EXPECT_EQ(inner.Position, (Vec2{5, 97.5f}));
    EXPECT_FLOAT_EQ(inner.Uv.X, 0.3f);
    EXPECT_FLOAT_EQ(inner.Uv.Y, 0.3f);

    Built.Clear();
    Patches::AddSliced(Built, Pill, {{0, 0}, {5, 100}}, Color::White);
    EXPECT_EQ(BoundsOf(Built), (Box{{0, 0}, {5, 100}}));
    // Two borders of 5 units do not fit into a width of 5, so the border is halved in both
    // directions: 2.5 across and 1.25 down from 100.
    EXPECT_EQ(Built.Vertices[3].Position, (Vec2{2.5f, 98.75f}));
}

TEST_F(PatchesTest, TilesAreCutAtTheEnd) {
    // The part of 40 by 30 pixels is 20 by 15 units, so a width of 50 takes two whole pieces and a
    // half one. That one ends at pixel 20 + 20 = 40 of 100.
    Patches::AddTiled(Built, Pill, {{0, 0}, {50, 15}}, Color::White);
    ASSERT_EQ(Built.Vertices.size(), 3 * 4u);
    EXPECT_EQ(BoundsOf(Built), (Box{{0, 0}, {50, 15}}));
    EXPECT_FLOAT_EQ(Built.Vertices.back().Uv.X, 0.4f) << "half of the last piece";
}

TEST_F(PatchesTest, FillingShowsTheAmount) {
    const Box place{{0, 0}, {100, 40}};
    struct {
        Fill How;
        Box Shown;
    } const cases[] = {{Fill::FromLeft, {{0, 0}, {25, 40}}},
                       {Fill::FromRight, {{75, 0}, {100, 40}}},
                       {Fill::FromBottom, {{0, 0}, {100, 10}}},
                       {Fill::FromTop, {{0, 30}, {100, 40}}}};
    for (const auto& [how, shown] : cases) {
        Built.Clear();
        Patches::AddFilled(Built, Pill, place, Color::White, how, 0.25f);
        EXPECT_EQ(BoundsOf(Built), shown);
    }
    for (const float amount : {0.25f, 0.5f, 0.75f, 1.f}) {
        for (const Fill how : {Fill::Clockwise, Fill::CounterClockwise}) {
            Built.Clear();
            Patches::AddFilled(Built, Pill, place, Color::White, how, amount);
            // The place covers 100 × 40 = 4000. Partial fills may be off by 80, but the factor
            // becomes 0 for a full one, which must match exactly.
            EXPECT_NEAR(AreaOf(Built), amount * 4000, 80 * (amount < 1)) << amount;
        }
    }
    Built.Clear();
    Patches::AddFilled(Built, Pill, place, Color::White, Fill::Clockwise, 0);
    EXPECT_TRUE(Built.Indices.empty());
}

}  // namespace
