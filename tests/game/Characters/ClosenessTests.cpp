/*
 * Tests how closeness to a character grows and pays out, and how the views with a character's
 * picture load and let go of it. The views are built from real templates on the top screen, and
 * time moves only through Window.Pass(), so a test decides whether a picture is still loading when
 * the next step comes. Progress goes through the character's own controller, which the bars merely
 * watch.
 */
#include "game/Characters/CharacterProgressController.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/UIElements/CharacterIcons/LoadableIcon.h"
#include "game/UIElements/CharacterIcons/LoadablePreview.h"
#include "game/UIElements/CharacterProgress/CharacterProgressChatView.h"
#include "game/Utils/Tirvo.h"
#include "tests/game/Characters/PeopleTest.h"

namespace {

class ClosenessTest : public PeopleTest {
protected:
    template <class T>
    static T& Make(const char* path) {
        // Needs an open top screen, which PeopleTest::Launch() provides, as the view is put under
        // its object.
        return Template::Create<T>(path, &Game::ScreenManager()->GetTopScreen()->GetObject());
    }
};

}  // namespace

TEST_F(ClosenessTest, ALevelIsPaidOnceHoweverManyBarsWatch) {
    CharacterInfo& maren = Match("maren");
    CharacterProgressController& progress = maren.CharacterProgressController();
    auto& bar = Make<CharacterProgressChatView>("UIElements/CharacterProgress/LevelBar");
    bar.Init(maren);
    // A second bar for the same person. If the bars paid the reward themselves, the level below
    // would bring 20 gems instead of 10.
    Make<CharacterProgressChatView>("UIElements/CharacterProgress/LevelBar").Init(maren);
    SetGems(0);

    progress.AddProgressValue(99.5f, "answer");
    // A negative value is ignored, so the total stays 99.5 and the bar shows 0.995.
    progress.AddProgressValue(-1, "answer");
    Window.Pass(0.6);
    EXPECT_FLOAT_EQ(bar.FindBelow<ProgressBar>()->Value(), 0.995f);
    EXPECT_EQ(Game::Player()->Gems(), 0);

    // 99.5 + 0.5 = 100 completes the first level: the bar starts again at 0 and shows level 2.
    progress.AddProgressValue(0.5f, "answer");
    Window.Pass(0.6);
    EXPECT_EQ(bar.FindBelow<ProgressBar>()->Value(), 0);
    EXPECT_EQ(bar.FindBelow<Label>()->Text(), "2");
    EXPECT_EQ(Game::Player()->Gems(), 10);

    // 100 + 250 = 350 passes both 200 and 300, yet a single step counts as one level_up and pays
    // 10 gems once.
    progress.AddProgressValue(250, "date");
    EXPECT_EQ(Ear->Count("level_up"), 2);
    EXPECT_EQ(Game::Player()->Gems(), 20);
    Restart();
    EXPECT_EQ(Person("maren").CharacterProgressController().ProgressValue(), 350);
}

TEST_F(ClosenessTest, ABoosterMultipliesIt) {
    CharacterProgressController& progress = Match("maren").CharacterProgressController();
    Game::BoosterManager()->AddBoosterTime(1, true, "test");
    float heard = 0;
    progress.OnProgressChanged.Add(&Window, [&](float added) { heard = added; });
    progress.AddProgressValue(10, "answer");
    // Without this check, a coefficient of 1 would let the next line pass with no boost at all.
    EXPECT_GT(heard, 10);
    EXPECT_EQ(heard, 10 * Game::BoosterManager()->CHAT_PROGRESS_COEFFICIENT);
    EXPECT_EQ(Game::ChatsManager()->GetCharProgress("maren"), heard);
}

TEST_F(ClosenessTest, AnIconShowsOnlyTheLastCharacterThatWasSet) {
    auto& icon = Make<LoadableIcon>("UIElements/CharacterIcons/RoundIcon");
    icon.SetupIcon(Person("noor"));
    EXPECT_EQ(icon.State(), LoadingState::Loading);
    EXPECT_EQ(icon.Icon().GetSprite(), Sprites::Find("Shapes/somebody-female"));
    // Otto is set while noor still loads. Her picture must not appear later, and the icon must
    // give up its hold on her.
    icon.SetupIcon(Person("otto"));
    Window.Pass(1);
    EXPECT_EQ(icon.State(), LoadingState::Ready);
    EXPECT_EQ(icon.Icon().GetSprite(), Person("otto").TryGetIcon());
    EXPECT_FALSE(Person("noor").IsInUse());

    icon.SetupIcon(Person("petra"));
    // Releasing during the load leaves the icon empty, even after the time in which petra would
    // have arrived.
    icon.Release();
    Window.Pass(1);
    EXPECT_FALSE(icon.Icon().GetSprite());

    auto& preview = Make<LoadablePreview>("UIElements/CharacterIcons/PopupFace");
    int finished = 0;
    preview.OnLoadFinish.Add(&Window, [&] { ++finished; });
    preview.SetupIcon(Person("noor"));
    preview.SetupIcon(Person("otto"));
    Window.Pass(1);
    // The abandoned load of noor must not report a finish, so two setups give one event.
    EXPECT_EQ(finished, 1);
}

TEST_F(ClosenessTest, ADestroyedIconReleasesItsCharacterOnce) {
    Referable other;
    std::string errors;
    Tirvo::logMessageReceived.Add(&other, [&](const std::string& text, const std::string&) { errors += text; });
    auto& icon = Make<LoadableIcon>("UIElements/CharacterIcons/RoundIcon");
    icon.SetupIcon(Person("noor"));
    // A second holder keeps noor in use while the icon is destroyed. If the icon released her
    // twice, or not at all, the log or IsInUse() below would tell.
    Person("noor").Load(other).Forget();
    Window.Pass(0.1);
    icon.GetObject().Destroy();
    Person("noor").Unload(other);
    Window.Pass(0.1);
    EXPECT_EQ(errors, "");
    EXPECT_FALSE(Person("noor").IsInUse());
}
