#pragma once

#include "game/Screens/PopupScreen.h"
#include "game/Tabs/StoreTab/StoreData.h"

class OfferCard;
struct PurchaseData;

/// Right after a purchase, one more pack at a better price. It comes once, so leaving it takes a second word.
class InstantOfferPopup : public PopupScreen {
    COMPONENT(InstantOfferPopup, PopupScreen, _card, _closeButton)

public:
    /// The source is that of the purchase before.
    void Init(const StoreData& pack, const std::string& solvencyRateId, const std::string& shownSource);

protected:
    void OnCreate() override;

private:
    void AskBeforeClosing();
    void CloseIfBought(const PurchaseData& purchase);

    Ref<OfferCard> _card;
    Ref<Button> _closeButton;
    std::string _sku;
};
