#include "game/Screens/ActivitiesScreen.h"

REGISTER_COMPONENT(ActivitiesScreen)
