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

/// How a person is composed: the parts they are made of and the few colours that all others follow from.
struct Figure {
    struct Part {
        std::string Name;
        std::string Move;  // on top of how head or body stand
    };

    std::map<std::string, Part, std::less<>> Parts;  // by kind, "hair-front"
    std::map<std::string, std::string, std::less<>> Colours;
    std::string Look = "neutral";
    std::string Head;
    std::string Body;
    bool IsFlipped = false;

    static Figure Read(const Json& json);
    /// The same person in other clothes: what the JSON names takes the place of their own.
    Figure Dressed(const Json& json) const;
    bool LooksLeft() const { return !IsFlipped; }
};

/// How a place colours whoever stands in it.
struct Light {
    std::array<double, 3> Gain{1, 1, 1};
    double Lift = 0;
    std::string Rim;
    std::string Veil;  // pushes the place back behind a person
    std::string From;  // "left", "right" or "middle"
    /// What can be painted in another colour, and all of its tones: "wall".
    std::map<std::string, std::vector<std::string>, std::less<>> Paint;
};

/// The drawings that every picture is composed of: parts of people, and places. Everything is read once.
class Kit {
public:
    static const std::vector<std::string> Looks;

    /// The folder that holds "parts" and "places".
    /// The emoji come from the game's own list, beside that folder.
    explicit Kit(const std::string& folder);

    const Light* FindLight(std::string_view place) const;
    std::vector<std::string> Places() const;
    /// The names that a text may use as "<sprite name=wink>".
    const std::set<std::string, std::less<>>& Emoji() const { return _emoji; }
    /// What the figure names and the kit doesn't have, as "hair-front wavy"; empty when all is well.
    std::string MissingPart(const Figure& figure) const;

    /// The person as SVG in a space of 1000 × 1250, without a ground. `id` is one word for each figure on a page.
    std::string Draw(const Figure& figure, std::string_view look, std::string_view id,
                     const Light* light = nullptr) const;
    /// A piece of a place (left, top and width in its 1080 × 2340), drawn `width` wide. `paint` gives things in it
    /// another colour than their own, {"wall": "#A9C4D0"}.
    std::string DrawPlace(std::string_view place, const std::array<double, 3>& view, double width, std::string_view id,
                          bool isMirrored, const Json& paint = Json::object()) const;
    /// People look towards the light; where it comes from the other side, the place is turned and not the person.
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
    std::map<std::string, std::string, std::less<>> _places;  // what stands inside their <svg>
    std::map<std::string, Light, std::less<>> _lights;
    std::set<std::string, std::less<>> _emoji;
    Colours _fixed;
    std::vector<Step> _steps;
};
