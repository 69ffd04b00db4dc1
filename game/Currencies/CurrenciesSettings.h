#pragma once

#include "game/Currencies/CurrencyType.h"

#include <string>

enum class CurrencyParticlesType { White = 0, Yellow = 1 };
DESCRIBE_ENUM(CurrencyParticlesType, White, Yellow)

/// The look of one currency. Pictures are paths for `Sprites::Find`, with the default picture for missing ones; colours
/// are names from the style.
struct CurrencySettings {
    CurrencyType currencyType = CurrencyType::Gems;
    std::string defaultSprite;
    std::string counterTemplate = "Prefabs/UIElements/CurrencyCounter";
    std::string nameKey;
    std::string countedNameKey;  ///< prefix of the keys for the forms of 1, 2 and 5; may be empty
    std::string wheelOfFortuneTrippleSprite;
    std::string wheelOfFortuneBigRewardSprite;
    std::string wheelOfFortuneRaysColor = "Blush";
    CurrencyParticlesType currencyParticlesType = CurrencyParticlesType::White;
    std::string wheelOfFortuneDescriprionKey;
    std::string calendarSprite;
    std::string calendarGrayscaleSprite;
    std::string calendarTrippleSprite;
    std::string calendarTrippleGrayscaleSprite;
    std::string luckyChanceTexture;
    std::string luckyHandSprite;
    std::string luckyHandIconSprite;
    std::string datingPassGlowColor = "Rose";

    RECORD(CurrencySettings, currencyType, defaultSprite, counterTemplate, nameKey, countedNameKey,
           wheelOfFortuneTrippleSprite, wheelOfFortuneBigRewardSprite, wheelOfFortuneRaysColor, currencyParticlesType,
           wheelOfFortuneDescriprionKey, calendarSprite, calendarGrayscaleSprite, calendarTrippleSprite,
           calendarTrippleGrayscaleSprite, luckyChanceTexture, luckyHandSprite, luckyHandIconSprite,
           datingPassGlowColor)
};

/// The packaged looks of all currencies. Read once.
class CurrenciesSettings {
public:
    static constexpr const char* ConfigLocation = "Settings/CurrenciesSettings";

    /// Throws for a currency that has no settings.
    static const CurrencySettings& Get(CurrencyType currencyType);
    static bool Has(CurrencyType currencyType);
};
