/*
 * Translates between the device's language names and language codes with two fixed tables, and
 * answers simple questions about codes. The larger table turns any known device name into a
 * lower-case code; the smaller one lists the game's own languages with upper-case codes and serves
 * the opposite direction. Both lookups compare exactly and fall back to English, so callers always
 * get a usable value.
 */
#include "game/Managers/Localization/LocalizationUtililty.h"

#include "engine/Core/Ascii.h"

#include <algorithm>
#include <array>

using Language = LocalizationUtililty::Language;

// Several names may share a code, but a name should occur once, since the search stops at the
// first match. Ukrainian and Belarusian devices get "ru", and all three Chinese names get "zh".
// The array's size has to change with its rows: a number too large leaves empty rows at the end.
static constexpr std::array<Language, 43> SystemLanguages{{
    {"af", "Afrikaans"},
    {"ar", "Arabic"},
    {"eu", "Basque"},
    {"ru", "Belarusian"},
    {"bg", "Bulgarian"},
    {"ca", "Catalan"},
    {"zh", "Chinese"},
    {"zh", "ChineseSimplified"},
    {"zh", "ChineseTraditional"},
    {"cs", "Czech"},
    {"da", "Danish"},
    {"nl", "Dutch"},
    {"en", "English"},
    {"et", "Estonian"},
    {"fo", "Faroese"},
    {"fi", "Finnish"},
    {"fr", "French"},
    {"de", "German"},
    {"el", "Greek"},
    {"he", "Hebrew"},
    {"hu", "Hungarian"},
    {"is", "Icelandic"},
    {"id", "Indonesian"},
    {"it", "Italian"},
    {"ja", "Japanese"},
    {"ko", "Korean"},
    {"lv", "Latvian"},
    {"lt", "Lithuanian"},
    {"no", "Norwegian"},
    {"pl", "Polish"},
    {"pt", "Portuguese"},
    {"ro", "Romanian"},
    {"ru", "Russian"},
    {"sr", "SerboCroatian"},
    {"sk", "Slovak"},
    {"sl", "Slovenian"},
    {"es", "Spanish"},
    {"sv", "Swedish"},
    {"th", "Thai"},
    {"tr", "Turkish"},
    {"ru", "Ukrainian"},
    {"vi", "Vietnamese"},
    {"en", "Unknown"},
}};

// Each code occurs once, so a code leads to one name: "ZH" gives "ChineseTraditional", never
// "ChineseSimplified".
static constexpr std::array<Language, 14> GameLanguages{{
    {"EN", "English"},
    {"RU", "Russian"},
    {"FR", "French"},
    {"DE", "German"},
    {"ES", "Spanish"},
    {"IT", "Italian"},
    {"PT", "Portuguese"},
    {"TR", "Turkish"},
    {"PL", "Polish"},
    {"CS", "Czech"},
    {"EL", "Greek"},
    {"RO", "Romanian"},
    {"JA", "Japanese"},
    {"ZH", "ChineseTraditional"},
}};

std::span<const Language> LocalizationUtililty::IsoToSystemLanguageMapping() {
    return GameLanguages;
}

std::string_view LocalizationUtililty::GetIsoCodeFromSystemLanguageOrDefault(std::string_view systemLanguage) {
    const auto found = std::ranges::find(SystemLanguages, systemLanguage, &Language::Name);
    return found == SystemLanguages.end() ? DefaultLanguageCode : found->Code;
}

// Case matters here: "DE" gives "German", but "de" isn't found and gives "English".
std::string_view LocalizationUtililty::GetSystemLanguageByIsoCodeOrDefault(std::string_view code) {
    const auto found = std::ranges::find(GameLanguages, code, &Language::Code);
    return found == GameLanguages.end() ? DefaultSystemLanguage : found->Name;
}

// Returns the caller's own view with its case unchanged, not the matching entry: "DE" stays "DE"
// when "de" is available. The result is valid only as long as the string behind `language`.
std::string_view LocalizationUtililty::GetSuitableLanguageOrDefault(std::string_view language,
                                                                    std::span<const std::string_view> available) {
    const bool isAvailable =
        std::ranges::any_of(available, [=](auto one) { return Ascii::IsSameWithoutCase(one, language); });
    return isAvailable ? language : DefaultLanguageCode;
}

bool LocalizationUtililty::IsLanguageForReplaceFontStyle(std::string_view code) {
    return Ascii::IsSameWithoutCase(code, "zh") || Ascii::IsSameWithoutCase(code, "ja");
}

bool LocalizationUtililty::IsLanguageRtl(std::string_view code) {
    return Ascii::IsSameWithoutCase(code, ArabicLanguageCode) || Ascii::IsSameWithoutCase(code, "he");
}
