#pragma once

#include "engine/Draw/Texture.h"

#include <GLES3/gl3.h>

/// For straight alpha, in place.
void Premultiply(std::span<std::uint8_t> rgba);
/// The pixels that were decoded from this file; a JPEG has no alpha.
Pixels PremultipliedFrom(std::span<const std::uint8_t> file, Pixels pixels);
void CheckFitsDevice(int width, int height);

/// While it exists, pixels are read from this texture.
struct Reading {
    GLuint Framebuffer = 0;

    Reading(GLuint texture, int level) {
        glGenFramebuffers(1, &Framebuffer);
        glBindFramebuffer(GL_READ_FRAMEBUFFER, Framebuffer);
        glFramebufferTexture2D(GL_READ_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture, level);
    }
    ~Reading() { glDeleteFramebuffers(1, &Framebuffer); }
};

/// A texture as the renderer sees it. Pixels on the device have premultiplied alpha, and begin with the top row.
struct Texture::Data {
    int Width = 0;
    int Height = 0;
    Wrap Edges = Wrap::Clamp;
    GLuint Name = 0;             ///< 0 when it has no pixels on the device
    std::weak_ptr<void> Device;  ///< the device that made the name; without it the name is invalid
    bool IsAtlas = false;        ///< parts of it are replaced
    bool IsSmall = false;        ///< has been drawn much smaller than it is
    bool HasLevels = false;      ///< smaller copies exist
    int Halvings = 0;            ///< how often it was halved on its way to the device

    /// The source of its pixels. Only a texture with a file ever frees them.
    std::shared_ptr<const std::vector<std::uint8_t>> File;
    bool IsPhoto = false;         ///< the file is a JPEG, which may be decoded halved
    Pixels Waiting;               ///< decoded and premultiplied, until it is first drawn; a JPEG may be halved already
    std::uint64_t SeenIn = 0;     ///< the number of the last frame that showed it
    std::uint64_t NeededIn = 0;   ///< the last frame that needed more than half the size
    std::uint64_t LastNeed = 0;   ///< rises with every use of any picture
    bool IsBeingDecoded = false;  ///< by another thread, for a frame that waits
    bool IsDamaged = false;       ///< the other thread has found it damaged

    Data(int width, int height, Wrap wrap);
    ~Data();
    Data(const Data&) = delete;
    Data& operator=(const Data&) = delete;

    /// Creates it on the device; `premultiplied` may be null.
    void Create(std::shared_ptr<void> device, const std::uint8_t* premultiplied);
    bool IsAlive() const { return Name != 0 && !Device.expired(); }
    /// Binds it to the active unit, and makes smaller copies when they are needed.
    void Bind();

    /// Called before it is drawn with `shrunk` of its pixels across one of the screen: brings the needed pixels to the
    /// device. False while another thread decodes them, which happens only for a frame that can wait.
    bool Show(const std::shared_ptr<void>& device, float shrunk, bool canWait);
    /// For software drawing, where textures lie in the heap and new ones would fragment it: when memory is short, takes
    /// over the device's texture of an invisible picture of the same size.
    bool TakeOverSpare();
    /// How many pixels the frame would have to decode.
    int PixelsToDecode(int halvings) const;
    /// Whether decoding would delay the frame, and there is room to keep the result until the next one.
    bool IsWorthWaiting(int halvings) const;
    /// Decodes on another thread, for one of the next frames.
    void DecodeAside(int halvings);
    /// Decodes the file into the device's texture, a strip at a time.
    void FillFromFile();
    /// Keeps decoded pixels until they are drawn, if there is room.
    void Keep(Pixels premultiplied);
    std::size_t DeviceBytes() const;
    /// The bytes that it could free without a change on the screen.
    std::size_t SpareBytes() const;
    /// Small drawings have a limit of their own, as a single photo would otherwise push out a whole screen of them.
    bool IsSlight() const;
    void ReleaseSpare();
    void Release();
    void HalveOnDevice();

    /// All textures that have a file.
    static std::vector<Data*>& All();
    /// What this frame hasn't shown may be freed from now on.
    static void EndFrame();
    static void LimitSpare();
    /// For the slight ones, or for the others. Those that were unused for longest are freed first.
    static void LimitSpare(bool ofSlight, std::size_t bytes);
};
