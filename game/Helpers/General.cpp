/*
 * Computes discounted prices, draws random integers, changes parts of dates, writes time spans as
 * localized texts and reports on the build and its start. The timer texts pass through layers: a
 * TimerMode picks one of two cached sets of unit texts, and the overload that takes such a set
 * writes the counters. These sets and the robot check live in function statics, so they are filled
 * on first use and shared by later calls.
 */
#include "game/Helpers/General.h"

#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Log.h"
#include "engine/Core/RecordJson.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Utils/Dice.h"
#include "services/Services.h"

#include <cmath>

/// Fractions such as 0.3 aren't exact. A result this close to a whole number is rounded to it.
static double Snap(double number, double tolerance) {
    const double whole = std::round(number);
    return std::abs(number - whole) <= tolerance ? whole : number;
}

General::Discount General::GetDiscount(float normalizedDiscount, int value, float stepSize) {
    // 0.3F times 100 is about 30.000001, which becomes 30 here.
    const double percent = Snap(100. * normalizedDiscount, 1e-4);
    if (percent <= 0) return {static_cast<float>(percent), value};

    // The tolerance grows with the value. Without this step a price of 70.0000001 would go up to
    // 75 at a step of 5 instead of staying 70.
    double price = Snap(value - value * percent / 100, 1e-6 * std::abs(value));
    // 99 at 25 % is 74.25 and becomes 75. The cap matters for small values: 3 at 10 % is 2.7,
    // which would go up to 5, so it stays 3. With a step of 1 or less, the cast below just drops
    // the fraction.
    if (stepSize > 1) price = std::min(std::ceil(price / stepSize) * stepSize, static_cast<double>(value));
    return {static_cast<float>(percent), static_cast<int>(price)};
}

int General::GetRandomInt(int min, int max) {
    // Equal bounds leave nothing to draw from, so min comes back without a roll.
    return min == max ? min : min + Dice::Below(max - min);
}

std::string General::GetBuildNumber() {
    const Json data = ParseJson(Resources::ReadText("Settings/BuildNumberData"));
    const auto number = data.find("BuildNumberAndroid");
    // A missing entry and a JSON null both give "0".
    return number == data.end() || number->is_null() ? "0" : FromJson<std::string>(*number);
}

void General::ExitGame() {
    App::Current().Quit();
}

namespace {

/// Localizes its texts once for each language.
class CachedLocalizedTexts {
public:
    explicit CachedLocalizedTexts(std::array<const char*, 4> keys) : _keys(keys) {}

    // The reference stays valid, but the first call after a change of language overwrites the
    // texts behind it.
    const TimerTexts& GetTexts() {
        const std::string language = Game::LocalizationManager()->CurrentLanguageCode();
        if (language == _language) return _localizedTexts;
        _language = language;
        for (std::size_t i = 0; i < _keys.size(); ++i)
            _localizedTexts[i] = Localize(_keys[i]);
        return _localizedTexts;
    }

private:
    std::array<const char*, 4> _keys;
    TimerTexts _localizedTexts;
    std::string _language;
};

}  // namespace

const TimerTexts& General::GetLongDateFormat() {
    static CachedLocalizedTexts texts({"timer_d_long", "timer_h_long", "timer_m_long", "timer_s_long"});
    return texts.GetTexts();
}

const TimerTexts& General::GetShortDateFormat() {
    static CachedLocalizedTexts texts({"timer_d", "timer_h", "timer_m", "timer_s"});
    return texts.GetTexts();
}

std::string General::GetLocalizedTimer(TimeSpan timeSpan, const TimerTexts& texts, int minCounters, int maxCounters,
                                       bool zerofill, bool showZeroValues) {
    const std::array counters{timeSpan.DayPart(), timeSpan.HourPart(), timeSpan.MinutePart(), timeSpan.SecondPart()};
    std::string text;
    int taken = 0;
    for (int i = 0; i < 4 && taken < maxCounters; ++i) {
        // With minCounters at 2, five seconds give "0m 5s". With 1 they give "5s", and an empty
        // span still gives "0s", as the last counter isn't skipped.
        if (taken == 0 && counters[i] <= 0 && i < 4 - minCounters) continue;
        if (taken++ > 0) text += ' ';
        if (counters[i] > 0 || showZeroValues) text += fmt::format("{:0{}}{}", counters[i], zerofill ? 2 : 1, texts[i]);
    }
    return text;
}

std::string General::GetLocalizedTimer(TimeSpan timeSpan, TimerMode timerMode, int minCounters, int maxCounters,
                                       bool zerofill, bool showZeroValues) {
    const TimerTexts& texts = timerMode == TimerMode::Canonical ? GetLongDateFormat() : GetShortDateFormat();
    return GetLocalizedTimer(timeSpan, texts, minCounters, maxCounters, zerofill, showZeroValues);
}

std::string General::TimeLeftAsStringWithFormatting(std::string_view key, TimeSpan timeSpan) {
    // Taken from the whole span and not from its hour part, so days are included: 1 day and 2
    // hours give 26.
    const int hours = static_cast<int>(timeSpan.Ticks / TimeSpan::Hours(1).Ticks);
    const LocPair minutes("minutes", timeSpan.MinutePart());
    const std::string time = hours != 0
                                 ? Localize("time_left_chat_hours", {{"hours", hours}, minutes})
                                 : Localize("time_left_chat_minutes", {minutes, {"seconds", timeSpan.SecondPart()}});
    return Localize(key, {{"time", time}});
}

// Parts that aren't given are copied, so they must fit the new ones: 31 January with only the
// month set to 2 is no date.
Date General::ChangeTime(Date dateTime, const DateParts& parts) {
    const int millisecond = static_cast<int>(dateTime.Ticks / TimeSpan::PerMillisecond % 1000);
    return Date::Of(parts.Year.value_or(dateTime.Year()), parts.Month.value_or(dateTime.Month()),
                    parts.Day.value_or(dateTime.Day()), parts.Hours.value_or(dateTime.Hour()),
                    parts.Minutes.value_or(dateTime.Minute()), parts.Seconds.value_or(dateTime.Second()),
                    parts.Milliseconds.value_or(millisecond), dateTime.Kind);
}

bool General::IsTestLabRoboTest() {
    // Evaluated once, so the referrer is read and the message logged on the first call only.
    static const bool isRobot = [] {
        const std::string host = Services::Device().LaunchReferrer();
        Log::Error("General", "[Test lab] NOT A REAL ERROR! startedFrom: {}", host);
        return host == "com.google.testing.platform.android.driver.testloop.companion";
    }();
    return isRobot;
}
