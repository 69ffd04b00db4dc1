/*
 * Starts the whole game with and without its debug scene and follows what the debug tools leave
 * behind. The scene is picked through a static template name before `Begin`, and the log is judged
 * by the files found in the test's folder. The log test drives a `LogManager` of its own through
 * its whole life: before it starts, while threads write, after its end, and after its files are
 * erased.
 */
#include "engine/Core/Files.h"
#include "game/Cheats/CheatsManager.h"
#include "game/Cheats/ChooseServerEnv.h"
#include "game/GameScene.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LogManager/LogManager.h"
#include "game/Network/ServerEnvironment.h"
#include "tests/game/WholeGameTest.h"

#include <thread>

namespace {

class DebugLayerTest : public WholeGameTest {
protected:
    // The template is static and outlives the test, so it is put back here; otherwise the next
    // game in this process would start with the debug scene.
    ~DebugLayerTest() override { GameScene::Template = GameScene::Ordinary; }

    std::filesystem::path LogFolder() const { return Folder / "logs"; }
    // A log that doesn't exist reads as no lines, so a missing file shows up as a failed count,
    // not as a crash.
    std::vector<std::string> Lines() const {
        std::istringstream text(Files::Read(LogFolder() / "log.txt").value_or(""));
        std::vector<std::string> lines;
        for (std::string line; std::getline(text, line);)
            lines.push_back(line);
        return lines;
    }
};

}  // namespace

TEST_F(DebugLayerTest, AnOrdinaryStartHasNoMenusAndWritesNoLog) {
    Begin();
    Window.Pass(3);
    EXPECT_FALSE(Game::CheatsManager());
    EXPECT_FALSE(Game::LogManager());
    EXPECT_FALSE(Game::Instance()->FindBelow<CheatsManager>());
    EXPECT_FALSE(std::filesystem::exists(LogFolder()));
}

TEST_F(DebugLayerTest, TheChooserComesOnceAndChangesNothing) {
    GameScene::Template = "Prefabs/Debug/DebugScene";
    Begin();
    Window.Pass(1);
    auto* chooser = Game::ScreenManager()->FindScreen<ChooseServerEnv>();
    ASSERT_TRUE(chooser);
    // Switching the toggles must leave the environment at prod, which is checked before the
    // chooser is closed.
    for (const char* name : {"Toggle (test)", "Toggle (Code)"})
        chooser->GetObject().FindByName(name)->Get<Toggle>()->SetOn(true);
    EXPECT_EQ(ServerEnvironment::ServerEnvironmentName(), ServerEnvironmentName::prod);
    EXPECT_FALSE(ServerEnvironment::IsCodeEnvironment());
    EXPECT_FALSE(Game::GameBalance()) << "nothing else begins before the choice";
    chooser->CloseScreen();
    Window.Pass(3);
    EXPECT_TRUE(Game::GameBalance());

    // The debug scene survives a reload, but its chooser must not hold up the start a second time.
    Game::Reload();
    Window.Pass(1);
    EXPECT_TRUE(Game::Instance()->FindBelow<CheatsManager>()) << "a reload keeps the scene";
    EXPECT_FALSE(Game::ScreenManager()->FindScreen<ChooseServerEnv>());
}

TEST_F(DebugLayerTest, LinesFromManyThreadsStayWholeAndOnlyTheOwnerMayReadThem) {
    LogManager log;
    // Before `InitOnAwake` there is no log to copy, so no clipboard file may appear.
    log.CopyToClipboard();
    EXPECT_FALSE(std::filesystem::exists(Folder / "clipboard.txt"));
    log.InitOnAwake();
    {
        // The threads join at the end of this block, so their lines are written before `OnRemove`
        // ends the logging.
        std::vector<std::jthread> threads;
        for (int thread = 0; thread < 4; ++thread)
            threads.emplace_back([] {
                for (int line = 0; line < 50; ++line)
                    Log::Info("Test", "{}", std::string(300, 'x'));
            });
    }
    log.OnRemove();
    Log::Info("Test", "after the end");
    const std::vector<std::string> lines = Lines();
    // One heading and 4 * 50 = 200 lines. The line sent after `OnRemove` must not be among them.
    ASSERT_EQ(lines.size(), 201);
    EXPECT_THAT(lines[0], testing::MatchesRegex("===LOG_START_TIME 2/1[3-5]/2026 .*===")) << lines[0];
    for (std::size_t i = 1; i < lines.size(); ++i)
        EXPECT_THAT(lines[i], testing::MatchesRegex("Log - .* - \\[Test\\] x{300}"));
    EXPECT_EQ(std::filesystem::status(LogFolder() / "log.txt").permissions(), std::filesystem::perms(0600));

    log.CopyToClipboard();
    EXPECT_EQ(Files::Read(Folder / "clipboard.txt")->size(), std::filesystem::file_size(LogFolder() / "log.txt"));
    log.Clear();
    EXPECT_FALSE(log.IsLogExist());
    // Appending after `Clear` creates the file anew, without a heading.
    log.AppendLine("again");
    EXPECT_THAT(Lines(), testing::ElementsAre("again"));
    log.AppendLine({LogLevel::Error, "Test", "broken"});
    EXPECT_THAT(Lines().at(1), testing::MatchesRegex("Error - .* - \\[Test\\] broken - stackTrace .+"));
    // Once the logs are erased, a manager that still exists must not bring the folder back.
    LogManager::Erase();
    log.AppendLine("to nobody");
    EXPECT_FALSE(std::filesystem::exists(LogFolder()));
}
