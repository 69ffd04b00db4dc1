#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <string_view>

class CharacterInfo;

/// How close the player and one person are: points that only grow, a hundred for each level. They are saved with her
/// chat.
///
///     character.CharacterProgressController().AddProgressValue(10, answerId);
class CharacterProgressController : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterProgressController";
    static constexpr int LevelUpThreshold = 100;

    explicit CharacterProgressController(CharacterInfo& characterInfo);

    /// What was really added, after it was stored.
    Event<float> OnProgressChanged;

    /// A running booster multiplies it. The source tells analytics what a new level is owed to.
    void AddProgressValue(float value, std::string_view source);
    /// What would be added now.
    static float WithBooster(float value);

    float ProgressValue() const { return _progressValue; }
    /// From 0; the player reads one more.
    int Level() const;
    /// The part of this level that is done, from 0 to just below 1.
    float NextLevelProgress() const;
    /// "Spark", "Crush" … in the player's language.
    static std::string LevelName(int level);

    /// True once after each new level: her chat and her profile may both be watching, and only one of them pays.
    bool TakeLevelReward() { return std::exchange(_isRewardDue, false); }

private:
    void LevelUp(std::string_view source);

    CharacterInfo& _characterInfo;
    float _progressValue = 0;
    bool _isRewardDue = false;
};
