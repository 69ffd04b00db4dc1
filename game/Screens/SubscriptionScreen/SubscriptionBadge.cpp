/*
 * Turns a discount into the badge's text and visibility, then picks the plate and ink colours by
 * the first limit that isn't below it.
 */
#include "game/Screens/SubscriptionScreen/SubscriptionBadge.h"

#include "engine/Ui/Plate.h"
#include "game/Currencies/Amounts.h"

REGISTER_COMPONENT(SubscriptionBadge)

void SubscriptionBadge::SetDiscount(int percent) {
    GetObject().SetActive(percent > 0);
    Get<Caption>()->SetText(Amounts::WriteDiscount(percent));
    const std::size_t count = std::min({_upTo.size(), _plates.size(), _inks.size()});
    if (count == 0) return;
    const auto found = std::ranges::find_if(_upTo, [=](int most) { return most >= percent; });
    // Above all limits the last colour is used: with limits 20 and 40, 50 gives place 1.
    const std::size_t place = std::min<std::size_t>(found - _upTo.begin(), count - 1);
    Get<Plate>()->SetColor(_plates[place]);
    Get<Caption>()->SetInk(_inks[place]);
}
