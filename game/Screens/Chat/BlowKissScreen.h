#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Label.h"
#include "game/Chat/ChatSessionTransition/BlowKissConfig.h"
#include "game/Currencies/CurrencyType.h"
#include "game/Screens/BaseScreen.h"

class BlowKissOffer;
class LoadableIcon;

/// Sells the kiss in either currency, at the prices of the moment at which the screen was opened. It closes by itself
/// when the character is back.
class BlowKissScreen : public BaseScreen {
    COMPONENT(BlowKissScreen, BaseScreen, _closeButton, _actionButtonFree, _actionButtonGems, _actionButtonTickets,
              _characterLoadableIcon, _timeText)

public:
    void Setup(BlowKissOffer& offer);

protected:
    void OnCreate() override;
    void OnUpdate() override;

private:
    void Refresh();
    void ShowPrice(Button& button, int price) const;
    void Buy(CurrencyType currency);

    Ref<Button> _closeButton;
    Ref<Button> _actionButtonFree;
    Ref<Button> _actionButtonGems;
    Ref<Button> _actionButtonTickets;
    Ref<LoadableIcon> _characterLoadableIcon;
    Ref<Label> _timeText;

    Ref<BlowKissOffer> _offer;
    BlowKissPrice _blowKissPrice;
    bool _isFreeLiveOpsNow = false;  ///< read anew every second
    std::int64_t _shownSecond = -1;
};
