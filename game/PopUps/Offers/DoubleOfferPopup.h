#pragma once

#include "game/PopUps/Offers/BaseOfferWithGoodsPopup.h"

class LocalizedTimer;

/// The popup of the x2 offer: sells packs that bring their goods twice.
class DoubleOfferPopup : public BaseOfferWithGoodsPopup {
    COMPONENT(DoubleOfferPopup, BaseOfferWithGoodsPopup, _timer)

public:
    /// Returns to the store that is open, if there is one.
    void GoToStore() override;

protected:
    void OnStart() override;

private:
    Ref<LocalizedTimer> _timer;
};
