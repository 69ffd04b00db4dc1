/*
 * Finds the screen of the message by searching the objects above it.
 */
#include "game/UIElements/ProfileScreen/ProfileAudioMessageView.h"

#include "game/Screens/BaseScreen.h"

REGISTER_COMPONENT(ProfileAudioMessageView)

BaseScreen* ProfileAudioMessageView::GetCurrentScreen() const {
    return FindAbove<BaseScreen>();
}
