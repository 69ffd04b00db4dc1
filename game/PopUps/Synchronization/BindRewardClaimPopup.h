#pragma once

#include "game/PopUps/Synchronization/BindRewardPopup.h"

/// The popup that pays the reward for signing in.
class BindRewardClaimPopup : public BindRewardPopup {
    COMPONENT(BindRewardClaimPopup, BindRewardPopup, _collectButton)

protected:
    void OnStart() override;

private:
    void Claim();

    Ref<Button> _collectButton;
};
