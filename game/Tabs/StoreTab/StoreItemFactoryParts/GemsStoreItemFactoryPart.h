#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// Sells any record as a plain pack. It accepts nearly every name, so it is asked last.
class GemsStoreItemFactoryPart : public IItemFactoryPart {
    COMPONENT(GemsStoreItemFactoryPart, IItemFactoryPart, _smallTemplate, _mediumTemplate, _bigTemplate)

public:
    bool CanBeApplied(const std::string& name) const override;
    void Create(const std::string& name, IStoreItemsContainer& container) const override;

private:
    std::string _smallTemplate;
    std::string _mediumTemplate;
    std::string _bigTemplate;
};
