#pragma once

#include "game/Purchases/PurchaseSourceInfo.h"
#include "game/Tabs/StoreTab/StoreRow.h"

#include <optional>

class ScrollView;

/// A column of rows that a factory fills with tiles in their order. Templates are given by their path.
class IStoreItemsContainer {
public:
    virtual ~IStoreItemsContainer() = default;

    /// Null when the column doesn't scroll.
    virtual ScrollView* ScrollRect() const = 0;
    /// Whether small packs also take a whole row.
    virtual bool HasOnlyWideTiles() const { return false; }
    /// The analytics source of purchases from these tiles.
    const PurchaseSourceInfo& SourceInfo() const { return _sourceInfo; }
    void SetSourceInfo(const PurchaseSourceInfo& info) { _sourceInfo = info; }

    /// The last row if it has room, else a new one.
    StoreRow& TakeRow(StoreItemBackroundSize size);
    StoreRow* LastRow() const { return _lastRow.Get(); }
    /// Creates a copy of a template in a row. The default size is that of its `StoreItem`, or a whole row.
    Object& PlaceItem(std::string_view itemTemplate, std::optional<StoreItemBackroundSize> size = {});
    /// The same for a tile that a tab counts and initialises.
    Object& InsertItem(std::string_view itemTemplate, std::optional<StoreItemBackroundSize> size = {});
    Object& InsertItem(std::string_view itemTemplate, StoreRow& row);
    /// Called when a counted tile has removed itself.
    virtual void NotifyItemRemoved() {}

protected:
    virtual Object& Content() const = 0;
    virtual std::string_view RowTemplate() const = 0;
    virtual void OnItemInserted(Object& /*item*/) {}

private:
    PurchaseSourceInfo _sourceInfo;
    Ref<StoreRow> _lastRow;
};
