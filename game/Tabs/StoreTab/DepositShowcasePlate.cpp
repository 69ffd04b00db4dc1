/*
 * Builds a view for each kind of deposit that the manager lists at the start, then refreshes them
 * on slow updates and when the stack of screens changes. Views aren't added later, and a kind that
 * leaves the list is hidden by its own view.
 */
#include "game/Tabs/StoreTab/DepositShowcasePlate.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/DepositManager.h"

REGISTER_COMPONENT(DepositShowcasePlate)

void DepositShowcasePlate::OnStart() {
    for (const DepositType type : Game::DepositManager()->GetKinds()) {
        auto& view = Template::Create<DepositElementView>("Prefabs/Store/Deposit", _depositContainer.Get());
        // Init also refreshes the view, so OnStart needs no update of its own.
        view.Init(type);
        _depositViews.emplace_back(&view);
    }
    Game::Instance()->OnSlowUpdate.Add(this, &DepositShowcasePlate::UpdateDepositViews);
    Game::ScreenManager()->OnScreensStackChanged.Add(this, &DepositShowcasePlate::UpdateDepositViews);
}

void DepositShowcasePlate::UpdateDepositViews() {
    for (const Ref<DepositElementView>& view : _depositViews)
        view->Refresh();
}
