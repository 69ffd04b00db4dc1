#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Gems and booster hours for a player who is back after days. The next save ends that absence, so the present is also
/// paid when the popup is closed or the game is put away.
class RetentionBonusPopup : public PopupScreen {
    COMPONENT(RetentionBonusPopup, PopupScreen, _gemsCountText, _boosterCountText, _gemsFlySource, _boosterFlySource,
              _claimButton)

public:
    void Fill(int gemsCount, int boosterCount);
    void Claim();
    void CloseScreen() override;

protected:
    void OnStart() override;

private:
    /// False when there is nothing to pay, or not any more.
    bool TryPay();
    void FollowFocus(bool hasFocus);

    Ref<Label> _gemsCountText;
    Ref<Label> _boosterCountText;
    Ref<Object> _gemsFlySource;
    Ref<Object> _boosterFlySource;
    Ref<Button> _claimButton;

    int _gemsCount = 0;
    int _boosterCount = 0;
    bool _isOwed = false;
};
