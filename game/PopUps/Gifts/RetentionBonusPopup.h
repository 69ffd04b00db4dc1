#pragma once

#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// The present for players who return after some days: gems and booster hours. It is also paid when the popup is closed
/// without a claim. If the game ends before that, the next start offers it again.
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
    /// Returns false when nothing is left to pay.
    bool TryPay();

    Ref<Label> _gemsCountText;
    Ref<Label> _boosterCountText;
    Ref<Object> _gemsFlySource;
    Ref<Object> _boosterFlySource;
    Ref<Button> _claimButton;

    int _gemsCount = 0;
    int _boosterCount = 0;
    bool _isOwed = false;
};
