/*
 * Shows the player's portrait and name with one of two status texts, and closes after a delay.
 * SetType chooses the text, while OnStart fills the portrait and starts the wait. The tweens for
 * showing and hiding animate only the opacity.
 */
#include "game/PopUps/Vip/VipStatusReceivedPopup.h"

#include "engine/Ui/Fade.h"
#include "game/Extensions/LabelExtensions.h"
#include "game/Game.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Player/Player.h"
#include "game/Player/PlayerConfigReader.h"

REGISTER_COMPONENT(VipStatusReceivedPopup)
REGISTER_COMPONENT(GoldVipStatusReceivedPopup)
REGISTER_COMPONENT(SilverVipStatusReceivedPopup)

void VipStatusReceivedPopup::SetType(bool isRenewed, int days) {
    // Just one of the two texts is active. The renewed one gets its days even while it is hidden.
    _statusReceivedText->SetActive(!isRenewed);
    _statusRenewedText->GetObject().SetActive(isRenewed);
    _statusRenewedText->SetText(
        LocalizePlural("silver_vip_renewed_1d", "silver_vip_renewed_24d", "silver_vip_renewed", days));
}

void VipStatusReceivedPopup::OnStart() {
    const Player& player = *Game::Player();
    const PlayerAvatarData* avatar =
        Game::GameBalance()->PlayerConfigReader()->GetAvatarDataByAvatarId(player.CurrentAvatarId());
    // Without avatar data the image keeps the sprite it has, and the frame falls back to the male
    // one.
    if (avatar) _avatarImage->SetSprite(avatar->Sprite());
    const bool isWoman = avatar && avatar->SexTag == SexTag::Female;
    _avatarFrameImage->SetSprite(isWoman ? _femalePremiumFrame : _malePremiumFrame);
    ShowTypedText(*_playerNameText, player.Name());
    CallAfter(_closeDelay, [this] { CloseScreen(); });
    Super::OnStart();
}

TweenRef VipStatusReceivedPopup::StartShowTween() {
    // Full size from the start, since only the alpha moves, from 0 to 1.
    Place().SetScale(1);
    _canvasGroup->SetAlpha(0);
    return Fade(*_canvasGroup, 1, ShowPopupDuration);
}

TweenRef VipStatusReceivedPopup::StartHideTween() {
    return Fade(*_canvasGroup, 0, HidePopupDuration);
}
