/*
 * Joins a factory and the container it fills in one component, so that a popup only has to pass
 * item names. The inherited factory finds the part for a name, and that part places its tile
 * through the container's methods, under this component's content.
 */
#pragma once

#include "engine/Ui/ScrollView.h"
#include "game/Tabs/StoreTab/ItemFactory.h"

/// A few tiles of the store inside a popup.
///
///     <Include name="Offers" path="Prefabs/Store/MiniStore"/>      888 wide
class MiniStore : public ItemFactory, public IStoreItemsContainer {
    COMPONENT(MiniStore, ItemFactory, _content, _scroll, _rowTemplate, _hasOnlyWideTiles)

public:
    // Builds one tile without the widening done for a list. The overloads here hide the inherited
    // one, so the call must name ItemFactory.
    void Create(const std::string& name) { ItemFactory::Create(name, *this); }
    void Create(const std::vector<std::string>& names);
    ScrollView* ScrollRect() const override { return _scroll.Get(); }
    bool HasOnlyWideTiles() const override { return _hasOnlyWideTiles; }

protected:
    Object& Content() const override { return *_content; }
    std::string_view RowTemplate() const override { return _rowTemplate; }

private:
    Ref<Object> _content;
    Ref<ScrollView> _scroll;  ///< optional
    std::string _rowTemplate = "Prefabs/Store/MiniRow";
    bool _hasOnlyWideTiles = false;
};
