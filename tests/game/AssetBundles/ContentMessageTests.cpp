/*
 * Opens real popups in the game's scene and checks when their tasks end. A task must last until a
 * button is pressed, and with ClosesOnPress set to false even longer. The fixture holds back the
 * start of the game, so no other screen gets in the way, and Press taps a button as a finger
 * would.
 */
#include "game/AssetBundles/Bundles.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "services/LocalServices.h"
#include "tests/game/Screens/GameSceneTest.h"

namespace {

/// The game waits for this object before it starts.
class SilentAnalytics : public LocalAnalytics {
public:
    using LocalAnalytics::LocalAnalytics;
    // The task belongs to a completion that nobody completes, so whoever waits for it waits
    // forever.
    Task<std::string> CheckDependencies() override { return Completion<std::string>().GetTask(); }
};

class ContentMessageTest : public GameSceneTest {
protected:
    ContentMessageTest() {
        // The service has to be replaced before the scene loads, since the scene's game would
        // otherwise meet the usual one.
        Services::Use<AnalyticsService>(std::make_shared<SilentAnalytics>(Folder));
        Scene::LoadNow([] { Template::Create("Prefabs/GameScene", nullptr); });
        Pass();
    }
    /// Presses a button of the open popup.
    void Press(const char* button) {
        // The time before lets the popup open, the time after the tap lets it close. If no popup
        // is found, the assertion leaves only this method and the test goes on.
        Pass(1);
        auto* popup = Scene::Current().Find<UniversalPopUpView>();
        ASSERT_TRUE(popup);
        Tap(popup->GetObject().FindByName(button)->Place().WorldBox().Centre());
        Pass(1);
    }
};

}  // namespace

TEST_F(ContentMessageTest, ItStaysUntilThePlayerHasAnswered) {
    const Task<> error = Bundles::ShowBundlesErrorPopup(BundlesLoadingError::Network, true);
    Pass(5);
    EXPECT_FALSE(error.IsDone());
    Press("Long");
    EXPECT_TRUE(error.IsDone());

    std::string answers;
    const auto ask = [&](bool closes) {
        return ContentMessage::Show({.Header = "error_title",
                                     .Body = "error_desc",
                                     .Yes = {"error_retry", [&] { answers += "yes "; }},
                                     .No = {"error_email_us", [&] { answers += "no "; }},
                                     .ClosesOnPress = closes});
    };
    const Task<> question = ask(true);
    Press("No");
    EXPECT_TRUE(question.IsDone());
    const Task<> staying = ask(false);
    Press("Yes");
    // The press runs the action, as "yes " in the answers shows, but the popup stays and its task
    // with it.
    EXPECT_FALSE(staying.IsDone());
    EXPECT_EQ(answers, "no yes ");
    EXPECT_THAT(Errors, testing::IsEmpty());
}
