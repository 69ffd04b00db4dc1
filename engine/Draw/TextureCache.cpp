// How long a texture that was read from a file keeps its pixels, and how many of them: when a picture is decoded, when
// it is halved, and which invisible texture is replaced.

#include "engine/Core/Error.h"
#include "engine/Core/Log.h"
#include "engine/Draw/PictureReader.h"
#include "engine/Draw/Renderer.h"
#include "engine/Draw/RendererData.h"
#include "engine/Draw/TextureData.h"

#include <algorithm>
#include <bit>
#include <cstring>

namespace {

/// For invisible pictures: enough to go back a screen, or on to the next photo, without decoding anything.
constexpr std::size_t MostSpareBytes = 20 << 20;
/// For icons, emoji and drawings, which many screens show, and which take long to decode for their size.
constexpr std::size_t MostSlightSpareBytes = 8 << 20;
constexpr std::size_t SlightBytes = 3 << 20;
/// For software drawing: a strip of about this size stays in the processor's cache on its way from the decoder to the
/// texture.
constexpr int StripPixels = 1 << 16;
/// A frame that can wait decodes no more pixels than this by itself.
constexpr int MostDecodedInFrame = 200'000;
/// Drawn this much smaller, a picture needs only its smaller copies (this includes the shader's `CRISP`).
constexpr float HalfIsEnough = 2.65f;

std::uint64_t needs = 0;
int decodedInFrame = 0;
std::uint64_t frame = 2;  // so that 0 isn't the last frame

/// In the frame on the screen, or in the one that is being recorded.
bool IsOnScreen(std::uint64_t shownIn) {
    return shownIn + 1 >= frame;
}

// Masks two of the four channels of a pixel, which are then calculated together.
constexpr std::uint32_t EveryOther = 0x00FF00FF;

std::uint32_t PixelAt(const std::uint8_t* bytes) {
    std::uint32_t pixel;
    std::memcpy(&pixel, bytes, 4);
    return pixel;
}

/// Halving an odd side would shift the picture, and halving an icon saves too little.
bool CanBeHalved(int width, int height) {
    return width % 2 == 0 && height % 2 == 0 && width * height > 128 * 128;
}

/// In place: the result stands at the beginning.
void Halve(std::uint8_t* rgba, int width, int height, int times) {
    for (; times > 0; --times, width /= 2, height /= 2) {
        const std::size_t row = static_cast<std::size_t>(width) * 4;
        std::uint8_t* to = rgba;
        for (int y = 0; y < height; y += 2) {
            for (const std::uint8_t *from = rgba + y * row, *end = from + row; from != end; from += 8, to += 4) {
                std::uint32_t even = 0x00020002, odd = even;
                for (const std::uint8_t* one : {from, from + 4, from + row, from + row + 4}) {
                    even += PixelAt(one) & EveryOther;
                    odd += PixelAt(one) >> 8 & EveryOther;
                }
                const std::uint32_t pixel = (even >> 2 & EveryOther) | (odd >> 2 & EveryOther) << 8;
                std::memcpy(to, &pixel, 4);
            }
        }
    }
}

/// Premultiplied. Empty when the file is damaged.
Pixels DecodeSmall(std::span<const std::uint8_t> file, int halvings) try {
    PictureReader reader(file, halvings);
    Pixels pixels = PremultipliedFrom(file, reader.ReadAll());
    const int more = halvings - reader.Halvings();
    Halve(pixels.Rgba.data(), pixels.Width, pixels.Height, more);
    pixels.Width >>= more;
    pixels.Height >>= more;
    pixels.Rgba.resize(static_cast<std::size_t>(pixels.Width) * pixels.Height * 4);
    return pixels;
} catch (const Error&) {
    return {};
}

}  // namespace

void Premultiply(std::span<std::uint8_t> rgba) {
    static_assert(std::endian::native == std::endian::little);
    for (std::size_t i = 0; i < rgba.size(); i += 4) {
        const std::uint32_t straight = PixelAt(&rgba[i]), alpha = straight >> 24;
        const auto times = [alpha](std::uint32_t two) {
            const std::uint32_t product = two * alpha + 0x00800080;
            return (product + (product >> 8 & EveryOther)) >> 8 & EveryOther;  // by 255, rounded
        };
        const std::uint32_t pixel = times(straight & EveryOther) | times(straight >> 8 & 0xFF) << 8 | alpha << 24;
        std::memcpy(&rgba[i], &pixel, 4);
    }
}

Pixels PremultipliedFrom(std::span<const std::uint8_t> file, Pixels pixels) {
    if (!PictureReader::IsJpeg(file)) Premultiply(pixels.Rgba);
    return pixels;
}

bool Texture::Data::Show(const std::shared_ptr<void>& device, float shrunk, bool canWait) {
    if (!File) return true;
    int halvings = 0;
    for (; shrunk >= HalfIsEnough && CanBeHalved(Width >> halvings, Height >> halvings); shrunk /= 2)
        ++halvings;
    SeenIn = frame;
    if (IsAlive() && Halvings < halvings) return true;
    NeededIn = frame;
    LastNeed = ++needs;
    if (IsAlive() && Halvings == halvings) return true;

    const bool isDecoded = !Waiting.Rgba.empty() && Waiting.Width >= Width >> halvings;
    if (canWait && !isDecoded && !IsDamaged && IsWorthWaiting(halvings)) {
        DecodeAside(halvings);
        return IsAlive();  // too small for this place, which isn't noticed in a frame or two
    }
    Pixels pixels = std::exchange(Waiting, {});
    Release();
    Halvings = halvings;
    if (isDecoded) {
        // The last frame may show a smaller copy in the same place.
        Renderer::Current()->_data->Surfaces.front()->Shown.reset();
        const int halved = std::countr_zero(static_cast<unsigned>(Width / pixels.Width));
        Halve(pixels.Rgba.data(), pixels.Width, pixels.Height, halvings - halved);
        if (TakeOverSpare()) {
            glTexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, Width >> Halvings, Height >> Halvings, GL_RGBA, GL_UNSIGNED_BYTE,
                            pixels.Rgba.data());
        } else {
            Create(device, pixels.Rgba.data());
        }
        return true;
    }
    pixels = {};
    if (!TakeOverSpare()) Create(device, nullptr);
    try {
        FillFromFile();
    } catch (const Error& error) {
        // A frame is being drawn, which has to go on without this picture.
        Log::Error("Draw", "{}", error.what());
        Release();
        Create(device, Pixels::Blank(Width >> Halvings, Height >> Halvings).Rgba.data());
    }
    return true;
}

int Texture::Data::PixelsToDecode(int halvings) const {
    const int spared = IsPhoto ? halvings : 0;
    return (Width >> spared) * (Height >> spared);
}

bool Texture::Data::IsWorthWaiting(int halvings) const {
    const std::size_t bytes = static_cast<std::size_t>(Width >> halvings) * (Height >> halvings) * 4;
    return decodedInFrame + PixelsToDecode(halvings) > MostDecodedInFrame && bytes < MostSpareBytes;
}

void Texture::Data::DecodeAside(int halvings) {
    if (std::exchange(IsBeingDecoded, true)) return;
    // Not a task, as a task ends with its scene.
    Tasks::RunOnWorker([file = File, halvings, outside = std::make_shared<Tasks::OutsideWork>()] {
        const auto pixels = std::make_shared<Pixels>(DecodeSmall(*file, halvings));
        Tasks::Post([file, pixels, outside] {
            const auto data = std::ranges::find(All(), file, &Data::File);
            if (data == All().end()) return;
            (*data)->IsBeingDecoded = false;
            (*data)->IsDamaged = pixels->Rgba.empty();
            (*data)->Keep(std::move(*pixels));
        });
    });
}

bool Texture::Data::TakeOverSpare() {
    const int width = Width >> Halvings, height = Height >> Halvings;
    std::size_t spare = static_cast<std::size_t>(width) * height * 4;
    Data* oldest = nullptr;
    for (Data* data : All()) {
        if (data->IsSlight()) continue;
        spare += data->SpareBytes();
        if (!data->IsAlive() || IsOnScreen(data->SeenIn)) continue;
        const bool fits = data->Width >> data->Halvings == width && data->Height >> data->Halvings == height &&
                          data->Edges == Edges && data->IsSmall == IsSmall;
        if (fits && (!oldest || data->LastNeed < oldest->LastNeed)) oldest = data;
    }
    if (!oldest || spare <= MostSpareBytes) return false;
    Name = std::exchange(oldest->Name, 0);
    Device = oldest->Device;
    oldest->HasLevels = false;
    glActiveTexture(GL_TEXTURE0);
    glBindTexture(GL_TEXTURE_2D, Name);
    return true;
}

void Texture::Data::FillFromFile() {
    decodedInFrame += PixelsToDecode(Halvings);
    PictureReader reader(*File, Halvings);
    const int width = reader.Width(), more = Halvings - reader.Halvings();
    if (width != Width >> reader.Halvings() || reader.Height() != Height >> reader.Halvings())
        throw Error("A picture isn't of the size of its file");
    const int most = std::min(std::max(StripPixels / width >> more, 1) << more, reader.Height());
    static std::vector<std::uint8_t> strip;
    strip.resize(static_cast<std::size_t>(width) * most * 4);
    for (int y = 0; y < reader.Height(); y += most) {
        const int rows = std::min(most, reader.Height() - y);
        reader.Read(strip.data(), rows);
        if (!IsPhoto) Premultiply(strip);
        Halve(strip.data(), width, rows, more);
        glTexSubImage2D(GL_TEXTURE_2D, 0, 0, y >> more, width >> more, rows >> more, GL_RGBA, GL_UNSIGNED_BYTE,
                        strip.data());
    }
}

void Texture::Data::Keep(Pixels premultiplied) {
    Waiting = std::move(premultiplied);
    LastNeed = ++needs;
    LimitSpare();
}

std::size_t Texture::Data::DeviceBytes() const {
    const std::size_t bytes = IsAlive() ? static_cast<std::size_t>(Width >> Halvings) * (Height >> Halvings) * 4 : 0;
    return IsSmall ? bytes + bytes / 3 : bytes;  // the device reserves room for smaller copies before they exist
}

std::size_t Texture::Data::SpareBytes() const {
    if (!IsOnScreen(SeenIn)) return Waiting.Rgba.size() + DeviceBytes();
    if (!IsAlive()) return 0;  // a frame waits for its pixels
    return Waiting.Rgba.size() + (HasLevels && !IsOnScreen(NeededIn) ? DeviceBytes() / 4 * 3 : 0);
}

bool Texture::Data::IsSlight() const {
    return Waiting.Rgba.empty() && DeviceBytes() <= SlightBytes && !IsPhoto;
}

void Texture::Data::ReleaseSpare() {
    if (!IsOnScreen(SeenIn)) return Release();
    if (!IsAlive()) return;
    Waiting = {};
    if (SpareBytes() > 0) HalveOnDevice();
}

/// Replaces the texture by the first of its smaller copies.
void Texture::Data::HalveOnDevice() {
    const Reading smaller(Name, 1);
    const GLuint whole = Name;
    ++Halvings;
    HasLevels = false;
    Create(Device.lock(), nullptr);
    glCopyTexSubImage2D(GL_TEXTURE_2D, 0, 0, 0, 0, 0, Width >> Halvings, Height >> Halvings);
    glDeleteTextures(1, &whole);
}

void Texture::Data::EndFrame() {
    ++frame;
    decodedInFrame = 0;
    LimitSpare();
}

void Texture::Data::LimitSpare() {
    LimitSpare(false, MostSpareBytes);
    LimitSpare(true, MostSlightSpareBytes);
}

void Texture::Data::LimitSpare(bool ofSlight, std::size_t bytes) {
    std::size_t spare = 0;
    for (const Data* data : All())
        if (data->IsSlight() == ofSlight) spare += data->SpareBytes();
    if (spare <= bytes) return;
    std::ranges::sort(All(), {}, &Data::LastNeed);
    for (Data* data : All()) {
        if (spare <= bytes) return;
        if (data->IsSlight() != ofSlight) continue;
        spare -= data->SpareBytes();
        data->ReleaseSpare();
    }
}

std::vector<Texture::Data*>& Texture::Data::All() {
    // Never destroyed: other static objects may still hold pictures.
    static auto* const all = new std::vector<Data*>;
    return *all;
}

Task<> Texture::Prepare() const {
    const auto file = _data->File;
    if (!file) co_return;
    _data->LastNeed = ++needs;
    const auto isWhole = [](const Data& data) {
        return (!data.Waiting.Rgba.empty() && data.Waiting.Width == data.Width) ||
               (data.IsAlive() && data.Halvings == 0);
    };
    if (isWhole(*_data)) co_return;
    const auto pixels = std::make_shared<Pixels>();
    co_await Tasks::OnWorker([pixels, file] { *pixels = PremultipliedFrom(*file, Pixels::Decode(*file)); });
    // The texture may have been destroyed meanwhile.
    const auto data = std::ranges::find(Data::All(), file, &Data::File);
    if (data != Data::All().end() && !isWhole(**data)) (*data)->Keep(std::move(*pixels));
}

std::size_t Texture::HeldBytes() const {
    return _data->Waiting.Rgba.size() + _data->DeviceBytes();
}

void Texture::ReleaseUnseen() {
    Data::LimitSpare(false, 0);
    Data::LimitSpare(true, 0);
}
