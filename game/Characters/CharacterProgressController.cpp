/*
 * Keeps one number of points, loaded from the character's chat, and derives the level and its
 * completed part from it. An addition is boosted, saved and checked for a new level before the
 * event is raised, so listeners see the final state.
 */
#include "game/Characters/CharacterProgressController.h"

#include "game/Analytics/AnalyticsController.h"
#include "game/DataClasses/CharacterInfo/CharacterInfo.h"
#include "game/Game.h"
#include "game/Managers/Chat/ChatsManager.h"
#include "game/Managers/Gifts/BoosterManager.h"
#include "game/Managers/Localization/LocalizationExtension.h"
#include "game/Utils/Tirvo.h"

#include <cmath>
#include <fmt/format.h>

/// Higher levels keep the last name.
static constexpr int NamedLevels = 6;

CharacterProgressController::CharacterProgressController(CharacterInfo& characterInfo)
    : _characterInfo(characterInfo),
      _progressValue(std::max(0.f, Game::ChatsManager()->GetCharProgress(characterInfo))) {}

int CharacterProgressController::Level() const {
    // The limit keeps the conversion to int defined for huge values. 250 points give 2.5, so level
    // 2.
    return static_cast<int>(std::min(_progressValue / LevelUpThreshold, 1e9f));
}

float CharacterProgressController::NextLevelProgress() const {
    // 250 points leave 50, which gives 0.5.
    return std::fmod(_progressValue, static_cast<float>(LevelUpThreshold)) / LevelUpThreshold;
}

std::string CharacterProgressController::LevelName(int level) {
    // Level 0 reads closeness_level_1; level 5 and all above it read closeness_level_6.
    const std::string key = "closeness_level_" + std::to_string(std::clamp(level + 1, 1, NamedLevels));
    return Localize(key);
}

float CharacterProgressController::WithBooster(float value) {
    const BoosterManager& booster = *Game::BoosterManager();
    return booster.HasBooster() ? value * booster.CHAT_PROGRESS_COEFFICIENT : value;
}

void CharacterProgressController::AddProgressValue(float value, std::string_view source) {
    if (value == 0) return;
    // NaN and infinity are refused too, because the sum would never become a normal number again.
    if (value < 0 || !std::isfinite(value))
        return Tirvo::LogError(fmt::format("Value can't be less than zero! {}", value), LogChannel);

    // Taken before the addition, to notice a crossing: 95 points plus 10 go from level 0 to 1.
    const int levelBefore = Level();
    const float added = WithBooster(value);
    _progressValue += added;
    Game::ChatsManager()->SetCharProgress(_characterInfo, _progressValue);
    if (Level() > levelBefore) LevelUp(source);
    OnProgressChanged(added);
}

void CharacterProgressController::LevelUp(std::string_view source) {
    _isRewardDue = true;
    Game::ChatsManager()->AddRelation(_characterInfo);
    Game::AnalyticsController()->SendEvent("level_up", AnalyticsController::CreateCharacterEventParameters(
                                                           _characterInfo, {{"source", std::string(source)}}));
}
