#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Memory.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "services/Gdpr.h"
#include "services/Services.h"

#include <benchmark/benchmark.h>
#include <filesystem>

namespace {

/// From the call to the end of the first frame, closing included.
void OpenScreen(benchmark::State& state, const char* path) {
    KeepMemory();
    const std::string folder = std::filesystem::temp_directory_path() / "screens-bench";
    std::filesystem::create_directories(folder);
    Resources::AddFolder(SOURCE_DIR "/assets");
    Resources::AddFolder(BINARY_DIR "/assets");
    Services::UseLocal(folder, "1.0.0");
    Services::Gdpr().OnAgreementAccepted(false);
    Style::Read(Resources::ReadText("Style"), "Style.xml");
    App app({.IsHeadless = true});
    Scene::LoadNow([] { Template::Create("Prefabs/GameScene", nullptr); });
    app.Pass(1);
    for (auto _ : state) {
        BaseScreen& screen = Game::ScreenManager()->CreateScreen(path, "");
        app.Frame(1 / 60.);
        Game::ScreenManager()->CloseScreen(screen);
        app.Frame(1 / 60.);
    }
}
BENCHMARK_CAPTURE(OpenScreen, Page, "Playground/StackPage")->Unit(benchmark::kMillisecond);
BENCHMARK_CAPTURE(OpenScreen, Message, "PopUps/UniversalPopup")->Unit(benchmark::kMillisecond);

}  // namespace
