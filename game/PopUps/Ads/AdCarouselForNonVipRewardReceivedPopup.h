#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Says that the player has received some hours of silver VIP.
class AdCarouselForNonVipRewardReceivedPopup : public PopupScreen {
    COMPONENT(AdCarouselForNonVipRewardReceivedPopup, PopupScreen, _bodyText, _awesomeButton)

public:
    void Setup(std::string_view body) { _bodyText->SetText(body); }

protected:
    void OnCreate() override;

private:
    Ref<Label> _bodyText;
    Ref<Button> _awesomeButton;
};
