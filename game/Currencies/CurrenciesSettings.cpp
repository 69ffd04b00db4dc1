/*
 * Reads the packaged list of currency looks into a map on the first lookup and serves later
 * lookups from it. Empty picture paths get the entry's default picture while loading, so lookups
 * don't repeat that work.
 */
#include "game/Currencies/CurrenciesSettings.h"

#include "engine/Assets/Resources.h"
#include "engine/Core/RecordJson.h"

#include <fmt/format.h>

static std::map<CurrencyType, CurrencySettings> Load() {
    std::map<CurrencyType, CurrencySettings> all;
    for (auto& one : ReadJson<std::vector<CurrencySettings>>(Resources::ReadText(CurrenciesSettings::ConfigLocation))) {
        for (std::string* picture :
             {&one.wheelOfFortuneTrippleSprite, &one.wheelOfFortuneBigRewardSprite, &one.calendarSprite,
              &one.calendarGrayscaleSprite, &one.calendarTrippleSprite, &one.calendarTrippleGrayscaleSprite,
              &one.luckyChanceTexture, &one.luckyHandSprite, &one.luckyHandIconSprite})
            if (picture->empty()) *picture = one.defaultSprite;
        // `emplace` returns false when the currency is already in the map, so a repeated entry
        // stops the loading instead of being dropped silently.
        if (!all.emplace(one.currencyType, one).second)
            throw Error(fmt::format("{} is described twice", NameOf(one.currencyType)));
    }
    return all;
}

static const std::map<CurrencyType, CurrencySettings>& SettingsForCurrencyType() {
    // If `Load` throws, the static stays uninitialised and the next call loads again.
    static const auto settings = Load();
    return settings;
}

const CurrencySettings& CurrenciesSettings::Get(CurrencyType currencyType) {
    if (!Has(currencyType)) throw Error(fmt::format("there is no currency {}", static_cast<int>(currencyType)));
    return SettingsForCurrencyType().at(currencyType);
}

bool CurrenciesSettings::Has(CurrencyType currencyType) {
    return SettingsForCurrencyType().contains(currencyType);
}
