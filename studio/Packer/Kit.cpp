/*
 * Builds people and places from pieces of SVG and colours them for the light of a place. The
 * constructor reads all pieces, colours and lights once, and the drawing methods only look them
 * up. Draw goes through Layers, takes the parts that the figure names and fills in the colours
 * from ColoursOf, while DrawPlace swaps colours within a finished drawing. Both return a group for
 * use inside a larger document. Draw leaves out parts that it can't find, so MissingPart is the
 * way to notice them.
 */
#include "studio/Packer/Kit.h"

#include "engine/Core/Error.h"
#include "studio/Packer/Disk.h"

#include <cmath>
#include <filesystem>
#include <fmt/format.h>

namespace fs = std::filesystem;

const std::vector<std::string> Kit::Looks = {"neutral", "smile",     "laugh",   "shy",
                                             "sad",     "surprised", "annoyed", "flirty"};

namespace {

// Tells which move of the figure a layer shares, so that all parts of the head turn together.
enum class Follows { Nothing, Head, Body };

// Kind is both the folder of the part's files and its key in Figure::Parts. Layers with HasLooks
// have a separate file for each look.
struct Layer {
    std::string_view Kind;
    Follows What;
    bool HasLooks = false;
};

/// From the back to the front.
constexpr Layer Layers[] = {
    {"backdrop", Follows::Nothing},  {"beside", Follows::Nothing},  {"hair-back", Follows::Head},
    {"clothes-back", Follows::Body}, {"neck", Follows::Body},       {"clothes", Follows::Body},
    {"necklace", Follows::Body},     {"ears", Follows::Head},       {"face", Follows::Head},
    {"marks", Follows::Head},        {"beard", Follows::Head},      {"nose", Follows::Head},
    {"mouth", Follows::Head, true},  {"eyes", Follows::Head, true}, {"brows", Follows::Head, true},
    {"glasses", Follows::Head},      {"earring", Follows::Head},    {"hair-front", Follows::Head},
    {"hat", Follows::Head},          {"prop", Follows::Body},       {"light", Follows::Nothing},
};

// Channel 1 of "#FF5E7A" is "5E", so 94. The positions are fixed, so the text needs a # and six
// digits.
int Channel(const std::string& colour, int i) {
    return std::stoi(colour.substr(1 + 2 * i, 2), nullptr, 16);
}

// Gain scales a channel, and lift moves it towards 255 by a share of the distance: 155 with gain
// 0.8 and lift 0.1 becomes 124 + 10 = 134, "86". A gain above 1 may pass 255, hence the clamp.
std::string Tone(const std::string& colour, const std::array<double, 3>& gain, double lift) {
    std::string tone = "#";
    for (int i = 0; i < 3; ++i) {
        const int from = Channel(colour, i);
        const double to = std::nearbyint(from * gain[i] + (255 - from) * lift);
        tone += fmt::format("{:02X}", static_cast<int>(std::clamp(to, 0.0, 255.0)));
    }
    return tone;
}

/// The factors between two colours.
std::array<double, 3> Gain(const std::string& from, const std::string& to) {
    // From 100 to 150 the factor is 1.5. A channel of 0 counts as 1, to avoid dividing by zero.
    std::array<double, 3> gain{};
    for (int i = 0; i < 3; ++i)
        gain[i] = Channel(to, i) / std::max(1.0, static_cast<double>(Channel(from, i)));
    return gain;
}

// Adds to the colours and overwrites those with the same name. The length is checked as well
// because Channel relies on it.
void ReadColours(const Json& json, std::map<std::string, std::string, std::less<>>& colours) {
    for (const auto& [name, value] : json.items()) {
        Color colour;
        const auto& text = value.get_ref<const std::string&>();
        if (text.size() != 7 || text[0] != '#' || !Color::Parse(text, colour))
            throw Error(fmt::format("\"{}\" is no colour such as \"#FF5E7A\"", text));
        colours[name] = text;
    }
}

// The search goes on behind the inserted text. DrawPlace inserts text that contains the searched
// one, which would otherwise be found again without end.
void Replace(std::string& text, std::string_view from, std::string_view to) {
    for (std::size_t at = text.find(from); at != std::string::npos; at = text.find(from, at + to.size()))
        text.replace(at, from.size(), to);
}

}  // namespace

Figure Figure::Read(const Json& json) {
    return Figure().Dressed(json);
}

// Returns a changed copy. What the JSON doesn't mention stays, and parts and colours are replaced
// one by one. A part is a name or a pair of name and move; a name alone drops the earlier move,
// and an empty name takes the part off.
Figure Figure::Dressed(const Json& json) const {
    Figure figure = *this;
    if (json.contains("parts")) {
        for (const auto& [kind, part] : json["parts"].items()) {
            if (part.is_array())
                figure.Parts[kind] = {part.at(0), part.at(1)};
            else
                figure.Parts[kind] = {part, ""};
        }
    }
    if (json.contains("colours")) ReadColours(json["colours"], figure.Colours);
    figure.Look = json.value("look", figure.Look);
    figure.Head = json.value("head", figure.Head);
    figure.Body = json.value("body", figure.Body);
    figure.IsFlipped = json.value("flip", figure.IsFlipped);
    return figure;
}

Kit::Kit(const std::string& folder) {
    for (const auto& file : fs::recursive_directory_iterator(folder + "/parts")) {
        if (file.path().extension() != ".svg") continue;
        // "parts/mouth/full-smile.svg" gets the key "mouth/full-smile", the form that FindPart
        // puts together.
        _parts[file.path().parent_path().filename().string() + "/" + file.path().stem().string()] =
            Disk::Read(file.path());
    }

    const Json colours = ParseJson(Disk::Read(folder + "/parts/colours.json"));
    ReadColours(colours.at("fixed"), _fixed);
    for (const auto& [name, step] : colours.at("steps").items())
        _steps.push_back({name, step.at(0), step.at(1), step.at(2)});

    const Json lights = ParseJson(Disk::Read(folder + "/places/lights.json"));
    for (const auto& [place, light] : lights.items()) {
        _lights[place] = {light.at("gain"), light.at("lift"), light.at("rim"),
                          light.at("veil"), light.at("from"), light.at("paint")};
        // Each light needs a drawing of its place, or reading throws. So every name in _places is
        // also in _lights, which DrawPlace relies on.
        const std::string svg = Disk::Read(folder + "/places/" + place + ".svg");
        // Keeps only what is inside the outer svg element. That element must come first in the
        // file, as the cut begins after the first '>'.
        const std::size_t start = svg.find('>') + 1;
        _places[place] = svg.substr(start, svg.rfind("</svg>") - start);
    }

    const Json emoji = ParseJson(Disk::Read(folder + "/../assets/Settings/Emoji.json"));
    for (const auto& [name, letters] : emoji.items())
        _emoji.insert(name);
}

const Light* Kit::FindLight(std::string_view place) const {
    const auto found = _lights.find(place);
    return found == _lights.end() ? nullptr : &found->second;
}

std::vector<std::string> Kit::Places() const {
    std::vector<std::string> names;
    for (const auto& [name, light] : _lights)
        names.push_back(name);
    return names;
}

const std::string* Kit::FindPart(std::string_view kind, std::string_view name, std::string_view look) const {
    const auto found = _parts.find(fmt::format("{}/{}{}{}", kind, name, look.empty() ? "" : "-", look));
    return found == _parts.end() ? nullptr : &found->second;
}

// Returns the first problem, or an empty text: the kind alone if no layer has it, otherwise kind
// and name. For parts with looks, only "neutral" is looked up.
std::string Kit::MissingPart(const Figure& figure) const {
    for (const auto& [kind, part] : figure.Parts) {
        if (part.Name.empty()) continue;
        const Layer* layer = std::ranges::find(Layers, kind, &Layer::Kind);
        if (layer == std::end(Layers)) return kind;
        if (FindPart(kind, part.Name, layer->HasLooks ? "neutral" : "")) continue;
        // Some hair has no part behind the head, and some clothes have none behind the neck.
        if (kind.ends_with("-back") && FindPart(kind == "hair-back" ? "hair-front" : "clothes", part.Name, ""))
            continue;
        return kind + " " + part.Name;
    }
    return "";
}

Kit::Colours Kit::ColoursOf(const Figure& figure, const Light* light) const {
    Colours colours = figure.Colours;
    // Inserting keeps existing entries, so the figure's own colours win over the fixed ones.
    colours.insert(_fixed.begin(), _fixed.end());
    // Steps are derived in order, so a base must be a known colour or an earlier step. They come
    // before the light, which then tones base and step alike.
    for (const Step& step : _steps)
        if (!figure.Colours.contains(step.Name)) colours[step.Name] = Tone(colours.at(step.Base), step.Gain, step.Lift);
    if (!light) return colours;
    for (auto& [name, colour] : colours)
        colour = Tone(colour, light->Gain, light->Lift);
    // Set after the loop, so the light doesn't tone its own rim.
    colours["rim"] = light->Rim;
    return colours;
}

std::string Kit::Draw(const Figure& figure, std::string_view look, std::string_view id, const Light* light) const {
    const Colours colours = ColoursOf(figure, light);
    std::string svg;
    // Mirrors within a width of 1000: x becomes 1000 - x, so 300 moves to 700.
    if (figure.IsFlipped) svg += "<g transform=\"matrix(-1 0 0 1 1000 0)\">";
    for (const Layer& layer : Layers) {
        const auto part = figure.Parts.find(layer.Kind);
        if (part == figure.Parts.end() || part->second.Name.empty()) continue;
        const std::string* drawing = FindPart(layer.Kind, part->second.Name, layer.HasLooks ? look : "");
        if (!drawing) continue;

        // SVG applies the last transform first: the part makes its own move, then follows the head
        // or body.
        std::string move = layer.What == Follows::Head ? figure.Head : layer.What == Follows::Body ? figure.Body : "";
        if (!move.empty() && !part->second.Move.empty()) move += " ";
        move += part->second.Move;
        svg += move.empty() ? "<g>" : "<g transform=\"" + move + "\">";

        // {skin-shade} becomes a colour, {id} a word that is different for each figure, as the names of clips must be.
        std::size_t from = 0;
        // Every '{' in a part starts a placeholder, so parts can't contain style rules with
        // braces.
        for (std::size_t at; (at = drawing->find('{', from)) != std::string::npos;) {
            const std::size_t end = drawing->find('}', at);
            const std::string_view name = std::string_view(*drawing).substr(at + 1, end - at - 1);
            svg.append(*drawing, from, at - from);
            if (name == "id") {
                svg += id;
            } else {
                const auto colour = colours.find(name);
                if (colour == colours.end())
                    throw Error(fmt::format("{} {}: there is no colour \"{}\"", layer.Kind, part->second.Name, name));
                svg += colour->second;
            }
            from = end + 1;
        }
        svg.append(*drawing, from);
        svg += "</g>";
    }
    if (figure.IsFlipped) svg += "</g>";
    return svg;
}

std::string Kit::DrawPlace(std::string_view place, const std::array<double, 3>& view, double width, std::string_view id,
                           bool isMirrored, const Json& paint) const {
    const auto found = _places.find(place);
    if (found == _places.end()) throw Error(fmt::format("there is no place \"{}\"", place));
    std::string drawing = found->second;
    const auto& things = _lights.find(place)->second.Paint;
    Colours colours;
    ReadColours(paint, colours);
    for (const auto& [name, colour] : colours) {
        if (name == "haze") continue;  // it lies over the place, see Pictures::Photo
        const auto tones = things.find(name);
        if (tones == things.end()) throw Error(fmt::format("nothing in \"{}\" is painted by \"{}\"", place, name));
        // The other tones keep their ratio to the first one.
        const std::array<double, 3> gain = Gain(tones->second.front(), colour);
        // With the quotes, only whole attribute values match, and they must be written exactly as
        // in the list of tones.
        for (const std::string& tone : tones->second)
            Replace(drawing, "\"" + tone + "\"", "\"" + Tone(tone, gain, 0) + "\"");
    }
    // Renames the ids in the place and the references to them alike, so that several places can
    // share a document.
    Replace(drawing, fmt::format("{}-", place), fmt::format("{}{}-", id, place));
    // The view is left, top and width. With {180, 300, 720} and width 1080 the scale is 1.5, and
    // the point (540, 660) lands on (540, 540). Mirroring is applied first, so the view cuts from
    // the mirrored place. Subtracting from 0 avoids "-0" in the text.
    return fmt::format("<g transform=\"scale({:.4f}) translate({} {}){}\">{}</g>", width / view[2], 0 - view[0],
                       0 - view[1], isMirrored ? " matrix(-1 0 0 1 1080 0)" : "", drawing);
}

bool Kit::IsMirroredFor(const Figure& figure, std::string_view place) const {
    const Light* light = FindLight(place);
    // A figure that looks left needs light from the left, so a place lit from the right is
    // mirrored for it. Light from the middle suits both sides, and an unknown place is never
    // mirrored.
    return light && light->From != "middle" && light->From != (figure.LooksLeft() ? "left" : "right");
}
