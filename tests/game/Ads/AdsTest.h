/*
 * Lets a test play the advert service by hand against the running game. The mediation records what
 * the game asks of it and raises only the opening event by itself; reward, close and failure come
 * from the test. The fixture installs it before the game starts, and Meet then brings the game up
 * and moves its date to noon. Results arrive through the callback made by Note, often only after
 * some frames, which is why the helpers let time pass.
 */
#pragma once

#include "game/Ads/AdManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Storage/AppPlayerPrefs.h"
#include "game/UI/UiBlocker.h"
#include "game/Utils/Tirvo.h"
#include "services/Ads.h"
#include "tests/game/Chat/ChatScreenTest.h"

/// A mediation service whose events are raised by the test.
struct HandMediation : AdMediation {
    bool HasVideo = true;
    bool HasInterstitial = false;
    bool IsOnScreen = false;
    bool CanOpen = true;  ///< false: it claims to show an advert, and nothing appears
    int Inits = 0;
    // Empty until the game has passed on a yes or a no.
    std::optional<bool> Consent;
    std::string Segment;
    std::vector<std::string> Shown;

    void Init(const std::string&) override { ++Inits; }
    void InitAdQuality(const std::string&, const std::string&) override {}
    void SetConsent(bool hasConsent) override { Consent = hasConsent; }
    void SetMetaData(const std::string&, const std::string&) override {}
    void SetSegment(const std::string& name, const std::map<std::string, std::string>& values) override {
        // `at` throws if the game sends a segment without this value.
        Segment = name + " " + values.at("ECpm");
    }
    void ShouldTrackNetworkState(bool) override {}
    void OnApplicationPause(bool) override {}
    void ValidateIntegration() override {}
    bool IsRewardedVideoAvailable() const override { return HasVideo; }
    // The prefix tells a video from an interstitial at the same placement in Shown.
    void ShowRewardedVideo(const std::string& placement) override { Show("film " + placement, OnVideoOpened); }
    bool IsInterstitialReady() const override { return HasInterstitial; }
    void LoadInterstitial() override {}
    void ShowInterstitial(const std::string& placement) override { Show(placement, OnInterstitialOpened); }
    bool IsShowing() const override { return IsOnScreen; }
    void SetBannerShown(bool) override {}

    void Show(const std::string& what, const Event<>& onOpened) {
        Shown.push_back(what);
        // Nothing in this class sets it back: the helpers clear it before they raise the closing
        // event.
        IsOnScreen = true;
        if (CanOpen) onOpened();
    }
};

/// The whole game with one chat, at noon.
class AdsTest : public ChatScreenTest {
protected:
    using Result = AdvertisementResult;
    using Results = std::vector<Result>;

    AdsTest() {
        AdManager::EndProcess();
        Services::Use<AdMediation>(Service);
        Tirvo::logMessageReceived.Add(&Listener,
                                      [this](const std::string& text, const std::string&) { Logged += text; });
    }
    ~AdsTest() override {
        // The members still exist while this body runs, so callbacks that hold `this` can be
        // called as the scene goes.
        Scene::LoadNow([] {});
        AppPlayerPrefs::DeleteAll();
        AdManager::EndProcess();
    }

    void Meet() {
        ChatScreenTest::Meet();
        Game::TimeManager()->KeepBetweenLaunches(true);
        // This leads to noon of the next day in UTC: at 15:00 the leap is 21 hours, at 09:00 it is
        // 27. Tests that count the hours to midnight build on it.
        Leap(TimeSpan::Hours(36) - Game::TimeManager()->UtcNow().TimeOfDay());
    }
    static AdManager& Ads() { return *Game::AdManager(); }
    static bool IsBlocked() { return Game::UIBlocker()->IsBlockerActive(); }
    AdManager::Callback Note() {
        return [this](Result result) { Answers.push_back(result); };
    }
    // Empties the list as it hands it over, so the next check sees only later results.
    Results TakeAnswers() { return std::exchange(Answers, {}); }
    void Watch(const char* placement) {
        // An advert watched to its end: it leaves the screen, is rewarded and then closed. The
        // answer needs the frames that follow.
        Ads().ShowRewardedVideo(placement, Note());
        Service->IsOnScreen = false;
        Service->OnVideoRewarded();
        Service->OnVideoClosed();
        Window.Pass(0.1);
    }
    void CloseInterstitial() {
        Service->IsOnScreen = false;
        Service->OnInterstitialClosed();
        Window.Pass(0.1);
    }
    /// Moves only the game's date.
    static void Leap(TimeSpan span) { Game::TimeManager()->DebugOffset(Game::TimeManager()->DebugOffset() + span); }
    void Reload() {
        Game::Reload();
        if (!Finish()) throw Error("the game doesn't start again");
    }

    std::shared_ptr<HandMediation> Service = std::make_shared<HandMediation>();
    Results Answers;
    std::string Logged;
    Referable Listener;
};
