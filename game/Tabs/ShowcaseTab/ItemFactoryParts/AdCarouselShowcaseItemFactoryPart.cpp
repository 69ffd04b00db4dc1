#include "game/Tabs/ShowcaseTab/ItemFactoryParts/AdCarouselShowcaseItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"

REGISTER_COMPONENT(AdCarouselShowcaseItemFactoryPart)

bool AdCarouselShowcaseItemFactoryPart::IsAvailable() const {
    return Game::AdCarouselManager()->IsAvailable();
}

/// While its words count down themselves, one clock is enough.
TimeSpan AdCarouselShowcaseItemFactoryPart::GetTimer() const {
    const AdCarouselManager& carousel = *Game::AdCarouselManager();
    return carousel.IsSelectedItemReady() ? carousel.GetTimeToReset() : TimeSpan();
}
