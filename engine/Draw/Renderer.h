#pragma once

#include "engine/Core/Geometry.h"
#include "engine/Draw/Texture.h"

#include <array>
#include <functional>
#include <memory>
#include <vector>

/// One corner of a triangle.
struct Vertex {
    Vec2 Position;
    Vec2 Uv;  ///< (0, 0) is the upper left corner of the texture, (1, 1) the lower right one
    Color Tint;
    Vec4 Extra;  ///< for effects: place within the element from its lower left corner, and the element's size
};

struct Mesh {
    std::vector<Vertex> Vertices;
    std::vector<std::uint32_t> Indices;

    /// `uv` stands upright as in the texture: its `Min` goes to the upper left corner of `place`.
    /// The tints go from the bottom left clockwise: bottom left, top left, top right, bottom right.
    void AddQuad(const Box& place, const Box& uv, const std::array<Color, 4>& tints, Vec4 extra = {});
    void AddQuad(const Box& place, const Box& uv, Color tint) { AddQuad(place, uv, {tint, tint, tint, tint}); }
    void Clear();
};

enum class Blend { Normal, Add };

/// What happens to a picture's pixels on their way to the screen. Without values in `Extra`, a mesh counts as one
/// element.
enum class Effect {
    None,
    Circle,  ///< a hole that opens from the middle: Values.X is 0 for the whole picture, 1 for nothing left of it;
             ///< Values.Y 1 keeps the circle instead of what is around it
    Shine,   ///< a light band that crosses the picture; Values.X is its place, unseen at 0 and 1
    Wave,    ///< stretches the bars of a chart about its middle by four amplitudes, from left to right
    Grey,    ///< takes Values.X of the colour away
};

struct Material {
    Effect Kind = Effect::None;
    Vec4 Values;
    Blend Mode = Blend::Normal;
};

/// Colours from one side of a shape to the other.
struct Gradient {
    struct Stop {
        float At;
        Color Tint;
    };
    std::vector<Stop> Stops;  ///< two to four
    float Angle = 90;         ///< degrees, clockwise from upward: 90 goes from left to right

    Color At(float part) const;
    /// How far along the colours a place is in a rectangle of this size; counted from its lower left corner.
    float PartAt(Vec2 place, Vec2 size) const;
};

struct Shadow {
    Vec2 Offset;     ///< y upward
    float Blur = 0;  ///< twice the standard deviation
    Color Tint = Color::Clear;
};

/// A rectangle with round corners: plates, pills, discs, lines, and their shadows.
struct Shape {
    Box Place;
    std::array<float, 4> Radii{};  ///< bottom left, top left, top right, bottom right
    Color Fill = Color::White;
    const Gradient* Colours = nullptr;
    float BorderWidth = 0;  ///< inside the edge
    Color Border = Color::Clear;
    Shadow Below;
};

/// A ring, or a part of one with round ends: spinners and round progress.
struct Arc {
    Vec2 Middle;
    float Radius = 0;  ///< to the outer edge
    float Width = 0;
    float From = 0;     ///< degrees, clockwise from upward
    float Sweep = 360;  ///< degrees, clockwise; 0 draws nothing
    Color Tint = Color::White;
};

/// Draws the canvas. Everything is batched; order of calls is order of painting.
class Renderer {
public:
    /// `window` is an SDL window with a drawing context made current, or null for headless drawing into pictures.
    /// Throws an ordinary error with the reason when this machine can't draw.
    explicit Renderer(void* window);
    ~Renderer();

    /// The renderer in use, or null when nothing is drawn at all.
    static Renderer* Current();

    /// `canvas` are the units that fill `pixels`; origin bottom left.
    void Begin(Vec2 canvas, Vec2 pixels, Color background);
    /// Draws, and shows it in the window.
    void End();
    /// The same, unless the picture would be the same as the last one; then the device has nothing to do.
    bool EndIfChanged();
    /// What `End` has drawn.
    Pixels Screenshot();
    /// Pixels for one unit of the canvas with the present transform. Text is rasterised for it.
    float Density() const;
    /// The nearest place that lies between two pixels in both directions, so that small things stay crisp.
    /// Places on something turned stay as they are.
    Vec2 Snap(Vec2 place) const;

    /// Moves, fades and cuts everything drawn until the matching `Pop`.
    void Push(const Affine& transform);
    void PushAlpha(float alpha);
    void PushMask(const Box& place, const std::array<float, 4>& radii = {});
    void Pop();
    const Affine& Transform() const;
    /// Whether any of this place can be seen through the masks.
    bool IsVisible(const Box& place) const;

    void Draw(const Shape& shape);
    void Draw(const Arc& arc);
    /// Without a texture the mesh shows its tints.
    void Draw(const Mesh& mesh, const std::shared_ptr<Texture>& texture, const Material& material = {});
    void DrawSprite(const Sprite& sprite, const Box& place, Color tint = Color::White, const Material& material = {});

    /// Draws into a texture of its own: for copies, blurs and pictures of parts of the screen.
    std::shared_ptr<Texture> DrawToTexture(int width, int height, Vec2 canvas, const std::function<void()>& draw,
                                           Wrap wrap = Wrap::Mirror);
    /// A blurred copy, two passes with this many samples.
    std::shared_ptr<Texture> Blur(const Sprite& sprite, int width, int height, float samples);

    struct Counts {
        int Batches = 0;
        int Triangles = 0;
    };
    Counts LastFrame() const;

private:
    friend class Texture;
    struct Data;
    std::unique_ptr<Data> _data;
};
