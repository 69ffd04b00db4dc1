/*
 * Checks tweens and sequences by moving time forward by hand and looking at a number, an object or
 * the list of calls made. Tweens::Run takes the seconds that pass, so the tests need no real clock
 * and can expect exact values. Running tweens are global state, which the fixture clears after
 * each test. Deferred destruction of objects is carried out by the tests themselves where it
 * matters.
 */
#include "engine/Motion/Tween.h"
#include "engine/Scene/Scene.h"

#include <gmock/gmock.h>

using testing::ElementsAre;

namespace {

// The callbacks made here point into the fixture, so the destructor kills what still runs before
// _value and _said are gone.
class TweenTest : public testing::Test {
protected:
    TweenTest() {
        Scene::LoadNow([] {});
    }
    ~TweenTest() override { Tweens::KillAll(); }

    // Linear, so that expected values follow from plain arithmetic: half the time is half the way.
    TweenRef Number(float to, double seconds) {
        return Tweens::To<float>([this] { return _value; }, [this](float v) { _value = v; }, to, seconds)
            ->SetEase(Ease::Curve::Linear);
    }
    std::function<void()> Say(std::string what) {
        return [this, what] { _said.push_back(what); };
    }

    float _value = 0;
    std::vector<std::string> _said;
};

}  // namespace

TEST_F(TweenTest, RunsFromWhereItStandsAfterItsDelay) {
    const TweenRef tween = Number(10, 2)->SetDelay(1)->OnPlay(Say("play"))->OnComplete(Say("done"));
    // Half a second is still within the delay, so the new value 4 becomes the start. The next 1.5
    // seconds use up the delay and one of the two seconds: halfway from 4 to 10 is 7.
    Tweens::Run(0.5);
    _value = 4;
    Tweens::Run(1.5);
    EXPECT_FLOAT_EQ(_value, 7);
    EXPECT_FLOAT_EQ(tween->Progress(), 0.5f);
    Tweens::Run(5);
    EXPECT_FLOAT_EQ(_value, 10);
    EXPECT_THAT(_said, ElementsAre("play", "done"));
    tween->Restart();
    Tweens::Run(1);
    EXPECT_TRUE(tween->IsPlaying());
}

TEST_F(TweenTest, TheLaterOneWinsAndAKilledOneMakesNoCalls) {
    Number(10, 1)->OnComplete(Say("first"));
    const TweenRef second = Tweens::Value<float>(0, 100, 1, [this](float v) { _value = v; })->OnComplete(Say("second"));
    // Both write to _value. The first would leave 5, so more than 50 shows that the one made later
    // has the last word.
    Tweens::Run(0.5);
    EXPECT_GT(_value, 50);
    second->Kill();
    Tweens::Run(0.5);
    EXPECT_FLOAT_EQ(_value, 10);
    // Kill(true) jumps to the end value and makes the completion call, unlike the plain Kill
    // above.
    Number(3, 9)->OnComplete(Say("third"))->Kill(true);
    EXPECT_FLOAT_EQ(_value, 3);
    EXPECT_THAT(_said, ElementsAre("first", "third"));
}

TEST_F(TweenTest, EndsWithItsObject) {
    Object& object = Object::Create("x", nullptr);
    Tweens::Move(object, {100, 0}, 1)->OnComplete(Say("moved"));
    Tweens::Turn(object, 350, 1);
    object.SetActive(false);
    Tweens::Run(1);
    EXPECT_EQ(object.Place().Position(), (Vec2{100, 0})) << "it runs on while the object is off";
    // The turn takes the short way round: 350 degrees is reached as -10.
    EXPECT_FLOAT_EQ(object.Place().Rotation(), -10);
    Tweens::Scale(object, 0, 1)->OnComplete(Say("scaled"));
    EXPECT_TRUE(Tweens::HasAnyOf(object));
    object.Destroy();
    Scene::Current().RunDestructions();
    Tweens::Run(1);
    EXPECT_THAT(_said, ElementsAre("moved"));
}

TEST_F(TweenTest, ASequenceKeepsTimeAndLoops) {
    const SequenceRef sequence = Tweens::MakeSequence();
    // One round lasts 2.5 seconds: up until 1, "there", a pause until 1.5, then down until 2.5.
    // InsertCall sets its call at a time of its own, without making the round longer.
    sequence->Append(Number(10, 1))
        ->AppendCall(Say("there"))
        ->AppendPause(0.5)
        ->Append(Number(0, 1))
        ->InsertCall(0.25, Say("quarter"));
    EXPECT_DOUBLE_EQ(sequence->Duration(), 2.5);
    sequence->SetLoops(2)->OnLoop(Say("again"))->OnComplete(Say("over"));
    Tweens::Run(0.5);
    EXPECT_FLOAT_EQ(_value, 5);
    Tweens::Run(0.75);
    EXPECT_FLOAT_EQ(_value, 10);
    // Two seconds have passed, half a second into the way down.
    Tweens::Run(0.75);
    EXPECT_FLOAT_EQ(_value, 5);
    Tweens::Run(1);
    EXPECT_FLOAT_EQ(_value, 5) << "half a second into the second loop";
    Tweens::Run(2);
    EXPECT_FLOAT_EQ(_value, 0);
    EXPECT_THAT(_said, ElementsAre("quarter", "there", "again", "quarter", "there", "over"));
}

TEST_F(TweenTest, RestartsAtItsOwnSpeed) {
    const TweenRef tween = Number(10, 2);
    tween->OnComplete([&] { tween->Restart(); });
    Tweens::Run(2);
    _value = 0;
    Tweens::Run(1);
    EXPECT_FLOAT_EQ(_value, 5) << "restarted by its own completion";
    tween->Kill();
    tween->Restart();
    Tweens::Run(0.5);
    // A quarter of the way from the first start, 0, not from the 5 it stood at. Counting the half
    // second twice would give 5.
    EXPECT_FLOAT_EQ(_value, 2.5) << "killed and restarted in one frame";

    const SequenceRef sequence = Tweens::MakeSequence();
    // The call lies at time zero, where a restart has to make it again.
    sequence->AppendCall(Say("call"))->Append(Number(-10, 1));
    tween->Kill();
    Tweens::Run(1);
    sequence->Restart();
    Tweens::Run(1);
    EXPECT_THAT(_said, ElementsAre("call", "call"));
}

TEST_F(TweenTest, LoopsWithinASequenceAreCountedOnce) {
    const SequenceRef inner = Tweens::MakeSequence();
    inner->AppendCall(Say("inner"))->AppendPause(1)->SetLoops(3);
    const SequenceRef sequence = Tweens::MakeSequence();
    sequence->Append(Number(10, 1)->SetLoops(3)->OnLoop(Say("loop")))->Append(inner)->OnComplete(Say("over"));
    // 400 frames are about 6.7 seconds, enough for three seconds of loops and three of the inner
    // sequence. OnLoop speaks between rounds, so three rounds give two calls.
    for (int frame = 0; frame < 400; ++frame)
        Tweens::Run(1 / 60.);
    EXPECT_THAT(_said, ElementsAre("loop", "loop", "inner", "inner", "inner", "over"));
}

TEST_F(TweenTest, ACallMayAddToItsOwnSequence) {
    const SequenceRef sequence = Tweens::MakeSequence();
    sequence->AppendPause(1)->AppendCall([&] {
        // The steps grow in number while one of them is being run. They end at 1 + 20 × 0.1 = 3
        // seconds, and the frames below cover 4.
        for (int i = 0; i < 20; ++i)
            sequence->AppendPause(0.1)->AppendCall(Say("more"));
    });
    for (int frame = 0; frame < 40; ++frame)
        Tweens::Run(0.1);
    EXPECT_EQ(_said.size(), 20);
}

TEST_F(TweenTest, CompletingOneWhoseObjectIsGoneChangesNothing) {
    Object& object = Object::Create("x", nullptr);
    const TweenRef tween = Tweens::Move(object, {100, 0}, 1)->OnComplete(Say("moved"));
    object.Destroy();
    Scene::Current().RunDestructions();
    // Completing would normally move the object and say "moved"; here it just ends the tween.
    tween->Kill(true);
    EXPECT_TRUE(tween->IsOver());
    EXPECT_TRUE(_said.empty());
}

TEST_F(TweenTest, AnEndlessOneDoesNotCatchUpWithALeap) {
    int rounds = 0;
    Number(10, 1)->SetLoops(-1, true)->OnLoop([&] { ++rounds; });
    // 50,001 rounds are done and an odd number means the way back: a quarter down from 10 is 7.5.
    // Calling OnLoop for each missed round would hold up the frame.
    Tweens::Run(50'001.25);
    EXPECT_LT(rounds, 10);
    EXPECT_FLOAT_EQ(_value, 7.5) << "on its way back, as if all rounds had been played";
    Tweens::Run(1);
    EXPECT_FLOAT_EQ(_value, 2.5);
}

TEST_F(TweenTest, CurvesBeginAndEndWhereTheyShould) {
    boost::mp11::mp_for_each<boost::describe::describe_enumerators<Ease::Curve>>([](auto curve) {
        // Bezier is replaced by Ease::Out; the other curves are made from their enumerator alone.
        const Ease ease = curve.value == Ease::Curve::Bezier ? Ease::Out : Ease(curve.value);
        EXPECT_NEAR(ease(0.0001f), 0, 0.01) << curve.name;
        EXPECT_NEAR(ease(0.9999f), 1, 0.01) << curve.name;
    });
    float highest = 0;
    for (float t = 0; t < 1; t += 0.01f)
        highest = std::max(highest, Ease::Spring(t));
    EXPECT_NEAR(highest, 1.06f, 0.01f) << "a spring overshoots by six percent";

    Follower follower;
    float value = 0;
    // Two seconds of frames, with each step starting from the value the last one returned.
    for (int i = 0; i < 120; ++i)
        value = follower.Step(value, 1, 0.1f, 1 / 60.f);
    EXPECT_NEAR(value, 1, 0.001f);
}
