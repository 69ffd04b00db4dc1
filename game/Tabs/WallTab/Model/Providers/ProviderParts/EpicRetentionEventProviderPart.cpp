/*
 * Lists the event's widget while the event is in an active state. Fill doesn't read the character,
 * streak or daily progress, but Init follows their events too, because the widget doesn't
 * subscribe to them itself.
 */
#include "game/Tabs/WallTab/Model/Providers/ProviderParts/EpicRetentionEventProviderPart.h"

#include "game/Game.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"

REGISTER_COMPONENT(EpicRetentionEventProviderPart)

void EpicRetentionEventProviderPart::Init() {
    EpicRetentionEventManager& event = *Game::EpicRetentionEventManager();
    Follow(event.OnStateChanged);
    Follow(event.OnCharacterChanged);
    Follow(event.OnStreakIncreased);
    Follow(event.OnDailyProgressIncreased);
}

void EpicRetentionEventProviderPart::Fill(std::vector<WallItemModel>& items) {
    if (Game::EpicRetentionEventManager()->IsActiveState())
        items.push_back({WallItemModelType::EpicRetentionEventWidget});
}
