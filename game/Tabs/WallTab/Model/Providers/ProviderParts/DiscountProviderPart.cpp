/*
 * Adds the discount plates, at most two at a time, by asking for epic and for ultimate characters
 * whether any is eligible and whether their sale is running. Nothing is stored between calls: the
 * events followed in Init announce a change, and Fill asks the managers anew.
 */
#include "game/Tabs/WallTab/Model/Providers/ProviderParts/DiscountProviderPart.h"

#include "game/Characters/CharacterInfoDB.h"
#include "game/Game.h"
#include "game/Managers/EpicCharacters/EpicCharactersManager.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/LiveOpsEvents/EpicRetentionEvent/EpicRetentionEventManager.h"
#include "game/Managers/LiveOpsEvents/EventManager.h"
#include "game/Player/Player.h"

REGISTER_COMPONENT(DiscountProviderPart)

void DiscountProviderPart::Init() {
    Follow(Game::EpicCharactersManager()->OnPricesChanged);
    Follow(Game::EpicCharactersManager()->OnEpicCharacterStatusChanged);
    Follow(Game::GameBalance()->Characters()->OnCharactersListChanged);
    Follow(Game::Player()->OnPreferredGenderChanged);
    Follow(Game::EpicRetentionEventManager()->OnStateChanged);
}

void DiscountProviderPart::Fill(std::vector<WallItemModel>& items) {
    const bool hasEpic = Game::EpicCharactersManager()->IsAnyEpicCharacterEligibleForLiveOpsSale();
    const bool hasUltimate = Game::EpicCharactersManager()->IsAnyUltimateCharacterEligibleForLiveOpsSale();
    const bool isEpicSale = Game::EventManager()->IsEventActualNow(GameEventIds::EpicCharactersLiveOpsSale);
    const bool isUltimateSale = Game::EventManager()->IsEventActualNow(GameEventIds::UltimateCharactersLiveOpsSale);

    if (hasEpic && isEpicSale) items.push_back({WallItemModelType::EpicLiveOpsSaleDiscount});
    if (hasUltimate && isUltimateSale) items.push_back({WallItemModelType::UltimateLiveOpsSaleDiscount});
    // VIP needs a kind that has eligible characters but no sale. With both kinds eligible and only
    // the epic sale running, the list gets the epic sale plate and this one; with both sales
    // running it gets the two sale plates alone.
    if (EpicCharactersManager::HasVipDiscount() && ((hasEpic && !isEpicSale) || (hasUltimate && !isUltimateSale)))
        items.push_back({WallItemModelType::SubscriptionDiscount});
}
