#include "game/Managers/Localization/LocalizationExtension.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"

std::string Localize(std::string_view key, const std::vector<LocPair>& pairs) {
    return Game::LocalizationManager()->GetStringByKey(key, pairs);
}
