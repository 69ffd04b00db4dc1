#include "game/Tabs/StoreTab/MiniStore.h"

REGISTER_COMPONENT(MiniStore)

void MiniStore::Create(const std::vector<std::string>& names) {
    for (const std::string& name : names)
        Create(name);
    // In such a short list, a row with one small tile would look incomplete.
    for (const auto& row : _content->Children())
        if (row->ChildCount() == 1) row->Child(0).Place().SetWidth(row->Place().SizeDelta().X);
}
