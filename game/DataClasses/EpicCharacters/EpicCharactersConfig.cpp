/*
 * Chooses the store product and the discount for buying an epic or ultimate character. Both come
 * from the same kind of product set: epic characters use the one the config itself inherits,
 * ultimate ones that of their price tier. The selections end in Sku or Discount, which both check
 * a sale before VIP, so that product and percentage follow the same order. Initialize gathers the
 * product names into sets and has to run before those sets are read.
 */
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"

static const ConfigRecord<EpicCharactersConfig> record("epic_characters_config", "Settings/BalanceConfig",
                                                       "EpicCharactersConfig");

static EpicCharacterProducts ProductsCalled(const std::string& name) {
    const std::string alone = "com.brakvold.halvoria." + name;
    const std::string withGems = alone + "_and_diamonds";
    // The values fill the struct by position, so they must keep the order of its fields; the last
    // two are the VIP discount of 20 and the sale discount of 30 percent. For example,
    // ultimate_character leads to a fourth product ending in
    // ultimate_character_and_diamonds_for_vip.
    return {alone, withGems, alone + "_for_vip", withGems + "_for_vip", alone + "_for_sale", withGems + "_for_sale",
            20,    30};
}

static void Collect(const EpicCharacterProducts& products, EpicCharactersConfig::Skus& all,
                    EpicCharactersConfig::Skus& withDiamonds) {
    // Filled first because the full set copies from it. Both sets keep their earlier contents,
    // which lets Initialize add tier after tier.
    withDiamonds.insert({products.characterAndDiamondsSku, products.characterAndDiamondsForVipSku,
                         products.characterAndDiamondsForSaleSku});
    all.insert({products.characterSku, products.characterForVipSku, products.characterForSaleSku});
    all.insert(withDiamonds.begin(), withDiamonds.end());
}

const std::string& EpicCharacterProducts::Sku(bool withDiamonds, bool hasVipDiscount, bool isSale) const {
    if (isSale) return withDiamonds ? characterAndDiamondsForSaleSku : characterForSaleSku;
    if (hasVipDiscount) return withDiamonds ? characterAndDiamondsForVipSku : characterForVipSku;
    return withDiamonds ? characterAndDiamondsSku : characterSku;
}

int EpicCharacterProducts::Discount(bool hasVipDiscount, bool isSale) const {
    if (isSale) return discountForSale;
    return hasVipDiscount ? discountForVip : 0;
}

EpicCharactersConfig EpicCharactersConfig::CreateDefault() {
    EpicCharactersConfig config;
    // The cast assigns only the inherited products and leaves the config's other fields alone.
    static_cast<EpicCharacterProducts&>(config) = ProductsCalled("exclusive_character");
    config.ultimateCharacterPriceTiers = {{ProductsCalled("ultimate_character"), DefaultUltimateCharacterPriceTierId}};
    config.isDefaultDiscountSkuWithDiamonds = true;
    return config;
}

void EpicCharactersConfig::Initialize() {
    Collect(*this, SkuForEpicCharacters, SkuForEpicCharactersWithDiamonds);
    for (const UltimateCharacterPriceTier& tier : ultimateCharacterPriceTiers)
        Collect(tier, SkuForUltimateCharacters, SkuForUltimateCharactersWithDiamonds);
}

// The pointer leads into ultimateCharacterPriceTiers and holds only until that list changes. Of
// tiers with the same name the first one counts.
const UltimateCharacterPriceTier* EpicCharactersConfig::TryFindPriceTier(std::string_view priceTierId) const {
    const auto found = std::ranges::find(ultimateCharacterPriceTiers, priceTierId, &UltimateCharacterPriceTier::tier);
    return found == ultimateCharacterPriceTiers.end() ? nullptr : &*found;
}

// The default Id is returned even if no such tier is configured; SelectSkuForUltimateCharacter
// then falls back on the epic products.
std::string EpicCharactersConfig::SelectPriceTierId(const CharacterInfo& character) const {
    return TryFindPriceTier(character.EpicPriceTier) ? character.EpicPriceTier : DefaultUltimateCharacterPriceTierId;
}

std::string EpicCharactersConfig::SelectSku(const CharacterInfo& character, bool withDiamonds, bool hasVipDiscount,
                                            bool isSale) const {
    if (!character.IsUltimate()) return SelectSkuForEpicCharacter(withDiamonds, hasVipDiscount, isSale);
    return SelectSkuForUltimateCharacter(SelectPriceTierId(character), withDiamonds, hasVipDiscount, isSale);
}

std::string EpicCharactersConfig::SelectSkuForEpicCharacter(bool withDiamonds, bool hasVipDiscount, bool isSale) const {
    return Sku(withDiamonds, hasVipDiscount, isSale);
}

std::string EpicCharactersConfig::SelectSkuForUltimateCharacter(std::string_view priceTierId, bool withDiamonds,
                                                                bool hasVipDiscount, bool isSale) const {
    const UltimateCharacterPriceTier* tier = TryFindPriceTier(priceTierId);
    // Without the tier the sale is dropped but VIP still counts: with both flags set, the epic VIP
    // product is chosen.
    return tier ? tier->Sku(withDiamonds, hasVipDiscount, isSale) : Sku(withDiamonds, hasVipDiscount, false);
}

int EpicCharactersConfig::SelectDiscount(const CharacterInfo& character, bool hasVipDiscount, bool isSale) const {
    if (!character.IsUltimate()) return SelectDiscountForEpicCharacter(hasVipDiscount, isSale);
    return SelectDiscountForUltimateCharacter(character.EpicPriceTier, hasVipDiscount, isSale);
}

int EpicCharactersConfig::SelectDiscountForEpicCharacter(bool hasVipDiscount, bool isSale) const {
    return Discount(hasVipDiscount, isSale);
}

int EpicCharactersConfig::SelectDiscountForUltimateCharacter(std::string_view priceTierId, bool hasVipDiscount,
                                                             bool isSale) const {
    const UltimateCharacterPriceTier* tier = TryFindPriceTier(priceTierId);
    // Mirrors the fallback of SelectSkuForUltimateCharacter, so that for the same tier Id the
    // percentage belongs to the product.
    return tier ? tier->Discount(hasVipDiscount, isSale) : Discount(hasVipDiscount, false);
}

int EpicCharactersConfig::GetDiscount(EpicCharacterDiscountType type) const {
    // None sets neither flag and so gives 0.
    return Discount(type == EpicCharacterDiscountType::ForVip, type == EpicCharacterDiscountType::LiveOpsSale);
}

// The default tier stands for all ultimate characters, which gives 30 in the built-in config. If
// that tier is absent the result is 0, as neither flag remains set.
int EpicCharactersConfig::GetSaleDiscount(bool isUltimate) const {
    return isUltimate ? SelectDiscountForUltimateCharacter(DefaultUltimateCharacterPriceTierId, false, true)
                      : GetDiscount(EpicCharacterDiscountType::LiveOpsSale);
}

std::pair<std::string, int> EpicCharactersConfig::SelectSkuAndDiscount(const CharacterInfo& character,
                                                                       bool withDiamonds, bool hasVipDiscount,
                                                                       bool isSale) const {
    return {SelectSku(character, withDiamonds, hasVipDiscount, isSale),
            SelectDiscount(character, hasVipDiscount, isSale)};
}
