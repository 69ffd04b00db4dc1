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

/// A page of jobs, which has to be loaded before each time that it is shown.
class IOfferwallPlacement : public Referable {
public:
    virtual std::string Id() const = 0;
    virtual bool IsReady() const = 0;
    virtual OfferwallRequestStatus RequestStatus() const = 0;

    Event<const std::string&, OfferwallRequestStatus> OnRequestContentStatusChanged;
};

/// The offerwall as the game sees it: on the main thread, and for as long as the process lives.
class IOfferwallProvider : public Referable {
public:
    virtual bool IsInitialized() const = 0;
    virtual bool IsAvailable() const = 0;
    virtual void Init() = 0;
    /// The scene ends; and there is a new one.
    virtual void Reset() = 0;
    virtual void Resume() {}
    virtual bool IsPlacementReady(const std::string& placementId) = 0;
    /// Null for an id that it doesn't know.
    virtual IOfferwallPlacement* RequestContent(const std::string& placementId) = 0;
    virtual void ShowOfferwall(const std::string& placementId) = 0;
    /// Spends whatever there is.
    virtual void GetCurrencyBalance() = 0;
    virtual void SpendCurrency(int amount) = 0;
    virtual void AwardCurrency(int amount) = 0;

    Event<const std::string&, OfferwallShowingStatus> OnShowingStatusChanged;
    /// What the service holds, before it is spent.
    Event<int> OnBalanceReceived;
    /// That much is about to be asked for; and it has been refused.
    Event<int> OnSpendBegins;
    Event<> OnSpendFailed;
    /// That much is gone from the service, and owed to the player.
    Event<int> OnCurrencySpent;
    Event<bool> OnAvailabilityChanged;
};
