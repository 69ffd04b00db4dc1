#include "game/Chat/ChatObjects/ChatAudioMessageView.h"

REGISTER_COMPONENT(ChatAudioMessageView)

void ChatAudioMessageView::OnRelease() {
    BuyCallback = nullptr;
    Super::OnRelease();
}
