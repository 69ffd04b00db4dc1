/*
 * Adds, spends and reads currencies behind one interface, though they are kept in different
 * places. Gems belong to the player, booster time and swipes to their own managers, and the other
 * currencies to a stored map that this class writes through `Store`. Whatever the place, a change
 * is announced by `OnCurrencyAmountChanged` with its type. Adding leaves the counters on screen as
 * they are, while a successful spend from the map also updates its counter.
 */
#include "game/Currencies/CurrenciesManager.h"

#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesSettings.h"
#include "game/Currencies/SoftCurrenciesData.h"
#include "game/Game.h"
#include "game/Managers/Deck/SwipesCurrencyManager.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Player/Player.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

CurrenciesManager::CurrenciesManager(IStorage& storage, Player& player, BoosterManager& boosterManager,
                                     SwipesCurrencyManager& swipesCurrencyManager)
    : _data(storage.GetOrNew<SoftCurrenciesData>()),
      _player(player),
      _boosterManager(boosterManager),
      _swipesCurrencyManager(swipesCurrencyManager) {
    // Relays the events of the other owners, adding the type that they don't carry. Currencies in
    // the map need no relay, as `Store` raises the event itself.
    const auto passOn = [this](Event<>& change, CurrencyType type) {
        change.Add(this, [this, type] { OnCurrencyAmountChanged(type); });
    };
    passOn(player.OnGemsChanged, CurrencyType::Gems);
    passOn(boosterManager.OnActivateBooster, CurrencyType::Booster);
    passOn(boosterManager.OnBoosterEnds, CurrencyType::Booster);
    passOn(swipesCurrencyManager.OnSwipesCurrencyAmountChanged, CurrencyType::Swipes);
}

// The first three currencies are handed to their owners and return early. The analytics event
// below, and with it `additionalParameters`, therefore concerns only currencies kept in the map.
void CurrenciesManager::AddCurrency(CurrencyType currencyType, int amount, std::string_view source,
                                    BoosterUnits boosterUnits, const Parameters& additionalParameters) {
    if (currencyType == CurrencyType::Swipes) return _swipesCurrencyManager.AddSwipes(amount, std::string(source));
    // The booster manager is given hours. The point in `60.` forces a floating-point division, so
    // 90 minutes become 1.5 and not 1.
    if (currencyType == CurrencyType::Booster)
        return _boosterManager.AddBoosterTime(boosterUnits == BoosterUnits::Hours ? amount : amount / 60., true,
                                              source);
    if (currencyType == CurrencyType::Gems) return _player.AddGems(amount, source);

    // Looked up before anything is stored: a type without an event name leaves the balance
    // untouched.
    const std::string eventName = GetEventName(currencyType, false);
    if (eventName.empty()) return;
    // The sum is made in 64 bits and `Store` limits it, so adding 5 to a balance of 2147483647
    // keeps it there instead of turning it negative.
    Store(currencyType, std::int64_t{GetAmount(currencyType)} + amount);
    Parameters parameters{{"type", currencyType}, {"amount", amount}, {"source", std::string(source)}};
    parameters.insert(parameters.end(), additionalParameters.begin(), additionalParameters.end());
    Game::AnalyticsController()->SendEvent(eventName, parameters);
}

void CurrenciesManager::AddCurrency(Reward reward, std::string_view source, BoosterUnits boosterUnits,
                                    const Parameters& additionalParameters) {
    AddCurrency(reward.currency, reward.amount, source, boosterUnits, additionalParameters);
}

// Gems are collected and granted in one call after the other rewards: entries of 100 and 50 gems
// reach the player as 150. The sum has 64 bits, so a long list can't overflow before it is
// limited.
void CurrenciesManager::AddRewards(const std::vector<Reward>& rewards, std::string_view source,
                                   BoosterUnits boosterUnits, const Parameters& additionalParameters) {
    std::int64_t gems = 0;
    for (const Reward& reward : rewards) {
        if (reward.currency == CurrencyType::Gems) {
            gems += reward.amount;
        } else {
            AddCurrency(reward, source, boosterUnits, additionalParameters);
        }
    }
    _player.AddGems(Amounts::Clamp(gems), source);
}

// Takes the whole amount or nothing. True means that it has been paid; on false for a currency of
// the map with too small a balance, an event has already asked for more, so the caller needn't do
// that.
bool CurrenciesManager::TrySpend(CurrencyType currencyType, int amount, std::string_view source,
                                 const Parameters& additionalParameters, bool animateSpend,
                                 const PurchaseSourceInfo& sourceInfo) {
    if (currencyType == CurrencyType::Gems || currencyType == CurrencyType::Booster) {
        Tirvo::LogError("Don't call TrySpend for gems or boosters! Returning false without checking any values.",
                        LogChannel);
        return false;
    }
    // The swipes manager handles the whole spend, so the events, analytics and counter updates
    // below are not reached.
    if (currencyType == CurrencyType::Swipes) return _swipesCurrencyManager.TrySpendSwipes(amount, std::string(source));

    const std::string eventName = GetEventName(currencyType, true);
    if (eventName.empty()) return false;
    // A negative amount counts as 0, so spending can't raise a balance.
    amount = std::max(amount, 0);
    // An absent entry differs from a balance of 0: without an entry even an amount of 0 is
    // refused, while a stored 0 can pay it.
    const std::optional<int> balance = FindStored(currencyType);
    const std::int64_t rest = std::int64_t{balance.value_or(0)} - amount;
    // A negative rest is what is missing: a balance of 3 and a price of 5 give -2, so 2 more are
    // asked for. Without an entry the whole price is missing.
    if (!balance || rest < 0) {
        AskForMore(currencyType, Amounts::Clamp(std::abs(rest)));
        return false;
    }
    // The balance is written before anyone is told, so listeners of both events already read the
    // reduced amount, and the counter below is updated from it.
    Store(currencyType, rest);
    OnSpendCurrency(currencyType, amount, sourceInfo);
    Parameters parameters{{"source", std::string(source)}};
    parameters.insert(parameters.end(), additionalParameters.begin(), additionalParameters.end());
    Game::AnalyticsController()->SendEvent(eventName, parameters);
    // Either way the counter follows the new balance; the flag only chooses between bringing the
    // global counter to the front and changing the value where it is.
    if (animateSpend) {
        Game::CountersManager()->AnimateSpend(currencyType);
    } else {
        Game::CountersManager()->UpdateDisplayValue(currencyType, true);
    }
    return true;
}

// Missing tokens are reported without a number, everything else with the missing count and a fixed
// purchase source. Golden tickets take the second way too.
void CurrenciesManager::AskForMore(CurrencyType currencyType, int missing) {
    if (currencyType == CurrencyType::LuckyToken || currencyType == CurrencyType::RiskFreeLuckyToken)
        return OnTokensMissing(currencyType);
    OnTicketsMissing(currencyType, missing, PurchaseSourceInfo("tickets_mini_store_popup"));
}

// The booster is a time and not a count, so asking for it here logs an error, but still returns
// the whole minutes left, limited to an `int`.
int CurrenciesManager::GetAmount(CurrencyType currencyType) const {
    if (currencyType == CurrencyType::Swipes) return _swipesCurrencyManager.SwipesCount();
    if (currencyType == CurrencyType::Gems) return _player.Gems();
    if (currencyType != CurrencyType::Booster) return FindStored(currencyType).value_or(0);
    Tirvo::LogError("Don't access booster time amount through this function. Use Game.BoosterManager instead.",
                    LogChannel);
    return Amounts::Clamp(static_cast<std::int64_t>(_boosterManager.TimeLeft().TotalMinutes()));
}

// Empty when the map has never been created or has no entry for this type. `GetAmount` turns that
// into 0, while `TrySpend` treats it as unable to pay.
std::optional<int> CurrenciesManager::FindStored(CurrencyType currencyType) const {
    const auto& amounts = _data->currencyAmounts;
    if (!amounts || !amounts->contains(currencyType)) return {};
    return amounts->at(currencyType);
}

// The one place that writes the map, which is created on the first write. The event comes last, so
// that a listener calling `GetAmount` gets the new value.
void CurrenciesManager::Store(CurrencyType currencyType, std::int64_t amount) {
    if (!_data->currencyAmounts) _data->currencyAmounts.emplace();
    (*_data->currencyAmounts)[currencyType] = Amounts::Clamp(amount);
    OnCurrencyAmountChanged(currencyType);
}

std::string CurrenciesManager::GetFormattedCurrency(CurrencyType currencyType, int amount, BoosterUnits boosterUnits) {
    return Amounts::Format({currencyType, amount}, boosterUnits, LogChannel);
}

const CurrencySettings& CurrenciesManager::GetCurrencySettings(CurrencyType currencyType) {
    return CurrenciesSettings::Get(currencyType);
}

// Hot and plain tickets of a kind share a name: spending `HotPhotoTickets` gives
// "photo_tickets_spent". An empty result means that there is no event, and callers stop there
// without changing a balance.
std::string CurrenciesManager::GetEventName(CurrencyType currencyType, bool isSpent) {
    const std::string ending = isSpent ? "_spent" : "_get";
    switch (currencyType) {
        case CurrencyType::BlowAKissTickets:
            return "blow_kiss_tickets" + ending;
        case CurrencyType::PhotoTickets:
        case CurrencyType::HotPhotoTickets:
            return "photo_tickets" + ending;
        case CurrencyType::VoiceTickets:
        case CurrencyType::HotVoiceTickets:
            return "voice_tickets" + ending;
        case CurrencyType::LuckyToken:
            return "lucky_token" + ending;
        case CurrencyType::RiskFreeLuckyToken:
            return "risk_free_token" + ending;
        case CurrencyType::GoldenTicketTier1:
            return "golden_ticket_tier1" + ending;
        case CurrencyType::GoldenTicketTier2:
            return "golden_ticket_tier2" + ending;
        // `AddCurrency` and `TrySpend` return before they ask for the names of these three.
        case CurrencyType::Gems:
        case CurrencyType::Booster:
        case CurrencyType::Swipes:
            Tirvo::LogError(
                "Don't try to get spent event name for gems or boosters or swipes! Returning null without "
                "checking any values.",
                LogChannel);
            return "";
    }
    // Reached by a value that matches no case, such as a number cast to the enum. Without a
    // `default`, compilers can warn when a new currency isn't handled above.
    Tirvo::LogError(fmt::format("Unexpected currency type: {}! Can't get event name for spent event",
                                static_cast<int>(currencyType)),
                    LogChannel);
    return "";
}
