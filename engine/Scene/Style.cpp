/*
 * Turns style elements into values that are looked up by name. Read goes through a file from top
 * to bottom and ReadOne stores each element by its kind; an element of none of the fixed kinds is
 * a look, a list of attributes kept as text. The maps are shared by all calls, so several files
 * add up, and a name read again replaces its earlier value. Order matters, since an element can
 * use only what was read before it. The Find functions throw for an unknown name, except FindLook,
 * which returns null.
 */
#include "engine/Scene/Style.h"

#include "engine/Assets/Resources.h"
#include "engine/Scene/Xml.h"

#include <algorithm>
#include <fmt/format.h>

namespace {

// With std::less<> a string_view can be looked up without building a string first.
template <class T>
using ByName = std::map<std::string, T, std::less<>>;

ByName<Color> colors;
// Reading a gradient again puts a new one in the map; whoever holds the old one keeps it
// unchanged.
ByName<GradientRef> gradients;
ByName<Shadow> shadows;
ByName<TextStyle> texts;
ByName<double> numbers;
ByName<std::vector<Style::Attribute>> looks;

template <class T>
const T& Find(const ByName<T>& things, std::string_view name, const char* kind) {
    const auto found = things.find(name);
    if (found == things.end()) throw Error("the style has no " + std::string(kind) + " \"" + std::string(name) + "\"");
    return found->second;
}

// Only an absent attribute gives `missing`; one that is there but empty still goes to ReadNumber.
double Number(const pugi::xml_node& node, const char* name, double missing = 0) {
    const pugi::xml_attribute attribute = node.attribute(name);
    return attribute ? FieldHelp::ReadNumber(attribute.value()) : missing;
}

Gradient ReadGradient(const pugi::xml_node& node) {
    Gradient gradient;
    gradient.Angle = static_cast<float>(Number(node, "angle", 90));
    const auto tints = FieldHelp::Words(node.attribute("colors").value());
    const auto stops = FieldHelp::Words(node.attribute("stops").value());
    if (tints.size() < 2 || tints.size() > 4) throw Error("expected two to four colours");
    if (!stops.empty() && stops.size() != tints.size()) throw Error("expected a stop for each colour");
    for (std::size_t i = 0; i < tints.size(); ++i) {
        // Without stops the colours are spread evenly: three of them get 0, 0.5 and 1. The check
        // for at least two colours also keeps the divisor above zero.
        const double at = stops.empty() ? static_cast<double>(i) / static_cast<double>(tints.size() - 1)
                                        : FieldHelp::ReadNumber(stops[i]);
        gradient.Stops.push_back({static_cast<float>(at), FieldHelp::ReadColor(tints[i])});
    }
    return gradient;
}

Shadow ReadShadow(const pugi::xml_node& node) {
    const auto offset = FieldHelp::Words(node.attribute("offset").value());
    if (offset.size() != 2) throw Error("expected an offset of two numbers");
    Shadow shadow;
    shadow.Offset = {static_cast<float>(FieldHelp::ReadNumber(offset[0])),
                     static_cast<float>(FieldHelp::ReadNumber(offset[1]))};
    shadow.Blur = static_cast<float>(Number(node, "blur"));
    shadow.Tint =
        FieldHelp::ReadColor(node.attribute("color").value()).WithAlpha(static_cast<float>(Number(node, "alpha", 1)));
    return shadow;
}

TextStyle ReadText(const pugi::xml_node& node) {
    TextStyle text;
    if (node.attribute("font")) text.Font = node.attribute("font").value();
    text.Size = static_cast<float>(Number(node, "size", text.Size));
    // Must come after Size, from which the default follows: size 40 without a line gives 56.
    text.LineHeight = static_cast<float>(Number(node, "line", text.Size * 1.4));
    text.Weight = static_cast<int>(Number(node, "weight", text.Weight));
    text.Tracking = static_cast<float>(Number(node, "tracking"));
    text.Tabular = node.attribute("tabular").as_bool();
    return text;
}

void ReadFont(const pugi::xml_node& node) {
    const std::string file = node.attribute("file").value();
    // An empty result means that the font isn't among the resources; the path is then taken below
    // the system's font folder.
    const std::string packaged = Resources::Find("Fonts/" + file, "");
    Fonts::Add(node.attribute("name").value(), static_cast<int>(Number(node, "weight", 400)),
               packaged.empty() ? "/usr/share/fonts/" + file : packaged, node.attribute("fallback").as_bool(),
               static_cast<int>(Number(node, "face")));
}

void ReadOne(const pugi::xml_node& node) {
    const std::string_view kind = node.name();
    const std::string name = node.attribute("name").value();
    if (name.empty()) throw Error("expected a name");
    if (kind == "Font") {
        ReadFont(node);
    } else if (kind == "Color") {
        colors[name] = FieldHelp::ReadColor(node.attribute("value").value());
    } else if (kind == "Gradient") {
        gradients[name] = std::make_shared<Gradient>(ReadGradient(node));
    } else if (kind == "Shadow") {
        shadows[name] = ReadShadow(node);
    } else if (kind == "Text") {
        texts[name] = ReadText(node);
    } else if (kind == "Number") {
        numbers[name] = Number(node, "value");
    } else {
        // The key joins both names, as in "Button.Primary", so different elements can each have a
        // look called "Primary".
        auto& look = looks[std::string(kind) + "." + name];
        // A look that is read again starts from nothing and doesn't mix with its former
        // attributes.
        look.clear();
        if (const auto like = node.attribute("like")) {
            const auto* other = Style::FindLook(kind, like.value());
            if (!other) throw Error(fmt::format("there is no look \"{}\" above", like.value()));
            // Copied as it is now, so a later change to the other look doesn't reach this one. The
            // element's own attributes are added behind the copied ones, and as templates set them
            // in this order, the own value wins.
            look = *other;
        }
        for (const auto& attribute : node.attributes()) {
            const std::string_view field = attribute.name();
            if (field != "name" && field != "like") look.push_back({attribute.name(), attribute.value()});
        }
    }
}

}  // namespace

void Style::Read(std::string_view xml, std::string_view fileName) {
    // Set before the first element is read, so that values in this same file can already use names
    // from further up. An unknown name leaves the result untouched and gives false.
    FieldHelp::FindColor = [](std::string_view name, ::Color& color) {
        const auto found = colors.find(name);
        if (found != colors.end()) color = found->second;
        return found != colors.end();
    };
    FieldHelp::FindNumber = [](std::string_view name, double& number) {
        const auto found = numbers.find(name);
        if (found != numbers.end()) number = found->second;
        return found != numbers.end();
    };

    const XmlFile file(xml, fileName);
    for (const pugi::xml_node& node : file.Root().children()) {
        if (node.type() != pugi::node_element) continue;
        // Each element has its own try, so a mistake costs only that element and the rest of the
        // file is still read.
        try {
            ReadOne(node);
        } catch (const Error& error) {
            file.Complain(node, error.what());
        }
    }
}

// Read takes any element it doesn't know for a look, so a misspelt one goes unnoticed there.
void Style::CheckElements(std::string_view xml, std::string_view fileName) {
    static constexpr std::string_view kinds[] = {"Font", "Color", "Gradient", "Shadow", "Text", "Number", "Object"};
    const XmlFile file(xml, fileName);
    for (const pugi::xml_node& node : file.Root().children()) {
        const std::string_view kind = node.name();
        if (node.type() == pugi::node_element && std::ranges::count(kinds, kind) == 0 && !ClassInfo::Find(kind))
            file.Complain(node, "there is no component or kind of style of this name");
    }
}

Color Style::FindColor(std::string_view name) {
    return Find(colors, name, "colour");
}
GradientRef Style::FindGradient(std::string_view name) {
    return Find(gradients, name, "gradient");
}
Shadow Style::FindShadow(std::string_view name) {
    return Find(shadows, name, "shadow");
}
TextStyle Style::FindText(std::string_view name) {
    return Find(texts, name, "text style");
}
float Style::FindNumber(std::string_view name) {
    return static_cast<float>(Find(numbers, name, "number"));
}

const std::vector<Style::Attribute>* Style::FindLook(std::string_view element, std::string_view name) {
    const auto found = looks.find(std::string(element) + "." + std::string(name));
    // Points into the map, whose entries keep their place when others are added. The list itself
    // changes, though, when Read meets the same look again.
    return found == looks.end() ? nullptr : &found->second;
}
