#include "game/Tabs/StoreTab/MiniStore.h"

REGISTER_COMPONENT(MiniStore)

void MiniStore::Create(const std::vector<std::string>& names) {
    for (const std::string& name : names)
        Create(name);
}
