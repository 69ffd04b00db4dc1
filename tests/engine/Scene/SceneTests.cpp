/*
 * Checks the life of a scene: when components get their hooks, how long routines and tasks last,
 * how placements are worked out, and how templates and styles are read. Small components write
 * each hook they get into one shared list, which the tests take and compare step by step. Starts,
 * updates, timed calls and destructions don't happen by themselves; a test calls them on the
 * current scene in the order it wants to examine. Scene, clock, styles and log are global, so the
 * fixture and the tests put back what would disturb others.
 */
#include "engine/Core/Clock.h"
#include "engine/Core/Log.h"
#include "engine/Scene/Scene.h"
#include "engine/Scene/Style.h"
#include "engine/Scene/Template.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::HasSubstr;

// Outside the fixture because components write here from their hooks, without knowing the test
// that made them.
static std::vector<std::string> steps;

namespace {

enum class Mood { Calm, Happy };
DESCRIBE_ENUM(Mood, Calm, Happy)

}  // namespace

/// Records which of its hooks run.
class Diary : public Component {
    // The fields named here can be set from a template or style under their names without the
    // underscore, such as mood or friend.
    COMPONENT(Diary, Component, _mood, _friend, _friends, _tint, _secret)

public:
    Mood GetMood() const { return _mood; }
    const Ref<Diary>& Friend() const { return _friend; }
    std::size_t FriendCount() const { return _friends.size(); }
    Color Tint() const { return _tint; }

    // Switches its own object off halfway. That ends the routine at its next wait, so "never" must
    // not turn up in the list.
    Routine Count(double seconds) {
        Say("one");
        co_await Wait::Seconds(seconds);
        Say("two");
        GetObject().SetActive(false);
        co_await Wait::Frame();
        Say("never");
    }
    // A task, not a routine: it waits on Tasks, and the test of a new scene checks that it doesn't
    // go on once its scene is gone.
    Task<> WaitForFrame() {
        co_await Tasks::NextFrame();
        Say("resumed");
    }

protected:
    void OnCreate() override { Say("create"); }
    void OnEnable() override { Say("enable"); }
    void OnStart() override { Say("start"); }
    void OnUpdate() override { Say("update"); }
    // Tells whether the reference can still be used at this moment, which matters when the friend
    // is destroyed in the same go.
    void OnDisable() override { Say(_friend ? "disable with a friend" : "disable"); }
    void OnDestroy() override { Say("destroy"); }

private:
    void Say(const char* what) { steps.push_back(GetName() + " " + what); }

    Mood _mood = Mood::Calm;
    Ref<Diary> _friend;
    std::vector<Ref<Diary>> _friends;
    Color _tint;
    std::string _secret;
};
REGISTER_COMPONENT(Diary)

/// Removes its object, or only itself, as soon as it is switched on.
class Mayfly : public Component {
    COMPONENT(Mayfly, Component, _keepsObject)

protected:
    void OnEnable() override { _keepsObject ? GetObject().Destroy(*this) : GetObject().Destroy(); }

private:
    bool _keepsObject = false;
};
REGISTER_COMPONENT(Mayfly)

/// Removes itself once more in its last hook.
class Farewell : public Component {
    COMPONENT(Farewell, Component)

protected:
    void OnDestroy() override {
        steps.emplace_back("farewell");
        GetObject().Destroy(*this);
    }
};
REGISTER_COMPONENT(Farewell)

namespace {

/// Holds its own routine, which keeps its memory in turn.
struct Ring : Referable {
    // Counts the rings alive in a number that belongs to the test, so it can be read after they
    // are gone.
    explicit Ring(int& count) : _count(++count) {}
    ~Ring() override { --_count; }
    Routine Sleep() { co_await Wait::Seconds(9); }

    // Starts the routine during construction. Members are set in the order they stand, so _count
    // isn't bound yet and Sleep must not use it.
    RoutineRef Sleeping = Routines::Start(this, Sleep());
    Own<Ring> Inner;

private:
    int& _count;
};

}  // namespace

class SceneTest : public testing::Test {
protected:
    SceneTest() {
        Scene::LoadNow([] {});
        // Cleared after loading, because the end of the scene before may still write steps.
        steps.clear();
    }
    ~SceneTest() override {
        // The scene goes first, so that its last hooks and errors come while the fixture is whole;
        // then the listener, which points to it, is removed.
        Scene::LoadNow([] {});
        Log::Remove(_listener);
    }
    // Hands over the steps and empties the list, so an expectation sees just what has happened
    // since the last one.
    std::vector<std::string> Taken() { return std::exchange(steps, {}); }

    std::vector<std::string> _errors;
    // Stands after _errors because the callback writes there, and members are set up in this
    // order.
    int _listener = Log::Listen([this](const LogLine& line) { _errors.push_back(line.Text); });
};

TEST_F(SceneTest, HooksRunInTheirOrder) {
    Object& a = Template::CreateFrom(
        R"(<Diary name="a" friend="#b"><Diary name="b"/><Diary name="c" active="false"/></Diary>)", "t", nullptr);
    // The child c is switched off and gets no hook, not even its creation, until it is activated
    // below.
    EXPECT_THAT(Taken(), ElementsAre("a create", "a enable", "b create", "b enable"));
    Scene::Current().RunStarts();
    EXPECT_THAT(Taken(), ElementsAre("a start", "b start"));
    a.FindChild("c")->SetActive(true);
    EXPECT_THAT(Taken(), ElementsAre("c create", "c enable"));
    a.SetActive(false);
    a.SetActive(true);
    EXPECT_THAT(Taken(),
                ElementsAre("a disable with a friend", "b disable", "c disable", "a enable", "b enable", "c enable"));
    // Just c is still waiting for its start; going off and on again doesn't start a and b twice.
    Scene::Current().RunStarts();
    Scene::Current().RunUpdates();
    EXPECT_THAT(Taken(), ElementsAre("c start", "a update", "b update", "c update")) << "once each";

    const Ref<Diary> gone = a.FindChild("b")->Get<Diary>();
    a.Destroy();
    a.Destroy();
    // The reference turns empty at once, though the object's hooks are still to come.
    EXPECT_FALSE(gone);
    EXPECT_TRUE(Taken().empty()) << "the hooks run at the end of the frame";
    Scene::Current().RunDestructions();
    // Parents are disabled before their children but destroyed after them. The friend b can be
    // reached again while the hooks run, although the reference above was already empty.
    EXPECT_THAT(Taken(), ElementsAre("a disable with a friend", "b disable", "c disable", "b destroy", "c destroy",
                                     "a destroy"));
    EXPECT_TRUE(_errors.empty());
}

TEST_F(SceneTest, HooksMayRemoveTheirOwnObjectOrComponent) {
    // The first Mayfly removes its own child object while the template is still being built, and a
    // and b must be made all the same. The second removes just itself, so the Diary on the same
    // object still gets its hooks.
    Template::CreateFrom(
        R"(<Object><Mayfly/><Diary name="a"/><Mayfly name="b" keepsObject="true" Diary.mood="Happy"/></Object>)", "t",
        nullptr);
    EXPECT_THAT(Taken(), ElementsAre("a create", "a enable", "b create", "b enable"));

    Object& object = Template::CreateFrom(R"(<Farewell name="c" Diary.mood="Happy"/>)", "t", nullptr);
    object.Destroy();
    Taken();
    Scene::Current().RunDestructions();
    // Run twice to show that the second removal, asked for within OnDestroy, leaves nothing behind
    // for a later frame.
    Scene::Current().RunDestructions();
    EXPECT_THAT(Taken(), ElementsAre("c disable", "farewell", "c destroy")) << "once each";
}

TEST_F(SceneTest, RoutinesEndWithTheirHostsActivity) {
    // With the clock held, time passes just by Step, and the waits end exactly where the test
    // wants them.
    Clock::Hold(Date::Of(2026, 1, 1));
    Object& object = Object::Create("x", nullptr);
    Diary& diary = object.Add<Diary>();
    const RoutineRef first = diary.Run(diary.Count(2));
    diary.Run(diary.Count(9));
    Taken();
    // The first routine wakes after two seconds and switches the object off, which also ends the
    // one that waits for nine.
    Clock::Step(2);
    Scene::Current().RunTimedCalls();
    EXPECT_THAT(Taken(), ElementsAre("x two", "x disable"));
    EXPECT_FALSE(first->IsRunning());
    object.SetActive(true);
    Clock::Step(20);
    Scene::Current().RunTimedCalls();
    // Twenty seconds would have been enough for the second routine: switching on again doesn't
    // bring ended routines back.
    EXPECT_THAT(Taken(), ElementsAre("x enable"));
    object.SetActive(false);
    EXPECT_THROW(diary.Run(diary.Count(1)), Error);
    // Gives the clock back to the tests that follow.
    Clock::Release();
}

TEST_F(SceneTest, RoutinesOfDestroyedComponentsEndWithTheScene) {
    int count = 0;
    auto inner = MakeOwn<Ring>(count);
    auto outer = MakeOwn<Ring>(count);
    outer->Inner = std::move(inner);
    // Lets go of the one handle left. The rings live on, because their sleeping routines keep
    // them.
    outer = {};
    EXPECT_EQ(count, 2) << "their memory stays as long as their routines";
    Scene::LoadNow([] {});
    EXPECT_EQ(count, 0) << "there may be no other frame";
}

TEST_F(SceneTest, ANewSceneBeginsWhenNothingOfTheOldOneIsLeft) {
    Scene::LoadNow([] {
        Diary& diary = Object::Create("old", nullptr).Add<Diary>();
        diary.WaitForFrame().Forget();
    });
    // Load puts the change off, unlike LoadNow: the old object can still be found until the
    // destructions run.
    Scene::Current().Load([] { Object::Create("new", nullptr).Add<Diary>(); });
    EXPECT_TRUE(Scene::Current().FindByName("old"));
    Taken();
    Scene::Current().RunDestructions();
    EXPECT_THAT(Taken(), ElementsAre("old disable", "old destroy", "new create", "new enable"));
    // The old task was waiting for the next frame and would say "resumed" here if it had outlived
    // its scene.
    Tasks::Run();
    EXPECT_TRUE(Taken().empty()) << "a task of the old scene went on";
}

TEST_F(SceneTest, PlacementsFollowTheirParents) {
    Object& page = Template::CreateFrom(R"(
        <Object size="1000 2000" pivot="0 0">
          <Object name="card" stretch="width" anchor="top" margin="48 0 48 0" height="300" y="-100">
            <Object name="badge" anchor="topRight" x="-10" y="-10" size="40"/>
          </Object>
        </Object>)",
                                        "t", nullptr);
    Placement& card = page.FindChild("card")->Place();
    // The margins of 48 leave 48 to 952 across. The top is 2000 - 100 = 1900, and a height of 300
    // puts the bottom at 1600.
    EXPECT_EQ(card.WorldBox(), (Box{{48, 1600}, {952, 1900}}));
    Placement& badge = page.FindChild("card/badge")->Place();
    // Ten in from the card's upper right corner, 952 and 1900, gives 942 and 1890; the size of 40
    // gives the other two edges.
    EXPECT_EQ(badge.WorldBox(), (Box{{902, 1850}, {942, 1890}}));
    page.Place().SetSizeDelta({2000, 2000});
    EXPECT_EQ(badge.WorldBox().Max.X, 1942);
    card.SetRotation(180);
    // The card now reaches from 48 to 1952, with its middle at 1000. A half turn takes the badge
    // from 1942 to 2000 - 1942 = 58.
    EXPECT_NEAR(badge.WorldPosition().X, 58, 0.01) << "it turns about the pivot at the top";
    badge.SetWorldPosition({500, 500});
    EXPECT_NEAR(badge.WorldPosition().Y, 500, 0.01);
    card.SetSize({100, 50});
    // SetSize sets the final size, even across the width, where the card is stretched with its
    // parent.
    EXPECT_EQ(card.Size(), (Vec2{100, 50}));
}

TEST_F(SceneTest, TemplatesSayWhereTheyAreWrongAndGoOn) {
    Style::Read(
        R"(<Style><Color name="Ink" value="2A1B34"/><Diary name="Happy" mood="Happy" tint="Ink"/><Color name="Bad" value="x"/></Style>)",
        "Style.xml");
    Object& object = Template::CreateFrom(R"(<Diary style="Happy" friends="#a #b">
        <Diary name="a"/>
        <Diary name="b" mood="Angry"/>
        <Dairy name="c"/>
        <Diary name="d" friend="#nobody" colour="Ink" Diary.secret="s"/>
    </Diary>)",
                                          "t.xml", nullptr);
    const Diary& diary = *object.Get<Diary>();
    EXPECT_EQ(diary.GetMood(), Mood::Happy);
    // The red part of 2A1B34 is 2A, which is 42.
    EXPECT_EQ(diary.Tint().R, 42 / 255.f);
    EXPECT_EQ(diary.FriendCount(), 2u);
    // The element with the unknown name still gets its object, so the tree keeps its shape.
    EXPECT_EQ(object.ChildCount(), 4u);
    // On the last element friend stands before colour but is reported after it: names are looked
    // up once the settings have been read, since they may point to elements further down.
    EXPECT_THAT(_errors, ElementsAre(HasSubstr("Style.xml:1: <Color>: expected a colour"),
                                     HasSubstr("t.xml:3: <Diary>: mood: expected one of"),
                                     HasSubstr("t.xml:4: <Dairy>: there is no component"),
                                     HasSubstr("t.xml:5: <Diary>: colour: there is no such setting"),
                                     HasSubstr("t.xml:5: <Diary>: there is no element \"nobody\"")));
    // This Diary was given no friend, and using an empty reference throws.
    EXPECT_THROW(diary.Friend()->GetMood(), Error);

    _errors.clear();
    Template::CreateFrom("<Diary>\n<oops</Diary>", "broken.xml", nullptr);
    EXPECT_THAT(_errors.front(), HasSubstr("broken.xml:2"));
}

TEST_F(SceneTest, LooksBuildOnEachOther) {
    Style::Read(R"(<Style><Color name="Red" value="FF0000"/><Color name="Blue" value="0000FF"/>
        <Diary name="Sad" mood="Calm" tint="Red"/><Diary name="Glad" like="Sad" mood="Happy"/><Diary name="Cold" tint="Blue"/></Style>)",
                "Style.xml");
    const auto make = [](const char* xml) { return Template::CreateFrom(xml, "t", nullptr).Get<Diary>(); };
    // Glad sets no tint and takes Red from Sad, while its own mood replaces the one of Sad.
    EXPECT_EQ(make(R"(<Diary style="Glad"/>)")->Tint(), (Color{1, 0, 0, 1}));
    // Looks are applied from left to right. Cold brings its tint and names no mood, so Happy from
    // Glad stays.
    const Diary* both = make(R"(<Diary style="Glad Cold"/>)");
    EXPECT_EQ(both->Tint(), (Color{0, 0, 1, 1}));
    EXPECT_EQ(both->GetMood(), Mood::Happy);
}

TEST_F(SceneTest, ReferencesFindTheNearestOfTheirName) {
    Object& object = Template::CreateFrom(R"(<Object><Diary name="x"/>
        <Object><Diary name="a" friend="#x"><Diary name="x"/></Diary></Object>
        <Object><Diary name="b" friend="#x"/><Diary name="x"/></Object>
        <Diary name="c" friend="#x"/></Object>)",
                                          "t", nullptr);
    const auto parentOfFriend = [&](const char* name) {
        return object.FindByName(name)->Get<Diary>()->Friend()->GetObject().Parent();
    };
    // Three elements are called x. The search begins below the one that asks, so a finds its own
    // child, not the x that comes first in the template.
    EXPECT_EQ(parentOfFriend("a"), object.FindByName("a"));
    // With no x below it, b finds the one beside it, in the third child of the root; c likewise
    // finds the one directly under the root.
    EXPECT_EQ(parentOfFriend("b"), &object.Child(2));
    EXPECT_EQ(parentOfFriend("c"), &object);
}
