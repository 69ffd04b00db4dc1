#include "game/Tabs/ProfileTab/ProfileVipButton.h"

#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SubscriptionManager.h"

REGISTER_COMPONENT(ProfileVipButton)

/// Empty when a gold VIP has no end date. That includes a pass that has ended during this run: its VIP lasts until the
/// next start.
static std::optional<std::string> TellTimeLeft(bool isGold) {
    if (!isGold) return SubscriptionHelper::GetSilverTimeLeftText();
    return SubscriptionHelper::TryGetExpirationLabelForGoldenSubscription(
        Game::SubscriptionManager()->GetSubscription(SubscriptionBenefits::VipPass));
}

void ProfileVipButton::Refresh() {
    const bool isVip = Game::BenefitsManager()->IsAnyVip();
    const bool isGold = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass);
    const bool mayEnd = isVip && !Game::PerpetualSubscriptionManager()->HasSubscription();
    const std::optional<std::string> timeLeft = mayEnd ? TellTimeLeft(isGold) : std::nullopt;

    _inactiveRoot->SetActive(!isVip);
    _infiniteGold->SetActive(isVip && !timeLeft);
    _activeRoot->SetActive(timeLeft.has_value());
    _activeGold->SetActive(isGold);
    _activeSilver->SetActive(!isGold);
    if (timeLeft) _timeLeftText->SetText(*timeLeft);
}
