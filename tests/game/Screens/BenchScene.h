#pragma once

#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Memory.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "services/Gdpr.h"
#include "services/Services.h"
#include "tests/TempFolder.h"

#include <benchmark/benchmark.h>
#include <filesystem>

/// The game's empty scene, for benchmarks of frames.
class BenchScene {
public:
    BenchScene() {
        KeepMemory();
        Resources::AddFolder(SOURCE_DIR "/assets");
        Resources::AddFolder(BINARY_DIR "/assets");
        Services::UseLocal(_temp.Path(), "1.0.0");
        // The address doesn't answer, so the start fails as it does without a network, and no other machine is asked.
        HalvoriaNetworkConfiguration::Instance().UseLocalStudio("http://127.0.0.1:1");
        Services::Gdpr().OnAgreementAccepted(false);
        Style::Read(Resources::ReadText("Style"), "Style.xml");
        _app.emplace(AppOptions{.IsHeadless = true});
        Scene::LoadNow([] { Template::Create("Prefabs/GameScene", nullptr); });
        _app->Pass(1);
    }
    void Frame() { _app->Frame(1 / 60.); }

private:
    const TempFolder _temp;
    std::optional<App> _app;
};
