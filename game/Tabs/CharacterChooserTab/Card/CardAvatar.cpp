#include "game/Tabs/CharacterChooserTab/Card/CardAvatar.h"

#include "engine/Ui/Fade.h"
#include "engine/Ui/Image.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"

REGISTER_COMPONENT(CardAvatar)

static constexpr double FadeSeconds = 0.3;

void CardAvatar::OnCreate() {
    Super::OnCreate();
    Get<Image>()->SetAlpha(0);
}

void CardAvatar::OnInfoUpdated(CharacterInfo& info) {
    Show(info.PrepareAvatar()).Forget();
}

Task<> CardAvatar::Show(Task<> unpacking) {
    const bool isAtHand = unpacking.IsDone();
    co_await unpacking;
    if (HasLeft()) co_return;
    Image& image = *Get<Image>();
    const SpriteRef avatar = _info->TryGetAvatar();
    if (!avatar || avatar == image.GetSprite()) co_return;
    image.SetSprite(avatar);
    if (isAtHand) {
        image.SetAlpha(1);
    } else {
        Fade(image, 1, FadeSeconds);
    }
}
