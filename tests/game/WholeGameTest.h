#pragma once

#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Files.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "game/AssetBundles/ContentMessage.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Network/HalvoriaNetworkConfiguration.h"
#include "game/Player/Player.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/Storage.h"
#include "game/UIElements/VideoPlayer/StartGameVideoController.h"
#include "services/Gdpr.h"
#include "services/Notifications.h"
#include "tests/game/Network/LocalStudio.h"

/// The game as players get it, with the studio's real content. Its messages go to the test.
class WholeGameTest : public WireTest {
protected:
    WholeGameTest() {
        std::filesystem::remove(Folder / "content");
        std::filesystem::create_directory_symlink(std::filesystem::absolute(BINARY_DIR "/content"), Folder / "content");
        Resources::AddFolder(SOURCE_DIR "/assets");
        Resources::AddFolder(BINARY_DIR "/assets");
        Style::Read(Resources::ReadText("Style.xml"), "Style.xml");
        Template::ForgetAll();
        HalvoriaNetworkConfiguration::Instance().UseLocalStudio(Address());
        Services::Gdpr().OnAgreementAccepted(false);
        Services::Notifications().RequestNotificationsPermissions();
        // Otherwise the start-game video would cover everything.
        AppPlayerPrefs::SetInt(StartGameVideoController::StartGameVideoPlayedCountKey, 1);
        ContentMessage::Show = [this](ContentMessage message) {
            Messages.push_back(std::move(message));
            Answer = {};
            return Answer.GetTask();
        };
    }
    ~WholeGameTest() override {
        Scene::LoadNow([] {});
        ContentMessage::Show = _show;
        HalvoriaNetworkConfiguration::Instance() = _network;
        Resources::Clear();
    }

    std::string Address() const {
        const std::string first = baseConfigServerUrls()[0];
        return first.substr(0, first.rfind('/'));
    }
    void Begin() { Scene::LoadNow(&Game::BuildScene); }
    /// Starts the game and waits until it has started or shows a message. Returns whether it has started.
    bool Finish() {
        const std::size_t before = Messages.size();
        Window.Pass(0.1);
        for (int tenths = 0; tenths < 300 && !Game::LoadIfNeed().IsDone() && Messages.size() == before; ++tenths)
            Window.Pass(0.1);
        Window.Pass(0.1);
        return Game::LoadIfNeed().IsDone() && !Game::LoadIfNeed().HasFailed();
    }
    bool Start() { return Begin(), Finish(); }
    /// Until the studio has everything, also what isn't urgent.
    void WaitForUpload() { Window.Pass(75, 0.25); }
    void SaveElsewhere(const std::string& player, std::optional<Date> date = {}) {
        Json state{{"PlayerData", player}, {"__version", "0.0.1"}};
        if (date) state["last_saved"] = date->ToFullText();
        HttpRequest request{.Url = Address() + "/studio/conflict", .Form = {{"", state.dump(), "", ""}}};
        ASSERT_TRUE(Wait(Http::Send(std::move(request))).IsSuccess());
    }
    /// Adds a paid purchase to the store that no game has received yet.
    void BuyElsewhere(const std::string& product, const std::string& payload = "") {
        HttpRequest request{.Url = Address() + "/store/buy",
                            .Form = {{"buyer", "player", "", ""},
                                     {"sku", "com.brakvold.halvoria." + product, "", ""},
                                     {"payload", payload, "", ""},
                                     {"answer", "buy", "", ""}}};
        ASSERT_TRUE(Wait(Http::Send(std::move(request))).IsSuccess());
    }
    /// The save file as it is on the disk, once everything that was saved has been written.
    Storage Disk() const {
        Tasks::FinishOnWorkers();
        return Storage(Folder / "save");
    }
    std::string NameOnDisk() const { return Disk().GetOrNew<PlayerData>()->Name; }
    int GemsOnDisk() const { return Disk().GetOrNew<PlayerData>()->Gems; }
    /// Copies the files that a kill at this moment would leave behind.
    std::filesystem::path CopySave(const std::string& name = "killed") const {
        Tasks::FinishOnWorkers();
        std::filesystem::copy(Folder / "save", Folder / name, std::filesystem::copy_options::recursive);
        return Folder / name;
    }
    /// Ends the game and leaves these files, without what the game saves at its end.
    void KillAndLeave(const std::filesystem::path& files) {
        Reinstall();
        std::filesystem::rename(files, Folder / "save");
    }
    void Kill() { KillAndLeave(CopySave()); }
    void Reinstall() {
        Scene::LoadNow([] {});
        Tasks::FinishOnWorkers();
        std::filesystem::remove_all(Folder / "save");
    }

    App Window{{.IsHeadless = true}};
    std::vector<ContentMessage> Messages;
    Completion<> Answer;

private:
    static HalvoriaNetworkConfiguration PackagedNetwork() {
        Resources::AddFolder(SOURCE_DIR "/assets");
        return HalvoriaNetworkConfiguration::Instance();
    }

    std::function<Task<>(ContentMessage)> _show = ContentMessage::Show;
    HalvoriaNetworkConfiguration _network = PackagedNetwork();
};
