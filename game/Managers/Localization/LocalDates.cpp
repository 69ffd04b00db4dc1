/*
 * Formats dates with ICU in the player's current language and returns them as UTF-8. Each call
 * builds a new formatter, so a language change takes effect with the next date. If ICU can't make
 * the formatter, the culture-independent short date is used instead.
 */
#include "game/Managers/Localization/LocalDates.h"

#include "game/Extensions/DateExtensions.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"

#include <unicode/smpdtfmt.h>

static icu::Locale Culture() {
    LocalizationManager& texts = *Game::LocalizationManager();
    // The popup with two saves can open during the start, before there is a culture.
    const std::string culture = texts.CurrentCulture();
    return icu::Locale((culture.empty() ? texts.CurrentLanguageCode() : culture).c_str());
}

static icu::UnicodeString Write(icu::DateFormat& format, Date date) {
    // A new formatter uses the device's time zone, which west of Greenwich would turn midnight on
    // 1 March into 28 February.
    format.setTimeZone(*icu::TimeZone::getGMT());
    icu::UnicodeString text;
    return format.format(static_cast<UDate>(ToUnixTimeMilliseconds(date)), text);
}

/// Writes a date that isn't part of a sentence, so it begins with a capital letter.
static std::string WriteAlone(const char* pattern, Date date) {
    const icu::Locale culture = Culture();
    UErrorCode error = U_ZERO_ERROR;
    icu::SimpleDateFormat format(icu::UnicodeString::fromUTF8(pattern), culture, error);
    if (U_FAILURE(error)) return ToShortDateStringCultureIndependent(date);
    std::string text;
    // With a null iterator ICU finds the words itself and raises the first letter of each: "mars
    // 2026" becomes "Mars 2026".
    Write(format, date).toTitle(nullptr, culture).toUTF8String(text);
    return text;
}

std::string LocalDates::MonthAndYear(Date date) {
    // "LLLL" is the month's stand-alone form; "MMMM" would give Russian "марта" instead of "март".
    const std::string text = WriteAlone("LLLL y", date);
    const icu::Locale culture = Culture();
    // Greek words would lose their accents.
    if (std::string_view(culture.getLanguage()) == "el") return text;
    std::string upper;
    return icu::UnicodeString::fromUTF8(text).toUpper(culture).toUTF8String(upper);
}

std::string LocalDates::ShortWeekday(Date date) {
    return WriteAlone("ccc", date);
}

std::string LocalDates::ShortDate(Date date) {
    UErrorCode error = U_ZERO_ERROR;
    const std::unique_ptr<icu::DateFormat> format(icu::DateFormat::createInstanceForSkeleton("yMd", Culture(), error));
    if (!format || U_FAILURE(error)) return ToShortDateStringCultureIndependent(date);
    std::string text;
    Write(*format, date).toUTF8String(text);
    return text;
}
