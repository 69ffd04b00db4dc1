/*
 * Tests the wheel manager alone, with a storage, a clock and benefits that the test holds in its
 * hands. GetRewardIndex draws a sector and IncrementOneSpin counts a spin, so a test can draw a
 * million times without using up the day. The count of spins decides whether free or paid chances
 * apply, and the clock decides when a new day begins.
 */
#include "engine/Assets/Resources.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Purchases/IBenefits.h"
#include "tests/game/Managers/Deck/TestDeck.h"
#include "tests/game/Player/AnalyticsEar.h"

#include <gtest/gtest.h>

namespace {

struct GoldOrNot : IBenefits {
    bool IsVip = false;
    bool HasBenefits(SubscriptionBenefits benefits) const override {
        return IsVip && benefits == SubscriptionBenefits::VipPass;
    }
};

struct WheelOfFortuneManagerTest : testing::Test {
    WheelOfFortuneConfig Config = [] {
        Resources::AddFolder(SOURCE_DIR "/assets");
        const Json balance = ParseJson(Resources::ReadText("Settings/BalanceConfig"));
        return FromJson<WheelOfFortuneConfig>(balance.at("WheelOfFortuneConfig"));
    }();
    DeckStorage Save;
    HandClock Clock;
    GoldOrNot Benefits;
    // Declared last, because members are built in this order and the wheel needs the four above.
    // It sees later changes to Config, which a test below relies on.
    WheelOfFortuneManager Wheel{Save, Clock, Benefits, Config};

    void Turn(int times) {
        for (int i = 0; i < times; ++i)
            Wheel.IncrementOneSpin();
    }
    std::array<double, 8> Draw(int times) {
        std::array<double, 8> shares{};
        for (int i = 0; i < times; ++i)
            shares[static_cast<std::size_t>(Wheel.GetRewardIndex())] += 1. / times;
        return shares;
    }
};

}  // namespace

TEST_F(WheelOfFortuneManagerTest, AMillionSpinsMatchTheProbabilities) {
    // The first round draws with the free chances. The turn at its end uses up the free spin, so
    // the second round draws with the paid ones.
    for (const bool isFree : {true, false}) {
        const std::array<double, 8> drawn = Draw(1'000'000);
        double sum = 0;
        for (std::size_t i = 0; i < drawn.size(); ++i) {
            const WheelOfFortuneRewardConfig& sector = Config.rewards[i];
            const float promised = isFree ? sector.freeSpinDropChance : sector.paidSpinDropChance;
            EXPECT_NEAR(drawn[i], promised, 0.002) << "petal " << i << (isFree ? ", free" : ", paid");
            sum += promised;
        }
        EXPECT_NEAR(sum, 1, 1e-6) << "what is missing would be shared evenly, with the greatest prize";
        Turn(1);
    }
}

TEST_F(WheelOfFortuneManagerTest, TheRestOfTheProbabilityIsSharedByAllSectors) {
    for (WheelOfFortuneRewardConfig& sector : Config.rewards)
        sector.freeSpinDropChance = 0;
    // Half of the probability is missing and is split among eight sectors: 0.5 + 0.5 / 8 = 0.5625
    // for the first, 0.0625 for each other.
    Config.rewards[0].freeSpinDropChance = 0.5f;
    // A ninth sector must be neither drawn nor given a share, even with a chance of 1. Its index
    // would also lie outside the array in Draw.
    Config.rewards.push_back({CurrencyType::Gems, 9999, 1, 1});
    const std::array<double, 8> drawn = Draw(100'000);
    EXPECT_NEAR(drawn[0], 0.5625, 0.01);
    EXPECT_NEAR(drawn[7], 0.0625, 0.01);

    Config.rewards[3].type = CurrencyType{99};
    EXPECT_FALSE(Config.IsValid());
}

TEST_F(WheelOfFortuneManagerTest, TheFirstSpinsOfADayAreFree) {
    // Set in local time, since the day changes at local midnight, and turned into UTC for the
    // clock.
    Clock.Time = Date::Of(2026, 2, 14, 23, 59, 0, 0, DateKind::Local).ToUtc();
    EXPECT_TRUE(Wheel.IsFreeSpinAvailable());
    Turn(1);
    EXPECT_FALSE(Wheel.IsFreeSpinAvailable());
    Benefits.IsVip = true;
    // Changing the field tells nobody, so the event is raised by hand.
    Benefits.OnBenefitsChanged();
    EXPECT_TRUE(Wheel.IsFreeSpinAvailable()) << "VIPs have two";
    Benefits.IsVip = false;
    Benefits.OnBenefitsChanged();
    EXPECT_FALSE(Wheel.IsFreeSpinAvailable());
    // Brings the day to 19 spins; the twentieth is the last.
    Turn(18);
    EXPECT_TRUE(Wheel.IsSpinAvailable());
    Turn(1);
    EXPECT_FALSE(Wheel.IsSpinAvailable());

    Clock.Time = Clock.Time + TimeSpan::Minutes(2);
    EXPECT_TRUE(Wheel.IsFreeSpinAvailable()) << "it is past midnight";
    Turn(1);
    // From 00:01 back to 19:01 of the day before. A few hours back keep the spins used, while the
    // 400 days below count as a wrong clock and start afresh.
    Clock.Time = Clock.Time - TimeSpan::Hours(5);
    EXPECT_FALSE(Wheel.IsFreeSpinAvailable()) << "a journey to the west brings no second day";
    Clock.Time = Clock.Time - TimeSpan::Days(400);
    EXPECT_TRUE(Wheel.IsFreeSpinAvailable()) << "the clock was a year ahead";
}
