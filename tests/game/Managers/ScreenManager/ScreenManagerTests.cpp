/*
 * Tests drive a stack of screens: they open templates by path, close them again, and compare names
 * and states from the bottom screen to the top one. The results show which screens sleep, stay in
 * sight or disappear, in which order a close is announced, and which requests wait until an open
 * screen no longer forbids them. Locks and show rules are set through static calls and so reach
 * beyond one test; a guard object reloads the packaged locks when a test ends. The tests at the
 * end leave the stack alone and check the list of registered screens and the lock lists directly.
 */
#include "engine/Core/Files.h"
#include "engine/Core/RecordJson.h"
#include "game/Managers/ScreenManager/ScreensRegistry.h"
#include "game/Screens/DisplayRules/ScreenLockDependencyController.h"
#include "game/Screens/DisplayRules/ScreenShowRulesRegistry.h"
#include "tests/game/Screens/GameSceneTest.h"

#include <fmt/format.h>

using testing::ElementsAre;
using testing::HasSubstr;

namespace {

/// Opens a registered template by the name of another class.
template <const char* const& Name>
struct CalledLike : TestPage {
    // Copies the record of TestPage once and changes nothing but the name. The static keeps the
    // returned reference valid, and each instantiation has its own copy, so Booster and Bonus are
    // looked up as two different classes.
    static const ClassInfo& Info() {
        static const ClassInfo info = [] {
            ClassInfo renamed = TestPage::Info();
            renamed.Name = Name;
            return renamed;
        }();
        return info;
    }
};
// A string literal can't be a template argument, so the names are constants with static storage,
// which the template takes by reference.
constexpr const char* boosterName = "BoosterExpiredPopup";
constexpr const char* bonusName = "WelcomeBonusScreen";
using Booster = CalledLike<boosterName>;
using Bonus = CalledLike<bonusName>;

ScreenLockDependencyConfig PackagedLocks() {
    return ReadJson<ScreenLockDependencyConfig>(
        *Files::Read(SOURCE_DIR "/assets/Assets/ScreenLockDependencyConfig.json"));
}

/// Removes the locks, which would stay for the next test.
struct PackagedLocksAfterwards {
    // Runs even when a test leaves early through a failed assertion or an exception.
    ~PackagedLocksAfterwards() { ScreenLockDependencyController::Use(PackagedLocks()); }
};

class ScreenManagerTest : public GameSceneTest {
protected:
    // As a member of the fixture it is destroyed before the base class, so the locks are back
    // before the scene is taken down.
    PackagedLocksAfterwards Locks;
    ScreenManager& Screens = *Game::ScreenManager();

    std::string Names() const {
        std::string names;
        for (const BaseScreen* screen : Screens.Screens())
            names += (names.empty() ? "" : " ") + screen->GetName();
        return names;
    }
    // Sleep is asked first: an awake screen is reported as such whatever its visibility, and
    // "seen" and "hidden" both mean asleep.
    std::string States() const {
        std::string states;
        for (const BaseScreen* screen : Screens.Screens())
            states += std::string(states.empty() ? "" : " ") + (!screen->IsSleeping() ? "awake"
                                                                : screen->IsVisible() ? "seen"
                                                                                      : "hidden");
        return states;
    }
};

}  // namespace

TEST_F(ScreenManagerTest, EachScreenHidesAndWakesWhatIsBelowIt) {
    // A popup leaves what is below it in sight, a full page hides it. Glass on a popup on a page
    // gives "seen hidden awake": the popup goes, the page stays in sight. Keeper lets the page
    // below stay awake, but a popup on top of two Keepers still puts all three lower screens to
    // sleep.
    const struct {
        std::vector<const char*> Paths;
        const char* States;
    } cases[] = {
        {{"Full", "Popup"}, "seen awake"},
        {{"Full", "Popup", "Popup"}, "seen seen awake"},
        {{"Full", "Popup", "Full"}, "hidden hidden awake"},
        {{"Full", "Popup", "Glass"}, "seen hidden awake"},
        {{"Full", "Full", "Keeper"}, "hidden awake awake"},
        {{"Full", "Keeper", "Keeper", "Popup"}, "seen seen seen awake"},
        {{"Hub", "Full"}, "hidden awake"},
    };
    for (const auto& [paths, states] : cases) {
        SCOPED_TRACE(states);
        for (const char* path : paths)
            Open(path);
        EXPECT_EQ(States(), states);
        // Closing from the top checks the way back: each screen that becomes the topmost must be
        // awake, active and open to touches again. The loop also empties the stack for the next
        // row.
        while (BaseScreen* top = Screens.GetTopScreen()) {
            EXPECT_FALSE(top->IsSleeping());
            EXPECT_TRUE(top->GetObject().IsActiveInScene());
            EXPECT_TRUE(CanvasGroup::CatchesTouches(top->GetObject()));
            Screens.CloseScreen(*top);
        }
    }
}

// The hub is hidden through its alpha while its object stays active, which other hidden screens
// needn't do. When the page stops being opaque, the alpha returns to 1 at once, without a close,
// but the hub still sleeps.
TEST_F(ScreenManagerTest, AHiddenHubGoesOnWorking) {
    BaseScreen& hub = Open("Hub");
    BaseScreen& page = Open("Full");
    EXPECT_TRUE(hub.GetObject().IsActiveInScene());
    EXPECT_EQ(CanvasGroup::AlphaOf(hub.GetObject()), 0);
    page.SetFullscreenOpaque(false);
    EXPECT_EQ(CanvasGroup::AlphaOf(hub.GetObject()), 1);
    EXPECT_EQ(States(), "seen awake");
}

TEST_F(ScreenManagerTest, ClosingNotifiesEachListenerOnceAndInOrder) {
    Open("Full");
    BaseScreen& page = Open("Glass", "ChatScreen");
    Referable ears;
    auto& diary = TestPage::Diary;
    // The pages write to this shared diary too, so what they noted while opening has to go first.
    diary.clear();
    Screens.OnSynchronizationRequired.Add(&ears, [&] { diary.push_back("synchronise"); });
    Screens.OnScreenClosed.Add(&ears, [&](const std::string& id) { diary.push_back("closed " + id); });
    Screens.OnScreensStackChanged.Add(&ears, [&] { diary.push_back("now " + Names()); });
    page.OnClose.Add(&ears, [&] { diary.push_back("end, with " + Names()); });
    page.CloseScreen();
    // The second close must add no entry. It also needs the page object to outlive its first
    // close, although the page has already left the stack by the time OnClose is raised.
    page.CloseScreen();
    EXPECT_THAT(diary, ElementsAre("leave Glass", "synchronise", "enter Full", "end, with Full", "closed ChatScreen",
                                   "now Full"));
}

TEST_F(ScreenManagerTest, AScreenMayOpenAnotherWhileItWakes) {
    Open("Full");
    BaseScreen& page = Open("Full");
    // Set after both pages are open, so that it is the close which triggers it. Glass is then
    // created in the middle of that close, and the page that was just waking must end up asleep
    // below it.
    TestPage::OnWake = [this] { Screens.CreateScreen("Glass", ""); };
    page.CloseScreen();
    EXPECT_EQ(Names(), "Full Glass");
    EXPECT_EQ(States(), "seen awake");
}

TEST_F(ScreenManagerTest, MultiTouchFollowsTheTopmostScreen) {
    WriteScreen("Map", R"(<TestPage stretch="all" heedsAllFingers="true"/>)");
    // Presses two fingers and counts those that are accepted. Cancel lifts them, or the next count
    // would start with fingers still down.
    const auto countFingers = [] {
        Pointers::Main().Down(0, {500, 500});
        Pointers::Main().Down(1, {600, 500});
        const std::size_t count = Pointers::Main().Pressed().size();
        Pointers::Main().Cancel();
        return count;
    };
    BaseScreen& map = Open("Map");
    EXPECT_EQ(countFingers(), 2U);
    BaseScreen& page = Open("Full");
    EXPECT_EQ(countFingers(), 1U);
    page.CloseScreen();
    EXPECT_EQ(countFingers(), 2U);
    map.CloseScreen();
    EXPECT_EQ(countFingers(), 1U);
}

// Three ways to fail: a path without a template, a template whose root is an Image and not a
// screen, and a class that isn't registered. The single child left in the layer shows that no
// half-built object remains.
TEST_F(ScreenManagerTest, AScreenThatCantBeCreatedLeavesTheOthersUnchanged) {
    Open("Full");
    WriteScreen("Poster", "<Image/>");
    EXPECT_THROW(Screens.CreateScreen("Nowhere", ""), Error);
    EXPECT_THROW(Screens.CreateScreen("Poster", ""), Error);
    EXPECT_THROW(Screens.CreateScreen<TestPage>(), Error);
    EXPECT_THAT(Errors, testing::Contains("Not registered! TestPage"));
    EXPECT_EQ(States(), "awake");
    EXPECT_EQ(Game::UILayers()->Screens()->ChildCount(), 1U);
}

TEST_F(ScreenManagerTest, LockedScreensOpenWhenTheLockEnds) {
    WriteScreen("PopUps/BoosterExpiredPopup", R"(<TestPage name="Booster" isOpaque="false"/>)");
    WriteScreen("WelcomeBonusScreen", "<Object/>");
    ScreenShowRulesRegistry::Register("BoosterExpiredPopup", nullptr);
    // With false the list names what may not open, with true what may. So the chat holds back the
    // booster popup, and the profile, with its empty list, holds back each screen that has an id.
    ScreenLockDependencyController::Use(
        {{{"ChatScreen", false, {"BoosterExpiredPopup"}}, {"ProfileScreen", true, {}}}});
    BaseScreen& profile = Open("Full", "ProfileScreen");
    BaseScreen& chat = Open("Full", "ChatScreen");

    EXPECT_FALSE(Screens.CreateScreen<Booster>());
    // A repeated request is queued once: a single Booster appears at the end.
    EXPECT_FALSE(Screens.CreateScreen<Booster>());
    EXPECT_TRUE(Screens.IsScreenInDelayedQueue(Booster::Info()));
    EXPECT_FALSE(Screens.CanOpenScreen("WelcomeBonusScreen"));
    chat.CloseScreen();
    EXPECT_EQ(Names(), "Full") << "the profile locks all others";
    EXPECT_FALSE(Screens.CreateScreen<Bonus>());

    Open("Glass");
    // The profile lies below Glass here, so closing a screen that isn't the topmost must also
    // release the queue. The bonus template holds no screen; its failure is logged and doesn't
    // come out of CloseScreen.
    profile.CloseScreen();
    EXPECT_EQ(Names(), "Glass Booster");
    EXPECT_THAT(Errors, testing::Contains(HasSubstr("WelcomeBonusScreen couldn't open")));
    EXPECT_FALSE(Screens.IsScreenInDelayedQueue(Booster::Info()));
}

TEST_F(ScreenManagerTest, AfterAnErrorTheOtherDelayedScreensOpenAtTheNextClose) {
    WriteScreen("PopUps/BoosterExpiredPopup", R"(<TestPage name="Booster" isOpaque="false"/>)");
    WriteScreen("WelcomeBonusScreen", "<Object/>");
    ScreenShowRulesRegistry::Register("BoosterExpiredPopup", nullptr);
    ScreenLockDependencyController::Use({{{"ProfileScreen", true, {}}}});
    BaseScreen& profile = Open("Full", "ProfileScreen");
    // Requested first, so it is tried first and fails, which ends that round before the booster's
    // turn. It mustn't block the queue at the next close, when the booster opens.
    Screens.CreateScreen<Bonus>();
    Screens.CreateScreen<Booster>();
    BaseScreen& glass = Open("Glass");
    profile.CloseScreen();
    EXPECT_EQ(Names(), "Glass");
    glass.CloseScreen();
    EXPECT_EQ(Names(), "Booster");
}

TEST_F(ScreenManagerTest, AScreenThatIsOutOfDateNeverOpens) {
    struct Never : IScreenShowRulesHandler {
        bool IsScreenRelevant() override { return false; }
    };
    WriteScreen("PopUps/BoosterExpiredPopup", R"(<TestPage name="Booster"/>)");
    ScreenLockDependencyController::Use({{{"ChatScreen", false, {"BoosterExpiredPopup"}}}});
    ScreenShowRulesRegistry::Register("BoosterExpiredPopup", std::make_shared<Never>());
    BaseScreen& chat = Open("Full", "ChatScreen");
    // The chat's lock delays the popup. Once the chat closes, the handler is asked and the request
    // is dropped, neither opened nor kept.
    Screens.CreateScreen<Booster>();
    chat.CloseScreen();
    ScreenShowRulesRegistry::Register("BoosterExpiredPopup", nullptr);
    EXPECT_EQ(Names(), "");
    EXPECT_FALSE(Screens.IsScreenInDelayedQueue(Booster::Info()));
}

TEST_F(ScreenManagerTest, OnlyTheHubStaysWhenAllIsClosed) {
    WriteScreen("Main", R"(<TestPopup name="Main"/>)");
    BaseScreen& low = Open("Main");
    Open("Full");
    BaseScreen& high = Open("Main");
    Open("Glass");
    // Both Main screens survive, and the higher one is returned. Of the searches below, FindScreen
    // starts at the bottom and TryFindLastScreen at the top. With two screens left, 0 and 1 are
    // the valid indices from the top.
    EXPECT_EQ(Screens.CloseScreensExceptMain<TestPopup>(), &high);
    EXPECT_EQ(Names(), "Main Main");
    EXPECT_EQ(Screens.FindScreen<TestPopup>(), &low);
    EXPECT_EQ(Screens.TryFindLastScreen<TestPopup>(), &high);
    EXPECT_EQ(Screens.GetScreenIndexFormTop<TestPage>(), -1);
    EXPECT_EQ(Screens.GetScreenByIndexFromTop(2), nullptr);
}

TEST(ScreensRegistryTest, KnowsEveryScreen) {
    const auto registry = ScreensRegistry::Registry();
    EXPECT_GE(registry.size(), 140U);
    for (const ScreensRegistry::Screen& screen : registry) {
        EXPECT_TRUE(ClassInfo::Find(screen.Class)) << screen.Class;
        const std::string file = fmt::format(SOURCE_DIR "/assets/Prefabs/Screens/{}", screen.Path);
        EXPECT_TRUE(std::filesystem::exists(file + ".xml") || std::filesystem::is_directory(file)) << screen.Path;
    }
    // Class name, id and path can all differ. MainScreen has an empty id, yet an empty id can't be
    // turned back into a path.
    EXPECT_EQ(ScreensRegistry::GetScreenId("MetaGameLobbyScreen"), "LuckyHandLobbyScreen");
    EXPECT_EQ(ScreensRegistry::GetPathById("LuckyHandLobbyScreen"), "LuckyHandLobbyScreen");
    EXPECT_EQ(ScreensRegistry::GetScreenId("MainScreen"), "");
    EXPECT_EQ(ScreensRegistry::GetScreenPath("DoubleOfferPopup"), "PopUps/X2OfferPopup");
    EXPECT_THROW(ScreensRegistry::GetPathById(""), Error);
}

// The lock controller accepts unknown ids silently, so a misspelt one in the packaged file would
// simply have no effect. GetPathById throws for it.
TEST(ScreenLockTest, ThePackagedLocksNameScreensThatHaveAnId) {
    for (const ScreenLockDependency& lock : PackagedLocks().screenLockDependencies) {
        EXPECT_NO_THROW(ScreensRegistry::GetPathById(lock.id)) << lock.id;
        for (const std::string& id : lock.dependentScreenIds)
            EXPECT_NO_THROW(ScreensRegistry::GetPathById(id)) << id;
    }
}

TEST(ScreenLockTest, EachListAllowsOrForbidsItsScreens) {
    using Locks = ScreenLockDependencyController;
    const PackagedLocksAfterwards packaged;
    // Blocks is listed twice and the first entry counts: the second would forbid B, which may
    // open. A repeated id in a list does no harm, and a next screen without an id passes even an
    // empty list of allowed ones.
    Locks::Use({{{"Allows", true, {"A", "A"}},
                 {"AllowsNone", true, {}},
                 {"Blocks", false, {"A"}},
                 {"BlocksNone", false, {}},
                 {"Blocks", true, {}}}});
    const struct {
        const char* Open;
        const char* Next;
        bool MayOpen;
    } cases[] = {{"Allows", "A", true},     {"Allows", "B", false}, {"AllowsNone", "A", false},
                 {"AllowsNone", "", true},  {"Blocks", "A", false}, {"Blocks", "B", true},
                 {"BlocksNone", "A", true}, {"Unknown", "A", true}, {"", "A", true}};
    for (const auto& [open, next, mayOpen] : cases)
        EXPECT_EQ(Locks::IsPossibleToShowAnotherScreen(open, next), mayOpen) << open << " " << next;
}
