#pragma once

#include "game/PopUps/Synchronization/BindRewardPopup.h"

/// Hands over the present for signing in.
class BindRewardClaimPopup : public BindRewardPopup {
    COMPONENT(BindRewardClaimPopup, BindRewardPopup, _collectButton)

protected:
    void OnStart() override;

private:
    void Claim();

    Ref<Button> _collectButton;
};
