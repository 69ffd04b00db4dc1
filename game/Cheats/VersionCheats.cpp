/*
 * Connects two buttons, one that copies the user id and one that opens the update panel by its
 * path. The id is read at the tap.
 */
#include "game/Cheats/VersionCheats.h"

#include "game/ForceGameUpdate/UICriticalContentUpdatePanel.h"
#include "game/Game.h"
#include "game/Managers/ScreenManager/ScreenManager.h"
#include "game/Storage/MetadataStorage.h"
#include "services/SystemTools.h"

REGISTER_COMPONENT(VersionCheats)

void VersionCheats::OnCreate() {
    _copyUserId->OnClick.Add(this, [] { Services::Clipboard().CopyText(Game::MetadataStorage()->userId()); });
    _showUpdate->OnClick.Add(this, [] { Game::ScreenManager()->CreateScreen(UICriticalContentUpdatePanel::Path, ""); });
}
