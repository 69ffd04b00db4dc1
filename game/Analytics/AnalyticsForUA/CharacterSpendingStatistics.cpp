/*
 * Converts what the player spends on characters into one common value and gathers it by kind of
 * character. The constructor subscribes to gem purchases, spent currencies and spent swipes only
 * after the configs were read, and all three lead to `OnSpent`. There each value goes into two
 * sums held in the controller's data: `ReportCategory` pays the first out in events and leaves a
 * remainder, while the second keeps growing and is compared with its own event config.
 */
#include "game/Analytics/AnalyticsForUA/CharacterSpendingStatistics.h"

#include "game/Analytics/AnalyticsForUA/AnalyticsForUaController.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaData.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Managers/Deck/SwipesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Player/Player.h"
#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Utils/Tirvo.h"

#include <cmath>
#include <fmt/format.h>

CharacterSpendingStatistics::CharacterSpendingStatistics(Player& player, AnalyticsForUaController& controller)
    : _analyticsForUaController(controller) {
    if (!ReadConfigs()) return;
    player.OnPurchaseWithGems.Add(this, &CharacterSpendingStatistics::OnSpent);
    Game::CurrenciesManager()->OnSpendCurrency.Add(this, &CharacterSpendingStatistics::OnSpent);
    Game::SwipesManager()->OnSwipeSpent.Add(this, &CharacterSpendingStatistics::OnSpent);
}

// False leaves the object without subscriptions, so nothing is counted. Of duplicate entries the
// first is kept, since `emplace` doesn't overwrite.
bool CharacterSpendingStatistics::ReadConfigs() {
    const auto* worth = Game::GameBalance()->GetConfig<AnalyticsForUaCurrencyConfig>(AnalyticsForUaCurrencyConfig::Key);
    const auto& events = _analyticsForUaController.Config().characterSpendingEventsList;
    if (!worth || worth->currencyConfig.empty() || events.empty()) {
        Tirvo::LogError("Currency send event config or currency equivalents config is null or empty!", LogChannel);
        return false;
    }
    for (const auto& [currency, amountPerUnit] : worth->currencyConfig)
        if (!_costByCurrency.emplace(currency, amountPerUnit).second)
            Tirvo::LogError(
                fmt::format("Dictionary already contains currency type {}! Check your config!", NameOf(currency)),
                LogChannel);
    for (const AnalyticsForUaEventConfig& event : events)
        if (!_configByEventId.emplace(event.eventId, event).second)
            Tirvo::LogError("Duplicate configuration for event " + event.eventId, LogChannel);
    return true;
}

void CharacterSpendingStatistics::OnSpent(CurrencyType currency, int amount, const PurchaseSourceInfo& source) {
    const auto cost = _costByCurrency.find(currency);
    if (cost == _costByCurrency.end() || source.CharId.empty()) return;
    // Some purchases name only the character's id.
    PurchaseSourceInfo who = source;
    // The event depends on the sex tag, so a missing one is filled in from the character's balance
    // data. This works on a copy because `source` is const.
    if (who.SexTag.empty()) {
        const CharacterInfo* character = Game::GameBalance()->Characters()->GetCharInfoById(source.CharId);
        if (!character) return;
        who.CopyCharacterInfo(*character);
    }
    const bool isMale = EqualsIgnoreCase(who.SexTag, "male");
    const std::string category = AnalyticsForUaEvents::Spent(isMale, who.IsLgbtCharacter, false);
    const std::string cumulative = AnalyticsForUaEvents::Spent(isMale, who.IsLgbtCharacter, true);
    // Without a configured step for the category neither sum moves, not even the cumulative one.
    // The check also makes `front()` below valid.
    const auto config = _configByEventId.find(category);
    if (config == _configByEventId.end() || config->second.eventConfiguration.empty()) return;

    const float value = cost->second * static_cast<float>(amount);
    // Written as a negation so that NaN is refused too. NaN or infinity would stay in the sum,
    // whatever is added later.
    if (!(value > 0) || !std::isfinite(value)) return;
    auto& sums = _analyticsForUaController.Data().characterSpendingsData;
    sums[category] += value;
    sums[cumulative] += value;
    // The sum is passed by reference, so the stored value itself is reduced.
    ReportCategory(category, config->second.eventConfiguration.front().quantity, sums[category]);
    const auto all = _configByEventId.find(cumulative);
    if (all == _configByEventId.end()) return;
    // Limited before the cast, because converting a float beyond the range of the integer is
    // undefined.
    const auto total = static_cast<std::int64_t>(std::min(sums[cumulative], 1e15f));
    _analyticsForUaController.SendEventIfNeed(Amounts::Clamp(total), all->second);
}

// With a threshold of 50 and a sum of 130 it sends two events of 50 and leaves 30. A threshold
// below 1 sends nothing, which also avoids a division by zero.
void CharacterSpendingStatistics::ReportCategory(const std::string& eventId, int threshold, float& sum) {
    const auto step = static_cast<float>(threshold);
    if (threshold < 1 || sum < step) return;
    const float times = std::min(std::floor(sum / step), static_cast<float>(MostEvents));
    for (int i = 0; i < static_cast<int>(times); ++i)
        _analyticsForUaController.SendEvent(eventId, threshold);
    // Takes the remainder of the whole sum, so steps beyond `MostEvents` are dropped, not sent
    // later: a threshold of 1 and a sum of 250.5 give 100 events and leave 0.5.
    sum = std::fmod(sum, step);
}
