/*
 * Checks that gems earned on the offerwall reach the player exactly once, whatever happens to the
 * answers on the way. A payment takes two answers: the first brings the balance and makes the
 * controller spend it, the second confirms the spending so that the gems can be paid. The fake
 * wall changes its balance at once but queues both answers, so a test can delay, repeat, reorder
 * or drop them, or put a reload or a kill in between. The last test covers reconnecting and
 * promotions instead.
 */
#include "game/Ads/OfferwallController.h"
#include "game/Player/PlayerData.h"
#include "game/Synchronization/SynchronizationWrapper.h"
#include "services/Offerwall.h"
#include "tests/game/Ads/AdsTest.h"

#include <random>

namespace {

/// Changes the balance at once, and sends its answers when the test says so.
struct SlowOfferwall : Offerwall {
    int Balance = 0;
    int Connects = 0;
    bool IsUp = true;
    bool LosesAnswers = false;
    std::vector<std::function<void()>> Waiting;

    void Connect(const std::string&) override {
        ++Connects;
        IsUp ? OnConnectSuccess() : OnConnectFailure(7, "closed");
    }
    bool IsConnected() const override { return IsUp; }
    void SetPrivacy(bool, bool) override {}
    void GetCurrencyBalance(Callback onAnswer) override { Keep(onAnswer, ""); }
    void SpendCurrency(int amount, Callback onAnswer) override {
        const bool isThere = amount <= Balance;
        if (isThere) Balance -= amount;
        // The balance is already reduced when the dead line is reported, so the caller can't tell
        // a spending that worked from one that never arrived.
        Keep(onAnswer, LosesAnswers ? "the line is dead" : isThere ? "" : "too little");
    }
    void AwardCurrency(int, Callback) override {}
    void RequestContent(const std::string&) override {}
    bool IsContentReady(const std::string&) const override { return false; }
    void ShowContent(const std::string&) override {}

    void Keep(Callback onAnswer, std::string error) {
        // Balance is read when the request is made, not when the answer goes out: a request made
        // at 120 still answers 120 after those were spent.
        Waiting.push_back([onAnswer, answer = Answer{Balance, error}] { onAnswer(answer); });
    }
};

class OfferwallTest : public AdsTest {
protected:
    OfferwallTest() {
        Services::Use<Offerwall>(Wall);
        Remote["offerwall_config"] = R"({"IsEnabled": true, "Promotions": [
            {"StartDate": "01.01.2026 10:00", "EndDate": "05.01.2026 10:00", "Multiplier": 3},
            {"StartDate": "20.02.2100 10:00", "EndDate": "25.02.2100 10:00", "Multiplier": 2}]})";
    }
    void Answer(std::size_t index = 0, int times = 1) {
        // Copied and removed before the call, because an answer can queue the next request and so
        // move the elements of Waiting.
        const auto answer = Wall->Waiting.at(index);
        Wall->Waiting.erase(Wall->Waiting.begin() + static_cast<int>(index));
        while (times--)
            answer();
        WaitOutside();
    }
    void AnswerAll() {
        // The limit ends the test if answers never stop queueing new requests.
        for (int most = 1000; most && !Wall->Waiting.empty(); --most)
            Answer();
    }

    std::shared_ptr<SlowOfferwall> Wall = std::make_shared<SlowOfferwall>();
};

}  // namespace

TEST_F(OfferwallTest, AnswersInAnyOrderAndRepeatedAnswersPayEachGemOnce) {
    Meet();
    std::mt19937 random(21);
    int expected = Game::Player()->Gems();
    for (int step = 0; step < 400; ++step) {
        // One step in six earns 0 to 119, two ask for the balance, and three deliver a random
        // waiting answer once or twice. With nothing waiting, those three ask as well.
        const auto what = random() % 6;
        if (what == 0) {
            const int earned = static_cast<int>(random() % 120);
            Wall->Balance += earned;
            expected += earned;
        } else if (what < 3 || Wall->Waiting.empty()) {
            AdManager::OfferwallController().GetCurrency();
        } else {
            Answer(random() % Wall->Waiting.size(), 1 + static_cast<int>(random() % 2));
        }
        // Less is fine, as gems may still be on their way; more means that something was paid
        // twice.
        ASSERT_LE(Game::Player()->Gems(), expected);
    }
    AdManager::OfferwallController().GetCurrency();
    AnswerAll();
    EXPECT_EQ(Game::Player()->Gems(), expected);
    EXPECT_EQ(Wall->Balance, 0);
    Window.Pass(1);
    EXPECT_EQ(Game::Synchronization()->FindConfirmed<PlayerData>()->Gems, expected) << "other phones have them, too";
}

TEST_F(OfferwallTest, WhatWasSpentDuringAReloadIsPaidAfterIt) {
    Meet();
    AnswerAll();
    const int gems = Game::Player()->Gems();
    Wall->Balance = 120;
    // Nothing calls GetCurrency here: coming back into focus is what asks for the balance that
    // Answer delivers.
    Window.SetFocus(false);
    Window.SetFocus(true);
    Answer();
    ASSERT_EQ(Wall->Balance, 0);
    Game::Reload();
    // The list is swapped out first, since an answer that queued a request would break a loop over
    // Waiting itself.
    for (const auto& answer : std::exchange(Wall->Waiting, {}))
        answer();
    ASSERT_TRUE(Finish());
    AnswerAll();
    EXPECT_EQ(Game::Player()->Gems(), gems + 120);
}

TEST_F(OfferwallTest, ABalanceThatComesDuringAReloadIsPaidAfterIt) {
    Meet();
    AnswerAll();
    const int gems = Game::Player()->Gems();
    Wall->Balance = 120;
    AdManager::OfferwallController().GetCurrency();
    Game::Reload();
    // Unlike in the test above, nothing is spent yet when the reload begins.
    Answer();
    ASSERT_TRUE(Finish());
    AnswerAll();
    EXPECT_EQ(Game::Player()->Gems(), gems + 120);
}

TEST_F(OfferwallTest, AKillBetweenSpendAndAnswerPaysEachGemOnce) {
    Meet();
    AnswerAll();
    const auto kill = [this] {
        Kill();
        // The confirmation is lost for good, while the wall keeps its balance.
        Wall->Waiting.clear();
        AdManager::EndProcess();
        ASSERT_TRUE(Start());
        AnswerAll();
    };
    int expected = Game::Player()->Gems();
    // Either the spending reached the wall and its balance stays 0, or it didn't and the 120 are
    // put back. The player must get 120 in both cases.
    for (const bool hasArrived : {true, false}) {
        Wall->Balance = 120;
        AdManager::OfferwallController().GetCurrency();
        Answer();
        ASSERT_EQ(Wall->Balance, 0);
        // The amount must be on disk before the confirmation comes, or a kill here would lose it.
        EXPECT_THAT(Disk().ItemText("OfferwallData"), testing::HasSubstr("120"));
        if (!hasArrived) Wall->Balance = 120;
        expected += 120;
        for (int kills = 0; kills < 2; ++kills) {
            kill();
            EXPECT_EQ(Game::Player()->Gems(), expected) << hasArrived << kills;
        }
    }
}

TEST_F(OfferwallTest, ALostAnswerPaysEachGemOnce) {
    Meet();
    AnswerAll();
    int expected = Game::Player()->Gems();
    for (const bool hasArrived : {true, false}) {
        SCOPED_TRACE(hasArrived);
        Wall->Balance = 120;
        Wall->LosesAnswers = true;
        AdManager::OfferwallController().GetCurrency();
        AnswerAll();
        EXPECT_EQ(Game::Player()->Gems(), expected);
        if (!hasArrived) Wall->Balance = 120;
        Wall->LosesAnswers = false;
        expected += 120;
        // The first ask settles the doubtful 120, whether the wall now reports 0 or 120; the
        // second must add nothing.
        for (int asks = 0; asks < 2; ++asks) {
            AdManager::OfferwallController().GetCurrency();
            AnswerAll();
            EXPECT_EQ(Game::Player()->Gems(), expected);
        }
        EXPECT_EQ(Wall->Balance, 0);
    }
}

TEST_F(OfferwallTest, AnAnswerThatIsMissingAfterAReloadIsReplacedByTheNextBalance) {
    Meet();
    AnswerAll();
    const int gems = Game::Player()->Gems();
    Wall->Balance = 120;
    AdManager::OfferwallController().GetCurrency();
    Answer();
    const auto late = std::exchange(Wall->Waiting, {});
    Reload();
    AnswerAll();
    Wall->Balance = 120;
    AdManager::OfferwallController().GetCurrency();
    AnswerAll();
    EXPECT_EQ(Game::Player()->Gems(), gems + 240);
    // The total so far is the 120 without a confirmation plus 120 new ones. Paying for the late
    // answer too would make it 360.
    for (const auto& answer : late)
        answer();
    Window.Pass(0.1);
    EXPECT_EQ(Game::Player()->Gems(), gems + 240);
}

TEST_F(OfferwallTest, WhatWasEarnedGoesIntoTheNewerSaveOfAnotherPhone) {
    Meet();
    AnswerAll();
    Json player = ParseJson(Game::Storage()->ItemText("PlayerData"));
    player["Gems"] = 1000;
    SaveElsewhere(player.dump(), Game::TimeManager()->UtcNow() + TimeSpan::Minutes(5));
    Wall->Balance = 120;
    AdManager::OfferwallController().GetCurrency();
    AnswerAll();
    ASSERT_TRUE(Play("until \"playing on another phone\""));
    EXPECT_EQ(Wall->Balance, 120) << "the game may be killed now";
    ASSERT_TRUE(Play("tap \"Got it\"\npass 0.5"));
    ASSERT_TRUE(Finish());
    AnswerAll();
    // The other phone's 1000 gems replace the local ones, and the 120 are added to them.
    EXPECT_EQ(Game::Player()->Gems(), 1120);
    EXPECT_EQ(Wall->Balance, 0);
}

TEST_F(OfferwallTest, ItConnectsAgainAfterHalfAMinuteAndAfterAReloadAndThenKnowsItsPromotions) {
    Wall->IsUp = false;
    Meet();
    Window.Pass(25, 0.5);
    EXPECT_EQ(Wall->Connects, 1);
    // 25 seconds were too few for a new attempt; 6 more make 31, just past the half minute.
    Window.Pass(6, 0.5);
    EXPECT_EQ(Wall->Connects, 2);
    Wall->IsUp = true;
    Reload();
    EXPECT_TRUE(AdManager::OfferwallController().IsAvailable());
    EXPECT_EQ(AdManager::OfferwallController().IsPromoActive(), std::nullopt);
    // 22.02.2100 lies inside the second promotion, from the 20th to the 25th, so its multiplier of
    // 2 is returned.
    Leap(Date::Of(2100, 2, 22) - Game::TimeManager()->UtcNow());
    EXPECT_EQ(AdManager::OfferwallController().IsPromoActive(), 2.f);
}
