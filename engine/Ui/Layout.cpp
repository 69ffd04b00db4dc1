/*
 * Collects objects whose layout is out of date and arranges them in rounds until no marks are
 * left. Marking climbs from an object through the groups that place it, up to the first whose size
 * is fixed. A round first reports changed sizes, which may add marks, then fits open sides and
 * lets the workers of each marked object place its children, parents before children. Sizes come
 * from the wishes of an object's components, merged number by number according to priority.
 */
#include "engine/Ui/Layout.h"

#include "engine/Core/Log.h"
#include "engine/Scene/Scene.h"

#include <algorithm>
#include <climits>
#include <typeinfo>

namespace {

/// Limits how often sizes that depend on each other are calculated.
constexpr int MostRounds = 40;

std::vector<Ref<Object>> marked;

/// One number of a wish, taken from the component with the highest priority.
class Claim {
public:
    void Hear(float value, int priority) {
        // Silence never replaces a wish, and among equal priorities the larger value wins. After
        // 50 and 30 with priority 0 the result is 50; a 20 with priority 1 then replaces it.
        if (value < 0 || priority < _priority || (priority == _priority && value <= _value)) return;
        _value = value;
        _priority = priority;
    }
    float Or(float silence) const { return _value < 0 ? silence : _value; }

private:
    float _value = -1;
    int _priority = INT_MIN;
};

/// The wishes for an object's width or height.
struct Side {
    Claim Least;
    Claim Preferred;
    Claim Flexible;
    Claim Most;

    void Hear(float least, float preferred, float flexible, float most, int priority) {
        Least.Hear(least, priority);
        Preferred.Hear(preferred, priority);
        Flexible.Hear(flexible, priority);
        Most.Hear(most, priority);
    }
};

/// A `dynamic_cast` that remembers its result for each class: the layout asks for the same few ones thousands of times.
template <class Kind>
Kind* As(Component& component) {
    // The offset from the component to the wanted base is the same for all objects of one dynamic
    // class, so it can be stored once and added to the address. Each `Kind` has its own table. Two
    // classes that share a slot overwrite each other's answer, which costs another cast but stays
    // correct, because the class is compared first.
    struct Answer {
        const std::type_info* Class;
        bool IsOfKind;
        std::ptrdiff_t Offset;
    };
    static Answer answers[251];
    const std::type_info* type = &typeid(component);
    char* const address = reinterpret_cast<char*>(&component);
    Answer& answer = answers[reinterpret_cast<std::uintptr_t>(type) % std::size(answers)];
    if (answer.Class != type) {
        Kind* found = dynamic_cast<Kind*>(&component);
        answer = {type, found != nullptr, found ? reinterpret_cast<char*>(found) - address : 0};
    }
    return answer.IsOfKind ? reinterpret_cast<Kind*>(address + answer.Offset) : nullptr;
}

template <class Kind, class Visit>
void ForEach(const Object& object, Visit visit) {
    const auto components = object.Components();
    // A visit may change the list: components added meanwhile wait for the next pass, and the
    // second check stops reading past the end after a removal.
    for (std::size_t i = 0; i < components.size() && i < object.Components().size(); ++i) {
        Component* component = object.Components()[i].Get();
        if (!component->IsEnabled()) continue;
        if (auto* found = As<Kind>(*component)) visit(*found);
    }
}

struct Asked {
    Side Width;
    Side Height;
};

Asked Ask(const Object& object, float width) {
    constexpr int ownSizePriority = 1;
    Asked asked;
    ForEach<LayoutWish>(object, [&](const LayoutWish& one) {
        const Wish wish = one.GetWish(width);
        const int priority = one.WishPriority();
        asked.Width.Hear(wish.Least.X, wish.Preferred.X, wish.Flexible.X, wish.Most.X, priority);
        asked.Height.Hear(wish.Least.Y, wish.Preferred.Y, wish.Flexible.Y, wish.Most.Y, priority);
    });
    const Placement& place = object.Place();
    const Vec2 size = place.SizeDelta();
    // Only a side whose anchors coincide has a length of its own. It beats content with priority
    // 0, but loses to a LayoutElement with 2. Its flexible share of 0 keeps it from taking
    // remaining room.
    if (place.AnchorMin().X == place.AnchorMax().X && !place.IsWidthOpen())
        asked.Width.Hear(size.X, size.X, 0, -1, ownSizePriority);
    if (place.AnchorMin().Y == place.AnchorMax().Y && !place.IsHeightOpen())
        asked.Height.Hear(size.Y, size.Y, 0, -1, ownSizePriority);
    return asked;
}

bool IsPlacedByParent(const Object& object) {
    bool isPlaced = false;
    if (const Object* parent = object.Parent())
        ForEach<LayoutWorker>(*parent, [&](const LayoutWorker& worker) { isPlaced |= worker.Places(object); });
    return isPlaced;
}

/// Open sides follow the content, unless a group above sizes them.
void FitOpenSides(Object& object) {
    Placement& place = object.Place();
    if (!place.IsWidthOpen() && !place.IsHeightOpen()) return;
    if (IsPlacedByParent(object)) return;
    Vec2 size = place.Size();
    if (place.IsWidthOpen()) {
        const Asked asked = Ask(object, -1);
        const float most = asked.Width.Most.Or(-1);
        size.X = asked.Width.Preferred.Or(size.X);
        // A text that prefers 1000 but may have at most 784 is asked again with 784. Once wrapped,
        // it may need only 760, and then gets that instead of the full limit.
        if (most >= 0 && size.X > most) size.X = std::min(most, Ask(object, most).Width.Preferred.Or(most));
        size.X = std::max(size.X, asked.Width.Least.Or(0));
    }
    if (place.IsHeightOpen()) {
        // The width has to be settled first, since the height of wrapped content depends on it.
        const Side height = Ask(object, size.X).Height;
        size.Y = std::max(height.Preferred.Or(size.Y), height.Least.Or(0));
        if (const float most = height.Most.Or(-1); most >= 0) size.Y = std::min(size.Y, most);
    }
    place.Fit(size);
}

void Arrange(Object& object) {
    const Ref<Object> self = &object;
    // The object's own size comes first, because its workers divide that room among the children.
    FitOpenSides(object);
    ForEach<LayoutWorker>(object, [&](LayoutWorker& worker) {
        if (!self) return;
        try {
            worker.Arrange();
        } catch (...) {
            ReportEscaped("\"" + self->Name() + "\" could not be arranged");
        }
    });
}

int DepthOf(const Object& object) {
    int depth = 0;
    for (const Object* above = object.Parent(); above; above = above->Parent())
        ++depth;
    return depth;
}

/// Parents are arranged first, as they decide about the room of their children.
void ArrangeMarked() {
    struct Job {
        int Depth;
        Object* Key;
        const Ref<Object>* What;
    };
    // Taking the list away leaves `marked` empty, so marks made while arranging wait for the next
    // round. The jobs point into `objects`, which must outlive them.
    const std::vector<Ref<Object>> objects = std::exchange(marked, {});
    std::vector<Job> jobs;
    jobs.reserve(objects.size());
    for (const Ref<Object>& object : objects)
        if (object) jobs.push_back({DepthOf(*object), object.Get(), &object});
    // Sorting by address within a depth puts duplicates side by side, where comparing with `last`
    // is enough to skip them. An object may also vanish during the pass, so its reference is
    // tested again.
    std::ranges::sort(jobs,
                      [](const Job& a, const Job& b) { return std::tie(a.Depth, a.Key) < std::tie(b.Depth, b.Key); });
    const Object* last = nullptr;
    for (const Job& job : jobs) {
        if (job.Key == last || !*job.What) continue;
        last = job.Key;
        Arrange(**job.What);
    }
}

void Forget(const Object& object) {
    ForEach<LayoutWish>(object, [](LayoutWish& wish) { wish.ForgetWish(); });
}

/// False for an object with a fixed size, which doesn't depend on its content.
bool FollowsContent(const Object& object) {
    const Placement& place = object.Place();
    // A side stretched between different anchors counts as following the content; only two set
    // lengths stop the climb in `Mark`.
    const bool hasWidth = place.AnchorMin().X == place.AnchorMax().X && !place.IsWidthOpen();
    const bool hasHeight = place.AnchorMin().Y == place.AnchorMax().Y && !place.IsHeightOpen();
    return !hasWidth || !hasHeight;
}

}  // namespace

void Layout::MarkAlone(Object& object) {
    // The parts of one row mark each other repeatedly. Duplicates that aren't found here are removed later.
    const auto recent = std::span(marked).last(std::min<std::size_t>(marked.size(), 8));
    if (std::ranges::none_of(recent, [&](const Ref<Object>& one) { return one == &object; }))
        marked.emplace_back(&object);
}

void Layout::Mark(Object& object) {
    Forget(object);
    MarkAlone(object);
    Object* below = &object;
    while (Object* parent = below->Parent()) {
        if (!IsPlacedByParent(*below)) return;
        Forget(*parent);
        MarkAlone(*parent);
        // A parent of fixed size still has to place its children again, but nothing above it can
        // notice the change.
        if (!FollowsContent(*parent)) return;
        below = parent;
    }
}

void Layout::RebuildNow(Object& object) {
    Mark(object);
    Run();
}

void Layout::Run() {
    for (int round = 0; round < MostRounds; ++round) {
        // This must come before the test for an empty list: a component that hears of its new size
        // may mark its object again.
        Scene::Current().TellSizes();
        if (marked.empty()) return;
        ArrangeMarked();
    }
    Log::Warning("Layout", "\"{}\" and others depend on each other's size in a ring",
                 marked.empty() || !marked.back() ? "" : marked.back()->Name());
    // Dropping the marks ends the ring for this run, with the sizes as the last round left them.
    marked.clear();
}

Wish Layout::WishOf(const Object& object, float width) {
    Asked asked = Ask(object, width);
    const float most = asked.Width.Most.Or(-1);
    // The first answer assumed more width than the object may get. With a limit of 784 and a
    // preferred width of 1000, the height must be that of the text at 784. A given width within
    // the limit needs no second question.
    if (most >= 0 && (width < 0 || width > most) && asked.Width.Preferred.Or(0) > most) asked = Ask(object, most);

    const auto settle = [](const Side& side, float& least, float& preferred, float& flexible, float& most) {
        most = side.Most.Or(1e6f);
        // The limit wins over the least size, which also gives `clamp` the ordered bounds it
        // requires. Least 200 and most 150 become 150 for both.
        least = std::min(side.Least.Or(0), most);
        preferred = std::clamp(side.Preferred.Or(0), least, most);
        // A side without a flexible or preferred wish takes one share of the remaining room; a
        // preferred length alone takes none.
        flexible = side.Flexible.Or(side.Preferred.Or(-1) < 0 ? 1 : 0);
    };
    Wish wish;
    settle(asked.Width, wish.Least.X, wish.Preferred.X, wish.Flexible.X, wish.Most.X);
    settle(asked.Height, wish.Least.Y, wish.Preferred.Y, wish.Flexible.Y, wish.Most.Y);
    return wish;
}

float Layout::PreferredWidth(const Object& object) {
    return WishOf(object).Preferred.X;
}

float Layout::PreferredHeight(const Object& object, float width) {
    return WishOf(object, width).Preferred.Y;
}
