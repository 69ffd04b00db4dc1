#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"
#include "game/Screens/PopupScreen.h"

class LocalizedTimer;

/// The popup of one of the four segment offers. While it is open, the offer doesn't end by its time.
class SegmentOfferPopupBase : public PopupScreen {
    COMPONENT(SegmentOfferPopupBase, PopupScreen, _timer)

public:
    enum class AnalyticsSource { undefined, autolaunch, button_swipe_list_screen };

    /// For the event "offer_shown", which is sent in `OnStart`.
    AnalyticsSource Source = AnalyticsSource::autolaunch;

protected:
    void OnCreate() override;
    void OnStart() override;

    virtual SegmentOfferManagerBase& Offer() const = 0;
    void PurchaseOffer();

private:
    void SendAnalyticsEvent(const char* eventName) const;

    Ref<LocalizedTimer> _timer;
};
DESCRIBE_ENUM(SegmentOfferPopupBase::AnalyticsSource, undefined, autolaunch, button_swipe_list_screen)
