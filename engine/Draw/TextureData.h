#pragma once

#include "engine/Draw/Texture.h"

#include <GLES3/gl3.h>

/// For straight alpha, in place.
void Premultiply(std::span<std::uint8_t> rgba);
/// The pixels that were decoded from this file; a JPEG has no alpha.
Pixels PremultipliedFrom(std::span<const std::uint8_t> file, Pixels pixels);
void CheckFitsDevice(int width, int height);

/// While it lives, what is read from the device comes from this texture.
struct Reading {
    GLuint Framebuffer = 0;

    Reading(GLuint texture, int level) {
        glGenFramebuffers(1, &Framebuffer);
        glBindFramebuffer(GL_READ_FRAMEBUFFER, Framebuffer);
        glFramebufferTexture2D(GL_READ_FRAMEBUFFER, GL_COLOR_ATTACHMENT0, GL_TEXTURE_2D, texture, level);
    }
    ~Reading() { glDeleteFramebuffers(1, &Framebuffer); }
};

/// What the renderer knows of a texture. Pixels on the device carry premultiplied alpha, the top row first.
struct Texture::Data {
    int Width = 0;
    int Height = 0;
    Wrap Edges = Wrap::Clamp;
    GLuint Name = 0;             ///< 0 when nothing can be drawn
    std::weak_ptr<void> Device;  ///< what made the name; the name means nothing after its end
    bool IsAtlas = false;        ///< changes in parts
    bool IsSmall = false;        ///< has been drawn much smaller than it is
    bool HasLevels = false;      ///< smaller copies exist
    int Halvings = 0;            ///< how often it was halved on its way to the device

    /// What it can be made of again. Only with a file does it ever let go of its pixels.
    std::shared_ptr<const std::vector<std::uint8_t>> File;
    bool IsPhoto = false;         ///< the file is a JPEG, which may be decoded halved
    Pixels Waiting;               ///< decoded and premultiplied, until it is first drawn; a JPEG may come halved
    std::uint64_t SeenIn = 0;     ///< the number of the last frame that showed it
    std::uint64_t NeededIn = 0;   ///< of the last one for which half the size would not have done
    std::uint64_t LastNeed = 0;   ///< rises with every need of any picture
    bool IsBeingDecoded = false;  ///< by another thread, for a frame that waits
    bool IsDamaged = false;       ///< as that thread has found

    Data(int width, int height, Wrap wrap);
    ~Data();
    Data(const Data&) = delete;
    Data& operator=(const Data&) = delete;

    /// Makes the device's side of it; `premultiplied` may be null.
    void Create(std::shared_ptr<void> device, const std::uint8_t* premultiplied);
    bool IsAlive() const { return Name != 0 && !Device.expired(); }
    /// Binds it to the active unit, with smaller copies when they are needed.
    void Bind();

    /// Before it is drawn with `shrunk` of its pixels across one of the screen: brings what that needs to the device.
    /// False when another thread still decodes it, which happens only to a frame that can wait.
    bool Show(const std::shared_ptr<void>& device, float shrunk, bool canWait);
    /// Binds the device's side of an unseen picture of its size, if one would have to go to make room. Asking the
    /// driver for new ones all the time leaves holes in the heap.
    bool TakeOverSpare();
    /// What the frame would have to decode.
    int PixelsToDecode(int halvings) const;
    /// It would hold up the frame, and there is room to keep it until the next one.
    bool IsWorthWaiting(int halvings) const;
    /// Another thread brings the pixels to where the next frame finds them.
    void DecodeAside(int halvings);
    /// Decodes the file on its way to the device, a strip at a time.
    void FillFromFile();
    /// Holds these until it is drawn, if there is room.
    void Keep(Pixels premultiplied);
    std::size_t DeviceBytes() const;
    /// What it could give up without a change on the screen.
    std::size_t SpareBytes() const;
    /// Such ones have spare room of their own, or every photo would push out a screen's worth of them.
    bool IsSlight() const;
    void ReleaseSpare();
    void Release();
    void HalveOnDevice();

    /// Those that have a file.
    static std::vector<Data*>& All();
    /// What this frame hasn't shown is spare from now on.
    static void EndFrame();
    static void LimitSpare();
    /// Of the slight ones, or of the others. What wasn't needed for longest goes first.
    static void LimitSpare(bool ofSlight, std::size_t bytes);
};
