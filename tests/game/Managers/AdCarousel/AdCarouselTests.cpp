/*
 * Plays the day's row of adverts in the whole game and checks what is paid, what survives a
 * restart and how the row follows changes of config, clock and membership. `Offer` sets the row,
 * `Claim` takes items straight from the manager, and `Row` turns the state into a short text to
 * compare. Two tests hold an advert open through `Cinema` and end it after the page was closed or
 * covered, or the day has changed. The last test needs no game and checks the config types alone.
 */
#include "engine/Ui/Button.h"
#include "game/Managers/AdCarousel/AdCarouselManager.h"
#include "game/Purchases/SilverVipMembershipManager.h"
#include "game/Screens/Ads/AdCarouselScreen.h"
#include "game/UIElements/AdCarouselUIElements/AdCarouselItem.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using enum AdCarouselFinalItemType;

namespace {

/// The advert carousel in the whole game on the second day, with few items.
struct AdCarouselTest : ShopTest {
    // If the game's clock says 15:00, the skip is 48 + 12 - 15 = 45 hours, which ends at noon two
    // days later.
    void SetUp() override {
        ShopTest::SetUp();
        Game::TimeManager()->KeepBetweenLaunches(true);
        // Noon, so that midnight doesn't come during a test.
        Skip(TimeSpan::Days(2) + TimeSpan::Hours(12) - Game::TimeManager()->Now().TimeOfDay());
        Offer(3);
        SetGems(100);
    }
    /// The first item is free. Each item pays ten gems more than the one before.
    void Offer(int count) {
        // The final item isn't part of `count`. Its loot box holds a single prize with chance 1,
        // so the draw is certain to give 1000 gems.
        std::string row;
        for (int i = 1; i <= count; ++i)
            row += fmt::format(R"({}{{"reward": {{"currency": "Gems", "amount": {}}}, "isFree": {}}})",
                               i > 1 ? ", " : "", 10 * i, i == 1);
        Configure("ad_carousel_config", fmt::format(R"({{"version": {{"major": 9, "minor": 0, "patch": 0}},
            "adsCarouselItemConfigs": [{}], "adsCarouselLootBoxConfig":
            {{"itemConfigs": [{{"reward": {{"currency": "Gems", "amount": 1000}}, "dropChance": 1}}]}}}})",
                                                    row));
    }
    static AdCarouselManager& Carousel() { return *Game::AdCarouselManager(); }
    // Goes past the page and its adverts and ignores the wait, so several claims can follow at
    // once.
    static void Claim(int times = 1) {
        for (int i = 0; i < times; ++i)
            Carousel().ClaimSelectedItem();
    }
    /// "+" is a claimed item, "?" the selected one. The last word is the kind of the final item, silver or gold.
    static std::string Row() {
        std::string row;
        for (const AdCarouselItemData& item : Carousel().GetCarouselItems()) {
            row += item.isClaimed ? "+" : item.isSelected ? "?" : ".";
            // The final item gives two characters, its mark and its letter, so `Offer(3)` reads
            // "?...S" at first.
            if (item.IsFinal()) row += item.finalItemType == ForVip ? "G" : "S";
        }
        return row;
    }
    static int Gems() { return Game::Player()->Gems(); }
};

}  // namespace

TEST_F(AdCarouselTest, TheRowGoesOnWhereItWasAndPaysOnce) {
    EXPECT_EQ(Row(), "?...S");
    Claim();
    EXPECT_EQ(Gems(), 110);
    EXPECT_EQ(Carousel().GetWait(), Carousel().DelayBetweenAdViews());
    Restart();
    EXPECT_EQ(Row(), "+?..S");
    EXPECT_GT(Carousel().GetWait(), TimeSpan()) << "also the wait";
    Skip(TimeSpan::Minutes(2));
    EXPECT_TRUE(Carousel().IsSelectedItemReady());

    // The game is killed while it pays: the save must still be the old one.
    std::filesystem::path half;
    // The handler runs inside `Claim`, so the copy catches the disk in the middle of paying. A
    // start from it must show neither the 20 gems nor the second item as claimed.
    Carousel().OnAnyItemClaimed.Add(Game::Instance(), [&] { half = CopySave(); });
    Claim();
    EXPECT_EQ(Gems(), 130);
    KillAndLeave(half);
    Launch();
    EXPECT_EQ(Row(), "+?..S");
    EXPECT_EQ(Gems(), 110);

    Claim(3);
    EXPECT_EQ(Row(), "++++S");
    EXPECT_TRUE(Game::BenefitsManager()->IsAnyVip());
    const int paid = Gems();
    const TimeSpan silver = Game::SilverVipMembershipManager()->GetTimeLeft();
    // Nothing is left to claim. Paying the final item again would lengthen the silver time, which
    // the last check would notice.
    Claim();
    SetVip(true);
    EXPECT_EQ(Row(), "++++S") << "claimed items stay claimed";
    Restart();
    EXPECT_EQ(Row(), "++++S");
    EXPECT_EQ(Gems(), paid);
    EXPECT_LT(Game::SilverVipMembershipManager()->GetTimeLeft(), silver + TimeSpan::Minutes(1)) << "once";
}

TEST_F(AdCarouselTest, ARowThatGrowsOrShrinksCanAlwaysBeFinished) {
    Claim(3);
    EXPECT_EQ(Row(), "+++?S");
    Offer(4);
    EXPECT_EQ(Row(), "+++?.S") << "the new one comes first";
    Claim();
    // Both items that remain are already claimed, so the selection falls to the final one.
    Offer(2);
    EXPECT_EQ(Row(), "++?S");
    // An unclaimed final item changes its kind with the membership, unlike the claimed one in the
    // test above.
    SetVip(true);
    EXPECT_EQ(Row(), "++?G");
    SetGems(0);
    Claim();
    EXPECT_EQ(Gems(), 1000);
    EXPECT_EQ(Top(), "AnimatedRewardPopup");
    // A finished row keeps its length: the new config doesn't bring back anything to claim.
    Offer(5);
    EXPECT_EQ(Row(), "+++G") << "it is finished";
}

TEST_F(AdCarouselTest, AWrongClockLocksNothing) {
    Claim();
    // Noon less five hours is still the same day, so this tests the wait without a new row.
    Skip(TimeSpan::Hours(-5));
    EXPECT_EQ(Carousel().GetWait(), TimeSpan());
    Skip(TimeSpan::Days(30));
    EXPECT_EQ(Row(), "?...S");
    Claim(2);
    // The next midnight was last reckoned on a date 30 days ahead. Holding on to it would lock the
    // row for a month, so the row starts over and the reset is at most a day away.
    Skip(TimeSpan::Days(-30));
    EXPECT_EQ(Row(), "?...S") << "tomorrow was a month ahead";
    EXPECT_LE(Carousel().GetTimeToReset(), TimeSpan::Days(1));
}

TEST_F(AdCarouselTest, AnAdvertIsPaidAlsoWhenThePageHasClosed) {
    Cinema& cinema = StandIn<AdManager, Cinema>();
    Claim();
    Skip(TimeSpan::Minutes(2));
    auto& page = *Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
    Window.Pass(1);
    const auto watch = [] { OnTop("Watch").Get<Button>()->Click(); };
    watch();
    // A cancelled advert pays nothing and leaves the item selected, so the same one can be watched
    // again.
    cinema.End(AdvertisementResult::Canceled);
    EXPECT_EQ(Gems(), 110);
    watch();
    page.CloseScreen();
    Window.Pass(1);
    cinema.End();
    EXPECT_EQ(Gems(), 130);

    Skip(TimeSpan::Minutes(2));
    Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
    Window.Pass(1);
    watch();
    // The advert began on the old day, so its end pays that day's third item, 130 + 30 = 160, and
    // must not claim the first item of the new row.
    Skip(Carousel().GetTimeToReset() + TimeSpan::Seconds(1));
    cinema.End();
    EXPECT_EQ(Gems(), 160);
    EXPECT_EQ(Row(), "?...S") << "the new day's gift is still there";
}

TEST_F(AdCarouselTest, AtMidnightThePageShowsTheNewRow) {
    Claim(4);
    Offer(5);
    Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
    Window.Pass(1);
    // Counts the offered items without the final one: 3 from the finished row, though the config
    // already has 5.
    const auto count = [] { return OnTop("Presents").FindAllBelow<AdCarouselItem>(false).size(); };
    EXPECT_EQ(count(), 3u);
    EXPECT_TRUE(OnTop("All").IsActive());
    Skip(Carousel().GetTimeToReset());
    Window.Pass(3);
    EXPECT_EQ(count(), 5u);
    EXPECT_TRUE(OnTop("Take").IsActive());
}

TEST_F(AdCarouselTest, ACoveredPageIsRefreshedWhenItIsShownAgain) {
    Cinema& cinema = StandIn<AdManager, Cinema>();
    Claim();
    Skip(TimeSpan::Minutes(2));
    Game::ScreenManager()->CreateScreen<AdCarouselScreen>();
    Window.Pass(1);
    // Covers the page with the store, lets something happen, then closes screens from the top
    // until the page shows again. The page itself must stay open below, or the loop would never
    // find it.
    const auto meanwhile = [this](const std::function<void()>& happen) {
        OpenStore(StoreTabId::Gems);
        happen();
        Window.Pass(1);
        while (Top() != "AdCarouselScreen")
            Game::ScreenManager()->CloseScreen(*Game::ScreenManager()->GetTopScreen());
        Window.Pass(2);
    };
    OnTop("Watch").Get<Button>()->Click();
    meanwhile([&] { cinema.End(); });
    EXPECT_EQ(Gems(), 130);
    EXPECT_FALSE(OnTop("Watch").Get<Button>()->IsInteractable()) << "the next one waits";
    meanwhile([] { Skip(Carousel().GetTimeToReset() + TimeSpan::Hours(5)); });
    EXPECT_TRUE(OnTop("Take").IsActive());
}

TEST(AdCarouselConfigTest, TheLootBoxFollowsItsChances) {
    const auto make = [](std::vector<float> chances) {
        AdsCarouselLootBoxConfig box;
        for (const float chance : chances)
            box.itemConfigs.push_back({{CurrencyType::Gems, static_cast<int>(box.itemConfigs.size()) + 1}, chance});
        return box;
    };
    // Prizes are numbered by their place, and the smallest chance comes first: prize 2 up to 0.2,
    // prize 3 up to 0.5, prize 1 up to 1. So 0.45 gives 3 and 0.51 gives 1. Prize 4 has no chance
    // and isn't drawn even at 0.
    const auto box = make({0.5f, 0.2f, 0.3f, 0});
    for (const auto& [fraction, prize] : std::map<double, int>{{0, 2}, {0.15, 2}, {0.45, 3}, {0.51, 1}, {1, 1}})
        EXPECT_EQ(box.GetRewardAt(fraction).amount, prize) << fraction;
    // The chances add up to 0.5, so 0.7 lies beyond them all and yields an empty reward.
    EXPECT_EQ(make({0.2f, 0.3f}).GetRewardAt(0.7).amount, 0);

    AdCarouselConfig config;
    config.adsCarouselItemConfigs = {{"", {CurrencyType::Gems, 1}, true}};
    // Ten times 0.1f isn't exactly 1, so the check needs some tolerance, and a draw at 1 must
    // still reach the last prize. A sum of 1.01 is too far off.
    config.adsCarouselLootBoxConfig = make(std::vector(10, 0.1f));
    EXPECT_TRUE(config.IsValid());
    EXPECT_EQ(config.adsCarouselLootBoxConfig.GetRewardAt(1).amount, 10);
    config.adsCarouselLootBoxConfig = make({0.5f, 0.51f});
    EXPECT_FALSE(config.IsValid());
}
