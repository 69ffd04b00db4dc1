/*
 * Fills a card from one purchase option and keeps a copy of it, which the buyer reads back through
 * PurchaseConfig.
 */
#include "game/Screens/SubscriptionScreen/SilverVipOffer.h"

#include "game/Currencies/Amounts.h"
#include "game/Extensions/StringExtensions.h"
#include "game/Game.h"
#include "game/Helpers/SubscriptionHelper.h"
#include "game/Managers/Localization/LocalizationManager.h"

REGISTER_COMPONENT(SilverVipOffer)

void SilverVipOffer::SetPurchaseData(const SilverVipMembershipConfig::PurchaseConfig& option) {
    _purchaseConfig = option;
    GetObject().SetName("Days" + std::to_string(option.days));
    _daysText->SetText(SubscriptionHelper::GetDaysWord(option.days));
    _daysAmountText->SetText(std::to_string(option.days));
    _priceText->SetText(Amounts::Write(option.price));
    for (const Ref<Caption>& badge : _badges) {
        // Badges are matched to the option by object name, ignoring case. Without a badge text
        // they are all hidden.
        const bool isShown = !option.badgeText.empty() && EqualsIgnoreCase(badge->GetName(), option.badgeType);
        badge->GetObject().SetActive(isShown);
        // The text is tried as a localization key first and shown as it stands if there is no
        // translation.
        if (isShown)
            badge->SetText(
                Game::LocalizationManager()->TryGetLocalizedValue(option.badgeText).value_or(option.badgeText));
    }
}
