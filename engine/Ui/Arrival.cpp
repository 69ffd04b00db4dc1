#include "engine/Ui/Arrival.h"

#include "engine/Core/Clock.h"
#include "engine/Scene/Object.h"

#include <algorithm>

namespace {

struct Arriving {
    Ref<const Object> What;
    double Due;
};

std::vector<Arriving>& StillArriving() {
    static std::vector<Arriving> all;
    std::erase_if(all, [](const Arriving& one) { return !one.What || one.Due <= Clock::Awake(); });
    return all;
}

}  // namespace

void Arrival::Begin(const Object& object, double seconds) {
    StillArriving().push_back({&object, Clock::Awake() + seconds});
}

bool Arrival::IsUnderWay(const Object& object) {
    return std::ranges::any_of(StillArriving(),
                               [&](const Arriving& one) { return one.What == &object || object.IsBelow(*one.What); });
}

bool Arrival::IsUnderWay() {
    return !StillArriving().empty();
}
