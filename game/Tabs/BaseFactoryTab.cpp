/*
 * Lets a subclass create the items at the start, counts each insertion and shows the empty sign
 * while the content has no children.
 */
#include "game/Tabs/BaseFactoryTab.h"

#include "game/Managers/RemoteConfig/ConfigBase.h"

REGISTER_COMPONENT(BaseFactoryTab)

void BaseFactoryTab::OnStart() {
    Super::OnStart();
    CreateItems();
}

void BaseFactoryTab::OnLateUpdate() {
    if (_empty) _empty->SetActive(_content->ChildCount() == 0);
}

void BaseFactoryTab::OnItemInserted(Object& item) {
    ++_itemsCount;
    // Initializes only the first component that supports it.
    for (const auto& component : item.Components())
        if (auto* initializable = dynamic_cast<IInitializable*>(component.Get())) return initializable->Initialize();
}
