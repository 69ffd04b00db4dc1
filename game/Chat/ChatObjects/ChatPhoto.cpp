#include "game/Chat/ChatObjects/ChatPhoto.h"

REGISTER_COMPONENT(ChatPhoto)

void ChatPhoto::OnRelease() {
    BuyPhotoCallback = nullptr;
    OnUnblurAnimationCompleted = nullptr;
    Super::OnRelease();
}
