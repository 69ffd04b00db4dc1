/*
 * Replaces the words of an event plate with the progress of a game, but only while one is under
 * way.
 */
#include "game/UI/Showcase/MetaGameShowcasePlate.h"

#include "game/Game.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Managers/LuckyHand/IMetaGameManager.h"

#include <fmt/format.h>

REGISTER_COMPONENT(MetaGameShowcasePlate)

ShowcasePlate::Words MetaGameShowcasePlate::GetWords() const {
    Words words = Super::GetWords();
    const IMetaGameManager& manager = IMetaGameManager::Of(_token);
    if (!manager.IsGameInProgress()) return words;
    const int done = manager.GetProgress();
    const int all = manager.GetTotalRoundsCount();
    words.Text = fmt::format("{}/{}", done, all);
    if (!_endKey.empty()) words.Text += ". " + Localize(_endKey);
    words.Button = Localize("btn_continue");
    // Both counts are integers, so they are cast before the division: 3 of 12 rounds fill 0.25 of
    // the bar instead of 0.
    words.Progress = static_cast<float>(done) / static_cast<float>(all);
    return words;
}
