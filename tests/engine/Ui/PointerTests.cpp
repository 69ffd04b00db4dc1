/*
 * Sends presses, moves and releases to the shared Pointers and compares which hooks run, on which
 * object and in which order. The Ear components pass their hooks to Hear, which adds a line such
 * as "card begin" to heard; Heard() takes the lines out and empties the list. A test can store a
 * function in deeds under such a line to change the scene or the pointers from inside that hook.
 * Both variables are static, so the fixture empties them before each test.
 */
#include "engine/Scene/Scene.h"
#include "engine/Scene/Template.h"
#include "engine/Ui/Canvas.h"
#include "engine/Ui/Graphic.h"
#include "engine/Ui/Pointer.h"

#include <gmock/gmock.h>

using testing::ElementsAre;
using testing::IsEmpty;

static std::vector<std::string> heard;
/// What the next hook of this name does after it was recorded.
static std::map<std::string, std::function<void(PointerEvent&)>> deeds;

static void Hear(const Component& who, const std::string& what, PointerEvent& event) {
    const std::string line = who.GetName() + " " + what;
    heard.push_back(line);
    const auto deed = deeds.find(line);
    if (deed == deeds.end()) return;
    // The function is copied and its entry erased before the call, because it may store a new one
    // under the same line, as the handover test does. Erasing first also makes it run just once.
    const auto call = deed->second;
    deeds.erase(deed);
    call(event);
}

/// A graphic without a look, which only catches touches.
class Patch : public Graphic {
    COMPONENT(Patch, Graphic)

public:
    void Draw(Renderer&) override {}
};
REGISTER_COMPONENT(Patch)

class PressEar : public Component, public PressListener, public ClickListener {
    COMPONENT(PressEar, Component)

public:
    void OnPointerDown(PointerEvent& event) override { Hear(*this, "down", event); }
    void OnPointerUp(PointerEvent& event) override {
        Hear(*this, event.IsDragging ? "up while dragging" : "up", event);
    }
    void OnPointerClick(PointerEvent& event) override { Hear(*this, "click", event); }
};
REGISTER_COMPONENT(PressEar)

class DragEar : public Component, public DragListener {
    COMPONENT(DragEar, Component)

public:
    void OnPotentialDrag(PointerEvent& event) override { Hear(*this, "potential", event); }
    void OnBeginDrag(PointerEvent& event) override { Hear(*this, "begin", event); }
    void OnDrag(PointerEvent& event) override { Hear(*this, "drag", event); }
    void OnEndDrag(PointerEvent& event) override { Hear(*this, "end", event); }
};
REGISTER_COMPONENT(DragEar)

class HoverEar : public Component, public HoverListener {
    COMPONENT(HoverEar, Component)

public:
    void OnPointerEnter(PointerEvent& event) override { Hear(*this, "enter", event); }
    void OnPointerExit(PointerEvent& event) override { Hear(*this, "exit", event); }
};
REGISTER_COMPONENT(HoverEar)

/// A card that can be pressed and dragged, with a button on it and a picture on the button; beside it another one.
class PointerTest : public testing::Test {
protected:
    // With the pivot at 0 0, points count from the lower left corner of the canvas. The picture
    // covers the lower left 100 by 100 of the button, the button the lower left 200 by 200 of the
    // card, and other begins at x = 1080 - 500 = 580.
    PointerTest() {
        Scene::LoadNow([this] {
            _root = &Template::CreateFrom(R"(
                <Canvas pivot="0 0" size="1080 2340">
                  <Patch name="card" PressEar.enabled="true" DragEar.enabled="true" anchor="bottomLeft" size="500 1000">
                    <Patch name="button" PressEar.enabled="true" anchor="bottomLeft" size="200 200">
                      <Patch name="picture" anchor="bottomLeft" size="100 100"/>
                    </Patch>
                  </Patch>
                  <Patch name="other" PressEar.enabled="true" DragEar.enabled="true" anchor="bottomRight" size="500 1000"/>
                </Canvas>)",
                                          "t", nullptr);
        });
        heard.clear();
        deeds.clear();
        // The pointers are shared by the tests, and one of them switches this off.
        _pointers.SetMultiTouch(true);
    }
    ~PointerTest() override {
        // Comes before the empty scene, so that a finger still down is let go while its objects
        // exist.
        _pointers.Cancel();
        Scene::LoadNow([] {});
    }
    static std::vector<std::string> Heard() { return std::exchange(heard, {}); }
    Object& Find(const char* name) { return *_root->FindByName(name); }

    Pointers& _pointers = Pointers::Main();
    Ref<Object> _root;
};

TEST_F(PointerTest, EventsGoToTheNearestListener) {
    // The point is on the picture, which listens to nothing, so the press goes up to the button
    // and the drag further up to the card. A move of 20 is too short for a drag, so it still
    // clicks.
    _pointers.Down(0, {50, 50});
    EXPECT_THAT(Heard(), ElementsAre("button down", "card potential"));
    _pointers.Move(0, {50, 70});
    _pointers.Up(0, {50, 70});
    EXPECT_THAT(Heard(), ElementsAre("button up", "button click"));

    Find("button").Get<PressEar>()->SetEnabled(false);
    _pointers.Down(0, {50, 50});
    // The release alone carries the finger far enough, so begin and drag are reported before it.
    // The card keeps the drag although 600 is already on other.
    _pointers.Up(0, {600, 50});  // a drag, which the card handles
    EXPECT_THAT(Heard(), ElementsAre("card down", "card potential", "card begin", "card drag", "card up while dragging",
                                     "card end"));
}

TEST_F(PointerTest, APressThatTurnsIntoADragClicksNothing) {
    _pointers.Down(0, {50, 50});
    Vec2 begun;
    deeds["card begin"] = [&](PointerEvent& event) { begun = event.Position; };
    // The button's press ends as soon as the card begins to drag. When the card is both pressed
    // and dragged, as in the test above, the press lasts until the release.
    _pointers.Move(0, {50, 150});
    EXPECT_EQ(begun, (Vec2{50, 50 + Pointers::DragThreshold})) << "it begins where the finger had moved far enough";
    EXPECT_THAT(Heard(),
                ElementsAre("button down", "card potential", "card begin", "button up while dragging", "card drag"));
    _pointers.Move(0, {50, 50});
    _pointers.Up(0, {50, 50});
    EXPECT_THAT(Heard(), ElementsAre("card drag", "card end")) << "back on the button, and yet no click";
}

TEST_F(PointerTest, AReleaseElsewhereClicksNothing) {
    Find("card").Get<DragEar>()->SetEnabled(false);
    _pointers.Down(0, {50, 50});
    // The finger is lifted over the card, outside the button, so the button gets its up but no
    // click. Cancel ends a press the same way.
    _pointers.Up(0, {400, 50});
    EXPECT_THAT(Heard(), ElementsAre("button down", "button up"));
    _pointers.Down(0, {50, 50});
    _pointers.Cancel();
    EXPECT_THAT(Heard(), ElementsAre("button down", "button up"));
    EXPECT_THAT(_pointers.Pressed(), IsEmpty());
}

TEST_F(PointerTest, ADragIsHandedOver) {
    // A second component of the card had begun as well, and gets the end; the one that hands the drag over doesn't.
    Find("card").Add<DragEar>();
    // The first of the two components begins normally and prepares the hook for the second, whose
    // begin then hands over.
    deeds["card begin"] = [&](PointerEvent&) {
        deeds["card begin"] = [&](PointerEvent& event) { event.HandOver(Find("other")); };
    };
    _pointers.Down(0, {400, 50});
    Heard();
    _pointers.Move(0, {400, 150});
    EXPECT_THAT(Heard(), ElementsAre("card begin", "card begin", "card end", "other begin", "card up while dragging",
                                     "other drag"));
    // Handing over works from within a drag too: other hears no end, and both components of the
    // card begin again.
    deeds["other drag"] = [&](PointerEvent& event) { event.HandOver(Find("card")); };
    _pointers.Move(0, {400, 160});
    _pointers.Up(0, {400, 160});
    EXPECT_THAT(Heard(), ElementsAre("other drag", "card begin", "card begin", "card end", "card end"));
}

TEST_F(PointerTest, HooksMayDestroyMoveAndSwitchOff) {
    const auto destroy = [this](const char* name) { return [this, name](PointerEvent&) { Find(name).Destroy(); }; };
    deeds["button down"] = destroy("button");
    _pointers.Down(0, {50, 50});
    _pointers.Up(0, {50, 50});
    EXPECT_THAT(Heard(), ElementsAre("button down", "card potential")) << "the card wasn't pressed";

    // The cancel inside the hook ends the press and the drag at once, so the later move and
    // release reach nobody.
    deeds["card drag"] = [this](PointerEvent&) {
        Find("card").SetParent(_root.Get());
        _pointers.Cancel();
    };
    _pointers.Down(0, {50, 50});
    _pointers.Move(0, {50, 150});
    _pointers.Move(0, {50, 250});
    _pointers.Up(0, {50, 250});
    EXPECT_THAT(Heard(), ElementsAre("card down", "card potential", "card begin", "card drag", "card up while dragging",
                                     "card end"));

    // An object switched off by its own press hook gets nothing more, neither a potential drag nor
    // the release.
    deeds["other down"] = [this](PointerEvent&) { Find("other").SetActive(false); };
    _pointers.Down(0, {1000, 50});
    _pointers.Move(0, {1000, 150});
    _pointers.Up(0, {1000, 150});
    EXPECT_THAT(Heard(), ElementsAre("other down"));

    Find("other").SetActive(true);
    deeds["other up"] = destroy("other");
    _pointers.Down(0, {1000, 50});
    _pointers.Up(0, {1000, 50});
    EXPECT_THAT(Heard(), ElementsAre("other down", "other potential", "other up"));
}

TEST_F(PointerTest, WithoutMultiTouchOnlyTheFirstFingerCounts) {
    _pointers.Down(0, {50, 50});
    _pointers.Down(1, {1000, 50});
    EXPECT_EQ(_pointers.Pressed().size(), 2u);
    Heard();
    // Ends the second finger with an up and no click, while the first one stays down and can still
    // click below.
    _pointers.SetMultiTouch(false);
    EXPECT_THAT(Heard(), ElementsAre("other up"));
    _pointers.Down(1, {1000, 50});
    _pointers.Move(1, {1000, 500});
    _pointers.Up(1, {1000, 500});
    EXPECT_THAT(Heard(), IsEmpty());
    _pointers.Up(0, {50, 50});
    EXPECT_THAT(Heard(), ElementsAre("button up", "button click"));
}

TEST_F(PointerTest, AMouseEntersAndLeaves) {
    Find("button").Add<HoverEar>();
    _pointers.Move(0, {50, 50});
    _pointers.Move(0, {150, 150});
    EXPECT_THAT(Heard(), ElementsAre("button enter")) << "the picture is a part of the button";
    _pointers.Down(0, {150, 150});
    // A move of 30 starts a drag. The button hears the exit although the finger is still on it, as
    // 180 is below its height of 200.
    _pointers.Move(0, {150, 180});
    EXPECT_THAT(Heard(), ElementsAre("button down", "card potential", "card begin", "button exit",
                                     "button up while dragging", "card drag"));
}
