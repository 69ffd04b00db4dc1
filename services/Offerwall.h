#pragma once

#include "engine/Core/Event.h"
#include "services/Slot.h"

#include <memory>
#include <string>

/// A list of other companies' jobs, and the balance that the player has earned with them. Answers and events may come
/// on any thread, and in any order.
class Offerwall {
public:
    struct Answer {
        int Balance = 0;    ///< after the operation
        std::string Error;  ///< empty on success
    };
    using Callback = std::function<void(Answer)>;

    virtual ~Offerwall() = default;

    /// The key must never be logged.
    virtual void Connect(const std::string& sdkKey) = 0;
    virtual bool IsConnected() const = 0;
    virtual void SetPrivacy(bool isSubjectToGdpr, bool hasConsent) = 0;

    virtual void GetCurrencyBalance(Callback onAnswer) = 0;
    /// Fails when the balance is lower.
    virtual void SpendCurrency(int amount, Callback onAnswer) = 0;
    virtual void AwardCurrency(int amount, Callback onAnswer) = 0;

    virtual void RequestContent(const std::string& placement) = 0;
    virtual bool IsContentReady(const std::string& placement) const = 0;
    virtual void ShowContent(const std::string& placement) = 0;

    Event<> OnConnectSuccess;
    Event<int, std::string> OnConnectFailure;
    Event<int> OnEarnedCurrency;
    /// These begin with the name of the placement.
    Event<std::string> OnRequestSuccess;
    Event<std::string, std::string> OnRequestFailure;
    Event<std::string> OnContentReady;
    Event<std::string> OnContentShow;
    Event<std::string> OnContentDismiss;
};

namespace Services {

inline ::Offerwall& Offerwall() {
    return Get<::Offerwall>();
}

}  // namespace Services
