#pragma once

#include "engine/Ui/Button.h"

/// A popup's button that opens the VIP page.
class StoreVipPopupItem : public Component {
    COMPONENT(StoreVipPopupItem, Component, _button, _infoButton)

public:
    /// The source of purchases on that page, for analytics.
    void SetSource(std::string buyingSource, std::string analyticsSource = "");

protected:
    void OnCreate() override;

private:
    void OpenSubscriptionScreen();

    Ref<Button> _button;
    Ref<Button> _infoButton;

    std::string _buyingSource = "Store vip item";
    std::string _analyticsSource;
};
