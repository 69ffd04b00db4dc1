/*
 * The stored status follows what the owner reports through `SetRequestStatus`, while `IsReady`
 * asks the service, so code that needs the truth about showing a page should use `IsReady`.
 */
#pragma once

#include "game/Ads/IOfferwallProvider.h"

/// One page of the offerwall service with its loading state.
class TapjoyOfferwallPlacement : public IOfferwallPlacement {
public:
    explicit TapjoyOfferwallPlacement(std::string id) : _id(std::move(id)) {}

    std::string Id() const override { return _id; }
    bool IsReady() const override;
    OfferwallRequestStatus RequestStatus() const override { return _requestStatus; }
    void SetRequestStatus(OfferwallRequestStatus status);
    void RequestContent();

private:
    std::string _id;
    OfferwallRequestStatus _requestStatus = OfferwallRequestStatus::None;
};
