/*
 * Gives premium and epic characters their priorities from two ordered lists of ids. The remote
 * lists are applied first. A list that names no known character counts as not applied, and the
 * content bundle is then loaded to replace it. One flag for each list carries this decision across
 * the wait, so the bundle doesn't override a remote list that worked.
 */
#include "game/Managers/People/CharacterPrioritiesManager.h"

#include "engine/Core/RecordJson.h"
#include "game/AssetBundles/ContentLoader.h"
#include "game/Characters/CharacterInfoDB.h"
#include "game/Content/BundlePathConstructor/BundlePathConstructor.h"
#include "game/DataClasses/People/CharacterPrioritiesConfig.h"
#include "game/Managers/GameBalance.h"
#include "game/Managers/RemoteConfig/ConfigRecord.h"
#include "game/Utils/Tirvo.h"

static const ConfigRecord<CharacterPrioritiesConfig> prioritiesRecord("character_priorities_config",
                                                                      "Settings/BalanceConfig",
                                                                      "CharacterPrioritiesConfig");

CharacterPrioritiesManager::CharacterPrioritiesManager(CharacterInfoDB& characterInfoDB, GameBalance& gameBalance)
    : _characterInfoDB(characterInfoDB) {
    // Without a remote configuration both lists stay empty, and the order comes from the bundle.
    if (const auto* config = gameBalance.GetConfig<CharacterPrioritiesConfig>("character_priorities_config"))
        _remote = config->priorities;
}

void CharacterPrioritiesManager::FillCharacterPriorities() {
    _isPremiumOrdered = Apply(_remote.premiumCharacterPriorities);
    _isEpicOrdered = Apply(_remote.epicCharacterPriorities);
    if (!_isPremiumOrdered || !_isEpicOrdered) ReadFromBundle().Forget();
}

Task<> CharacterPrioritiesManager::ReadFromBundle() {
    const auto loader = MakeOwn<ContentLoader>();
    const auto text =
        co_await loader->LoadAssetAsync<TextAsset>(BundlePathConstructor::CharacterSettingsBundleName,
                                                   BundlePathConstructor::CharacterPrioritySettingsManifestAssetName);
    if (HasLeft() || !text) co_return;
    CharacterPriorities priorities;
    try {
        ReadJson(text->Text, priorities);
    } catch (const std::exception&) {
        // An error is only logged. The steps below still run with what `priorities` holds by then,
        // and an empty list changes nobody.
        Tirvo::LogError("Can't read the order of the characters: " + Describe(std::current_exception()));
    }
    // The bundle may have been loaded for the sake of the other list alone, so each flag is asked
    // again.
    if (!_isPremiumOrdered) _isPremiumOrdered = Apply(priorities.premiumCharacterPriorities);
    if (!_isEpicOrdered) _isEpicOrdered = Apply(priorities.epicCharacterPriorities);
}

/// The first id gets the highest priority. Characters who aren't listed keep the one they have.
bool CharacterPrioritiesManager::Apply(const std::vector<std::string>& ids) {
    bool isAnybodyKnown = false;
    int priority = static_cast<int>(ids.size());
    for (const std::string& id : ids) {
        if (CharacterInfo* character = _characterInfoDB.GetCharInfoById(id)) {
            character->priority = priority;
            isAnybodyKnown = true;
        }
        // Unknown ids use up a number, too, so a priority depends only on the place in the list.
        // Of three ids with the second unknown, the others get 3 and 1. If an id is listed twice,
        // the later, lower number stays.
        --priority;
    }
    return isAnybodyKnown;
}
