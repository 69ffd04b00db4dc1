#pragma once

#include <span>
#include <string_view>

/// The game's languages, with their codes and names. Codes are lower case unless stated otherwise. Names are those of
/// the device, such as "ChineseTraditional".
class LocalizationUtililty {
public:
    static constexpr std::string_view DefaultLanguageCode = "en";
    static constexpr std::string_view EnLangCode = "en";
    static constexpr std::string_view ArabicLanguageCode = "ar";
    static constexpr std::string_view ThaiLanguageCode = "th";
    static constexpr std::string_view DefaultSystemLanguage = "English";

    struct Language {
        std::string_view Code;
        std::string_view Name;
    };
    /// The languages that the game supports, with upper-case codes.
    static std::span<const Language> IsoToSystemLanguageMapping();

    static std::string_view GetIsoCodeFromSystemLanguageOrDefault(std::string_view systemLanguage);
    /// Takes an upper-case code.
    static std::string_view GetSystemLanguageByIsoCodeOrDefault(std::string_view code);
    static std::string_view GetSuitableLanguageOrDefault(std::string_view language,
                                                         std::span<const std::string_view> available);

    static bool IsLanguagePreferredToChange(std::string_view code) { return code == EnLangCode; }
    static bool IsLanguageForReplaceFontStyle(std::string_view code);
    static bool IsLanguageRtl(std::string_view code);
    static bool IsArabic(std::string_view code) { return code == ArabicLanguageCode; }
    static bool IsThai(std::string_view code) { return code == ThaiLanguageCode; }
};
