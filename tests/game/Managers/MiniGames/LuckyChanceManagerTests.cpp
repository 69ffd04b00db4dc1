/*
 * Tests the lucky drum from the draw of a reward to the offer, the order and the late payment.
 * LuckyChanceTest works with the manager, the bank and the drum's screen; LuckyTalksTest ends chat
 * sessions and looks whether an offer appears. Purchases are played by calling the bank's
 * callbacks directly, and time moves by Window.Pass, Skip or the clock's debug offset. What a test
 * expects depends on the order of these calls, since session counts, purchases and the day carry
 * over from step to step.
 */
#include "game/Currencies/CountersManager.h"
#include "game/Currencies/CurrenciesManager.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/MiniGames/LuckyChanceManager.h"
#include "game/PopUps/Gifts/BoosterInfoPopup.h"
#include "game/Screens/MiniGames/LuckyChanceScreen.h"
#include "game/Utils/Dice.h"
#include "tests/game/Chat/ChatScreenTest.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

/// The lucky drum of the whole game.
struct LuckyChanceTest : ShopTest {
    // Looked up anew on each call, so a test can use it after a restart without holding an old
    // reference.
    static LuckyChanceManager& Chance() { return *Game::LuckyChanceManager(); }
    static const LuckyChanceConfig& Config() {
        return *Game::GameBalance()->GetConfig<LuckyChanceConfig>(LuckyChanceConfig::Key);
    }
    static PurchaseData Purchase(const std::string& sku) {
        PurchaseData data;
        data.ProductID = sku;
        return data;
    }
    // Takes its currencies from the first group. Several rewards in one currency share an entry,
    // because the amount is the player's balance and not the reward.
    static std::map<CurrencyType, int> Wealth() {
        std::map<CurrencyType, int> all;
        for (const RewardWithProbability& entry : Config().spinGroups[0].spinRewards)
            all[entry.reward.currency] = Game::CurrenciesManager()->GetAmount(entry.reward.currency);
        return all;
    }
};

/// The same with an open chat.
struct LuckyTalksTest : ChatScreenTest {
    /// Whether the end of this chat session brings an offer, which is then closed.
    bool EndTalk(const std::string& character, ChatState state = ChatState::Inactive) {
        Game::ChatsManager()->InvokeChatReachedBlowAKiss(character, state);
        // Gives the offer two seconds to appear before it is looked for.
        Window.Pass(2);
        auto* offer = Game::ScreenManager()->FindScreen<LuckyChanceScreen>();
        if (offer) offer->CloseScreen();
        return offer;
    }
    static void WaitHalfADay() {
        TimeManager& clock = *Game::TimeManager();
        // Adds to the present offset, so two calls make a whole day.
        clock.DebugOffset(clock.DebugOffset() + TimeSpan::Hours(12));
    }
};

}  // namespace

TEST_F(LuckyChanceTest, AMillionSpinsMatchTheProbabilities) {
    ASSERT_TRUE(Config().IsValid());
    const LuckyChanceManager::SpinGroup& group = Config().spinGroups[0];
    constexpr int times = 1'000'000;
    // The text of a reward is the key, so the rewards of a group must differ in currency or amount
    // to be counted apart.
    std::map<std::string, double> drawn;
    for (int i = 0; i < times; ++i)
        drawn[LuckyChanceManager::GetRandomReward(group).ToString()] += 1. / times;
    // Probabilities are weights, so each is divided by their sum: a weight of 2 among 8 promises
    // 0.25. With a million draws the standard deviation of a share is at most 0.0005, well inside
    // the tolerance of 0.002.
    float whole = 0;
    for (const RewardWithProbability& entry : group.spinRewards)
        whole += entry.probability;
    for (const RewardWithProbability& entry : group.spinRewards)
        EXPECT_NEAR(drawn[entry.reward.ToString()], entry.probability / whole, 0.002) << entry.reward.ToString();
}

TEST_F(LuckyTalksTest, ThreeSessionsWithOneCharacterOrSixWithAnyBringAnOffer) {
    Remote["lucky_chance"] = ParseJson(Resources::ReadText("Settings/BalanceConfig")).at("LuckyChanceConfig").dump();
    Meet();
    EXPECT_FALSE(EndTalk("maren")) << "no chat is open";
    Open();
    EXPECT_FALSE(EndTalk("maren"));
    EXPECT_FALSE(EndTalk("maren"));
    EXPECT_TRUE(EndTalk("maren"));
    // All three sessions run because || goes on after each false. They still count, and the next
    // session after the wait brings the offer.
    EXPECT_FALSE(EndTalk("priya") || EndTalk("priya") || EndTalk("priya")) << "the last offer was a moment ago";
    WaitHalfADay();
    EXPECT_TRUE(EndTalk("priya")) << "it is still earned";
    // With the delay over, the refusals that follow come from the counts. These began again after
    // the offers, and maren, priya and yuna reach 2, 2 and 1.
    WaitHalfADay();
    for (const char* character : {"maren", "priya", "maren", "priya", "yuna"})
        EXPECT_FALSE(EndTalk(character));
    EXPECT_TRUE(EndTalk("maren", ChatState::Offline));
}

TEST_F(LuckyTalksTest, AnOfferAfterGoingOfflineWaitsForPopupsUpToALimit) {
    // One session is enough and there is no delay, so each ended talk earns an offer and the popup
    // alone decides whether it comes.
    Remote["lucky_chance"] =
        R"({"version": {"major": 9, "minor": 0, "patch": 0}, "showAfterSessionsWithOneCharacter": 1,
        "showAfterSessionsWithAnyCharacters": 1, "nextChanceDelayMinutes": 0, "spinGroups": [{"spinsPerDay": 1,
        "sku": "com.brakvold.halvoria.lucky_chance_1", "spinRewards": [{"probability": 1, "reward":
        {"currency": "Gems", "amount": 5}}]}]})";
    Meet();
    Open();
    // The two times lie on either side of the limit: after half a second the offer still comes
    // once the popup is gone, after 1.2 seconds it has been given up.
    for (const auto& [seconds, isOffered] : {std::pair{0.5, true}, {1.2, false}}) {
        auto* popup = Game::ScreenManager()->CreateScreen<BoosterInfoPopup>();
        Game::ChatsManager()->InvokeChatReachedBlowAKiss("maren", ChatState::Offline);
        Window.Pass(seconds);
        EXPECT_FALSE(Game::ScreenManager()->HasScreen<LuckyChanceScreen>());
        popup->CloseImmediately();
        Window.Pass(0.2);
        auto* offer = Game::ScreenManager()->FindScreen<LuckyChanceScreen>();
        EXPECT_EQ(offer != nullptr, isOffered) << seconds;
        if (offer) offer->CloseScreen();
    }
}

TEST_F(LuckyChanceTest, EachDayBeginsWithTheFirstGroup) {
    const auto isOffered = [&](std::size_t group) {
        return Chance().GetActiveSpinGroup().sku == Config().spinGroups[group].sku;
    };
    // The group is checked before each purchase. One purchase uses up the first group and two the
    // second, while the third is still offered after it has been bought once.
    for (const std::size_t group : {0U, 1U, 1U, 2U, 2U}) {
        EXPECT_TRUE(isOffered(group));
        Game::BankController()->OnPurchaseSuccessReceived(Purchase(Chance().GetActiveSpinGroup().sku));
    }
    Skip(TimeSpan::Days(1));
    Chance().OnSecondPassed();
    EXPECT_TRUE(isOffered(0));
}

TEST_F(LuckyChanceTest, AFailedOrderCanBeRepeated) {
    BankController& bank = *Game::BankController();
    // Asserted, because the screen found below is dereferenced.
    ASSERT_TRUE(Chance().TryShowLuckyChance(true));
    EXPECT_TRUE(Play("pass 4\nrest")) << "an idle drum lets the loop sleep";
    auto& screen = *Game::ScreenManager()->FindScreen<LuckyChanceScreen>();
    const Object& button = *screen.GetObject().FindByName("Pull");
    const std::string sku = Config().spinGroups[0].sku;
    // Two ends without a reward: the order is over, or the payment is still pending. Both must
    // give the button back.
    for (const auto& end : std::vector<std::function<void()>>{[&] { bank.OnAnyPurchaseEnded(); },
                                                              [&] { bank.OnPendingPurchaseReceived(Purchase(sku)); }}) {
        // Puts the button in the state it has during an order, so that its return can be seen.
        screen.SetBuyButtonEnabled(false);
        end();
        EXPECT_TRUE(button.IsActive());
    }

    // A paid order ends when the drum has shown its reward; the counters don't show it before.
    const Dice::Loaded dice([](int) { return 0; });
    // With the dice at 0 the first reward is drawn, which is 100 gems.
    const int gems = Game::Player()->Gems();
    screen.SetBuyButtonEnabled(false);
    bank.OnPurchaseSuccessReceived(Purchase(sku));
    // The same call released the button above. After a success it must not, as the drum has yet to
    // turn.
    bank.OnAnyPurchaseEnded();
    EXPECT_FALSE(button.IsActive());
    EXPECT_EQ(Game::Player()->Gems(), gems + 100);
    bank.OnPurchaseSuccessPopupClosed(Purchase(sku));
    bank.OnAnyPurchaseEnded();
    EXPECT_FALSE(button.IsActive());
    Window.Pass(8);
    EXPECT_EQ(Top(), "AnimatedRewardPopup");
    EXPECT_EQ(Game::Player()->Gems(), gems + 100) << "once";
}

TEST_F(LuckyChanceTest, ALatePaymentIsShownAtTheNextStartAlsoOnANewPhone) {
    const auto before = Wealth();
    BuyElsewhere("lucky_chance_2");
    Restart();
    // The reward is credited during the start itself; the drum that follows just shows it.
    EXPECT_NE(Wealth(), before);
    EXPECT_TRUE(Chance().NeedsToShowScreenInQueue());
    EXPECT_EQ(Chance().ShowScreenInQueue(), Game::ScreenManager()->FindScreen<LuckyChanceScreen>());
    // Showing the screen uses up the request, so the queue doesn't bring it twice.
    EXPECT_FALSE(Chance().NeedsToShowScreenInQueue());
    Window.Pass(13);
    EXPECT_EQ(Top(), "AnimatedRewardPopup");

    Reinstall();
    Switch("forget");
    // The agreement is answered before the start, which has to succeed for the last check.
    Services::Gdpr().OnAgreementAccepted(false);
    BuyElsewhere("lucky_chance_1");
    ASSERT_TRUE(Start());
    EXPECT_TRUE(Chance().NeedsToShowScreenInQueue());
}
