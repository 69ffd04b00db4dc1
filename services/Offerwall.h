#pragma once

#include "engine/Core/Event.h"
#include "services/Slot.h"

#include <memory>
#include <string>

/// A catalogue of other companies' jobs, and the balance that the player has earned with them. Answers and events may
/// come on any thread, and in any order.
class Offerwall {
public:
    struct Answer {
        int Balance = 0;    ///< afterwards
        std::string Error;  ///< empty when it has worked
    };
    using Callback = std::function<void(Answer)>;

    virtual ~Offerwall() = default;

    /// The key is never to be logged.
    virtual void Connect(const std::string& sdkKey) = 0;
    virtual bool IsConnected() const = 0;
    virtual void SetPrivacy(bool isSubjectToGdpr, bool hasConsent) = 0;

    virtual void GetCurrencyBalance(Callback onAnswer) = 0;
    /// Fails when there is less.
    virtual void SpendCurrency(int amount, Callback onAnswer) = 0;
    virtual void AwardCurrency(int amount, Callback onAnswer) = 0;

    virtual void RequestContent(const std::string& placement) = 0;
    virtual bool IsContentReady(const std::string& placement) const = 0;
    virtual void ShowContent(const std::string& placement) = 0;

    Event<> OnConnectSuccess;
    Event<int, std::string> OnConnectFailure;
    Event<int> OnEarnedCurrency;
    /// These name the placement first.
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
