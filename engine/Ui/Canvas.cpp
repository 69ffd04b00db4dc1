/*
 * Draws the tree below the canvas and finds the object under a finger, with the same rules for
 * both. `LayersOf` splits the tree into passes: the tree itself and each object lifted out by a
 * `SortingLayer`. `Draw` goes through them from the back with `Painter`, `FindAt` from the front
 * with `FindUnder`, so what is seen on top is also touched first. Both carry the groups' settings
 * down in `Said` and skip whole branches by `ReachOf`, which is cached in the placement. `Fit` has
 * to set the size before these results match the window.
 */
#include "engine/Ui/Canvas.h"

#include "engine/Ui/CanvasGroup.h"
#include "engine/Ui/Graphic.h"
#include "engine/Ui/SafeArea.h"

#include <algorithm>

REGISTER_COMPONENT(Canvas)
REGISTER_COMPONENT(SortingLayer)
REGISTER_COMPONENT(Mask)

namespace {

Canvas* mainCanvas = nullptr;
// Holds only enabled layers, including those of order 0, which `LayersOf` passes over. The
// pointers aren't owned.
std::vector<SortingLayer*> sortingLayers;

/// The components of an object that matter to the canvas, found in one pass.
struct Parts {
    const CanvasGroup* Group = nullptr;
    const Mask* Cut = nullptr;
    const SortingLayer* Layer = nullptr;
    bool HasGraphic = false;

    explicit Parts(const Object& object) {
        for (const auto& component : object.Components()) {
            if (!component->IsWorking()) continue;
            const ClassInfo& info = component->GetClass();
            if (info.Is<Graphic>()) {
                HasGraphic = true;
            } else if (info.Is<CanvasGroup>()) {
                Group = static_cast<const CanvasGroup*>(component.Get());
            } else if (info.Is<Mask>()) {
                Cut = static_cast<const Mask*>(component.Get());
            } else if (info.Is<SortingLayer>()) {
                Layer = static_cast<const SortingLayer*>(component.Get());
                // Order 0 counts as no layer, so the object is painted in its usual place in the
                // tree.
                if (Layer->Order() == 0) Layer = nullptr;
            }
        }
    }
};

template <class Visit>
void ForEachGraphic(const Object& object, Visit visit) {
    // Goes by index and asks for the size each time, because a visit may change the list of
    // components.
    for (std::size_t i = 0; i < object.Components().size(); ++i) {
        Component& component = *object.Components()[i];
        if (component.IsWorking() && component.GetClass().Is<Graphic>()) visit(static_cast<Graphic&>(component));
    }
}

Box Around(const Box& a, const Box& b) {
    return {{std::min(a.Min.X, b.Min.X), std::min(a.Min.Y, b.Min.Y)},
            {std::max(a.Max.X, b.Max.X), std::max(a.Max.Y, b.Max.Y)}};
}

/// The box around everything that is painted on and below an object, so that whole trees can be skipped.
const Box& ReachOf(const Object& object) {
    const Placement& place = object.Place();
    if (const Box* known = place.KnownReach()) return *known;
    // The own rectangle counts even without a graphic. Masks are not considered, so the reach may
    // be larger than what is visible, but not too small because of them.
    Box reach = place.Local();
    ForEachGraphic(object, [&](const Graphic& graphic) { reach = Around(reach, graphic.Painted()); });
    for (const auto& child : object.Children())
        if (child->IsActive()) reach = Around(reach, child->Place().ToParent().Around(ReachOf(*child)));
    place.KeepReach(reach);
    return *place.KnownReach();
}

/// The combined settings of the groups above an object.
struct Said {
    float Alpha = 1;
    bool CatchesTouches = true;

    Said With(const CanvasGroup* group) const {
        if (!group) return *this;
        // A group that ignores its parents replaces what was gathered above. Otherwise alphas
        // multiply: 0.5 above and 0.5 here give 0.25.
        if (group->IgnoresParents()) return {group->GetAlpha(), group->CatchesTouches()};
        return {Alpha * group->GetAlpha(), CatchesTouches && group->CatchesTouches()};
    }
    static Said Above(const Object& object) {
        if (!object.Parent()) return {};
        // A lifted object is not reached through its parents, so their groups are looked up here.
        // Its own group is left out, since `Paint` and `FindUnder` add it.
        return {CanvasGroup::AlphaOf(*object.Parent()), CanvasGroup::CatchesTouches(*object.Parent())};
    }
};

class Painter {
public:
    explicit Painter(Renderer& renderer) : _renderer(renderer) {}

    /// The renderer uses the space of the object's parent.
    void Paint(const Object& object, Said above, bool isTop) {
        if (!object.IsActive()) return;
        const Affine place = object.Place().ToParent();
        // The reach is turned into the parent's space, because the renderer is still there until
        // the `Push` below.
        if (!_renderer.IsVisible(place.Around(ReachOf(object)))) return;
        const Parts parts(object);
        if (parts.Layer && !isTop) return;  // it is painted with its layer
        const Said said = above.With(parts.Group);
        if (!parts.HasGraphic && object.ChildCount() == 0) return;

        _renderer.Push(place);
        // At alpha 0 only the object's own graphics are skipped. The children are still visited,
        // as a group among them may ignore its parents.
        if (parts.HasGraphic && said.Alpha > 0) {
            ForEachGraphic(object, [&](Graphic& graphic) {
                if (!_renderer.IsVisible(graphic.Painted())) return;
                // The alpha is pushed for one graphic and not around the children: they get it
                // through `said` and would otherwise be faded twice.
                if (said.Alpha < 1) _renderer.PushAlpha(said.Alpha);
                graphic.Draw(_renderer);
                if (said.Alpha < 1) _renderer.Pop();
            });
        }
        if (object.ChildCount() > 0) PaintChildren(object, parts.Cut, said);
        _renderer.Pop();
    }

private:
    void PaintChildren(const Object& object, const Mask* mask, Said said) {
        if (mask) {
            // Leaves before the mask is pushed, so that each `Pop` keeps its partner.
            if (!_renderer.IsVisible(mask->Window())) return;
            const float r = mask->Radius();
            _renderer.PushMask(mask->Window(), {r, r, r, r});
        }
        // A hook that runs while something is drawn may add or remove objects.
        for (std::size_t i = 0; i < object.ChildCount(); ++i)
            Paint(*object.Children()[i], said, false);
        if (mask) _renderer.Pop();
    }

    Renderer& _renderer;
};

bool IsMet(const Object& object, Vec2 point) {
    // Touches count within the rectangle only, not on shadows or other parts that `Painted` adds
    // outside it.
    if (!object.Place().Local().Contains(point)) return false;
    bool isMet = false;
    ForEachGraphic(object, [&](const Graphic& graphic) { isMet |= graphic.CatchesTouches(); });
    return isMet;
}

/// The topmost object under a finger. The point is given in the space of the object's parent.
Object* FindUnder(Object& object, Vec2 inParent, Said above, bool isTop) {
    if (!object.IsActive()) return nullptr;
    const Affine place = object.Place().ToParent();
    // Such a matrix has no inverse, which the next line needs.
    if (place.A * place.D - place.B * place.C == 0) return nullptr;  // scaled down to nothing
    const Vec2 point = place.Inverse() * inParent;
    if (!ReachOf(object).Contains(point)) return nullptr;
    const Parts parts(object);
    if (parts.Layer && !isTop) return nullptr;
    const Said said = above.With(parts.Group);
    // The mask cuts the children but not the object itself, which can still be hit outside the
    // window.
    if (!parts.Cut || parts.Cut->Window().Contains(point)) {
        // The last child is drawn on top, so it is asked first.
        for (std::size_t i = object.ChildCount(); i-- > 0;)
            if (Object* found = FindUnder(*object.Children()[i], point, said, false)) return found;
    }
    return parts.HasGraphic && said.CatchesTouches && IsMet(object, point) ? &object : nullptr;
}

/// Positions from the root down; comparing them tells which object is drawn later.
std::vector<int> PathOf(const Object& object) {
    std::vector<int> path;
    for (const Object* above = &object; above; above = above->Parent())
        path.push_back(above->SiblingIndex());
    // The comparison must begin at the root. A path that is the beginning of another sorts before
    // it: {0, 2} comes before {0, 2, 1}, as a parent is drawn before its child.
    std::reverse(path.begin(), path.end());
    return path;
}

/// The layers below an object in the order in which they are drawn; null stands for the tree itself.
std::vector<Object*> LayersOf(Object& root) {
    struct Lifted {
        int Order;
        std::vector<int> Path;
        Object* What;
    };
    // The tree itself has order 0. With layers of order 5 and -1 the result is -1, the tree, 5, so
    // negative orders lie behind it.
    std::vector<Lifted> lifted{{0, {}, nullptr}};
    for (const SortingLayer* layer : sortingLayers)
        if (layer->Order() != 0 && layer->GetObject().IsBelow(root))
            lifted.push_back({layer->Order(), PathOf(layer->GetObject()), &layer->GetObject()});
    std::ranges::sort(lifted, [](const Lifted& a, const Lifted& b) {
        return a.Order != b.Order ? a.Order < b.Order : a.Path < b.Path;
    });
    std::vector<Object*> layers;
    for (const Lifted& one : lifted)
        layers.push_back(one.What);
    return layers;
}

}  // namespace

Canvas* Canvas::Main() {
    return mainCanvas;
}

void Canvas::OnCreate() {
    mainCanvas = this;
    Place().SetAnchors({0, 0}, {0, 0});
    Place().SetPivot({0, 0});
    Place().SetPosition({0, 0});
    Place().SetSizeDelta(_screenSize);
}

void Canvas::OnDestroy() {
    // If another canvas has become the main one since, it stays.
    if (mainCanvas == this) mainCanvas = nullptr;
}

void Canvas::Fit(Vec2 pixels, const Box& safeArea, bool hasSides) {
    // Shades last for one frame, so they go even when the rest of the method is skipped.
    _sideShades.clear();
    if (pixels.X <= 0 || pixels.Y <= 0) return;  // a window that is being minimised
    _hasSides = hasSides;
    // Only the width decides the scale: 720 by 1600 pixels with a reference width of 1080 give
    // 2/3, and a screen of 1080 by 2400 units.
    const float scale = pixels.X / _referenceResolution.X;
    const Box safe{safeArea.Min / scale, safeArea.Max / scale};
    // This runs in each frame; without a change, no layout is marked.
    if (_screenSize == pixels / scale && _safeArea == safe && _pixelsPerUnit == scale) return;
    _pixelsPerUnit = scale;
    _screenSize = pixels / scale;
    _safeArea = safe;
    Place().SetSizeDelta(_screenSize);
    // The safe area can change while the size stays the same, so its frames are marked explicitly.
    // The leading `::` is needed because the method `SafeArea` hides the class here.
    for (::SafeArea* frame : GetObject().FindAllBelow<::SafeArea>(false))
        Layout::MarkAlone(frame->GetObject());
}

void Canvas::Draw(Renderer& renderer) {
    Painter painter(renderer);
    for (Object* lifted : LayersOf(GetObject())) {
        if (!lifted) {
            painter.Paint(GetObject(), {}, true);
            continue;
        }
        // `Paint` expects the space of the object's parent, which the tree's own pass would have
        // built up step by step.
        renderer.Push(lifted->Parent()->Place().ToWorld());
        painter.Paint(*lifted, Said::Above(*lifted), true);
        renderer.Pop();
    }
}

Object* Canvas::FindAt(Vec2 point) const {
    const std::vector<Object*> layers = LayersOf(GetObject());
    // Goes backwards through the order of drawing; the first hit is the topmost.
    for (std::size_t i = layers.size(); i-- > 0;) {
        Object* lifted = layers[i];
        Object* found =
            lifted ? FindUnder(*lifted, lifted->Parent()->Place().WorldToLocal(point), Said::Above(*lifted), true)
                   : FindUnder(GetObject(), point, {}, true);
        if (found) return found;
    }
    return nullptr;
}

void SortingLayer::OnEnable() {
    sortingLayers.push_back(this);
}

void SortingLayer::OnDisable() {
    std::erase(sortingLayers, this);
}

Box Mask::Window() const {
    const Box box = Place().Local();
    // Positive margins widen the window: from 0 to 100 across, with 10 on the left and 20 on the
    // right, it reaches from -10 to 120.
    return {box.Min - Vec2{_margin.X, _margin.Y}, box.Max + Vec2{_margin.Z, _margin.W}};
}
