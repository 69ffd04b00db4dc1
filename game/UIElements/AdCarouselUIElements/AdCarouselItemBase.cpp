/*
 * Derives the look of a card from two flags. Claimed wins over selected: with both set, the card
 * is pale and has no frame.
 */
#include "game/UIElements/AdCarouselUIElements/AdCarouselItemBase.h"

REGISTER_COMPONENT(AdCarouselItemBase)

void AdCarouselItemBase::Init(const AdCarouselItemData& item) {
    const bool isActive = item.isSelected && !item.isClaimed;
    _canvasGroup->SetAlpha(item.isClaimed ? _claimedAlpha : 1);
    _background->SetGradient(isActive ? _activeGradient : _inactiveGradient);
    _claimedRoot->SetActive(item.isClaimed);
    _frame->SetActive(isActive);
}
