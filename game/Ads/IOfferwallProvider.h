#pragma once

#include "engine/Core/Event.h"

#include <string>

enum class OfferwallConnectStatus { None = 0, ConnectionInProgress = 1, Connected = 2 };
enum class OfferwallRequestStatus {
    None = 0,
    RequestInProgress = 1,
    RequestComplete = 2,
    ContentReady = 3,
    RequestError = 4
};
enum class OfferwallShowingStatus { None = 0, Showed = 1, Dismissed = 2, Error = 3 };

namespace OfferwallPlacements {
inline constexpr const char* DefaultOfferwallPlacementId = "Offerwall";
}

/// A page of the offerwall. It must be loaded before each showing.
class IOfferwallPlacement : public Referable {
public:
    virtual std::string Id() const = 0;
    virtual bool IsReady() const = 0;
    virtual OfferwallRequestStatus RequestStatus() const = 0;

    Event<const std::string&, OfferwallRequestStatus> OnRequestContentStatusChanged;
};

/// The interface to the offerwall service. It works on the main thread and lives as long as the process.
class IOfferwallProvider : public Referable {
public:
    virtual bool IsInitialized() const = 0;
    virtual bool IsAvailable() const = 0;
    virtual void Init() = 0;
    /// `Reset` is called at the end of a scene, `Resume` at the start of the next one.
    virtual void Reset() = 0;
    virtual void Resume() {}
    virtual bool IsPlacementReady(const std::string& placementId) = 0;
    /// Null for an unknown id.
    virtual IOfferwallPlacement* RequestContent(const std::string& placementId) = 0;
    virtual void ShowOfferwall(const std::string& placementId) = 0;
    /// Asks for the balance, and spends all of it.
    virtual void GetCurrencyBalance() = 0;
    virtual void SpendCurrency(int amount) = 0;
    virtual void AwardCurrency(int amount) = 0;

    Event<const std::string&, OfferwallShowingStatus> OnShowingStatusChanged;
    /// The balance before it is spent.
    Event<int> OnBalanceReceived;
    /// Raised before the request to spend this amount; `OnSpendFailed` when it was refused.
    Event<int> OnSpendBegins;
    Event<> OnSpendFailed;
    /// The service has deducted this amount, and the player must get it as gems.
    Event<int> OnCurrencySpent;
    Event<bool> OnAvailabilityChanged;
};
