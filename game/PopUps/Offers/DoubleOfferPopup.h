#pragma once

#include "game/PopUps/Offers/BaseOfferWithGoodsPopup.h"

class LocalizedTimer;

/// Packs that bring everything twice, for as long as the clock runs.
class DoubleOfferPopup : public BaseOfferWithGoodsPopup {
    COMPONENT(DoubleOfferPopup, BaseOfferWithGoodsPopup, _timer)

protected:
    void OnStart() override;

private:
    Ref<LocalizedTimer> _timer;
};
