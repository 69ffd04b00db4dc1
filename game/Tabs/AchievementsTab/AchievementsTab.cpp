/*
 * Lists the achievements as cards below a banner and keeps both current while the tab is enabled.
 * Refresh runs on enabling and after each claim or completion; it sorts pointers to the manager's
 * achievements, updates the banner and passes the order to RefreshCards. The subscriptions made in
 * OnEnable are removed in OnDisable, so a new event must be added to both.
 */
#include "game/Tabs/AchievementsTab/AchievementsTab.h"

#include "engine/Scene/Template.h"
#include "game/AchievementsSystem/AchievementsManager.h"
#include "game/Game.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

REGISTER_COMPONENT(AchievementsTab)

void AchievementsTab::OnEnable() {
    AchievementsManager& achievements = *Game::AchievementsManager();
    for (auto* event : {&achievements.OnAchievementClaimed, &achievements.OnAchievementCompleted})
        event->Add(this, [this](const std::string&) { Refresh(); });
    Refresh();
}

void AchievementsTab::OnDisable() {
    Game::AchievementsManager()->OnAchievementClaimed.RemoveAllOf(this);
    Game::AchievementsManager()->OnAchievementCompleted.RemoveAllOf(this);
}

static float Fullness(const Achievement& achievement) {
    // A target of 0 counts as no progress, which avoids a division by zero.
    return achievement.TargetCount() > 0 ? achievement.CurrentProgress() / achievement.TargetCount() : 0;
}

static bool StandsBefore(const Achievement* a, const Achievement* b) {
    const GoalRow::State first = AchievementUIElement::StateOf(*a);
    const GoalRow::State second = AchievementUIElement::StateOf(*b);
    // Relies on the order in which GoalRow::State declares its values; changing that reorders the
    // list.
    if (first != second) return first < second;
    // Rows in progress go from the fullest to the emptiest, the others by id. Equally full ones
    // keep the manager's order, because the sort is stable.
    return first == GoalRow::State::InProgress ? Fullness(*a) > Fullness(*b) : a->Id() < b->Id();
}

void AchievementsTab::Refresh() {
    std::vector<Achievement*> sorted;
    for (const Own<Achievement>& achievement : Game::AchievementsManager()->Achievements()) {
        if (achievement->IsCompleted()) Game::ReminderManager()->RemoveAllRemindersForAchievement(achievement->Id());
        sorted.push_back(achievement.Get());
    }
    std::ranges::stable_sort(sorted, StandsBefore);
    _achievementsProgressBanner->Init(static_cast<int>(std::ranges::count_if(sorted, &Achievement::IsTotallyCompleted)),
                                      static_cast<int>(sorted.size()));
    RefreshCards(sorted);
}

void AchievementsTab::RefreshCards(const std::vector<Achievement*>& sorted) {
    std::size_t used = 0;
    for (Achievement* achievement : sorted) {
        if (!achievement->Settings()) {
            Tirvo::LogError("Settings for achievement with id: <" + achievement->Id() + "> is null! Can't create UI",
                            AchievementUIElement::LogChannel);
            continue;
        }
        // Cards are reused from the top and created only when they run out. An achievement skipped
        // above doesn't advance the index, so it leaves no gap.
        if (used == _cards.size())
            _cards.emplace_back(&Template::Create<AchievementUIElement>(_cardTemplate, _achievementsContainer.Get()));
        _cards[used++]->Init(*achievement);
    }
}
