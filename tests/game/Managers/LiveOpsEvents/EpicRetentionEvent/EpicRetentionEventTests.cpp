/*
 * Plays the retention event day by day: quests done today add to a streak when the day is over, a
 * missed day puts it on hold, and the fifth day wins a character. The tests move the clock,
 * complete quests and deliver payments, then compare the event's state, streak and quest count as
 * one short text. Since a day is judged when the event is updated, moving the clock and updating
 * go together in one helper. Later tests cover payments that arrive late, prizes that change or
 * are bought, and random weeks in which nothing may be lost.
 */
#include "game/Currencies/Amounts.h"
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrencyCounterManager.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/Notifications/NotificationScheduler.h"
#include "game/Quests/QuestsManager.h"
#include "game/Screens/EpicCharacter/EpicCharacterOfferScreen.h"
#include "tests/game/Change.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

#include <random>

namespace {

/// The event asks for three quests on each of five days. Only Odile and then Rafael can be won.
class EpicRetentionEventTest : public ShopTest {
protected:
    void SetUp() override {
        ShopTest::SetUp();
        Next(10, 2);
    }

    static EpicRetentionEventManager& Event() { return *Game::EpicRetentionEventManager(); }
    static const EpicRetentionEventData& Data() { return Event().Data(); }
    static Date Now() { return Game::TimeManager()->Now(); }
    static bool IsOwned(const std::string& id) {
        return Game::EpicCharactersManager()->ContainsInPurchasedCharacters(id);
    }

    // Quests come first, so that the event sees the new day's quests and not yesterday's.
    static void Tick() {
        Game::QuestsManager()->Update();
        Event().SlowUpdate();
    }
    /// Moves the clock to that hour of a later day.
    static void Next(int hour, int days = 1) {
        // Counts from midnight, so the current hour doesn't matter: at 10:00, Next(19) skips 33
        // hours. With 0 days it stays on the same date.
        Skip(Now().Midnight() + TimeSpan::Days(days) + TimeSpan::Hours(hour) - Now());
        Tick();
    }
    /// Completes so many more of today's quests.
    static void Do(int quests) {
        // Goes through the quests in a fixed order and skips those that are missing or completed.
        // If fewer are open than asked for, it does what is left without a complaint.
        const auto inChats = [](ChatActionType action) { Game::ChatsManager()->RegisterChatAction(action); };
        const std::pair<const char*, std::function<void()>> ways[] = {
            {"SendMessage", [&] { inChats(ChatActionType::FreeMessageSent); }},
            {"SendEmoji", [&] { inChats(ChatActionType::EmojiReactionSent); }},
            {"LikeProfiles", [] { Game::SwipesManager()->OnAnyCharacterSwiped(true); }},
            {"SendBlowKiss", [&] { inChats(ChatActionType::BlowKissSent); }},
            {"UsePremiumOption", [&] { inChats(ChatActionType::PremiumMessageSent); }}};
        for (const auto& [id, act] : ways) {
            const Quest* quest = Game::QuestsManager()->TryGetQuestById(id);
            if (quests == 0 || !quest || quest->IsCompleted()) continue;
            // One action may be just a part of a quest, so it is repeated. An action that doesn't
            // count towards its quest would make this loop endless.
            while (!quest->IsCompleted())
                act();
            --quests;
        }
    }
    // Reports a successful purchase of the product that the event sells now. The payload can name
    // the streak for which it was ordered; empty, it leaves the event to its own data.
    static void Pay(std::string_view payload = "") {
        PurchaseData paid;
        paid.Purchase.DeveloperPayload = payload;
        paid.ProductID = Event().Config().sku;
        Game::BankController()->OnPurchaseSuccessReceived(paid);
    }
    /// For example "Running 2 1/3": two days, and one quest of the third.
    static std::string Stand() {
        // Indexed by the number of the state, so the names must keep the order of the enum. A
        // state beyond the list throws instead of printing a wrong name.
        static constexpr std::array names{"None",   "Stopped",  "Running", "Paused",
                                          "OnHold", "Restored", "Reset",   "WaitForMatch"};
        return fmt::format("{} {} {}/{}", names.at(static_cast<std::size_t>(Data().stateId)), Data().streak,
                           Data().questCompleteCount, Data().questTargetCountCached);
    }
    // Four days are counted by the change of date, but the fifth wins as soon as its third quest
    // is done.
    static void Win() {
        for (int day = 1; day < 5; ++day) {
            Do(3);
            Next(10);
        }
        Do(3);
        ASSERT_EQ(Stand(), "WaitForMatch 5 3/3");
    }
};

}  // namespace

TEST_F(EpicRetentionEventTest, ThreeQuestsOnFiveDaysWinACharacter) {
    EXPECT_EQ(Stand(), "Running 0 0/3");
    Do(1);
    EXPECT_EQ(Stand(), "Running 0 1/3");
    // Makes five quests in all. Those beyond three add nothing: the next morning the streak is 1.
    Do(4);
    Next(10);
    EXPECT_EQ(Stand(), "Running 1 0/3");
    Do(3);
    Next(10, 4);
    EXPECT_EQ(Stand(), "Running 2 0/3") << "days on which the game wasn't opened don't count";
    Do(3);
    Next(10);
    Do(3);
    Next(10);
    EXPECT_EQ(Stand(), "Running 4 0/3");
    Do(3);
    EXPECT_EQ(Stand(), "WaitForMatch 5 3/3");

    // The character stays the prize, and isn't sold elsewhere.
    const auto isOffered = [](const std::string& id) {
        std::vector<CharacterInfo*> people;
        Game::EpicCharactersManager()->SelectCanBeMatchedCharacters(people, "", nullptr, false, false, true);
        return std::ranges::count(people, id, &CharacterInfo::Id) > 0;
    };
    // Neither a reloaded character list nor a restart may change which character is the prize.
    Game::GameBalance()->Characters()->OnCharactersListChanged();
    Game::Instance()->SaveAllToStorage();
    Restart();
    EXPECT_TRUE(Event().IsCharacterEligibleToClaim("odile"));
    EXPECT_FALSE(isOffered("odile"));
    EXPECT_TRUE(isOffered("rafael"));

    // Opening the offer is enough to complete the match; nothing is tapped.
    const auto* offer = EpicCharacterOfferScreen::Open(Person("odile"));
    Window.Pass(0.5);
    EXPECT_EQ(offer->GetObject().FindByName("Match")->Get<CanvasGroup>()->GetAlpha(), 1) << "without a fade";
    EXPECT_TRUE(Game::SwipesManager()->IsMatchCompleted(Person("odile")));
    EXPECT_EQ(Stand(), "Stopped 5 3/3");
    Restart();
    EXPECT_TRUE(IsOwned("odile"));
    // The prize was won at 10:00. At 9:00 on the 21st day after it the event still rests, and two
    // hours later it has begun again with the next character.
    Next(9, 21);
    EXPECT_EQ(Stand(), "Stopped 5 3/3");
    Next(11, 0);
    EXPECT_EQ(Stand(), "Running 0 0/3");
    EXPECT_EQ(Event().CharacterId(), "rafael");
}

TEST_F(EpicRetentionEventTest, AMissedDayIsBoughtBackOrTheStreakBeginsAgain) {
    // One full day, then one with two of three quests, found out at 19:00 on the day after. The
    // streak has grown by 1 and is on hold.
    const auto miss = [] {
        Do(3);
        Next(10);
        Do(2);
        Next(19);
    };
    miss();
    EXPECT_EQ(Stand(), "OnHold 1 2/3");
    Pay();
    EXPECT_EQ(Stand(), "Restored 2 0/3");
    Do(3);
    Next(10);
    // The payment made 1 + 1 = 2. The three quests done later that same day don't raise it to 3.
    EXPECT_EQ(Stand(), "Running 2 0/3");

    miss();
    // The hold began at 19:00. After 23 hours it can still be bought off, after 25 it has run out
    // and the streak is 0.
    Next(18);
    EXPECT_EQ(Stand(), "OnHold 3 2/3");
    Next(20, 0);
    EXPECT_EQ(Stand(), "Running 0 0/3") << "the hold is over";

    // Quests from before that count, because they can't be completed again.
    Next(9);
    miss();
    Do(2);
    Event().Reset();
    EXPECT_EQ(Stand(), "Running 0 2/3");
    Do(1);
    Next(9);
    EXPECT_EQ(Stand(), "Running 1 0/3");
}

TEST_F(EpicRetentionEventTest, ANotificationRemindsOfUnfinishedQuests) {
    Window.Pass(1);
    EXPECT_EQ(Event().GetCharacter()->CharNameShort, "Odile") << "the notification needs the name";
    const auto reminders = [] {
        // Plans afresh on each call, so the hours follow from the quests and the time at that
        // moment.
        NotificationScheduler plan(*Game::NotificationManager());
        plan.ScheduleNotifications();
        std::vector<int> hours;
        for (const auto& [what, time] : plan.GetScheduledNotifications())
            if (what.Type == NotificationEventType::EpicRetentionEvent) hours.push_back(time.Hour());
        return hours;
    };
    EXPECT_EQ(reminders(), std::vector{16});
    Do(3);
    EXPECT_EQ(reminders(), std::vector<int>()) << "all done";
    Next(17);
    EXPECT_EQ(reminders(), std::vector<int>()) << "too late for today";
}

TEST_F(EpicRetentionEventTest, ADayIsJudgedOnceWhenItBeganLateOrTheTimeZoneChanges) {
    Do(3);
    Next(22);
    EXPECT_EQ(Stand(), "Running 1 0/3");
    Do(1);
    // Just three hours after the last step, but the date has changed. The day that was opened at
    // 22:00 ends with one quest of three and is missed like any other.
    Next(1);
    EXPECT_EQ(Stand(), "OnHold 1 1/3");
    Event().Reset();
    Do(3);
    Next(1);
    EXPECT_EQ(Stand(), "Running 1 0/3");
    Do(2);
    // In a time zone further west it is still the day before.
    Skip(TimeSpan::Hours(-3));
    Tick();
    EXPECT_EQ(Stand(), "Running 1 2/3");
    // From 22:00 of the day before, this leads to 10:00 of the day on which the two quests were
    // done. That day hasn't ended, so nothing is judged; the next call leaves it and puts the
    // streak on hold.
    Next(10);
    EXPECT_EQ(Stand(), "Running 1 2/3");
    Next(10);
    EXPECT_EQ(Stand(), "OnHold 1 2/3");
}

TEST_F(EpicRetentionEventTest, ALatePaymentRestoresTheStreakOrIsPaidBack) {
    // Earns a day, misses the next, gives the streak up instead of paying, and then plays so many
    // full days. A payment after this comes too late for the hold it was meant for.
    const auto startAgain = [](int days) {
        Do(3);
        Next(10);
        Next(10);
        ASSERT_EQ(Data().stateId, EpicRetentionEventStateId::OnHold);
        Event().Reset();
        for (int day = 0; day < days; ++day) {
            Do(3);
            Next(10);
        }
    };
    startAgain(0);
    Pay();
    EXPECT_EQ(Stand(), "Restored 2 0/3") << "the old day and the missed one";
    Next(10);
    startAgain(0);
    startAgain(2);
    Do(3);
    Pay();
    EXPECT_EQ(Stand(), "Restored 4 0/3") << "two days, today, and the missed one";

    // Pays once more and tells whether gems were given in return. The shown counter must also have
    // caught up with the balance, so gems can't arrive unseen.
    const auto isMadeGood = [this] {
        const int gems = Game::Player()->Gems();
        Pay();
        Window.Pass(2);
        EXPECT_EQ(Game::CountersManager()->GetCounterManager(CurrencyType::Gems).DisplayValue(),
                  Amounts::Write(Game::Player()->Gems()));
        return Game::Player()->Gems() > gems;
    };
    // The streak is restored already and no missed day is left to buy, so the payment turns into
    // gems.
    EXPECT_TRUE(isMadeGood()) << "the same day was bought on two phones";
    Next(10);
    Next(10);
    ASSERT_EQ(Stand(), "OnHold 4 0/3");
    // For a while no character fits the player's preferences.
    for (CharacterInfo* one : {&Person("odile"), &Person("rafael")})
        Game::GameBalance()->Characters()->RemoveCharacterImmediate(one->Id);
    Game::GameBalance()->Characters()->OnCharactersListChanged();
    EXPECT_EQ(Stand(), "Paused 4 0/3");
    EXPECT_FALSE(isMadeGood());
    // The pause came during a hold, so the first payment still bought the missed day, 4 + 1. The
    // second finds nothing to restore and is made good in gems.
    EXPECT_EQ(Stand(), "Paused 5 0/3");
    EXPECT_TRUE(isMadeGood());
    Game::Instance()->SaveAllToStorage();
    Restart();
    // The characters were removed from memory only, so the restart brings them back. The streak of
    // 5 bought during the pause then wins at once, without a quest today.
    EXPECT_EQ(Stand(), "WaitForMatch 5 0/3");
    Event().TryClaimReward(Event().CharacterId());
    EXPECT_TRUE(isMadeGood()) << "no event runs";
}

TEST_F(EpicRetentionEventTest, ALatePaymentCountsTodayAlsoWhileNobodyCanBeWon) {
    Do(3);
    Next(10);
    Next(10);
    Event().Reset();
    Do(3);
    for (CharacterInfo* one : {&Person("odile"), &Person("rafael")})
        Game::GameBalance()->Characters()->RemoveCharacterImmediate(one->Id);
    Game::GameBalance()->Characters()->OnCharactersListChanged();
    EXPECT_EQ(Stand(), "Paused 0 3/3");
    Pay();
    EXPECT_EQ(Stand(), "Paused 3 0/3") << "the old day, today, and the missed one";
}

TEST_F(EpicRetentionEventTest, ALatePaymentRestoresTheStreakOfItsOrder) {
    const auto miss = [] {
        Next(10);
        ASSERT_EQ(Data().stateId, EpicRetentionEventStateId::OnHold);
    };
    for (int day = 0; day < 3; ++day) {
        Do(3);
        Next(10);
    }
    // The streak of 3 goes on hold and is given up. The next missed day puts a streak of 0 on
    // hold, which is the one a payment would restore if it didn't name its order.
    miss();
    Event().Reset();
    miss();
    EXPECT_EQ(Stand(), "OnHold 0 0/3");
    // The product has changed since the order.
    PurchaseData paid;
    paid.ProductID = "former";
    // The product isn't the current one, so the id has to lead the payment to the event. The
    // result is the ordered streak and the missed day, 3 + 1, and not 0 + 1.
    paid.Purchase.DeveloperPayload = R"({"id": "epic_retention_event", "Streak": 3})";
    Game::BankController()->OnPurchaseSuccessReceived(paid);
    EXPECT_EQ(Stand(), "Restored 4 0/3");
    EXPECT_GT(Event().DaysLeft(), 0);
}

TEST_F(EpicRetentionEventTest, AMatchWithThePrizeEndsTheEventAlsoWhenItWasPaidFor) {
    Win();
    Game::SwipesManager()->LikeCharacter(Person("maren"), "");
    EXPECT_EQ(Stand(), "WaitForMatch 5 3/3");
    // The prize follows the player's preferences while it waits, in both directions, and the win
    // itself is kept.
    Game::Player()->SetPreferredGender(Gender::Male);
    EXPECT_TRUE(Event().IsCharacterEligibleToClaim("rafael"));
    Game::Player()->SetPreferredGender(Gender::Female);
    EXPECT_TRUE(Event().IsCharacterEligibleToClaim("odile"));
    Game::EpicCharactersManager()->SetCharacterPurchased("odile", false);
    EXPECT_EQ(Stand(), "Stopped 5 3/3");
}

TEST_F(EpicRetentionEventTest, ThePaymentForAnOrderedCharacterDoesNotUseUpThePrize) {
    for (int day = 1; day < 5; ++day) {
        Do(3);
        Next(10);
    }
    // The order is placed before the fifth day is completed. Its payment then brings a character
    // the player has bought, so the prize passes to the next one. Without such an order, the same
    // call ends the event, as the test before this shows.
    Game::EpicCharactersManager()->SetCharacterPending("odile", "ordered");
    Do(3);
    Game::EpicCharactersManager()->SetCharacterPurchased("odile", false);
    EXPECT_TRUE(Event().IsCharacterEligibleToClaim("rafael"));
}

TEST_F(EpicRetentionEventTest, AWonCharacterStaysWonWhenTheConfigurationAsksForMoreDays) {
    Win();
    // Changes the configuration in place after the win. Several updates follow, because any of
    // them could compare 5 days with 7 and take the prize back.
    Change(&Event().Config()).streakTargetCount = 7;
    for (int i = 0; i < 3; ++i) {
        Tick();
        EXPECT_TRUE(Event().IsCharacterEligibleToClaim("odile"));
    }
    EXPECT_EQ(Event().TargetStreak(), 5);
}

/// Plays weeks of random actions. No prize and no payment may be lost, and a day with completed quests never counts as
/// missed.
TEST_F(EpicRetentionEventTest, NothingIsLostInAnyWeeks) {
    using enum EpicRetentionEventStateId;
    int won = 0, missed = 0;
    for (unsigned seed = 1; seed <= 5; ++seed) {
        *Game::Storage()->GetOrNew<EpicRetentionEventData>() = {};
        // The emptied data must be saved before the restart, so that each seed begins with a new
        // event.
        Game::Instance()->SaveAllToStorage();
        Restart();
        // A seed gives the same numbers again, and the messages begin with it, so a failing run
        // can be repeated.
        std::mt19937 dice(seed);
        const auto chance = [&](int percent) { return static_cast<int>(dice() % 100) < percent; };
        bool isWon = false;
        for (int step = 0; step < 80 && !HasFailure(); ++step) {
            const std::string before = fmt::format("{}: {}", seed, Stand());
            if (chance(70)) Do(static_cast<int>(dice() % 5));
            if (chance(5)) Game::Player()->SetPreferredGender(static_cast<Gender>(dice() % 3 + 1));
            if (chance(10)) Game::GameBalance()->Characters()->OnCharactersListChanged();
            if (chance(20)) Event().Reset();
            if (chance(5)) {
                const int gems = Game::Player()->Gems(), streak = Data().streak;
                Pay();
                // A payment may end in two ways, more gems or a longer streak. If neither grew, it
                // was lost.
                EXPECT_TRUE(Game::Player()->Gems() > gems || Data().streak > streak) << before << " -> " << Stand();
            }
            // Read before the clock moves, because a new day brings new quests and the count would
            // be gone.
            const int doneToday = Game::QuestsManager()->GetQuestsCount().completed;
            const bool wasRunning = Data().stateId == Running;
            // Mostly less than 14 hours, so that several steps can share a day; sometimes up to
            // 99, which leaves whole days out.
            Skip(TimeSpan::Hours(static_cast<int>(dice() % (chance(10) ? 100 : 14))));
            Tick();
            if (wasRunning && Data().stateId == OnHold) {
                ++missed;
                EXPECT_LT(doneToday, 3) << before;
            }
            // Stays true for the rest of the seed. From then on the event either waits for the
            // match or is paused because the preferences leave nobody to win, and widening them
            // must bring the prize back immediately.
            isWon |= Data().stateId == WaitForMatch;
            if (!isWon || Data().stateId == WaitForMatch) continue;
            EXPECT_EQ(Data().stateId, Paused) << before;
            Game::Player()->SetPreferredGender(Gender::Everyone);
            EXPECT_EQ(Data().stateId, WaitForMatch) << before;
        }
        won += isWon;
        Game::Player()->SetPreferredGender(Gender::Everyone);
    }
    // Guards the checks above: if the dice hardly ever led to a win or a missed day, they would
    // pass without having tested anything.
    EXPECT_GT(won, 1);
    EXPECT_GT(missed, 5);
}
