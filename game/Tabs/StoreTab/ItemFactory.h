#pragma once

#include "game/Tabs/StoreTab/IItemFactoryPart.h"

/// The parts of a factory: its children, which are asked in their order, and one for all other names.
class ItemFactoryConfig : public Component {
    COMPONENT(ItemFactoryConfig, Component, defaultPart)

public:
    /// Null when nobody builds this name now.
    const IItemFactoryPart* FindPart(const std::string& name) const;

private:
    Ref<IItemFactoryPart> defaultPart;
};

/// Turns the names of a configuration into tiles. A name that nobody builds is left out in silence.
class ItemFactory : public Component {
    COMPONENT(ItemFactory, Component, _config)

public:
    void Create(const std::string& name, IStoreItemsContainer& container) const;

private:
    Ref<ItemFactoryConfig> _config;
};

/// The same for pages that are made by code, and that want to know what has come of a name.
class ManualItemFactory {
public:
    struct Item {
        TimeSpan Timer;     ///< until its end, as it is now
        Ref<StoreRow> Row;  ///< none when nothing was built
    };

    explicit ManualItemFactory(const ItemFactoryConfig& config) : _config(config) {}

    Item Create(const std::string& name, IStoreItemsContainer& container) const;

private:
    const ItemFactoryConfig& _config;
};
