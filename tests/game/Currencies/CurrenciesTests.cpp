/*
 * Takes currencies from the grant to the number on screen. `Wallet` passes each kind on to its
 * owner, such as the player for gems or the booster manager for time, and raises the events that
 * analytics and counters build on. Around it stand the conversion of swipes into gems, the draw of
 * prizes, the containers and popups that show rewards, and the booster with its end. Much of it is
 * about edges: negative and huge amounts, unknown currencies, and things that must happen once.
 */
#include "game/Currencies/RewardExtensions.h"
#include "game/Currencies/RewardWithProbability.h"
#include "game/Currencies/SoftCurrenciesData.h"
#include "game/Managers/Deck/UnlimitedSwipesConfig.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/PopUps/Gifts/AnimatedRewardPopup.h"
#include "game/PopUps/Gifts/BoosterExpiredPopup.h"
#include "game/PopUps/Gifts/BoosterInfoPopup.h"
#include "game/UIElements/Currency/CurrenciesContainer.h"
#include "game/UIElements/Currency/RewardsContainer.h"
#include "tests/game/Currencies/EconomyTest.h"

using enum CurrencyType;
using testing::ElementsAre;
using Rewards = std::vector<Reward>;

struct CurrenciesTest : EconomyTest {};

TEST_F(CurrenciesTest, GrantingAndSpendingTicketsRaisesEvents) {
    std::vector<int> missing;
    int changes = 0, spent = 0;
    Wallet->OnTicketsMissing.Add(&Listener, [&](CurrencyType, int count, const auto&) { missing.push_back(count); });
    Wallet->OnCurrencyAmountChanged.Add(&Listener, [&](CurrencyType) { ++changes; });
    Wallet->OnSpendCurrency.Add(&Listener, [&](CurrencyType, int count, const auto&) { spent += count; });

    Wallet->AddCurrency(HotPhotoTickets, 2, "test", BoosterUnits::Minutes, {{"more", 1}});
    EXPECT_EQ(Ear->Events.back().first, "photo_tickets_get");
    // The caller's own parameters come after the three that the wallet adds.
    EXPECT_THAT(Ear->LastKeys(4), ElementsAre("type", "amount", "source", "more"));
    EXPECT_EQ(Shown(HotPhotoTickets), "0") << "granting moves no counter";

    // The event tells how many are lacking, not the price: 5 - 2 = 3 for the first and 1 - 0 = 1
    // for the second. A refused lucky token raises no such event.
    EXPECT_FALSE(Wallet->TrySpend(HotPhotoTickets, 5, "test"));
    EXPECT_FALSE(Wallet->TrySpend(PhotoTickets, 1, "test"));
    EXPECT_FALSE(Wallet->TrySpend(LuckyToken, 1, "test"));
    EXPECT_THAT(missing, ElementsAre(3, 1)) << "tokens have another store";
    EXPECT_TRUE(Wallet->TrySpend(HotPhotoTickets, 2, "test"));
    EXPECT_EQ(Ear->Count("photo_tickets_spent"), 1);
    EXPECT_EQ(Wallet->GetAmount(HotPhotoTickets), 0);
    // One grant and one successful spend; the refused attempts change nothing and raise nothing.
    EXPECT_EQ(changes, 2);
    EXPECT_EQ(spent, 2);
}

TEST_F(CurrenciesTest, EachCurrencyGoesToItsOwnerAndTheGemsSaveAllOfIt) {
    int kissesAtSave = 0;
    // Gems stand first in the list, yet the tickets must already be counted when the gems change.
    // Whatever is saved at that moment then holds the whole gift.
    Who->OnGemsChanged.Add(&Listener, [&] { kissesAtSave = Wallet->GetAmount(BlowAKissTickets); });
    Wallet->AddRewards({{Gems, 50}, {Swipes, 3}, {CurrencyType::Booster, 90}, {BlowAKissTickets, 4}}, "test");
    EXPECT_EQ(Who->Gems(), 50);
    EXPECT_EQ(kissesAtSave, 4);
    // Without a unit, the booster's amount counts as minutes.
    EXPECT_EQ(Booster->TimeLeft(), TimeSpan::Minutes(90));
    EXPECT_TRUE(Wallet->TrySpend(Swipes, 1, "test"));
    EXPECT_EQ(Wallet->GetAmount(Swipes), 2);
    // The wallet refuses to spend gems even though there are 50; they go through the player's
    // `TryPurchaseWithGems`.
    EXPECT_FALSE(Wallet->TrySpend(Gems, 1, "test"));
    EXPECT_EQ(Who->Gems(), 50);
}

TEST_F(CurrenciesTest, BelowZeroARewardIsADeductionAndAPriceGivesNothing) {
    for (const CurrencyType type : {Gems, BlowAKissTickets, HotPhotoTickets}) {
        // 10 - 4 - 3 = 3, and the negative price adds nothing to it.
        Wallet->AddRewards({{type, 10}, {type, -4}}, "test");
        Wallet->AddCurrency(type, -3, "test");
        Wallet->TrySpend(type, -2, "test");
        EXPECT_EQ(Wallet->GetAmount(type), 3) << static_cast<int>(type);
        // 3 - 5 leaves a debt of 2, which the next 10 pay off first: 8. Stopping at zero would
        // give 10.
        Wallet->AddCurrency(type, -5, "test");
        Wallet->AddCurrency(type, 10, "test");
        EXPECT_EQ(Wallet->GetAmount(type), 8) << "a deduction counts in full";
    }
    Who->TryPurchaseWithGems(-5, GemsSpentReason::ChatOption, {});
    EXPECT_EQ(Who->Gems(), 8);
}

TEST_F(CurrenciesTest, HugeAmountsAndUnknownCurrenciesAreHarmless) {
    constexpr int most = std::numeric_limits<int>::max();
    for (const CurrencyType type : {Gems, VoiceTickets, Swipes}) {
        // The sum of both is beyond int, so the amount has to stop at the maximum instead of
        // turning negative.
        Wallet->AddRewards({{type, most}, {type, most}}, "test");
        EXPECT_EQ(Wallet->GetAmount(type), most);
    }
    Wallet->AddCurrency(CurrencyType::Booster, most, "test", BoosterUnits::Hours);
    EXPECT_TRUE(Booster->HasBooster());

    const Reward unknown(static_cast<CurrencyType>(40), 5);
    // An unknown currency is dropped with one error for the three calls together, has an amount of
    // 0 and starts no trail.
    Wallet->AddCurrency(unknown, "test");
    EXPECT_EQ(Wallet->GetAmount(unknown.currency), 0);
    EXPECT_FALSE(Counters.AnimateTrail(unknown));
    EXPECT_THAT(Errors, ElementsAre(testing::HasSubstr("Unexpected currency type: 40")));
}

TEST_F(CurrenciesTest, UnlimitedSwipesTurnSwipesIntoGems) {
    auto& unlimited = Game::Instance()->Build<UnlimitedSwipesManager>(*Game::Storage(),
                                                                      *Game::GameBalance()->UnlimitedSwipesConfig());
    EXPECT_EQ(Reward(Swipes, 3).ConvertIfNeeded(), Reward(Swipes, 3));
    unlimited.RestoreProduct(UnlimitedSwipesManager::UnlimitedSwipesSku);
    // Here a swipe is worth 5 gems, so 3 become 15.
    EXPECT_EQ(Reward(Swipes, 3).ConvertIfNeeded(), Reward(Gems, 15));
    EXPECT_TRUE(Counters.GetCounterManager(Swipes).DisplayValueIsInfinity());

    // Converted swipes are added to an entry of gems if there is one, 10 + 2 * 5 = 20, and
    // otherwise become gems in their own place. Of two entries of swipes just one is converted: 2
    // * 5 + 1 = 11, while the single swipe stays. An amount of zero is left as it is.
    const std::pair<Rewards, Rewards> cases[] = {
        {{{Gems, 10}, {Swipes, 2}, {PhotoTickets, 1}}, {{Gems, 20}, {PhotoTickets, 1}}},
        {{{Swipes, 2}, {PhotoTickets, 1}}, {{Gems, 10}, {PhotoTickets, 1}}},
        {{{Swipes, 1}, {Swipes, 2}, {Gems, 1}}, {{Swipes, 1}, {Gems, 11}}},
        {{{Swipes, 0}}, {{Swipes, 0}}}};
    for (auto [before, after] : cases)
        EXPECT_EQ(RewardExtensions::ProcessConversion(before), after);
    // The first entry of the currency decides, and here it is empty.
    EXPECT_FALSE(RewardExtensions::HasReward({{Gems, 0}, {Gems, 5}}, Gems));
}

TEST(Prizes, APrizeWithoutWeightIsNeverDrawn) {
    using RewardWithProbabilityExtensions::GetRewardIndexAt;
    // Weights below zero count as nothing, so the total is 4. A roll of 0.25 reaches 1 and still
    // belongs to the first prize; 0.2501 reaches 1.0004, passes over the prize without weight and
    // gives index 2.
    const std::vector<RewardWithProbability> prizes{{1, {}}, {0, {}}, {3, {}}, {-1, {}}};
    for (const auto& [roll, index] : {std::pair{0.f, 0}, {0.25f, 0}, {0.2501f, 2}, {1.f, 2}})
        EXPECT_EQ(GetRewardIndexAt(prizes, roll), index) << roll;
    // Rounding may leave the sum of the floats slightly off the roll, and even then the last
    // prize, without weight, must not be drawn. If no weight is positive, the last index is given,
    // and for an empty list -1.
    EXPECT_EQ(GetRewardIndexAt({{0.1f, {}}, {0.2f, {}}, {0.7f, {}}, {0, {}}}, 1), 2);
    EXPECT_EQ(GetRewardIndexAt({{-1, {}}, {-2, {}}}, 0.5f), 1);
    EXPECT_EQ(GetRewardIndexAt({}, 0.5f), -1);
}

TEST_F(CurrenciesTest, TheRewardPopupCompletesOnce) {
    int completed = 0;
    auto& popup = *Screens.CreateScreen<AnimatedRewardPopup>();
    popup.Init({Gems, 5}, "Yours");
    popup.onCompleted = [&] { ++completed; };
    Pass(0.5);
    // Losing the focus completes the popup at once, so that a player who leaves the game keeps the
    // reward. Completing it again or coming back must not count twice.
    Screen->SetFocus(false);
    EXPECT_EQ(completed, 1);
    popup.Complete();
    Screen->SetFocus(true);
    Pass(0.5);
    EXPECT_EQ(completed, 1);
    EXPECT_FALSE(Screens.GetTopScreen());
}

TEST_F(CurrenciesTest, ListsOfRewardsBreakIntoRowsAndPileUp) {
    Object& page = Open("Full").GetObject();
    auto& list = Template::Create<CurrenciesContainer>("Prefabs/UIElements/CurrenciesContainer", &page);
    list.Place().SetWidth(400);
    // The zero amount is left out. Of the three others, two fit into a width of 400 and the third
    // starts a second row.
    list.SetUp({{Gems, 100}, {Swipes, 0}, {PhotoTickets, 100}, {VoiceTickets, 100}});
    EXPECT_EQ(list.GetObject().ChildCount(), 2u);
    EXPECT_EQ(list.GetObject().Child(0).FindAllBelow<CurrencyItem>(false).size(), 2u);

    auto& pile = Template::Create<RewardsContainer>("Prefabs/UIElements/RewardsContainer", &page);
    pile.AddIfNotPresent({Gems, 1000});
    // Gems are present already, so the 5 is added to them instead of making a second item: (1000 +
    // 5) * 2 = 2010.
    pile.AddIfNotPresent({Gems, 5});
    pile.MultiplyRewards(2);
    Pass(0.05);
    const Label& amount = *pile.FindBelow<Label>();
    EXPECT_THAT(amount.Text(), testing::StartsWith("1")) << "it counts up from the last amount";
    Pass(1);
    EXPECT_EQ(amount.Text(), "2010");
    EXPECT_EQ(pile.GetObject().FindAllBelow<CurrencyItem>().size(), 1u);
}

TEST_F(CurrenciesTest, BoosterTimeStacksAndItsEndWaitsForPopups) {
    int began = 0, ended = 0;
    Booster->OnActivateBooster.Add(&Listener, [&] { ++began; });
    Booster->OnBoosterEnds.Add(&Listener, [&] { ++ended; });
    const Date start = Time.Now();
    // Zero hours neither start a booster nor count as one. The 2 hours do, and the later hour
    // extends them to 3 from the start without raising the activation event again.
    Booster->AddBoosterTime(0);
    Booster->AddBoosterTime(2);
    Time.Add(1);
    Booster->AddBoosterTime(1);
    EXPECT_EQ(Booster->BoosterEndTime(), start + TimeSpan::Hours(3));
    EXPECT_EQ(Booster->BoostNum(), 2);
    EXPECT_EQ(began, 1);
    EXPECT_FALSE(Booster->HadBoosterAt(start));

    TestPopup& popup = OpenPopup();
    // The clock now stands exactly at the end. The event comes at once, but the popup is held back
    // until the other one is closed, and a later check then shows it.
    Time.Add(2);
    Booster->CheckBoosterTime();
    EXPECT_EQ(ended, 1);
    EXPECT_FALSE(Booster->BoosterEndedOffline());
    EXPECT_FALSE(Screens.HasScreen<BoosterExpiredPopup>());
    popup.CloseImmediately();
    Booster->CheckBoosterTime();
    ASSERT_TRUE(Screens.HasScreen<BoosterExpiredPopup>());
    Screens.FindScreen<BoosterExpiredPopup>()->CloseImmediately();
    // Further checks must not show the same end again.
    Booster->CheckBoosterTime();
    EXPECT_FALSE(Screens.GetTopScreen());

    Booster->AddBoosterTime(1);
    Time.Add(1);
    Booster->CheckBoosterTime();
    EXPECT_TRUE(Screens.HasScreen<BoosterExpiredPopup>()) << "each end has its popup";
    EXPECT_EQ(Ear->Count("booster_ended"), 2);
}

TEST_F(CurrenciesTest, ABoosterThatEndedOfflineIsReportedOnceAtTheStart) {
    Booster->AddBoosterTime(1);
    Time.Add(5);
    BoosterSettings settings;
    settings.shouldBeShownPopupAtStartup = true;
    for (const bool isOwed : {true, false}) {
        // A new manager on the same storage stands for a restart of the game. The first one owes
        // the popup and settles it with `TryShowExpiredPopup`, which the second must find in the
        // storage.
        BoosterManager next(settings, Time);
        next.InitOnStart(*Game::Storage());
        next.CheckBoosterTime();
        EXPECT_EQ(next.NeedShowBoosterExpiredOnStart(), isOwed);
        if (isOwed) next.TryShowExpiredPopup({});
    }
    // An end while the game was closed is not sent to analytics as one seen in play.
    EXPECT_EQ(Ear->Count("booster_ended"), 0);
}

TEST_F(CurrenciesTest, OnlyTheFirstBoosterOpensTheInfoPopup) {
    for (const bool isFirst : {true, false}) {
        Wallet->AddCurrency(CurrencyType::Booster, 30, "test");
        Counters.AnimateTrail(CurrencyType::Booster, 30);
        Pass(1);
        // The popup waits for the end of the trail and is still absent after one second.
        EXPECT_FALSE(Screens.GetTopScreen());
        Pass(1.5);
        ASSERT_EQ(Screens.HasScreen<BoosterInfoPopup>(), isFirst);
        if (isFirst) Screens.FindScreen<BoosterInfoPopup>()->CloseImmediately();
    }
    // Two times 30 minutes make an hour. The text has no-break spaces between number and unit.
    EXPECT_EQ(Shown(CurrencyType::Booster), "1\u00A0h 0\u00A0min");
}
