#pragma once

#include "engine/Ui/Label.h"
#include "engine/Ui/ProgressBar.h"
#include "game/Managers/SegmentsOffers/ReconversionOfferManager.h"
#include "game/PopUps/Offers/SegmentOfferPopupBase.h"

class CurrenciesContainer;
class ReconversionOfferPackPlate;

/// The popup of the reconversion offer: three packs that are taken in their order, and the gift for taking all of them.
class ReconversionOfferPopup : public SegmentOfferPopupBase {
    COMPONENT(ReconversionOfferPopup, SegmentOfferPopupBase, _packPlates, _specialGift, _specialGiftProgressText,
              _specialGiftProgressBar, _specialOfferCollectButton, _specialOfferCollectedCheckmark)

public:
    static ReconversionOfferManager& FindOffer();
    /// Also called when the success popup of a purchase has closed.
    void OnScreenFocusEnter() override;

protected:
    void OnCreate() override;
    ReconversionOfferManager& Offer() const override { return FindOffer(); }

private:
    void Refresh();
    void TakePack();
    void CollectGift();
    static void Fly(const std::vector<Reward>& rewards, std::function<void()> onLanded = {});

    std::vector<Ref<ReconversionOfferPackPlate>> _packPlates;
    Ref<CurrenciesContainer> _specialGift;
    Ref<Label> _specialGiftProgressText;
    Ref<ProgressBar> _specialGiftProgressBar;
    Ref<Button> _specialOfferCollectButton;
    Ref<Object> _specialOfferCollectedCheckmark;
};
