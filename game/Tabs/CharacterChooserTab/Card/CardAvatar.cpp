/*
 * Reveals the character's picture as soon as it is unpacked, starting from a transparent image.
 * Each update starts its own Show, which ends early if the picture is already set.
 */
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
    // Read before the wait, because afterwards the task is done in any case.
    const bool isAtHand = unpacking.IsDone();
    co_await unpacking;
    if (HasLeft()) co_return;
    Image& image = *Get<Image>();
    const SpriteRef avatar = _info->TryGetAvatar();
    if (!avatar || avatar == image.GetSprite()) co_return;
    image.SetSprite(avatar);
    // Crops the wider side, so that the face is in the middle of the card.
    const float face = std::clamp(_info->AvatarPivot().X, 0.25f, 0.75f);
    // A face at 0.4 gives the part from 0 to 0.8; a face at 0.5 keeps the whole width.
    const float side = std::min(face, 1 - face);
    image.SetPart({face - side, 0, 2 * side, 1});
    if (isAtHand) {
        image.SetAlpha(1);
    } else {
        Fade(image, 1, FadeSeconds);
    }
}
