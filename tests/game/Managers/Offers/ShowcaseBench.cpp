/*
 * Measures how long the showcase takes to open with a given number of plates. The fake part and
 * plate are registered as components, so that the XML written to a temporary folder can name them.
 * Folder, config and manager are prepared once before the measured loop, which then creates and
 * closes the screen again and again.
 */
#include "engine/Core/Files.h"
#include "game/Managers/ITimeManager.h"
#include "game/Managers/Offers/ShowcaseConfig.h"
#include "game/Managers/Offers/ShowcaseManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/Offers/ShowcaseScreen.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/ShowcaseTab/ItemFactoryParts/ShowcaseItemFactoryPart.h"
#include "game/UI/Showcase/ShowcasePlate.h"
#include "tests/TempFolder.h"
#include "tests/game/Screens/BenchScene.h"

#include <fmt/format.h>

namespace {

class BenchPart : public ShowcaseItemFactoryPart {
    COMPONENT(BenchPart, ShowcaseItemFactoryPart)

public:
    bool IsAvailable() const override { return true; }
    TimeSpan GetTimer() const override { return TimeSpan::Hours(20); }
};
REGISTER_COMPONENT(BenchPart)

class BenchPlate : public ShowcasePlate {
    COMPONENT(BenchPlate, ShowcasePlate)

protected:
    Words GetWords() const override {
        return {.Title = "Twice the gems", .Text = "On three packs, today", .Button = "Have a look"};
    }
    void OnButtonClick() override {}
};
REGISTER_COMPONENT(BenchPlate)

struct OneMoment : ITimeManager {
    // The time stands still, so no clock on a plate changes between two runs of the loop.
    Date UtcNow() const override { return {}; }
    Date Now() const override { return {}; }
};

/// From the call to the end of the first frame, closing included.
void OpenTheShowcase(benchmark::State& state) {
    // Declared before the scene and therefore destroyed after it, so the folder outlives the
    // scene.
    const TempFolder temp;
    const std::string folder = temp.Path();
    std::string parts;
    Json names = Json::array();
    // With Arg(12) these are Plate0 to Plate11. The same name goes into the config and into the
    // parts, which is how an item of a tab finds its part.
    for (int i = 0; i < state.range(0); ++i) {
        names.push_back(fmt::format("Plate{}", i));
        parts += fmt::format(R"(<BenchPart itemName="Plate{}" itemTemplate="BenchPlate"/>)", i);
    }
    Files::Write(folder + "/BenchPlate.xml", R"(<BenchPlate picture="Items/gift"/>)");
    Files::Write(folder + "/Prefabs/Showcase/Parts.xml", "<ItemFactoryConfig>" + parts + "</ItemFactoryConfig>");
    ShowcaseConfig config;
    config.tabsList = {{"offers", "showcase_tab_offers", names}, {"events", "showcase_tab_events", {}}};

    BenchScene scene;
    Resources::AddFolder(folder);
    // Comes after the folder is added, so that templates are read anew with the files in it.
    Template::ForgetAll();
    const OneMoment time;
    Game::Instance()->Build<ShowcaseManager>(config, Game::Instance()->Build<Storage>(folder + "/save"), time);
    for (auto _ : state) {
        auto& screen = *Game::ScreenManager()->CreateScreen<ShowcaseScreen>();
        scene.Frame();
        // Shows in the results that the plates were really built. It has to be read before
        // CloseScreen, while the screen still has them.
        state.counters["plates"] = static_cast<double>(screen.GetObject().FindAllBelow<ShowcasePlate>().size());
        Game::ScreenManager()->CloseScreen(screen);
        scene.Frame();
    }
}
BENCHMARK(OpenTheShowcase)->Arg(12)->Unit(benchmark::kMillisecond);

}  // namespace
