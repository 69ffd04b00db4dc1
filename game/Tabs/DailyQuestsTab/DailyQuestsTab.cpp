/*
 * Keeps the quest rows and the banner in step with QuestsManager while the tab is enabled. Its
 * events lead to Refresh, which sorts the quests and fills the existing rows again from the top. A
 * claim made in a row can therefore give that row another quest before the claim returns.
 */
#include "game/Tabs/DailyQuestsTab/DailyQuestsTab.h"

#include "engine/Scene/Template.h"
#include "game/Ads/AdManager.h"
#include "game/Analytics/AnalyticsController.h"
#include "game/Managers/Reminders/ReminderManager.h"
#include "game/Quests/QuestsManager.h"
#include "game/Utils/Tirvo.h"

#include <algorithm>

REGISTER_COMPONENT(DailyQuestsTab)

void DailyQuestsTab::OnStart() {
    Super::OnStart();
    Game::AnalyticsController()->SendEvent("dailyquest_open_list");
}

void DailyQuestsTab::OnEnable() {
    Game::QuestsManager()->OnQuestsActualized.Add(this, &DailyQuestsTab::Refresh);
    Game::QuestsManager()->OnNumOfCompletedQuestsChanged.Add(this, &DailyQuestsTab::Refresh);
    Refresh();
}

void DailyQuestsTab::OnDisable() {
    // Pairs with OnEnable. Without it, the next enabling would add the handlers a second time.
    Game::QuestsManager()->OnQuestsActualized.RemoveAllOf(this);
    Game::QuestsManager()->OnNumOfCompletedQuestsChanged.RemoveAllOf(this);
    // The tab is also disabled when the game ends.
    if (Game::Instance()->IsWorking())
        Game::AdManager()->ShowInterstitial(AdPlacements::DailyQuestsExitInterstitial, {}, true, true);
}

void DailyQuestsTab::Refresh() {
    Game::ReminderManager()->CleanAllQuestReminders();
    RefreshQuests();
    _questsProgressBanner->Refresh();
}

// The pointers are borrowed from the manager's list, so they are used within one refresh and not
// kept.
static std::vector<Quest*> SortQuests(const std::vector<Own<Quest>>& quests) {
    std::vector<Quest*> sorted;
    // Quests ready to claim go to the front one by one, which reverses their order. A claimed, B
    // in progress, C and D ready give D, C, A, B; the partition below then makes it D, C, B, A.
    for (const Own<Quest>& quest : quests)
        sorted.insert(quest->IsReadyToClaim() ? sorted.begin() : sorted.end(), quest.Get());
    std::ranges::stable_partition(sorted, [](const Quest* quest) { return !quest->IsClaimed(); });
    return sorted;
}

void DailyQuestsTab::RefreshQuests() {
    const QuestsManager& quests = *Game::QuestsManager();
    std::vector<Ref<DailyQuestUIElement>>& rows = _uiQuestInstancesList;
    std::size_t used = 0;
    for (Quest* quest : SortQuests(quests.RegularQuests())) {
        const QuestSettingsData* settings = quests.GetQuestSettingsById(quest->Id());
        if (!settings) {
            Tirvo::LogError("Can't create quest UI element without settings!", LogChannel);
            // The quest takes no row, so the list has no gap.
            continue;
        }
        // Rows are created when they run out and are never removed.
        if (used == rows.size())
            rows.emplace_back(&Template::Create<DailyQuestUIElement>(_rowTemplate, _questsContainer.Get()));
        rows[used++]->Init(*settings, quests.GetQuestLocalizedTitle(quest->Id()), *quest);
    }
    // Also shows rows again that an earlier, shorter list had hidden. With 5 rows and 4 quests,
    // the last row is hidden.
    for (std::size_t i = 0; i < rows.size(); ++i)
        rows[i]->GetObject().SetActive(i < used);
}
