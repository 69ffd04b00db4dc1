/*
 * Swipes, taps, pinches and the mouse wheel are played on a gallery of five photos, and the tests
 * check its page, zoom and pan. The fixture opens the gallery on page 1 with a loader that answers
 * within the request, so no test has to wait for a photo. Clicks and zoom events are written into
 * one string, which checks their order as well as their number. Fingers stay down after a drag or
 * a pinch, so a test can look at the gallery in the middle of a gesture and again after it has
 * settled.
 */
#include "game/UI/Gallery/GalleryEventProxy.h"
#include "tests/game/GameUiTest.h"

class GalleryTest : public GameUiTest {
protected:
    /// The last photo can't be loaded.
    struct Photos : GalleryViewerItem::PhotoLoader {
        // The answer is raised before Request returns, and tests rely on that when they read
        // loading states without letting time pass.
        void Request(const std::string& id) override {
            const bool isReady = id != "4";
            // Being static, one sprite serves the requests of all tests in this run.
            static const SpriteRef photo = Sprites::Make("photo", Pixels::Blank(40, 50));
            OnAssetLoadingStateChanged(id, isReady ? LoadingState::Ready : LoadingState::Error,
                                       isReady ? photo : nullptr);
        }
    };
    struct Behind : Component, DragListener {
        void OnBeginDrag(PointerEvent&) override { ++Drags; }
        void OnDrag(PointerEvent&) override {}
        void OnEndDrag(PointerEvent&) override {}
        int Drags = 0;
    };

    GalleryTest() {
        Show(R"(<Object stretch="all"><Plate name="Behind" DragHandler.vertical="true"/>
                <HorizontalGalleryViewer name="Viewer" size="1000 1600" GalleryEventProxy.gallery="#Behind"/></Object>)");
        Viewer = &Find<HorizontalGalleryViewer>("Viewer");
        Viewer->OnClick.Add(Page, [this] { Heard += "click "; });
        Viewer->OnZoomEntered.Add(Page, [this] { Heard += "near "; });
        Viewer->OnZoomExited.Add(Page, [this] { Heard += "far "; });
        // The item's index becomes the photo's id, so page 4, the last of five, is the one that
        // fails. The final 1 is the page shown first.
        Viewer->Setup(
            Loader, [](int index, GalleryViewerItem& item) { item.SetImage(std::to_string(index), false); },
            [] { return 5; }, 1);
        Pass(0.5);
    }
    void Swipe(float by, double seconds) {
        Drag("Viewer", {by, 0}, seconds);
        Release();
        Pass(1);
    }
    /// Puts two fingers down at the same height, this far apart.
    void Pinch(float from, float to) {
        const Vec2 middle = Viewer->Place().WorldBox().Centre();
        for (const int id : {0, 1})
            Pointers::Main().Down(id, middle + Vec2{id ? from / 2 : -from / 2, 0});
        // The distance changes evenly over 20 frames: from 300 to 900 it grows by 30 a frame, 15
        // for each finger, and the last step reaches the end value exactly. The fingers stay down,
        // so the zoom can be read before it springs back.
        for (int i = 1; i <= 20; ++i) {
            const float now = from + (to - from) * static_cast<float>(i) / 20;
            for (const int id : {0, 1})
                Pointers::Main().Move(id, middle + Vec2{id ? now / 2 : -now / 2, 0});
            Pass(1. / 60);
        }
    }
    // Must follow a pinch before the next gesture, or its fingers would still count as down. The
    // pause lets zoom and pan settle.
    void LiftAll() {
        Pointers::Main().Cancel();
        Pass(1.5);
    }

    Photos Loader;
    Ref<HorizontalGalleryViewer> Viewer;
    std::string Heard;
};

TEST_F(GalleryTest, ASwipeTurnsThePage) {
    struct Case {
        const char* How;
        float By;
        double Seconds;
        int Page;
    };
    // Beyond its resting place, the photo follows the finger at half its speed or less.
    for (const auto& [how, by, seconds, page] :
         {Case{"far enough", -900, 2, 2}, Case{"too short", -300, 2, 2}, Case{"short, but fast", -300, 0.1, 3},
          Case{"back", 900, 2, 2}, Case{"back", 900, 2, 1}, Case{"back", 900, 2, 0},
          Case{"there is nothing before the first", 900, 2, 0}}) {
        // The swipes start from page 1 and build on each other: 2, 2, 3, 2, 1, 0 and again 0. The
        // same 300 that is too short in 2 seconds turns the page in 0.1, because speed counts too.
        Swipe(by, seconds);
        EXPECT_EQ(Viewer->CurrentIndex(), page) << how;
        EXPECT_LT(Viewer->Pan().Length(), 0.1f) << how;
        EXPECT_EQ(Viewer->State(), HorizontalGalleryViewer::ViewerState::Sleep) << how;
    }
    // A swipe must not be taken for a click or a zoom.
    EXPECT_EQ(Heard, "");
}

TEST_F(GalleryTest, PagesAreTurnedByCall) {
    Viewer->MoveTo(3, false);
    // This call comes while the first move is still running and has no effect, so the gallery ends
    // on 3 and not on 0.
    Viewer->MoveTo(0, false);
    Pass(1);
    EXPECT_EQ(Viewer->CurrentIndex(), 3) << "one after the other";
    // The indices run from 0 to 4, so 5 is the first one out of range.
    EXPECT_THROW(Viewer->MoveTo(5, true), Error);
    std::vector<LoadingState> states;
    Viewer->OnLoadingStateChanged.Add(Page, [&](LoadingState state) { states.push_back(state); });
    Viewer->MoveTo(4, true);
    // Refresh requests the failed photo again, which gives the second error.
    Viewer->Refresh();
    EXPECT_EQ(states, (std::vector{LoadingState::Error, LoadingState::Error}));
}

TEST_F(GalleryTest, OneTapAndTwoTapsAreDifferent) {
    Tap("Viewer");
    // A tap can't be reported at once, since a second one may follow and make it a double tap.
    EXPECT_EQ(Heard, "");
    Pass(0.4);
    EXPECT_EQ(Heard, "click ");
    // The first double tap enlarges to 2, the next one goes back to 1.
    for (const float zoom : {2.f, 1.f}) {
        Tap("Viewer");
        Pass(0.05);
        Tap("Viewer");
        Pass(1.5);
        EXPECT_NEAR(Viewer->Zoom(), zoom, 0.001f);
    }
    EXPECT_EQ(Heard, "click near far ");
    // Swiping an enlarged photo away ends the zoom, too.
    Tap("Viewer");
    Pass(0.05);
    Tap("Viewer");
    Pass(1.5);
    // Longer than the 900 used at normal size, because an enlarged photo first moves within its
    // own bounds.
    Swipe(-1400, 2);
    EXPECT_EQ(Viewer->CurrentIndex(), 2);
    EXPECT_EQ(Heard, "click near far near far ");
}

TEST_F(GalleryTest, APinchSettlesWithinItsBounds) {
    Pinch(300, 900);
    // The fingers end three times as far apart as they began. While they are down the zoom may
    // exceed its limit of 2, and it returns there once they are lifted.
    EXPECT_GT(Viewer->Zoom(), 2.5f);
    LiftAll();
    EXPECT_NEAR(Viewer->Zoom(), 2, 0.001f);
    // A finger moves the enlarged photo, which stays there.
    Drag("Viewer", {-150, 100}, 1);
    Release();
    Pass(1);
    EXPECT_GT(Viewer->Pan().Length(), 100);
    EXPECT_EQ(Viewer->CurrentIndex(), 1);
    // Closing the fingers to a ninth of their distance takes the zoom below 1 for as long as they
    // stay down.
    Pinch(900, 100);
    EXPECT_LT(Viewer->Zoom(), 1);
    LiftAll();
    EXPECT_NEAR(Viewer->Zoom(), 1, 0.001f);
    EXPECT_LT(Viewer->Pan().Length(), 0.1f);
    EXPECT_EQ(Heard, "near far ");

    Pointers::Main().Wheel(Viewer->Place().WorldBox().Centre(), {0, 1});
    Pass(1);
    EXPECT_GT(Viewer->Zoom(), 1.1f) << "the wheel of a mouse";
}

TEST_F(GalleryTest, AThirdFingerEndsTheGesture) {
    Pinch(300, 500);
    const Vec2 middle = Viewer->Place().WorldBox().Centre();
    Pointers::Main().Down(2, middle + Vec2{0, 300});
    Pass(1);
    // Lifting the third finger doesn't bring the pinch back, although the first two are still
    // down.
    Pointers::Main().Up(2, middle + Vec2{0, 300});
    const float zoom = Viewer->Zoom();
    // This takes the fingers from 500 to 700 apart, which would enlarge the photo if the pinch
    // were still alive.
    Pointers::Main().Move(0, middle - Vec2{450, 0});
    Pass(0.2);
    EXPECT_FLOAT_EQ(Viewer->Zoom(), zoom);
    LiftAll();
    Swipe(-900, 2);
    Viewer->SetZoom(1);
    Pass(1);
    Swipe(-900, 2);
    // The first swipe meets a photo that may still be enlarged, so it is left open whether one
    // page was turned or two.
    EXPECT_GT(Viewer->CurrentIndex(), 1) << "it works again";
}

TEST_F(GalleryTest, VerticalDragsGoToTheObjectBehind) {
    // The movement is mostly vertical, so it is passed on to the plate behind, and the gallery's
    // own pan stays at exactly zero in spite of the 10 sideways.
    Drag("Viewer", {10, 300}, 0.3);
    Release();
    Pass(1);
    EXPECT_GT(Page->GetObject().FindByName("Behind")->Place().Position().Y, 200);
    EXPECT_EQ(Viewer->Pan(), Vec2{});
    EXPECT_EQ(Heard, "") << "that was no tap";
}
