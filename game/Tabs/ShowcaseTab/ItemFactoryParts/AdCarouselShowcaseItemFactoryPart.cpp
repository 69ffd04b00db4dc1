/*
 * Ties the advert carousel's plate to its manager: the manager decides whether it shows and
 * supplies the time left until the reset.
 */
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/AdCarouselShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"

REGISTER_COMPONENT(AdCarouselShowcaseItemFactoryPart)

bool AdCarouselShowcaseItemFactoryPart::IsAvailable() const {
    return Game::AdCarouselManager()->IsAvailable();
}

TimeSpan AdCarouselShowcaseItemFactoryPart::GetTimer() const {
    return Game::AdCarouselManager()->GetTimeToReset();
}
