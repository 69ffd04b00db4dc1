/*
 * Checks the frame of the game: its start, its states, analytics, time markers, and the handling
 * of idle or absent players. GameTest sets up local services in a temporary folder and puts an Ear
 * in place of the analytics service, so tests can read the events that were sent. Load puts a new
 * Game into a new scene. Time moves in two ways: Pass runs the app, and Clock::Step moves the
 * clock alone.
 */
#include "engine/App/App.h"
#include "engine/Assets/Resources.h"
#include "engine/Core/Clock.h"
#include "engine/Scene/Scene.h"
#include "engine/Ui/Pointer.h"
#include "game/Ads/Didomi/DidomiController.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/DataClasses/CharacterInfo/ISwipeableObject.h"
#include "game/Game.h"
#include "game/Handlers/AFKHandler.h"
#include "game/Managers/InactivityTracker.h"
#include "game/Managers/ServiceInitializeAnnouncer.h"
#include "game/Managers/TimeMarkers/TimeMarkerManager.h"
#include "services/Gdpr.h"
#include "services/Services.h"
#include "tests/TempFolder.h"

#include <filesystem>
#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::Pair;

namespace {

class Ear : public AnalyticsService {
public:
    // The answer to the check made at the start; a test sets another one before Load to make the
    // start fail.
    std::string Status = "Available";
    std::vector<std::pair<std::string, Parameters>> Events;

    Task<std::string> CheckDependencies() override { co_return Status; }
    void LogEvent(std::string_view name, const Parameters& parameters) override {
        Events.emplace_back(name, parameters);
    }
    void SetUserProperty(std::string_view, std::string_view) override {}
    int Count(std::string_view name) const {
        return static_cast<int>(
            std::count_if(Events.begin(), Events.end(), [&](const auto& event) { return event.first == name; }));
    }
};

class GameTest : public testing::Test {
protected:
    // The members are ready before this body runs. The ear is installed after the local services,
    // so that it is the analytics service in use.
    GameTest() {
        Resources::AddFolder(SOURCE_DIR "/assets");
        Services::UseLocal(_folder, "1.0.0");
        Services::Gdpr().OnAgreementAccepted(false);
        Services::Use<AnalyticsService>(_ear);
    }
    // An empty scene removes the game while the app, the services' folder and the ear still exist;
    // the members are destroyed only after this body.
    ~GameTest() override {
        Scene::LoadNow([] {});
        Resources::Clear();
    }

    void Load() {
        // The subscription is made inside the scene's loading, right after the game is added, so
        // that no change of state in a later frame is missed.
        Scene::LoadNow([this] {
            Object::Create("Game", nullptr).Add<Game>();
            Game::GameStateHandler()->OnCurrentStateChanged.Add(
                Game::Instance(), [this](GameState state) { _states.push_back(static_cast<int>(state)); });
        });
    }

    // Declared first and so destroyed last: the folder outlives what the other members do in it.
    const TempFolder _temp;
    std::string _folder = _temp.Path();
    std::shared_ptr<Ear> _ear = std::make_shared<Ear>();
    App _app{{.IsHeadless = true}};
    std::vector<int> _states;
};

struct Ticker : Referable {
    std::vector<std::string>& Log;
    std::string Name;
    bool Fails = false;
    Ticker(std::vector<std::string>& log, std::string name) : Log(log), Name(std::move(name)) {}
    void Tick() {
        Log.push_back(Name);
        if (Fails) throw Error("no");
    }
};

/// A consent module that was never set up: it answers nothing.
struct BrokenConsent : KVODDidomi {
    void SetDelegate(Delegate<IDelegate>) override {}
    void EnableFirebaseConsentSetting(bool) override {}
    bool IsConsentRequired() const override { throw Error("not ready"); }
    bool HasAcceptedAdvertising() const override { throw Error("not ready"); }
    bool HasAcceptedPersonalizedAdvertising() const override { throw Error("not ready"); }
    void AddEventListener(KVODDidomiEventListener*) override {}
    void Setup(const KVODDidomiInitializeParameters&) override { throw Error("no key"); }
    void ShowNotice() override {}
    void ShowPreferences(Views) override {}
};

// Follows the clock of the engine, so Clock::Step moves this time too.
struct FakeTime : ITimeManager {
    Date UtcNow() const override { return Clock::UtcNow(); }
    Date Now() const override { return UtcNow().ToLocal(); }
};

}  // namespace

TEST_F(GameTest, AFailedStartStaysWhereItWas) {
    // Any answer but the expected one should end the start, so this has to be set before the game
    // is created.
    _ear->Status = "UnavailableUpdating";
    Load();
    _app.Pass(1);
    EXPECT_TRUE(_states.empty());
    // The failed start is kept and its error thrown again here. The counts below are still one, so
    // asking did not begin another start.
    const Task<bool> start = Game::LoadIfNeed();
    EXPECT_THROW(start.Get(), Error);
    EXPECT_EQ(_ear->Count("marker_start"), 1);
    EXPECT_EQ(_ear->Count("marker_cancel"), 1);
    EXPECT_EQ(_ear->Count("session_start"), 0);
    // Saving after a failed start must not create the file, since the player's data was never
    // loaded and an empty state would take its place.
    Game::Instance()->SaveAllToStorage();
    EXPECT_FALSE(std::filesystem::exists(_folder + "/save/data"));
}

TEST_F(GameTest, ManagersOfTheProcessSurviveAReload) {
    struct Consent : Referable {};
    Load();
    Game::Instance()->BuildOnceAProcess<Consent>();
    const Ref<Consent> first = Game::Find<Consent>();
    Load();
    // The second call builds nothing and returns an empty result. The object of the first scene is
    // still alive and is the one that the new game finds.
    EXPECT_FALSE(Game::Instance()->BuildOnceAProcess<Consent>());
    EXPECT_TRUE(first && first == Game::Find<Consent>());
}

TEST_F(GameTest, TheGameGoesOnWithoutAConsentModuleThatFails) {
    Load();
    Services::Use<KVODDidomi>(std::make_shared<BrokenConsent>());
    DidomiController consent(true);
    EXPECT_NO_THROW(consent.Init());
    // When the module cannot answer, the player counts as not having agreed.
    EXPECT_FALSE(consent.HasAcceptedPersonalizedAds());
}

TEST(GameStates, AreHandedOutInTheirNumericOrder) {
    GameStateHandler states;
    EXPECT_EQ(states.GetUnprocessedInitializationStateNames().size(), 5u);
    states.SetGameState(GameState::OnRemoteConfigLoaded);
    // Of five states two are left: setting one state also settles those with a lower number, even
    // if they were never set themselves.
    EXPECT_THAT(states.GetUnprocessedInitializationStateNames(),
                ElementsAre(GameState::OnFirebaseLoaded, GameState::OnStartSession));
    states.SetGameState(GameState::OnStartSession);
    EXPECT_TRUE(states.GetUnprocessedInitializationStateNames().empty());
}

TEST_F(GameTest, AnEventHasTheParametersOfItsOptions) {
    AnalyticsController analytics;
    EXPECT_THROW(analytics.SendEvent(""), Error);
    const std::string longText(100, 'x');
    // Whole numbers of 32 bits and booleans are sent as text, 64-bit numbers stay numbers and a
    // float becomes a double. A text of 100 characters is cut to 96 and three dots, which makes
    // 99.
    analytics.SendEvent(
        "tap", AnalyticsOptions::FirebaseEvent | AnalyticsOptions::FirebaseClear,
        {{"gems", std::int32_t{5}}, {"time", std::int64_t{6}}, {"share", 0.5f}, {"premium", true}, {"text", longText}});
    EXPECT_THAT(
        _ear->Events.back().second,
        ElementsAre(Pair("gems", AnalyticsService::Value("5")), Pair("time", AnalyticsService::Value(std::int64_t{6})),
                    Pair("share", AnalyticsService::Value(0.5)), Pair("premium", AnalyticsService::Value("True")),
                    Pair("text", AnalyticsService::Value(longText.substr(0, 96) + "..."))));
    // 99 characters are the longest text that is not cut. Without options the event also gets
    // common parameters, hence four instead of one.
    analytics.SendEvent("tap", "text", std::string(99, 'x'));
    const auto& full = _ear->Events.back().second;
    ASSERT_EQ(full.size(), 4u);
    EXPECT_EQ(std::get<std::string>(full[0].second).size(), 99u);
    EXPECT_THAT(full[3], Pair("solvency_rate_value", AnalyticsService::Value("not_defined")));
    // These options name no receiver, so nothing is sent and the count stays at two.
    analytics.SendEvent("tap", AnalyticsOptions::Clear, {});
    EXPECT_EQ(_ear->Events.size(), 2u);
    // The length is counted in characters, not bytes: 95 + 6 = 101 is too long, and the 96th
    // character is kept whole although it takes two bytes.
    analytics.SendEvent("tap", "text", std::string(95, 'x') + "ёлочка");
    EXPECT_EQ(std::get<std::string>(_ear->Events.back().second[0].second), std::string(95, 'x') + "ё...");

    struct Tracker : InstallAttribution {
        Parameters Last;
        void TrackEvent(std::string_view, const Parameters& parameters) override { Last = parameters; }
    };
    const auto tracker = std::make_shared<Tracker>();
    Services::Use<InstallAttribution>(tracker);
    // The install tracker gets the same kinds of values by other rules: the 32-bit number stays a
    // number and the long text is not cut.
    analytics.SendEvent("tap", AnalyticsOptions::AppsflyerEvent | AnalyticsOptions::Clear,
                        {{"gems", std::int32_t{5}}, {"text", longText}});
    EXPECT_THAT(tracker->Last, ElementsAre(Pair("gems", AnalyticsService::Value(std::int64_t{5})),
                                           Pair("text", AnalyticsService::Value(longText))));
}

namespace {

// The least a marker needs of a swipeable object: it is loaded at once and has no pictures.
struct Card : ISwipeableObject {
    bool IsPlayable() const override { return true; }
    bool IsLoaded() const override { return true; }
    Task<bool> Load(const Referable&) override { co_return true; }
    void Unload(const Referable&) override {}
    SpriteRef TryGetAvatar() override { return nullptr; }
    SpriteRef TryGetIcon() override { return nullptr; }
};

}  // namespace

TEST_F(GameTest, ATimeMarkerEndsOnceAndKeepsItsParameters) {
    AnalyticsController analytics;
    ServiceInitializeAnnouncer announcer;
    TimeMarkerManager markers(analytics, announcer);
    Card card;
    card.Id = "Zola";
    const TimeMarkerHandler marker = markers.StartMarkerAtProfileTab(card, "cutscene");
    Clock::Step(2);
    marker.Finish();
    // The marker has ended, so cancelling sends nothing, and neither does a marker for the state
    // None. Two events remain, the start and the finish.
    marker.Cancel();
    markers.StartMarkerForState(GameState::None).Finish();
    ASSERT_EQ(_ear->Events.size(), 2u);
    const auto& [name, parameters] = _ear->Events.back();
    EXPECT_EQ(name, "marker_finish");
    // Parameters are read by position, so adding one in front of these moves the indices.
    EXPECT_THAT(parameters[4], Pair("character_id", AnalyticsService::Value("Zola")));
    EXPECT_THAT(parameters[5], Pair("tab", AnalyticsService::Value("cutscene")));
    EXPECT_THAT(parameters[7], Pair("time_marker_duration", AnalyticsService::Value("2")));
}

TEST_F(GameTest, AnIdlePlayerIsReportedRepeatedly) {
    const Own<AFKHandler> handler = MakeOwn<AFKHandler>(10.f, 5);
    AFKHandler& idle = *handler;
    int times = 0;
    idle.OnUserBecameAfk.Add(&idle, [&times] { ++times; });
    Pointers::Main().Move(0, {10, 20});
    // Counted from the pointer's move, there is no report after 6 + 8 = 14 seconds, one by 17 and
    // another by 27. A player who stays away is thus reported again without having come back in
    // between.
    _app.Pass(6);
    _app.Pass(8);
    EXPECT_EQ(times, 0);
    _app.Pass(3);
    EXPECT_EQ(times, 1);
    _app.Pass(10);
    EXPECT_EQ(times, 2);
    idle.Dispose();
    // Disposing twice is allowed, and no report follows in the next 30 seconds.
    idle.Dispose();
    _app.Pass(30);
    EXPECT_EQ(times, 2);
}

TEST_F(GameTest, ALongAbsenceRestartsTheGame) {
    const FakeTime time;
    Event<bool> focus;
    bool isPaying = false;
    std::vector<double> restarts;
    InactivityTrackerConfig config;
    config.inactivityTimeMinutes = 30;
    const InactivityTracker tracker(
        config, time, focus, [&] { return isPaying; }, [&](double minutes) { restarts.push_back(minutes); });
    // An absence is the time between losing the focus and getting it back; the step between them
    // is its length.
    const auto leaveFor = [&](double minutes) {
        focus(false);
        Clock::Step(60 * minutes);
        focus(true);
    };
    // Gaining the focus without having lost it is not an absence.
    focus(true);
    leaveFor(29);
    isPaying = true;
    leaveFor(50);
    EXPECT_TRUE(restarts.empty());
    isPaying = false;
    // The limit itself is enough to restart. The reported 30 minutes are those of this absence
    // alone; the 50 spent paying are not added.
    leaveFor(30);
    EXPECT_THAT(restarts, ElementsAre(30));

    // A negative limit switches the tracker off. Taken as a number, -1 would be exceeded by the
    // absence of one minute below.
    config.inactivityTimeMinutes = -1;
    const InactivityTracker switchedOff(
        config, time, focus, [] { return false; }, [&](double minutes) { restarts.push_back(minutes); });
    leaveFor(1);
    EXPECT_THAT(restarts, ElementsAre(30));
}
