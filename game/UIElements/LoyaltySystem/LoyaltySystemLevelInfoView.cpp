/*
 * Fills one row of a list of levels by comparing its index with the player's, and shows either its
 * bonuses or a text that there are none.
 */
#include "game/UIElements/LoyaltySystem/LoyaltySystemLevelInfoView.h"

#include "game/Currencies/Amounts.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LoyaltySystem/LoyaltySystemConfig.h"

REGISTER_COMPONENT(LoyaltySystemLevelInfoView)

static constexpr float LockedAlpha = 0.5f;

void LoyaltySystemLevelInfoView::UpdateView(int index, int current, const LoyaltySystemLevel& level) {
    // With current = 2, index 3 is locked and half transparent, index 2 is open and selected, and
    // index 1 is only open.
    const bool isLocked = index > current;
    Get<CanvasGroup>()->SetAlpha(isLocked ? LockedAlpha : 1);
    _lockClosedImage->SetActive(isLocked);
    _lockOpenImage->SetActive(!isLocked);
    _selectObject->SetActive(index == current);
    // Indexes start at 0, but the player sees levels from 1.
    _levelText->SetText(Localize("trust_lvl", {{"num", index + 1}}));

    const int gems = level.additionalGemsPercent, tickets = level.additionalTicketsPercent;
    _bonusSection->SetActive(gems > 0 || tickets > 0);
    _noBonusesText->SetActive(gems <= 0 && tickets <= 0);
    _ticketsSection->SetActive(tickets > 0);
    _gemsDiscountText->SetText("+" + Amounts::WritePercent(gems));
    _ticketsDiscountText->SetText("+" + Amounts::WritePercent(tickets));
}
