/*
 * Tests the slot machine's draws, its accounts and its screen. Draw and Fix load the dice, so that
 * a spin gives a chosen result; the manager then takes the stake, counts the spin and adds the
 * prize, and the screen turns the drums. The balance changes at once while the visible counter
 * follows later, which is why tests read both. Results 1 to 6 are prizes, stored in the config at
 * an index one lower, next to the free spin and the loss. Dice must be loaded before the spin that
 * is to use them.
 */
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrencyCounterManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/MiniGames/SlotMachineManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/MiniGames/SlotMachineScreen.h"
#include "game/UIElements/DrumView.h"
#include "game/Utils/Dice.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

using Result = SlotMachineConfig::Result;

/// "Three alike" in the whole game, with random numbers that the test sets.
struct SlotMachineTest : ShopTest {
    static SlotMachineManager& Machine() { return *Game::SlotMachineManager(); }
    static const SlotMachineConfig& Config() { return Machine().Config; }
    /// The middle of the range of random fractions that give this result.
    void Draw(int result) {
        // Prizes lie one after another from 0 upwards. With chances of 0.2 and 0.1, prize 2 covers
        // 0.2 to 0.3 and the dice are fixed at 0.25, far from both borders.
        float at = 0;
        for (int i = 1; i <= 6; ++i) {
            const float share = Config().rewards[static_cast<std::size_t>(i - 1)].probability;
            if (i == result) return Fix(at + share / 2);
            at += share;
        }
        // The free spin follows the prizes and the loss takes the rest. The 0.9 works as long as
        // prizes and free spin together stay below it.
        Fix(result == Result::FreeSpin ? at + Config().freeSpinProbability / 2 : 0.9F);
    }
    void Fix(float part) {
        _dice.reset();
        // Scales the fraction to the highest number the dice may give: 0.25 with a count of 1001
        // gives 250, and 1 gives count - 1, still in range.
        _dice.emplace([part](int count) { return static_cast<int>(part * static_cast<float>(count - 1)); });
    }
    static std::string Counter() {
        return Game::CountersManager()->GetCounterManager(CurrencyType::Gems).DisplayValue();
    }

private:
    // Empty until a test calls Draw or Fix, so the test of a million spins runs on real chance.
    std::optional<Dice::Loaded> _dice;
};

}  // namespace

TEST_F(SlotMachineTest, AMillionSpinsMatchTheProbabilities) {
    EXPECT_TRUE(Config().IsValid());
    constexpr int times = 1'000'000;
    std::map<int, double> drawn;
    for (int i = 0; i < times; ++i)
        drawn[Config().GetRandomReward().resultIndex] += 1. / times;
    // The loss has no entry of its own in the config; it is what the free spin and the prizes
    // leave.
    double loss = 1 - Config().freeSpinProbability;
    for (int i = 1; i <= 6; ++i) {
        const float promised = Config().rewards[static_cast<std::size_t>(i - 1)].probability;
        EXPECT_NEAR(drawn[i], promised, 0.0015) << "prize " << i;
        loss -= promised;
    }
    EXPECT_NEAR(drawn[Result::FreeSpin], Config().freeSpinProbability, 0.0015);
    EXPECT_NEAR(drawn[Result::Loss], loss, 0.0025);
}

TEST_F(SlotMachineTest, PriceCountAndPrizeAreSavedTogether) {
    SetGems(100);
    Draw(4);
    // 100 - 20 + 5 * 20 = 180.
    EXPECT_EQ(Machine().MakePaidSpin(20), 4);
    EXPECT_EQ(Game::Player()->Gems(), 180) << "it pays five times the stake";
    EXPECT_EQ(Machine().GetPaidSpinsLeft(), Config().spinsPerDay - 1);
    // An empty result means that the spin was refused, unlike a loss, which is paid and counted.
    EXPECT_EQ(Machine().MakePaidSpin(500), std::nullopt);
    EXPECT_EQ(Machine().GetPaidSpinsLeft(), Config().spinsPerDay - 1) << "nothing was paid";

    // After the stake a billion gems remain, and the prize would lift them above what an int can
    // hold. The balance stops at the maximum instead of overflowing.
    SetGems(2'000'000'000);
    Draw(6);
    EXPECT_EQ(Machine().MakePaidSpin(1'000'000'000), 6);
    EXPECT_EQ(Game::Player()->Gems(), std::numeric_limits<int>::max());
}

TEST_F(SlotMachineTest, AFreeSpinOutlivesTheDayAndARestart) {
    SetGems(100);
    Draw(Result::FreeSpin);
    EXPECT_EQ(Machine().MakePaidSpin(7), Result::FreeSpin);
    // A free spin that was won has to be used before the next paid one.
    EXPECT_FALSE(Machine().CanMakePaidSpin(7));
    Draw(Result::Loss);
    EXPECT_EQ(Game::Player()->Gems(), 93);
    Skip(TimeSpan::Days(1));
    Machine().Update();
    // The new day restores the paid spins, and the free one counts on top.
    EXPECT_EQ(Machine().GetTotalSpinsLeft(), Config().spinsPerDay + 1);
    Restart();
    EXPECT_TRUE(Machine().HasFreeSpin());
    Draw(Result::FreeSpin);
    EXPECT_EQ(Machine().MakeFreeSpin(), Result::FreeSpin);
    Restart();
    EXPECT_TRUE(Machine().HasFreeSpin()) << "it has won another one";
    // The stake of the paid spin is kept through both restarts and through the second free spin.
    EXPECT_EQ(Machine().GetFreeSpinStake(), 7);
    Draw(1);
    EXPECT_EQ(Machine().MakeFreeSpin(), 1);
    // Prize 1 pays the stake once and a free spin costs nothing: 93 + 7 = 100.
    EXPECT_EQ(Game::Player()->Gems(), 100);
    EXPECT_EQ(Machine().MakeFreeSpin(), Result::Loss) << "there is none any more";
}

TEST_F(SlotMachineTest, TheInitialStakeIsAShareOfTheGems) {
    // The middle values fit a tenth of the gems in steps of 5, with halves going to the even step:
    // 12.5 is 2.5 steps and becomes 10, 17.5 is 3.5 steps and becomes 20. The ends show that a
    // tiny balance is staked whole and a large one stops at 25.
    for (const auto& [gems, stake] : std::map<int, int>{{0, 0}, {4, 4}, {125, 10}, {150, 15}, {175, 20}, {9000, 25}}) {
        SetGems(gems);
        EXPECT_EQ(Machine().GetInitialStake(), stake) << gems;
    }
}

TEST_F(SlotMachineTest, TheCounterShowsAPrizeOnlyAfterTheDrumsStop) {
    SetGems(100);
    Game::CountersManager()->UpdateDisplayValues();
    auto& screen = *Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
    Window.Pass(1);
    auto& button = *screen.GetObject().FindByName("Turn")->Get<HoldableButton>();
    Draw(2);
    PointerEvent touch;
    button.OnPointerDown(touch);
    Window.Pass(2);
    // The stake of 10 is gone from the counter, but the prize of 20 is already in the balance.
    EXPECT_EQ(Counter(), "90");
    EXPECT_EQ(Game::Player()->Gems(), 110);
    // The button is still held: the next spin begins at once, while the gems of the first one fly.
    Draw(3);
    Window.Pass(2.8);
    EXPECT_EQ(screen.State(), SlotMachineScreen::ScreenState::PaidSpinInProgress);
    // 110 - 10 + 30. The counter has the first prize and lacks the second: 90 + 20 - 10 = 100.
    EXPECT_EQ(Game::Player()->Gems(), 130);
    EXPECT_EQ(Counter(), "100");
    // Released before the long wait, so that no third spin begins.
    button.OnPointerUp(touch);
    Window.Pass(6);
    EXPECT_EQ(Counter(), "130");
    EXPECT_EQ(screen.State(), SlotMachineScreen::ScreenState::ReadyForPaidSpin);
}

TEST_F(SlotMachineTest, ALossNeverShowsThreeAlike) {
    SetGems(1000);
    auto& screen = *Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
    Window.Pass(1);
    auto& button = *screen.GetObject().FindByName("Turn")->Get<HoldableButton>();
    // Three points in the range of the loss, including its upper end.
    for (const float luck : {0.9F, 0.95F, 1.F}) {
        Fix(luck);
        PointerEvent touch;
        button.OnPointerDown(touch);
        button.OnPointerUp(touch);
        Window.Pass(4);
        std::vector<long> pictures;
        // One place for each 45 degrees, so 90 degrees is picture 2. Place 7, at 315 degrees,
        // shows picture 0 again.
        for (const auto* drum : screen.GetObject().FindAllBelow<DrumView>())
            pictures.push_back(std::lround(drum->GetAngle() / 45) % 7);
        EXPECT_EQ(pictures[0], pictures[1]) << "chance falls the same way each time";
        // Fixed dice would pick the same picture for each drum, so the last drum must be moved on
        // to another one.
        EXPECT_NE(pictures.front(), pictures.back());
    }
}

TEST_F(SlotMachineTest, TheMiniStoreOpensAfterTheLastGem) {
    SetGems(10);
    Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
    Draw(Result::Loss);
    EXPECT_TRUE(Play("pass 1\ntap #Field\ntype \"10\"\ntap #Left\npass 1\ntap #Turn\npass 5"));
    EXPECT_EQ(Game::Player()->Gems(), 0);
    EXPECT_EQ(Top(), "MinistorePopup");
}

TEST_F(SlotMachineTest, AStakeAboveTheGemsPaysNothing) {
    SetGems(340);
    Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
    Draw(Result::Loss);
    EXPECT_TRUE(Play("pass 1\ntap #Field\ntype \"5000\"\ntap #Turn\npass 1"));
    EXPECT_EQ(Top(), "MinistorePopup");
    EXPECT_EQ(Game::Player()->Gems(), 340);
    // The refused stake has cost nothing, so 340 - 7 = 333 remain.
    EXPECT_TRUE(Play("tap #Close\npass 1\ntap #Field\ntype \"7\"\ntap #Turn\npass 5"));
    EXPECT_EQ(Game::Player()->Gems(), 333) << "what was written is what is paid";
    EXPECT_TRUE(Play("tap #Field\ntype \"331\"\ntap #Left\nhold #More 3\npass 1"));
    EXPECT_EQ(Top(), "MinistorePopup") << "a held button offers gems as soon as there are too few";
}

TEST_F(SlotMachineTest, AStakeThatTheLastSpinHasLeftTooHighIsLowered) {
    // The first spin leaves 10 gems, too few for the stake of 20, so the second tap opens the
    // store. After it closes, the third tap pays the 10 that are left.
    SetGems(30);
    Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
    Draw(Result::Loss);
    EXPECT_TRUE(Play("pass 1\ntap #Field\ntype \"20\"\ntap #Left\ntap #Turn\npass 5\ntap #Turn\nwait MinistorePopup"));
    EXPECT_TRUE(Play("tap #Close\npass 1\ntap #Turn\npass 1"));
    EXPECT_EQ(Game::Player()->Gems(), 0);
}

TEST_F(SlotMachineTest, AnOpenPageTurnsAgainWithTheNewDay) {
    SetGems(100);
    Draw(Result::Loss);
    // Each spin must be affordable: a refused one doesn't lower the count and the loop would not
    // end.
    while (Machine().HasSpinsAvailable())
        Machine().MakePaidSpin(1);
    const auto& screen = *Game::ScreenManager()->CreateScreen<SlotMachineScreen>();
    Window.Pass(1);
    EXPECT_EQ(screen.State(), SlotMachineScreen::ScreenState::OutOfSpins);
    Skip(TimeSpan::Days(1));
    EXPECT_TRUE(Play("pass 2\ntap #Turn\npass 1"));
    EXPECT_EQ(screen.State(), SlotMachineScreen::ScreenState::PaidSpinInProgress);
}

TEST_F(SlotMachineTest, SpinsAreAvailableAfterAWrongDate) {
    SetGems(1000);
    Game::TimeManager()->KeepBetweenLaunches(true);
    Skip(TimeSpan::Days(40));
    Machine().Update();
    Draw(Result::Loss);
    while (Machine().HasSpinsAvailable())
        Machine().MakePaidSpin(1);
    // The spins were used up 40 days ahead. Back at the true date, the wait must not last until
    // that day.
    Skip(TimeSpan::Days(-40));
    Machine().Update();
    EXPECT_LE(Machine().GetResetTimer(), TimeSpan::Days(1));
    EXPECT_TRUE(Machine().HasSpinsAvailable());
}
