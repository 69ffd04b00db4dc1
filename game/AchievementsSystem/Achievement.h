#pragma once

#include "engine/Core/Event.h"
#include "game/Currencies/Reward.h"

struct AchievementConfig;
struct AchievementKind;
struct AchievementLevelConfig;
struct AchievementLevelData;
struct AchievementSettingsData;

/// A goal for the long road. Each level counts from zero to its target and then waits for its claim, which opens the
/// next one.
class Achievement : public Referable {
public:
    static constexpr const char* LogChannel = "Achievement";

    /// The configuration has at least one level, and may have changed since the state was saved: the state follows it.
    Achievement(const AchievementKind& kind, const AchievementConfig& config, AchievementLevelData& state,
                const AchievementSettingsData* settings);

    const std::string& Id() const;
    /// From 0, and never beyond the last one.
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

    /// Only a level in progress listens.
    void Subscribe();
    /// Whether this call has claimed the level; only then is its reward due. Ask for the reward first.
    bool Claim();

    /// These tell the id.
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
    Own<Referable> _listener;  ///< there while it is subscribed
};
