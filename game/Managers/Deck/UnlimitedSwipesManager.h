#pragma once

#include "engine/Core/Date.h"
#include "engine/Core/Event.h"
#include "game/Purchases/IProductAvailabilityProvider.h"

class IStorage;
struct UnlimitedSwipesConfig;
struct UnlimitedSwipesData;

/// A deck that never runs out, bought once and for good: whether the player has it, and at which price it is offered.
class UnlimitedSwipesManager : public Referable, public IProductAvailabilityProvider {
public:
    static constexpr const char* LogChannel = "UnlimitedSwipesManager";
    static constexpr const char* UnlimitedSwipesSku = "com.brakvold.halvoria.unlimited_swipes_offer";
    static constexpr const char* UnlimitedSwipesDiscount1Sku = "com.brakvold.halvoria.unlimited_swipes_discount1";
    static constexpr const char* UnlimitedSwipesDiscount2Sku = "com.brakvold.halvoria.unlimited_swipes_discount2";
    static constexpr const char* UnlimitedSwipesDiscount3Sku = "com.brakvold.halvoria.unlimited_swipes_discount3";
    /// A pack of the store that brings them, too.
    static constexpr const char* UltraLavishPackSku = "com.brakvold.halvoria.lavish_pack";

    UnlimitedSwipesManager(IStorage& storage, const UnlimitedSwipesConfig& config);

    bool HasUnlimitedSwipesBeenPaid() const;
    /// Alone or in a pack.
    bool ComeWith(const std::string& sku) const { return IsResponsible(sku) || sku == UltraLavishPackSku; }
    /// A purchase that brings them waits to be paid.
    bool AreOrdered() const;
    /// True when this would bring them, and so would a purchase that still waits to be paid; the player is told so.
    bool TellIfPending(const std::string& sku) const;
    /// Not when more cards would bring nobody whom the player wants to meet.
    bool AreUnlimitedSwipesAvailableForPurchase() const;
    /// Hears of every product that the bank has granted.
    void RestoreProduct(const std::string& sku);
    Event<> onUnlimitedSwipesPurchased;

    bool IsResponsible(const std::string& sku) const override;
    bool IsProductAvailableForPurchase(const std::string& sku) const override;
    static bool IsDiscountSku(const std::string& sku);

    /// Of the stories that the player has or could still have.
    int GetMatchedCharactersPercentage() const;
    /// The item that the sale has for that percentage, or nothing.
    std::optional<std::string> TryGetUserLiveOpsCohortStoreItemName() const;
    /// What is offered now, with or without a sale.
    std::string GetStoreItemName() const;
    /// "" for an item that isn't known.
    std::string GetStoreItemSku() const;
    /// How long the discount lasts; zero without one.
    TimeSpan GetTimer() const;

private:
    const UnlimitedSwipesConfig& _config;
    std::shared_ptr<UnlimitedSwipesData> _data;
};
