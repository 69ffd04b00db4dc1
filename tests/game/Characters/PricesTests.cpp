/*
 * Checks how two configs pick a value, without starting the game. One chooses the product and the
 * discount for an epic character, the other the progress a step is worth, and both fall back to
 * something more general when the exact entry doesn't help.
 */
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/DataClasses/Chat/RelationshipProgressConfig.h"
#include "game/DataClasses/EpicCharacters/EpicCharactersConfig.h"

#include <gmock/gmock.h>

TEST(EpicCharactersConfigTest, ASaleBeatsVipAndAnUnknownTierFallsBack) {
    // With tiers, a sale wins over VIP: 30 instead of 20. The unknown "price_9" still gives an
    // ultimate product, but its sale discount is 0. With no tiers at all, the sale is ignored and
    // even "price_1" gets an exclusive product, at 20 for VIP.
    const struct {
        const char* Tier;
        bool HasTiers, WithGems, IsVip, IsSale;
        const char* Product;
        int Discount;
    } cases[] = {
        {"", true, false, false, false, "exclusive_character", 0},
        {"", true, true, true, false, "exclusive_character_and_diamonds_for_vip", 20},
        {"", true, true, true, true, "exclusive_character_and_diamonds_for_sale", 30},
        {"price_1", true, true, false, false, "ultimate_character_and_diamonds", 0},
        {"price_1", true, false, true, true, "ultimate_character_for_sale", 30},
        {"price_9", true, false, false, true, "ultimate_character_for_sale", 0},
        {"price_9", true, false, true, false, "ultimate_character_for_vip", 20},
        {"price_1", false, true, true, true, "exclusive_character_and_diamonds_for_vip", 20},
        {"price_1", false, false, false, true, "exclusive_character", 0},
    };
    for (const auto& one : cases) {
        // A new config for each row, because some rows clear its tiers.
        EpicCharactersConfig config = EpicCharactersConfig::CreateDefault();
        if (!one.HasTiers) config.ultimateCharacterPriceTiers.clear();
        CharacterInfo character;
        character.GroupId = "story";
        character.CharacterType = CharacterType::Epic;
        character.EpicPriceTier = one.Tier;
        EXPECT_THAT(config.SelectSkuAndDiscount(character, one.WithGems, one.IsVip, one.IsSale),
                    testing::Pair(std::string("com.brakvold.halvoria.") + one.Product, one.Discount));
    }
}

TEST(RelationshipProgressConfigTest, TheNearestNumberAboveZeroCounts) {
    // Looks at the innermost number first, then the character's, then the general 5, and skips
    // zeros. For anna, d1 gives 15, while d2 is 0 and so is her own number, which leaves 5. Ben's
    // d1 is 0, so his 8 counts. Ids are case-sensitive, so "Anna" is unknown and gets 5.
    const RelationshipProgressConfig config{5, {{"anna", 0, {{"d1", 15}, {"d2", 0}}}, {"ben", 8, {{"d1", 0}}}}};
    EXPECT_EQ(config.GetValue("anna", "d1"), 15);
    EXPECT_EQ(config.GetValue("anna", "d2"), 5);
    EXPECT_EQ(config.GetValue("ben", "d1"), 8);
    EXPECT_EQ(config.GetValue("Anna", "d1"), 5);
}
