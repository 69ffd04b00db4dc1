/*
 * Builds the achievements from the configuration, the packaged settings and the saved progress,
 * passes their events on and pays claimed rewards. `Init` runs once and loads settings and
 * progress first, since `CreateAchievement` needs both. An achievement that fails a check is
 * skipped, while the others are still created.
 */
#include "game/AchievementsSystem/AchievementsManager.h"

#include "game/AchievementsSystem/Achievements/AchievementKind.h"
#include "game/AchievementsSystem/AchievementsConfig.h"
#include "game/AchievementsSystem/AchievementsManagerData.h"
#include "game/Currencies/PayForClaim.h"
#include "game/Utils/Tirvo.h"

void AchievementsManager::Init(IStorage& storage) {
    if (_data) return Tirvo::LogError("Trying to initialize AchievementsManager more than once!", LogChannel);
    _achievementsSettings = AchievementsSettings::Load();
    _data = storage.GetOrNew<AchievementsManagerData>();
    // Each achievement holds a reference to its entry, so the list must not be reallocated.
    _data->achievementsData.reserve(_data->achievementsData.size() + _achievementsConfig.Achievements.size());
    for (const AchievementConfig& config : _achievementsConfig.Achievements)
        CreateAchievement(config);
}

void AchievementsManager::CreateAchievement(const AchievementConfig& config) {
    const std::string& id = config.Id;
    const AchievementKind* kind = AchievementKind::Find(id);
    // Skips ids that have no kind, and repeated ids: the first one that was created stays.
    if (!kind || TryGetAchievementById(id)) return;
    // A saved entry means that the achievement was offered before, so its guard isn't asked again
    // unless `IsAlwaysGuarded` is set.
    const bool isGuarded = kind->IsAlwaysGuarded || !_data->ContainsAchievementData(id);
    if (kind->Guard && isGuarded && !kind->Guard()) return;
    // Checked before `GetAchievementData`, which would otherwise add an entry for an achievement
    // that can't be created.
    if (config.Levels.empty())
        return Tirvo::LogError("Levels for achievement with id <" + id + "> not found! Can't initialize.",
                               Achievement::LogChannel);
    std::optional<AchievementLevelData>& state = _data->GetAchievementData(id).currentLevelState;
    if (!state || state->level < 0)
        return Tirvo::LogError("Achievement with id: <" + id + "> is invalid! Can't subscribe.", LogChannel);

    Achievement& achievement = *_achievements.emplace_back(
        MakeOwn<Achievement>(*kind, config, *state, _achievementsSettings.GetSettingsForAchievement(id)));
    // Attached before `Subscribe`, so that a completion reached by counting is passed on.
    achievement.OnAchievementCompletedEvent.Add(this, [this](const std::string& who) { OnAchievementCompleted(who); });
    achievement.OnAchievementClaimedEvent.Add(this, [this](const std::string& who) { OnAchievementClaimed(who); });
    achievement.Subscribe();
}

Achievement* AchievementsManager::TryGetAchievementById(std::string_view id) const {
    for (const Own<Achievement>& achievement : _achievements)
        if (achievement->Id() == id) return achievement.Get();
    return nullptr;
}

int AchievementsManager::GetCompletedNotClaimedAchievementsCount() const {
    return static_cast<int>(std::ranges::count_if(_achievements, &Achievement::IsReadyToClaim));
}

bool AchievementsManager::ClaimReward(Achievement& achievement, std::string_view source,
                                      const std::function<void()>& onLanded) {
    // The reward is read as an argument, before `PayForClaim` can run the lambda: `Claim` moves to
    // the next level, whose reward may differ.
    return PayForClaim([&] { return achievement.Claim(); }, achievement.Reward(), source, BoosterUnits::Minutes,
                       onLanded);
}
