/*
 * Connects the store button to the store page while the popup is enabled, and disconnects it
 * afterwards, so reopening adds no second handler.
 */
#include "game/ForceGameUpdate/UICriticalContentUpdatePanel.h"

#include "game/ForceGameUpdate/UpdateGame.h"

REGISTER_COMPONENT(UICriticalContentUpdatePanel)

void UICriticalContentUpdatePanel::OnEnable() {
    Super::OnEnable();
    _goToStoreButtons->OnClick.Add(this, [] { UpdateGame::OpenStorePage(); });
}

void UICriticalContentUpdatePanel::OnDisable() {
    _goToStoreButtons->OnClick.RemoveAllOf(this);
    Super::OnDisable();
}
