#pragma once

#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

/// Puts the plate of one feature into the showcase, while that feature has something to show:
///
///     <DoubleOfferShowcaseItemFactoryPart itemName="DoubleOfferShowcasePlate"
///     itemTemplate="Prefabs/Showcase/DoubleOffer"/>
class ShowcaseItemFactoryPart : public AdditionalStoreItemFactoryPart {
    COMPONENT(ShowcaseItemFactoryPart, AdditionalStoreItemFactoryPart)

public:
    /// Asked often: once a second for each plate that can be seen, and for the icon on the deck.
    virtual bool IsAvailable() const = 0;

    bool CanBeApplied(const std::string& name) const final { return Super::CanBeApplied(name) && IsAvailable(); }
    void Create(const std::string& name, IStoreItemsContainer& container) const override;
};
