/*
 * Runs the game's scene headless, so tests can open screens, let time pass by hand and tap points.
 * The fixture writes small screen templates, resets the static state of the two test components,
 * and then starts the app and loads the scene. That state outlives a test, so a new static member
 * needs its own reset in the constructor. TestPage notes its focus events in a shared diary, and
 * TestPopup can be told to throw when its animations start.
 */
#pragma once

#include "engine/App/App.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Pointer.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Screens/PopupScreen.h"
#include "game/UI/UILayers.h"
#include "services/Gdpr.h"
#include "tests/game/Managers/RemoteConfig/StudioTest.h"
#include "tests/game/Player/AnalyticsEar.h"

/// A page whose template sets its behaviour. It records its events.
class TestPage : public BaseScreen {
    // The fields listed here can be set by a template under their name without the underscore:
    // isOpaque="false" in Glass sets _isOpaque.
    COMPONENT(TestPage, BaseScreen, _isOpaque, _keepsBelow, _fades, _heedsAllFingers)

public:
    static inline std::vector<std::string> Diary;
    static inline std::function<void()> OnWake;

    bool IsFullscreenOpaqueInitialValue() const override { return _isOpaque; }
    bool KeepScreenBelowInteractable() const override { return _keepsBelow; }
    // The reverse of the attribute: fades="true", as in Hub, makes this false.
    bool DeactivateOnSleep() const override { return !_fades; }
    bool IsMultiTouch() const override { return _heedsAllFingers; }
    void OnScreenFocusEnter() override {
        Super::OnScreenFocusEnter();
        Diary.push_back("enter " + GetName());
        // The callback is taken out before it runs. So it fires once, and it may open another page
        // or set a new callback without being called again by itself.
        if (OnWake) std::exchange(OnWake, nullptr)();
    }
    void OnScreenFocusLeave() override { Diary.push_back("leave " + GetName()); }

private:
    bool _isOpaque = true;
    bool _keepsBelow = false;
    bool _fades = false;
    bool _heedsAllFingers = false;
};

class TestPopup : public PopupScreen {
    COMPONENT(TestPopup, PopupScreen)

public:
    static inline bool IsBroken = false;
    // Still 0 while the popup grows and 1 once it is open, so a test can tell the two apart.
    int Shown = 0;

protected:
    void OnScreenShowed() override { ++Shown; }
    TweenRef StartShowTween() override {
        // Thrown before the base class makes its tween, so the popup has to get open without one.
        if (IsBroken) throw Error("no way in");
        return Super::StartShowTween();
    }
    TweenRef StartHideTween() override {
        if (IsBroken) throw Error("no way out");
        return Super::StartHideTween();
    }
};

/// The game's scene in a hidden window, with some screens to open.
class GameSceneTest : public StudioTest {
protected:
    GameSceneTest() {
        Resources::AddFolder(BINARY_DIR "/assets");
        // A static local is filled once per process, so the first test reads the styles and later
        // ones reuse them. If reading throws, the next test tries again.
        static const bool isStyled = [] {
            Style::Read(Resources::ReadText("Style.xml"), "Style.xml");
            return true;
        }();
        EXPECT_TRUE(isStyled);
        WriteScreen("Full", R"(<TestPage name="Full" stretch="all"><Plate stretch="all"/></TestPage>)");
        WriteScreen("Glass", R"(<TestPage name="Glass" stretch="all" isOpaque="false"/>)");
        WriteScreen("Keeper", R"(<TestPage name="Keeper" stretch="all" isOpaque="false" keepsBelow="true"/>)");
        WriteScreen("Hub", R"(<TestPage name="Hub" stretch="all" fades="true"><Plate stretch="all"/></TestPage>)");
        WriteScreen(
            "Popup",
            R"(<TestPopup name="Popup" stretch="all" baseCloseButton="#Close"><Button name="Close" style="Soft" size="200 132"/></TestPopup>)");
        Template::ForgetAll();
        TestPage::Diary.clear();
        TestPage::OnWake = nullptr;
        TestPopup::IsBroken = false;
        Services::Gdpr().OnAgreementAccepted(false);
        // The start waits for this service, so the game opens no screens by itself.
        Services::Use<AnalyticsService>(std::make_shared<AnalyticsEar>());
        // Comes after the templates, the consent and the services, because the scene finds them in
        // place when it starts. The short pass at the end lets a derived fixture begin with a
        // running scene.
        Screen.emplace(AppOptions{.IsHeadless = true});
        Scene::LoadNow([] { Template::Create("Prefabs/GameScene", nullptr); });
        Pass();
    }

    void WriteScreen(const std::string& path, const std::string& xml) {
        Write("Prefabs/Screens/" + path + ".xml", xml);
    }
    void Pass(double seconds = 0.001) { Screen->Pass(seconds); }
    // Passes a millisecond, so the screen has started when it is returned. A test that must act
    // before the start calls CreateScreen itself. The reference dangles once the screen is
    // destroyed; keep a Ref to ask whether it still exists.
    BaseScreen& Open(std::string_view path, std::string_view id = "") {
        BaseScreen& screen = Game::ScreenManager()->CreateScreen(path, id);
        Pass();
        return screen;
    }
    // The cast isn't checked, so the root of the Popup template has to stay a TestPopup.
    TestPopup& OpenPopup() { return static_cast<TestPopup&>(Open("Popup")); }
    /// After all opening animations.
    void Tap(Vec2 point) {
        // A screen that is still arriving takes no touch, so the tap waits in steps of a tenth of
        // a second. Down and up then get a pass each, so they are handled one after the other.
        while (Arrival::IsUnderWay())
            Pass(0.1);
        Pointers::Main().Down(0, point);
        Pass();
        Pointers::Main().Up(0, point);
        Pass();
    }
    static const Object* TouchedAt(Vec2 point) { return Canvas::Main()->FindAt(point); }

    // Optional, so that the app starts in the constructor's body, after the preparations, and not
    // along with the members.
    std::optional<App> Screen;
};
