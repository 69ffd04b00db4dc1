#pragma once

#include "game/Screens/PopupScreen.h"

/// For a popup that says "You're offline": asks the studio every two seconds, and closes it when the network is back.
/// If the studio has answered all along, the trouble is another one, and the popup stays.
Task<> CloseWhenOnline(Ref<PopupScreen> popup);
