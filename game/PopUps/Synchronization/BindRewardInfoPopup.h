#pragma once

#include "game/PopUps/Synchronization/BindRewardPopup.h"

/// Tells that there is a present for signing in, and leads there.
class BindRewardInfoPopup : public BindRewardPopup {
    COMPONENT(BindRewardInfoPopup, BindRewardPopup, _linkAccountButton, _remindLaterButton)

protected:
    void OnStart() override;

private:
    void OpenProfileTab();

    Ref<Button> _linkAccountButton;
    Ref<Button> _remindLaterButton;
};
