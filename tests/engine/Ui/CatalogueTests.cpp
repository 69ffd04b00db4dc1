/*
 * Runs each page of the catalogue for half a second of held time and paints it under the last part
 * of its path.
 */
#include "engine/Core/Clock.h"
#include "tests/engine/Ui/UiTest.h"

/// The pages of the catalogue, as pictures to be looked at.
TEST_F(UiTest, CatalogueIsDrawnWithoutComplaints) {
    // A fixed date keeps what the pages show independent of the day of the run.
    Clock::Hold(Date::Of(2026, 2, 14));
    for (const std::string& path : Resources::List("Catalogue")) {
        Object& page = Template::Create(path, &Page->GetObject());
        for (int frame = 0; frame < 30; ++frame) {
            Scene::Current().RunStarts();
            Clock::Step(1. / 60);
            Scene::Current().RunUpdates();
        }
        Paint(path.substr(path.rfind('/') + 1));
        page.Destroy();
        Scene::Current().RunDestructions();
    }
    Clock::Release();
}
