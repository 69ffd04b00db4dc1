#include "game/Tabs/ProfileTab/ProfileVipButton.h"

#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/PerpetualSubscriptionManager.h"
#include "game/Purchases/SubscriptionManager.h"

REGISTER_COMPONENT(ProfileVipButton)

/// Empty for a gold pass that doesn't end.
static std::optional<std::string> TellTimeLeft(bool isGold) {
    if (!isGold) return SubscriptionHelper::GetSilverTimeLeftText();
    SubscriptionManager& passes = *Game::SubscriptionManager();
    const auto timeLeft = SubscriptionHelper::TryGetExpirationLabelForGoldenSubscription(
        passes.GetSubscription(SubscriptionBenefits::VipPass));
    // The benefits of a pass that has ended last until the next start.
    if (!timeLeft && passes.HasSubscription(SubscriptionBenefits::VipPass)) return Localize("subscription_ended");
    return timeLeft;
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
