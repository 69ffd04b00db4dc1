#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/Goals/GoalsBanner.h"
#include "game/UIElements/LocalizedTimer.h"

/// Shows how many quests of the day are completed, the time until the next day, and the final reward.
class QuestsProgressBanner : public GoalsBanner {
    COMPONENT(QuestsProgressBanner, GoalsBanner, _resetLocalizedTimer, _finalReward, _gift, _openGiftSprite,
              _closedGiftSprite, _gemsFlareVfx, _claimButton)

public:
    void Refresh();

protected:
    void OnCreate() override { _claimButton->OnClick.Add(this, &QuestsProgressBanner::Claim); }

private:
    void Claim();

    Ref<LocalizedTimer> _resetLocalizedTimer;
    Ref<CurrencyItem> _finalReward;
    Ref<Image> _gift;
    SpriteRef _openGiftSprite;
    SpriteRef _closedGiftSprite;
    Ref<Object> _gemsFlareVfx;
    Ref<Button> _claimButton;
};
