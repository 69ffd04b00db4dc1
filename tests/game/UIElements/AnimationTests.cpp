/*
 * Small animations of the user interface are started, interrupted and restarted at chosen moments
 * of simulated time, and their visible values are compared with what the timing demands. Most of
 * the care goes to interruptions: a callback has to run once even if its animation is cut short,
 * and an object has to come back to rest after a restart. Checks are placed just before or after a
 * phase ends, so changed durations in a template call for changed pauses.
 */
#include "engine/Ui/Label.h"
#include "game/UIElements/Animations/FadeAnimator.h"
#include "game/UIElements/Animations/ShakeAnimation.h"
#include "game/UIElements/Animations/SimpleScreenFadeAnimation.h"
#include "game/UIElements/Animations/SurroundingParticlesController.h"
#include "game/UIElements/Animations/UITransitionCircle.h"
#include "game/UIElements/Animations/WobbleEffect.h"
#include "tests/game/GameUiTest.h"

using AnimationTest = GameUiTest;

TEST_F(AnimationTest, ACircleAlwaysEndsOnce) {
    Show(R"(<Include name="Circle" path="UI/TransitionCircle"/>)");
    auto& circle = Find<UITransitionCircle>("Circle");
    // The radius is kept in the material: it is 1 after fading out and 0 after fading in.
    const auto radius = [&] { return circle.Image().GetMaterial().Values.X; };
    int ends = 0;
    const auto end = [&] { ++ends; };

    // With a duration of 0 the end value is set and the callback runs before FadeOut returns.
    circle.FadeOut(0, end);
    EXPECT_EQ(ends, 1);
    EXPECT_FLOAT_EQ(radius(), 1);
    circle.FadeIn(0.5, end);
    Pass(0.25);
    EXPECT_NEAR(radius(), 0.5f, 0.05f);
    Pass(0.3);
    EXPECT_EQ(ends, 2);
    EXPECT_FLOAT_EQ(radius(), 0);

    circle.FadeOut(0.5, end);
    Pass(0.2);
    // Hiding the circle in the middle of a fade finishes it on the spot: the radius jumps to 1 and
    // the callback runs. Showing it again must not run the callback a second time.
    circle.GetObject().SetActive(false);
    EXPECT_EQ(ends, 3);
    EXPECT_FLOAT_EQ(radius(), 1);
    circle.GetObject().SetActive(true);
    Pass(1);
    EXPECT_EQ(ends, 3);

    circle.FadeIn(0.5, end);
    circle.FadeOut(0.5, end);
    EXPECT_EQ(ends, 4) << "the action of the first one runs, too";
    Pass(0.6);
    // The second fade's own callback waits for its end, after 0.5 seconds.
    EXPECT_EQ(ends, 5);
}

TEST_F(AnimationTest, TheLastFadeWins) {
    Show(R"(<FadeAnimator name="Hint" fadeInDuration="1" fadeOutDuration="0.2"/>)");
    auto& hint = Find<FadeAnimator>("Hint");
    int ends = 0;
    hint.FadeIn([&] { ++ends; });
    Pass(0.3);
    hint.FadeOut([&] { ++ends; });
    Pass(0.5);
    EXPECT_FLOAT_EQ(Find<CanvasGroup>("Hint").GetAlpha(), 0);
    // Now 1.3 seconds have passed since FadeIn, which takes 1. If it were still running behind the
    // newer fade, the alpha would have risen again.
    Pass(0.5);
    EXPECT_FLOAT_EQ(Find<CanvasGroup>("Hint").GetAlpha(), 0);
    EXPECT_EQ(ends, 2);
}

TEST_F(AnimationTest, AScreenTakesTouchesOnceItHasFadedIn) {
    Show(
        R"(<SimpleScreenFadeAnimation name="Screen" background="#Ground" ui="#Ui" backgroundFadeTime="0.2" uiFadeTime="0.3">
              <CanvasGroup name="Ground"/><CanvasGroup name="Ui"/></SimpleScreenFadeAnimation>)");
    int ends = 0;
    Find<SimpleScreenFadeAnimation>("Screen").onCompleted.Add(Page, [&] { ++ends; });
    // The background is done after 0.2 seconds, and the content fades in after it until 0.5. This
    // check falls between the two, the next one at 0.55 after both.
    Pass(0.25);
    EXPECT_FLOAT_EQ(Find<CanvasGroup>("Ground").GetAlpha(), 1);
    EXPECT_FALSE(Find<CanvasGroup>("Ui").IsInteractable());
    Pass(0.3);
    EXPECT_TRUE(Find<CanvasGroup>("Ui").IsInteractable());
    EXPECT_EQ(ends, 1);
}

TEST_F(AnimationTest, MovementsComeBackToRest) {
    Show(
        R"(<Object><ShakeAnimation name="Shake"/><WobbleEffect name="Wobble" power="2" delay="0.2" duration="0.2"/></Object>)");
    auto& shake = Find<ShakeAnimation>("Shake");
    shake.ShakeRotation(0.5);
    Pass(0.12);
    EXPECT_NE(shake.Place().Rotation(), 0);
    // Restarted while it is turned: the rotation must return to 0, not to the angle it had at this
    // moment.
    shake.ShakeRotation(0.5);
    Pass(0.6);
    EXPECT_FLOAT_EQ(shake.Place().Rotation(), 0);

    auto& wobble = Find<WobbleEffect>("Wobble");
    wobble.Play();
    // Delay and duration take 0.2 seconds each, so the scale is near its peak of 2 here.
    Pass(0.4);
    EXPECT_NEAR(wobble.Place().Scale().X, 2, 0.1);
    // Playing again at the peak first puts the scale back to 1. Otherwise the enlarged size would
    // be taken for the size at rest.
    wobble.Play();
    Pass(0.15);
    EXPECT_FLOAT_EQ(wobble.Place().Scale().X, 1) << "the delay counts again";
    Pass(0.5);
    EXPECT_FLOAT_EQ(wobble.Place().Scale().X, 1);
}

TEST_F(AnimationTest, ATextWritesItselfAgainAndAgain) {
    Show(
        R"(<TextAnimator text="Ten &lt;b&gt;words?&lt;/b&gt;" field="#Field"><Label name="Field" size="600 60" style="Body"/></TextAnimator>)");
    // The tags are escaped in the template so that they arrive as markup within the text and are
    // not parsed as child elements.
    const Label& field = Find<Label>("Field");
    Pass(1.6);
    EXPECT_EQ(field.Shown(), 5);
    Pass(3);
    EXPECT_EQ(field.Shown(), 5);
}

TEST_F(AnimationTest, SparksRunAroundAtTheSamePaceOnEveryEdge) {
    Show(
        R"(<SurroundingParticlesController name="Card" size="300 100" effect="UI/BorderSparks" waypoints="#A #B #C #D" isPlayOnAwake="true">
              <Object name="A" anchor="topLeft"/><Object name="B" anchor="topRight"/>
              <Object name="C" anchor="bottomRight"/><Object name="D" anchor="bottomLeft"/></SurroundingParticlesController>)");
    for (const char* corner : {"A", "B", "C", "D"})
        Page->GetObject().FindByName(corner)->Place().SetPivot({0.5f, 0.5f});
    auto& card = Find<SurroundingParticlesController>("Card");
    card.RestartPlayAnimation();
    // The way around is 2 * (300 + 100) = 800 units, so a lap of 8 seconds means 100 units a
    // second.
    EXPECT_DOUBLE_EQ(card.LapSeconds(), 8);
    const Placement& sparks = card.FindBelow<Particles>()->Place();
    // After 350 units the sparks have passed the top edge, 300 long, and gone 50 down the right
    // one. Measured from the card's centre that is X 150, Y 0.
    Pass(3.5);
    EXPECT_NEAR(sparks.LocalPosition().X, 150, 1);
    EXPECT_NEAR(sparks.LocalPosition().Y, 0, 3);

    card.Place().SetWidth(400);
    Pass(0.1);
    EXPECT_DOUBLE_EQ(card.LapSeconds(), 8) << "only a change of both sides counts";
    card.Place().SetSize({500, 200});
    Pass(0.1);
    // 2 * (500 + 200) = 1400 units at the same pace take 14 seconds.
    EXPECT_DOUBLE_EQ(card.LapSeconds(), 14);
    card.PauseAnimation();
    card.SetPlayState(false);
    EXPECT_DOUBLE_EQ(card.LapSeconds(), 14) << "a paused lap continues";
}
