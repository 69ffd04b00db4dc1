/*
 * Tests that a link in a text opens the legal page for its id, and that Back returns to the screen
 * below. Each case writes a popup named after the id, taps its link and reads the title of the
 * page that opened, if any.
 */
#include "engine/Ui/Label.h"
#include "game/Screens/LegalPageScreen.h"
#include "tests/game/HubTest.h"

#include <fmt/format.h>

using LegalPageTest = HubTest;

TEST_F(LegalPageTest, EachLinkLeadsToItsPageAndBack) {
    // The last id belongs to no page: its empty title stands for a tap that opens nothing.
    const std::pair<const char*, const char*> cases[] = {
        {"terms", "Terms"}, {"policy", "Your data"}, {"subscription", "Subscriptions"}, {"elsewhere", ""}};
    for (const auto& [id, title] : cases) {
        WriteScreen(id, fmt::format(R"(<TestPopup stretch="all"><Label style="Body" text="&lt;link={}>Read it&lt;/link>"
                                          TextLinksProcessor.enabled="true"/></TestPopup>)",
                                    id));
        BaseScreen& question = Open(id);
        Pass(0.5);
        Tap({540, 1170});
        auto* page = Game::ScreenManager()->FindScreen<LegalPageScreen>();
        EXPECT_EQ(page ? page->GetObject().FindByName("Title")->Get<Label>()->Text() : "", title);
        if (page) Tap(page->GetObject().FindByName("Back")->Place().WorldBox().Centre());
        // Also holds for the unknown id, where nothing was opened. The popups stay open, so each
        // case runs above the ones before it.
        EXPECT_EQ(Game::ScreenManager()->GetTopScreen(), &question);
    }
}
