/*
 * Declares a congratulation whose gold and silver variants share all of its code and differ only
 * as component types. The caller tells it through SetType whether the status is new or renewed.
 */
#pragma once

#include "engine/Ui/Image.h"
#include "engine/Ui/Label.h"
#include "game/Screens/PopupScreen.h"

/// Congratulates a new VIP with the player's own portrait. It closes by itself.
class VipStatusReceivedPopup : public PopupScreen {
    COMPONENT(VipStatusReceivedPopup, PopupScreen, _canvasGroup, _avatarImage, _avatarFrameImage, _malePremiumFrame,
              _femalePremiumFrame, _closeDelay, _playerNameText, _statusReceivedText, _statusRenewedText)

public:
    // The days appear only in the renewed text, so they have no visible effect when `isRenewed` is
    // false.
    void SetType(bool isRenewed, int days);

protected:
    void OnStart() override;
    TweenRef StartShowTween() override;
    TweenRef StartHideTween() override;

private:
    Ref<CanvasGroup> _canvasGroup;
    Ref<Image> _avatarImage;
    Ref<Image> _avatarFrameImage;
    SpriteRef _malePremiumFrame;
    SpriteRef _femalePremiumFrame;
    double _closeDelay = 3.5;
    Ref<Label> _playerNameText;
    // A plain object, since it is only shown or hidden; the renewed text is a label because its
    // wording depends on the days.
    Ref<Object> _statusReceivedText;
    Ref<Label> _statusRenewedText;
};

class GoldVipStatusReceivedPopup : public VipStatusReceivedPopup {
    COMPONENT(GoldVipStatusReceivedPopup, VipStatusReceivedPopup)
};

class SilverVipStatusReceivedPopup : public VipStatusReceivedPopup {
    COMPONENT(SilverVipStatusReceivedPopup, VipStatusReceivedPopup)
};
