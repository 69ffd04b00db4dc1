/*
 * Tests purchases from the order to the delivery: what is granted, saved and told to the player
 * when payments are pending, answers get lost, saves change or the game dies midway. A test
 * usually starts the game, buys, disturbs the shop or the connection and starts again, because the
 * ledger of sales outlasts a life and the restore has to settle what is open. Results are read
 * from the gems, the recorded events, the open screens and the rows of the purchases table. The
 * last tests cover the catalogue, player segments and price texts.
 */
#include "engine/Core/Files.h"
#include "game/Analytics/PlayerSegmentationManager.h"
#include "game/Extensions/BankExtensions.h"
#include "game/Helpers/Store.h"
#include "game/KVOD/Bank/BankData.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Managers/StartGameQueue/WaitForLaunchManager.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "game/Storage/LocalStorage.h"
#include "game/Synchronization/ConflictResolver.h"
#include "tests/game/Change.h"
#include "tests/game/KVOD/Bank/BankTest.h"

#include <random>

using testing::Contains;
using testing::ElementsAre;
using testing::HasSubstr;
using testing::IsEmpty;
using testing::Not;
using Choice = LocalBank::Choice;
namespace fs = std::filesystem;

/// Records the bank's events.
class BankEventsTest : public BankTest {
protected:
    BankEventsTest() {
        // Each start makes a new bank, so the listeners are added anew for each life.
        OnBuilt = [this] {
            BankController& bank = *Now->Bank;
            const auto note = [&](auto& event, const char* word) {
                // The word is copied, because the events come after this function has returned.
                event.Add(&bank, [this, word](const auto&...) { Said.push_back(word); });
            };
            note(bank.OnAnyPurchaseStarted, "started");
            note(bank.OnPurchaseSuccessReceived, "received");
            note(bank.OnAnyPurchaseSuccess, "success");
            note(bank.OnPendingPurchaseReceived, "pending");
            note(bank.OnFailedPurchaseReceived, "failed");
            note(bank.OnCanceledPurchaseReceived, "cancelled");
            note(bank.OnPurchaseSuccessPopupClosed, "closed");
            note(bank.OnAnyPurchaseEnded, "ended");
            bank.OnPurchaseSuccessReceived.Add(&bank, [this](const PurchaseData& data) { Last = data; });
        };
    }
    // Empties the list as well, so a check covers what happened since the one before.
    std::vector<std::string> Heard() { return std::exchange(Said, {}); }

    std::vector<std::string> Said;
    PurchaseData Last;
};

TEST_F(BankEventsTest, EveryOutcomeUnblocksTheInput) {
    Start();
    EXPECT_THAT(Errors, IsEmpty());
    Game::GameStateHandler()->SetGameState(GameState::OnStartSession);
    const int gems = Who->Gems();

    Buy("tiny_diamond_pack", R"({"id":"x2"})");
    EXPECT_THAT(Heard(), ElementsAre("started", "received", "success", "ended"));
    // This pack brings 200 gems and, as checked next, 48 hours of booster.
    EXPECT_EQ(Who->Gems(), gems + 200);
    EXPECT_NEAR(Now->Booster->TimeLeft().TotalHours(), 48, 0.1);
    EXPECT_FLOAT_EQ(Who->MaxPayment(), 1.99f);
    EXPECT_EQ(BankExtensions::TryParsePayload<Json>(Last.Purchase)->at("id"), "x2");
    EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Pass(1);
    EXPECT_THAT(Heard(), ElementsAre("closed"));

    Choice = Choice::NotNow;
    Buy("tiny_diamond_pack");
    // Giving up in the store ends the purchase without a popup.
    EXPECT_THAT(Heard(), ElementsAre("started", "cancelled", "ended"));
    EXPECT_EQ(OpenScreens(), 0);
    EXPECT_FALSE(Now->Bank->IsAnyPurchaseInProcessing());

    Choice = Choice::Buy;
    Shop.Switch("fail", "12", "com.google");
    Buy("tiny_diamond_pack");
    Buy("never_heard_of");
    EXPECT_THAT(Heard(), ElementsAre("started", "failed", "ended", "started", "failed", "ended"));
    // Two failures in a row leave a single popup open.
    EXPECT_EQ(OpenScreens(), 1);

    Choice = Choice::PayLater;
    Buy("small_diamond_pack");
    EXPECT_THAT(Heard(), ElementsAre("started", "pending"));
    // Without an end event the order stays in processing, yet the input is free, since the payment
    // may come much later.
    EXPECT_TRUE(Now->Bank->IsAnyPurchaseInProcessing());
    EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
    Pass(11);
    EXPECT_EQ(Who->Gems(), gems + 200);
    Shop.Switch("paid", "", "");
    // The open payment is asked about again within these 11 seconds, without a restart. The gems
    // then add up to 200 + 550.
    Pass(11);
    EXPECT_THAT(Heard(), ElementsAre("received", "success", "ended"));
    EXPECT_EQ(Who->Gems(), gems + 750);
    EXPECT_EQ(Ear->Count("purchase_ok"), 2);
}

TEST_F(BankEventsTest, OnlyWhatTheStudioConfirmsIsGranted) {
    Start();
    const int gems = Who->Gems();
    const auto forge = [this](const char* member, std::string value) {
        // Changes one member of the receipt after the studio has recorded the sale. The value is
        // copied, because the function outlives this call.
        AfterRequest = [=](const std::string& method, LocalBank::Reply& reply) {
            if (method != "buy") return;
            Json receipt = Json::parse(reply.Body);
            receipt[member] = value;
            reply.Body = receipt.dump();
        };
    };
    // The receipt names another pack, but the player gets the 550 gems of the one that was sold.
    forge("productId", Sku("mega_pack"));
    Buy("small_diamond_pack");
    EXPECT_EQ(Who->Gems(), gems + 550);

    const std::string used = Last.Purchase.PurchaseToken;
    // A token that was delivered before and one that the studio never issued both fail and bring
    // nothing.
    for (const auto& [pack, token] : {std::pair{"big_diamond_pack", used}, {"huge_diamond_pack", "made up"}}) {
        Heard();
        forge("purchaseToken", token);
        Buy(pack);
        EXPECT_THAT(Heard(), ElementsAre("started", "failed", "ended")) << pack;
    }
    EXPECT_EQ(Who->Gems(), gems + 550);
    // Purchase tokens mustn't appear in the log.
    EXPECT_THAT(Errors, Not(Contains(HasSubstr(used))));
}

TEST_F(BankEventsTest, AfterAnOrderWithAnUnknownEndTheStoreIsAskedBeforeTheSameIsSoldAgain) {
    Start();
    Game::GameStateHandler()->SetGameState(GameState::OnStartSession);
    const auto loseTheAnswerTo = [this](const char* order) {
        // The sale is in the ledger by now; just its answer can't be read.
        AfterRequest = [](const std::string&, LocalBank::Reply& reply) { reply.Body = "{\"broken"; };
        Heard();
        Buy("small_diamond_pack", order);
        AfterRequest = nullptr;
        EXPECT_THAT(Heard(), ElementsAre("started", "failed", "ended"));
    };
    const auto sold = [this] { return Ledger.Run("SELECT COUNT(*) FROM purchases")[0].Number(0); };
    loseTheAnswerTo("first try");
    Buy("small_diamond_pack", "second try");
    // The second order finds the first purchase in the store and delivers that instead, so there
    // is one sale, with the first payload.
    EXPECT_THAT(Heard(), Contains("received").Times(1));
    EXPECT_EQ(Last.Purchase.DeveloperPayload, "first try");
    EXPECT_EQ(sold(), 1);

    // Another product that brings the same goods, which only its seller can know.
    loseTheAnswerTo("for her");
    bool isStillWanted = false;
    // The last argument is a final question before the order goes out, and false drops it. The
    // lost order makes 2 sales, and the unwanted one leaves it at 2. The next lost order makes 3;
    // the other product, though wanted, isn't sold in the call that brings the lost purchase, and
    // the repeated call makes 4.
    const auto buyOther = [&] {
        Now->Bank->PurchaseProduct(Sku("big_diamond_pack"), PurchaseSourceInfo("test"), "",
                                   [&] { return isStillWanted; });
        Settle();
        return sold();
    };
    EXPECT_EQ(buyOther(), 2);
    EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
    loseTheAnswerTo("for him");
    isStillWanted = true;
    EXPECT_EQ(buyOther(), 3) << "the popup of the purchase that has come isn't covered by the next order";
    EXPECT_EQ(buyOther(), 4);

    // The lost order itself is the fifth sale.
    loseTheAnswerTo("");
    BeforeRequest = [](const std::string& method) { return method != "owned"; };
    EXPECT_EQ(buyOther(), 5) << "a store that doesn't say what it holds sells nothing";
    EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
}

TEST_F(BankTest, ALostConnectionDuringARestoreIsRetriedWithoutAPopup) {
    Start();
    const int gems = Who->Gems();
    Choice = Choice::PayLater;
    Buy("small_diamond_pack");
    Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());
    Shop.Switch("paid", "", "");
    int checks = 0;
    // The first check is lost and later ones pass. The count rises for this method alone, because
    // || stops at a true left side.
    BeforeRequest = [&](const std::string& method) { return method != "check" || ++checks > 1; };
    Start();
    // The retry comes within a tenth of a second.
    Pass(0.1);
    EXPECT_EQ(checks, 2);
    EXPECT_EQ(Who->Gems(), gems + 550);
    EXPECT_EQ(OpenScreens(), 0);
}

TEST_F(BankTest, AStartWithoutAConnectionShowsOnePopupAndContinuesWhenItIsBack) {
    struct Nowhere : INetworkConfiguration {
        std::string project() const override { return "tq"; }
        std::vector<std::string> baseConfigServerUrls() const override { return {"https://127.0.0.1:1"}; }
    };
    // Static, because the manager belongs to the game, which lives longer than this test body.
    static const Nowhere nowhere;
    Start();
    auto& connection = Game::Instance()->Build<InternetConnectionCheckManager>(
        nowhere, [] { UniversalPopUpView::Create(UniversalPopUpView::BundlesNetworkErrorPopup); });
    Game::Instance()->RegisterAsDisposable(connection);
    int requests = 0;
    // Counts and loses each request, since the count doesn't fall below zero.
    BeforeRequest = [&](const std::string&) { return ++requests < 0; };
    const Task<> start = Begin();
    Pass(25);
    // In 25 seconds the start makes three attempts and shows one popup. It goes on when the popup
    // is closed and requests get through again.
    EXPECT_EQ(requests, 3);
    ASSERT_EQ(OpenScreens(), 1);

    BeforeRequest = nullptr;
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Pass(4);
    EXPECT_TRUE(start.IsDone());
    EXPECT_TRUE(Now->Bank->IsReady());

    // A store that doesn't answer is asked again after a minute.
    Shop.Switch("off", "", "");
    Now->Bank->RestorePurchases();
    Pass(2);
    Shop.Switch("on", "", "");
    // A ping answer that comes at once doesn't repeat the restore; one after 61 seconds does.
    for (const int seconds : {0, 61}) {
        Clock::Step(seconds);
        connection.OnReceivedPingResponse();
        Settle();
        EXPECT_EQ(Now->Bank->HasRestoreReachedStore(), seconds > 0);
    }
}

TEST_F(BankTest, ARestoreWhoseEndNeverComesStopsNeitherTheStartNorTheSales) {
    Start();
    const auto ask = LocalBank::Lent.AskStudio;
    // The task of a Completion that nobody completes stays open, unlike a lost request, which at
    // least ends with an empty reply.
    LocalBank::Lent.AskStudio = [ask](const std::string& method, const LocalBank::Fields& fields) {
        return method == "owned" ? Completion<LocalBank::Reply>().GetTask() : ask(method, fields);
    };
    const Task<> start = Begin();
    // By this time the start must have stopped waiting for the answer. Then ask is put back, so
    // that the sale below has a working store.
    Pass(305);
    ASSERT_TRUE(start.IsDone());
    LocalBank::Lent.AskStudio = ask;
    const int gems = Who->Gems();
    Buy("small_diamond_pack");
    EXPECT_EQ(Who->Gems(), gems + 550);
}

TEST_F(BankTest, NonConsumablesAreRewardedOnce) {
    Start();
    const int gems = Who->Gems();
    Buy("no_ads");
    Buy("vip_pass_unlimited_with_discount");
    // The restores find both purchases again, but mustn't grant, count or report them a second
    // time.
    for (int start = 0; start < 3; ++start)
        Start();
    EXPECT_EQ(Who->HasPaidTimes(), 2);
    EXPECT_EQ(Who->Gems(), gems + 300);
    EXPECT_EQ(Ear->Count("purchase_ok"), 2);
    EXPECT_TRUE(IsVip());
    EXPECT_FALSE(Now->Perpetual->IsProductAvailableForPurchase());

    // On a second phone, whose store doesn't list the product any more.
    SaveFolder += "-second";
    Shop.Switch("hide", Sku("vip_pass_unlimited_with_discount"), "");
    Start();
    EXPECT_EQ(Ear->Count("bank_init_warn"), 1);
    EXPECT_EQ(Ear->Count("product_fail"), 3);
    EXPECT_TRUE(IsVip());

    // The studio doesn't list it any more either.
    SaveFolder += "-third";
    GameBalance& balance = *Game::GameBalance();
    for (const ProductsConfig* list : {balance.ProductsConfig(), balance.StoreNonConsumablesConfig()}) {
        const auto isIt = [](const auto& one) { return one.Sku == Sku("vip_pass_unlimited_with_discount"); };
        // The product is in both lists, and each is initialized again after the change.
        EXPECT_EQ(std::erase_if(Change(list).Products, isIt), 1u);
        Change(list).Initialize();
    }
    // Neither list knows the product now, so VIP has to follow from the purchase itself.
    Start();
    EXPECT_TRUE(IsVip());
}

TEST_F(BankTest, APublishedRecordWithoutPassesLeavesVipToItsBuyers) {
    // Set before the first Start, which is the one that reads the configuration.
    Remote["subscriptions_config_v2"] = "{}";
    Start();
    Buy("vip_pass1");
    Start();
    EXPECT_TRUE(IsVip());
}

TEST_F(BankTest, APublishedProductOfAnUnknownTypeDoesNotCloseTheStore) {
    Start();
    Choice = Choice::PayLater;
    Buy("vip_pass_year");
    Shop.Switch("paid", "", "");
    // Edits the balance in memory. The next Start keeps the change, because the configuration is
    // read just while there is no Life.
    ProductsConfig& catalogue = Change(Game::GameBalance()->ProductsConfig());
    std::ranges::find(catalogue.Products, Sku("vip_pass_year"), &ProductsConfig::Product::Sku)->Type = ProductType(3);
    catalogue.Initialize();
    Start();
    EXPECT_TRUE(Now->Bank->GetPriceText(Sku("small_diamond_pack")));
    EXPECT_TRUE(IsVip());
    // The pass with the changed type still counts as a payment of 59.99 and brings VIP.
    EXPECT_FLOAT_EQ(Who->MaxPayment(), 59.99f);
}

TEST_F(BankTest, TheBankIsReadyWithAFewProductsMissing) {
    // Hidden before the first start, so the store already lacks them when the bank is initialized.
    for (const char* name : {"no_ads", "mega_pack", "vip_pass1", "lavish_pack"})
        Shop.Switch("hide", Sku(name), "");
    Start();
    EXPECT_TRUE(Now->Bank->IsReady());
    EXPECT_EQ(OpenScreens(), 0);
    EXPECT_TRUE(Now->Bank->GetPriceText(Sku("small_diamond_pack")));
}

TEST_F(BankTest, GoodsThatCouldNotBeSavedAreDeliveredAgain) {
    Start();
    const int gems = Who->Gems();
    // Puts the state before the purchase on the disk.
    Now->Save->Save();
    Now->Save->Flush();
    // A plain file takes the folder's name, so the goods can't be written there during the sale.
    fs::rename(SaveFolder, SaveFolder + "-aside");
    Write("bank", "a file in the way");
    Buy("small_diamond_pack");
    // The life ends before the folder comes back, so it can't save the gems late. The next start
    // has to get them from the store.
    Now.reset();
    fs::remove(SaveFolder);
    fs::rename(SaveFolder + "-aside", SaveFolder);
    Start();
    EXPECT_EQ(Who->Gems(), gems + 550);
}

TEST_F(BankTest, APurchaseWhoseDeliveryFailsIsDeliveredAtTheNextStart) {
    struct BrokenSource : IGemSource {
        std::string Name() const override { return "broken"; }
        // Throws in the middle of a delivery, whatever the product is.
        bool IsSourceForItem(const std::string&) const override { throw Error("a broken source"); }
    };
    const BrokenSource broken;
    Start();
    const int gems = Who->Gems();
    Now->Bank->RegisterGemSource(broken);
    Buy("small_diamond_pack");
    Buy("no_ads");
    EXPECT_EQ(Who->Gems(), gems);
    EXPECT_FALSE(Now->Bank->IsAnyPurchaseInProcessing());
    Now->Save->Save();
    // The banks of the new lives don't have the broken source, so the first start delivers both
    // products, 550 + 300 gems. The second shows that they come once.
    for (int start = 0; start < 2; ++start)
        Start();
    EXPECT_EQ(Who->Gems(), gems + 550 + 300);
}

TEST_F(BankTest, GoodsArePaidOnceWhileNothingCanBeReported) {
    struct Broken : AnalyticsEar {
        void LogEvent(std::string_view, const Parameters&) override { throw Error("no such method"); }
        void SetUserProperty(std::string_view, std::string_view) override { throw Error("no such method"); }
    };
    // Takes the place of Ear before the start, so reports of events and user properties throw from
    // the beginning.
    Services::Use<AnalyticsService>(std::make_shared<Broken>());
    Start();
    const int gems = Who->Gems();
    Buy("small_diamond_pack");
    for (int start = 0; start < 2; ++start)
        Start();
    // An error in reporting must neither stop the delivery nor leave the purchase open for another
    // one.
    EXPECT_EQ(Who->Gems(), gems + 550);
    EXPECT_EQ(Who->HasPaidTimes(), 1);
}

TEST_F(BankTest, AfterASilentStartTheStoreIsAskedBeforeAnythingIsSold) {
    const auto startSilently = [this](int days) {
        // Saved first, because Begin drops the old life.
        Now->Save->Save();
        Clock::Step(TimeSpan::Days(days).TotalSeconds());
        Shop.Switch("off", "", "");
        const Task<> start = Begin();
        Pass(2);
        EXPECT_TRUE(start.IsDone());
    };
    const auto sold = [this] { return Ledger.Run("SELECT COUNT(*) FROM purchases")[0].Number(0); };
    const auto order = [&](void (*buy)(const std::string&, const PurchaseSourceInfo&), const char* name) {
        buy(Sku(name), PurchaseSourceInfo("test"));
        Pass(2);
        EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
        return sold();
    };
    Start();
    Buy("vip_pass_week");
    // The paid week is over after 8 days, and a silent store can't tell that the pass was renewed.
    startSilently(8);
    EXPECT_FALSE(IsVip());
    EXPECT_EQ(order(Store::BuyGoldVip, "vip_pass1"), 1) << "a silent store sells nothing";
    Shop.Switch("on", "", "");
    // Now the store is asked first and answers with the renewed pass, so the count of sales stays
    // at 1.
    EXPECT_EQ(order(Store::BuyGoldVip, "vip_pass1"), 1) << "it was renewed";
    EXPECT_TRUE(IsVip());

    Choice = Choice::PayLater;
    EXPECT_EQ(order(Store::BuyCalendarPass, "calendar_pass"), 2);
    startSilently(0);
    Shop.Switch("on", "", "");
    // The discounted product brings the same pass, so the pending order for the other one holds it
    // back.
    EXPECT_EQ(order(Store::BuyCalendarPass, "calendar_pass_discount"), 2) << "the first one is still pending";
}

TEST_F(BankTest, AReceiptThatIsNeverConfirmedPreventsOnlyASecondSaleOfTheSame) {
    Start();
    Buy("vip_pass_week");
    Now->Save->Save();
    Clock::Step(TimeSpan::Days(8).TotalSeconds());
    AfterRequest = [](const std::string& method, LocalBank::Reply& reply) {
        // Just the check of this pass fails, with status 500; the reply to owned still shows its
        // receipt.
        if (method == "check" && reply.Body.find("vip_pass_week") != std::string::npos) reply.Status = 500;
    };
    int sold = 1;
    // In the first round the start meets the receipt; in the second the store is silent then and
    // answers again when the orders come.
    for (const char* atTheStart : {"on", "off"}) {
        Shop.Switch(atTheStart, "", "");
        const Task<> start = Begin();
        Pass(2);
        ASSERT_TRUE(start.IsDone());
        Shop.Switch("on", "", "");
        // Both products bring VIP, so neither may be sold while the receipt is open. The gems
        // below are unrelated and add one sale in each round: 2, then 3.
        for (const char* name : {"vip_pass1", "vip_pass_week"}) {
            Store::BuyGoldVip(Sku(name), PurchaseSourceInfo("test"));
            Settle();
            EXPECT_EQ(OpenScreens(), 1) << "the player is told why";
            Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());
            EXPECT_FALSE(Game::UIBlocker()->IsBlockerActive());
        }
        Buy("small_diamond_pack");
        EXPECT_EQ(Ledger.Run("SELECT COUNT(*) FROM purchases")[0].Number(0), ++sold);
    }
}

TEST_F(BankTest, VipReturnsAfterAPhoneWithAnotherStoreAccount) {
    // VIP that ends lasts until the next start.
    const auto startTwiceAs = [this](const char* buyer) {
        // Names the account that the local store uses. The doubled braces are fmt's way to write
        // single ones.
        Write("bank.json", fmt::format(R"({{"buyer": "{}"}})", buyer));
        for (int start = 0; start < 2; ++start) {
            Now->Save->Save();
            Start();
            // Each start builds a new player, which has to be given the benefits of the same life.
            Who->SetBenefitsManager(*Now->Benefits);
        }
    };
    Start();
    Buy("vip_pass1");
    Who->SetLastFreeAvatarId("free");
    Who->SetCurrentAvatarId("vip");
    for (int change = 0; change < 2; ++change) {
        startTwiceAs("another");
        // Without VIP the free avatar is shown, but the chosen one is remembered and comes back
        // with the pass.
        EXPECT_EQ(Who->CurrentAvatarId(), "free");
        startTwiceAs("player");
        EXPECT_EQ(Who->CurrentAvatarId(), "vip");
    }
    EXPECT_TRUE(IsVip());
    // Getting the pass back twice counts neither as a payment nor as a reported purchase.
    EXPECT_EQ(Who->HasPaidTimes(), 1);
    EXPECT_EQ(Ear->Count("purchase_ok"), 1);
}

TEST_F(BankTest, APendingPassStartsWhenItIsPaidAndStaysWithoutAStore) {
    Start();
    Choice = Choice::PayLater;
    Buy("vip_pass1");
    Start();
    EXPECT_FALSE(IsVip());
    std::vector<std::string> said;
    // The benefits belong to the current life, so these listeners are added after its start.
    Now->Benefits->OnBenefitsStarted.Add(Who, [&](auto benefit) { said.push_back(NameOf(benefit)); });
    Now->Benefits->OnBenefitsChanged.Add(Who, [&] { said.push_back("changed"); });
    Shop.Switch("paid", "", "");
    Pass(11);
    // The payment is noticed while the game runs, and the benefit is told before the general
    // change.
    EXPECT_THAT(said, ElementsAre("VipPass", "changed"));

    Shop.Switch("off", "", "");
    // Two starts with a silent store: the saved pass is enough for VIP.
    Start();
    Now->Save->Save();
    EXPECT_TRUE(Now->Subscriptions->IsSubscriptionStatusInitialized());
    Start();
    EXPECT_TRUE(IsVip());

    Shop.Switch("on", "", "");
    Start();
    EXPECT_EQ(Who->HasPaidTimes(), 1);
    Shop.Switch("end", Sku("vip_pass1"), "");
    Start();
    // Saves what this start has learned about the end, so that the next one can act on it.
    Now->Save->Save();
    EXPECT_TRUE(IsVip()) << "what was seen running lasts until the next start";
    Start();
    EXPECT_FALSE(IsVip());
}

TEST_F(BankTest, APassEndsWithItsPaidTimeUnlessTheStoreSaysThatItWasRenewed) {
    const auto isVipAfter = [&](int days) {
        Clock::Step(TimeSpan::Days(days).TotalSeconds());
        const Task<> start = Begin();
        Pass(2);
        EXPECT_TRUE(start.IsDone());
        Now->Save->Save();
        return IsVip();
    };
    Start();
    Buy("vip_pass_week");
    Shop.Switch("off", "", "");
    // The days add up over the calls: day 6 lies within the paid week, day 8 doesn't. When the
    // store is back, still on day 8, it reports the renewal.
    EXPECT_TRUE(isVipAfter(6));
    EXPECT_FALSE(isVipAfter(2));
    Shop.Switch("on", "", "");
    EXPECT_TRUE(isVipAfter(0));
}

TEST_F(BankTest, PurchasesOfAGivenUpSaveAreDeliveredOnceToTheOther) {
    // Belongs to the game and not to a Life, and has a folder of its own, so the saves opened
    // below share it.
    Game::Instance()->Build<LocalStorage>(Folder + "/phone");
    const auto openSave = [&](const char* name) {
        SaveFolder = Folder + "/" + name;
        Start();
    };
    const auto giveUp = [&] {
        // Hands over the bank's part of the current save, as text, as the state that the player
        // didn't keep.
        ConflictResolver().OnStateGivenUp({{BankData::SaveName, Now->Save->ItemText(BankData::SaveName)}});
    };
    openSave("older");
    const int gems = Who->Gems();
    Buy("big_diamond_pack");
    openSave("fresh");
    Buy("small_diamond_pack", "for her");
    // Giving up the same state repeatedly mustn't multiply its purchases.
    giveUp();
    giveUp();
    Start();
    EXPECT_EQ(Who->Gems(), gems + 550) << "nothing changes for the save itself";

    giveUp();
    std::string payload;
    OnBuilt = [&] {
        Now->Bank->OnPurchaseSuccessReceived.Add(Who, [&](const PurchaseData& data) {
            if (data.ProductID == Sku("small_diamond_pack")) payload = data.Purchase.DeveloperPayload;
        });
    };
    // The older save gets the 550 gems on top of its own 2400. The second round shows that they
    // come once, though the state was given up three times.
    for (int start = 0; start < 2; ++start)
        openSave("older");
    EXPECT_EQ(Who->Gems(), gems + 2400 + 550);
    EXPECT_EQ(Who->HasPaidTimes(), 2);
    EXPECT_EQ(payload, "for her");
    EXPECT_EQ(Ear->Count("purchase_ok"), 2) << "no money came in for it";
    // A third save gets nothing, since the purchase has been handed over already.
    openSave("another");
    EXPECT_EQ(Who->Gems(), gems);
}

TEST_F(BankTest, ACancelledPassLastsUntilTheEndOfItsPaidTime) {
    const auto isVipAfter = [&](int days) {
        Clock::Step(TimeSpan::Days(days).TotalSeconds());
        // Starts twice with a save between, because a pass that has ended still lasts through the
        // start that learns of it.
        Start();
        Now->Save->Save();
        Start();
        return IsVip();
    };
    Start();
    Buy("vip_pass_week");
    EXPECT_TRUE(isVipAfter(8)) << "it has renewed";
    // Answers yes when the store asks whether to end the pass.
    LocalBank::Lent.AskToEnd = [](std::optional<KVODProduct>) -> Task<bool> { co_return true; };
    Now->Bank->OpenSubscriptionManager();
    Settle();
    // The pass was renewed on day 7 and is paid until day 14: day 13 is covered, day 15 isn't.
    EXPECT_TRUE(isVipAfter(5));
    EXPECT_FALSE(isVipAfter(2));
    Buy("vip_pass_week");
    EXPECT_TRUE(IsVip());
    // The two orders count; the renewal between them doesn't.
    EXPECT_EQ(Who->HasPaidTimes(), 2);
}

TEST_F(BankEventsTest, APendingProductIsNotSoldAgainAndKeepsItsPayload) {
    Start();
    Choice = Choice::PayLater;
    Buy("small_diamond_pack", "for her");
    Heard();
    Choice = Choice::Buy;
    Buy("small_diamond_pack", "for him");
    // The second order isn't even started, so no event comes.
    EXPECT_THAT(Heard(), IsEmpty());
    EXPECT_EQ(OpenScreens(), 1) << "one popup about the pending payment";

    Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());
    Start();
    EXPECT_THAT(Heard(), ElementsAre("pending"));
    EXPECT_EQ(OpenScreens(), 0) << "a start doesn't repeat it";
    // Here the payment goes through because 11 minutes pass, without the switch to paid.
    Clock::Step(TimeSpan::Minutes(11).TotalSeconds());
    Start();
    EXPECT_THAT(Heard(), Contains("received").Times(1));
    EXPECT_EQ(Last.Purchase.DeveloperPayload, "for her");
}

TEST_F(BankTest, EachPaymentThatIsPendingAtAStartHasItsOwnPopup) {
    Start();
    Choice = Choice::PayLater;
    const auto closePopup = [&] {
        ASSERT_EQ(OpenScreens(), 1);
        Game::ScreenManager()->GetTopScreen()->CloseScreen();
        Pass(1);
    };
    // A payload that can't be read mustn't keep its popup away.
    for (const char* pack : {"small_diamond_pack", "tiny_diamond_pack"}) {
        Buy(pack, "[]");
        closePopup();
    }
    // With this queue in the game, the popups of a start wait until it is launched and then come
    // one at a time.
    auto& queue = Game::Instance()->Build<WaitForLaunchManager>();
    Start();
    EXPECT_EQ(OpenScreens(), 0);
    queue.LaunchQueueAsync().Forget();
    closePopup();
    closePopup();
    EXPECT_EQ(OpenScreens(), 0);
}

TEST_F(BankEventsTest, ThePayloadOfARefusedOrderDoesNotReplaceALaterOne) {
    Start();
    // This fails one order; the next goes through without being switched back.
    Shop.Switch("fail", "7", "com.google");
    Buy("small_diamond_pack", "for her");
    Buy("small_diamond_pack", "for him");
    EXPECT_EQ(Last.Purchase.DeveloperPayload, "for him");

    Shop.Switch("fail", "7", "com.google");
    Buy("small_diamond_pack", "for her");
    Choice = Choice::PayLater;
    // This time the later payload must also outlast a restart, because the payment comes in after
    // the order.
    Buy("small_diamond_pack", "for them");
    Shop.Switch("paid", "", "");
    Start();
    EXPECT_EQ(Last.Purchase.DeveloperPayload, "for them");
}

TEST_F(BankTest, APassRenewsFromEndToEnd) {
    Start();
    PurchaseData pass;
    pass.ProductID = Sku("vip_pass1");
    pass.PurchaseTime = Date::Of(2025, 10, 31);
    Now->Subscriptions->AddSubscription(pass);
    // A pass bought on the 31st ends on the last day of a month that has no 31st, here a February.
    EXPECT_EQ(Now->Subscriptions->GetSubscription(SubscriptionBenefits::VipPass)->ExpirationDate,
              Date::Of(2026, 2, 28));
    EXPECT_FALSE(Now->Benefits->HasBenefits(SubscriptionBenefits::DailyCalendar));
}

/// After a simulated kill, neither the disk nor the store gets anything more.
TEST_F(BankTest, EveryPurchaseIsDeliveredOnceThoughTheGameIsKilledAThousandTimes) {
    constexpr int kills = 1000, stepsOfALife = 26;
    // With a fixed seed each run is the same: the standard fixes the output of mt19937, and % is
    // used below because it doesn't fix that of the library's distributions.
    std::mt19937 random(19);
    int stepsLeft = 0, killed = 0;
    std::set<std::string> places;
    const std::string frozen = Folder + "/frozen";
    // Counts down to the kill and tells whether the game is still alive. With stepsLeft at 2, the
    // first step returns true, the second copies the save and returns false, and later ones go
    // below zero and return false without a copy.
    const auto step = [&](const std::string& place) {
        if (--stepsLeft != 0) return stepsLeft > 0;
        ++killed;
        places.insert(place);
        // What the store forgets next must already be on the disk.
        if (place != "before finish") Now->Save->Flush();
        // The copy is the disk as the killed game left it. What is written to SaveFolder after
        // this is thrown away below.
        fs::copy(SaveFolder, frozen);
        return false;
    };
    // The list of products isn't a step and goes through even after a kill. After a request lost
    // here, Serve doesn't reach AfterRequest, so no second step is counted.
    BeforeRequest = [&](const std::string& method) { return method == "products" || step("before " + method); };
    AfterRequest = [&](const std::string& method, LocalBank::Reply& reply) {
        // The studio has acted, but the game doesn't learn of it.
        if (method != "products" && !step("after " + method)) reply = {};
    };
    OnBuilt = [&] {
        // These listeners can't stop the game, so the result is ignored. A kill here works through
        // the copied save and the requests that are lost from then on.
        Who->OnGemsChanged.Add(Who, [&] { step("gems"); });
        Who->OnPurchaseCommitted.Add(Who, [&] { step("committed"); });
        Now->Bank->OnAnyPurchaseSuccess.Add(Who, [&] { step("told"); });
        Now->Bank->OnAnyPurchaseEnded.Add(Who, [&] { step("ended"); });
    };
    // No kill comes during the first start, nor during the last one below.
    stepsLeft = INT_MAX;
    Start();
    Now->Save->Save();
    const int gems = Who->Gems();

    while (killed < kills) {
        stepsLeft = 1 + static_cast<int>(random() % stepsOfALife);
        // The restore consists of steps too, so the kill may already come here, and then the loop
        // below buys nothing.
        Start();
        while (stepsLeft > 0)
            Buy(random() % 2 ? "tiny_diamond_pack" : "small_diamond_pack");
        if (killed % 100 == 0) Pass();  // closes the popups of the earlier lives
        // Open writes have to end before the folder is replaced, or they could land in the
        // restored save.
        Now->Save->Flush();
        fs::remove_all(SaveFolder);
        fs::rename(frozen, SaveFolder);
    }
    stepsLeft = INT_MAX;
    Start();

    const auto sold = [&](const char* pack) {
        return Ledger.Run("SELECT COUNT(*) FROM purchases WHERE sku = ?", Sku(pack))[0].Number(0);
    };
    const std::int64_t tiny = sold("tiny_diamond_pack"), small = sold("small_diamond_pack");
    EXPECT_EQ(places.size(), 14u) << "before and after five requests, and four moments within the game";
    EXPECT_GT(tiny + small, 500);
    // The gems have to match the sales in the ledger: no kill may lose a purchase or deliver it
    // twice.
    EXPECT_EQ(Who->Gems(), gems + 200 * tiny + 550 * small);
    EXPECT_EQ(Who->HasPaidTimes(), tiny + small);
    EXPECT_NEAR(Now->Booster->TimeLeft().TotalHours(), 48. * tiny, 2);
    // The receipts were finished as well, so the store has nothing left to deliver.
    EXPECT_THAT(Shop.Answer("owned", Form{{{"buyer", "player"}}}, 0)["receipts"], IsEmpty());
}

TEST_F(BankTest, APaymentForAProductOutsideTheCatalogueBringsItsGoods) {
    Json catalogue = ParseJson(Files::Read(SOURCE_DIR "/studio/configuration/bank_products_config.json").value());
    std::erase_if(catalogue["Products"].get_ref<Json::array_t&>(),
                  [](const Json& one) { return one["Sku"] == Sku("small_diamond_pack"); });
    Remote["bank_products_config"] = catalogue.dump();
    // Writes paid sales straight into the ledger. With a payload, the row also holds an order that
    // lists its goods, 30 gems.
    const auto pay = [this](const std::string& product, const std::string& payload = "") {
        Json order = ParseJson(R"({"Goods": [{"currency": "Gems", "amount": 30}]})");
        order["Payload"] = payload;
        Ledger.Run("INSERT INTO purchases VALUES (?, ?, 'player', ?, 0, 0, 0, ?)", product, "of " + product,
                   Sku(product), payload.empty() ? "" : order.dump());
    };
    pay("small_diamond_pack");
    pay("of_next_year");
    pay("of_the_last_sale", R"({"id": "a bonus"})");
    pay("of_an_unknown_person", R"({"characterId": "her"})");
    Start();
    // The pack brings 550 gems though it isn't in the catalogue, and the sale with an order brings
    // 30. The product without an order has no known goods, and the order for an unknown character
    // isn't delivered, so these two stay in the store.
    EXPECT_EQ(Who->Gems(), 550 + 30);
    EXPECT_EQ(Who->HasPaidTimes(), 2);
    const auto owned = [this] { return Shop.Answer("owned", Form{{{"buyer", "player"}}}, 0)["receipts"].size(); };
    EXPECT_EQ(owned(), 2u) << "the goods of the others are unknown";

    // Once the goods are registered, the next restore delivers the payment in the running game:
    // 580 + 5.
    Now->Bank->RegisterStoreItem({Sku("of_next_year"), ProductType::Consumable, {{CurrencyType::Gems, 5}}});
    Wait(Now->Bank->RestorePurchasesAsync());
    EXPECT_EQ(Who->Gems(), 585);
    EXPECT_EQ(owned(), 1u);
}

TEST_F(BankTest, ALatePaymentBringsTheGoodsOfItsOrder) {
    Start();
    const int gems = Who->Gems();
    Choice = Choice::PayLater;
    Buy("small_diamond_pack");
    Shop.Switch("paid", "", "");
    // OnBuilt runs before InitOnStart, so in the new life the pack is registered with one gem
    // before the catalogue comes. The 550 gems have to come from the order.
    OnBuilt = [this] {
        Now->Bank->RegisterStoreItem({Sku("small_diamond_pack"), ProductType::Consumable, {{CurrencyType::Gems, 1}}});
    };
    Start();
    EXPECT_EQ(Who->Gems(), gems + 550);
}

TEST_F(BankTest, TheThanksNameOnlyGoodsThatHaveArrived) {
    Start();
    Game::GameStateHandler()->SetGameState(GameState::OnStartSession);
    const auto thanks = [this] {
        Buy("small_diamond_pack");
        return Game::ScreenManager()->GetTopScreen()->GetObject().FindByName("Body")->Get<Label>()->Text();
    };
    EXPECT_THAT(thanks(), HasSubstr("550"));
    // The next popup is read after this listener has run, and its text must then leave out the 550
    // gems.
    Now->Bank->OnPurchaseSuccessReceived.Add(Who,
                                             [](const PurchaseData& purchase) { Store::MakeGood(purchase.ProductID); });
    EXPECT_THAT(thanks(), Not(HasSubstr("550")));
}

TEST_F(BankTest, TheFirstRegistrationOfAProductCounts) {
    Start();
    Now->Bank->RegisterStoreItem({Sku("small_diamond_pack"), ProductType::Consumable, {{CurrencyType::Gems, 1}}});
    Now->Bank->RegisterStoreItem({Sku("unlisted"), ProductType::Consumable, {}});
    // The pack is known since the start, so its second registration is logged and ignored, which
    // keeps the 550 gems. The other one is logged too, because the catalogue lacks it.
    EXPECT_THAT(Errors, ElementsAre(HasSubstr("already registered"), HasSubstr("not presented")));
    EXPECT_EQ(Now->Bank->GetStoreItem(Sku("small_diamond_pack")).Rewards[0].amount, 550);

    auto catalogue = ReadJson<ProductsConfig>(R"({"Products": [{"Sku": "a", "Price": 0.125}, {"Sku": "a", "Price": 9},
        {"Sku": "b", "Price": 1, "PlatformSpecificPrice": [{"targetPlatform": 8, "price": 2}, {"targetPlatform": 11, "price": 4.999}]}]})");
    catalogue.Initialize();
    // The second entry for a is logged and dropped. Prices are rounded to cents, and a half goes
    // to the even one: 0.125 gives 0.12, and 4.999 gives 5. Of the two platform prices for b, the
    // one for 11 applies.
    EXPECT_EQ(catalogue.GetProductPrice("a"), 0.12);
    EXPECT_EQ(catalogue.GetProductPrice("b"), 5);
    EXPECT_EQ(Errors.back(), "Duplicated sku = a");
}

TEST_F(BankTest, TheFirstPurchaseMovesThePlayerIntoTheLastSegmentThatFits) {
    Remote["players_segmentation_config"] = R"({"Segments": [{"Id": "New", "Payment": 1}, {"Id": "Any", "Payment": 2},
        {"Id": "Payer", "Payment": 2}, {"Id": "Old", "MinDaysAfterInstall": 3}]})";
    Start();
    PlayerSegmentationManager segments(*Who, *Game::GameBalance());
    segments.Refresh();
    EXPECT_EQ(segments.CurrentSegment().Id, "New");
    Buy("tiny_diamond_pack");
    // Any and Payer both fit now, and the later one wins; Old comes last but needs three days.
    // There is no second Refresh, so the segment has to follow the payment by itself.
    EXPECT_EQ(segments.CurrentSegment().Id, "Payer");
}

TEST(StorePrices, AFormerPriceIsWrittenAsTheStoreWritesItsOwn) {
    const auto former = [](const char* price, float micros, float discount) {
        return Store::GetFormerPriceText({.Price = price, .PriceMicros = micros}, discount).value_or("none");
    };
    // The price before the discount is rounded up to a whole number and lowered by a cent: 4.99 /
    // 0.5 = 9.98 gives 9.99, 4.99 / 0.8 is about 6.24 and gives 6.99, and 9 / 0.5 = 18 gives
    // 17.99. The currency sign keeps its side and its space, while the number is written with a
    // point and without grouping.
    EXPECT_EQ(former("$4.99", 4.99e6f, 50), "$9.99");
    EXPECT_EQ(former("4,99 €", 4.99e6f, 20), "6.99 €");
    EXPECT_EQ(former("9 €", 9e6f, 50), "17.99 €");
    EXPECT_EQ(former("1\u202F234,50\u00A0₽", 1234.5e6f, 20), "1543.99\u00A0₽");
    EXPECT_EQ(former("$4.99", 4.99e6f, 0), "none");
    // With 100 % off, the former price would need a division by zero.
    EXPECT_EQ(former("$4.99", 4.99e6f, 100), "none");
    // Halves go to the even step of five: 12.5 is 2.5 steps and gives 10, 37.5 is 7.5 steps and
    // gives 40.
    EXPECT_EQ(Store::GetRoundedToFivePercentDiscountText(0.125f), "-10%");
    EXPECT_EQ(Store::GetRoundedToFivePercentDiscountText(0.375f), "-40%");
}
