#include "game/Tabs/ProfileTab/ProfileVipButton.h"

#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SubscriptionManager.h"

REGISTER_COMPONENT(ProfileVipButton)

/// Empty for a gold pass that doesn't end.
static std::optional<std::string> TellTimeLeft(bool isGold) {
    if (!isGold) return SubscriptionHelper::GetSilverTimeLeftText();
    const auto pass = Game::SubscriptionManager()->GetSubscription(SubscriptionBenefits::VipPass);
    return pass ? SubscriptionHelper::TryGetExpirationLabelForGoldenSubscription(*pass) : std::nullopt;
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
