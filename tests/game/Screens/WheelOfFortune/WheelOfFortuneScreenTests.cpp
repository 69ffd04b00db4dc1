/*
 * Tests the daily wheel: what a turn costs and pays, who gets a free one, and what a film brings.
 * SetUp opens the wheel for a VIP, and the tests press buttons by name on the top screen. The
 * reward is paid when the button is pressed, and the turning only shows it, so the gems can be
 * checked at once. Loaded dice fix where the wheel stops.
 */
#include "engine/Assets/Resources.h"
#include "game/Managers/MiniGames/WheelOfFortuneManager.h"
#include "game/Screens/WheelOfFortune/WheelOfFortuneScreen.h"
#include "game/Utils/Dice.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

namespace {

/// The daily wheel is open. With `Last` as luck it stops at its largest reward, 150 gems.
struct WheelOfFortuneScreenTest : ShopTest {
    void SetUp() override {
        ShopTest::SetUp();
        SetVip(true);  // without rewarded videos
        Game::WheelOfFortuneManager()->OpenScreen();
        Window.Pass(1);
    }
    static bool IsShown(std::string_view name) { return OnTop(name).IsActive(); }
    static void Press(std::string_view name) { OnTop(name).Get<Button>()->Click(); }
    static int Gems() { return Game::Player()->Gems(); }
    /// Always the last petal.
    static int Last(int count) { return count - 1; }
};

}  // namespace

TEST_F(WheelOfFortuneScreenTest, TheRewardIsPaidBeforeTheWheelTurns) {
    SetGems(40);
    const Dice::Loaded luck(&Last);
    Press("ForFree");
    // 40 + 150 = 190, before any time has passed.
    EXPECT_EQ(Gems(), 190);
    Press("ForFree");
    EXPECT_EQ(Gems(), 190) << "it is turning already";
    EXPECT_FALSE(IsShown("Bar"));

    Restart();
    EXPECT_EQ(Gems(), 190) << "a kill loses nothing";
    SetVip(false);
    EXPECT_FALSE(Game::WheelOfFortuneManager()->IsFreeSpinAvailable());
    Game::WheelOfFortuneManager()->OpenScreen();
    Window.Pass(1);
    Press("ForGems");
    // The turn costs 30 gems and brings 150: 190 - 30 + 150 = 310.
    EXPECT_EQ(Gems(), 310);
    Window.Pass(5);
    EXPECT_EQ(Top(), "AnimatedRewardPopup");
    Press("Complete");
    Window.Pass(4);
    EXPECT_TRUE(IsShown("ForGems"));

    // One gem less than the price.
    SetGems(29);
    Press("ForGems");
    EXPECT_EQ(Gems(), 29) << "the mini store has opened instead";
    EXPECT_NE(Top(), "WheelOfFortuneScreen");
}

TEST_F(WheelOfFortuneScreenTest, ItGoesOnAfterAnotherScreenWasOpenAboveIt) {
    const Dice::Loaded luck(&Last);
    Press("ForFree");
    Game::ScreenManager()->CreateScreen("ActivitiesScreen");
    // Long enough for the turn to end under the other screen. The wheel must be ready again when
    // it is back on top.
    Window.Pass(6);
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Window.Pass(1);
    EXPECT_EQ(Top(), "WheelOfFortuneScreen");
    EXPECT_TRUE(IsShown("ForFree")) << "a VIP has a second free turn";
    // No pass follows, so the open wheel has to change its buttons at once.
    SetVip(false);
    EXPECT_FALSE(IsShown("ForFree")) << "other players have only one";
    EXPECT_TRUE(IsShown("ForGems"));
}

TEST_F(WheelOfFortuneScreenTest, OnlyACancelledVideoBringsNoSpin) {
    using enum AdvertisementResult;
    Cinema& cinema = StandIn<AdManager, Cinema>();
    // The cancelled film comes first, because it must leave the button for the second round. The
    // failed one starts the wheel, which would hide it.
    for (const auto result : {Canceled, Failure}) {
        SetVip(false);
        ASSERT_TRUE(IsShown("ForFilm")) << NameOf(result);
        EXPECT_FALSE(IsShown("ForFree"));
        Press("ForFilm");
        cinema.End(result);
        EXPECT_EQ(IsShown("SpinWords"), result == Failure) << NameOf(result);
    }
}

TEST_F(WheelOfFortuneScreenTest, AWatchedVideoCountsAfterTheWheelWasClosed) {
    Cinema& cinema = StandIn<AdManager, Cinema>();
    SetVip(false);
    Press("ForFilm");
    // Closed before the film ends, so the earned turn can't be kept by the screen. A new wheel
    // offers it as a free one.
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    cinema.End();
    Game::WheelOfFortuneManager()->OpenScreen();
    Window.Pass(1);
    EXPECT_TRUE(IsShown("ForFree"));
    EXPECT_FALSE(IsShown("ForFilm"));
}

TEST_F(WheelOfFortuneScreenTest, AWheelWithTooFewSectorsClosesAtOnce) {
    Json values = ParseJson(Resources::ReadText("Settings/BalanceConfig")).at("WheelOfFortuneConfig");
    // Removes the eighth reward from the game's own settings, so the wheel has a sector too few
    // and is otherwise unchanged.
    values["rewards"].erase(7);
    Configure("wheel_of_fortune_config", values.dump());
    // The manager still offers the wheel; it is the opened screen that goes away.
    EXPECT_TRUE(Game::WheelOfFortuneManager()->IsEnabled());
    Game::WheelOfFortuneManager()->OpenScreen();
    Window.Pass(1);
    EXPECT_NE(Top(), "WheelOfFortuneScreen");
}
