/*
 * Creates the first managers, drives the start through its states, and then runs the tick, the
 * saving and the teardown. OnCreate builds a first group of managers, OnStart launches Start, and
 * InitOnStart awaits four steps in a row before the tick begins. The outcome lands in
 * _initCompleteSource, on which LoadIfNeed waits and which SaveAllToStorage consults before it
 * writes. A reload cancels the one token source, and the steps stop at their next check of it.
 */
#include "game/Game.h"

#include "engine/App/App.h"
#include "engine/Core/Log.h"
#include "engine/Ui/Image.h"
#include "engine/Ui/Pointer.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Analytics/AnalyticsForUA/AnalyticsForUaController.h"
#include "game/Analytics/SessionTimeHandler.h"
#include "game/Cheats/ChooseServerEnv.h"
#include "game/Cheats/DebugStart.h"
#include "game/Currencies/CountersManager.h"
#include "game/Helpers/General.h"
#include "game/KVOD/GdprController.h"
#include "game/Managers/Chat/BlurredSpritesManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationManager.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Managers/TimeManager.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "game/Player/Player.h"
#include "game/Storage/LocalStorage.h"
#include "game/Storage/Storage.h"
#include "game/Tabs/StoreTab/StoreItemsConfig.h"
#include "game/UIElements/Currency/CountersLayout.h"
#include "game/Utils/MyException.h"
#include "game/Utils/Tirvo.h"

#include <fmt/format.h>

REGISTER_COMPONENT(Game)

void ThrowNoManager(const char* name) {
    throw Error(fmt::format("there is no {} now", name));
}

void Game::OnCreate() {
    HandOut(*this);
    if (_background) HandOut(*_background);
    Build<::ServiceInitializeAnnouncer>();
    Build<::ScreenManager>();
    Build<::CountersManager>();
    Build<::GameStateHandler>();
    Build<::BlurredSpritesManager>();
    Pointers::Main().SetMultiTouch(false);
    Tirvo::logMessageReceived.Add(this, [](const std::string& message, const std::string& channel) {
        Services::Crashes().Log(fmt::format("[{}] {}", channel, message));
    });
    App::Current().OnFocusChanged.Add(this, &Game::ChangeFocus);

    auto& analytics = Build<::AnalyticsController>();
    analytics.SetEnabled(!General::IsTestLabRoboTest());
    Build<GdprController>();
    auto& localization = Build<::LocalizationManager>(analytics);
    // The language isn't chosen yet, which happens only in InitLocalization, so a function is
    // registered and not a value.
    analytics.SetSource(StandardParameter::AppLanguage, [&localization] { return localization.CurrentLanguageCode(); });
    Build<::TimeMarkerManager>(analytics, *ServiceInitializeAnnouncer());
}

/// Sends the engine's log to the crash reporter. Installed once for the whole process.
void Game::HookCrashReporter() {
    // A static local is initialised once, so a reload that calls this again adds no second
    // listener. The listener captures nothing of the game and can therefore outlive it.
    static const int hook = Log::Listen([](const LogLine& line) {
        // Errors become reports with a stack; lesser lines only join the crash log, for example as
        // "Warning:slow frame".
        if (line.Level == LogLevel::Error) {
            const MyException error(fmt::format("[{}] {}", line.Channel, line.Text), CurrentStack());
            Services::Crashes().RecordError(error.what(), error.StackTrace());
        } else {
            Services::Crashes().Log(
                fmt::format("{}:{}", line.Level == LogLevel::Warning ? "Warning" : "Log", line.Text));
        }
    });
    static_cast<void>(hook);
}

void Game::OnStart() {
    // Not earlier, because the layers of the counters are created after this component.
    if (auto* counters = FindBelow<CountersLayout>()) CountersManager()->Init(*ScreenManager(), *counters);
    // Nobody awaits this task. Start catches everything itself and reports the outcome through
    // _initCompleteSource.
    Start().Forget();
}

Task<> Game::Start() {
    try {
        if (const auto* debug = Get<DebugStart>(); debug && debug->ChoosesEnvironment())
            co_await ChooseServerEnv::ShowAndWait();
        co_await Find<GdprController>()->ShowGdprIfNeed();
        co_await InitOnStart();
        _initCompleteSource.Complete(true);
    } catch (const Cancelled&) {
        _initCompleteSource.Fail(std::current_exception());  // a reload has started
    } catch (...) {
        // An exception carries no stack, so it is that of this place.
        Tirvo::LogError(
            fmt::format("Exception on init: {}; stacktrace: {}", Describe(std::current_exception()), CurrentStack()),
            LogChannel);
        _initCompleteSource.Fail(std::current_exception());
    }
}

Task<> Game::InitOnStart() {
    auto& balance = Build<::GameBalance>();
    Build<RemoteConfigController>(balance);
    co_await RunStateFuncAsync(GameState::OnFirebaseInited, &Game::CheckServices);
    co_await RunStateFuncAsync(GameState::OnRemoteConfigLoaded, &Game::LoadRemoteConfig);
    co_await RunStateFuncAsync(GameState::OnAppConfigLoaderPrepared, &Game::PrepareAppConfigLoader);
    co_await RunStateFuncAsync(GameState::OnFirebaseLoaded, &Game::InitOnFirebaseLoaded);
    // The first tick runs at once, before session_start is sent. All steps are done by now, so the
    // managers registered with CallEverySecond are complete.
    RepeatInvoking();
    CallEvery(1, 1, [this] { RepeatInvoking(); });
    AnalyticsController()->SendEvent("session_start");
    Build<::AnalyticsForUaController>(*AnalyticsController(), *ChatsManager(), *Player());
    GameStateHandler()->SetGameState(GameState::OnStartSession);
}

// Runs one step under a time marker and sets its state only after success. The token is copied at
// the beginning and checked on both sides of the step. A step that ends normally after a reload
// therefore still counts as cancelled: its marker is cancelled, nothing is logged, and Cancelled
// goes up to Start.
Task<> Game::RunStateFuncAsync(GameState state, Task<> (Game::*step)()) {
    const CancellationToken reload = _cancellationTokenSource.Token();
    reload.ThrowIfCancelled();
    const TimeMarkerHandler marker = TimeMarkerManager()->StartMarkerForState(state);
    try {
        co_await (this->*step)();
        reload.ThrowIfCancelled();
        marker.Finish();
    } catch (...) {
        marker.Cancel();
        reload.ThrowIfCancelled();  // after a reload has begun, errors about missing bundles are expected
        const std::string reason = Describe(std::current_exception());
        Tirvo::LogError(fmt::format("Unexpecting exception during state func invokation, exception = {}", reason),
                        LogChannel);
        throw;
    }
    GameStateHandler()->SetGameState(state);
}

Task<> Game::CheckServices() {
    const std::string status = co_await Services::Analytics().CheckDependencies();
    if (status == "Available") co_return;
    const std::string message = fmt::format("Could not resolve all Firebase dependencies: {}", status);
    Tirvo::LogError(message);
    throw Error(message);
}

Task<> Game::LoadRemoteConfig() {
    return RemoteConfig()->LoadRemoteConfig();
}

const StoreItemsConfig* Game::StoreConfig() {
    return GameBalance()->StoreConfig();
}

const SpecialBonusConfig* Game::SpecialBonusConfig() {
    return GameBalance()->SpecialBonusConfig();
}

// Not a coroutine, so the error about a missing game comes from the call itself and not from
// awaiting the task.
Task<bool> Game::LoadIfNeed() {
    if (!Instance()) throw Error("there is no game yet");
    return Instance()->_initCompleteSource.GetTask();
}

CancellationToken Game::GetCancellationToken() {
    if (Instance()) return Instance()->_cancellationTokenSource.Token();
    // Without a game the caller gets a token that is already cancelled, so a task that outlives
    // the scene stops at its next check.
    CancellationSource over;
    over.Cancel();
    return over.Token();
}

void Game::CancelAllTasks() {
    if (Instance()) Instance()->_cancellationTokenSource.Cancel();
}

// Catches whatever a step throws, so that the save below still happens and the timer isn't
// disturbed.
void Game::RepeatInvoking() {
    try {
        RunSlowUpdates();
    } catch (...) {
        ReportEscaped("the tick of a second failed");
    }
    // Also saved here, because the next upload may be hours away without a network.
    if (Storage()) Storage()->Save();
}

void Game::RunSlowUpdates() {
    // The index is the numeric SlowUpdateStep, so the enum decides the order of the calls,
    // whatever order the features registered in. An unregistered step leaves an empty slot.
    for (std::size_t step = 0; step < _slowUpdates.size(); ++step) {
        const auto& update = _slowUpdates[step];
        if (!update) continue;
        // The played time alone must not cause a save every second.
        if (static_cast<SlowUpdateStep>(step) == SlowUpdateStep::PlayedTime && Storage()) {
            Storage()->ChangeInPassing(PlayerData::SaveName, update);
        } else {
            update();
        }
    }
    OnSlowUpdate();
}

void Game::SaveAllToStorage() {
    const Task<bool> start = _initCompleteSource.GetTask();
    // Calls during the start do nothing, such as the one on changed gems, because not all managers
    // exist yet. After a failed start nothing is saved here either.
    if (!start.IsDone() || start.HasFailed()) return;
    ApplicationWillSave();
    if (Player() && TimeManager()) Player()->SetLastActivityDate(TimeManager()->Now());
    if (Storage()) Storage()->Save();
    if (LocalStorage()) LocalStorage()->Save();
}

void Game::ChangeFocus(bool hasFocus) {
    OnApplicationFocusChanged(hasFocus);
    if (SessionTimeHandler()) SessionTimeHandler()->UpdateFocusTime(hasFocus);
    if (hasFocus) return;
    ApplicationWillPause();
    SaveAllToStorage();
    // From now on the phone may end the game at any moment.
    if (Storage()) Storage()->Flush();
    if (LocalStorage()) LocalStorage()->Flush();
}

void Game::OnDisable() {
    if (AnalyticsController()) AnalyticsController()->SendEvent("user_engagement");
}

void Game::OnDestroy() {
    // Disposal comes first, while accessors and managers still work. The exchange empties the list
    // before the loop, so a Dispose that registers something can't disturb the iteration.
    for (Disposable* disposable : std::exchange(_disposables, {}))
        disposable->Dispose();
    // Afterwards the accessors are empty, so a manager's destructor can't reach another one
    // through them. An accessor that already points to a newer object is left alone.
    for (const auto& forget : std::exchange(_forget, {}))
        forget();
    // In reverse order, because later managers use earlier ones.
    while (!_managers.empty())
        _managers.pop_back();
}
