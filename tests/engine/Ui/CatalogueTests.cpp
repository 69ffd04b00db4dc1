#include "tests/engine/Ui/UiTest.h"

/// The pages of the catalogue, as pictures to be looked at.
TEST_F(UiTest, CatalogueIsDrawnWithoutComplaints) {
    for (const std::string& path : Resources::List("Catalogue")) {
        Object& page = Template::Create(path, &Page->GetObject());
        Paint(path.substr(path.rfind('/') + 1));
        page.Destroy();
        Scene::Current().RunDestructions();
    }
}
