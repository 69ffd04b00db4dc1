#pragma once

#include "engine/Assets/Resources.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Task.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Utils/Tirvo.h"
#include "services/Services.h"
#include "tests/TempFolder.h"

#include <chrono>
#include <filesystem>
#include <fstream>
#include <gmock/gmock.h>
#include <thread>

/// A game with a remote configuration that the test writes, a folder of its own, and a clock that stands still. Keeps
/// the logged errors.
class StudioTest : public testing::Test {
protected:
    StudioTest() {
        TaskScope::SetCurrent(&_tasks);
        Clock::Hold(Date::Of(2026, 2, 14, 12, 0, 0, 0, DateKind::Local));
        Services::UseLocal(Folder, "1.2.0");
        StartStudio();
        AppPlayerPrefs::DeleteAll();
        Resources::AddFolder(SOURCE_DIR "/assets");
        Resources::AddFolder(Folder);
        Tirvo::logMessageReceived.Add(&_ears,
                                      [this](const std::string& text, const std::string&) { Errors.push_back(text); });
    }
    ~StudioTest() override {
        // Tasks that still wait for the studio would use destroyed objects once a later test lets time pass.
        TaskScope::Current().End();
        TaskScope::SetCurrent(nullptr);
        Resources::Clear();
        Clock::Release();
    }

    /// Can be called again, as after a restart of the game.
    void StartStudio() {
        Studio = std::make_shared<LocalRemoteConfiguration>(Folder + "/remote-config.json",
                                                            [this]() -> Task<RemoteConfiguration::Values> {
                                                                ++Requests;
                                                                if (IsSilent) co_await Tasks::Delay(1e6);
                                                                co_return Remote;
                                                            });
        Services::Use<RemoteConfiguration>(Studio);
    }
    void Write(const std::string& file, const std::string& text) {
        std::filesystem::create_directories(std::filesystem::path(Folder + "/" + file).parent_path());
        std::ofstream(Folder + "/" + file) << text;
    }
    /// Lets time pass until the task is done.
    template <class T>
    static T Wait(Task<T> task) {
        for (int step = 0; !task.IsDone() && step < 5000; ++step) {
            if (Tasks::OutsideWork::IsAny()) {
                std::this_thread::sleep_for(std::chrono::milliseconds(1));
            } else {
                Clock::Step(0.1);
            }
            Tasks::Run();
        }
        return task.Get();
    }

    const TempFolder Temp;
    std::string Folder = Temp.Path();
    std::shared_ptr<LocalRemoteConfiguration> Studio;
    RemoteConfiguration::Values Remote;
    bool IsSilent = false;
    int Requests = 0;
    std::vector<std::string> Errors;

private:
    TaskScope _tasks;
    Referable _ears;
};
