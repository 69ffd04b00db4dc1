#pragma once

#include "engine/Core/Geometry.h"
#include "engine/Core/Json.h"

#include <array>
#include <map>
#include <optional>
#include <set>
#include <string>
#include <string_view>
#include <vector>

/// The looks of a person: the parts of the drawing, and the few colours from which all others are calculated.
struct Figure {
    struct Part {
        std::string Name;
        std::string Move;  // in addition to the usual position of head or body
    };

    std::map<std::string, Part, std::less<>> Parts;  // by kind, "hair-front"
    std::map<std::string, std::string, std::less<>> Colours;
    std::string Look = "neutral";
    std::string Head;
    std::string Body;
    bool IsFlipped = false;

    static Figure Read(const Json& json);
    /// The same person in other clothes: the members of the JSON replace the person's own.
    Figure Dressed(const Json& json) const;
    bool LooksLeft() const { return !IsFlipped; }
};

/// How a place colours the people in it.
struct Light {
    std::array<double, 3> Gain{1, 1, 1};
    double Lift = 0;
    std::string Rim;
    std::string Veil;  // covers the place behind a person, so that it looks further away
    std::string From;  // "left", "right" or "middle"
    /// The things that can be painted in another colour, and all of their tones: "wall".
    std::map<std::string, std::vector<std::string>, std::less<>> Paint;
};

/// The drawings from which all pictures are composed: parts of people, and places. Each file is read once.
class Kit {
public:
    static const std::vector<std::string> Looks;

    /// `folder` holds "parts" and "places".
    /// The emoji are read from the game's own list, beside that folder.
    explicit Kit(const std::string& folder);

    const Light* FindLight(std::string_view place) const;
    std::vector<std::string> Places() const;
    /// The names that a text may use as "<sprite name=wink>".
    const std::set<std::string, std::less<>>& Emoji() const { return _emoji; }
    /// The part that the figure names and the kit lacks, as "hair-front wavy"; empty when there is none.
    std::string MissingPart(const Figure& figure) const;

    /// The person as SVG in a space of 1000 × 1250, without a background. `id` is a word that is different for each
    /// figure on a page.
    std::string Draw(const Figure& figure, std::string_view look, std::string_view id,
                     const Light* light = nullptr) const;
    /// A part of a place (left, top and width in its 1080 × 2340), drawn `width` wide. `paint` changes the colour of
    /// things in it, {"wall": "#A9C4D0"}.
    std::string DrawPlace(std::string_view place, const std::array<double, 3>& view, double width, std::string_view id,
                          bool isMirrored, const Json& paint = Json::object()) const;
    /// People look towards the light. If it comes from the other side, the place is mirrored, not the person.
    bool IsMirroredFor(const Figure& figure, std::string_view place) const;

private:
    struct Step {
        std::string Name;
        std::string Base;
        std::array<double, 3> Gain;
        double Lift;
    };
    using Colours = std::map<std::string, std::string, std::less<>>;

    const std::string* FindPart(std::string_view kind, std::string_view name, std::string_view look) const;
    Colours ColoursOf(const Figure& figure, const Light* light) const;

    std::map<std::string, std::string, std::less<>> _parts;   // "eyes/almond-smile"
    std::map<std::string, std::string, std::less<>> _places;  // the content of their <svg>
    std::map<std::string, Light, std::less<>> _lights;
    std::set<std::string, std::less<>> _emoji;
    Colours _fixed;
    std::vector<Step> _steps;
};
