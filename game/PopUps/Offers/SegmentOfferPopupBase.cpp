/*
 * Ties a popup to the segment offer that its subclass returns from `Offer`: it closes when the
 * offer stops being active, shows the time left and reports showing, selecting and buying to
 * analytics.
 */
#include "game/PopUps/Offers/SegmentOfferPopupBase.h"

#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/UIElements/LocalizedTimer.h"

REGISTER_COMPONENT(SegmentOfferPopupBase)

void SegmentOfferPopupBase::OnCreate() {
    Super::OnCreate();
    SegmentOfferManagerBase& offer = Offer();
    offer.BlockDeactivationByTimer(*this);
    offer.OnBought.Add(this, [this] { SendAnalyticsEvent("offer_verification"); });
    offer.OnIsActiveChanged.Add(this, [this] {
        if (!Offer().IsActive()) CloseScreen();
    });
    // At zero only the timer disappears; closing is left to the handler above.
    _timer->Launch([this] { return Offer().GetTimer(); }, [this] { _timer->GetObject().SetActive(false); });
}

void SegmentOfferPopupBase::OnStart() {
    Super::OnStart();
    SendAnalyticsEvent("offer_shown");
}

void SegmentOfferPopupBase::PurchaseOffer() {
    // The popup's class name serves as the purchase source.
    Offer().PurchaseOffer(PurchaseSourceInfo(std::string(GetClass().Name)));
    SendAnalyticsEvent("offer_selected");
}

void SegmentOfferPopupBase::SendAnalyticsEvent(const char* eventName) const {
    Offer().SendAnalyticsEvent(eventName, NameOf(Source));
}
