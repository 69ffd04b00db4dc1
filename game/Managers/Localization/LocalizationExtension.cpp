/*
 * Gives short access to the texts of the game's LocalizationManager. For plurals, the current
 * language's rules first pick one of three keys, then "num" is filled with the number as Amounts
 * writes it.
 */
#include "game/Managers/Localization/LocalizationExtension.h"

#include "game/Currencies/Amounts.h"
#include "game/Game.h"
#include "game/Managers/Localization/LocalizationManager.h"

std::string Localize(std::string_view key, const std::vector<LocPair>& pairs) {
    return Game::LocalizationManager()->GetStringByKey(key, pairs);
}

std::string LocalizePlural(std::string_view key1, std::string_view key24, std::string_view keyN, int number) {
    const bool isSlavic = Game::LocalizationManager()->UseSlavicPluralizationRules();
    return Localize(LocalizationManager::GetPluralizedKey(key1, key24, keyN, number, isSlavic),
                    {{"num", Amounts::Write(number)}});
}
