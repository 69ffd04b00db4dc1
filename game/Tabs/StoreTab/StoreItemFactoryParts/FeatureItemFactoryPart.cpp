/*
 * Ties a tile to the state of its feature, so the name is refused while the feature is disabled.
 */
#include "game/Tabs/StoreTab/StoreItemFactoryParts/FeatureItemFactoryPart.h"

#include "game/Game.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Tabs/StoreTab/StoreAndShowcaseItemNames.h"

REGISTER_COMPONENT(FeatureItemFactoryPart)

bool FeatureItemFactoryPart::CanBeApplied(const std::string& name) const {
    using namespace StoreAndShowcaseItemNames;
    // The configured name has to match first. A configured name other than the two below is
    // refused as well.
    if (!Super::CanBeApplied(name)) return false;
    if (name == WheelOfFortune) return Game::WheelOfFortuneManager()->IsEnabled();
    return name == DailyCalendar && Game::DailyCalendarManager()->IsEnabled();
}
