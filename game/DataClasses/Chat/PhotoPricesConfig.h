#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <vector>

struct PhotoPrice {
    int gems = 0;
    int tickets = 0;
    friend bool operator==(PhotoPrice, PhotoPrice) = default;
    RECORD(PhotoPrice, gems, tickets)
};

/// What a blurred photo costs. There is one of these for ordinary photos and one for hot ones.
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

    /// By its name, or else by its place, or else the usual one. The index counts from 0; -1 when it isn't known.
    PhotoPrice GetPrice(std::string_view photoId, std::string_view characterId, int index) const;
    std::optional<PhotoPrice> TryFindPriceByCharacter(std::string_view photoId, std::string_view characterId) const;
    std::optional<PhotoPrice> TryFindPriceByIndex(int index) const;

    RECORD_OF(PhotoPricesConfig, ConfigBase, DefaultPrice, defaultTicketsPrice, PricesByIndex, PricesByCharacter)
};
