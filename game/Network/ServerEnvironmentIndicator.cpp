/*
 * Writes the environment's display name to the label when `UpdateText` is called.
 */
#include "game/Network/ServerEnvironmentIndicator.h"

#include "engine/Ui/CanvasGroup.h"
#include "game/Network/ServerEnvironment.h"

REGISTER_COMPONENT(ServerEnvironmentIndicator)

void ServerEnvironmentIndicator::UpdateText() {
    _label->SetText(ServerEnvironment::GetDisplayName());
}
