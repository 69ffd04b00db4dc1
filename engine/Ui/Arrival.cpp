/*
 * Tracks which objects are still arriving and for how many seconds. All functions share one list
 * through `StillArriving`, which first drops entries whose time is up or whose object is gone, so
 * `Run` only has to count down.
 */
#include "engine/Ui/Arrival.h"

#include "engine/Scene/Object.h"

#include <algorithm>

namespace {

struct Arriving {
    Ref<const Object> What;
    double SecondsLeft;
};

std::vector<Arriving>& StillArriving() {
    static std::vector<Arriving> all;
    std::erase_if(all, [](const Arriving& one) { return !one.What || one.SecondsLeft <= 0; });
    return all;
}

}  // namespace

void Arrival::Begin(const Object& object, double seconds) {
    StillArriving().push_back({&object, seconds});
}

void Arrival::End(const Object& object) {
    std::erase_if(StillArriving(), [&](const Arriving& one) { return one.What == &object; });
}

bool Arrival::IsUnderWay(const Object& object) {
    // An object also counts while one that it lies below is arriving.
    return std::ranges::any_of(StillArriving(),
                               [&](const Arriving& one) { return one.What == &object || object.IsBelow(*one.What); });
}

bool Arrival::IsUnderWay() {
    return !StillArriving().empty();
}

void Arrival::Run(double seconds) {
    for (Arriving& one : StillArriving())
        one.SecondsLeft -= seconds;
}
