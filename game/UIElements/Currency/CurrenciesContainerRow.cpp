#include "game/UIElements/Currency/CurrenciesContainerRow.h"

#include "engine/Ui/Layout.h"

REGISTER_COMPONENT(CurrenciesContainerRow)

bool CurrenciesContainerRow::IsFull() const {
    const auto shown = std::ranges::count_if(GetObject().Children(), [](const auto& item) { return item->IsActive(); });
    if (_maxElements > 0 && shown > _maxElements) return true;
    // Before its first layout the row has no width, so the list's width counts, if that is fixed.
    const Placement& list = GetObject().Parent()->Place();
    return shown > 1 && !list.IsWidthOpen() && list.Size().X - 2 * _padding < Layout::PreferredWidth(GetObject());
}
