#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// The parts of a factory: its children, which are asked in their order, and a default part for all other names.
class ItemFactoryConfig : public Component {
    COMPONENT(ItemFactoryConfig, Component, defaultPart)

public:
    /// Null when no part builds this name now.
    const IItemFactoryPart* FindPart(const std::string& name) const;

private:
    Ref<IItemFactoryPart> defaultPart;
};

/// Turns the item names of a configuration into tiles. A name that no part builds is skipped.
class ItemFactory : public Component {
    COMPONENT(ItemFactory, Component, _config)

public:
    void Create(const std::string& name, IStoreItemsContainer& container) const;

private:
    Ref<ItemFactoryConfig> _config;
};

/// The same for pages that are built by code and need to know what was built for a name.
class ManualItemFactory {
public:
    struct Item {
        TimeSpan Timer;     ///< the time until the item ends, when it was built
        Ref<StoreRow> Row;  ///< null when nothing was built
    };

    explicit ManualItemFactory(const ItemFactoryConfig& config) : _config(config) {}

    Item Create(const std::string& name, IStoreItemsContainer& container) const;

private:
    const ItemFactoryConfig& _config;
};
