#pragma once

#include "game/Screens/PopupScreen.h"
#include "game/Tabs/StoreTab/StoreData.h"

class OfferCard;
struct PurchaseData;

/// Sells one more pack right after a purchase in the store. Closing it needs a confirmation, because the offer isn't
/// shown again.
class InstantOfferPopup : public PopupScreen {
    COMPONENT(InstantOfferPopup, PopupScreen, _card, _closeButton)

public:
    /// `shownSource` is the source of the previous purchase.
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
