/*
 * Builds trees of objects from XML templates. ReadFile keeps each parsed template in a map until
 * ForgetAll, and a TemplateBuilder makes one copy from it, going down the elements with
 * BuildElement. An element's attributes are gathered in one list from the weakest to the strongest
 * and set in that order, so the last value wins. Those for the placement are collected in a
 * PlacementReader and applied together, and references to other elements are put off until the
 * whole tree stands. Only then does the finished tree get its parent.
 */
#include "engine/Scene/Template.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/Log.h"
#include "engine/Scene/Anchor.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Xml.h"

#include <fmt/format.h>
#include <map>

namespace {

// Shared pointers, so a build under way keeps its files even if ForgetAll empties the map.
std::map<std::string, std::shared_ptr<const XmlFile>, std::less<>> files;

/// Replaces a template that can't be read.
std::shared_ptr<const XmlFile> StandIn() {
    return std::make_shared<XmlFile>("<Object/>", "stand-in");
}

std::shared_ptr<const XmlFile> ReadFile(std::string_view path) {
    if (const auto found = files.find(path); found != files.end()) return found->second;
    std::shared_ptr<const XmlFile> file;
    try {
        const std::string name = std::string(path) + ".xml";
        file = std::make_shared<XmlFile>(Resources::ReadText(name), name);
    } catch (const Error& error) {
        Log::Error("Template", "{}", error.what());
    }
    return files[std::string(path)] = file && file->Root() ? file : StandIn();
}

/// Reads the attributes of an element that set its placement.
class PlacementReader {
public:
    // Gives false for a name that is no part of the placement and throws for a value that can't be
    // read. Values are only kept here until Apply; a name taken again replaces its earlier value,
    // so a look gives way to the element's own attribute.
    bool Take(std::string_view name, std::string_view text) {
        static constexpr std::string_view names[] = {"anchor", "stretch", "margin", "x",       "y",     "size",
                                                     "width",  "height",  "pivot",  "anchors", "scale", "rotation"};
        if (std::find(std::begin(names), std::end(names), name) == std::end(names)) return false;
        if (name == "anchor") {
            _anchor = As<Anchor>(text).Point;
        } else if (name == "stretch") {
            if (text != "all" && text != "width" && text != "height" && text != "none")
                FieldHelp::Expected("all, width, height or none", text);
            _isWide = text == "all" || text == "width";
            _isHigh = text == "all" || text == "height";
        } else if (name == "margin") {
            _margin = As<Vec4>(text);
        } else if (name == "x") {
            _position.X = Number(text);
        } else if (name == "y") {
            _position.Y = Number(text);
        } else if (name == "size") {
            const auto words = FieldHelp::Words(text);
            if (words.size() != 1 && words.size() != 2) FieldHelp::Expected("one or two numbers, or \"fit\"", text);
            // A single word counts for both lengths, being front and back at once: "80" gives 80
            // by 80, while "80 fit" gives a width of 80 and leaves the height to the content.
            _width = Length(words.front());
            _height = Length(words.back());
        } else if (name == "width") {
            _width = Length(text);
        } else if (name == "height") {
            _height = Length(text);
        } else if (name == "pivot") {
            _pivot = As<Vec2>(text);
        } else if (name == "anchors") {
            _anchors = As<Vec4>(text);
        } else if (name == "scale") {
            _scale = As<Vec2>(text);
        } else {
            _rotation = Number(text);
        }
        return true;
    }

    // Runs after all attributes are in, because they depend on each other in whatever order they
    // were written: the pivot defaults to the anchor, and a stretch needs both the margin and the
    // pivot.
    void Apply(Placement& place) const {
        const Vec2 anchor = _anchor.value_or(Vec2{0.5f, 0.5f});
        Vec2 min = _anchors ? Vec2{_anchors->X, _anchors->Y} : anchor;
        Vec2 max = _anchors ? Vec2{_anchors->Z, _anchors->W} : anchor;
        Vec2 delta{_width.value_or(100), _height.value_or(100)};
        Vec2 position = _position;
        const Vec2 pivot = _pivot.value_or(anchor);
        if (_isWide) {
            min.X = 0, max.X = 1;
            // With anchors at 0 and 1 the size is counted from the parent's, so margins make it
            // smaller. With 20 on the near side, 30 on the far side and a pivot of 0.5, delta is
            // -50 and the position moves by 20 - 25 = -5; with a pivot of 0 it moves by 20.
            delta.X = -_margin.X - _margin.Z;
            position.X += _margin.X + delta.X * pivot.X;
        }
        if (_isHigh) {
            min.Y = 0, max.Y = 1;
            delta.Y = -_margin.Y - _margin.W;
            position.Y += _margin.Y + delta.Y * pivot.Y;
        }
        place.SetAnchors(min, max);
        place.SetPivot(pivot);
        place.SetSizeDelta(delta);
        // A length that isn't given was set to 100 above; this tells the placement which lengths
        // are open.
        place.SetOpen(!_width, !_height);
        place.SetPosition(position);
        place.SetScale(_scale);
        place.SetRotation(_rotation);
    }

private:
    static float Number(std::string_view text) { return static_cast<float>(FieldHelp::ReadNumber(text)); }
    /// "fit" is the same as no value: the content decides about the length.
    static std::optional<float> Length(std::string_view text) {
        // Giving no value also undoes an earlier one: a look's width of 200 followed by the
        // element's own "fit" leaves the width open again.
        if (text == "fit") return std::nullopt;
        return Number(text);
    }
    template <class T>
    static T As(std::string_view text) {
        // The types of a placement hold no references to other elements, so their context has
        // nothing to do.
        struct : FieldContext {
            void ResolveLater(std::string_view, const ClassInfo&, std::function<void(Referable*)>) override {}
        } nothing;
        T value;
        FieldForm<T>::Read(text, value, nothing);
        return value;
    }

    std::optional<Vec2> _anchor;
    std::optional<Vec2> _pivot;
    std::optional<Vec4> _anchors;
    bool _isWide = false;
    bool _isHigh = false;
    Vec4 _margin;
    Vec2 _position;
    std::optional<float> _width;
    std::optional<float> _height;
    Vec2 _scale{1, 1};
    float _rotation = 0;
};

/// Attributes from the weakest to the strongest: the look, the element's own, those of the including elements.
using Attributes = std::vector<std::pair<std::string_view, std::string_view>>;

constexpr std::size_t MostAttributes = 12;  // usually enough

/// A derived button still looks like a button: where a class has no look of this name, that of its base is used.
const std::vector<Style::Attribute>* FindLook(std::string_view className, std::string_view name) {
    // Goes from the class itself up through its bases, so the nearest look wins.
    for (const ClassInfo* info = ClassInfo::Find(className); info; info = info->Base)
        if (const auto* look = Style::FindLook(info->Name, name)) return look;
    // A name that is no class has no bases to go through, but may still have a look.
    return Style::FindLook(className, name);
}

}  // namespace

/// Builds one copy: first all objects with their plain fields, then the references between them.
class TemplateBuilder : public FieldContext {
public:
    Own<Object> Build(const std::shared_ptr<const XmlFile>& file) {
        // The outermost template counts as open as well, so that an include leading back to it is
        // noticed.
        _open = {file.get()};
        Own<Object> root = BuildElement(*file, file->Root(), {});
        // Waits for the whole tree, since a reference may name an element that comes later in the
        // file.
        for (const auto& later : _later)
            Resolve(later);
        return root;
    }

    void ResolveLater(std::string_view name, const ClassInfo& wanted, std::function<void(Referable*)> set) override {
        // Takes the object, file and element from the members that BuildElement sets before each
        // attribute, so this must be called while an attribute is being set.
        _later.push_back({_object, std::string(name), &wanted, std::move(set), _file, _element});
    }

private:
    struct Later {
        const Object* From;
        std::string Name;
        const ClassInfo* Wanted;
        std::function<void(Referable*)> Set;
        const XmlFile* File;
        pugi::xml_node Element;
    };

    Own<Object> BuildElement(const XmlFile& file, const pugi::xml_node& element, Attributes over);
    void Set(Object& object, Component* main, PlacementReader& place, std::string_view name, std::string_view text);
    static void SetField(Component& component, std::string_view field, std::string_view text, FieldContext& context);
    static void Resolve(const Later& later);

    const Object* _object = nullptr;  ///< the object whose attributes are being read
    const XmlFile* _file = nullptr;
    pugi::xml_node _element;
    std::vector<Later> _later;
    // Keeps the included files alive as long as the builder, since the entries in _later point to
    // them.
    std::vector<std::shared_ptr<const XmlFile>> _included;
    std::vector<const XmlFile*> _open;  ///< the templates that are being built now, from the outermost
};

Own<Object> TemplateBuilder::BuildElement(const XmlFile& file, const pugi::xml_node& element, Attributes over) {
    Attributes own;
    own.reserve(MostAttributes);
    for (const auto& attribute : element.attributes())
        own.emplace_back(attribute.name(), attribute.value());
    // What the including element sets comes last and so wins: width="100" here and width="200" on
    // the Include give 200.
    own.insert(own.end(), over.begin(), over.end());

    const std::string_view className = element.name();
    if (className == "Include") {
        const std::string_view path = element.attribute("path").value();
        // The path is meant for the Include itself; everything else is passed on to the root of
        // the included template.
        std::erase_if(own, [](const auto& attribute) { return attribute.first == "path"; });
        const auto included = ReadFile(path);
        // Comparing pointers is enough, as ReadFile gives the same file for the same path. Only
        // templates that are open now count, so one may be included twice side by side.
        if (std::ranges::count(_open, included.get())) {
            file.Complain(element, "templates include each other in a ring");
            return MakeOwn<Object>();
        }
        _included.push_back(included);
        _open.push_back(included.get());
        Own<Object> object = BuildElement(*included, included->Root(), std::move(own));
        _open.pop_back();
        // Children written inside the Include are added behind those of the included root. They
        // are built with `file`, so that mistakes in them are reported where they are written.
        for (const pugi::xml_node& child : element.children())
            if (child.type() == pugi::node_element) object->AddChild(BuildElement(file, child, {}));
        return object;
    }

    Own<Object> object = MakeOwn<Object>(std::string(className));
    Component* main = nullptr;
    // A name without a component is reported but still gives an object, so the elements below it
    // are built too.
    if (const ClassInfo* info = ClassInfo::Find(className); info && info->Create) {
        main = &object->Add(*info);
    } else if (className != "Object") {
        file.Complain(element, "there is no component of this name");
    }

    Attributes all;
    all.reserve(2 * MostAttributes);
    // Looks go in before all other attributes, wherever the style is written among them. Of
    // several looks the last is the strongest: with style="Primary Soft", what both set comes from
    // Soft. A style on an Include adds its looks behind those of the included root and doesn't
    // replace them.
    for (const auto& [name, value] : own) {
        if (name != "style") continue;
        for (const std::string_view lookName : FieldHelp::Words(value)) {
            const auto* look = FindLook(className, lookName);
            if (!look) {
                file.Complain(element, fmt::format("the style has no {} \"{}\"", className, lookName));
                continue;
            }
            for (const auto& attribute : *look)
                all.emplace_back(attribute.Name, attribute.Value);
        }
    }
    all.insert(all.end(), own.begin(), own.end());

    PlacementReader place;
    for (const auto& [name, text] : all) {
        if (name == "style") continue;
        _object = object.Get();
        _file = &file;
        _element = element;
        // Each attribute has its own try, so a bad value costs only that attribute.
        try {
            Set(*object, main, place, name, text);
        } catch (const Error& error) {
            file.Complain(element, fmt::format("{}: {}", name, error.what()));
        }
    }
    place.Apply(object->Place());

    for (const pugi::xml_node& child : element.children())
        if (child.type() == pugi::node_element) object->AddChild(BuildElement(file, child, {}));
    return object;
}

// Tries the meanings of a name in a fixed order: the object's own settings, a component's field
// written with a dot, a field of the main component, then the placement. It throws when none fits,
// and BuildElement reports that with the element.
void TemplateBuilder::Set(Object& object, Component* main, PlacementReader& place, std::string_view name,
                          std::string_view text) {
    if (name == "name") {
        object.SetName(std::string(text));
        return;
    }
    if (name == "active") {
        if (text != "true" && text != "false") FieldHelp::Expected("true or false", text);
        object.SetActive(text == "true");
        return;
    }
    if (const auto dot = name.find('.'); dot != std::string_view::npos) {
        // In "Button.gradient" the part before the dot names the component and the rest its field.
        // The component is added when the object has none, so the first such attribute creates it
        // and the next ones find it.
        const ClassInfo* info = ClassInfo::Find(name.substr(0, dot));
        if (!info) throw Error("there is no component of this name");
        Component* component = object.Get(*info);
        SetField(component ? *component : object.Add(*info), name.substr(dot + 1), text, *this);
        return;
    }
    // A field of the class may have the name of a part of the placement; the field counts then.
    if (main && main->GetClass().FindField(name)) {
        SetField(*main, name, text, *this);
        return;
    }
    if (!place.Take(name, text)) throw Error("there is no such setting");
}

void TemplateBuilder::SetField(Component& component, std::string_view field, std::string_view text,
                               FieldContext& context) {
    if (field == "enabled") {
        component.SetEnabled(text != "false");
        return;
    }
    const ClassInfo::Field* found = component.GetClass().FindField(field);
    if (!found) throw Error(fmt::format("{} has no field of this name", component.GetClass().Name));
    found->Set(component, text, context);
}

/// Finds the nearest element of this name: below the element with the reference, else below its parent, and so on. So
/// each copy of an included template finds its own parts.
void TemplateBuilder::Resolve(const Later& later) {
    Object* object = nullptr;
    // The root has no parent yet while this runs, so the search stays within this copy.
    for (const Object* around = later.From; around && !object; around = around->Parent())
        object = const_cast<Object*>(around)->FindByName(later.Name);
    if (!object) {
        later.File->Complain(later.Element, fmt::format("there is no element \"{}\"", later.Name));
        return;
    }
    // A reference to an object takes what was found as it is; any other needs the component of the
    // wanted class on it. When that is lacking, the mistake is logged and Set isn't called.
    if (later.Wanted == &Object::Info()) {
        later.Set(object);
        return;
    }
    Component* component = object->Get(*later.Wanted);
    if (!component) {
        later.File->Complain(later.Element, fmt::format("\"{}\" is no {}", later.Name, later.Wanted->Name));
        return;
    }
    later.Set(component);
}

static Object& Build(const std::shared_ptr<const XmlFile>& file, Object* parent) {
    return Object::Adopt(TemplateBuilder().Build(file), parent);
}

Object& Template::Create(std::string_view path, Object* parent) {
    return Build(ReadFile(path), parent);
}

Object& Template::CreateFrom(std::string_view xml, std::string_view fileName, Object* parent) {
    const auto file = std::make_shared<XmlFile>(xml, fileName);
    // This file isn't put in the map, so each call parses its text anew.
    return Build(file->Root() ? file : StandIn(), parent);
}

void Template::ForgetAll() {
    files.clear();
}
