/*
 * Plays two card games, the usual lucky hand and its risk-free kind, through their managers and
 * screens, and checks tokens, rounds, prices and prizes. One group of tests copies every differing
 * save of a game, restarts from each copy and expects the same possessions at the end. Another
 * group moves the clock and rebuilds a manager on the same storage, which stands for a new start
 * before, during or after an event. The rest drive a manager directly: start a game, deal a round
 * with GetRoundRewards, then open a card or take the prize.
 */
#include "engine/Ui/Button.h"
#include "game/Currencies/SoftCurrenciesData.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/Deck/UnlimitedSwipesManager.h"
#include "game/Managers/LuckyHand/LuckyHandManager.h"
#include "game/Managers/LuckyHand/RiskFreeLuckyHandManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/LuckyHand/LuckyHandGameScreen.h"
#include "game/Screens/LuckyHand/MetaGameLobbyScreen.h"
#include "game/Utils/Dice.h"
#include "tests/game/Managers/LiveOpsEvents/TestEvents.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

/// A schedule in which the event runs between two dates, or not at all.
struct HandEvents : TestEvents {
    static inline Date Start, End;
    static inline bool IsOpenToPlayer = true;

    bool IsEventActualNow(const std::string&) const override {
        const Date now = Game::TimeManager()->Now();
        // Both ends count as inside the event, so an event that starts at the moment in which
        // another ends shares that moment with it.
        return IsOpenToPlayer && Start <= now && now <= End;
    }
    Date GetStartDate(const std::string&) const override { return Start; }
    Date GetEndDate(const std::string&) const override { return End; }
};

/// The values that a kill of the game could change.
struct SavedHand {
    bool inProgress = false;
    int currentRound = 0;
    std::vector<Reward> collectedRewards;
    std::vector<LuckyHandRoundSaveData> savedRound;
    bool isRoundPayed = false;
    RECORD(SavedHand, inProgress, currentRound, collectedRewards, savedRound, isRoundPayed)
    SAVE_ITEM("LuckyHandData")
};

struct SavedKindHand : SavedHand {
    int currentLevel = 0;
    RECORD_OF(SavedKindHand, SavedHand, currentLevel)
    SAVE_ITEM("RiskFreeLuckyHandData")
};

/// Calls back before each save replaces the last one.
struct SaveWatch : IStorageOnSaveCallback {
    static inline std::function<void()> Call;
    int unused = 0;
    void OnSave() override {
        // At this point the disk still holds the previous save. Whoever copies the save here gets
        // the state before the one being written, and must look once more after the last save.
        if (Call) Call();
    }
    RECORD(SaveWatch, unused)
    SAVE_ITEM("SaveWatch")
};

struct LuckyHandTest : ShopTest {
    static LuckyHandManager& Hand() { return *Game::LuckyHandManager(); }
    static int Amount(CurrencyType currency) { return Game::CurrenciesManager()->GetAmount(currency); }
    static RiskFreeLuckyHandManager& KindHand() { return *Game::RiskFreeLuckyHandManager(); }
    static int Tokens(CurrencyType token = CurrencyType::LuckyToken) { return Amount(token); }
    static void GiveTokens(int amount, CurrencyType token = CurrencyType::LuckyToken) {
        Game::CurrenciesManager()->AddCurrency(token, amount, "");
        Game::Storage()->Save();
    }

    /// Repeats the manager's start at the current date, with tokens that are lost after their event.
    static void StartWithEvent() {
        // The schedule has to be in place before Init, which compares it with what the storage
        // remembers. The storage itself is kept, so tokens and knowledge of earlier events carry
        // over from one start to the next.
        StandIn<EventManager, HandEvents>();
        static LuckyHandConfig config;
        config = *Game::GameBalance()->GetConfig<LuckyHandConfig>(LuckyHandConfig::Key);
        config.isTokensNeedToBeClearedAfterEvent = true;
        Game::Instance()->Build<LuckyHandManager>(config, *Game::Storage()).Init();
    }
    // Both spans count from the current game time, so an empty span means that the event starts
    // now.
    static void Schedule(TimeSpan from, TimeSpan till) {
        HandEvents::Start = Game::TimeManager()->Now() + from;
        HandEvents::End = Game::TimeManager()->Now() + till;
    }

    /// A short game with cheap failures and constant random numbers.
    void UseShortGame() {
        Configure("lucky_hand_config", R"({"isEnabled": true, "sessionStartPrice": 1,
            "freeOffer": {"Name": "A", "DescriptionKey": "luckyhand_title", "Rewards": [{"currency": 8, "amount": 3}]},
            "availableRewards": [{"currency": 0, "amount": 5}, {"currency": 4, "amount": 2}],
            "lootBoxesCount": 1, "lootBoxRewards": [{"currency": 6, "amount": 7}],
            "levels": [{"levelNumber": 1, "roundsCount": 1, "failurePrice": 1, "firstUnsafeRound": 2},
                       {"levelNumber": 2, "roundsCount": 2, "failurePrice": 1, "firstUnsafeRound": 1}]})");
    }
    // Reads the disk and not the running managers, because only what was written survives a kill.
    // The texts of both games, the currencies and the gems are joined, so two saves are equal only
    // if all of these are.
    std::string Saved() const {
        Storage saved = Disk();
        return WriteJson(*saved.GetOrNew<SavedHand>()) + WriteJson(*saved.GetOrNew<SavedKindHand>()) +
               WriteJson(*saved.GetOrNew<SoftCurrenciesData>()) + std::to_string(saved.GetOrNew<PlayerData>()->Gems);
    }
    /// Plays to the end: takes the last closed card each time, and pays for failures.
    void PlayToTheEnd() {
        // At most 1200 steps of a tenth of a second, two minutes of game time, so a game that is
        // stuck fails the assertion below instead of running forever.
        for (int tenths = 0; tenths < 1200; ++tenths) {
            Window.Pass(0.1);
            if (Top().ends_with("FinalScreen")) break;
            // The order is the priority: at most one button is pressed in a step, and cards come
            // after the buttons that move the game on. Fourth stands before Third so that the last
            // closed card is taken first.
            for (const char* name : {"Ok", "Play", "GoOn", "Again", "Claim", "Fourth", "Third"}) {
                Object* found = Game::ScreenManager()->GetTopScreen()->GetObject().FindByName(name);
                // Some named objects carry no button themselves; theirs is on a child called
                // Touch.
                if (found && !found->Get<Button>()) found = found->FindByName("Touch");
                if (!found || !found->IsActiveInScene()) continue;
                found->Get<Button>()->Click();
                break;
            }
        }
        ASSERT_TRUE(Top().ends_with("FinalScreen")) << Top();
        Window.Pass(3);
    }
    static std::string Possessions() {
        return fmt::format("{} gems, {} photos, {} voices, {} tokens, {} safe ones", Game::Player()->Gems(),
                           Amount(CurrencyType::PhotoTickets), Amount(CurrencyType::VoiceTickets), Tokens(),
                           Tokens(CurrencyType::RiskFreeLuckyToken));
    }
    /// Plays one game, then starts from each save that differs from the one before, and plays that to its end.
    void KillAfterEachSave(CurrencyType token) {
        // Stays in force for the first game and for all replays. With other random numbers a
        // replay could win something else, and the comparison of possessions would mean nothing.
        const Dice::Loaded luck([](int) { return 0; });
        // Tops up to exactly ten, whatever the test has given before. The replay below relies on
        // this number to recognise a game that hasn't begun.
        GiveTokens(10 - Tokens(token), token);
        IMetaGameManager::Of(token).ShowLobby();
        std::vector<std::filesystem::path> kept;
        std::string last;
        const auto keep = [&] {
            std::string now = Saved();
            // Compares with the previous text and replaces it in one step. Saves that change none
            // of the watched values are skipped, and the first call always keeps one because the
            // last text is still empty.
            if (now == std::exchange(last, now)) return;
            kept.push_back(CopySave(fmt::format("kept{}", kept.size())));
        };
        // Creates the item in the storage, since only an item that is there is called back at a
        // save.
        Game::Storage()->GetOrNew<SaveWatch>();
        SaveWatch::Call = keep;
        PlayToTheEnd();
        // Cleared before the replays: their saves would otherwise add to the list while the loop
        // goes through it, and the callback refers to local variables that end with this method.
        SaveWatch::Call = nullptr;
        // The callback sees each save only when the next one replaces it, so the final save has to
        // be picked up by hand.
        keep();
        const std::string expected = Possessions();
        // Guards against a test that passes because hardly any save was caught.
        EXPECT_GT(kept.size(), 6U);
        for (const auto& save : kept) {
            KillAndLeave(save);
            const std::string at = Saved();
            // The studio would return a later save.
            Switch("forget");
            Launch();
            // The start itself must not change the watched values, or the replay would begin from
            // another state than the one that was kept.
            ASSERT_EQ(Saved(), at);
            IMetaGameManager& manager = IMetaGameManager::Of(token);
            // Three cases: a running game is continued, a save with all ten tokens is from before
            // the start and gets a new game, and in any other save the game is over and everything
            // must be paid already.
            if (manager.IsGameInProgress()) {
                manager.ContinueGame();
                PlayToTheEnd();
            } else if (Tokens(token) == 10) {
                manager.ShowLobby();
                PlayToTheEnd();
            }
            EXPECT_EQ(Possessions(), expected) << at;
        }
    }
};

}  // namespace

TEST_F(LuckyHandTest, AGameKilledAfterAnySavePaysTheSame) {
    UseShortGame();
    Hand().CollectFreePack();
    KillAfterEachSave(CurrencyType::LuckyToken);
}

TEST_F(LuckyHandTest, AKindGameKilledAfterAnySavePaysTheSame) {
    Configure("risk_free_lucky_hand_config", R"({"isEnabled": true, "sessionStartPrice": 1,
        "availableRewards": [{"currency": 0, "amount": 5}],
        "levels": [{"levelNumber": 1, "roundsCount": 1, "multiplierAllowedRound": 9,
                    "rewards": [{"probability": 1, "reward": {"currency": 4, "amount": 2}}]},
                   {"levelNumber": 2, "roundsCount": 2, "levelStartPrice": 2, "multiplierAllowedRound": 1,
                    "rewards": [{"probability": 1, "isMultiplier": true, "multiplier": 3,
                                 "reward": {"currency": 0, "amount": 1}},
                                {"probability": 1, "reward": {"currency": 0, "amount": 5}}]}]})");
    KillAfterEachSave(CurrencyType::RiskFreeLuckyToken);
    // Level 1 gives 2 photo tickets and is too short for a multiplier. Both rounds of level 2 then
    // multiply by 3, so 2 becomes 6 and then 18. Of ten tokens one pays for the start and two for
    // level 2.
    EXPECT_EQ(Possessions(), "0 gems, 18 photos, 0 voices, 0 tokens, 7 safe ones");
}

TEST_F(LuckyHandTest, TokensAreBurnedAfterTheirEventAndNotBefore) {
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    GiveTokens(5);
    // Without the event's schedule, for example in another language, the tokens stay.
    HandEvents::IsOpenToPlayer = false;
    StartWithEvent();
    EXPECT_EQ(Tokens(), 5);
    HandEvents::IsOpenToPlayer = true;
    // The event is prolonged, and its former end passes.
    const Date end = HandEvents::End + TimeSpan::Days(2);
    // Day 4 lies after the former end on day 3 and before the prolonged end on day 5.
    Skip(TimeSpan::Days(4));
    // The first pass has no known end date and the second has the prolonged one. Neither is a
    // reason to burn tokens, even though the end known at the earlier starts has passed.
    for (const Date known : {Date(), end}) {
        HandEvents::End = known;
        StartWithEvent();
        EXPECT_EQ(Tokens(), 5) << "also without a schedule";
    }
    // Day 6 is past the prolonged end, so this start is the first that may burn the 5 tokens.
    Skip(TimeSpan::Days(2));
    StartWithEvent();
    EXPECT_EQ(Tokens(), 0);
    // Tokens that are paid between two events belong to the next one.
    GiveTokens(15);
    StartWithEvent();
    EXPECT_EQ(Tokens(), 15);
    Skip(TimeSpan::Days(20));
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    EXPECT_EQ(Tokens(), 15);
    // Tokens that are bought in the next event stay, also when none were left from the one before.
    EXPECT_TRUE(Game::CurrenciesManager()->TrySpend(CurrencyType::LuckyToken, 15, ""));
    // The following event starts with a balance of zero. This start must still be remembered as
    // belonging to the new event, or the 4 tokens given next would be taken for old ones.
    Skip(TimeSpan::Days(20));
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    GiveTokens(4);
    StartWithEvent();
    EXPECT_EQ(Tokens(), 4);
    // Left-over tokens are removed when the next event has begun.
    Skip(TimeSpan::Days(20));
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    // No start happened between the two events, so the 4 tokens couldn't be burned at the end of
    // theirs. The start in the next event has to make up for it.
    EXPECT_EQ(Tokens(), 0);
}

TEST_F(LuckyHandTest, TokensBoughtAfterTheEndBelongToTheNextEvent) {
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    GiveTokens(5);
    // The event ends while its lobby is open, and the player buys tokens there.
    Hand().ShowLobby();
    // The manager isn't rebuilt here, so the purchase happens before any start has noticed the
    // end.
    Skip(TimeSpan::Days(4));
    Game::BankController()->PurchaseProduct("com.brakvold.halvoria.lucky_tokens_15", {});
    ASSERT_TRUE(Play("tap \"Buy for $4.99\"\nsee \"Thank you!\""));
    ASSERT_EQ(Tokens(), 20);
    while (BaseScreen* screen = Game::ScreenManager()->GetTopScreen())
        Game::ScreenManager()->CloseScreen(*screen);
    StartWithEvent();
    // The purchase carries the whole balance over, the 5 older tokens together with the 15 new
    // ones.
    EXPECT_EQ(Tokens(), 20);
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    EXPECT_EQ(Tokens(), 20);
}

TEST_F(LuckyHandTest, AGameAfterTheEndKeepsNoOtherTokens) {
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    GiveTokens(5);
    Skip(TimeSpan::Days(4));
    // A lobby that is still open offers another game.
    ASSERT_TRUE(Hand().TryStartGame());
    Hand().CompleteSuccessGame(LuckyHandResult::Left);
    StartWithEvent();
    // The game took one of the 5 tokens. Playing after the end, unlike buying, doesn't save the
    // other 4 from being burned.
    EXPECT_EQ(Tokens(), 0);
}

TEST_F(LuckyHandTest, TheFreePackComesOnceAnEvent) {
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    EXPECT_EQ(Hand().GetOfferNames().front(), LuckyHandManager::FreeStarterPack);
    Hand().CollectFreePack();
    Hand().CollectFreePack();
    // The pack holds 3 tokens, so the second call gave nothing.
    EXPECT_EQ(Tokens(), 3);
    Skip(TimeSpan::Days(4));
    EXPECT_TRUE(Hand().IsStarterPackCollected()) << "its lobby may still be open";
    Schedule({}, TimeSpan::Days(3));
    StartWithEvent();
    EXPECT_FALSE(Hand().IsStarterPackCollected());
    // The event becomes available after the start, as with a change of language, without `OnEventStarted`.
    HandEvents::IsOpenToPlayer = false;
    Restart();
    StartWithEvent();
    HandEvents::IsOpenToPlayer = true;
    Hand().CollectFreePack();
    EXPECT_TRUE(Hand().IsStarterPackCollected());
    // The next event begins at the moment in which this one ends.
    HandEvents::Start = HandEvents::End;
    HandEvents::End = HandEvents::End + TimeSpan::Days(3);
    // The new event runs from day 3 to day 6 after the start of the old one, so day 4 lies within
    // it. Its start equals the old end and must still count as another event.
    Skip(TimeSpan::Days(4));
    StartWithEvent();
    EXPECT_FALSE(Hand().IsStarterPackCollected());
}

TEST_F(LuckyHandTest, AGameThatIsPaidButNotOpenedWaitsInTheLobby) {
    GiveTokens(1);
    Hand().TakeFirstVisit();
    Hand().ShowLobby();
    Window.Pass(1);
    OnTop("Play").Get<Button>()->Click();
    EXPECT_EQ(Tokens(), 0);
    // Closes the lobby after the token is spent but before the game screen has appeared. The paid
    // game must then neither open by itself nor be lost.
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Window.Pass(2);
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<MetaGameLobbyScreen>());
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<LuckyHandGameScreen>());
    Hand().ShowLobby();
    Window.Pass(1);
    // The balance is zero, so the game can only open because it was paid before.
    OnTop("GoOn").Get<Button>()->Click();
    EXPECT_EQ(Top(), "LuckyHandGameScreen");
}

TEST_F(LuckyHandTest, EachLevelHasItsRoundsItsRisksAndItsPrices) {
    GiveTokens(100);
    const Dice::Loaded luck([](int) { return 0; });
    ASSERT_TRUE(Hand().TryStartGame());
    EXPECT_EQ(Tokens(), 99);
    std::vector<int> unsafe;
    int round = 0;
    while (!Hand().IsGameWon()) {
        // Deals the round; the saved round read below is filled by this call. The progress counts
        // the dealt round as well, so it is 1 in the first.
        Hand().GetRoundRewards();
        EXPECT_EQ(Hand().GetProgress(), ++round);
        const auto& cards = Hand().GetSavedRound();
        const int level = Hand().Level();
        ASSERT_EQ(cards.size(), 4U);
        const auto empty = std::ranges::find_if(cards, &LuckyHandRoundSaveData::IsFail);
        if (empty != cards.end()) {
            unsafe.push_back(round);
            // Opens the losing card on purpose, so that each unsafe round also shows its price.
            // The failure has to be paid before the game goes on to the winning card.
            Hand().OpenCard(static_cast<std::size_t>(empty - cards.begin()));
            // In the last round of a level the price is that of the next level.
            EXPECT_EQ(Hand().GetFailurePrice(), round < 3 ? 1 : round < 7 ? 2 : 3) << round;
            EXPECT_TRUE(Hand().TryPayFailure());
        }
        const auto full = std::ranges::find_if(cards, [](const auto& card) { return !card.IsFail(); });
        EXPECT_EQ(full->reward, (Reward{CurrencyType::Gems, 5 * level}));
        Hand().OpenCard(static_cast<std::size_t>(full - cards.begin()));
    }
    // The levels have 3, 4 and 5 rounds. Rounds 1 and 4 are safe as the first of their levels,
    // while level 3 is unsafe from its first round, the eighth.
    EXPECT_THAT(unsafe, testing::ElementsAre(2, 3, 5, 6, 7, 8, 9, 10, 11, 12));
    // Each round pays 5 gems times its level: 3 * 5 + 4 * 10 + 5 * 15 = 130.
    EXPECT_EQ(Hand().GetCollectedRewards(), (std::vector<Reward>{{CurrencyType::Gems, 130}}));
    EXPECT_EQ(Hand().CompleteSuccessGame(LuckyHandResult::Won).size(), 3U);
    EXPECT_TRUE(Hand().CompleteSuccessGame(LuckyHandResult::Won).empty()) << "a second press";
}

TEST_F(LuckyHandTest, AGameContinuesWithFewerLevels) {
    GiveTokens(5);
    ASSERT_TRUE(Hand().TryStartGame());
    // Nine rounds reach into the third level, which the short game lacks. Picking the card that
    // isn't a failure makes the result independent of luck.
    for (int round = 1; round <= 9; ++round) {
        Hand().GetRoundRewards();
        const auto& cards = Hand().GetSavedRound();
        const auto full = std::ranges::find_if(cards, [](const auto& card) { return !card.IsFail(); });
        Hand().OpenCard(static_cast<std::size_t>(full - cards.begin()));
    }
    const std::vector<Reward> pot = Hand().GetCollectedRewards();
    Game::Storage()->Save();
    UseShortGame();
    EXPECT_EQ(Hand().GetCollectedRewards(), pot);
    // Nine played rounds are shown as the three that the short game has, so the game counts as won
    // and its pot stays.
    EXPECT_EQ(Hand().GetProgress(), Hand().GetTotalRoundsCount());
    EXPECT_TRUE(Hand().IsGameWon());
}

TEST_F(LuckyHandTest, AKindRoundHasOneMultiplierOnceTheyAreAllowed) {
    constexpr CurrencyType token = CurrencyType::RiskFreeLuckyToken;
    GiveTokens(20, token);
    ASSERT_TRUE(KindHand().TryStartGame());
    std::vector<int> withMultiplier;
    for (int round = 1; !KindHand().IsGameWon(); ++round) {
        // A locked level must be paid before its first round can be dealt.
        if (KindHand().IsLevelLocked()) EXPECT_TRUE(KindHand().TryContinueGame());
        const auto& cards = KindHand().GetRoundRewards();
        ASSERT_EQ(cards.size(), 4U);
        const auto multipliers = std::ranges::count_if(cards, &RiskFreeLuckyHandReward::isMultiplier);
        EXPECT_LE(multipliers, 1);
        if (multipliers > 0) withMultiplier.push_back(round);
        const std::vector<Reward> before = KindHand().GetCollectedRewards();
        // Copied before the prize is taken, as the checks below need the card as it was dealt. The
        // front card is the one that TakePrize pays.
        const RiskFreeLuckyHandReward prize = cards.front();
        KindHand().TakePrize();
        KindHand().TakePrize();
        EXPECT_EQ(KindHand().GetProgress(), round) << "a second tap takes nothing";
        if (prize.isMultiplier) {
            // A multiplier changes what is already in the pot instead of adding to it. The first
            // one comes in round 3, so there is something at index 0.
            EXPECT_EQ(KindHand().GetCollectedRewards()[0].amount, before[0].amount * prize.multiplier);
        }
    }
    EXPECT_THAT(withMultiplier, testing::ElementsAre(3, 5, 6, 7, 9, 10, 11, 12));
    // Six of 20 tokens are gone: one for the start and five for the levels unlocked on the way.
    EXPECT_EQ(Tokens(token), 14);
}

TEST_F(LuckyHandTest, AMultiplierWithSwipesIsDealtAlsoWithUnlimitedSwipes) {
    Configure("risk_free_lucky_hand_config", R"({"isEnabled": true, "availableRewards": [{"currency": 0, "amount": 5}],
        "levels": [{"levelNumber": 1, "roundsCount": 9, "multiplierAllowedRound": 1, "rewards": [
            {"probability": 1, "reward": {"currency": 4, "amount": 5}},
            {"probability": 0, "isMultiplier": true, "multiplier": 2, "reward": {"currency": 2, "amount": 5}}]}]})");
    Game::UnlimitedSwipesManager()->RestoreProduct(UnlimitedSwipesManager::UnlimitedSwipesSku);
    ASSERT_TRUE(KindHand().TryStartGame());
    // A probability of 0 keeps the multiplier from being the prize at the front, but it is still
    // shown among the other cards.
    EXPECT_TRUE(KindHand().GetRoundRewards().back().isMultiplier);
}

TEST_F(LuckyHandTest, AKindGameContinuesWithALevelThatTheStudioHasAdded) {
    const auto offer = [this](const std::string& nextLevel) {
        Configure("risk_free_lucky_hand_config",
                  R"({"isEnabled": true, "availableRewards": [{"currency": 0, "amount": 5}],
            "levels": [{"levelNumber": 1, "roundsCount": 1, "rewards": [{"reward": {"currency": 4, "amount": 5}}]})" +
                      nextLevel + "]}");
    };
    offer("");
    ASSERT_TRUE(KindHand().TryStartGame());
    KindHand().GetRoundRewards();
    KindHand().TakePrize();
    EXPECT_TRUE(KindHand().IsGameWon());
    offer(R"(, {"levelNumber": 2, "roundsCount": 1, "rewards": [{"reward": {"currency": 4, "amount": 5}}]})");
    // The finished game isn't won any more: it waits for the payment of the new level, with its
    // pot still open.
    EXPECT_TRUE(KindHand().IsLevelLocked());
}

TEST_F(LuckyHandTest, AKindGameEndsWithoutAPrizeAtTheFirstStartAfterItsEvent) {
    // Does for the risk-free game what StartWithEvent does for the usual one, with the
    // configuration unchanged.
    const auto start = [] {
        StandIn<EventManager, HandEvents>();
        const auto& config = *Game::GameBalance()->GetConfig<RiskFreeLuckyHandConfig>(RiskFreeLuckyHandConfig::Key);
        Game::Instance()->Build<RiskFreeLuckyHandManager>(config, *Game::Storage()).Init();
    };
    Schedule({}, TimeSpan::Days(3));
    start();
    GiveTokens(1, CurrencyType::RiskFreeLuckyToken);
    ASSERT_TRUE(KindHand().TryStartGame());
    KindHand().GetRoundRewards();
    KindHand().TakePrize();
    const Reward prize = KindHand().GetCollectedRewards().at(0);
    const int before = Amount(prize.currency);
    start();
    EXPECT_TRUE(KindHand().IsGameInProgress());
    Skip(TimeSpan::Days(4));
    Game::EventManager()->OnEventEnded(KindHand().EventId());
    EXPECT_TRUE(KindHand().IsGameInProgress()) << "it may be played to its end while the game is open";
    start();
    EXPECT_FALSE(KindHand().IsGameInProgress());
    // The pot is dropped and not paid out: the balance is the one from before the end.
    EXPECT_EQ(Amount(prize.currency), before);
}

TEST_F(LuckyHandTest, AKindGameCanBeContinuedOnlyWithCollectedRewards) {
    constexpr CurrencyType token = CurrencyType::RiskFreeLuckyToken;
    GiveTokens(2, token);
    ASSERT_TRUE(KindHand().TryStartGame());
    // Nothing has been collected yet, so leaving ends the game for good, and the next start needs
    // the second token.
    KindHand().LeaveTable();
    EXPECT_FALSE(KindHand().IsGameInProgress());
    ASSERT_TRUE(KindHand().TryStartGame());
    KindHand().GetRoundRewards();
    KindHand().TakePrize();
    KindHand().LeaveTable();
    EXPECT_TRUE(KindHand().IsGameInProgress());
}

TEST_F(LuckyHandTest, AMultiplierNeedsNoRewardOfItsOwn) {
    Configure("risk_free_lucky_hand_config", R"({"isEnabled": true, "availableRewards": [{"currency": 0, "amount": 5}],
        "levels": [{"levelNumber": 1, "roundsCount": 25, "multiplierAllowedRound": 1, "rewards": [
            {"probability": 0, "reward": {"currency": 4, "amount": 5}},
            {"probability": 1, "isMultiplier": true, "multiplier": 2}]}]})");
    // Shows that the configuration was accepted although its multiplier has no reward; 25 rounds
    // can only come from it.
    ASSERT_EQ(KindHand().GetTotalRoundsCount(), 25);
    ASSERT_TRUE(KindHand().TryStartGame());
    ASSERT_TRUE(KindHand().GetRoundRewards().front().isMultiplier);
    KindHand().TakePrize();
    EXPECT_TRUE(KindHand().GetCollectedRewards().empty()) << "there was nothing to multiply";
}

TEST_F(LuckyHandTest, AKindGameHasTwoFreeRestarts) {
    constexpr CurrencyType token = CurrencyType::RiskFreeLuckyToken;
    GiveTokens(4, token);
    ASSERT_TRUE(KindHand().TryStartGame());
    // The start leaves 3 of 4 tokens. Two restarts are free, the third costs 2, and the last token
    // can't pay for a fourth.
    for (const int left : {3, 3, 1}) {
        EXPECT_TRUE(KindHand().TryRestartGame());
        EXPECT_EQ(Tokens(token), left);
    }
    KindHand().GetRoundRewards();
    KindHand().TakePrize();
    EXPECT_FALSE(KindHand().TryRestartGame());
    EXPECT_EQ(KindHand().GetProgress(), 1) << "what can't be paid changes nothing";
}
