/*
 * Declares a widget with two faces: an offer with a title, a text and a subscribe button, and a
 * block for a running subscription with a gold label, a silver label and an end date.
 */
#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"

/// Offers VIP, or shows until when the player has it.
class WallSubscriptionWidget : public Component {
    COMPONENT(WallSubscriptionWidget, Component, _subscribeButton, _offerTitle, _offerText, _activeSubscriptionRoot,
              _goldMemberLabel, _silverMemberLabel, _validUntilField)

protected:
    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Refresh();
    void ShowOffer();

    Ref<Button> _subscribeButton;
    Ref<Label> _offerTitle;
    Ref<Label> _offerText;
    Ref<Object> _activeSubscriptionRoot;
    Ref<Object> _goldMemberLabel;
    Ref<Object> _silverMemberLabel;
    Ref<Label> _validUntilField;
};
