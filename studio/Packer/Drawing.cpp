/*
 * Turns SVG text into pixels, and these into the bytes of a JPEG or PNG file. Scaled changes only
 * the target size; Render then fits the same text into it.
 */
#include "studio/Packer/Drawing.h"

#include "engine/Core/Error.h"

#include <librsvg/rsvg.h>
#include <memory>

static constexpr int JpegQuality = 88;

Drawing Drawing::Scaled(int width) const {
    // Multiplying first keeps the ratio in whole numbers: 1000 by 1250 at width 360 gets the
    // height 1250 * 360 / 1000 = 450.
    return {Svg, width, Height * width / Width, As};
}

Pixels Drawing::Render() const {
    GError* error = nullptr;
    // The stream reads the bytes of Svg without copying them, so it mustn't outlive them.
    const std::unique_ptr<GInputStream, decltype(&g_object_unref)> stream(
        g_memory_input_stream_new_from_data(Svg.data(), static_cast<gssize>(Svg.size()), nullptr), &g_object_unref);
    const std::unique_ptr<RsvgHandle, decltype(&g_object_unref)> svg(
        rsvg_handle_new_from_stream_sync(stream.get(), nullptr, RSVG_HANDLE_FLAG_UNLIMITED, nullptr, &error),
        &g_object_unref);
    const std::unique_ptr<cairo_surface_t, decltype(&cairo_surface_destroy)> surface(
        cairo_image_surface_create(CAIRO_FORMAT_ARGB32, Width, Height), &cairo_surface_destroy);
    const std::unique_ptr<cairo_t, decltype(&cairo_destroy)> cairo(cairo_create(surface.get()), &cairo_destroy);
    const RsvgRectangle page{0, 0, static_cast<double>(Width), static_cast<double>(Height)};
    if (!svg || !rsvg_handle_render_document(svg.get(), cairo.get(), &page, &error)) {
        const std::string reason = error ? error->message : "?";
        g_clear_error(&error);
        throw Error("can't draw a picture: " + reason);
    }
    // Finishes pending drawing before the memory is read directly.
    cairo_surface_flush(surface.get());

    // Cairo keeps blue first and colours already multiplied with their alpha.
    Pixels pixels{Width, Height, std::vector<std::uint8_t>(static_cast<std::size_t>(Width) * Height * 4)};
    const std::uint8_t* from = cairo_image_surface_get_data(surface.get());
    // Rows may be padded, so each starts at a multiple of the stride, not of Width * 4.
    const int stride = cairo_image_surface_get_stride(surface.get());
    std::uint8_t* to = pixels.Rgba.data();
    for (int y = 0; y < Height; ++y) {
        for (const std::uint8_t* p = from + y * stride; p < from + y * stride + Width * 4; p += 4, to += 4) {
            const int alpha = p[3];
            // Divides the alpha out again, rounded: 64 at alpha 128 becomes (64 * 255 + 64) / 128
            // = 128. Alpha 0 gives 0, which avoids a division by zero.
            const auto straight = [&](int c) {
                return static_cast<std::uint8_t>(alpha == 255 ? c : alpha ? (c * 255 + alpha / 2) / alpha : 0);
            };
            to[0] = straight(p[2]);
            to[1] = straight(p[1]);
            to[2] = straight(p[0]);
            to[3] = p[3];
        }
    }
    return pixels;
}

std::string Drawing::Encode() const {
    const Pixels pixels = Render();
    const auto bytes = As == Format::Png ? pixels.EncodePng() : pixels.EncodeJpeg(JpegQuality);
    return {bytes.begin(), bytes.end()};
}
