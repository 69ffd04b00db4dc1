#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Explains one benefit of VIP, with a button that opens the VIP page.
class VipPopup : public PopupScreen {
    COMPONENT(VipPopup, PopupScreen, _moreInfoButton, _headerText, _bodyText)

public:
    void Setup(std::string_view headerLocKey, std::string_view bodyLocKey);
    void SetTexts(std::string_view header, std::string_view body);

protected:
    void OnCreate() override;

private:
    void ShowSubscriptionScreen();

    Ref<Button> _moreInfoButton;
    Ref<Label> _headerText;
    Ref<Label> _bodyText;
};

/// The same for the larger daily gifts.
class DailyVipOfferPopup : public VipPopup {
    COMPONENT(DailyVipOfferPopup, VipPopup)

protected:
    void OnStart() override;
};
