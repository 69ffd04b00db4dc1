/*
 * Gives out the sku, rewards and bonus of the one pack on sale, with empty or zero values while
 * GetActivePack() returns null. Both ways in which a purchase arrives, the closing of the success
 * popup and OnPurchase(), lead to EndIfBought(), which ends the offer.
 */
#include "game/Managers/SegmentsOffers/SinglePackOfferManager.h"

#include "game/Currencies/RewardExtensions.h"
#include "game/Game.h"
#include "game/KVOD/Bank/BankController.h"

bool SegmentOfferPack::IsComplete() const {
    // The bonus isn't required, so a pack with bonusPercent 0 can still be complete.
    return !sku.empty() && activityTimeHours > 0 && RewardExtensions::HasAnyReward(rewards);
}

SinglePackOfferManager::SinglePackOfferManager(std::string offerName, std::shared_ptr<SegmentOfferManagerDataBase> data,
                                               const SegmentOfferManagerConfigBase& config, BankController& bank)
    : SegmentOfferManagerBase(std::move(offerName), std::move(data), config, bank) {
    bank.OnPurchaseSuccessPopupClosed.Add(this, &SinglePackOfferManager::EndIfBought);
}

std::string SinglePackOfferManager::Sku() const {
    const SegmentOfferPack* pack = GetActivePack();
    return pack ? pack->sku : "";
}

std::vector<Reward> SinglePackOfferManager::GetRewards() const {
    const SegmentOfferPack* pack = GetActivePack();
    return pack ? pack->rewards : std::vector<Reward>();
}

int SinglePackOfferManager::BonusPercent() const {
    const SegmentOfferPack* pack = GetActivePack();
    return pack ? pack->bonusPercent : 0;
}

/// A purchase that arrives during the start opens no success popup, so the offer ends at once.
void SinglePackOfferManager::OnPurchase(const PurchaseData& purchase) {
    if (Game::GameStateHandler()->State() != GameState::OnStartSession) EndIfBought(purchase);
}

void SinglePackOfferManager::EndIfBought(const PurchaseData& purchase) {
    // An inactive offer has no sku to compare, so it is ruled out first.
    if (!IsActive() || purchase.ProductID != Sku()) return;
    OnBought();
    DeactivateByPurchase();
}
