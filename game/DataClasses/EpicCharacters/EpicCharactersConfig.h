#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <set>
#include <string>
#include <vector>

class CharacterInfo;

enum class EpicCharacterDiscountType { None = 0, ForVip = 1, LiveOpsSale = 2 };

/// The six products of one price, and how many percent the cheaper ones save. A sale beats VIP.
struct EpicCharacterProducts {
    std::string characterSku;
    std::string characterAndDiamondsSku;
    std::string characterForVipSku;
    std::string characterAndDiamondsForVipSku;
    std::string characterForSaleSku;
    std::string characterAndDiamondsForSaleSku;
    int discountForVip = 0;
    int discountForSale = 0;
    RECORD(EpicCharacterProducts, characterSku, characterAndDiamondsSku, characterForVipSku,
           characterAndDiamondsForVipSku, characterForSaleSku, characterAndDiamondsForSaleSku, discountForVip,
           discountForSale)

    const std::string& Sku(bool withDiamonds, bool hasVipDiscount, bool isSale) const;
    int Discount(bool hasVipDiscount, bool isSale) const;
};

struct UltimateCharacterPriceTier : EpicCharacterProducts {
    std::string tier;
    RECORD_OF(UltimateCharacterPriceTier, EpicCharacterProducts, tier)
};

/// What epic people are sold as, and ultimate ones by their tier.
struct EpicCharactersConfig : ConfigBase, EpicCharacterProducts, IInitializable {
    using Skus = std::set<std::string, std::less<>>;
    /// For an ultimate person whose own tier isn't there.
    static constexpr const char* DefaultUltimateCharacterPriceTierId = "price_1";

    std::vector<UltimateCharacterPriceTier> ultimateCharacterPriceTiers;
    bool isDefaultDiscountSkuWithDiamonds = false;  ///< the offer begins on the pack with gems
    BOOST_DESCRIBE_CLASS(EpicCharactersConfig, (ConfigBase, EpicCharacterProducts),
                         (ultimateCharacterPriceTiers, isDefaultDiscountSkuWithDiamonds), (), ())

    Skus SkuForEpicCharacters;
    Skus SkuForUltimateCharacters;
    Skus SkuForEpicCharactersWithDiamonds;
    Skus SkuForUltimateCharactersWithDiamonds;

    static EpicCharactersConfig CreateDefault();
    void Initialize() override;

    /// Null when there is none.
    const UltimateCharacterPriceTier* TryFindPriceTier(std::string_view priceTierId) const;
    /// The tier by which an ultimate person is sold.
    std::string SelectPriceTierId(const CharacterInfo& character) const;

    std::string SelectSku(const CharacterInfo& character, bool withDiamonds, bool hasVipDiscount, bool isSale) const;
    std::string SelectSkuForEpicCharacter(bool withDiamonds, bool hasVipDiscount, bool isSale) const;
    /// A tier that isn't there has the epic products, and no sale.
    std::string SelectSkuForUltimateCharacter(std::string_view priceTierId, bool withDiamonds, bool hasVipDiscount,
                                              bool isSale) const;

    /// In percent, as the player is shown it.
    int SelectDiscount(const CharacterInfo& character, bool hasVipDiscount, bool isSale) const;
    int SelectDiscountForEpicCharacter(bool hasVipDiscount, bool isSale) const;
    int SelectDiscountForUltimateCharacter(std::string_view priceTierId, bool hasVipDiscount, bool isSale) const;
    int GetDiscount(EpicCharacterDiscountType type) const;
    /// What the sale of ultimate people promises, or that of epic ones.
    int GetSaleDiscount(bool isUltimate) const;

    std::pair<std::string, int> SelectSkuAndDiscount(const CharacterInfo& character, bool withDiamonds,
                                                     bool hasVipDiscount, bool isSale) const;
};
