/*
 * Turns amounts, times, prices and percentages into text for the player, and narrows 64-bit sums
 * to `int`. Plain numbers are written directly, while booster times and names of currencies go
 * through the localization helpers. Nothing is stored here, so the functions can be called in any
 * order once the currency settings and texts are available.
 */
#include "game/Currencies/Amounts.h"

#include "game/Currencies/CurrenciesSettings.h"
#include "game/Helpers/General.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>
#include <fmt/format.h>
#include <limits>

/// The longest time that is written; much longer ones would not fit a `TimeSpan`.
static constexpr double MostHours = 1e8;

// Saturates instead of wrapping around: 2147483650 becomes 2147483647. After the clamp the cast
// can't change the value.
int Amounts::Clamp(std::int64_t number) {
    return static_cast<int>(
        std::clamp<std::int64_t>(number, std::numeric_limits<int>::min(), std::numeric_limits<int>::max()));
}

std::string Amounts::Format(Reward reward, BoosterUnits boosterUnits, std::string_view logChannel) {
    if (reward.currency != CurrencyType::Booster) return std::to_string(reward.amount);
    if (boosterUnits != BoosterUnits::Minutes && boosterUnits != BoosterUnits::Hours) {
        Tirvo::LogError(fmt::format("Unsupported boosterUnits duration, value = {}", static_cast<int>(boosterUnits)),
                        logChannel);
        return "";
    }
    // Only hours need the limit. The largest `int` taken as minutes is about 35.8 million hours,
    // well below `MostHours`.
    const TimeSpan time = boosterUnits == BoosterUnits::Hours
                              ? TimeSpan::Hours(std::clamp<double>(reward.amount, -MostHours, MostHours))
                              : TimeSpan::Minutes(reward.amount);
    std::string text = General::GetLocalizedTimer(time, TimerMode::Short, 1, 2, false, false);
    // The timer leaves a blank where it omits a unit that is zero.
    text.erase(text.find_last_not_of(' ') + 1);
    return text;
}

std::string Amounts::Write(std::int64_t amount) {
    return std::to_string(amount);
}

std::string Amounts::WriteGems(int gems) {
    return LocalizePlural("gems_1", "gems_2", "gems_5", gems);
}

// The key's ending picks the plural form: a `countedNameKey` of "card_" gives "card_1", "card_2"
// and "card_5". Without such a key the name is the same for every amount.
std::string Amounts::NameOf(Reward reward) {
    const CurrencySettings& settings = CurrenciesSettings::Get(reward.currency);
    const std::string& forms = settings.countedNameKey;
    if (forms.empty()) return Localize(settings.nameKey);
    return LocalizePlural(forms + "1", forms + "2", forms + "5", reward.amount);
}

// `{:g}` drops zeros at the end, so 15.0 gives "15%" and 12.5 gives "12.5%".
std::string Amounts::WritePercent(double percent) {
    return fmt::format("{:g}%", percent);
}

std::string Amounts::WriteDiscount(double percent) {
    return "-" + WritePercent(percent);
}
