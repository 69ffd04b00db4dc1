#include "engine/Ui/CanvasGroup.h"

REGISTER_COMPONENT(CanvasGroup)

namespace {

/// Calls `visit` for the groups on and above an object until it returns false, or a group ignores those above it.
template <class Visit>
void ForEachGroup(const Object& object, Visit visit) {
    for (const Object* above = &object; above; above = above->Parent()) {
        const CanvasGroup* group = above->Get<CanvasGroup>();
        if (!group || !group->IsEnabled()) continue;
        if (!visit(*group) || group->IgnoresParents()) return;
    }
}

}  // namespace

float CanvasGroup::AlphaOf(const Object& object) {
    float alpha = 1;
    ForEachGroup(object, [&](const CanvasGroup& group) { return (alpha *= group._alpha) > 0; });
    return alpha;
}

bool CanvasGroup::IsInteractable(const Object& object) {
    bool isInteractable = true;
    ForEachGroup(object, [&](const CanvasGroup& group) { return isInteractable = group._interactable; });
    return isInteractable;
}

bool CanvasGroup::CatchesTouches(const Object& object) {
    bool catches = true;
    ForEachGroup(object, [&](const CanvasGroup& group) { return catches = group._catchesTouches; });
    return catches;
}
