/*
 * Shows the title and expiry text of a VIP subscription. SetSubscription and ShowAsNonExpiring
 * choose the texts for an ended, a running or an unlimited subscription, and both pass them to
 * Show, which writes the labels.
 */
#include "game/Screens/SubscriptionScreen/SubscriptionActive.h"

#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Purchases/SubscriptionManager.h"
#include "game/Purchases/SubscriptionsConfig.h"
#include "game/Utils/Tirvo.h"

REGISTER_COMPONENT(SubscriptionActive)

void SubscriptionActive::SetSubscription(const std::optional<PurchasedSubscription>& subscription) {
    if (!subscription) {
        // A restore found that the subscription has ended. Its benefits last until the next start.
        Tirvo::LogError("Trying to set subscription as null!", LogChannel);
        return Show("subscription_ended", Localize("subscription_ended_desc"));
    }
    const SubscriptionData* data = Game::GameBalance()->SubscriptionsConfig()->GetSubscription(subscription->Sku);
    // Stays empty when the helper has no expiry label to give; the extra line is then left out
    // too, and Show hides the text.
    std::optional<std::string> left = SubscriptionHelper::TryGetExpirationLabelForGoldenSubscription(subscription);
    if (left) *left += "\n" + Localize("subscription_v2_gp_title");
    // A product that the configuration doesn't know gets the general VIP title.
    Show(data ? data->TitleKey : "vip_title", left);
}

void SubscriptionActive::ShowAsNonExpiring() {
    Show("subscription_nonexp", Localize("subscription_unlim_desc"));
}

// Takes the title as a key but the expiration as finished text, so callers localize the latter
// themselves.
void SubscriptionActive::Show(std::string_view titleKey, const std::optional<std::string>& expiration) {
    _title->SetText(Localize(titleKey));
    _expirationText->GetObject().SetActive(expiration.has_value());
    _expirationText->SetText(expiration.value_or(""));
}
