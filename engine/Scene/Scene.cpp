/*
 * Holds the tree of objects and calls the hooks of their components, step by step, for the frame
 * loop. Starts, updates, size changes and destructions wait in lists of their own. A step works on
 * a copy of its list or takes entries out before it calls a hook, since a hook may add to the list
 * or destroy what is in it. Hooks run through Guarded, so one that throws is reported and the
 * others still run. A scene asked for with Load is held back until the end of RunDestructions.
 */
#include "engine/Scene/Scene.h"

#include "engine/Core/Alarm.h"
#include "engine/Core/Clock.h"

#include <fmt/format.h>

Scene& Scene::Current() {
    static Scene* const scene = new Scene;  // never destroyed: nothing needs its last hooks when the process ends
    return *scene;
}

void Scene::Guarded(const Component& component, const char* hook, void (Component::*method)()) {
    try {
        (const_cast<Component&>(component).*method)();
    } catch (const NeverSet&) {
        const ClassInfo& info = component.GetClass();
        ReportEscaped(fmt::format("{} of {} \"{}\" failed, whose template sets no {}", hook, info.Name,
                                  component.GetName(), info.UnsetReferences(component)));
    } catch (...) {
        ReportEscaped(fmt::format("{} of {} \"{}\" failed", hook, component.GetClass().Name, component.GetName()));
    }
}

void Scene::Load(std::function<void()> build) {
    _next = std::move(build);
}

void Scene::LoadNow(std::function<void()> build) {
    Scene& scene = Current();
    scene.End();
    TaskScope::SetCurrent(&scene._tasks);
    build();
}

void Scene::End() {
    RunDestructions();
    // The roots are taken out first, so what a last hook creates lands in an empty list and is
    // dealt with below.
    std::vector<Own<Object>> ending = std::exchange(_roots, {});
    // Everything is switched off before anything is destroyed, and the tasks end only then.
    for (const auto& object : ending)
        object->Refresh(false);
    for (const auto& object : ending)
        object->RunLastHooks();
    _tasks.End();
    ending.clear();
    // Destroying objects may queue further objects and components, so this repeats until both
    // lists stay empty.
    while (!_dyingObjects.empty() || !_dyingComponents.empty())
        RunDestructions();
    for (auto& object : std::exchange(_roots, {}))
        object->RunLastHooks();  // made by a last hook
    std::erase_if(_timedCalls, [](const TimedCall& call) { return !call.Host; });
    // The reference to a destroyed host reads as null, so null finds the routines whose component
    // is gone.
    Routines::StopAllOf(nullptr);  // of the destroyed components
}

Object* Scene::FindByName(std::string_view name) const {
    for (const auto& root : _roots)
        if (Object* found = root->FindByName(name)) return found;
    return nullptr;
}

void Scene::RunStarts() {
    // An OnStart may lead to further starts being queued; the outer loop runs them in this same
    // call.
    while (!_startQueue.empty()) {
        for (const auto& component : std::exchange(_startQueue, {})) {
            if (!component || component->_isStarted) continue;
            if (!component->_isWorking) continue;  // it is queued again when it is switched on
            component->_isStarted = true;
            Guarded(*component, "OnStart", &Component::OnStart);
        }
    }
}

void Scene::KeepWorking(std::vector<Ref<Component>>& list, bool Component::* isListed) {
    std::erase_if(list, [isListed](const Ref<Component>& component) {
        if (component && component->_isWorking) return false;
        if (component) component.Get()->*isListed = false;
        return true;
    });
}

void Scene::RunUpdates() {
    KeepWorking(_updated, &Component::_isInUpdates);
    // A copy, since a hook may add to the list. Each component is checked again because an earlier
    // hook may have destroyed it or switched it off.
    for (const auto& component : std::vector(_updated))
        if (component && component->_isWorking && component->_isStarted)
            Guarded(*component, "OnUpdate", &Component::OnUpdate);
}

void Scene::RunLateUpdates() {
    KeepWorking(_lateUpdated, &Component::_isInLateUpdates);
    for (const auto& component : std::vector(_lateUpdated))
        if (component && component->_isWorking && component->_isStarted)
            Guarded(*component, "OnLateUpdate", &Component::OnLateUpdate);
}

void Scene::RunTimedCalls() {
    const double now = Clock::Awake();
    const std::size_t count = _timedCalls.size();
    // The count is taken beforehand and entries are reached by index, as a call may add others and
    // so move the vector's memory. Those added wait for the next run.
    for (std::size_t i = 0; i < count; ++i) {
        if (!_timedCalls[i].Host || _timedCalls[i].Due > now) continue;
        Alarm::StayAwake();
        // A copy, so that the function stays alive if it makes the vector grow while it runs.
        const auto call = _timedCalls[i].Call;
        if (_timedCalls[i].Interval < 0) {
            _timedCalls[i].Host = nullptr;
        } else {
            // Missed times are not made up for: with Due 10, Interval 0.5 and now 12, the next
            // time is max(10.5, 12) = 12, so one more call follows in the next run, not four.
            _timedCalls[i].Due = std::max(_timedCalls[i].Due + _timedCalls[i].Interval, now);
        }
        try {
            call();
        } catch (...) {
            ReportEscaped("a timed call failed");
        }
    }
    std::erase_if(_timedCalls, [](const TimedCall& call) { return !call.Host; });
    for (const TimedCall& call : _timedCalls)
        Alarm::SetAt(call.Due);
    Routines::Run(false);
}

void Scene::TellSize(Object& object) {
    const Ref<Object> self = &object;
    Placement& place = object.Place();
    // Cleared before the return below, so that the mark can't stick to a later change.
    const bool isByHand = std::exchange(place._isResizedByHand, false);
    if (place.Size() == place._reportedSize) return;
    // Noted before the hooks run, so a hook that asks for sizes again doesn't cause the same size
    // to be told twice.
    place._reportedSize = place.Size();
    for (std::size_t i = 0; self && i < object._components.size(); ++i)
        if (object._components[i]->_isWorking)
            Guarded(*object._components[i], "OnSizeChanged", &Component::OnSizeChanged);
    if (!self || !isByHand || !object.Parent()) return;
    const Object& parent = *object.Parent();
    for (std::size_t i = 0; i < parent._components.size(); ++i)
        if (parent._components[i]->_isWorking)
            Guarded(*parent._components[i], "OnChildResized", &Component::OnChildResized);
}

void Scene::TellSizes() {
    // A change of size may change other sizes; a circle of such changes must not block the frame. The list is a member
    // because a hook may ask for sizes, which calls this function again.
    for (int round = 0; round < 8; ++round) {
        if (_toldOfSize.empty()) {
            // Reversed, so that taking from the back gives the order in which the objects were
            // listed. A nested call goes on with what is left.
            std::swap(_toldOfSize, _resized);
            std::reverse(_toldOfSize.begin(), _toldOfSize.end());
        }
        if (_toldOfSize.empty()) return;
        while (!_toldOfSize.empty()) {
            const Ref<Object> object = std::move(_toldOfSize.back());
            _toldOfSize.pop_back();
            if (object) TellSize(*object);
        }
    }
}

void Scene::RunLastHook(Component& component) {
    // The mark is set before the hook runs, so OnDestroy is called at most once, and not at all
    // for a component that was never created.
    if (component._isCreated && !std::exchange(component._isOver, true))
        Guarded(component, "OnDestroy", &Component::OnDestroy);
}

void Scene::RunDestructions() {
    for (auto& component : std::exchange(_dyingComponents, {})) {
        component->Return();
        if (component->_isWorking) {
            component->_isWorking = false;
            Guarded(*component, "OnDisable", &Component::OnDisable);
        }
        RunLastHook(*component);
    }
    for (const auto& object : std::exchange(_dyingObjects, {}))
        object->RunLastHooks();
    if (!_startQueue.empty() || _next) Alarm::StayAwake();
    if (!_next) return;
    // Emptied before the call, because LoadNow ends the scene through this same function, which
    // would otherwise find the build again.
    LoadNow(std::exchange(_next, nullptr));
}
