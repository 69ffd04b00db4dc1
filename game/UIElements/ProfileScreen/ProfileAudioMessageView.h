#pragma once

#include "game/Chat/ChatObjects/ChatAudioMessageView.h"

/// A voice message on the profile of a character.
class ProfileAudioMessageView : public ChatAudioMessageView {
    COMPONENT(ProfileAudioMessageView, ChatAudioMessageView)

protected:
    BaseScreen* GetCurrentScreen() const override;
};
