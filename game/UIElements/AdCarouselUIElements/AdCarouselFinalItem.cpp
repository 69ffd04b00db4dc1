/*
 * Adds a button that explains the reward and a separate picture for the claimed state to the
 * common card. The click handler is virtual, so each subclass decides which explanation opens.
 */
#include "game/UIElements/AdCarouselUIElements/AdCarouselFinalItem.h"

REGISTER_COMPONENT(AdCarouselFinalItemBase)
REGISTER_COMPONENT(AdCarouselForNonVipFinalItem)
REGISTER_COMPONENT(AdCarouselForVipFinalItem)

void AdCarouselFinalItemBase::OnCreate() {
    Super::OnCreate();
    _tutorialButton->OnClick.Add(this, &AdCarouselFinalItemBase::OnTutorialButtonClickHandle);
}

void AdCarouselFinalItemBase::Init(const AdCarouselItemData& item) {
    Super::Init(item);
    _tutorialButton->GetObject().SetActive(!item.isClaimed);
    _rewardImage->SetSprite(item.isClaimed ? _claimedRewardSprite : _rewardSprite);
}
