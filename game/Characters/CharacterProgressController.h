#pragma once

#include "engine/Core/Event.h"

#include <string>
#include <string_view>

class CharacterInfo;

/// The relationship progress of one character: points that only grow, 100 for each level. It is saved with the
/// character's chat.
///
///     character.CharacterProgressController().AddProgressValue(10, answerId);
class CharacterProgressController : public Referable {
public:
    static constexpr const char* LogChannel = "CharacterProgressController";
    static constexpr int LevelUpThreshold = 100;

    explicit CharacterProgressController(CharacterInfo& characterInfo);

    /// Raised with the amount that was added, after it was stored.
    Event<float> OnProgressChanged;

    /// A running booster multiplies the value. `source` is for the analytics event of a new level.
    void AddProgressValue(float value, std::string_view source);
    /// The value as a running booster would multiply it.
    static float WithBooster(float value);

    float ProgressValue() const { return _progressValue; }
    /// The first level is 0. The player sees the level plus one.
    int Level() const;
    /// The completed part of the current level, from 0 to just below 1.
    float NextLevelProgress() const;
    /// "Spark", "Crush" … in the player's language.
    static std::string LevelName(int level);

    /// True once after each new level: both the chat and the profile may be open, and only one may pay the reward.
    bool TakeLevelReward() { return std::exchange(_isRewardDue, false); }

private:
    void LevelUp(std::string_view source);

    CharacterInfo& _characterInfo;
    float _progressValue = 0;
    bool _isRewardDue = false;
};
