/*
 * Lists the subscription widget unconditionally and, after it, the premium access item while the
 * player has any VIP. A change of benefits is the one event it follows.
 */
#include "game/Tabs/WallTab/Model/Providers/ProviderParts/SubscriptionProviderPart.h"

#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Purchases/BenefitsManager.h"

REGISTER_COMPONENT(SubscriptionProviderPart)

void SubscriptionProviderPart::Init() {
    Follow(Game::BenefitsManager()->OnBenefitsChanged);
}

void SubscriptionProviderPart::Fill(std::vector<WallItemModel>& items) {
    items.push_back({WallItemModelType::SubscriptionWidget});
    if (Game::BenefitsManager()->IsAnyVip()) items.push_back({WallItemModelType::PremiumCharacterAccess});
}
