#pragma once

#include "game/Managers/SegmentsOffers/SegmentOfferManagerBase.h"
#include "game/Screens/PopupScreen.h"

class LocalizedTimer;

/// Shows one of the offers for certain players, and sells it. An offer whose time runs out under it stays until the
/// popup is closed.
class SegmentOfferPopupBase : public PopupScreen {
    COMPONENT(SegmentOfferPopupBase, PopupScreen, _timer)

public:
    enum class AnalyticsSource { undefined, autolaunch, button_swipe_list_screen };

    /// For analytics, which hear of the popup when it starts.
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
