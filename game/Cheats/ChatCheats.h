#pragma once

#include "engine/Ui/Button.h"
#include "engine/Ui/Toggle.h"

class ChatScreen;

/// Testers' controls for chats: most act on the chat that is open; the switch adds a way to scroll to a message by its
/// number.
class ChatCheats : public Component {
    COMPONENT(ChatCheats, Component, _debugScroll, _onlineNow, _closer, _noPauses, _testVoices)

protected:
    void OnCreate() override;
    void OnEnable() override;

private:
    void Offer(Button& button, void (*work)(ChatScreen& chat));

    Ref<Toggle> _debugScroll;
    Ref<Button> _onlineNow;
    Ref<Button> _closer;
    Ref<Button> _noPauses;
    Ref<Button> _testVoices;
};
