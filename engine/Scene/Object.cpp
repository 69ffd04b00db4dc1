/*
 * Keeps the tree of objects and turns its switches into calls of component hooks. A parent owns
 * its children and the current scene owns the roots. In the scene, adopting, switching and moving
 * lead to Refresh, which walks down from the object, compares the wanted state with the stored one
 * and calls hooks where they differ. Hooks may change the tree during such a walk, so states are
 * stored before they run and read again afterwards. Destroying only moves things to the scene's
 * dying lists; RunLastHooks later finishes a dying branch.
 */
#include "engine/Scene/Object.h"

#include "engine/Core/Alarm.h"
#include "engine/Scene/Scene.h"

const ClassInfo& Component::Info() {
    static const ClassInfo info = ClassInfo::Of<Component>("Component", nullptr);
    return info;
}

Placement& Component::Place() const {
    return _object->Place();
}

const std::string& Component::GetName() const {
    return _object->Name();
}

void Component::SetEnabled(bool isEnabled) {
    _isEnabled = isEnabled;
    if (_isCreated) _object->Refresh(*this);
}

RoutineRef Component::Run(Routine routine) {
    if (!_object->IsActiveInScene()) throw Error("a routine can't begin on an object that is switched off");
    return Routines::Start(this, std::move(routine));
}

void Component::StopRoutine(const RoutineRef& routine) {
    Routines::Stop(routine);
}

void Component::StopRoutines() {
    Routines::StopAllOf(this);
}

void Component::CallEvery(double first, double interval, std::function<void()> call) {
    Scene::Current()._timedCalls.push_back({this, Wait::Seconds(first).Due, interval, std::move(call)});
    Alarm::SetIn(first);
}

Object::Object(std::string name) : _name(std::move(name)) {}

Object& Object::Child(std::size_t index) const {
    if (index >= _children.size()) throw Error("\"" + _name + "\" has no child number " + std::to_string(index));
    return *_children[index];
}

const ClassInfo& Object::Info() {
    static const ClassInfo info = [] {
        ClassInfo made;
        made.Name = "Object";
        return made;
    }();
    return info;
}

Object& Object::Create(std::string name, Object* parent) {
    return Adopt(MakeOwn<Object>(std::move(name)), parent);
}

Object& Object::Adopt(Own<Object> object, Object* parent) {
    Object& adopted = *object;
    adopted._parent = parent;
    // A tree that is still being built has no parent at its top either; this flag tells IsInScene
    // the difference.
    adopted._isRoot = !parent;
    (parent ? parent->_children : Scene::Current()._roots).push_back(std::move(object));
    if (parent) parent->_place.ForgetReach();
    adopted.Refresh(!parent || parent->_isActiveInScene);
    if (parent) parent->TellChildrenChanged();
    return adopted;
}

void Object::AddChild(Own<Object> child) {
    child->_parent = this;
    _children.push_back(std::move(child));
}

void Object::SetActive(bool isActive) {
    if (_isActive == isActive) return;
    _isActive = isActive;
    if (Parent()) Parent()->_place.ForgetReach();
    if (!IsInScene()) return;  // still being built outside the scene
    Refresh(!Parent() || Parent()->_isActiveInScene);
    if (Parent()) Parent()->TellChildrenChanged();
}

bool Object::IsInScene() const {
    const Object* top = this;
    while (top->Parent())
        top = top->Parent();
    return top->_isRoot;
}

/// Visits each one. When a visit has changed the list, it begins anew, so a second visit must do nothing.
template <class List, class Visit>
static void VisitEach(const List& list, Visit visit) {
    // The slot is compared after the visit. If visiting B in A, B, C removes A, slot 1 holds C, so
    // the walk returns to 0 and meets B again. Items added at the end are reached too, as the size
    // is read anew.
    for (std::size_t i = 0; i < list.size();) {
        const auto* one = list[i].Get();
        visit(*list[i]);
        i = i < list.size() && list[i].Get() == one ? i + 1 : 0;
    }
}

/// Runs the hooks that follow from the switches, on this object and below it.
void Object::Refresh(bool isParentActive) {
    const bool isActive = isParentActive && _isActive;
    const bool isNew = isActive && !_isAlive;
    const Ref<Object> self = this;
    if (isNew) {
        Awake();
        // OnCreate may have destroyed the object, switched it off or moved it below one that is
        // off. The isActive from above is then out of date and mustn't be stored.
        if (!self || !_isActive || (Parent() && !Parent()->_isActiveInScene)) return;
    }
    // A hook in Awake can switch the object off and on again, which sets the flag while later
    // components aren't created yet and are passed over. So a new object needs this pass even when
    // the flag already matches.
    if (isNew || isActive != _isActiveInScene) {
        _isActiveInScene = isActive;
        VisitEach(_components, [this](Component& component) { Refresh(component); });
    }
    VisitEach(_children, [&](Object& child) {
        // Reads the member and not isActive, as a component's hook may have switched this object
        // meanwhile.
        if (self) child.Refresh(_isActiveInScene);
    });
}

/// Runs the creation hooks of this object's components, once it is active for the first time.
void Object::Awake() {
    // Set before the hooks, so a Refresh from inside OnCreate doesn't begin a second Awake, and a
    // component added there is created by Add at once.
    _isAlive = true;
    Scene::Current()._resized.push_back(this);
    VisitEach(_components, [](Component& component) {
        if (std::exchange(component._isCreated, true)) return;
        Scene::Guarded(component, "OnCreate", &Component::OnCreate);
    });
}

void Object::Refresh(Component& component) {
    const bool isWorking = _isActiveInScene && component._isEnabled && component._isCreated;
    // Makes a repeated visit harmless, which VisitEach relies on.
    if (isWorking == component._isWorking) return;
    _place.ForgetReach();
    component._isWorking = isWorking;
    if (!isWorking) {
        // Switching off just the component lets its routines go on.
        if (!_isActiveInScene) Routines::StopAllOf(&component);
        Scene::Guarded(component, "OnDisable", &Component::OnDisable);
        return;
    }
    Scene& scene = Scene::Current();
    // The flag stays set while the list holds the component, so switching off and on within a
    // frame doesn't enter it twice.
    if (component.GetClass().HasUpdate && !std::exchange(component._isInUpdates, true))
        scene._updated.push_back(&component);
    if (component.GetClass().HasLateUpdate && !std::exchange(component._isInLateUpdates, true))
        scene._lateUpdated.push_back(&component);
    if (!component._isStarted) scene._startQueue.push_back(&component);
    Scene::Guarded(component, "OnEnable", &Component::OnEnable);
}

Component* Object::Get(const ClassInfo& wanted) const {
    for (const auto& component : _components)
        if (component->GetClass().Is(wanted)) return component.Get();
    return nullptr;
}

Component* Object::FindBelow(const ClassInfo& wanted, bool alsoInactive) const {
    if (!alsoInactive && !_isActiveInScene) return nullptr;
    if (Component* found = Get(wanted)) return found;
    for (const auto& child : _children)
        if (Component* found = child->FindBelow(wanted, alsoInactive)) return found;
    return nullptr;
}

Component& Object::Add(const ClassInfo& info) {
    if (!info.Create) throw Error(std::string(info.Name) + " can't be created by itself");
    _components.push_back(Own<Component>(static_cast<Component*>(info.Create())));
    Component& component = *_components.back();
    component._object = this;
    if (_isAlive) {
        component._isCreated = true;
        Scene::Guarded(component, "OnCreate", &Component::OnCreate);
        // OnCreate may have destroyed the component. The scene's dying list then owns it, so the
        // returned reference still holds, but it mustn't be enabled.
        if (!component.HasLeft()) Refresh(component);
    }
    return component;
}

static bool IsSelf(const Own<Object>& child, const Object* self) {
    return child.Get() == self;
}

Own<Object> Object::TakeFrom(std::vector<Own<Object>>& children) {
    for (std::size_t i = 0; i < children.size(); ++i) {
        if (!IsSelf(children[i], this)) continue;
        // The owner is moved out before the empty slot is erased; a caller that drops the result
        // destroys the object.
        Own<Object> taken = std::move(children[i]);
        children.erase(children.begin() + static_cast<std::ptrdiff_t>(i));
        return taken;
    }
    throw Error("\"" + _name + "\" stands nowhere in the scene");
}

void Object::SetParent(Object* parent) {
    if (parent && (parent == this || parent->IsBelow(*this))) throw Error("\"" + _name + "\" can't stand below itself");
    Object* old = Parent();
    auto& from = old ? old->_children : Scene::Current()._roots;
    Own<Object> self = TakeFrom(from);
    _parent = parent;
    _isRoot = !parent;
    (parent ? parent->_children : Scene::Current()._roots).push_back(std::move(self));
    // The size is old just where the anchors are apart, since it then includes a share of the
    // parent's size.
    _place.Forget(_place._anchorMin != _place._anchorMax);
    if (old && old != parent) old->TellChildrenChanged();
    if (parent) parent->TellChildrenChanged();
    Refresh(!parent || parent->_isActiveInScene);
}

int Object::SiblingIndex() const {
    const auto& siblings = Parent() ? Parent()->_children : Scene::Current()._roots;
    for (std::size_t i = 0; i < siblings.size(); ++i)
        if (IsSelf(siblings[i], this)) return static_cast<int>(i);
    return -1;
}

void Object::SetSiblingIndex(int index) {
    auto& siblings = Parent() ? Parent()->_children : Scene::Current()._roots;
    Own<Object> self = TakeFrom(siblings);
    // Counted after the removal: moving A of A, B, C to 2 gives B, C, A, and so do -1 and 7.
    const auto count = static_cast<int>(siblings.size());
    siblings.insert(siblings.begin() + (index < 0 || index > count ? count : index), std::move(self));
    if (Parent()) Parent()->TellChildrenChanged();
}

bool Object::IsBelow(const Object& other) const {
    for (const Object* object = Parent(); object; object = object->Parent())
        if (object == &other) return true;
    return false;
}

Object* Object::FindChild(std::string_view path) const {
    const auto slash = path.find('/');
    for (const auto& child : _children) {
        if (child->_name != path.substr(0, slash)) continue;
        if (slash == std::string_view::npos) return child.Get();
        // Without a match the search goes on to later children of the same name: "Cash/Coin" is
        // found in a second Cash when the first has no Coin.
        if (Object* found = child->FindChild(path.substr(slash + 1))) return found;
    }
    return nullptr;
}

Object* Object::FindByName(std::string_view name) {
    if (_name == name) return this;
    for (const auto& child : _children)
        if (Object* found = child->FindByName(name)) return found;
    return nullptr;
}

void Object::TellChildrenChanged() {
    if (!_isActiveInScene) return;
    // Goes by index, as a hook may add a component and make iterators invalid.
    for (std::size_t i = 0; i < _components.size(); ++i)
        if (_components[i]->_isWorking)
            Scene::Guarded(*_components[i], "OnChildrenChanged", &Component::OnChildrenChanged);
}

void Object::Destroy() {
    // A second call ends here, and so does one for the top of a tree that was never adopted, which
    // stands in no list.
    if (HasLeft() || SiblingIndex() < 0) return;
    Object* parent = Parent();
    Scene& scene = Scene::Current();
    // The parent is kept, as the last hooks may look for something above.
    scene._dyingObjects.push_back(TakeFrom(parent ? parent->_children : scene._roots));
    ForgetAll();
    if (parent) parent->TellChildrenChanged();
}

void Object::Destroy(Component& component) {
    for (std::size_t i = 0; i < _components.size(); ++i) {
        if (_components[i].Get() != &component) continue;
        Routines::StopAllOf(&component);
        // The scene's list owns it from here on, so a component can destroy itself from its own
        // hook.
        Scene::Current()._dyingComponents.push_back(std::move(_components[i]));
        _components.erase(_components.begin() + static_cast<std::ptrdiff_t>(i));
        component.Leave();
        return;
    }
}

void Object::ForgetAll() {
    for (const auto& component : _components) {
        Routines::StopAllOf(component.Get());
        component->Leave();
    }
    for (const auto& child : _children)
        child->ForgetAll();
    Leave();
}

void Object::ReturnAll() {
    Return();
    for (const auto& component : _components)
        component->Return();
    for (const auto& child : _children)
        child->ReturnAll();
}

/// While the last hooks run, references to the dying objects work again for the components among them.
void Object::RunLastHooks() {
    // Must come first: Refresh takes a reference to this object and skips the children when it is
    // empty.
    ReturnAll();
    Refresh(false);
    const auto destroy = [](const auto& self, Object& object) -> void {
        // The last hook goes from the children up, while Refresh has called OnDisable from the
        // parents down.
        VisitEach(object._children, [&](Object& child) { self(self, child); });
        VisitEach(object._components, Scene::RunLastHook);
    };
    destroy(destroy, *this);
    ForgetAll();
}
