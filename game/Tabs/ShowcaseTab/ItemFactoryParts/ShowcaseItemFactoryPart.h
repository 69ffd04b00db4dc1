#pragma once

#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

/// Creates the plate of one feature in the showcase, as long as the feature is available:
///
///     <DoubleOfferShowcaseItemFactoryPart itemName="DoubleOfferShowcasePlate"
///     itemTemplate="Prefabs/Showcase/DoubleOffer"/>
class ShowcaseItemFactoryPart : public AdditionalStoreItemFactoryPart {
    COMPONENT(ShowcaseItemFactoryPart, AdditionalStoreItemFactoryPart)

public:
    /// Must be quick: it is called every second for each visible plate and for the icon on the deck.
    virtual bool IsAvailable() const = 0;

    bool CanBeApplied(const std::string& name) const final { return Super::CanBeApplied(name) && IsAvailable(); }
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
};
