/*
 * Starts the game from different saved states of the agreement and checks that play waits for the
 * player's consent and then isn't held up again. `Begin` sets up the local services over the same
 * folder each time, so what one start saves is what the next one reads. The other two tests do
 * without `Begin`: one has a save that can't be written, the other looks at the arguments handed
 * to the consent module.
 */
#include "game/KVOD/AppEnvironment.h"
#include "game/KVOD/GdprController.h"
#include "tests/game/Player/AnalyticsEar.h"
#include "tests/game/Screens/GameSceneTest.h"

namespace {

class GdprControllerTest : public GameSceneTest {
protected:
    /// Starts the game anew, and runs its first steps.
    void Begin() {
        Services::UseLocal(Folder, "1.2.0");
        // The ear must be in place before the scene loads, or it would miss the events of the
        // first steps.
        Services::Use<AnalyticsService>(Analytics);
        Scene::LoadNow([] { Template::Create("Prefabs/GameScene", nullptr); });
        Pass(1);
    }
    static bool HasBegun() { return Game::GameBalance() != nullptr; }

    std::shared_ptr<AnalyticsEar> Analytics = std::make_shared<AnalyticsEar>();
};

/// Answers only after `Setup`, and keeps its arguments.
struct StrictGdpr : KVODGDPR {
    // The joining space makes this non-empty even for two empty arguments, so empty means only
    // that `Setup` never ran.
    std::string Caller;
    void Setup(const std::string& appId, const std::string& secret) override { Caller = appId + " " + secret; }
    Task<KVODGDPRShowReason> ShouldShowAgreement() override {
        if (Caller.empty()) throw Error("Setup wasn't called");
        co_return KVODGDPRShowReason::None;
    }
    void OnAgreementAccepted(bool) override {}
};

}  // namespace

TEST_F(GdprControllerTest, TheGameBeginsOnceThePlayerAgrees) {
    const std::string file = "save/agreement.json";
    for (const char* kept : {"", R"({"ask": "VersionUpdate"})", R"({"ask": "PublisherUpdate"})", "half a fi"}) {
        Write(file, kept);
        // An entry without text stands for a missing file, which is not the same as an empty one.
        if (!*kept) std::filesystem::remove(Folder + "/" + file);
        Analytics->Events.clear();
        Begin();
        ASSERT_TRUE(Game::ScreenManager()->HasActivePopups()) << kept;
        EXPECT_FALSE(HasBegun()) << kept;
        EXPECT_EQ(Analytics->Count("gdpr_shown"), 1) << kept;
        EXPECT_EQ(Analytics->Count("marker_finish"), 1) << kept;

        Canvas::Main()->GetObject().FindByName("Long")->Get<Button>()->Click();
        Pass(1);
        EXPECT_TRUE(HasBegun()) << kept;

        Analytics->Events.clear();
        Begin();
        EXPECT_TRUE(HasBegun()) << kept;
        EXPECT_EQ(Analytics->Count("gdpr_shown"), 0) << kept;
    }
}

TEST_F(GdprControllerTest, AFullDiskDoesNotStopTheStart) {
    std::filesystem::remove_all(Folder + "/save");
    // A plain file in the folder's place makes saving fail, so the answer is lost and the question
    // counts as the first one again.
    Write("save", "a file where the folder should be");
    Services::Gdpr().OnAgreementAccepted(false);
    EXPECT_EQ(Wait(Services::Gdpr().ShouldShowAgreement()), KVODGDPRShowReason::Initial);
}

TEST_F(GdprControllerTest, TheModuleGetsTheIdAndSecretOfTheBuild) {
    const auto gdpr = std::make_shared<StrictGdpr>();
    Services::Use<KVODGDPR>(gdpr);
    EXPECT_FALSE(Wait(Game::Find<GdprController>()->ShowGdprIfNeed()));
    const EnvironmentBase& build = AppEnvironment::GetEnvironment();
    EXPECT_EQ(gdpr->Caller, build.AppServiceId() + " " + build.AppSecret);
}
