#pragma once

#include "game/AchievementsSystem/Achievement.h"
#include "game/AchievementsSystem/AchievementsSettings.h"

class IStorage;
struct AchievementsConfig;
struct AchievementsManagerData;

/// Builds the achievements that are configured and can be reached, tells of their levels, and pays for them.
class AchievementsManager : public Referable {
public:
    static constexpr const char* LogChannel = "AchievementsManager";

    explicit AchievementsManager(const AchievementsConfig& config) : _achievementsConfig(config) {}
    /// Everybody to whom achievements listen must be there.
    void Init(IStorage& storage);

    /// In the order of the configuration.
    const std::vector<Own<Achievement>>& Achievements() const { return _achievements; }
    Achievement* TryGetAchievementById(std::string_view id) const;
    virtual int GetCompletedNotClaimedAchievementsCount() const;

    /// Marks the level, pays it and lets the reward fly. False when there was nothing to claim, or not any more.
    static bool ClaimReward(Achievement& achievement, std::string_view source = "achievements",
                            const std::function<void()>& onLanded = {});

    /// These tell the achievement's id.
    Event<const std::string&> OnAchievementCompleted;
    Event<const std::string&> OnAchievementClaimed;

private:
    void CreateAchievement(const AchievementConfig& config);

    const AchievementsConfig& _achievementsConfig;
    AchievementsSettings _achievementsSettings;
    std::shared_ptr<AchievementsManagerData> _data;
    std::vector<Own<Achievement>> _achievements;
};
