#pragma once

#include "game/AchievementsSystem/Achievement.h"
#include "game/AchievementsSystem/AchievementsSettings.h"

class IStorage;
struct AchievementsConfig;
struct AchievementsManagerData;

/// Creates the configured achievements that can be reached, reports their levels and pays the rewards.
class AchievementsManager : public Referable {
public:
    static constexpr const char* LogChannel = "AchievementsManager";

    explicit AchievementsManager(const AchievementsConfig& config) : _achievementsConfig(config) {}
    /// Called after the managers to whose events achievements listen have been created.
    void Init(IStorage& storage);

    /// In the order of the configuration.
    const std::vector<Own<Achievement>>& Achievements() const { return _achievements; }
    Achievement* TryGetAchievementById(std::string_view id) const;
    virtual int GetCompletedNotClaimedAchievementsCount() const;

    /// Marks the level as claimed, pays the reward and lets it fly. Returns false when there is nothing to claim.
    static bool ClaimReward(Achievement& achievement, std::string_view source = "achievements",
                            const std::function<void()>& onLanded = {});

    /// These events carry the achievement's id.
    Event<const std::string&> OnAchievementCompleted;
    Event<const std::string&> OnAchievementClaimed;

private:
    void CreateAchievement(const AchievementConfig& config);

    const AchievementsConfig& _achievementsConfig;
    AchievementsSettings _achievementsSettings;
    std::shared_ptr<AchievementsManagerData> _data;
    std::vector<Own<Achievement>> _achievements;
};
