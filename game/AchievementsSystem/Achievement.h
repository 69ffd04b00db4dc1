#pragma once

#include "engine/Core/Event.h"
#include "game/Currencies/Reward.h"

struct AchievementConfig;
struct AchievementKind;
struct AchievementLevelConfig;
struct AchievementLevelData;
struct AchievementSettingsData;

/// A long-term goal with several levels. Each level counts from zero to its target. Claiming its reward starts the next
/// level.
class Achievement : public Referable {
public:
    static constexpr const char* LogChannel = "Achievement";

    /// `config` has at least one level. When it has changed since the last start, the saved state is adapted to it.
    Achievement(const AchievementKind& kind, const AchievementConfig& config, AchievementLevelData& state,
                const AchievementSettingsData* settings);

    const std::string& Id() const;
    /// From 0 to the last configured level.
    int Level() const;
    int MaxLevel() const;
    float CurrentProgress() const;
    float TargetCount() const;
    ::Reward Reward() const;
    bool IsCompleted() const;
    bool IsClaimed() const;
    bool IsReadyToClaim() const { return IsCompleted() && !IsTotallyCompleted(); }
    bool IsTotallyCompleted() const;
    /// May be null.
    const AchievementSettingsData* Settings() const { return _settings; }

    /// Does nothing unless a level is in progress.
    void Subscribe();
    /// Returns true when this call has claimed the level; only then may its reward be paid. Read the reward before.
    bool Claim();

    /// These events carry the achievement's id.
    Event<const std::string&> OnAchievementCompletedEvent;
    Event<const std::string&> OnAchievementClaimedEvent;

private:
    const AchievementLevelConfig& LevelConfig() const;
    void BeginNextLevel();
    void IncreaseCounter();
    void CompleteAchievement(bool notifyWithReminder);

    const AchievementKind& _kind;
    const AchievementConfig& _config;
    AchievementLevelData& _state;
    const AchievementSettingsData* _settings;
    Own<Referable> _listener;  ///< exists while the achievement is subscribed
};
