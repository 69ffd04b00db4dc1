/*
 * Simulates phones that play the game against a local studio, with a network that fails on demand
 * and a player who answers conflicts by a fixed rule. A phone builds the storages and the
 * synchronization when it is opened, drives them frame by frame on a simulated clock, and tears
 * them down when it is killed, while its folder and its counters stay. Requests go from the
 * synchronization through the failing connection to the client that both phones share. The fixture
 * at the end adds the login tokens and a view of what the studio holds.
 */
#pragma once

#include "game/Player/PlayerData.h"
#include "game/Storage/MetadataStorage.h"
#include "game/Storage/Storage.h"
#include "game/Synchronization/ConflictResolver.h"
#include "game/Synchronization/SsaPublicPlayerStateExtensions.h"
#include "game/Synchronization/Synchronization.h"
#include "services/LocalAuthentication.h"
#include "services/Services.h"
#include "tests/game/Network/LocalStudio.h"

#include <chrono>

struct TestChat {
    std::vector<std::string> Lines;
    RECORD(TestChat, Lines)
    SAVE_ITEM("ChatHistoryData")
};

/// A connection to the studio that can fail like that of a phone.
class Air : public INetworkClient {
public:
    explicit Air(INetworkClient& client) : _client(client) {}

    // Counts and records the request before anything can fail, so tests also see requests that
    // never left the phone. A request made offline doesn't reach the server, whereas one with a
    // lost answer does, and is applied there.
    Task<std::string> SendRequest(Endpoint endpoint, std::string method, RequestFields fields) override {
        ++Requests[method];
        Last[method] = fields;
        if (method == GoesOfflineAt) IsOffline = true;
        if (IsOffline) throw NetworkException("No internet");
        // An empty LosesOnly means any method. With LosesAnswers = 2 the first two answers are
        // lost and the third arrives. The count drops before the wait below, so requests that
        // overlap don't use up the same loss.
        const bool isLost = LosesAnswers > 0 && (LosesOnly.empty() || LosesOnly == method);
        if (isLost) --LosesAnswers;
        // Ten seconds more than the longest wait for an upload, so whoever waits for this request
        // gives up first.
        if (method == IsSlowAt) co_await Tasks::Delay(PartialStateRequestsBlocker::LongestWait + 10);
        const std::string answer = co_await _client.SendRequest(endpoint, method, std::move(fields));
        // IsOffline is read again here, because the connection can break while the request is on
        // its way.
        if (isLost || IsOffline) throw NetworkException("No internet");
        if (method == GoesOfflineAfter) IsOffline = true;
        co_return answer;
    }
    Task<std::string> GetStringAsync(std::string url) override { return _client.GetStringAsync(url); }

    bool IsOffline = false;
    int LosesAnswers = 0;
    std::string LosesOnly;
    // Empty means no trigger. GoesOfflineAt strikes again at the next such request, so clear it
    // before going back online.
    std::string GoesOfflineAt, GoesOfflineAfter, IsSlowAt;  ///< a method
    std::map<std::string, int> Requests;
    std::map<std::string, RequestFields> Last;  ///< of each method

private:
    INetworkClient& _client;
};

/// Decides by the game's rules. Instead of asking the player, it keeps the save with more gems.
class Decider : public ConflictResolver {
public:
    // OnQuestion runs before the answer is given, so a test can still change the network for the
    // request that carries the choice. A set Answer overrules the comparison of gems.
    Task<ConflictResolutionResult> ResolveConflictManuallyAsync(SsaRestLongUserState local, SsaRestLongUserState server,
                                                                bool) override {
        ++Questions;
        if (OnQuestion) OnQuestion();
        if (Answer) co_return *Answer;
        const auto gems = [](const SsaRestLongUserState& state) {
            const auto player = SsaPublicPlayerStateExtensions::GetObject<PlayerData>(state.playerState);
            // Below zero, so that a save with 0 gems still beats one without a player.
            return player ? player->Gems : -1;
        };
        co_return gems(local) >= gems(server) ? ConflictResolutionResult::Local : ConflictResolutionResult::Server;
    }

    int Questions = 0;
    std::function<void()> OnQuestion;
    std::optional<ConflictResolutionResult> Answer;
};

/// One device with the game on it. `Start` and `Kill` begin and end the program; what is on the disk stays. One program
/// runs at a time.
class Phone : public Referable {
public:
    Phone(INetworkClient& client, std::filesystem::path folder, std::string id)
        : Network(client), Id(std::move(id)), _folder(std::move(folder)) {}
    ~Phone() override { Kill(); }

    bool IsRunning() const { return static_cast<bool>(Sync); }
    // Builds the program without starting the synchronization. Both storages must exist first, as
    // the synchronization gets plain pointers to them.
    void Open() {
        TaskScope::SetCurrent(&_tasks);
        Save = MakeOwn<Storage>(_folder);
        Metadata = MakeOwn<MetadataStorage>(_folder, Id, nullptr);
        Sync = MakeOwn<Synchronization>();
        _frames = std::make_unique<Event<>>();
        Sync->Initialize({.networkClient = &Network,
                          .metadataStorage = Metadata.Get(),
                          .stateStorage = Save.Get(),
                          .conflictResolutionMethods = &Player,
                          .enabledNetworkTypes = {SsaSNType::G, SsaSNType::F},
                          .updateSource = _frames.get(),
                          .waitForPlayer = WaitForPlayer});
        Sync->unloadGame.Add(this, &Phone::Unload);
        Sync->reloadGame.Add(this, &Phone::Reload);
        Sync->gameWillReloadAfterErrorPopup.Add(this, &Phone::TellOfReload);
        Sync->accountWasDeleted.Add(this, &Phone::TellOfDeletion);
    }
    // Waits for writes on worker threads first, so that the disk is settled. The synchronization
    // goes before the storages it points to. Nothing here calls Save: a test that wants a clean
    // exit must do so itself.
    void Kill() {
        if (!IsRunning()) return;
        Tasks::FinishOnWorkers();
        Sync->Dispose();
        _tasks.End();
        TaskScope::SetCurrent(nullptr);
        Sync = {};
        Metadata = {};
        Save = {};
    }
    /// Removes the game from the phone, which keeps its id.
    void Uninstall() {
        // A running program could write its files again after they were removed.
        Kill();
        std::filesystem::remove_all(_folder);
    }
    /// Ends the program, and makes one of its files unreadable.
    void Damage(const char* file) {
        Kill();
        std::ofstream(_folder / file) << "rubbish";
    }

    // Sets the scope again because another phone may have replaced it when it was opened, or
    // cleared it when it was killed.
    void Update() {
        TaskScope::SetCurrent(&_tasks);
        (*_frames)();
    }
    /// Runs a frame of the program, and all work that it waits for.
    void Frame(double seconds) {
        Update();
        // Waits in real time for work outside the main thread while the game's clock stands still,
        // so the speed of the machine doesn't change the simulated time.
        do {
            Tasks::Run();
            while (Tasks::OutsideWork::IsAny() && !Tasks::HasReady())
                std::this_thread::sleep_for(std::chrono::microseconds(50));
        } while (Tasks::OutsideWork::IsAny() || Tasks::HasReady());
        // The reload happens here and not in the event handler, because Kill destroys the
        // synchronization that raised the event. The new start isn't waited for: later frames
        // carry it on.
        if (std::exchange(_mustReload, false)) {
            Kill();
            Open();
            _start = Sync->StartSynchronizationAsync();
        }
        Clock::Step(seconds);
    }
    // Counts seconds of the game's clock: 12,000 seconds in frames of 10 are about 1,200 frames.
    // Zero seconds run no frame.
    void Pass(double seconds, double frame = 0.1) {
        for (const double end = Clock::SinceStart() + seconds; Clock::SinceStart() < end;)
            Frame(frame);
    }
    template <class T>
    T Wait(Task<T> task) {
        // A task that is already done takes no frame. The limit of 100,000 frames is 10,000
        // simulated seconds, and turns a hanging task into an error.
        for (int frames = 0; !task.IsDone(); ++frames) {
            if (frames > 100'000) throw Error("this takes for ever");
            Frame(0.1);
        }
        return task.Get();
    }

    // On a running program this repeats just the synchronization, like a second attempt after a
    // failed start.
    bool Start() {
        if (!IsRunning()) Open();
        return Wait(Sync->StartSynchronizationAsync());
    }
    std::shared_ptr<PlayerData> Data() { return Save->GetOrNew<PlayerData>(); }
    /// Changes the save, as if the player had made progress.
    void Play(int gems) {
        // The first call turns a beginner into a player with an install date of its own, by which
        // the conflict rules tell players apart.
        const auto data = Data();
        if (!data->FirstChatStarted) data->InstallDate = Clock::UtcNow();
        data->FirstChatStarted = true;
        data->Gems = gems;
        Sync->RequireSynchronization(true, {"PlayerData"});
    }
    int Gems() { return Data()->Gems; }
    /// The gems that would be left if the phone were switched off now.
    int GemsOnDisk() const {
        // Reads the folder with a second Storage, so it also works after Kill, and changes that
        // are merely in memory don't count.
        Tasks::FinishOnWorkers();
        return Storage(_folder).GetOrNew<PlayerData>()->Gems;
    }

    Air Network;
    const std::string Id;
    Decider Player;
    Own<Storage> Save;
    Own<MetadataStorage> Metadata;
    Own<Synchronization> Sync;
    // Handed over in Open, so it must be set before the program starts.
    std::function<Task<>()> WaitForPlayer;
    int Unloads = 0;
    int Reloads = 0;
    int ReloadNotices = 0;
    int DeletionNotices = 0;

private:
    Task<> Unload() {
        ++Unloads;
        co_return;
    }
    Task<> TellOfReload() {
        ++ReloadNotices;
        co_return;
    }
    Task<> TellOfDeletion() {
        ++DeletionNotices;
        co_return;
    }
    Task<> Reload() {
        ++Reloads;
        _mustReload = true;
        co_return;
    }

    std::filesystem::path _folder;
    TaskScope _tasks;
    std::unique_ptr<Event<>> _frames;
    Task<bool> _start;
    bool _mustReload = false;
};

/// Phones of one player, and the studio.
class SyncTest : public WireTest {
protected:
    // The hook is static and captures this fixture, so the destructor has to clear it.
    SyncTest() {
        LocalAuthentication::GiveToken = [this](std::string network, std::string user) -> Task<std::string> {
            return Login(network, user);
        };
    }
    ~SyncTest() override { LocalAuthentication::GiveToken = {}; }

    std::string Studio() const {
        const std::string address = baseConfigServerUrls()[0];
        return address.substr(0, address.rfind('/')) + "/studio/";
    }
    Task<std::string> Login(std::string network, std::string user) {
        HttpRequest request{.Url = Studio() + "login?network=" + network + "&user=" + user,
                            .Form = {{"none", "", "", ""}}};
        const HttpResponse response = co_await Http::Send(std::move(request));
        co_return ParseJson(response.Body)["accessToken"];
    }
    struct Saved {
        int Gems = 0;
        bool IsBound = false;
    };
    /// What the studio holds for each phone.
    std::map<std::string, Saved> Saves() {
        // Runs tasks without stepping the clock, so asking the studio takes no game time.
        HttpRequest request{.Url = Studio() + "devices"};
        const Task<HttpResponse> asking = Http::Send(std::move(request));
        while (!asking.IsDone()) {
            Tasks::Run();
            std::this_thread::sleep_for(std::chrono::microseconds(50));
        }
        const HttpResponse response = asking.Get();
        std::map<std::string, Saved> saves;
        for (const Json& device : ParseJson(response.Body)) {
            const auto state = FromJson<SsaRestLongUserState>(device["state"]);
            const auto player = SsaPublicPlayerStateExtensions::GetObject<PlayerData>(state.playerState);
            // A state without a readable player counts as 0 gems. It is bound if it names a social
            // network.
            saves[device["deviceId"]] = {player ? player->Gems : 0, state.sn.has_value()};
        }
        return saves;
    }

    ::Client Client{*this};
    Phone A{Client, Folder / "a", "phone-a"};
    Phone B{Client, Folder / "b", "phone-b"};
};
