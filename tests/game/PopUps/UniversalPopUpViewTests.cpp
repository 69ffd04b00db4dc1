/*
 * Checks one popup template in its many layouts. The first test compares the visible parts, as a
 * string built by Seen, with those expected for each Show call, and then reuses the same popup for
 * another layout. The others follow the order of callbacks around a click and the error logged for
 * an incomplete template.
 */
#include "engine/Assets/Sprites.h"
#include "engine/Core/Log.h"
#include "game/PopUps/UniversalPopUpView.h"
#include "tests/game/Screens/GameSceneTest.h"

using testing::ElementsAre;
using View = UniversalPopUpView;

namespace {

class UniversalPopUpViewTest : public GameSceneTest {
protected:
    /// The names of the template's visible parts, in their order.
    static std::string Seen(const View& popup) {
        std::string seen;
        // The order of this list, not that of the scene, sets the order in the string. Each name
        // must exist in the template, because the search result is dereferenced.
        for (const char* part : {"Vori", "Promo", "OfferBack", "OfferFront", "Header", "Body", "OfferPrice", "No",
                                 "Yes", "Long", "Video", "Premium", "Close"})
            if (popup.GetObject().FindByName(part)->IsActiveInScene())
                seen += (seen.empty() ? "" : " ") + std::string(part);
        return seen;
    }
    static Button& Find(View& popup, const char* name) { return *popup.GetObject().FindByName(name)->Get<Button>(); }
};

}  // namespace

TEST_F(UniversalPopUpViewTest, EachLayoutShowsItsPartsAndNoOthers) {
    const SpriteRef gem = Sprites::Find("Items/gem");
    using Type = View::ButtonType;
    // Pairs the expected parts with the call that should show them. An empty text hides its part:
    // the video layout passes "" as its body, so "Body" isn't expected there.
    const std::vector<std::pair<const char*, std::function<void(View&)>>> layouts{
        {"Vori Header Body Long", [](View& popup) { popup.ShowErrorPopup("body", "ok", {}, "header"); }},
        {"Vori Body No Yes Close",
         [](View& popup) { popup.ShowErrorPopupTwoButtons("body", "no", {}, "yes", {}, "", true); }},
        {"Header Body", [](View& popup) { popup.ShowMessagePopupSingleButton("body", Type::None, "", {}, "header"); }},
        {"Header Video Close",
         [](View& popup) { popup.ShowMessagePopupSingleButton("", Type::YesLongVideo, "ok", {}, "header", true); }},
        {"Header Body No Yes",
         [](View& popup) { popup.ShowMessagePopupTwoButtons("body", "no", {}, "yes", {}, "header"); }},
        {"Promo Body Premium",
         [&](View& popup) { popup.ShowImageMessagePopup(gem, "body", Type::PremiumLongPrice, "ok"); }},
        {"OfferBack OfferFront Body OfferPrice Long",
         [&](View& popup) { popup.ShowOfferPopup(gem, gem, "body", Type::YesLong, "ok", {}, "", false, 0, 150); }},
        {"OfferFront Body Long", [&](View& popup) { popup.ShowOfferPopup(gem, nullptr, "body", Type::YesLong, "ok"); }},
        {"OfferBack OfferFront Header Body No Yes Close",
         [&](View& popup) {
             popup.ShowImageMessageWithTwoButtons(gem, gem, "body", "yes", {}, "no", {}, "header", true);
         }},
    };
    for (const auto& [parts, show] : layouts) {
        View& popup = View::Create(View::NoSubType);
        show(popup);
        Pass(0.5);
        EXPECT_EQ(Seen(popup), parts);
        // No time passes before the check, so the switch to the new layout has to be immediate.
        popup.ShowErrorPopup("body", "ok");
        // "Vori Body Long" is 14 characters long. The layout that begins with "Promo" is expected
        // to keep that part, and there the cut falls inside "Body".
        EXPECT_EQ(Seen(popup).substr(0, 14), parts[0] == 'P' ? "Vori Promo Bod" : "Vori Body Long")
            << "nothing is left of the first layout";
        popup.CloseImmediately();
    }
    EXPECT_THAT(Errors, testing::IsEmpty());
}

TEST_F(UniversalPopUpViewTest, APressActsAndThenCloses) {
    std::vector<std::string> diary;
    View& popup = View::Create(View::ChatErrorPopup);
    // The action writes "act" if the popup is still active when it runs and "late" if it's already
    // gone.
    popup.ShowMessagePopupTwoButtons(
        "body", "no", {}, "yes", [&] { diary.push_back(Game::ScreenManager()->HasActivePopups() ? "act" : "late"); });
    popup.OnYesButton = [&] { diary.push_back("hidden"); };
    popup.OnDestroyAction = [&] { diary.push_back("gone"); };
    Pass(0.5);
    // With the flag off a click on "No" leaves the popup open, so not even "gone" is written.
    popup.IsNeedCloseOnButtonClick = false;
    Find(popup, "No").Click();
    Pass(0.5);
    EXPECT_THAT(diary, ElementsAre());
    popup.IsNeedCloseOnButtonClick = true;
    Find(popup, "Yes").Click();
    // A second click before the popup has closed: the action still runs once, while "hidden" is
    // written twice and "gone" once, at the end.
    Find(popup, "Yes").Click();
    Pass(0.5);
    EXPECT_THAT(diary, ElementsAre("act", "hidden", "hidden", "gone"));
}

TEST_F(UniversalPopUpViewTest, ATemplateWithAMissingPartIsNamedInTheError) {
    std::vector<std::string> errors;
    const int ears = Log::Listen([&](const LogLine& line) { errors.push_back(line.Text); });
    WriteScreen("PopUps/UniversalPopup",
                R"(<UniversalPopUpView stretch="all" warningImage="#Card"><Plate name="Card"/></UniversalPopUpView>)");
    // Makes the next Create read the file just written instead of a template loaded earlier.
    Template::ForgetAll();
    View& popup = View::Create(View::GdprPopup);
    // The listener writes into a local vector, so it must be removed before the test ends.
    Log::Remove(ears);
    // Exactly one line is expected, naming both the view and the part it lacks.
    EXPECT_THAT(errors, ElementsAre(testing::AllOf(testing::HasSubstr("UniversalPopUpView"),
                                                   testing::HasSubstr("_headerText"))));
    Pass(0.5);
    // Even an incomplete popup must close and leave no screen behind.
    popup.CloseScreen();
    Pass(0.5);
    EXPECT_EQ(Game::ScreenManager()->GetTopScreen(), nullptr);
}
