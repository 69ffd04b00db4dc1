#pragma once

#include "engine/Scene/Object.h"

#include <string>
#include <string_view>

// clang-format off
/// Objects written as XML, which can be copied as often as needed.
///
/// One element is one object; its name is the class of its main component, or `Object` for one without.
///
///     <Image name="Photo" anchor="top" y="-48" size="300 400" sprite="Icons/photo" CanvasGroup.alpha="0.5"/>
///
/// | attribute | means |
/// |---|---|
/// | name, active | the object's name and its switch |
/// | anchor | where it hangs on its parent, with the pivot at the same point: centre, top, topLeft, left … |
/// | stretch | width, height or all: fills its parent there; `margin` is what it leaves (left bottom right top) |
/// | x, y, size, width, height, pivot, anchors, scale, rotation | the placement; a length that isn't named, or is "fit",
///   is as long as the content wants |
/// | style | a look of Style.xml for this class, or for the one it builds on; set before everything else |
/// | any field of the class | by its name, without the underscore |
/// | Class.field | the same on another component of the object, which is added when missing |
///
/// `<Include path="UI/Counter" …/>` stands for the root of another template; its attributes override those of that
/// root.
/// A mistake is logged with file and line, and ignored.
// clang-format on
class Template {
public:
    /// A copy of a packaged template. Creation and enable hooks run inside the call. A template that can't be read
    /// gives an empty object.
    static Object& Create(std::string_view path, Object* parent);
    /// The same for a text.
    static Object& CreateFrom(std::string_view xml, std::string_view fileName, Object* parent);
    /// The copy's main component; an error when it has another class.
    template <class T>
    static T& Create(std::string_view path, Object* parent) {
        T* component = Create(path, parent).template Get<T>();
        if (!component) throw Error("\"" + std::string(path) + "\" is no " + std::string(T::Info().Name));
        return *component;
    }
    /// Files are read once; this forgets them, for a template that is being edited.
    static void ForgetAll();
};
