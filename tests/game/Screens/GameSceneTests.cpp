/*
 * Registers the test components, so that templates can create them by tag.
 */
#include "tests/game/Screens/GameSceneTest.h"

REGISTER_COMPONENT(TestPage)
REGISTER_COMPONENT(TestPopup)
