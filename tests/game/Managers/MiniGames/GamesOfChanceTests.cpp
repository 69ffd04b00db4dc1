#include "engine/Assets/Resources.h"
#include "engine/Core/Json.h"
#include "game/Managers/LiveOpsEvents/LiveOpsWheelOfFortuneConfig.h"
#include "game/Managers/MiniGames/WheelOfFortuneConfig.h"

#include <algorithm>
#include <gtest/gtest.h>

/// With unlimited swipes, swipes are paid as gems.
static double GemsOf(Reward reward, int gemsForSwipe) {
    if (reward.currency == CurrencyType::Swipes) return reward.amount * gemsForSwipe;
    return reward.currency == CurrencyType::Gems ? reward.amount : 0;
}

TEST(GamesOfChance, PaidSpinsOfWheelsCostMoreGemsThanTheyPay) {
    Resources::AddFolder(SOURCE_DIR "/assets");
    const Json balance = ParseJson(Resources::ReadText("Settings/BalanceConfig"));
    double comesHome = 0;  // the share of each spent gem that the cashback event returns
    for (const Json& cohort : balance.at("SolvencyCohortConfig").at("solvencyCohorts")) {
        const Json& plan = cohort.at("cashbackLiveOpsConfigItem");
        const double goal = plan.at("gemsGoal"), reward = plan.at("reward")[0].at("amount");
        comesHome = std::max(comesHome, reward / goal);
    }

    const auto daily = FromJson<WheelOfFortuneConfig>(balance.at("WheelOfFortuneConfig"));
    double won = 0;
    for (const WheelOfFortuneRewardConfig& sector : daily.rewards)
        won += sector.paidSpinDropChance * GemsOf({sector.type, sector.amount}, daily.swipesToGemsConversionRate);
    EXPECT_LT(won, daily.spinPrice * (1 - comesHome));

    const int gemsForSwipe = balance.at("GeneralConfig").at("SwipesToGemsConversionCoeff");
    for (const char* name : {"LiveOpsWheelOfFortunePhotoConfig", "LiveOpsWheelOfFortuneVoiceConfig"}) {
        const auto wheel = FromJson<LiveOpsWheelOfFortuneConfig>(balance.at(name));
        for (const auto& group : wheel.spinsForSolvency) {
            double sum = 0, chances = 0;
            for (const RewardWithProbability& petal : group.paidSpins.rewards) {
                sum += petal.probability * GemsOf(petal.reward, gemsForSwipe);
                chances += petal.probability;
            }
            const double price = static_cast<double>(group.paidSpinMultiplePrice) / wheel.multipleSpinsAmount;
            EXPECT_LT(sum / chances, price * (1 - comesHome)) << name;
        }
    }
}
