/*
 * Measures how long the store screen takes to open and to close again, in a headless app that is
 * set up once for the whole run. The setup writes a tabs configuration to a temporary folder,
 * points the local services at it, loads the game scene and builds the managers that the store
 * needs. Only the loop over the benchmark's state is timed, so the setup does not count.
 */
#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Files.h"
#include "engine/Core/Json.h"
#include "engine/Core/Memory.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Screens/Store/StoreScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StorePurchaseItem.h"
#include "game/Tabs/StoreTab/StoreTagManager.h"
#include "services/Gdpr.h"
#include "services/LocalBank.h"
#include "services/Services.h"
#include "tests/TempFolder.h"

#include <benchmark/benchmark.h>

namespace {

struct NoTime : ITimeManager {
    Date UtcNow() const override { return {}; }
    Date Now() const override { return {}; }
};

// Gives each requested SKU the same price, so that no tile lacks its product. The micros are the
// price times a million: 4.99 becomes 4'990'000.
Task<LocalBank::Reply> HaveEverything(std::string, LocalBank::Fields fields) {
    Json products = Json::array();
    for (const Json& sku : ParseJson(fields["skus"]))
        products.push_back({{"sku", sku}, {"price", "$4.99"}, {"priceMicros", 4'990'000}});
    co_return LocalBank::Reply{200, Json{{"products", products}}.dump()};
}

/// From the call to the end of the first frame, including closing.
void OpenTheStore(benchmark::State& state) {
    KeepMemory();
    const TempFolder temp;
    const std::string folder = temp.Path();
    Json names = Json::array();
    // Six names are added at a time, so the count is rounded up to a multiple of six: 60 stays 60,
    // but 61 would give 66.
    while (std::ssize(names) < state.range(0))
        names.insert(names.end(), {"Tiny", "Small", "Medium", "Big", "Huge", "Mega"});
    Files::Write(folder + "/remote-config/store_tabs_config.json",
                 R"({"items": [{"id": 1, "items": )" + names.dump() + "}]}");
    Resources::AddFolder(SOURCE_DIR "/assets");
    Resources::AddFolder(BINARY_DIR "/assets");
    Services::UseLocal(folder, "1.0.0");
    HalvoriaNetworkConfiguration::Instance().UseLocalStudio("http://127.0.0.1:1");
    Services::Gdpr().OnAgreementAccepted(false);
    LocalBank::Lent.AskStudio = HaveEverything;
    Style::Read(Resources::ReadText("Style"), "Style.xml");
    static const NoTime time;
    App app({.IsHeadless = true});
    Scene::LoadNow([] { Template::Create("Prefabs/GameScene", nullptr); });
    app.Pass(1);

    Game& game = *Game::Instance();
    // The balance comes first, because the configuration of the tags is read from it in the next
    // line.
    Game::GameBalance()->Initialize(*Game::RemoteConfig());
    game.Build<StoreTagManager>(*Game::GameBalance()->StoreTagsConfig());
    game.Build<BankController>(time, game.Build<Storage>(folder + "/save"), *Game::UIBlocker(),
                               std::vector<INonConsumablePurchaseHandler*>())
        .InitOnStart({})
        .Forget();
    for (auto _ : state) {
        auto& store = *Game::ScreenManager()->CreateScreen<StoreScreen>();
        app.Frame(1 / 60.);
        // Set anew in each round and not summed, so the report shows the tiles of one opened
        // store.
        state.counters["tiles"] = static_cast<double>(store.GetObject().FindAllBelow<StorePurchaseItem>().size());
        Game::ScreenManager()->CloseScreen(store);
        // A frame for the closing, so that it falls into this round and not into the next one.
        app.Frame(1 / 60.);
    }
}
BENCHMARK(OpenTheStore)->Arg(60)->Unit(benchmark::kMillisecond);

}  // namespace
