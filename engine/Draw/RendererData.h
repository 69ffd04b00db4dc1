#pragma once

#include "engine/Draw/Renderer.h"
#include "engine/Draw/Shaders.h"

#include <GLES3/gl3.h>
#include <SDL.h>
#include <map>
#include <optional>

struct Renderer::Data {
    using Paint = Shaders::Paint;
    using Program = Shaders::Program;

    static constexpr std::size_t MostSlots = 8;

    /// A corner in the format of the device.
    struct Corner {
        Vec2 Place;  ///< on the canvas
        Vec2 Uv;     ///< of the texture; for shapes the place relative to their middle
        std::uint32_t Tint;
        std::uint32_t Tag;   ///< what to paint, with which texture, effect and record; see the shader
        std::uint32_t Mask;  ///< record of the innermost mask, 0 for none
        Vec4 Extra;
    };

    /// What one call to the device draws.
    struct Batch {
        int Program = 0;
        std::array<std::shared_ptr<Texture>, MostSlots> Textures;
        std::size_t TextureCount = 0;
        std::size_t First = 0;

        bool operator==(const Batch&) const = default;
    };

    /// Everything between two moments at which the device has to draw.
    struct Recording {
        std::vector<Corner> Corners;
        std::vector<std::uint32_t> Indices;
        std::vector<Vec4> Records;  ///< sizes, colours and masks that the shader looks up
        std::vector<Batch> Batches;
        bool StartsClear = false;

        void Clear();
        bool DrawsTheSameAs(const Recording& other) const;
        std::uint32_t AddRecord(std::initializer_list<Vec4> record);
        /// Four corners, clockwise from the lower left one, with their place relative to `middle`.
        std::uint32_t AddCorners(const Affine& place, const Box& box, Vec2 middle, std::uint32_t tag,
                                 std::uint32_t mask);
        void AddTriangles(std::uint32_t first, std::initializer_list<std::uint32_t> corners);
    };

    /// The state that `Push` changes.
    struct Look {
        Affine Place;
        float Alpha = 1;
        std::uint32_t Mask = 0;
        Box Seen;   ///< nothing outside can be seen
        Box Whole;  ///< no mask touches what lies inside
    };

    /// Something that is being drawn on: the screen or a texture.
    struct Surface {
        Vec2 Canvas;
        Vec2 PixelsPerUnit;
        int Width = 0;
        int Height = 0;
        Color Background = Color::Clear;
        GLuint Framebuffer = 0;
        bool IsWindow = false;
        std::vector<Look> Looks;
        Recording Now;
        std::vector<Recording> Done;
        /// What it shows now; empty when that is unknown, or when drawing it again would look different.
        std::optional<Recording> Shown;

        void Start(Vec2 canvas, int width, int height, Color background);
    };

    SDL_Window* Window = nullptr;
    SDL_Window* OwnWindow = nullptr;  ///< headless
    SDL_GLContext OwnContext = nullptr;
    std::shared_ptr<void> Device;  ///< expires before the drawing context ends
    /// Software drawing on the development machine: a small program for each kind of paint, and one texture in a batch.
    /// The branches for it can go together with `Shaders::MakeOne`.
    bool IsSoftware = false;
    std::size_t Slots = MostSlots;  ///< textures in one batch

    GLuint VertexArray = 0;
    GLuint CornerBuffer = 0;
    GLuint IndexBuffer = 0;
    GLuint Framebuffer = 0;
    GLuint RecordTexture = 0;
    int RecordRows = 0;
    std::map<int, Program> Programs;
    Program BlurProgram;
    std::shared_ptr<Texture> White;

    std::vector<std::unique_ptr<Surface>> Surfaces;  ///< the screen, then textures that are drawn meanwhile
    std::shared_ptr<Texture> Screen;                 ///< headless
    /// Pictures that take long are decoded by other threads. A frame that lacks one isn't shown: the last frame stays
    /// on the screen a little longer, while the program goes on.
    bool WaitsForPictures = false;
    bool LacksPictures = false;  ///< the frame that is being recorded
    int FramesWaited = 0;        ///< in a row
    Counts Now;
    Counts Last;

    static Vec4 Premultiplied(Color color, float alpha);

    Surface& On() { return *Surfaces.back(); }
    Look& Top() { return On().Looks.back(); }

    void OpenHeadless();
    void Prepare();
    const Program& ProgramFor(int variant);

    /// The batch that the next triangles belong to, and the texture's place in it.
    std::uint32_t Use(Paint paint, std::uint32_t mask, const std::shared_ptr<Texture>& texture);
    /// False when nothing of it can be seen; otherwise the mask it needs.
    bool FindMask(const Box& around, std::uint32_t& mask);
    void DrawShadow(const Shape& shape, const std::array<float, 4>& radii, Vec2 scale, bool isOpaque);

    /// At the end of a frame: true when it lacks a picture, so that it isn't shown.
    bool HoldBackIfIncomplete();
    /// Lets the device draw what has been recorded.
    void Finish(Surface& surface);
    void Run(const Surface& surface, const Recording& recording, GLuint framebuffer, bool isWindow);
    void FinishUsesOf(const Texture& texture);
    /// Binds a framebuffer that draws into the texture.
    void Aim(GLuint framebuffer, const Texture& texture);
    std::shared_ptr<Texture> MakeTexture(int width, int height, Wrap wrap);
};
