#pragma once

#include <string>

struct hb_font_t;
struct FT_FaceRec_;

/// One face of a font file. The file is opened when the first letter is looked for, and only mapped, never copied.
class Typeface {
public:
    Typeface(std::string file, int face);
    ~Typeface();
    Typeface(const Typeface&) = delete;
    Typeface& operator=(const Typeface&) = delete;

    bool Has(char32_t letter);
    /// Whether its letters are pictures with colours of their own.
    bool IsColoured();
    /// How far letters reach above and below the line they stand on, in parts of the size.
    float Ascent();
    float Descent();

    /// Null when the file can't be read.
    hb_font_t* ForShaping();
    FT_FaceRec_* ForDrawing();

private:
    void Open();

    std::string _file;
    int _face;
    bool _isOpen = false;
    bool _isColoured = false;
    float _ascent = 1;
    float _descent = 0.3f;
    hb_font_t* _shaping = nullptr;
    FT_FaceRec_* _drawing = nullptr;
    bool _hasTriedDrawing = false;
};
