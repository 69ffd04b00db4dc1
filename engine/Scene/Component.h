#pragma once

#include "engine/Core/ClassInfo.h"
#include "engine/Core/Event.h"
#include "engine/Scene/Placement.h"
#include "engine/Scene/Routine.h"

#include <functional>

class Object;

/// A part of an object. Everything in the game is a component: screens, buttons, pictures, texts.
class Component : public Referable {
public:
    Component() = default;

    static const ClassInfo& Info();
    virtual const ClassInfo& GetClass() const { return Info(); }

    Object& GetObject() const { return *_object; }
    Placement& Place() const;
    const std::string& GetName() const;

    /// Its own switch; the object has another one.
    bool IsEnabled() const { return _isEnabled; }
    void SetEnabled(bool isEnabled);
    /// Whether it works now: it, its object and all parents are switched on.
    bool IsWorking() const { return _isWorking; }

    /// Another component of the same object, or null.
    template <class T>
    T* Get() const;
    /// The nearest one on this object or above, or null.
    template <class T>
    T* FindAbove() const;
    /// The first one on this object or below, or null.
    template <class T>
    T* FindBelow(bool alsoInactive = true) const;

    /// Runs up to its first wait, then from frame to frame until it ends, or until this object is switched off.
    RoutineRef Run(Routine routine);
    void StopRoutine(const RoutineRef& routine);
    void StopRoutines();
    /// Calls again and again until the object is destroyed, also while it is switched off.
    void CallEvery(double first, double interval, std::function<void()> call);
    void CallAfter(double seconds, std::function<void()> call) { CallEvery(seconds, -1, std::move(call)); }

protected:
    /// Called once, when the component is created; its creator hasn't set any data yet.
    virtual void OnCreate() {}
    virtual void OnEnable() {}
    /// Called once, before it is drawn for the first time.
    virtual void OnStart() {}
    virtual void OnUpdate() {}
    /// Called after all updates, tasks and tweens.
    virtual void OnLateUpdate() {}
    virtual void OnDisable() {}
    virtual void OnDestroy() {}
    /// The size of its own rectangle has changed.
    virtual void OnSizeChanged() {}
    /// A child was added, removed, switched on or off, or has moved in the order.
    virtual void OnChildrenChanged() {}
    /// A child's size was changed from outside the layout.
    virtual void OnChildResized() {}

    /// Whether a class hasn't overridden a hook, which then isn't called in each frame.
    static constexpr bool IsUntouched(void (Component::*)()) { return true; }
    template <class Other>
    static constexpr bool IsUntouched(void (Other::*)()) {
        return false;
    }

private:
    friend class Object;
    friend class Scene;

    Object* _object = nullptr;
    bool _isEnabled = true;
    bool _isCreated = false;
    bool _isStarted = false;
    bool _isWorking = false;
    bool _isInUpdates = false;  ///< is in the scene's list, also when it has just been switched off
    bool _isInLateUpdates = false;
    bool _isOver = false;  ///< its last hook was called
};
