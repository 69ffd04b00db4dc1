/*
 * Records shapes, arcs and textured meshes as corners, indices and records, and sends them to
 * OpenGL when a frame or a texture ends. The calls work on the top surface of a stack, and on that
 * surface's top look, which holds transform, alpha and mask; each kind of push adds a changed copy
 * of it that `Pop` removes. A drawing call asks `FindMask` whether it can be seen, `Use` for a
 * batch, and then adds its triangles. `Begin` starts a frame, `End` or `EndIfChanged` finishes it,
 * and `DrawToTexture` puts a second surface on the stack while its callback draws.
 */
#include "engine/Draw/Renderer.h"

#include "engine/Core/Log.h"
#include "engine/Draw/RendererData.h"
#include "engine/Draw/TextureData.h"

#include <numbers>
#include <stdexcept>

namespace {

Renderer* current = nullptr;

// Inside out on purpose: the first point that widens it by `min` and `max` becomes both of its
// corners. As the seen part of a look it stands for nothing at all.
constexpr Box Nowhere{{1e9f, 1e9f}, {-1e9f, -1e9f}};

/// After waiting for so many frames in a row, a frame decodes its pictures by itself: the other threads are too busy.
constexpr int MostFramesWaited = 6;

// Red goes into the lowest byte and alpha into the highest. Adding 0.5 rounds to the nearest step:
// 0.5 becomes 127.5 + 0.5 = 128. The colour isn't multiplied by alpha here, unlike in
// `Premultiplied`.
std::uint32_t Pack(Color color, float alpha) {
    const auto part = [](float value) { return static_cast<std::uint32_t>(Clamp01(value) * 255 + 0.5f); };
    return part(color.R) | part(color.G) << 8 | part(color.B) << 16 | part(color.A * alpha) << 24;
}

bool IsUpright(const Affine& transform) {
    return transform.B == 0 && transform.C == 0;
}

/// Round corners never overlap: all shrink by the same factor, as in CSS.
std::array<float, 4> Fitting(std::array<float, 4> radii, Vec2 size) {
    const auto [bottomLeft, topLeft, topRight, bottomRight] = radii;
    float fit = 1;
    for (const auto& [sum, side] :
         {std::pair{bottomLeft + topLeft, size.Y}, std::pair{bottomRight + topRight, size.Y},
          std::pair{bottomLeft + bottomRight, size.X}, std::pair{topLeft + topRight, size.X}}) {
        // A plate of 100 × 40 with four radii of 30 has a sum of 60 on its short sides, so `fit`
        // is 40 / 60 and the radii become 20. Radii of 0 don't exceed a side, so there is no
        // division by 0.
        if (sum > side) fit = std::min(fit, side / sum);
    }
    for (float& radius : radii)
        radius *= fit;
    return radii;
}

float Largest(const std::array<float, 4>& radii) {
    return *std::max_element(radii.begin(), radii.end());
}

/// How far a square that fits into the curve of a corner stays away from the edges, as a part of the radius.
constexpr float CornerInset = 0.2929f;

}  // namespace

void Mesh::AddQuad(const Box& place, const Box& uv, const std::array<Color, 4>& tints, Vec4 extra) {
    // Corners go bottom left, top left, top right, bottom right. The canvas counts y upward and
    // the texture downward, so the lower corners get `uv.Max.Y`. Indices start from `first`, so
    // that one mesh can take several quads.
    const auto first = static_cast<std::uint32_t>(Vertices.size());
    Vertices.push_back({place.Min, {uv.Min.X, uv.Max.Y}, tints[0], extra});
    Vertices.push_back({{place.Min.X, place.Max.Y}, uv.Min, tints[1], extra});
    Vertices.push_back({place.Max, {uv.Max.X, uv.Min.Y}, tints[2], extra});
    Vertices.push_back({{place.Max.X, place.Min.Y}, uv.Max, tints[3], extra});
    for (const std::uint32_t corner : {0, 1, 2, 0, 2, 3})
        Indices.push_back(first + corner);
}

void Mesh::Clear() {
    Vertices.clear();
    Indices.clear();
}

Renderer::Renderer(void* window) : _data(std::make_unique<Data>()) {
    if (current) throw std::logic_error("There is a renderer already");
    _data->Window = static_cast<SDL_Window*>(window);
    // With the hint, tests can try this without a window.
    _data->WaitsForPictures = window || SDL_GetHintBoolean("DRAW_LIKE_A_WINDOW", SDL_FALSE);
    // A context has to exist before `Prepare`, which calls OpenGL at once. With a window the
    // caller has made one current already.
    if (!window) _data->OpenHeadless();
    _data->Prepare();
    current = this;
    _data->White = std::make_shared<Texture>(Pixels{1, 1, {255, 255, 255, 255}});
    _data->Surfaces.push_back(std::make_unique<Data::Surface>());
    // Gives the lowest surface a look and a cleared recording, so that transforms and drawing
    // calls have something to work on before the first `Begin`.
    _data->On().Start({1, 1}, 1, 1, Color::Clear);
}

Renderer::~Renderer() {
    Data& data = *_data;
    // Recordings hold on to their textures, so they go first, while the context still exists. The
    // context itself goes last, since the deletions below need it; a caller's window and context
    // are left alone.
    data.Surfaces.clear();
    data.White.reset();
    data.Screen.reset();
    data.Device.reset();
    current = nullptr;
    for (const auto& [variant, program] : data.Programs)
        glDeleteProgram(program.Name);
    glDeleteProgram(data.BlurProgram.Name);
    glDeleteTextures(1, &data.RecordTexture);
    glDeleteFramebuffers(1, &data.Framebuffer);
    glDeleteBuffers(1, &data.CornerBuffer);
    glDeleteBuffers(1, &data.IndexBuffer);
    glDeleteVertexArrays(1, &data.VertexArray);
    if (!data.OwnWindow) return;
    SDL_GL_DeleteContext(data.OwnContext);
    SDL_DestroyWindow(data.OwnWindow);
}

Renderer* Renderer::Current() {
    return current;
}

void Renderer::Begin(Vec2 canvas, Vec2 pixels, Color background) {
    // A size that rounds to 0 still gets one pixel, so there is a texture to draw into.
    const int width = std::max(1, static_cast<int>(std::lround(pixels.X)));
    const int height = std::max(1, static_cast<int>(std::lround(pixels.Y)));
    Data::Surface& screen = *_data->Surfaces.front();
    screen.Start(canvas, width, height, background);
    screen.IsWindow = _data->Window != nullptr;
    _data->Now = {};
    _data->LacksPictures = false;
    if (screen.IsWindow) return;
    // Without a window the frame goes into a texture, which is kept from frame to frame until the
    // size changes.
    if (!_data->Screen || _data->Screen->Width() != width || _data->Screen->Height() != height) {
        _data->Screen = _data->MakeTexture(width, height, Wrap::Clamp);
    }
    screen.Framebuffer = _data->Framebuffer;
    _data->Aim(_data->Framebuffer, *_data->Screen);
}

bool Renderer::EndIfChanged() {
    Data::Surface& screen = _data->On();
    if (_data->HoldBackIfIncomplete()) return false;
    // The comparison needs the whole frame in `Now`. If `FinishUsesOf` has sent a part of it
    // already, `Done` isn't empty and the frame is finished in the ordinary way.
    if (screen.Done.empty() && screen.Shown && screen.Shown->DrawsTheSameAs(screen.Now)) {
        Texture::Data::EndFrame();
        return false;
    }
    End();
    // `End` has just dropped `Shown`. A single recording in `Done` is the complete frame, so the
    // next one can be compared with it; a frame in several parts can't be, and the next one is
    // drawn whatever it holds.
    if (screen.Done.size() == 1) screen.Shown = screen.Done.front();
    return true;
}

void Renderer::End() {
    // A caller that uses `End` directly wants the frame drawn, so nothing stays behind to compare
    // with.
    _data->On().Shown.reset();
    if (_data->HoldBackIfIncomplete()) return;
    _data->Finish(_data->On());
    // Frames that were held back or unchanged don't get here, so `LastFrame` goes on telling about
    // the last one that was drawn.
    _data->Last = _data->Now;
    Texture::Data::EndFrame();
    if (_data->Window) SDL_GL_SwapWindow(_data->Window);
}

Pixels Renderer::Screenshot() {
    const Data::Surface& screen = *_data->Surfaces.front();
    if (!screen.IsWindow) return _data->Screen ? _data->Screen->Read() : Pixels{};
    // A window forgets its pixels when it shows them, so the frame is drawn once more.
    const auto copy = _data->MakeTexture(screen.Width, screen.Height, Wrap::Clamp);
    _data->Aim(_data->Framebuffer, *copy);
    // A frame that was sent in parts has several recordings, which have to run in their order. The
    // last argument turns the picture over, because a texture keeps its top row first.
    for (const Data::Recording& recording : screen.Done)
        _data->Run(screen, recording, _data->Framebuffer, false);
    return copy->Read();
}

// The root of the determinant is the mean scale of both directions, and turning doesn't change it.
// A transform that doubles both sides has the determinant 4; with 3 pixels per unit this gives √(4
// × 9) = 6. A transform that flattens everything gives 0, which callers check before they divide.
float Renderer::Density() const {
    const Affine& place = Transform();
    const Vec2 pixels = _data->On().PixelsPerUnit;
    return std::sqrt(std::abs(place.A * place.D - place.B * place.C) * pixels.X * pixels.Y);
}

Vec2 Renderer::Snap(Vec2 place) const {
    const Affine& transform = Transform();
    const Vec2 pixels = _data->On().PixelsPerUnit;
    if (!IsUpright(transform) || transform.A == 0 || transform.D == 0) return place;
    const Vec2 at = (transform * place) * pixels;
    // Rounds in pixels and then undoes the transform. With 2 pixels per unit and a transform that
    // moves by 0.3, x = 1 lies at pixel 2.6; that rounds to 3, and 3 / 2 - 0.3 gives 1.2. A scale
    // of 0 can't be undone, so such places were returned unchanged above.
    return {(std::round(at.X) / pixels.X - transform.X) / transform.A,
            (std::round(at.Y) / pixels.Y - transform.Y) / transform.D};
}

void Renderer::Push(const Affine& transform) {
    Data::Look look = _data->Top();
    // The new transform stands on the right, so it applies first: nested transforms work in the
    // units of the outer one.
    look.Place = look.Place * transform;
    _data->On().Looks.push_back(look);
}

void Renderer::PushAlpha(float alpha) {
    Data::Look look = _data->Top();
    // Nested fades multiply, 0.5 within 0.5 gives 0.25, and the clamp keeps an inner one from
    // undoing an outer one.
    look.Alpha *= Clamp01(alpha);
    _data->On().Looks.push_back(look);
}

void Renderer::PushMask(const Box& place, const std::array<float, 4>& asked) {
    Data::Surface& surface = _data->On();
    Data::Look look = _data->Top();
    const Box around = look.Place.Around(place);
    const float scale = Density();
    // An empty mask, or a transform that flattens everything and has no inverse, hides what
    // follows. The look is pushed all the same, as in each case below, so that the caller's `Pop`
    // finds its match.
    if (place.IsEmpty() || scale <= 0) {
        look.Seen = Nowhere;
        surface.Looks.push_back(look);
        return;
    }
    const auto radii = Fitting(asked, place.Size());
    // `whole` is the part the mask leaves untouched, where drawing can do without it. For a turned
    // mask it stays `Nowhere`, so what is drawn inside has to be tested.
    Box whole = Nowhere;
    if (IsUpright(look.Place)) {
        // The inset is 1 - 1/√2 of the radius, where the diagonal meets the curve: with a radius
        // of 10 the box shrinks by 2.93 on each side. The largest radius serves for all four
        // corners.
        const float inset = Largest(radii) * CornerInset;
        whole = look.Place.Around(place.Grown(-inset));
    }
    // A mask that reaches beyond everything still visible cuts nothing, so it costs no record and
    // the look stays as it was.
    if (!whole.Contains(look.Seen)) {
        // From the canvas to the mask's own units, with the origin in its middle.
        const Affine back = Affine::Move(-place.Centre()) * look.Place.Inverse();
        const Vec2 size = place.Size() / 2;
        const Vec2 pixels{std::hypot(look.Place.A, look.Place.B) * surface.PixelsPerUnit.X,
                          std::hypot(look.Place.C, look.Place.D) * surface.PixelsPerUnit.Y};
        // The third value of the second part is the index of the mask around this one. Nested
        // masks thus form a chain that ends at 0, which no mask can have as its index, because a
        // recording begins with a blank record. `Use` reads this value to tell one mask from
        // several.
        look.Mask = surface.Now.AddRecord({{back.A, back.B, back.C, back.D},
                                           {back.X, back.Y, static_cast<float>(look.Mask), 0},
                                           {size.X, size.Y, pixels.X, pixels.Y},
                                           {radii[0], radii[1], radii[2], radii[3]}});
        // Both boxes only get smaller with each mask: untouched means untouched by all of them,
        // and seen means seen through all of them.
        look.Whole = look.Whole.Cut(whole);
        look.Seen = look.Seen.Cut(around);
    }
    surface.Looks.push_back(look);
}

void Renderer::Pop() {
    auto& looks = _data->On().Looks;
    // The lowest look comes from `Surface::Start` and has to stay, because the drawing calls read
    // the top one without checking.
    if (looks.size() < 2) throw std::logic_error("Pop without a Push");
    looks.pop_back();
}

const Affine& Renderer::Transform() const {
    return _data->Top().Place;
}

bool Renderer::IsVisible(const Box& place) const {
    return Transform().Around(place).Overlaps(_data->Top().Seen);
}

void Renderer::Draw(const Shape& shape) {
    const Data::Look& look = _data->Top();
    Data::Surface& surface = _data->On();
    // The pixels per unit along each side of the shape. As lengths of the transformed axes they
    // stay right when the shape is turned.
    const Vec2 scale{std::hypot(look.Place.A, look.Place.B) * surface.PixelsPerUnit.X,
                     std::hypot(look.Place.C, look.Place.D) * surface.PixelsPerUnit.Y};
    // The last condition also keeps `1 / scale` below from dividing by 0.
    if (shape.Place.IsEmpty() || look.Alpha <= 0 || Density() < 1e-4f) return;
    const auto radii = Fitting(shape.Radii, shape.Place.Size());
    const bool hasColours = shape.Colours && !shape.Colours->Stops.empty();
    // Matters to the shadow alone. Colours replace the fill, so with them each stop has to be
    // opaque instead.
    bool isOpaque = look.Alpha >= 1 && (hasColours || shape.Fill.A >= 1);
    if (hasColours) {
        for (const Gradient::Stop& stop : shape.Colours->Stops)
            isOpaque = isOpaque && stop.Tint.A >= 1;
    }
    // The shadow is recorded first, so that it lies under the shape. It also comes before the
    // check for an invisible shape, which can still cast one.
    if (shape.Below.Tint.A > 0) _data->DrawShadow(shape, radii, scale, isOpaque);
    const bool hasBorder = shape.BorderWidth > 0 && shape.Border.A > 0;
    if (!hasColours && !hasBorder && shape.Fill.A <= 0) return;

    std::uint32_t mask = 0;
    if (!_data->FindMask(look.Place.Around(shape.Place), mask)) return;

    const Vec2 size = shape.Place.Size();
    Vec2 along;
    const std::size_t count = hasColours ? std::min<std::size_t>(shape.Colours->Stops.size(), 4) : 0;
    if (count) {
        const Vec2 towards = Affine::Turn(-shape.Colours->Angle) * Vec2{0, 1};
        // Scaled so that the product with a place counted from the middle runs from -0.5 to 0.5
        // across the shape. At 90 degrees and a width of 200 this is (0.005, 0), and the right
        // edge gets 100 × 0.005 = 0.5.
        along = towards / (std::abs(size.X * towards.X) + std::abs(size.Y * towards.Y));
    }
    const std::uint32_t record =
        surface.Now.AddRecord({{size.X / 2, size.Y / 2, scale.X, scale.Y},
                               {radii[0], radii[1], radii[2], radii[3]},
                               Data::Premultiplied(shape.Fill, look.Alpha),
                               {hasBorder ? shape.BorderWidth : 0, static_cast<float>(count), along.X, along.Y},
                               Data::Premultiplied(shape.Border, look.Alpha)});
    if (count) {
        const auto& stops = shape.Colours->Stops;
        const auto at = [&](std::size_t i) { return stops[std::min(i, count - 1)].At; };
        // The tag holds just the index of the first part, so positions and colours of the stops
        // have to follow it directly, with no other record between them. For two stops, `at`
        // repeats the second position in the third and fourth place.
        surface.Now.AddRecord({{at(0), at(1), at(2), at(3)}});
        for (std::size_t i = 0; i < count; ++i)
            surface.Now.AddRecord({Data::Premultiplied(stops[i].Tint, look.Alpha)});
    }

    const Data::Paint paint = count ? Data::Paint::GradientShape : Data::Paint::Shape;
    // Has to come before the triangles: a new batch starts at the present end of the indices.
    _data->Use(paint, mask, nullptr);
    const std::uint32_t tag = Shaders::Tag(paint, 0, 0, false, record);
    // One pixel more on each side for the soft edge.
    const Vec2 edge{1 / scale.X, 1 / scale.Y};
    const Box place{shape.Place.Min - edge, shape.Place.Max + edge};
    const std::uint32_t first = surface.Now.AddCorners(look.Place, place, shape.Place.Centre(), tag, mask);
    surface.Now.AddTriangles(first, {0, 1, 2, 0, 2, 3});
}

bool Renderer::Data::HoldBackIfIncomplete() {
    // Counts incomplete frames in a row; a complete one sets it back to 0. After six of them
    // `canWait` in the mesh's `Draw` turns false, so the seventh frame no longer waits for its
    // pictures.
    FramesWaited = LacksPictures ? FramesWaited + 1 : 0;
    return LacksPictures;
}

void Renderer::Data::DrawShadow(const Shape& shape, const std::array<float, 4>& radii, Vec2 scale, bool isOpaque) {
    const Look& look = Top();
    Recording& now = On().Now;
    // A blur of less than a pixel still needs a soft edge.
    const float sigma = std::max(shape.Below.Blur / 2, 0.4f / std::max(scale.X, scale.Y));
    const Box cast{shape.Place.Min + shape.Below.Offset, shape.Place.Max + shape.Below.Offset};
    // Three standard deviations on each side hold nearly the whole blur: a `Blur` of 8 has a sigma
    // of 4 and reaches 12 units out.
    const Box outer = cast.Grown(3 * sigma);
    std::uint32_t mask = 0;
    if (!FindMask(look.Place.Around(outer), mask)) return;

    const Vec2 size = shape.Place.Size() / 2;
    const std::uint32_t record =
        now.AddRecord({{size.X, size.Y, scale.X, scale.Y},
                       {radii[0], radii[1], radii[2], radii[3]},
                       Data::Premultiplied(shape.Below.Tint, look.Alpha),
                       {sigma, shape.Below.Offset.X, shape.Below.Offset.Y, isOpaque ? 0.f : 1.f},
                       {}});
    Use(Paint::Shadow, mask, nullptr);
    const std::uint32_t tag = Shaders::Tag(Paint::Shadow, 0, 0, false, record);
    const Vec2 middle = shape.Place.Centre();
    const std::uint32_t first = now.AddCorners(look.Place, outer, middle, tag, mask);
    // The part that the shape hides isn't drawn, only a frame around it.
    const Box hidden = shape.Place.Grown(-Largest(radii) * CornerInset - 1 / std::min(scale.X, scale.Y));
    if (hidden.IsEmpty() || !outer.Contains(hidden)) return now.AddTriangles(first, {0, 1, 2, 0, 2, 3});
    // Adds corners 4 to 7, each beside its partner in 0 to 3. For side 0 the loop joins 0, 1, 5
    // and 0, 5, 4: the strip on the left.
    now.AddCorners(look.Place, hidden, middle, tag, mask);
    for (std::uint32_t side = 0; side < 4; ++side) {
        const std::uint32_t next = (side + 1) % 4;
        now.AddTriangles(first, {side, next, next + 4, side, next + 4, side + 4});
    }
}

void Renderer::Draw(const Arc& arc) {
    const Data::Look& look = _data->Top();
    const float density = Density();
    const float sweep = std::min(std::abs(arc.Sweep), 360.f);
    if (sweep <= 0 || arc.Radius <= 0 || arc.Tint.A * look.Alpha <= 0 || density < 1e-4f) return;
    const float reach = arc.Radius + 1 / density;
    std::uint32_t mask = 0;
    // The square isn't turned with the arc, because the circle inside it looks the same at any
    // angle.
    if (!_data->FindMask(look.Place.Around(Box::Around(arc.Middle, {2 * reach, 2 * reach})), mask)) return;

    // A ring wider than its radius would have a negative hole; at the limit it becomes a full disc
    // or a slice.
    const float width = std::min(arc.Width, arc.Radius);
    const float halfAngle = sweep / 2 * std::numbers::pi_v<float> / 180;
    Data::Recording& now = _data->On().Now;
    // The empty parts fill the record up to five, the length that shapes, shadows and effects use
    // too.
    const std::uint32_t record = now.AddRecord({{arc.Radius, arc.Radius, density, density},
                                                {arc.Radius - width / 2, width / 2, halfAngle, 0},
                                                Data::Premultiplied(arc.Tint, look.Alpha),
                                                {},
                                                {}});
    _data->Use(Data::Paint::Arc, mask, nullptr);
    const std::uint32_t tag = Shaders::Tag(Data::Paint::Arc, 0, 0, false, record);
    // Turns the arc so that its middle points upward, and half the sweep lies on each side. From 0
    // with a sweep of 90 it is turned by -45 degrees; a sweep of -90 turns it the other way, which
    // is why the sign is still needed here.
    const Affine turned = look.Place * Affine::Move(arc.Middle) * Affine::Turn(-arc.From - arc.Sweep / 2);
    const std::uint32_t first = now.AddCorners(turned, Box::Around({}, {2 * reach, 2 * reach}), {}, tag, mask);
    now.AddTriangles(first, {0, 1, 2, 0, 2, 3});
}

void Renderer::Draw(const Mesh& mesh, const std::shared_ptr<Texture>& asked, const Material& material) {
    const Data::Look& look = _data->Top();
    if (mesh.Indices.empty() || look.Alpha <= 0) return;
    const std::shared_ptr<Texture>& texture = asked ? asked : _data->White;
    // Such a texture has neither pixels on the device nor a file to load them from.
    if (!texture->_data->IsAlive() && !texture->_data->File) return;

    Data::Recording& now = _data->On().Now;
    const std::size_t first = now.Corners.size();
    // The corners are written in place before it is known whether the mesh gets drawn. Each early
    // return below has to cut them off again, or they would stay in the recording and be compared
    // and uploaded for nothing.
    now.Corners.resize(first + mesh.Vertices.size());
    Data::Corner* corner = &now.Corners[first];
    Box around = Nowhere;
    for (const Vertex& vertex : mesh.Vertices) {
        const Vec2 place = look.Place * vertex.Position;
        around.Min = {std::min(around.Min.X, place.X), std::min(around.Min.Y, place.Y)};
        around.Max = {std::max(around.Max.X, place.X), std::max(around.Max.Y, place.Y)};
        *corner++ = {place, vertex.Uv, Pack(vertex.Tint, look.Alpha), 0, 0, vertex.Extra};
    }
    std::uint32_t mask = 0;
    if (!_data->FindMask(around, mask)) {
        now.Corners.resize(first);
        return;
    }

    // The size is measured from corner 0 to corner 2, the diagonal of a quad, so both have to
    // exist.
    if (mesh.Vertices.size() < 3) {
        now.Corners.resize(first);
        return;
    }
    const Data::Corner* corners = &now.Corners[first];
    const Vec2 perUnit = _data->On().PixelsPerUnit;
    // The diagonal of the first quad, in the texture's pixels and on the screen. 400 texels over
    // 100 pixels give a `shrunk` of 4. While a picture zooms in from nothing, `pixels` is near 0,
    // but `pixelsAtRest`, which leaves out the transform, still says 100 and the result stays 4.
    // The 1 in the maximum prevents a division by 0.
    const float texels = ((corners[2].Uv - corners[0].Uv) * texture->Size()).Length();
    const float pixels = ((corners[2].Place - corners[0].Place) * perUnit).Length();
    if (texels > 1.3f * pixels) texture->_data->IsSmall = true;
    // A picture that grows from nothing is loaded at once in its final size.
    const float pixelsAtRest = ((mesh.Vertices[2].Position - mesh.Vertices[0].Position) * perUnit).Length();
    // With several quads, the first one doesn't tell how large the others are.
    const float shrunk = mesh.Vertices.size() > 4 ? 1 : texels / std::max({pixels, pixelsAtRest, 1.f});
    // Waiting makes sense just for a window's own frame, which can be held back and drawn again. A
    // texture from `DrawToTexture` is drawn once and would lack the picture for good.
    const bool canWait =
        _data->WaitsForPictures && _data->Surfaces.size() == 1 && _data->FramesWaited < MostFramesWaited;
    if (!texture->_data->Show(_data->Device, shrunk, canWait)) {
        // Makes `End` and `EndIfChanged` hold back the frame, so that the window keeps its last
        // picture instead of showing one with a gap.
        _data->LacksPictures = true;
        now.Corners.resize(first);
        return;
    }

    const bool hasEffect = material.Kind != Effect::None;
    std::uint32_t record = 0;
    if (hasEffect) {
        Box uv = Nowhere;
        for (const Vertex& vertex : mesh.Vertices) {
            uv.Min.Y = std::min(uv.Min.Y, vertex.Uv.Y);
            uv.Max.Y = std::max(uv.Max.Y, vertex.Uv.Y);
        }
        record = now.AddRecord({material.Values, {uv.Min.Y, uv.Max.Y, 0, 0}, {}, {}, {}});
        // A width of 0 in `Extra` means that no element was given. The bounding box of the mesh
        // then takes its place, in the mesh's own units. The first vertex decides for the whole
        // mesh, so either each vertex has values or none does.
        if (mesh.Vertices.front().Extra.Z == 0) {
            Box whole = Nowhere;
            for (const Vertex& vertex : mesh.Vertices) {
                whole.Min = {std::min(whole.Min.X, vertex.Position.X), std::min(whole.Min.Y, vertex.Position.Y)};
                whole.Max = {std::max(whole.Max.X, vertex.Position.X), std::max(whole.Max.Y, vertex.Position.Y)};
            }
            for (std::size_t i = 0; i < mesh.Vertices.size(); ++i) {
                const Vec2 place = mesh.Vertices[i].Position - whole.Min;
                now.Corners[first + i].Extra = {place.X, place.Y, whole.Width(), whole.Height()};
            }
        }
    }

    const Data::Paint paint = hasEffect ? Data::Paint::Effect : Data::Paint::Picture;
    const std::uint32_t slot = _data->Use(paint, mask, texture);
    const std::uint32_t tag =
        Shaders::Tag(paint, slot, static_cast<std::uint32_t>(material.Kind), material.Mode == Blend::Add, record);
    // Tag and mask were left at 0 above, because the slot and the record are known only after
    // `Show` and `Use`.
    for (std::size_t i = first; i < now.Corners.size(); ++i) {
        now.Corners[i].Tag = tag;
        now.Corners[i].Mask = mask;
    }
    // A mesh counts its vertices from 0, the recording from its first corner.
    for (const std::uint32_t index : mesh.Indices)
        now.Indices.push_back(static_cast<std::uint32_t>(first) + index);
}

void Renderer::DrawSprite(const Sprite& sprite, const Box& place, Color tint, const Material& material) {
    if (place.IsEmpty()) return;
    Mesh mesh;
    const Box uv = sprite.Uv();
    const float density = Density();
    if (IsUpright(Transform()) || density <= 0) {
        mesh.AddQuad(place, uv, tint);
        Draw(mesh, sprite.Picture, material);
        return;
    }
    // A turned picture gets soft edges: it is drawn a pixel larger and cut to its size.
    const float edge = 1 / density;
    // The texture coordinates grow in proportion, so the picture itself stays in place: with a
    // width of 100, an edge of 1 and coordinates from 0 to 1, they go from -0.01 to 1.01.
    const Vec2 more{uv.Width() * edge / place.Width(), uv.Height() * edge / place.Height()};
    mesh.AddQuad(place.Grown(edge), {uv.Min - more, uv.Max + more}, tint);
    for (Vertex& vertex : mesh.Vertices) {
        const Vec2 at = vertex.Position - place.Min;
        // Measured from the true place, so an effect doesn't notice the extra pixel. The corners
        // lie slightly outside, from -`edge` on. A width above 0 also keeps `Draw` from replacing
        // these values.
        vertex.Extra = {at.X, at.Y, place.Width(), place.Height()};
    }
    PushMask(place);
    Draw(mesh, sprite.Picture, material);
    Pop();
}

std::shared_ptr<Texture> Renderer::DrawToTexture(int width, int height, Vec2 canvas, const std::function<void()>& draw,
                                                 Wrap wrap) {
    auto texture = _data->MakeTexture(width, height, wrap);
    if (width <= 0 || height <= 0) return texture;

    /// Removes the surface also when drawing fails.
    struct Guard {
        Data& Of;
        GLuint Framebuffer = 0;
        ~Guard() {
            // Looks that the callback has pushed and not popped vanish with the surface. If the
            // framebuffer wasn't made yet, its name is 0, which OpenGL ignores.
            Of.Surfaces.pop_back();
            glDeleteFramebuffers(1, &Framebuffer);
        }
    };
    _data->Surfaces.push_back(std::make_unique<Data::Surface>());
    Guard guard{*_data};
    // The stack holds pointers, so this reference stays valid when the callback itself calls
    // `DrawToTexture` and the vector grows.
    Data::Surface& surface = _data->On();
    surface.Start(canvas, width, height, Color::Clear);
    glGenFramebuffers(1, &guard.Framebuffer);
    surface.Framebuffer = guard.Framebuffer;
    _data->Aim(guard.Framebuffer, *texture);
    draw();
    // Has to happen before the guard deletes the framebuffer and removes the surface.
    _data->Finish(surface);
    return texture;
}

std::shared_ptr<Texture> Renderer::Blur(const Sprite& sprite, int width, int height, float samples) {
    width = std::max(width, 1);
    height = std::max(height, 1);
    const Vec2 size{static_cast<float>(width), static_cast<float>(height)};
    const auto picture = DrawToTexture(width, height, size, [&] { DrawSprite(sprite, {{0, 0}, size}); });
    const auto between = _data->MakeTexture(width, height, Wrap::Mirror);
    if (!_data->BlurProgram.Name) _data->BlurProgram = Shaders::MakeBlur();

    glBindVertexArray(_data->VertexArray);
    // Each pass replaces the pixels instead of mixing with them. Nothing here is restored, because
    // `Run` sets blending, program and view for itself.
    glDisable(GL_BLEND);
    glUseProgram(_data->BlurProgram.Name);
    glViewport(0, 0, width, height);
    GLuint framebuffer = 0;
    glGenFramebuffers(1, &framebuffer);
    const auto pass = [&](const Texture& from, const Texture& to, Vec2 step) {
        _data->Aim(framebuffer, to);
        glActiveTexture(GL_TEXTURE0);
        from._data->Bind();
        glUniform4f(_data->BlurProgram.Values, step.X, step.Y, samples, 0);
        glDrawArrays(GL_TRIANGLES, 0, 3);
    };
    // Across first, then down, which costs far fewer samples than a square of them. A texture
    // can't be read while it is drawn into, hence `between`. The step is one pixel: 0.005 for a
    // width of 200.
    pass(*picture, *between, {1 / size.X, 0});
    pass(*between, *picture, {0, 1 / size.Y});
    glDeleteFramebuffers(1, &framebuffer);
    return picture;
}

Renderer::Counts Renderer::LastFrame() const {
    return _data->Last;
}
