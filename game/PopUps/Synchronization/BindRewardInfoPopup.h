#pragma once

#include "game/PopUps/Synchronization/BindRewardPopup.h"

/// The popup that advertises the reward for signing in, and opens the account page.
class BindRewardInfoPopup : public BindRewardPopup {
    COMPONENT(BindRewardInfoPopup, BindRewardPopup, _linkAccountButton, _remindLaterButton)

protected:
    void OnStart() override;

private:
    void OpenProfileTab();

    Ref<Button> _linkAccountButton;
    Ref<Button> _remindLaterButton;
};
