/*
 * Checks the two passes in a whole running game: points come from completed quests, payments from
 * the bank controller, and time from a clock that the tests move. A period can end in two ways
 * here: StartAfter lets it run out while the game is closed, and Skip followed by Window.Pass lets
 * the running game notice it. The checks then ask who owns what, which rewards can be claimed and
 * how much time is left. The last test needs no game and examines the records of the configuration
 * alone.
 */
#include "engine/Core/Files.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/DatingPass/DatingPassManager.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/PopUps/LiveOps/DatingPassPurchasePopup.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/LiveOps/DatingPassScreen.h"
#include "services/Bank.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

#include <tuple>

namespace {

using PassType = DatingPassManager::PassType;
using RewardState = DatingPassManager::RewardState;

constexpr PassType Crush = PassType::CrushPass;
constexpr PassType Love = PassType::LovePass;
// Levels count from 0, so this is the tenth and last one.
constexpr int LastOfCrush = 9;

/// The fifth quest opens the fourth level of the Crush pass, and the 24th quest its last one.
class DatingPassTest : public ShopTest {
protected:
    /// Replaces the saved state of a pass.
    struct DamagedData {
        // The field names and the name of the saved item must match the manager's own record,
        // because the manager is to read this one in its place.
        struct Pass {
            Date activationDate;
            std::vector<int> rewardsOrder;
            bool isPurchased = false;
            RECORD(Pass, activationDate, rewardsOrder, isPurchased)
        };
        Pass crushPassData;
        RECORD(DamagedData, crushPassData)
        SAVE_ITEM("DatingPassData")
    };

    // Asks Game at each call, so it still gives the right manager after a Restart.
    static DatingPassManager& Passes() { return *Game::DatingPassManager(); }
    static EpicCharactersManager& Epic() { return *Game::EpicCharactersManager(); }
    static int Gems() { return Game::Player()->Gems(); }
    // One notice is one point, and it counts for both passes. Zero or less does nothing.
    static void Earn(int points) {
        while (points-- > 0)
            Game::QuestsManager()->NotifyOnDailyCompleted();
    }
    // Reports a finished purchase straight to the bank controller, without the shop or its
    // dialogs.
    static void Pay(const std::string& pass) {
        PurchaseData paid;
        paid.ProductID = "com.brakvold.halvoria." + pass;
        Game::BankController()->OnPurchaseSuccessReceived(paid);
    }
    static std::string PersonAt(PassType pass, int level) {
        const CharacterInfo* person = Passes().GetCharacterInfo(pass, level);
        return person ? person->Id : "nobody";
    }
    std::string PassesOnDisk() const { return Disk().ItemText("DatingPassData"); }
    // No frame runs between moving the clock and closing the game, so it is the new start that has
    // to deal with the time that passed. Negative days set the clock back.
    void StartAfter(double days) {
        Skip(TimeSpan::Days(days));
        Game::Instance()->SaveAllToStorage();
        Restart();
    }
};

}  // namespace

TEST_F(DatingPassTest, APassThatIsBoughtLateGivesAllReachedRewardsOnce) {
    Earn(5);
    // Available means that the level is reached, not that the pass is bought; the claim below
    // still gives nothing.
    ASSERT_EQ(Passes().GetRewardState(Crush, 3), RewardState::Available);
    const int before = Gems();
    Passes().ClaimReward(Crush, 3);
    EXPECT_EQ(Gems(), before) << "it isn't bought";
    EXPECT_EQ(Passes().GetUpdater(), 0);

    int badge = 0;
    Passes().UpdateEvents().front()->Add(&Passes(), [&] { badge = Passes().GetUpdater(); });
    Pay("crush_pass");
    // Levels 0 to 3 are reached, so four rewards wait at once.
    EXPECT_EQ(badge, 4);
    // If the game is killed during the payment, neither the gems nor the claim are saved.
    std::string onDisk;
    // The comma saves first and reads the file afterwards, so this is the state on disk just
    // before the claim.
    const std::string before2 = (Game::Instance()->SaveAllToStorage(), PassesOnDisk());
    // Runs at the moment the gems change and reads the disk then. The claim itself must save
    // later, once both the gems and the claim are in memory.
    Game::Player()->OnGemsChanged.Add(&Passes(), [&] { onDisk = PassesOnDisk(); });
    Passes().ClaimReward(Crush, 3);
    EXPECT_EQ(onDisk, before2);
    EXPECT_EQ(PassesOnDisk(), Game::Storage()->ItemText("DatingPassData"));
    // A reward that is already claimed, a level that isn't reached and a level that doesn't exist
    // give nothing, so only the 100 gems of the first claim are added.
    Passes().ClaimReward(Crush, 3);
    Passes().ClaimReward(Crush, 4);
    Passes().ClaimReward(Crush, 99);
    EXPECT_EQ(Gems(), before + 100);
    EXPECT_EQ(badge, 3);
    Restart();
    EXPECT_EQ(Passes().GetRewardState(Crush, 3), RewardState::Claimed);

    Pay("crush_pass");
    EXPECT_GT(Gems(), before + 100) << "a second purchase of the same pass is paid back";
}

TEST_F(DatingPassTest, TheLastRewardBeginsANewPeriod) {
    Pay("crush_pass");
    Earn(30);
    const std::string her = PersonAt(Crush, LastOfCrush);
    ASSERT_NE(her, "nobody");
    int periods = 0;
    Passes().OnPassReset.Add(&Passes(), [&](PassType) { ++periods; });
    // Claims from the last level down, so the period ends with the last reward that is left, here
    // level 0, and not with the highest level.
    for (int level = LastOfCrush; level >= 0; --level)
        Passes().ClaimReward(Crush, level, false);
    // Meets the new period, in which the pass isn't bought, so it must neither grant anything nor
    // end that period too.
    Passes().ClaimReward(Crush, 0, false);
    EXPECT_EQ(periods, 1);
    EXPECT_TRUE(Epic().ContainsInPurchasedCharacters(her));
    EXPECT_FALSE(Passes().IsPurchased(Crush));
    EXPECT_EQ(Passes().GetCurrentAvailableLevel(Crush).Index, 0);
    EXPECT_EQ(Passes().GetRewardState(Crush, 0), RewardState::Available);
    EXPECT_NE(PersonAt(Crush, LastOfCrush), her);
    EXPECT_GT(Passes().GetCurrentAvailableLevel(Love).Index, 0) << "the other pass goes on";
}

TEST_F(DatingPassTest, ReachedRewardsAreGrantedWhenThePeriodEndsWhileTheGameIsClosed) {
    Pay("crush_pass");
    Earn(30);
    const std::string her = PersonAt(Crush, LastOfCrush);
    const std::string notBought = PersonAt(Love, 5);
    const int before = Gems();
    // The period lasts seven days: 6.9 are too few, and 0.2 more make 7.1.
    StartAfter(6.9);
    EXPECT_EQ(Gems(), before);
    StartAfter(0.2);
    EXPECT_EQ(Gems(), before + 310);
    EXPECT_TRUE(Epic().ContainsInPurchasedCharacters(her));
    EXPECT_FALSE(Passes().IsPurchased(Crush));
    EXPECT_NEAR(Passes().GetTimer().TotalDays(), 6.9, 0.1);

    // A period can also end while the game runs, and a pass that isn't bought grants nothing.
    DatingPassPurchasePopup::Open(Love);
    // The pass was never bought, so the character at its level 5 must not be granted although the
    // points were there.
    Skip(TimeSpan::Days(7.5));
    Window.Pass(1.1);
    EXPECT_NE(Top(), "DatingPassPurchasePopup") << "it would sell the next period, in which nothing is reached";
    EXPECT_EQ(Gems(), before + 310);
    EXPECT_FALSE(Epic().ContainsInPurchasedCharacters(notBought));
    EXPECT_EQ(Passes().GetCurrentAvailableLevel(Love).Index, 0);
}

TEST_F(DatingPassTest, BuyingItDoesNotMoveTheEndOfItsPeriod) {
    Earn(2);
    // An hour is left when the pass is bought, and it must still be an hour afterwards. Two points
    // give two rewards, levels 0 and 1.
    Skip(TimeSpan::Days(7) - TimeSpan::Hours(1));
    Pay("crush_pass");
    EXPECT_NEAR(Passes().GetTimeLeft(Crush).TotalHours(), 1, 0.1);
    EXPECT_EQ(Passes().CountRewardsThatCanBeClaimed(Crush), 2);
    const int before = Gems();
    Skip(TimeSpan::Hours(1.1));
    Window.Pass(1.1);
    EXPECT_FALSE(Passes().IsPurchased(Crush));
    EXPECT_GE(Gems(), before);

    // A clock that was far ahead must not make the period endless.
    StartAfter(300);
    // The period that began 300 days ahead now lies in the future and may not leave more than the
    // usual seven days.
    StartAfter(-300);
    EXPECT_LE(Passes().GetTimeLeft(Crush), TimeSpan::Days(7));

    // A clock that was behind for one start must not end a bought pass.
    Pay("crush_pass");
    StartAfter(-40);
    StartAfter(40);
    EXPECT_TRUE(Passes().IsPurchased(Crush));
}

TEST_F(DatingPassTest, ALatePaymentStillBuysTheReachedRewards) {
    PurchaseData order;
    order.ProductID = "com.brakvold.halvoria.crush_pass";
    Earn(5);
    // The order is open when the period should end. That keeps the old period and its points over
    // the nine days, so the payment still finds levels 0 to 3, four rewards.
    Game::BankController()->OnPendingPurchaseReceived(order);
    StartAfter(9);
    EXPECT_EQ(Passes().GetRewardState(Crush, 3), RewardState::Available);
    Pay("crush_pass");
    EXPECT_EQ(Passes().CountRewardsThatCanBeClaimed(Crush), 4);
    EXPECT_NEAR(Passes().GetTimeLeft(Crush).TotalDays(), 1, 0.01) << "a day to claim them";

    // An order that is never paid delays the next period by only a day.
    order.ProductID = "com.brakvold.halvoria.love_pass";
    Game::BankController()->OnPendingPurchaseReceived(order);
    Skip(TimeSpan::Days(6));
    EXPECT_GT(Passes().GetTimeLeft(Love), TimeSpan()) << "a clock at zero would stop";
    Window.Pass(1.1);
    EXPECT_NEAR(Passes().GetTimeLeft(Love).TotalDays(), 1, 0.01);
    // No points were earned since the first order, so a level above 0 shows that this is still the
    // old period, held open. Once the extra day is over, the level falls to 0.
    EXPECT_GT(Passes().GetCurrentAvailableLevel(Love).Index, 0);
    Skip(TimeSpan::Days(1.1));
    Window.Pass(1.1);
    EXPECT_EQ(Passes().GetCurrentAvailableLevel(Love).Index, 0);
}

TEST_F(DatingPassTest, ThePeriodWaitsForAPendingPaymentAlsoWithoutARestart) {
    Earn(5);
    Passes().PurchaseDatingPass(Crush);
    ASSERT_TRUE(Play("tap \"Pay later\"\nsee \"Payment pending\"\ntap \"Got it\""));
    // Each step of 1.1 days is longer than the one day of delay, so the delay has to be renewed
    // for as long as the payment is pending.
    for (const double days : {7.5, 1.1, 1.1}) {
        Skip(TimeSpan::Days(days));
        Window.Pass(1.1);
        EXPECT_EQ(Passes().GetRewardState(Crush, 3), RewardState::Available);
    }
    // Nor does a start without an answer of the store mean that the payment won't come.
    Switch("store?do=off");
    StartAfter(1.1);
    Switch("store?do=on");
    StartAfter(1.1);
    EXPECT_EQ(Passes().GetRewardState(Crush, 3), RewardState::Available);
}

TEST_F(DatingPassTest, AFailedPaymentDelaysTheEndOnlyIfItMayHaveBeenPaid) {
    // The last value is the state of level 3 after 7.1 days. A network error doesn't hold the
    // period open, so the level is locked again. An item that is already owned or an unknown
    // outcome may mean that money was paid, and the old period stays.
    const std::tuple<int, const char*, RewardState> cases[] = {
        {KVODBank::NetworkError, KVODBank::StoreDomain, RewardState::Locked},
        {KVODBank::ItemAlreadyOwned, KVODBank::StoreDomain, RewardState::Available},
        {KVODBank::OutcomeUnknown, KVODBank::Domain, RewardState::Available},
    };
    for (const auto& [code, domain, afterTheEnd] : cases) {
        // The round before ended with a new period and no points, so five more open level 3 again.
        Earn(5);
        PurchaseData order;
        order.ProductID = Passes().GetSku(Crush);
        Game::BankController()->OnPendingPurchaseReceived(order);
        BankPurchaseResult failure;
        failure.ProductIdentifier = order.ProductID;
        failure.Error = BankError{code, "", domain};
        Game::BankController()->OnFailedPurchaseReceived(failure);
        StartAfter(7.1);
        EXPECT_EQ(Passes().GetRewardState(Crush, 3), afterTheEnd) << domain << " " << code;
        // 7.1 + 1.1 = 8.2 days is past the period and its one day of delay.
        StartAfter(1.1);
        EXPECT_EQ(Passes().GetRewardState(Crush, 3), RewardState::Locked) << "the store knows of no payment";
    }
}

TEST_F(DatingPassTest, AnOldOrderIsPaidAfterThePassIsSoldAsAnotherProduct) {
    Json config = ParseJson(Files::Read(SOURCE_DIR "/assets/Settings/BalanceConfig.json").value())["DatingPassConfig"];
    config["version"] = {{"major", 9}, {"minor", 0}, {"patch", 0}};
    config["crushPass"]["sku"] = "com.brakvold.halvoria.crush_pass_2";
    Game::Instance()->SaveAllToStorage();
    Configure("dating_pass_config", config.dump());
    // Each start is later than a whole period, so the pass is on sale as the new product by the
    // time the old order is paid. That payment must still find the Crush pass, and not the other
    // one.
    StartAfter(8);
    StartAfter(8);
    EXPECT_TRUE(Game::BankController()->IsStoreItemRegistered("com.brakvold.halvoria.crush_pass"));
    Pay("crush_pass");
    EXPECT_TRUE(Passes().IsPurchased(Crush));
    EXPECT_FALSE(Passes().IsPurchased(Love));
}

TEST_F(DatingPassTest, ADamagedRecordBeginsAnewAndStaysBought) {
    Game::Instance()->SaveAllToStorage();
    // Leaves the game for an empty scene, so that the running game can't write over the record
    // that is changed next.
    Scene::LoadNow([] {});
    {
        Storage storage(Folder / "save");
        // Three entries with 0 twice can't be an order of ten rewards, and the date is long past.
        // Only the purchase is worth keeping: the period begins anew with ten rewards, of which
        // level 0 is open without any points.
        storage.GetOrNew<DamagedData>()->crushPassData = {Date::Of(2020, 1, 1), {0, 0, 1}, true};
        storage.Save();
    }
    Launch();
    EXPECT_TRUE(Passes().IsPurchased(Crush));
    EXPECT_EQ(Passes().GetRewardsCount(Crush), 10);
    EXPECT_EQ(Passes().CountRewardsThatCanBeClaimed(Crush), 1);
}

TEST_F(DatingPassTest, ShowsTheCharacterThatItWillGive) {
    auto& screen = *Game::ScreenManager()->CreateScreen<DatingPassScreen>();
    screen.OpenTab(Crush, LastOfCrush);
    Window.Pass(0.5);
    const std::string first = PersonAt(Crush, LastOfCrush);
    ASSERT_NE(first, "nobody");
    // The two passes must not promise the same character at the same time.
    EXPECT_NE(PersonAt(Love, 5), first);
    EXPECT_THAT(Words(), testing::Contains(Person(first).CharNameShort));

    // The character was ordered elsewhere; then that order is cancelled.
    Pay("crush_pass");
    // Someone who is being bought elsewhere can't be promised here, so another character takes the
    // place. When that order is cancelled, the first one has to return.
    Epic().SetCharacterPending(first, "elsewhere");
    Window.Pass(0.1);
    EXPECT_NE(PersonAt(Crush, LastOfCrush), first);
    EXPECT_THAT(Words(), testing::Not(testing::Contains(Person(first).CharNameShort)));
    BankPurchaseResult cancelled;
    cancelled.ProductIdentifier = "elsewhere";
    Game::BankController()->OnCanceledPurchaseReceived(cancelled);
    EXPECT_EQ(PersonAt(Crush, LastOfCrush), first);

    // No character is left, so the reward and its view change to gems.
    std::vector<CharacterInfo*> epics;
    Epic().SelectCanBeMatchedCharacters(epics, "", &CharacterInfo::IsEpic, false, false, true);
    // Gives the player everyone who could still be the reward, which leaves only the gems.
    for (const CharacterInfo* one : epics)
        Epic().SetCharacterPurchased(one->Id, false);
    Window.Pass(0.1);
    EXPECT_EQ(PersonAt(Crush, LastOfCrush), "nobody");
    EXPECT_THAT(Words(), testing::Contains("+700"));
    Earn(24);
    const int before = Gems();
    Passes().ClaimReward(Crush, LastOfCrush);
    EXPECT_EQ(Gems(), before + 700);
}

TEST(DatingPassConfigTest, InvalidRecordsAreRejected) {
    using Pass = DatingPassConfig::Pass;
    const DatingPassReward gems{0, DatingPassRewardType::Currency, {CurrencyType::Gems, 5}};
    const Pass good{"sku", 7, {0, 1}, {gems, {1, DatingPassRewardType::EpicCharacter, {}}}};
    EXPECT_EQ(good.FindFault(), "");
    // Each case breaks one thing in a copy of the good record, and the expected word shows that
    // the right check caught it. NaN needs care, because every ordered comparison with it is
    // false, so a test for zero or less would let it through. Both lists are emptied together, or
    // else their unequal lengths would be a second fault.
    const std::pair<std::function<void(Pass&)>, std::string> cases[] = {
        {[](Pass& pass) { pass.sku = ""; }, "sku"},
        {[](Pass& pass) { pass.durationDays = NAN; }, "positive"},
        {[](Pass& pass) { pass = {"sku", 7, {}, {}}; }, "empry"},
        {[](Pass& pass) { pass.rewards.pop_back(); }, "equal"},
        {[](Pass& pass) { pass.pointsRequirements[0] = 1; }, "First"},
        {[](Pass& pass) { pass.pointsRequirements[1] = 0; }, "[1]"},
        {[](Pass& pass) { pass.rewards[0].currencyReward.amount = 0; }, "[0]"},
        {[](Pass& pass) { pass.rewards[0].currencyReward.currency = CurrencyType::Booster; }, "Booster"},
        {[](Pass& pass) { pass.rewards[0] = {1, {}, {CurrencyType::Swipes, 1}}; }, "gems"},
        {[](Pass& pass) { pass.rewards[0].currencyReward.currency = CurrencyType{99}; }, "exist"},
    };
    for (const auto& [change, fault] : cases) {
        Pass pass = good;
        change(pass);
        EXPECT_THAT(pass.FindFault(), testing::HasSubstr(fault));
    }
}
