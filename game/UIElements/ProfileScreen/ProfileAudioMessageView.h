#pragma once

#include "game/Chat/ChatObjects/ChatAudioMessageView.h"

/// A voice message as a row of her profile.
class ProfileAudioMessageView : public ChatAudioMessageView {
    COMPONENT(ProfileAudioMessageView, ChatAudioMessageView)

protected:
    BaseScreen* GetCurrentScreen() const override;
};
