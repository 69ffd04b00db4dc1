#pragma once

#include "game/Managers/RemoteConfig/ConfigBase.h"

#include <set>
#include <string>
#include <vector>

class CharacterInfo;

enum class EpicCharacterDiscountType { None = 0, ForVip = 1, LiveOpsSale = 2 };

/// The six products of one price tier, and the discounts of the cheaper ones in percent. A sale takes precedence over
/// the VIP price.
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

/// The products that sell epic characters, and those of each price tier of ultimate characters.
struct EpicCharactersConfig : ConfigBase, EpicCharacterProducts, IInitializable {
    using Skus = std::set<std::string, std::less<>>;
    /// For an ultimate character whose tier isn't configured.
    static constexpr const char* DefaultUltimateCharacterPriceTierId = "price_1";

    std::vector<UltimateCharacterPriceTier> ultimateCharacterPriceTiers;
    bool isDefaultDiscountSkuWithDiamonds = false;  ///< the offer screen first selects the pack with gems
    BOOST_DESCRIBE_CLASS(EpicCharactersConfig, (ConfigBase, EpicCharacterProducts),
                         (ultimateCharacterPriceTiers, isDefaultDiscountSkuWithDiamonds), (), ())

    Skus SkuForEpicCharacters;
    Skus SkuForUltimateCharacters;
    Skus SkuForEpicCharactersWithDiamonds;
    Skus SkuForUltimateCharactersWithDiamonds;

    static EpicCharactersConfig CreateDefault();
    void Initialize() override;

    /// Null when there is no such tier.
    const UltimateCharacterPriceTier* TryFindPriceTier(std::string_view priceTierId) const;
    /// The price tier of an ultimate character.
    std::string SelectPriceTierId(const CharacterInfo& character) const;

    std::string SelectSku(const CharacterInfo& character, bool withDiamonds, bool hasVipDiscount, bool isSale) const;
    std::string SelectSkuForEpicCharacter(bool withDiamonds, bool hasVipDiscount, bool isSale) const;
    /// For an unknown tier it is the epic product without a sale.
    std::string SelectSkuForUltimateCharacter(std::string_view priceTierId, bool withDiamonds, bool hasVipDiscount,
                                              bool isSale) const;

    /// In percent, as shown to the player.
    int SelectDiscount(const CharacterInfo& character, bool hasVipDiscount, bool isSale) const;
    int SelectDiscountForEpicCharacter(bool hasVipDiscount, bool isSale) const;
    int SelectDiscountForUltimateCharacter(std::string_view priceTierId, bool hasVipDiscount, bool isSale) const;
    int GetDiscount(EpicCharacterDiscountType type) const;
    /// The discount of the sale of ultimate or of epic characters, in percent.
    int GetSaleDiscount(bool isUltimate) const;

    std::pair<std::string, int> SelectSkuAndDiscount(const CharacterInfo& character, bool withDiamonds,
                                                     bool hasVipDiscount, bool isSale) const;
};
