#pragma once

#include "engine/Ui/ScrollView.h"
#include "game/Tabs/BaseTab.h"
#include "game/Tabs/StoreTab/IStoreItemsContainer.h"

class ItemFactory;

/// A tab that a factory fills with tiles, when it is shown for the first time.
class BaseFactoryTab : public BaseTab, public IStoreItemsContainer {
    COMPONENT(BaseFactoryTab, BaseTab, _content, _scroll, _rowTemplate, _empty)

public:
    /// Of those that were inserted, not only placed.
    int ItemsCount() const { return _itemsCount; }
    ScrollView* ScrollRect() const override { return _scroll.Get(); }
    void NotifyItemRemoved() override { --_itemsCount; }

protected:
    virtual void CreateItems() = 0;

    void OnStart() override;
    void OnLateUpdate() override;
    Object& Content() const override { return *_content; }
    std::string_view RowTemplate() const override { return _rowTemplate; }
    void OnItemInserted(Object& item) override;

private:
    Ref<Object> _content;
    Ref<ScrollView> _scroll;
    std::string _rowTemplate = "Prefabs/Store/Row";
    Ref<Object> _empty;  ///< shown while there is no tile; may be missing
    int _itemsCount = 0;
};
