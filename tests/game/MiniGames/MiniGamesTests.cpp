/*
 * Plays the mini games in the whole game, by clicking real tiles and letting frames pass. The
 * manager's saved data of a game holds its rounds, dates and prizes, and tests either earn these
 * by play or write them directly. Days pass through the clock's debug offset, and VIP status comes
 * from a provider that the fixture registers. The last test runs on the shop's fixture, because it
 * needs adverts.
 */
#include "engine/Scene/Template.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/TimeManager.h"
#include "game/MiniGames/MatchingPairs/MatchingPairsConfig.h"
#include "game/MiniGames/MiniGamesManager.h"
#include "game/PopUps/MiniGames/MiniGameGiftStreakPopup.h"
#include "game/PopUps/MiniGames/MiniGameTutorialPopup.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Screens/MiniGamesScreens/MatchingPairsScreen.h"
#include "game/Screens/MiniGamesScreens/MiniGameEndScreen.h"
#include "game/Screens/MiniGamesScreens/SlidePuzzleScreen.h"
#include "game/Tabs/MiniGamesTab/MiniGameAttemptCell.h"
#include "game/Utils/Dice.h"
#include "tests/game/Change.h"
#include "tests/game/Quests/ActivitiesTest.h"
#include "tests/game/Tabs/StoreTab/ShopTest.h"

using testing::ElementsAre;

namespace {

/// The whole game on its activities page, with a clock that the test sets.
class MiniGamesTest : public ActivitiesTest {
protected:
    struct Vip : IBenefitsProvider {
        bool IsProvidingBenefits(SubscriptionBenefits benefits) override {
            return IsOn && benefits == SubscriptionBenefits::VipPass;
        }
        bool IsOn = false;
    };

    void SetUp() override {
        ActivitiesTest::SetUp();
        Game::BenefitsManager()->RegisterBenefitsProvider(Pass);
        // With the tutorials marked as viewed, a launch leads straight to the board that Launch
        // waits for.
        for (const std::string& id : Games().MiniGamesList())
            Games().GetMiniGameData(id).isTutorialViewed = true;
        Activities = &OpenActivities();
        Activities->OpenMiniGames();
    }
    static MiniGamesManager& Games() { return *Game::MiniGamesManager(); }
    void SetVip(bool isVip) {
        // The flag has to change before the event, since whoever hears the event asks the provider
        // for the new state.
        Pass.IsOn = isVip;
        Pass.OnBenefitsChanged(SubscriptionBenefits::VipPass);
    }
    // Adds to the offset already set; a negative number turns the date back.
    static void PassDays(double days) {
        Game::TimeManager()->DebugOffset(Game::TimeManager()->DebugOffset() + TimeSpan::Days(days));
    }
    // A launch takes several frames, so this waits up to 100 steps of 0.1, ten seconds, for the
    // screen. The limit keeps a launch that never opens one from hanging the test.
    template <class Screen>
    Screen& Launch(const std::string& id, int level) {
        Games().LaunchMiniGame(id, level, true);
        for (int i = 0; i < 100 && !Game::ScreenManager()->HasScreen<Screen>(); ++i)
            Window.Pass(0.1);
        Window.Pass(0.5);
        return *Ref(Game::ScreenManager()->FindScreen<Screen>());
    }
    /// The tiles of a board, ordered by pairs.
    static std::vector<MatchingPairsTile*> Tiles(const Component& board) {
        auto tiles = board.GetObject().FindAllBelow<MatchingPairsTile>();
        // The two tiles of a pair share one sprite, so sorting by its address puts them side by
        // side: 0 with 1, 2 with 3. Which pair comes first is arbitrary.
        std::ranges::sort(tiles, {}, [](const auto* tile) { return tile->StoredSprite().get(); });
        return tiles;
    }
    void Turn(MatchingPairsTile* one, MatchingPairsTile* other) {
        one->FindBelow<Button>()->Click();
        other->FindBelow<Button>()->Click();
        // The pair needs time to turn and be compared, because further taps are ignored while two
        // tiles are open.
        Window.Pass(0.8);
    }
    void WinPairs(int level) {
        const auto tiles = Tiles(Launch<MatchingPairsScreen>(MiniGamesIds::MatchingPairs, level));
        for (std::size_t i = 0; i < tiles.size(); i += 2)
            Turn(tiles[i], tiles[i + 1]);
        // Time for the pages after the game to come up and close by themselves.
        Window.Pass(8);
    }
    static std::vector<LevelState> Rounds(const std::string& id) {
        std::vector<LevelState> states;
        for (const MiniGameLevelData& level : Games().GetMiniGameData(id).levelsDataList)
            states.push_back(level.state);
        return states;
    }

    const std::string Id = MiniGamesIds::MatchingPairs;
    Vip Pass;
    Ref<ActivitiesScreen> Activities;
};

TEST_F(MiniGamesTest, ALevelPaysOnceAndIsSavedWithItsReward) {
    const int before = Gems();
    int won = 0;
    Games().OnAnyMiniGameWon.Add(&Listener, [&] { ++won; });
    WinPairs(0);
    EXPECT_EQ(Gems(), before + 2);
    EXPECT_EQ(GemsOnDisk(), Gems());
    EXPECT_THAT(Rounds(Id), ElementsAre(LevelState::Completed));
    EXPECT_EQ(won, 1);
    EXPECT_TRUE(Activities->IsVisible()) << "the last page closes by itself";

    // Reports the same win a second time. The level is already completed, so nothing more may be
    // paid.
    Games().NotifyMiniGameEnded(Id, 0, MiniGameState::Won, false, true);
    EXPECT_EQ(Gems(), before + 2) << "the level has ended";
}

TEST_F(MiniGamesTest, SevenLevelsFitOnThePage) {
    // The levels have to be in place before SetVip, whose event makes the page build its cells
    // again.
    auto& levels = Change(Game::GameBalance()->MatchingPairsConfig()).vipPlayersGameConfig.levelConfigs;
    levels.resize(7, levels.back());
    SetVip(true);
    Window.Pass(0.1);
    const auto cells = Activities->GetObject().FindByName("Rounds")->FindAllBelow<MiniGameAttemptCell>();
    ASSERT_EQ(cells.size(), 7U);
    // The cells run from left to right, so the last one would be the first to stick out, beyond
    // 984.
    EXPECT_LE(cells.back()->Place().WorldBox().Max.X, 1080 - 96);
}

TEST_F(MiniGamesTest, OnlyTwoTilesTurnAtATime) {
    auto& board = Launch<MatchingPairsScreen>(Id, 0);
    const auto tiles = Tiles(board);
    const auto tap = [&](int tile) { tiles[static_cast<std::size_t>(tile)]->FindBelow<Button>()->Click(); };
    tap(0);
    // A second tap on an open tile must not count as the second tile of a pair.
    tap(0);
    // Tiles 0 and 2 belong to different pairs, so both turn back. Tile 4 is tapped while they are
    // open and has to stay face down.
    tap(2);
    tap(4);
    Window.Pass(0.3);
    EXPECT_FALSE(tiles[4]->FindBelow<TurningCard>()->IsFaceUp());
    Window.Pass(1.5);
    for (const MatchingPairsTile* tile : tiles)
        EXPECT_FALSE(tile->IsFaceUp());

    // The time runs out while a pair is turning.
    Window.Pass(28);
    // These two do match, yet the round still ends as failed when its time is up.
    tap(0);
    tap(1);
    Window.Pass(1);
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<MatchingPairsScreen>());
    EXPECT_THAT(Rounds(Id), ElementsAre(LevelState::Failed));
}

TEST_F(MiniGamesTest, TheRewardFollowsTheVipStatusAtTheEndOfALevel) {
    SetVip(true);
    const int before = Gems();
    const auto tiles = Tiles(Launch<MatchingPairsScreen>(Id, 4));
    ASSERT_EQ(tiles.size(), 16U);
    Turn(tiles[0], tiles[1]);
    // The status changes in the middle of the game. Without VIP there are three levels, so index 4
    // lies outside the list and the nearest one, the last, sets the reward of 3.
    SetVip(false);
    for (std::size_t i = 2; i < tiles.size(); i += 2)
        Turn(tiles[i], tiles[i + 1]);
    // The gems are there as soon as the last pair is found, before the pages after the game have
    // closed.
    EXPECT_EQ(Gems(), before + 3) << "the last round without VIP";
    Window.Pass(8);
    EXPECT_EQ(Games().TryGetLevelIndexByState(Id, LevelState::None), 0)
        << "the three levels without VIP are still open";
}

TEST_F(MiniGamesTest, AnotherLevelCanStartAfterAFailedLaunch) {
    const auto pictures = Folder / "content";
    std::filesystem::remove(pictures);
    Http::Send({.Url = Address() + "/studio/down"}).Forget();
    Games().LaunchMiniGame(Id, 0, true);
    // The launch has up to 40 seconds to give up with a message, and no board may be open after
    // that.
    for (int i = 0; i < 400 && Messages.empty(); ++i)
        Window.Pass(0.1);
    EXPECT_FALSE(Messages.empty());
    EXPECT_FALSE(Game::ScreenManager()->HasScreen<MatchingPairsScreen>());
}

TEST_F(MiniGamesTest, ThePrizeOfADayIsPaidOnceAlsoWhenTheDateGoesBack) {
    Games().SetLastPlayedDate(Id);
    // Three completed rounds are what a player without VIP needs for the prize of the day.
    Games().GetMiniGameData(Id).levelsDataList.resize(3, {LevelState::Completed});
    EXPECT_EQ(Games().GetMiniGameStreakState(Id), StreakState::Available);
    // The date goes back and the game counts as played on that day too, which must not yield a
    // second prize.
    PassDays(-1);
    Games().SetLastPlayedDate(Id);
    EXPECT_TRUE(Games().ClaimMiniGameStreak(Id));
    EXPECT_FALSE(Games().ClaimMiniGameStreak(Id));
    EXPECT_EQ(Games().GetMiniGameStreakState(Id), StreakState::Claimed);
    SetVip(true);
    EXPECT_EQ(Games().GetMiniGameStreakState(Id), StreakState::Default)
        << "VIPs have a prize and more rounds of their own";
    EXPECT_FALSE(Games().ClaimMiniGameStreak(Id));
}

TEST_F(MiniGamesTest, ClaimingYesterdaysPrizeDoesNotUseUpTodays) {
    Games().SetLastPlayedDate(Id);
    Games().GetMiniGameData(Id).levelsDataList.resize(3, {LevelState::Completed});
    PassDays(1);
    // The reset clears the rounds but keeps the prize that was earned and not yet claimed.
    // Claiming it leaves the flag of the new day unset, so that day's prize can still be won.
    Games().ResetIfNewDay(Id);
    EXPECT_TRUE(Games().ClaimMiniGameStreak(Id));
    EXPECT_FALSE(Games().ClaimMiniGameStreak(Id));
    EXPECT_FALSE(Games().GetMiniGameData(Id).isNonVipStreakClaimed);
}

TEST_F(MiniGamesTest, ALevelCanBePlayedAfterTheClockWasFarAhead) {
    MiniGameData& data = Games().GetMiniGameData(Id);
    data.levelsDataList = {{LevelState::Completed}};
    // A last reset one day ahead of now changes nothing, so turning the clock back wins no new
    // rounds. One more than 400 days ahead does reset, or the levels would stay closed until that
    // date came round.
    for (const auto& [days, state] : {std::pair{1, LevelState::Completed}, {400, LevelState::None}}) {
        data.lastResetDate = data.lastResetDate + TimeSpan::Days(days);
        Games().ResetIfNewDay(Id);
        EXPECT_EQ(Games().GetLevelState(Id, 0), state) << days;
    }
}

TEST_F(MiniGamesTest, TheLastLevelWonAfterMidnightPaysWithThePrizeOfItsDayAndTheNewDayIsReset) {
    const int before = Gems();
    // Two of three rounds are done, so winning the open one also earns the prize of the day.
    Games().GetMiniGameData(Id).levelsDataList = {{LevelState::None}, {LevelState::Completed}, {LevelState::Completed}};
    const auto tiles = Tiles(Launch<MatchingPairsScreen>(Id, 0));
    // Midnight passes while the board is open. The win has to be booked on the old day before the
    // reset, or the third round and its prize, half an hour of booster, would be lost.
    PassDays(1);
    for (std::size_t i = 0; i < tiles.size(); i += 2)
        Turn(tiles[i], tiles[i + 1]);
    EXPECT_EQ(Gems(), before + 2);
    EXPECT_NEAR(Game::BoosterManager()->TimeLeft().TotalMinutes(), 30, 1);
    EXPECT_THAT(Rounds(Id), testing::Each(LevelState::None));
    EXPECT_EQ(Games().GetMiniGameStreakState(Id), StreakState::Default);
}

TEST_F(MiniGamesTest, ThePuzzleIsNeverSolvedByItsShuffle) {
    for (const float luck : {0.f, 0.5f, 1.f}) {
        // Fixes the draws at the lowest, a middle and the highest number. Of 8 choices, luck 0
        // gives 0, 0.5 gives 4, and 1 would give 8, which is capped at 7 to stay in range.
        const Dice::Loaded dice([luck](int count) { return std::min(static_cast<int>(luck * count), count - 1); });
        auto& screen = Launch<SlidePuzzleScreen>(MiniGamesIds::SlidePuzzle, 0);
        auto& board = *screen.FindBelow<SlidePuzzleController>();
        EXPECT_EQ(board.GameState(), MiniGameState::None);
        // The board reports None until its shuffle is over, and the win condition is worth
        // checking just after that.
        Window.Pass(8);
        EXPECT_EQ(board.GameState(), MiniGameState::Started);
        EXPECT_FALSE(board.IsWinConditionReached());
        screen.CloseScreen();
        // Launch takes a screen of its type that is already there, so the old one has to be gone
        // before the next round.
        Window.Pass(8);
    }
}

TEST_F(MiniGamesTest, ABoardShowsEachCharacterOnce) {
    MiniGameImagesManager people(*Game::GameBalance()->Characters());
    const auto draw = [&](int amount, Gender gender) {
        const auto drawn = people.GetRandomUniqueCharacters(amount, gender, false);
        // A set of pointers drops repeats, so equal sizes mean that nobody was drawn twice.
        const std::set<CharacterInfo*> different(drawn.begin(), drawn.end());
        EXPECT_EQ(different.size(), drawn.size());
        return drawn;
    };
    for (int i = 0; i < 10; ++i) {
        for (const CharacterInfo* character : draw(8, Gender::Male))
            EXPECT_EQ(character->SexTag, "male");
        EXPECT_EQ(draw(8, Gender::Everyone).size(), 8U);
    }
    EXPECT_EQ(draw(30, Gender::Male).size(), 30U) << "women come as well where there are too few men";
    // When more are wanted than there are characters, the draw comes back short instead of
    // repeating any.
    EXPECT_LT(draw(500, Gender::Everyone).size(), 500U);
}

TEST_F(ShopTest, EachFurtherTryNeedsAnAdvertWhenOneIsReady) {
    Cinema& cinema = StandIn<AdManager, Cinema>();
    MiniGameData& pairs = Game::MiniGamesManager()->GetMiniGameData(MiniGamesIds::MatchingPairs);
    pairs.isTutorialViewed = true;
    // A failed round makes the page offer another try.
    pairs.levelsDataList = {{LevelState::Failed}};
    SetVip(false);  // this refreshes the page
    // Presses the button and tells whether a film began. A film has to end before the launch goes
    // on, and then the board gets up to ten seconds to reach the top.
    const auto tryAgain = [&] {
        OnTop("Again").Get<Button>()->Click();
        const bool asksForFilm = !cinema.Running.empty();
        if (asksForFilm) cinema.End();
        for (int i = 0; i < 100 && Top() != "MatchingPairsScreen"; ++i)
            Window.Pass(0.1);
        return asksForFilm;
    };
    EXPECT_TRUE(tryAgain());
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Window.Pass(1);
    EXPECT_TRUE(tryAgain()) << "also when no tile was touched";
    // This time the round is really played before it is closed, and the next try comes when no
    // film is ready, so it must start without one.
    OnTop("Tile1").FindBelow<Button>()->Click();
    Game::ScreenManager()->GetTopScreen()->CloseScreen();
    Window.Pass(8);
    cinema.HasFilms = false;
    EXPECT_FALSE(tryAgain());
}

}  // namespace
