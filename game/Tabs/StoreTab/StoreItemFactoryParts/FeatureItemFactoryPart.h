#pragma once

#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

/// Builds the tile of the wheel or the calendar while that feature is available.
class FeatureItemFactoryPart : public AdditionalStoreItemFactoryPart {
    COMPONENT(FeatureItemFactoryPart, AdditionalStoreItemFactoryPart)

public:
    bool CanBeApplied(const std::string& name) const override;
};
