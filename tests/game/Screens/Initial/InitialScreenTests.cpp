/*
 * Tests the loading bar, the screen that follows loading, and the tips. The bar has a target that
 * moves on with each awaited game state, and a shown progress that follows it in time. The second
 * test sends the same states through the game's own handler and looks at which screen ends on top.
 * The last one compares two resource files.
 */
#include "game/Screens/Initial/InitialScreen.h"
#include "game/Screens/Initial/TipsController.h"
#include "tests/game/Onboarding/NewPlayerTest.h"

namespace {

class InitialScreenTest : public NewPlayerTest {
protected:
    // Five states make each step 1 / 5 = 0.2 of the bar. The first test picks its last two steps
    // by index, so the order and the number of entries matter to it.
    static constexpr std::array States{GameState::OnFirebaseInited, GameState::OnRemoteConfigLoaded,
                                       GameState::OnAppConfigLoaderPrepared, GameState::OnFirebaseLoaded,
                                       GameState::OnStartSession};

    // The attributes with # point to the children by name, so those names have to match. The bar
    // is created below the main canvas.
    ProgressLoaderHandler& MakeBar() {
        return *Template::CreateFrom(
                    R"(<ProgressLoaderHandler loadingBar="#Bar" loadingText="#Text"><ProgressBar name="Bar"/><Label name="Text"/></ProgressLoaderHandler>)",
                    "bar", &Canvas::Main()->GetObject())
                    .Get<ProgressLoaderHandler>();
    }
};

}  // namespace

TEST_F(InitialScreenTest, TheBarWaitsBeforeEveryStateAndRunsThroughTheLast) {
    auto& bar = MakeBar();
    int completed = 0;
    bar.OnCompleted.Add(&bar, [&] { ++completed; });
    // The first target is 0.2 before any state has come: the bar already runs through the part
    // that ends with the first state.
    bar.Init({States.begin(), States.end()});
    Pass(0.4);
    // 0.4 seconds at 0.2 per second give 0.08.
    EXPECT_NEAR(bar.CurrentProgress(), 0.08f, 0.01f) << "a fifth in a second";
    Pass(30);
    EXPECT_GT(bar.CurrentProgress(), 0.19f);
    // However late the state is, the bar stays short of its target: after 30 more seconds it lies
    // between 0.19 and 0.2.
    EXPECT_LT(bar.CurrentProgress(), 0.2f);

    bar.OnCheckpointNameChanged(GameState::None);
    EXPECT_FLOAT_EQ(bar.TargetProgress(), 0.2f) << "a state that isn't waited for";
    for (const float target : {0.4f, 0.6f, 0.8f}) {
        // The same state counts three times, so being in the list is what moves the target. The
        // progress jumps to the target before it: with a new target of 0.4 it stands at 0.2.
        bar.OnCheckpointNameChanged(States[0]);
        EXPECT_FLOAT_EQ(bar.TargetProgress(), target);
        EXPECT_FLOAT_EQ(bar.CurrentProgress(), target - 0.2f) << "a late state jumps";
    }
    const float before = bar.CurrentProgress();
    // The bar stands at 0.6 here. The earlier steps would have put it at 0.8; this one leaves it
    // in place, and the rest is run in time.
    bar.OnCheckpointNameChanged(States[3]);
    EXPECT_EQ(bar.CurrentProgress(), before) << "the last step never jumps";
    Pass(1.1);
    bar.OnCheckpointNameChanged(States[4]);
    Pass(1);
    EXPECT_EQ(completed, 1);
    EXPECT_EQ(bar.FindBelow<Label>()->Text(), "100%");
}

TEST_F(InitialScreenTest, TheHubOpensOnlyForPlayersWithANameAndAllAnswers) {
    const auto arrive = [&] {
        // Back to None first, or a second arrival would begin at the state where the last one
        // ended.
        Game::GameStateHandler()->SetGameState(GameState::None);
        InitialScreen::Open();
        for (const GameState state : States)
            Game::GameStateHandler()->SetGameState(state);
        Pass(2);
        return Top();
    };
    EXPECT_EQ(arrive(), "StartGame");
    Who->SetName("Jo");
    EXPECT_EQ(arrive(), "StartGame") << "the game ended in the middle of the questions";
    Who->FinishTutorial();
    EXPECT_EQ(arrive(), "MainScreen");
    Who->SetName("");
    EXPECT_EQ(arrive(), "StartGame");
    // Four arrivals leave one screen, so the new one replaces what was open.
    EXPECT_EQ(Game::ScreenManager()->Screens().size(), 1u);
}

TEST_F(InitialScreenTest, ThereAreTipsInEveryLanguageOfTheGame) {
    const auto tips = ReadJson<TipsData>(Resources::ReadText(TipsController::LocalizedTipsLocalFilePath));
    // The languages come from the game's texts, so a language added there without tips fails here
    // and is named in the message.
    const Json texts = ParseJson(Resources::ReadText("Text/localization"));
    for (const auto& [language, ignored] : texts.at("translationDictionary").items())
        EXPECT_TRUE(tips.tipsDictionary.contains(language)) << language;
}
