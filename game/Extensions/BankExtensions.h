#pragma once

#include "engine/Core/RecordJson.h"
#include "game/KVOD/Bank/BankPurchaseResult.h"
#include "game/Utils/Tirvo.h"

#include <boost/core/demangle.hpp>
#include <fmt/format.h>

namespace BankExtensions {

/// The record that a feature sent with its purchase (`WriteJson(record)`); empty when there is none.
template <class T>
std::optional<T> TryParsePayload(const std::string& payload) {
    if (payload.empty()) return {};
    try {
        return ReadJson<T>(payload);
    } catch (const Error& error) {
        Tirvo::LogError(fmt::format("Couldn't parse payload into {}.\nPayload content: {}\n{}",
                                    boost::core::demangle(typeid(T).name()), payload, error.what()));
        return {};
    }
}

template <class T>
std::optional<T> TryParsePayload(const BankPurchaseResult& purchaseResult) {
    return TryParsePayload<T>(purchaseResult.DeveloperPayload);
}

}  // namespace BankExtensions
