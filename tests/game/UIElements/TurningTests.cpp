/*
 * Checks elements that turn: a card with two sides, a drum of pictures and a rotating image.
 * Angles are either set directly, to examine one moment, or reached by an animation that Pass
 * moves on. Callbacks add to counters, which show how often and at which point an animation
 * reported its end.
 */
#include "engine/Core/Alarm.h"
#include "game/UIElements/Animations/TurningCard.h"
#include "game/UIElements/Animations/TurningImage.h"
#include "game/UIElements/DrumView.h"
#include "tests/game/GameUiTest.h"

using TurningTest = GameUiTest;

TEST_F(TurningTest, ACardShowsItsOtherSideFromTheMiddleOn) {
    Show(R"(<TurningCard name="Card" cover="#Cover" content="#Content" flipDuration="1">
              <Object name="Cover"/><Object name="Content"/></TurningCard>)");
    auto& card = Find<TurningCard>("Card");
    const auto seen = [&] { return card.GetObject().FindChild("Content")->IsActive(); };
    const auto width = [&](const char* side) { return card.GetObject().FindChild(side)->Place().Scale().X; };
    EXPECT_FALSE(seen());
    card.SetAngle(60);
    // The width follows the cosine of the angle: cos 60° is 0.5, and at 120° the other side has
    // the same width.
    EXPECT_NEAR(width("Cover"), 0.5f, 0.05f);
    card.SetAngle(120);
    EXPECT_TRUE(seen());
    EXPECT_NEAR(width("Content"), 0.5f, 0.05f);

    card.SetAngle(0);
    int ends = 0;
    card.Turn(true, [&] { ++ends; });
    Pass(1.1);
    EXPECT_EQ(ends, 1);
    EXPECT_TRUE(seen());
    EXPECT_EQ(width("Content"), 1);

    card.Turn(false, [&] { ++ends; });
    Pass(0.1);
    // Starting a new turn ends the running one early and calls its callback at once. The callbacks
    // add 1 and 10, so the sum tells which of them ran.
    card.Turn(true, [&] { ends += 10; });
    EXPECT_EQ(ends, 2) << "the callback of the first turn runs, too";
    Pass(1.1);
    EXPECT_EQ(ends, 12);
    EXPECT_EQ(card.Angle(), TurningCard::FaceUp);
}

TEST_F(TurningTest, ADrumStopsOnItsTargetFromAnyAngle) {
    Show(R"(<DrumView name="Drum" step="45" pictures="Icons/gem Icons/heart Icons/star Icons/info Icons/plus"/>)");
    auto& drum = Find<DrumView>("Drum");
    int ends = 0;
    drum.OnSpinEnded.Add(Page, [&] { ++ends; });
    // The starting angles include ones between two steps and one beyond a full circle.
    for (const float from : {0.f, 22.4f, 46.f, 1000.f}) {
        for (int target = 0; target < 5; ++target) {
            drum.SetAngle(from);
            drum.Spin(target, 2, 0.5);
            Pass(0.6);
            const float steps = drum.GetAngle() / 45;
            EXPECT_EQ(steps, std::round(steps));
            // Five pictures repeat every five steps, whatever the angle. From 46 degrees to target
            // 0, for example, the drum must pass 10.02 steps, so it can't stop before step 15.
            EXPECT_EQ(static_cast<int>(steps) % 5, target) << "from " << from;
            EXPECT_GE(steps, from / 45 + 9) << "always forward";
        }
    }
    EXPECT_EQ(ends, 20);
}

TEST_F(TurningTest, APictureTurnsOnlyWhileItIsSeen) {
    Show(R"(<Object name="Window" size="100" Mask.radius="0">
              <TurningImage name="Rays" size="80" color="Ink" speed="45"/></Object>)");
    auto& rays = Find<TurningImage>("Rays");
    const auto keepsFramesComing = [&] {
        // Requests left over from earlier frames would also count, so they are cleared before the
        // one frame that is examined.
        Alarm::Clear();
        Paint();
        return Alarm::StaysAwake();
    };
    const Pixels before = Paint();
    EXPECT_TRUE(keepsFramesComing());
    Pass(1);
    EXPECT_NE(Paint().Rgba, before.Rgba);

    // The window reaches 50 from its middle and the image 40 from its own, so at a distance of 200
    // nothing of it is visible.
    rays.Place().SetPosition({0, 200});
    EXPECT_FALSE(keepsFramesComing()) << "scrolled away";
    rays.Place().SetPosition({});
    EXPECT_TRUE(keepsFramesComing());
    rays.GetObject().SetActive(false);
    EXPECT_FALSE(keepsFramesComing());
}
