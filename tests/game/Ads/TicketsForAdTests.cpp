/*
 * Checks when leaving a screen brings up the popup that gives a reward for an advert, and what it
 * pays. The manager is asked directly through Leave, or by closing real screens. Its decision
 * depends on the number of closes, the delay since its last offer, VIP and whether a film is
 * available.
 */
#include "game/Ads/TicketsForAdManager.h"
#include "game/Chat/ChatScreen.h"
#include "game/Managers/ScreenManager/ScreenIds.h"
#include "game/PopUps/Ads/TicketsForAdPopup.h"
#include "game/PopUps/Store/DontMissOutPopup.h"
#include "game/Screens/People/ProfileScreen.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

/// The second day, with an advert always available, and an offer at every second close of a profile.
struct TicketsForAdTest : ShopTest {
    void SetUp() override {
        ShopTest::SetUp();
        Game::TimeManager()->KeepBetweenLaunches(true);
        Skip(TimeSpan::Days(1));
        // Of the four rewards only PhotoTickets and VoiceTickets can be given; currency 99 and the
        // amount of 0 must be passed over. A frequency of -1 offers at the first close already,
        // and 0 never does. The profile's id is in lower case, yet still has to match.
        Configure("tickets_for_ad_config", R"({"version": {"major": 9, "minor": 0, "patch": 0}, "isEnabled": true,
            "rewards": [{"currency": "PhotoTickets", "amount": 5}, {"currency": 99, "amount": 1},
                        {"currency": "Gems", "amount": 0}, {"currency": "VoiceTickets", "amount": 3}],
            "popupPlacements": [{"screenId": "ActivitiesScreen", "adPlacementId": "MiniGamesExit", "frequency": -1},
                                {"screenId": "profilescreen", "adPlacementId": "CharacterProfileExit", "frequency": 2},
                                {"screenId": "ChatScreen", "adPlacementId": "ChatExit", "frequency": 0}]})");
        Films = &StandIn<AdManager, Cinema>();
        Begin();
    }
    // Builds a new manager over the same storage, so a second call shows what was kept only in
    // memory.
    void Begin() {
        Tickets = &Game::Instance()->Build<TicketsForAdManager>(
            *Game::GameBalance()->GetConfig<TicketsForAdConfig>(TicketsForAdConfig::Key), *Game::Storage(),
            *Game::TimeManager(), *Game::SolvencyCohortManager(), *Films);
    }
    bool Leave() const { return Tickets->TryShowPopup(ScreenIds::ProfileScreen); }
    void Close() {
        Game::ScreenManager()->GetTopScreen()->CloseScreen();
        // The second close comes before any time passes. If it moved the reward on too, the two
        // usable rewards would be back at PhotoTickets.
        Game::ScreenManager()->GetTopScreen()->CloseScreen();
        Window.Pass(1);
    }

    Ref<Cinema> Films;
    Ref<TicketsForAdManager> Tickets;
};

}  // namespace

TEST_F(TicketsForAdTest, IsOfferedEverySecondTimeWithADelayAndTheNextReward) {
    EXPECT_FALSE(Leave());
    EXPECT_TRUE(Leave());
    EXPECT_EQ(Tickets->GetActualReward(), Reward(CurrencyType::PhotoTickets, 5));
    Close();
    EXPECT_EQ(Tickets->GetActualReward(), Reward(CurrencyType::VoiceTickets, 3)) << "once, however often it is closed";
    Skip(TimeSpan::Minutes(4));
    EXPECT_FALSE(Leave());
    EXPECT_FALSE(Leave());
    Skip(TimeSpan::Minutes(1));
    Films->HasFilms = false;
    EXPECT_FALSE(Leave());
    Films->HasFilms = true;
    EXPECT_FALSE(Leave()) << "only now they count again";
    // A try as VIP isn't counted: if it were the second close, the next one would be refused.
    SetVip(true);
    EXPECT_FALSE(Leave());
    SetVip(false);
    EXPECT_TRUE(Leave());

    OnTop("Watch").Get<Button>()->Click();
    Films->End(AdvertisementResult::Canceled);
    EXPECT_EQ(Top(), "TicketsForAdPopup");
    OnTop("Watch").Get<Button>()->Click();
    // The popup closes before the film ends, but the film still pays the 3 VoiceTickets it was
    // started for.
    Close();
    Films->End();
    EXPECT_EQ(Game::CurrenciesManager()->GetAmount(CurrencyType::VoiceTickets), 3) << "what was shown";
    Restart();
    EXPECT_EQ(Game::CurrenciesManager()->GetAmount(CurrencyType::VoiceTickets), 3);
    EXPECT_FALSE(Game::TicketsForAdManager()->TryShowPopup(ScreenIds::ChatScreen)) << "never there";
}

TEST_F(TicketsForAdTest, TheDelayIsNotSharedAndNotSaved) {
    EXPECT_FALSE(Leave());
    DontMissOutPopup::TryShow();
    EXPECT_EQ(Top(), "DontMissOutPopup");
    EXPECT_TRUE(Leave());
    // The new manager counts from the start, and its second close is offered though no time has
    // passed since the last popup.
    Begin();
    EXPECT_FALSE(Leave());
    EXPECT_TRUE(Leave());
}

TEST_F(TicketsForAdTest, TheActivitiesOfferThemOnlyFromTheGamesTab) {
    Game::ScreenManager()->CreateScreen("ActivitiesScreen");
    Window.Pass(1);
    ASSERT_TRUE(Play("tap #Back"));
    EXPECT_EQ(Top(), "TicketsForAdPopup");
}

TEST_F(TicketsForAdTest, TheOfferWaitsBelowAScreenThatOpensNext) {
    ProfileScreen::Show(Match("maren"))->CloseScreen();
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<TicketsForAdPopup>());
    ProfileScreen::Show(Match("maren"))->CloseScreen();
    // This screen opens before the popup of the second close is shown, so the popup has to wait
    // until it's closed.
    BaseScreen& next = Game::ScreenManager()->CreateScreen("ActivitiesScreen");
    Window.Pass(1);
    EXPECT_EQ(Top(), "ActivitiesScreen");
    next.CloseScreen();
    Window.Pass(1);
    EXPECT_EQ(Top(), "TicketsForAdPopup");
}
