#pragma once

#include "engine/Assets/Bundle.h"
#include "engine/Core/Clock.h"
#include "engine/Core/Json.h"
#include "game/Network/Client.h"
#include "game/Network/Http.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "services/Services.h"
#include "tests/TempFolder.h"

#include <chrono>
#include <filesystem>
#include <fstream>
#include <gmock/gmock.h>
#include <signal.h>
#include <spawn.h>
#include <sys/wait.h>
#include <thread>

/// A test with a studio of its own and a clock that passes quickly. Only the work of the studio takes real time.
class WireTest : public testing::Test, public INetworkConfiguration {
protected:
    WireTest() {
        TaskScope::SetCurrent(&_scene);
        std::filesystem::create_directory(Folder / "content");
        Services::UseLocal(Folder, "1.4.2");
        // The process remembers them, and with them the language of an earlier test.
        AppPlayerPrefs::DeleteAll();
        Clock::Hold(Date::Of(2026, 2, 14, 12, 0, 0, 0, DateKind::Local));
        Http::AllowsPlainHttp = true;
        HttpRequest::DefaultTimeout = 30;
        Start();
    }
    ~WireTest() override {
        _scene.End();
        TaskScope::SetCurrent(nullptr);
        kill(_process, SIGKILL);
        waitpid(_process, nullptr, 0);
        Clock::Release();
    }

    std::string project() const override { return "tq"; }
    std::vector<std::string> baseConfigServerUrls() const override {
        return {_address + "/a", _address + "/b", _address + "/c"};
    }

    /// Turns one of the studio's switches: "down?at=cdn".
    void Switch(const std::string& name) { Ask({.Url = _address + "/studio/" + name, .Form = {{"none", "", "", ""}}}); }
    /// The paths of all requests until now that begin with `start`.
    std::vector<std::string> Requests(const std::string& start = "") {
        std::vector<std::string> paths;
        for (const Json& one : Json::parse(Ask({.Url = _address + "/studio/log"})))
            if (const std::string path = one["path"]; path.starts_with("/" + start)) paths.push_back(path);
        return paths;
    }
    /// Adds a bundle to the studio's content. Its address ends with the id.
    void Publish(const std::string& id, const std::string& bytes) {
        const std::string file = std::to_string(_published.size());
        std::ofstream(Folder / "content" / file) << bytes;
        _published.push_back({{"id", id}, {"hash", file}, {"urlSuffix", id}, {"file", file}});
        std::ofstream(Folder / "content/index.json") << Json{{"bundles", _published}};
    }

    /// Lets time pass until the task is done.
    template <class T>
    static T Wait(Task<T> task) {
        while (!task.IsDone())
            Pass(0.1);
        return task.Get();
    }
    static void Pass(double seconds) {
        for (double end = Clock::SinceStart() + seconds; Clock::SinceStart() < end; Clock::Step(0.05))
            WaitOutside();
    }
    /// Runs the tasks until none of them waits for the studio or the disk. No time passes.
    static void WaitOutside() {
        do {
            Tasks::Run();
            if (Tasks::OutsideWork::IsAny()) std::this_thread::sleep_for(std::chrono::milliseconds(1));
        } while (Tasks::OutsideWork::IsAny() || Tasks::HasReady());
    }

    const TempFolder Temp;
    std::filesystem::path Folder = Temp.Path();

private:
    void Start() {
        const std::string program = BINARY_DIR "/studio/studio", data = Folder / "studio", content = Folder / "content";
        const char* words[] = {program.c_str(),
                               "--data",
                               data.c_str(),
                               "--content",
                               content.c_str(),
                               "--configuration",
                               SOURCE_DIR "/studio/configuration",
                               nullptr};
        if (posix_spawn(&_process, program.c_str(), nullptr, nullptr, const_cast<char**>(words), environ) != 0)
            throw Error("the studio doesn't start");
        std::string port;
        while (!std::getline(std::ifstream(data + "/port"), port)) {
            if (waitpid(_process, nullptr, WNOHANG) != 0) throw Error("the studio has ended at once");
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
        }
        _address = "http://127.0.0.1:" + port;
        // A Tuesday morning, whatever today is: phones go by the studio's clock.
        Switch("now?date=" + Date::Of(2026, 3, 10, 10, 0, 0, 0, DateKind::Local).ToUtc().ToText());
    }
    static std::string Ask(HttpRequest request) {
        const HttpResponse response = Wait(Http::Send(std::move(request)));
        if (!response.IsSuccess()) throw Error("the studio answers: " + response.Problem + response.Body);
        return response.Body;
    }

    TaskScope _scene;
    pid_t _process = 0;
    std::string _address;
    Json _published = Json::array();
};
