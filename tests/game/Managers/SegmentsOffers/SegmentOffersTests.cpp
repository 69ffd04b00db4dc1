/*
 * One player's special offers are followed through months of simulated time: a starter offer,
 * conversion packs for those who haven't paid, then target and reconversion offers for those who
 * have. Time moves by shifting the clock's debug offset, and each simulated start saves the game,
 * shifts the clock and builds new managers that find their state in the save. Tests then compare
 * the running offers, the gems and whether a promo may show itself. Some tests put a second
 * manager with a changed configuration on the same save, and the last one compares the advertised
 * percentages with the store's prices.
 */
#include "game/Currencies/RewardExtensions.h"
#include "game/KVOD/Bank/ProductsConfig.h"
#include "game/Managers/InstantOffer/InstantOfferManager.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Managers/SegmentsOffers/SegmentOfferManagers.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "tests/game/KVOD/Bank/BankTest.h"

using testing::Contains;
using testing::ElementsAre;
using testing::IsEmpty;
using Choice = LocalBank::Choice;

/// Follows one player over many starts of the game.
class SegmentOffersTest : public BankTest {
protected:
    SegmentOffersTest() {
        // Stored here and run at each start, once Now holds the new game. The managers are built
        // on that game's save and bank, so they can't be carried over from one start to the next.
        OnBuilt = [this] {
            Game::GameStateHandler()->SetGameState(GameState::OnFirebaseLoaded);
            Offers = MakeOwn<SegmentOfferManagers>(*Now->Save, *Now->Bank);
            Game::Instance()->HandOut(*Offers);
            SegmentOfferManagers::RefreshActivation(*Game::Instance()).Forget();
            Now->Bank->RegisterStoreItemList(Offers->GetAllStoreItems());
        };
    }
    ~SegmentOffersTest() override {
        // The managers go first, while the save and the bank they refer to still exist.
        Offers = {};
        AppPlayerPrefs::DeleteAll();  // the clock's offset would outlive the test
    }

    /// Closes the game for that long and starts it again.
    void StartAfter(double hours, bool wasKilled = false) {
        // A killed game loses what it hadn't saved by itself. At the first start there is no game
        // yet to save.
        if (Now && !wasKilled) Now->Save->Save();
        // The clock has to move before the start, because the offers are refreshed while the game
        // is being built.
        Skip(hours);
        Start();
        // Comes after Start, since the hook in the constructor sets an earlier state during the
        // build.
        Game::GameStateHandler()->SetGameState(GameState::OnStartSession);
    }
    // Adds to the current offset, so jumps sum up and negative hours set the clock back. A running
    // offer notices the jump at its next SlowUpdate or at the next start.
    static void Skip(double hours) {
        TimeManager& clock = *Game::TimeManager();
        clock.DebugOffset(clock.DebugOffset() + TimeSpan::Hours(hours));
    }
    /// For example "ConversionOffer 2".
    std::vector<std::string> Running() const {
        std::vector<std::string> names;
        for (const SegmentOfferManagerBase* offer : Offers->GetAllActiveOffers())
            names.push_back(offer->OfferName + " " + offer->AnalyticsId());
        return names;
    }
    /// Starts the reconversion offer: the player has paid once, and not again for a week.
    ReconversionOfferManager& ReachReconversion() {
        // Needs a player who hasn't paid yet. The returned reference belongs to the managers of
        // the last start made here, so it mustn't be used after another StartAfter.
        StartAfter(0);
        Buy("medium_diamond_pack");
        CloseThanks();
        StartAfter(1);
        StartAfter(153);
        return Offers->ReconversionOfferManager;
    }
    void BuyAndThank(const SegmentOfferManagerBase& offer) {
        offer.PurchaseOffer(PurchaseSourceInfo("test"));
        Settle();
        CloseThanks();
    }
    // Closes whatever screen is on top, so one must be open.
    void CloseThanks() {
        Game::ScreenManager()->GetTopScreen()->CloseScreen();
        Pass(1);
    }

    // Replaced at each start; references to its managers end with it.
    Own<SegmentOfferManagers> Offers;
};

TEST_F(SegmentOffersTest, TheOffersFollowEachOtherOverMonths) {
    StartAfter(0);
    EXPECT_THAT(Running(), IsEmpty());
    Who->SetWelcomeBonusCollected(true);
    StartAfter(5);
    EXPECT_THAT(Running(), ElementsAre("StarterOffer starter"));
    // The tolerance of 0.01 hours is 36 seconds, for the time that passes during the start itself.
    EXPECT_NEAR(Offers->StarterOfferManager.GetTimer().TotalHours(), 48, 0.01);
    EXPECT_TRUE(Offers->StarterOfferManager.CanAutoShowPromo());
    Offers->StarterOfferManager.RefreshLastPromoAutoShowDate();
    StartAfter(47);
    EXPECT_THAT(Running(), ElementsAre("StarterOffer starter"));
    EXPECT_FALSE(Offers->StarterOfferManager.CanAutoShowPromo());

    // Each conversion pack runs for a day, followed by a pause of twelve days.
    for (const char* expected : {"", "ConversionOffer 0", "", "ConversionOffer 1", "ConversionOffer 2",
                                 "ConversionOffer 3", "ConversionOffer 4", "ConversionOffer 4"}) {
        // 313 hours are the day a pack runs, the 288 hours of its pause and one hour more. The
        // first step of 2 hours takes the starter offer from 47 to 49 hours, past its 48.
        StartAfter(*expected == '\0' ? 2 : 313);
        if (*expected == '\0') {
            // An empty entry asserts nothing but the absence of the starter offer; a conversion
            // pack may be running. After the last pack, number 4, the same pack comes again.
            EXPECT_EQ(std::ranges::count(Running(), "StarterOffer starter"), 0);
        } else {
            EXPECT_THAT(Running(), ElementsAre(expected));
            EXPECT_TRUE(Offers->ConversionOfferManager.CanAutoShowPromo());
        }
    }

    BuyAndThank(Offers->ConversionOfferManager);
    EXPECT_THAT(Running(), IsEmpty());
    StartAfter(1);
    EXPECT_THAT(Running(), ElementsAre("TargetOffer professional"));
    Buy("medium_diamond_pack");
    CloseThanks();
    StartAfter(1);
    EXPECT_THAT(Running(), ElementsAre("TargetOffer superior"));
    Skip(145);
    // Here the target offer runs out in the running game and not at a start. The next start finds
    // no offer, and the one 7 hours later, 153 hours after the target offer began, finds the
    // reconversion offer.
    Offers->TargetOfferManager.SlowUpdate();
    StartAfter(1);
    EXPECT_THAT(Running(), IsEmpty());
    StartAfter(7);
    EXPECT_THAT(Running(), ElementsAre("ReconversionOffer 4-0"));

    ReconversionOfferManager& last = Offers->ReconversionOfferManager;
    // The first pack is free and so has no product to buy. Taking it moves the offer on to a paid
    // pack, which is why a second attempt brings nothing.
    EXPECT_EQ(last.Sku(), "");
    EXPECT_THAT(last.TakeFreePack(), ElementsAre(Reward(CurrencyType::Gems, 10)));
    EXPECT_THAT(last.TakeFreePack(), IsEmpty());
    BuyAndThank(last);
    // One pack is still to be bought, so there is no gift yet.
    EXPECT_THAT(last.CollectSpecialGift(), IsEmpty());
    BuyAndThank(last);
    const int gems = Who->Gems();
    // The player never collects the gift.
    Skip(200);
    // The offer's end pays out the gift that wasn't collected. Collecting afterwards must bring
    // nothing, or the player would get it twice.
    last.SlowUpdate();
    EXPECT_EQ(Who->Gems(), gems + 3650);
    EXPECT_THAT(last.CollectSpecialGift(), IsEmpty());
    // The game is killed before the flying gift has landed.
    StartAfter(0, true);
    EXPECT_THAT(Running(), ElementsAre("TargetOffer superior"));
    // The test didn't save after the gift, so the gems are still there only if handing them out
    // saved the game. The new start mustn't add them again either.
    EXPECT_EQ(Who->Gems(), gems + 3650);
    EXPECT_THAT(Errors, IsEmpty());
}

TEST_F(SegmentOffersTest, ALatePaymentEndsTheOfferToo) {
    StartAfter(0);
    Who->SetWelcomeBonusCollected(true);
    StartAfter(1);
    // The left side is the fixture's variable. Before the two colons C++ looks for types and
    // namespaces alone, so the right side finds the alias declared at the top.
    Choice = Choice::PayLater;
    BuyAndThank(Offers->StarterOfferManager);
    EXPECT_THAT(Running(), ElementsAre("StarterOffer starter"));
    EXPECT_FALSE(Offers->StarterOfferManager.CanAutoShowPromo()) << "it is ordered";

    // The payment arrives at a start, which must not show the same offer.
    Shop.Switch("paid", "", "");
    const int gems = Who->Gems();
    // This start books the 600 gems and ends the offer, but opens no screen and starts no other
    // offer. The target offer follows an hour later.
    StartAfter(1);
    EXPECT_EQ(Who->Gems(), gems + 600);
    EXPECT_THAT(Running(), IsEmpty());
    EXPECT_EQ(OpenScreens(), 0);
    StartAfter(1);
    EXPECT_THAT(Running(), ElementsAre("TargetOffer professional"));
}

/// The last of the three packs is ordered in time, but paid after the offer has ended or begun again.
TEST_F(SegmentOffersTest, TheGiftForAllPacksIsGivenWhenTheLastOneIsPaidLate) {
    for (const bool hasBegunAnew : {false, true}) {
        SCOPED_TRACE(hasBegunAnew);
        // A new folder means a new player, so the second round doesn't inherit the first one's
        // purchases.
        SaveFolder += "-another";
        // The first round ends with late payment selected, but the purchases that lead to the
        // offer must be paid at once.
        Choice = Choice::Buy;
        ReconversionOfferManager& offer = ReachReconversion();
        EXPECT_TRUE(offer.CanAutoShowPromo());
        offer.TakeFreePack();
        BuyAndThank(offer);
        Choice = Choice::PayLater;
        BuyAndThank(offer);
        EXPECT_THAT(Running(), ElementsAre("ReconversionOffer 4-2"));
        const int gems = Who->Gems();

        if (hasBegunAnew) StartAfter(0.1);
        StartAfter(200);
        // Read through Offers again, because the starts above have replaced the manager that the
        // local reference meant.
        EXPECT_EQ(Offers->ReconversionOfferManager.IsActive(), hasBegunAnew);
        // The gems were counted after the order but before its payment. So both the last pack's
        // 3650 and the gift's 3650 are still to come.
        EXPECT_EQ(Who->Gems(), gems + 2 * 3650);
    }
}

TEST_F(SegmentOffersTest, TheGiftForAllPacksStaysWhatItWasWhenTheStudioChangesThem) {
    ReconversionOfferManager& offer = ReachReconversion();
    offer.TakeFreePack();
    BuyAndThank(offer);
    BuyAndThank(offer);
    EXPECT_EQ(offer.SpecialGift().gems, 3650);

    const int gems = Who->Gems();
    ReconversionOfferConfig nothing;
    nothing.contents.clear();
    // Shares the save, in which the packs are already taken, but knows no contents at all. The
    // refresh ends the offer and still pays 3650, so the amount must come from the save and not
    // from the configuration.
    ReconversionOfferManager changed(nothing, *Now->Save, *Now->Bank, Offers->TargetOfferManager);
    changed.RefreshActivation();
    EXPECT_FALSE(changed.IsActive());
    EXPECT_EQ(Who->Gems(), gems + 3650);
}

TEST_F(SegmentOffersTest, ARecordOfOneFieldKeepsTheOthersAndAShorterListItsLastEntry) {
    const auto read = [](const char* key) {
        // Supplies a single field, so whatever else the records hold comes from their defaults.
        return ConfigRecordBase::Find(key)->Read({{"minIntervalBetweenPromoAutoShowHours", 1}});
    };
    EXPECT_EQ(dynamic_cast<StarterOfferConfig&>(*read("starter_offer_config")).sku, Sku("starter_pack"));
    EXPECT_EQ(dynamic_cast<ConversionOfferConfig&>(*read("conversion_offer_config")).packs.size(), 5);
    EXPECT_EQ(dynamic_cast<TargetOfferConfig&>(*read("target_offer_config")).packs.size(), 5);
    // Kept in a variable because the reference below points into it. The casts above use a
    // temporary that lasts just to the end of its statement.
    const auto record = read("reconversion_offer_config");
    auto& config = dynamic_cast<ReconversionOfferConfig&>(*record);
    ASSERT_EQ(config.contents.size(), 7);

    ReachReconversion();
    EXPECT_THAT(Running(), ElementsAre("ReconversionOffer 4-0"));
    config.contents.resize(2);
    ReconversionOfferManager shorter(config, *Now->Save, *Now->Bank, Offers->TargetOfferManager);
    // The save names entry 4, but two entries are left. The manager falls back to the last one,
    // index 1, and the remaining time isn't lost. The second number counts the packs already
    // taken, here none.
    EXPECT_GT(shorter.GetTimer(), TimeSpan());
    EXPECT_EQ(shorter.AnalyticsId(), "1-0");
}

TEST_F(SegmentOffersTest, ThreePacksAreNotShownAtAStartWhenOneHasNoPrice) {
    StartAfter(0);
    Buy("medium_diamond_pack");
    CloseThanks();
    StartAfter(1);
    Shop.Switch("hide", Sku("multioffer5_2"), "");
    StartAfter(153);
    EXPECT_THAT(Running(), ElementsAre("ReconversionOffer 4-0"));
    // The offer runs, but its popup would show three packs together, so one product without a
    // price is enough to keep it from opening by itself.
    EXPECT_FALSE(Offers->ReconversionOfferManager.CanAutoShowPromo());
}

TEST_F(SegmentOffersTest, AnOfferDoesNotEndWhileItsPopupIsOpen) {
    StartAfter(0);
    Who->SetWelcomeBonusCollected(true);
    StartAfter(1);
    SegmentOfferManagerBase& offer = Offers->StarterOfferManager;
    {
        const Referable popup;
        // The block lasts as long as the popup object, hence the inner scope. At 49 of 48 hours
        // the timer stays at zero instead of going negative, and the product can still be bought.
        offer.BlockDeactivationByTimer(popup);
        Skip(49);
        offer.SlowUpdate();
        EXPECT_TRUE(offer.IsActive());
        EXPECT_EQ(offer.GetTimer(), TimeSpan());
        EXPECT_NE(offer.Sku(), "");
    }
    offer.SlowUpdate();
    EXPECT_FALSE(offer.IsActive());

    // Setting the clock back neither prolongs nor restarts the offer.
    Skip(-200);
    offer.SlowUpdate();
    EXPECT_FALSE(offer.IsActive());
    // The clock now stands 151 hours before the offer's beginning. Simply subtracting it from the
    // end would give 199 hours, so the timer has to be limited to the offer's length.
    EXPECT_LE(offer.GetTimer(), TimeSpan::Hours(48));
}

TEST_F(SegmentOffersTest, InvalidValuesStartNoOffer) {
    StartAfter(0);
    Who->CommitPurchase(5);
    const auto pack = [](const char* id, float payment, int gems, float hours = 24) {
        TargetOfferPack made;
        made.id = id, made.sku = Sku("professional_pack"), made.paymentToActivate = payment;
        made.rewards = {{CurrencyType::Gems, gems}}, made.activityTimeHours = hours;
        return made;
    };
    // Each call puts a new manager on the same save, so a pack started by one call is known to the
    // next. The dash stands for no offer.
    const auto offer = [&](std::vector<TargetOfferPack> packs) {
        TargetOfferConfig config;
        config.packs = std::move(packs);
        TargetOfferManager manager(config, *Now->Save, *Now->Bank);
        manager.RefreshActivation();
        return manager.IsActive() ? manager.AnalyticsId() : "-";
    };
    EXPECT_EQ(offer({}), "-");
    // The player has paid 5, so the first pack asks for too much; the second has no reward and the
    // third no duration.
    EXPECT_EQ(offer({pack("too dear", 6, 800), pack("empty", 0, 0), pack("over at once", 0, 800, 0)}), "-");
    TargetOfferPack fits = pack("fits", 4, 0);
    fits.rewards = {{CurrencyType::PhotoTickets, 50}};
    // The highest payment within the player's 5 wins among valid packs. The one at 5 is empty, so
    // 4 decides, and of the two packs at 4 the first is taken, although the other brings 900 gems.
    // Tickets without gems count as a reward.
    EXPECT_EQ(offer({pack("small", 1, 100), fits, pack("as dear", 4, 900), pack("empty", 5, 0)}), "fits");
    // The configuration no longer has the running pack.
    EXPECT_EQ(offer({}), "-");

    const ReconversionOfferContent& whole = Game::GameBalance()->ReconversionOfferConfig()->contents.front();
    ReconversionOfferContent tooShort = whole, freeTickets = whole;
    tooShort.packs.pop_back();
    freeTickets.packs[0].rewards = {{CurrencyType::PhotoTickets, 5}};  // only gems and the booster are paid for free
    ReconversionOfferConfig config;
    config.contents = {tooShort, freeTickets};
    TargetOfferConfig none;
    none.packs.clear();
    TargetOfferManager target(none, *Now->Save, *Now->Bank);
    Skip(100);
    ReconversionOfferManager reconversion(config, *Now->Save, *Now->Bank, target);
    reconversion.RefreshActivation();
    // Compares the reason and not just IsActive, since an offer can also be inactive because of
    // its timing.
    EXPECT_EQ(reconversion.NotActiveReason(), "no complete pack fits this player");
}

/// The percentages compare an offer with the store's most expensive pack that costs, or brings, no more. They may
/// differ a little, because prices end in 99.
TEST_F(SegmentOffersTest, ThePercentagesAreTrue) {
    StartAfter(0);
    GameBalance& balance = *Game::GameBalance();
    const auto priceOf = [&](const std::string& sku) { return balance.ProductsConfig()->GetProductPrice(sku); };
    const auto gemsOf = [](const std::vector<Reward>& rewards) {
        return RewardExtensions::TryGetRewardAmount(rewards, CurrencyType::Gems).value_or(0);
    };
    // Callers pass zero for the measure they don't use, and no store pack meets that one. The
    // names must run from the smallest pack to the largest, because the last match stays. The
    // first is taken regardless, as a fallback for offers below it.
    const auto gemsForADollar = [&](double price, int gems) {
        double rate = 0;
        for (const char* name : {"Tiny", "Small", "Medium", "Big", "Huge", "Mega"}) {
            const StoreData& pack = *balance.StoreConfig()->TryGetItem(name);
            if (rate == 0 || priceOf(pack.Sku) <= price || gemsOf(pack.Rewards) <= gems)
                rate = gemsOf(pack.Rewards) / priceOf(pack.Sku);
        }
        return rate;
    };

    // A copy, because packs from other configurations are appended to it.
    std::vector<SegmentOfferPack> packs = balance.ConversionOfferConfig()->packs;
    std::ranges::copy(balance.TargetOfferConfig()->packs, std::back_inserter(packs));
    const StarterOfferConfig& starter = *balance.StarterOfferConfig();
    packs.push_back({{}, starter.sku, starter.bonusPercent, starter.rewards});
    for (const StoreData& pack : balance.InstantOfferConfig()->offers)
        packs.push_back({{}, pack.Sku, static_cast<int>(100 * pack.Discount), pack.Rewards});
    for (const SegmentOfferPack& pack : packs) {
        // The gems this price would usually buy. If that is 800 and the pack brings 1000, the true
        // bonus is 25, and an advertised 26 still passes.
        const double usual = priceOf(pack.sku) * gemsForADollar(priceOf(pack.sku), 0);
        EXPECT_GE(100 * (gemsOf(pack.rewards) / usual - 1), pack.bonusPercent - 1) << pack.sku;
    }
    for (const ReconversionOfferContent& content : balance.ReconversionOfferConfig()->contents)
        for (const ReconversionOfferPack& pack : content.packs) {
            if (pack.IsFree()) continue;
            // Here the comparison runs the other way: what these gems would usually cost. At 20
            // against a price of 15 the true discount is 25 percent.
            const double usual = gemsOf(pack.rewards) / gemsForADollar(0, gemsOf(pack.rewards));
            EXPECT_GE(100 * (1 - priceOf(pack.sku) / usual), pack.discountPercent - 1) << pack.sku;
        }
}
