#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Image.h"
#include "game/UIElements/Currency/CurrencyItem.h"
#include "game/UIElements/Goals/GoalsBanner.h"
#include "game/UIElements/LocalizedTimer.h"

/// How many of the day's quests are done, how long the day still is, and the gift for all of them.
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
