#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

class IStorage;
struct UnlimitedSwipesConfig;
struct UnlimitedSwipesData;

/// Unlimited swipes, a product that is bought once: whether the player has it, and at which price it is offered.
class UnlimitedSwipesManager : public Referable, public IProductAvailabilityProvider {
public:
    static constexpr const char* LogChannel = "UnlimitedSwipesManager";
    static constexpr const char* UnlimitedSwipesSku = "com.brakvold.halvoria.unlimited_swipes_offer";
    static constexpr const char* UnlimitedSwipesDiscount1Sku = "com.brakvold.halvoria.unlimited_swipes_discount1";
    static constexpr const char* UnlimitedSwipesDiscount2Sku = "com.brakvold.halvoria.unlimited_swipes_discount2";
    static constexpr const char* UnlimitedSwipesDiscount3Sku = "com.brakvold.halvoria.unlimited_swipes_discount3";
    /// A pack of the store that includes unlimited swipes.
    static constexpr const char* UltraLavishPackSku = "com.brakvold.halvoria.lavish_pack";

    UnlimitedSwipesManager(IStorage& storage, const UnlimitedSwipesConfig& config);

    bool HasUnlimitedSwipesBeenPaid() const;
    /// Whether a product is or includes unlimited swipes.
    bool ComeWith(const std::string& sku) const { return IsResponsible(sku) || sku == UltraLavishPackSku; }
    /// True when both this product and a pending purchase include them. Then it also tells the player.
    bool TellIfPending(const std::string& sku) const;
    /// Asked by the bank after a restore, which may have found that they are already bought or ordered.
    bool IsStillWanted(const std::string& sku) const;
    /// False when they are bought, and when no character whom the deck deals is left to be matched.
    bool AreUnlimitedSwipesAvailableForPurchase() const;
    /// Called for every product that the bank has granted.
    void RestoreProduct(const std::string& sku);
    Event<> onUnlimitedSwipesPurchased;

    bool IsResponsible(const std::string& sku) const override;
    bool IsProductAvailableForPurchase(const std::string& sku) const override;
    static bool IsDiscountSku(const std::string& sku);

    /// The percentage of matched stories, out of all that are or can still be matched.
    int GetMatchedCharactersPercentage() const;
    /// The item that the sale offers at that percentage, or nothing.
    std::optional<std::string> TryGetUserLiveOpsCohortStoreItemName() const;
    /// The item that is offered now, with or without a sale.
    std::string GetStoreItemName() const;
    /// "" for an unknown item.
    std::string GetStoreItemSku() const;
    /// The time until the discount ends; zero without one.
    TimeSpan GetTimer() const;

private:
    const UnlimitedSwipesConfig& _config;
    std::shared_ptr<UnlimitedSwipesData> _data;
};
