/*
 * Checks that the game's own Style.xml raises no errors and that an unknown element is logged by
 * name.
 */
#include "tests/game/GameUiTest.h"

TEST_F(GameUiTest, AMisspeltStyleElementIsLogged) {
    Style::CheckElements(Resources::ReadText("Style.xml"), "Style.xml");
    EXPECT_EQ(TakeErrors(), "");
    Style::CheckElements(R"(<Style><Colour name="Ink" value="000000"/></Style>)", "Style.xml");
    EXPECT_THAT(TakeErrors(), testing::HasSubstr("Colour"));
}
