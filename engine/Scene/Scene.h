#pragma once

#include "engine/Core/Task.h"
#include "engine/Scene/Object.h"

#include <functional>
#include <string>

/// All objects that exist now, as a tree, and the hooks that are due. There is one scene at a time.
class Scene {
public:
    static Scene& Current();

    /// Ends this scene and begins another one at the end of the frame. `build` creates the new scene's objects.
    void Load(std::function<void()> build);
    /// The same at once; for the very first scene and for tests.
    static void LoadNow(std::function<void()> build);

    Object* FindByName(std::string_view name) const;
    /// The first working component of a class.
    template <class T>
    T* Find() const;

    /// The frame loop's steps, in their order.
    void RunStarts();
    void RunUpdates();
    void RunTimedCalls();
    void RunLateUpdates();
    void TellSizes();
    void RunDestructions();

private:
    friend class Object;
    friend class Component;
    friend class Placement;

    struct TimedCall {
        Ref<const Referable> Host;
        double Due;
        double Interval;
        std::function<void()> Call;
    };

    void End();
    static void KeepWorking(std::vector<Ref<Component>>& list, bool Component::* isListed);
    void TellSize(Object& object);
    static void Guarded(const Component& component, const char* hook, void (Component::*method)());
    static void RunLastHook(Component& component);

    std::vector<Own<Object>> _roots;
    std::vector<Own<Object>> _dyingObjects;
    std::vector<Own<Component>> _dyingComponents;
    std::vector<Ref<Component>> _startQueue;
    std::vector<Ref<Component>> _updated;
    std::vector<Ref<Component>> _lateUpdated;
    std::vector<Ref<Object>> _resized;
    std::vector<Ref<Object>> _toldOfSize;
    std::vector<TimedCall> _timedCalls;
    std::function<void()> _next;
    TaskScope _tasks;
};

template <class T>
T* Scene::Find() const {
    for (const auto& root : _roots)
        if (T* found = root->FindBelow<T>(false)) return found;
    return nullptr;
}
