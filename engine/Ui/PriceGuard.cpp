/*
 * Stops a run of quick taps from paying a price that appears under the finger. NoteTouch keeps the
 * run in one state shared by the guards, OnEnable notes when a guard's price came up, and Refuses
 * compares the two times.
 */
#include "engine/Ui/PriceGuard.h"

#include "engine/Core/Clock.h"
#include "engine/Scene/Object.h"

#include <optional>

REGISTER_COMPONENT(PriceGuard)

namespace {

struct Tapping {
    std::optional<Vec2> Place;
    double FirstBeat = 0;
    double LastBeat = 0;

    bool IsAt(Vec2 position) const { return Place && (position - *Place).Length() <= PriceGuard::SamePlace; }
    /// When the rhythm began to which a touch there and now belongs.
    double Since(Vec2 position) const {
        return IsAt(position) && Clock::Awake() - LastBeat < PriceGuard::LongestBeat ? FirstBeat : Clock::Awake();
    }
} tapping;

}  // namespace

void PriceGuard::SetPriced(Object& control, bool isPriced) {
    if (isPriced || control.Get<PriceGuard>()) control.GetOrAdd<PriceGuard>().SetEnabled(isPriced);
}

bool PriceGuard::Refuses(const Object& target, Vec2 position) {
    if (!tapping.IsAt(position)) return false;
    for (const Object* object = &target; object; object = object->Parent()) {
        const PriceGuard* guard = object->Get<PriceGuard>();
        // The nearest working guard decides. With a price shown at 10.0, a rhythm that began
        // before 10.8 is refused, even if this tap comes at 14.
        if (guard && guard->IsWorking()) return tapping.Since(position) < guard->_shownAt + SecondsToRead;
    }
    return false;
}

void PriceGuard::NoteTouch(Vec2 position) {
    tapping = {position, tapping.Since(position), Clock::Awake()};
}

void PriceGuard::OnEnable() {
    _shownAt = Clock::Awake();
}
