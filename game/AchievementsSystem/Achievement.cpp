/*
 * Counts progress through the levels of one achievement, straight in the saved state that it
 * refers to. `Subscribe` lets the kind's action call `IncreaseCounter` until the target is
 * reached; `CompleteAchievement` then stamps the date and stops listening. `Claim` stamps a date
 * of its own, moves to the next level and subscribes again. A date equal to `Date()` means that
 * the step hasn't happened yet.
 */
#include "game/AchievementsSystem/Achievement.h"

#include "game/AchievementsSystem/Achievements/AchievementKind.h"
#include "game/AchievementsSystem/AchievementsConfig.h"
#include "game/AchievementsSystem/AchievementsManagerData.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Game.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Managers/TimeManager.h"
#include "game/Utils/Tirvo.h"

Achievement::Achievement(const AchievementKind& kind, const AchievementConfig& config, AchievementLevelData& state,
                         const AchievementSettingsData* settings)
    : _kind(kind), _config(config), _state(state), _settings(settings) {
    // A configuration may drop levels and add them again later, so the saved state stays as it is.
    if (IsTotallyCompleted()) return;
    // Happens when the last level was claimed and the configuration has gained another since:
    // after level 2 was claimed as the last one, a new level 3 starts here.
    if (IsClaimed()) BeginNextLevel();
    // A raised target takes the completion back; a lowered one completes the level at once,
    // without a reminder.
    if (CurrentProgress() < TargetCount()) {
        _state.completedDate = {};
    } else if (!IsCompleted()) {
        CompleteAchievement(false);
    }
}

const std::string& Achievement::Id() const {
    return _config.Id;
}

int Achievement::Level() const {
    // A saved level beyond the configuration is read as the last one: a saved 5 with three levels
    // gives 2.
    return std::min(_state.level, MaxLevel());
}

int Achievement::MaxLevel() const {
    return static_cast<int>(_config.Levels.size()) - 1;
}

const AchievementLevelConfig& Achievement::LevelConfig() const {
    return _config.Levels[static_cast<std::size_t>(Level())];
}

float Achievement::CurrentProgress() const {
    return std::min(_state.currentProgress, TargetCount());
}

float Achievement::TargetCount() const {
    return LevelConfig().TargetCount;
}

Reward Achievement::Reward() const {
    return LevelConfig().Reward;
}

bool Achievement::IsCompleted() const {
    return _state.completedDate != Date();
}

bool Achievement::IsClaimed() const {
    return _state.claimedDate != Date();
}

bool Achievement::IsTotallyCompleted() const {
    return _state.level > MaxLevel() || (_state.level == MaxLevel() && IsClaimed());
}

void Achievement::Subscribe() {
    if (IsCompleted() || IsTotallyCompleted()) return;
    _listener = MakeOwn<Referable>();
    _kind.Action(*_listener, [this] { IncreaseCounter(); });
}

void Achievement::BeginNextLevel() {
    _state = {_state.level + 1};
}

void Achievement::IncreaseCounter() {
    _state.currentProgress = std::min(_state.currentProgress + _kind.Step, TargetCount());
    if (CurrentProgress() >= TargetCount()) CompleteAchievement(true);
}

void Achievement::CompleteAchievement(bool notifyWithReminder) {
    // Read before the event, whose listeners may claim and so move on to the next level.
    const int level = Level();
    _state.completedDate = Game::TimeManager()->UtcNow();
    _listener = {};
    OnAchievementCompletedEvent(Id());
    if (notifyWithReminder) Game::ReminderManager()->AddAchievementCompletedReminder(*this);
    Game::AnalyticsController()->SendEvent("achievement_complete", {{"achievement_id", Id()}, {"phase_number", level}});
}

bool Achievement::Claim() {
    if (!IsCompleted())
        Tirvo::LogError("Unfinished achievement can't be collected and we shouldn't get here", LogChannel);
    if (!IsReadyToClaim()) return false;
    _state.claimedDate = Game::TimeManager()->UtcNow();
    // At the last level the state stays claimed, which keeps `IsTotallyCompleted` true and makes
    // `Subscribe` do nothing.
    if (!IsTotallyCompleted()) BeginNextLevel();
    Subscribe();
    OnAchievementClaimedEvent(Id());
    Game::ReminderManager()->RemoveAllRemindersForAchievement(Id());
    const std::string phase = IsTotallyCompleted() ? "Totally Completed" : std::to_string(Level());
    Game::AnalyticsController()->SendEvent("achievement_claimed",
                                           {{"achievement_id", Id()}, {"new_phase_number", phase}});
    return true;
}
