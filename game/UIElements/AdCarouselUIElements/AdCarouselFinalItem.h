#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "game/Game.h"
#include "game/UIElements/AdCarouselUIElements/AdCarouselItemBase.h"

/// The final reward of the carousel. Its button explains the reward until it is claimed.
class AdCarouselFinalItemBase : public AdCarouselItemBase {
    COMPONENT(AdCarouselFinalItemBase, AdCarouselItemBase, _tutorialButton, _rewardImage, _rewardSprite,
              _claimedRewardSprite)

public:
    void Init(const AdCarouselItemData& item) override;

protected:
    void OnCreate() override;
    virtual void OnTutorialButtonClickHandle() = 0;

private:
    Ref<Button> _tutorialButton;
    Ref<Image> _rewardImage;
    SpriteRef _rewardSprite;
    SpriteRef _claimedRewardSprite;
};

/// The final reward for players without gold VIP: a few hours of silver VIP.
class AdCarouselForNonVipFinalItem : public AdCarouselFinalItemBase {
    COMPONENT(AdCarouselForNonVipFinalItem, AdCarouselFinalItemBase)

    void OnTutorialButtonClickHandle() override { Game::AdCarouselManager()->ShowTutorialForNonVipFinalReward(); }
};

/// The final reward for players who have gold VIP: a box of rewards.
class AdCarouselForVipFinalItem : public AdCarouselFinalItemBase {
    COMPONENT(AdCarouselForVipFinalItem, AdCarouselFinalItemBase)

    void OnTutorialButtonClickHandle() override { Game::AdCarouselManager()->ShowTutorialForVipFinalReward(); }
};
