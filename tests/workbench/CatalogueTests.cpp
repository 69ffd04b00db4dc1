/*
 * Draws the catalogue's pages into pictures, then works the controls of two of them with a
 * simulated finger. The fixture makes the asset folders and the style known before a test creates
 * its page from a template under the live page. After each touch the tests let time pass where
 * needed and compare the controls' state with what the touch should have done.
 */
#include "engine/Assets/Resources.h"
#include "engine/Core/Clock.h"
#include "engine/Ui/Arrival.h"
#include "engine/Ui/Button.h"
#include "engine/Ui/Slider.h"
#include "engine/Ui/TextInput.h"
#include "engine/Ui/Toggle.h"
#include "tests/engine/Ui/LiveTest.h"

/// Uses the game's looks, which the pages show.
class CatalogueTest : public LiveTest {
protected:
    CatalogueTest() {
        // A static local is initialised once per process, so the second test doesn't add the
        // folders again.
        static const bool isRead = [] {
            for (const char* folder : {SOURCE_DIR "/assets", BINARY_DIR "/assets", SOURCE_DIR "/workbench/assets"})
                Resources::AddFolder(folder);
            Style::Read(Resources::ReadText("Style.xml"), "Style.xml");
            return true;
        }();
        EXPECT_TRUE(isRead);
    }
};

/// The pages of the catalogue, as pictures to be looked at.
TEST_F(CatalogueTest, IsDrawnWithoutComplaints) {
    for (const std::string name : {"Parts", "Style1", "Style2", "Style3", "Style4"}) {
        Object& page = Template::Create("Catalogue/" + name, &Page->GetObject());
        // Thirty steps of 1/60 s let the page start and move for half a second before its picture
        // is taken.
        for (int frame = 0; frame < 30; ++frame) {
            Scene::Current().RunStarts();
            Clock::Step(1. / 60);
            Scene::Current().RunUpdates();
        }
        Paint(name);
        page.Destroy();
        Scene::Current().RunDestructions();
    }
}

/// Each control on the pages can be used.
TEST_F(CatalogueTest, AnswersTheFinger) {
    Root = &Template::Create("Catalogue/Style2", &Page->GetObject());
    Pass(Arrival::SecondsWithPrice);
    int clicks = 0;
    int expected = 0;
    for (Button* button : Root->FindAllBelow<Button>()) {
        button->OnClick.Add(button, [&] { ++clicks; });
        // Read before the press, which may change the button's state. Disabled and loading buttons
        // are pressed too, so a click from one makes the counts differ.
        expected += button->IsInteractable() && !button->IsLoading();
        const Vec2 place = button->Place().WorldBox().Centre();
        Pointers::Main().Down(0, place);
        Pass(0.1);
        Pointers::Main().Up(0, place);
    }
    EXPECT_EQ(clicks, expected);
    // Without this bound, a page without buttons would pass with 0 equal to 0.
    EXPECT_GE(clicks, 17);
    Root->Destroy();

    Root = &Template::Create("Catalogue/Style3", &Page->GetObject());
    Pass(0);
    Tap("Waiting");
    EXPECT_TRUE(Find<Toggle>("Waiting").IsOn());
    EXPECT_FALSE(Find<Toggle>("All").IsOn());
    for (const char* name : {"Music", "Messages"}) {
        const bool wasOn = Find<Toggle>(name).IsOn();
        Tap(name);
        EXPECT_NE(Find<Toggle>(name).IsOn(), wasOn) << name;
    }
    Drag(Find<Slider>("Volume").GetObject().FindByName("Knob")->Place().WorldPosition(), {-300, 0}, 5);
    Release();
    EXPECT_LT(Find<Slider>("Volume").Value(), 30);
    Tap("Rest");
    EXPECT_TRUE(Find<TextInput>("Rest").HasFocus());
    TextInput::Current()->Type("Mia");
    Pass(0.3);
    EXPECT_EQ(Find<Label>("VolumeText").Text(), fmt::format("{}", Find<Slider>("Volume").Value()));
    Paint("Style3-used");
}
