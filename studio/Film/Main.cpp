/*
 * Draws all stills in advance, then composes, converts and encodes the film frame by frame into
 * one string, which `main` writes to disk. `Shoot` turns the frame number into seconds, and from
 * these alone `PaintFrame` finds the shots and the title to show, which `PaintShot` and `Paint`
 * place and blend. One cairo surface and one video image serve all frames and aren't cleared in
 * between, so what is painted has to cover the whole frame. Failures reach `main` as exceptions.
 */
#include "engine/Core/Error.h"
#include "engine/Core/Json.h"
#include "studio/Packer/Disk.h"
#include "studio/Packer/Pictures.h"

#include <algorithm>
#include <cairo.h>
#include <cmath>
#include <fmt/format.h>
#include <fstream>
#include <iostream>
#include <vpx/vp8cx.h>
#include <vpx/vpx_encoder.h>

// film SOURCES WORDMARK OUT: makes the video at the start of the game from the shots in film.json. In each shot a
// person looks up; the game's name follows.

namespace {

constexpr int Width = 720, Height = 1560, FramesPerSecond = 24;
// Shots start 1.8 s apart, but each can be seen for 1.8 + 0.45 = 2.25 s: its end overlaps the
// start of the next shot or of the title.
constexpr double ShotSeconds = 1.8, BlendSeconds = 0.45, TitleSeconds = 1.4;

using Still = std::shared_ptr<cairo_surface_t>;

struct Shot {
    Still Place, FirstLook, SecondLook;
};

/// Drawn once; the frames only move and blend these pictures.
Still Draw(const Drawing& drawing) {
    const Pixels pixels = drawing.Render();
    Still still(cairo_image_surface_create(CAIRO_FORMAT_ARGB32, pixels.Width, pixels.Height), &cairo_surface_destroy);
    auto* to = reinterpret_cast<std::uint32_t*>(cairo_image_surface_get_data(still.get()));
    // Cairo wants each pixel as one 32-bit number whose colours are already multiplied by alpha: a
    // red of 200 with alpha 128 is stored as 200 * 128 / 255 = 100. Plain colours would give soft
    // edges a bright rim.
    for (std::size_t i = 0; i < pixels.Rgba.size(); i += 4) {
        const std::uint32_t alpha = pixels.Rgba[i + 3];
        const auto part = [&](std::size_t channel) { return pixels.Rgba[i + channel] * alpha / 255; };
        *to++ = alpha << 24 | part(0) << 16 | part(1) << 8 | part(2);
    }
    // Needed after writing pixels directly, as cairo may otherwise use what it remembers of the
    // surface.
    cairo_surface_mark_dirty(still.get());
    return still;
}

std::vector<Shot> DrawShots(const std::string& sources) {
    const Kit kit(sources);
    const Pictures pictures(kit);
    std::vector<Shot> shots;
    for (const Json& shot : ParseJson(Disk::Read(sources + "/Film/film.json"))) {
        const std::string id = shot.at("person"), place = shot.at("place");
        const Json figure = ParseJson(Disk::Read(sources + "/people/" + id + "/figure.json"));
        const Figure person = Figure::Read(figure).Dressed(figure.value("date", Json::object()));
        // Both looks share the figure, place and scale, so that they line up when one fades into
        // the other. A shot with fewer than two looks throws.
        const auto look = [&](std::size_t i) {
            return Draw(pictures.Emotion(person, shot.at("looks").at(i).get<std::string>(), place).Scaled(840));
        };
        shots.push_back(
            {Draw(pictures.Place(place, kit.IsMirroredFor(person, place)).Scaled(Width)), look(0), look(1)});
    }
    return shots;
}

Still DrawTitle(const std::string& wordmark) {
    return Draw(
        {fmt::format("<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 1080 2340\" width=\"1080\" "
                     "height=\"2340\"><linearGradient id=\"sky\" x1=\".3\" x2=\".7\" y2=\"1\"><stop "
                     "stop-color=\"#FF4F79\"/><stop offset=\"1\" stop-color=\"#FF8B5E\"/></linearGradient><rect "
                     "width=\"1080\" height=\"2340\" fill=\"url(#sky)\"/><g transform=\"translate(186 1060)\">{}"
                     "</g></svg>",
                     wordmark),
         Width, Height});
}

/// From 0 to 1, with a soft start and end.
double Rise(double seconds, double length) {
    // The clamp lets callers pass times before the start, which give 0, or after the end, which
    // give 1. A quarter of the way gives 0.0625 * 2.5 = 0.156.
    const double part = std::clamp(seconds / length, 0., 1.);
    return part * part * (3 - 2 * part);
}

/// Paints it on the lower edge, and scales it about the middle of that edge.
void Paint(cairo_t* frame, const Still& still, double zoom, double x, double alpha) {
    if (alpha <= 0) return;
    cairo_save(frame);
    // One pixel below the frame, so that the soft last row of a scaled picture stays out of sight.
    cairo_translate(frame, Width / 2. + x, Height + 1);
    cairo_scale(frame, zoom, zoom);
    cairo_set_source_surface(frame, still.get(), cairo_image_surface_get_width(still.get()) / -2.,
                             -cairo_image_surface_get_height(still.get()));
    cairo_pattern_set_filter(cairo_get_source(frame), CAIRO_FILTER_BILINEAR);
    cairo_paint_with_alpha(frame, alpha);
    cairo_restore(frame);
}

/// Shots push each other aside: a cross-fade would mix the faces.
void PaintShot(cairo_t* frame, const Shot& shot, double seconds, double x) {
    const double change = Rise(seconds - 0.85, 0.3), zoom = 1.02 + 0.03 * seconds;
    cairo_save(frame);
    // Whole pixels keep the clip's edge sharp while the shot slides. The clip moves with the shot
    // and stops its enlarged pictures from spilling over the neighbour.
    cairo_translate(frame, std::round(x), 0);
    cairo_rectangle(frame, 0, 0, Width, Height);
    cairo_clip(frame);
    Paint(frame, shot.Place, 1.03 + 0.015 * seconds, -4 * seconds, 1);
    // The first look stays opaque beneath the second until that one covers it. If both faded, the
    // place would shine through the person in the middle of the change.
    if (change < 1) Paint(frame, shot.FirstLook, zoom, 0, 1);
    Paint(frame, shot.SecondLook, zoom, 0, change);
    cairo_restore(frame);
}

void PaintFrame(cairo_t* frame, const std::vector<Shot>& shots, const Still& title, double seconds) {
    for (std::size_t i = 0; i < shots.size(); ++i) {
        const double own = seconds - static_cast<double>(i) * ShotSeconds;
        if (own < 0 || own >= ShotSeconds + BlendSeconds) continue;
        // The new shot comes in from the right by a full width while the old one leaves by half a
        // width. Half way, the new one starts at x = 360 and the old one still reaches to 540, so
        // no gap opens; the later shot is painted on top.
        const double coming = i == 0 ? 0 : 1 - Rise(own, BlendSeconds);
        const double going = i + 1 == shots.size() ? 0 : Rise(own - ShotSeconds, BlendSeconds);
        PaintShot(frame, shots[i], own, (coming - going / 2) * Width);
    }
    // The title fades in over the last shot, which doesn't move away. It is opaque after 0.45 s,
    // just when that shot is no longer painted.
    Paint(frame, title, 1.002, 0, Rise(seconds - static_cast<double>(shots.size()) * ShotSeconds, BlendSeconds));
}

/// Uses the colours of BT.601, which is what players assume.
void Convert(cairo_surface_t* picture, vpx_image_t& image) {
    cairo_surface_flush(picture);
    const auto* from = reinterpret_cast<const std::uint32_t*>(cairo_image_surface_get_data(picture));
    for (int y = 0; y < Height; ++y) {
        for (int x = 0; x < Width; ++x, ++from) {
            const int r = *from >> 16 & 255, g = *from >> 8 & 255, b = *from & 255;
            // Brightness runs from 16 for black to 235 for white: 220 * 255 + 128 = 56228, shifted
            // by 8 is 219, plus 16.
            image.planes[0][y * image.stride[0] + x] =
                static_cast<std::uint8_t>(16 + ((66 * r + 129 * g + 25 * b + 128) >> 8));
            // The colour planes have half the width and height, so only the top left pixel of each
            // 2 x 2 block sets them.
            if ((x | y) & 1) continue;
            image.planes[1][y / 2 * image.stride[1] + x / 2] =
                static_cast<std::uint8_t>(128 + ((112 * b - 38 * r - 74 * g + 128) >> 8));
            image.planes[2][y / 2 * image.stride[2] + x / 2] =
                static_cast<std::uint8_t>(128 + ((112 * r - 94 * g - 18 * b + 128) >> 8));
        }
    }
}

void Append(std::string& file, std::initializer_list<std::uint32_t> numbers) {
    for (const std::uint32_t number : numbers)
        for (int shift = 0; shift < 32; shift += 8)
            file += static_cast<char>(number >> shift);
}

/// VP8 in an IVF file.
std::string Shoot(const std::vector<Shot>& shots, const Still& title) {
    // Three shots give (5.4 + 1.4) * 24 = 163.2, cut to 163 frames.
    const auto frames =
        static_cast<std::uint32_t>((static_cast<double>(shots.size()) * ShotSeconds + TitleSeconds) * FramesPerSecond);
    vpx_codec_enc_cfg_t settings;
    vpx_codec_enc_config_default(vpx_codec_vp8_cx(), &settings, 0);
    settings.g_w = Width;
    settings.g_h = Height;
    settings.g_timebase = {1, FramesPerSecond};
    settings.rc_target_bitrate = 2500;
    settings.rc_max_quantizer = 20;
    vpx_codec_ctx_t codec;
    if (vpx_codec_enc_init(&codec, vpx_codec_vp8_cx(), &settings, 0)) throw Error("there is no encoder");
    vpx_codec_control(&codec, VP8E_SET_CPUUSED, -6);
    const std::shared_ptr<vpx_image_t> image(vpx_img_alloc(nullptr, VPX_IMG_FMT_I420, Width, Height, 1), &vpx_img_free);
    const Still picture(cairo_image_surface_create(CAIRO_FORMAT_RGB24, Width, Height), &cairo_surface_destroy);
    const std::shared_ptr<cairo_t> frame(cairo_create(picture.get()), &cairo_destroy);

    // The length is given because the text contains zero bytes. These 12 bytes and the five
    // numbers below make up the header of 32 bytes, the 0x20 in it.
    std::string file("DKIF\0\0\x20\0VP80", 12);
    Append(file, {Width | Height << 16, FramesPerSecond, 1, frames, 0});
    for (std::uint32_t i = 0; i < frames; ++i) {
        PaintFrame(frame.get(), shots, title, static_cast<double>(i) / FramesPerSecond);
        Convert(picture.get(), *image);
        if (vpx_codec_encode(&codec, image.get(), i, 1, 0, VPX_DL_REALTIME)) throw Error(vpx_codec_error(&codec));
        vpx_codec_iter_t place = nullptr;
        while (const vpx_codec_cx_pkt_t* packet = vpx_codec_get_cx_data(&codec, &place)) {
            if (packet->kind != VPX_CODEC_CX_FRAME_PKT) continue;
            // Each frame is preceded by its size and a 64-bit time, written as two numbers with
            // the low half first.
            Append(file, {static_cast<std::uint32_t>(packet->data.frame.sz), i, 0});
            file.append(static_cast<const char*>(packet->data.frame.buf), packet->data.frame.sz);
        }
    }
    vpx_codec_destroy(&codec);
    return file;
}

}  // namespace

int main(int count, char** words) {
    if (count != 4) {
        std::cerr << "film SOURCES WORDMARK OUT\n\nMakes the short film with which the game begins.\n";
        return 2;
    }
    try {
        // The film is complete in memory before the file is opened, so a failure while drawing or
        // encoding leaves an existing file as it was.
        const std::string film = Shoot(DrawShots(words[1]), DrawTitle(Disk::Read(words[2])));
        if (!(std::ofstream(words[3], std::ios::binary) << film)) throw Error(std::string("can't write ") + words[3]);
        return 0;
    } catch (const std::exception&) {
        std::cerr << Describe(std::current_exception()) << "\n";
        return 1;
    }
}
