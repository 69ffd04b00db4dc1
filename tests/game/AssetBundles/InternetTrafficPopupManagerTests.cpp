/*
 * Checks that a new player is asked about the size of the download until he agrees, and that
 * nobody else is asked. Ask puts a configuration into the studio, loads it with fresh objects,
 * runs the popup manager and returns the popups in order. Popups are recorded instead of shown,
 * and the recorder also plays the part of the player.
 */
#include "game/AssetBundles/InternetTrafficPopupManager.h"
#include "game/Managers/GameBalance.h"
#include "tests/game/Managers/RemoteConfig/StudioTest.h"

using testing::ElementsAre;
using testing::IsEmpty;

class InternetTrafficPopupManagerTest : public StudioTest {
protected:
    InternetTrafficPopupManagerTest() {
        ContentMessage::Show = [this](ContentMessage message) -> Task<> {
            Popups.emplace_back(message.SubType);
            // The first two popups close without an answer, which counts as a refusal. Only the
            // third, the repeated question, is accepted; without that the manager would go on
            // asking.
            if (Popups.size() == 3) {
                EXPECT_EQ(message.Pairs.at(0).Substitution, "12.5");
                message.Yes.Action();
            }
            co_return;
        };
    }
    ~InternetTrafficPopupManagerTest() override { ContentMessage::Show = _show; }

    std::vector<std::string> Ask(bool isFirstSession, const std::string& config) {
        Remote["internet_traffic_popup_config"] = config;
        // The recorder counts to three from here, so popups of an earlier call must not remain.
        Popups.clear();
        GameBalance balance;
        const auto configuration = MakeOwn<RemoteConfigController>(balance);
        Wait(configuration->LoadRemoteConfig());
        const auto manager = MakeOwn<InternetTrafficPopupManager>(isFirstSession, *configuration);
        Wait(manager->ShowPopupIfNeeded());
        return Popups;
    }

    std::vector<std::string> Popups;

private:
    std::function<Task<>(ContentMessage)> _show = ContentMessage::Show;
};

TEST_F(InternetTrafficPopupManagerTest, ANewPlayerIsAskedUntilHeAgrees) {
    const char* enabled = R"({"isEnabled": true, "megabytesToDownload": 12.5})";
    EXPECT_THAT(Ask(true, enabled),
                ElementsAre("InternetTrafficConfirmPopup", "GameWontStartPopup", "InternetTrafficConfirmPopup"));
    EXPECT_THAT(Ask(false, enabled), IsEmpty());
    Clock::Step(7 * 3600);  // the configuration is requested again after this time
    EXPECT_THAT(Ask(true, "{}"), IsEmpty());
}
