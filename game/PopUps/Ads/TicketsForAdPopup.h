#pragma once

#include "engine/Ui/Image.h"
#include "game/Currencies/Reward.h"
#include "game/Screens/PopupScreen.h"

class CurrencyItem;

/// Offers a few tickets for a rewarded video when the player leaves a screen.
class TicketsForAdPopup : public PopupScreen {
    COMPONENT(TicketsForAdPopup, PopupScreen, _watchAdButton, _notNowButton, _rewardItem, _rewardIconImages)

public:
    static constexpr const char* LogChannel = "TicketsForAdPopup";

    /// The placement that counts the advert. Must be set right after the popup is created.
    void SetPlacement(std::string_view placementId) { _placementId = placementId; }
    void CloseScreen() override;

protected:
    void OnCreate() override;

private:
    void Watch();
    static void Pay(Reward reward);

    Ref<Button> _watchAdButton;
    Ref<Button> _notNowButton;
    Ref<CurrencyItem> _rewardItem;
    std::vector<Ref<Image>> _rewardIconImages;

    Reward _reward;
    std::string _placementId;
    bool _isClosed = false;
};
