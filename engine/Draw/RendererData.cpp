/*
 * Keeps what a `Renderer` records and replays it with OpenGL. `Surface::Start` readies a
 * recording, the `Add` methods and `Use` fill it, and `Finish` passes it to `Run`, which uploads
 * corners, indices and records and draws batch by batch. Batches are cut where the program changes
 * or the texture slots run out. A context has to be current before `Prepare`, and `OpenHeadless`
 * makes one when there is no window.
 */
#include "engine/Draw/RendererData.h"

#include "engine/Core/Error.h"
#include "engine/Core/Log.h"
#include "engine/Draw/TextureData.h"

#include <cstddef>
#include <cstring>
#include <fmt/format.h>

// Fits the blend function in `Run`, which adds the source colour as it is. Red at half alpha
// becomes (0.5, 0, 0, 0.5).
Vec4 Renderer::Data::Premultiplied(Color color, float alpha) {
    const float a = color.A * alpha;
    return {color.R * a, color.G * a, color.B * a, a};
}

void Renderer::Data::Recording::Clear() {
    // Cleared vectors keep their memory, so a frame like the last one hardly allocates.
    Corners.clear();
    Indices.clear();
    Batches.clear();
    // The first record is read by pictures that have none.
    Records.assign(5, {});
}

// Compares bytes, not values, so 0 and -0 count as different; at worst a frame is drawn once more.
// Empty vectors are left out because `memcmp` mustn't get a null pointer.
template <class T>
static bool HasSameBytes(const std::vector<T>& a, const std::vector<T>& b) {
    return a.size() == b.size() && (a.empty() || std::memcmp(a.data(), b.data(), a.size() * sizeof(T)) == 0);
}

// Size, canvas and background aren't compared here: `Surface::Start` drops the shown recording
// when one of them changes.
bool Renderer::Data::Recording::DrawsTheSameAs(const Recording& other) const {
    return StartsClear == other.StartsClear && Batches == other.Batches && Indices == other.Indices &&
           HasSameBytes(Corners, other.Corners) && HasSameBytes(Records, other.Records);
}

// The index counts single `Vec4`s. After `Clear` the first record gets 5, and if it has five
// parts, the next one gets 10.
std::uint32_t Renderer::Data::Recording::AddRecord(std::initializer_list<Vec4> record) {
    const auto first = static_cast<std::uint32_t>(Records.size());
    Records.insert(Records.end(), record);
    return first;
}

std::uint32_t Renderer::Data::Recording::AddCorners(const Affine& place, const Box& box, Vec2 middle, std::uint32_t tag,
                                                    std::uint32_t mask) {
    const auto first = static_cast<std::uint32_t>(Corners.size());
    // Bottom left, top left, top right, bottom right: the order that the callers' index lists rely
    // on. The field for texture coordinates carries the place relative to `middle`, before the
    // transform, and the tint stays white because the colours are in the record.
    for (const Vec2 at : {box.Min, Vec2{box.Min.X, box.Max.Y}, box.Max, Vec2{box.Max.X, box.Min.Y}}) {
        Corners.push_back({place * at, at - middle, ~0u, tag, mask, {}});
    }
    return first;
}

void Renderer::Data::Recording::AddTriangles(std::uint32_t first, std::initializer_list<std::uint32_t> corners) {
    for (const std::uint32_t corner : corners)
        Indices.push_back(first + corner);
}

void Renderer::Data::Surface::Start(Vec2 canvas, int width, int height, Color background) {
    if (Canvas != canvas || Width != width || Height != height || Background != background) Shown.reset();
    Canvas = canvas;
    Width = width;
    Height = height;
    PixelsPerUnit = {static_cast<float>(width) / canvas.X, static_cast<float>(height) / canvas.Y};
    Background = background;
    // The look at the bottom of the stack: no transform, full alpha and mask 0. One of its boxes
    // is the canvas, the other practically endless, until `PushMask` cuts them.
    Looks.assign(1, {{}, 1, 0, {{0, 0}, canvas}, {{-1e9f, -1e9f}, {1e9f, 1e9f}}});
    if (!Done.empty()) Now = std::move(Done.front());  // reuses its memory
    Done.clear();
    Now.Clear();
    Now.StartsClear = true;
}

void Renderer::Data::OpenHeadless() {
    // SDL would turn SIGTERM and SIGINT into events, which are read only with a window.
    SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");
    // The override beats a driver chosen in the environment. It is taken back right after the
    // start, so that it doesn't affect what SDL opens later.
    SDL_SetHintWithPriority(SDL_HINT_VIDEODRIVER, "offscreen", SDL_HINT_OVERRIDE);
    const int failed = SDL_InitSubSystem(SDL_INIT_VIDEO);
    SDL_ResetHint(SDL_HINT_VIDEODRIVER);
    if (failed) throw Error(fmt::format("Nothing can be drawn without a display: {}", SDL_GetError()));

    // SDL reads these attributes when it makes the window and the context, so they have to be set
    // before.
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_ES);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MAJOR_VERSION, 3);
    SDL_GL_SetAttribute(SDL_GL_CONTEXT_MINOR_VERSION, 0);
    // Never unloaded: drivers leak memory then, and the next renderer starts faster.
    static const int isLoaded = SDL_GL_LoadLibrary(nullptr);
    // The static holds the result of the first try for the whole process, so a failure is reported
    // to later renderers too.
    if (isLoaded != 0) throw Error(fmt::format("This machine has no OpenGL: {}", SDL_GetError()));
    OwnWindow = SDL_CreateWindow("", 0, 0, 16, 16, SDL_WINDOW_OPENGL | SDL_WINDOW_HIDDEN);
    if (OwnWindow) OwnContext = SDL_GL_CreateContext(OwnWindow);
    if (OwnContext) return;
    // Copied before the window is destroyed, as that could replace SDL's message.
    const std::string reason = SDL_GetError();
    if (OwnWindow) SDL_DestroyWindow(OwnWindow);
    throw Error(fmt::format("This machine has no OpenGL ES 3 to draw with: {}", reason));
}

void Renderer::Data::Prepare() {
    const auto* name = reinterpret_cast<const char*>(glGetString(GL_RENDERER));
    if (!name) throw Error("The window has no drawing context");
    // With the hint, tests can try the way of a real graphics card on any machine.
    IsSoftware = !SDL_GetHintBoolean("DRAW_LIKE_A_CARD", SDL_FALSE) &&
                 (std::strstr(name, "llvmpipe") || std::strstr(name, "softpipe") || std::strstr(name, "SwiftShader"));
    // Software gets small programs, one for each paint and number of masks, with one texture per
    // batch. A card gets a single large program and more slots, which means fewer batches.
    Slots = IsSoftware ? 1 : MostSlots;
    Log::Info("Draw", "Drawing with {}", name);

    Device = std::make_shared<int>();
    glGenVertexArrays(1, &VertexArray);
    glGenBuffers(1, &CornerBuffer);
    glGenBuffers(1, &IndexBuffer);
    glGenFramebuffers(1, &Framebuffer);
    glGenTextures(1, &RecordTexture);

    glBindVertexArray(VertexArray);
    glBindBuffer(GL_ARRAY_BUFFER, CornerBuffer);
    // The vertex array remembers this binding, so `Run` binds just the corner buffer again before
    // it fills both.
    glBindBuffer(GL_ELEMENT_ARRAY_BUFFER, IndexBuffer);
    // With a buffer bound, OpenGL takes the pointer as an offset in bytes.
    const auto at = [](std::size_t offset) { return reinterpret_cast<const void*>(offset); };
    constexpr GLsizei size = sizeof(Corner);
    for (GLuint i = 0; i < 5; ++i)
        glEnableVertexAttribArray(i);
    glVertexAttribPointer(0, 2, GL_FLOAT, GL_FALSE, size, at(offsetof(Corner, Place)));
    glVertexAttribPointer(1, 2, GL_FLOAT, GL_FALSE, size, at(offsetof(Corner, Uv)));
    glVertexAttribPointer(2, 4, GL_UNSIGNED_BYTE, GL_TRUE, size, at(offsetof(Corner, Tint)));
    // Tag and mask are read as one pair, so they have to stay neighbours in `Corner`. The `I`
    // variant keeps them whole numbers; the ordinary one would turn them into floats.
    glVertexAttribIPointer(3, 2, GL_UNSIGNED_INT, size, at(offsetof(Corner, Tag)));
    glVertexAttribPointer(4, 4, GL_FLOAT, GL_FALSE, size, at(offsetof(Corner, Extra)));

    glDisable(GL_DEPTH_TEST);
    glDisable(GL_CULL_FACE);
    glDisable(GL_DITHER);
    if (!IsSoftware) ProgramFor(0);  // a card that can't compile it says so at once
}

// Builds a program at its first use. Variant 0 can paint everything; the others undo the sum in
// `Use`: 8 means paint (8 - 1) / 3 = 2 with 7 % 3 = 1 mask.
const Shaders::Program& Renderer::Data::ProgramFor(int variant) {
    const auto known = Programs.find(variant);
    if (known != Programs.end()) return known->second;
    const Program program = variant == 0 ? Shaders::MakeAll(static_cast<int>(Slots))
                                         : Shaders::MakeOne(static_cast<Paint>((variant - 1) / 3), (variant - 1) % 3);
    return Programs[variant] = program;
}

std::uint32_t Renderer::Data::Use(Paint paint, std::uint32_t mask, const std::shared_ptr<Texture>& texture) {
    Recording& now = On().Now;
    // The second part of a mask's record names the mask around it. If that is 0 there is one mask,
    // else 2 stands for two or more.
    const int masks = mask == 0 ? 0 : now.Records[mask + 1].Z == 0 ? 1 : 2;
    const int program = IsSoftware ? 1 + static_cast<int>(paint) * 3 + masks : 0;
    // Only the last batch can be continued; adding to an earlier one would change the order of
    // painting.
    if (!now.Batches.empty() && now.Batches.back().Program == program) {
        Batch& batch = now.Batches.back();
        if (!texture) return 0;
        const auto begin = batch.Textures.begin();
        // If the texture isn't found, the result equals `TextureCount`, which is the next free
        // slot. When no slot is free, the code goes on to a new batch, where the texture gets slot
        // 0.
        const auto slot = static_cast<std::size_t>(std::find(begin, begin + batch.TextureCount, texture) - begin);
        if (slot < batch.TextureCount) return static_cast<std::uint32_t>(slot);
        if (slot < Slots) {
            batch.Textures[batch.TextureCount++] = texture;
            return static_cast<std::uint32_t>(slot);
        }
    }
    Batch& batch = now.Batches.emplace_back();
    batch.Program = program;
    batch.First = now.Indices.size();
    if (texture) batch.Textures[batch.TextureCount++] = texture;
    return 0;
}

// Returns whether anything can be seen, and gives mask 0 to what lies wholly in the part that no
// mask touches, so it is painted without a test.
bool Renderer::Data::FindMask(const Box& around, std::uint32_t& mask) {
    const Look& look = Top();
    mask = look.Whole.Contains(around) ? 0 : look.Mask;
    return around.Overlaps(look.Seen);
}

void Renderer::Data::Aim(GLuint framebuffer, const Texture& texture) {
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
    glFramebufferTexture2D(GL_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture._data->Name, 0);
}

std::shared_ptr<Texture> Renderer::Data::MakeTexture(int width, int height, Wrap wrap) {
    auto data = std::make_unique<Texture::Data>(width, height, wrap);
    data->Create(Device, nullptr);
    return std::shared_ptr<Texture>(new Texture(std::move(data)));
}

void Renderer::Data::Run(const Surface& surface, const Recording& recording, GLuint framebuffer, bool isWindow) {
    glBindFramebuffer(GL_FRAMEBUFFER, framebuffer);
    glViewport(0, 0, surface.Width, surface.Height);
    // When a frame is sent in parts, just the first one clears; the others are painted over it.
    if (recording.StartsClear) {
        const Vec4 background = Premultiplied(surface.Background, 1);
        glClearColor(background.X, background.Y, background.Z, background.W);
        glClear(GL_COLOR_BUFFER_BIT);
    }
    if (recording.Indices.empty()) return;

    glEnable(GL_BLEND);
    glBlendFunc(GL_ONE, GL_ONE_MINUS_SRC_ALPHA);
    glBindVertexArray(VertexArray);
    glBindBuffer(GL_ARRAY_BUFFER, CornerBuffer);
    glBufferData(GL_ARRAY_BUFFER, static_cast<GLsizeiptr>(recording.Corners.size() * sizeof(Corner)),
                 recording.Corners.data(), GL_STREAM_DRAW);
    glBufferData(GL_ELEMENT_ARRAY_BUFFER, static_cast<GLsizeiptr>(recording.Indices.size() * sizeof(std::uint32_t)),
                 recording.Indices.data(), GL_STREAM_DRAW);

    // The unit after those of the batches, so that binding their textures below doesn't push the
    // records out.
    glActiveTexture(static_cast<GLenum>(GL_TEXTURE0 + Slots));
    glBindTexture(GL_TEXTURE_2D, RecordTexture);
    const int count = static_cast<int>(recording.Records.size());
    // Rounds up: if a row held 4, 9 records would need 3 rows, uploaded below as 2 full ones and a
    // last one with 1 record.
    const int rows = (count + Shaders::RecordsInRow - 1) / Shaders::RecordsInRow;
    if (rows > RecordRows) {
        // At least doubles, so that a slowly growing scene doesn't need a new texture in each
        // frame. It doesn't shrink again.
        RecordRows = std::max(rows, RecordRows * 2);
        glTexImage2D(GL_TEXTURE_2D, 0, GL_RGBA32F, Shaders::RecordsInRow, RecordRows, 0, GL_RGBA, GL_FLOAT, nullptr);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MIN_FILTER, GL_NEAREST);
        glTexParameteri(GL_TEXTURE_2D, GL_TEXTURE_MAG_FILTER, GL_NEAREST);
    }
    const int last = count % Shaders::RecordsInRow;
    const int full = count / Shaders::RecordsInRow;
    if (full) {
        glTexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, Shaders::RecordsInRow, full, GL_RGBA, GL_FLOAT,
                        recording.Records.data());
    }
    if (last) {
        glTexSubImage2D(GL_TEXTURE_2D, 0, 0, full, last, 1, GL_RGBA, GL_FLOAT,
                        &recording.Records[static_cast<std::size_t>(full) * Shaders::RecordsInRow]);
    }

    // Textures keep their top row first, a window begins at the bottom.
    const float up = isWindow ? 1 : -1;
    int active = -1;
    for (std::size_t i = 0; i < recording.Batches.size(); ++i) {
        const Batch& batch = recording.Batches[i];
        const std::size_t end =
            i + 1 < recording.Batches.size() ? recording.Batches[i + 1].First : recording.Indices.size();
        if (end == batch.First) continue;
        if (batch.Program != active) {
            active = batch.Program;
            const Program& program = ProgramFor(active);
            glUseProgram(program.Name);
            // Maps the canvas to OpenGL's range from -1 to 1. With a height of 100, y = 100 goes
            // to 1 in a window and to -1 in a texture, where the top row comes first.
            glUniform4f(program.View, 2 / surface.Canvas.X, up * 2 / surface.Canvas.Y, -1, -up);
        }
        for (std::size_t slot = 0; slot < batch.TextureCount; ++slot) {
            glActiveTexture(static_cast<GLenum>(GL_TEXTURE0 + slot));
            batch.Textures[slot]->_data->Bind();
        }
        glDrawElements(GL_TRIANGLES, static_cast<GLsizei>(end - batch.First), GL_UNSIGNED_INT,
                       reinterpret_cast<const void*>(batch.First * sizeof(std::uint32_t)));
        ++Now.Batches;
        Now.Triangles += static_cast<int>((end - batch.First) / 3);
    }
}

void Renderer::Data::Finish(Surface& surface) {
    // Nothing has been added since the last time. An empty recording that still has to clear its
    // surface does run, or an empty frame would keep the old picture.
    if (surface.Now.Indices.empty() && !surface.Now.StartsClear) return;
    Run(surface, surface.Now, surface.Framebuffer, surface.IsWindow);
    Recording next;
    next.Records = surface.Now.Records;  // masks that are still in force
    surface.Done.push_back(std::move(surface.Now));
    // The surface can go on recording: looks that are still pushed refer to their masks by index,
    // and these indices fit the records taken over.
    surface.Now = std::move(next);
}

// Draws what was recorded with this texture so far, on each surface that uses it, so that a later
// change to its pixels doesn't reach back to earlier calls.
void Renderer::Data::FinishUsesOf(const Texture& texture) {
    // The next frame may have the same recording but other pixels in the texture, and would
    // wrongly count as unchanged.
    Surfaces.front()->Shown.reset();
    for (const auto& surface : Surfaces) {
        const auto& batches = surface->Now.Batches;
        const bool isUsed = std::any_of(batches.begin(), batches.end(), [&](const Batch& batch) {
            return std::any_of(batch.Textures.begin(), batch.Textures.end(),
                               [&](const auto& used) { return used.get() == &texture; });
        });
        if (isUsed) Finish(*surface);
    }
}
