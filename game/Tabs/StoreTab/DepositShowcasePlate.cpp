#include "game/Tabs/StoreTab/DepositShowcasePlate.h"

#include "engine/Scene/Template.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Purchases/DepositManager.h"

REGISTER_COMPONENT(DepositShowcasePlate)

void DepositShowcasePlate::OnStart() {
    for (const DepositType type : Game::DepositManager()->GetKinds())
        _depositViews.emplace_back(&Template::Create<DepositElementView>(_elementTemplate, _depositContainer.Get()))
            ->Init(type);
    Game::Instance()->OnSlowUpdate.Add(this, &DepositShowcasePlate::UpdateDepositViews);
    Game::ScreenManager()->OnScreensStackChanged.Add(this, &DepositShowcasePlate::UpdateDepositViews);
}

void DepositShowcasePlate::UpdateDepositViews() {
    for (const Ref<DepositElementView>& view : _depositViews)
        view->Refresh();
}
