/*
 * Turns the reason found by a concrete record's check into a log entry, and finds a currency that
 * a reward list repeats.
 */
#include "game/MiniGames/GameTypeConfig.h"

#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <boost/core/demangle.hpp>
#include <fmt/format.h>

bool GameTypeConfig::IsValid() const {
    std::string reason;
    if (IsValid(reason)) return true;
    Tirvo::LogError(
        fmt::format("Mini game config {} is invalid! Reason: {}", boost::core::demangle(typeid(*this).name()), reason),
        LogChannel());
    return false;
}

std::string GameTypeConfig::FindRepeatedCurrency(const std::vector<Reward>& rewards) {
    std::string repeated;
    // Goes through the currencies in the order they are described, so of two repeated ones the
    // earlier is named, whatever the order of the list.
    boost::mp11::mp_for_each<boost::describe::describe_enumerators<CurrencyType>>([&](auto currency) {
        if (repeated.empty() && std::ranges::count(rewards, currency.value, &Reward::currency) > 1)
            repeated = currency.name;
    });
    return repeated;
}
