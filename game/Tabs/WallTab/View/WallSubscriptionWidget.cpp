/*
 * Switches between an offer to subscribe and the details of a running subscription. Refresh reads
 * the benefits afresh each time, at enabling and then on every slow update, so a purchase or an
 * expiry shows without an event of its own. Disabling the widget stops the updates.
 */
#include "game/Tabs/WallTab/View/WallSubscriptionWidget.h"

#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/People/PremiumCharactersManager.h"
#include "game/Purchases/BenefitsManager.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Screens/SubscriptionScreen/SubscriptionScreen.h"

REGISTER_COMPONENT(WallSubscriptionWidget)

void WallSubscriptionWidget::OnCreate() {
    _subscribeButton->OnClick.Add(this, [] { SubscriptionScreen::Open("wall_premium_widget"); });
}

void WallSubscriptionWidget::OnEnable() {
    Game::Instance()->OnSlowUpdate.Add(this, &WallSubscriptionWidget::Refresh);
    // Called at once, as the widget would otherwise show its old state until the next slow update.
    Refresh();
}

void WallSubscriptionWidget::OnDisable() {
    Game::Instance()->OnSlowUpdate.RemoveAllOf(this);
}

void WallSubscriptionWidget::Refresh() {
    const bool isVip = Game::BenefitsManager()->IsAnyVip();
    _subscribeButton->GetObject().SetActive(!isVip);
    _activeSubscriptionRoot->SetActive(isVip);
    if (!isVip) return ShowOffer();

    // VIP without the VipPass benefits counts as silver, so exactly one of the two labels is
    // shown.
    const bool isGold = Game::BenefitsManager()->HasBenefits(SubscriptionBenefits::VipPass);
    _goldMemberLabel->SetActive(isGold);
    _silverMemberLabel->SetActive(!isGold);
    const std::optional<std::string> until =
        isGold ? SubscriptionHelper::TryGetExpirationLabelForGoldenSubscription(
                     Game::SubscriptionManager()->GetSubscription(SubscriptionBenefits::VipPass))
               : SubscriptionHelper::GetSilverSubscriptionExpirationLabel();
    // Without an expiration label the field is hidden, which keeps an older date from staying
    // visible.
    _validUntilField->GetObject().SetActive(until.has_value());
    if (until) _validUntilField->SetText(*until);
}

void WallSubscriptionWidget::ShowOffer() {
    // When no premium characters are left, the offer uses a title and text of its own for that
    // case.
    const bool isAnybodyLeft = !Game::PremiumCharactersManager()->GetCharacters().empty();
    _offerTitle->SetText(Localize(isAnybodyLeft ? "wall_vip_title" : "wall_vip_nobody_title"));
    _offerText->SetText(Localize(isAnybodyLeft ? "wall_vip_text" : "wall_vip_nobody_text"));
}
