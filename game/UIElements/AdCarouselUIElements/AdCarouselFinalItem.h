#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "game/Game.h"
#include "game/UIElements/AdCarouselUIElements/AdCarouselItemBase.h"

/// What waits at the end of the row. A button on it tells more, until it is taken.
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

/// An evening of silver VIP.
class AdCarouselForNonVipFinalItem : public AdCarouselFinalItemBase {
    COMPONENT(AdCarouselForNonVipFinalItem, AdCarouselFinalItemBase)

    void OnTutorialButtonClickHandle() override { Game::AdCarouselManager()->ShowTutorialForNonVipFinalReward(); }
};

/// A box, for who has the gold one.
class AdCarouselForVipFinalItem : public AdCarouselFinalItemBase {
    COMPONENT(AdCarouselForVipFinalItem, AdCarouselFinalItemBase)

    void OnTutorialButtonClickHandle() override { Game::AdCarouselManager()->ShowTutorialForVipFinalReward(); }
};
