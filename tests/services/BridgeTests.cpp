/*
 * Checks the services' bridges to Java without a phone. The fixture hooks into Java::OnCall and
 * writes down each call as text, so a test can compare what an operation sends, in which order and
 * with which values. For the other direction, tests call a listener proxy that the services handed
 * over, and run the tasks to let the answer arrive. Tests that must answer in the middle of a call
 * put their own function into Java::OnCall. The clock is held and the files lie in a temporary
 * folder, which keeps the results the same on each run.
 */
#include "engine/Core/Clock.h"
#include "engine/Core/Files.h"
#include "engine/Core/Log.h"
#include "services/Ads.h"
#include "services/Bridges/KVODIronSource.h"
#include "services/Bridges/KVODerviceAndroid.h"
#include "services/Consent.h"
#include "services/DictionaryExtension.h"
#include "services/Forgetting.h"
#include "services/Gdpr.h"
#include "services/InstallTracker.h"
#include "services/Java/Java.h"
#include "services/Notifications.h"
#include "services/Showcase.h"
#include "services/SystemTools.h"
#include "tests/TempFolder.h"

#include <filesystem>
#include <fmt/ranges.h>
#include <gmock/gmock.h>
#include <thread>

using testing::ElementsAre;

namespace {

/// Records every call to the phone's side, and can call back in its place.
class BridgeTest : public testing::Test {
protected:
    // The task scope and the held clock come first, so that the services already start with them.
    // The hook comes last, so calls made while the services start aren't recorded.
    BridgeTest() {
        TaskScope::SetCurrent(&_tasks);
        Clock::Hold(Date::Of(2026, 2, 14, 12, 0, 0, 0, DateKind::Utc));
        Services::UseLocal(_folder.Path(), "1.0.0");
        Java::OnCall = [this](const std::string& name, const Java::Args& args) {
            std::vector<std::string> words;
            for (const Java::Value& arg : args)
                words.push_back(std::visit([this](const auto& value) { return this->Describe(value); }, arg));
            _calls.push_back(fmt::format("{}({})", name, fmt::join(words, ", ")));
        };
    }
    // The hook goes first because it refers to this object or to variables of a finished test. The
    // scope must end its tasks while it is still the current one, and the clock is released for
    // the tests that follow.
    ~BridgeTest() override {
        Java::OnCall = {};
        TaskScope::Current().End();
        TaskScope::SetCurrent(nullptr);
        Clock::Release();
    }

    // Returns just the calls made while the operation runs; earlier ones are thrown away, and
    // later ones don't get in. The list is left empty for the next use.
    std::vector<std::string> CallsOf(const std::function<void()>& operation) {
        _calls.clear();
        operation();
        return std::exchange(_calls, {});
    }
    /// Lets the phone call the listener that it was given last.
    void Say(const std::string& method, const Java::Args& args = {}) const { Java::CallBack(_proxy, method, args); }
    const std::filesystem::path& Folder() const { return _folder.Path(); }
    // Each name is followed by a space, and folders don't appear. The order of the files isn't
    // fixed, so compare the whole text only where a single file is expected.
    std::string FilesLeft() const {
        std::string names;
        for (const auto& file : std::filesystem::recursive_directory_iterator(_folder.Path()))
            if (file.is_regular_file()) names += file.path().filename().string() + " ";
        return names;
    }

private:
    // std::visit picks one of these overloads by the type that the value holds. The exact ones for
    // bool, text and objects win over the template, which is left with the numbers.
    static std::string Describe(std::monostate) { return "null"; }
    static std::string Describe(bool value) { return value ? "true" : "false"; }
    // Quotes inside the text aren't escaped, so JSON shows up as it was sent, within one more pair
    // of quotes.
    static std::string Describe(const std::string& text) { return '"' + text + '"'; }
    template <class Number>
    static std::string Describe(Number number) {
        return std::to_string(number);
    }
    // Besides naming the object, this remembers it for Say. Any object that isn't null replaces
    // the one before, even if it is no listener, so Say must come before another object is passed.
    std::string Describe(const Java::Object& object) {
        if (!object) return "null";
        _proxy = object;
        // Keeps what follows the last dot: "com.brakvold.kvod.KVODGDPR" becomes "KVODGDPR".
        // Without a dot, rfind gives npos, adding 1 wraps to 0, and the whole name stays.
        return object->ClassName.substr(object->ClassName.rfind('.') + 1);
    }

    TaskScope _tasks;
    TempFolder _folder;
    Java::Object _proxy;
    std::vector<std::string> _calls;
};

// Stands for a constant of a Java enum, which tells its name through name(). The text is captured
// by value because the proxy outlives this call.
Java::Object Constant(const std::string& name) {
    return Java::MakeProxy("Constant", {{"name", [name] { return name; }}});
}

}  // namespace

// Starts the publisher twice, first without a platform and then with one. The full list of calls
// also pins down the defaults of the settings that the test doesn't give.
TEST_F(BridgeTest, TheStartHandsOverAllSettingsInTheirOrder) {
    const auto start = [](std::optional<KVODPlatformAndroid> platform) {
        Services::Publisher().Initialize({.AppId = "7",
                                          .AppSecret = "secret",
                                          .CrashReportEnabled = true,
                                          .AndroidExtraOptions = {.DeferredPushStart = true, .Platform = platform}},
                                         {KVODAppsFlyerParams{.AppsFlyerDevKey = "key", .WaitForTCF = 60},
                                          KVODFacebookParams{"15"}, KVODGooglePlayGamesParams{"client"}});
    };
    // The missing platform must be noticed before anything reaches Java, so the error comes with
    // an empty list of calls.
    EXPECT_TRUE(CallsOf([&] { EXPECT_THROW(start({}), Error); }).empty());
    // Objects appear by their class alone, so their contents are proved by the init and set calls
    // before. The parameter objects are complete before the list takes them, in the order given
    // above.
    EXPECT_THAT(
        CallsOf([&] { start(KVODPlatformAndroid::FacebookCloud); }),
        ElementsAre(
            "KVODerviceParams.init(\"7\", \"secret\", KVODPlatform)", "KVODerviceParams.setDebuggable(false)",
            "KVODerviceParams.setTestDevice(false)", "KVODerviceParams.setCrashReportEnabled(true)",
            "KVODerviceParams.setPushIcon(\"\")", "KVODerviceParams.setPushIconLarge(\"\")",
            "KVODerviceParams.setDeferredPushStart(true)", "KVODerviceParams.setClearNotificationTrayEnabled(true)",
            "KVODerviceParams.setBillingSubstitution(\"\")", "KVODerviceParams.setUserAnonymizationEnabled(false)",
            "KVODerviceParams.setAutomaticPaymentTracking(true)", "KVODerviceParams.setBillingVersionAtFirstRun(1)",
            "KVODAppsFlyerParams.init(\"key\")", "KVODAppsFlyerParams.setAppInviteOneLink(\"\")",
            "KVODAppsFlyerParams.setDebuggable(false)", "KVODAppsFlyerParams.setForwardMetricsEnabled(false)",
            "KVODAppsFlyerParams.setForwardPaymentsEnabled(false)", "KVODAppsFlyerParams.setUseDeviceIdAsUserId(false)",
            "KVODAppsFlyerParams.setWaitForCustomerUserIdEnabled(false)",
            "KVODAppsFlyerParams.setUnifiedDeepLinkingEnabled(false)", "KVODAppsFlyerParams.setWaitForTCF(60)",
            "KVODFacebookAuthParams.init(\"15\")", "KVODGooglePlayGamesParams.init(\"client\")", "ArrayList.new()",
            "ArrayList.add(KVODAppsFlyerParams)", "ArrayList.add(KVODFacebookAuthParams)",
            "ArrayList.add(KVODGooglePlayGamesParams)",
            "KVODervice.service(Activity, KVODerviceParams, ArrayList, null)"));
    // From now on the publisher gets the events of adverts.
    EXPECT_THAT(CallsOf([] { Services::Ads().OnVideoReady({.revenue = 0.5, .adUnit = "video"}); }),
                ElementsAre(R"(IronSourceUtils.onAdLoaded("{"auctionId":"","adUnit":"video","country":"","ab":"",)"
                            R"("segmentName":"","adNetwork":"","instanceName":"","instanceId":"","revenue":0.5,)"
                            R"("precision":"","lifetimeRevenue":null,"encryptedCPM":""}"))"));
}

TEST_F(BridgeTest, EachOperationMakesItsCalls) {
    using Views = KVODDidomi::Views;
    KVODDidomi& consent = Services::Consent();
    KVODNotificationCenter& notifications = Services::Notifications();
    KVODDidomiEventListener listener;
    KVODNotification notification = KVODNotification::Create(12);
    notification.Body = "words";
    notification.AndroidOptions.ChannelId = "all";
    // The held clock says 12:00:00, which is 1771070400 in Unix seconds. With 90 seconds added,
    // the row for Add expects 1771070490 as the time and 90 as the interval.
    notification.Trigger = KVODNotificationTrigger::TriggerWithDate(Clock::UtcNow() + TimeSpan::Seconds(90));

    // The rows depend on those before them. Adding the same listener again makes no call, and
    // removing the pending notifications finds number 12, which an earlier row added. Views{9} is
    // no known view and falls back to PURPOSES.
    const std::vector<std::pair<std::function<void()>, std::vector<std::string>>> table{
        {[] { Services::Users().SetUserId("me"); }, {"KVODUsers.getInstance()", "KVODUsers.setUserId(\"me\")"}},
        {[] { Services::SystemTools().OpenSystemSettings(); },
         {"KVODDevice.getInstance()", "KVODDevice.openApplicationDetailsSettings(Activity)"}},
        {[] { Services::InstallTracker().TrackEvent("tap", {{"gems", std::int64_t{5}}, {"text", "\"a\""}}); },
         {R"(KVODAppsFlyer.sendEvent("tap", "{"gems":5,"text":"\"a\""}"))"}},
        {[] { Services::Gdpr().Setup("7", "secret"); }, {"KVODGDPR.setup(Activity, \"7\", \"secret\")"}},
        {[] { Services::Gdpr().OnAgreementAccepted(false); }, {"KVODGDPR.onAgreementAccepted(Activity, false)"}},
        {[&] { consent.EnableFirebaseConsentSetting(true); }, {"KVODDidomi.enableFirebaseConsentSetting(true)"}},
        {[&] { consent.AddEventListener(&listener); }, {"KVODDidomi.addEventListener(DidomiEventListener)"}},
        {[&] { consent.AddEventListener(&listener); }, {}},
        {[&] { consent.SetDelegate({}); }, {"KVODDidomi.setOnDidomiListener(null)"}},
        {[&] { consent.ShowPreferences(Views::Vendors); }, {"KVODDidomi.showPreferences(Activity, \"VENDORS\")"}},
        {[&] { consent.ShowPreferences(Views{9}); }, {"KVODDidomi.showPreferences(Activity, \"PURPOSES\")"}},
        {[&] { consent.Setup({.ApiKey = "key", .NoticeId = "notice"}); },
         {"DidomiInitializeParameters.new(\"key\", null, null, null, false, null, \"notice\", null, false)",
          "KVODDidomi.setup(Activity, DidomiInitializeParameters)", "DidomiEventListener.ready(null)"}},
        {[&] { notifications.Add(notification); },
         {"KVODPushNotification.create(\"words\", 12, 1771070490)", "KVODPushNotification.setGroupId(0)",
          "KVODPushNotification.setChannelId(\"all\")", "KVODPushNotification.setSound(\"default\")",
          "KVODPushNotification.setVisibility(0)", "KVODJson.mapWithString(\"{\"trigger.time_interval\":90}\")",
          "KVODPushNotification.setDeveloperPayload(KVODMap)",
          "KVODNotificationCenter.addLocalPush(KVODPushNotification)"}},
        {[&] { notifications.RemoveAllDeliveredNotifications(); }, {}},
        {[&] { notifications.RemoveAllPendingNotifications(); },
         {"KVODNotificationCenter.getAllLocalPushes()", "ArrayList.size()", "ArrayList.get(0)",
          "KVODPushNotification.getId()", "KVODNotificationCenter.removeLocalPush(12)"}},
        {[&] { notifications.CreateNotificationChannel({.Id = "all", .Group = "group", .Name = "News"}); },
         {"KVODNotificationChannel.new(\"all\", \"News\", 3)", "KVODNotificationChannel.setGroup(\"group\")",
          "KVODNotificationChannel.setDescription(\"\")", "KVODNotificationChannel.enableLights(false)",
          "KVODNotificationChannel.enableVibration(false)",
          "KVODNotificationCenter.createNotificationChannel(Activity, KVODNotificationChannel)"}},
    };
    // Each row is compared with its own calls, including their order. A row that fails doesn't
    // stop the others.
    for (const auto& [operation, calls] : table)
        EXPECT_EQ(CallsOf(operation), calls);
}

// Callbacks are queued when Java makes them and reach the delegate in Tasks::Run. The ear writes
// all it hears into one string, which shows content, order and thread at once.
TEST_F(BridgeTest, WhatThePhoneSaysArrivesOnTheMainThreadInItsOrderAndNonsenseIsDropped) {
    struct Ear : Referable, IKVODAppsFlyerDelegate, IKVODShowcaseDelegate {
        std::string Heard;
        std::thread::id Main = std::this_thread::get_id();
        // A call on a thread other than the one that created the ear leaves "elsewhere" instead of
        // the word, so the comparison below fails.
        void Note(const std::string& word) { Heard += std::this_thread::get_id() == Main ? word + " " : "elsewhere "; }
        void OnConversionDataSuccess(InstallAttribution::Parameters info) override {
            Note(DictionaryExtension::ToJson(DictionaryExtension::ToObject(info)));
        }
        // Both kinds of attribution are written alike, so their order in the string is the order
        // of arrival.
        void OnAppOpenAttribution(InstallAttribution::Parameters info) override { OnConversionDataSuccess(info); }
        void OnReceiveNewShowcaseContent(int count) override { Note("+" + std::to_string(count)); }
    };
    // Held by a pointer so that it can be destroyed in the middle of the test.
    auto ear = std::make_unique<Ear>();
    Services::Showcase().SetDelegate(ear.get());
    // This must come before the next line: the showcase's listener is still the last object that
    // Java was given.
    Say("onNewContent", {3});
    // The recorded calls don't matter here. CallsOf runs the operation, and passing the new
    // listener to Java makes it the one that Say calls from now on.
    CallsOf([&] { Services::InstallTracker().SetDelegate(ear.get()); });
    Tasks::Run();
    // Drops what the two registrations and the new content brought, so that the comparison below
    // covers the attributions alone.
    ear->Heard.clear();

    Say("onConversionDataSuccess", {R"({"from": "friend", "cost": 2.5, "first": true})"});
    int errors = 0;
    const int listener = Log::Listen([&](const LogLine& line) { errors += line.Level == LogLevel::Error; });
    // Empty text, JSON that is cut off, and JSON that is no object. The null after the loop is the
    // fifth case.
    for (const char* nonsense : {"", "half a {", "[1]", "7"})
        Say("onConversionDataSuccess", {nonsense});
    Say("onConversionDataSuccess", {Java::Value()});
    Log::Remove(listener);
    EXPECT_EQ(errors, 0) << "one that escapes ends the program on a phone";
    Say("onAppOpenAttribution", {R"({"b": null})"});
    // Still empty, although two good callbacks were made: nothing is delivered before the tasks
    // run.
    EXPECT_EQ(ear->Heard, "");
    Tasks::Run();
    // Exactly two entries, so the five bad ones left no trace. The keys come out sorted, the
    // number stays a number, true becomes the text "true", and null is kept.
    EXPECT_EQ(ear->Heard, R"({"cost":2.5,"first":"true","from":"friend"} {"b":null} )");

    // The ear dies while this callback is still waiting. Running the tasks must then skip it; a
    // delivery would touch freed memory.
    Say("onAppOpenAttribution", {"{}"});
    ear.reset();
    Tasks::Run();
}

// Asks twice, with a reason the bridge knows and one it doesn't. The unknown one must end as None
// rather than as an error.
TEST_F(BridgeTest, AnUnknownAnswerMeansNothingToAgreeTo) {
    for (const auto& [name, reason] : {std::pair("VERSION_UPDATE", KVODGDPRShowReason::VersionUpdate),
                                       std::pair("SOMETHING_NEW", KVODGDPRShowReason::None)}) {
        Task<KVODGDPRShowReason> answer;
        // Takes the place of the fixture's hook, so nothing is recorded and Say has no listener to
        // call. The answer goes straight to the listener found in the arguments, while the asking
        // call is still running.
        Java::OnCall = [&](const std::string& call, const Java::Args& args) {
            if (call != "KVODGDPR.shouldShowAgreement") return;
            const Java::Object agreement =
                Java::MakeProxy("Agreement", {{"getVersion", [] { return std::int64_t{4}; }},
                                              {"getDate", [] { return std::int64_t{5}; }},
                                              {"getPublisher", [] { return "we"; }},
                                              {"getRegulation", [] { return Constant("PIPA"); }}});
            Java::CallBack(std::get<Java::Object>(args[1]), "accept", {Constant(name), agreement});
        };
        answer = Services::Gdpr().ShouldShowAgreement();
        // The answer was given during the call above, but the task gets it when the tasks run.
        Tasks::Run();
        EXPECT_EQ(answer.Get(), reason) << name;
        // The agreement's details are expected in both rounds, whatever the reason was. The law
        // travels as the name of a constant, so "PIPA" must become Law::Pipa.
        EXPECT_EQ(Services::Gdpr().Agreement.Version, 4);
        EXPECT_EQ(Services::Gdpr().Agreement.Regulation, KVODGDPRAgreement::Law::Pipa);
    }
}

// Two failures from different sources, a refusal by Java and a damaged file, must both reach the
// caller as KVODError when the task's result is taken.
TEST_F(BridgeTest, AFailedInviteLinkOrSignInIsAnErrorOfTheSameKind) {
    Task<std::string> link;
    Java::OnCall = [](const std::string& call, const Java::Args& args) {
        // Refuses the link while it is being asked for. Other calls pass without an answer.
        if (call.ends_with(".generateLink"))
            Java::CallBack(std::get<Java::Object>(args[1]), "onResponseError", {"no link today"});
    };
    link = Services::InstallTracker().GenerateUserInviteLink({.AddedParameters = {{"deck", "7"}}});
    // Must be written before the user is asked for, as the sign-in is meant to stumble over this
    // broken JSON.
    Files::Write(Folder() / "google.json", "half a {");
    const Task<KVODAuthenticationUser> user = Services::GoogleGames().GetCurrentUser();
    Tasks::Run();
    // A second round gives a turn to whatever the first one made ready.
    Tasks::Run();
    try {
        // Get throws the task's error. If it returns instead, FAIL ends the test. The catch is
        // written out because the code and the text are checked too, not just the type.
        link.Get();
        FAIL();
    } catch (const KVODError& error) {
        EXPECT_EQ(error.Code, 1);
        EXPECT_EQ(error.Description(), "no link today");
    }
    EXPECT_THROW(user.Get(), KVODError);
}

// Each mistake passes "secret" as a value, and the error's text must not repeat it.
TEST_F(BridgeTest, AMisspeltCallFailsWithoutLoggingItsValues) {
    const auto gdpr = Java::CallStatic<Java::Object>("com.brakvold.kvod.KVODGDPR", "getInstance");
    // In turn: a method in the wrong case, too few arguments, a class in the wrong case, a result
    // type that setup doesn't have, and a call on a null object.
    const std::vector<std::function<void()>> mistakes{
        [&] { Java::Call(gdpr, "setUp", "secret"); }, [&] { Java::Call(gdpr, "setup", "secret"); },
        [&] { Java::CallStatic("com.brakvold.kvod.KVODGdpr", "getInstance", "secret"); },
        [&] { Java::Call<bool>(gdpr, "setup", Java::Object(), "7", "secret"); },
        [&] { Java::Call(Java::Object(), "setup", "secret"); }};
    for (const auto& mistake : mistakes) {
        try {
            mistake();
            // Reached if the call didn't throw. Unlike FAIL, this lets the loop go on to the
            // remaining mistakes.
            ADD_FAILURE();
        } catch (const Error& error) {
            EXPECT_THAT(error.what(), testing::Not(testing::HasSubstr("secret")));
        }
    }
}

// Lets several services leave their traces, forgets the player, and then repeats the same events,
// which must write nothing any more.
TEST_F(BridgeTest, ADeletedAccountLeavesNothingAndNothingIsNotedAfterwards) {
    const auto tellAll = [] {
        Services::Users().SetUserId("me");
        Services::InstallTracker().TrackEvent("tap", {});
        Services::Analytics().LogEvent("tap", {});
    };
    // This file belongs to the game, so ForgetPlayer must leave it alone. It is the one file
    // expected at the end.
    Files::Write(Folder() / "save/data", "deleted by the game itself");
    Files::Write(Folder() / "save/preferences.json", "damaged");
    // The fixture started the services before these files existed. Starting them again makes them
    // meet the damaged preferences, which must not stop them.
    Services::UseLocal(Folder(), "1.0.0");
    tellAll();
    Services::Clipboard().CopyText("me");
    Services::Notifications().Add(KVODNotification::Create(1));
    // Proves that something was written; otherwise the last check could pass without anything
    // having been deleted.
    EXPECT_THAT(FilesLeft(), testing::HasSubstr("attribution.jsonl"));
    Services::ForgetPlayer();
    tellAll();
    // The space is the one FilesLeft puts after each name. Any further file, old or newly written,
    // would make the text longer.
    EXPECT_EQ(FilesLeft(), "data ");
}
