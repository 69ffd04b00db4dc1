/*
 * Opens one face of a font file on demand, with HarfBuzz for shapes and measures and with FreeType
 * for drawing. The public methods go through Open, which does its work once. ForDrawing opens the
 * FreeType face later and separately, and only when HarfBuzz could read the file.
 */
#include "engine/Draw/Text/Typeface.h"

#include <ft2build.h>
#include FT_FREETYPE_H
#include "engine/Core/Log.h"

#include <hb-ot.h>
#include <hb.h>
#include <utility>

namespace {

/// Never destroyed: faces may be closed very late.
FT_Library Library() {
    // Shared by all faces and started at the first one that is to be drawn.
    static const FT_Library library = [] {
        FT_Library made = nullptr;
        if (FT_Init_FreeType(&made) != 0) Log::Error("Text", "the font library doesn't start; no text will be seen");
        return made;
    }();
    return library;
}

}  // namespace

Typeface::Typeface(std::string file, int face) : _file(std::move(file)), _face(face) {}

Typeface::~Typeface() {
    if (_shaping) hb_font_destroy(_shaping);
    if (_drawing) FT_Done_Face(_drawing);
}

void Typeface::Open() {
    if (_isOpen) return;
    // Set before the attempt, so that a file that can't be read is reported once and not opened
    // again.
    _isOpen = true;
    hb_blob_t* const blob = hb_blob_create_from_file_or_fail(_file.c_str());
    const bool isFont = blob && static_cast<unsigned>(_face) < hb_face_count(blob);
    if (!isFont) {
        Log::Error("Text", "{}: {}", _file, blob ? "holds no such font" : "can't be read");
        hb_blob_destroy(blob);
        return;
    }
    hb_face_t* const face = hb_face_create(blob, static_cast<unsigned>(_face));
    // The face holds its own reference to the blob, and the font one to the face, so the local
    // references are given back here and below.
    hb_blob_destroy(blob);
    _shaping = hb_font_create(face);
    _isColoured = hb_ot_color_has_png(face) || hb_ot_color_has_layers(face);
    hb_font_extents_t reach;
    if (hb_font_get_h_extents(_shaping, &reach)) {
        const auto size = static_cast<float>(hb_face_get_upem(face));
        _ascent = static_cast<float>(reach.ascender) / size;
        // The file counts downwards as negative. With 1000 units, 900 and -250 become 0.9 and
        // 0.25.
        _descent = -static_cast<float>(reach.descender) / size;
    }
    hb_face_destroy(face);
}

hb_font_t* Typeface::ForShaping() {
    Open();
    return _shaping;
}

FT_FaceRec_* Typeface::ForDrawing() {
    // One attempt only: after a failure this keeps returning null.
    if (_hasTriedDrawing || !ForShaping()) return _drawing;
    _hasTriedDrawing = true;
    if (FT_New_Face(Library(), _file.c_str(), _face, &_drawing) != 0) {
        _drawing = nullptr;
        Log::Error("Text", "{}: its letters can't be drawn", _file);
    }
    return _drawing;
}

bool Typeface::Has(char32_t letter) {
    hb_codepoint_t glyph;
    return ForShaping() && hb_font_get_nominal_glyph(_shaping, letter, &glyph);
}

bool Typeface::IsColoured() {
    Open();
    return _isColoured;
}

float Typeface::Ascent() {
    Open();
    return _ascent;
}

float Typeface::Descent() {
    Open();
    return _descent;
}
