/*
 * Fills the list with an item for each available language that has a system name, and marks the
 * current one. Codes are turned into names for sorting and back into codes for Setup.
 */
#include "game/UIElements/LanguagesDropdown.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/Localization/LocalizationUtililty.h"

REGISTER_COMPONENT(LanguagesDropdown)

void LanguagesDropdown::OnStart() {
    auto& localization = *Game::LocalizationManager();
    std::vector<std::string_view> names;
    for (const std::string& code : localization.AvailableLanguageCodes())
        for (const auto& language : LocalizationUtililty::IsoToSystemLanguageMapping())
            if (language.Code == code) names.push_back(language.Name);
    // Sorts by system name, not by the native name that the item shows.
    std::ranges::sort(names);

    // Turned into a name as well, so that it can be compared with the list.
    const auto current = LocalizationUtililty::GetSystemLanguageByIsoCodeOrDefault(localization.CurrentLanguageCode());
    for (const std::string_view name : names)
        Template::Create<LanguageItem>(_languageItemTemplate, _content.Get())
            .Setup(LocalizationUtililty::GetIsoCodeFromSystemLanguageOrDefault(name), name == current);
}
