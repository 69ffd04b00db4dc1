#pragma once

#include "engine/Core/RecordJson.h"
#include "game/KVOD/Bank/BankPurchaseResult.h"
#include "game/Utils/Tirvo.h"

#include <boost/core/demangle.hpp>

namespace BankExtensions {

/// The record that a feature sent with its purchase (`WriteJson(record)`); empty when there is none.
template <class T>
std::optional<T> TryParsePayload(const BankPurchaseResult& purchaseResult) {
    if (purchaseResult.DeveloperPayload.empty()) return {};
    try {
        return ReadJson<T>(purchaseResult.DeveloperPayload);
    } catch (const Error&) {
        // Without the error's text, which would quote the payload.
        Tirvo::LogError("Couldn't parse payload into " + boost::core::demangle(typeid(T).name()) + ".");
        return {};
    }
}

}  // namespace BankExtensions
