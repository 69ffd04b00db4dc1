#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct PhotoPrice {
    int gems = 0;
    int tickets = 0;
    friend bool operator==(PhotoPrice, PhotoPrice) = default;
    RECORD(PhotoPrice, gems, tickets)
};

/// The price of a blurred photo. Ordinary and hot photos have a record each.
struct PhotoPricesConfig : ConfigBase {
    struct PriceByIndex {
        int Index = 0;  ///< 1 is the first photo of a chat
        PhotoPrice Price;
        RECORD(PriceByIndex, Index, Price)
    };
    struct PriceById {
        std::string PhotoId;
        PhotoPrice Price;
        RECORD(PriceById, PhotoId, Price)
    };
    struct CharacterPrices {
        std::vector<std::string> Character;
        std::vector<PriceById> Prices;
        RECORD(CharacterPrices, Character, Prices)
    };

    int DefaultPrice = 100;
    int defaultTicketsPrice = 20;
    /// In both lists a later entry replaces an earlier one.
    std::vector<PriceByIndex> PricesByIndex;
    std::vector<CharacterPrices> PricesByCharacter;

    /// The price of this photo, else of its index, else the default one. The index starts at 0; -1 means unknown.
    PhotoPrice GetPrice(std::string_view photoId, std::string_view characterId, int index) const;
    std::optional<PhotoPrice> TryFindPriceByCharacter(std::string_view photoId, std::string_view characterId) const;
    std::optional<PhotoPrice> TryFindPriceByIndex(int index) const;

    RECORD_OF(PhotoPricesConfig, ConfigBase, DefaultPrice, defaultTicketsPrice, PricesByIndex, PricesByCharacter)
};
