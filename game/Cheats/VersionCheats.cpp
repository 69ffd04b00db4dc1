#include "game/Cheats/VersionCheats.h"

#include "game/Game.h"
#include "game/Storage/MetadataStorage.h"
#include "services/SystemTools.h"

REGISTER_COMPONENT(VersionCheats)

void VersionCheats::OnCreate() {
    _copyUserId->OnClick.Add(this, [] { Services::Clipboard().CopyText(Game::MetadataStorage()->userId()); });
}
