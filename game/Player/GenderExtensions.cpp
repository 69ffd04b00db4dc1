/*
 * Turns a gender preference into text, either a localized name for the player or a short code for
 * analytics.
 */
#include "game/Player/GenderExtensions.h"

#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

std::string GenderExtensions::Localize(Gender gender) {
    switch (gender) {
        case Gender::Everyone:
            // The leading colons reach the free function; a plain call would find this struct's
            // member, which takes a Gender.
            return ::Localize("gender_everyone");
        case Gender::Female:
            return ::Localize("gender_female");
        case Gender::Male:
            return ::Localize("gender_male");
        default:
            return "";
    }
}

std::string_view GenderExtensions::GetAnalyticsValue(Gender gender) {
    switch (gender) {
        case Gender::Everyone:
            return "N";
        case Gender::Female:
            return "F";
        case Gender::Male:
            return "M";
        case Gender::None:
            Tirvo::LogError(
                "Unexpected Gender.None conversion to string value, you shouldn't send Gender.None value to analytics");
            return "";
    }
    // Reached only by a number outside the enum, such as 7, because the named values all return
    // above.
    Tirvo::LogError(fmt::format("Unexpected gender, gender = {}", static_cast<int>(gender)));
    return "";
}
