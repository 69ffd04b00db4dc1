#pragma once

#include "engine/Scene/Component.h"

#include <span>
#include <string>
#include <string_view>
#include <vector>

/// A thing in the scene: a name, a place, components, and children that move with it.
class Object final : public Referable {
public:
    explicit Object(std::string name = "");
    /// An empty object below another one; null makes it a root of the scene.
    static Object& Create(std::string name, Object* parent);
    /// Gives the scene a tree that was built outside it. Only now its hooks run.
    static Object& Adopt(Own<Object> object, Object* parent);
    /// For a tree that is still being built outside the scene.
    void AddChild(Own<Object> child);

    static const ClassInfo& Info();

    const std::string& Name() const { return _name; }
    void SetName(std::string name) { _name = std::move(name); }
    Placement& Place() { return _place; }
    const Placement& Place() const { return _place; }

    /// Its own switch, and whether everything above it is on as well.
    bool IsActive() const { return _isActive; }
    bool IsActiveInScene() const { return _isActiveInScene; }
    void SetActive(bool isActive);

    Object* Parent() const { return _parent.Get(); }
    std::span<const Own<Object>> Children() const { return _children; }
    std::size_t ChildCount() const { return _children.size(); }
    Object& Child(std::size_t index) const;
    /// Keeps its placement relative to the parent, not the place on the screen. Null makes it a root of the scene.
    void SetParent(Object* parent);
    int SiblingIndex() const;
    void SetSiblingIndex(int index);
    void MoveToEnd() { SetSiblingIndex(-1); }
    bool IsBelow(const Object& other) const;
    /// A child of a child and so on: "Cash/Coin". Null when there is none.
    Object* FindChild(std::string_view path) const;
    /// The first one of this name on this object or below.
    Object* FindByName(std::string_view name);

    std::span<const Own<Component>> Components() const { return _components; }
    template <class T>
    T* Get() const {
        return static_cast<T*>(Get(T::Info()));
    }
    Component* Get(const ClassInfo& wanted) const;
    template <class T>
    T* FindAbove() const;
    template <class T>
    T* FindBelow(bool alsoInactive = true) const {
        return static_cast<T*>(FindBelow(T::Info(), alsoInactive));
    }
    Component* FindBelow(const ClassInfo& wanted, bool alsoInactive = true) const;
    /// All of them on this object and below, parents first.
    template <class T>
    std::vector<T*> FindAllBelow(bool alsoInactive = true) const;

    /// Runs the creation and enable hooks inside the call when the object is already alive.
    template <class T>
    T& Add() {
        return static_cast<T&>(Add(T::Info()));
    }
    Component& Add(const ClassInfo& info);
    template <class T>
    T& GetOrAdd() {
        T* found = Get<T>();
        return found ? *found : Add<T>();
    }

    /// All references to it are empty at once; the hooks run at the end of the frame. A second call is harmless.
    void Destroy();
    /// The same for one component.
    void Destroy(Component& component);

private:
    friend class Scene;
    friend class Component;
    friend class Placement;

    bool IsInScene() const;
    void Awake();
    void Refresh(bool isParentActive);
    void Refresh(Component& component);
    void ForgetAll();
    void ReturnAll();
    void RunLastHooks();
    void TellChildrenChanged();
    Own<Object> TakeFrom(std::vector<Own<Object>>& children);

    std::string _name;
    Placement _place{*this};
    Ref<Object> _parent;
    std::vector<Own<Component>> _components;
    std::vector<Own<Object>> _children;
    bool _isActive = true;
    bool _isActiveInScene = false;
    bool _isRoot = false;
    bool _isAlive = false;  ///< its creation hooks have begun
};

// ---------------------------------------------------------------------------------------------------------------------

template <class T>
T* Object::FindAbove() const {
    for (const Object* object = this; object; object = object->Parent())
        if (T* found = object->Get<T>()) return found;
    return nullptr;
}

template <class T>
std::vector<T*> Object::FindAllBelow(bool alsoInactive) const {
    std::vector<T*> found;
    const auto visit = [&](const auto& self, const Object& object) -> void {
        if (!alsoInactive && !object.IsActiveInScene()) return;
        for (const auto& component : object.Components())
            if (component->GetClass().template Is<T>()) found.push_back(static_cast<T*>(component.Get()));
        for (const auto& child : object.Children())
            self(self, *child);
    };
    visit(visit, *this);
    return found;
}

template <class T>
T* Component::Get() const {
    return GetObject().Get<T>();
}
template <class T>
T* Component::FindAbove() const {
    return GetObject().FindAbove<T>();
}
template <class T>
T* Component::FindBelow(bool alsoInactive) const {
    return GetObject().FindBelow<T>(alsoInactive);
}
