/*
 * Checks the shipped balance records without a running game. One test works out what a paid wheel
 * spin returns on average in gems and compares it with its price. The others copy a packaged
 * config, change the copy and ask IsValid whether it may still be used. The records come from one
 * JSON text, which Balance reads and from which FromJson builds the typed configs.
 */
#include "engine/Assets/Resources.h"
#include "engine/Core/Json.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneConfig.h"
#include "game/Managers/LuckyHand/LuckyHandConfig.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandConfig.h"
#include "game/Managers/MiniGames/LuckyChanceConfig.h"
#include "game/Managers/MiniGames/SlotMachineConfig.h"
#include "game/Managers/MiniGames/WheelOfFortuneConfig.h"

#include <algorithm>
#include <gtest/gtest.h>

/// The records that ship with the game, without a running game.
static Json Balance() {
    // The folder has to be known before ReadText can find a file in it. Each call reads and parses
    // the whole text again, so a test that needs several records keeps the result.
    Resources::AddFolder(SOURCE_DIR "/assets");
    return ParseJson(Resources::ReadText("Settings/BalanceConfig"));
}

template <class Config>
static Config Packaged(const char* name) {
    return FromJson<Config>(Balance().at(name));
}

/// With unlimited swipes, swipes are paid as gems.
static double GemsOf(Reward reward, int gemsForSwipe) {
    // Five swipes at a rate of 10 count as 50 gems. Currencies other than swipes and gems count as
    // nothing, so the tests weigh the gem value alone.
    if (reward.currency == CurrencyType::Swipes) return reward.amount * gemsForSwipe;
    return reward.currency == CurrencyType::Gems ? reward.amount : 0;
}

TEST(GamesOfChance, PaidSpinsOfWheelsCostMoreGemsThanTheyPay) {
    const Json balance = Balance();
    double comesHome = 0;  // the share of each spent gem that the cashback event returns
    for (const Json& cohort : balance.at("SolvencyCohortConfig").at("solvencyCohorts")) {
        const Json& plan = cohort.at("cashbackLiveOpsConfigItem");
        const double goal = plan.at("gemsGoal"), reward = plan.at("reward")[0].at("amount");
        // The largest share of the cohorts is kept, as the strictest case. A reward of 100 for a
        // goal of 1000 gives 0.1, and a spin must then return less than 90% of its price.
        comesHome = std::max(comesHome, reward / goal);
    }

    const auto daily = FromJson<WheelOfFortuneConfig>(balance.at("WheelOfFortuneConfig"));
    double won = 0;
    // Adds up chance times gem value, the average win of one spin. The chances are taken as they
    // stand, which is right while they add up to 1.
    for (const WheelOfFortuneRewardConfig& sector : daily.rewards)
        won += sector.paidSpinDropChance * GemsOf({sector.type, sector.amount}, daily.swipesToGemsConversionRate);
    EXPECT_LT(won, daily.spinPrice * (1 - comesHome));

    const int gemsForSwipe = balance.at("GeneralConfig").at("SwipesToGemsConversionCoeff");
    for (const char* name : {"LiveOpsWheelOfFortunePhotoConfig", "LiveOpsWheelOfFortuneVoiceConfig"}) {
        const auto wheel = FromJson<LiveOpsWheelOfFortuneConfig>(balance.at(name));
        // Each solvency group has its own prices and prizes, so one group that pays too much fails
        // the test even if the others are in order.
        for (const auto& group : wheel.spinsForSolvency) {
            double sum = 0, chances = 0;
            for (const RewardWithProbability& petal : group.paidSpins.rewards) {
                sum += petal.probability * GemsOf(petal.reward, gemsForSwipe);
                chances += petal.probability;
            }
            // The price of one spin inside a bundle, such as 900 / 10 = 90. The cast keeps the
            // fraction that an integer division would drop.
            const double price = static_cast<double>(group.paidSpinMultiplePrice) / wheel.multipleSpinsAmount;
            // Probabilities act as weights here and needn't add up to 1. With weights 30 and 10
            // for 100 and 20 gems the average is 3200 / 40 = 80.
            EXPECT_LT(sum / chances, price * (1 - comesHome)) << name;
        }
    }
}

TEST(GamesOfChance, InvalidGroupsOfTheLuckyDrumAreRefused) {
    // The packaged config is read once and kept in the lambda. Each call changes a fresh copy, so
    // one broken value can't hide or cause the refusal of the next.
    const auto isValid = [packaged = Packaged<LuckyChanceConfig>("LuckyChanceConfig")](auto change) {
        LuckyChanceConfig config = packaged;
        change(config);
        return config.IsValid();
    };
    EXPECT_FALSE(isValid([](auto& config) { config.spinGroups[1].spinRewards.clear(); }));
    EXPECT_FALSE(isValid([](auto& config) { config.spinGroups[1].spinRewards[0].reward.amount = 0; }));
    // The braces turn a bare number into a currency, which compiles, so IsValid has to catch it.
    EXPECT_FALSE(isValid([](auto& config) { config.spinGroups[1].spinRewards[0].reward.currency = CurrencyType{99}; }));
    EXPECT_FALSE(isValid([](auto& config) { config.spinGroups[0].spinsPerDay = 0; }));
    EXPECT_TRUE(isValid([](auto& config) { config.spinGroups[2].spinsPerDay = 0; })) << "the last one never ends";
    EXPECT_FALSE(isValid([](auto& config) { config.spinGroups.clear(); }));
}

TEST(GamesOfChance, InvalidValuesOfTheSlotMachineAreRefused) {
    const auto isValid = [packaged = Packaged<SlotMachineConfig>("SlotMachineConfig")](auto change) {
        SlotMachineConfig config = packaged;
        change(config);
        return config.IsValid();
    };
    EXPECT_FALSE(isValid([](auto& config) { config.freeSpinProbability = 1; }));
    EXPECT_FALSE(isValid([](auto& config) { config.rewards[0].probability = 0.3F; })) << "more comes back than goes in";
    EXPECT_FALSE(isValid([](auto& config) { config.rewards.pop_back(); }));
    EXPECT_FALSE(isValid([](auto& config) { config.spinsPerDay = 0; }));
    // The slot machine tests show multipliers of 1, 2, 3 and 5 for the first four prizes. This
    // check and the next fit an order that may repeat but not fall: 2 after 3 is refused, 1 after
    // 1 is accepted.
    EXPECT_FALSE(isValid([](auto& config) { config.rewards[3].multiplier = 2; }));
    EXPECT_TRUE(isValid([](auto& config) { config.rewards[1].multiplier = 1; }));
}

TEST(GamesOfChance, InvalidValuesOfTheCardGameAreRefused) {
    const auto isValid = [packaged = Packaged<LuckyHandConfig>("LuckyHandConfig")](auto change) {
        LuckyHandConfig config = packaged;
        change(config);
        return config.IsValid();
    };
    // The unchanged config must pass first, otherwise the refusals below would prove nothing.
    EXPECT_TRUE(isValid([](auto&) {}));
    EXPECT_FALSE(isValid([](auto& config) { config.sessionStartPrice = -1; }));
    EXPECT_FALSE(isValid([](auto& config) { config.levels[1].failurePrice = -1; }));
    EXPECT_FALSE(isValid([](auto& config) { config.levels[0].roundsCount = 1'000'000'000; }));
    EXPECT_FALSE(isValid([](auto& config) { config.levels[0].levelNumber = 0; }));
    EXPECT_FALSE(isValid([](auto& config) { config.levels.clear(); }));
    EXPECT_FALSE(isValid([](auto& config) { config.availableRewards[0].amount = 0; }));
    EXPECT_FALSE(isValid([](auto& config) { config.lootBoxesCount = 6; }));
    EXPECT_FALSE(isValid([](auto& config) { config.availableRewards[0].currency = CurrencyType{99}; }));
    // With unlimited swipes there would be nothing to win.
    EXPECT_FALSE(isValid([](auto& config) { config.availableRewards = {{CurrencyType::Swipes, 5}}; }));

    // The list that must hold something to win in the other config may be empty in this one.
    auto kindHand = Packaged<RiskFreeLuckyHandConfig>("RiskFreeLuckyHandConfig");
    kindHand.availableRewards.clear();
    EXPECT_TRUE(kindHand.IsValid()) << "only its lobby shows them";
}

TEST(GamesOfChance, InvalidValuesOfEventWheelsAreRefused) {
    for (const char* key : {"LiveOpsWheelOfFortunePhotoConfig", "LiveOpsWheelOfFortuneVoiceConfig"}) {
        const auto packaged = Packaged<LiveOpsWheelOfFortuneConfig>(key);
        EXPECT_EQ(packaged.spinsForSolvency.size(), 3U);
        const auto isValid = [&](auto change) {
            LiveOpsWheelOfFortuneConfig config = packaged;
            // Changing the last group shows that the validation doesn't stop at the first one.
            change(config.spinsForSolvency.back());
            return config.IsValid();
        };
        EXPECT_TRUE(isValid([](auto&) {}));
        EXPECT_FALSE(isValid([](auto& group) { group.paidSpinSinglePrice = 0; }));
        EXPECT_FALSE(isValid([](auto& group) { group.paidSpinMultiplePrice = -1; }));
        EXPECT_FALSE(isValid([](auto& group) { group.freeSpins.spinsLimit = -1; }));
        EXPECT_FALSE(isValid([](auto& group) { group.adsSpins.rewards.pop_back(); }));
        EXPECT_FALSE(isValid([](auto& group) { group.paidSpins.rewards[2].reward.currency = CurrencyType{99}; }));
    }
}
