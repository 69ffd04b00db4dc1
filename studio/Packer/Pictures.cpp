/*
 * Composes pictures of people and places as SVG text and returns them as Drawings, which are
 * encoded elsewhere. A picture of a person is stacked from back to front: the coloured ground or a
 * place from the kit, then the figure that the kit draws. Page wraps the stack and gives it its
 * size and format. The figure's own backdrop part is emptied before it is drawn, as the ground or
 * the place stands in for it. The kit is held by reference and has to outlive this object.
 */
#include "studio/Packer/Pictures.h"

#include <fmt/format.h>

// The viewBox equals the size in pixels, so one unit of the content is one pixel. A picture that
// needs transparency has to ask for PNG.
static Drawing Page(int width, int height, std::string_view content, Drawing::Format format = Drawing::Format::Jpeg) {
    return {fmt::format("<svg xmlns=\"http://www.w3.org/2000/svg\" viewBox=\"0 0 {0} {1}\" width=\"{0}\" "
                        "height=\"{1}\">{2}</svg>",
                        width, height, content),
            width, height, format};
}

/// The person's own colour, lighter towards the top, and the two petals of the game's logo, large and faint.
std::string Pictures::Ground(const Figure& person, int width, int height, double petal) const {
    const auto colour = person.Colours.find("backdrop");
    const double x = width * 0.49;
    // The petals are drawn in units of `petal` around this origin. The longer one reaches about
    // 2.52 units up (2.05 * cos 42° + 1), so 2.38 lets the top edge cut its tip. With petal 160
    // the origin lies at 380.8, just above the bottom of a 384 icon.
    const double y = petal * 2.38;
    return fmt::format(
        "<linearGradient id=\"ground\" x2=\"0\" y2=\"1\"><stop stop-color=\"#fff\" stop-opacity=\".38\"/>"
        "<stop offset=\"1\" stop-color=\"#fff\" stop-opacity=\"0\"/></linearGradient>"
        "<rect width=\"{0}\" height=\"{1}\" fill=\"{2}\"/><rect width=\"{0}\" height=\"{1}\" fill=\"url(#ground)\"/>"
        "<g fill=\"#fff\" fill-opacity=\".16\" transform=\"translate({3} {4}) scale({5})\">"
        "<rect x=\"-1\" y=\"-2.45\" width=\"2\" height=\"3.45\" rx=\"1\" transform=\"rotate(-45)\"/>"
        "<rect x=\"-1\" y=\"-3.05\" width=\"2\" height=\"4.05\" rx=\"1\" transform=\"rotate(42)\"/></g>",
        width, height, colour == person.Colours.end() ? "#E9C9C4" : colour->second, x, y, petal);
}

// Takes the figure by value, so the caller's own keeps its backdrop part.
static Figure WithoutBackdrop(Figure person) {
    person.Parts["backdrop"] = {};
    return person;
}

Drawing Pictures::Card(const Figure& person) const {
    constexpr int width = 984, height = 1576;
    // At scale 1.2 a figure of 1000 by 1250 covers 1200 by 1500. Moved by -108 it overhangs both
    // sides equally, and moved by 76 it ends at the bottom edge.
    return Page(width, height,
                fmt::format("{}<g transform=\"translate({} {}) scale(1.2)\">{}</g>", Ground(person, width, height, 470),
                            (width - 1200) / 2, height - 1500, _kit.Draw(WithoutBackdrop(person), person.Look, "p")));
}

/// The figure is 1.42 times as wide as the frame and begins a little above it.
static std::string Closeup(const std::string& figure, int size) {
    // (1.42 - 1) / 2 = 0.21 centres the enlarged figure. For size 384 it moves by -80.64 and -57.6
    // and is scaled by 0.545.
    return fmt::format("<g transform=\"translate({} {}) scale({})\">{}</g>", -0.21 * size, -0.15 * size,
                       1.42 * size / 1000, figure);
}

Drawing Pictures::Icon(const Figure& person) const {
    constexpr int size = 384;
    return Page(size, size,
                Ground(person, size, size, 160) + Closeup(_kit.Draw(WithoutBackdrop(person), person.Look, "p"), size));
}

Drawing Pictures::Portrait(const Figure& person) const {
    constexpr int size = 480;
    // Ground and figure share one clipped group, so nothing is painted in the corners, and PNG
    // keeps them transparent.
    return Page(size, size,
                fmt::format("<clipPath id=\"round\"><circle cx=\"{0}\" cy=\"{0}\" r=\"{0}\"/></clipPath>"
                            "<g clip-path=\"url(#round)\">{1}{2}</g>",
                            size / 2, Ground(person, size, size, 200),
                            Closeup(_kit.Draw(WithoutBackdrop(person), person.Look, "p"), size)),
                Drawing::Format::Png);
}

Drawing Pictures::Photo(const Figure& person, const Json& photo) const {
    // Dressing comes first, so that a backdrop part is also emptied if the photo brings one.
    const Figure dressed = WithoutBackdrop(person.Dressed(photo));
    const std::string place = photo.at("place");
    const Light* light = _kit.FindLight(place);
    const int width = photo.at("size").at(0), height = photo.at("size").at(1);
    const Json paint = photo.value("paint", Json::object());
    std::string beside;
    for (const Json& thing : photo.value("beside", Json::array())) {
        // A thing is drawn as a figure with a single part; it keeps the person's colours but isn't
        // flipped with them.
        Figure alone = dressed;
        alone.Parts = {{"beside", {thing.at(0), thing.at(1)}}};
        alone.IsFlipped = false;
        beside += _kit.Draw(alone, "", "xb", light);
    }
    // The veil lies above the place but below the things and the person, so it tints the place
    // alone. The camera moves the person and not the things beside.
    return Page(
        width, height,
        _kit.DrawPlace(place, photo.at("view"), width, "x", _kit.IsMirroredFor(dressed, place), paint) +
            fmt::format("<rect width=\"{}\" height=\"{}\" fill=\"{}\" opacity=\"{}\"/>{}<g transform=\"{}\">{}</g>",
                        width, height, paint.value("haze", light->Veil), photo.value("veil", 0.15), beside,
                        photo.at("camera").get<std::string>(),
                        _kit.Draw(dressed, photo.value("look", "smile"), "xf", light)));
}

Drawing Pictures::Emotion(const Figure& person, std::string_view look, std::string_view place) const {
    constexpr int width = 1020, height = 1275;
    return Page(width, height,
                fmt::format("<g transform=\"scale({})\">{}</g>", width / 1000.0,
                            _kit.Draw(WithoutBackdrop(person), look, "p", _kit.FindLight(place))),
                Drawing::Format::Png);
}

Drawing Pictures::Place(std::string_view place, bool isMirrored) const {
    return Page(1080, 2340, _kit.DrawPlace(place, {0, 0, 1080}, 1080, "", isMirrored));
}
