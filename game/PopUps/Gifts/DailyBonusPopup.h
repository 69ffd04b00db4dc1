#pragma once

#include "game/Screens/PopupScreen.h"
#include "game/Tabs/StoreTab/StoreVipPopupItem.h"
#include "game/UIElements/TextLocalizer.h"

class StorePurchaseItem;

/// The popup with the daily and the night gift. Below them it shows the larger gifts of VIP, or a special pack for
/// players who have VIP.
class DailyBonusPopup : public PopupScreen {
    COMPONENT(DailyBonusPopup, PopupScreen, _vipItem, _vipText, _altRow)

public:
    static constexpr const char* Source = "daily bonus popup";

protected:
    void OnStart() override;
    void OnUpdate() override;

private:
    void RefreshContent();
    void RefreshPurchaseItem();

    Ref<StoreVipPopupItem> _vipItem;
    Ref<TextLocalizer> _vipText;
    Ref<Object> _altRow;

    Ref<StorePurchaseItem> _purchaseItem;
    bool _isContentOld = false;
};
