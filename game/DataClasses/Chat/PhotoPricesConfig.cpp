/*
 * Defines two records of one type and finds a photo's price in whichever it is called on. The two
 * searches return nothing to pass the decision on, and GetPrice ends it with the defaults.
 */
#include "game/DataClasses/Chat/PhotoPricesConfig.h"

#include "game/Managers/RemoteConfig/ConfigRecord.h"

#include <algorithm>
#include <ranges>

static const ConfigRecord<PhotoPricesConfig> ordinary("photo_prices_config", "Settings/BalanceConfig",
                                                      "PhotoPricesConfig");
static const ConfigRecord<PhotoPricesConfig> hot("super_hot_photo_prices_config", "Settings/BalanceConfig",
                                                 "SuperHotPhotoPrices");

PhotoPrice PhotoPricesConfig::GetPrice(std::string_view photoId, std::string_view characterId, int index) const {
    if (const auto price = TryFindPriceByCharacter(photoId, characterId)) return *price;
    return TryFindPriceByIndex(index).value_or(PhotoPrice{DefaultPrice, defaultTicketsPrice});
}

std::optional<PhotoPrice> PhotoPricesConfig::TryFindPriceByCharacter(std::string_view photoId,
                                                                     std::string_view characterId) const {
    for (const CharacterPrices& entry : std::views::reverse(PricesByCharacter)) {
        // An entry without prices is skipped, so an earlier one for the character can still apply.
        if (entry.Prices.empty() || !std::ranges::count(entry.Character, characterId)) continue;
        const auto found = std::ranges::find(entry.Prices, photoId, &PriceById::PhotoId);
        // The last entry with prices decides alone: a photo missing from it isn't sought in
        // earlier entries.
        return found == entry.Prices.end() ? std::nullopt : std::optional(found->Price);
    }
    return std::nullopt;
}

std::optional<PhotoPrice> PhotoPricesConfig::TryFindPriceByIndex(int index) const {
    constexpr PhotoPrice notSet{-1, -1};
    if (index < 0) return std::nullopt;
    // Index 0 matches the entry numbered 1. An entry of -1 and -1 hides earlier ones for that
    // index and leads to the default price.
    for (const PriceByIndex& entry : std::views::reverse(PricesByIndex))
        if (entry.Index == index + 1) return entry.Price == notSet ? std::nullopt : std::optional(entry.Price);
    return std::nullopt;
}
