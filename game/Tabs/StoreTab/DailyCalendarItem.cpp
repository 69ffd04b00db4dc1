/*
 * Wires the tile's three buttons to the calendar manager and keeps one of the two pass buttons
 * visible, depending on the player's benefits. OnStart calls UpdateBanner itself after
 * subscribing, because the event tells only of later changes.
 */
#include "game/Tabs/StoreTab/DailyCalendarItem.h"

#include "game/Game.h"
#include "game/Managers/MiniGames/DailyCalendarManager.h"
#include "game/Purchases/BenefitsManager.h"

#include <fmt/format.h>

REGISTER_COMPONENT(DailyCalendarItem)

void DailyCalendarItem::OnStart() {
    _calendarButton->OnClick.Add(this, [] { Game::DailyCalendarManager()->OpenScreen(); });
    for (const Ref<Button>& button : {_monthlyPassButton, _activePassInfoButton}) {
        // The multiplier is read once, so both buttons keep the number they got at the start.
        button->SetText(fmt::format("×{}", Game::DailyCalendarManager()->GetPassMultiplier()));
        button->OnClick.Add(this, [] { Game::DailyCalendarManager()->OpenMonthlyPassScreen(); });
    }
    Game::BenefitsManager()->OnBenefitsChanged.Add(this, &DailyCalendarItem::UpdateBanner);
    UpdateBanner();
}

void DailyCalendarItem::UpdateBanner() {
    const bool hasPass = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::DailyCalendar);
    _monthlyPassButton->GetObject().SetActive(!hasPass);
    _activePassInfoButton->GetObject().SetActive(hasPass);
}
