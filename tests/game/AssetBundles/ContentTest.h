/*
 * Gives a test everything needed to load bundles as the game does: a local studio, a disk folder,
 * the storage, the client and the bundles manager. The constructor prepares texts, resources and
 * preferences, fills Hands with the managers, and only then calls StartGame, which hands out the
 * bundles manager. Tests publish content, load it with Load and count the requests. RestartGame
 * builds storage, client and manager anew over the same folder, so only what reached the disk
 * survives.
 */
#pragma once

#include "engine/Assets/Resources.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/AssetBundles/BundlesManager.h"
#include "game/Game.h"
#include "game/Managers/InternetConnection/InternetConnectionCheckManager.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/Storage/LocalStorage.h"
#include "game/Utils/Tirvo.h"
#include "tests/game/Network/LocalStudio.h"

/// A phone with its own disk that loads content from a real studio.
class ContentTest : public WireTest {
protected:
    ContentTest() {
        Write("Text/localization.json", R"({"timestamp": 5, "translationDictionary": {"EN": {}, "JA": {}}})");
        Resources::AddFolder(SOURCE_DIR "/assets");
        Resources::AddFolder(Folder);
        // Preferences of an earlier test must go before SetLanguage writes its own, or they would
        // be deleted too.
        AppPlayerPrefs::DeleteAll();
        Tirvo::logMessageReceived.Add(&Ears,
                                      [this](const std::string& text, const std::string&) { Errors += text + "\n"; });
        Hands.emplace();
        Hands->HandOut<Game>(*Hands);
        Hands->Build<ScreenManager>();
        Hands->HandOut(*Texts);
        SetLanguage("EN");
        StartGame();
    }
    // The resource folders are registered for the whole process and would otherwise still be
    // searched in the next test.
    ~ContentTest() override { Resources::Clear(); }

    void StartGame() {
        // The order matters: the manager is built from the new storage and client. Nothing here
        // clears the folder, so a second call finds the saved data and cached bundles of the
        // first.
        Storage = MakeOwn<LocalStorage>(Folder / "save");
        Network = MakeOwn<Client>(*this);
        Content = MakeOwn<BundlesManager>(*Network, *Storage, Connection, Analytics, Announcer, Ending.Token());
        Hands->HandOut<IBundlesManager>(*Content);
    }
    /// Ends the game without a warning, as a phone does. Only the last second is lost.
    void RestartGame() {
        Pass(2);
        StartGame();
    }

    static void SetLanguage(const std::string& code) { AppPlayerPrefs::SetString("localization.txt", code); }
    void Write(const std::string& file, const std::string& text) {
        std::filesystem::create_directories((Folder / file).parent_path());
        std::ofstream(Folder / file) << text;
    }
    /// Publishes a bundle with one text, called "text".
    void PublishText(const std::string& id, const std::string& text) {
        Publish(id, BundleWriter(id).AddText("text", text).Write());
    }
    /// The text in the bundle, or the error of its load.
    std::string Load(const std::string& id, bool onlyOncePerSession = false) {
        try {
            // The reference ends with this block, so the helper itself doesn't keep the bundle in
            // memory once the text is copied.
            const BundleRef bundle = Wait(Content->LoadAndReturnBundleOrNull(id, onlyOncePerSession));
            return bundle ? bundle->Load<TextAsset>("text")->Text : "nothing";
        } catch (const std::exception&) {
            return Describe(std::current_exception());
        }
    }
    std::filesystem::path CachedFile(const std::string& id) const { return Folder / "_bundlesCache" / id; }
    // Requests to "bma" ask what has changed, those to "cdn" fetch files.
    std::size_t Questions() { return Requests("bma").size(); }
    std::size_t Downloads() { return Requests("cdn").size(); }

    struct Line : INetworkConnection {
        bool IsUp = true;
        bool IsInternetAvailable() const override { return IsUp; }
    };
    struct GameOfManagers : Game {
        // Runs while the Game part still exists, because a derived destructor comes before that of
        // its base.
        ~GameOfManagers() override { OnDestroy(); }
    };

    Referable Ears;
    std::string Errors;
    Line Connection;
    CancellationSource Ending;
    AnalyticsController Analytics;
    ServiceInitializeAnnouncer Announcer;
    Own<LocalizationManager> Texts = MakeOwn<LocalizationManager>(Analytics);
    std::optional<GameOfManagers> Hands;
    Own<LocalStorage> Storage;
    Own<Client> Network;
    // Members are destroyed in reverse order, so the manager goes first, before the client,
    // storage, announcer and connection it was built with. Keep it last.
    Own<BundlesManager> Content;
};
