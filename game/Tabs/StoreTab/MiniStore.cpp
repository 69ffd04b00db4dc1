#include "game/Tabs/StoreTab/MiniStore.h"

REGISTER_COMPONENT(MiniStore)

void MiniStore::Create(const std::vector<std::string>& names) {
    for (const std::string& name : names)
        Create(name);
    // Among so few, half an empty row would look like something missing.
    for (const auto& row : _content->Children())
        if (row->ChildCount() == 1) row->Child(0).Place().SetWidth(row->Place().SizeDelta().X);
}
