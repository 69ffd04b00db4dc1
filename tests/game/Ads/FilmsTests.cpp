/*
 * Plays adverts from the request to the result and checks limits, cooldowns, locks, segments,
 * revenue and the blocked input. A test usually sets the remote configuration and the flags of the
 * service first, because Meet starts the game with them. It then asks for an advert, raises the
 * events of the service by hand, lets frames pass and compares the collected results. Time limits
 * are crossed by moving the game's date. The interstitial tests add a fixture that writes their
 * configuration and turns a series of requests into a string.
 */
#include "game/Ads/InterstitialAdsConfig.h"
#include "game/Ads/IronSource/UsersWaterfallConfig.h"
#include "game/Ads/OfferwallController.h"
#include "game/PopUps/Ads/UnavailableAdsPopup.h"
#include "game/PopUps/ChatWentOfflinePopup/CharWentOfflinePopup.h"
#include "game/Screens/People/ProfileScreen.h"
#include "services/LocalAds.h"
#include "tests/game/Ads/AdsTest.h"

#include <gmock/gmock.h>
#include <thread>

using enum AdvertisementResult;
using AdPlacements::AdCarousel;
using AdPlacements::AdditionalSwipe;

TEST_F(AdsTest, RewardsRepeatAndTheDailyLimitHoldsUntilMidnightAlsoAfterAReload) {
    Remote["ads_config_v2"] = R"({"Configs": [{"Segments": ["Default"], "MaxPerDay": 4, "Placements": [
        {"Name": "Store", "MaxPerDay": 3, "CooldownMinutes": 10, "Rewards": [10, 20]}, {"Name": "AdCarousel"}]}]})";
    Meet();
    // The two rewards take turns, so the third view pays 10 again. Nine minutes after a view the
    // cooldown of ten still holds, one minute later it has ended.
    for (const int reward : {10, 20, 10}) {
        ASSERT_TRUE(Ads().IsPlacementReadyAndAvailable("Store"));
        EXPECT_EQ(Ads().GetReward("Store"), reward);
        Watch("Store");
        Leap(TimeSpan::Minutes(9));
        EXPECT_FALSE(Ads().IsPlacementReadyAndAvailable("Store"));
        Leap(TimeSpan::Minutes(1));
    }
    // Round brackets make three equal entries; with braces it would be a list of two different
    // values.
    EXPECT_EQ(TakeAnswers(), Results(3, Success));
    // Three times ten minutes after noon it is 12:30, and from there midnight is 11.5 hours away.
    EXPECT_NEAR(Ads().GetCooldownTimeLeft("Store").TotalHours(), 11.5, 0.05);
    EXPECT_FALSE(Ads().IsPlacementReadyAndAvailable(AdditionalSwipe)) << "it isn't configured";

    ASSERT_TRUE(Ads().IsPlacementReadyAndAvailable(AdCarousel));
    // The fourth view of the day. AdCarousel has no limit of its own, so only the common one can
    // close it.
    Watch(AdCarousel);
    Game::Instance()->SaveAllToStorage();
    Reload();
    EXPECT_EQ(Service->Inits, 1);
    EXPECT_FALSE(Ads().IsPlacementReadyAndAvailable(AdCarousel)) << "the limit of all placements together is four";
    EXPECT_GT(Ads().GetCooldownTimeLeft(AdCarousel).TotalHours(), 11);
    EXPECT_EQ(Ads().GetPlacement("Store")->ViewsToday(), 3);
    // It is now 00:30 of the next day. After three views the turn would be at 20, so the 10 below
    // shows that the rewards start afresh with the day.
    Leap(TimeSpan::Hours(12));
    EXPECT_TRUE(Ads().IsPlacementReadyAndAvailable("Store"));
    EXPECT_EQ(Ads().GetReward("Store"), 10);

    // The view is noted 30 days ahead, and then the date goes back, so the last view lies in the
    // future.
    Leap(TimeSpan::Days(30));
    Watch("Store");
    Leap(TimeSpan::Days(-30));
    EXPECT_TRUE(Ads().IsPlacementReadyAndAvailable("Store")) << "a clock that was ahead doesn't lock the placement";
}

TEST_F(AdsTest, LocksOpenWithTheSecondChatAndTheFirstGift) {
    Meet();
    EXPECT_FALSE(Ads().IsPlacementReadyAndAvailable(AdPlacements::BlowAKiss));
    EXPECT_FALSE(Ads().IsPlacementReadyAndAvailable(AdPlacements::Store));
    EXPECT_TRUE(Ads().IsPlacementReadyAndAvailable(AdPlacements::ImproveRelationship)) << "a quest may ask for it";
    Game::ChatsManager()->AddNewChat(*ChatsManager::GetInfoById("rafael"), ChatState::Online);
    // The chat above and this bonus open the four placements that follow; StoreExit stays closed
    // even so.
    Game::Player()->SetDailyBonusCollected(Game::TimeManager()->Now(), BonusType::Daily);
    for (const char* name : {"BlowAKiss", "Store", "CharOffline", "PremiumOption"})
        EXPECT_TRUE(Ads().IsPlacementReadyAndAvailable(name)) << name;
    EXPECT_FALSE(Ads().IsPlacementReadyAndAvailable(AdPlacements::StoreExit));

    // At these two placements the advert replaces a price in gems.
    Game::Player()->CommitPurchase(1);
    for (const char* name : {AdPlacements::PremiumOption, AdditionalSwipe})
        EXPECT_FALSE(Ads().IsPlacementReadyAndAvailable(name)) << name << " isn't available after a purchase";
}

TEST_F(AdsTest, APurchaseBringsTheRowsOfItsSegmentAndLeavesTheOthers) {
    // The purchase moves the player from Default to Payer. Store then takes the new row, 7 in
    // place of 5, while Deposit is missing there and keeps its old one. OfNextYear is a name the
    // game doesn't know and must not be logged as an error. The last entry, with a limit of 0 and
    // no placements, doesn't close Deposit.
    Remote["ads_config_v2"] = R"({"Configs": [
        {"Segments": ["Default"], "Placements": [{"Name": "Store", "Rewards": [5]}, {"Name": "Deposit", "Rewards": [1]}]},
        {"Segments": ["Payer"], "Placements": [{"Name": "Store", "Rewards": [7]}, {"Name": "OfNextYear"}]},
        {"Segments": ["Payer"], "MaxPerDay": 0}]})";
    Meet();
    EXPECT_EQ(Ads().GetReward("Store"), 5);
    Game::Player()->CommitPurchase(1);
    EXPECT_EQ(Ads().GetReward("Store"), 7);
    EXPECT_TRUE(Ads().IsPlacementReadyAndAvailable("Deposit"));
    EXPECT_THAT(Logged, testing::Not(testing::HasSubstr("Cannot find placement")));
}

TEST_F(AdsTest, EachAdvertGivesOneResultAndUnblocksTheInput) {
    Meet();
    // r: rewarded, c: closed, f: failed, a dot: some frames
    const std::pair<std::string, Result> cases[] = {{"rc", Success},      {"cr", Success}, {"c.r", Success},
                                                    {"rrcc.rc", Success}, {"c", Canceled}, {"c.....r", Canceled},
                                                    {"c", Canceled},      {"f", Failure},  {"fc", Failure},
                                                    {"r", Success},       {"", Canceled}};
    for (const auto& [events, expected] : cases) {
        SCOPED_TRACE(events);
        const int before = Ads().GetPlacement(AdCarousel)->ViewsToday();
        Ads().ShowRewardedVideo(AdCarousel, Note(), false);
        EXPECT_TRUE(IsBlocked());
        Service->IsOnScreen = false;
        for (const char event : events) {
            // For a dot this refers to the failure event too, but below it only lets time pass and
            // raises nothing.
            const Event<>& raise = event == 'r'   ? Service->OnVideoRewarded
                                   : event == 'c' ? Service->OnVideoClosed
                                                  : Service->OnVideoShowFailed;
            // The event comes from another thread, and the join ends it before the next one.
            // Events with no dot between them therefore arrive before the game has had a frame.
            event == '.' ? Window.Pass(0.1) : std::thread([&raise] { raise(); }).join();
        }
        Window.Pass(4, 0.1);
        EXPECT_EQ(TakeAnswers(), Results{expected});
        // The comparison counts as 1 or 0: only a rewarded advert uses up a view.
        EXPECT_EQ(Ads().GetPlacement(AdCarousel)->ViewsToday(), before + (expected == Success));
        EXPECT_FALSE(IsBlocked());
    }
}

TEST_F(AdsTest, ALongAdvertIsNotInterruptedAndItsCallbackMayStartTheNext) {
    Meet();
    // The callback asks for the next advert while the first is just ending, so the manager must be
    // free again before it calls.
    Ads().ShowRewardedVideo(AdCarousel, [this](Result) { Ads().ShowRewardedVideo(AdCarousel, Note()); });
    Window.SetFocus(false);
    Window.SetFocus(true);
    Window.Pass(30, 0.5);
    Ads().ShowRewardedVideo(AdCarousel, Note());
    // The refused request gets its answer at once, and the input stays blocked for the advert that
    // is still running.
    EXPECT_EQ(TakeAnswers(), Results{AlreadyShowing});
    EXPECT_TRUE(IsBlocked());
    Service->OnVideoClosed();
    Window.Pass(5, 0.1);
    // The close ended the first advert, and its callback started the second. That one is still on
    // the screen, so there is no answer yet and the input is blocked again.
    EXPECT_EQ(Service->Shown.size(), 2u);
    EXPECT_EQ(TakeAnswers(), Results{});
    EXPECT_TRUE(IsBlocked());
}

TEST_F(AdsTest, AnAdvertThatNeverAppearsEnds) {
    // The service says that it is showing, but the opening event never comes. After a longer wait
    // the manager gives up with Canceled.
    Service->CanOpen = false;
    Meet();
    Ads().ShowRewardedVideo(AdCarousel, Note());
    Window.Pass(10, 0.5);
    EXPECT_TRUE(IsBlocked()) << "it may still be loading";
    Window.Pass(10, 0.5);
    EXPECT_EQ(TakeAnswers(), Results{Canceled});
    EXPECT_FALSE(IsBlocked());
}

TEST_F(AdsTest, AfterALongAbsenceTheAdvertIsPaidBeforeTheGameRestarts) {
    Meet();
    const int gems = Game::Player()->Gems();
    // The 99 makes a wrong result visible in the gems; 5 is added only for Success.
    Ads().ShowRewardedVideo(AdCarousel, [](Result result) { Game::Player()->AddGems(result == Success ? 5 : 99, ""); });
    Window.SetFocus(false);
    // An absence of 40 minutes makes the game restart, but an advert is still open. The restart is
    // put off until the reward has been paid, and the gems must then outlast it.
    Leap(TimeSpan::Minutes(40));
    Window.SetFocus(true);
    Window.Pass(5, 0.5);
    EXPECT_EQ(Ear->Count("app_relaunch_after_background"), 0);
    Service->IsOnScreen = false;
    Service->OnVideoRewarded();
    Service->OnVideoClosed();
    Window.Pass(1);
    EXPECT_EQ(Ear->Count("app_relaunch_after_background"), 1);
    ASSERT_TRUE(Finish());
    EXPECT_EQ(Game::Player()->Gems(), gems + 5);
}

TEST_F(AdsTest, AReloadPaysOnlyAnAdvertThatHasEarnedItsReward) {
    Meet();
    for (const bool isRewarded : {true, false}) {
        const int gems = Game::Player()->Gems();
        Ads().ShowRewardedVideo(AdCarousel,
                                [](Result result) { Game::Player()->AddGems(result == Success ? 5 : 99, ""); });
        // In the first round the reward comes before the reload and is paid. In the second it
        // comes too late, and the callback isn't called at all, or the gems would show 5 or 99
        // more.
        if (isRewarded) Service->OnVideoRewarded();
        Window.Pass(0.1);
        Reload();
        Service->IsOnScreen = false;
        // These are late events of an advert from before the reload. They must not pay a second
        // time or disturb the Watch at the end.
        Service->OnVideoRewarded();
        Service->OnVideoClosed();
        Window.Pass(1);
        EXPECT_EQ(Game::Player()->Gems(), gems + (isRewarded ? 5 : 0));
        EXPECT_FALSE(IsBlocked());
    }
    Watch(AdCarousel);
    EXPECT_EQ(TakeAnswers(), Results{Success});
}

TEST_F(AdsTest, WithoutAnAdvertTheCallerGetsAResult) {
    Service->HasVideo = false;
    Meet();
    Ads().ShowRewardedVideo("Nowhere", Note());
    Ads().ShowRewardedVideo(AdCarousel, Note(), false);
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<UnavailableAdsPopup>());
    // Only the last argument differs from the request before: with true the player is also shown
    // the popup. Three requests give two results, as the unknown placement gets none.
    Ads().ShowRewardedVideo(AdCarousel, Note(), true);
    EXPECT_TRUE(Game::ScreenManager()->HasScreen<UnavailableAdsPopup>());
    EXPECT_EQ(TakeAnswers(), Results(2, NotAvailable)) << "none for an unknown placement";
    EXPECT_FALSE(IsBlocked());
}

TEST_F(AdsTest, AnInterstitialWithMoreRevenueReplacesAVideoExceptOfOneNetwork) {
    Remote["users_waterfall_config"] =
        R"({"IsEnabled": true, "UserWaterfallSegments": [{"Name": "low", "MaximumPrice": 5}]})";
    Service->HasInterstitial = true;
    Meet();
    // A revenue of 0.004 for one view is 4 for a thousand, which lies below the maximum of 5 and
    // gives "low 4".
    Service->OnVideoAvailable({.revenue = 0.004, .adNetwork = "facebook"});
    Service->OnInterstitialReady({.revenue = 0.02});
    Window.Pass(0.1);
    EXPECT_EQ(Service->Segment, "low 4");
    // The interstitial would bring five times as much, yet the video of this network is shown.
    // With the other network below, the same request shows the interstitial, listed without the
    // prefix "film", and its close counts as Success.
    Watch(AdCarousel);
    Service->OnVideoAvailable({.revenue = 0.004, .adNetwork = "other"});
    Window.Pass(0.1);
    Ads().ShowRewardedVideo(AdCarousel, Note());
    CloseInterstitial();
    EXPECT_THAT(Service->Shown, testing::ElementsAre("film AdCarousel", "AdCarousel"));
    EXPECT_EQ(TakeAnswers(), Results(2, Success));
    EXPECT_EQ(Ear->Count("inter_instead_video_switch_mode"), 1);
    EXPECT_EQ(Reported("show_interstitial_instead_video_result", "result"), "Success");
}

TEST_F(AdsTest, RevenueIsReportedWhenItAddsUpToMoreThanACent) {
    Meet();
    // The revenue adds up to 0.004, 0.008 and then 0.012, which passes a cent for the first time.
    // The fourth impression doesn't reach the next one. Impressions without revenue aren't
    // counted, so 4 of the 8 are reported.
    for (const int cents : {0, 0, 1, 1}) {
        Service->OnImpression({.revenue = 0.004});
        Service->OnImpression({});
        Window.Pass(0.05);
        EXPECT_EQ(Ear->Count("total_monetization"), cents);
    }
    EXPECT_EQ(Ear->Count("ad_impression"), 4);
    EXPECT_EQ(Ear->Count("total_monetization_5_cent"), 0);
}

TEST_F(AdsTest, TheEmulatorsShowAdvertsAndJobsWithoutAService) {
    Files::Write(Folder / "ads.json", R"({"emulator": true, "answer": "none"})");
    // Takes the place of the service from the constructor, so it must come before Meet.
    Services::Use<AdMediation>(std::make_shared<LocalAds>(Folder));
    Remote["offerwall_config"] = R"({"IsEnabled": true})";
    Meet();
    ASSERT_TRUE(Ads().IsPlacementReadyAndAvailable(AdCarousel));
    Ads().ShowRewardedVideo(AdCarousel, Note());
    Ads().ShowRewardedVideo(AdCarousel, Note());
    // The first advert runs to its end by itself in this time and gives Success. The third is
    // closed by hand and gives Canceled.
    Window.Pass(2);
    Ads().ShowRewardedVideo(AdCarousel, Note());
    ASSERT_TRUE(Play("tap #CloseAdvert\npass 2\n"));
    EXPECT_EQ(TakeAnswers(), (Results{AlreadyShowing, Success, Canceled}));

    const int gems = Game::Player()->Gems();
    AdManager::OfferwallController().ShowOfferwall("Offerwall");
    ASSERT_TRUE(Play("tap #Job\n"));
    EXPECT_EQ(Game::Player()->Gems(), gems + 50);
}

TEST_F(AdsTest, TheWentOfflinePopupOffersAnAdvertForGems) {
    Meet();
    // The placement of the popup is locked until there is a second chat.
    Game::ChatsManager()->AddNewChat(*ChatsManager::GetInfoById("rafael"), ChatState::Online);
    const int gems = Game::Player()->Gems();
    ASSERT_TRUE(Play("wait StartGameScreen\npass 1\n"));
    Game::ScreenManager()->CreateScreen<CharWentOfflinePopup>()->ShowCharWentOfflinePopup({}, *Her);
    ASSERT_TRUE(Play("pass 1\ntap #Video\n"));
    Service->OnVideoRewarded();
    Service->OnVideoClosed();
    Window.Pass(0.1);
    EXPECT_EQ(Game::Player()->Gems(), gems + 5);
}

TEST(UsersWaterfallConfigTest, APriceBelongsToTheCheapestSegmentThatHoldsIt) {
    UsersWaterfallConfig config;
    config.IsEnabled = true;
    // The dearer segment stands first on purpose: the result must not depend on the order of the
    // rows. The limit belongs to its segment, so 5 is still "low", and 50 is above both and falls
    // to "Default".
    config.UserWaterfallSegments = {{"high", 20}, {"low", 5}};
    config.Initialize();
    for (const auto& [price, name] : {std::pair{3.f, "low"}, {5.f, "low"}, {10.f, "high"}, {50.f, "Default"}})
        EXPECT_EQ(config.GetSegmentByPrice(price).Name, name);
}

namespace {

class InterstitialsTest : public AdsTest {
protected:
    void StartWith(const std::string& rows, int idleSeconds = 0) {
        // `rows` is one or more JSON objects with commas between them. The doubled braces are
        // single ones after formatting.
        Remote["interstitial_ads_config"] =
            fmt::format(R"({{"InterstitialConfigs": [{}], "SecondsToDetectUserAsAFK": {}}})", rows, idleSeconds);
        Service->HasInterstitial = true;
        Meet();
    }
    /// An x for each request that has shown an interstitial.
    std::string Ask(int times) {
        std::string shown;
        for (int i = 0; i < times; ++i) {
            Ads().ShowInterstitial(AdPlacements::ChatSessionEndedInterstitial, Note(), false);
            // Read before a frame has passed, so an interstitial has to appear within the call to
            // count. It is then closed, or the next request would meet an advert that is still
            // showing.
            shown += Service->IsOnScreen ? 'x' : '.';
            if (Service->IsOnScreen) CloseInterstitial();
        }
        return shown;
    }
};

}  // namespace

TEST_F(InterstitialsTest, NoneInTheFirstWeekThenEveryThirdUpToTheCapAndNoneAfterAPurchase) {
    // Both rows name the same placement. The first one holds and the second is only logged: with
    // its frequency of 1 and no cap, each request would show one.
    StartWith(R"({"placementId": "ChatSessionEndedInterstitial", "frequency": 3, "maxPerSession": 3},
                 {"placementId": "ChatSessionEndedInterstitial", "frequency": 1, "maxPerSession": -1})");
    EXPECT_EQ(Ask(3), "...");
    // 168 hours are the seven days without interstitials. Then requests 3, 6 and 9 show one, and
    // the cap of three stops the 12th.
    Leap(TimeSpan::Hours(168));
    EXPECT_EQ(Ask(12), "..x..x..x...");
    EXPECT_THAT(Logged, testing::HasSubstr("Same placement config!"));
    Game::Player()->CommitPurchase(1);
    EXPECT_FALSE(Ads().IsInterstitialEnabled());
    Ask(1);
    EXPECT_EQ(Answers.back(), None);
}

TEST_F(InterstitialsTest, AnInterstitialWithoutACloseEventEndsAndTheNextWaitsForItsCooldown) {
    // The hours of 0 lift the wait of the first week, and -1 switches off both the counting of
    // requests and the cap. What remains is the cooldown of two minutes.
    StartWith(R"({"placementId": "ChatSessionEndedInterstitial", "frequency": -1, "maxPerSession": -1,
                  "ActivationCooldownHours": 0, "CooldownMinutes": 2})");
    Ads().ShowInterstitial(AdPlacements::ChatSessionEndedInterstitial, Note(), false);
    // The advert leaves the screen and no event follows; the manager notices this by itself and
    // ends with Success.
    Service->IsOnScreen = false;
    Window.Pass(4, 0.1);
    EXPECT_EQ(TakeAnswers(), Results{Success});
    EXPECT_FALSE(IsBlocked());
    EXPECT_EQ(Ask(1), ".");
    Leap(TimeSpan::Minutes(2));
    EXPECT_EQ(Ask(1), "x");
}

TEST_F(InterstitialsTest, AChatThatEndsBelowAnAdvertShowsNoSecondOne) {
    StartWith(R"({"placementId": "ChatSessionEndedInterstitial", "frequency": -1, "maxPerSession": -1,
                  "ActivationCooldownHours": 0})");
    Ads().ShowInterstitial(AdPlacements::ChatSessionEndedInterstitial, Note(), false);
    Ads().ShowInterstitial(AdPlacements::ChatSessionEndedInterstitial, Note(), false);
    // Only the second request has an answer; the first is still on the screen and keeps the input
    // blocked.
    EXPECT_EQ(TakeAnswers(), Results{AlreadyShowing});
    EXPECT_THAT(Logged, testing::Not(testing::HasSubstr("already showing")));
    EXPECT_TRUE(IsBlocked());
}

TEST_F(InterstitialsTest, AForcedOneThatFailsIsTriedAgainAndNeverCostsTheReward) {
    StartWith(R"({"placementId": "ForceInterstitialAfterRV", "frequency": -1, "maxPerSession": -1,
                  "ActivationCooldownHours": 0})");
    for (int i = 0; i < 3; ++i)
        Watch(AdCarousel);
    // The third video is followed by the forced interstitial, and its answer waits until that has
    // ended. The failure below releases the answer.
    EXPECT_EQ(Answers.size(), 2u);
    Service->OnInterstitialShowFailed();
    Window.Pass(0.1);
    // After a failure the next video brings the interstitial again, without waiting for two more
    // videos.
    Watch(AdCarousel);
    CloseInterstitial();
    for (int i = 0; i < 3; ++i)
        Watch(AdCarousel);
    // The seventh video waits behind the third forced interstitial, which is never closed. The
    // reload must still hand over its Success, so seven videos give seven results.
    Reload();
    EXPECT_EQ(std::ranges::count(Service->Shown, "ForceInterstitialAfterRV"), 3);
    EXPECT_EQ(TakeAnswers(), Results(7, Success));
}

TEST_F(InterstitialsTest, TheIdleInterstitialNeedsFocusAndNoOtherAdvertOrProfile) {
    StartWith(
        R"({"placementId": "AfkInterstitial", "frequency": 1, "maxPerSession": -1, "ActivationCooldownHours": 0})", 10);
    // Three waits far longer than the ten idle seconds show nothing: without focus, during a video
    // and above a profile. Only the last wait, with focus and neither of the two, brings the
    // interstitial.
    Window.SetFocus(false);
    Window.Pass(30, 0.5);
    Window.SetFocus(true);
    // Asked for before a frame passes with the focus back, so the idle time can't run out in
    // between.
    Ads().ShowRewardedVideo(AdCarousel, Note());
    Window.Pass(30, 0.5);
    Service->OnVideoClosed();
    EXPECT_EQ(Service->Shown.size(), 1u);
    ProfileScreen* profile = ProfileScreen::Show(*ChatsManager::GetInfoById("rafael"));
    Window.Pass(30, 0.5);
    EXPECT_EQ(Service->Shown.size(), 1u) << "no interstitial above a profile";
    profile->CloseScreen();
    Window.Pass(20, 0.5);
    EXPECT_THAT(Service->Shown, testing::ElementsAre("film AdCarousel", "AfkInterstitial"));
}
