/*
 * Checks the rules for the settings of the two mini games, starting from the packaged values. The
 * fixture parses them anew for a test, so tests may spoil them freely. Most checks change one
 * member of a level, compare the reason that IsValid gives, and put the old value back.
 */
#include "engine/Assets/Resources.h"
#include "engine/Core/Json.h"
#include "engine/Core/RecordJson.h"
#include "game/MiniGames/MatchingPairs/MatchingPairsConfig.h"
#include "game/MiniGames/SlidePuzzle/SlidePuzzleConfig.h"
#include "game/PopUps/MiniGames/SlidePuzzleMiniGameTutorialPopup.h"
#include "tests/game/Managers/RemoteConfig/StudioTest.h"

using testing::HasSubstr;

namespace {

class MiniGamesConfigTest : public StudioTest {
protected:
    MiniGamesConfigTest() {
        const Json packaged = ParseJson(Resources::ReadText("Settings/MiniGamesConfigAsset"));
        FromJson(packaged["matchingPairsConfig"], Pairs);
        FromJson(packaged["slidePuzzleConfig"], Puzzle);
    }
    static std::string Fault(const GameTypeConfig& config) {
        std::string reason;
        EXPECT_EQ(config.IsValid(reason), reason.empty());
        return reason;
    }
    /// The fault after a change of one member of the first level.
    template <class Level, class Value>
    static std::string FaultWith(const GameTypeConfig& config, Level& level, Value Level::* member, Value value) {
        // The level must be part of the config, since the config is what gets checked. Value is
        // deduced from the member pointer, which is why callers can pass a bare braced list. The
        // old value is restored so that one fault can't hide the next.
        const Value before = std::exchange(level.*member, value);
        const std::string fault = Fault(config);
        level.*member = before;
        return fault;
    }

    MatchingPairsConfig Pairs;
    SlidePuzzleConfig Puzzle;
};

TEST_F(MiniGamesConfigTest, PackagedValuesAreValidAndVipsHaveMore) {
    for (const GameTypeConfig* config : {static_cast<GameTypeConfig*>(&Pairs), static_cast<GameTypeConfig*>(&Puzzle)}) {
        EXPECT_EQ(Fault(*config), "");
        EXPECT_GT(config->GetLevelsCount(true), config->GetLevelsCount(false));
    }
}

TEST_F(MiniGamesConfigTest, ABoardThatCannotBePlayedIsRefused) {
    using Level = MatchingPairsConfig::LevelConfig;
    Level& pairs = Pairs.nonVipPlayerGameConfig.levelConfigs[0];
    // Tiles come in pairs, so a board needs an even number of them.
    EXPECT_THAT(FaultWith(Pairs, pairs, &Level::gameFieldWidth, 3), HasSubstr("odd"));
    for (const int width : {0, -2, 100000})  // a product of two negative sides is even, too
        EXPECT_THAT(FaultWith(Pairs, pairs, &Level::gameFieldWidth, width), HasSubstr("out of range"));
    EXPECT_THAT(FaultWith(Pairs, pairs, &Level::rewards, {}), HasSubstr("rewards is null or empty"));
    // Two rewards of one type are refused even though their amounts differ.
    const std::vector<Reward> twice{{CurrencyType::Gems, 1}, {CurrencyType::Gems, 2}};
    EXPECT_EQ(FaultWith(Pairs, pairs, &Level::rewards, twice),
              "Invalid nonVipPlayerGameConfig! Level config with index 0 have more than 1 reward of type Gems.");

    // The resize may move the levels in memory, so the reference to the first one must not be used
    // after it.
    Pairs.nonVipPlayerGameConfig.levelConfigs.resize(12, pairs);
    EXPECT_EQ(Fault(Pairs), "") << "a day may have many rounds of pairs";

    SlidePuzzleConfig::Level& puzzle = Puzzle.vipPlayerGameConfig.levels[0];
    EXPECT_EQ(FaultWith(Puzzle, puzzle, &SlidePuzzleConfig::Level::fieldHeight, 1),
              "Vip levels level [0] height must be at least 2. Current height: 1");
    EXPECT_THAT(FaultWith(Puzzle, puzzle, &SlidePuzzleConfig::Level::timeSeconds, 0), HasSubstr("must be positive"));
    EXPECT_THAT(FaultWith(Puzzle, puzzle, &SlidePuzzleConfig::Level::rewards, {{CurrencyType::Gems, 0}}),
                HasSubstr("0 or less"));
    // Unlike pairs, which accept 12 levels above, the puzzle stops at 7. The reference to the
    // first level is spent here too.
    Puzzle.vipPlayerGameConfig.levels.resize(8, puzzle);
    EXPECT_EQ(Fault(Puzzle), "Vip levels count if more than 7: 8");
    Puzzle.isEnabled = false;
    EXPECT_EQ(Fault(Puzzle), "") << "a disabled game needs no levels";
}

TEST_F(MiniGamesConfigTest, AnIndexOutsideTheListGivesTheNearestLevel) {
    // Addresses are compared, as two levels may well hold equal values. Both calls report an error
    // besides giving a level.
    EXPECT_EQ(&Pairs.GetLevel(true, 9), &Pairs.vipPlayersGameConfig.levelConfigs.back());
    EXPECT_EQ(&Puzzle.GetLevel(false, -1), &Puzzle.nonVipPlayerGameConfig.levels.front());
    EXPECT_EQ(Errors.size(), 2U);
}

TEST_F(MiniGamesConfigTest, TheMovesOfTheTutorialSolveItsPuzzle) {
    auto places = SlidePuzzleMiniGameTutorialPopup::InitialPlaces();
    for (const int tile : SlidePuzzleMiniGameTutorialPopup::SolutionMoves) {
        // An entry holds the cell of its tile, and the last entry is the gap. On a board three
        // cells wide, cells 5 and 8 touch (same column, next row), while 2 and 3 don't: they are
        // two columns and one row apart, which gives 3.
        const int from = places[static_cast<std::size_t>(tile)], gap = places.back();
        EXPECT_EQ(std::abs(from % 3 - gap % 3) + std::abs(from / 3 - gap / 3), 1) << "tile " << tile;
        std::swap(places[static_cast<std::size_t>(tile)], places.back());
    }
    // The cells are all different, so sorted means that each tile lies on the cell of its own
    // number and the gap is last.
    EXPECT_TRUE(std::ranges::is_sorted(places));
}

}  // namespace
