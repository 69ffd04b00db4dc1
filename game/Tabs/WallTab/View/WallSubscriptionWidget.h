#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// Offers VIP, or tells a VIP how long it lasts.
class WallSubscriptionWidget : public Component {
    COMPONENT(WallSubscriptionWidget, Component, _subscribeButton, _activeSubscriptionRoot, _goldMemberLabel,
              _silverMemberLabel, _validUntilField)

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Refresh();

    Ref<Button> _subscribeButton;
    Ref<Object> _activeSubscriptionRoot;
    Ref<Object> _goldMemberLabel;
    Ref<Object> _silverMemberLabel;
    Ref<Label> _validUntilField;
};
