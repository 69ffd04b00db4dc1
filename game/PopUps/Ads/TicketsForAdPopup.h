#pragma once

#include "engine/Ui/Image.h"
#include "game/Currencies/Reward.h"
#include "game/Screens/PopupScreen.h"

class CurrencyItem;

/// A few tickets for an advert, on the way out.
class TicketsForAdPopup : public PopupScreen {
    COMPONENT(TicketsForAdPopup, PopupScreen, _watchAdButton, _notNowButton, _rewardItem, _rewardIconImages)

public:
    static constexpr const char* LogChannel = "TicketsForAdPopup";

    /// Where its advert counts; right after it is created.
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
