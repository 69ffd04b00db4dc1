#pragma once

#include "game/Tabs/StoreTab/StoreItemFactoryParts/AdditionalStoreItemFactoryPart.h"

/// The tile of the wheel or the calendar, while that feature runs.
class FeatureItemFactoryPart : public AdditionalStoreItemFactoryPart {
    COMPONENT(FeatureItemFactoryPart, AdditionalStoreItemFactoryPart)

public:
    bool CanBeApplied(const std::string& name) const override;
};
