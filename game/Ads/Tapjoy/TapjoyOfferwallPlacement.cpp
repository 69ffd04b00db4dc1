/*
 * Starts the loading of a page and announces each change of its status; readiness is asked from
 * the service itself, so it can change without a status event.
 */
#include "game/Ads/Tapjoy/TapjoyOfferwallPlacement.h"

#include "services/Offerwall.h"

bool TapjoyOfferwallPlacement::IsReady() const {
    return Services::Offerwall().IsContentReady(_id);
}

void TapjoyOfferwallPlacement::SetRequestStatus(OfferwallRequestStatus status) {
    if (std::exchange(_requestStatus, status) != status) OnRequestContentStatusChanged(_id, status);
}

void TapjoyOfferwallPlacement::RequestContent() {
    SetRequestStatus(OfferwallRequestStatus::RequestInProgress);
    Services::Offerwall().RequestContent(_id);
}
